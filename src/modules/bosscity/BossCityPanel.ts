import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { getColorById, getNameById } from "../common/items";
import { timeStampToHHMMSS, timeStampToS, timeToDataString } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import type { CityUnit } from "../config/SceneCopyJingJueCfg";
import { WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { showBoss } from "../lilian/showBoss";
import { showRewards } from "../lilian/showRewards";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ZhizunModel } from "../shangyehua/ZhizunModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { BossCityCtl } from "./BossCityCtl";
import { BossCityModel } from "./BossCityModel";
import { BossCitySceneModel, kindOf } from "./BossCitySceneModel";
import { BOSS, cities, INNER_CITY, LOCAL_CITY, OTHER_WORLD, OUTER_CITY, P } from "./places";
import { showAllowance } from "./showAllowance";
import { BossCityPanelUI } from "./ui/BossCityPanelUI";

const SECOND = 1000;
const [SUPREME, ENERGY, LOGS, GUILDS, ZONES, SETTINGS] = [351, 2818, 2817, 2819, 2520, 901205];

/** The way to the ancient cities: whom one meets there, and what can still be won today. */
export class BossCityPanel extends BossCityPanelUI {
  private _selectFuncId: number = LOCAL_CITY;
  private selected: CityUnit | null = null;
  private target = 0;
  private readonly figure = AvatarClip.create();

  private get model(): BossCityModel {
    return BossCityModel.instance;
  }

  private get buttons() {
    return [this.m_btn1, this.m_btn2, this.m_btn3, this.m_btn4];
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.avatarBox.addChild(this.figure);
    this.page.selectHandler = ({ unit }) => unit && this.onUnitSelect(unit);
    const [id = 0, count = 0] = BlendCfg.instance.getIntParam(P.bigReward) ?? [];
    this.itemTip.dataSource = [id, count, 0, null];
    this.txtTipRewardName.text = getNameById(id);
    this.txtTipRewardName.color = getColorById(id);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const windows = WindowManager.instance;
    this.addAutoListener(dispatcher, "AncientCityDataUpdate", this, this.updateView);
    this.addAutoListener(dispatcher, "GetAncientCityLimitInfoUpdate", this, this.updateView);
    this.addAutoListener(dispatcher, "AncientCityCityPointUpdate", this, this.updateView);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.updateRedPoint);
    this.addAutoListener(dispatcher, "MULTI_BOSS_FOLLOWS_UPDATE", this, this.updateRedPoint);
    this.addAutoListener(dispatcher, "ZHIZUN_UPDATE", this, this.aiFresh);
    this.addAutoListener(dispatcher, "BOSS_AUTO_FIGHT_UPDATE", this, this.showChoices);
    const taps: readonly (readonly [typeof this.btnRule | typeof this.btnChallenge, () => void])[] = [
      [this.btnRule, () => ruleHelp(cities.find(({ funcId }) => funcId === this._selectFuncId)?.rule ?? 0)],
      [this.btnFollow, () => this.follow()],
      [this.autoKill, () => this.fightAlone()],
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
        this._selectFuncId = cities[i]?.funcId ?? LOCAL_CITY;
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
    this._selectFuncId = WindowConfig.instance.getFuncIDByPanelId(this.panelId) || LOCAL_CITY;
    this.model.countAnew();
    BossCityCtl.instance.GetAncientCityData();
    BossCityCtl.instance.GetFamilyAncientCityPointRank();
    BossCityCtl.instance.GetAncientCityLimitInfo();
    DungeonCtrl.instance.getBoss();
    this.updateView();
    this.aiFresh();
  }

  // ---- what is shown

  private updateView(): void {
    const funcId = this._selectFuncId;
    for (const [i, button] of this.buttons.entries()) {
      button.selected = cities[i]?.funcId === funcId;
      button.gray = !FuncOpenModel.instance.getFuncIsOpen(cities[i]?.funcId ?? 0);
    }
    this.page.show(funcId);
    this.showOpenInfo();
    this.showFunc2();
    this.updateRedPoint();
    this.update();
  }

  private showOpenInfo(): void {
    const isOther = this._selectFuncId === OTHER_WORLD;
    this.goOpenTime.visible = this.goStone.visible = isOther;
    this.goBigReward.visible = this._selectFuncId === INNER_CITY;
    this.goTopTarget.visible = this._selectFuncId !== LOCAL_CITY;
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
    this.target = this.model.getScene4NextOpenTime(isOpen);
    this.txtOpenTip.text = isOpen ? "本次开启" : "预计下次开启";
    this.txtOpenContentValue.text = (isOpen ? hasCrystals : crystals > 0) ? "龙帝水晶" : "所有BOSS";
    this.txtOpenLabel.text = isOpen ? "本次异域空间结束：" : "下次异域空间开启：";
  }

