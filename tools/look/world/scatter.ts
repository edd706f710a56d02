import { cellHeight, cellWidth, type Plan, type Point } from "./map.js";
import { draw, noise, type Random, seeded, smooth } from "./paint.js";
import { css, mix, type Rgb, shade } from "./palette.js";
import { drawProp, type PropName } from "./props.js";
import type { Sprite } from "./solid.js";
import { heightAt, sample, type Terrain, waterLevel } from "./terrain.js";
import type { Crowd, Theme } from "./themes.js";

/** Something that stands at a point of the ground, `up` pixels high. */
export interface Thing {
  readonly sprite: Sprite;
  readonly shadow?: Sprite;
  readonly x: number;
  readonly y: number;
  readonly up: number;
  readonly name?: PropName;
}

function shadowOf({ picture, x, y }: Sprite): Sprite {
  const [reach, drop] = [0.62, 0.3];
  const tall = -y;
  const left = x - 6;
  const width = picture.width + tall * reach + 12;
  const height = tall * drop + picture.height + y + 18;
  const flat = draw(width, height, (pen) => {
    pen.filter = "blur(2px)";
    pen.setTransform(1, 0, -reach, -drop, -left, 8);
    pen.drawImage(picture, x, y);
    pen.resetTransform();
    pen.filter = "none";
    pen.globalCompositeOperation = "source-in";
    pen.fillStyle = "rgba(24,30,58,0.42)";
    pen.fillRect(0, 0, width, height);
  });
  return { picture: flat, x: left, y: -8 };
}

/** Blades of grass, or stems with blossoms. */
function tuft(random: Random, dark: Rgb, light: Rgb, flower?: Rgb): Sprite {
  const picture = draw(34, 26, (pen) => {
    const blades = flower ? 4 : Math.floor(random(5, 9));
    for (let i = 0; i < blades; i++) {
      const x = 17 + (i - blades / 2) * random(1.6, 3);
      const tip: Point = [x + (x - 17) * random(0.5, 1.1) + random(-2, 2), 23 - random(8, 17)];
      const tone = pen.createLinearGradient(0, 24, 0, tip[1]);
      tone.addColorStop(0, css(dark, 0.5));
      tone.addColorStop(1, css(mix(dark, light, random(0.55, 1))));
      pen.fillStyle = tone;
      pen.beginPath();
      pen.moveTo(x - 1.5, 24);
      pen.quadraticCurveTo(x - 1, 16, ...tip);
      pen.quadraticCurveTo(x + 1.6, 17, x + 1.5, 24);
      pen.fill();
      if (!flower) continue;
      for (let petal = 0; petal < 5; petal++) {
        pen.fillStyle = css(shade(flower, petal < 3 ? 1 : 0.82));
        pen.beginPath();
        pen.arc(tip[0] + Math.cos(petal * 1.26) * 1.9, tip[1] + Math.sin(petal * 1.26) * 1.6, 1.6, 0, 7);
        pen.fill();
      }
      pen.fillStyle = "#fff3b8";
      pen.fillRect(tip[0] - 0.8, tip[1] - 0.8, 1.6, 1.6);
    }
  });
  return { picture, x: -17, y: -23 };
}

/** What the theme lets stand at a point, if anything. */
function crowdAt(plan: Plan, theme: Theme, terrain: Terrain, x: number, y: number): Crowd | undefined {
  if (plan.spawns.some(([sx, sy]) => Math.hypot(sx * cellWidth - x, sy * cellHeight - y) < 110)) return undefined;
  const around = [[-44, 0], [44, 0], [0, -26], [0, 30]].map(([dx, dy]) => [x + dx!, y + dy!] as const);
  const wet = sample(terrain.water, x, y);
  if (wet > 0.1) return wet > 0.95 && around.every(([ax, ay]) => sample(terrain.water, ax, ay) > 0.7) ? theme.pond : undefined;
  const rock = sample(terrain.wall, x, y);
  if (rock > 0.8) return theme.heights;
  if (rock > 0.3 - theme.wild * 0.1 || around.some(([ax, ay]) => sample(terrain.path, ax, ay) > 0.2)) return undefined;
  return around.some(([ax, ay]) => sample(terrain.wall, ax, ay) > 0.4) ? theme.foot : theme.open;
}

