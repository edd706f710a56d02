/*
 * Draws one face of the picker, as a still picture or a moving clip depending on the model's
 * faceType, and acts on a tap. A still face only adds its code to checkedFace and fires
 * CHECKED_FACE, which the chat page answers by putting the code into its text. A moving face goes
 * out at once as a message of its own, and the picker closes.
 */
import { GlobalData } from "../../base/GlobalData";
import { CustomClip } from "../common/CustomClip";
import { ChatFaceCfg } from "../config/ChatFaceCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { VipModel } from "../vip/VipModel";
import { ChatCtrl } from "./ChatCtrl";
import { ChatModel } from "./ChatModel";
import { Kind, virtualItem } from "./messages";
import { ChatFaceItemUI } from "./ui/ChatFaceItemUI";

const FACES = 149;
const TOP = 15;
const FRAME_MS = 100;
/** Faces from here on are drawn larger than their cell. */
const LARGE = 3000;

/** A face to pick. */
export class ChatFaceItem extends ChatFaceItemUI {
  private moving: CustomClip | null = null;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this, "click", this, this.pick);
    this.moving?.play();
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.moving?.stop();
  }

  override setData(id: number | null): void {
    super.setData(id);
    const isMoving = ChatModel.instance.faceType === 1;
    this.faceImg.visible = !isMoving;
    if (this.moving) this.moving.visible = isMoving;
    // An empty cell, null or 0, stops here and loads nothing.
    if (!id) return;
    if (isMoving) this.showClip(id);
    else this.faceImg.skin = `resources/icon/expression/${id}.png`;
  }

  private showClip(id: number): void {
    // One clip serves this cell for good: the first moving face creates it, later ids only swap
    // its effect below.
    this.moving ??= this.addChild(CustomClip.createClip(`face${id}`));
    ChatModel.instance.setFaceEffFrame(this.moving, id);
    this.moving.interval = FRAME_MS;
    const isLarge = id > LARGE;
    const scale = isLarge ? 0.65 : 1;
    this.moving.scale(scale, scale);
    // Large faces start at 15 - 15 = 0, the others at 15.
    this.moving.pos(0, isLarge ? TOP - 15 : TOP);
  }

  private pick(): void {
    const id = this.data;
    const row = id ? ChatFaceCfg.instance.getCfgById(id) : null;
    if (!id || !row) return;
    const model = ChatModel.instance;
    if (model.faceType === 0) {
      model.checkedFace.push(row.code);
      GlobalData.dispatcher.event("CHECKED_FACE");
      return;
    }
    const isFree = VipModel.instance.vipLevel >= model.minSendVipFaceLv;
    // With a limit of 5, the sixth face is refused, unless the VIP level reaches the model's
    // minimum.
    if (model.sendVipFaceTime >= model.maxExpertFaceTime && !isFree) {
      SystemNoticeManager.instance.addNotice("发送高级表情次数已达上限，提升至SVIP4可无限制发送", true);
      return;
    }
    ChatCtrl.instance.sendChatMessage([model.currChatChannel, Kind.face, id, "", virtualItem, [], []]);
    WindowManager.instance.close(FACES);
  }
}
