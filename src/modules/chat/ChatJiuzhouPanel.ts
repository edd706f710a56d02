/*
 * Runs the chat page: the tabs, the lines and the input row. The window's panelId picks the
 * channel, and with it the row class, the event listened to and where the player's words go. New
 * lines arrive in ChatModel, whose event leads to updateView; that copies them into the list,
 * clears the unread flag and decides whether to scroll. Typed text passes the checks of
 * inputEnterHandler before say sends it, and SEND_RESULT later empties the box. The phrase and
 * face windows write to the same currChatChannel, so it has to be set when a page opens.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Make } from "../../engine/layout/blueprint";
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import { BlendCfg } from "../config/BlendCfg";
import type { ItemRender } from "../core/ItemRender";
import { WindowManager } from "../core/WindowManager";
import { factionFacts } from "../faction/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { GuideModel } from "../guide/GuideModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { vaultlogsFacts } from "../vaultlogs/facts";
import { CustomList } from "../widgets/CustomList";
import { ChatCtrl } from "./ChatCtrl";
import { ChatMessageItem } from "./ChatMessageItem";
import { ChatModel } from "./ChatModel";
import { channels } from "./channels";
import { ChatChannel, type ChatMessage, type ChatSender, Kind, virtualItem } from "./messages";
import { ownSender } from "./ownSender";
import { SystemMessageItem } from "./SystemMessageItem";
import { ChatViewUI } from "./ui/ChatViewUI";

const [PHRASES, FACES, ENEMIES, BLACK_LIST] = [146, 149, 720, 901701];
const [BACK_GUIDE, SEND_GUIDE, TALK_GUIDE] = [79, 93, 3902];
const TALK_ALONE = 26010;
const LIMIT = 38;
/** Who has scrolled further up reads old lines: new ones don't take them away. */
const AT_THE_END = 80;

/**
 * Channel 0 marks a page of people, which has no lines and no dot.
 */
type Tab = readonly [button: Button, panelId: number, channel: number, dot?: Image];

