import { SHOWN, SHOWN_FIELDS, type ShowRecord } from "../../src/game/scene/messages";
import { fightAttributes } from "../features/attributes";
import type { Player } from "../game/Player";

export type Looks = Partial<Record<keyof typeof SHOWN, number | string>>;

/** Features that change how a role looks, or to whom it belongs, add their part: clothes, weapon, guild, spouse ... */
export const looks: ((player: Player) => Looks)[] = [({ role }) => ({ weapon: 101, clothes: role.sex })];

/** What a role doesn't want to be seen of it, whatever it wears. */
export const hidden: ((player: Player) => Looks)[] = [];

export const looksOf = (player: Player): Looks =>
  Object.assign({}, ...[...looks, ...hidden].map((look) => look(player)));

/** How a player looks to everybody. */
export function showRecord(player: Player, own: Looks = {}): ShowRecord {
  const { role } = player;
  const record: (number | string)[] = new Array(SHOWN_FIELDS).fill(0);
  record[0] = role.id;
  record[1] = role.sex;
  const shown = { name: role.name, pgId: role.serverId, fight: fightAttributes(player).convertFight() };
  for (const [name, value] of Object.entries({ ...shown, ...looksOf(player), ...own })) {
    record[SHOWN[name as keyof typeof SHOWN]] = value;
  }
  return record as unknown as ShowRecord;
}
