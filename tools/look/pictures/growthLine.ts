/*
 * Draws icons of looks from their models, along with the altars, soul glasses, stamps and tabs of
 * the pages around them. For a look, the part of the picture name under the star becomes a model
 * path, the path finds a model, and lookIcon paints it. Slot pictures wrap that same painter in a
 * margin, while the names ending in _s let it fill the whole picture.
 */
import looks from "../models/growthLine";
import { type Draw, type Drawings, framesTo, stepBy } from "../ui/drawing";
import { altar, awakening, lookIcon, soulGlass, tabIcon } from "../ui/growthLine";
import type { IconName } from "../ui/icons";
import { stamp } from "../ui/marks";
import { at, disc, glow, trace } from "../ui/paint";
import { bronze, dusk, gold, jade, steel } from "../ui/palette";
import type { Models } from "../world/models";

const models: Models = looks;
const LAST_SPARK = 11;

/**
 * An entry may be one model or a list; wrapping it and calling flat gives a list either way, and
 * the first is drawn. An unknown path becomes an empty list, so lookIcon then receives undefined.
 */
const look = (path: (id: string) => string): Draw => (pen, w, h, found) =>
  lookIcon(pen, w, h, [models[path(found[1] ?? "")] ?? []].flat()[0]);
/**
 * The star leaves out the leading digits, so they are put back here: "500" with the rest "12"
 * gives still/50012.
 */
const still = (first: string): Draw => look((rest) => `still/${first}${rest}`);
/** Ids of fashions end in 0, those of their appearances in the sex. */
const worn: Draw = look((rest) => `role/390${rest.replace(/0$/, "1")}`);
/** In a slot, with some room around it. */
const inSlot = (draw: Draw): Draw => (pen, w, h, found, name) =>
  at(pen, w * 0.1, h * 0.1, () => draw(pen, w * 0.8, h * 0.8, found, name));
const tab = (name: IconName): Draw => (pen, w, h) => tabIcon(pen, w, h, name);

export default {
  "assets/icon/skin/500*": still("500"),
  "assets/icon/skin/370*": still("370"),
  "assets/icon/skin/380*": still("380"),
  "assets/icon/skin/390*": worn,
  "resources/icon/item/500*": inSlot(still("500")),
  "resources/icon/item/370*": inSlot(still("370")),
  "resources/icon/item/380*": inSlot(still("380")),
  "resources/icon/item/390*": inSlot(worn),
  "resources/icon/item/500*_s": still("500"),
  "resources/icon/item/370*_s": still("370"),
  "resources/icon/item/380*_s": still("380"),
  "resources/icon/item/390*_s": worn,
  "immortal/image_sb_bg1": (pen, w, h) => altar(pen, w, h, "bronzeHall", "#ffb44a"),
  "immortal/image_yy_bg1": (pen, w, h) => altar(pen, w, h, "skyPalace", "#bfe8ff"),
  "immortal/image_tz_bg1": (pen, w, h) => altar(pen, w, h, "undergroundLake", "#8fd8ff"),
  "immortal/image_tz_tzfh_bg": (pen, w, h) => altar(pen, w, h, "grottoTomb", "#b59bff"),
  "immortal/image_sz_bg1": (pen, w, h) => altar(pen, w, h, "nightMarket", "#ffd08a"),
  "immortal/btn_shengbing_*": stepBy((pen, w, h, kind) => soulGlass(pen, w, h, kind, bronze)),
  "immortal/icon_tz_*": stepBy((pen, w, h, kind) => soulGlass(pen, w, h, kind, steel)),
  "immortal/icon_sz_*": stepBy((pen, w, h, kind) => soulGlass(pen, w, h, kind, gold)),
  "immortal/img_fuhun_xuanzhong": (pen, w, h) => {
    // The glow lies under the ring. The ring's radius stops 10 short of half the width, so its
    // stroke is not cut off at the sides: 50 for a width of 120.
    glow(pen, w / 2, h / 2, w / 2, gold.base, 0.5);
    trace(pen, disc(w / 2, h / 2, w / 2 - 10), [gold.light, "#ffffff", gold.base], 5);
  },
  "immortal/img_shiyongzhong": (pen, w, h) => stamp(pen, w, h, "使用中", jade),
  "immortal/img_weijihuo": (pen, w, h) => stamp(pen, w, h, "未激活", dusk),
  "activate/*": framesTo(LAST_SPARK, awakening),
  "resources/icon/tab/btn_shenbing*": tab("saber"),
  "resources/icon/tab/btn_lingyi*": tab("wing"),
  "resources/icon/tab/btn_lingzhu*": tab("pearl"),
  "resources/icon/tab/btn_nichang*": tab("robe"),
} satisfies Drawings;
