/*
 * Shows alerts as modal `dialog` elements built by hand. `show` puts an alert in the `waiting`
 * queue and opens it at once only if nothing else is there. An open alert keeps its place at the
 * head until `close` takes it out, which is how later calls know that they have to wait.
 */
import './alerts.css';
import type { AlertButton, AlertContent, Alerts } from './types';

/** Alerts wait for each other, as on a phone. */
const waiting: AlertContent[] = [];

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '') {
  const made = document.createElement(tag);
  // Set as text, so markup in a title or message appears literally. A missing message takes the
  // default and leaves an empty paragraph.
  made.textContent = text;
  return made;
}

function open({ title, message, buttons, dismissable = true }: AlertContent) {
  const dialog = element('dialog');
  dialog.className = 'alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  const close = (answer?: AlertButton) => {
    dialog.close();
    dialog.remove();
    waiting.shift();
    answer?.onPress?.();
    if (waiting[0]) open(waiting[0]);
  };

  const row = element('div');
  row.className = 'alert-buttons';
  // No list and an empty list both give a single "OK", which has no `onPress` and just closes the
  // alert.
  for (const button of buttons?.length ? buttons : [{ text: 'OK' } as AlertButton]) {
    const control = element('button', button.text);
    control.className = `alert-${button.style ?? 'default'}`;
    control.onclick = () => close(button);
    row.append(control);
  }
  dialog.append(element('h2', title), element('p', message), row);

  dialog.oncancel = (event) => {
    // Left to itself the browser would close the dialog on Escape, but the element would stay in
    // the page and the alert in the queue.
    event.preventDefault();
    if (dismissable) close();
  };
  // keys pressed here are answers to the alert, not to the page below
  dialog.onkeydown = (event) => event.stopPropagation();
  dialog.onclick = (event) => {
    // A press on the backdrop has the dialog itself as its target, one on the text or a button has
    // that inner element.
    if (dismissable && event.target === dialog) close();
  };
  // The dialog must be in the document first, or `showModal` throws.
  document.body.append(dialog);
  dialog.showModal();
}

export const alerts: Alerts = {
  show(alert) {
    waiting.push(alert);
    if (waiting.length === 1) open(alert);
  },
};
