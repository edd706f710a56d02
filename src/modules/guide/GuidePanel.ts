import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import type { Node } from "../../engine/display/Node";
import { Sprite } from "../../engine/display/Sprite";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { Component } from "../../engine/ui/Component";
import { CustomClip } from "../common/CustomClip";
import { checkIsDisplayInStage } from "../common/checkIsDisplayInStage";
import type { GuideRow } from "../config/GuideCfg";
import { setFieldCard } from "../core/fieldCards";
import { WindowManager } from "../core/WindowManager";
import { LayerManager } from "../layer/LayerManager";
import { DRAGGED } from "./conditions";
import { GuideModel, targetIdOf } from "./GuideModel";
import { GuidePanelUI } from "./ui/GuidePanelUI";

const LAYOUT_MS = 300;
const EFFECT_HALF = 85;
/** So far the words stay from the sides of the screen. */
const EDGE_GAP = 8;
const GAINS = [212, 2834, 770];
const NOWHERE = { x: 0, y: 0, width: 0, height: 0 };

type Box = { readonly x: number; readonly y: number; readonly width: number; readonly height: number };

/** For each side of the target: where the arrow stands, its turn, and whether the character stands above it. */
const ARROWS: Readonly<Record<number, readonly [across: number, down: number, turn: number, above: boolean]>> = {
  1: [0, 1, 0, false],
  2: [0, -1, 180, true],
  3: [1, 0, 270, true],
  4: [-1, 0, 90, true],
};

/** Points at the target of the current step of the tutorial. */
export class GuidePanel extends GuidePanelUI {
  private readonly veil = new Sprite();
  private effect: CustomClip | null = null;
  private shownRow: GuideRow | null = null;
  private target: Sprite | null = null;
  /** Where taps get through. */
  private free: Box = NOWHERE;

