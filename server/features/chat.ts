/*
 * Carries the chat: checks what players want to say, passes it to those who share the channel, and
 * keeps the latest lines for who asks later. A request goes through the general refusals, the rule
 * for its kind and the wait before it is spoken. Lines in memory are shared by all players, while
 * blocked people, enemies and sent faces belong to a role. Other features post lines or news
 * through the exported functions, which skip those checks.
 */
import { words } from "../../content/words";
import { channels } from "../../src/modules/chat/channels";
import * as messages from "../../src/modules/chat/messages";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { BroadcastCfg } from "../../src/modules/config/BroadcastCfg";
import { ChatFaceCfg } from "../../src/modules/config/ChatFaceCfg";
import { sampleTalk } from "../game/chatLines";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people, personOf } from "../game/people";
import { days, renew } from "../game/periods";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { Human } from "../scene/Human";
import { Room } from "../scene/Room";
import { looksOf } from "../scene/showRecord";
import { fightAttributes } from "./attributes";
import { cultivationOf } from "./exercise";
import { isFunctionOpen } from "./functions";
import { passedGates } from "./gates";
import { chatFrameOf } from "./heads";
import { growth } from "./player";
import { vipLevel } from "./vip";
import { shownVips } from "./vip_new";

const { Block, ChatChannel, Kind, virtualItem } = messages;
/**
 * Ids of parameter rows. The unlock row has a number for each kind: passed gates for texts at 0,
 * levels for phrases at 1 and for faces at 2. Cool-downs are indexed by channel.
 */
const P = { unlock: 26001, faces: 26002, freeFaces: 26003, coolDowns: 26006, mostBlocked: 26007, mostEnemies: 26016 };
const Refusal = { closed: 16201, tooFast: 16202, badWord: 16203, noFaces: 16204, nobody: 16205, full: 16206 } as const;
const LONGEST = 38;
const LONGEST_PARAM = 30;
/** Everybody sees them: they wait in every channel. */
const BROADCAST_SECONDS = 10;
/**
 * Counted for a channel as a whole, with the lines of all its circles together.
 */
const KEPT = 50;

const chat = rolePart("chat", () => ({
  blocked: [] as messages.Blocked[],
  enemies: [] as messages.Enemy[],
  faces: { day: "", sent: 0 },
}));

/**
 * A missing number is 0: no wait for a cool-down, but no place at all for a list's limit.
 */
const param = (id: number, index = 0): number => BlendCfg.instance.getIntParam(id)?.[index] ?? 0;

/**
 * Who hears each other in a channel: all with the same answer; "" for who has nobody there. Without an entry the whole
 * world hears it. Guilds and couples add theirs.
 */
export const circles = new Map<number, (player: Player) => string>([
  [ChatChannel.own, ({ role }) => `${role.serverId}`],
  [ChatChannel.guild, () => ""],
  [ChatChannel.marriage, () => ""],
]);
/**
 * "??" and not "||": the empty answer of a player without a circle must stay empty and not become
 * the whole world.
 */
const circleOf = (player: Player, channel: number): string => circles.get(channel)?.(player) ?? "all";

interface Said {
  /** Counts all lines of all channels. */
  readonly order: number;
  /**
   * Kept with the line, as the speaker's circle may be another by the time somebody asks for the
   * record.
   */
  readonly circle: string;
  readonly message: messages.ChatMessage;
}
/** The last lines of each channel, while the server runs. */
const said = new Map<number, Said[]>();
let spoken = 0;

/** Says something to all who hear the channel. */
function say(circle: string, message: messages.ChatMessage): void {
  const [channel] = message[1];
  const lines = said.get(channel) ?? [];
  // The negative slice keeps the newest: the 51st line pushes out the first.
  said.set(channel, [...lines, { order: spoken++, circle, message }].slice(-KEPT));
  for (const other of World.instance.online) {
    if (circleOf(other, channel) === circle && hears(other, channel)) other.send(messages.chatPush, [message]);
  }
}

/**
 * A channel without an entry counts as heard, so refusalOf has to check for the entry itself.
 */
const hears = (player: Player, channel: number): boolean => {
  const funcId = channels[channel]?.funcId ?? 0;
  return funcId === 0 || isFunctionOpen(player, funcId);
};

/** The server's own news, for everybody, or for the players of one server. */
export function broadcast(id: number, texts: readonly string[], numbers: readonly number[] = [], serverId = 0): void {
  // Goes straight to who is online and not through say, so it isn't kept and latecomers don't get
  // it.
  const content = [ChatChannel.server, Kind.broadcast, id, "###", virtualItem, numbers, texts] as const;
  for (const player of World.instance.online) {
    if (serverId === 0 || player.role.serverId === serverId) player.send(messages.chatPush, [[null, content]]);
  }
}

