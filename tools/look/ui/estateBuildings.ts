import { rod } from "./icons/kit";
import { tools } from "./icons/tools";
import { treasure } from "./icons/treasure";
import { say } from "./lettering";
import { apart, at, body, box, disc, edgeLight, fade, fret, glow, mix, ovalGlow, type Pen, paint, random, rhomb, shape, star, trace } from "./paint";
import { bone, bronze, cinnabar, gold, ink, jade, leather, type Material, patina, steel, stone, violet, wood } from "./palette";
import { cloud, distant, haze, moon, motes, peaks, ridge, rock, roof, sky, sun, water } from "./scenery/kit";

/** The buildings of the player's estate. Each stands on its own lawn of 420 x 360. */

const [W, H] = [420, 360];
const LIGHT = "#ffc861";
const material = (light: string, base: string, dark: string, line = ink): Material => ({ light, base, dark, line });
const plaster = material("#fff0d2", "#e2c298", "#9c7550", "#2a1810");
const pillar = material("#e0705a", "#a83a30", "#5c1a1c", "#240a0c");
const tiles = material("#7fc0ae", "#2f7468", "#143c3a", "#081c1c");
const slate = material("#8fa2b4", "#4c6076", "#22303f", "#0c141c");
const thatch = material("#ffe0a0", "#cf9a4e", "#84562a", "#2e1a0c");
const clay = material("#ffcf9e", "#c9814c", "#7c4526", "#2c150a");
const grass = material("#b6e07a", "#5f9f4c", "#2a5c3c", "#0f2a1e");
const soil = material("#a8764a", "#6e4527", "#3e2415", "#1c0e08");

function lawn(pen: Pen, seed: string, m: Material = grass): void {
  const next = random(seed);
  ovalGlow(pen, 210, 322, 208, 34, ink, 0.5);
  body(pen, disc(210, 312, 196, 40), soil, 6);
  body(pen, disc(210, 304, 196, 40), m, 5);
  for (let i = 0; i < 46; i++) {
    const [a, r] = [next() * Math.PI * 2, Math.sqrt(next())];
    const [x, y, s] = [210 + Math.cos(a) * r * 182, 304 + Math.sin(a) * r * 34, 3 + next() * 5];
    trace(pen, shape(`M${x - s} ${y - s}L${x} ${y}L${x + s * 0.8} ${y - s * 1.2}`), fade(next() > 0.5 ? m.light : m.dark, 0.7), 1.8);
  }
}

function flowers(pen: Pen, spots: readonly (readonly [x: number, y: number])[], colour: string): void {
  for (const [x, y] of spots) {
    for (let i = 0; i < 5; i++) paint(pen, disc(x + Math.cos(i * 1.26) * 4, y + Math.sin(i * 1.26) * 3.4, 3), [mix(colour, "#ffffff", 0.5), colour]);
    paint(pen, disc(x, y, 2), "#fff2a8");
  }
}

function steps(pen: Pen, x: number, y: number, w: number, count: number): void {
  for (let i = 0; i < count; i++) body(pen, box(x - w / 2 - i * 7, y + i * 9, w + i * 14, 10, 2), stone, 2);
}

/** A window of paper and lattice with a lamp behind it. */
function lattice(pen: Pen, x: number, y: number, w: number, h: number): void {
  const pane = box(x, y, w, h, 2);
  paint(pen, pane, ["#fff3c0", LIGHT, "#e08a34"]);
  apart(pen, () => {
    pen.clip(pane);
    for (let i = 1; i < 4; i++) trace(pen, shape(`M${x + (w * i) / 4} ${y}v${h}`), fade(wood.dark, 0.8), 1.6);
    for (let i = 1; i < 4; i++) trace(pen, shape(`M${x} ${y + (h * i) / 4}h${w}`), fade(wood.dark, 0.8), 1.6);
  });
  trace(pen, pane, wood.dark, 4);
  trace(pen, pane, wood.light, 1.4);
}

