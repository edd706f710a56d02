import { half, someone } from "./figures";
import { at, box, fade, type Pen, paint } from "./paint";
import { ink } from "./palette";
import { scene } from "./scenery";

/** Two who wait for their names. Below them it is dark, for the controls. */
export function newRoles(pen: Pen, w: number, h: number): void {
  scene(pen, w, h, "gorge");
  const y = h * 0.25;
  at(pen, w * 0.46, y + 40, () => half(pen, 475, 570, someone("new-role-woman", { calling: "explorer", age: "young", woman: true })));
  at(pen, w * 0.08, y, () => half(pen, 525, 630, someone("new-role-man", { calling: "swordsman", age: "young", woman: false })));
  const [dusk, night] = [Math.round(h * 0.5), Math.round(h * 0.64)];
  paint(pen, box(0, dusk, w, night - dusk), [fade(ink, 0), fade(ink, 0.88)]);
  paint(pen, box(0, night, w, h - night), fade(ink, 0.88));
}
