/*
 * Paints the backgrounds, titles and tab signs of the month and season passes. ground and tab each
 * take their choice of place or icon first and return a painter that gets the pen and size later,
 * so both passes share one layout.
 */
import { type Draw, type Drawings, functionOf, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { at, box, fade, glow, paint } from "../ui/paint";
import { gold, ink } from "../ui/palette";
import { halo } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";

const ground =
  (place: PlaceName, thing: IconName): Draw =>
  (pen, w, h) => {
    scene(pen, w, h, place);
    paint(pen, box(0, 0, w, h, 0), fade(ink, 0.55));
    glow(pen, w * 0.84, h * 0.22, h * 0.4, gold.base, 0.5);
    // The halo's square is centred at 0.22h, the height of the glow's centre, and the icon follows
    // so that it lies on top of both.
    at(pen, w * 0.7, h * 0.01, () => halo(pen, h * 0.42, h * 0.42));
    at(pen, w * 0.74, h * 0.05, () => icon(pen, h * 0.33, h * 0.33, thing));
  };

const tab =
  (name: IconName): Draw =>
  (pen, w, h) =>
    tabIcon(pen, w, h, name);

export default {
  "monthCard/bg_pass_month": ground("spiritTomb", "token"),
  "monthCard/bg_pass_season": ground("emberTomb", "seal"),
  "monthCard/name_pass_month": lettered("月令", "silver"),
  "monthCard/name_pass_season": lettered("季令", "gold"),
  "left_top/btn_fuli": functionOf("redPacket"),
  "resources/icon/tab/btn_yueka*": tab("calendar"),
  "resources/icon/tab/btn_yueling*": tab("token"),
  "resources/icon/tab/btn_zhigou*": tab("gift"),
} satisfies Drawings;