/** A storey between red pillars, `w` wide and standing on `y`. */
function storey(pen: Pen, x: number, y: number, w: number, h: number, bays: number, door: boolean): void {
  body(pen, box(x - w / 2, y - h, w, h), plaster, 5);
  const bay = w / bays;
  for (let i = 0; i < bays; i++) {
    const left = x - w / 2 + i * bay;
    if (door && i === (bays - 1) / 2) {
      const open = box(left + bay * 0.14, y - h * 0.86, bay * 0.72, h * 0.86, 2);
      paint(pen, open, ["#ffe7a0", "#f0a040", "#7c3a1c"]);
      trace(pen, open, wood.dark, 4);
      for (const side of [0.14, 0.66]) body(pen, box(left + bay * side, y - h * 0.86, bay * 0.2, h * 0.86), pillar, 2);
    } else lattice(pen, left + bay * 0.2, y - h * 0.78, bay * 0.6, h * 0.52);
  }
  for (let i = 0; i <= bays; i++) body(pen, box(x - w / 2 + i * bay - 5, y - h, 10, h), pillar, 3);
  paint(pen, box(x - w / 2, y - h, w, h * 0.24), [fade("#1a0c0c", 0.6), fade("#1a0c0c", 0)]);
}

function sign(pen: Pen, x: number, y: number, text: string, size = 20): void {
  const w = text.length * size + 18;
  body(pen, box(x - w / 2, y - size * 0.8, w, size * 1.6, 3), { ...wood, base: "#5c2a1c" }, 3);
  trace(pen, box(x - w / 2 + 3, y - size * 0.8 + 3, w - 6, size * 1.6 - 6, 2), gold.base, 1.6);
  say(pen, "title", text, x, y, { size, align: "center" });
}

const thing = (pen: Pen, x: number, y: number, size: number, draw: (pen: Pen) => void): void =>
  at(pen, x - size / 2, y - size, () => {
    pen.scale(size / 100, size / 100);
    draw(pen);
  });

function lamp(pen: Pen, x: number, y: number, size: number): void {
  glow(pen, x, y + size * 0.55, size * 1.7, LIGHT, 0.55);
  trace(pen, shape(`M${x} ${y - size * 0.24}v${size * 0.36}`), ink, 2.4);
  thing(pen, x, y + size, size, tools.lantern);
}

/** Smoke or steam that curls up from a spot. */
function curl(pen: Pen, x: number, y: number, size: number, colour: string, alpha = 0.75): void {
  for (const [dx, dy, r] of [[0, 0, 0.34], [0.22, -0.42, 0.42], [-0.12, -0.86, 0.5], [0.3, -1.34, 0.4], [0.05, -1.74, 0.28]] as const)
    glow(pen, x + dx * size, y + dy * size, r * size * 1.5, colour, alpha);
}

function fire(pen: Pen, x: number, y: number, size: number, colours: readonly [string, string, string] = ["#ff7a24", "#ffc23a", "#fff6c8"]): void {
  glow(pen, x, y - size * 0.4, size * 1.3, colours[0], 0.7);
  for (const [k, colour] of [[1, colours[0]], [0.66, colours[1]], [0.36, colours[2]]] as const) {
    const s = size * k;
    paint(pen, shape(`M${x - s * 0.5} ${y}Q${x - s * 0.62} ${y - s * 0.5} ${x - s * 0.2} ${y - s * 0.74}Q${x - s * 0.18} ${y - s * 0.5} ${x} ${y - s * 1.16}Q${x + s * 0.16} ${y - s * 0.6} ${x + s * 0.3} ${y - s * 0.8}Q${x + s * 0.64} ${y - s * 0.4} ${x + s * 0.5} ${y}Z`), colour);
  }
}

// ---- each of them

/** Where the estate is led from. */
function hall(pen: Pen): void {
  lawn(pen, "hall");
  body(pen, box(46, 258, 328, 34, 3), stone, 5);
  fret(pen, 54, 266, 312, 16, fade(stone.light, 0.4), 2);
  storey(pen, 210, 260, 266, 84, 5, true);
  glow(pen, 210, 236, 110, LIGHT, 0.5);
  roof(pen, 210, 184, 352, 52, tiles);
  storey(pen, 210, 134, 158, 44, 3, false);
  roof(pen, 210, 94, 236, 58, tiles);
  body(pen, shape("M202 32L210 2L218 32Z"), gold, 2);
  paint(pen, disc(210, 30, 9), [gold.light, gold.base, gold.dark]);
  for (const side of [-1, 1]) {
    body(pen, shape(`M${210 + side * 62} 32Q${210 + side * 78} 18 ${210 + side * 70} 8Q${210 + side * 90} 18 ${210 + side * 78} 38Z`), gold, 2);
    lamp(pen, 210 + side * 148, 192, 40);
    lamp(pen, 210 + side * 104, 104, 26);
  }
  sign(pen, 210, 178, "聚义堂");
  steps(pen, 210, 264, 84, 4);
  for (const side of [-1, 1]) thing(pen, 210 + side * 82, 316, 44, treasure.ding);
  flowers(pen, [[52, 304], [70, 314], [350, 314], [366, 302]], "#f07a9a");
}