/** Posts a line that the game has written for a player, where he could post it himself. */
export function post(
  player: Player,
  channel: number,
  id: number,
  texts: readonly string[],
  numbers: readonly number[],
) {
  // No refusal and no wait applies here; the caller decides whether the line is due.
  const content = [channel, Kind.broadcast, id, "###", virtualItem, numbers, texts] as const;
  say(circleOf(player, channel), [senderRow(player), content]);
}

/** News for those who hear each other in a channel. */
export function tellCircle(channel: number, circle: string, id: number, texts: readonly string[]): void {
  // Without a sender, but spoken through say, so unlike a broadcast it stays in the record.
  say(circle, [null, [channel, Kind.broadcast, id, "###", virtualItem, [], texts]]);
}

/**
 * Taken when the line is spoken: a kept line goes on showing the level and looks of that moment.
 * The places in the row have meaning, so their order must stay.
 */
export function senderRow(player: Player): messages.ChatSender {
  const { id, name, sex, serverId } = player.role;
  const { title = 0, headIcon = 0, headShot = 0, rise = 0 } = looksOf(player);
  const fight = fightAttributes(player).convertFight();
  const heads = [Number(headIcon), Number(headShot), chatFrameOf(player)] as const;
  const { level } = growth(player);
  const [svip, vip] = shownVips(player);
  return [
    id,
    "",
    name,
    sex,
    level,
    svip,
    Number(rise),
    cultivationOf(player),
    fight,
    serverId,
    vip,
    ...heads,
    0,
    0,
    Number(title),
  ];
}

// ---- what players say

const lastSaid = new WeakMap<Player, Map<string, number>>();

/** Each broadcast waits for itself alone: who has just said something can still call for help. */
function isTooFast(player: Player, [channel, kind, id]: messages.ChatContent): boolean {
  // Passing also starts the next wait, so this has to be the last check. Refused tries don't
  // prolong it: after a broadcast at 0 seconds, one at 6 is refused and one at 10 passes.
  const times = lastSaid.get(player) ?? new Map<string, number>();
  lastSaid.set(player, times);
  const isBroadcast = kind === Kind.broadcast;
  // Texts, phrases and faces share the one wait of their channel.
  const what = isBroadcast ? `${channel} ${id}` : `${channel}`;
  // The longer wait wins: a broadcast waits 10 seconds where the channel has 0, but 60 where it
  // has 60.
  const seconds = Math.max(param(P.coolDowns, channel), isBroadcast ? BROADCAST_SECONDS : 0);
  const now = clock.now();
  if (now - (times.get(what) ?? Number.NEGATIVE_INFINITY) < seconds * 1000) return true;
  times.set(what, now);
  return false;
}

/**
 * Finds a word inside longer ones too, and upper and lower case differ.
 */
const isClean = (text: string): boolean => !words.some((word) => text.includes(word));

function facesSent(player: Player): number {
  const { faces } = chat(player);
  return renew(faces, "day", days(), { sent: 0 }).sent;
}

/** Why something may not be said, by its kind; 0 when it may. */
const rules: Readonly<Record<number, (player: Player, content: messages.ChatContent) => number>> = {
  [Kind.text]: (player, [, , , text]) => {
    // With 5 as the parameter, 4 passed gates are too few and 5 are enough.
    if (passedGates(player) + 1 <= param(P.unlock)) return Refusal.closed;
    // "###" begins the server's own broadcasts.
    return text.trim() === "" || text.length > LONGEST || text.includes("###") || !isClean(text) ? Refusal.badWord : 0;
  },
  [Kind.phrase]: (player, [, , id]) => {
    if (growth(player).level < param(P.unlock, 1)) return Refusal.closed;
    return BlendCfg.instance.chatMarkedWords[id] === undefined ? REFUSED : 0;
  },
  [Kind.face]: (player, [, , id]) => {
    if (growth(player).level < param(P.unlock, 2)) return Refusal.closed;
    if (!ChatFaceCfg.instance.getCfgByTypeAndId(1, id)) return REFUSED;
    // The limit binds only below the VIP level: with 1 face a day and level 4, the second face is
    // refused at VIP 3 and passes at VIP 4.
    return facesSent(player) >= param(P.faces) && vipLevel(player) < param(P.freeFaces) ? Refusal.noFaces : 0;
  },
  [Kind.broadcast]: (_player, [channel, , id, , , , texts]) => {
    const row = BroadcastCfg.instance.getCfgById(id);
    // Both must hold: the row is for players, and it names this very channel.
    const isMeant = row?.byPlayers === 1 && row.channel.includes(channel);
    return isMeant && texts.every((text) => text.length <= LONGEST_PARAM && isClean(text)) ? 0 : REFUSED;
  },
};

