/*
 * Connects the homes of the bosses with the server and with the rest of the game. Messages about
 * opening times go to BossHomeModel and those about drop owners to BossDungeonModel, where died
 * later looks up whether the own role owned the fallen boss. From there an owned coffin is either
 * collected by walking to it or gathered directly after a short wait, and finished records that it
 * was opened. Other modules reach this code through bossHomeFacts, which setup fills.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { GameCenter } from "../../game/GameCenter";
import { CollectModel } from "../../game/npc/CollectModel";
import { NpcCtrl } from "../../game/npc/NpcCtrl";
import { NpcModel } from "../../game/npc/NpcModel";
import { openedCoffins } from "../../game/roles/NpcAvatarComponent";
import type { Dead } from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import { BossDungeonModel } from "../bossDungeon/BossDungeonModel";
import { COFFIN_CHARM } from "../bossDungeon/bossItems";
import { BaseCtrl } from "../common/BaseCtrl";
import { getPropCountById } from "../common/costs";
import { DataCfg } from "../config/DataCfg";
import { NpcCfg } from "../config/NpcCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { GUIDED_HOME } from "../dungeon/bossPlaces";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { PlayerModel } from "../player/PlayerModel";
import { ShenYuBossCtrl } from "../sheng_yu/ShenYuBossCtrl";
import { zhandouFacts } from "../zhandou/facts";
import { BossHomeModel } from "./BossHomeModel";
import { bossHomeFacts } from "./facts";
import * as messages from "./messages";

const HOMES = [12, 44];
const HOME_MAP = 2121;
const COFFIN = 10;
const KILLED = 901209;
/** Leads out of the home to which a task has led. */
const BOSS_KILLED = 2615;
const AT_ONCE = 1;
const APPEARS_MS = 1000;
const [SPOILS, OF_HOME] = [901207, 1];

/** The way to the bosses at home, and what the server says of them. */
export class BossHomeCtrl extends BaseCtrl {
  static get instance(): BossHomeCtrl {
    return BaseCtrl.single(BossHomeCtrl);
  }

  override setup(): void {
    const model = BossHomeModel.instance;
    Channel.instance
      .subscribe(messages.openTimesChanged, this, ([times]) => model.updateOpenTimes(times))
      .subscribe(messages.openTimes, this, ([times]) => model.updateOpenTimes(times))
      .subscribe(messages.dropOwners, this, ([list]) => BossDungeonModel.instance.updateBossDropOwns(list));
    // A second setup must not enter the controller twice, or each death would be handled twice.
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    openedCoffins.has = (roleId) => model.getHasGahterObjId(roleId);
    // The satisfies check makes the compiler demand an entry for every fact, so one that is added
    // later can't be forgotten here.
    Object.assign(bossHomeFacts, {
      remainTimes: () => model.remainTimes,
      isOutgrown: (occ) => model.checkPlayerLevelHeigh(occ),
      getVipByLayer: (layer) => model.getVipByLayer(layer),
      hunt: (bossId) => this.hunt(bossId),
      PickTempReward: () => ShenYuBossCtrl.instance.PickTempReward(),
      leaveScene: () => this.left(),
    } satisfies typeof bossHomeFacts);
  }

  override requstData(): void {
    this.getOpenTimes();
  }

  getOpenTimes(): void {
    Channel.instance.publish(messages.askOpenTimes);
  }

  reqEnterScene(mapId = 0, level = 1): void {
    void DungeonCtrl.instance.reqEnterScene(mapId, level);
    // Sent without waiting for the entry to succeed.
    this.getOpenTimes();
  }

  setFollowBoss(bossId: number, isFollow: boolean): void {
    DungeonCtrl.instance.setFollowBoss(bossId, isFollow);
  }

  /** The role sets out by itself for a boss that the player follows. */
  private hunt(bossId: number): void {
    const model = BossHomeModel.instance;
    model._autoFight = true;
    model.setSelectTarget(bossId, true);
    BossDungeonModel.instance.searchBossIds = [bossId];
    // BossDungeonCtrl goes on hunting only while this equals the id of the current scene, so the
    // search rests until the role has arrived on that map.
    BossDungeonModel.instance.searchBossType = HOME_MAP;
  }

  private left(): void {
    // Going from one home to the other keeps the state of the model; only a scene outside HOMES
    // ends it.
    if (!HOMES.includes(SceneUtil.currScene)) BossHomeModel.instance.leaveScene();
  }

  // ---- in the scene

  /** What has been won here is shown otherwise than in the holy domain. */
  enterScene(): void {
    if (HOMES.includes(SceneUtil.currScene)) openIfBuilt(SPOILS, OF_HOME);
  }

  /** Who has been struck down reads by whom, and rises when he has read it. Who owned a boss opens its coffin. */
  died(record: Dead): void {
    if (!HOMES.includes(SceneUtil.currScene)) return;
    const { actorId } = PlayerModel.instance;
    const [id, , , killer, occ] = record;
    // Comes first, so that the own death opens its window in either home and never counts as the
    // fall of a boss.
    if (id === actorId) {
      PlayerModel.instance.playerDeadTime = GlobalData.serverTime;
      WindowManager.instance.open(KILLED, record);
    } else if (SceneUtil.currScene === GUIDED_HOME && occ > 0) {
      // This branch goes before the question of ownership, so in GUIDED_HOME no coffin is opened.
      WindowManager.instance.open(BOSS_KILLED, [occ, "", 0, killer, 0, killer]);
    } else if (BossDungeonModel.instance.getOwnByBossId(occ)?.[1] === actorId) this.openCoffin();
  }

  /** The role goes there by itself. Who may skip that has what lies in it at once. */
  private openCoffin(): void {
    // One of the two is enough: with no free opening left, a single charm still lets the role go.
    if (BossHomeModel.instance.remainTimes <= 0 && getPropCountById(COFFIN_CHARM) <= 0) return;
    const coffin = DataCfg.rows("npc").find(({ funcId }) => funcId === COFFIN)?.id ?? 0;
    // The coffin is looked up by its occ only when the second is over, as it has to be in the
    // scene by then; if it isn't, takeAtOnce does nothing.
    if (zhandouFacts.skipsCoffins()) timer.after(APPEARS_MS, this, this.takeAtOnce, [coffin]);
    else CollectModel.instance.collect([coffin], null, false);
  }

  private takeAtOnce(occ: number): void {
    const coffin = GameCenter.instance.getRoleByOcc(occ);
    if (coffin) NpcCtrl.instance.gather(coffin.id, AT_ONCE);
  }

  finished(occ: number): void {
    if (NpcCfg.instance.getCfgById(occ)?.funcId === COFFIN) {
      // Keeps the id of the single coffin that was triggered, not its occ, which all coffins of
      // that kind share.
      BossHomeModel.instance.addOpened(NpcModel.instance.triggeredNpcId);
    }
  }
}