function ganoderma(pen: Pen, x: number, y: number, size: number): void {
  glow(pen, x, y - size * 0.7, size, "#ff9a5a", 0.5);
  rod(pen, { ...bone, base: "#d8b48a" }, `M${x} ${y}Q${x - size * 0.1} ${y - size * 0.4} ${x} ${y - size * 0.7}`, size * 0.2);
  body(pen, shape(`M${x - size * 0.6} ${y - size * 0.62}Q${x - size * 0.5} ${y - size * 1.16} ${x} ${y - size * 1.14}Q${x + size * 0.54} ${y - size * 1.14} ${x + size * 0.62} ${y - size * 0.6}Q${x} ${y - size * 0.42} ${x - size * 0.6} ${y - size * 0.62}Z`), cinnabar, 3);
  trace(pen, shape(`M${x - size * 0.36} ${y - size * 0.74}Q${x} ${y - size * 1.02} ${x + size * 0.38} ${y - size * 0.74}`), fade("#ffe2a8", 0.85), 2.4);
}

function ginseng(pen: Pen, x: number, y: number, size: number): void {
  for (const [dx, dy] of [[-0.7, 0.5], [-0.36, 0.86], [0, 1.02], [0.36, 0.86], [0.7, 0.5]] as const) {
    const [tx, ty] = [x + dx * size, y - dy * size];
    body(pen, shape(`M${x} ${y - size * 0.2}Q${x + dx * size * 0.2 - size * 0.16} ${ty + size * 0.1} ${tx} ${ty}Q${x + dx * size * 0.9 + size * 0.1} ${ty + size * 0.44} ${x} ${y - size * 0.2}Z`), { ...jade, line: "#0c2c20" }, 2);
  }
  for (const [dx, dy] of [[-0.1, 1.16], [0.1, 1.2], [0, 1.34]] as const) paint(pen, disc(x + dx * size, y - dy * size, size * 0.12), ["#ffb09a", "#e0322c"]);
}

function orchid(pen: Pen, x: number, y: number, size: number): void {
  for (const lean of [-0.7, -0.3, 0.3, 0.7]) trace(pen, shape(`M${x} ${y}Q${x + lean * size * 0.3} ${y - size * 0.8} ${x + lean * size} ${y - size * 0.7}`), [jade.light, jade.dark], 4);
  trace(pen, shape(`M${x} ${y}V${y - size}`), jade.base, 3);
  glow(pen, x, y - size, size * 0.7, "#8fd0ff", 0.6);
  for (let i = 0; i < 5; i++) {
    const a = i * 1.257 - 1.57;
    paint(pen, disc(x + Math.cos(a) * size * 0.2, y - size + Math.sin(a) * size * 0.2, size * 0.16), ["#e4f6ff", "#5aa8f0"]);
  }
  paint(pen, disc(x, y - size, size * 0.09), "#ffe28a");
}

/** Rows of healing plants before a gardener's hut. */
function garden(pen: Pen): void {
  lawn(pen, "garden");
  body(pen, box(60, 130, 124, 130, 3), { ...wood, base: "#a8713e" }, 5);
  for (let i = 1; i < 6; i++) trace(pen, shape(`M${60 + i * 21} 132V258`), fade(wood.dark, 0.5), 2);
  const door = box(100, 176, 46, 84, 22);
  paint(pen, door, ["#ffe9a8", "#f0a848", "#8a4a22"]);
  trace(pen, door, wood.dark, 5);
  glow(pen, 123, 226, 70, LIGHT, 0.6);
  roof(pen, 122, 136, 188, 72, thatch);
  sign(pen, 122, 154, "药圃", 17);
  // a bower with gourds
  for (const x of [232, 372]) body(pen, box(x - 5, 128, 10, 140), wood, 3);
  for (const y of [126, 144]) body(pen, box(212, y, 180, 9, 3), wood, 3);
  const next = random("vine");
  for (let i = 0; i < 26; i++) {
    const [x, y, s] = [214 + next() * 176, 118 + next() * 36, 11 + next() * 8];
    body(pen, shape(`M${x} ${y}Q${x - s} ${y + s * 0.2} ${x} ${y + s * 1.2}Q${x + s} ${y + s * 0.2} ${x} ${y}Z`), { ...grass, base: mix("#3f8a48", "#86c25a", next()) }, 2);
  }
  for (const [x, s] of [[256, 46], [302, 54], [346, 44]] as const) thing(pen, x, 148 + s, s, treasure.gourd);
  // beds
  for (const [y, left, right] of [[256, 196, 380], [288, 74, 366]] as const) {
    body(pen, shape(`M${left} ${y + 10}Q${left} ${y - 8} ${left + 22} ${y - 8}H${right - 22}Q${right} ${y - 8} ${right} ${y + 10}Z`), soil, 4);
    trace(pen, shape(`M${left + 20} ${y - 3}H${right - 20}`), fade(soil.light, 0.6), 2.4);
  }
  for (const [x, draw] of [[222, ginseng], [262, orchid], [304, ginseng], [346, orchid]] as const) draw(pen, x, 252, 30);
  for (const [x, draw] of [[104, orchid], [150, ganoderma], [198, ginseng], [246, ganoderma], [294, orchid], [338, ganoderma]] as const) draw(pen, x, 286, 34);
  for (const [i, x] of [34, 62, 90, 118, 146, 174, 202, 230, 258, 286, 314, 342, 370].entries()) {
    const y = 332 - ((i - 6) / 6) ** 2 * 22;
    body(pen, shape(`M${x} ${y}V${y - 26}L${x + 5} ${y - 34}L${x + 10} ${y - 26}V${y}Z`), thatch, 2);
  }
  trace(pen, shape("M34 296Q206 334 382 296"), thatch.line, 8);
  trace(pen, shape("M34 296Q206 334 382 296"), [thatch.light, thatch.dark], 4.6);
}

