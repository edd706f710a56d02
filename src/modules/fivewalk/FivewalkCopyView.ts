/*
 * Shows today's realm, the tries left, the leading player and guild, and the ways to join. Opening
 * sends the requests and draws at once from what the models hold; the events bound in addListeners
 * redraw the parts whose data arrive later. _curNum holds today's realm, counted from 1, and must
 * be current before a realm button is selected, because pick and daysUntil measure from it.
 * Joining is checked here and then handed to the team battle code.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { ActivityCizhouCtl } from "../activity_cizhou/ActivityCizhouCtl";
import { ActivityCizhouModel } from "../activity_cizhou/ActivityCizhouModel";
import { ruleHelp } from "../common/alerts";
import type { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { guanghuanFacts } from "../guanghuan/facts";
import { showEmblem } from "../jiazu/emblem";
import { showRewards } from "../lilian/showRewards";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { TeamBattleCtrl } from "../teamBattle/TeamBattleCtrl";
import { FIVE_ELEMENTS } from "../teamBattle/targets";
import { ROOMS } from "../teamBattle/teamWindows";
import { BtnGroup } from "../widgets/BtnGroup";
import { FivewalkCtrl } from "./FivewalkCtrl";
import { FivewalkModel } from "./FivewalkModel";
import { ELEMENTS, GUILD_RANK, nameOf, PLAYER_RANK, REALM_SCENE } from "./realm";
import { RANKS, TARGETS } from "./realmWindows";
import { FivewalkCopyViewUI, wheel } from "./ui/FivewalkCopyViewUI";

const [ORDER, RULE, NOTHING_LEFT] = [280001, 280014, 11020];
const [HALO, MERGING, LAST_GLOW] = [2606, 431, 11];
const REALMS = ["震木", "离火", "坤土", "乾金", "坎水"];
const LEADER = "#ffd592";

/** The entrance of the realm of the five elements. */
export class FivewalkCopyView extends FivewalkCopyViewUI {
  private readonly _btnGroup = new BtnGroup();
  /**
   * Kept so that onOpened can start them again each time the window opens; they are created only
   * once.
   */
  private readonly _btnClips: CustomClip[] = [];
  private _curNum = 1;

  protected override initialize(): void {
    super.initialize();
    this._btnGroup.setBtns(...this.realms);
    this.compHead.showVip(false);
    for (const button of this.realms) {
      const glow = creatEff(button, "activityEnter", LAST_GLOW);
      glow.scale(1.4, 1.4);
      // The glow lies on the button and would otherwise take the mouse in its place.
      glow.mouseEnabled = false;
      this._btnClips.push(glow);
    }
  }

