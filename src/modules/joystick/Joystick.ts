/*
 * Turns a drag that begins on the bare stage into steps of the player's role. A press notes where
 * the finger is, a drag of at least TAP starts the stick, and from then on a timer passes the
 * latest direction to the role's LocomotorComponent until released ends it. The pointer handlers
 * only keep from and way up to date, so a finger that rests away from its start still leads the
 * role. Other code can hide the stick through forbid, or show it as a guide with no finger down.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import type { Role } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { LocomotorComponent } from "../../game/roles/LocomotorComponent";
import { BaseCtrl } from "../common/BaseCtrl";
import { BlendCfg } from "../config/BlendCfg";
import { LayerManager } from "../layer/LayerManager";
import { StickView } from "./StickView";

/** A finger that moves less than this taps. */
const TAP = 16;
/**
 * The knob goes no further than this from the middle, however long the drag is.
 */
const REACH = 60;
const STEP_MS = 100;
const LOCKING_MAPS = 340001;

/** Steers the player's role: the stick appears wherever a finger is dragged over the ground. */
export class Joystick extends BaseCtrl {
  static get instance(): Joystick {
    return BaseCtrl.single(Joystick);
  }

  private _forbid = false;
  private view: StickView | null = null;
  /**
   * Where the finger went down, in stage coordinates; null while no press counts.
   */
  private from: { readonly x: number; readonly y: number } | null = null;
  /**
   * Direction of the drag with length 1, or 0, 0 when the finger is back at its start.
   */
  private way = { x: 0, y: 0 };
  private moves = false;
  /** Whom the finger leads. */
  private role: Role | undefined;

  override setup(): void {
    this._forbid = false;
    GlobalData.dispatcher.on("SCENE_LEAVE", this, this.leftScene);
    const stage = Stage.instance;
    for (const [event, handler] of [
      ["mousedown", this.pressed],
      ["mousemove", this.dragged],
      ["mouseup", this.released],
      ["mouseleave", this.released],
    ] as const) {
      // Taken off first, so that a second setup does not leave a handler on the stage twice.
      stage.off(event, this, handler);
      stage.on(event, this, handler);
    }
  }

  override dispose(): void {
    this.released();
  }

  get forbid(): boolean {
    return this._forbid;
  }

  /**
   * Forbidding also ends a drag that is under way; allowing it again needs a new press.
   */
  set forbid(value: boolean) {
    this._forbid = value;
    if (value) this.released();
  }

  isMoving(): boolean {
    return this.moves;
  }

  /** Shows where to put the finger. */
  showGuide(show: boolean): void {
    // Guide and drag share one view, so the guide must not move or remove it under a finger.
    if (this.moves) return;
    if (!show) {
      this.view?.removeSelf();
      return;
    }
    this.put(CommonConfig.viewWidth / 2, CommonConfig.viewHeight * 0.62);
    this.view?.beckon();
  }

  /** The finger lets go when the role is another one, but not at borders that it crosses, nor before a gate. */
  onChangeScene(): void {
    if (this.role !== GameCenter.instance.getMyRole()) this.released();
  }

  /** Some maps take the stick away; outside it is there again. */
  private leftScene(mapId: number): void {
    if (BlendCfg.instance.getIntParam(LOCKING_MAPS)?.includes(mapId)) this.forbid = false;
  }

  /**
   * A press on a window or button has another target than the stage and is left alone.
   */
  private pressed({ target, stageX, stageY }: PointerInfo): void {
    if (target !== Stage.instance || this._forbid || !GameCenter.isLoadScene || !GameCenter.hasWorld()) return;
    this.from = { x: stageX, y: stageY };
  }

  /**
   * Moves without a counted press end here. TAP matters only until the stick has started; later
   * the finger may come nearer than that without stopping it.
   */
  private dragged({ stageX, stageY, touchId }: PointerInfo): void {
    if (!this.from) return;
    const x = stageX - this.from.x;
    const y = stageY - this.from.y;
    const length = Math.hypot(x, y);
    if (!this.moves && length < TAP) return;
    if (!this.moves) {
      // Else the ground would take the end of the drag for a tap.
      Stage.instance.pointers.cancelClick(touchId);
      this.start();
    }
    // The 1 stands in for a length of 0, which would give NaN. A drag of 90, 120 has length 150
    // and gives 0.6, 0.8.
    this.way = { x: x / (length || 1), y: y / (length || 1) };
    // Stage length is scaled to that of the view, then capped: at scale 1 a length of 150 becomes
    // 60, and the knob goes to 36, 48.
    const reach = Math.min(length / CommonConfig.viewScale, REACH);
    this.view?.point(this.way.x * reach, this.way.y * reach);
  }

  private start(): void {
    if (!this.from) return;
    this.moves = true;
    // Kept so that onChangeScene can tell whether the role is still the same one.
    this.role = GameCenter.instance.getMyRole();
    const { x, y } = LayerManager.instance.mainUILayer.globalToLocal(this.from);
    this.put(x, y);
    timer.every(STEP_MS, this, this.steer);
  }

  /**
   * One view is made on first use and then put back on the layer each time.
   */
  private put(x: number, y: number): void {
    this.view ??= StickView.create();
    this.view.pos(x, y);
    LayerManager.instance.addToMainUILayer(this.view);
  }

  private steer(): void {
    const mover = GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent);
    // The vertical part changes its sign, since y grows downwards on the stage.
    mover?.moveByJoystick(this.way.x, -this.way.y);
    GlobalData.dispatcher.event("JOY_STICK");
  }

  private released(): void {
    this.from = null;
    // A mere tap ends here: it neither stops the role nor raises JOY_STICKUP.
    if (!this.moves) return;
    // Cleared before the event, so its listeners already find isMoving false.
    this.moves = false;
    timer.clear(this, this.steer);
    this.view?.removeSelf();
    GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent)?.stop();
    GlobalData.dispatcher.event("JOY_STICKUP");
  }
}