/** A kitchen under an open roof; what simmers there feeds all animals. */
function stove(pen: Pen): void {
  lawn(pen, "stove");
  body(pen, box(300, 56, 46, 210, 4), { ...clay, base: "#a8634a" }, 5);
  for (let y = 66; y < 258; y += 14) trace(pen, shape(`M302 ${y}H344M${y % 28 < 14 ? 316 : 330} ${y}v14`), fade(clay.line, 0.4), 2);
  body(pen, box(292, 46, 62, 16, 4), stone, 3);
  curl(pen, 322, 34, 30, "#f0f4f0", 0.5);
  paint(pen, box(72, 128, 230, 130), ["#5a3020", "#8c5230"]);
  for (let i = 0; i < 4; i++) trace(pen, shape(`M${84 + i * 2} ${152 + i * 24}H296`), fade("#2a140c", 0.6), 3);
  glow(pen, 190, 200, 150, LIGHT, 0.6);
  for (const [x, n] of [[104, 5], [124, 4], [272, 5]] as const) {
    trace(pen, shape(`M${x} 134V${150 + n * 9}`), "#2a140c", 2);
    for (let i = 0; i < n; i++) paint(pen, shape(`M${x} ${146 + i * 9}q${i % 2 ? 14 : -14} 4 ${i % 2 ? 10 : -10} 18q${i % 2 ? -8 : 8} -6 ${i % 2 ? -10 : 10} -18Z`), ["#ff8a6a", "#b81f22"]);
  }
  for (const x of [66, 306]) body(pen, box(x - 6, 124, 12, 150), pillar, 3);
  roof(pen, 186, 130, 330, 66, tiles);
  // the stove itself
  const belly = shape("M66 292Q58 214 96 206H276Q314 214 306 292Z");
  body(pen, belly, clay, 10);
  fret(pen, 92, 214, 188, 15, fade(clay.dark, 0.65), 2.4);
  const mouth = shape("M150 292V262Q152 238 186 238Q220 238 222 262V292Z");
  paint(pen, mouth, ["#2a0f08", "#7c2a10"]);
  fire(pen, 186, 291, 42);
  trace(pen, mouth, clay.line, 5);
  trace(pen, mouth, stone.base, 2.4);
  // the pot and its baskets
  body(pen, shape("M104 204Q110 176 186 176Q262 176 268 204Q230 222 186 222Q142 222 104 204Z"), { ...steel, light: "#9fb0b8", base: "#4a565e", dark: "#20282e" }, 6);
  for (const [y, w] of [[178, 112], [158, 104]] as const) {
    body(pen, box(186 - w / 2, y - 22, w, 24, 6), thatch, 4);
    trace(pen, shape(`M${186 - w / 2 + 4} ${y - 10}h${w - 8}`), fade(thatch.dark, 0.8), 2.4);
  }
  body(pen, shape("M136 138Q140 112 186 110Q232 112 236 138Z"), thatch, 5);
  body(pen, disc(186, 110, 7), wood, 2);
  curl(pen, 144, 118, 26, "#ffffff", 0.7);
  curl(pen, 228, 120, 24, "#ffffff", 0.65);
  sign(pen, 186, 92, "灶神", 18);
  for (const [x, y] of [[336, 300], [358, 300], [347, 284]] as const) {
    body(pen, disc(x, y, 12), wood, 3);
    trace(pen, disc(x, y, 6), wood.dark, 1.6);
  }
  flowers(pen, [[46, 300], [60, 312]], "#ffd25a");
}

