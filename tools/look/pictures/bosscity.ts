/*
 * Paints a page by an underground lake, its crystals, its captioned buttons and the gate that
 * leads there. Most entries hand a name to a helper that returns the drawing; the background and
 * the outline are painted here.
 */
import { type Drawings, functionOf, iconOf, named } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { box, fade, paint, stepped, trace } from "../ui/paint";
import { gold, ink } from "../ui/palette";
import { scene } from "../ui/scenery";

export default {
  "bosscity/bg_bosscity": (pen, w, h) => {
    // Must come before the two shades, which are see-through and would be hidden under it.
    scene(pen, w, h, "undergroundLake");
    // Dark at the top edge and gone at 0.3 of the height.
    paint(pen, box(0, 0, w, h * 0.3), [fade(ink, 0.6), fade(ink, 0)]);
    // Begins at 0.4 of the height, so a band of a tenth between the two shades keeps the full
    // colours of the scene.
    paint(pen, box(0, h * 0.4, w, h * 0.6), [fade(ink, 0), fade(ink, 0.85)]);
  },
  "bosscity/img_bosscity_xuanzhong": (pen, w, h) => trace(pen, stepped(3, 3, w - 6, h - 6, 10), gold.light, 5),
  "bosscity/icon_bosscity_shuijing0": iconOf("crystal"),
  "bosscity/icon_bosscity_shuijing3": iconOf("amethyst"),
  "resources/icon/monster/6112": iconOf("amethyst"),
  "resources/icon/monster/6113": iconOf("amethyst"),
  "bosscity/btn_bosscity_zhanbao": named("scroll", "战报"),
  "bosscity/btn_bosscity_paihang": named("trophy", "帮会排行"),
  "bosscity/btn_bosscity_zhanqu": named("map", "战区"),
  "bosscity/btn_bosscity_shezhi": named("gear", "自动设置"),
  "left_top/btn_gucheng": functionOf("gate"),
  "resources/icon/tab/btn_gucheng*": (pen, w, h) => tabIcon(pen, w, h, "gate"),
} satisfies Drawings;
