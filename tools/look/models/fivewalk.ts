/*
 * Draws the element beasts, ridden or by themselves, and five stone tablets that differ only in
 * colour.
 */
import { pack } from "../world/atlas";
import type { Model, Models } from "../world/models";
import { hex } from "../world/palette";
import { drawProp } from "../world/props";
import { elementBeast } from "../world/skins/elementBeasts";
import { themes } from "../world/themes";

/** A tablet of the element's stone. */
const token = (colour: string): Model => ({
  // `stone` and `cap` come after the spread so that they replace those of the valley; a single
  // picture makes up the whole loop.
  atlas: () =>
    pack([drawProp("stele", { ...themes.valley.dress, stone: hex(colour), cap: undefined }, 1)], {
      perSecond: 1,
      loop: true,
    }),
});

export default {
  "vehicle/skin_element_*": { figure: elementBeast, layer: "front" },
  "vehicle_back/skin_element_*": { figure: elementBeast },
  "skin/mount_element_*": { figure: elementBeast },
  "partner/4021": token("#5fbf4a"),
  "partner/4022": token("#e0503a"),
  "partner/4023": token("#b98a52"),
  "partner/4024": token("#f0cf4a"),
  "partner/4025": token("#4aa8e0"),
} satisfies Models;
