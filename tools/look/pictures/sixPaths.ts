/*
 * Draws the pages of the six paths: map views, page grounds, cards, emblems and buttons. The map
 * views are cut from the real world maps, which are built from the content's theme and seed on
 * first use and then kept in a shared store. Colours and signs come from one list of six ways,
 * which the wheel, the cards and the boss stages all read. In the table, stepBy hands a drawing
 * the number from the picture's path, which may be a map id, an area or a place in a list.
 */
import { maps } from "../../../content/maps";
import { medallion } from "../ui/buttons";
import { type Draw, type Drawings, functionIcon, stepBy } from "../ui/drawing";
import type { IconName } from "../ui/icons";
import { cast, say } from "../ui/lettering";
import { apart, at, box, disc, edgeLight, fade, glow, mix, type Pen, paint, rim, shape, stepped, trace } from "../ui/paint";
import { cinnabar, gold, ink, jade, type Material } from "../ui/palette";
import { createMap, tileSize, type WorldMap } from "../world/map";
import { inventPlan } from "../world/plan";
import { drawProp } from "../world/props";
import { themes } from "../world/themes";

/**
 * The light tone is derived, half-way from the base to white, so a way needs just two colours of
 * its own.
 */
const light = (base: string, dark: string): Material => ({ light: mix(base, "#ffffff", 0.5), base, dark, line: ink });

/** The six ways, each in its light: men, beasts, the hungry, those who fight, the damned, the blessed. */
const ways = [
  { sign: "人", m: light("#e0a050", "#4a2c14") },
  { sign: "畜", m: light("#3fa868", "#06281c") },
  { sign: "鬼", m: light("#7c90e0", "#1a1e48") },
  { sign: "修", m: light("#d84438", "#3a080c") },
  { sign: "狱", m: light("#f0742c", "#2a100c") },
  { sign: "天", m: light("#f2d88a", "#4c6a94") },
] as const;
/**
 * Names are given by position, so moving an entry in ways would silently change what each name
 * means.
 */
const [MEN, BEASTS, HUNGRY, FIGHTERS, DAMNED, BLESSED] = ways;
/**
 * Map ids follow another order than ways: 6001 belongs to the fighters, 6002 to the beasts. An id
 * outside 6000 to 6005 finds nothing in the list and gets the colours of men.
 */
const wayOf = (mapId: number): (typeof ways)[number] => [MEN, FIGHTERS, BEASTS, HUNGRY, DAMNED, BLESSED][mapId - 6000] ?? MEN;

// ---- the maps themselves

const grounds = new Map<number, WorldMap>();

function groundOf(mapId: number): WorldMap {
  // The content list is read at the id less 4940, so 6000 is entry 1060. Without an entry there, a
  // tomb of 64 by 64 stands in.
  const { theme, seed, columns, rows } = maps[mapId - 4940] ?? { theme: "tomb", seed: 1, columns: 64, rows: 64 };
  // Planning a map happens once for an id; later pictures of the same map share the object, so
  // nobody may change it.
  const known = grounds.get(mapId) ?? createMap(inventPlan(theme, seed, columns, rows));
  grounds.set(mapId, known);
  return known;
}

/** A part of a map as it is walked on: so many pixels wide, around a place that is given in shares of the map. */
function land(pen: Pen, w: number, h: number, mapId: number, wide: number, middle: readonly [number, number] = [0.5, 0.5]): void {
  const map = groundOf(mapId);
  // k is how many pixels of the picture one pixel of the map gets. For a picture of 600 by 400 and
  // a width of 1500, k is 0.4 and the view is 1000 high.
  const k = w / wide;
  const high = h / k;
  // The view is centred on the wanted place, then pushed back inside the map. On a map 4000 wide,
  // a view of 1500 around the share 0.9 would start at 2850 and is held at 2500. The outer max
  // matters when the map is narrower than the view: it then starts at 0 and the remainder stays
  // unpainted.
  const left = Math.max(0, Math.min(map.width - wide, map.width * middle[0] - wide / 2));
  const top = Math.max(0, Math.min(map.height - high, map.height * middle[1] - high / 2));
  apart(pen, () => {
    pen.beginPath();
    pen.rect(0, 0, w, h);
    pen.clip();
    pen.scale(k, k);
    // The shift comes after the scale, so left and top are in pixels of the map.
    pen.translate(-left, -top);
    // Just the tiles that touch the view are asked for. If tiles were 500 wide, a view from 1250
    // to 2750 would take columns 2 to 5.
    for (let y = Math.floor(top / tileSize); y * tileSize < Math.min(map.height, top + high); y++) {
      for (let x = Math.floor(left / tileSize); x * tileSize < Math.min(map.width, left + wide); x++) {
        // One extra pixel makes neighbours overlap, which hides the hairline seams that scaling
        // leaves between tiles.
        pen.drawImage(map.tile(x, y), x * tileSize, y * tileSize, tileSize + 1, tileSize + 1);
      }
    }
  });
}