export function scatter(plan: Plan, theme: Theme, terrain: Terrain): Thing[] {
  const random = seeded(plan.seed);
  const stock = new Map<string, Pick<Thing, "sprite" | "shadow">>();
  const stand = (name: PropName, x: number, y: number): Thing => {
    const seed = Math.floor(random(1, 6));
    const sprite = stock.get(name + seed)?.sprite ?? drawProp(name, theme.dress, seed);
    const looks = stock.get(name + seed) ?? { sprite, shadow: shadowOf(sprite) };
    stock.set(name + seed, looks);
    return { ...looks, x, y, up: Math.max(waterLevel, heightAt(terrain, x, y)), name };
  };
  const things = plan.places.map(([name, x, y]) => stand(name, x * cellWidth, y * cellHeight));
  const near = (x: number, y: number, wide: number, deep: number): boolean =>
    things.some((thing) => Math.abs(thing.x - x) < wide && Math.abs(thing.y - y) < deep);
  for (let i = 0; i < plan.columns * plan.rows; i++) {
    const x = ((i % plan.columns) + random()) * cellWidth;
    const y = (Math.floor(i / plan.columns) + random()) * cellHeight;
    const crowd = crowdAt(plan, theme, terrain, x, y);
    let chance = random(0, 100);
    for (const [name, share] of Object.entries(crowd ?? {}) as [PropName, number][]) {
      chance -= share;
      if (chance > 0) continue;
      if (!(crowd === theme.open ? near(x, y, 90, 135) : near(x, y, 46, 28)) && !hidden(terrain, x, y)) things.push(stand(name, x, y));
      break;
    }
  }
  return things;
}

export function growth(plan: Plan, theme: Theme, terrain: Terrain): Thing[] {
  const random = seeded(plan.seed + 7);
  const blades = theme.tufts.colors.flatMap(([dark, light]) => Array.from({ length: 5 }, () => tuft(random, dark, light)));
  const blossoms = theme.flowers.flatMap((color) => Array.from({ length: 2 }, () => tuft(random, ...theme.tufts.colors[0]!, color)));
  const things: Thing[] = [];
  for (let y = 6; y < plan.rows * cellHeight; y += 13) {
    for (let x = 6; x < plan.columns * cellWidth; x += 19) {
      const [px, py] = [x + random(-9, 9), y + random(-6, 6)];
      const lush = noise(px / 90, py / 70, plan.seed + 3);
      const rock = sample(terrain.wall, px, py);
      if (random() > theme.tufts.density * smooth(0.25, 0.75, lush) || (rock > 0.3 && rock < 0.85 + (1 - theme.wild))) continue;
      if (sample(terrain.path, px, py) > random(0.2, 0.42) || sample(terrain.water, px, py) > 0.34 || hidden(terrain, px, py)) continue;
      const flower = blossoms.length > 0 && noise(px / 60, py / 50, plan.seed + 5) > 0.68 && random() < 0.5;
      const stock = flower ? blossoms : blades;
      things.push({ sprite: stock[Math.floor(random(0, stock.length))]!, x: px, y: py, up: heightAt(terrain, px, py) });
    }
  }
  return things;
}

/** Whether a wall nearer to the viewer stands before this point. */
export function hidden(terrain: Terrain, x: number, y: number): boolean {
  const up = heightAt(terrain, x, y);
  for (let ahead = 12; ahead < terrain.materials.wall + 20; ahead += 12) if (heightAt(terrain, x, y + ahead) - up > ahead + 4) return true;
  return false;
}