/** A round furnace on three feet, with a lid like a roof. */
function cauldron(pen: Pen, x: number, y: number, size: number, m: Material, flame: readonly [string, string, string], gem: Material): void {
  at(pen, x, y, () => {
    pen.scale(size / 100, size / 100);
    for (const side of [-1, 1]) {
      body(pen, shape(`M${side * 34} -30L${side * 52} 0H${side * 34}L${side * 22} -26Z`), m, 3);
      body(pen, shape(`M${side * 50} -74Q${side * 78} -80 ${side * 72} -52Q${side * 66} -40 ${side * 52} -44L${side * 54} -54Q${side * 62} -54 ${side * 62} -62Q${side * 60} -68 ${side * 50} -64Z`), gold, 3);
    }
    fire(pen, 0, 2, 34, flame);
    body(pen, shape("M-6 -24V2H6V-24Z"), m, 3);
    const belly = shape("M-54 -82Q-64 -24 0 -20Q64 -24 54 -82Z");
    body(pen, belly, m, 8);
    apart(pen, () => {
      pen.clip(belly);
      paint(pen, box(-60, -82, 120, 14), [gold.light, gold.dark]);
      fret(pen, -52, -64, 104, 11, fade(m.light, 0.75), 2);
    });
    for (const [dx, dy] of [[-26, -42], [26, -42], [0, -36]] as const) {
      const eye = disc(dx, dy, 8, 9);
      paint(pen, eye, [flame[2], flame[0]]);
      glow(pen, dx, dy, 18, flame[1], 0.7);
      trace(pen, eye, m.line, 2.4);
    }
    body(pen, shape("M-62 -82H62L54 -92H-54Z"), gold, 3);
    body(pen, shape("M-50 -92Q-40 -118 0 -122Q40 -118 50 -92Z"), m, 5);
    for (const dx of [-30, -15, 0, 15, 30]) trace(pen, shape(`M${dx} -94Q${dx * 0.9} -108 ${dx * 0.5} -117`), fade(m.light, 0.6), 2);
    body(pen, rhomb(0, -132, 10, 14), gem, 3);
    glow(pen, 0, -134, 30, gem.light, 0.7);
  });
}

/** Where pills are made: the furnace before a wall of small drawers. */
function apothecary(pen: Pen): void {
  lawn(pen, "apothecary");
  body(pen, box(58, 254, 304, 36, 3), stone, 5);
  body(pen, box(76, 112, 268, 146), { ...wood, base: "#7c4626" }, 5);
  for (let row = 0; row < 5; row++)
    for (let i = 0; i < 10; i++) {
      const [x, y] = [82 + i * 25.8, 130 + row * 24.6];
      body(pen, box(x, y, 23, 21, 2), { ...wood, base: row % 2 === i % 2 ? "#a56a38" : "#935a30" }, 2);
      paint(pen, disc(x + 11.5, y + 12, 2.6), [gold.light, gold.dark]);
    }
  paint(pen, box(76, 112, 268, 60), [fade(ink, 0.6), fade(ink, 0)]);
  for (const x of [70, 350]) body(pen, box(x - 7, 108, 14, 152), pillar, 3);
  roof(pen, 210, 116, 358, 70, tiles);
  body(pen, shape("M202 44L210 22L218 44Z"), gold, 2);
  glow(pen, 210, 210, 150, "#7fe0c0", 0.5);
  steps(pen, 210, 262, 120, 4);
  cauldron(pen, 210, 292, 112, patina, ["#22b58a", "#7ff0c0", "#f0fff0"], jade);
  sign(pen, 210, 100, "制药台", 18);
  thing(pen, 100, 300, 44, treasure.gourd);
  thing(pen, 324, 302, 42, treasure.vase);
  for (const x of [84, 336]) lamp(pen, x, 128, 32);
}

