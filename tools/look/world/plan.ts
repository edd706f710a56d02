import type { Plan, Point, Shape } from "./map.js";
import { lerp, type Random, seeded, wave } from "./paint.js";

type Sketch = Omit<Plan, "theme" | "seed" | "columns" | "rows">;

const blob = ([x, y]: Point, wide: number, high: number, random: Random): Shape =>
  Array.from({ length: 8 }, (_, i) => [x + Math.cos((i / 8) * 6.283) * wide * random(0.8, 1.2), y + Math.sin((i / 8) * 6.283) * high * random(0.8, 1.2)]);

const block = (x: number, y: number, wide: number, high: number): Shape => [[x, y], [x + wide, y], [x + wide, y + high], [x, y + high]];

/** Picks places that keep their distance from each other and from the road. */
function picker(road: Shape, columns: number, rows: number, random: Random): (gap: number) => Point | undefined {
  const taken: Point[] = [];
  const far = (a: Point, b: Point, gap: number): boolean => Math.hypot(a[0] - b[0], (a[1] - b[1]) * 0.75) > gap;
  return (gap) => {
    for (let attempt = 0; attempt < 60; attempt++) {
      const spot: Point = [random(7 + gap, columns - 7 - gap), random(16 + gap, rows - 4 - gap)];
      if (!taken.every((other) => far(spot, other, gap + 4)) || !road.every((other) => far(spot, other, gap + 2))) continue;
      taken.push(spot);
      return spot;
    }
    return undefined;
  };
}

const several = (count: number, pick: () => Point | undefined): Point[] =>
  Array.from({ length: Math.max(1, Math.round(count)) }, pick).filter((spot) => spot !== undefined);

/** `wet` says how many more waters than usual there are. */
function wilderness(columns: number, rows: number, random: Random, wet = 1): Sketch {
  const middle = columns / 2;
  const rim = (depth: number): number => depth + random(-2, 3);
  const sides = Math.ceil(rows / 9);
  const land: Point[] = [
    ...Array.from({ length: 6 }, (_, i): Point => [lerp(8, columns - 8, i / 5), rim(i % 5 ? 8 : 13)]),
    ...Array.from({ length: sides }, (_, i): Point => [columns - rim(6), lerp(18, rows + 12, i / (sides - 1))]),
    ...Array.from({ length: sides }, (_, i): Point => [rim(6), lerp(rows + 12, 18, i / (sides - 1))]),
  ];
  const bends = Math.ceil(rows / 12) + 1;
  const [phase, swing] = [random(), columns * 0.15];
  const road = Array.from({ length: bends * 3 }, (_, i): Point => {
    const t = i / (bends * 3 - 1);
    return [middle + wave(phase + (t * rows) / 60) * swing * Math.sin(t * Math.PI) ** 0.6, lerp(rows + 6, 15, t)];
  });
  const pick = picker(road, columns, rows, random);
  const area = (columns * rows) / 3000;
  const ponds = several(area * wet, () => pick(wet > 1 ? 4 : 8));
  const rocks = several(area * 1.4, () => pick(5));
  const ruins = several(area, () => pick(5));
  const lamps = road.filter(([, y], i) => i % 3 === 1 && y > 24).map(([x, y], i) => ["lanternPost", x + (i % 2 ? 3.4 : -4.6), y] as const);
  const fallen = ruins.flatMap(([x, y], i) => [["pillar", x - 3, y], ["brokenPillar", x + 1.5, y + 2.5], [i % 2 ? "stele" : "pillar", x + 3, y - 1.5]] as const);
  return {
    land: [land], paths: [road], spawns: several(area * 4, () => pick(4)),
    walls: rocks.map((spot) => blob(spot, random(3, 5), random(3, 4.5), random)),
    water: ponds.map((spot) => blob(spot, random(6, 8), random(6, 8), random)),
    places: [["tombGate", middle, 14], ["lionStatue", middle - 6.5, 19], ["lionStatue", middle + 6.5, 19], ...lamps, ...fallen],
  };
}

