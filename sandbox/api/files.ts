/*
 * Serves drawn pictures, short videos and playlists that repeat them, text pages, and uploads kept
 * in memory. A picture's name goes from the path through `sendPicture` to `drawPicture`, which
 * builds an SVG and renders it as PNG. An upload is stored in `town.uploads` under a new name, and
 * the path in the reply leads back to the route that reads the same map. What isn't found is
 * passed on with `next`.
 */
import { readFile } from 'node:fs/promises';

import { icons } from '@iconify-json/fluent-emoji-flat';
import { Resvg } from '@resvg/resvg-js';
import express, { Router, type Request, type RequestHandler, type Response } from 'express';
import multer from 'multer';

import type { UploadedFile } from '@/model/records/files';

import type { StoredFile, Town } from '../town';
import { pages } from '../town/pages';
import { picture } from '../town/pictures';
import { webPage } from '../webShop/page';
import { handlersFor, Refusal } from './handlers';

/**
 * The view runs from -8 to 40 in height, which leaves 8 units above and below a 32-unit icon.
 */
const TILE = 48;

const FONT = 'node_modules/@expo-google-fonts/nunito-sans/700Bold/NunitoSans_700Bold.ttf';
const LINE = 11;

/**
 * Lines are spread evenly about y = 20: a single one sits at 20, two at 14.5 and 25.5.
 */
const lineOf = (text: string, index: number, { length }: string[]) =>
  `<text x="40" y="${20 + (index - (length - 1) / 2) * LINE}" font-size="8.5">${text}</text>`;

/** One thing on a ground whose colour follows from its name: in the middle, or left of some words. */
function drawPicture(thing: string, drawing: string, width: number, words: string): Buffer {
  const hue = [...thing].reduce((sum, letter) => sum + letter.charCodeAt(0) * 7, 0) % 360;
  // With words the drawing stays at the left and the text starts at 40. Without them the view is
  // centred on 16: a width of 96 runs from -32 to 64.
  const left = words ? -8 : 16 - width / 2;
  const lines = words && words.split('|').map(lineOf).join('');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${left} -8 ${width} ${TILE}">
    <rect x="${left}" y="-8" width="100%" height="100%" fill="hsl(${hue}, 60%, 88%)"/>${drawing}
    <g fill="hsl(${hue}, 60%, 20%)">${lines}</g></svg>`;
  const font = { fontFiles: [FONT], loadSystemFonts: false, defaultFontFamily: 'Nunito Sans' };
  return new Resvg(svg, { fitTo: { mode: 'zoom', value: 8 }, font }).render().asPng();
}

const sendPicture =
  (thingOf: (request: Request) => string): RequestHandler =>
  (request, response, next) => {
    const thing = thingOf(request);
    const drawing = icons.icons[thing];
    const { width = TILE, words = '' } = request.query as { width?: string; words?: string };
    const picture = drawing && drawPicture(thing, drawing.body, Number(width), words);
    if (picture) response.type('png').send(picture);
    else next();
  };

/** Safari plays no video whose server can't send a part of it. */
function sendFile({ type, content }: StoredFile, request: Request, response: Response) {
  response.type(type).set('Accept-Ranges', 'bytes');
  const { length } = content;
  // Express gives a negative number for a range it can't read or meet, and undefined without the
  // header; either way the whole file is sent. Of several ranges only the first is served.
  const ranges = request.range(length);
  const part = Array.isArray(ranges) && ranges[0];
  if (!part) return response.send(content);
  const { start, end } = part;
  response.status(206).set('Content-Range', `bytes ${start}-${end}/${length}`);
  // `end` is inclusive but subarray's end is not: bytes 0-1 are two bytes, taken with subarray(0,
  // 2).
  return response.send(content.subarray(start, end + 1));
}

/** A long video that plays a short one again and again. */
const sendLongVideo: RequestHandler<{ name: string; seconds: string }> = async (
  { params },
  response,
  next,
) => {
  // A missing playlist reads as empty text, which has no second part, and so ends in `next` below.
  const short = await readFile(`sandbox/videos/${params.name}.m3u8`, 'utf8').catch(() => '');
  // Splitting before each #EXTINF keeps the tag with its segment, and only the first segment is
  // repeated. The `../` is needed because this playlist's address lies one level deeper than the
  // video's.
  const [head, round] = short
    .replace('#EXT-X-ENDLIST\n', '')
    .replaceAll(`${params.name}.mp4`, `../${params.name}.mp4`)
    .split(/(?=#EXTINF:)/);
  if (!round) return next();
  // Rounded up: 20 seconds of a 6-second video take 4 rounds.
  const count = Math.ceil(Number(params.seconds) / parseFloat(round.slice('#EXTINF:'.length)));
  const rounds = Array<string>(count).fill(round).join('#EXT-X-DISCONTINUITY\n');
  response.type('m3u8').send(`${head}${rounds}#EXT-X-ENDLIST\n`);
};

/** Pictures, texts and whatever was uploaded. */
export function filesApi(town: Town): Router {
  const api = Router();

  api.get(
    '/pictures/:thing.png',
    sendPicture(({ params }) => String(params.thing)),
  );

  api.use('/videos', express.static('sandbox/videos'));
  api.get('/videos/:name/:seconds.m3u8', sendLongVideo);

  api.get('/pages/:name', ({ params }, response, next) => {
    // Comparing own entries keeps a name such as 'constructor' from finding an inherited property.
    const page = Object.entries(pages).find(([name]) => name === params.name)?.[1];
    if (!page) return next();
    const { title, text } = page;
    response.send(webPage(title, 'support', `<main><h2>${title}</h2><p>${text}</p></main>`));
  });

  api.get('/uploads/:name', (request, response, next) => {
    const file = town.uploads.get(request.params.name);
    if (file) sendFile(file, request, response);
    else next();
  });

  return api;
}

export const dummyPictureApi = (): Router =>
  Router().get(
    '/',
    sendPicture(() => 'bust-in-silhouette'),
  );

/** Takes in files at one path, from guests too. */
export const uploadsApi =
  (path: string) =>
  (town: Town): Router => {
    const { open } = handlersFor(town);

    const store = open(({ file }): UploadedFile => {
      if (!file) throw new Refusal('Please select a file.', 422);
      const name = `${town.newId('file')}-${file.originalname}`;
      town.uploads.set(name, { type: file.mimetype, content: file.buffer });
      // The leading /files/ is what makes `withOrigin` put the server's origin before it in the
      // reply.
      const file_url = `/files/uploads/${encodeURIComponent(name)}`;
      const message = 'File uploaded successfully.';
      return file.mimetype.startsWith('video/')
        ? { file_url, hls_url: file_url, thumb_url: picture('clapper-board'), message }
        : { file_url, message };
    });

    // multer must run first: it fills `request.file`, and without options it keeps the content in
    // memory as `buffer`.
    return Router().post(path, multer().single('file'), store);
  };
