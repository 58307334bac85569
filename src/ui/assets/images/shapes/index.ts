/*
 * Returns a shape's full markup, where the web variant returns a reference.
 */
import type { boxes } from './boxes';
import { markup } from './markup';

export const markupOf = (name: keyof typeof boxes): string => markup[name];
