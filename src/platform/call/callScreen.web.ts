/*
 * Rings for an incoming call in a browser: a modal dialog over the page, a changed title, a looped
 * sound and, in a hidden tab, a notification. Each of these hands back a function that undoes it,
 * and one shared record keeps them together for the single call that can ring at a time. A pressed
 * button, a message from another tab, the next call and an ending by id all go through the same
 * closing step. Components learn of a change through a set of watchers.
 */
import { useSyncExternalStore } from 'react';

import ringTone from '../../../assets/sounds/incoming_call.wav';
import { element } from '../dialogs/browserDialog';
import { firstLetter } from '../firstLetter';
import { loopSound } from '../media/loopSound';
import type { IncomingCall } from './callScreen.types';

export type { IncomingCall } from './callScreen.types';

const PHONE =
  'M6.6 10.8c1.4 2.8 3.8 5.1 6.6 6.6l2.2-2.2c.3-.3.7-.4 1-.2 1.1.4 2.3.6 3.6.6.6 0 1 .4 1 1V20c0 .6-.4 1-1 1A17 17 0 0 1 3 4c0-.6.4-1 1-1h3.5c.6 0 1 .4 1 1 0 1.2.2 2.4.6 3.6.1.3 0 .7-.2 1z';

/**
 * Lives inside the dialog, so it leaves the document with it. The flex display is bound to [open],
 * since otherwise it would override the browser's own rule that hides a closed dialog.
 */
const STYLE = `
.tovi-ring {
  position: fixed;
  inset: 0;
  width: 100vw;
  height: 100dvh;
  max-width: none;
  max-height: none;
  box-sizing: border-box;
  flex-direction: column;
  align-items: center;
  justify-content: space-between;
  margin: 0;
  padding: 10dvh 24px 8dvh;
  border: 0;
  outline: none;
  background: linear-gradient(165deg, #7459af, #2d1f4e);
  color: #fff;
  font: 16px/1.4 NunitoSans-Regular, system-ui, sans-serif;
  text-align: center;
}
.tovi-ring[open] { display: flex; }
.tovi-ring header { min-height: 0; max-width: 100%; }
.tovi-ring .face {
  display: grid;
  place-items: center;
  width: min(120px, 18dvh);
  aspect-ratio: 1;
  margin: 0 auto min(32px, 4dvh);
  border-radius: 50%;
  background: #fff;
  color: #7459af;
  font: min(56px, 9dvh) NunitoSans-Bold, system-ui, sans-serif;
  animation: tovi-ring 1.6s ease-out infinite;
}
@keyframes tovi-ring {
  from { box-shadow: 0 0 0 0 rgb(255 255 255 / 45%); }
  to { box-shadow: 0 0 0 40px rgb(255 255 255 / 0%); }
}
@media (prefers-reduced-motion: reduce) { .tovi-ring .face { animation: none; } }
.tovi-ring h1 {
  margin: 0 0 8px;
  font: 28px/1.25 NunitoSans-Bold, system-ui, sans-serif;
  overflow-wrap: anywhere;
  display: -webkit-box;
  -webkit-box-orient: vertical;
  -webkit-line-clamp: 4;
  overflow: hidden;
}
.tovi-ring p { margin: 0; opacity: 0.85; }
.tovi-ring footer { display: flex; justify-content: space-around; width: min(320px, 100%); }
.tovi-ring button {
  display: grid;
  justify-items: center;
  gap: 10px;
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  font: inherit;
  cursor: pointer;
}
.tovi-ring button span {
  display: grid;
  place-items: center;
  width: 68px;
  height: 68px;
  border-radius: 50%;
  background: #1f9d55;
}
.tovi-ring button:focus-visible { outline: none; }
.tovi-ring button:focus-visible span { outline: 3px solid #fff; outline-offset: 3px; }
.tovi-ring .decline span { background: #ed1846; transform: rotate(135deg); }
`;

interface ShownCall {
  id: string;
  close: () => void;
}
let current: ShownCall | undefined;
const watchers = new Set<() => void>();

/**
 * Assigns before it tells, because the watchers read `current` through isRinging. A direct
 * assignment elsewhere would leave them with the old state.
 */
function setCurrent(call: ShownCall | undefined) {
  current = call;
  watchers.forEach((tell) => tell());
}

function closeCurrent() {
  current?.close();
  setCurrent(undefined);
}

