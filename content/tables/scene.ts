import { cell, ints, lists, num, table, text } from "../table";

/** [npc id, [column, row], 1 when only the client knows it] */
type Standing = readonly [npcId: number, cell: readonly [number, number], clientOnly: 0 | 1];

/** The maps of the game. */
const t = table(
  "scene",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    /** Which drawn map it is. */
    res: num(2),
    music: text(3),
    /** Where players come in: [column, row]. */
    starts: lists(4),
    /** Steps that the way search may take: [from column, row, to column, row]. */
    links: lists(5),
    npcs: cell<readonly Standing[]>([])(6),
    /** 0 the open field, 1 a gate. */
    type: num(7),
    /** ms; 0 shows no question. */
    reviveMs: num(8),
    /** Functions that keep their entry in the folded corner of the main screen. */
    entries: ints(24),
    nextFloor: lists(25),
    isProtected: num(27),
    canCallHelp: num(29),
    helpBroadcast: num(30),
    isInvincible: num(31),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene: typeof t;
  }
}
