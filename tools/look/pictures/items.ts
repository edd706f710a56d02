/*
 * Paints item icons, choosing the sign by the item's number and otherwise by its name. The large
 * form draws the small one inside a margin of 11 percent.
 */
import { iconOfNumber } from "../../../content/pictures/items";
import type { Draw, Drawings } from "../ui/drawing";
import { icon, itemIcons, pick } from "../ui/icons";
import { runningLight } from "../ui/marks";
import { at } from "../ui/paint";

/**
 * The star's text is the key; pick steps in only where the table has no entry.
 */
const small: Draw = (pen, w, h, found, name) => icon(pen, w, h, iconOfNumber[found[1] ?? ""] ?? pick(name, itemIcons));
/** Large ones lie over the frame of their slot. */
const large: Draw = (pen, w, h, found, name) => at(pen, w * 0.11, h * 0.11, () => small(pen, w * 0.78, h * 0.78, found, name));

export default {
  "resources/icon/item/*": large,
  "resources/icon/item/*_s": small,
  "resources/icon/lingbao/*": large,
  "resources/icon/lingbao/*_s": small,
  "ef101/*": (pen, _w, _h, found) => at(pen, 39, 39, () => runningLight(pen, 102, 103, (Number(found[1]) * 16) / 12)),
} satisfies Drawings;