function refusalOf(player: Player, content: messages.ChatContent): number {
  const [channel, kind] = content;
  const record = channels[channel];
  const rule = rules[kind];
  if (!record || !rule || channel === ChatChannel.system || channel === ChatChannel.enemy) return REFUSED;
  if (!hears(player, channel)) return Refusal.closed;
  if (circleOf(player, channel) === "") return Refusal.nobody;
  // A line refused by its rule never reaches the wait, so it costs the player no time.
  return rule(player, content) || (isTooFast(player, content) ? Refusal.tooFast : 0);
}

answer(messages.sendChat, (player, content) => {
  const [channel, kind, id, text, , numbers, texts] = content;
  const refusal = refusalOf(player, content);
  if (refusal === 0) {
    // Only a text keeps the words sent by the client. The item is replaced as well.
    const shown = [channel, kind, id, kind === Kind.text ? text : kind === Kind.broadcast ? "###" : ""] as const;
    say(circleOf(player, channel), [senderRow(player), [...shown, virtualItem, numbers, texts]]);
  }
  player.send(messages.chatSent, [refusal]);
  // Only a face that was really shown counts towards the day's limit.
  if (refusal !== 0 || kind !== Kind.face) return;
  chat(player).faces.sent = facesSent(player) + 1;
  player.send(messages.chatInfoChanged, [facesSent(player)]);
});

/** Who finds a talk of the sample people when he comes. */
const listeners = new WeakSet<Player>();

answer(messages.askChatRecord, (player) => {
  // Filtered by the circle the player has now. Lines come grouped by channel, and the running
  // number puts them back in the order they were spoken.
  const heard = [...said]
    .flatMap(([channel, lines]) =>
      hears(player, channel) ? lines.filter(({ circle }) => circle === circleOf(player, channel)) : [],
    )
    .sort((a, b) => a.order - b.order)
    .map(({ message }) => message);
  const made = listeners.has(player) ? sampleTalk(people(player.role.serverId).map(senderRow)) : [];
  player.send(messages.chatRecord, [[...made, ...heard]]);
});

const tellFaces = (player: Player): void => player.send(messages.chatInfo, [facesSent(player)]);
answer(messages.askChatInfo, tellFaces);
keepsTold(tellFaces);

// ---- who is not to be heard, and who has won

answer(messages.askBlackList, (player) => {
  player.send(messages.blackList, [chat(player).blocked]);
  player.send(messages.enemyList, [chat(player).enemies]);
});

answer(messages.changeBlackList, (player, [[id], way]) => {
  const part = chat(player);
  // Taking the person out first means that blocking somebody twice neither doubles the entry nor
  // fails on a full list that already holds him.
  const others = part.blocked.filter(([blocked]) => blocked !== id);
  const person = personOf(id);
  const isFull = way === Block.add && others.length >= param(P.mostBlocked);
  // Fullness is looked at first, so on a full list even an unknown person gets that code. Removing
  // is never refused.
  const code = isFull ? Refusal.full : way === Block.add && (!person || id === player.id) ? REFUSED : 0;
  if (code === 0) part.blocked = way === Block.add && person ? [...others, [id, person.role.name]] : others;
  player.send(messages.blackListChanged, [code]);
  player.send(messages.newBlackList, [part.blocked]);
});

Room.guests.push({
  fell(_room, { player }, killer) {
    // Only kills by another human count, not those by monsters or by oneself.
    if (!player || !(killer instanceof Human) || killer.id === player.id) return;
    const part = chat(player);
    const [, , before = 0] = part.enemies.find(([id]) => id === killer.id) ?? [];
    const others = part.enemies.filter(([id]) => id !== killer.id);
    // The latest killer moves to the front with his count raised, so the cut drops whoever killed
    // longest ago.
    part.enemies = [[killer.id, killer.name, before + 1] as const, ...others].slice(0, param(P.mostEnemies));
    player.send(messages.enemyList, [part.enemies]);
  },
});

veteran((player) => {
  const others = people(player.role.serverId);
  const named = (from: number, to: number) => others.slice(from, to).map(({ id, role }) => [id, role.name] as const);
  chat(player).blocked = named(20, 22);
  // Their kills count down from 5: 5, 4, 3.
  chat(player).enemies = named(1, 4).map(([id, name], i) => [id, name, 5 - i]);
  listeners.add(player);
});
