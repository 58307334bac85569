/*
 * Keeps one event emitter and one call service for code that doesn't create them; until they are
 * set, using them does nothing.
 */
import type { ToviEventEmitter } from './emitter';

/** The system's incoming-call screen, as far as ending it goes. */
export interface CallService {
  handleCallEnd: () => void;
}

let emitter: ToviEventEmitter | undefined;
let callService: CallService | undefined;

/**
 * The first emitter stays, because listeners may already be registered on it.
 */
export function setTOVIEventEmitter(created?: ToviEventEmitter): void {
  emitter ??= created;
}

export const getEmitter = (): ToviEventEmitter | undefined => emitter;

export const emitEvent = (name: string): void => emitter?.emit(name);

/**
 * Unlike the emitter, a later service replaces the earlier one.
 */
export function setCallService(service: CallService): void {
  callService = service;
}

export const getCallService = (): CallService | undefined => callService;

export const onEndCall = (): void => callService?.handleCallEnd();
