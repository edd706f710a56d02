/** What the device's storage has refused; it lasts as long as the page. */
const memory = new Map<string, string>();

/** What this device remembers of the game. A storage that is full or forbidden must not keep anybody from playing. */
export const deviceStorage = {
  get(key: string): string | null {
    try {
      return memory.get(key) ?? localStorage.getItem(key);
    } catch {
      return null;
    }
  },

  set(key: string, value: string): void {
    try {
      localStorage.setItem(key, value);
      memory.delete(key);
    } catch {
      memory.set(key, value);
    }
  },
};
