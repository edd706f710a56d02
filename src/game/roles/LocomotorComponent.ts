/*
 * Moves a role through the world frame by frame along a list of cells. The walking methods fill
 * the path and set moveStatus; update then takes a cell, steps towards it and takes the next until
 * the path is empty, which publishes moveOver. With needSync the way is searched here and reported
 * to the server, otherwise the role heads straight for the given cell. Positions in the transform
 * have a y that runs up, while map pixels and rows run down, hence the changes of sign.
 */
import { PlatParams } from "../../base/platform/PlatParams";
import { timer } from "../../engine/time/Timer";
import { MonsterResCfg } from "../../modules/config/MonsterResCfg";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { Channel } from "../../net/Channel";
import { RoleSceneAIComponent } from "../ai/brains/RoleSceneAIComponent";
import { switches } from "../ai/switches";
import { JUMP_UP, RUN, STAND } from "../avatar/AvatarConst";
import type { Place } from "../avatar/Place";
import type { RoleAvatar } from "../avatar/RoleAvatar";
import { MASTER, MONSTER, PLAYER, type Role } from "../entity/Role";
import { RoleComponent } from "../entity/RoleComponent";
import type { Cell, Path } from "../map/cells";
import * as messages from "../scene/messages";
import { SceneModel } from "../scene/SceneModel";
import { SceneUtil } from "../scene/SceneUtil";
import { CombatComponent } from "./CombatComponent";
import { PathComponent } from "./PathComponent";

/**
 * Used for the own role when its speed property gives nothing above 0.
 */
const OWN_SPEED = 300;
const IDLE_CHECK_MS = 4000;
const REPORT_MS = 100;
const FAR = 500;
const KEEP_DISTANCE = 250;
const BOSS_RADIUS = 100;
/**
 * Row 10 lies at depth 40000, so a role there stands in front of one in row 9 at 36000. Row 0 has
 * depth 0, still above the ground value of -1.
 */
const DEPTH_OF_ROW = 4000;
const ON_THE_GROUND = -1;
const MONSTERS = 1;
/** Scenes in which the player may well stand still. */
const QUIET_SCENES = [10000, 2141, 3101, 2181, 2501];

/**
 * A walk alternates between the last two: NEXT_CELL takes a cell from the path, WALKING heads for
 * it until it is reached.
 */
const STILL = 0;
const NEXT_CELL = 1;
const WALKING = 2;

/** Puts a role on the map and walks it. The own role finds its way itself, all others go where the server says. */
export class LocomotorComponent extends RoleComponent {
  private avatar: RoleAvatar | undefined;
  private place: Place | undefined;
  /**
   * The goal comes first and the nearest cell last, since cells are popped off the end.
   */
  private path: Path = [];
  private readonly next = { x: 0, y: 0, z: 0 };
  /** Where the player has sent the role by a tap, in pixels of the world; null on every other walk. */
  sentTo: Readonly<Cell> | null = null;
  private moveStatus = STILL;
  private isByJoystick = false;
  private keepTarget = false;
  private keepDistance = KEEP_DISTANCE;
  private baseSpeed = 0;
  private initialCell: Cell = { x: 0, y: 0 };
  private rides = false;
  /**
   * Set when a walk leads to the boss's cell and used up when its last cell is taken.
   */
  private boss: Place | null = null;
  private readonly cell: Cell = { x: 0, y: 0 };
  /** Where the walk goes next, until the server knows it. */
  private unsent: Cell | null = null;
  /**
   * The last reported step as text, to keep the same one from being sent twice.
   */
  private sent = "";

  constructor(
    owner: Role,
    private needSync: boolean,
  ) {
    super(owner);
  }

  /** Where the role is; its y runs up. */
  get transform(): Place {
    return this.property.get("transform") as Place;
  }

  override setup(): void {
    this.avatar = this.getProp("avatar");
    this.place = this.getProp("transform");
    this.addAutoListener(this.owner, "setCoordinate", this, this.setCoordinate);
    this.addAutoListener(this.owner, "transmit", this, this.transmit);
    this.property.on("speed", this, this.readSpeed);
    // Must run before setupMaster, whose fallback speed it would otherwise overwrite.
    this.readSpeed();
    if (this.isMaster()) this.setupMaster();
  }

  override teardown(): void {
    // Stops first, so a walk still under way is reported as ended before the timers go.
    this.stop();
    this.property.off("speed", this, this.readSpeed);
    timer.clearOwner(this);
  }

