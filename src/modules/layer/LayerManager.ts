/*
 * Builds the stack of screen layers under one root sprite and hands them out by getter, by id or
 * through the addTo methods. init must run first, since it fills the map that these read. From
 * then on the stage and the global dispatcher drive the class: resizes refit the layers, guide
 * events show or hide the dialogs, and each tap on the stage draws a click effect and runs the
 * waiting one-time handlers.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Node } from "../../engine/display/Node";
import { Sprite } from "../../engine/display/Sprite";
import type { Listener } from "../../engine/events/EventDispatcher";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { Stage } from "../../engine/stage/Stage";
import { Label } from "../../engine/text/Label";
import { Component } from "../../engine/ui/Component";
import { CustomClip } from "../common/CustomClip";
import { checkIsDisplayInStage } from "../common/checkIsDisplayInStage";
import { CustomDialogManager } from "../core/CustomDialogManager";
import { GuideModel } from "../guide/GuideModel";
import { PlayerModel } from "../player/PlayerModel";

/** The layers from bottom to top. */
const LAYERS = [
  [1, "bottomLayer"],
  [2, "cityLayer"],
  [3, "mainUILayer"],
  [8, "midUILayer"],
  [4, "uiLayer"],
  [9, "upUILayer"],
  [6, "dialogLayer"],
  [5, "noticeLayer"],
  [7, "effectLayer"],
  [10, "loadingLayer"],
  [0, "_loginLayer"],
  [11, "lockLayer"],
] as const;

/**
 * Ids are no heights: the order of LAYERS decides what covers what, so layer 8 lies under layer 4.
 */
const DIALOGS = 6;
const EFFECTS = 7;
const LOGIN = 0;
const LOCK = 11;

/**
 * A handler waiting for one tap. A null handler is allowed: the tap then uses up the entry and
 * calls nothing.
 */
interface OnceClick {
  readonly sprite: Sprite;
  readonly caller: object | null;
  readonly handler: Listener | null;
}

/** The stacked layers that all views are drawn in. */
export class LayerManager {
  private static _instance: LayerManager | null = null;

  static get instance(): LayerManager {
    LayerManager._instance ??= new LayerManager();
    return LayerManager._instance;
  }

  enableDebug = false;
  readonly gameUI = new Sprite();
  readonly dialogManager = new CustomDialogManager();
  /**
   * Empty until init has run; layer() throws before that.
   */
  private readonly layers = new Map<number, Component>();
  /**
   * Oldest first between taps.
   */
  private onceClicks: OnceClick[] = [];
  /**
   * One slot for each argument of showDebugInfo, kept between calls.
   */
  private readonly debugLines: [string, string, string, string] = ["", "", "", ""];
  private debugLabel: Label | null = null;

  /**
   * Meant to run once: a second run would add another set of layers and replace the first in the
   * map.
   */
  init(): void {
    const stage = Stage.instance;
    this.gameUI.name = "GameUI";
    this.gameUI.mouseThrough = true;
    // Index 0 puts the game below everything else that is placed directly on the stage.
    stage.addChildAt(this.gameUI, 0);
    for (const [id, name] of LAYERS) {
      const layer = new Component();
      layer.name = name;
      layer.mouseThrough = true;
      // Effects must not catch the mouse, or the click effect would swallow taps meant for the
      // layers below. The dialog layer keeps the default of Component.
      if (id !== DIALOGS) layer.mouseEnabled = id !== EFFECTS;
      this.gameUI.addChild(layer);
      this.layers.set(id, layer);
    }
    // With the manager inside this layer, checkGuide can hide its dialogs by hiding the layer
    // alone.
    this.layers.get(DIALOGS)?.addChild(this.dialogManager);
    stage.on("click", this, this.stageTapped);
    GlobalData.dispatcher.on("RESIZE_UI", this, this.resize);
    for (const event of ["GUIDE_CUR_UPDATE", "GUIDE_REGISTE_UI", "GUIDE_REMOVE_UI"] as const) {
      GlobalData.dispatcher.on(event, this, this.checkGuide);
    }
    // The event reports later changes only, so the first size is set here. The layers must exist
    // by now.
    this.resize();
  }

  /** Before the player's role is known, what must cover everything goes on the stage, above the login screen. */
  getLayerById(id: number): Sprite | null {
    if (id === LOCK && PlayerModel.instance.actorId === 0) return Stage.instance;
    // The login layer is refused here although it exists; loginLayer returns it. An unknown id
    // gives null, where layer() would throw.
    return id === LOGIN ? null : (this.layers.get(id) ?? null);
  }

  get mainUILayer(): Sprite {
    return this.layer(3);
  }

  get uiLayer(): Sprite {
    return this.layer(4);
  }

  get noticeLayer(): Sprite {
    return this.layer(5);
  }

  get dialogueLayer(): Sprite {
    return this.layer(DIALOGS);
  }

  get loadingLayer(): Sprite {
    return this.layer(10);
  }

