/*
 * Paints a set of gift screens: lit backgrounds with a prize and its name, tabs in two states, the
 * words on them, and a few icons and titles. The exported table pairs each picture name with a
 * function that draws it at the width and height it is given. The factories above the table take
 * what differs between pictures and return such a function, so nothing is painted until the
 * function is called. Later strokes cover earlier ones, so the order of calls inside a painter is
 * part of the picture.
 */
import { type Draw, type Drawings, iconOf, lettered } from "../ui/drawing";
import { type IconName, icon } from "../ui/icons";
import { cast, say } from "../ui/lettering";
import { at, box, fade, glow, paint, rim } from "../ui/paint";
import { bronze, cinnabarLacquer, gold, ink, lacquer } from "../ui/palette";
import { halo, plinth, strip } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";

/** The best of a gift in the light, and its name on the left. */
const hero =
  (place: PlaceName, best: IconName, [big, small]: readonly [string, string]): Draw =>
  (pen, w, h) => {
    scene(pen, w, h, place);
    // The veil changes from left to right only. It is darkest (0.75) at the left edge, where the
    // words stand, clearest (0.2) at 60% of the width beside the gift, and a little darker again
    // at the right edge.
    const dark = pen.createLinearGradient(0, 0, w, 0);
    dark.addColorStop(0, fade(ink, 0.75));
    dark.addColorStop(0.6, fade(ink, 0.2));
    dark.addColorStop(1, fade(ink, 0.35));
    pen.fillStyle = dark;
    pen.fillRect(0, 0, w, h);
    glow(pen, w * 0.7, h * 0.42, h * 0.55, gold.base, 0.6);
    at(pen, w * 0.43, h * 0.02, () => halo(pen, h * 0.84, h * 0.84));
    at(pen, w * 0.52, h * 0.66, () => plinth(pen, w * 0.36, h * 0.16));
    // Half the icon's side, 0.33 h, is taken off so that its middle falls on 0.7 w, where the glow
    // is centred. The plinth agrees with that: 0.52 + 0.36 / 2 = 0.7.
    at(pen, w * 0.7 - h * 0.33, h * 0.06, () => icon(pen, h * 0.66, h * 0.66, best));
    cast(pen, big, w * 0.25, h * 0.3, 66, "gold", w * 0.42);
    cast(pen, small, w * 0.25, h * 0.5, 40, "silver", w * 0.42);
    at(pen, 0, h * 0.76, () => strip(pen, w, h * 0.24));
  };

const tab =
  (isChosen: boolean): Draw =>
  (pen, w, h) => {
    // Both states use the same outline, so a tab keeps its size when chosen; colour and the
    // thickness of the rim tell them apart.
    const m = isChosen ? cinnabarLacquer : lacquer;
    paint(pen, box(4, 4, w - 8, h - 8, 8), [m.light, m.base, m.dark]);
    rim(pen, box(4, 4, w - 8, h - 8, 8), isChosen ? 5 : 3);
  };

/** Sums stand on tabs in both states. */
const word =
  (text: string): Draw =>
  (pen, w, h, _found, name) => {
    // The state is read from the last character of the picture's name: a name ending in 0 gets the
    // duller bronze, and other endings get the pale colour.
    const colour = name.endsWith("0") ? bronze.light : "#fff3d6";
    say(pen, "button", text, w / 2, h / 2, { size: 26, align: "center", fill: colour });
  };

/**
 * The yeqian names do not share one rule for their digits: 0 and 02 are the plain tabs, 1 and 01
 * the chosen ones.
 */
export default {
  "shangyehua/bg_syh_bg": hero("emberTomb", "saber", ["首充豪礼", "神兵斩浪长刀"]),
  "shangyehua/bg_syh_30bg": hero("spiritTomb", "mount", ["累充三十", "灵驹九色神鹿"]),
  "shangyehua/bg_syh_98bg": hero("grottoTomb", "robe", ["累充九八", "华服月白仙裳"]),
  "shangyehua/bg_syh_198bg": hero("emberTomb", "wing", ["累充一九八", "赤凰火翼"]),
  "shangyehua/bg_syh_daypay": (pen, w, h) => {
    scene(pen, w, h, "spiritTomb");
    // The veil goes over the scene before the glow, so that it does not dim the light.
    paint(pen, box(0, 0, w, h, 0), fade(ink, 0.35));
    glow(pen, w / 2, h * 0.5, h * 0.6, gold.base, 0.6);
    at(pen, w / 2 - h * 0.42, h * 0.08, () => halo(pen, h * 0.84, h * 0.84));
    at(pen, w * 0.3, h * 0.72, () => plinth(pen, w * 0.4, h * 0.16));
    at(pen, 0, h * 0.86, () => strip(pen, w, h * 0.14));
  },
  "shangyehua/btn_syh_yeqian0": tab(false),
  "shangyehua/btn_syh_yeqian1": tab(true),
  "shangyehua/btn_syh_yeqian01": tab(true),
  "shangyehua/btn_syh_yeqian02": tab(false),
  "shangyehua/btn_syh_shouchong*": word("首充"),
  "shangyehua/btn_syh_30yuan*": word("30元"),
  "shangyehua/btn_syh_98yuan*": word("98元"),
  "shangyehua/btn_syh_198yuan*": word("198元"),
  "shangyehua/btn_syh_liu*": word("6元"),
  "shangyehua/btn_syh_sanshi*": word("30元"),
  "shangyehua/btn_syh_jiushiba*": word("98元"),
  "shangyehua/img_syh_tip": (pen, w, h) => {
    paint(pen, box(2, 2, w - 4, h - 4, 10), [cinnabarLacquer.light, cinnabarLacquer.dark]);
    rim(pen, box(2, 2, w - 4, h - 4, 10), 2);
  },
  "resources/icon/zhishenglibao/bag": iconOf("bag"),
  "resources/icon/zhishenglibao/chest": iconOf("openChest"),
  "resources/icon/zhishenglibao/pill": iconOf("pill"),
  "resources/icon/zhishenglibao/title_day1": lettered("每日小礼", "silver"),
  "resources/icon/zhishenglibao/title_day2": lettered("每日大礼", "gold"),
  "resources/icon/zhishenglibao/title_day3": lettered("直升豪礼", "fire"),
} satisfies Drawings;
