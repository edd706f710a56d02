import { dayNumber } from "../../src/modules/player/dayNumber";
import { BY_POINTS_FROM, BY_POWER_FROM, sprintPages } from "../../src/modules/sprint_rank/types";
import type { Player } from "../game/Player";
import { Period } from "../game/periods";
import { type ServerRecord, servers } from "../servers";
import { paysPlaces } from "./paysPlaces";

const DAYS_EACH = 2;
/** Nine lines of growth take turns when it goes by points. */
const LINES = 9;

const dayOf = ({ open_time }: ServerRecord, time: number): number => dayNumber(open_time * 1000, time);
const startOf = ({ open_time }: ServerRecord, day: number): number => {
  const date = new Date(open_time * 1000);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + day - 1).getTime();
};

/** What a server ranks at a moment; type 0 before it opens. */
export interface Turn {
  readonly byPower: boolean;
  readonly type: number;
}

function turnAt(server: ServerRecord, time: number): Turn {
  const past = Math.floor((dayOf(server, time) - 1) / DAYS_EACH);
  if (past < 0) return { byPower: true, type: 0 };
  const byPower = past < sprintPages.length;
  return { byPower, type: byPower ? past + 1 : ((past - sprintPages.length) % LINES) + 1 };
}

/** Each server ranks one line of growth for two days: first by power, each once, then by points, again and again. */
const periods = new Map(
  servers.map((server) => {
    const period = new Period(`turns ${server.server_id}`, (time) => {
      const first = Math.floor((dayOf(server, time) - 1) / DAYS_EACH) * DAYS_EACH + 1;
      return first < 1 ? [0, startOf(server, 1)] : [startOf(server, first), startOf(server, first + DAYS_EACH)];
    });
    return [server.server_id, { server, period }] as const;
  }),
);

export const turnPeriods = [...periods].map(([id, { period }]) => [id, period] as const);

/** Hears of the turns that end, while the ranking still stands. */
export function onTurnEnd(run: (serverId: number, turn: Turn, end: number) => void): void {
  for (const [id, { server, period }] of periods) {
    period.onEnd(({ begin, end }) => run(id, turnAt(server, begin), end));
  }
}

/** The turn that runs on a server, and when it ends. */
export function turnOf({ role: { serverId } }: Pick<Player, "role">): Turn & { readonly end: number } {
  const known = periods.get(serverId);
  if (!known) return { byPower: true, type: 0, end: 0 };
  return { ...turnAt(known.server, known.period.begin), end: known.period.end };
}

/** Which line of growth a player's server ranked at that time, also when that turn is over. */
export function lineAt({ role: { serverId } }: Pick<Player, "role">, time: number): number {
  const known = periods.get(serverId);
  return known ? turnAt(known.server, time).type : 0;
}

/** The number of a turn's ranking among those of the server. */
export const rankTypeOf = ({ byPower, type }: Turn): number => (byPower ? BY_POWER_FROM : BY_POINTS_FROM) + type;

for (const [id, { server, period }] of periods) {
  paysPlaces({ rankType: (begin) => rankTypeOf(turnAt(server, begin)), period, together: [[id]] });
}
