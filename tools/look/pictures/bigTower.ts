/*
 * Paints the pictures of a climb: places, stone steps, lettering and a tower that rushes past.
 * ground and step take what differs and return a Draw, so the table can hold their results
 * directly. rush has the signature framesTo works with and gets its moment as t, from which it
 * derives movement and light without keeping state between pictures.
 */
import { type Draw, type Drawings, framesTo, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { stamp } from "../ui/marks";
import { apart, at, box, fade, glow, type Pen, paint, stepped, trace } from "../ui/paint";
import { azure, bronze, gold, ink, jade, lacquer, stone } from "../ui/palette";
import { strip } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";
import { tower } from "../ui/scenery/kit";
import { lure } from "../ui/signals";

/** A place seen from the stairs; below it gets dark, so that what is written there can be read. */
const ground =
  (place: PlaceName): Draw =>
  (pen, w, h) => {
    // The scene comes first, since the shade is a see-through layer over it. It is thinnest near
    // the top, at 0.3, and reaches 0.95 at the bottom.
    scene(pen, w, h, place);
    paint(pen, box(0, 0, w, h), [fade(ink, 0.66), fade(ink, 0.3), fade(ink, 0.4), fade(ink, 0.9), fade(ink, 0.95)]);
  };

/** A stone step: dark behind the climber, golden under his feet. */
const step =
  (light: string, base: string, edge: string): Draw =>
  (pen, w, h) => {
    const slab = stepped(2, 2, w - 4, h - 10, 8);
    // The shadow runs from h - 12 to h - 2 and the slab ends at h - 8, so the slab must come
    // second to leave 6 of the shadow showing.
    paint(pen, box(8, h - 12, w - 16, 10, 3), fade(ink, 0.8));
    paint(pen, slab, [light, base]);
    trace(pen, slab, edge, 2.5);
  };

/**
 * Distance from one piece of tower to the next, and so the shift after which the picture looks the
 * same again.
 */
const LOOP = 150;
/** A tower without an end rushes past from above, slower and slower. */
function rush(pen: Pen, w: number, h: number, t: number): void {
  // Quick at first, then slowing: at t = 0.5 three quarters of the way is done.
  const way = 1 - (1 - t) ** 2;
  // Starts at 0.25, goes above 1 in the middle and is back at 0.25 from about t = 0.91. The inner
  // minimum keeps the sine from turning negative after that.
  const light = Math.sin(Math.PI * Math.min(1, t * 1.1)) + 0.25;
  apart(pen, () => {
    pen.globalAlpha = Math.min(1, light);
    // Starts one piece above the picture, because the shift moves all pieces down by up to LOOP
    // and would leave a gap at the top.
    for (let y = -LOOP; y < h + LOOP * 2; y += LOOP) {
      // Six loops in all, cut to one by the remainder: way = 0.75 gives 675 % 150 = 75.
      at(pen, 0, y + ((way * LOOP * 6) % LOOP), () => tower(pen, w / 2, 0, w * 0.86, 2, { wall: stone, tiles: azure, windows: gold.base }));
    }
  });
  for (let i = 0; i < 7; i++) {
    // The factor 0.37 staggers the streaks, and the remainder brings one that has left below back
    // in at the top. They cover three heights in all.
    const [x, y] = [w * (0.08 + 0.14 * i), (h * (i * 0.37 + way * 3)) % h];
    paint(pen, box(x, y, 3, 90, 1), [fade(gold.light, 0), fade(gold.light, 0.9 * (1 - t))]);
  }
  // The glow grows with t while the streaks fade out.
  glow(pen, w / 2, h / 2, w * 0.6, gold.base, 0.5 * t);
}

export default {
  "big_tower/bg_tower": ground("skyPalace"),
  "big_tower/bg_rune": ground("grottoTomb"),
  "big_tower/bg_partner": ground("bambooMonastery"),
  "big_tower/bg_skyeye": ground("snowPass"),
  "big_tower/bg_demons": ground("emberTomb"),
  "big_tower/img_step_done": step("#1c3437", "#122225", fade(stone.base, 0.5)),
  "big_tower/img_step_next": step("#8a5a1c", "#4a2c10", gold.light),
  "big_tower/img_step_above": step(lacquer.light, lacquer.base, bronze.base),
  "big_tower/img_level_bg": (pen, w, h) => strip(pen, w, h),
  "big_tower/img_need_lv": (pen, w, h) => strip(pen, w, h, ink, 0.5),
  "big_tower/img_finish_level": (pen, w, h) => stamp(pen, w, h, "已登顶", jade),
  "big_tower/msz_tianguan_2": lettered("关"),
  "assets/icon/ui/tianguan/lingpai": lettered("试炼令牌", "azure"),
  "assets/icon/ui/tianguan/baoshi": lettered("自选宝石", "violet"),
  "assets/icon/ui/tianguan/peizang": lettered("王侯宝箱", "gold"),
  "availability/*": framesTo(11, lure),
  "ta/*": framesTo(15, rush),
  "resources/icon/tab/btn_tiaozhan*": (pen, w, h) => tabIcon(pen, w, h, "ladder"),
} satisfies Drawings;

