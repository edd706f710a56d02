/*
 * Sends and receives chat, broadcasts, black list, enemy list and other players' cards. Outgoing
 * lines end in sendChatMessage. Incoming ones enter at updateChat, which sends the server's
 * broadcasts one way and players' lines another, and both end in ChatModel. Replies are stored in
 * the model before an event tells the views. Other features reach chat through functions that
 * setup places in chatFacts and guildCall.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Value } from "../../net/codec";
import type { MessageId, Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { BlendCfg } from "../config/BlendCfg";
import { BroadcastCfg } from "../config/BroadcastCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { jiazuFacts } from "../jiazu/facts";
import { noticeError } from "../notice/noticeError";
import { ServerBroadcastManager } from "../notice/ServerBroadcastManager";
import { PlayerModel } from "../player/PlayerModel";
import { guildCall } from "../revive/guildCall";
import { ChatModel } from "./ChatModel";
import { ChatUtil, SHOW_OFF } from "./ChatUtil";
import { reportToMonitor } from "./chatMonitor";
import { chatFacts } from "./facts";
import { lineOf } from "./lines";
import * as messages from "./messages";

const { ChatChannel, Kind, virtualItem } = messages;
const BROADCAST = "###";
const SPECIAL_BROADCAST = 214;
const SYSTEM_TIPS = 514;
const CROSS_SERVER = 24001;
const WORLD_CHAT = 113;
const TIPS = 26008;
const TIPS_PERIOD = 26009;
/**
 * The number of characters kept of a typed line when it is shown; see typedBy.
 */
const LONGEST = 38;
/** Where the players' clients may post a broadcast. */
const POSTED: readonly number[] = [
  ChatChannel.cross,
  ChatChannel.own,
  ChatChannel.guild,
  ChatChannel.marriage,
  ChatChannel.world,
];

/** Carries what players and the game say to each other. */
export class ChatCtrl extends BaseCtrl {
  static get instance(): ChatCtrl {
    return BaseCtrl.single(ChatCtrl);
  }

  /** Who was said to be there, and whether he is. */
  private online: Replied<typeof messages.isOnline> = [0, false];