const wholeMap = (pen: Pen, w: number, h: number, mapId: number): void => {
  const { width, height } = groundOf(mapId);
  // Takes the widest view that still fills the picture. A map of 4000 by 2000 in a picture of 600
  // by 400 allows 3000, so the full height shows and 500 is cut from either side.
  land(pen, w, h, mapId, Math.min(width, (height * w) / h));
  rim(pen, box(4, 4, w - 8, h - 8), 6);
};

/** The place where a boss waits: bright where he stands, dark where the page begins. */
const stage = (pen: Pen, w: number, h: number, mapId: number): void => {
  const { m } = wayOf(mapId);
  land(pen, w, h, mapId, 900, [0.52, 0.42]);
  // The last colour is solid, so the land has vanished entirely at the lower edge.
  paint(pen, box(0, 0, w, h), [fade(ink, 0.72), fade(ink, 0.12), fade(ink, 0.1), fade(ink, 0.3), "#0b1a1e"]);
  glow(pen, w * 0.58, h * 0.6, w * 0.42, m.light, 0.42);
};

// ---- grounds of pages

/** The wheel on which all six ways meet. */
function wheel(pen: Pen, x: number, y: number, r: number, alpha = 1): void {
  for (const [i, { m, sign }] of ways.entries()) {
    // Each way takes 60 degrees. Starting two steps back puts the first from -120 to -60, with its
    // middle straight up; the others follow clockwise and the fourth points down.
    const [from, to] = [(i - 2) * (Math.PI / 3), (i - 1) * (Math.PI / 3)];
    const point = (a: number, s: number): string => `${x + Math.cos(a) * r * s} ${y + Math.sin(a) * r * s}`;
    // The outer side is an arc but the inner one is a straight chord. The small circle traced
    // after the loop has the same radius of 0.34 and gives the hub its round edge.
    const part = shape(`M${point(from, 0.34)}L${point(from, 0.94)}A${r * 0.94} ${r * 0.94} 0 0 1 ${point(to, 0.94)}L${point(to, 0.34)}Z`);
    paint(pen, part, [fade(m.base, alpha), fade(m.dark, alpha)]);
    trace(pen, part, fade(gold.base, alpha), 3);
    const middle = (from + to) / 2;
    // A faint wheel is a pattern behind a page, so the signs appear at full alpha alone.
    if (alpha === 1) cast(pen, sign, x + Math.cos(middle) * r * 0.66, y + Math.sin(middle) * r * 0.66, r * 0.24);
  }
  for (const s of [1, 0.34]) trace(pen, disc(x, y, r * s), fade(gold.light, alpha), 5);
}

const page = (top: string, low: string): Draw => (pen, w, h) => {
  paint(pen, box(0, 0, w, h), [mix(top, ink, 0.4), low, mix(low, ink, 0.5)]);
  glow(pen, w / 2, h * 0.3, w * 0.7, top, 0.5);
  // The centre sits low, so on a page 700 by 1200 the wheel reaches down to 1430 and its lower
  // part is cut off.
  wheel(pen, w / 2, h * 0.9, w * 0.5, 0.16);
};

// ---- pieces

/** The ground of a card: the colours of a way, and its sign in the back. */
function card(pen: Pen, w: number, h: number, { sign, m }: (typeof ways)[number]): void {
  const frame = stepped(3, 3, w - 6, h - 6, 12);
  paint(pen, frame, [mix(m.base, ink, 0.35), mix(m.dark, ink, 0.2), mix(m.dark, ink, 0.6)]);
  // Holds both the clip and the alpha of 0.2, which would otherwise weaken the outline that
  // follows.
  apart(pen, () => {
    pen.clip(frame);
    glow(pen, w / 2, h * 0.34, w * 0.46, m.light, 0.6);
    pen.globalAlpha = 0.2;
    cast(pen, sign, w - h * 0.26, h * 0.3, h * 0.42, "plain");
  });
  trace(pen, frame, fade(m.light, 0.75), 3);
}

