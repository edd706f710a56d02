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
