/*
 * Lists the sects and shows the details of the selected one. The state is the tab and an index
 * into areas, from which areaId is derived, so that details, boost, claim and trip concern the
 * same sect. showTab and SIXKARMA_COPYINFO both lead to updateView, which on the cheering tab ends
 * in showDetail; a selection in the list goes to showDetail directly. Boosts open a dialog, claims
 * go to SixKarmaCopyCtl, and go() hands the trip to SixKarmaSceneModel.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneModel } from "../../game/scene/SceneModel";
import { ruleHelp } from "../common/alerts";
import { getItemNameById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { SceneCopySixKarmaCfg } from "../config/SceneCopySixKarmaCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CHEER_AREAS, HUB, P } from "./places";
import { SixKarmaCopyCtl } from "./SixKarmaCopyCtl";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";
import { SixKarmaSceneModel } from "./SixKarmaSceneModel";
import { showCheersLeft } from "./showCheersLeft";
import { SixKarmaGloveDlgUI } from "./ui/SixKarmaGloveDlgUI";

const [ENTRANCE, BOOST, SUMMARY] = [2945, 2951, 2952];
const RULE = 20948;
const WAITS = "sign";
const [CHEERS, REWARDS] = [0, 1];

/** The six sects: who leads, and what it brings to cheer for one of them. */
export class SixKarmaGloveDlg extends SixKarmaGloveDlgUI {
  private _selectTab = CHEERS;
  private _selectGloveIndex = 0;
  private readonly areas = SceneCopySixKarmaCfg.instance.getNpcAreaIdList();

  private get areaId(): number {
    // An index outside the list, or an empty list, falls back to area 1.
    return this.areas[this._selectGloveIndex] ?? 1;
  }

  protected override initialize(): void {
    super.initialize();
    this.item.nameVisible = false;
    Object.assign(this.txtDesc.style, { color: "#b8bfc9", fontSize: 22, leading: 6 });
    this.listGlove.selectHandler = (index) => {
      this._selectGloveIndex = index;
      this.showDetail();
    };
  }

  protected override addListeners(): void {
    super.addListeners();
    const windows = WindowManager.instance;
    this.addAutoListener(GlobalData.dispatcher, "SIXKARMA_COPYINFO", this, this.updateView);
    this.addAutoListener(this.btnSoul, "click", this, () => this.showTab(CHEERS));
    this.addAutoListener(this.btnReward, "click", this, () => this.showTab(REWARDS));
    this.addAutoListener(this.btnBuff, "click", this, this.boost);
    this.addAutoListener(this.btnGo, "click", this, this.go);
    this.addAutoListener(this.myBuff, "click", this, () => windows.openDialog(SUMMARY));
    this.addAutoListener(this.item, "click", this, this.claim);
    this.addAutoListener(this.btnRule, "click", this, () => ruleHelp(RULE));
  }

  override onOpened(): void {
    super.onOpened();
    this._selectGloveIndex = 0;
    // Draws at once from what the model already holds; a later SIXKARMA_COPYINFO redraws the tab
    // that is open by then.
    this.showTab(CHEERS);
    SixKarmaCopyCtl.instance.GetSixKarmaCopyInfo();
  }

  private showTab(tab: number): void {
    this._selectTab = tab;
    this.updateView();
  }

  updateView(): void {
    const isReward = this._selectTab === REWARDS;
    this.btnSoul.selected = this.goContentSoul.visible = !isReward;
    this.btnReward.selected = this.goContentReward.visible = isReward;
    if (isReward) {
      // Two rows of three areas. The return leaves the cheering tab stale while it is hidden,
      // which does no harm because showTab fills it again on the way back.
      this.listReward1.array = this.areas.slice(0, 3);
      this.listReward2.array = this.areas.slice(3, 6);
      return;
    }
    const [might, most] = SixKarmaCopyModel.instance.getSoulProgressInfo();
    this.txtCostValue1.text = `${might}/${most}`;
    // The fill is a share of the background's width: 30 of 120 on a background 400 wide gives 100.
    // The floor of 1 for the divisor avoids a division by zero.
    this.imgBarSoulBar.width = (this.imgBarSoulBarBg.width * might) / Math.max(1, most);
    this.imgBarSoulBar.visible = might > 0;
    this.listGlove.array = this.areas;
    this.listGlove.refresh();
    this.listGlove.selectedIndex = this._selectGloveIndex;
    // Called directly, so that level and reward follow new data even when the selected index has
    // not changed.
    this.showDetail();
  }

  private showDetail(): void {
    const { areaId } = this;
    const model = SixKarmaCopyModel.instance;
    const [itemId = 0, each = 0] = BlendCfg.instance.getIntParam(P.boostReward) ?? [];
    const level = model.getGloveLevel(areaId);
    // The amount grows with the level: 5 for each boost at level 3 shows 15, and level 0 shows 0.
    this.item.dataSource = [itemId, each * level, 0, null];
    this.txtTopPlayerName.text = model.getGloveTopPlayerName(areaId) || "暂无玩家";
    this.txtDesc.innerHTML = `每次在此助威可额外领取${each}个${getItemNameById(itemId)}增幅奖励`;
    this.txtSeleveGloveName.text = `${model.getGloveName(areaId)} Lv${level}`;
    // While a reward waits, the icon gives up its tip and carries an effect, as a click on it then
    // claims.
    this.item.needTip = !this.isWaiting;
    if (this.isWaiting) this.addEffect(WAITS, WAITS, this.item).pos(-120, -100);
    else this.removeEffect(WAITS);
    showCheersLeft(this.txtSoulNum);
  }

  private get isWaiting(): boolean {
    // The flag alone is not enough: at level 0 the amount worked out in showDetail would be 0.
    const model = SixKarmaCopyModel.instance;
    return model.hasBuffReward(this.areaId) && model.getGloveLevel(this.areaId) > 0;
  }

  // ---- what the player does

  private go(): void {
    // The unit to cheer at is filed under the sect's area id shifted by CHEER_AREAS. The lookup
    // may find nothing, hence the check on unit below.
    const unit = SceneCopySixKarmaCfg.instance.getCfgByMapIdAndAreaid(HUB, this.areaId + CHEER_AREAS);
    const scene = SixKarmaSceneModel.instance;
    const isThere = SceneModel.instance.currentSceneID === HUB;
    if (!isThere) scene.gotoMap(HUB);
    // Set in both cases. From another map the choice waits until the role arrives, when the scene
    // model acts on it; on HUB itself no arrival follows, so attackUnit is called here.
    scene.chooseUnitCfg = unit;
    if (isThere && unit) scene.attackUnit(unit.occ);
    this.close();
    WindowManager.instance.close(ENTRANCE);
  }

  private boost(): void {
    const model = SixKarmaCopyModel.instance;
    // A sect at the top level gets a notice instead of the dialog, so the price is not offered for
    // a boost that cannot count.
    if (model.getGloveLevel(this.areaId) >= model.getGloveMaxAddLevel()) {
      SystemNoticeManager.instance.addNotice("已达最高等级", true);
    } else WindowManager.instance.openDialog(BOOST, this.areaId);
  }

  private claim(): void {
    if (this.isWaiting) SixKarmaCopyCtl.instance.sixKarnaAmplitudeDrawReq(this.areaId);
    else SystemNoticeManager.instance.addNotice("暂无奖励", true);
  }
}