  protected setupMaster(): void {
    if (this.baseSpeed <= 0) this.baseSpeed = OWN_SPEED;
    // A copy, so that a later change to the pos object can't shift the cell that the idle check
    // compares with.
    this.initialCell = { ...(this.getProp("pos") ?? this.initialCell) };
    timer.after(IDLE_CHECK_MS, this, this.checkMasterIdle);
    RoleComponent.letAct();
    selectMonsters();
  }

  get running(): boolean {
    return this.moveStatus !== STILL;
  }

  get speed(): number {
    return this.baseSpeed;
  }

  set speed(value: number) {
    // A walk under way uses the new value from its next step; the avatar learns it at the next
    // playRun.
    this.baseSpeed = value;
  }

  setNeedSync(value: boolean): void {
    this.needSync = value;
  }

  /** A role that is near enough already stays where it is. */
  setCoordinate(x: number, y: number, distance = 0): void {
    const { place, avatar } = this;
    if (!place || !avatar) return;
    avatar.mix = !this.map.isOpaqueArea(x, y);
    const target = this.map.getRealPosition(x, y);
    if (distance > 0 && this.map.testDistance(place.x, -place.y, target.x, target.y, distance)) return;
    place.set(target.x, -target.y, this.depthAt(y));
  }

  /** Walks to a point whose y runs up. Tells whether a way was found. */
  moveTo(x: number, y: number, checkCloud = false, checkDead = false): boolean {
    if (checkDead && this.getProp("died")) return false;
    const end = this.map.getPosition(x, -y);
    const path = this.needSync ? (this.search(end, checkCloud) ?? []) : [end];
    if (path.length === 0) {
      // It stands there already, or can't get any nearer.
      this.stop();
      return false;
    }
    // Clears both marks of the former walk. A caller that wants sentTo kept has to set it after
    // this call, and checkMountUp looks for the boss anew.
    this.sentTo = this.boss = null;
    this.moveStatus = NEXT_CELL;
    this.path = path;
    if (this.needSync) this.playRun();
    return this.needSync;
  }

  moveToAndRun(x: number, y: number, auto = true, checkCloud = false): void {
    this.moveTo(x, y, checkCloud);
    // The answer of moveTo is no help here: it is false for a role without needSync even though
    // that role now walks.
    if (!this.running) return;
    this.playRun();
    if (auto) this.checkMountUp(x, y);
  }

  moveToCoordinate(cell: Cell, keepTarget = false, keepDistance = KEEP_DISTANCE): void {
    const { x, y } = this.currentCell();
    if (x === cell.x && y === cell.y) return;
    this.keepTarget = keepTarget;
    this.keepDistance = keepDistance;
    this.sentTo = null;
    this.moveStatus = NEXT_CELL;
    this.path = this.needSync ? (this.search(cell, false) ?? []) : [cell];
    // The walk isn't given up here: the next update that runs finds the path empty, ends it and
    // publishes moveOver. An empty path in moveTo stops without that event.
    if (this.path.length === 0) console.warn("寻路路径长度为0，可能存在寻路失败问题！");
    this.playRun();
    const target = this.map.getRealPosition(cell.x, cell.y);
    this.checkMountUp(target.x, -target.y);
  }

  moveToByPtAry(cells: readonly Cell[]): void {
    const [end] = cells;
    if (!end) return;
    this.sentTo = null;
    this.moveStatus = NEXT_CELL;
    // A copy, because walking empties the list.
    this.path = [...cells];
    this.playRun();
    const target = this.map.getRealPosition(end.x, end.y);
    this.checkMountUp(target.x, -target.y);
  }

  /** Walks as far as the stick reaches in its direction; y runs up. */
  moveByJoystick(dx: number, dy: number, echo = false): void {
    const { place } = this;
    if (!place || (dx === 0 && dy === 0) || this.getProp("died") || echo) return;
    // Two seconds of walking: at speed 300 the aim lies up to 600 pixels away, as far as the map
    // lets it.
    const reach = this.baseSpeed * 2;
    const aim = this.map.getCanMovePos(place.x, place.y, place.x + dx * reach, place.y + dy * reach);
    if (!aim) return;
    // Set before the walk starts, because checkMountUp reads it to leave out the detour beside a
    // boss.
    this.isByJoystick = true;
    this.moveToAndRun(aim.x, aim.y, true, true);
  }

  /** Long ways are ridden. A way to a boss ends beside him. */
  checkMountUp(x: number, y: number): void {
    const { avatar, place } = this;
    if (!this.isMaster() || !avatar || !place) return;
    // With a mount, a way of 600 pixels is ridden and one of 400 is walked.
    this.rides = avatar.mount > 0 && !this.map.testDistance(place.x, place.y, x, y, FAR);
    if (this.rides) avatar.rider.playMountUp(!this.isByJoystick);
    this.boss = this.isByJoystick ? null : this.bossAt(x, y);
  }