/** Halls one behind the other, with a straight way through all of them. */
function vault(columns: number, rows: number, random: Random): Sketch {
  const middle = Math.round(columns / 2);
  const halls = Math.max(1, Math.floor((rows - 8) / 40));
  const deep = Math.floor((rows - 8) / halls);
  const sketch = { land: [] as Shape[], walls: [] as Shape[], water: [] as Shape[], places: [] as Plan["places"][number][], spawns: [] as Point[] };
  for (let hall = 0; hall < halls; hall++) {
    const [top, wide] = [8 + hall * deep, Math.round(columns * random(0.36, 0.42))];
    const bottom = top + deep - 9;
    sketch.land.push(block(middle - wide, top, wide * 2, bottom - top), block(middle - 5, top - 3, 10, deep + 4));
    for (const side of [-1, 1]) {
      for (let y = top + 10; y < bottom - 4; y += 9) {
        sketch.places.push(["pillar", middle + side * 6.6, y], [(y - top) % 2 ? "stoneLantern" : "statue", middle + side * 9.4, y + 3]);
      }
      sketch.places.push(["lanternPost", middle + side * 4.6 - 0.6, top + 7], ["stoneLantern", middle + side * (wide - 3), bottom - 7]);
      if (random() < 0.6) sketch.water.push(block(middle + (side < 0 ? 3 - wide : 14), top + 14, wide - 17, 9));
      else sketch.walls.push(block(middle + side * (wide - 3) - 2, top + 14, 4, 5));
      sketch.spawns.push([middle + side * (wide - 6), bottom - 11]);
    }
    sketch.places.push(...(hall ? [["ding", middle, top + 4]] as const : [["coffin", middle, top + 1.5], ["stairs", middle, top + 4.4]] as const));
  }
  return { ...sketch, paths: [[[middle, rows + 4], [middle, 9]]] };
}

const GATES = 8;

/** A round court with a gate in each of the eight directions, and a way that leads past them all. */
function court(columns: number, rows: number): Sketch {
  const [x, y] = [columns / 2, rows / 2 + 2];
  const around = (wide: number, high: number, corners = GATES, turned = 0): Point[] =>
    Array.from({ length: corners }, (_, i) => {
      const a = ((i + turned) / corners) * 2 * Math.PI;
      return [x + Math.cos(a) * wide, y + Math.sin(a) * high];
    });
  const ring = around(11, 11, 24);
  const beside = around(15.5, 16, GATES * 2, 0.5);
  return {
    land: [around(22, 24, GATES, 0.5)], walls: [], paths: [[...ring, ring[0]!, ring[1]!]], spawns: [[x, y]],
    water: [0, 2, 4, 6].map((i) => around(19, 20, GATES, 0.5)[i]!).map(([px, py]) => block(px - 2.5, py - 2, 5, 4)),
    places: beside.map(([px, py], i) => [i % 4 < 2 ? "pillar" : "stoneLantern", px, py] as const),
  };
}

/** An altar in the middle and one in each direction, with bridges between them. */
function altars(columns: number, rows: number): Sketch {
  const [x, y] = [columns / 2, rows / 2 + 2];
  const outer: readonly Point[] = [[x + 18, y], [x, y + 18], [x - 18, y], [x, y - 18]];
  const round = ([px, py]: Point, r: number): Shape =>
    Array.from({ length: GATES }, (_, i) => [px + Math.cos(((i + 0.5) / GATES) * 2 * Math.PI) * r, py + Math.sin(((i + 0.5) / GATES) * 2 * Math.PI) * r]);
  return {
    land: [round([x, y], 27)], walls: [], spawns: [[x, y], ...outer],
    water: [[-1, -1], [1, -1], [1, 1], [-1, 1]].map(([dx, dy]) => block(x + dx! * 12.5 - 5.5, y + dy! * 12.5 - 5, 11, 10)),
    paths: [[outer[2]!, [x, y], outer[0]!], [outer[3]!, [x, y], outer[1]!]],
    places: [[x, y], ...outer].flatMap(([px, py], i) => {
      const far = i ? 5 : 6.5;
      return [-1, 1].flatMap((side) => [[i ? "stoneLantern" : "pillar", px! + side * far, py! - far + 1] as const, [i ? "pillar" : "stoneLantern", px! + side * far, py! + far] as const]);
    }),
  };
}

