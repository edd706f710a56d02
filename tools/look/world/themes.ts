import { copyThemes } from "./copyThemes.js";
import { gameThemes } from "./gameThemes.js";
import { blend, grassland, hall, masonry, meadow, ripples, rockFace, snowfield, yard } from "./grounds.js";
import { bronze, gold, hex, type Rgb, shade, snow } from "./palette.js";
import type { Dress } from "./plants.js";
import type { PropName } from "./props.js";
import { grain, look, lumps, type Materials } from "./terrain.js";

export type Crowd = Partial<Record<PropName, number>>;

export interface Theme extends Materials {
  readonly dress: Dress;
  /** What stands on walls, at their foot, in the open and in water, with how many of it on 100 cells. */
  readonly heights: Crowd;
  readonly foot: Crowd;
  readonly open: Crowd;
  readonly pond: Crowd;
  /** Small things on the ground: blades of [dark, light], and how thick they grow. */
  readonly tufts: { readonly colors: readonly (readonly [Rgb, Rgb])[]; readonly density: number };
  readonly flowers: readonly Rgb[];
  readonly night?: Rgb;
  /** What its lamps shine in, where that isn't the warm light of lanterns. */
  readonly lamp?: Rgb;
}

export const themes = {
  ...copyThemes,
  ...gameThemes,
  valley: {
    wall: 84, wild: 1, shadow: [0.56, 0.64, 0.78],
    ground: grassland([hex("#4f8a45"), hex("#78a94c"), hex("#a3c25a")], [hex("#c9a468"), hex("#b08a54")]),
    cliff: rockFace(hex("#c2ab85"), hex("#7d6a58"), hex("#6f9a48")),
    top: meadow([hex("#3f7a3f"), hex("#5f9546"), hex("#86b04e")]),
    water: ripples(hex("#7cc9b4"), hex("#2b7f8e"), hex("#e9fbf0")),
    dress: { stone: hex("#b3a58a"), leaf: [hex("#2f6e3c"), hex("#9cc14f")], cap: { color: hex("#8aa64e"), cover: 0.45 } },
    heights: { tree: 6, pine: 1.6, bush: 4, rock: 1.5 }, foot: { crag: 5, rock: 8, bush: 14, bamboo: 5, tree: 2 },
    open: { tree: 0.35, bush: 0.6, rock: 0.5, bamboo: 0.12 }, pond: { lotus: 9 },
    tufts: { colors: [[hex("#3f7d3d"), hex("#a8cb5a")], [hex("#4d8a40"), hex("#c0d66a")], [hex("#37703c"), hex("#86b650")]], density: 1 },
    flowers: [hex("#fff4d6"), hex("#f6c84a"), hex("#ee7f6a"), hex("#c9a2ee")],
  },
  tomb: {
    ...hall({
      floor: hex("#7b7a80"), way: hex("#a4927a"), brick: hex("#77727c"), coping: hex("#9a8f88"), frieze: hex("#4c4a58"), inlay: bronze,
    }),
    shadow: [0.5, 0.5, 0.66],
    water: ripples(hex("#6fd0c0"), hex("#1d5a6c"), hex("#dffcf2")),
    dress: { stone: hex("#8f8a8c"), leaf: [hex("#2f6e3c"), hex("#7fae55")] },
    heights: {}, foot: { jar: 5, rock: 3 }, open: { jar: 0.3, brokenPillar: 0.2, rock: 0.25, ding: 0.1 }, pond: { lotus: 2 },
    tufts: { colors: [[hex("#3c4a44"), hex("#6f8f6a")]], density: 0.06 }, flowers: [], night: hex("#74769e"),
  },
  /** The player's own estate: white walls with tiles on them, lawns, and stone ways from house to house. */
  estate: {
    wall: 74, wild: 0, shadow: [0.58, 0.64, 0.78],
    ground: yard([hex("#5f9a4c"), hex("#86b556"), hex("#a9cb68")], masonry(hex("#c9bda6"), 58, 42)),
    cliff: ({ x, up }) => {
      if (up > 50) return shade(hex("#3f7476"), up > 70 ? 0.8 : up < 53 ? 0.42 : Math.abs((((x % 12) + 12) % 12) - 6) < 1.6 ? 0.55 : 0.95);
      if (up < 10) return shade(hex("#9b9184"), up > 8 ? 1.2 : 0.85 + look(grain, x, up) * 0.3);
      return shade(hex("#f2e9d8"), 0.84 + look(grain, x, up) * 0.16 + look(lumps, x, up * 3) * 0.1);
    },
    top: meadow([hex("#467f40"), hex("#629a49"), hex("#88b252")]),
    water: ripples(hex("#8ad6c4"), hex("#2f8a94"), hex("#f2fff8")),
    dress: { stone: hex("#c2b8a6"), leaf: [hex("#35753f"), hex("#a6ca56")] },
    heights: { tree: 9, bamboo: 5, pine: 2, bush: 9 }, foot: { bush: 3 }, open: {}, pond: { lotus: 14 },
    tufts: { colors: [[hex("#4a8a42"), hex("#b4d466")], [hex("#558f45"), hex("#c9dd74")]], density: 0.55 },
    flowers: [hex("#fff4d6"), hex("#f6a8bd"), hex("#f6c84a"), hex("#c9a2ee")],
  },
  /** Where the old kings kept their gold. */
  treasury: {
    ...hall({
      floor: hex("#9c7a4e"), way: hex("#c9a45c"), brick: hex("#8a6746"), coping: hex("#c79b52"), frieze: hex("#5a2b26"), inlay: gold,
    }),
    shadow: [0.58, 0.5, 0.5],
    water: ripples(hex("#ffe28a"), hex("#b9791f"), hex("#fff6cf")),
    dress: { stone: hex("#b99459"), leaf: [hex("#5f6f35"), hex("#a9a552")] },
    heights: {}, foot: { jar: 11, ding: 1 }, open: { jar: 1.1, ding: 0.3 }, pond: {},
    tufts: { colors: [[hex("#a8741f"), hex("#ffe07a")]], density: 0.5 }, flowers: [hex("#ffe27a"), hex("#ffc23f")], night: hex("#b79a78"),
  },
  /** Weavers worked here by lamplight; some still do. */
  silkHall: {
    ...hall({
      floor: hex("#71566f"), way: hex("#b98ba0"), brick: hex("#654a68"), coping: hex("#c79aae"), frieze: hex("#432348"), inlay: hex("#ffa3b8"),
    }),
    shadow: [0.52, 0.44, 0.6],
    water: ripples(hex("#f2a9c4"), hex("#7a3564"), hex("#ffe4ee")),
    dress: { stone: hex("#a38a9a"), leaf: [hex("#6b3a5c"), hex("#d98fae")] },
    heights: {}, foot: { jar: 3, stele: 1 }, open: { jar: 0.3 }, pond: { lotus: 8 },
    tufts: { colors: [[hex("#6b3a5c"), hex("#f0a3bf")]], density: 0.12 }, flowers: [hex("#ffc2d4"), hex("#ffd6a8")], night: hex("#a486b2"),
  },
  /** A court under the stars, laid out for the eight gates. */
  starCourt: {
    ...hall({
      floor: hex("#52658c"), way: hex("#8fa6c4"), brick: hex("#4d5c80"), coping: hex("#8da3c2"), frieze: hex("#23345c"), inlay: hex("#7fe3e0"),
    }),
    shadow: [0.46, 0.52, 0.74],
    water: ripples(hex("#7fe0e6"), hex("#1c3f7c"), hex("#e4ffff")),
    dress: { stone: hex("#8796b4"), leaf: [hex("#2d6a78"), hex("#7fc5c0")] },
    heights: {}, foot: { stele: 1.5, rock: 2 }, open: {}, pond: { lotus: 6 },
    tufts: { colors: [[hex("#2f5470"), hex("#79b5c4")]], density: 0.08 }, flowers: [hex("#a8f0ff")], night: hex("#6f86bd"),
  },
  /** Veins of the earth that run red. */
  bloodVein: {
    wall: 100, wild: 1, shadow: [0.5, 0.4, 0.5],
    ground: grassland([hex("#4a2a30"), hex("#63343a"), hex("#7d4440")], [hex("#8a5a4c"), hex("#6c3f3c")]),
    cliff: rockFace(hex("#8d5a56"), hex("#3d2029"), hex("#a3262c")),
    top: meadow([hex("#33191f"), hex("#472329"), hex("#5c2e31")]),
    water: ripples(hex("#e2503f"), hex("#7a0f1d"), hex("#ffc2a0")),
    dress: { stone: hex("#80595a"), leaf: [hex("#5c1a22"), hex("#b5423c")] },
    heights: { rock: 5, crag: 1 }, foot: { crag: 8, rock: 10 }, open: { rock: 0.7, brokenPillar: 0.15 }, pond: {},
    tufts: { colors: [[hex("#5a1720"), hex("#c4483c")], [hex("#431319"), hex("#8f2f30")]], density: 0.4 }, flowers: [hex("#ff7a5c")], night: hex("#a8747c"),
  },
  highland: {
    wall: 96, wild: 1, shadow: [0.66, 0.74, 0.92],
    ground: snowfield([hex("#c9d9ea"), hex("#e6eef6"), snow], [hex("#93a58c"), hex("#bcc6ac")], [hex("#6c7486"), hex("#8e93a0"), hex("#b9bbc2")]),
    cliff: rockFace(hex("#a7abb8"), hex("#5b6074"), hex("#e8f0f8")),
    top: meadow([hex("#c9d9ea"), hex("#e2ebf5"), snow]),
    water: ripples(hex("#b9e4ee"), hex("#5aa3c4"), snow),
    dress: { stone: hex("#9298a4"), leaf: [hex("#2a5e52"), hex("#6fae74")], cap: { color: snow, cover: 1 }, frost: snow },
    heights: { pine: 6, rock: 2, bush: 1 }, foot: { crag: 6, rock: 9, pine: 5, bamboo: 6, bush: 3 },
    open: { pine: 0.3, bamboo: 0.5, rock: 0.5, bush: 0.3 }, pond: {},
    tufts: { colors: [[hex("#6f8a78"), hex("#b6c7a6")], [hex("#8fa79c"), hex("#e6efe8")]], density: 0.22 }, flowers: [hex("#e8657a")],
  },
  /** The six ways on which the dead go on, each with its own light and ground. Men: a dry ford between two countries, at dusk. */
  wayOfMen: {
    wall: 84, wild: 1, shadow: [0.56, 0.48, 0.62],
    ground: grassland([hex("#8a7a4a"), hex("#b39a58"), hex("#d8bd72")], [hex("#d9b27a"), hex("#b98a58")]),
    cliff: rockFace(hex("#d0a878"), hex("#7a5a50"), hex("#b08a4a")),
    top: meadow([hex("#7c6c40"), hex("#a38a4e"), hex("#c9a85e")]),
    water: ripples(hex("#f2b98a"), hex("#6a5a80"), hex("#fff0d0")),
    dress: { stone: hex("#b89a7c"), leaf: [hex("#8a5a24"), hex("#f0b24a")] },
    heights: { tree: 3, rock: 2, bush: 2 }, foot: { crag: 3, rock: 7, bush: 8 }, open: { bush: 0.3, rock: 0.4, stele: 0.12 }, pond: { lotus: 3 },
    tufts: { colors: [[hex("#8a6a34"), hex("#e6c47a")], [hex("#9a7a3a"), hex("#f2d894")]], density: 0.8 }, flowers: [hex("#ff9a5c"), hex("#ffe0a8")],
    night: hex("#d8a890"),
  },
  /** Those who can't stop fighting: ash, rust and banners under a red sky. */
  wayOfWar: {
    wall: 96, wild: 1, shadow: [0.54, 0.36, 0.4],
    ground: grassland([hex("#6a3a34"), hex("#8a4c3c"), hex("#a8644a")], [hex("#b0805e"), hex("#7c4a3c")]),
    cliff: rockFace(hex("#b0685a"), hex("#4c2228"), hex("#7a3430")),
    top: meadow([hex("#54282a"), hex("#6e3a34"), hex("#8c5040")]),
    water: ripples(hex("#c85a44"), hex("#5a1420"), hex("#ffc9a0")),
    dress: { stone: hex("#96685c"), leaf: [hex("#5a2420"), hex("#c8543c")] },
    heights: { rock: 3, crag: 2 }, foot: { crag: 6, rock: 8, brokenPillar: 1 }, open: { brokenPillar: 0.5, stele: 0.3, rock: 0.4, ding: 0.08 }, pond: {},
    tufts: { colors: [[hex("#5c241e"), hex("#d8683c")], [hex("#6e3a2a"), hex("#e8a060")]], density: 0.35 }, flowers: [hex("#ffb45c")],
    night: hex("#cc8478"), lamp: [255, 96, 48],
  },
  /** Beasts: a tomb that the jungle has taken back, lit by what glows in it. */
  wayOfBeasts: {
    wall: 100, wild: 1, shadow: [0.34, 0.52, 0.5],
    ground: grassland([hex("#1f5a3c"), hex("#2f7a44"), hex("#5a9a4a")], [hex("#6a7a4a"), hex("#48603c")]),
    cliff: rockFace(hex("#6e8a6a"), hex("#24443c"), hex("#3c8a44")),
    top: meadow([hex("#164a34"), hex("#256440"), hex("#3f8048")]),
    water: ripples(hex("#6ae8b0"), hex("#0f5a54"), hex("#e0ffe8")),
    dress: { stone: hex("#6c8470"), leaf: [hex("#0f4a34"), hex("#5cb858")], cap: { color: hex("#4c9a4c"), cover: 0.6 } },
    heights: { tree: 9, bush: 6 }, foot: { crag: 4, bush: 16, bamboo: 6, tree: 3 }, open: { bush: 0.9, brokenPillar: 0.3, bamboo: 0.2, tree: 0.3 }, pond: { lotus: 14 },
    tufts: { colors: [[hex("#14503a"), hex("#7ae07a")], [hex("#1c6040"), hex("#a8f08a")]], density: 1 }, flowers: [hex("#8affd0"), hex("#d0ff7a"), hex("#ff8ad0")],
    night: hex("#7cb09c"), lamp: [110, 255, 170],
  },
  /** The hungry: pale halls with laid tables where nothing is left, and cold lamps. */
  wayOfHunger: {
    ...hall({
      floor: hex("#70758c"), way: hex("#a8aec4"), brick: hex("#62677e"), coping: hex("#a6adc6"), frieze: hex("#343a5a"), inlay: hex("#b8d8ff"),
    }),
    shadow: [0.44, 0.46, 0.7],
    water: ripples(hex("#b0c8ff"), hex("#2c2f6a"), hex("#f2f6ff")),
    dress: { stone: hex("#98a0b8"), leaf: [hex("#4a4a70"), hex("#a8a8d0")] },
    heights: {}, foot: { jar: 8, stele: 1 }, open: { jar: 0.9, brokenPillar: 0.3 }, pond: {},
    tufts: { colors: [[hex("#4c5070"), hex("#c8d0f0")]], density: 0.1 }, flowers: [hex("#e0ecff")],
    night: hex("#7a80b8"), lamp: [130, 170, 255],
  },
  /** The damned: black rock that floats on fire. */
  wayOfFire: {
    wall: 104, wild: 1, shadow: [0.42, 0.28, 0.36],
    ground: grassland([hex("#2a2228"), hex("#3c2e32"), hex("#54403e")], [hex("#6a4a40"), hex("#46302e")]),
    cliff: rockFace(hex("#6a5450"), hex("#1e161c"), hex("#d8541c")),
    top: meadow([hex("#1e181e"), hex("#2e2428"), hex("#443232")]),
    water: ripples(hex("#ffc44a"), hex("#e0400c"), hex("#fff6b8")),
    dress: { stone: hex("#5a4a4c"), leaf: [hex("#3a1414"), hex("#ff7a2c")] },
    heights: { crag: 3, rock: 4 }, foot: { crag: 9, rock: 11 }, open: { rock: 0.9, crag: 0.1 }, pond: {},
    tufts: { colors: [[hex("#7a1c08"), hex("#ffb03c")]], density: 0.16 }, flowers: [hex("#ffd85c"), hex("#ff7a2c")],
    night: hex("#b88878"), lamp: [255, 130, 30],
  },
  /** The blessed: white stone and gold above the clouds, where it is always morning. */
  wayOfHeaven: {
    ...hall({
      floor: hex("#dfe4ea"), way: hex("#fff4dc"), brick: hex("#cdd6e2"), coping: hex("#fff0cc"), frieze: hex("#8fb4d8"), inlay: hex("#f0c252"),
    }),
    top: ({ x, y, tone }) => blend(hex("#8fbde4"), hex("#cfe3f4"), snow, look(lumps, x, y * 2) * 0.9 + tone * 0.5 - 0.12),
    shadow: [0.7, 0.78, 0.94],
    water: ripples(hex("#ffffff"), hex("#b4d8f2"), hex("#ffffff")),
    dress: { stone: hex("#e4e8ec"), leaf: [hex("#d88a9a"), hex("#ffd6dc")] },
    heights: {}, foot: { bush: 3, lionStatue: 0.5 }, open: { bush: 0.2 }, pond: { lotus: 10 },
    tufts: { colors: [[hex("#c8d4e0"), hex("#ffffff")]], density: 0.2 }, flowers: [hex("#ffd0dc"), hex("#ffe6a0")],
    lamp: [255, 220, 140],
  },
} satisfies Record<string, Theme>;