  protected override initialize(): void {
    super.initialize();
    this.layer = 10;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
    this.centerX = this.centerY = 0;
    this.veil.alpha = 0.5;
    this.addChildAt(this.veil, 0);
    this.hitArea = { contains: (x, y) => this.shownRow?.locks === 1 && !this.isFree(x, y) };
    const clip = CustomClip.createClip("eggClick", this, false);
    clip.scale(0.6);
    clip.visible = false;
    this.effect = clip;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "GUIDE_CUR_UPDATE", this, this.update);
    this.addAutoListener(GlobalData.dispatcher, "GUIDE_REGISTE_UI", this, this.update);
    this.addAutoListener(GlobalData.dispatcher, "RESIZE_UI", this, this.place);
  }

  override onOpened(): void {
    super.onOpened();
    this.shownRow = null;
    this.update();
  }

  protected override onCloseed(): void {
    super.onCloseed();
    timer.clear(this, this.start);
    this.follow(null);
    this.shownRow = null;
    setFieldCard("guide", false);
  }

  private update(): void {
    const row = GuideModel.instance.curGuide;
    if (!row) {
      this.close();
      return;
    }
    const target = GuideModel.instance.getTarget(row) ?? this.target;
    if (row === this.shownRow && target && target === this.target && !target.destroyed) {
      timer.every(LAYOUT_MS, this, this.place);
      return;
    }
    this.shownRow = row;
    this.follow(null);
    // Catches taps only for a locking step, and nothing where a step has no target yet.
    this.mouseEnabled = row.locks === 1;
    for (const part of [this.girlImg, this.cornerImg, this.talkBox, this.dragImg]) part.visible = false;
    setFieldCard("guide", false);
    timer.after(row.delay, this, this.start);
  }

  private start(): void {
    const row = this.shownRow;
    if (!row) return;
    this.visible = true;
    this.girlImg.visible = this.cornerImg.visible = this.talkBox.visible = row.talks === "1" && row.silent < 1;
    this.dragImg.visible = row.completions[0]?.[0] === DRAGGED;
    if (this.dragImg.visible) return;
    const target = GuideModel.instance.getTarget(row);
    if (!target) {
      console.error("guide 引导", targetIdOf(row), "错误");
      this.close();
      return;
    }
    this.follow(target);
    if (this.effect && row.effectOffset.length > 0) {
      this.effect.visible = true;
      this.effect.play(0);
    }
    this.place();
  }

  /** Points at a target from now on and listens for its tap; the one before is forgotten. */
  private follow(target: Sprite | null): void {
    this.target?.off("click", this, this.targetTapped);
    this.target = target;
    this.free = NOWHERE;
    this.veil.graphics.clear();
    if (this.effect) {
      this.effect.visible = false;
      this.effect.stop();
    }
    timer.clear(this, this.place);
    if (!target) return;
    target.once("click", this, this.targetTapped);
    timer.every(LAYOUT_MS, this, this.place);
  }

  private targetTapped(): void {
    GlobalData.dispatcher.event("GUIDE_CLICK_TARGET", this.shownRow?.target);
  }

  /** Follows the target, which may move or be covered. */
  private place(): void {
    const { shownRow: row, target } = this;
    if (!row || !target) return;
    LayerManager.instance.checkGuide();
    const isThere = !target.destroyed && checkIsDisplayInStage(target) && !isDisabled(target);
    const isFree = isThere && !isBehindDialog(target) && !isCovered(target);
    setFieldCard("guide", isFree && this.talkBox.visible);
    this.visible = isFree && !showsGains();
    if (!this.visible) return;
    const corner = this.globalToLocal(target.localToGlobal({ x: 0, y: 0 }));
    const far = this.globalToLocal(target.localToGlobal({ x: target.width, y: target.height }));
    const [width, height] = [far.x - corner.x, far.y - corner.y];
    const middle = { x: corner.x + width / 2, y: corner.y + height / 2 };
    this.free = { ...corner, width, height };
    this.drawVeil(row.locks === 1);
    const [effectX = 0, effectY = 0] = row.effectOffset;
    this.effect?.pos(middle.x + effectX - EFFECT_HALF, middle.y + effectY - EFFECT_HALF);
    this.placeArrow(row, middle, width, height);
  }

  private placeArrow(row: GuideRow, middle: { x: number; y: number }, width: number, height: number): void {
    const [across, down, turn, above] = ARROWS[row.arrow] ?? [0, 1, 0, false];
    const [a, b] = [this.cornerImg.width / 2, this.cornerImg.height / 2];
    const arrowX = middle.x + across * (width / 2 + a);
    const arrowY = middle.y + down * (height / 2 + b);
    this.cornerImg.pos(arrowX, arrowY);
    this.cornerImg.rotation = turn;
    const [girlX = 0, girlY = 0] = row.girlOffset;
    const girlDown = (b + this.girlImg.height / 2) * (above ? -1 : 1);
    this.girlImg.pos(middle.x + girlX, arrowY + girlDown + girlY);
    this.talkTxt.text = row.talks === "1" ? row.talk : "";
    const isLeft = this.girlImg.x < this.width / 2;
    this.bubbleImg.scaleX = isLeft ? 1 : -1;
    const talkX = isLeft ? this.girlImg.x + 90 : this.girlImg.x - 90 - this.talkBox.width;
    const edge = this.globalToLocal({ x: 0, y: 0 }).x + EDGE_GAP;
    const farthest = edge + CommonConfig.viewWidth - this.talkBox.width - 2 * EDGE_GAP;
    this.talkBox.pos(Math.max(edge, Math.min(farthest, talkX)), this.girlImg.y - 120);
  }

  /** Darkens all but the target. */
  private drawVeil(locks: boolean): void {
    const { x, y, width, height } = this.free;
    const { viewWidth, viewHeight } = CommonConfig;
    const origin = this.globalToLocal({ x: 0, y: 0 });
    const [right, bottom] = [origin.x + viewWidth, origin.y + viewHeight];
    const { graphics } = this.veil;
    graphics.clear();
    if (!locks) return;
    graphics.drawRect(origin.x, origin.y, x - origin.x, viewHeight, "#000000");
    graphics.drawRect(x, origin.y, width, y - origin.y, "#000000");
    graphics.drawRect(x, y + height, width, bottom - y - height, "#000000");
    graphics.drawRect(x + width, origin.y, right - x - width, viewHeight, "#000000");
  }

  private isFree(px: number, py: number): boolean {
    const { x, y, width, height } = this.free;
    return px >= x && py >= y && px < x + width && py < y + height;
  }
}

/** No tap would come through: there is nothing to do there now. */
const isDisabled = (node: Sprite): boolean => node instanceof Component && node.disabled;

/** Another view takes the taps that are meant for a node: a story that is told, or a window that fills the screen. */
function isCovered(node: Sprite): boolean {
  const { loadingLayer } = LayerManager.instance;
  const { x, y } = node.localToGlobal({ x: node.width / 2, y: node.height / 2 });
  const found = Stage.instance.nodeAt(x, y);
  // What loads is there in a moment, and the tutorial itself stands on that layer, too.
  if (!found || loadingLayer.contains(found)) return false;
  const [over, under] = [placeOf(found), placeOf(node)];
  return over.layer > under.layer || (over.layer === under.layer && over.view > under.view);
}

/** How far up a node's view is drawn: its screen layer, and its place there. */
function placeOf(node: Node): { readonly layer: number; readonly view: number } {
  const { gameUI } = LayerManager.instance;
  let view: Node = node;
  while (view.parent && view.parent.parent !== gameUI) view = view.parent;
  const layer = view.parent;
  return layer ? { layer: gameUI.getChildIndex(layer), view: layer.getChildIndex(view) } : { layer: -1, view: 0 };
}

/** What has been gained floats away in a moment; the words would lie over it. */
const showsGains = (): boolean => GAINS.some((id) => WindowManager.instance.isOpened(id));

/** A dialog is read and answered first; the step goes on behind it. */
function isBehindDialog(node: Sprite): boolean {
  const { dialogueLayer, dialogManager } = LayerManager.instance;
  return dialogueLayer.visible && dialogManager.dialogs.length > 0 && !dialogueLayer.contains(node);
}
