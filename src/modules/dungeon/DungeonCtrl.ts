/*
 * Sends the player from map to map and guides the windows of a fight. A request that would give up
 * another copy waits in the target while the server is asked for map 0; on arrival in a field,
 * passesThrough or enterScene sends it on. The scene type, set on arrival, picks through kindOf
 * which windows open and how a fight's start, boss and result are handled. Setup has to run first,
 * since it subscribes to the server's messages and fills dungeonFacts. The request methods at the
 * end publish one message each and change no state here.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { loader } from "../../engine/loader/LoaderManager";
import { timer } from "../../engine/time/Timer";
import { goTo } from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import type { Value } from "../../net/codec";
import type { Replied } from "../../net/message";
import { checkNeedSmeltTip, needsSmelting } from "../bag/BagUtil";
import { BossDungeonModel } from "../bossDungeon/BossDungeonModel";
import { bossDungeonFacts } from "../bossDungeon/facts";
import { bossHomeFacts } from "../bossHome/facts";
import { alert } from "../common/alerts";
import { BaseCtrl } from "../common/BaseCtrl";
import { formatItemData } from "../common/items";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { MonsterCfg } from "../config/MonsterCfg";
import { SceneCfg } from "../config/SceneCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { MissionCtrl } from "../mission/MissionCtrl";
import { MissionModel } from "../mission/MissionModel";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { LOST, WON } from "../result/resultWindows";
import { tenDemonFacts } from "../TenDemon/facts";
import { teamBattleFacts } from "../teamBattle/facts";
import { CopyCoffin } from "./CopyCoffin";
import { checkBossRP } from "./checkBossRP";
import { takeCopyPushes } from "./copyPushes";
import { initTimesTable } from "./copyTimes";
import { commonClosePanels, copyClosePanels } from "./copyWindows";
import { DungeonModel } from "./DungeonModel";
import { isInSixKarmaCity } from "./DungeonUtil";
import { dungeonFacts } from "./facts";
import * as messages from "./messages";
import { kindOf } from "./scenes";

/**
 * The first three are scene types, compared with what SceneCfg and SceneUtil give; TEN_DEMONS is a
 * map id.
 */
const FIELD = 0;
const GATE = 1;
const LAST_GATE_OF_NINE = 56;
const TEN_DEMONS = 2431;

const WAY_OUT = 28;
const FIGHT_TIME = 64;
const BOSS_COMES = 74;
const NEWS = 214;
const MVP = 901109;
const GATE_BANNER = 900901;
const GATE_PICTURE = "resources/batch_image/gate_bronzeHall.jpg";
const BANNER_AFTER_MS = 200;
/** The last blow is still seen. */
const PASSING_MS = 1500;
/** What the role hunts, beside monsters. */
const PLAYERS = 2;

/** Maps where nobody owns what a boss drops, and the one where dragon crystals are fought for. */
const WITHOUT_OWNERS = [2372, 2381];
const DRAGON_CRYSTALS = 2433;
/** A crushed floor, shown before the server has answered. */
const FLOOR_UP = 14000;
/** Here more than one map counts as the place of the search for bosses. */
const ENDS_EVERY_SEARCH = [2122, 2123];

type Cell = readonly [column: number, row: number];
type Params = readonly Value[] | null;
/**
 * What a request needs to be sent again from the field. The cell is not part of it, so the second
 * request falls back to [0, 0].
 */
type Way = readonly [mapId: number, level: number, params: Params, checksBag: boolean];

/** The way into every copy and out of it, and what its server says while the player is there. */
export class DungeonCtrl extends BaseCtrl {
  static get instance(): DungeonCtrl {
    return BaseCtrl.single(DungeonCtrl);
  }

  /**
   * Describes the map last entered. It changes in enterScene, after the windows of the former type
   * have been closed by it.
   */
  sceneType = FIELD;
  /** Where the player wants to go once he has left the copy that he is in. */
  private target: Way | null = null;
  private readonly coffin = new CopyCoffin();

  override setup(): void {
    Channel.instance
      .subscribe(messages.entryRefused, this, this.entryRefused)
      .subscribe(messages.fightBegins, this, this.broadcastBeginCombat)
      .subscribe(messages.bossComes, this, this.broadcastEnemyInvad)
      .subscribe(messages.copyEnded, this, this.showResult)
      .subscribe(messages.coffinLeft, this.coffin, this.coffin.bornCoffin)
      .subscribe(messages.ownersChanged, this, this.showOwenerChangedAlert)
      .subscribe(messages.mvpWin, this, this.showMvp);
    takeCopyPushes();
    // Setup can run more than once on the same object; the check keeps it from standing in the
    // guest list twice.
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    this.target = null;
    initTimesTable();
    this.answerOthers();
    for (const event of ["DUNGEON_BOSS_UPDATE", "DUNGEON_BOSS_TIMES_UPDATE", "MULTI_BOSS_FOLLOWS_UPDATE"] as const) {
      GlobalData.dispatcher.on(event, null, checkBossRP);
    }
    GlobalData.dispatcher.on("PANEL_CLOSE", this, this.panelClosed);
  }