  private get realms() {
    return [this.light1, this.light2, this.light3, this.light4, this.light5] as const;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    // Returns a handler with its id and parameter bound, so nothing opens while the listeners are
    // being registered. RANKS opens with 1 for the player's own rankings and 2 for the zones.
    const open =
      (id: number, param: unknown = null) =>
      (): void =>
        void openIfBuilt(id, param);
    this.addAutoListener(dispatcher, "FIVEWALK_INIT", this, this.showRealm);
    this.addAutoListener(dispatcher, "ActivityCizhouEveryDayChargeInfoUpdata", this, this.showFirstPlayer);
    this.addAutoListener(dispatcher, "FIVEWALK_FAMILY_RANK", this, this.showFirstGuild);
    this.addAutoListener(this._btnGroup, "change", this, this.pick);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.matchBtn, "click", this, this.matchHandler);
    this.addAutoListener(this.groupBtn, "click", this, this.groupHandler);
    this.addAutoListener(this.selectImg, "click", this, this.totalHandler);
    this.addAutoListener(this.targetBtn, "click", this, open(TARGETS));
    this.addAutoListener(this.curBtn, "click", this, open(RANKS, 1));
    this.addAutoListener(this.smallBtn, "click", this, open(RANKS, 2));
    this.addAutoListener(this.imgZhenlong, "click", this, open(HALO));
    this.addAutoRegisteRedPoint(this.targetRp, ["fivewalkTargetRp"]);
    for (const dot of [this.rp1, this.rp2]) this.addAutoRegisteRedPoint(dot, ["fivewalkRp"]);
  }

  override onOpened(): void {
    super.onOpened();
    const { instance: ctrl } = FivewalkCtrl;
    // Both rankings are asked for, as the view names the first of each. Their answers come back as
    // the two ranking events.
    for (const rankType of [PLAYER_RANK, GUILD_RANK]) ActivityCizhouCtl.instance.getCrossActivityRank(rankType);
    ctrl.wuxingCrossTRankIndexReq();
    ctrl.GetFamilyMatchInfoReq();
    this.imgZhenlong.visible = WindowManager.instance.canOpen(HALO);
    this.imgZhenlong.gray = !guanghuanFacts.flag();
    this.mergeBox.visible = FuncOpenModel.instance.getFuncIsOpen(MERGING);
    for (const glow of this._btnClips) glow.play();
    // Drawn without waiting for the answers; a leader not yet known shows as a vacant place until
    // its event comes.
    this.showRealm();
    this.showFirstPlayer();
    this.showFirstGuild();
  }

  private showRealm(): void {
    const { instance: model } = FivewalkModel;
    const [left, total] = model.getTimeInfo();
    // Set before the selection at the end of this method, since pick compares the selected realm
    // with it.
    this._curNum = model.realm;
    this.numTex.text = `${left}/${total}`;
    this.numTex.color = left > 0 ? "#ffffff" : "#ef432c";
    this.selectImg.skin = `common/icon_dl_gou${model.totalBool() ? "" : "01"}.png`;
    this.attrTex.text = `今日属性:${nameOf(this._curNum)}`;
    // Realms count from 1 and the wheel from 0. A realm outside the wheel falls back to its first
    // point.
    const [x, y] = wheel[this._curNum - 1] ?? wheel[0];
    this.curImg.pos(x - 38, y - 84);
    this._btnGroup.selectedIndex = this._curNum - 1;
  }

  /**
   * Previews any realm, not only today's: its rewards are shown, and the days until it opens
   * unless it is today's.
   */
  private pick(): void {
    const index = this._btnGroup.selectedIndex;
    const realm = index + 1;
    this.nextTex.text = realm === this._curNum ? "" : `${REALMS[index]}幻境${this.daysUntil(realm)}天后开启`;
    // Alpha hides the other buttons without taking them off the stage, which visible = false would
    // do to their clicks too.
    for (const [i, button] of this.realms.entries()) button.alpha = i === index ? 1 : 0;
    showRewards(this.m_spAward, DataCfg.getCfgById("scene_copy_five_elements", realm)?.tipsAward ?? []);
  }

  /**
   * Counts forward through the order and wraps at its end. With the order 1, 2, 3, 4, 5 and realm
   * 4 today, realm 2 gives 1 - 3 = -2, then -2 + 5 = 3 days. Today's own realm would give a full
   * round of 5, which is why pick does not ask for it.
   */
  private daysUntil(realm: number): number {
    const order = BlendCfg.instance.getIntParam(ORDER) ?? ELEMENTS;
    const days = order.indexOf(realm) - order.indexOf(this._curNum);
    return days > 0 ? days : days + order.length;
  }

  // ---- who leads

  private showFirstPlayer(): void {
    // The first is found by the place field at index 4, not by position in the array, so the rows
    // need not be sorted.
    const first = ActivityCizhouModel.instance.rowsOf(PLAYER_RANK).find(([, , , , place]) => place === 1);
    this.compHead.visible = first !== undefined;
    this.ceng1.text = first ? `${first[5]}层` : "";
    this.name1.text = first?.[2] ?? "虚位以待";
    this.name1.color = first ? LEADER : "#ffffff";
    // The head is already hidden here, and there are no fields to fill it with.
    if (!first) return;
    this.compHead.setHeadBg(first[7]);
    this.compHead.setHeadIcon(first[8], first[1]);
  }

  private showFirstGuild(): void {
    // Guild rows also keep the place at index 4, but the name is at 1 and the floors at 2, unlike
    // the players' rows.
    const first = FivewalkModel.instance.getRankbyType(GUILD_RANK).find(([, , , , place]) => place === 1);
    this.iconImg.visible = first !== undefined;
    this.ceng2.text = first ? `${first[2]}层` : "";
    this.name2.text = first?.[1] ?? "虚位以待";
    this.name2.color = first ? LEADER : "#ffffff";
    if (first) showEmblem([this.iconImg, this.patterns, this.surname], [first[6], first[7], first[8]]);
  }

  // ---- the ways in

  private matchHandler(): void {
    const say = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);
    // The first reason that applies is the only one told: a running mission, then a scene that is
    // not a common one, then no tries left. Matching starts when none holds.
    if (SceneModel.instance.isInMission) say("当前正在天关挑战中，请稍后再试");
    else if (!SceneUtil.isCommonScene) say("副本中不可切换到其他副本");
    else if (FivewalkModel.instance.left > 0) TeamBattleCtrl.instance.startMatch(FIVE_ELEMENTS);
    else noticeError(NOTHING_LEFT);
  }

  private groupHandler(): void {
    // Opening the rooms needs tries left, but not the scene checks that matching makes.
    if (FivewalkModel.instance.left > 0) WindowManager.instance.open(ROOMS, [FIVE_ELEMENTS, 1]);
    else noticeError(NOTHING_LEFT);
  }

  /** The tick changes with the answer. */
  private totalHandler(): void {
    const { instance: ctrl } = FivewalkCtrl;
    // Merging is switched off at once, while switching it on goes through checkCanJoinTimes, which
    // is given the request as a callback.
    if (FivewalkModel.instance.totalBool()) ctrl.wuxingMergeCount(false);
    else guanghuanFacts.checkCanJoinTimes(REALM_SCENE, () => ctrl.wuxingMergeCount(true));
  }
}
