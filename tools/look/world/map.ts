import type { Model } from "./masonry.js";
import { draw, halo, noise, type Pen, type Picture } from "./paint.js";
import { css, type Rgb } from "./palette.js";
import { models, type PropName } from "./props.js";
import { growth, hidden, scatter, type Thing } from "./scatter.js";
import type { Sprite } from "./solid.js";
import { type Field, field, grid, paintTerrain, sample, shadows, type Terrain } from "./terrain.js";
import { type Theme, themes } from "./themes.js";

export const tileSize = 512;
export const cellWidth = 32;
export const cellHeight = 24;

/** What a cell of the walk grid is; a covered one can be walked, but what stands there is hidden. */
export const free = 0;
export const blocked = 1;
export const covered = 2;

/** In cells. */
export type Point = readonly [x: number, y: number];
export type Shape = readonly Point[];

export interface Plan {
  readonly theme: keyof typeof themes;
  readonly seed: number;
  readonly columns: number;
  readonly rows: number;
  /** The ground that one can walk on; all around it is wall. */
  readonly land: readonly Shape[];
  readonly walls: readonly Shape[];
  readonly water: readonly Shape[];
  readonly paths: readonly Shape[];
  readonly places: readonly (readonly [name: PropName, x: number, y: number])[];
  readonly spawns: readonly Point[];
}

export interface WorldMap {
  readonly width: number;
  readonly height: number;
  /** Row after row, one byte a cell. */
  readonly walk: Uint8Array;
  readonly spawns: readonly Point[];
  readonly tile: (column: number, row: number) => Picture;
}

function trace(pen: Pen, points: Shape, round: boolean, closed: boolean): void {
  const middle = (a: Point, b: Point): Point => [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];
  pen.beginPath();
  if (!round) points.forEach(([x, y]) => pen.lineTo(x, y));
  else if (closed) {
    pen.moveTo(...middle(points[points.length - 1]!, points[0]!));
    points.forEach((point, i) => pen.quadraticCurveTo(...point, ...middle(point, points[(i + 1) % points.length]!)));
  } else {
    pen.moveTo(...points[0]!);
    points.slice(1).forEach((point, i) => pen.quadraticCurveTo(...points[i]!, ...(i + 2 === points.length ? point : middle(points[i]!, point))));
  }
  if (closed) pen.closePath();
}

/** What `paint` draws in cells, as a soft mask: 0.5 lies on its edge. */
function maskOf({ columns, rows }: Plan, blur: number, paint: (pen: Pen) => void): Field {
  const width = (columns * cellWidth) / grid;
  const height = (rows * cellHeight) / grid;
  const margin = 16;
  const sharp = draw(width + 2 * margin, height + 2 * margin, (pen) => {
    pen.translate(margin, margin);
    pen.scale(cellWidth / grid, cellHeight / grid);
    pen.fillStyle = pen.strokeStyle = "#fff";
    paint(pen);
  });
  const soft = draw(width, height, (pen) => {
    pen.filter = blur ? `blur(${blur}px)` : "none";
    pen.drawImage(sharp, -margin, -margin);
  });
  const pixels = soft.getContext("2d").getImageData(0, 0, width, height).data;
  return field(width, height, (x, y) => pixels[(y * width + x) * 4 + 3]! / 255);
}

function terrainOf(plan: Plan, theme: Theme): Terrain {
  const round = theme.wild > 0;
  const soft = round ? 3 : 0;
  const fill = (pen: Pen, shapes: readonly Shape[]): void => shapes.forEach((shape) => { trace(pen, shape, round, true); pen.fill(); });
  const wall = maskOf(plan, soft, (pen) => {
    pen.fillRect(-99, -99, plan.columns + 198, plan.rows + 198);
    pen.globalCompositeOperation = "destination-out";
    fill(pen, plan.land);
    pen.globalCompositeOperation = "source-over";
    fill(pen, plan.walls);
  });
  const path = maskOf(plan, round ? 2.5 : 1, (pen) => {
    pen.lineWidth = 4;
    pen.lineCap = pen.lineJoin = round ? "round" : "miter" as "round";
    plan.paths.forEach((road) => { trace(pen, road, round, false); pen.stroke(); });
  });
  return {
    materials: theme, wall, path, water: maskOf(plan, soft * 2, (pen) => fill(pen, plan.water)), shade: shadows(wall, theme.wall),
    tone: field(wall.width, wall.height, (x, y) => noise(x / 30, y / 24, plan.seed) * 0.65 + noise(x / 11, y / 8, plan.seed + 1) * 0.35),
  };
}

