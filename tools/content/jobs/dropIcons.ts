import { dropIcons } from "../../../content/dropIcons";
import { type IconName, icon } from "../../look/ui/icons";
import { at, picture } from "../../look/ui/paint";

/** In the order of the cells. */
const shown: readonly IconName[] = [
  "gift",
  "sword",
  "helmet",
  "armour",
  "bracer",
  "boots",
  "cloak",
  "belt",
  "ring",
  "talisman",
  "seal",
  "copper",
  "ingots",
  "jade",
];

/** What lies on the ground, all kinds in one picture. */
export default function drawDropIcons(): Uint8Array[] {
  const [, [width, height], cells] = dropIcons;
  const drawn = picture(width, height, (pen) => {
    for (const [i, [x, y, w, h]] of cells.entries()) at(pen, x, y, () => icon(pen, w, h, shown[i] ?? "gift"));
  });
  return [drawn.encodeSync("png")];
}
