/*
 * Drives the page of one kind: a tab per group, a sorted card list and the details of the chosen
 * card. Choosing runs downward: search sets the tab, selectBtnGroup2 fills the list and picks a
 * card, selectSkinItem fills the details and remembers the place for the next refill. Box progress
 * comes apart from this, through FUNCTION_EFFECT into freshOpen. Raising goes out through
 * collectionCtrl, and the page follows when COLLECTION_LEVELUP comes back.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ascending } from "../../utils/collections/indexes";
import { chatFacts } from "../chat/facts";
import { ACTIVATED, STAR_GAINED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { collectionSkinCfg } from "../config/collectionSkinCfg";
import { FunctionEffectCfg } from "../config/FunctionEffectCfg";
import { WindowManager } from "../core/WindowManager";
import type { EffectProgress } from "../funcOpen/messages";
import { FunctionEffectCtrl } from "../functionEffect/FunctionEffectCtrl";
import { PlayerModel } from "../player/PlayerModel";
import type { CardSource } from "../ride/skin/CardListRender";
import { CollectionModel } from "./CollectionModel";
import { collectionCtrl } from "./collectionCtrl";
import { type CollectionKind, groupRedPoint, kindOf } from "./kinds";
import { CollectionSelPanelUI } from "./ui/CollectionSelPanelUI";

type Collection = RowOf<"collection_skin">;

const ATTRIBUTES = 510;
const BOXES = 901454;
const SHARE_TYPE = 10;
const WORTH = 184;
/** Treasures stand higher than what is ridden: below them is written what they bring. */
const LIFTED = -96;
const SINGLE_BOX = 2;
/** So that all groups of a kind fit side by side. */
const FOUR_TABS_GAP = 5;

/** The collectibles of one kind: to find, to raise, to look at, and to empty the boxes that they fill. */
export abstract class CollectionSelPanel extends CollectionSelPanelUI {
  protected abstract readonly kind: CollectionKind;
  private _showId = -1;
  /** The last choice: its group's tab and its place in the list. */
  private _recordSelect: readonly [group: number, index: number] | null = null;
  /** The page opens on what this item activates. */
  private _tiaoZhuanItemId = 0;
  private _boxNum = 0;
  private _active = false;

