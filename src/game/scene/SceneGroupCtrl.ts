import { timer } from "../../engine/time/Timer";
import { BaseCtrl } from "../../modules/common/BaseCtrl";
import { SceneCfg } from "../../modules/config/SceneCfg";
import { DungeonCtrl } from "../../modules/dungeon/DungeonCtrl";
import { noticeError } from "../../modules/notice/noticeError";
import { Channel } from "../../net/Channel";
import { GameCenter } from "../GameCenter";
import type { Cell } from "../map/cells";
import { areaOf, contains } from "../map/clouds";
import { MapUtils } from "../map/MapUtils";
import { LocomotorComponent } from "../roles/LocomotorComponent";
import { GroundTaps } from "./GroundTaps";
import * as messages from "./messages";
import { SceneCtrl } from "./SceneCtrl";
import { UnlockSceneCtrl } from "./UnlockSceneCtrl";

const WATCH_MS = 100;
/** A crossing that the server doesn't answer may be asked for again. */
const ANSWER_MS = 3000;

/** The maps that lie side by side: which of them are open, and the way from one to the next. */
export class SceneGroupCtrl extends BaseCtrl {
  static get instance(): SceneGroupCtrl {
    return BaseCtrl.single(SceneGroupCtrl);
  }

  /** Null until the server has told them after the login. */
  private unlocked: ReadonlySet<number> | null = null;
  private waitsUntil = 0;
  /** The maps that the role still has to walk through, and the gate to the first of them. */
  private path: readonly number[] = [];
  private nextGate: Readonly<Cell> | null = null;

  override setup(): void {
    this.unlocked = null;
    this.path = [];
    MapUtils.isUnlockMap = (mapId) => this.isUnlockMap(mapId);
    Channel.instance
      .subscribe(messages.unlockedMaps, this, this.updateUnlockedMaps)
      .subscribe(messages.unlockRefused, this, ([code]) => noticeError(code));
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
  }

  /** Maps that nobody guards are open from the start. */
  isUnlockMap(mapId: number): boolean {
    const { unlockNpc = 0 } = SceneCfg.instance.getGroupMapByID(mapId) ?? {};
    return unlockNpc === 0 || (this.unlocked?.has(mapId) ?? false);
  }

  enterScene(): void {
    this.watch();
  }

  leaveScene(): void {
    timer.clear(this, this.testGate);
  }

  /** Walks from map to map, as long as the player doesn't choose another way. */
  moveGroupPath(path: readonly number[]): void {
    this.path = path;
    const cell = GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent)?.currentCell();
    const gates = MapUtils.blockOf(MapUtils.currentID)?.gates.filter(({ mapId }) => mapId === path[0]) ?? [];
    if (!cell || gates.length === 0) return;
    const far = (gate: Cell): number => Math.hypot(gate.x - cell.x, gate.y - cell.y);
    const gate = gates.reduce((best, other) => (far(other) < far(best) ? other : best));
    this.nextGate = MapUtils.getRealPosition(gate.x, gate.y);
    GroundTaps.instance.walkTo(this.nextGate);
  }

  /** The way that the role was on is told in cells of the map that it has left. */
  crossed(): void {
    const { aim } = GroundTaps.instance;
    GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent)?.stop();
    if (aim && aim === this.nextGate) this.moveGroupPath(this.path.slice(1));
    else if (aim) GroundTaps.instance.walkTo(aim);
    this.watch();
  }

  private watch(): void {
    this.waitsUntil = 0;
    if (MapUtils.currentGroupID > 0) timer.every(WATCH_MS, this, this.testGate);
    else timer.clear(this, this.testGate);
  }

  /** Whoever steps into a gate is on the next map. */
  private testGate(): void {
    const role = GameCenter.instance.getMyRole();
    const cell = role?.getComponent(LocomotorComponent)?.currentCell();
    if (!cell || role?.isDeath() || timer.now < this.waitsUntil) return;
    const gate = MapUtils.blockOf(MapUtils.currentID)?.gates.find((square) => {
      return contains(areaOf(square), cell.x, cell.y) && this.isUnlockMap(square.mapId);
    });
    if (!gate) return;
    this.waitsUntil = timer.now + ANSWER_MS;
    const { x, y } = cellOn(gate.mapId, cell);
    void DungeonCtrl.instance.reqEnterScene(gate.mapId, 1, [], false, [x, y], false);
  }

  private updateUnlockedMaps([ids]: readonly [ids: readonly number[]]): void {
    const known = this.unlocked;
    this.unlocked = new Set(ids);
    const added = ids.filter((id) => known && !known.has(id));
    if (added.length === 0) return;
    UnlockSceneCtrl.instance.Enter();
    for (const id of added) GameCenter.instance.world.publish("unlockMap", id);
  }
}

/** The same place in the cells of another map of the group. */
function cellOn(mapId: number, cell: Cell): Cell {
  const { x, y } = MapUtils.getRealPosition(cell.x, cell.y);
  const { offsetX = 0, offsetY = 0 } = SceneCfg.instance.getGroupMapByID(mapId) ?? {};
  return {
    x: Math.floor((x - offsetX) / MapUtils.cellWidth),
    y: Math.floor((y - offsetY) / MapUtils.cellHeight),
  };
}
