/*
 * Paints pass banners, tab signs and the frames of a running light. banner and tab are builders
 * that fix place or icon and return the painter; a banner is layered as scene, veil, glow and
 * icon, so the veil dims the scene but not the icon.
 */
import { type Draw, type Drawings, functionOf, lettered, stepBy } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { runningLight } from "../ui/marks";
import { at, fade, glow } from "../ui/paint";
import { gold, ink } from "../ui/palette";
import { type PlaceName, scene } from "../ui/scenery";

/** What the pass is about stands on the right; words stand on the left. */
const banner =
  (place: PlaceName, thing: IconName): Draw =>
  (pen, w, h) => {
    scene(pen, w, h, place);
    const dark = pen.createLinearGradient(0, 0, w, 0);
    dark.addColorStop(0, fade(ink, 0.8));
    // The middle stop makes the veil fall quickly over the left two thirds, from 0.8 to 0.35, and
    // slowly after that.
    dark.addColorStop(0.65, fade(ink, 0.35));
    dark.addColorStop(1, fade(ink, 0.1));
    pen.fillStyle = dark;
    pen.fillRect(0, 0, w, h);
    glow(pen, w * 0.84, h / 2, h * 0.7, gold.base, 0.6);
    // Subtracting half the icon's size centres it on the glow at 0.84w, and 0.08h + 0.42h puts it
    // at half height.
    at(pen, w * 0.84 - h * 0.42, h * 0.08, () => icon(pen, h * 0.84, h * 0.84, thing));
  };

const tab =
  (name: IconName): Draw =>
  (pen, w, h) =>
    tabIcon(pen, w, h, name);

/**
 * The running light has a fixed size of 204 by 92 and is centred in its picture: a width of 240
 * leaves 18 on each side.
 */
export default {
  "passcheck/banner_422001": banner("grottoTomb", "shovel"),
  "passcheck/banner_185001": banner("skyPalace", "ladder"),
  "passcheck/banner_186001": banner("emberTomb", "swords"),
  "passcheck/banner_423001": banner("bronzeHall", "gate"),
  "passcheck/title_gongxi": lettered("恭喜获得"),
  "battlecom/*": stepBy((pen, w, h, step) => at(pen, (w - 204) / 2, (h - 92) / 2, () => runningLight(pen, 204, 92, step))),
  "marriageToken/bg_feisheng": (pen, w, h) => scene(pen, w, h, "skyPalace"),
  "marriageToken/img_feisheng": banner("skyPalace", "seal"),
  "left_top/btn_zhanling": functionOf("seal"),
  "resources/icon/tab/btn_daodouzhanling*": tab("shovel"),
  "resources/icon/tab/btn_dengjizhanling*": tab("ladder"),
  "resources/icon/tab/btn_shoulingzhanling*": tab("swords"),
  "resources/icon/tab/btn_feishengzhanling*": tab("feather"),
  "resources/icon/tab/btn_fubenzhanling*": tab("gate"),
} satisfies Drawings;
