/*
 * Shares ingots out in two ways: from packets that people put up, and from a short rain after
 * somebody has topped the mirror. Packets live in one world part for all servers; packetsOf renews
 * it on a new day and fills a server's list before handing it out, and open then draws shares from
 * the live packets. Rain isn't stored but worked out from the mirror's tops on each call, with the
 * start time as its uid. Once a second a loop compares it with what was last told, announces a new
 * rain and puts up a packet for it.
 */
import { PrivilegeCfg } from "../../src/modules/config/PrivilegeCfg";
import { redEnvelopeCfg } from "../../src/modules/config/redEnvelopeCfg";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import * as messages from "../../src/modules/redbag/messages";
import { OWN_PACKET, packetKinds } from "../../src/modules/redbag/packets";
import { clock } from "../game/clock";
import { eachSecond, keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people, personOf } from "../game/people";
import { dayPart, days } from "../game/periods";
import { NOTHING_LEFT, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World, worldPart } from "../game/World";
import { looksOf } from "../scene/showRecord";
import { give, spend } from "./bag";
import { broadcast } from "./chat";
import { isFunctionOpen } from "./functions";
import { LISTED } from "./gains";
import { guildOf, guilds } from "./guilds";
import { topsSince } from "./mirror";
import { onPayment } from "./recharge";
import { vipLevel } from "./vip";
import { shownVips } from "./vip_new";

const [PACKETS, RAIN] = [80000, 80020];
/**
 * The privilege whose value at the player's VIP level is the number of openings a day.
 */
const OPENINGS = 111;
const LOG_LINES = 50;
const [SUMMIT_NEWS, RAIN_LASTS, TAPS] = [902300, 3 * 60_000, 30];
/**
 * With 30 taps of 1 to 5 ingots a rain brings a player at most 150.
 */
const MOST_OF_A_TAP = 5;
const DAY_MS = 86_400_000;

/**
 * Givers are role ids, looked up for their names when the packet is told. An empty guild means
 * that the packet is for everybody on the server.
 */
interface Packet {
  readonly uid: number;
  readonly serverId: number;
  readonly kind: number;
  readonly givers: readonly number[];
  readonly guild: string;
  /** Who has opened it, and what he got. */
  readonly opened: [roleId: number, ingots: number][];
}

/** The packets of a day, of all servers. */
const world = worldPart("redbag", () => ({ day: "", next: 1, packets: [] as Packet[], rains: [] as string[] }));
const today = dayPart("redbag", () => ({ used: 0 }));

/**
 * An id without a person, such as the 0 that stands in for a missing giver, gets an empty name.
 */
const nameOf = (id: number): string => personOf(id)?.role.name ?? "";

/**
 * The uid counter is shared by all servers and goes on over the days, so the uid of a cleared
 * packet never hits a new one.
 */
function put(serverId: number, kind: number, givers: readonly number[], guild = ""): Packet {
  const part = world();
  const packet = { uid: part.next++, serverId, kind, givers, guild, opened: [] };
  part.packets.push(packet);
  World.instance.store.changed();
  return packet;
}

/** Those of a server; with the first question of a day the sample people put up theirs, and each guild has one. */
function packetsOf(serverId: number): readonly Packet[] {
  const part = world();
  // This clears the packets of all servers at once; each is filled again when it is next asked
  // for.
  if (part.day !== days().name) Object.assign(part, { day: days().name, packets: [], rains: [] });
  if (!part.packets.some((packet) => packet.serverId === serverId)) {
    const ids = people(serverId).map(({ id }) => id);
    const [a = 0, b = 0, c = 0, d = 0, e = 0, f = 0] = ids;
    const emptied = put(serverId, packetKinds.own, [f]);
    // As many people open it as it has shares, if the server has that many, so the list begins
    // with a packet that has nothing left.
    for (const id of ids.slice(0, sharesOf(emptied))) open(emptied, id);
    for (const [kind, ...givers] of [
      [packetKinds.own, c],
      [packetKinds.wedding, a, b],
      [packetKinds.summit, d],
      [packetKinds.own, e],
      [packetKinds.wedding, c, d],
      [packetKinds.own, a],
      [packetKinds.summit, b],
    ] as const) {
      const packet = put(serverId, kind, givers);
      // The uid varies how many have opened it, from one to four, taken from the end of the list:
      // uid 6 gives 6 % 4 = 2, hence the last three people.
      for (const id of ids.slice(-(packet.uid % 4) - 1)) open(packet, id);
    }
    for (const guild of guilds.on(serverId)) {
      put(serverId, packetKinds.guild, [guilds.leaderOf(guild)?.id ?? 0], guild.id);
    }
  }
  // The array is new, but the packets in it are the stored ones, so opening one changes the world
  // part.
  return part.packets.filter((packet) => packet.serverId === serverId);
}

