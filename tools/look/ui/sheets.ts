import { writeFileSync } from "node:fs";
import { filling, ring, track } from "./bars";
import { arrow, back, button, close, medallion, plus, tab } from "./buttons";
import { functionIcon } from "./drawing";
import { animal, card, half, head, type Subject, someone } from "./figures";
import { beastNames } from "./figures/beasts";
import { callings } from "./figures/callings";
import { type IconName, icon, icons } from "./icons";
import { type Alphabet, alphabetNames, banner, glyphStrip, say } from "./lettering";
import { check, checkBox, duty, grade, honour, rank, redDot, ribbon, runningLight, seal, stamp, starMark } from "./marks";
import { apart, at, box, disc, type Pen, paint, picture } from "./paint";
import { azure, cinnabar, cinnabarLacquer, dusk, gold, jade, textColour, violet } from "./palette";
import { bubble, dialog, flourish, halo, inset, navigation, page, paper, plaque, result, row, strip } from "./panels";
import { placeNames, scene } from "./scenery";
import { card as cardGround, chosen, headFrame, skillFrame, slot } from "./slots";

type Piece = readonly [width: number, height: number, draw: (pen: Pen, w: number, h: number) => void];
const each = <T>(list: readonly T[], make: (value: T) => Piece): readonly Piece[] => list.map(make);
const grades = [0, 1, 2, 3, 4, 5, 6, 7];

const families: Record<string, readonly Piece[]> = {
  "panels and frames": [
    [330, 280, dialog], [330, 280, (p, w, h) => dialog(p, w, h, cinnabarLacquer)], [330, 280, page], [330, 280, paper],
    [675, 420, result], [675, 420, (p, w, h) => result(p, w, h, false)],
    [330, 90, row], [330, 90, (p, w, h) => row(p, w, h, cinnabarLacquer)], [330, 90, inset], [330, 90, (p, w, h) => navigation(p, w, h)],
    [330, 54, strip], [330, 54, plaque], [330, 54, (p, w, h) => flourish(p, w / 2, h / 2, w / 2)], [200, 74, bubble], [100, 74, halo],
  ],
  buttons: [
    ...each([gold, jade, cinnabar, dusk, azure, violet], (m) => [190, 70, (p, w, h) => button(p, w, h, m)]),
    ...each([gold, jade, cinnabar, dusk], (m) => [190, 70, (p, w, h) => button(p, w, h, m, true)]),
    [150, 56, (p, w, h) => tab(p, w, h, true)], [150, 56, (p, w, h) => tab(p, w, h, false)],
    [70, 70, close], [70, 70, back], [56, 56, plus], ...each([0, 90, -90], (turn) => [56, 56, (p, w, h) => arrow(p, w, h, turn)]),
    [84, 84, medallion], [84, 84, (p, w, h) => functionIcon(p, w, h, "gate")], [190, 70, (p, w, h) => (button(p, w, h), runningLight(p, w, h, 5))],
  ],
  "slots, cards, heads": [
    ...each(grades, (n) => [104, 104, (p, w, h) => slot(p, w, h, n)]), [104, 104, chosen], [104, 104, skillFrame],
    ...each(grades.slice(1), (n) => [120, 170, (p, w, h) => cardGround(p, w, h, n)]), ...each(grades, (n) => [100, 100, (p, w, h) => headFrame(p, w, h, n)]),
  ],
  "bars and marks": [
    ...each([jade, gold, cinnabar], (m) => [300, 28, (p, w, h) => (track(p, w, h), filling(p, w * 0.7, h, m))]),
    [300, 12, (p, w, h) => (track(p, w, h), filling(p, w * 0.5, h, cinnabar))],
    [72, 72, (p, w, h) => ring(p, w, h, gold, 0.7)], [34, 34, redDot], [48, 48, check],
    ...each([true, false], (on) => [48, 48, (p, w, h) => checkBox(p, w, h, on)]),
    ...each([true, false], (on) => [48, 48, (p, w, h) => starMark(p, w, h, on)]),
    ...each([1, 2, 3], (n) => [76, 76, (p, w, h) => rank(p, w, h, n)]),
    ...each([["已领取", cinnabar], ["已激活", jade], ["未达成", dusk]] as const, ([text, m]) => [140, 76, (p, w, h) => stamp(p, w, h, text, m)]),
    [70, 70, (p, w, h) => seal(p, w, h, "胜")], [52, 76, (p, w, h) => seal(p, w, h, "天成", jade)],
    [140, 52, (p, w, h) => honour(p, w, h, "VIP")], [70, 70, (p, w, h) => ribbon(p, w, h, "新")],
    ...each(["r", "sr", "ssr", "sssr", "ur", "sp"], (name) => [100, 50, (p, w, h) => grade(p, w, h, name)]),
    ...each(["attack", "defence", "support"] as const, (kind) => [56, 56, (p, w, h) => duty(p, w, h, kind)]),
  ],
  lettering: [
    ...each(["升级成功:gold", "暴击:fire", "失败:silver", "天赋:jade", "寒霜:azure"], (sample) => {
      const [text = "", look] = sample.split(":");
      return [text.length * 78 + 20, 84, (p, w, h) => banner(p, w, h, text, look as Alphabet)];
    }),
    ...each(alphabetNames, (look) => [440, 44, (p, w, h) => glyphStrip(p, w, h, "+0123456789.万亿", look)]),
  ],
};

