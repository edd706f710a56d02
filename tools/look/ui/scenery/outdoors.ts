import { at, body, bothSides, box, disc, edgeLight, fade, glow, mix, type Pen, paint, random, shape, trace } from "../paint";
import { bone, cinnabar, gold, type Material, stone, wood } from "../palette";
import { beams, cliff, cloud, distant, type House, haze, lantern, motes, type Place, peaks, ridge, sky, sun, tower, traveller, water } from "./kit";

const rockOf = (light: string, base: string, dark: string): Material => ({ light, base, dark, line: mix(dark, "#000000", 0.4) });

/** Egrets or other birds far off, in a loose line. */
function flock(pen: Pen, x: number, y: number, size: number, colour: string): void {
  for (const [dx, dy, s] of [[0, 0, 1], [1.5, -0.5, 0.8], [2.8, 0.1, 0.9], [4.4, -0.9, 0.7], [1.1, 0.9, 0.65]] as const)
    at(pen, x + dx * size, y + dy * size, () => paint(pen, shape(`M${-size * 0.6 * s} ${-size * 0.3 * s}Q${-size * 0.2 * s} ${-size * 0.34 * s} 0 0Q${size * 0.24 * s} ${-size * 0.36 * s} ${size * 0.66 * s} ${-size * 0.24 * s}Q${size * 0.24 * s} ${-size * 0.14 * s} 0 ${size * 0.14 * s}Q${-size * 0.2 * s} ${-size * 0.12 * s} ${-size * 0.6 * s} ${-size * 0.3 * s}Z`), colour));
}

/** A roofed boat with its ferryman; 200 wide at size 1. */
function ferry(pen: Pen, x: number, y: number, size: number): void {
  at(pen, x, y, () => {
    pen.scale(size, size);
    paint(pen, disc(0, 20, 124, 12), fade("#06161a", 0.4));
    body(pen, shape("M-48 14Q-44 -42 6 -44Q54 -42 58 14Z"), { ...wood, base: "#8a6a3c" }, 7);
    for (const k of [-24, -8, 8, 24, 40]) trace(pen, shape(`M${k - 7} 10Q${k - 11} -28 ${k} -40`), fade(wood.line, 0.45), 2);
    body(pen, shape("M-112 -20Q-90 6 -56 8H64Q96 6 116 -24Q108 22 66 24H-54Q-98 20 -112 -20Z"), wood, 7);
    trace(pen, shape("M-100 -6Q-80 12 -54 14H64Q92 12 106 -8"), fade(wood.light, 0.7), 2);
    trace(pen, shape("M74 -92L124 34"), wood.line, 5);
    trace(pen, shape("M74 -92L124 34"), wood.light, 2.6);
    body(pen, shape("M72 6L77 -44Q84 -58 94 -44L102 2Z"), { ...wood, base: "#2f5a68", light: "#7fb0b8", dark: "#173640" }, 5);
    body(pen, disc(86, -60, 9), { ...bone, base: "#e2b088" }, 3);
    body(pen, shape("M64 -62L86 -82L108 -62Q86 -54 64 -62Z"), { ...wood, base: "#d0a458" }, 4);
    lantern(pen, -92, -66, 24, "#ffb040");
    trace(pen, shape("M-92 -78V-16"), wood.line, 3);
  });
}

function waterfall(pen: Pen, x: number, top: number, foot: number, width: number): void {
  for (const [from, to, alpha] of [[-0.5, 0.5, 0.85], [-0.36, -0.2, 1], [0.04, 0.14, 1], [0.3, 0.4, 1]] as const)
    paint(pen, shape(`M${x + from * width * 0.5} ${top}Q${x + from * width * 0.7} ${(top + foot) / 2} ${x + from * width * 1.3} ${foot}H${x + to * width * 1.3}Q${x + to * width * 0.7} ${(top + foot) / 2} ${x + to * width * 0.5} ${top}Z`), [fade("#ffffff", alpha), fade("#dff4ee", alpha * 0.6)]);
  glow(pen, x, foot, width * 1.8, "#ffffff", 0.8);
}

