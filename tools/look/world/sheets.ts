import { mkdirSync, writeFileSync } from "node:fs";
import { createRequire } from "node:module";
import { type Direction, framesOf, packClip, seatOf } from "./atlas.js";
import { bosses } from "./bosses.js";
import { battleText, battleWords, cloud, effects, frameOf, roleShadow, type TextStyle, textStyles, useFont } from "./effects.js";
import { cellHeight, cellWidth, createMap, free, type Plan, tileSize, type WorldMap } from "./map.js";
import { monsters } from "./monsters.js";
import { type Figure, moments } from "./motion.js";
import { front, mounts } from "./mounts.js";
import { npcs } from "./npcs.js";
import { draw, type Pen, type Picture } from "./paint.js";
import { hex } from "./palette.js";
import { inventPlan } from "./plan.js";
import { drawProp, models, type PropName } from "./props.js";
import { explorer } from "./role.js";
import type { Sprite } from "./solid.js";
import { themes } from "./themes.js";

const folder = process.argv[2] ?? "sheets";
const ways: readonly Direction[] = [2, 3, 6, 9, 8];
useFont(createRequire(import.meta.url).resolve("@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff2"));
mkdirSync(folder, { recursive: true });

const save = (name: string, picture: Picture): void => writeFileSync(`${folder}/${name}.png`, picture.toBuffer("image/png"));

function put(pen: Pen, { picture, x, y }: Sprite, atX: number, atY: number, mirrored = false): void {
  pen.save();
  pen.translate(atX, atY);
  if (mirrored) pen.scale(-1, 1);
  pen.drawImage(picture, x, y);
  pen.restore();
}

function board(width: number, height: number, paint: (pen: Pen) => void): Picture {
  return draw(width, height, (pen) => {
    pen.fillStyle = "#6f8460";
    pen.fillRect(0, 0, width, height);
    paint(pen);
  });
}

/** A block for every action: five directions below each other, the frames side by side. */
function actionSheet(figure: Figure, cell: number, high: number): Picture {
  const clips = Object.values(figure);
  const [wide, tall] = [8 * cell + 24, ways.length * high + 24];
  return board(wide * 2, tall * Math.ceil(clips.length / 2), (pen) => clips.forEach((clip, block) => ways.forEach((way, row) => {
    framesOf(clip, way).forEach((frame, i) => {
      const [x, y] = [(block % 2) * wide + (i + 0.5) * cell + 12, Math.floor(block / 2) * tall + (row + 0.78) * high + 12];
      put(pen, roleShadow(cell * 0.55), x, y);
      put(pen, frame, x, y);
    });
  })));
}

/** Frames below each other, each moved on by its share of the stride: a planted foot must stay on its line. */
const stepCheck = ({ run }: Figure): Picture => board(560, 1140, (pen) => {
  const frames = framesOf(run!, 6);
  const step = run!.stride! / run!.frames;
  for (let i = 0; i < 16; i++) {
    pen.save();
    pen.beginPath();
    pen.rect(0, i * 70 + 12, 560, 68);
    pen.clip();
    put(pen, frames[i % 8]!, 170 + i * step, i * 70 + 72);
    pen.restore();
  }
  pen.fillStyle = "rgba(255,255,255,0.55)";
  for (let i = 0; i < 4; i++) pen.fillRect(188 + (i * run!.stride!) / 2, 10 + i * 280, 1, 290);
});

/** All frames of each effect in a row. */
const effectSheet = (names: readonly string[]): Picture => {
  const rows = names.map((name) => effects[name as keyof typeof effects]);
  const width = Math.max(...rows.map((effect) => effect.width * effect.frames));
  let y = 0;
  return board(width, rows.reduce((sum, effect) => sum + effect.height, 0), (pen) => rows.forEach((effect) => {
    moments(effect).forEach((t, i) => put(pen, frameOf(effect, t), (i + 0.5) * effect.width, y + effect.height * effect.above));
    y += effect.height;
  }));
};

