/*
 * Paints a cannon into a 150 by 200 picture and packs it as an atlas of one frame. The mount, the
 * side blocks, the barrel, its bands and the dark mouth go on in that order, so later parts lie
 * over earlier ones. A helper fills and outlines the plates with a shade that runs across them.
 */
import { pack } from "../world/atlas";
import type { Model, Models } from "../world/models";
import { draw, type Pen } from "../world/paint";

const [WIDTH, HEIGHT] = [150, 200];

function plate(pen: Pen, colors: readonly string[], x0: number, x1: number, path: () => void): void {
  const shade = pen.createLinearGradient(x0, 0, x1, 0);
  // The stops are spread evenly: five colours land at 0, 0.25, 0.5, 0.75 and 1. The list needs two
  // colours or more, as one alone would divide 0 by 0.
  for (const [i, color] of colors.entries()) shade.addColorStop(i / (colors.length - 1), color);
  pen.fillStyle = shade;
  pen.strokeStyle = "#2a1608";
  pen.lineWidth = 4;
  pen.beginPath();
  path();
  pen.fill();
  pen.stroke();
}

const bronze = ["#6a4318", "#e0a84e", "#fff0b8", "#c98a34", "#5a3410"];

/** A bronze cannon as its gunner sees it: the barrel points up the river. */
const cannon: Model = { atlas: () => {
  const picture = draw(WIDTH, HEIGHT, (pen) => {
    pen.translate(WIDTH / 2, 0);
    plate(pen, ["#4a2a16", "#a8683a", "#5a3218"], -62, 62, () => pen.roundRect(-60, 138, 120, 50, 14));
    for (const side of [-1, 1]) plate(pen, ["#3a2010", "#8a5a30", "#3a2010"], side * 66 - 12, side * 66 + 12, () => pen.roundRect(side * 58 - 13, 126, 26, 66, 12));
    plate(pen, bronze, -36, 36, () => {
      pen.moveTo(-24, 22);
      pen.lineTo(24, 22);
      pen.lineTo(38, 150);
      pen.quadraticCurveTo(0, 182, -38, 150);
      pen.closePath();
    });
    // The bands stand out a little from the barrel: at y 62 its half width is about 28, the band's
    // is 30.
    for (const [y, half] of [[62, 30], [100, 34], [136, 39]] as const) plate(pen, ["#5a3410", "#ffe08a", "#5a3410"], -half, half, () => pen.roundRect(-half, y, half * 2, 11, 5));
    plate(pen, bronze, -32, 32, () => pen.roundRect(-31, 8, 62, 22, 10));
    pen.fillStyle = "#140a06";
    pen.beginPath();
    pen.ellipse(0, 14, 20, 7, 0, 0, Math.PI * 2);
    pen.fill();
  });
  return pack([{ picture, x: -WIDTH / 2, y: -HEIGHT }], { perSecond: 1, loop: true });
} };

export default {
  "fellow/riverGun": cannon,
} satisfies Models;