/** Coals, an anvil and a blade that isn't finished. */
function smithy(pen: Pen): void {
  lawn(pen, "smithy", { ...grass, base: "#7d8a4c", light: "#c6c884" });
  body(pen, box(70, 118, 280, 148, 3), { ...stone, base: "#5a5f66" }, 6);
  for (let y = 128; y < 262; y += 18) trace(pen, shape(`M74 ${y}H346M${y % 36 < 18 ? 110 : 134} ${y}v18M${y % 36 < 18 ? 300 : 322} ${y}v18`), fade(ink, 0.35), 2);
  const hearth = shape("M128 266V196Q130 150 210 148Q290 150 292 196V266Z");
  paint(pen, hearth, ["#1c0a08", "#6a1c0c", "#e0581c"]);
  glow(pen, 210, 250, 130, "#ff8a2a", 0.9);
  for (const [x, s] of [[166, 44], [210, 66], [254, 46]] as const) fire(pen, x, 264, s);
  trace(pen, hearth, ink, 9);
  trace(pen, hearth, [bronze.light, bronze.dark], 4.6);
  body(pen, box(284, 30, 44, 84, 3), { ...stone, base: "#5a5f66" }, 4);
  curl(pen, 306, 22, 26, "#c8c0c0", 0.5);
  roof(pen, 210, 122, 344, 64, slate);
  sign(pen, 210, 112, "炼器炉", 18);
  for (let i = 0; i < 18; i++) {
    const next = random(`spark${i}`);
    glow(pen, 130 + next() * 180, 150 + next() * 110, 6 + next() * 5, "#ffd27a", 0.95);
  }
  body(pen, shape("M176 320L184 296H236L244 320Z"), wood, 4);
  thing(pen, 210, 306, 74, tools.anvil);
  thing(pen, 92, 308, 58, treasure.chest);
  at(pen, 330, 306, () => {
    for (const lean of [-0.3, 0.06, 0.4]) apart(pen, () => {
      pen.rotate(lean);
      body(pen, shape("M-5 0V-66L0 -80L5 -66V0Z"), steel, 2);
      body(pen, box(-12, -6, 24, 7, 3), gold, 2);
    });
    body(pen, shape("M-26 4Q-22 -26 0 -26Q22 -26 26 4Z"), leather, 4);
  });
}

/** Souls burn without heat, between crystals. */
function souls(pen: Pen): void {
  const dusk = material("#a8b4d8", "#566094", "#2a2e58", "#10122c");
  lawn(pen, "souls", { ...grass, light: "#8fc0c8", base: "#3f7088", dark: "#1e3a54" });
  glow(pen, 210, 170, 190, "#9a6aff", 0.6);
  for (const side of [-1, 1]) {
    const x = 210 + side * 138;
    body(pen, shape(`M${x - 17} 280L${x - 13} 112L${x + 13} 112L${x + 17} 280Z`), dusk, 6);
    fret(pen, x - 12, 150, 24, 20, fade("#d0b0ff", 0.8), 2.4);
    fret(pen, x - 12, 200, 24, 20, fade("#d0b0ff", 0.8), 2.4);
    body(pen, box(x - 22, 98, 44, 16, 3), dusk, 3);
    fire(pen, x, 98, 34, ["#7a4ae0", "#b48aff", "#f4ecff"]);
  }
  trace(pen, disc(210, 150, 96), fade("#c8a0ff", 0.75), 3);
  trace(pen, disc(210, 150, 82), fade("#c8a0ff", 0.4), 7);
  for (let i = 0; i < 8; i++) {
    const a = (i * Math.PI) / 4;
    body(pen, rhomb(210 + Math.cos(a) * 96, 150 + Math.sin(a) * 96, 7, 10), violet, 2);
  }
  for (const [x, y, w, h, lean] of [[112, 296, 22, 70, -12], [142, 302, 18, 46, -6], [310, 296, 22, 74, 12], [280, 302, 18, 50, 6]] as const) {
    body(pen, shape(`M${x - w / 2} ${y}L${x - w / 2 + lean} ${y - h * 0.72}L${x + lean * 1.3} ${y - h}L${x + w / 2 + lean} ${y - h * 0.68}L${x + w / 2} ${y}Z`), violet, 4);
    trace(pen, shape(`M${x} ${y - 4}L${x + lean * 1.2} ${y - h * 0.9}`), fade("#ffffff", 0.6), 2);
    glow(pen, x + lean, y - h * 0.6, h * 0.7, "#c89aff", 0.5);
  }
  body(pen, disc(210, 296, 84, 18), dusk, 5);
  cauldron(pen, 210, 294, 108, { ...violet, light: "#c8b8f0", base: "#5c4a94", dark: "#2a1e54" }, ["#6a4ae8", "#b89aff", "#ffffff"], violet);
  for (const [x, y, s] of [[168, 96, 1], [254, 84, 0.8], [212, 60, 1.1]] as const) at(pen, x, y, () => {
    pen.scale(s, s);
    glow(pen, 0, 0, 34, "#d8c8ff", 0.8);
    paint(pen, shape("M-12 2Q-13 -16 0 -17Q13 -16 12 2Q14 16 4 26Q6 14 -2 16Q-12 14 -12 2Z"), ["#ffffff", fade("#c0a8ff", 0.85), fade("#9a7aff", 0.1)]);
    for (const eye of [-4.5, 4.5]) paint(pen, disc(eye, -4, 2.2, 3.4), "#3a2470");
  });
}

