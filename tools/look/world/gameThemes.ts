import { grassland, hall, meadow, ripples, rockFace } from "./grounds.js";
import { bronze, hex } from "./palette.js";
import type { Theme } from "./themes.js";

/** Where the games beside the world are played. */
export const gameThemes = {
  /** A lane between dead houses, in green corpse light. */
  corpseAlley: {
    ...hall({
      floor: hex("#5d6660"), way: hex("#8b8a72"), brick: hex("#565c60"), coping: hex("#7f8a80"), frieze: hex("#2f3b3c"), inlay: hex("#7fd08a"),
    }),
    shadow: [0.4, 0.5, 0.52],
    water: ripples(hex("#a8e68a"), hex("#2f5a3c"), hex("#eaffd8")),
    dress: { stone: hex("#7d8580"), leaf: [hex("#4a5a3c"), hex("#8a9a5c")] },
    heights: {}, foot: { jar: 3, rock: 5, stele: 2 }, open: {}, pond: {},
    tufts: { colors: [[hex("#3c5240"), hex("#7d9c68")]], density: 0.16 }, flowers: [], night: hex("#7f9a94"), lamp: [150, 240, 150],
  },
  /** A broad river under a late sky, with reeds on its banks. */
  darkRiver: {
    wall: 60, wild: 1, shadow: [0.5, 0.56, 0.74],
    ground: grassland([hex("#4c7a54"), hex("#6f9c5c"), hex("#9ab86a")], [hex("#b89a6c"), hex("#8f7450")]),
    cliff: rockFace(hex("#a89c8c"), hex("#5f5a5c"), hex("#6f9a58")),
    top: meadow([hex("#3a6a48"), hex("#578a50"), hex("#80a858")]),
    water: ripples(hex("#6fbcc0"), hex("#1f5f7c"), hex("#e6fbff")),
    dress: { stone: hex("#9c978c"), leaf: [hex("#2f6a48"), hex("#8fb85c")] },
    heights: { tree: 8, pine: 4, bush: 6 }, foot: { rock: 6, bush: 12, bamboo: 8 }, open: { tree: 0.8, bush: 1.2, rock: 0.5 }, pond: {},
    tufts: { colors: [[hex("#3f7348"), hex("#a0c068")]], density: 1 }, flowers: [hex("#fff4d6"), hex("#c9a2ee")],
  },
  /** The court before the bronze gate. */
  bronzeCourt: {
    ...hall({
      floor: hex("#5f7a72"), way: hex("#9c9a78"), brick: hex("#56706c"), coping: hex("#8fae9a"), frieze: hex("#284a48"), inlay: bronze,
    }),
    shadow: [0.42, 0.56, 0.58],
    water: ripples(hex("#8fe6d0"), hex("#1f6a6c"), hex("#eafff6")),
    dress: { stone: hex("#86a094"), leaf: [hex("#3a6a4c"), hex("#8fae6a")] },
    heights: {}, foot: { ding: 0.8, jar: 2, stele: 1 }, open: {}, pond: { lotus: 3 },
    tufts: { colors: [[hex("#3f6a58"), hex("#8ac09a")]], density: 0.06 }, flowers: [], night: hex("#8aa4a4"),
  },
  /** The halls behind it, where the bronze is still hot. */
  bronzeDepth: {
    ...hall({
      floor: hex("#76604c"), way: hex("#b08a58"), brick: hex("#6a5446"), coping: hex("#bd935a"), frieze: hex("#3c2420"), inlay: hex("#ff9b45"),
    }),
    shadow: [0.56, 0.44, 0.44],
    water: ripples(hex("#ffc27a"), hex("#a8421c"), hex("#fff0c8")),
    dress: { stone: hex("#a08464"), leaf: [hex("#6a5a30"), hex("#b09a50")] },
    heights: {}, foot: { ding: 1, jar: 2, stele: 1 }, open: {}, pond: {},
    tufts: { colors: [[hex("#a85a24"), hex("#ffc07a")]], density: 0.08 }, flowers: [], night: hex("#a88c78"), lamp: [255, 160, 90],
  },
} satisfies Readonly<Record<string, Theme>>;
