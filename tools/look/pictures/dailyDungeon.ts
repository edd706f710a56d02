/*
 * Draws the copies as framed places, with a few marks and buttons around them. A key with a star
 * hands on the text found there, and place looks that text up in places to choose its scene. Scene
 * and shade are clipped to one frame, and the rim comes after both, so neither can cover it.
 */
import { medallion } from "../ui/buttons";
import type { Draw, Drawings } from "../ui/drawing";
import { cast, say } from "../ui/lettering";
import { stamp, starMark } from "../ui/marks";
import { apart, paint, rim, stepped } from "../ui/paint";
import { jade } from "../ui/palette";
import { type PlaceName, scene } from "../ui/scenery";

/** Where each copy lies, by its map. */
const places: Readonly<Record<string, PlaceName>> = {
  2051: "nightMarket",
  2061: "undergroundLake",
  2391: "emberTomb",
  2071: "desertRuins",
  2081: "bambooMonastery",
  2301: "bronzeHall",
  2311: "skyPalace",
  2321: "scrollLibrary",
  2331: "snowPass",
  2341: "grottoTomb",
  2421: "spiritTomb",
};

/** Where the copy lies. Names and rewards stay readable before any place. */
const place: Draw = (pen, w, h, found) => {
  const frame = stepped(3, 3, w - 6, h - 6, 12);
  apart(pen, () => {
    pen.clip(frame);
    // Map 2071 gives desertRuins; a map that is not listed, or no text at all, falls back to tomb.
    scene(pen, w, h, places[found[1] ?? ""] ?? "tomb");
    // The last two hex digits are the opacity: e6, 99 and b8 are about 0.90, 0.60 and 0.72.
    paint(pen, frame, ["#0a1214e6", "#0a121499", "#0a1214b8"], false);
  });
  rim(pen, frame, 4);
};

export default {
  "resources/icon/lilian/*": place,
  "assets/others/daily_dungeon/*": place,
  "lilian/img_ziyuan_mishu": (pen, w, h) => {
    const frame = stepped(3, 3, w - 6, h - 6, 12);
    apart(pen, () => {
      pen.clip(frame);
      scene(pen, w, h, "scrollLibrary");
      paint(pen, frame, ["#0a1214b8", "#0a121480", "#0a1214d8"], false);
    });
    rim(pen, frame, 4);
    cast(pen, "专属秘书", w * 0.24, h * 0.36, h * 0.34);
    say(pen, "body", "一键扫荡 · 自动熔炼 · 自动挑战首领", w * 0.06, h * 0.74);
  },
  "lilian/img_ziyuan_yijihuo": (pen, w, h) => stamp(pen, w, h, "已激活", jade),
  "lilian/icon_shilian_nandu*": (pen, w, h, found) => starMark(pen, w, h, found[1] === "1"),
  "common/btn_common_wenhao": (pen, w, h) => {
    medallion(pen, w, h);
    say(pen, "title", "?", w / 2, h / 2, { size: h * 0.56 });
  },
} satisfies Drawings;
