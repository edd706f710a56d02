/*
 * Keeps strings in the device storage under keys that begin with the actor id, so init has to come
 * before get and set.
 */
import { deviceStorage } from "./deviceStorage";

/** What this device remembers for one role. */
export class LocalData {
  private static actorId = 0;

  static init(actorId: number): void {
    LocalData.actorId = actorId;
  }

  static get(name: string): string | null {
    return deviceStorage.get(`${LocalData.actorId}${name}`);
  }

  static set(name: string, value: string): void {
    deviceStorage.set(`${LocalData.actorId}${name}`, value);
  }
}
