import { hash, type Pen, square } from "../paint";
import { beastGear } from "./beastGear";
import { gear } from "./gear";
import { life } from "./life";
import { sectGear } from "./sectGear";
import { tools } from "./tools";
import { treasure } from "./treasure";

export const icons = { ...gear, ...treasure, ...tools, ...life, ...beastGear, ...sectGear };
export type IconName = keyof typeof icons;

export const icon = (pen: Pen, w: number, h: number, name: IconName): void => square(pen, w, h, icons[name]);

/** The same name always gets the same one of the icons. */
export const pick = (name: string, from: readonly IconName[]): IconName => from[hash(name) % from.length] ?? "chest";

export const itemIcons = Object.keys({ ...gear, ...treasure }) as readonly IconName[];
export const skillIcons: readonly IconName[] = [
  "flame", "lightning", "swords", "claw", "eye", "ghostFire", "fist", "feather", "spirit", "shield", "bomb", "fang", "sword", "saber",
];
