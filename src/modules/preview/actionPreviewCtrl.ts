import { GlobalData } from "../../base/GlobalData";
import type { PointLike } from "../../engine/display/Sprite";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { Easing, Tween } from "../../engine/time/Tween";
import { Image } from "../../engine/ui/Image";
import { SceneModel } from "../../game/scene/SceneModel";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import type { PreviewRow } from "../config/AcitonPreviewCfg";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { hasDialog, isCovered } from "../core/isCovered";
import { WindowManager } from "../core/WindowManager";
import { LayerManager } from "../layer/LayerManager";
import { MissionModel } from "../mission/MissionModel";
import { noticeError } from "../notice/noticeError";
import { actionPreviewModel, LOCKED } from "./actionPreviewModel";
import { askPreviewRewards, claimPreviewReward, previewRewardClaimed, previewRewards } from "./messages";

export const PREVIEW_ENTRY = 2498;
export const PREVIEW_LIST = 256;
const NEW_FUNCTION = 257;
const GAINS = 212;
/** From this gate on nothing is announced any more. */
export const LAST_GATE = 60;
const EFFECT_LAYER = 7;
const ABOVE_ALL = 3000;
const FLY_MS = 600;
const SIZE = 100;
/** What brings a function brings gains too; they come first. */
const MOMENT_MS = 200;

/** What the new-function alert shows. */
export interface NewFunction {
  readonly icon: string;
  readonly nameIcon?: string;
  readonly nameText?: string;
  readonly bg?: string;
  /** Told where the icon stood when the alert has closed. */
  readonly closeFunc?: (content: NewFunction, from: PointLike) => void;
}

/** Announces the functions that come next, and those that have come. */
export class actionPreviewCtrl extends BaseCtrl {
  static get instance(): actionPreviewCtrl {
    return BaseCtrl.single(actionPreviewCtrl);
  }

  private locked: readonly PreviewRow[] = [];
  private opened: PreviewRow[] = [];

  override setup(): void {
    Channel.instance.subscribe(previewRewards, this, this.rewardsArrived);
    Channel.instance.subscribe(previewRewardClaimed, this, this.rewardClaimed);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.functionsChanged);
    GlobalData.dispatcher.on("PANEL_CLOSE", this, this.panelClosed);
    this.opened = [];
    GlobalData.dispatcher.on("SCENE_ENTER", this, this.showOpened);
  }

  override requstData(): void {
    Channel.instance.publish(askPreviewRewards);
  }

  claim(funcId: number): void {
    Channel.instance.publish(claimPreviewReward, [funcId]);
  }

  getParamByContent(icon: string, nameIcon = "", nameText = "", bg = ""): NewFunction {
    return { icon, nameIcon, nameText, bg };
  }

  /** Flies a picture from the middle of the screen to a button of the main screen. */
  playFlyAnim(picture: string, key: number): void {
    const { width, height } = Stage.instance;
    this.itemEffect(key, { icon: picture }, { x: (width - SIZE) / 2, y: (height - SIZE) / 2 });
  }

  /** Flies an icon from a point of the stage to the button of a function, if the main screen has one. */
  itemEffect(funcId: number, { icon }: NewFunction, from: PointLike): void {
    const to = actionPreviewModel.instance.getPosSprite(funcId);
    if (!to) return;
    const layer = LayerManager.instance.getLayerById(EFFECT_LAYER);
    if (!layer) return;
    const image = new Image();
    image.skin = icon;
    image.size(SIZE, SIZE);
    const start = layer.globalToLocal(from);
    const end = layer.globalToLocal(to);
    layer.addChild(image.pos(start.x, start.y));
    new Tween<Image>(image)
      .to({ x: end.x - SIZE / 4, y: end.y - SIZE / 4, scaleX: 0.5, scaleY: 0.5 }, FLY_MS)
      .easing(Easing.Quadratic.In)
      .onComplete(() => {
        image.destroy();
        GlobalData.dispatcher.event("ACTION_PREVIEW_ENTER", funcId);
      })
      .start();
  }

  private rewardsArrived([claimed]: readonly [readonly number[]]): void {
    const model = actionPreviewModel.instance;
    this.locked = this.lockedRows();
    model.setClaimed(claimed);
    const isOver = model.isNotAward() || MissionModel.instance.curLv >= LAST_GATE;
    if (!isOver) WindowManager.instance.open(PREVIEW_ENTRY);
  }

  private rewardClaimed([code, funcId]: readonly [code: number, funcId: number]): void {
    if (code === 0) actionPreviewModel.instance.addClaimed(funcId);
    else noticeError(code);
  }

  private lockedRows(): readonly PreviewRow[] {
    const model = actionPreviewModel.instance;
    return model.rows.filter((row) => model.getState(row) === LOCKED);
  }

  /** Shows what has just opened, one function after the other. */
  private functionsChanged(): void {
    if (!actionPreviewModel.instance.isKnown) return;
    const locked = this.lockedRows();
    this.opened.push(...this.locked.filter((row) => !locked.includes(row)));
    this.locked = locked;
    actionPreviewModel.instance.showRp();
    GlobalData.dispatcher.event("ACTION_PREVIEW_UPDATE");
    timer.after(MOMENT_MS, this, this.showOpened);
  }

  private panelClosed(id: number): void {
    if (id === GAINS) this.showOpened();
    else if (this.opened.length > 0) timer.after(MOMENT_MS, this, this.showOpened);
  }

  /**
   * Gains and new functions take turns in the middle of the screen; in a gate the fight and its result come first, and
   * so does a window that the player has opened.
   */
  private showOpened(): void {
    const isShowing = [NEW_FUNCTION, GAINS].some((id) => WindowManager.instance.isOpened(id));
    const isTaken = SceneModel.instance.isInMission || isShowing || isCovered() || hasDialog();
    const row = isTaken ? null : this.opened.shift();
    if (!row) return;
    const content: NewFunction = {
      icon: previewPicture(row.previewIcon),
      nameText: ActionOpenCfg.instance.getCfgById(row.funcId)?.name ?? "",
      closeFunc: (shown, from) => {
        if (!WindowManager.instance.isOpened(GAINS)) this.itemEffect(row.funcId, shown, from);
        this.showOpened();
      },
    };
    WindowManager.instance.open(NEW_FUNCTION, content, ABOVE_ALL);
  }
}

export const previewPicture = (name: string): string => `resources/icon/richang/preview/${name}.png`;
