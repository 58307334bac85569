/*
 * Builds alerts for the web out of the native dialog element. Every alert is made anew, shown as a
 * modal and removed from the page once closed, while a module-wide set of keys holds back
 * duplicates in the meantime. Buttons, keys and clicks outside all end in the same close handler,
 * which does the cleaning up.
 */
import { alertKey, type AlertButton, type AlertOptions } from './alerts.types';

/**
 * Keys of the open alerts: added before the dialog is built, deleted when it closes.
 */
const showing = new Set<string>();

const STYLE = `
.tovi-alert {
  width: min(320px, calc(100vw - 40px));
  max-height: calc(100dvh - 40px);
  box-sizing: border-box;
  margin: auto;
  padding: 24px 24px 12px;
  overflow: auto;
  border: 0;
  border-radius: 16px;
  background: #fff;
  color: #333;
  font: 15px/1.45 NunitoSans-Regular, system-ui, sans-serif;
  overflow-wrap: anywhere;
  white-space: pre-line;
}
.tovi-alert::backdrop { background: rgb(0 0 0 / 50%); }
.tovi-alert h2 { margin: 0 0 8px; font: 18px/1.3 NunitoSans-Bold, system-ui, sans-serif; color: #000; }
.tovi-alert p { margin: 0; }
.tovi-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin: 16px -12px 0; }
.tovi-alert button {
  min-height: 44px;
  padding: 0 12px;
  border: 0;
  border-radius: 8px;
  background: none;
  color: #7459af;
  font: 15px NunitoSans-Bold, system-ui, sans-serif;
  cursor: pointer;
}
.tovi-alert button:hover, .tovi-alert button:focus-visible { background: #f7f4fd; }
.tovi-alert button[data-style='cancel'] { color: #707070; }
.tovi-alert button[data-style='destructive'] { color: #ed1846; }
`;

/**
 * Text is set as textContent, so markup in a title or message appears literally.
 */
function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '', id = '') {
  const node = document.createElement(tag);
  node.textContent = text;
  if (id) node.id = id;
  return node;
}

/** Shows an alert above everything else. One equal to an alert that is still showing is left out. */
export function showAlert({ title, message, buttons, cancelable = false }: AlertOptions): void {
  const key = alertKey({ title, message, buttons });
  if (showing.has(key)) return;
  showing.add(key);

  const dialog = element('dialog');
  const actions = element('div');
  const answer = (button: AlertButton) => {
    // Closes first, so the handler can open something else without this dialog on top.
    dialog.close();
    button.onPress?.();
  };
  // Several different alerts can be open at once, so each needs ids of its own for its labels.
  const id = `alert-${Math.random().toString(36).slice(2)}`;
  dialog.className = 'tovi-alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-labelledby', `${id}-title`);
  dialog.setAttribute('aria-describedby', `${id}-message`);
  dialog.append(
    element('style', STYLE),
    element('h2', title, `${id}-title`),
    element('p', message, `${id}-message`),
    actions,
  );
  // A missing or empty list yields a lone OK, which only closes.
  for (const button of buttons?.length ? buttons : [{ text: 'OK' }]) {
    const node = element('button', button.text);
    node.type = 'button';
    node.dataset.style = button.style;
    node.onclick = () => answer(button);
    actions.append(node);
  }

  // 'any' lets a click outside close the dialog; 'none' leaves closing to the code here.
  dialog.setAttribute('closedby', cancelable ? 'any' : 'none');
  // Modals below close when Escape comes up, so no key may get past this dialog, and the dialog must
  // not be gone before the key is.
  dialog.onkeydown = (event) => {
    event.stopPropagation();
    if (event.key === 'Escape') event.preventDefault();
  };
  dialog.onkeyup = (event) => {
    event.stopPropagation();
    if (event.key === 'Escape' && cancelable) dialog.close();
  };
  // Runs however the dialog was closed. Without the deletion an equal alert could not be shown
  // again.
  dialog.onclose = () => {
    dialog.remove();
    showing.delete(key);
  };
  document.body.append(dialog);
  // Must follow the append, as showModal throws for a dialog that is not in the document.
  dialog.showModal();
}
