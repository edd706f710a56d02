/*
 * Tests what players may say, which lines a latecomer gets and how long the black list may grow.
 * Each test starts with small tables and a fresh role, sends requests through the server's answers
 * and compares the codes or lists that come back.
 */
import { beforeEach, expect, it } from "vitest";
import * as messages from "../../src/modules/chat/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { World } from "../game/World";
import { broadcast } from "./chat";
import { growth } from "./player";

const { Kind, virtualItem } = messages;
/**
 * Written out here, so that a changed number in the chat code fails the tests.
 */
const [CLOSED, TOO_FAST, BAD_WORD, NO_FACES, NOBODY, REFUSED] = [16201, 16202, 16203, 16204, 16205, 10001];
const [OWN, SYSTEM, GUILD, WORLD] = [3, 4, 5, 7];
let player: Player;

beforeEach(async () => {
  await useTables({
    action_open: [113, 114, 456].map((id) => ({ id })),
    chat_expression: [{ id: 3001, type: 1 }],
    broadcast: [
      { broadcastId: 1, chat: "求助", channel: [WORLD], byPlayers: 1 },
      { broadcastId: 2, chat: "恭喜#0#夺魁", channel: [WORLD] },
    ],
    blend: [
      { id: 26001, numbers: [0, 5, 12] },
      { id: 26002, numbers: [1] },
      { id: 26003, numbers: [4] },
      { id: 26006, numbers: [0, 0, 0, 60] },
      { id: 26007, numbers: [1] },
      { id: 900201, texts: ["你好"] },
    ],
  });
  // Level 20 is above the 5 for phrases and the 12 for faces in row 26001.
  player = newRole();
  growth(player).level = 20;
});

const other = (name: string): Player =>
  World.instance.take(World.instance.store.create({ account: name, serverId: 3, name, sex: 1 }));

/**
 * Gives the code of the answer, or undefined when none came.
 */
const say = (channel: number, kind: number, id: number, text: string, texts: readonly string[] = []): unknown =>
  (
    ask(player, messages.sendChat, [channel, kind, id, text, virtualItem, [], texts]).get(messages.chatSent as never) as
      | readonly number[]
      | undefined
  )?.[0];

// The order counts, since waits and sent faces carry over from line to line. Channel 3 waits 60
// seconds for its second phrase, while channel 7 has no wait of its own and only its repeated
// broadcast is too fast. One face a day is free, so the second is refused. The text of 39
// characters is one too long.
it("says why something can't be said, and lets nobody speak for the game", () => {
  expect([
    say(WORLD, Kind.text, 0, "大家好"),
    say(WORLD, Kind.text, 0, "###2"),
    say(WORLD, Kind.text, 0, "卖外挂"),
    say(WORLD, Kind.text, 0, "长".repeat(39)),
    say(WORLD, Kind.broadcast, 1, "###"),
    say(WORLD, Kind.broadcast, 1, "###"),
    say(WORLD, Kind.broadcast, 2, "###", ["我"]),
    say(OWN, Kind.broadcast, 1, "###"),
    say(SYSTEM, Kind.text, 0, "停服通知"),
    say(0, Kind.broadcast, 1, "###"),
    say(GUILD, Kind.text, 0, "有人吗"),
    say(2, Kind.text, 0, "跨服"),
    say(OWN, Kind.phrase, 0, ""),
    say(OWN, Kind.phrase, 0, ""),
    say(WORLD, Kind.phrase, 9, ""),
    say(WORLD, Kind.face, 3001, ""),
    say(WORLD, Kind.face, 3001, ""),
  ]).toEqual([
    0,
    BAD_WORD,
    BAD_WORD,
    BAD_WORD,
    0,
    TOO_FAST,
    REFUSED,
    REFUSED,
    REFUSED,
    REFUSED,
    NOBODY,
    CLOSED,
    0,
    TOO_FAST,
    REFUSED,
    0,
    NO_FACES,
  ]);
  // Below the 5 that phrases need.
  growth(player).level = 3;
  expect(say(WORLD, Kind.phrase, 0, "")).toBe(CLOSED);
});

it("names the sender itself, keeps the latest lines for who comes later, and news for nobody", () => {
  say(WORLD, Kind.text, 0, "我先走一步");
  // Sent after the player's line, yet that line must still be the last one in the record.
  broadcast(2, ["甲"]);
  const later = other("晚来");
  const [lines] = ask(later, messages.askChatRecord, null).get(messages.chatRecord as never) as unknown as [
    messages.ChatMessage[],
  ];
  const [sender, content] = lines.at(-1) ?? [];
  expect([sender?.[0], sender?.[2], content?.[3]]).toEqual([player.id, player.role.name, "我先走一步"]);
});

it("keeps a black list as long as it may be", () => {
  const others = ["甲", "乙"].map((name) => [other(name).id, name] as const);
  const block = (blocked: messages.Blocked): unknown =>
    ask(player, messages.changeBlackList, [blocked, 1]).get(messages.blackListChanged as never);
  // The list holds one: blocking oneself is refused, the first other fits, and the second finds it
  // full.
  expect([block([player.id, "我"]), ...others.map(block)]).toEqual([[REFUSED], [0], [16206]]);
  expect(ask(player, messages.askBlackList, null).get(messages.blackList as never)).toEqual([[others[0]]]);
});