/** A river between cliffs at daybreak, and a ferry. */
export const gorge: Place = (pen, stage) => {
  const { w, h, wide } = stage;
  const [horizon, air] = [h * (wide ? 0.6 : 0.56), "#f4dcae"];
  const m = rockOf("#7fb0a0", "#2f6a68", "#123a42");
  sky(pen, stage, ["#3f8a94", "#9cc8b4", "#f6e2b0", "#f8c88a"], 0.62);
  sun(pen, w * 0.44, horizon - h * 0.17, wide ? 34 : 52, "#ffd98a");
  peaks(pen, stage, "gorge far", horizon - 20, h * 0.17, mix("#7fb0a0", air, 0.6), air);
  haze(pen, stage, horizon - 10, h * 0.1, air, 0.8);
  for (const [share, reach, top, seed] of [[0.55, 0.36, 0.2, "a"], [0.26, 0.27, 0.1, "b"], [0, 0.17, 0, "c"]] as const) {
    const rock = distant(m, air, share);
    cliff(pen, stage, "left", `left${seed}`, h * top, horizon + h * (0.08 - share * 0.12), w * reach * 1.05, rock);
    cliff(pen, stage, "right", `right${seed}`, h * (top + 0.04), horizon + h * (0.1 - share * 0.14), w * reach, rock);
    if (share) haze(pen, stage, horizon, h * 0.1, air, 0.5 * share + 0.1);
    if (share > 0.5) waterfall(pen, w * 0.74, h * 0.27, horizon, w * 0.05);
  }
  water(pen, stage, horizon, ["#f3d9a0", "#7fb8a8", "#2f7478", "#123c46"], "#fff4d0", "river");
  glow(pen, w * 0.44, horizon + 10, h * 0.2, "#fff0c0", 0.7);
  flock(pen, w * 0.56, h * 0.3, wide ? 15 : 22, "#fffaf0");
  ferry(pen, w * (wide ? 0.4 : 0.46), h * 0.78, wide ? 0.95 : 1.5);
  bothSides(pen, w, (side) => {
    const reach = w * (wide ? 0.13 : 0.24);
    for (let i = 0; i < 16; i++) {
      const [x, tall] = [(i / 16) * reach, h * (0.09 + ((i * 5) % 7) * 0.012)];
      trace(pen, shape(`M${x} ${h * 0.95}Q${x + 4} ${h * 0.95 - tall} ${x + (side === "left" ? 26 : 14) + (i % 4) * 5} ${h * 0.95 - tall * 1.3}`), i % 2 ? "#7fae62" : "#3f7a52", 3);
    }
    const bank = shape(`M-20 ${h * 0.88}Q${reach * 0.5} ${h * 0.87} ${reach * 0.9} ${h * 0.93}Q${reach * 1.3} ${h * 0.97} ${reach * 1.4} ${h + 20}H-20Z`);
    paint(pen, bank, [mix(m.base, m.dark, 0.3), m.dark]);
    edgeLight(pen, bank, fade(m.light, 0.8), 2, 3);
  });
};

function bamboo(pen: Pen, x: number, h: number, thick: number, lean: number, m: Material, seed: string): void {
  const next = random(seed);
  const joint = thick * 5.4;
  const at = (y: number): number => x + lean * ((h - y) / h) ** 2;
  for (let y = h; y > -joint; y -= joint) {
    const path = shape(`M${at(y) - thick / 2} ${y}L${at(y - joint) - thick / 2} ${y - joint}H${at(y - joint) + thick / 2}L${at(y) + thick / 2} ${y}Z`);
    pen.fillStyle = (() => {
      const light = pen.createLinearGradient(at(y) - thick / 2, 0, at(y) + thick / 2, 0);
      for (const [stop, colour] of [[0, m.base], [0.25, m.light], [0.6, m.base], [1, m.dark]] as const) light.addColorStop(stop, colour);
      return light;
    })();
    pen.fill(path);
    trace(pen, shape(`M${at(y) - thick * 0.58} ${y}H${at(y) + thick * 0.58}`), m.dark, thick * 0.14);
    if (next() < 0.5) for (let i = 0; i < 5; i++) leaf(pen, at(y) + thick * 0.4, y, thick * (1.6 + next()), next() * 6.3, i % 2 ? m.light : m.base);
  }
}

