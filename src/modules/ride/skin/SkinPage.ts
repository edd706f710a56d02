/*
 * Drives a page where skins are browsed by group, raised, refined, worn and shared, while a
 * subclass supplies the system they belong to. Opening fills the tabs and picks a group; a tab
 * change rebuilds and sorts the cards, and the chosen card sets `_showId`, which the buttons then
 * act on. Requests go to the controller found through `skinFuncID`, and what is shown is read from
 * that controller's model. An update event runs the same rebuild but keeps the chosen skin,
 * because `_isfirstOpen` is set only by opening and by changing tabs.
 */
import { GlobalData } from "../../../base/GlobalData";
import { chatFacts } from "../../chat/facts";
import { BlendCfg } from "../../config/BlendCfg";
import type { SkinRow } from "../../config/SkinTable";
import { WindowManager } from "../../core/WindowManager";
import { PlayerModel } from "../../player/PlayerModel";
import type { GrowthModel } from "../GrowthModel";
import { type GrowthCtrl, type GrowthFace, growthOf } from "../growth";
import { RideSkinViewUI } from "../ui/RideSkinViewUI";
import type { CardSource } from "./CardListRender";
import type { StarPrice } from "./SkinCost";

const ATTRIBUTES = 510;

/** Skins: to collect, to raise, to refine, and to wear. */
export abstract class SkinPage extends RideSkinViewUI {
  protected abstract readonly system: GrowthFace;
  /** The parameter that names the groups. */
  protected readonly tabLabels: number = 901401;
  /**
   * The id -1 stands for nothing chosen yet, so the first card selected counts as new and has its
   * look drawn.
   */
  protected _showId = -1;
  private groups: readonly number[] = [];
  private _isfirstOpen = false;
  /** The page opens on the skin that this item activates. */
  private _tiaoZhuanItemId = 0;

