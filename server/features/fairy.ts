/*
 * Lets a player send one escort at a time, claim its reward after arrival, and help with escorts
 * of others on his server. Sending stores the escort in the role's part and sets a timer that
 * tells him of its arrival; claiming empties the place for the next one. Helping takes two steps:
 * a request that passes refusalOf leaves an entry in meetings and moves the player to the road,
 * and the copy there takes that entry over, lets him fight the owner and pays on victory. The
 * daily counts live in a part of their own.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { FairyCfg } from "../../src/modules/config/FairyCfg";
import * as messages from "../../src/modules/fairy/messages";
import { ASSISTS_A_DAY, ASSISTS_EACH, percentageOf, ROAD, rewardsOf, SENT_A_DAY } from "../../src/modules/fairy/rules";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people, personOf } from "../game/people";
import { dayPart } from "../game/periods";
import { NO_BOUND_INGOTS, NO_ROOM, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { World } from "../game/World";
import { give, hasRoom } from "./bag";
import { copy, type Run } from "./copies";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { guildOf } from "./guilds";
import { pay } from "./purse";
import { go } from "./scene";

const { SendState } = messages;
const FUNCTION = 901800;
const ROAD_TYPE = 183;
const FIGHT_MS = 90_000;
/**
 * Included in the range, so luck takes one of six values, 0 to 5.
 */
const MOST_LUCK = 5;
const KINDS = 3;
const LOG_KEPT = 20;
/** There is somebody on the road at any time, but not all of them. */
const SAMPLES = 10;
const MINUTE = 60_000;
const GONE = 43241;
const SAME_GUILD = 43242;

interface Escort {
  readonly id: number;
  readonly kind: number;
  readonly luck: number;
  readonly end: number;
  assisted: number;
}

const kept = rolePart("escorts", () => ({
  next: 1,
  own: null as Escort | null,
  log: [] as messages.EscortLog[],
}));
const today = dayPart("escortsDay", () => ({ sent: 0, assisted: 0 }));
/**
 * A missing row counts as 0, and a limit of 0 refuses every attempt.
 */
const parameter = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;
const awardOf = (kind: number) => FairyCfg.instance.getCfgById(kind)?.award ?? [];

/** One escort after the other, each at its own time; what was done to one is forgotten with it. */
function sampleEscort(person: Player, place: number): Escort {
  const part = kept(person);
  const now = clock.now();
  if (!part.own || part.own.end <= now) {
    // The place shifts the kind and the running number changes it from one escort to the next:
    // place 4 with next at 1 gives 1 + 5 % 3 = 3.
    const kind = 1 + ((place + part.next) % KINDS);
    const ms = FairyCfg.instance.getCfgById(kind)?.ms ?? 0;
    // Between a tenth and the whole of the kind's time, so that sample escorts don't all arrive
    // together. Place 4 gets 5 tenths.
    const left = (ms * (1 + (place % SAMPLES))) / SAMPLES;
    part.own = { id: idOf(person, part.next++), kind, luck: place % (MOST_LUCK + 1), end: now + left, assisted: 0 };
  }
  return part.own;
}

/** Unique among all that are under way. */
const idOf = (owner: Player, count: number): number => owner.id * 100 + (count % 100);
const isSample = ({ role }: Player): boolean => role.account === "";

function escortOf(owner: Player): Escort | null {
  const place = isSample(owner) ? people(owner.role.serverId).indexOf(owner) : -1;
  // Sample people beyond the first SAMPLES have no escort, which matches the slice in others.
  if (place >= SAMPLES) return null;
  return place >= 0 ? sampleEscort(owner, place) : kept(owner).own;
}

const rowOf = (owner: Player, { kind, id, luck, end, assisted }: Escort): messages.Escort => [
  kind,
  id,
  luck,
  end,
  owner.role.name,
  assisted,
  owner.id,
  guildOf(owner)?.id ?? "",
];

