/*
 * Builds modal dialogs from plain DOM nodes around the browser's own dialog element. Showing one
 * appends it to the body and opens it; a button, Escape or a press beside it all end in the same
 * close handler, which removes the node and then tells the caller. No list of open dialogs is
 * kept: setting them aside finds them in the page by their class and open attribute, so both must
 * stay as they are.
 */
import { noteMove } from '../window/moves';

/**
 * On a page 340px wide the dialog takes 300px, which leaves 20px on either side. The footer's
 * margin of -12px makes up for the 12px padding of the buttons, so the last label ends in line
 * with the text above.
 */
const STYLE = `
.tovi-dialog {
  width: min(320px, calc(100vw - 40px));
  max-height: calc(100dvh - 40px);
  box-sizing: border-box;
  margin: auto;
  padding: 24px 24px 12px;
  border: 0;
  border-radius: 16px;
  background: #fff;
  color: #333;
  font: 15px/1.45 NunitoSans-Regular, system-ui, sans-serif;
  overflow-wrap: anywhere;
}
.tovi-dialog::backdrop { background: rgb(0 0 0 / 50%); }
.tovi-dialog h2 { margin: 0 0 8px; color: #000; font: 18px/1.3 NunitoSans-Bold, system-ui, sans-serif; }
.tovi-dialog p { margin: 0; white-space: pre-line; }
.tovi-dialog input {
  width: 100%;
  height: 44px;
  box-sizing: border-box;
  margin-top: 12px;
  padding: 0 12px;
  border: 1px solid #e4def0;
  border-radius: 8px;
  color: inherit;
  font: inherit;
}
.tovi-dialog footer { display: flex; flex-wrap: wrap; justify-content: flex-end; margin: 16px -12px 0; }
.tovi-dialog button {
  min-height: 44px;
  padding: 0 12px;
  border: 0;
  border-radius: 8px;
  background: none;
  color: #7459af;
  font: 15px NunitoSans-Bold, system-ui, sans-serif;
  cursor: pointer;
}
.tovi-dialog button:hover, .tovi-dialog button:focus-visible { background: #f7f4fd; }
.tovi-dialog button.cancel { color: #707070; }
.tovi-dialog button.destructive { color: #ed1846; }
`;

export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  fields: Partial<HTMLElementTagNameMap[Tag]> = {},
  ...children: Node[]
): HTMLElementTagNameMap[Tag] {
  // Fields are set as properties, which lets handlers and textContent be passed alike. Children
  // have to come afterwards, since setting textContent replaces whatever a node holds.
  const node = Object.assign(document.createElement(tag), fields);
  node.append(...children);
  return node;
}

interface DialogOptions {
  title: string;
  message?: string | undefined;
  content?: Node[];
  buttons: { text: string; style?: string | undefined; onPress?: (() => void) | undefined }[];
  /** Whether Escape or a press beside the dialog closes it. */
  cancelable: boolean;
  onClose: () => void;
}

/** Takes the open dialogs away, as a call opens below them. The result brings them back. */
export function setDialogsAside(): () => void {
  // Each dialog is appended to the end of the body, so this order is also the one in which they
  // were first shown, and bringing them back in it stacks them the same way again.
  const dialogs = [...document.querySelectorAll<HTMLDialogElement>('.tovi-dialog[open]')];
  const bringBack = dialogs.map((dialog) => {
    const { onclose } = dialog;
    // Nobody has answered it.
    dialog.onclose = null;
    dialog.close();
    // The node has stayed in the page, because the handler that removes it was taken off. So
    // anything typed into it is kept, and showModal, which throws for a node outside the page, can
    // open it again.
    return () => {
      dialog.onclose = onclose;
      dialog.showModal();
    };
  });
  noteMove();
  return () => {
    bringBack.forEach((show) => show());
    noteMove();
  };
}

/** Shows a dialog above everything else, modals included. A press on any button closes it. */
export function showDialog(options: DialogOptions): void {
  const { title, message = '', content = [], buttons, cancelable, onClose } = options;
  const dialog = element('dialog', {
    className: 'tovi-dialog',
    role: content.length ? 'dialog' : 'alertdialog',
    ariaLabel: title,
    ariaDescription: message,
  });
  const actions = buttons.map(({ text: label, style = '', onPress }) =>
    element('button', {
      type: 'button',
      textContent: label,
      className: style,
      // The close event comes in a later task, so onPress runs before onClose. The crop dialog
      // needs this order: its promise is resolved here before onClose tries to reject it.
      onclick: () => {
        dialog.close();
        onPress?.();
      },
    }),
  );
  // The style sheet is part of the dialog, so it comes and goes with it. Title and message are set
  // as text, so markup in them shows as plain characters.
  dialog.append(
    element('style', { textContent: STYLE }),
    element('h2', { textContent: title }),
    element('p', { textContent: message }),
    ...content,
    element('footer', {}, ...actions),
  );

  dialog.setAttribute('closedby', cancelable ? 'any' : 'none');
  // Modals below close when Escape comes up, so no key may get past this dialog, and the dialog must
  // not be gone before the key is.
  dialog.onkeydown = (event) => {
    event.stopPropagation();
    if (event.key === 'Escape') event.preventDefault();
  };
  // Does the closing that keydown has held back. Without cancelable, Escape does nothing at all.
  dialog.onkeyup = (event) => {
    event.stopPropagation();
    if (event.key === 'Escape' && cancelable) dialog.close();
  };
  dialog.onclose = () => {
    dialog.remove();
    noteMove();
    onClose();
  };
  document.body.append(dialog);
  dialog.showModal();
  noteMove();
}
