import { type SkinKind, skins } from "../../../../content/skins";
import type { Pen } from "../../ui/paint";
import { halo } from "../../ui/panels";
import type { Figure } from "../motion.js";
import { join, size } from "../shapes.js";
import { render, roleCamera } from "../solid.js";
import { dressed, mounted, stillBack, stillEye, stillWeapon, tattooed } from "./index.js";

const figures: Readonly<Record<SkinKind, (path: string) => Figure>> = {
  mount: mounted,
  weapon: stillWeapon,
  outfit: dressed,
  back: stillBack,
  skyeye: stillEye,
  tattoo: tattooed,
};

const YAW = 45;
const DETAIL = 2;
/** What is wide may reach over the edges. */
const OVER = 1.14;

export const skinPortrait = (pen: Pen, w: number, h: number, kind: SkinKind, shape: string, sex = "male"): void =>
  portrait(pen, w, h, figures[kind](`skin/${kind}_${shape}_${sex}`));

/** The picture of a figure, as large as it goes, with light behind it. */
export function portrait(pen: Pen, w: number, h: number, { stand: clip }: Figure): void {
  if (!clip) return;
  const { picture } = render(clip.solids(0).map((solid) => ({ ...solid, place: join(size(DETAIL), solid.place) })), YAW, roleCamera);
  const k = Math.min((w * OVER) / picture.width, (h * 0.9) / picture.height);
  const [width, height] = [picture.width * k, picture.height * k];
  halo(pen, w, h);
  pen.drawImage(picture, (w - width) / 2, (h - height) / 2, width, height);
}

/** The skin that an item's number stands for. */
export function skinOf(id: number): readonly [kind: SkinKind, shape: string] {
  for (const [kind, list] of Object.entries(skins)) {
    const found = list.find((skin) => skin.id === id);
    if (found) return [kind as SkinKind, found.shape];
  }
  throw new Error(`there is no skin ${id}`);
}