/** A way into the wheel, with its name below. */
function emblem(pen: Pen, w: number, h: number, sign: string, name: string, m: Material): void {
  // The lowest 30 pixels are kept for the name: at a height of 150 the medallion is 120 across and
  // the name is centred at 135.
  const size = h - 30;
  glow(pen, w / 2, size / 2, size * 0.56, m.base, 0.5);
  at(pen, (w - size) / 2, 0, () => {
    medallion(pen, size, size, m);
    cast(pen, sign, size / 2, size * 0.49, size * 0.48);
  });
  say(pen, "badge", name, w / 2, h - 15, { align: "center", size: 23, fill: ["#fffbe0", m.light] });
}

const paths = [
  ["战", "六道战场", FIGHTERS.m],
  ["界", "南北交界", MEN.m],
  ["南", "南派地宫", BEASTS.m],
  ["北", "北派地宫", HUNGRY.m],
  ["神", "神将降临", DAMNED.m],
] as const;

const tool = (name: IconName, text: string): Draw => (pen, w, h) => {
  const size = w * 0.86;
  at(pen, (w - size) / 2, 0, () => functionIcon(pen, size, size, name));
  say(pen, "badge", text, w / 2, h - 11, { align: "center", size: 19 });
};

/** A map as a picture on a board, with its name. */
const board = (name: string, mapId: number): Draw => (pen, w, h) => {
  const frame = stepped(4, 4, w - 8, h - 8, 12);
  apart(pen, () => {
    pen.clip(frame);
    land(pen, w, h, mapId, 1100);
    // Darkens the lower 45 percent of the land, so that the name stays readable on any map.
    paint(pen, box(0, h * 0.55, w, h * 0.45), [fade(ink, 0), fade(ink, 0.85)]);
  });
  rim(pen, frame, 5);
  say(pen, "button", name, w / 2, h - 26, { align: "center", size: 26 });
};

const sects = ["天罗派", "碎阳派", "逐日派", "帝王派", "接引派", "囚月派"];
const ring = (pen: Pen, w: number, h: number): void => {
  // The same inset and steps as the frame in card, so the ring lies exactly on a card's edge when
  // both have one size.
  const frame = stepped(3, 3, w - 6, h - 6, 12);
  trace(pen, frame, fade(gold.light, 0.3), 7);
  trace(pen, frame, [gold.light, gold.base], 3);
};

