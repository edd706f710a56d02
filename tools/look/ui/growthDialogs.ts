import { banner } from "./lettering";
import { at, body, bothSides, fade, type Pen, shape, stepped, trace } from "./paint";
import { cinnabar, gold } from "./palette";

/** Words on a ribbon between spread wings, on a stage 600 wide and 190 high. */
export function honours(pen: Pen, w: number, h: number, text: string): void {
  pen.scale(w / 600, h / 190);
  bothSides(pen, 600, () => {
    for (const [angle, length] of [[-0.7, 150], [-0.5, 205], [-0.3, 246], [-0.1, 268]] as const) {
      at(pen, 300, 132, () => {
        pen.rotate(angle);
        body(pen, shape(`M40 -13Q${length * 0.6} -36 ${length} -6Q${length * 0.6} 17 40 15Z`), gold, 5);
      });
    }
  });
  body(pen, shape("M96 84H504L476 130L504 176H96L124 130Z"), cinnabar, 9);
  trace(pen, stepped(140, 94, 320, 72, 6), fade(gold.light, 0.75), 1.8);
  at(pen, 144, 92, () => banner(pen, 312, 76, text));
}