  /** The boss whom the role fights, if he stands on the cell of that point. */
  private bossAt(x: number, y: number): Place | null {
    const target = this.owner.getComponent(CombatComponent)?.target;
    const place = target?.isBoss() ? target.property.get("transform") : null;
    if (!place) return null;
    // Cells are compared, not points, so a tap anywhere on the boss's cell counts.
    const [at, end] = [this.map.getPosition(place.x, -place.y), this.map.getPosition(x, -y)];
    return at.x === end.x && at.y === end.y ? place : null;
  }

  stop(): void {
    const wasWalking = this.running;
    this.isByJoystick = this.keepTarget = false;
    this.sentTo = null;
    this.moveStatus = STILL;
    this.path = [];
    // A role at rest sends no message and keeps its pose, so stop may be called freely. It never
    // publishes moveOver.
    if (!wasWalking) return;
    this.avatar?.playAction(STAND);
    this.tellStop();
  }

  directionTo(x: number, y: number): void {
    const { place, avatar } = this;
    if (place && avatar) avatar.direction = this.map.getAngle(x - place.x, y - place.y);
  }

  berepel(dir: number, distance: number): void {
    this.owner.publish("berepel", dir, distance);
  }

  reqMove(): void {
    Channel.instance.publish(messages.walk, [this.cellForServer(), null, 0]);
  }

  currentCell(out: Cell = { x: 0, y: 0 }): Cell {
    const { x = 0, y = 0 } = this.place ?? {};
    return this.map.getPosition(x, -y, out);
  }

  override update(): void {
    // Speed 0 holds a walk where it is without ending it; it goes on once the speed is back.
    if (this.moveStatus === STILL || this.speed === 0 || !this.place) return;
    if (this.moveStatus === NEXT_CELL && !this.takeCell()) return;
    if (this.keepTarget && this.isTargetNear()) {
      this.stop();
      return;
    }
    this.step(this.place);
  }

  /** False when the walk has ended. */
  private takeCell(): boolean {
    const cell = this.path.pop();
    if (!cell) {
      this.sentTo = null;
      this.moveStatus = STILL;
      this.isByJoystick = false;
      this.avatar?.playAction(STAND);
      this.tellStop();
      // Comes last, when the mover is already at rest: a listener that calls stop causes no second
      // message, and one that starts a new walk doesn't have it wiped.
      this.owner.publish("moveOver");
      return false;
    }
    // Only the last cell may be swapped for one beside the boss.
    const aim = this.path.length === 0 ? this.besideBoss(cell) : cell;
    if (this.needSync) this.tellWalk(aim);
    const { x, y } = this.map.getRealPosition(aim.x, aim.y);
    this.next.x = x;
    this.next.y = -y;
    this.next.z = this.depthAt(aim.y);
    this.directionTo(x, -y);
    this.moveStatus = WALKING;
    return true;
  }

  /** Who is lower on the screen stands in front; what is flat lies on the ground. */
  private depthAt(row: number): number {
    const isFlat = this.owner.isMonster() && MonsterResCfg.instance.getCfgById(this.getOcc())?.isFlat === 1;
    return isFlat ? ON_THE_GROUND : row * DEPTH_OF_ROW;
  }

  private besideBoss(cell: Cell): Cell {
    const { boss, place } = this;
    // Used once, so the next walk isn't diverted by an old boss.
    this.boss = null;
    if (!boss || !place || !this.needSync) return cell;
    const beside = this.map.calculateCoordinateByXY(boss, BOSS_RADIUS, place.x, place.y);
    // If the cell beside him can't be walked on, the way ends on the boss's own cell.
    return this.map.isCanMove(beside.x, beside.y) ? beside : cell;
  }

  private step(place: Place): void {
    const { next } = this;
    const { x, y, z } = place;
    const across = next.x - x;
    const up = next.y - y;
    const left = Math.sqrt(across * across + up * up);
    // Already there; dividing by this distance below would give no usable number.
    if (left === 0) {
      this.moveStatus = NEXT_CELL;
      return;
    }
    // At speed 300 a frame of 20 ms covers 6 pixels: with 24 left that is a share of 0.25, with 4
    // left it is capped at 1. What remains of the frame isn't carried over to the next cell.
    const share = Math.min(1, (this.speed * this.center.getDeltaTime()) / 1000 / left);
    place.set(
      share === 1 ? next.x : x + across * share,
      share === 1 ? next.y : y + up * share,
      z + (next.z - z) * share,
    );
    const cell = this.currentCell(this.cell);
    if (this.avatar) this.avatar.mix = !this.map.isOpaqueArea(cell.x, cell.y);
    if (share === 1) this.moveStatus = NEXT_CELL;
  }

