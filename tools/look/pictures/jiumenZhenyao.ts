/*
 * Paints two event pages, their buttons, three chests and a burst of light. The grounds and chests
 * come from makers that take a place or a light, and the burst is drawn anew for a given moment t,
 * keeping nothing between frames.
 */
import { type Draw, type Drawings, framesTo, functionOf } from "../ui/drawing";
import { icon } from "../ui/icons";
import { at, box, disc, fade, glow, paint, random } from "../ui/paint";
import { ink } from "../ui/palette";
import { type PlaceName, scene } from "../ui/scenery";

const ground =
  (place: PlaceName, light: string): Draw =>
  (pen, w, h) => {
    scene(pen, w, h, place);
    glow(pen, w / 2, h * 0.42, w * 0.6, light, 0.25);
    // The veil is weakest at its second stop, near the glow at 0.42 of the height, and heaviest at
    // the foot.
    paint(pen, box(0, 0, w, h), [fade(ink, 0.45), fade(ink, 0.1), fade(ink, 0.4), fade(ink, 0.85)]);
  };

const chest =
  (light: string): Draw =>
  (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, light, 0.7);
    at(pen, w * 0.08, h * 0.08, () => icon(pen, w * 0.84, h * 0.84, "chest"));
  };

/** Light bursts where the guard is struck. */
const burst: Draw = framesTo(9, (pen, w, h, t) => {
  // The same seed starts each frame, so a spark keeps its direction and reach and seems to fly.
  // Changing the number or order of the draws below moves the sparks.
  const next = random("burst");
  glow(pen, w / 2, h / 2, w * (0.2 + 0.3 * t), "#fff3b4", 1 - t);
  for (let i = 0; i < 18; i++) {
    // The square root makes sparks start fast and slow down: at t = 0.25 they are already halfway.
    // The farthest stops at 0.48 of the width, just inside the picture.
    const [a, far] = [next() * 2 * Math.PI, (0.3 + 0.7 * next()) * w * 0.48 * Math.sqrt(t)];
    paint(pen, disc(w / 2 + Math.cos(a) * far, h / 2 + Math.sin(a) * far, 5 * (1 - t) + 1), fade("#ffd66b", 1 - t));
  }
});

export default {
  "jiumenzhenyao/bg_jmzy": ground("spiritTomb", "#b07aff"),
  "jiumenzhenyao/btn_jmzy_paihang": functionOf("trophy"),
  "jiumenduobao/bg_jmdb": ground("bronzeHall", "#ffd66b"),
  "jiumenduobao/btn_jmdb_paihang": functionOf("trophy"),
  "jiumenduobao/btn_jmdb_xiezhu": functionOf("heart"),
  "jiumenduobao/btn_jmdb_jiangli": functionOf("gift"),
  "resources/icon/item/30010": chest("#5fd39a"),
  "resources/icon/item/30011": chest("#8af0ff"),
  "resources/icon/item/30012": chest("#ffd66b"),
  "NineGatesSeizeTreasuresLight/*": burst,
} satisfies Drawings;