function leaf(pen: Pen, x: number, y: number, size: number, angle: number, colour: string): void {
  at(pen, x, y, () => {
    pen.rotate(angle);
    paint(pen, shape(`M0 0Q${size * 0.5} ${-size * 0.2} ${size * 1.3} 0Q${size * 0.5} ${size * 0.16} 0 0Z`), colour);
  });
}

const temple: House = { wall: rockOf("#d87a50", "#9a3f2c", "#571f1c"), tiles: rockOf("#7fae9c", "#2f5f5a", "#173634"), windows: "#ffcf6a" };

/** Steps that climb through a bamboo wood to a monastery. */
export const bambooMonastery: Place = (pen, stage) => {
  const { w, h, wide } = stage;
  const [cx, air] = [w * (wide ? 0.62 : 0.52), "#dff0b8"];
  sky(pen, stage, ["#a9d8a0", "#e4f2b4", "#c4e09a", "#5a9a5c"]);
  sun(pen, w * 0.2, h * 0.1, 30, "#fff2b0");
  ridge(pen, stage, "monastery hill", h * 0.5, h * 0.26, w * 0.24, distant(rockOf("#7fbf7a", "#4f9a62", "#2f6a4a"), air, 0.55));
  haze(pen, stage, h * 0.5, h * 0.14, air, 0.8);
  const size = wide ? 190 : 300;
  const foot = h * (wide ? 0.66 : 0.56);
  tower(pen, cx + size * 0.72, foot - 8, size * 0.42, 5, { ...temple, wall: distant(temple.wall, air, 0.35), tiles: distant(temple.tiles, air, 0.35) });
  tower(pen, cx, foot, size, 2, temple);
  haze(pen, stage, foot + 6, h * 0.06, air, 0.55);
  for (let i = 0; i < 12; i++) {
    const [y, half, step] = [foot + 4 + i * i * h * 0.0031 + i * 5, size * 0.2 + i * w * (wide ? 0.012 : 0.03), 8 + i * 3];
    const drift = (cx - w * 0.5) * Math.max(0, 1 - i / 12);
    const x = w * 0.5 + drift;
    paint(pen, box(x - half, y, half * 2, step), [mix("#e6e6c0", "#6a8a6a", i / 14), mix("#a8b890", "#3a5a48", i / 14)]);
    paint(pen, box(x - half, y + step, half * 2, step), [mix("#6a8a62", "#1f4034", i / 14), "#1f4034"]);
  }
  const green = rockOf("#b8dc7a", "#5a9a4a", "#235a38");
  const next = random("stalks");
  for (const [share, thick, count] of [[0.5, 9, 16], [0.22, 15, 9], [0, 26, 5]] as const)
    for (let i = 0; i < count; i++) for (const side of [0, 1]) {
      const x = next() * w * (wide ? 0.2 + share * 0.12 : 0.2 + share * 0.16);
      bamboo(pen, side ? w - x : x, h, thick, (side ? 1 : -1) * -20 * next(), distant(green, air, share * 0.8), `bamboo${share}${i}${side}`);
    }
  beams(pen, w * 0.12, -20, h * 0.95, "#fffbd0", 0.3, 5);
  if (!wide) traveller(pen, w * 0.47, h * 0.9, 150, { near: "#1a3a2c", fire: "#f4ffc0" }, "hatted");
  else traveller(pen, w * 0.56, h * 0.94, 84, { near: "#1a3a2c", fire: "#f4ffc0" }, "hatted");
  motes(pen, stage, "bamboo light", 26, "#f4ffb0", 1.8, 0.4);
};

