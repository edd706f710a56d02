/*
 * For each category the hall shows one top player and what has been sent to him, and players may
 * send more. Only the sent records are kept, by role and for the day; topOf() puts the rest
 * together anew at each request. A request to send goes through act(), which checks, takes the
 * cost and adds the record, and on success the hall is told again before the code is answered.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import {
  Action,
  type ActionRecord,
  askHall,
  hall,
  sendToHall,
  sentToHall,
  type TopPlayer,
} from "../../src/modules/rankingList/hallMessages";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { dayPart } from "../game/periods";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { give, spend } from "./bag";
import { firstOfYesterday } from "./climbTops";

const TOO_OFTEN = 44303;
const DAILY_MESSAGES = 29201;
const MESSAGES = 240001;
const SILENT = 0;
const DAY = 86_400_000;
const CATEGORIES = [1, 2, 3, 4];
const CLIMB = 1;

type Sent = readonly [category: number, record: ActionRecord];

/** What the role has sent today. */
const sent = dayPart("hallOfFame", () => ({ all: [] as Sent[] }));

/**
 * Who came first to the top of the climb has earned his place. Else another of the sample people has been the first of
 * yesterday each day, and what they did is made up: nobody counts their kills and their spending.
 */
function topOf(serverId: number, category: number): TopPlayer | null {
  const all = people(serverId);
  // Everything below is reckoned from local midnight, so the same top and value come out all day
  // long.
  const midnight = new Date(clock.now()).setHours(0, 0, 0, 0);
  const day = Math.floor(midnight / DAY);
  // On day 20000, category 2 gives 140022 % 12 = 6, the seventh person. With nobody on the server
  // the index is NaN and the answer is null.
  const top = all[(day * 7 + category * 11) % Math.min(12, all.length)];
  if (!top) return null;
  // A number from 0 to 999 that depends on day and category alone: day 20000 and category 2 give
  // 838, and so a value of 20000 + 838 * 90 = 95420.
  const chance = ((day + category) * 7919) % 1000;
  // The place in the list is the category, so the first entry only fills place 0. Category 1 holds
  // a moment: noon of yesterday plus at most about five and a half hours.
  const values = [
    0,
    midnight - DAY / 2 + chance * 20_000,
    20_000 + chance * 90,
    3000 + chance * 7,
    50_000 + chance * 120,
  ];
  const climbed = category === CLIMB ? firstOfYesterday(serverId) : undefined;
  const [topId, value] = climbed ?? [top.id, values[category] ?? 0];
  // The guests come from behind the first twelve, among whom the made-up top is chosen, so he
  // never sends to himself.
  const guests = all
    .slice(12, 16)
    .map(
      ({ role }, i): ActionRecord => [
        null,
        role.name,
        i,
        null,
        [Action.message, Action.like, Action.message, Action.stone][i] ?? 1,
        i === 2 ? 1 : 0,
      ],
    );
  // Every role of the server in the store is gone through, not just the one who asks, so players
  // see each other's records.
  const own = World.instance.store.roles
    .filter((role) => role.serverId === serverId)
    .flatMap((role) => sent({ role }).all)
    .flatMap(([of, record]) => (of === category ? [record] : []));
  const records = [...guests, ...own];
  const worth = (...kinds: readonly number[]): number =>
    records.reduce((sum, [, , , , kind]) => sum + (kinds.includes(kind) ? (rowOf(kind)?.addVale ?? 0) : 0), 0);
  return [category, topId, value, worth(Action.message, Action.like), worth(Action.stone), records];
}

const rowOf = (kind: number) => DataCfg.getCfgById("hall_shame_message", kind);

/**
 * Messages to all categories count together against the daily limit.
 */
const messagesToday = (player: Player): number =>
  sent(player).all.filter(([, [, , , , kind]]) => kind === Action.message).length;

const tell = (player: Player, category: number): void =>
  player.send(hall, [messagesToday(player), topOf(player.role.serverId, category)]);

answer(askHall, (player, [category]) => {
  if (CATEGORIES.includes(category)) tell(player, category);
});

answer(sendToHall, (player, [index, category, kind, anonymous]) => {
  const code = act(player, index, category, kind, anonymous);
  if (code === 0) tell(player, category);
  player.send(sentToHall, [code]);
});

function act(player: Player, index: number, category: number, kind: number, anonymous: number): number {
  const row = rowOf(kind);
  const isMessage = kind === Action.message;
  // The text is looked up only to prove that the index exists; the record carries the index
  // itself.
  const text = BlendCfg.instance.getStringParam(MESSAGES)?.[index];
  if (!row || !CATEGORIES.includes(category) || (isMessage && !text)) return REFUSED;
  // Without the parameter the limit is 0, and every message is answered with TOO_OFTEN.
  const [most = 0] = BlendCfg.instance.getIntParam(DAILY_MESSAGES) ?? [];
  if (isMessage && messagesToday(player) >= most) return TOO_OFTEN;
  // Payment comes after all other checks and before the record, so a refused request costs nothing
  // and an unpaid one leaves no trace.
  if (row.cost.length > 0 && !spend(player, row.cost)) return TOO_FEW;
  const record: ActionRecord = [null, player.role.name, isMessage ? index : 0, null, kind, anonymous > 0 ? 1 : 0];
  sent(player).all.push([category, record]);
  return 0;
}

veteran((player) => {
  const costs = DataCfg.rows("hall_shame_message").flatMap(({ cost }) => cost);
  give(
    player,
    costs.map(([id]) => [id, 6] as const),
    SILENT,
  );
});
