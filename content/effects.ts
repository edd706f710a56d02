/** What an atlas offers beside its plain page: a packed one for phones, or one that desktop GPUs unpack themselves. */
export type PageForm = "packed" | "desktop";

export interface EffectFolder {
  /** The drawing that stands behind it. */
  readonly name: string;
  /** Turns with its role. */
  readonly hasDir?: boolean;
  readonly form?: PageForm;
}

/** The folders of "resources/effect/", or what the names of a folder's files begin with. */
export const effectFolders: Readonly<Record<string, EffectFolder>> = {
  slash1: { name: "slash1", hasDir: true },
  slash2: { name: "slash2", hasDir: true },
  slash3: { name: "slash3", hasDir: true },
  hit: { name: "hit" },
  critical: { name: "critical" },
  warning: { name: "warning" },
  levelUp: { name: "levelUp", form: "desktop" },
  heal: { name: "heal" },
  portal: { name: "portal", form: "packed" },
  dust: { name: "dust" },
  "shooting_game/bullet/talisman/std/std_": { name: "talisman" },
  "shooting_game/bullet/arrow/std/std_": { name: "arrowLight" },
  "shooting_game/bullet/fire/std/std_": { name: "fireLight" },
  "shooting_game/wake": { name: "wake" },
  corpseHit: { name: "corpseHit" },
  corpseFall: { name: "corpseFall" },
};

/** Effects without directions: the glow below what lies on the ground, by its quality. */
export const effectAtlases: Readonly<Record<string, string>> = {
  "dropblue/DropBlue": "drop_blue",
  "droppurple/DropPurple": "drop_purple",
  "droporange/DropOrange": "drop_orange",
  "dropred/DropRed": "drop_red",
  "dropgolden/DropGolden": "drop_white",
  "dropgreen/DropGreen": "drop_green",
};