  override requstData(): void {
    for (const question of [messages.askTimes, messages.askBossTimes, messages.askBosses]) {
      Channel.instance.publish(question);
    }
  }

  /**
   * Writes into the existing dungeonFacts object, so modules that already hold it get the answers.
   * The bosses are fetched anew at each call rather than kept from the time of setup. An unknown
   * boss gives null for its cell and 0 for the end of its state.
   */
  private answerOthers(): void {
    const bosses = () => DungeonModel.instance.bosses;
    Object.assign(dungeonFacts, {
      readyMoveToNextFloor: () => DungeonModel.instance.readyMoveToNextFloor,
      reqEnterNextLevel: () => this.reqEnterNextLevel(),
      getLiveBoss: (id) => bosses().getLiveBoss(id),
      getBossCell: (id) => bosses().getBossInfoById(id)?.[3] ?? null,
      dropOwner: (id) => {
        // An owner id of 0 or less means that nobody owns the drop, and so does a boss without an
        // entry; both give null.
        const [, ownerId = 0, name = ""] = BossDungeonModel.instance.getOwnByBossId(id) ?? [];
        return ownerId > 0 ? [ownerId, name] : null;
      },
      bossStateEnd: (id) => bosses().getBossInfoById(id)?.[2][4] ?? 0,
    } satisfies typeof dungeonFacts);
  }

  // ---- in and out

  /** Asks the server for another map; map 0 leads out of the copy. */
  async reqEnterScene(
    mapId = 0,
    level = 1,
    params: Params = [],
    checkBag = true,
    pos: Cell = [0, 0],
    needConfirm = true,
  ): Promise<void> {
    const row = SceneCfg.instance.getCfgById(mapId);
    // Map 0 needs no row, as it is the way out. Any other id without a row ends the request
    // silently.
    if (mapId !== 0 && !row) return;
    // Waiting in a team holds the request until leave() has answered; a refusal ends it before
    // anything is sent or asked. This is the one place where the method pauses.
    if (SceneUtil.isCommonScene && teamBattleFacts.isWaiting() && !(await teamBattleFacts.leave())) return;
    // The order of the tests matters: for map 0 or without checkBag, checkNeedSmeltTip isn't
    // called at all. Otherwise a true answer from it stops the request.
    const enter = (): void => {
      if (mapId === 0 || !checkBag || !checkNeedSmeltTip()) this.ask(mapId, level, params, pos);
    };
    if (!row || !this.givesUpAnother(row.type)) {
      enter();
      return;
    }
    // The target is stored before the request goes out, so it is there when the field is reached.
    // Asked for map 2081 at level 3, it keeps 2081 and 3 and sends map 0 with level 1, while
    // params and cell go along at once.
    const leaveFirst = (): void => {
      this.target = [mapId, level, params, checkBag];
      MissionModel.instance.auto = false;
      this.ask(0, 1, params, pos);
    };
    // From the six paths the new map is asked for directly, without map 0 and without a target.
    // The choice is made when the question is put, not when it is answered.
    const go = isInSixKarmaCity() ? enter : leaveFirst;
    // The ten demons' map is named after the function that is current there; if that has no row,
    // the scene's own name serves.
    const function_ = mapId === TEN_DEMONS ? ActionOpenCfg.instance.getCfgById(tenDemonFacts.curFuncId()) : null;
    const question = ` 是否放弃挑战，<br/>前往<span style="color:#ade555">${(function_ ?? row).name}</span>？`;
    if (needConfirm) alert("温馨提示", question, [go]);
    else go();
  }

  checkGotoTargetCopy(): boolean {
    return this.target !== null;
  }

  /** Who has said yes to another copy has given up his team's room too. */
  gotoTargetCopy(): void {
    // The target is emptied before the new request, because reqEnterScene may store one itself and
    // a second call must find nothing to repeat. The four stored values fill its first four
    // parameters, so a confirmation can be asked for again.
    const { target } = this;
    this.target = null;
    if (!target) return;
    if (teamBattleFacts.isWaiting()) teamBattleFacts.quit();
    void this.reqEnterScene(...target);
  }

  /** From copy to copy nobody needs to see the field in between, unless his bag must be emptied there. */
  passesThrough(mapId: number): boolean {
    // True means that the target has been used up and its request started, so a second call for
    // the same field gives false.
    if (!this.target || SceneCfg.instance.getSceneType(mapId) !== FIELD) return false;
    const [, , , checksBag] = this.target;
    // The target stays in place here, so enterScene can still take it up in the field, where the
    // request meets the bag check.
    if (checksBag && needsSmelting()) return false;
    this.gotoTargetCopy();
    return true;
  }