/** A fir under snow; `y` is its foot. */
function fir(pen: Pen, x: number, y: number, size: number): void {
  paint(pen, disc(x, y, size * 0.8, size * 0.12), fade("#5f86ac", 0.4));
  paint(pen, box(x - size * 0.07, y - size * 0.4, size * 0.14, size * 0.4), "#4a3a3a");
  for (const [rise, half] of [[0.3, 0.72], [0.85, 0.56], [1.35, 0.4], [1.8, 0.24]] as const) {
    const [b, r] = [y - size * rise, size * half];
    paint(pen, shape(`M${x - r} ${b}L${x} ${b - size * 0.8}L${x + r} ${b}Q${x + r * 0.5} ${b - r * 0.1} ${x + r * 0.3} ${b + r * 0.14}Q${x} ${b - r * 0.06} ${x - r * 0.3} ${b + r * 0.14}Q${x - r * 0.5} ${b - r * 0.1} ${x - r} ${b}Z`), ["#5f98a8", "#24485c"]);
    paint(pen, shape(`M${x - r * 0.86} ${b - r * 0.12}L${x} ${b - size * 0.8}L${x + r * 0.3} ${b - size * 0.46}Q${x} ${b - size * 0.34} ${x - r * 0.2} ${b - r * 0.3}Q${x - r * 0.5} ${b - r * 0.34} ${x - r * 0.86} ${b - r * 0.12}Z`), ["#ffffff", "#cfe2f0"]);
  }
}

/** A gate that closes the road through snow mountains. */
export const snowPass: Place = (pen, stage) => {
  const { w, h, wide } = stage;
  const [air, ice] = ["#cfe4f2", rockOf("#e8f4ff", "#86a8c8", "#3f6288")];
  sky(pen, stage, ["#3a5f94", "#7fa8d0", "#d6e8f4", "#f4f6f4"], 0.7);
  sun(pen, w * 0.24, h * 0.16, 26, "#fff6dc");
  ridge(pen, stage, "snow far", h * 0.52, wide ? h * 0.34 : h * 0.2, w * (wide ? 0.2 : 0.36), distant(ice, air, 0.45), "#ffffff");
  haze(pen, stage, h * 0.54, h * 0.12, air, 0.7);
  ridge(pen, stage, "snow near", h * (wide ? 0.66 : 0.62), wide ? h * 0.32 : h * 0.2, w * (wide ? 0.22 : 0.5), distant(ice, air, 0.08), "#ffffff");
  haze(pen, stage, h * 0.68, h * 0.08, air, 0.5);
  const [x, y, size] = [w * (wide ? 0.6 : 0.52), h * (wide ? 0.76 : 0.7), wide ? 210 : 300];
  const wall = distant(stone, "#7f9ab4", 0.2);
  for (const [from, to] of [[-20, x - size * 0.44], [x + size * 0.44, w + 20]] as const) {
    body(pen, shape(`M${from} ${y + 30}V${y - size * (from < 0 ? 0.46 : 0.2)}L${to} ${y - size * (from < 0 ? 0.2 : 0.46)}V${y + 30}Z`), wall, 5);
    for (let i = 0; i < 14; i++) {
      const k = (i + 0.3) / 14;
      const top = y - size * (from < 0 ? 0.46 - 0.26 * k : 0.2 + 0.26 * k);
      body(pen, box(from + (to - from) * k, top - 12, (to - from) / 26, 16), wall, 2);
    }
  }
  body(pen, shape(`M${x - size * 0.5} ${y + 34}L${x - size * 0.42} ${y - size * 0.42}H${x + size * 0.42}L${x + size * 0.5} ${y + 34}Z`), wall, 9);
  for (let row = 0; row < 7; row++) for (let i = -4; i <= 4; i++) trace(pen, shape(`M${x + (i + (row % 2) * 0.5) * size * 0.1} ${y - size * 0.36 + row * size * 0.068}h${size * 0.05}`), fade(wall.line, 0.28), 2);
  paint(pen, shape(`M${x - size * 0.13} ${y + 34}V${y - size * 0.12}Q${x} ${y - size * 0.3} ${x + size * 0.13} ${y - size * 0.12}V${y + 34}Z`), ["#1c2836", "#ffb45a"]);
  glow(pen, x, y + 6, size * 0.4, "#ffb04a", 0.55);
  tower(pen, x, y - size * 0.4, size * 0.8, 2, { ...temple, tiles: rockOf("#ffffff", "#cfe0ee", "#7f9ab8") });
  for (const side of [-1, 1]) lantern(pen, x + side * size * 0.24, y - size * 0.16, size * 0.1, "#ffa640");
  const slope = shape(`M-10 ${y + 20}Q${w * 0.3} ${y - 10} ${x} ${y + 24}Q${w * 0.84} ${y + 6} ${w + 10} ${y + 30}V${h + 10}H-10Z`);
  paint(pen, slope, ["#ffffff", "#d4e4f2", "#8fb0d0"]);
  paint(pen, shape(`M${x - size * 0.1} ${y + 26}Q${x - w * 0.14} ${y + (h - y) * 0.4} ${w * 0.3} ${h}H${w * 0.62}Q${x + w * 0.02} ${y + (h - y) * 0.4} ${x + size * 0.1} ${y + 26}Z`), [fade("#9ab8d4", 0.5), fade("#7a9cc0", 0.75)]);
  for (const [k, s, who] of [[0.34, 0.5, "scarved"], [0.6, 0.72, "hatted"], [0.84, 1, "robed"]] as const)
    traveller(pen, x + (w * 0.44 - x) * k, y + (h - y) * k, (wide ? 92 : 160) * s, { near: "#24405e", fire: "#ffffff" }, who);
  for (const [px, s] of [[0.05, 1], [0.13, 0.7], [0.93, 0.9], [0.86, 0.6]] as const) {
    const [tx, ty, tall] = [w * px, y + (h - y) * (0.3 + s * 0.4), (wide ? 42 : 76) * s];
    fir(pen, tx, ty, tall);
  }
  motes(pen, stage, "snowfall", wide ? 110 : 170, "#ffffff", wide ? 1.7 : 2.6, 0);
};