  override setup(): void {
    Channel.instance
      .subscribe(messages.chatPush, this, this.updateChat)
      .subscribe(messages.chatSent, this, this.chatReply)
      .subscribe(messages.chatRecord, this, this.getChatRecordReply)
      .subscribe(messages.blackList, this, this.getBlackListReply)
      .subscribe(messages.newBlackList, this, this.updateBlackList)
      .subscribe(messages.blackListChanged, this, this.blackListOptReply)
      .subscribe(messages.enemyList, this, this.updateEnemyList)
      .subscribe(messages.card, this, this.getChatPlayerDetailedInfoReply)
      .subscribe(messages.isOnline, this, this.humanIsOnline)
      .subscribe(messages.collected, this, this.ViweOterResReply)
      .subscribe(messages.gmAnswer, this, this.gmCommandReply)
      .subscribe(messages.chatInfo, this, this.getChatInfoReply)
      .subscribe(messages.chatInfoChanged, this, this.updateChatInfo);
    // Functions may open later in the game, so the tips are tried again at each change and once
    // right away below.
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.onFuncOpenUpdate);
    this.answerOthers();
    this.onFuncOpenUpdate();
    this.getBlackList();
    this.getCharInfo();
  }

  override requstData(): void {
    Channel.instance.publish(messages.askChatRecord);
  }

  private answerOthers(): void {
    // A function, so the model is looked up at each call and not already during setup.
    const model = () => ChatModel.instance;
    guildCall.send = (id, numbers, texts) => this.sendBroadCastMsgToChat(id, numbers, texts);
    Object.assign(chatFacts, {
      lines: () => model().allMessages.map(([message, channel]) => [lineOf(message), channel] as const),
      open: (channel) => openIfBuilt(ChatUtil.getChatPanelByChatType(channel) ?? 0),
      canShowOff: () => FuncOpenModel.instance.getFuncIsOpen(WORLD_CHAT),
      showOff: (numbers, texts) => this.sendShareMessage(numbers, texts),
      followLink: (target) => ChatUtil.linkHandler(target),
      card: () => model().otherPlayerInfo,
      askPlayer: (id) => this.getChatDetailedInfo([id]),
      confirmBlackList: (player) => model().showBlackListConfirmAlert(player),
    } satisfies Partial<typeof chatFacts>);
  }

  // ---- what the player and his features say

  sendChatMessage(content: messages.ChatContent): void {
    const [channel, kind, id, text, item, numbers, texts] = content;
    // A line without an item is sent with virtualItem in its place.
    Channel.instance.publish(messages.sendChat, [channel, kind, id, text, item ?? virtualItem, numbers, texts]);
    // Broadcasts also pass through here but carry another kind, so only typed text is reported.
    if (kind === Kind.text) this.nimBraChat(text);
  }

  /** Reports what the player has typed. */
  nimBraChat(text: string): void {
    // Nobody waits for the report; sending the line doesn't depend on it.
    void reportToMonitor(text);
  }

  /** Posts a broadcast in the channels of its row. */
  sendBroadCastMsgToChat(
    broadcastId: number,
    numParam: readonly number[] | null = null,
    strParam: readonly string[] | null = null,
  ): void {
    const isCrossOpen = FuncOpenModel.instance.getFuncIsOpen(CROSS_SERVER);
    // An unknown id has no row and posts nothing.
    for (const channel of BroadcastCfg.instance.getCfgById(broadcastId)?.channel ?? []) {
      // Skips channels that clients may not post in, and the cross-server one until its function
      // is open. With cross, guild and world in the row, cross closed and no guild, only world
      // gets the broadcast.
      if (!POSTED.includes(channel) || (channel === ChatChannel.cross && !isCrossOpen)) continue;
      if (channel === ChatChannel.guild && !jiazuFacts.guildName()) continue;
      this.post(broadcastId, channel, numParam ?? [], strParam ?? []);
    }
  }

  sendBroadCastMsgToChatNoLimit(broadcastId: number, channel: number): void {
    // Skips the checks of sendBroadCastMsgToChat: the caller picks the channel and answers for it.
    this.post(broadcastId, channel, [], []);
  }

  sendShareMessage(numParams: readonly number[], strParams: readonly string[]): void {
    this.post(SHOW_OFF, ChatChannel.world, numParams, strParams);
  }

  private post(id: number, channel: number, numbers: readonly number[], texts: readonly string[]): void {
    // The text is just a fixed mark; the row id with its numbers and texts carries the content.
    this.sendChatMessage([channel, Kind.broadcast, id, BROADCAST, virtualItem, numbers, texts]);
  }

  // ---- requests

  getBlackList(): void {
    Channel.instance.publish(messages.askBlackList);
  }

  getCharInfo(): void {
    Channel.instance.publish(messages.askChatInfo);
  }

  getChatDetailedInfo([id]: readonly [id: number]): void {
    Channel.instance.publish(messages.askCard, [id]);
  }

  askCollected(id: number): void {
    Channel.instance.publish(messages.askCollected, [id]);
  }

  blackListOpt(change: readonly [player: messages.Blocked, way: number]): void {
    Channel.instance.publish(messages.changeBlackList, change);
  }

  // ---- what comes in

  updateChat(body: readonly messages.ChatMessage[], isRecord = false): void {
    // Only the first message of a body is read, so several lines need several calls.
    const [message] = body;
    const content = message?.[1];
    if (!message || !content) return;
    // Must come before the checks on the sender, since the server's broadcasts take their own
    // path.
    if (content[0] === ChatChannel.server) {
      this.broadcast(message);
      return;
    }
    const [sender] = message;
    const id = sender?.[0];
    // Holds for recorded lines as well. A line without a sender id can't be blocked.
    if (id && ChatModel.instance.isPlayerInBlackList(id)) return;
    const isTyped = !!id && content[1] === Kind.text;
    // Only text typed by a player goes through the word filter and the cut; all else reaches the
    // model unchanged.
    ChatModel.instance.updateChat([isTyped ? typedBy(sender, content) : message], isRecord);
  }

  private broadcast([sender, content]: messages.ChatMessage): void {
    const [, , id, , item, numbers, texts] = content;
    const row = BroadcastCfg.instance.getCfgById(id);
    // Drops broadcasts without a row and those meant for a later day: serverDay 3 is silent on
    // open day 2, while 0 sets no limit.
    if (!row || (row.serverDay !== 0 && PlayerModel.instance.openDay < row.serverDay)) return;
    const html = ChatUtil.parseBroadcaset(content);
    // A special broadcast gets a window of its own and appears neither as a notice nor in chat.
    if (row.specialBroadcast === 1) {
      WindowManager.instance.open(SPECIAL_BROADCAST, html);
      return;
    }
    // content and chat are independent switches: a row may give a notice, chat lines, both or
    // neither.
    if (row.content) ServerBroadcastManager.instance.addBroadcast(html);
    if (!row.chat) return;
    for (const [i, channel] of row.channel.entries()) {
      if (channel <= 1) continue;
      // Rebuilds the line for each channel of the row, since the message itself came in on the
      // server's channel.
      const line = [channel, Kind.broadcast, row.broadcastId, BROADCAST, item, numbers, texts] as const;
      // Goes straight to the model, past the black list and the word filter. The last argument is
      // true just for the first channel in the row.
      ChatModel.instance.updateChat([[sender, line]], false, i === 0);
    }
  }

  private chatReply([code]: Replied<typeof messages.chatSent>): void {
    noticeError(code);
    // Sent for success and failure alike; listeners tell them apart by the code.
    GlobalData.dispatcher.event("SEND_RESULT", code);
  }

  private getChatRecordReply([lines]: Replied<typeof messages.chatRecord>): void {
    // It holds all that was heard before a broken line, too.
    ChatModel.instance.forgetLines();
    // Lines are passed one at a time because updateChat reads only the first of a body.
    for (const line of lines) this.updateChat([line], true);
  }

  private getBlackListReply([list]: Replied<typeof messages.blackList>): void {
    // The whole list is replaced, also when it arrives as a change through updateBlackList.
    ChatModel.instance.blackList = list;
    GlobalData.dispatcher.event("CHAT_BLACK_LIST_UPDATE");
  }

  private updateBlackList(changed: Replied<typeof messages.newBlackList>): void {
    this.getBlackListReply(changed);
  }

  private blackListOptReply([code]: Replied<typeof messages.blackListChanged>): void {
    // Only reports the result. The list itself changes when the server sends the new one.
    noticeError(code);
  }

  private updateEnemyList([list]: Replied<typeof messages.enemyList>): void {
    ChatModel.instance.enemyList = list;
    GlobalData.dispatcher.event("CHAT_ENEMY_LIST_UPDATE");
  }

  private getChatInfoReply([facesSent]: Replied<typeof messages.chatInfo>): void {
    ChatModel.instance.sendVipFaceTime = facesSent;
    GlobalData.dispatcher.event("CHAT_FACES_UPDATE");
  }

  private updateChatInfo(changed: Replied<typeof messages.chatInfoChanged>): void {
    this.getChatInfoReply(changed);
  }

  // ---- other players

  private humanIsOnline(state: Replied<typeof messages.isOnline>): void {
    // Just kept for the card: it has to arrive before the card does, since a later state doesn't
    // alter a card already stored.
    this.online = state;
  }

  private getChatPlayerDetailedInfoReply(card: messages.CardTuple): void {
    const [, base, , , , , , , , , , , , , , marriage, , , , , , , , flag] = card;
    const [id, isThere] = this.online;
    // The last known state counts only if it is about this very player. With [5, true] stored, the
    // card of player 7 shows him as offline.
    const IsOnline = id === base[0] && isThere;
    // The named property is put on a copy of the array, so the received tuple stays as it was.
    // Spreading the stored card into a new array would lose IsOnline.
    ChatModel.instance.otherPlayerInfo = Object.assign([...card] as unknown as messages.CardTuple, { IsOnline });
    // A short extract for features that needn't know the card's layout; set before the event, so
    // listeners can read it.
    chatFacts.player = {
      guildName: base[7],
      partnerName: marriage?.[1] ?? "",
      power: base[8],
      isOnline: IsOnline,
      isMarked: flag === 1,
    };
    GlobalData.dispatcher.event("OTHER_PLAYER_INFO");
  }

  private ViweOterResReply([id, collected]: Replied<typeof messages.collected>): void {
    ChatModel.instance.otherCollected = { id, collected };
    // The same event as for the card. The two replies arrive separately, so a listener can't tell
    // from the event which one has come.
    GlobalData.dispatcher.event("OTHER_PLAYER_INFO");
  }

  // ---- testers

  /** Publishes "id#type$value#type$value ..." as a request: type 1 is a number, 2 a truth value, all others are texts. */
  gmTestCommand(command: string): void {
    // "100#1$5#3$abc" publishes request 100 with [5, "abc"].
    const [id = "", ...pieces] = command.split("#");
    const args: Value[] = [];
    for (const piece of pieces) {
      const [type, value = "", ...rest] = piece.split("$");
      // A piece without exactly one "$" drops the whole command, and nothing is sent.
      if (!piece.includes("$") || rest.length > 0) return;
      // For type 2 any text that isn't empty means true, so "2$0" is true as well.
      args.push(type === "1" ? Number.parseInt(value, 10) : type === "2" ? value !== "" : value);
    }
    const request = Number.parseInt(id, 10) as MessageId<readonly Value[]>;
    // A bare id is published without a body, not with an empty list.
    if (pieces.length > 0) Channel.instance.publish(request, args);
    else Channel.instance.publish(request as MessageId<null>);
  }

  private gmCommandReply(answer: Replied<typeof messages.gmAnswer>): void {
    console.info("gm:", ...answer);
  }

  // ---- tips of the system

  private onFuncOpenUpdate(): void {
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(SYSTEM_TIPS);
    // The check for a running timer keeps repeated updates from starting a second chain of tips.
    if (isOpen && !timer.has(this, this.buildSystemMassage)) this.buildSystemMassage();
  }

  /** One of the tips on what is open to the player, and the next one later. */
  buildSystemMassage(): void {
    const [period = 0] = BlendCfg.instance.getIntParam(TIPS_PERIOD) ?? [];
    // The next round is set before the check below, so the chain goes on even while the tips are
    // closed. Without a positive period no further tip is timed.
    if (period > 0) timer.after(period, this, this.buildSystemMassage);
    if (!FuncOpenModel.instance.getFuncIsOpen(SYSTEM_TIPS)) return;
    const pairs = BlendCfg.instance.getStringParam(TIPS) ?? [];
    // The list alternates between function id and tip: from ["113", "a", "514", "b"] the texts at
    // odd places stay if the function named just before them is open.
    const tips = pairs.filter((_, i) => i % 2 === 1 && FuncOpenModel.instance.getFuncIsOpen(Number(pairs[i - 1])));
    // With no tip left the index is 0 and the result undefined, so nothing is shown.
    const tip = tips[Math.floor(Math.random() * tips.length)];
    if (tip) ChatModel.instance.updateChat([[null, [ChatChannel.system, Kind.text, 0, tip, null, [], []]]]);
  }
}

/** What somebody has typed, fit to be shown. */
function typedBy(sender: messages.ChatSender, content: messages.ChatContent): messages.ChatMessage {
  const [channel, kind, id, text, ...rest] = content;
  const model = ChatModel.instance;
  // Filters first, then cuts, and formats the faces last, so the cut can't fall inside what the
  // formatting has produced. Of 50 filtered characters the first 38 remain.
  const shown = model.chatFaceformatStr(model.wordReplace(text).slice(0, LONGEST));
  return [sender, [channel, kind, id, shown, ...rest]];
}