  /** Moving between fields, and from one floor to the next of the same kind, gives nothing up. */
  private givesUpAnother(type: number): boolean {
    // From type 7 to 7 gives nothing up, from 7 to 8 does, and from 56 to 7 doesn't. From a field
    // of type 0 it depends on isInMission alone.
    const current = SceneUtil.currScene;
    const leavesCopy = current !== FIELD && current !== LAST_GATE_OF_NINE && current !== type;
    return leavesCopy || SceneModel.instance.isInMission;
  }

  private ask(mapId: number, level: number, params: Params, pos: Cell): void {
    Channel.instance.publish(goTo, [mapId, level, params, pos]);
  }

  /**
   * The target must go too: if it stayed, the next arrival in a field would send the player off to
   * the refused map again.
   */
  private entryRefused([code]: Replied<typeof messages.entryRefused>): void {
    noticeError(code);
    WindowManager.instance.close(FLOOR_UP);
    this.target = null;
    MissionModel.instance.auto = false;
    MissionCtrl.instance.answered();
    SceneCtrl.instance.stay();
  }

  // ---- arriving and leaving

  /** The player has come to a map: what belongs to a fight there opens, what belonged to the last one closes. */
  enterScene(mapId: number): void {
    // Must come before the new type is set, since it closes the windows that belong to the old
    // one.
    this.closeDungeonUI();
    this.sceneType = SceneCfg.instance.getSceneType(mapId);
    if (this.sceneType === FIELD) {
      // A field opens no fight windows; all that can be left to do there is the second half of a
      // change of copy.
      if (this.checkGotoTargetCopy()) this.gotoTargetCopy();
      return;
    }
    for (const id of copyClosePanels) WindowManager.instance.close(id);
    const { windows = [], hasOwnExit } = kindOf(this.sceneType);
    if (!hasOwnExit) WindowManager.instance.open(WAY_OUT);
    for (const id of windows) openIfBuilt(id);
    if (this.sceneType !== GATE) return;
    // Set before the banner's delay begins. The mark is answered by gateAnnounced, either when the
    // banner closes or when it turns out not to be needed.
    DungeonModel.instance.announcesGate = true;
    timer.after(BANNER_AFTER_MS, this, this.showMissionMaskPanel);
  }

  leaveScene(mapId: number): void {
    // A search type of 0 means no search, so it is tested before the comparison with the map. The
    // listed maps end a search whatever its type.
    const { searchBossType } = bossDungeonFacts;
    if ((searchBossType && searchBossType === mapId) || ENDS_EVERY_SEARCH.includes(mapId)) {
      bossDungeonFacts.searchBossIds = [];
      bossDungeonFacts.searchBossType = 0;
    }
    this.coffin.remove();
    // The kind is looked up from the map being left, not from the stored scene type, so it doesn't
    // depend on whether that has changed already.
    kindOf(SceneCfg.instance.getSceneType(mapId)).leave?.();
  }

  closeDungeonUI(): void {
    // Stops a banner still waiting out its 200 ms, which would otherwise come up on the next map.
    timer.clear(this, this.showMissionMaskPanel);
    DungeonModel.instance.leaveCopy();
    const { windows = [] } = kindOf(this.sceneType);
    for (const id of [...commonClosePanels, ...windows]) WindowManager.instance.close(id);
    bossHomeFacts.leaveScene();
  }

  /** The banner comes with its picture, or not at all when the fight is over before. */
  private showMissionMaskPanel(): void {
    // Loading takes time, so the fight is looked at again in the callback. Without a banner there
    // is no closing to wait for, and the gate must be reported as announced right here.
    loader.load(GATE_PICTURE, () => {
      const isFighting = SceneModel.instance.isInMission && DungeonModel.instance.fightEnd > 0;
      if (isFighting) WindowManager.instance.open(GATE_BANNER);
      else DungeonModel.instance.gateAnnounced();
    });
  }

  private panelClosed(windowId: number): void {
    if (windowId === GATE_BANNER) DungeonModel.instance.gateAnnounced();
  }

  // ---- what the server says of the fight

  private broadcastBeginCombat([ms]: Replied<typeof messages.fightBegins>): void {
    // The model learns of the fight first, so a kind's own begin step already finds it under way.
    // A kind without such a step gets the window with the fight's time.
    DungeonModel.instance.beginCombat(ms);
    const { isDuel, begin } = kindOf(this.sceneType);
    if (isDuel) PlayerModel.instance.hunt(PLAYERS);
    if (begin) begin();
    else WindowManager.instance.open(FIGHT_TIME);
  }

