/*
 * Drives the chat from outside: a fake server line delivers messages and collects requests, while
 * spies catch windows, notices, marquees and links. Before each test the tables are filled and the
 * chat model is made anew, so the numbers in the tests refer to the small tables below. What the
 * player would read is taken from the parsed rich text, not from the raw HTML.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { parseHtml } from "../../engine/html/parseHtml";
import { ModulesUtil } from "../common/ModulesUtil";
import { StringUtils } from "../common/StringUtils";
import { WindowManager } from "../core/WindowManager";
import { factionFacts } from "../faction/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { ServerBroadcastManager } from "../notice/ServerBroadcastManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { vaultlogsFacts } from "../vaultlogs/facts";
import { ChatCtrl } from "./ChatCtrl";
import { ChatModel } from "./ChatModel";
import { ChatUtil } from "./ChatUtil";
import { lineOf } from "./lines";
import {
  blackList,
  type ChatContent,
  type ChatSender,
  changeBlackList,
  chatPush,
  Kind,
  sendChat,
  virtualItem,
} from "./messages";
import { ShareUtil } from "./ShareUtil";

/**
 * The same numbers as in `ChatChannel`.
 */
const [SERVER, SYSTEM, GUILD, WORLD] = [0, 4, 5, 7];
const open = vi.spyOn(WindowManager.instance, "open");
const openFunction = vi.spyOn(WindowManager.instance, "openByActionId");
const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice");
const marquee = vi.spyOn(ServerBroadcastManager.instance, "addBroadcast");
const isFunctionOpen = vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen");
let line: GameLine;

/**
 * Seventeen places in the order of `ChatSender`: here occupation 1, level 9 and server 3, with the
 * rest empty or 0.
 */
const sender = (id: number, name = "某人"): ChatSender => [id, "", name, 1, 9, 0, 0, 0, 0, 3, 0, 0, 0, 0, 0, 0, 0];
const said = (text: string, channel = WORLD): ChatContent => [channel, Kind.text, 0, text, virtualItem, [], []];
const broadcast = (channel: number, id: number, texts: readonly string[] = []): ChatContent =>
  [channel, Kind.broadcast, id, "###", virtualItem, [], texts] as unknown as ChatContent;
const model = (): ChatModel => ChatModel.instance;
/** What the player reads of the latest line of a channel, without any markup. */
const read = (channel = WORLD): string => {
  // The newest line stands last.
  const message = model().messagesOf(channel).at(-1);
  return message
    ? parseHtml(lineOf(message))
        .flatMap((piece) => (piece.kind === "text" ? [piece.text] : [`(${piece.kind})`]))
        .join("")
    : "";
};

beforeEach(async () => {
  await useTables({
    chat_expression: [{ id: 1, type: 0, code: "[笑]" }],
    blend: [
      { id: 26005, numbers: [0, 0, 3, 3, 3, 3, 3, 3, 3] },
      { id: 26007, numbers: [1] },
    ],
    broadcast: [
      { broadcastId: 1, chat: "#0#来了", channel: [SERVER, WORLD] },
      { broadcastId: 2, content: "贺", chat: "#0#和#0#", channel: [WORLD, GUILD], link: ["同去", 46] },
      { broadcastId: 3, content: "早", chat: "早", channel: [WORLD], serverDay: 5 },
      { broadcastId: 4, content: "夺宝", specialBroadcast: 1 },
      { broadcastId: 5, chat: "助", channel: [2, SYSTEM, WORLD], link: ["前往", 0, 2] },
    ],
  });
  StringUtils.init(["外挂"]);
  // Lines and black list live in the model, so without this they would leak from one test into the
  // next.
  ModulesUtil.clearInstance(ChatModel);
  // The spies do nothing but record, so no window or notice really opens.
  for (const spy of [open, openFunction, notice, marquee]) spy.mockReset().mockImplementation(() => {});
  isFunctionOpen.mockReset().mockReturnValue(false);
  line = new GameLine();
  line.logIn();
  ChatCtrl.instance.setup();
});

it("what others write is text, whatever it looks like, and never a broadcast of the game", () => {
  // The forbidden word is found even with a space inside it. In the last case 36 signs and a face
  // code of 3 make 39, of which 38 are kept; the code loses its bracket and stays text.
  const typed: readonly (readonly [text: string, shown: string])[] = [
    ["<b>大</b>&lt;[笑]", "某人：<b>大</b>&lt;(image)"],
    ['<a href="46#">点我</a>', '某人：<a href="46#">点我</a>'],
    ["###2", "某人：###2"],
    ["卖外 挂", "某人：卖***"],
    [`${"好".repeat(36)}[笑]`, `某人：${"好".repeat(36)}[笑`],
  ];
  for (const [text, shown] of typed) {
    line.say(chatPush, [[sender(7), said(text)]]);
    expect(read()).toBe(shown);
  }
  // The name is escaped just like the text.
  line.say(chatPush, [[sender(7, "<img src='x'>"), said("在")]]);
  expect(read()).toBe("<img src='x'>：在");
  // One text fills only the first of the two marks in row 2; the second stays as it is, and the
  // label of the link follows.
  line.say(chatPush, [[sender(7), broadcast(WORLD, 2, ["<b>甲</b>"])]]);
  expect(read()).toBe("某人：<b>甲</b>和#0#同去");
  // What the game says itself comes as it is.
  line.say(chatPush, [[null, said('<span style="color:#ffffff">安</span>', SYSTEM)]]);
  expect(read(SYSTEM)).toBe("安");
  // Seven lines went into this channel and three are left: older ones drop out.
  expect(model().messagesOf(WORLD)).toHaveLength(3);
});

