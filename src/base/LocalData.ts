/** What this device remembers for one role. */
export class LocalData {
  private static actorId = 0;

  static init(actorId: number): void {
    LocalData.actorId = actorId;
  }

  static get(name: string): string | null {
    return localStorage.getItem(`${LocalData.actorId}${name}`);
  }

  static set(name: string, value: string): void {
    localStorage.setItem(`${LocalData.actorId}${name}`, value);
  }
}
