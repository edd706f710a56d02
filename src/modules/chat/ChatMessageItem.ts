/*
 * Lays out one chat line and sets its own height to fit. A message with a sender id gets head,
 * name row and either a bubble or a moving face; one without goes to specialBox. The player's own
 * lines are mirrored to the right edge, so most positions come in two forms. Taps on the head or
 * the shield hand the sender on to other windows.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { CustomClip } from "../common/CustomClip";
import { DesignationCfg } from "../config/DesignationCfg";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { pieceOf } from "../player_head/pieces";
import { ChatModel } from "./ChatModel";
import { ChatUtil } from "./ChatUtil";
import { textOf } from "./lines";
import { type ChatMessage, type ChatSender, Kind } from "./messages";
import { ChatMessageItemUI } from "./ui/ChatMessageItemUI";

const MAN = 1;
const CHAT_FRAME = 3;
const [BLOCK, OWN_TITLE] = [901702, 900825];
const [WIDTH, SIDE, GAP] = [556, 96, 8];
/** Room for words in a bubble, and what it leaves around them. */
const [LONGEST, PADDING, ABOVE, TAIL] = [396, 24, 14, 12];
const [TOP, LEAST_HEIGHT, FACE] = [36, 60, 98];

/** What somebody has said beside his head, the player's own on the right; news have the whole width. */
export class ChatMessageItem extends ChatMessageItemUI {
  private moving: CustomClip | null = null;

  protected override initialize(): void {
    super.initialize();
    const { style } = this.wordsHtml;
    style.fontSize = 24;
    style.leading = 8;
    style.color = "#ffffff";
    this.wordsHtml.on("linkTap", null, ChatUtil.linkHandler);
    this.head.on("click", this, this.showSender);
    this.shieldImg.on("click", this, this.askToBlock);
  }

  override setData(message: ChatMessage | null): void {
    // The same message object is not laid out again, so a change made inside it would not show.
    if (message === this.data) return;
    super.setData(message);
    if (!message) return;
    const [sender] = message;
    this.commonBox.visible = !!sender?.[0];
    this.specialBox.visible = !sender?.[0];
    if (sender?.[0]) {
      this.height = this.showWords(message, sender);
      return;
    }
    this.specialBox.data = message;
    this.height = this.specialBox.height;
  }

  protected override onDestroy(): void {
    // showFace may have taken the clip out of the faceBox, where destroying the row would no
    // longer reach it.
    this.moving?.destroy();
    super.onDestroy();
  }

  private showWords(message: ChatMessage, sender: ChatSender): number {
    const [, [, kind, id]] = message;
    const isOwn = sender[0] === PlayerModel.instance.actorId;
    this.showHead(sender, isOwn);
    const isFace = kind === Kind.face;
    this.bgImg.visible = this.wordsHtml.visible = !isFace;
    this.faceBox.visible = isFace;
    this.showFace(isFace ? id : 0);
    if (isFace) {
      // The player's own face starts at 556 - 96 - 98 = 362, anyone else's at 96.
      this.faceBox.x = isOwn ? WIDTH - SIDE - FACE : SIDE;
      return TOP + FACE + 6;
    }
    const words = this.wordsHtml;
    // The words are first wrapped at the greatest width and measured, then the field shrinks to
    // what they really use, plus one pixel to spare.
    words.width = LONGEST;
    words.innerHTML = textOf(message);
    const width = Math.min(LONGEST, words.contextWidth);
    words.width = width + 1;
    // Words 100 wide need a bubble of 100 + 48 + 12 = 160.
    const bubble = width + 2 * PADDING + TAIL;
    const height = Math.max(LEAST_HEIGHT, words.contextHeight + 2 * ABOVE);
    this.bgImg.skin = bubbleOf(sender[13]);
    this.bgImg.size(bubble, height);
    // The tail points to the head.
    this.bgImg.scaleX = isOwn ? -1 : 1;
    // A negative scale draws leftwards from x, so the player's own bubble is placed by its right
    // edge: at 468, a width of 160 covers 308 to 468.
    this.bgImg.pos(isOwn ? WIDTH - SIDE + GAP : SIDE - GAP, TOP);
    // The tail's room lies on the side of the head. For a bubble of 160 the words start at 332 on
    // the right side and at 124 on the left.
    words.pos(isOwn ? WIDTH - SIDE + GAP - bubble + PADDING : SIDE - GAP + TAIL + PADDING, 0);
    words.y = TOP + Math.round((height - words.contextHeight) / 2);
    return TOP + height;
  }

  private showHead(sender: ChatSender, isOwn: boolean): void {
    const [, , name, occ, , svip, , , , , vip, icon, frame, , , , title] = sender;
    this.head.x = isOwn ? WIDTH - 84 : 0;
    this.head.setHeadIcon(icon, occ);
    this.head.setHeadBg(frame);
    this.head.showVip(vip > 0 || svip > 0);
    this.head.setVip(vip, svip);
    this.nameTxt.text = name;
    this.sexImg.skin = occ === MAN ? "common/icon_lt_nan.png" : "common/icon_lt_nv.png";
    const picture = DesignationCfg.instance.getCfgById(title)?.picture;
    this.titleImg.skin = picture ? `resources/icon/designation/${picture}.png` : "";
    this.titleImg.visible = !!picture;
    this.shieldImg.visible = !isOwn;
    const parts: readonly Sprite[] = [this.sexImg, this.nameTxt, this.titleImg, this.shieldImg];
    let end = 0;
    // The player's own row runs in reverse, so the sex icon ends up next to his head.
    for (const part of isOwn ? [this.titleImg, this.nameTxt, this.sexImg] : parts) {
      // Hidden parts take no room, so a missing title leaves no hole.
      if (!part.visible) continue;
      part.x = end;
      end += (part === this.nameTxt ? this.nameTxt.textWidth : part.width) + GAP;
    }
    // The loop adds a gap after the last part too, and the extra GAP takes it back. Parts of 20
    // and 80 give an end of 116 and x = 352, so the row ends exactly at 460.
    this.namebox.x = isOwn ? WIDTH - SIDE - end + GAP : SIDE;
  }

  private showFace(id: number): void {
    if (id === 0) {
      // The clip is only detached, so that the row can use it again for a later face.
      this.moving?.removeSelf();
      return;
    }
    this.moving ??= CustomClip.createClip(`face${id}`);
    ChatModel.instance.setFaceEffFrame(this.moving, id);
    this.moving.interval = 100;
    this.faceBox.addChild(this.moving);
    this.moving.play();
  }

  /** The player himself chooses here what the others see beside his name. */
  private showSender(): void {
    const sender = this.data?.[0];
    // A tap on somebody else's head fires an event that the chat page answers with the small card.
    if (sender?.[0] === PlayerModel.instance.actorId) WindowManager.instance.openDialog(OWN_TITLE);
    else if (sender) GlobalData.dispatcher.event("CHAT_SHOWOPR", [sender]);
  }

  private askToBlock(): void {
    const sender = this.data?.[0];
    if (sender) WindowManager.instance.openDialog(BLOCK, sender);
  }
}

/** The frame that somebody has chosen for his words. */
const bubbleOf = (id: number): string => `chat/${pieceOf(CHAT_FRAME, id)?.src ?? "50001"}.png`;