  protected override initialize(): void {
    super.initialize();
    this.funcName.text = this.kind.title;
    this.bgImg.skin = "ride/bg_collection.jpg";
    this.conAvatar.y = LIFTED;
    this.compPageTab.listTab.spaceX = FOUR_TABS_GAP;
    this.functionCom.desTex.style.align = "center";
    this.compPower.setAttCallBack(() => this.showAttributes());
    this.btnShare.handler = () => this.sharePartner();
    for (const line of [this.boxTitle, this.boxNum]) Object.assign(line.style, { color: "#ffffff", fontSize: 22 });
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.compPageTab, "change", this, this.selectBtnGroup2);
    this.addAutoListener(this.list, "select", this, this.selectSkinItem);
    this.addAutoListener(this.cost, "raise", this, this.levelUp);
    this.addAutoListener(this.boxBtn, "click", this, this.openBoxes);
    this.addAutoListener(dispatcher, "COLLECTION_LEVELUP", this, this.showEffect1);
    // A changed bag redraws only the details of the chosen card; the list isn't sorted again, so
    // no card changes its place.
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.selectSkinItem);
    this.addAutoListener(dispatcher, "FUNCTION_EFFECT", this, this.freshOpen);
  }

  /**
   * Off the stage the item is only remembered and onOpened searches for it; a page already shown
   * searches at once.
   */
  protected override setOpenParam(itemId: number | null): void {
    this._tiaoZhuanItemId = itemId ?? 0;
    if (this.displayedInStage) this.search();
  }

  override onOpened(): void {
    super.onOpened();
    this.list.setExternalData([CollectionModel.instance, collectionSkinCfg.instance] satisfies CardSource);
    const { groups } = this;
    this.setTabs(
      groups.map((group) => collectionSkinCfg.instance.getGroupName(group) ?? ""),
      groups.map((group) => groupRedPoint(group)),
      groups,
    );
    this.search();
  }

  /**
   * Ascending, because panDuanpingzhi gives a place within the kind, (group - 1) % GROUPS_OF_KIND,
   * which search uses as a tab index.
   */
  private get groups(): number[] {
    return ascending(collectionSkinCfg.instance.getGroup().keys()).filter((group) => kindOf(group) === this.kind);
  }

  // ---- what is chosen

  /** Opens on what the wanted item activates, or on the first group that has something to do. */
  private search(): void {
    // A remembered place would win over the wanted item in selectBtnGroup2, so it is dropped
    // first.
    this._recordSelect = null;
    const model = CollectionModel.instance;
    const wanted = this._tiaoZhuanItemId > 0 ? model.panDuanpingzhi(this._tiaoZhuanItemId) : -1;
    this.compPageTab.selectedIndex = wanted >= 0 ? wanted : this.searchOne();
    // Cleared only after the tab is set, because a refill started by that change still needs it in
    // selectQuality.
    this._tiaoZhuanItemId = 0;
  }

  private searchOne(): number {
    // findIndex gives -1 when no group has anything that can be paid; that becomes the first tab.
    return Math.max(
      0,
      this.groups.findIndex((group) => this.order(group).some((row) => canPay(row))),
    );
  }

  selectBtnGroup2(): void {
    const tab = this.compPageTab.selectedIndex;
    const rows = this.order(this.compPageTab.getSelectGroupId());
    this.list.fadeInTween = false;
    this.setCards(rows.map(({ collectionId }) => collectionId));
    const [group, index] = this._recordSelect ?? [-1, 0];
    // On the same tab the former place is kept, cut to the list's end: place 5 among 4 cards
    // becomes 3. Place 0 counts as no choice, so there the first card can give way to one that can
    // be paid.
    this.select(group === tab && index > 0 ? Math.min(index, rows.length - 1) : this.selectQuality(rows));
  }

  /** What is wanted, else what can be paid, else the first. */
  private selectQuality(rows: readonly Collection[]): number {
    const wanted = rows.findIndex(({ items }) => items[0] === this._tiaoZhuanItemId);
    return Math.max(0, wanted >= 0 ? wanted : rows.findIndex((row) => canPay(row)));
  }

  /** What can be activated or raised comes first, new ones before old ones; then what is owned. */
  private order(group: number): Collection[] {
    const model = CollectionModel.instance;
    // 0 is new and payable, 1 owned and payable, 2 owned, 3 neither; the lower number stands
    // first.
    const placeOf = (row: Collection): number => {
      const isOwned = model.huanhuaList.has(row.collectionId);
      return canPay(row) ? (isOwned ? 1 : 0) : isOwned ? 2 : 3;
    };
    // Counts only when both places are equal, so a payable a means a payable b. Those tie at 0 and
    // keep the order they came in, as sort is stable; the rest follow the sort column.
    const bySort = (a: Collection, b: Collection): number => (canPay(a) ? 0 : a.sort - b.sort);
    return model.getSkinCfgByTypeWithCondition(group).sort((a, b) => placeOf(a) - placeOf(b) || bySort(a, b));
  }

  selectSkinItem(): void {
    const showId = this.list.selectedData;
    const row = showId ? collectionSkinCfg.instance.getHuanhuaCfgByIdAndLev(showId, 0) : null;
    if (!showId || !row) return;
    const isNew = showId !== this._showId;
    this._showId = showId;
    const [, star = 0, power = row.fighting] = CollectionModel.instance.getSkinInfoById(showId) ?? [];
    // BAG_UPDATE comes through here as well; the look is built anew only when another collectible
    // was chosen.
    if (isNew) this.showLook(showId);
    this.setStarLv(star);
    this.btnShare.visible = star > 0 && chatFacts.canShowOff();
    this.compPower.setShowBtnAtt(star > 0);
    this.compPower.setValue(power);
    // What isn't owned has star 0 and is shown with the attributes of star 1.
    const attrs = collectionSkinCfg.instance.getSkinAttr(row, star || 1);
    this.compSHenjia.setValue(attrs.find(([id]) => id === WORTH)?.[1] ?? 0);
    this.cost.setPrice({ cost: row.items, tips: row.tips, isOwned: star > 0 });
    this._recordSelect = [this.compPageTab.selectedIndex, this.list.selectedIndex];
    const effect = FunctionEffectCfg.instance.getFunction(this.kind.effectFuncId, showId);
    this.functionBg.visible = effect !== null;
    this.boxCon.visible = (effect?.awards.length ?? 0) > 0;
    this.functionCom.change(this.kind.effectFuncId, showId);
  }

  // ---- treasure boxes

  freshOpen(funcId: number, list: readonly EffectProgress[]): void {
    const row = FunctionEffectCfg.instance.getFunction(funcId, this._showId);
    // Progress of another function is none of this page's, and a collectible without awards has
    // its boxes hidden by selectSkinItem.
    if (funcId !== this.kind.effectFuncId || !row || row.awards.length === 0) return;
    const [, , progress = 0, isFull = 0, active = 0] = list.find(([id]) => id === this._showId) ?? [];
    this._active = active === 1;
    // Progress 250 at step 100 makes 2 boxes, and a step of 0 makes none instead of dividing by
    // zero. In single mode the full flag itself is the count.
    this._boxNum = row.boxMode === SINGLE_BOX ? isFull : row.step > 0 ? Math.floor(progress / row.step) : 0;
    this.boxDot.visible = this._active && this._boxNum > 0;
    this.boxTitle.innerHTML = `<span style="color:#b8bfc9">${row.words[1]}：</span>${progress}/${row.step}`;
    this.boxNum.innerHTML = `<span style="color:#b8bfc9">领取宝箱次数：</span><span style="color:#fbe6b4">${this._boxNum}</span>`;
  }

  private openBoxes(): void {
    // The order must match the tuple that CollectionBoxDialog unpacks in setOpenParam.
    WindowManager.instance.openDialog(BOXES, [this._boxNum, this._showId, this.kind.effectFuncId, this._active]);
  }

  // ---- what the player does

  private levelUp(): void {
    collectionCtrl.instance.RiseCollectionLevel(this._showId);
  }

  /**
   * Needs the new star in the model already. Star 1 is the activation, 2 and more a gained star, 0
   * plays nothing. The list is then sorted anew, since a payment changes what can still be paid
   * and with it the order.
   */
  showEffect1(): void {
    const star = CollectionModel.instance.getSkinInfoById(this._showId)?.[1] ?? 0;
    if (star > 0) SuccessEffectCtrl.instance.play(star > 1 ? STAR_GAINED : ACTIVATED);
    FunctionEffectCtrl.instance.UpdateFunctionEffectDataByFuncId(this.kind.effectFuncId);
    this.selectBtnGroup2();
  }

  private showAttributes(): void {
    const attrs = CollectionModel.instance.getActiveAtttBySKinId(this._showId);
    WindowManager.instance.openDialog(ATTRIBUTES, [this.txtRideName.text, attrs, true]);
  }

  sharePartner(): void {
    const model = CollectionModel.instance;
    const { occ, roleName } = PlayerModel.instance;
    const star = model.getSkinInfoById(this._showId)?.[1] ?? 0;
    chatFacts.showOff(
      [SHARE_TYPE, this._showId, star, occ, model.fighting, model.getActiveSkinCount(), occ, 0],
      [roleName],
    );
  }
}

/**
 * Can stand below the class because it is first called when a method runs, after the module has
 * loaded.
 */
const canPay = ({ collectionId }: Collection): boolean => CollectionModel.instance.canActiveByShowID(collectionId);