/** Yards around a way from the gate to the house: herbs to the west, water to the east, animals and their huts to the south. */
function homestead(columns: number, rows: number): Sketch {
  const x = columns / 2;
  const beds = [12.6, 19].flatMap((column) => [30.6, 35.2, 39.8].map((row) => ["herbBed", column, row] as const));
  const hedge = [10, 13.5, 17, 20.4].map((column) => ["fence", column, 43.4] as const);
  const lamps = [30.5, 52].flatMap((row) => [["lanternPost", x - 4.2, row] as const, ["stoneLantern", x + 4.4, row] as const]);
  const hedges = [57.5, 59.5, 61.5, 63.5].flatMap((row) => [["bush", x - 5.2, row] as const, ["bush", x + 5.2, row] as const]);
  return {
    land: [block(7, 13, columns - 14, rows - 16), block(x - 4, rows - 8, 8, 12)], walls: [],
    water: [block(41, 36, 14, 8), block(46, 33, 9, 5)],
    paths: [[[x, rows + 4], [x, 25]], [[11, 26], [53, 26]], [[24, 26], [24, 47]], [[11, 47], [53, 47]], [[39, 26], [39, 47]], [[x - 5.5, 20.4], [x + 5.5, 20.4]]],
    spawns: [[x, 52], [24, 36], [39, 39], [x, 28]],
    places: [
      ["mansion", x, 19.5], ...beds, ...hedge, ...lamps, ...hedges, ["lionStatue", x - 5, 55], ["lionStatue", x + 5, 55],
      ["dryingRack", 12.5, 22.6], ["well", 18.6, 22.4], ["pavilion", 49.5, 31.5], ["screen", 50, 22.4], ["jar", 43.6, 22],
      ["kennel", 13, 52.4], ["kennel", 20, 52.8], ["fence", 10.4, 55.6], ["fence", 13.9, 55.7],
      ["tree", 9.6, 17.4], ["pine", 15, 17], ["bamboo", 54, 18], ["bamboo", 50, 17], ["bush", 42, 17.6], ["bush", 21.6, 18],
      ["pine", 54, 51.6], ["tree", 45, 53], ["rock", 41, 45], ["rock", 55.4, 32.4], ["rock", 49, 53.6], ["bush", 53, 45.4],
    ],
  };
}

const GAME_START = 3;

/** A lane from top to bottom, as wide as a screen; the player stands at its lower end. */
function lane(columns: number, rows: number): Sketch {
  const x = Math.round(columns / 2);
  const posts = [9, 19, 29, 39, 49].flatMap((row) => [["lanternPost", x - 11, row] as const, ["stoneLantern", x + 10.4, row + 4] as const]);
  return {
    land: [block(x - 12, -4, 24, rows + 8)], walls: [], water: [], paths: [[[x, rows + 4], [x, -4]]],
    spawns: [[x - 1, rows - GAME_START - 1]], places: posts,
  };
}

/** Water as wide as a screen between two banks. Who comes in stands on the western one. */
function river(columns: number, rows: number): Sketch {
  const x = columns / 2;
  return {
    land: [block(4, -4, columns - 8, rows + 8)], walls: [], water: [block(x - 11.5, -6, 23, rows + 12)], paths: [],
    spawns: [[x - 17, rows - 12]], places: [],
  };
}

/** One open floor between two rows of pillars, with a gate or a throne at its far end. */
function forecourt(columns: number, rows: number): Sketch {
  const x = columns / 2;
  const rows_ = [14, 23, 32, 41, 50].flatMap((row) => [["pillar", x - 14, row] as const, ["pillar", x + 14, row] as const]);
  const lamps = [18, 36].flatMap((row) => [["stoneLantern", x - 17, row] as const, ["stoneLantern", x + 17, row] as const]);
  return {
    land: [block(x - 21, 7, 42, rows)], walls: [], water: [block(x - 20, 25, 4, 8), block(x + 16, 25, 4, 8)],
    paths: [[[x, rows + 4], [x, 8]]], spawns: [[x - 1, rows - 16]], places: [...rows_, ...lamps, ["tombGate", x, 11]],
  };
}

const plans: Readonly<Partial<Record<Plan["theme"], (columns: number, rows: number, random: Random) => Sketch>>> = {
  tomb: vault, treasury: vault, silkHall: vault, wayOfHunger: vault, starCourt: court, wayOfHeaven: court, estate: homestead,
  skyTower: vault, runeHall: vault, forge: vault, jadeHall: vault, iceMirror: court, fiveAltars: altars, demonAltar: court, duelYard: court,
  corpseAlley: lane, darkRiver: river, bronzeCourt: forecourt, bronzeDepth: forecourt,
  wayOfFire: (columns, rows, random) => wilderness(columns, rows, random, 4),
};

/** A plan for a field of any size; the same seed gives the same field. */
export function inventPlan(theme: Plan["theme"], seed: number, columns: number, rows: number): Plan {
  const random = seeded(seed);
  return { theme, seed, columns, rows, ...(plans[theme] ?? wilderness)(columns, rows, random) };
}
