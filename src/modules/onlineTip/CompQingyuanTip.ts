/*
 * Shows one of two faces: with a notice, the partner's head and name and a button to greet;
 * without one, a reminder with a button to the marriage window. It sets no timer, so it stays
 * until something closes it. It is seen only on a field map and while "partner" is the front card,
 * which is judged anew at each scene change and card change.
 */
import { GlobalData } from "../../base/GlobalData";
import { SHOWN } from "../../game/scene/messages";
import { SceneModel } from "../../game/scene/SceneModel";
import { ChatCtrl } from "../chat/ChatCtrl";
import { virtualItem } from "../chat/messages";
import { BlendCfg } from "../config/BlendCfg";
import { SceneCfg } from "../config/SceneCfg";
import { isFrontCard, setFieldCard } from "../core/fieldCards";
import { WindowManager } from "../core/WindowManager";
import type { OnlineNotice } from "../main/messages";
import { onlineTips } from "./onlineTips";
import { CompQingyuanTipUI } from "./ui/CompQingyuanTipUI";

const MAIN_UI = 3;
const FIELD = 0;
const MARRIAGE = 400;
const PUBLISH = 2501;
/** The chat channel of the married, and a plain text in it. */
const [COUPLE, TEXT] = [6, 0];

/** The player's partner in marriage has come online; or he is reminded to look for one. */
export class CompQingyuanTip extends CompQingyuanTipUI {
  /**
   * Written by sceneEntered alone; a card change reads the last answer, since it brings no map id.
   */
  private isOnField = false;

  /**
   * The setting lives in onlineTips, so it can be read without loading this view and outlasts any
   * one tip.
   */
  static get unReminder(): boolean {
    return onlineTips.unReminder;
  }

  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.zOrder = 10;
    this.compHead.showVip(false);
    this.btnClose.on("click", this, this.close);
    this.btnChat.on("click", this, this.greet);
    this.btnOpenQingyuan.on("click", this, this.goPublish);
    // Copies the box both ways, so clearing the tick lets the tips come again.
    this.tipSwitch.on("change", this, () => {
      onlineTips.unReminder = this.tipSwitch.selected;
    });
  }

  /** Without a notice of the partner it is the reminder. */
  protected override setOpenParam(notice: OnlineNotice | null): void {
    if (notice) this.showOnlintTip(notice);
    else this.showPublichTip();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SCENE_ENTER", this, this.sceneEntered);
    this.addAutoListener(GlobalData.dispatcher, "FIELD_CARDS_CHANGE", this, this.giveWay);
  }

  private sceneEntered(mapId: number): void {
    // Only scene type 0 counts as the field.
    this.isOnField = SceneCfg.instance.getSceneType(mapId) === FIELD;
    this.giveWay();
  }

  /** It waits for an answer, but not over the buttons of a copy, nor over what is more urgent. */
  private giveWay(): void {
    this.visible = this.isOnField && isFrontCard("partner");
  }

  override onOpened(): void {
    super.onOpened();
    setFieldCard("partner", true);
    // The player is already in a scene when the tip opens, so no SCENE_ENTER need come; the
    // current id stands in for it. This follows setFieldCard because it ends in giveWay, which
    // must find the card announced.
    this.sceneEntered(SceneModel.instance.currentSceneID);
    this.rise({ bottom: 250, alpha: 0.3 }, { bottom: 350, alpha: 1 }, 350);
  }

  protected override onCloseed(): void {
    super.onCloseed();
    // Gives the place back, so that a card behind this one can come forward.
    setFieldCard("partner", false);
  }

  private showOnlintTip([, show]: OnlineNotice): void {
    this.face(true);
    // The box starts unticked with each notice, whatever was chosen on an earlier one.
    this.tipSwitch.selected = false;
    // Without details the face has already been switched, but head and name stay as they were.
    if (!show) return;
    this.compHead.setHeadIcon(Number(show[SHOWN.headIcon]), show[1]);
    this.compHead.setHeadBg(Number(show[SHOWN.headShot]));
    this.txtName.text = `${show[SHOWN.name]}`;
  }

  private showPublichTip(): void {
    this.face(false);
    this.txtOpen.text = "情缘提醒";
    // The layout holds a different line here, so the reminder must set its own.
    this.txtFuncOpen.text = "记得发布求缘信息~";
  }

  /**
   * Five parts each belong to one of the two faces, so a single flag keeps the two buttons, which
   * share one place, from showing together.
   */
  private face(isOnline: boolean): void {
    this.boxOnline.visible = this.btnChat.visible = this.tipSwitch.visible = isOnline;
    this.boxOpen.visible = this.btnOpenQingyuan.visible = !isOnline;
  }

  private greet(): void {
    this.close();
    const phrases = BlendCfg.instance.chatQingyuanWords;
    // Math.random() stays below 1, so with 4 phrases a draw of 0.99 gives floor(3.96) = 3, the
    // last index. With no phrases the index finds nothing and no message is sent.
    const phrase = phrases[Math.floor(Math.random() * phrases.length)] ?? "";
    if (phrase) ChatCtrl.instance.sendChatMessage([COUPLE, TEXT, 0, phrase, virtualItem, [], []]);
  }

  private goPublish(): void {
    this.close();
    WindowManager.instance.openByActionId(MARRIAGE);
    // If the dialog can't be opened, the player is simply left with what the line above opened.
    if (WindowManager.instance.canOpen(PUBLISH)) WindowManager.instance.openDialog(PUBLISH);
  }
}