/** Half buried giants of stone in the dunes. */
export const desertRuins: Place = (pen, stage) => {
  const { w, h, wide } = stage;
  const sand = rockOf("#ffdf9a", "#e09a4a", "#8f4a2a");
  sky(pen, stage, ["#7a4a6a", "#d0705a", "#f4ae62", "#ffe0a0"], 0.66);
  sun(pen, w * 0.3, h * 0.3, wide ? 46 : 78, "#fff0b8");
  for (let i = 0; i < 5; i++) cloud(pen, w * (i * 0.24 - 0.1), h * (0.12 + (i % 3) * 0.09), w * 0.4, "#ffcf9a", 0.4);
  const dune = (y: number, rise: number, seed: string, share: number): void => {
    const next = random(seed);
    const spots = Array.from({ length: 5 }, (_, i) => [(w * i) / 4, y - rise * next()] as const);
    const top = spots.map(([x, ty], i) => (i ? `Q${x - w / 8} ${ty - rise * 0.3} ${x} ${ty}` : `M${x} ${ty}`)).join("");
    const path = shape(`${top}V${h + 10}H0Z`);
    paint(pen, path, [mix(sand.light, "#ffe0a8", share), mix(sand.base, "#ffd090", share), mix(sand.dark, "#e0905a", share)]);
    spots.slice(1).forEach(([x, ty]) => paint(pen, shape(`M${x} ${ty}Q${x + w * 0.05} ${ty + rise} ${x - w * 0.04} ${ty + rise * 2.6}Q${x + w * 0.16} ${ty + rise * 1.6} ${x + w * 0.2} ${ty + rise * 0.5}Z`), fade(mix(sand.dark, "#7a3a4a", 0.3), 0.32 * (1 - share))));
  };
  dune(h * 0.6, h * 0.05, "dune a", 0.6);
  const relic = distant(rockOf("#f4cf96", "#b8764a", "#5f3030"), "#f4ae62", 0.12);
  const size = wide ? 1 : 1.62;
  at(pen, w * (wide ? 0.66 : 0.58), h * (wide ? 0.74 : 0.72), () => {
    pen.scale(size, size);
    pen.rotate(0.07);
    for (const [x, tall, broken] of [[-250, 150, 14], [-196, 96, -10], [170, 190, 12], [222, 120, -16]] as const) {
      body(pen, shape(`M${x - 17} 40V${-tall}L${x - 4} ${-tall - broken}L${x + 17} ${-tall + 6}V40Z`), relic, 8);
      for (let y = -tall + 24; y < 30; y += 30) trace(pen, shape(`M${x - 16} ${y}H${x + 16}`), fade(relic.line, 0.4), 2);
    }
    body(pen, shape("M-120 60C-130 -60 -110 -190 0 -200C110 -190 130 -60 120 60Z"), relic, 16);
    body(pen, shape("M-104 -120Q-96 -226 0 -234Q96 -226 104 -120Q60 -158 0 -158Q-60 -158 -104 -120Z"), relic, 10);
    for (let i = -3; i <= 3; i++) trace(pen, shape(`M${i * 13} -232Q${i * 26} -190 ${i * 27} -${150 - Math.abs(i) * 6}`), fade(relic.line, 0.4), 2.4);
    body(pen, shape("M0 -214L22 -184L0 -156L-22 -184Z"), gold, 5);
    for (const s of [-1, 1]) {
      paint(pen, shape(`M${s * 18} -92Q${s * 52} -122 ${s * 86} -90Q${s * 54} -68 ${s * 18} -92Z`), relic.dark);
      trace(pen, shape(`M${s * 14} -112Q${s * 52} -140 ${s * 92} -104`), fade(relic.line, 0.8), 7);
      glow(pen, s * 52, -92, 32, "#7ff0e0", 0.75);
      paint(pen, disc(s * 52, -92, 8), "#e6fff8");
      body(pen, shape(`M${s * 114} -120Q${s * 142} -110 ${s * 136} -40L${s * 116} -30Z`), relic, 6);
    }
    body(pen, shape("M-14 -100L-24 -28Q0 -12 24 -28L14 -100Z"), relic, 7);
    trace(pen, shape("M-44 12Q0 -6 44 12"), relic.line, 6);
    trace(pen, shape("M58 -190L40 -130L62 -70L48 -20"), fade(relic.line, 0.6), 3);
  });
  dune(h * (wide ? 0.83 : 0.78), h * 0.06, "dune b", 0.22);
  if (wide) for (let i = 0; i < 4; i++) camel(pen, w * 0.1 + i * 76, h * 0.8 - i * 3, 0.55, i === 3);
  dune(h * (wide ? 0.94 : 0.88), h * 0.05, "dune c", 0.1);
  if (!wide) for (let i = 0; i < 4; i++) camel(pen, w * 0.16 + i * 150, h * 0.89 - i * 6, 1.05, i === 3);
  dune(h * 0.97, h * 0.04, "dune d", 0);
  motes(pen, stage, "sand", 40, "#ffe0a0", 1.6, 0.35);
};