  get loginLayer(): Sprite {
    return this.layer(LOGIN);
  }

  get lockLayer(): Sprite {
    return this.layer(LOCK);
  }

  addToBottomLayer(node: Node): void {
    this.layer(1).addChild(node);
  }

  addToCityLayer(node: Node): void {
    this.layer(2).addChild(node);
  }

  addToMainUILayer(node: Node): void {
    this.layer(3).addChild(node);
  }

  addToMidUILayer(node: Node): void {
    this.layer(8).addChild(node);
  }

  addToUILayer(node: Node): void {
    this.layer(4).addChild(node);
  }

  addToUpUILayer(node: Node): void {
    this.layer(9).addChild(node);
  }

  addToNoticeLayer(node: Node): void {
    this.layer(5).addChild(node);
  }

  addToEffectLayer(node: Node): void {
    this.layer(EFFECTS).addChild(node);
  }

  addToLoadingLayer(node: Node): void {
    this.layer(10).addChild(node);
  }

  /** Calls the handler at the next tap that lands on the sprite, once. */
  onceClick(sprite: Sprite, caller: object | null, handler: Listener | null): void {
    // The caller is not compared: the same handler on the same sprite waits once, and the first
    // caller stays.
    if (this.onceClicks.some((hook) => hook.sprite === sprite && hook.handler === handler)) return;
    this.onceClicks.push({ sprite, caller, handler });
  }

  /**
   * Hides the dialogs while a guide locks the screen for a target below them. A guide that points into a dialog, or whose
   * target has gone or is hidden, must not keep the player from going on.
   */
  checkGuide(): void {
    const { curGuide } = GuideModel.instance;
    // Only a guide with locks equal to 1 is considered; with any other the target is null and the
    // dialogs show. A locking guide whose target is a visible button of the main UI hides them.
    const target = curGuide?.locks === 1 ? GuideModel.instance.getTarget(curGuide) : null;
    this.dialogueLayer.visible = !target || this.dialogueLayer.contains(target) || !checkIsDisplayInStage(target);
  }

  showDebugInfo(msg: string, configMsg = "", sendMsg = "", moduleMsg = ""): void {
    if (!this.enableDebug) return;
    // An empty text leaves its line as it was, so a call with "" and "b" changes the second line
    // only.
    for (const [i, text] of [msg, configMsg, sendMsg, moduleMsg].entries()) if (text) this.debugLines[i] = text;
    const label = this.debugLabel ?? new Label();
    this.debugLabel = label;
    label.mouseEnabled = false;
    label.centerX = 0;
    label.centerY = -100;
    label.fontSize = 50;
    label.color = "#ffffff";
    label.text = this.debugLines.join("\n");
    // The one label is reused; adding it again moves it to the top of the lock layer and makes no
    // second one.
    this.lockLayer.addChild(label);
  }

  /**
   * Throws for an id that is not there, so that the getters and addTo methods need no null check.
   */
  private layer(id: number): Component {
    const layer = this.layers.get(id);
    if (!layer) throw new Error(`there is no screen layer ${id}`);
    return layer;
  }

  private resize(): void {
    const { viewWidth, viewHeight, viewScale } = CommonConfig;
    for (const [id, layer] of this.layers) {
      // The dialog layer gets the scale below but no size.
      if (id !== DIALOGS) layer.size(viewWidth, viewHeight);
      layer.scale(viewScale);
    }
    // Only uiLayer is shifted by this value; the other layers keep their y.
    this.layer(4).y = DeviceInfoManager.getTopSafeValueHalf();
  }

  private stageTapped({ stageX, stageY }: PointerInfo): void {
    const clip = CustomClip.createClip("commonClick", null, true, false);
    clip.autoRemove = true;
    clip.pos(stageX - 90, stageY - 90);
    this.addToEffectLayer(clip);
    // Newest first: the handler registered last runs first.
    const hooks = this.onceClicks.reverse();
    // Emptied before any handler runs, so a handler can register itself or others again; those
    // wait for the next tap and are not run in this loop.
    this.onceClicks = [];
    const kept: OnceClick[] = [];
    for (const hook of hooks) {
      const { sprite, caller, handler } = hook;
      // An entry whose sprite is destroyed or off the stage at any tap is dropped without a call,
      // wherever the tap landed.
      if (sprite.destroyed || !sprite.displayedInStage) continue;
      // The tap comes in stage coordinates, while containsPoint expects those of the sprite.
      const { x, y } = sprite.globalToLocal({ x: stageX, y: stageY });
      if (!sprite.containsPoint(x, y)) {
        kept.push(hook);
        continue;
      }
      // An error that escaped here would end the loop, and the entries in kept would be lost,
      // since the list is already empty.
      try {
        (handler as ((this: unknown) => unknown) | null)?.call(caller);
      } catch (error) {
        console.error("onceClick:", error);
      }
    }
    // Hooks that the handlers have added meanwhile come after those that were there.
    this.onceClicks = [...kept.reverse(), ...this.onceClicks];
  }
}
