import './developer-menu.css';
import type { DeveloperMenu } from './types';

let menu: HTMLElement | undefined;

function makeMenu() {
  const made = document.createElement('details');
  made.className = 'developer-menu';
  const title = document.createElement('summary');
  title.textContent = 'Developer menu';
  made.append(title);
  document.body.append(made);
  return made;
}

/** The browser has no such menu, so test builds get one at the page's edge. */
export const developerMenu: DeveloperMenu = {
  add(item, action) {
    menu ??= makeMenu();
    const button = document.createElement('button');
    button.textContent = item;
    button.onclick = action;
    menu.append(button);
  },
};