function camel(pen: Pen, x: number, y: number, size: number, led: boolean): void {
  const dark = "#5a2a2a";
  at(pen, x, y, () => {
    pen.scale(size, size);
    paint(pen, shape("M-50 0L-44 -44Q-60 -60 -50 -78Q-36 -104 -18 -80Q-4 -108 14 -80Q34 -74 36 -56Q50 -60 54 -88Q56 -104 72 -102Q86 -98 86 -90L68 -84Q66 -50 42 -36L40 0H32L28 -34H-26L-34 0Z"), [mix(dark, "#c0705a", 0.3), dark]);
    body(pen, shape("M-34 -64H24L18 -40H-28Z"), cinnabar, 4);
    if (led) paint(pen, shape("M104 0L108 -48Q116 -60 124 -48L128 0ZM102 -56Q116 -84 130 -56Q116 -50 102 -56Z"), dark);
  });
}

/** Palaces on rocks that float above the clouds. */
export const skyPalace: Place = (pen, stage) => {
  const { w, h, wide } = stage;
  const air = "#ffe6d8";
  const heaven: House = { wall: rockOf("#fff6ea", "#e8c8b4", "#a87a8a"), tiles: rockOf("#ffe8a0", "#e0a040", "#9a5a3a"), windows: "#fff0a8" };
  sky(pen, stage, ["#5a7fc8", "#a8a8e0", "#f4c0c8", "#ffe8c8"]);
  sun(pen, w * 0.26, h * 0.2, wide ? 44 : 70, "#fff4d0");
  for (const r of [1, 1.12, 1.22]) trace(pen, disc(w * 0.26, h * 0.2, r * (wide ? 120 : 190)), fade("#ffffff", 0.3 / r), 5);
  const island = (x: number, y: number, size: number, floors: number, share: number): void => {
    const m = distant(rockOf("#c8b0d8", "#7f74a8", "#3f4a7a"), air, share);
    const rock = shape(`M${x - size} ${y}Q${x - size * 0.84} ${y + size * 0.34} ${x - size * 0.5} ${y + size * 0.46}L${x - size * 0.34} ${y + size * 0.86}L${x - size * 0.12} ${y + size * 0.7}L${x + size * 0.04} ${y + size * 1.24}L${x + size * 0.2} ${y + size * 0.66}L${x + size * 0.46} ${y + size * 0.7}L${x + size * 0.6} ${y + size * 0.36}Q${x + size * 0.9} ${y + size * 0.24} ${x + size} ${y}Z`);
    paint(pen, rock, [m.light, m.base, m.dark]);
    edgeLight(pen, rock, fade("#ffffff", 0.7), 2, 4);
    paint(pen, shape(`M${x + size * 0.62} ${y}Q${x + size * 0.68} ${y + size * 0.7} ${x + size * 0.6} ${y + size * 1.5}H${x + size * 0.7}Q${x + size * 0.82} ${y + size * 0.6} ${x + size * 0.76} ${y}Z`), [fade("#ffffff", 0.95), fade("#ffffff", 0)]);
    const lawn = shape(`M${x - size * 1.02} ${y + size * 0.02}Q${x - size * 0.6} ${y - size * 0.12} ${x} ${y - size * 0.1}Q${x + size * 0.6} ${y - size * 0.12} ${x + size * 1.02} ${y + size * 0.02}Q${x} ${y + size * 0.16} ${x - size * 1.02} ${y + size * 0.02}Z`);
    paint(pen, lawn, [mix("#b8e0a0", air, share), mix("#5fa88a", air, share)]);
    const house = { wall: distant(heaven.wall, air, share), tiles: distant(heaven.tiles, air, share), windows: heaven.windows };
    tower(pen, x - size * 0.56, y - size * 0.04, size * 0.46, 1, house);
    tower(pen, x + size * 0.5, y - size * 0.04, size * 0.4, Math.max(2, floors), house);
    tower(pen, x, y, size * 0.86, floors, house);
    for (const [dx, s] of [[-0.88, 0.15], [-0.28, 0.12], [0.26, 0.13], [0.88, 0.14]] as const) for (const r of [0, 1, 2]) paint(pen, disc(x + (dx + (r - 1) * 0.07) * size, y - size * (s + (r === 1 ? 0.06 : 0)), size * 0.075), [mix("#ffd0dc", air, share), mix("#e07a9a", air, share)]);
  };
  island(w * 0.84, h * (wide ? 0.34 : 0.3), wide ? 70 : 92, 2, 0.55);
  island(w * (wide ? 0.16 : 0.2), h * (wide ? 0.56 : 0.44), wide ? 74 : 96, 1, 0.4);
  for (let i = 0; i < 6; i++) cloud(pen, w * (i * 0.2 - 0.14), h * (0.56 + (i % 2) * 0.05), w * 0.5, "#ffffff", 0.6);
  island(w * (wide ? 0.54 : 0.5), h * (wide ? 0.64 : 0.62), wide ? 150 : 250, 3, 0);
  flock(pen, w * 0.36, h * 0.3, wide ? 17 : 28, "#ffffff");
  const next = random("cloud sea");
  for (let row = 0; row < 4; row++)
    for (let x = -60; x < w + 60; x += 60 + next() * 40) {
      const [y, r] = [h * (0.83 + row * 0.065) + next() * 20, (wide ? 40 : 66) + next() * 30];
      const puff = disc(x, y, r * 1.3, r);
      paint(pen, puff, [mix("#ffffff", "#ffd8d0", row * 0.08), mix("#e8d0f0", "#b8b0e0", row * 0.2)]);
    }
  motes(pen, stage, "petals", 30, "#ffc8d8", 2, 0.25);
};