/** Everybody on the player's server who could have one under way. */
function others(player: Player): Player[] {
  const { serverId } = player.role;
  // Goes through the stored roles, not just those online, since an escort travels on while its
  // owner is away.
  const real = World.instance.store.roles.filter((role) => role.serverId === serverId && role.id !== player.id);
  return [...real.map((role) => World.instance.take(role)), ...people(serverId).slice(0, SAMPLES)];
}

function tellOthers(player: Player): void {
  const rows = others(player).flatMap((owner) => {
    const escort = escortOf(owner);
    return escort && escort.end > clock.now() ? [rowOf(owner, escort)] : [];
  });
  // Field 3 of a row is the end, so the escorts with the longest way left come first.
  player.send(messages.escorts, [rows.sort((a, b) => b[3] - a[3])]);
}

function tellOwn(player: Player): void {
  const { own } = kept(player);
  // An escort whose end is exactly now has arrived; claimEscort and refusalOf draw the line at the
  // same moment.
  const state = !own ? SendState.none : own.end > clock.now() ? SendState.underWay : SendState.arrived;
  const { assisted, sent } = today(player);
  player.send(messages.ownEscort, [state, own && rowOf(player, own), assisted, sent]);
}

const tellLog = (player: Player): void => player.send(messages.escortLog, [kept(player).log]);

answer(messages.askEscorts, tellOthers);
answer(messages.askOwnEscort, tellOwn);
answer(messages.askEscortLog, tellLog);
keepsTold((player) => {
  if (!isFunctionOpen(player, FUNCTION)) return;
  tellOwn(player);
  tellWhenArrived(player);
});

function tellWhenArrived(player: Player): void {
  const { own } = kept(player);
  const left = (own?.end ?? 0) - clock.now();
  // Checked again when the timer fires: the escort may have been replaced, or the player may have
  // left. Comparing the object itself keeps an old timer from speaking for a newer escort.
  if (own && left > 0) clock.after(left, () => void (kept(player).own === own && player.session && tellOwn(player)));
}

// ---- sending one

answer(messages.sendEscort, (player, [kind]) => {
  player.send(messages.escortSent, [send(player, kind)]);
  tellOwn(player);
});