  private isTargetNear(): boolean {
    const path = this.owner.getComponent(PathComponent);
    // A valid target of the path component goes before that of the fight.
    const holder = path?.isValidTarget() ? path : this.owner.getComponent(CombatComponent);
    return holder?.isValidRange(this.keepDistance) ?? false;
  }

  private search(end: Cell, checkCloud: boolean): Path | null {
    return this.map.findPath(this.currentCell(), end, 5, 0, [], true, checkCloud);
  }

  private playRun(): void {
    const { avatar } = this;
    if (!avatar) return;
    avatar.speed = this.baseSpeed;
    // A new way doesn't throw him off the mount that he jumps on.
    if (avatar.action === JUMP_UP) return;
    avatar.playAction(avatar.getRunAction() || RUN);
  }

  private readSpeed(): void {
    // Replaces whatever was set through the speed setter, a sprint included.
    this.baseSpeed = this.getProp("speed") ?? 0;
    if (this.baseSpeed === 0) console.log("速度为0");
  }

  private transmit(x: number, y: number): void {
    // Without this the role would walk on along its old path from the new place.
    this.stop();
    this.setCoordinate(x, y);
  }

  /** Chases and the joystick take a new way on every frame; the server hears the newest, ten times a second. */
  private tellWalk(next: Cell): void {
    this.unsent = next;
    // A running timer means that something was sent less than 100 ms ago. Of aims set at 0, 16 and
    // 32 ms, the first goes out at once and the third when the timer fires; the second is
    // overwritten.
    if (!timer.has(this, this.sendWalk)) this.sendWalk();
  }

  private sendWalk(): void {
    const { unsent } = this;
    if (!unsent) return;
    this.unsent = null;
    const rides = this.avatar?.rider.isUp ? 1 : 0;
    const step = [this.cellForServer(), [unsent.x, unsent.y], rides] as const;
    // From cell 30,4 to 20,10 on foot the text reads 30,4,20,10,0. A repeat starts no timer, so
    // the next new step goes out without delay.
    if (this.sent === `${step}`) return;
    this.sent = `${step}`;
    Channel.instance.publish(messages.walk, step);
    timer.after(REPORT_MS, this, this.sendWalk);
  }

  private tellStop(): void {
    this.unsent = null;
    // Forgotten, so that the same walk is reported again if it resumes after the stop.
    this.sent = "";
    if (this.needSync) Channel.instance.publish(messages.stop, [this.cellForServer()]);
  }

  private cellForServer(): readonly [number, number] {
    const { x, y } = this.currentCell();
    return [x, y];
  }

  /** An own role that does nothing after its entry points to something that went wrong. */
  private checkMasterIdle(): void {
    const { x, y } = this.currentCell();
    const hasMoved = x !== this.initialCell.x || y !== this.initialCell.y;
    const hasTarget = this.owner.getComponent(CombatComponent)?.isValidTarget() ?? false;
    // A role that has come back to its first cell counts as not moved.
    if (hasMoved || hasTarget || QUIET_SCENES.includes(SceneUtil.currSceneId)) return;
    const center = this.center;
    const { selectTargetType, selectTargetId } = PlayerModel.instance;
    const players = center.findRoleCountByType(PLAYER) + center.findRoleCountByType(MASTER);
    const text = [
      `${switches.execute}#${RoleComponent.canExeAI}`,
      `${SceneUtil.currSceneId}#${SceneUtil.currSceneLevel}`,
      SceneUtil.lastSceneId,
      `${x}#${y}`,
      this.baseSpeed,
      `${selectTargetType}#${selectTargetId}`,
      `${players}#${center.findRoleCountByType(MONSTER)}*${this.owner.isDeath() ? 1 : 0}`,
      SceneModel.instance.isInMission,
      this.getProp("status"),
      this.owner.getComponentByCls(RoleSceneAIComponent)?.getStateStr() ?? "",
    ].join("_");
    console.error("stop master idle ", text);
    PlatParams.recordStep(30060, text);
    // Gives the role the same push as at its entry.
    RoleComponent.letAct();
    selectMonsters();
  }
}

function selectMonsters(): void {
  if (SceneUtil.isCommonScene && PlayerModel.instance.selectTargetType !== MONSTERS) {
    PlayerModel.instance.selectTargetType = MONSTERS;
  }
}
