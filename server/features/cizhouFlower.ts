/*
 * Lets players send each other roses and ranks them by what they received in the current half of
 * the week. `deliver` writes both sides of a gift: the receiver's counts in `received`, which
 * belong to one half, and the `records` of both, which belong to the role. The sums feed two
 * rankings, one per half, and `typeNow` tells which of them counts. When a half ends, the best
 * helpers of the ranked receivers get letters and `paysPlaces` handles the places. The other
 * handlers read the same counts to show helpers, details and lists.
 */
import { festivalItems } from "../../content/festivals";
import * as messages from "../../src/modules/cizhouFlower/messages";
import { RankEmailCfg } from "../../src/modules/config/RankEmailCfg";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { eachPerson, people, personOf } from "../game/people";
import { Period, periodPart } from "../game/periods";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { World } from "../game/World";
import { looksOf } from "../scene/showRecord";
import { servers } from "../servers";
import { countOf, give, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { sendLetter } from "./mail";
import { paysPlaces } from "./paysPlaces";
import { rankings } from "./rankedBy";
import { tellsWithActivities } from "./schedule";
import { ALL_SERVERS, rankRow, standingsOf } from "./standings";
import { vipLevel } from "./vip";

const [FLOWERS, FIRST_HALF, SECOND_HALF, HELPERS] = [88010, 8611007, 8611008, 902250];
const { rose } = festivalItems;
/**
 * Days count from Monday as 0, so `WEEK` is at once the length of a week and the Monday on which
 * the second half ends.
 */
const [MONDAY, THURSDAY, WEEK] = [0, 3, 7];
const [LISTED, KEPT, LETTER] = [50, 30, 2];

/** Which half of its week a moment belongs to, and the days on which that half lies. */
function halfOf(time: number): readonly [begin: number, end: number, type: number] {
  const date = new Date(time);
  // `getDay` has Sunday as 0. The shift makes Monday 0 and Sunday 6: a Wednesday goes from 3 to 9
  // and then to 2.
  const weekday = (date.getDay() + 6) % WEEK;
  const isFirst = weekday < THURSDAY;
  // Built from calendar days instead of added milliseconds, so it hits local midnight even when
  // the clocks change. `Date` carries days before the first or after the last of a month over into
  // the neighbouring one.
  const dayAt = (day: number): number =>
    new Date(date.getFullYear(), date.getMonth(), date.getDate() - weekday + day).getTime();
  // A Wednesday gives Monday to Thursday, a Sunday gives Thursday to the next Monday. Each end is
  // the begin of the following half.
  return isFirst ? [dayAt(MONDAY), dayAt(THURSDAY), FIRST_HALF] : [dayAt(THURSDAY), dayAt(WEEK), SECOND_HALF];
}
const halves = new Period("flowers", (time) => {
  const [begin, end] = halfOf(time);
  return [begin, end];
});
/**
 * Goes by the begin of the period, so the type changes together with the counts and not apart from
 * them.
 */
const typeNow = (): number => halfOf(halves.begin)[2];

/** The places of the sample people, by their ids: in each half they receive some from each other, on no server alike. */
const places = new Map<number, number>();
eachPerson(({ id }, place) => void places.set(id, place));

function fromSamplePeople(id: number): Record<number, number> {
  const place = places.get(id);
  // Whoever isn't a sample person has no place here and starts the half with nothing.
  if (place === undefined) return {};
  // The four givers are those on the next places, in a ring of 30: place 28 receives from 29, 0, 1
  // and 2. This relies on the ids of a group following one another in the order of places.
  const others = Array.from({ length: 4 }, (_, i) => id - place + ((place + i + 1) % 30));
  return Object.fromEntries(
    others.flatMap((other, i) => {
      // Later places and later givers bring less. Place 0 with an id divisible by 37 gets 260,
      // 173, 130 and 104; from place 13 on nothing is left, and such entries are dropped.
      const flowers = Math.floor((520 - 40 * place - (id % 37)) / (i + 2));
      return flowers > 0 ? [[other, flowers]] : [];
    }),
  );
}

/** What a player has received in this half of the week, by who has given it. */
const received = periodPart("flowers", halves, ({ id }) => ({ from: fromSamplePeople(id) }));
const sums = (player: Player): number => Object.values(received(player).from).reduce((all, one) => all + one, 0);

/** The newest first. */
const records = rolePart("flowerRecords", () => ({ sent: [] as messages.Gift[], received: [] as messages.Gift[] }));

// Both types stay registered, but the one whose half isn't running counts 0 for everybody.
for (const type of [FIRST_HALF, SECOND_HALF]) {
  rankings.set(type, (player) => (typeNow() === type ? sums(player) : 0));
}

interface TopHelper {
  readonly person: Player;
  readonly flowers: number;
  readonly place: number;
}

/**
 * Sorts the givers by flowers, the most generous first. The place is fixed before unknown givers
 * are dropped, so it can leave a gap: if the second can't be found, the next one is still third.
 */
function helpersOf(receiver: Player): readonly TopHelper[] {
  return Object.entries(received(receiver).from)
    .sort(([, a], [, b]) => b - a)
    .flatMap(([id, flowers], i) => {
      const person = personOf(Number(id));
      return person ? [{ person, flowers, place: i + 1 }] : [];
    });
}

// The best helper of each of the first places is thanked, too. He hears of it before the places are paid and forgotten.
halves.onEnd(({ begin }) => {
  // The type comes from the begin of the half that ended, since the current one may already be the
  // next.
  for (const { person, place } of standingsOf(halfOf(begin)[2], ALL_SERVERS)) {
    const [best] = helpersOf(person);
    const rewards = RankEmailCfg.instance.getRankItem(HELPERS, place);
    // Letters go just to people whose role is in the store. A receiver without flowers has no best
    // helper, and nothing is sent.
    const isPlayer = best && World.instance.store.roles.includes(best.person.role);
    if (isPlayer && rewards.length > 0) sendLetter(best.person, LETTER, [place, "助力"], rewards);
  }
});
paysPlaces({ rankType: (begin) => halfOf(begin)[2], period: halves, together: [ALL_SERVERS] });

function tell(player: Player): void {
  const type = typeNow();
  const rows = standingsOf(type, ALL_SERVERS)
    .slice(0, LISTED)
    .map((standing) => {
      // `rankRow` gives the frame before the icon, while the message wants the icon first.
      const [id, occ, name, vip, place, flowers, svip, frame, icon] = rankRow(type, standing);
      return [id, occ, name, vip, place, flowers, svip, icon, frame] as const;
    });
  player.send(messages.receivers, [rows, sums(player), type, halves.end]);
}
tellsWithActivities(FLOWERS, tell);
answer(messages.askReceivers, (player) => isFunctionOpen(player, FLOWERS) && tell(player));

/**
 * Books a gift without checks or payment. `send` does both beforehand, and the sample gifts at the
 * end go without.
 */
function deliver(from: Player, to: Player, count: number): void {
  const part = received(to).from;
  part[from.id] = (part[from.id] ?? 0) + count;
  const [sender, receiver] = [records(from), records(to)];
  // The newest entry goes in front, and what lies beyond 30 falls off the end.
  sender.sent = [[to.role.name, count] as const, ...sender.sent].slice(0, KEPT);
  receiver.received = [[from.role.name, count] as const, ...receiver.received].slice(0, KEPT);
}

function send(player: Player, id: number, count: number): number {
  const target = personOf(id);
  if (!target || id === player.id || count < 1 || !isFunctionOpen(player, FLOWERS)) return REFUSED;
  // The roses must be gone before `deliver` counts them, or a failed payment would still raise the
  // receiver's place.
  if (countOf(player, rose) < count || !spend(player, [[rose, count]])) return TOO_FEW;
  deliver(player, target, count);
  World.instance.store.changed();
  // The gift counts for an absent receiver as well; just the messages need a session.
  if (target.session) {
    target.send(messages.flowersCame, null);
    tell(target);
  }
  tell(player);
  return 0;
}
answer(messages.sendFlowers, (player, [id, count]) => player.send(messages.flowersSent, [send(player, id, count)]));

answer(messages.askServers, (player) => {
  // `open_time` is in seconds and the clock in milliseconds. Servers still to open are left out,
  // and the player's own one leads the list.
  const open = servers.filter(({ open_time }) => open_time * 1000 <= clock.now());
  const own = open.filter(({ server_id }) => server_id === player.role.serverId);
  const list = [...own, ...open.filter((server) => !own.includes(server))];
  player.send(messages.servers, [list.map(({ server_id, name }) => [server_id, name] as const)]);
});

const MOST_FOUND = 20;
answer(messages.search, (player, [serverId, name]) => {
  const roles = World.instance.store.roles.filter((role) => role.serverId === serverId);
  const all = [...roles.map((role) => World.instance.take(role)), ...people(serverId)];
  // An empty name would be part of every name, so it finds nobody. Stored roles stand before the
  // sample people and thus come first when the list is cut to 20.
  const found = all.filter(({ id, role }) => id !== player.id && name !== "" && role.name.includes(name));
  player.send(messages.found, [found.slice(0, MOST_FOUND).map(({ id, role }) => [id, role.name] as const)]);
});

answer(messages.askRecords, (player) => {
  const { sent, received: came } = records(player);
  player.send(messages.records, [sent, came]);
});

function cardOf({ person, flowers }: TopHelper) {
  const { headShot = 0, headIcon = 0 } = looksOf(person);
  const { id, role } = person;
  return [[id, role.name, role.sex, vipLevel(person), 0, Number(headIcon), Number(headShot)], flowers] as const;
}

answer(messages.askDetails, (player, [ids]) => {
  const details = ids.flatMap((id) => {
    const receiver = personOf(id);
    if (!receiver) return [];
    const helpers = helpersOf(receiver);
    // Just the two best helpers get a card, but the length sent with them counts every helper
    // found. Ids that belong to nobody are skipped, so the reply can be shorter than the question.
    const [first = null, second = null] = helpers.slice(0, 2).map(cardOf);
    return [[id, first, second, helpers.length] as const];
  });
  player.send(messages.details, [details]);
});

answer(messages.askHelpers, (player, [id]) => {
  const receiver = personOf(id);
  const helpers = receiver ? helpersOf(receiver) : [];
  // Looked for in the whole list, so a helper on place 70 learns his place although the rows stop
  // at 50. Whoever gave nothing gets 0 and 0.
  const own = helpers.find(({ person }) => person.id === player.id);
  const rows = helpers.slice(0, LISTED).map(({ person, flowers, place }) => {
    return [person.id, person.role.name, flowers, place] as const;
  });
  player.send(messages.helpers, [rows, own?.place ?? 0, own?.flowers ?? 0]);
});

veteran((player) => {
  give(player, [[rose, 66]], 0);
  if (player.role.account === BACHELOR) return;
  // Five people give 99, 84, 69, 54 and 39 flowers, and the first two of them get 10 and 11 back.
  for (const [i, person] of people(player.role.serverId).slice(3, 8).entries()) {
    deliver(person, player, 99 - 15 * i);
    if (i < 2) deliver(player, person, 10 + i);
  }
});