it("who stands on the black list isn't heard, and a full list takes nobody more", () => {
  // With one name on it the list is already full here, so the attempt to add player 8 ends in a
  // notice.
  line.say(blackList, [[[7, "某人"]]]);
  line.say(chatPush, [[sender(7), said("听得到吗")]]);
  line.say(chatPush, [[sender(8), said("听得到")]]);
  expect(model().allMessages).toHaveLength(1);
  model().showBlackListConfirmAlert(sender(8));
  expect(notice.mock.lastCall).toEqual(["黑名单已达上限", true]);
  // 2 is `Block.remove`, which a full list doesn't hinder.
  model().changeBlackList(7, "某人", 2);
  expect(line.askedFor(changeBlackList)).toEqual([[[7, "某人"], 2]]);
});

it("news go where their rows say: over the screen, into channels, into the middle", () => {
  // Row 3 asks for server day 5, so on day 3 it shows nowhere.
  vi.spyOn(PlayerModel.instance, "openDay", "get").mockReturnValue(3);
  const lines = (): number[] =>
    [model().messagesOf(WORLD), model().messagesOf(GUILD), model().allMessages].map((list) => list.length);
  // Row 1 has no `content`, so it adds a line to the world channel but no marquee. Row 2 has both,
  // and adds a line to world and guild and one marquee.
  line.say(chatPush, [[null, broadcast(SERVER, 1, ["甲"])]]);
  expect([lines(), marquee.mock.calls.length]).toEqual([[1, 0, 0], 0]);
  line.say(chatPush, [[null, broadcast(SERVER, 2, ["甲"])]]);
  expect([lines(), marquee.mock.calls.length]).toEqual([[2, 1, 1], 1]);
  // The counts stay as they were: row 3 is too early, row 4 opens window 214 with its content, and
  // 99 has no row.
  for (const id of [3, 4, 99]) line.say(chatPush, [[null, broadcast(SERVER, id)]]);
  expect([lines(), marquee.mock.calls.length, open.mock.calls]).toEqual([[2, 1, 1], 1, [[214, "夺宝"]]]);
});

it("a broadcast of the player goes to the chat channels of its row, across servers only when that is open", () => {
  const channels = (): number[] =>
    line
      .askedFor(sendChat)
      .splice(0)
      .map(([channel]) => channel);
  // Row 5 names channels 2, 4 and 7. The system channel is left out, and 2 needs the open
  // function.
  ChatCtrl.instance.sendBroadCastMsgToChat(5, [9], ["3"]);
  expect(channels()).toEqual([WORLD]);
  isFunctionOpen.mockReturnValue(true);
  ChatCtrl.instance.sendBroadCastMsgToChat(5);
  // The first entry is still that of the earlier broadcast; this one adds 2 and the world channel.
  expect(channels()).toEqual([WORLD, 2, WORLD]);
});

it("links lead where they say", () => {
  const join = vi.spyOn(factionFacts, "join");
  const help = vi.spyOn(vaultlogsFacts, "helpOthers");
  vi.spyOn(vaultlogsFacts, "currentLayer").mockReturnValue(10);
  PlayerModel.instance.actorId = 5;
  // Before "#" stands the target, after it the parameters. "159#12345" joins guild 12345, "5001"
  // and "46#" open functions, and the last two do nothing.
  for (const target of ["159#12345", "5001", "46#", "0#3,1$甲", "0#2,0$3,甲"]) ChatUtil.linkHandler(target);
  expect([join.mock.calls, openFunction.mock.calls, help.mock.calls]).toEqual([[[12345]], [[5001], [46]], []]);
  // After "0#2," come the player's id, then layer and name. Id 5 is the player himself, layer 11
  // lies above his 10, and only layer 10 of player 6 gets help.
  for (const target of ["0#2,5$3,甲", "0#2,6$11,甲", "0#2,6$10,甲"]) ChatUtil.linkHandler(target);
  expect(notice.mock.calls.map(([text]) => text)).toEqual(["您不能帮助自己", "你尚未通关该倒斗关卡，无法协助"]);
  expect(help.mock.calls).toEqual([[46, 6, 10, "甲"]]);
});

it("a link carries numbers and texts, whatever signs the texts hold", () => {
  const numbers = [7, 3001, 5, 1, 88000, 12, 1, 9000];
  expect(ShareUtil.parseShareInfotoString(numbers, ["abc"])).toBe("7,3001,5,1,88000,12,1,9000$abc");
  // These texts hold every sign that the link uses itself. A bare "#" would be taken for the one
  // after the target.
  for (const texts of [["abc"], ["a,b$c#d%e", "100%"]]) {
    const link = ShareUtil.parseShareInfotoString(numbers, texts);
    expect([link.includes("#"), ShareUtil.parseShareInfoFromString(link)]).toEqual([false, [7, numbers, texts]]);
  }
});

it("testers write requests as a line; one that is wrong sends nothing", () => {
  const asked = (command: string): unknown[] => {
    // Emptied first, so that only the requests of this command are returned.
    line.asked.length = 0;
    ChatCtrl.instance.gmTestCommand(command);
    return line.asked.map(({ id, body }) => [id, body]);
  };
  // The type stands before "$": 1 is a number, 3 a text, 2 a boolean that is false when empty and
  // true for "no".
  expect(asked("123#1$100#3$abc#2$#2$no")).toEqual([[123, [100, "abc", false, true]]]);
  expect(asked("123")).toEqual([[123, null]]);
  // A part without "$" or with two of them spoils the whole command.
  for (const command of ["123#1$5#7", "123#1$12$3"]) expect(asked(command)).toEqual([]);
});