/** The animals' own house, with a bed, a bowl and a ball. */
function kennel(pen: Pen): void {
  lawn(pen, "kennel");
  body(pen, shape("M92 274V168Q96 120 210 112Q324 120 328 168V274Z"), { ...wood, base: "#c08a52", light: "#ffd9a0" }, 8);
  for (const y of [196, 222, 248]) trace(pen, shape(`M96 ${y}H324`), fade(wood.dark, 0.4), 2.6);
  for (const side of [-1, 1]) {
    const ear = shape(`M${210 + side * 46} 66L${210 + side * 124} 14Q${210 + side * 142} 60 ${210 + side * 134} 118Z`);
    body(pen, ear, { ...cinnabar, base: "#c8503c" }, 6);
    paint(pen, shape(`M${210 + side * 72} 66L${210 + side * 118} 34Q${210 + side * 126} 64 ${210 + side * 120} 96Z`), ["#ffd0b0", "#f0907a"]);
  }
  const cap = shape("M52 166Q84 140 104 92Q140 44 210 42Q280 44 316 92Q336 140 368 166Q346 184 322 168Q296 188 266 172Q238 190 210 174Q182 190 154 172Q124 188 98 168Q74 184 52 166Z");
  body(pen, cap, { ...cinnabar, base: "#c8503c" }, 9);
  apart(pen, () => {
    pen.clip(cap);
    for (let row = 0; row < 5; row++)
      for (let i = -6; i <= 6; i++) {
        const [x, y] = [210 + (i + (row % 2) * 0.5) * 30, 66 + row * 26];
        trace(pen, shape(`M${x - 15} ${y}Q${x} ${y + 20} ${x + 15} ${y}`), fade("#5c1414", 0.5), 2.6);
      }
  });
  edgeLight(pen, cap, fade("#ffe0c0", 0.6), 4, 6);
  const door = shape("M152 276V224Q154 178 210 176Q266 178 268 224V276Z");
  paint(pen, door, ["#7c3a1c", "#f0a848", "#ffe9a8"]);
  glow(pen, 210, 250, 84, LIGHT, 0.75);
  trace(pen, door, wood.line, 9);
  trace(pen, door, [wood.light, wood.dark], 5);
  body(pen, shape("M164 276Q168 252 210 250Q252 252 256 276Z"), { ...jade, base: "#6ac0a0" }, 4);
  body(pen, disc(210, 128, 27), gold, 4);
  for (const [dx, dy, r] of [[0, 6, 10], [-13, -4, 5], [-5, -13, 5], [5, -13, 5], [13, -4, 5]] as const) paint(pen, disc(210 + dx, 128 + dy, r, r * 0.9), "#6a3414");
  lamp(pen, 112, 184, 34);
  lamp(pen, 308, 184, 34);
  body(pen, shape("M88 298H148L140 320H96Z"), { ...cinnabar, base: "#e07a4a" }, 4);
  body(pen, disc(118, 298, 31, 7), bone, 2);
  for (const [x, y] of [[104, 295], [118, 292], [131, 295]] as const) paint(pen, disc(x, y, 8, 5), ["#f0b070", "#a8602c"]);
  body(pen, disc(304, 304, 17), { ...violet, base: "#e86a8a", light: "#ffd0dc", dark: "#8a2444" }, 4);
  paint(pen, star(304, 304, 9, 4), "#fff2b0");
  flowers(pen, [[56, 300], [352, 296], [366, 306], [250, 326], [176, 328]], "#ffffff");
}

export const estateBuildings = { hall, garden, stove, apothecary, smithy, souls, kennel } as const;
export type EstateBuilding = keyof typeof estateBuildings;

/** A building, as large as the picture allows. */
export function estateBuilding(pen: Pen, w: number, h: number, name: EstateBuilding): void {
  const k = Math.min(w / W, h / H);
  at(pen, (w - W * k) / 2, h - H * k, () => {
    pen.scale(k, k);
    estateBuildings[name](pen);
  });
}