  private showFunc2(): void {
    const funcId = this._selectFuncId;
    this.goCost3.visible = funcId !== OUTER_CITY && FuncOpenModel.instance.getFuncIsOpen(INNER_CITY);
    for (const [i, text] of [this.txtCostValue1, this.txtCostValue2, this.txtCostValue3].entries()) {
      showAllowance(text, i + 1);
    }
    const [rank] = this.model.getMyFamilyRankInfo();
    this.txtRankName.text = rank > 0 ? `我的帮会第${rank}名` : "我的帮会未上榜";
  }

  /** Who has just left rests before he comes back, except to the first city. */
  private update(): void {
    if (this.target > 0) {
      if (this.target <= GlobalData.serverTime) this.showOpenInfo();
      this.txtLblTargetValue.text = timeStampToHHMMSS(this.target);
    }
    const rests = this._selectFuncId !== LOCAL_CITY && this.model.cdTime > GlobalData.serverTime;
    this.btnChallenge.visible = !rests;
    this.timeTex.visible = rests;
    if (rests) this.timeTex.text = `${timeStampToS(this.model.cdTime)}秒后可进入`;
  }

  private updateRedPoint(): void {
    for (const [i, dot] of [this.rp1, this.rp2, this.rp3, this.rp4].entries()) {
      dot.visible = this.model.checkFuncRed(cities[i]?.funcId ?? 0);
    }
    this.page.showStates();
    this.showChoices();
  }

  private aiFresh(): void {
    this.aiBtn.gray = ZhizunModel.instance.state !== 1;
  }

  // ---- the chosen unit

  private onUnitSelect(unit: CityUnit): void {
    this.selected = unit;
    const boss = unit.objType === BOSS ? MonsterResCfg.instance.getCfgById(unit.occ) : null;
    this.figure.visible = boss !== null;
    if (boss) showBoss(this.figure, unit.occ);
    this.txtUnit.text = boss ? `${boss.name}  Lv.${boss.level}` : (NpcCfg.instance.getCfgById(unit.occ)?.name ?? "");
    showRewards(this.listReward, unit.tipsAward, 12);
    this.showChoices();
  }

  private showChoices(): void {
    const occ = this.selected?.occ ?? 0;
    this.btnFollow.selected = this.model.checkIsFollow(occ);
    this.autoKill.selected = DungeonModel.instance.bosses.getAutoBossById(kindOf(occ))?.[1] ?? false;
  }

  // ---- what the player does

  /** Says what opens the city that is shown; false while it is closed. */
  private isOpen(): boolean {
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(this._selectFuncId);
    if (!isOpen) {
      SystemNoticeManager.instance.addNotice(FuncOpenModel.instance.getFuncOpenTipById(this._selectFuncId), true);
    }
    return isOpen;
  }

  private follow(): void {
    if (!this.selected || !this.isOpen()) return;
    this.btnFollow.selected = !this.btnFollow.selected;
    DungeonCtrl.instance.setFollowBoss(this.selected.occ, this.btnFollow.selected);
  }

  private fightAlone(): void {
    if (ZhizunModel.instance.leftTime <= 0) WindowManager.instance.openDialog(SUPREME);
    else if (this.selected) {
      this.autoKill.selected = !this.autoKill.selected;
      DungeonCtrl.instance.setAutoFightBoss(kindOf(this.selected.occ), this.autoKill.selected);
    }
  }

  private challenge(): void {
    if (!this.selected || !this.isOpen()) return;
    this.model.updateScenePoint();
    void DungeonCtrl.instance.reqEnterScene(this.selected.mapId, this.selected.level);
    BossCitySceneModel.instance.chooseUnitCfg = this.selected;
  }
}

/** When the points of the guilds begin anew. */
function weekEnd(): number {
  const [weekday = 1, hour = 0, minute = 0] = BlendCfg.instance.getIntParam(P.weekEnd) ?? [];
  const now = new Date(GlobalData.serverTime);
  const days = (weekday - now.getDay() + 7) % 7 || 7;
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + days, hour, minute).getTime();
}
