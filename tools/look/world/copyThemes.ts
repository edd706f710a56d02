import { grassland, hall, masonry, meadow, ripples, rockFace, yard } from "./grounds.js";
import { hex, snow } from "./palette.js";
import type { Theme } from "./themes.js";

/** Where copies are fought: each has a ground and a light of its own. */
export const copyThemes = {
  /** Halls of the great tower, higher than the moon. */
  skyTower: {
    ...hall({
      floor: hex("#7f8fae"), way: hex("#dcd3bd"), brick: hex("#8b86a6"), coping: hex("#e6d3a0"), frieze: hex("#2e4f6b"), inlay: hex("#f0c252"),
    }),
    top: meadow([hex("#8f8fc4"), hex("#bcb6de"), hex("#efe2f0")]),
    shadow: [0.5, 0.5, 0.72],
    water: ripples(hex("#f4e6f2"), hex("#a9a2d2"), hex("#ffffff")),
    dress: { stone: hex("#b7b4c6"), leaf: [hex("#7a5a8c"), hex("#f0b6cc")] },
    heights: {}, foot: { lionStatue: 0.8, stele: 1 }, open: { ding: 0.15 }, pond: {},
    tufts: { colors: [[hex("#8a8ab8"), hex("#e0d8ee")]], density: 0.05 }, flowers: [], night: hex("#b0a8d6"),
  },
  /** Halls of the rune tower: what is written in the stones shines. */
  runeHall: {
    ...hall({
      floor: hex("#4a4468"), way: hex("#6f64a0"), brick: hex("#453f62"), coping: hex("#8d80c4"), frieze: hex("#1d1838"), inlay: hex("#c69bff"),
    }),
    shadow: [0.42, 0.38, 0.66],
    water: ripples(hex("#c8a0ff"), hex("#3a1c7c"), hex("#f4e6ff")),
    dress: { stone: hex("#7c74a2"), leaf: [hex("#4a3a7c"), hex("#a890e0")] },
    heights: {}, foot: { stele: 5, rock: 1 }, open: { stele: 0.5, brokenPillar: 0.3 }, pond: {},
    tufts: { colors: [[hex("#5a3cae"), hex("#d6b4ff")]], density: 0.12 }, flowers: [hex("#dcbcff")], night: hex("#a094dc"), lamp: [176, 110, 255],
  },
  /** Five altars in a lake of stars, where the elements keep their tokens. */
  fiveAltars: {
    ...hall({
      floor: hex("#5f7480"), way: hex("#c2b48a"), brick: hex("#5a6a7c"), coping: hex("#d2bc82"), frieze: hex("#24424c"), inlay: hex("#7ee0c4"),
    }),
    shadow: [0.46, 0.52, 0.68],
    water: ripples(hex("#9fe8f0"), hex("#2a4c8c"), hex("#f0fcff")),
    dress: { stone: hex("#a2aeb0"), leaf: [hex("#2f7a68"), hex("#a2dcae")] },
    heights: {}, foot: { stele: 1.5, rock: 1 }, open: { stoneLantern: 0.1 }, pond: { lotus: 6 },
    tufts: { colors: [[hex("#3f7a78"), hex("#9ee4cc")]], density: 0.08 }, flowers: [hex("#c6fff0")], night: hex("#98a8d8"), lamp: [120, 226, 200],
  },
  /** A yard where companions try each other, among bamboo. */
  duelYard: {
    wall: 74, wild: 0, shadow: [0.5, 0.62, 0.66],
    ground: yard([hex("#b9a878"), hex("#d2c08c"), hex("#e6d8a8")], masonry(hex("#a8a294"), 58, 42)),
    cliff: rockFace(hex("#a3ab94"), hex("#56665a"), hex("#6f9a58")),
    top: meadow([hex("#2f6a44"), hex("#4a8a50"), hex("#7ab060")]),
    water: ripples(hex("#a0dcc0"), hex("#2f7a70"), hex("#f0fff4")),
    dress: { stone: hex("#a6a596"), leaf: [hex("#1f6440"), hex("#8fcf6a")] },
    heights: { bamboo: 16, bush: 4 }, foot: { bamboo: 14, rock: 2 }, open: {}, pond: { lotus: 10 },
    tufts: { colors: [[hex("#8a8a50"), hex("#cfd08a")]], density: 0.1 }, flowers: [],
  },
  /** A grove of red fruit, pink with blossoms. */
  fruitGrove: {
    wall: 74, wild: 1, shadow: [0.6, 0.58, 0.76],
    ground: grassland([hex("#5f9a50"), hex("#8fbf5c"), hex("#c2d878")], [hex("#e0b890"), hex("#c98f78")]),
    cliff: rockFace(hex("#cdb0a0"), hex("#85625f"), hex("#8fbf5c")),
    top: meadow([hex("#4f8f4a"), hex("#78ae54"), hex("#a8cc68")]),
    water: ripples(hex("#a8e6dc"), hex("#4f9ab0"), hex("#fff0f6")),
    dress: { stone: hex("#c4aca0"), leaf: [hex("#b84a68"), hex("#ffc4d0")], cap: { color: hex("#8fbf5c"), cover: 0.4 } },
    heights: { tree: 8, bush: 3 }, foot: { tree: 6, bush: 10, rock: 3 }, open: { tree: 0.9, bush: 0.4 }, pond: { lotus: 12 },
    tufts: { colors: [[hex("#5a9448"), hex("#c8e07c")], [hex("#a85a6c"), hex("#ffc8d4")]], density: 1 }, flowers: [hex("#ffd0dc"), hex("#ff8aa0"), hex("#fff4d6")],
  },
  /** Wide dry grass under an evening sun, with room to run. */
  steppe: {
    wall: 70, wild: 1, shadow: [0.6, 0.52, 0.6],
    ground: grassland([hex("#a8863c"), hex("#cfa84c"), hex("#eccb70")], [hex("#c08c58"), hex("#a87448")]),
    cliff: rockFace(hex("#d8a070"), hex("#845040"), hex("#c29a48")),
    top: meadow([hex("#98783a"), hex("#bf9a48"), hex("#e0c068")]),
    water: ripples(hex("#9fd6c8"), hex("#3f8a98"), hex("#fff6d8")),
    dress: { stone: hex("#c09a74"), leaf: [hex("#8a7030"), hex("#e6c058")] },
    heights: { bush: 2, rock: 2 }, foot: { rock: 6, bush: 4 }, open: { bush: 0.25, rock: 0.2 }, pond: {},
    tufts: { colors: [[hex("#9a7a30"), hex("#f4d884")], [hex("#a8843a"), hex("#ffe8a0")]], density: 1.6 }, flowers: [hex("#ff9a5c"), hex("#fff0b8")],
  },
  /** A smithy of old kings: its last furnace still runs. */
  forge: {
    ...hall({
      floor: hex("#5c5450"), way: hex("#7c6a5c"), brick: hex("#574a48"), coping: hex("#96704c"), frieze: hex("#2c2022"), inlay: hex("#ff9a3c"),
    }),
    shadow: [0.44, 0.36, 0.42],
    water: ripples(hex("#ffd25a"), hex("#e8500f"), hex("#fff8c0")),
    dress: { stone: hex("#857468"), leaf: [hex("#4a3428"), hex("#a87048")] },
    heights: {}, foot: { ding: 3, jar: 2 }, open: { ding: 0.4 }, pond: {},
    tufts: { colors: [[hex("#7a3410"), hex("#ffb45c")]], density: 0.12 }, flowers: [], night: hex("#a88478"), lamp: [255, 120, 36],
  },
  /** Cliffs in the wind, where the trees are gold. */
  windCliff: {
    wall: 116, wild: 1, shadow: [0.52, 0.54, 0.72],
    ground: grassland([hex("#7c8a68"), hex("#a3a878"), hex("#ccc48c")], [hex("#b4a48c"), hex("#908474")]),
    cliff: rockFace(hex("#b8b4c0"), hex("#5c5a74"), hex("#c89a4c")),
    top: meadow([hex("#707c60"), hex("#94986c"), hex("#bcb47c")]),
    water: ripples(hex("#f2f6fa"), hex("#a4bcd8"), snow),
    dress: { stone: hex("#a4a0ac"), leaf: [hex("#b06a1c"), hex("#ffd060")] },
    heights: { tree: 7, pine: 1, rock: 2 }, foot: { crag: 9, rock: 6, tree: 2 }, open: { rock: 0.6, tree: 0.2 }, pond: {},
    tufts: { colors: [[hex("#8c7c48"), hex("#e8cc80")]], density: 0.6 }, flowers: [hex("#ffc04c"), hex("#ff8a3c")],
  },
  /** A hollow full of eyes that open in the dark. */
  eyeHollow: {
    wall: 96, wild: 1, shadow: [0.34, 0.4, 0.56],
    ground: grassland([hex("#26384c"), hex("#32505c"), hex("#487468")], [hex("#5a6c74"), hex("#3c4c5c")]),
    cliff: rockFace(hex("#5c7484"), hex("#1c2438"), hex("#3cae8c")),
    top: meadow([hex("#182434"), hex("#243c48"), hex("#34585c")]),
    water: ripples(hex("#8affd0"), hex("#0f6a6c"), hex("#eafff4")),
    dress: { stone: hex("#64788a"), leaf: [hex("#1c4c54"), hex("#5ce0b0")] },
    heights: { rock: 4, crag: 1 }, foot: { crag: 5, rock: 9, jar: 3 }, open: { rock: 0.5, jar: 0.4 }, pond: {},
    tufts: { colors: [[hex("#1c6c64"), hex("#a0ffd8")]], density: 0.3 }, flowers: [hex("#c8fff0"), hex("#ffe06c")], night: hex("#7c94b8"), lamp: [120, 255, 200],
  },
  /** A mirror of ice on a mountain, under the coldest stars. */
  iceMirror: {
    ...hall({
      floor: hex("#9cb8d0"), way: hex("#d8ecf6"), brick: hex("#88a4c0"), coping: hex("#f0f8ff"), frieze: hex("#3c6490"), inlay: hex("#ffffff"),
    }),
    top: meadow([hex("#b4c8e0"), hex("#d8e6f4"), snow]),
    shadow: [0.52, 0.62, 0.86],
    water: ripples(hex("#c8f0ff"), hex("#4c8cc0"), snow),
    dress: { stone: hex("#b4c4d4"), leaf: [hex("#4c7c9c"), hex("#c0e4f0")], cap: { color: snow, cover: 1 }, frost: snow },
    heights: {}, foot: { crag: 1.5, rock: 2 }, open: {}, pond: {},
    tufts: { colors: [[hex("#9cc0dc"), hex("#f4fcff")]], density: 0.15 }, flowers: [], night: hex("#98aee0"), lamp: [150, 210, 255],
  },
  /** Red earth with the signs of tribes that are gone. */
  totemGround: {
    wall: 88, wild: 1, shadow: [0.5, 0.44, 0.5],
    ground: grassland([hex("#5c5c34"), hex("#7c7040"), hex("#a08a50")], [hex("#b4603c"), hex("#8c4430")]),
    cliff: rockFace(hex("#c07850"), hex("#5c3030"), hex("#5c7c40")),
    top: meadow([hex("#4c5430"), hex("#68703c"), hex("#8c8c4c")]),
    water: ripples(hex("#7cc8b0"), hex("#2c6c6c"), hex("#f0ffe8")),
    dress: { stone: hex("#a8684c"), leaf: [hex("#3c5c24"), hex("#a0b44c")] },
    heights: { tree: 4, rock: 2 }, foot: { stele: 3, rock: 7, bush: 6 }, open: { stele: 0.6, brokenPillar: 0.4, bush: 0.3 }, pond: { lotus: 3 },
    tufts: { colors: [[hex("#4c5c24"), hex("#b4b454")], [hex("#8c3c20"), hex("#f07c40")]], density: 0.6 }, flowers: [hex("#ff6c3c"), hex("#ffd05c")], night: hex("#dca890"),
  },
  /** Ten demons were sealed under this altar. */
  demonAltar: {
    ...hall({
      floor: hex("#5c4464"), way: hex("#8c4c70"), brick: hex("#4c3454"), coping: hex("#7c4468"), frieze: hex("#140c1c"), inlay: hex("#ff3c6c"),
    }),
    shadow: [0.38, 0.28, 0.48],
    water: ripples(hex("#ff5c7c"), hex("#5c0c3c"), hex("#ffd0d8")),
    dress: { stone: hex("#6c5070"), leaf: [hex("#3c143c"), hex("#a83c7c")] },
    heights: {}, foot: { brokenPillar: 2, stele: 2, rock: 2 }, open: { brokenPillar: 0.3 }, pond: {},
    tufts: { colors: [[hex("#5c103c"), hex("#ff5c8c")]], density: 0.12 }, flowers: [], night: hex("#bc94c4"), lamp: [255, 50, 110],
  },
  /** Rooms full of warm jade. */
  jadeHall: {
    ...hall({
      floor: hex("#7cae98"), way: hex("#d4e8d0"), brick: hex("#6c9c88"), coping: hex("#d8ecd8"), frieze: hex("#245c50"), inlay: hex("#b8ffdc"),
    }),
    shadow: [0.5, 0.66, 0.68],
    water: ripples(hex("#d0ffe4"), hex("#3ca084"), hex("#ffffff")),
    dress: { stone: hex("#a4c8b4"), leaf: [hex("#2c7c5c"), hex("#a4ecc0")] },
    heights: {}, foot: { jar: 2, rock: 2 }, open: {}, pond: { lotus: 14 },
    tufts: { colors: [[hex("#4ca080"), hex("#d8ffe8")]], density: 0.15 }, flowers: [hex("#f0fff4")], night: hex("#b4ccc0"), lamp: [190, 255, 190],
  },
} satisfies Record<string, Theme>;
