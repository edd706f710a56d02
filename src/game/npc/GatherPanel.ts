/*
 * Runs the gather button for one NPC at a time: it looks the NPC up from a role id, captions the
 * button and does what the NPC's function calls for. Both opening and SCENE_TRIGGERED_NPC_UPDATE
 * go through take(), which fills _occ and _func, and the later branches rely on these two.
 * Gathering is only requested here; the ring starts when NpcCtrl hears from the server and fires
 * SCENE_NPC_GATHER_STATE_UPDATE. _totalTime is set before the request, as the fallback for a
 * server message that gives no duration.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { bossHomeFacts } from "../../modules/bossHome/facts";
import { getPropCountById } from "../../modules/common/costs";
import { BlendCfg } from "../../modules/config/BlendCfg";
import { DataCfg } from "../../modules/config/DataCfg";
import { NpcCfg } from "../../modules/config/NpcCfg";
import { WindowManager } from "../../modules/core/WindowManager";
import { dayDropTreasureFacts } from "../../modules/day_drop_treasure/facts";
import { DungeonCtrl } from "../../modules/dungeon/DungeonCtrl";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { sixkarmaFacts } from "../../modules/sixkarmacopy/facts";
import { CDDown } from "../../modules/widgets/CDDown";
import { xianfuFacts } from "../../modules/xianfu/facts";
import { zhandouFacts } from "../../modules/zhandou/facts";
import { GameCenter } from "../GameCenter";
import { SceneUtil } from "../scene/SceneUtil";
import { CollectModel } from "./CollectModel";
import { NpcCtrl } from "./NpcCtrl";
import { NpcModel } from "./NpcModel";
import { GatherViewUI } from "./ui/GatherViewUI";

/** What an NPC can do, as column 6 of its row tells. */
const VANISHES = 1;
const TREASURE = 5;
const ESTATE = 6;
const DELIVERY = 12;
const PORTAL = 13;
const TIMED = [7, 8, 9, 10, 11];

const NPCS = 3;
const NINE_FLOORS = 14;
const LAST_FLOOR = 9;
const BOSS_CITY = [53, 54, 55];
const DELIVERY_WINDOW = 2953;
const TOWER_WINDOW = 2597;
const TOWERS = [6004, 6005];
const TREASURE_TIMES = 28003;
const TICKET = 90140001;
const TICKET_COST = 10602;
const OTHER_COST = 10603;
const LAYER = 3;

const captions: Readonly<Record<number, string>> = { [DELIVERY]: "点击交付", [PORTAL]: "点击传送" };