/** Evening above the clouds, where the estate floats; below it the room gets dark for what is written there. */
export function estateSky(pen: Pen, w: number, h: number, horizon = 0.46): void {
  const stage = { w, h, wide: false };
  const [air, line] = ["#f6c89a", h * horizon];
  const mood = { sky: [], far: "#5f93a0", near: "#1f4a5a", fire: LIGHT };
  paint(pen, box(0, 0, w, h), "#12303c");
  sky(pen, stage, ["#123a4e", "#2f6a80", "#7fa0a4", "#f2b98a", "#ffdca4"], horizon);
  moon(pen, w * 0.78, h * 0.15, w * 0.055);
  const next = random("evening stars");
  for (let i = 0; i < 60; i++) paint(pen, disc(next() * w, next() * line * 0.5, 0.6 + next() * 1.3), fade("#fffbe0", 0.3 + next() * 0.5));
  for (const [x, y, s, share] of [[0.02, 0.22, 0.5, 0.35], [0.62, 0.19, 0.4, 0.3], [-0.1, 0.31, 0.7, 0.5]] as const) cloud(pen, w * x, h * y, w * s, "#ffd8b0", share);
  ridge(pen, stage, "estate far", line * 0.94, h * 0.15, w * 0.22, distant(rock(mood), air, 0.5));
  haze(pen, stage, line * 0.95, h * 0.1, air, 0.85);
  peaks(pen, stage, "estate near", line * 0.97, h * 0.13, distant(rock(mood), air, 0.2).base, "#e8b48c");
  for (let row = 0; row < 6; row++)
    for (let x = -60; x < w + 60; x += 54 + next() * 40) {
      const [y, r] = [line * (0.98 + row * 0.06) + next() * 16, w * 0.07 + next() * w * 0.04];
      paint(pen, disc(x, y, r * 1.35, r), [mix("#fff2dc", "#4f7484", row * 0.19), mix("#e6a890", "#12303c", Math.min(1, 0.15 + row * 0.18))]);
    }
  paint(pen, box(0, line * 1.25, w, h - line * 1.25), [fade("#12303c", 0), "#0f282f", "#0d2126"]);
  motes(pen, stage, "fireflies", 34, "#ffe9a0", 1.8, 0.5);
  paint(pen, box(0, 0, w, h * 0.13), [fade(ink, 0.75), fade(ink, 0)]);
}

/** Out on the sea, with islands far away and a sail. */
export function seaTrip(pen: Pen, w: number, h: number): void {
  const stage = { w, h, wide: true };
  const line = h * 0.55;
  const mood = { sky: [], far: "#6fb4c8", near: "#2f7488", fire: LIGHT };
  sky(pen, stage, ["#3f8fc0", "#9fd8e4", "#ffeec0"], 0.56);
  sun(pen, w * 0.24, h * 0.3, h * 0.07, "#fff0b8");
  for (const [x, y, s] of [[0.4, 0.2, 0.3], [0.7, 0.32, 0.34], [0.02, 0.4, 0.3]] as const) cloud(pen, w * x, h * y, w * s, "#ffffff", 0.7);
  peaks(pen, { ...stage, w: w * 0.5 }, "sea isles", line, h * 0.2, distant(rock(mood), "#e8f6ee", 0.4).base, "#cfe8e0");
  water(pen, stage, line, ["#8fdce0", "#2f94b0", "#124e70"], "#ffffff", "sea light");
  at(pen, w * 0.66, h * 0.8, () => {
    const k = h / 240;
    pen.scale(k, k);
    ovalGlow(pen, 0, 8, 110, 12, "#0a2a3c", 0.6);
    body(pen, shape("M-4 -12V-150H4V-12Z"), wood, 2);
    for (const [y, s] of [[-140, 1], [-92, 1.12], [-42, 1.2]] as const) body(pen, shape(`M${-8 * s} ${y}Q${56 * s} ${y + 4} ${66 * s} ${y + 40}Q${20 * s} ${y + 34} ${-44 * s} ${y + 42}Q${-40 * s} ${y + 12} ${-8 * s} ${y}Z`), { ...cinnabar, base: "#d8603c" }, 4);
    body(pen, shape("M-92 -20Q-70 -6 -40 -8H52Q80 -10 96 -30Q92 4 62 12H-56Q-84 8 -92 -20Z"), wood, 5);
    trace(pen, shape("M-78 -4Q0 8 84 -10"), fade(gold.light, 0.8), 3);
  });
}