export default {
  "liudaolunhui/bj_ldlh_bg2": page("#6a2420", "#241214"),
  "liudaolunhui/bg_ldlh_bg": page("#6a5030", "#1c1c1a"),
  "shanggushenmu/bg_sgsm_dibg": page("#2c5658", "#0f2226"),
  "resources/batch_image/path_*": stepBy(stage),
  "liudaolunhui/img_ldlh_ditu0*": stepBy((pen, w, h, n) => wholeMap(pen, w, h, [6000, 6002, 6003, 6004, 6005][n - 1] ?? 6000)),
  "liudaolunhui/img_ldlh_side*": stepBy((pen, w, h, mapId) => {
    const frame = stepped(3, 3, w - 6, h - 6, 12);
    apart(pen, () => {
      pen.clip(frame);
      land(pen, w, h, mapId, 1500);
    });
    rim(pen, frame, 4);
  }),
  "liudaolunhui/btn_ldlh_map6000": board("南北交界", 6000),
  "liudaolunhui/btn_ldlh_map6002": board("南派地宫", 6002),
  "liudaolunhui/btn_ldlh_map6003": board("北派地宫", 6003),
  "liudaolunhui/btn_ldlh_quyu*": stepBy((pen, w, h, area) => {
    // Areas 1 to 3 are drawn in the colours of the damned, those from 4 on in the colours of the
    // blessed. Area 4 thus shows 帝王派 with 神将 below it.
    const [way, m] = area < 4 ? [DAMNED, DAMNED.m] : [BLESSED, BLESSED.m];
    card(pen, w, h, way);
    say(pen, "button", sects[area - 1] ?? "", w / 2, h * 0.36, { align: "center", size: 27, fill: ["#fffbe0", m.light] });
    say(pen, "badge", area < 4 ? "狱将" : "神将", w / 2, h * 0.72, { align: "center", size: 20 });
  }),
  "liudaolunhui/btn_ldlh_dao*": stepBy((pen, w, h, n) => {
    // The number counts from 1, and one without an entry shows the first path.
    const [sign, name, m] = paths[n - 1] ?? paths[0];
    emblem(pen, w, h, sign, name, m);
  }),
  "liudaolunhui/frame_ldlh_xuanzhong": (pen, w, h) => {
    // The 30 pixels below are those that emblem leaves for its name, so the ring fits around the
    // medallion. Change both together.
    const r = (h - 30) / 2;
    glow(pen, w / 2, r, r * 1.25, gold.light, 0.9);
    trace(pen, disc(w / 2, r, r + 3), gold.light, 5);
  },
  "liudaolunhui/bg_ldlh_ka*": stepBy((pen, w, h, area) => card(pen, w, h, ways[area - 1] ?? MEN)),
  "liudaolunhui/bg_ldlh_tiao*": stepBy((pen, w, h, mapId) => card(pen, w, h, wayOf(mapId))),
  "liudaolunhui/frame_ldlh_ka": ring,
  "liudaolunhui/frame_ldlh_tiao": ring,
  "liudaolunhui/frame_ldlh_pai": ring,
  "liudaolunhui/img_ldlh_dingguang": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, jade.light, 0.7);
    glow(pen, w / 2, h * 0.4, w * 0.26, "#ffffff", 0.6);
    for (let i = 0; i < 12; i++) {
      // Twelve rays stand 30 degrees apart and are 0.14 radians wide, about 8 degrees each. They
      // are drawn longer than needed, and the clip ends them on a circle.
      const a = (i * Math.PI) / 6;
      const ray = shape(`M${w / 2} ${h / 2}L${w / 2 + Math.cos(a - 0.07) * w} ${h / 2 + Math.sin(a - 0.07) * w}L${w / 2 + Math.cos(a + 0.07) * w} ${h / 2 + Math.sin(a + 0.07) * w}Z`);
      apart(pen, () => {
        pen.clip(disc(w / 2, h / 2, Math.min(w, h) / 2));
        paint(pen, ray, fade(jade.light, 0.16));
      });
    }
  },
  "liudaolunhui/img_ldlh_lingxian": (pen, w, h) => {
    paint(pen, stepped(1, 1, w - 2, h - 2, 5), [cinnabar.base, cinnabar.dark]);
    say(pen, "badge", "领先", w / 2, h / 2, { align: "center", size: 20 });
  },
  "liudaolunhui/btn_ldlh_ditu": tool("scroll", "地图"),
  "liudaolunhui/btn_ldlh_zhankuang": tool("sword", "战况"),
  "liudaolunhui/btn_ldlh_zhuwei": tool("guildFlag", "助威"),
  "liudaolunhui/btn_ldlh_qiehuan": (pen, w, h) => {
    const frame = stepped(2, 2, w - 4, h - 4, 10);
    paint(pen, frame, [fade("#2c5658", 0.92), fade("#0d2126", 0.95)]);
    edgeLight(pen, frame, fade("#d8fff4", 0.5), 2, 4);
    trace(pen, frame, gold.base, 2.5);
    at(pen, 8, 8, () => functionIcon(pen, h - 16, h - 16, "compass"));
  },
  "left_top/btn_liudao": (pen, w, h) => wheel(pen, w / 2, h / 2, w / 2 - 3),
  "resources/icon/monster/6010": (pen, w, h) => {
    const { picture } = drawProp("ding", themes.valley.dress, 1);
    // The smaller ratio lets the whole prop fit without distortion, and 0.94 leaves a margin. A
    // picture of 200 by 400 in a space of 100 by 100 gets k = 0.235 and comes out 47 by 94, then
    // is centred.
    const k = Math.min(w / picture.width, h / picture.height) * 0.94;
    const [width, height] = [picture.width * k, picture.height * k];
    pen.drawImage(picture, (w - width) / 2, (h - height) / 2, width, height);
  },
} satisfies Drawings;