/** The round button for what an NPC offers: gather, deliver, go elsewhere. */
export class GatherPanel extends GatherViewUI {
  /** For these a tap sends the player's role there; what it came for begins when it arrives. */
  private readonly _typeToGo = [TREASURE, ESTATE, ...TIMED, PORTAL];
  /**
   * The NPC's row id and function, both 0 while no NPC is taken; roleId is its id in the scene.
   */
  private _occ = 0;
  private _func = 0;
  private _totalTime = 0;
  private _startTime = 0;
  private roleId = 0;
  private readonly ring = new CDDown(41, "#ffffff");

  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = LAYER;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = 0;
    // lightCircle shows only where the ring covers it. It measures 82, so 41 is its middle.
    this.ring.pos(41, 41);
    this.lightCircle.mask = this.ring;
  }

  protected override setOpenParam(roleId: number): void {
    this.roleId = roleId;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this, "click", this, this.clickHandler);
    this.addAutoListener(dispatcher, "SCENE_NPC_GATHER_STATE_UPDATE", this, this.updateGatherState);
    this.addAutoListener(dispatcher, "SCENE_TRIGGERED_NPC_UPDATE", this, this.updateTriggeredNpc);
    this.addAutoListener(dispatcher, "BOSS_HOME_UPDATE_TIMES", this, this.updateTimes);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateTimes);
    this.addAutoListener(dispatcher, "ZD_BOSS_PANEL_OPEN", this, this.updateBottom);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    // The frame loop and the one-second countdown would otherwise go on calling a closed panel.
    timer.clearOwner(this);
  }

  /** Coming near only offers what the NPC can do; setting it off does it. */
  override onOpened(): void {
    super.onOpened();
    this.updateBottom();
    this.updateTimes();
    this.visible = true;
    this.reset();
    // NpcCtrl raises the flag before it opens the window and fires no event then, so the deed is
    // done from here.
    if (NpcModel.instance.isTriggerNew) this.updateTriggeredNpc();
    else this.take(this.roleId);
  }

  updateTriggeredNpc(): void {
    const model = NpcModel.instance;
    // Lowered before the early return as well, so that one trigger is acted on once even if the
    // NPC has gone.
    model.isTriggerNew = false;
    this.visible = true;
    if (!this.take(model.triggeredNpcId)) {
      this.close();
      return;
    }
    const { gatherMs = 0 } = NpcCfg.instance.getCfgById(this._occ) ?? {};
    if (TIMED.includes(this._func)) this._totalTime = gatherMs;
    if (this._func === TREASURE) this._totalTime = this.treasureMs();
    if (this._func === ESTATE) this._totalTime = xianfuFacts.gatherMs();
    if ([TREASURE, ESTATE, ...TIMED].includes(this._func)) this.startGather();
    // Whoever was sent to the chest needs no second tap.
    if (SceneUtil.currScene === NINE_FLOORS && CollectModel.instance.isCollecting) this.openChest();
    if (this._func === DELIVERY) this.offerDelivery();
    if (this._func === PORTAL) {
      this.startEnterScene();
      this.visible = false;
    }
  }

  clickHandler(): void {
    if (this._typeToGo.includes(this._func)) {
      PlayerModel.instance.selectTarget(NPCS, this._occ);
      return;
    }
    if (NpcModel.instance.isGathering) return;
    if (this._func === DELIVERY) {
      if (sixkarmaFacts.canDeliver()) WindowManager.instance.open(DELIVERY_WINDOW, this._occ);
      return;
    }
    this._totalTime = 0;
    if (SceneUtil.currScene !== NINE_FLOORS) return;
    // The role stays there, whoever strikes it.
    PlayerModel.instance.selectTarget(NPCS, this._occ);
    this.openChest();
  }

  private openChest(): void {
    // The time comes from the row of floor 9, or is 0 without such a row, and stands ready for the
    // ring when the server answers.
    this._totalTime = DataCfg.rows("scene_copy_nine").find(({ floor }) => floor === LAST_FLOOR)?.gatherMs ?? 0;
    this.startGather();
  }

  /**
   * Takes the target from the NPC's portal entry, map first and then a position that defaults to
   * 0, 0. Maps in TOWERS open TOWER_WINDOW instead of being entered directly; without a map
   * nothing happens.
   */
  startEnterScene(): void {
    const [mapId, x = 0, y = 0] = NpcCfg.instance.getCfgById(this._occ)?.portal ?? [];
    if (mapId === undefined) return;
    if (TOWERS.includes(mapId)) {
      WindowManager.instance.open(TOWER_WINDOW, mapId);
      return;
    }
    void DungeonCtrl.instance.reqEnterScene(mapId, 1, [], true, [x, y], false);
    this.setDescTxt("切换中");
    if (this._totalTime > 0) this.runRing();
    else timer.clear(this, this.loopHandler);
  }

  /** The red point: the player may enter the boss home and has the ticket for it. */
  updateTimes(): void {
    this.redImg.visible = false;
    if (BOSS_CITY.includes(SceneUtil.currScene)) return;
    const owns = (id: number | undefined, count: number | undefined): boolean =>
      id !== undefined && count !== undefined && getPropCountById(id) >= count;
    const [tickets] = BlendCfg.instance.getIntParam(TICKET_COST) ?? [];
    const [item, count] = BlendCfg.instance.getIntParam(OTHER_COST) ?? [];
    // While entries remain the ticket decides, and at 0 OTHER_COST takes over: for a cost of item
    // 5 and count 2, owning 2 lights the point and owning 1 does not.
    this.redImg.visible = bossHomeFacts.remainTimes() > 0 ? owns(TICKET, tickets) : owns(item, count);
  }

  /** Learns whose button this is. False when the NPC has gone. */
  private take(roleId: number): boolean {
    this._occ = this._func = 0;
    this.roleId = roleId;
    // A countdown left from the last NPC would read the new roleId, and for an NPC without
    // liveTime it would close the panel.
    timer.clear(this, this.disappearLoopHandler);
    const role = GameCenter.instance.getRole(roleId);
    const row = NpcCfg.instance.getCfgById(role?.property.get("occ") ?? 0);
    this.setDescTxt(captions[row?.funcId ?? 0] ?? "点击采集");
    if (!role || !row) return false;
    this._occ = row.id;
    this._func = row.funcId;
    if (this._func === VANISHES) {
      timer.every(1000, this, this.disappearLoopHandler);
      this.disappearLoopHandler();
    }
    return true;
  }

  private startGather(): void {
    // Nothing is sent while a gathering runs. The ring waits for the answer, which arrives through
    // updateGatherState.
    if (!NpcModel.instance.isGathering) NpcCtrl.instance.gather(this.roleId, 0);
  }

  private offerDelivery(): void {
    if (!sixkarmaFacts.canDeliver()) {
      this.close();
      return;
    }
    // The chosen NPC needs no tap: its window opens as if the button had been clicked.
    if (sixkarmaFacts.chosenUnit() === this._occ) this.clickHandler();
    this.reset();
  }

  private treasureMs(): number {
    const [spirit, law] = dayDropTreasureFacts.npcs();
    const times = BlendCfg.instance.getIntParam(TREASURE_TIMES) ?? [];
    if (this._occ === spirit) return times[0] ?? 0;
    return this._occ === law ? (times[1] ?? 0) : this._totalTime;
  }

  private updateGatherState(): void {
    const { isGathering, gatherMs } = NpcModel.instance;
    this.reset();
    if (!isGathering) return;
    // A duration of 0 from the server keeps the time found when the NPC was triggered.
    this._totalTime = gatherMs || this._totalTime;
    this.runRing();
  }

  private runRing(): void {
    this._startTime = GlobalData.serverTime;
    timer.eachFrame(this, this.loopHandler);
    this.loopHandler();
  }

  private loopHandler(): void {
    // With a _totalTime of 5000, 2000 ms give 0.4. A late frame at 5016 ms gives 1.0032, which is
    // cut to 1 and ends the loop.
    const share = (GlobalData.serverTime - this._startTime) / this._totalTime;
    this.ring.setValue(Math.min(share, 1), 1);
    if (share >= 1) timer.clear(this, this.loopHandler);
  }

  /** How long the NPC stays. */
  private disappearLoopHandler(): void {
    const end = GameCenter.instance.getRole(this.roleId)?.property.get("liveTime") ?? 0;
    // Rounded up, so 12,300 ms left read as 13 seconds, and the panel closes only when no time is
    // left. A role that has gone counts as end 0 and closes it too.
    const seconds = Math.ceil((end - GlobalData.serverTime) / 1000);
    if (seconds > 0) this.setDescTxt(`${seconds}秒后消失`);
    else this.close();
  }

  private updateBottom(): void {
    this.bottom = zhandouFacts.bottom();
  }

  private setDescTxt(text: string): void {
    this.descTxt.text = text;
  }

  private reset(): void {
    // The loop stops before the ring is emptied, else the next frame would fill it again.
    timer.clear(this, this.loopHandler);
    this.ring.setValue(0, 1);
  }
}
