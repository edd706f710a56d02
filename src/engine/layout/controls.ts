import type { Sprite } from "../display/Sprite";
import type { Make } from "./blueprint";

/** The classes behind the names that layouts use. */
export const controlClasses = new Map<string, Make<Sprite>>();

export function registerControl(name: string, control: Make<Sprite>): void {
  controlClasses.set(name, control);
}
