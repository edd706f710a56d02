/*
 * Pairs picture names with shared painters for altar places, divine arts, a row and a tab. The
 * arts differ only in their sign and colour, and the two altar places in one flag.
 */
import { altarPlace, divineArt } from "../ui/ancientGods";
import type { Drawings } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { box, fade, paint } from "../ui/paint";
import { ink } from "../ui/palette";
import { row } from "../ui/panels";
import { scene } from "../ui/scenery";

export default {
  "skill_type/bg_gushen": (pen, w, h) => {
    scene(pen, w, h, "spiritTomb");
    // The veil has to follow the scene to darken it. It is thinnest at its second stop, 0.4, and
    // thickest at the foot, 0.9, so the place shows best above the middle.
    paint(pen, box(0, 0, w, h), [fade(ink, 0.55), fade(ink, 0.4), fade(ink, 0.66), fade(ink, 0.9)]);
  },
  "skill_type/img_jmcc_jn": (pen, w, h) => altarPlace(pen, w, h, false),
  "skill_type/img_jmcc_jnxz": (pen, w, h) => altarPlace(pen, w, h, true),
  "skill_type/floor_jmcc_jianglidi": (pen, w, h) => row(pen, w, h),
  "resources/icon/skill/kaitian": (pen, w, h) => divineArt(pen, w, h, "pickaxe", "#d8a04a"),
  "resources/icon/skill/butian": (pen, w, h) => divineArt(pen, w, h, "emerald", "#3fb08a"),
  "resources/icon/skill/bagua": (pen, w, h) => divineArt(pen, w, h, "compass", "#4a7fd0"),
  "resources/icon/skill/fentian": (pen, w, h) => divineArt(pen, w, h, "flame", "#d8482a"),
  "resources/icon/skill/zhouye": (pen, w, h) => divineArt(pen, w, h, "dragonHorn", "#7a4ac0"),
  "resources/icon/tab/btn_gushen*": (pen, w, h) => tabIcon(pen, w, h, "incense"),
} satisfies Drawings;
