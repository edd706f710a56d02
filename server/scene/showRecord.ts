import { SHOWN, SHOWN_FIELDS, type ShowRecord } from "../../src/game/scene/messages";
import { fightAttributes } from "../features/attributes";
import type { Player } from "../game/Player";

/** Features that change how a role looks add their part: clothes, weapon, mount ... */
export const looks: ((player: Player) => Partial<Record<keyof typeof SHOWN, number | string>>)[] = [
  () => ({ weapon: 101 }),
];

/** How a player looks to everybody. */
export function showRecord(player: Player): ShowRecord {
  const { role } = player;
  const record: (number | string)[] = new Array(SHOWN_FIELDS).fill(0);
  record[0] = role.id;
  record[1] = role.sex;
  const shown = {
    name: role.name,
    pgId: role.serverId,
    fight: fightAttributes(player).convertFight(),
    clothes: role.sex,
  };
  for (const part of [shown, ...looks.map((look) => look(player))]) {
    for (const [name, value] of Object.entries(part)) record[SHOWN[name as keyof typeof SHOWN]] = value;
  }
  return record as unknown as ShowRecord;
}