/** The app rings in each of its tabs, and an answer in one of them silences the others. */
const otherTabs = new BroadcastChannel('tovi_ring');
// A channel doesn't deliver to the object that posted, and closing posts nothing, so tabs don't
// echo each other.
otherTabs.onmessage = closeCurrent;

function button(label: string, className: string, onclick: () => void) {
  const icon = element('span', { ariaHidden: 'true' });
  // Parsed from markup because createElement would make an unknown HTML element of "svg", not a
  // drawing.
  icon.innerHTML = `<svg width="32" height="32" viewBox="0 0 24 24" fill="#fff"><path d="${PHONE}"/></svg>`;
  return element('button', { type: 'button', className, onclick }, icon, new Text(label));
}

function showPage({ callerName, onAnswer, onEnd }: IncomingCall): () => void {
  // Closes first, so that the ringing is over here before the call's own handler begins. The
  // handler's promise isn't waited for.
  const closing = (act: () => Promise<void>) => () => {
    closeCurrent();
    otherTabs.postMessage(callerName);
    void act();
  };
  const page = element(
    'dialog',
    { className: 'tovi-ring', ariaLabel: 'Incoming call', tabIndex: -1 },
    element('style', { textContent: STYLE }),
    element(
      'header',
      {},
      element('div', {
        className: 'face',
        ariaHidden: 'true',
        textContent: firstLetter(callerName),
      }),
      element('h1', { textContent: callerName }),
      element('p', { textContent: 'Incoming video call' }),
    ),
    element(
      'footer',
      {},
      button('Decline', 'decline', closing(onEnd)),
      button('Answer', 'answer', closing(onAnswer)),
    ),
  );
  // Keeps the browser's own ways of dismissal from closing the dialog while the call still rings.
  // The key handler below does it for Escape in browsers that don't know this attribute.
  page.setAttribute('closedby', 'none');
  page.onkeydown = (event) => {
    if (event.key === 'Escape') event.preventDefault();
  };
  // Must come before showModal, which throws for a dialog outside the document.
  document.body.append(page);
  page.showModal();
  // A key that was meant for the page below must neither answer nor decline.
  page.focus();
  return () => {
    // Gives the focus back.
    page.close();
    page.remove();
  };
}

/** Leads to this page from another one. Phones' browsers show none without a service worker. */
function showNotice({ callerName }: IncomingCall): () => void {
  // Also catches the error of a browser that has no Notification at all. The empty function then
  // stands in the list of endings like the others.
  try {
    const notice = new Notification(callerName, {
      body: 'Incoming video call',
      tag: 'tovi_call',
      requireInteraction: true,
    });
    notice.onclick = () => window.focus();
    return () => notice.close();
  } catch {
    return () => undefined;
  }
}

function changeTitle({ callerName }: IncomingCall): () => void {
  // Read at the moment of ringing, so an earlier call must have put its title back by then.
  const { title } = document;
  document.title = `${callerName} is calling`;
  return () => {
    document.title = title;
  };
}

/** A browser has nothing to make ready. */
export const prepareCallScreen = async (): Promise<void> => undefined;

/** Rings over the whole page, whatever is open in it. */
export async function showCallScreen(call: IncomingCall): Promise<void> {
  // Comes first, since the new call would otherwise save the old call's traces: with Ann still
  // ringing, Ben's ending would bring back "Ann is calling" as the title.
  closeCurrent();
  const endings = [showPage(call), changeTitle(call), loopSound(ringTone)];
  // A visible page needs no notice that leads to it.
  if (document.hidden) endings.push(showNotice(call));
  setCurrent({ id: call.id, close: () => endings.forEach((end) => end()) });
}

export async function closeCallScreen(id: string): Promise<void> {
  // An ending that comes late for an earlier call leaves a newer one ringing. Unlike the buttons,
  // this tells no other tab and calls no handler of the call.
  if (current?.id === id) closeCurrent();
}

/**
 * Defined once for the module, since React subscribes anew whenever it gets a different function
 * here.
 */
function watch(tell: () => void) {
  watchers.add(tell);
  return () => void watchers.delete(tell);
}

/** Whether a ringing call covers the app. */
export const isRinging = (): boolean => Boolean(current);
export const useIsRinging = (): boolean => useSyncExternalStore(watch, isRinging);

/** This page shows the call by itself. */
export const useRingingCall = (): IncomingCall | undefined => undefined;
