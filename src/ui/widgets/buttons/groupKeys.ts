const STEPS: Partial<Record<string, number>> = {
  ArrowRight: 1,
  ArrowDown: 1,
  ArrowLeft: -1,
  ArrowUp: -1,
};

/** Leads to the next tab or radio button of a group, and chooses that radio button. */
function step(from: HTMLElement, by: number) {
  const group = from.closest('[role=tablist], [role=radiogroup]');
  const role = from.getAttribute('role');
  const others = group?.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`);
  const controls = [...(others ?? [])];
  const next = controls.at((controls.indexOf(from) + by) % controls.length);
  next?.focus();
  if (role === 'radio') next?.click();
}

/**
 * What the browsers' toolkit leaves out: it lets the space bar press buttons only, not radio buttons,
 * boxes and tabs, leaves links to the browser, which knows only those with an address, and knows no
 * arrow keys.
 */
export function pressWithKeys(event: React.KeyboardEvent<HTMLElement>) {
  const { key, target, currentTarget } = event;
  const isGrouped = currentTarget.matches('[role=tab], [role=radio]');
  const by = isGrouped && !(event.altKey || event.ctrlKey || event.metaKey) && STEPS[key];
  const isPress = key === ' ' || (key === 'Enter' && currentTarget.matches('[role=link]'));
  if (target !== currentTarget || !(by || isPress)) return;
  event.preventDefault();
  if (by) step(currentTarget, by);
  else currentTarget.click();
}