const textSheet = (): Picture => board(1180, 480, (pen) => {
  (Object.keys(textStyles) as TextStyle[]).forEach((style, i) => put(pen, battleText("0123456789+-", style), 200, 60 + i * 72));
  Object.entries(battleWords).forEach(([word, style], i) => put(pen, battleText(`${word} 12845`, style), 560, 60 + i * 72));
  put(pen, roleShadow(74), 800, 60);
  pen.drawImage(cloud(2, 360), 780, 90);
  pen.drawImage(cloud(5, 360, hex("#141c38"), 0.4), 780, 280);
});

const propSheet = (): Picture => board(1600, 1300, (pen) => (Object.keys(models) as PropName[]).forEach((name, i) => {
  const { dress } = themes[i % 5 === 4 ? "highland" : i > 12 ? "tomb" : "valley"];
  put(pen, drawProp(name, dress, 3), 170 + (i % 5) * 315, 290 + Math.floor(i / 5) * 320);
}));

interface Actor {
  readonly figure: Figure;
  readonly clip: string;
  readonly frame: number;
  readonly way: Direction;
  readonly x: number;
  readonly y: number;
  readonly mirrored?: boolean;
  readonly shadow?: number;
  readonly mount?: Figure;
}

const actor = (figure: Figure, clip: string, frame: number, way: Direction, x: number, y: number, more: Partial<Actor> = {}): Actor =>
  ({ figure, clip, frame, way, x, y, ...more });

function putActor(pen: Pen, { figure, clip, frame, way, mirrored = false, x, y, mount }: Actor): void {
  const sprite = framesOf(figure[clip]!, way)[frame]!;
  if (!mount) {
    put(pen, sprite, x, y, mirrored);
    return;
  }
  const run = mount.run!;
  const [aside, up] = seatOf(run, moments(run)[2]!, way) ?? [0, 0];
  put(pen, framesOf(run, way)[2]!, x, y, mirrored);
  put(pen, sprite, x + (mirrored ? -aside : aside), y + up, mirrored);
  if (way < 4) put(pen, framesOf(run, way, front)[2]!, x, y, mirrored);
}

/** The free ground nearest to a point of the screen. */
function footing({ walk, width }: WorldMap, left: number, top: number, { x, y }: Actor): { x: number; y: number } {
  const columns = width / cellWidth;
  const open = (column: number, row: number): boolean => [-1, 0, 1].every((c) => [-1, 0].every((r) => walk[(row + r) * columns + column + c] === free));
  const spots = Array.from(walk, (_, i) => ({ column: i % columns, row: Math.floor(i / columns) })).filter(({ column, row }) => open(column, row))
    .map(({ column, row }) => ({ x: (column + 0.5) * cellWidth - left, y: (row + 0.5) * cellHeight - top }));
  return spots.reduce((best, spot) => (Math.hypot(spot.x - x, spot.y - y) < Math.hypot(best.x - x, best.y - y) ? spot : best));
}

/** What the player sees: a piece of the map with everybody on it. */
function view(plan: Plan, left: number, top: number, cast: readonly Actor[], over: (pen: Pen) => void): Picture {
  const map = createMap(plan);
  const standing = cast.map((actor) => ({ ...actor, ...footing(map, left, top, actor) })).sort((a, b) => a.y - b.y);
  return draw(720, 1280, (pen) => {
    for (let row = Math.floor(top / tileSize); row * tileSize < top + 1280; row++) {
      for (let column = Math.floor(left / tileSize); column * tileSize < left + 720; column++) {
        pen.drawImage(map.tile(column, row), column * tileSize - left, row * tileSize - top);
      }
    }
    for (const { x, y, shadow = 74 } of standing) put(pen, roleShadow(shadow), x, y);
    for (const actor of standing) putActor(pen, actor);
    over(pen);
  });
}

const [swordsman, heroine] = [explorer("male"), explorer("female")];
const archer = explorer("female", { weapon: "bow" });
const mage = explorer("female", { weapon: "staff", wings: true });
const monster = (name: keyof typeof monsters): Figure => monsters[name]();
const west = { mirrored: true };