const sharesOf = ({ kind }: Packet): number => redEnvelopeCfg.getCfg(kind)?.packNum ?? 0;
const leftOf = (packet: Packet): number => sharesOf(packet) - packet.opened.length;

/** A share is worth up to twice what is due; the last one is the rest. */
function open(packet: Packet, roleId: number): number {
  const all = redEnvelopeCfg.getCfg(packet.kind)?.amount ?? 0;
  const rest = all - packet.opened.reduce((sum, [, ingots]) => sum + ingots, 0);
  const left = leftOf(packet);
  const fair = rest / left;
  const share = left === 1 ? rest : Math.max(1, Math.min(rest - left + 1, Math.round(Math.random() * 2 * fair)));
  packet.opened.push([roleId, share]);
  return share;
}

/**
 * May fall below 0 if the allowance shrinks after openings were used, so callers compare with <= 0
 * or cut it off at 0.
 */
const openingsOf = (player: Player): number =>
  (PrivilegeCfg.instance.getVipInfoByLevel(vipLevel(player), OPENINGS)?.[1] ?? 0) - today(player).used;

/** Those of other guilds don't concern the player. */
const isFor = (player: Player, { guild }: Packet): boolean => guild === "" || guild === guildOf(player)?.id;

function tell(player: Player): void {
  const open = isFunctionOpen(player, PACKETS) ? packetsOf(player.role.serverId) : [];
  const rows = open
    .filter((packet) => isFor(player, packet))
    .map((packet): messages.Packet => {
      const { uid, givers, kind, opened, guild } = packet;
      const names = givers.map((id) => [nameOf(id)] as const);
      return [uid, names, kind, 0, leftOf(packet), 0, opened.map(([id]) => [0, id] as const), guild];
    });
  player.send(messages.packets, [rows, Math.max(0, openingsOf(player))]);
}
answer(messages.askPackets, tell);
keepsTold(tell);
// A payment may allow more openings.
onPayment.push(tell);

/**
 * Only says that something changed. The list itself differs from player to player, by guild and by
 * openings left.
 */
function tellChange(serverId: number): void {
  for (const player of World.instance.online) {
    if (player.role.serverId === serverId) player.send(messages.packetsChanged, []);
  }
}

function openerRow([id, ingots]: Packet["opened"][number]): messages.Opener {
  const person = personOf(id);
  // Somebody who can't be found keeps a blank row, so that the ingots he got still show.
  if (!person) return [["", 1, 0, 0, 0, 0], 0, ingots];
  const { headIcon = 0, headShot = 0 } = looksOf(person);
  return [[person.role.name, person.role.sex, Number(headIcon), Number(headShot), ...shownVips(person)], 0, ingots];
}

answer(messages.openPacket, (player, [uid]) => {
  // Looks only among today's packets of the player's own server, so any other uid is refused.
  const packet = packetsOf(player.role.serverId).find((one) => one.uid === uid);
  const refused = (code: number): void => player.send(messages.packetOpened, [code, [], [], 0, "", 0]);
  if (!packet || !isFunctionOpen(player, PACKETS) || !isFor(player, packet)) return refused(REFUSED);
  if (packet.opened.some(([id]) => id === player.id)) return refused(REFUSED);
  // Checked before anything is counted or drawn: a refusal uses up no opening, and open is not
  // called on an empty packet.
  if (leftOf(packet) <= 0 || openingsOf(player) <= 0) return refused(NOTHING_LEFT);
  today(player).used++;
  // Draws and records the share at once, so the openers listed in the answer below include this
  // player.
  const gain = [BOUND_INGOT, open(packet, player.id)] as const;
  give(player, [gain], LISTED);
  const givers = packet.givers.map(nameOf).join("&");
  const occ = personOf(packet.givers[0] ?? 0)?.role.sex ?? 1;
  player.send(messages.packetOpened, [0, [gain], packet.opened.map(openerRow), packet.kind, givers, occ]);
  World.instance.store.changed();
  tellChange(player.role.serverId);
});

