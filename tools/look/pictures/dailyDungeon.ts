import { medallion } from "../ui/buttons";
import type { Drawings } from "../ui/drawing";
import { say } from "../ui/lettering";
import { starMark } from "../ui/marks";
import { apart, paint, rim, stepped } from "../ui/paint";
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

export default {
  "resources/icon/lilian/*": (pen, w, h, found) => {
    const frame = stepped(3, 3, w - 6, h - 6, 12);
    apart(pen, () => {
      pen.clip(frame);
      scene(pen, w, h, places[found[1] ?? ""] ?? "tomb");
      // Names and rewards stay readable before any place.
      paint(pen, frame, ["#0a1214e6", "#0a121499", "#0a1214b8"], false);
    });
    rim(pen, frame, 4);
  },
  "lilian/icon_shilian_nandu*": (pen, w, h, found) => starMark(pen, w, h, found[1] === "1"),
  "common/btn_common_wenhao": (pen, w, h) => {
    medallion(pen, w, h);
    say(pen, "title", "?", w / 2, h / 2, { size: h * 0.56 });
  },
} satisfies Drawings;
