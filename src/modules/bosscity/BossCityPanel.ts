/*
 * Lets the player pick a city and a unit, shows openings, allowances and guild rank, and sends the
 * role there. The chosen city and unit live in the UnitActions object, which the buttons, the page
 * and the drawing methods share. Opening the panel requests fresh data but draws at once from what
 * the model holds; replies then cause a redraw through dispatcher events. Selecting a unit flows
 * from the page through selectHandler into onUnitSelect. A timer runs the countdown every second
 * until the listeners are removed.
 */
import { GlobalData } from "../../base/GlobalData";
import { UnitActions } from "../bossMaps/UnitActions";
import { ruleHelp } from "../common/alerts";
import { getColorById, getNameById } from "../common/items";
import { timeStampToHHMMSS, timeToDataString } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import type { CityUnit } from "../config/SceneCopyJingJueCfg";
import { WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { showBoss } from "../lilian/showBoss";
import { showRewards } from "../lilian/showRewards";
import { AvatarClip } from "../widgets/AvatarClip";
import { BossCityCtl } from "./BossCityCtl";
import { BossCityModel } from "./BossCityModel";
import { BossCitySceneModel } from "./BossCitySceneModel";
import { bossCityFacts } from "./facts";
import { BOSS, cities, INNER_CITY, LOCAL_CITY, OTHER_WORLD, OUTER_CITY, P } from "./places";
import { showAllowance } from "./showAllowance";
import { BossCityPanelUI } from "./ui/BossCityPanelUI";

const SECOND = 1000;
const [SUPREME, ENERGY, LOGS, GUILDS, ZONES, SETTINGS] = [351, 2818, 2817, 2819, 2520, 901205];

/** The way to the ancient cities: whom one meets there, and what can still be won today. */
export class BossCityPanel extends BossCityPanelUI {
  private readonly actions = new UnitActions<CityUnit>(this, () => [this.autoKill], bossCityFacts, LOCAL_CITY);
  /**
   * The moment that update counts down to; 0 while a city without a countdown is shown.
   */
  private target = 0;
  private readonly figure = AvatarClip.create();

  private get model(): BossCityModel {
    return BossCityModel.instance;
  }

  private get buttons() {
    // Position decides which city a button stands for, so the order must match cities, as must
    // that of the red points in updateRedPoint.
    return [this.m_btn1, this.m_btn2, this.m_btn3, this.m_btn4];
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.avatarBox.addChild(this.figure);
    // Has to be set before the first page.show, which selects a unit and reports it through this
    // handler.
    this.page.selectHandler = ({ unit }) => unit && this.onUnitSelect(unit);
    const [id = 0, count = 0] = BlendCfg.instance.getIntParam(P.bigReward) ?? [];
    this.itemTip.dataSource = [id, count, 0, null];
    this.txtTipRewardName.text = getNameById(id);
    this.txtTipRewardName.color = getColorById(id);
  }

  /** A unit, to be shown at once. */
  protected override setOpenParam(occ: number | null): void {
    // Merely stored here; the page consumes it at its next show. Null becomes 0, which stands for
    // no particular unit.
    this.page.wanted = occ ?? 0;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const windows = WindowManager.instance;
    this.addAutoListener(dispatcher, "AncientCityDataUpdate", this, this.updateView);
    this.addAutoListener(dispatcher, "GetAncientCityLimitInfoUpdate", this, this.updateView);
    this.addAutoListener(dispatcher, "AncientCityCityPointUpdate", this, this.updateView);
    // This only asks for the limits; the redraw follows with GetAncientCityLimitInfoUpdate.
    this.addAutoListener(dispatcher, "DUNGEON_SCENE_STATE_UPDATE", this, () =>
      BossCityCtl.instance.GetAncientCityLimitInfo(),
    );
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.updateRedPoint);
    this.addAutoListener(dispatcher, "MULTI_BOSS_FOLLOWS_UPDATE", this, this.updateRedPoint);
    this.addAutoListener(dispatcher, "ZHIZUN_UPDATE", this, this.showChoices);
    this.addAutoListener(dispatcher, "BOSS_AUTO_FIGHT_UPDATE", this, this.showChoices);
    // The handlers are functions so that city, unit and logs are read at the moment of the tap,
    // not when the listeners are added.
    const taps: readonly (readonly [typeof this.btnRule | typeof this.btnChallenge, () => void])[] = [
      [this.btnRule, () => ruleHelp(cities.find(({ funcId }) => funcId === this.actions.funcId)?.rule ?? 0)],
      [this.btnFollow, () => this.actions.follow()],
      [this.autoKill, () => this.actions.fightAlone()],
      [this.aiBtn, () => windows.openDialog(SUPREME)],
      [this.btnChallenge, () => this.challenge()],
      [this.btnOpenDetail, () => windows.openDialog(ENERGY)],
      [this.btnLogToday, () => windows.openDialog(LOGS, this.model.getLogPanelInfo())],
      [this.btnRank, () => windows.openDialog(GUILDS)],
      [this.btnCrossInfo, () => windows.openDialog(ZONES)],
      [this.autoSetBtn, () => windows.openDialog(SETTINGS, LOCAL_CITY)],
    ];
    for (const [button, tapped] of taps) this.addAutoListener(button, "click", this, tapped);
    for (const [i, button] of this.buttons.entries()) {
      this.addAutoListener(button, "click", this, () => {
        // The city must change before updateView, since everything drawn there depends on it.
        this.actions.funcId = cities[i]?.funcId ?? LOCAL_CITY;
        this.updateView();
      });
    }
    this.timerLoop(SECOND, this, this.update);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.update);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // The panel id decides which city is shown first; an id without a function falls back to the
    // local city.
    this.actions.funcId = WindowConfig.instance.getFuncIDByPanelId(this.panelId) || LOCAL_CITY;
    // Restores the model's budget of repeated requests; once that is spent, revivals no longer
    // trigger a new request.
    this.model.countAnew();
    BossCityCtl.instance.GetAncientCityData();
    BossCityCtl.instance.GetFamilyAncientCityPointRank();
    BossCityCtl.instance.GetAncientCityLimitInfo();
    DungeonCtrl.instance.getBoss();
    this.updateView();
  }

  // ---- what is shown

  private updateView(): void {
    const funcId = this.actions.funcId;
    for (const [i, button] of this.buttons.entries()) {
      button.selected = cities[i]?.funcId === funcId;
      button.gray = !FuncOpenModel.instance.getFuncIsOpen(cities[i]?.funcId ?? 0);
    }
    // Comes first because a change of city selects a unit, and that fills the actions used further
    // down. showOpenInfo must also precede update, which reads the target it sets.
    this.page.show(funcId);
    this.showOpenInfo();
    this.showFunc2();
    this.updateRedPoint();
    this.update();
  }

  private showOpenInfo(): void {
    const isOther = this.actions.funcId === OTHER_WORLD;
    this.goOpenTime.visible = this.goStone.visible = isOther;
    this.goBigReward.visible = this.actions.funcId === INNER_CITY;
    this.goTopTarget.visible = this.actions.funcId !== LOCAL_CITY;
    // Clearing it stops the countdown; otherwise update would overwrite the date of the weekly
    // reset a second later.
    this.target = 0;
    if (!isOther) {
      this.txtOpenLabel.text = "帮会积分重置：";
      this.txtLblTargetValue.text = timeToDataString(weekEnd());
      return;
    }
    const [openings, crystals] = this.model.getScene4OpenCount();
    const [isOpen, hasCrystals] = this.model.isCity4Opening();
    this.txtNumStone1.text = `${openings}`;
    this.txtNumStone2.text = `${crystals}`;
    // While the city is open this is the end of the running opening, otherwise the start of the
    // next.
    this.target = this.model.getScene4NextOpenTime(isOpen);
    this.txtOpenTip.text = isOpen ? "本次开启" : "预计下次开启";
    // A running opening is judged by the server's flag, a coming one by whether the gathered
    // energy suffices for at least one opening with crystals.
    this.txtOpenContentValue.text = (isOpen ? hasCrystals : crystals > 0) ? "龙帝水晶" : "所有BOSS";
    this.txtOpenLabel.text = isOpen ? "本次异域空间结束：" : "下次异域空间开启：";
  }

  private showFunc2(): void {
    const funcId = this.actions.funcId;
    // The third allowance is hidden in the outer city, and everywhere until the inner city has
    // been unlocked.
    this.goCost3.visible = funcId !== OUTER_CITY && FuncOpenModel.instance.getFuncIsOpen(INNER_CITY);
    for (const [i, text] of [this.txtCostValue1, this.txtCostValue2, this.txtCostValue3].entries()) {
      // The kinds of allowance count from 1, as in the model's getScore.
      showAllowance(text, i + 1);
    }
    const [rank] = this.model.getMyFamilyRankInfo();
    this.txtRankName.text = rank > 0 ? `我的帮会第${rank}名` : "我的帮会未上榜";
  }

  /** Who has just left rests before he comes back, except to the first city. */
  private update(): void {
    if (this.target > 0) {
      // Once the moment is reached, the opening turns into a waiting time or the reverse, so
      // labels and target are worked out anew before the time is written.
      if (this.target <= GlobalData.serverTime) this.showOpenInfo();
      this.txtLblTargetValue.text = timeStampToHHMMSS(this.target);
    }
    this.actions.showRest();
  }

  private updateRedPoint(): void {
    for (const [i, dot] of [this.rp1, this.rp2, this.rp3, this.rp4].entries()) {
      dot.visible = this.model.checkFuncRed(cities[i]?.funcId ?? 0);
    }
    // Following or a change of bosses affects the items and the action buttons too, so they are
    // refreshed along with the dots.
    this.page.showStates();
    this.showChoices();
  }

  // ---- the chosen unit

  private onUnitSelect(unit: CityUnit): void {
    // Set before showChoices, which works on the unit held by the actions.
    this.actions.unit = unit;
    // Only bosses have a monster entry and a figure; for other units the name comes from the NPC
    // table and the figure is hidden.
    const boss = unit.objType === BOSS ? MonsterResCfg.instance.getCfgById(unit.occ) : null;
    this.figure.visible = boss !== null;
    if (boss) showBoss(this.figure, unit.occ);
    this.txtUnit.text = boss ? `${boss.name}  Lv.${boss.level}` : (NpcCfg.instance.getCfgById(unit.occ)?.name ?? "");
    showRewards(this.listReward, unit.tipsAward, 12);
    this.showChoices();
  }

  private showChoices(): void {
    this.actions.showChoices();
  }

  // ---- what the player does

  private challenge(): void {
    const { unit } = this.actions;
    // Without a chosen unit, or if the actions report the city as not open, nothing is sent and
    // the panel stays.
    if (!unit || !this.actions.isOpen()) return;
    this.model.updateScenePoint();
    // Acts on the unit directly if the role is already on its map, and otherwise asks to enter
    // that map.
    BossCitySceneModel.instance.visit(unit);
    this.close();
  }
}

/** When the points of the guilds begin anew. */
function weekEnd(): number {
  const [weekday = 1, hour = 0, minute = 0] = BlendCfg.instance.getIntParam(P.weekEnd) ?? [];
  const now = new Date(GlobalData.serverTime);
  // Days until the configured weekday: for Monday (1) on a Wednesday (3), (1 - 3 + 7) % 7 gives 5.
  // On the weekday itself the remainder is 0, and 7 leads to the following week.
  const days = (weekday - now.getDay() + 7) % 7 || 7;
  // A day beyond the end of the month rolls over into the next one. Hours are read in the time
  // zone of the player's device.
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + days, hour, minute).getTime();
}
