/** The toolkit's own menu for developers, which only test builds have. */
export interface DeveloperMenu {
  add(item: string, action: () => void): void;
}