function send(player: Player, kind: number): number {
  const row = FairyCfg.instance.getCfgById(kind);
  const part = kept(player);
  if (!row || part.own || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  if (today(player).sent >= parameter(SENT_A_DAY)) return NOTHING_LEFT;
  // Payment comes after all other checks, so no refusal costs ingots. A kind without a price skips
  // it.
  if (row.price > 0 && !pay(player, [[BOUND_INGOT, row.price]])) return NO_BOUND_INGOTS;
  today(player).sent++;
  const luck = Math.floor(Math.random() * (MOST_LUCK + 1));
  part.own = { id: idOf(player, part.next++), kind, luck, end: clock.now() + row.ms, assisted: 0 };
  tellWhenArrived(player);
  return 0;
}

answer(messages.claimEscort, (player) => {
  const part = kept(player);
  const { own } = part;
  const rewards = own ? rewardsOf(awardOf(own.kind), percentageOf(own.luck), true) : [];
  // Without room the escort stays where it is and can be claimed later.
  const code = !own || own.end > clock.now() ? REFUSED : hasRoom(player, rewards) ? 0 : NO_ROOM;
  if (code === 0) {
    // Cleared together with the payment, so a second claim finds no escort and is refused.
    part.own = null;
    give(player, rewards, TOLD);
  }
  player.send(messages.escortClaimed, [code]);
  tellOwn(player);
});

// ---- helping with others: their owners want to see first who offers his help

/** Who is on his way to whom; the road is open to nobody else. */
const meetings = new Map<number, { readonly owner: Player; readonly escort: Escort }>();

function refusalOf(player: Player, owner: Player | undefined, escort: Escort | null): number {
  if (!isFunctionOpen(player, FUNCTION)) return REFUSED;
  if (!owner || !escort || escort.end <= clock.now()) return GONE;
  const guild = guildOf(player);
  // The first check matters: two players without a guild would otherwise compare as equal and be
  // refused.
  if (guild && guild === guildOf(owner)) return SAME_GUILD;
  const isUsedUp = today(player).assisted >= parameter(ASSISTS_A_DAY) || escort.assisted >= parameter(ASSISTS_EACH);
  return isUsedUp ? NOTHING_LEFT : 0;
}

answer(messages.assistEscort, (player, [id]) => {
  const owner = personOf(Math.floor(id / 100));
  // His own escort becomes null here, and refusalOf then answers GONE.
  const own = owner && owner !== player ? escortOf(owner) : null;
  // The owner may have sent another since the list was shown; comparing the whole id keeps help
  // from going to the wrong one.
  const escort = own?.id === id ? own : null;
  const code = refusalOf(player, owner, escort);
  player.send(messages.escortAssisted, [code]);
  if (code !== 0 || !owner || !escort) return;
  meetings.set(player.id, { owner, escort });
  go(player, { mapId: ROAD, level: 1, params: [], cell: { x: 0, y: 0 } });
});

/**
 * Keeps the meeting with its run until the victory. The weak key lets the entry go when the run
 * does.
 */
const met = new WeakMap<Run, { readonly owner: Player; readonly escort: Escort }>();

copy([ROAD_TYPE], {
  ms: FIGHT_MS,
  mayEnter: (player) => (meetings.has(player.id) ? 0 : REFUSED),
  waves(run) {
    const meeting = meetings.get(run.leader.id);
    // Used up on entry, so each accepted offer opens the road for one run only.
    meetings.delete(run.leader.id);
    if (!meeting) return [];
    met.set(run, meeting);
    // One wave with one opponent, the owner himself.
    return [[meeting.owner]];
  },
  won(player, run) {
    const { owner, escort } = met.get(run) ?? {};
    if (!owner || !escort) return { rewards: [] };
    const percentage = percentageOf(escort.luck);
    // The helper's share comes first, then the owner's. The latter is worked out just as
    // claimEscort does it, so the log shows what he gets on arrival.
    const [helper, left] = [false, true].map((isOwn) => rewardsOf(awardOf(escort.kind), percentage, isOwn));
    // Help is counted here and not when it is offered, so a lost fight uses up nothing. The count
    // goes to the escort that was met, even if its owner has sent a new one since.
    escort.assisted++;
    today(player).assisted++;
    note(player, [clock.now(), true, owner.role.name, escort.kind, helper ?? [], left ?? []]);
    if (!isSample(owner)) note(owner, [clock.now(), false, player.role.name, escort.kind, helper ?? [], left ?? []]);
    tellOwn(player);
    return { rewards: helper ?? [] };
  },
});

function note(player: Player, entry: messages.EscortLog): void {
  const part = kept(player);
  // Newest first, and the oldest drop out beyond LOG_KEPT.
  part.log = [entry, ...part.log].slice(0, LOG_KEPT);
  if (player.session) tellLog(player);
}

/** His own has arrived. */
veteran((player) => {
  if (player.role.account === BACHELOR) return;
  const part = kept(player);
  const now = clock.now();
  // The end lies a minute back, so the escort can be claimed at once and needs no timer.
  part.own = { id: idOf(player, part.next++), kind: 2, luck: 3, end: now - MINUTE, assisted: 1 };
  Object.assign(today(player), { sent: 1, assisted: 2 });
  const [friend, other] = people(player.role.serverId);
  const gains = (isOwn: boolean) => rewardsOf(awardOf(2), percentageOf(3), isOwn);
  part.log = [
    [now - 5 * MINUTE, false, friend?.role.name ?? "", 2, gains(false), gains(true)],
    [now - 40 * MINUTE, true, other?.role.name ?? "", 1, gains(false), gains(true)],
  ];
});