answer(messages.askLog, (player) => {
  const lines = packetsOf(player.role.serverId)
    .filter((packet) => isFor(player, packet))
    .flatMap(({ kind, opened }) => opened.map(([id, ingots]) => [0, nameOf(id), kind, ingots] as const));
  // Lines are ordered by packet and then by opening within it; the last 50 of that order are sent.
  player.send(messages.log, [lines.slice(-LOG_LINES)]);
});

answer(messages.givePacket, (player, [itemId]) => {
  const isPossible = itemId === OWN_PACKET && isFunctionOpen(player, PACKETS);
  // The item is spent only when the packet can be put up, so a refusal for another reason doesn't
  // cost it.
  const code = !isPossible ? REFUSED : spend(player, [[itemId, 1]]) ? 0 : TOO_FEW;
  if (code === 0) {
    // Called for its effect: it starts the day and fills the server's list. Otherwise the new
    // packet would be cleared by the next question on a new day, or, as the server's first, keep
    // the sample packets from being put up.
    packetsOf(player.role.serverId);
    put(player.role.serverId, packetKinds.own, [player.id]);
    tellChange(player.role.serverId);
  }
  player.send(messages.packetGiven, [code]);
});

// ---- the rain that follows who has come to the top of the mirror

const caught = rolePart("redbagRain", () => ({ rain: 0, taps: 0, got: 0 }));

function rainOn(serverId: number): messages.Rain[0] {
  const now = clock.now();
  // It may fall past midnight.
  const [name, begin = 0] =
    topsSince(now - DAY_MS, serverId).findLast(([, begins]) => begins <= now && now < begins + RAIN_LASTS) ?? [];
  return begin > 0 ? [begin, begin + RAIN_LASTS, name ?? ""] : [0, 0, ""];
}

function ownRain(player: Player, uid: number) {
  const own = caught(player);
  // Another rain starts the counts anew. While none falls they stay, so the player can still be
  // told what he got from the last one.
  if (uid !== 0 && own.rain !== uid) Object.assign(own, { rain: uid, taps: 0, got: 0 });
  return own;
}

function tellRain(player: Player): void {
  const rain = rainOn(player.role.serverId);
  const { taps, got } = ownRain(player, rain[0]);
  player.send(messages.rain, [rain, [rain[0] === 0 ? 0 : TAPS - taps, got]]);
}
answer(messages.askRain, tellRain);
keepsTold(tellRain);

answer(messages.catchPacket, (player) => {
  const [uid] = rainOn(player.role.serverId);
  const own = ownRain(player, uid);
  const isPossible = uid !== 0 && own.taps < TAPS && isFunctionOpen(player, RAIN);
  // Gives 1 to 5, as the random part is rounded down to 0 to 4.
  const ingots = isPossible ? 1 + Math.floor(Math.random() * MOST_OF_A_TAP) : 0;
  if (isPossible) {
    own.taps++;
    own.got += ingots;
    give(player, [[BOUND_INGOT, ingots]], LISTED);
    tellRain(player);
  }
  player.send(messages.packetCaught, [isPossible ? 0 : NOTHING_LEFT, ingots]);
});

/** The servers on which it rains, with the rain that falls there. */
const falling = new Map<number, number>();
// Looks only at servers where somebody is online. What was last told is kept in memory, while
// announced rains are kept in the world part.
eachSecond.push(() => {
  const servers = new Set(World.instance.online.map(({ role }) => role.serverId));
  for (const serverId of servers) {
    const [uid, , giver] = rainOn(serverId);
    // Nothing is sent while the rain stays the same, nor when there was none and still is none.
    if ((falling.get(serverId) ?? 0) === uid) continue;
    falling.set(serverId, uid);
    const part = world();
    const key = `${serverId} ${uid}`;
    // A new start of the server doesn't announce it again.
    if (uid !== 0 && !part.rains.includes(key)) {
      part.rains.push(key);
      // The rain carries only a name, so the role id of the giver is looked up again by the moment
      // at which it begins.
      put(serverId, packetKinds.summit, [
        topsSince(uid - DAY_MS, serverId).find(([, begins]) => begins === uid)?.[2] ?? 0,
      ]);
      broadcast(SUMMIT_NEWS, [giver], [], serverId);
      tellChange(serverId);
    }
    // Stands outside the announcement, so players also hear when a rain ends and the uid goes back
    // to 0.
    for (const player of World.instance.online) if (player.role.serverId === serverId) tellRain(player);
  }
});

/** He has opened one already. */
veteran((player) => {
  today(player).used = 1;
});
