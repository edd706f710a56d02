/** The drawing that stands behind each folder of "resources/effect/". */
export const effectFolders: Readonly<Record<string, string>> = {
  slash1: "slash1",
  slash2: "slash2",
  slash3: "slash3",
  hit: "hit",
  critical: "critical",
  warning: "warning",
  levelUp: "levelUp",
  heal: "heal",
  portal: "portal",
  dust: "dust",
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