function walkGrid(plan: Plan, terrain: Terrain, things: readonly Thing[]): Uint8Array {
  const cells = new Uint8Array(plan.columns * plan.rows);
  const mark = (column: number, row: number, value: number): void => {
    const i = row * plan.columns + column;
    if (column >= 0 && row >= 0 && column < plan.columns && row < plan.rows) cells[i] = cells[i] === blocked ? blocked : value;
  };
  for (let row = 0; row < plan.rows; row++) {
    for (let column = 0; column < plan.columns; column++) {
      const [x, y] = [(column + 0.5) * cellWidth, (row + 0.5) * cellHeight];
      if (sample(terrain.wall, x, y) > 0.36 || sample(terrain.water, x, y) > 0.4) mark(column, row, blocked);
      else if (hidden(terrain, x, y)) mark(column, row, covered);
    }
  }
  for (const { name, x, y, sprite } of things) {
    const { foot: [wide, deep], hides }: Model = models[name!];
    if (!wide) continue;
    const [column, row] = [Math.floor(x / cellWidth), Math.floor(y / cellHeight)];
    for (let r = Math.floor((y + sprite.y) / cellHeight); r <= row + 1; r++) {
      for (let c = Math.floor((x + sprite.x) / cellWidth); c <= (x - sprite.x) / cellWidth; c++) {
        const [dx, dy] = [(c + 0.5) * cellWidth - x, (r + 0.5) * cellHeight - y];
        if ((c === column && r === row) || (dx / (wide + 8)) ** 2 + (dy / (deep + 6)) ** 2 < 1) mark(c, r, blocked);
        else if (hides && dy < -deep && dy > sprite.y + 50 && Math.abs(dx) < -sprite.x * 0.7) mark(c, r, covered);
      }
    }
  }
  return cells;
}

const warm: Rgb = [255, 150, 64];

/** At night the lamps cut pools of warm light out of the dark; by day they only glow. */
function lighten(pen: Pen, lamps: readonly Thing[], left: number, top: number, { night, lamp = warm }: Theme): void {
  const each = (shine: (x: number, ground: number, flame: number, reach: number) => void): void => lamps.forEach(({ name, x, y, up }) => {
    const { light: [aside, high, reach] = [0, 0, 0] }: Model = models[name!];
    shine(x + aside - left, y - up - top, y - up - high - top, reach);
  });
  if (night) {
    const dusk = draw(tileSize, tileSize, (air) => {
      air.fillStyle = css(night);
      air.fillRect(0, 0, tileSize, tileSize);
      air.globalCompositeOperation = "lighter";
      each((x, ground, flame, reach) => {
        halo(air, x, ground, reach * 1.6, lamp, 0.85);
        halo(air, x, flame, reach * 0.6, lamp, 0.4);
      });
    });
    pen.globalCompositeOperation = "multiply";
    pen.drawImage(dusk, 0, 0);
    pen.globalCompositeOperation = "lighter";
  }
  each((x, _ground, flame, reach) => halo(pen, x, flame, reach * 0.55, lamp, night ? 0.4 : 0.26));
  pen.globalCompositeOperation = "source-over";
}

export function createMap(plan: Plan): WorldMap {
  const theme: Theme = themes[plan.theme];
  const terrain = terrainOf(plan, theme);
  const props = scatter(plan, theme, terrain);
  const things = [...props, ...growth(plan, theme, terrain)].sort((a, b) => a.y - b.y);
  const lamps = props.filter(({ name }) => "light" in models[name!]);
  const tile = (column: number, row: number): Picture => draw(tileSize, tileSize, (pen) => {
    const [left, top] = [column * tileSize, row * tileSize];
    const put = ({ picture, x, y }: Sprite, thing: Thing): void => {
      const [px, py] = [Math.round(thing.x + x) - left, Math.round(thing.y - thing.up + y) - top];
      if (px < tileSize && py < tileSize && px + picture.width > 0 && py + picture.height > 0) pen.drawImage(picture, px, py);
    };
    pen.putImageData(paintTerrain(terrain, left, top, tileSize), 0, 0);
    for (const thing of things) if (thing.shadow) put(thing.shadow, thing);
    for (const thing of things) put(thing.sprite, thing);
    lighten(pen, lamps, left, top, theme);
  });
  const walk = walkGrid(plan, terrain, props);
  const spawns = plan.spawns.filter(([x, y]) => walk[Math.floor(y) * plan.columns + Math.floor(x)] === free);
  return { width: plan.columns * cellWidth, height: plan.rows * cellHeight, walk, spawns, tile };
}