/** What is said in one channel; which one, its window tells. The other channels are a tap away. */
export class ChatJiuzhouPanel extends ChatViewUI {
  private list: CustomList<ChatMessage> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.needOpenOrCloseAnim = false;
    this.listBox.visible = this.emptyBox.visible = false;
    this.inputTxt.maxChars = LIMIT;
    this.regGuideSpr(BACK_GUIDE, this.img_close);
    this.regGuideSpr(SEND_GUIDE, this.sendBtn);
    this.img_close.on("click", this, this.close);
    this.faceBtn.on("click", this, this.faceBtnHandler);
    this.funBtn.on("click", this, () => WindowManager.instance.open(PHRASES));
    this.maskBox.on("click", this, this.unlockHintWord);
    this.sendBtn.on("click", this, this.inputEnterHandler);
    this.inputTxt.on("enter", this, this.inputEnterHandler);
    this.newImg.on("click", this, this.showNewest);
    this.oprBox.on("click", this, () => {
      this.oprBox.visible = false;
    });
    // A tap on the card must not bubble up to oprBox, whose handler above would hide the card
    // under the player's finger.
    this.compPlayerOpr.on("click", null, (info: { stopPropagation(): void }) => info.stopPropagation());
  }

  private get tabs(): readonly Tab[] {
    return [
      [this.jiuzhouBtn, 147, ChatChannel.world, this.jiuzhouDot],
      [this.benfuBtn, 150, ChatChannel.own, this.benfuDot],
      [this.crossBtn, 231, ChatChannel.cross, this.crossDot],
      [this.factionBtn, 276, ChatChannel.guild, this.factionDot],
      [this.marriageBtn, 2502, ChatChannel.marriage, this.marriageDot],
      [this.xitongBtn, 151, ChatChannel.system, this.xitongDot],
      [this.enemyBtn, ENEMIES, 0],
      [this.btnBlack, BLACK_LIST, 0],
    ];
  }

  /** 0 for pages of people. */
  protected get channel(): number {
    // The 0 of a people page survives because ?? replaces only null and undefined; with || it
    // would turn into the world channel. A panelId that is in no tab does fall back to world.
    return this.tabs.find(([, panelId]) => panelId === this.panelId)?.[2] ?? ChatChannel.world;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const [button, panelId] of this.tabs) {
      button.selected = panelId === this.panelId;
      // The tab of the page itself gets no listener, so a tap on it doesn't open the same window
      // again.
      if (panelId !== this.panelId) this.addAutoListener(button, "click", this, this.openTab, [panelId]);
    }
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_LEVEL", this, this.updateInput);
    this.addAutoListener(dispatcher, "GUIDE_CUR_UPDATE", this, this.judgeCanInput);
    this.addAutoListener(dispatcher, "CHECKED_FACE", this, this.inputHandler);
    this.addAutoListener(dispatcher, "SEND_RESULT", this, this.chatSendResult);
    this.addAutoListener(dispatcher, "CHAT_SHOWOPR", this, this.showOprUI);
    // Who goes on to the whole card leaves the small one, and with it what keeps taps from the page.
    this.addAutoListener(dispatcher, "OTHER_PLAYER_INFO", this, () => {
      this.oprBox.visible &&= this.compPlayerOpr.visible;
    });
    this.addAutoListener(dispatcher, "CHAT_UPDATE", this, () => this.callLater(this.onChatUpdate));
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.updateFuncOpen);
    // A channel without a record in channels has no event, and its page then refreshes only on
    // opening.
    const event = channels[this.channel]?.event;
    if (event) this.addAutoListener(dispatcher, event, this, () => this.callLater(this.updateView));
  }

  override onOpened(): void {
    super.onOpened();
    this.oprBox.visible = this.newImg.visible = false;
    // A page of people leaves the channel as it was, so that writing never targets channel 0.
    if (this.channel > 0) ChatModel.instance.currChatChannel = this.channel;
    this.inputBox.visible = this.channel !== ChatChannel.system && this.channel > 0;
    this.updateFuncOpen();
    this.updateInput();
    this.updateView();
    this.showNewest();
  }

  protected override onCloseed(): void {
    // Both helper windows write for this page, so they don't outlive it.
    for (const id of [PHRASES, FACES]) WindowManager.instance.close(id);
    super.onCloseed();
  }

  // ---- lines

  protected updateView(): void {
    const { channel } = this;
    if (channel === 0) return;
    const row: Make<ItemRender<ChatMessage>> = channel === ChatChannel.system ? SystemMessageItem : ChatMessageItem;
    // The list is built on the first update, since its row class depends on the channel; later
    // updates reuse it.
    if (!this.list) {
      const { width, height } = this.msgBox;
      this.list = CustomList.create<CustomList<ChatMessage>>("v", 0, 0, width, height, row as Make<ItemRender>, 25);
      this.list.fadeInTween = false;
      this.msgBox.addChild(this.list);
    }
    const { list } = this;
    // This must be measured before the new lines go in, because they move the scroller's maximum.
    // With a maximum of 1000, a position of 930 counts as the end and 900 doesn't.
    const wasAtTheEnd = list.scrollPos >= list.scroller.max - AT_THE_END;
    const lines = ChatModel.instance.messagesOf(channel);
    // The last lines are compared as objects, not by count: once the model's cap is reached, each
    // new line pushes out an old one and the length stays the same.
    const isNew = lines.at(-1) !== list.datas.at(-1);
    // The model pushes to and splices its own array in place. A copy keeps the shown lines apart
    // from it, so the comparison above still has the old last line to look at.
    list.datas = [...lines];
    this.emptyBox.visible = lines.length === 0;
    this.emptyTxt.text = "还没有人说话";
    // The flag is cleared before onChatUpdate reads it; the other way round, the dot of the open
    // channel would stay lit.
    ChatModel.instance.setNoSeeMessageFlag(channel, false);
    this.onChatUpdate();
    // The player's own line scrolls into view even if he was reading further up. System lines have
    // a null sender and give undefined here.
    const isOwn = lines.at(-1)?.[0]?.[0] === ownSender()[0];
    if (wasAtTheEnd || isOwn) this.showNewest();
    else if (isNew) this.newImg.visible = true;
  }

  private showNewest(): void {
    this.newImg.visible = false;
    // On pages of people the list stays null and nothing scrolls.
    this.list?.scrollTo(this.list.scroller.max);
  }

  private onChatUpdate(): void {
    const { noSeeMessageDic } = ChatModel.instance;
    // Channels without an entry in the map give undefined, which counts as nothing new.
    for (const [, , channel, dot] of this.tabs) if (dot) dot.visible = noSeeMessageDic.get(channel) === true;
  }

  // ---- channels

  private openTab(panelId: number): void {
    WindowManager.instance.open(panelId);
  }

  private updateFuncOpen(): void {
    for (const [button, , channel] of this.tabs) {
      const funcId = channels[channel]?.funcId ?? 0;
      // A tab whose channel has no funcId, or 0, is always shown; the others wait for their
      // function to open.
      button.visible = funcId === 0 || FuncOpenModel.instance.getFuncIsOpen(funcId);
    }
    this.onChatUpdate();
  }

  private showOprUI(sender: ChatSender): void {
    this.oprBox.visible = this.compPlayerOpr.visible = true;
    this.compPlayerOpr.setChatPlayerInfo(sender);
  }

  // ---- the player's own words

  private get isLocked(): boolean {
    // The layer has to be passed, not just reached: with an unlock value of 10, layer 10 is still
    // locked and layer 11 is free.
    return vaultlogsFacts.currentLayer() <= ChatModel.instance.getUnlockLv(0);
  }

  private updateInput(): void {
    this.setInputPrompt();
    this.judgeCanInput();
  }

  private judgeCanInput(): void {
    const { isLocked } = this;
    this.inputTxt.editable = !isLocked;
    // While typing is locked, the mask takes the taps meant for the input and leads to
    // unlockHintWord instead.
    this.maskBox.visible = isLocked;
    this.funBtn.visible = !isLocked;
    this.faceBtn.visible = !isLocked && !DeviceInfoManager.isIOSShenhe();
  }

  private unlockHintWord(): void {
    const needed = ChatModel.instance.getUnlockLv(1);
    // Phrases have a level of their own, so a player who can't type yet may still be offered them
    // here.
    if (this.level < needed) notice(`人物达到${needed}级开启快捷语句功能`);
    else if (this.isLocked) WindowManager.instance.open(PHRASES);
  }

  private setInputPrompt(): void {
    // The prompt is left alone while the player is in the field.
    if (this.inputTxt.hasFocus) return;
    // Index 0 is compared with the tomb layer, index 1 with the role level; missing values count
    // as 0.
    const [layer = 0, phrases = 0] = [0, 1].map((index) => ChatModel.instance.getUnlockLv(index));
    if (this.level < phrases) this.inputTxt.prompt = `${phrases}级可发送快捷语句`;
    else this.inputTxt.prompt = this.isLocked ? `倒斗${layer}号墓可自由聊天` : "点击输入聊天内容";
  }

  private faceBtnHandler(): void {
    const needed = ChatModel.instance.getUnlockLv(2);
    if (this.level < needed) notice(`等级达到${needed}解锁`);
    else if (WindowManager.instance.isOpened(FACES)) WindowManager.instance.close(FACES);
    else WindowManager.instance.open(FACES);
  }

  private inputEnterHandler(): void {
    const model = ChatModel.instance;
    const { text } = this.inputTxt;
    // The first check that fails gives the only notice, and the text stays in the box.
    if (this.isLocked) notice(`倒斗${model.getUnlockLv(0)}号墓开启`);
    else if (model.currChatChannel === ChatChannel.own && !factionFacts.hasNineDoor()) notice("请先加入九门");
    else if (text === "") notice("发送内容不能为空");
    else if (!model.isValidContent(text)) notice("包含非法字符");
    else this.say(text);
  }

  private say(text: string): void {
    const model = ChatModel.instance;
    const content = [model.currChatChannel, Kind.text, 0, text, virtualItem, [], []] as const;
    // The parameter works as a chance between 0 and 1: 0.3 keeps about three in ten of these lines
    // local. Without it the chance is 0 and every line is sent.
    const [alone = 0] = BlendCfg.instance.getIntParam(TALK_ALONE) ?? [];
    // Beginners who only learn how to talk needn't be heard by everybody.
    if (GuideModel.instance.curGuide?.id === TALK_GUIDE && Math.random() < alone) {
      const [channel, kind, id, , ...rest] = content;
      // This line skips the server and goes straight into the model. The raw text is left out of
      // the destructuring above and replaced by its escaped form with face pictures.
      model.updateChat([[ownSender(), [channel, kind, id, model.chatFaceformatStr(text), ...rest]]]);
      // Nothing was sent, so no result will come to empty the box.
      this.inputTxt.text = "";
    } else ChatCtrl.instance.sendChatMessage(content);
    // Remembered so that chatSendResult can tell whether the box still holds the text that was
    // sent.
    model.sendChatInfo = text;
  }

  /** What was refused stays to be mended. */
  private chatSendResult(code: number): void {
    // The box is emptied only for code 0 and unchanged text; what the player typed while waiting
    // is kept.
    if (code === 0 && this.inputTxt.text === ChatModel.instance.sendChatInfo) this.inputTxt.text = "";
  }

  /** A face joins the text; without one it is sent by itself. */
  private inputHandler(): void {
    const { checkedFace, currChatChannel } = ChatModel.instance;
    // Picks are only ever appended to checkedFace, so the last entry is the face just tapped.
    const code = checkedFace.at(-1) ?? "";
    // A face counts with the full length of its code: 36 characters and a code of 4 make 40, over
    // the limit of 38.
    if (this.inputTxt.text.length + code.length > LIMIT) {
      notice(`最大输入字数${LIMIT}个`);
    } else if (this.inputTxt.text === "") {
      ChatCtrl.instance.sendChatMessage([currChatChannel, Kind.text, 0, code, virtualItem, [], []]);
      WindowManager.instance.close(FACES);
    } else {
      this.inputTxt.text += code;
      this.inputTxt.focus();
    }
  }

  private get level(): number {
    return PlayerModel.instance.level;
  }
}

const notice = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);