const scenes: Readonly<Record<string, () => Picture>> = {
  valley: () => view(inventPlan("valley", 4, 64, 86), 560, 120, [
    actor(swordsman, "strike1", 3, 3, 330, 740), actor(archer, "strike1", 4, 6, 230, 620), actor(mage, "strike2", 2, 3, 250, 880),
    actor(monster("terracottaSoldier"), "strike", 3, 3, 470, 790, west), actor(monster("bandit"), "run", 2, 3, 620, 760, west),
    actor(monster("jadeScarab"), "stand", 1, 3, 70, 850), actor(monster("tombRat"), "run", 3, 6, 120, 960), actor(monster("snake"), "stand", 1, 2, 420, 960),
    actor(monster("tombGuardian"), "stand", 0, 3, 130, 470, { shadow: 180 }), actor(npcs.gateKeeper!(), "stand", 0, 2, 560, 300),
    actor(swordsman, "sit", 0, 3, 560, 980, { shadow: 120, mount: mounts.horse!() }),
  ], (pen) => {
    put(pen, frameOf(effects.slash1!, 0.45), 390, 750);
    put(pen, frameOf(effects.hit!, 0.28), 460, 700);
    put(pen, battleText("暴击 3865", "critical"), 480, 618);
    put(pen, battleText("-412", "hurt"), 300, 590);
    put(pen, battleText("闪避", "dodge"), 640, 640);
  }),
  tomb: () => view(inventPlan("tomb", 7, 64, 86), 664, 60, [
    actor(monster("bronzeGeneral"), "strike", 1, 2, 360, 560, { shadow: 180 }), actor(swordsman, "strike3", 3, 9, 300, 790),
    actor(mage, "stand", 3, 8, 440, 900), actor(archer, "strike2", 4, 9, 250, 980), actor(monster("bronzePuppet"), "run", 1, 3, 210, 650),
    actor(monster("lanternGhost"), "stand", 1, 3, 520, 700, west), actor(monster("stoneLion"), "strike", 3, 3, 500, 1060, west),
    actor(npcs.scholar!(), "stand", 0, 2, 120, 1130),
  ], (pen) => {
    put(pen, frameOf(effects.heal!, 0.4), 440, 900);
    put(pen, battleText("暴击 9120", "critical"), 380, 330);
    put(pen, battleText("+256", "heal"), 440, 760);
  }),
  highland: () => view(inventPlan("highland", 7, 64, 86), 640, 150, [
    actor(heroine, "run", 2, 6, 200, 700), actor(swordsman, "strike2", 4, 6, 300, 860), actor(monster("snake"), "strike", 3, 6, 450, 870, west),
    actor(monster("bandit"), "strike", 3, 3, 380, 660, west), actor(npcs.merchant!(), "stand", 0, 2, 90, 440),
    actor(mage, "sit", 0, 3, 560, 1080, { ...west, shadow: 130, mount: mounts.woodenOx!() }),
  ], (pen) => {
    put(pen, battleText("1730", "normal"), 450, 780);
    put(pen, battleText("格挡", "mana"), 380, 520);
    put(pen, frameOf(effects.drop_orange!, 0.3), 420, 960);
    put(pen, frameOf(effects.drop_purple!, 0.6), 330, 990);
  }),
};

const figures: Readonly<Record<string, Figure>> = {
  swordsman, heroine, archer, mage, ...Object.fromEntries(Object.entries({ ...monsters, ...npcs, ...mounts }).map(([name, make]) => [name, make()])),
};
const drops = Object.keys(effects).filter((name) => name.startsWith("drop_"));

for (const [name, scene] of Object.entries(scenes)) save(`view-${name}`, scene());
for (const [name, figure] of Object.entries(figures)) save(`role-${name}`, actionSheet(figure, name in bosses ? 250 : 140, name in bosses ? 340 : 160));
save("check-steps", stepCheck(swordsman));
save("effects", effectSheet(Object.keys(effects).filter((name) => !drops.includes(name))));
save("effects-drops", effectSheet(drops));
save("battle-text", textSheet());
save("props", propSheet());
const { picture, sheet } = packClip(swordsman.run!, 3);
save("atlas-example", picture);
writeFileSync(`${folder}/atlas-example.json`, JSON.stringify(sheet, undefined, 1));