  private broadcastEnemyInvad(): void {
    const type = SceneUtil.currScene;
    // A kind's own handling comes before the general window, and that one opens only where the
    // scene table asks for it.
    const { bossComes } = kindOf(type);
    if (bossComes) bossComes();
    else if (SceneCfg.instance.showBossCome(type)) WindowManager.instance.open(BOSS_COMES);
  }

  private showResult(ending: Replied<typeof messages.copyEnded>): void {
    const [hasWon] = ending;
    const { settle, won } = kindOf(this.sceneType);
    DungeonModel.instance.endCombat();
    for (const id of [FIGHT_TIME, BOSS_COMES]) WindowManager.instance.close(id);
    // Who has lost has something to do before he tries again.
    if (!hasWon && this.runsOn) MissionCtrl.instance.cancelAuto();
    // The order decides: a kind's own settle takes any ending, won or lost. Next, a gate won on
    // auto is told in passing, and a lost fight opens the defeat window. Whatever is left is a
    // victory, with the kind's own summary if it gives one, else the common one.
    if (settle) settle(ending);
    else if (hasWon && this.runsOn) this.passOn(ending);
    else if (!hasWon) WindowManager.instance.open(LOST, [CommonResultUtil.getResultLose(ending)]);
    else WindowManager.instance.open(WON, [won?.(ending) ?? CommonResultUtil.getResultCopy(ending)]);
  }

  /** Gates that run by themselves leave the player to whatever he is doing. */
  private get runsOn(): boolean {
    return this.sceneType === GATE && MissionModel.instance.auto;
  }

  /** The victory is told in passing, and the way leads on. */
  private passOn([, rewards]: Replied<typeof messages.copyEnded>): void {
    // The notice names the level before the current one: with curLv at 8 it speaks of 7.
    SystemNoticeManager.instance.addNotice(`第${MissionModel.instance.curLv - 1}关　胜利`);
    DropNoticeManager.instance.addItems(formatItemData(rewards), true);
    timer.after(PASSING_MS, this, this.leaveCopy);
  }

  private leaveCopy(): void {
    // The player may have left during the 1500 ms; then no request goes out. The call without
    // arguments stands for map 0.
    if (SceneModel.instance.isInMission) void this.reqEnterScene();
  }

  private showMvp(win: Replied<typeof messages.mvpWin>): void {
    WindowManager.instance.open(MVP, win);
  }

  private showOwenerChangedAlert([owners]: Replied<typeof messages.ownersChanged>): void {
    // The model is updated before the map is looked at, so ownership is recorded even where no
    // news of it is shown.
    BossDungeonModel.instance.updateBossDropOwns(owners);
    const mapId = SceneUtil.currSceneId;
    if (WITHOUT_OWNERS.includes(mapId)) return;
    for (const [bossId, ownerId, owner] of owners) {
      // Skips a boss that has lost its owner, while the others in the same message are still told.
      if (ownerId <= 0) continue;
      // The news is HTML, so signs such as < in a player's name must be escaped to appear as text.
      // A boss without a row is left unnamed.
      const [name, boss] = [escapeHtml(owner), MonsterCfg.instance.getCfgById(bossId)?.name ?? ""];
      const text = mapId === DRAGON_CRYSTALS ? `${name}击败${boss}夺得龙晶掉落` : `${name}获得${boss}归属权`;
      openIfBuilt(NEWS, `<span style="color:#FFF79A">${text}</span>`);
    }
  }

  // ---- requests

  reqEnterNextLevel(): void {
    Channel.instance.publish(messages.enterNextLevel);
  }

  sweepCopy(mapId: number): void {
    Channel.instance.publish(messages.sweep, [mapId]);
  }

  buyTimes(sceneType: number): void {
    Channel.instance.publish(messages.buyTimes, [sceneType]);
  }

  /** 1 with copper, 2 with ingots. */
  reqInspire(type: number): void {
    Channel.instance.publish(messages.inspire, [type]);
  }

  getCopyAward(mapId: number, level: number, kind: number): void {
    Channel.instance.publish(messages.claimAward, [mapId, level, kind]);
  }

  getJoinAward(): void {
    Channel.instance.publish(messages.claimJoinAward);
  }

  getBoss(): void {
    // Asks for the same list as requstData does at the start, for when it is wanted afresh.
    Channel.instance.publish(messages.askBosses);
  }

  getBossTimes(): void {
    Channel.instance.publish(messages.askBossTimes);
  }

  /**
   * Sends the wish alone; the list in BossRecords by which reminders are set isn't touched here.
   */
  setFollowBoss(bossId: number, isFollow: boolean): void {
    Channel.instance.publish(messages.followBoss, [bossId, isFollow]);
  }

  setAutoFightBoss(bossType: number, on: boolean): void {
    Channel.instance.publish(messages.fightBosses, [bossType, on]);
  }

  getSceneBossRankNew(kind: number): void {
    Channel.instance.publish(messages.askRanking, [kind]);
  }
}
