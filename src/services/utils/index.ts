/*
 * Joins the helper modules into the single object Utils. The spreads copy their exports, so of two
 * exports with the same name the later one would win.
 */
import { fileExists } from '@/platform/storage/files';
import { writeMail } from '@/platform/outside/links';

import * as formats from './formats';
import * as holders from './holders';
import { log } from './log';
import * as permissionChecks from './permissionChecks';
import * as responses from './responses';
import * as sizes from './sizes';
import * as tracking from './tracking';

export { ToviEventEmitter } from './emitter';
export type { CallService } from './holders';

export const Utils = {
  ...sizes,
  ...formats,
  ...holders,
  ...responses,
  ...permissionChecks,
  ...tracking,
  log,
  sendEmail: writeMail,
  // A lookup that rejects counts as a missing file, so callers need no catch.
  checkFilePath: (path: string): Promise<boolean> => fileExists(path).catch(() => false),
  /** Forms with personal data say so here; no screen recorder is part of the app. */
  hideUxCamData: (_view: unknown): Promise<void> => Promise.resolve(),
};
