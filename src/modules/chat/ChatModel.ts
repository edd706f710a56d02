import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { alert } from "../common/alerts";
import type { CustomClip } from "../common/CustomClip";
import { ModulesUtil } from "../common/ModulesUtil";
import { StringUtils } from "../common/StringUtils";
import { BlendCfg } from "../config/BlendCfg";
import { BroadcastCfg } from "../config/BroadcastCfg";
import { ChatFaceCfg } from "../config/ChatFaceCfg";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ChatCtrl } from "./ChatCtrl";
import { channels } from "./channels";
import {
  Block,
  type Blocked,
  type CardTuple,
  ChatChannel,
  type ChatMessage,
  type ChatSender,
  type Collected,
  type Enemy,
  Kind,
  virtualItem,
} from "./messages";

const P = {
  unlockLevels: 26001,
  expertFaces: 26002,
  expertFaceLevel: 26003,
  caps: 26005,
  mostBlocked: 26007,
  mostEnemies: 26016,
} as const;
const DEFAULT_CAP = 50;
const NORMAL_FACES = 0;

/** The card of another player, and whether he is there. */
export type OtherPlayer = CardTuple & { readonly IsOnline: boolean };
export type Heard = readonly [message: ChatMessage, channel: number];

const intOf = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;

/** What has been said, who is not to be heard, and the player who was looked at last. */
export class ChatModel {
  static get instance(): ChatModel {
    return ModulesUtil.getInstance(ChatModel);
  }

  readonly virtualItem = virtualItem;
  /** The channel that the player writes to. */
  currChatChannel: number = ChatChannel.world;
  blackList: readonly Blocked[] = [];
  enemyList: readonly Enemy[] = [];
  /** 1 from the moment that the player has changed his black list. */
  blackListOpt = -1;
  otherPlayerInfo: OtherPlayer | null = null;
  /** All appearances of the player who was asked for last. */
  otherCollected: { readonly id: number; readonly collected: Collected } | null = null;
  /** 0 the faces that stand in texts, 1 those that move. */
  faceType = NORMAL_FACES;
  readonly checkedFace: string[] = [];
  sendVipFaceTime = 0;
  /** What the player has written last. */
  sendChatInfo = "";
  hasNewMarriageMsg = false;
  /** By channel: there are lines that the player hasn't looked at. */
  readonly noSeeMessageDic = new Map<number, boolean>();
  /** What was heard in all channels, the oldest first. */
  readonly allMessages: Heard[] = [];
  private readonly lists = new Map<number, ChatMessage[]>();

  get maxCacheMessageNum(): readonly number[] {
    return BlendCfg.instance.getIntParam(P.caps) ?? [];
  }

  get maxExpertFaceTime(): number {
    return intOf(P.expertFaces);
  }

  get minSendVipFaceLv(): number {
    return intOf(P.expertFaceLevel);
  }

  get mostBlocked(): number {
    return intOf(P.mostBlocked);
  }

  get mostEnemies(): number {
    return intOf(P.mostEnemies);
  }

  /** 0: the tomb level after which free text may be typed; the role level 1: for phrases, 2: for faces. */
  getUnlockLv(index: number): number {
    return BlendCfg.instance.getIntParam(P.unlockLevels)?.[index] ?? 0;
  }

  /** The lines of a channel, the oldest first. */
  messagesOf(channel: number): readonly ChatMessage[] {
    return this.lists.get(channel) ?? [];
  }

  /** Keeps the first message. `isRecord`: it is an old one. */
  updateChat([message]: readonly [ChatMessage] | readonly ChatMessage[], isRecord = false, pushAll = true): void {
    if (!message) return;
    const [channel] = message[1];
    if (!isRecord) this.setNoSeeMessageFlag(channel, true);
    const record = channels[channel];
    if (record) {
      const list = this.lists.get(channel) ?? [];
      this.lists.set(channel, list);
      list.push(message);
      this.isDeleteMessage(list, channel);
      const { event } = record;
      if (event === "MARRIAGE_MESSAGE_UPDATE" || event === "ENEMY_MESSAGE_UPDATE") {
        if (event === "MARRIAGE_MESSAGE_UPDATE" && !isRecord) this.hasNewMarriageMsg = true;
        GlobalData.dispatcher.event(event, isRecord);
      } else GlobalData.dispatcher.event(event);
    }
    if (pushAll) {
      this.allMessages.push([message, channel]);
      this.isDeleteMessage(this.allMessages, ChatChannel.own);
    }
    GlobalData.dispatcher.event("CHAT_UPDATE");
  }

  forgetLines(): void {
    this.lists.clear();
    this.allMessages.length = 0;
  }

  /** The oldest lines go first. */
  private isDeleteMessage(list: unknown[], capIndex: number): void {
    const cap = this.maxCacheMessageNum[capIndex] || DEFAULT_CAP;
    list.splice(0, list.length - cap);
  }

  setNoSeeMessageFlag(channel: number, isNew: boolean): void {
    this.noSeeMessageDic.set(channel, isNew);
    if (channel === ChatChannel.marriage && !isNew) this.hasNewMarriageMsg = false;
  }

  /** Shows a broadcast, filled with texts, as a line of the system. */
  buildSystemMsg(broadcastId: number, texts: readonly string[]): void {
    if (!BroadcastCfg.instance.getCfgById(broadcastId)) return;
    const content = [ChatChannel.system, Kind.broadcast, broadcastId, "###", virtualItem, [], texts] as const;
    this.updateChat([[null, content]]);
  }

  // ---- texts and faces

  isValidContent(text: string): boolean {
    return StringUtils.isAllowed(text);
  }

  wordReplace(text: string): string {
    return StringUtils.mask(text);
  }

  /** Makes rich text of a plain one: its faces become pictures, all else stays what it was, markup and "###" too. */
  chatFaceformatStr(text: string): string {
    const plain = escapeHtml(text).replace(/#{3,}/g, (signs) => "&#35;".repeat(signs.length));
    const images = ChatFaceCfg.instance.getFaceImgsByType(NORMAL_FACES);
    return ChatFaceCfg.instance
      .getFaceNamesByType(NORMAL_FACES)
      .reduce((shown, pattern, i) => shown.replace(pattern, () => images[i] ?? ""), plain);
  }

  setFaceEffFrame(clip: CustomClip, faceId: number): void {
    clip.setEffect(`face${faceId}`);
  }

  // ---- people

  isPlayerInBlackList(id: number | string): boolean {
    return this.blackList.some(([blocked]) => `${blocked}` === `${id}`);
  }

  /** Asks whether somebody shall be heard no more, or again. */
  showBlackListConfirmAlert([id, , name]: ChatSender): void {
    const change = (way: number) => () => this.changeBlackList(id, name, way);
    if (this.isPlayerInBlackList(id)) {
      alert("温馨提示", "是否确认取消屏蔽该玩家聊天信息，并将该玩家移除黑名单?", [change(Block.remove)], []);
    } else if (this.blackList.length >= this.mostBlocked) {
      SystemNoticeManager.instance.addNotice("黑名单已达上限", true);
    } else {
      alert("温馨提示", "是否确认屏蔽该玩家聊天信息，并将该玩家加入黑名单?", [change(Block.add)], []);
    }
  }

  changeBlackList(id: number, name: string, way: number): void {
    this.blackListOpt = 1;
    ChatCtrl.instance.blackListOpt([[id, name], way]);
  }
}