function familySheet(pen: Pen): number {
  let [x, y, tall] = [16, 40, 0];
  for (const [title, pieces] of Object.entries(families)) {
    say(pen, "heading", title, 16, y - 14);
    for (const [w, h, draw] of pieces) {
      if (x + w > 1390) [x, y, tall] = [16, y + tall + 10, 0];
      at(pen, x, y, () => {
        pen.clip(box(0, 0, w, h));
        draw(pen, w, h);
      });
      [x, tall] = [x + w + 12, Math.max(tall, h)];
    }
    [x, y, tall] = [16, y + tall + 52, 0];
  }
  return y - 36;
}

type Cell = (pen: Pen, w: number, h: number, index: number) => void;

/** Puts `count` pictures of one size into rows and gives back where they end. */
function rows(pen: Pen, top: number, count: number, w: number, h: number, draw: Cell): number {
  const across = Math.floor(1392 / (w + 8));
  for (let i = 0; i < count; i++) at(pen, 8 + (i % across) * (w + 8), top + Math.floor(i / across) * (h + 8), () => pen.drawImage(picture(w, h, (p) => draw(p, w, h, i)), 0, 0));
  return top + Math.ceil(count / across) * (h + 8);
}

const iconSheet = (pen: Pen): number =>
  rows(pen, 8, Object.keys(icons).length, 130, 104, (p, _w, _h, i) => {
    const name = (Object.keys(icons) as IconName[])[i] ?? "chest";
    icon(p, 80, 80, name);
    at(p, 86, 40, () => icon(p, 40, 40, name));
    say(p, "note", name, 62, 94, { size: 14, align: "center", fill: textColour.normal });
  });

const framed = (subject: (index: number) => Subject): Cell => (pen, w, h, i) => {
  apart(pen, () => {
    pen.clip(disc(w / 2, h / 2, w * 0.43));
    head(pen, w, h, subject(i));
  });
  headFrame(pen, w, h, subject(i).grade);
};

function peopleSheet(pen: Pen): number {
  const guest = (i: number): Subject => someone(`guest ${i}`);
  let y = rows(pen, 8, callings.length, 224, 269, (p, w, h, i) => half(p, w, h, someone(`sheet ${i}`, { calling: callings[i], woman: i % 2 === 0 })));
  y = rows(pen, y, 42, 190, 260, (p, w, h, i) => card(p, w, h, guest(i)));
  return rows(pen, y, 36, 108, 108, framed(guest));
}

function beastSheet(pen: Pen): number {
  const beast = (fierce: boolean) => (i: number): Subject => animal(`sheet ${i}`, { kind: beastNames[i], fierce });
  let y = rows(pen, 8, beastNames.length, 224, 269, (p, w, h, i) => half(p, w, h, beast(false)(i)));
  y = rows(pen, y, beastNames.length, 146, 200, (p, w, h, i) => card(p, w, h, beast(true)(i)));
  return rows(pen, y, beastNames.length, 146, 146, framed(beast(false)));
}

function placeSheet(pen: Pen): number {
  const place: Cell = (p, w, h, i) => scene(p, w, h, placeNames[i] ?? "tomb");
  return rows(pen, rows(pen, 8, placeNames.length, 456, 190, place), placeNames.length, 190, 338, place);
}

for (const [name, draw] of Object.entries({ families: familySheet, icons: iconSheet, people: peopleSheet, beasts: beastSheet, places: placeSheet })) {
  let height = 0;
  const all = picture(1400, 4000, (pen) => {
    paint(pen, box(0, 0, 1400, 4000), "#1d3d41");
    height = draw(pen);
  });
  writeFileSync(new URL(`sheet-${name}.png`, import.meta.url), picture(1400, height, (pen) => pen.drawImage(all, 0, 0)).toBuffer("image/png"));
}
