/*
 * Draws the arena's backdrop, an opponent's panel, buttons, seals and arrows, and an animation of
 * rising sparks. The sparks are a plain function of t, handed to framesTo, and the arrows are one
 * shape turned to three directions. In the backdrop and the panel the ink is painted after the
 * scene, since it has to dim what is already there.
 */
import { type Drawings, framesTo, functionOf, named } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { seal } from "../ui/marks";
import { box, disc, fade, glow, type Pen, paint, shape, stepped } from "../ui/paint";
import { cinnabar, dusk, ink, jade, type Material } from "../ui/palette";
import { paper } from "../ui/panels";
import { scene } from "../ui/scenery";

/** Sparks that rise, each at its own pace, and begin again. */
function sparks(pen: Pen, w: number, h: number, t: number): void {
  for (let i = 0; i < 12; i++) {
    // The sparks rise one full height while t goes from 0 to 1; i * 0.29 shifts where each of them
    // starts. At t 0.5 spark 2 gives 1.08, so its age is 0.08 and it has just begun again near the
    // bottom.
    const age = (t + i * 0.29) % 1;
    const [x, y] = [w * (0.5 + 0.42 * Math.sin(i * 2.4)), h * (1 - age)];
    // Dark at both ends of the climb, so the jump from top to bottom is not seen.
    const light = Math.sin(age * Math.PI);
    glow(pen, x, y, 9, "#ffb54a", 0.5 * light);
    paint(pen, disc(x, y, 1.6 + light), fade("#fff1c4", light));
  }
}

const arrow = (m: Material, degrees: number) => (pen: Pen, w: number, h: number) => {
  pen.save();
  pen.translate(w / 2, h / 2);
  // The path points up around the origin: 0 leaves it so, 90 turns it to the right and 180
  // downwards. Moving to the centre first makes it turn in place.
  pen.rotate((degrees * Math.PI) / 180);
  const [a, b] = [w * 0.42, h * 0.42];
  paint(pen, shape(`M0 ${-b}L${a} 0H${a * 0.4}V${b}H${-a * 0.4}V0H${-a}Z`), [m.light, m.base]);
  pen.restore();
};

export default {
  "fighteffect/*": framesTo(10, sparks),
  "left_top/btn_jingjichang": functionOf("swords"),
  "resources/icon/tab/btn_jingji*": (pen, w, h) => tabIcon(pen, w, h, "swords"),
  "arena/bg_arena": (pen, w, h) => {
    altar(pen, w, h, "bronzeHall", "#ffcf8a");
    paint(pen, box(0, h * 0.6, w, h * 0.4), [fade(ink, 0), fade(ink, 0.7)]);
  },
  "arena/img_arena_duishou": (pen, w, h) => {
    pen.save();
    pen.clip(stepped(2, 2, w - 4, h - 4, 14));
    scene(pen, w, h, "bronzeHall");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.1), fade(ink, 0.65)]);
    pen.restore();
  },
  "arena/btn_arena_paihang": named("trophy", "排行榜"),
  "arena/btn_arena_zhanbao": named("scroll", "战报"),
  "arena/btn_arena_shangdian": named("coin", "荣誉商店"),
  "arena/btn_arena_loulan": named("gate", "楼兰"),
  "arena/image_qxjj_s": (pen, w, h) => seal(pen, w, h, "胜"),
  "arena/image_qxjj_f": (pen, w, h) => seal(pen, w, h, "败", dusk),
  "arena/icon_arena_shangsheng": arrow(jade, 0),
  "arena/icon_arena_xiajiang": arrow(cinnabar, 180),
  "arena/icon_arena_chiping": arrow(dusk, 90),
  "arena/img_arena_zhanbao": (pen, w, h) => paper(pen, w, h),
} satisfies Drawings;