  protected override initialize(): void {
    super.initialize();
    const { name, prefix } = this.system;
    this.funcName.text = `${name}幻化`;
    this.bgImg.skin = `ride/bg_${prefix}.jpg`;
    this.compPower.setAttCallBack(() => this.showAttributes());
    this.btnShare.handler = () => this.sharePartner();
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const cell of this.refines) this.addAutoListener(cell, "refine", this, this.btnRefineHandler);
    this.addAutoListener(this.compPageTab, "change", this, this.tabChanged);
    this.addAutoListener(this.cost, "raise", this, this.levelUp);
    this.addAutoListener(this.changeImg, "click", this, this.changefunc);
    this.addAutoListener(this.list, "select", this, this.selectSkinItem);
    this.addAutoListener(dispatcher, "MAGIC_WEAPON_UPDATE", this, this.selectBtnGroup2);
  }

  protected override setOpenParam(itemId: number | null): void {
    this._tiaoZhuanItemId = itemId ?? 0;
    // Before the page is displayed only the id is kept, because the search needs the tabs that
    // `onOpened` fills.
    if (this.displayedInStage) this.search();
  }

  override onOpened(): void {
    super.onOpened();
    // The cards get their model and table before the search chooses among them.
    this.list.setExternalData([this.model, this.model._cfgSkin] satisfies CardSource);
    this.fillTabs();
    this.search();
  }

  protected get ctrl(): GrowthCtrl {
    const ctrl = growthOf(this.system.skinFuncID);
    if (!ctrl) throw new Error(`${this.system.name} has no controller`);
    return ctrl;
  }

  private get model(): GrowthModel {
    return this.ctrl.model;
  }

  private get refines() {
    return [this.refine1, this.refine2, this.refine3];
  }

  /** Tabs without a skin that may be seen stay away. */
  private fillTabs(): void {
    const { model } = this;
    const labels = BlendCfg.instance.getStringParam(this.tabLabels) ?? [];
    this.groups = model._cfgSkin
      .getGroupList()
      .filter((group) => model.getSkinCfgByTypeWithCondition(group).length > 0);
    this.setTabs(
      this.groups.map((group) => model.getGroupName(labels, group)),
      this.groups.map((group) => model.getSkinGroupRpName(this.system.skinFuncID, group)),
      this.groups,
    );
  }

  // ---- what is chosen

  /** Opens on the wanted skin, or where there is something to do. */
  private search(): void {
    const { model } = this;
    const wanted = this._tiaoZhuanItemId > 0 ? model.panDuanpingzhi(this._tiaoZhuanItemId) : -1;
    // This index counts in the full group list, not in the tabs, which may be fewer. With groups
    // 1, 2 and 3 and no tab for 2, index 2 means group 3, which `indexOf` then finds at tab 1. A
    // group without a tab falls back to the first tab.
    const group = model._cfgSkin.getGroupList()[wanted >= 0 ? wanted : model.getBtnListSelectIndex()] ?? 0;
    this._isfirstOpen = true;
    this.compPageTab.selectedIndex = Math.max(0, this.groups.indexOf(group));
    // This looks through the cards now in the list, so the tab has to be set first.
    if (wanted >= 0) this.selectQualityById(this._tiaoZhuanItemId);
    // The wanted item counts for one search; the next one without an item follows the model's own
    // suggestion.
    this._tiaoZhuanItemId = 0;
  }

  private selectQualityById(itemId: number): void {
    // The item is compared with the first cost entry of each skin's row at its present star.
    // Without a match, -1 becomes 0 and the first card is chosen.
    const place = this.list.datas.findIndex((showId) => this.rowOf(showId)?.items[0] === itemId);
    this.select(Math.max(0, place));
  }

  private tabChanged(): void {
    this._isfirstOpen = true;
    this.selectBtnGroup2();
  }

  selectBtnGroup2(): void {
    const { model } = this;
    const rows = this.order(model.getSkinCfgByTypeWithCondition(this.compPageTab.getSelectGroupId()));
    this.setCards(rows.map(({ showId }) => showId));
    // The indices refer to the sorted rows, which the cards follow one for one, so sorting has to
    // come before this call.
    const found = model.checkArraySelectIndex(rows).filter((index) => index >= 0);
    // Sorting may have moved the chosen skin, so it is found again by id and not by its old index;
    // a skin that has left the list gives -1.
    const kept = this.list.datas.indexOf(this._showId);
    this.select(this._isfirstOpen ? (found[0] ?? 0) : kept);
    this._isfirstOpen = false;
  }

  /** What can be activated comes first, then what is owned: young stars before grown ones. */
  protected order(rows: readonly SkinRow[]): SkinRow[] {
    const { model } = this;
    const starOf = ({ showId }: SkinRow): number => model.getSkinInfoById(showId)?.[1] ?? 0;
    const placeOf = (row: SkinRow): number => (model.checkCanActive(row.showId) ? 0 : starOf(row) > 0 ? 1 : 2);
    // The place decides first and quality, lowest first, only within a place: a skin of quality 5
    // that can be activated precedes an owned one of quality 2. The rows are copied because `sort`
    // would reorder the caller's array.
    return [...rows].sort((a, b) => placeOf(a) - placeOf(b) || a.quality - b.quality || starOf(b) - starOf(a));
  }

  private rowOf(showId: number): SkinRow | null {
    return this.model._cfgSkin.getHuanhuaCfgByIdAndLev(showId, this.model.getSkinInfoById(showId)?.[1] ?? 0);
  }

  selectSkinItem(): void {
    const showId = this.list.selectedData;
    if (!showId) return;
    const { model } = this;
    const isNew = showId !== this._showId;
    this._showId = showId;
    const skin = model.getSkinInfoById(showId);
    const star = skin?.[1] ?? 0;
    const row = this.rowOf(showId);
    // No row for the next star means the last one is reached, and the cost is then given null.
    const next = model._cfgSkin.getHuanhuaCfgByIdAndLev(showId, star + 1);
    // An update of the same skin refreshes its numbers without drawing the look again.
    if (isNew) this.showLook(row?.modelId ?? 0, this.system.shareType);
    this.useImg.visible = !!skin && model.fazhenId === showId;
    this.changeImg.visible = !!skin && model.fazhenId !== showId;
    this.btnShare.visible = !!skin && chatFacts.canShowOff();
    this.setStarLv(star);
    this.compPower.setValue(this.powerOf(showId));
    // A skin not yet owned has star 0 and is valued as if it had its first star.
    this.compSHenjia.setValue(model.worthOf(showId, star || 1));
    this.cost.setPrice(row && next ? this.priceOf(row, next, star) : null);
    for (const cell of this.refines) cell.show(model, showId, isNew);
  }

  protected priceOf(row: SkinRow, next: SkinRow, star: number): StarPrice {
    // The cost stands in the row of the present star, the tips in the row of the next: going from
    // star 2 to 3 takes the items of row 2.
    return { cost: row.items, tips: next.tips ?? "", isOwned: star > 0 };
  }

  /** What is not owned shows what it would bring. */
  private powerOf(showId: number): number {
    const skin = this.model.getSkinInfoById(showId);
    return skin?.[2] ?? this.model._cfgSkin.getHuanhuaCfgByIdAndLev(showId, 1)?.fighting ?? 0;
  }

  // ---- what the player does

  protected levelUp(): void {
    this.ctrl.addRideSkin(this._showId);
  }

  btnRefineHandler(kind: number): void {
    this.ctrl.riseRideRefine(kind, this._showId);
  }

  changefunc(): void {
    this.ctrl.changeSkin(this._showId);
  }

  private showAttributes(): void {
    const [attrs, isActive] = this.model.getActiveAtttBySKinId(this._showId);
    WindowManager.instance.openDialog(ATTRIBUTES, [this.txtRideName.text, attrs, isActive]);
  }

  /** What a skin that is shown off belongs to. */
  protected get allPower(): number {
    return this.model.fighting;
  }

  sharePartner(): void {
    const { model, system, _showId } = this;
    const { occ, roleName } = PlayerModel.instance;
    const star = model.getSkinInfoById(_showId)?.[1] ?? 0;
    chatFacts.showOff(
      [system.shareType, _showId, star, occ, this.allPower, model.getActiveSkinCount(), occ, this.powerOf(_showId)],
      [roleName],
    );
  }
}
