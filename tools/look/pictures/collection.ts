/*
 * Paints collected treasures and the buttons, tabs and panels around them. Treasures are reached
 * in two ways: a skin picture carries the shape in its own name, while an item picture carries
 * part of an id that item looks up in collectibles. Both end in portrait with a name that begins
 * with collection_.
 */
import { collectibles } from "../../../content/collectibles";
import { plus } from "../ui/buttons";
import { type Draw, type Drawings, functionIcon, functionOf, iconOf } from "../ui/drawing";
import type { IconName } from "../ui/icons";
import { at, box, fade, paint } from "../ui/paint";
import { ink } from "../ui/palette";
import { paper } from "../ui/panels";
import { slot } from "../ui/slots";
import { portrait } from "../world/skins/portrait";
import { treasure } from "../world/treasures";

const item: Draw = (pen, w, h, found) => {
  // Puts back the prefix that the pattern took off: 0001 becomes 1880001. The id has to be listed
  // in collectibles, because the name of the treasure is built from the shape found there.
  const id = Number(`188${found[1]}`);
  portrait(pen, w, h, treasure(`collection_${collectibles.find((thing) => thing.id === id)?.shape}`));
};

/**
 * Leaves a tenth free on both sides, and slightly less above the icon than below.
 */
const tab = (name: IconName): Draw => (pen, w, h) => at(pen, w * 0.1, h * 0.08, () => functionIcon(pen, w * 0.8, h * 0.8, name));

export default {
  "resources/icon/tab/btn_cangpin*": tab("furnace"),
  "bottom/btn_cangpin": functionOf("furnace"),
  "resources/icon/tab/btn_rongyu*": tab("trophy"),
  "resources/icon/tab/btn_zhenxi*": tab("pearl"),
  "resources/icon/tab/btn_jianbao*": tab("magnifier"),
  "collection/btn_baoxiang": functionOf("chest"),
  "collection/btn_jiahao": (pen, w, h) => {
    // The slot is the ground for the plus, which is centred with 0.26 of the size free on all
    // sides.
    slot(pen, w, h);
    at(pen, w * 0.26, h * 0.26, () => plus(pen, w * 0.48, h * 0.48));
  },
  "collection/img_jindu_di": (pen, w, h) => paint(pen, box(0, 0, w, h, 10), fade(ink, 0.62), false),
  "collection/icon_shalou": iconOf("hourglass"),
  "collection/img_shuoming": (pen, w, h) => paper(pen, w, h),
  "assets/icon/skin/collection_*": (pen, w, h, found) => portrait(pen, w, h, treasure(`collection_${found[1]}`)),
  "resources/icon/item/188*": item,
  "resources/icon/item/188*_s": item,
} satisfies Drawings;
