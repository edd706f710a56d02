/*
 * Shows one artefact record at a time with its picture or model, its two or four fragments, its
 * attributes and its reward. The view hangs on _index and on the selected fragment: setting index
 * draws the record, fragmentSelect picks a fragment, selectFragment fills the texts, and
 * updateBtnState decides what stands at the bottom. Placing, activating and claiming are sent
 * through ShenqiCtrl and change no record data here; fresh data arrives in ShenqiModel, and
 * SHENQI_UPDATE redraws the same record. SHENQI_JIHUO moves one record on.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { Tween } from "../../engine/time/Tween";
import type { Image } from "../../engine/ui/Image";
import type { AttrPair } from "../../utils/attr/attributes";
import { AttrUtil, calcAttr } from "../common/AttrUtil";
import { ruleHelp } from "../common/alerts";
import { showAttrGroups } from "../common/attrGroups";
import { creatEff } from "../common/creatEff";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { formatItemData, getIconById, getItemQualityById, getNameById } from "../common/items";
import { getIconQualityBG } from "../common/qualityPictures";
import { ItemMaterialCfg } from "../config/itemTables";
import { ShenqiCfg } from "../config/ShenqiCfg";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import type { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { AvatarClip } from "../widgets/AvatarClip";
import { BtnGroup } from "../widgets/BtnGroup";
import { bookPicture } from "./bookPicture";
import { ShenqiCtrl } from "./ShenqiCtrl";
import { ShenqiModel } from "./ShenqiModel";
import { ShenQiViewUI } from "./ui/ShenQiViewUI";

type Row = RowOf<"shenqi">;

const CELLS = [0, 1, 2, 3] as const;
const RULES = 20083;
/** Where fragments are won. */
const TOMB = 46;
const [MODEL_Y, FLOAT, FLOAT_MS] = [500, 10, 1000];
const LAST_LIGHT = 15;
const [OWNED, MISSING] = ["#2be45e", "#ef432c"];
const REWARD = 120;
const MOST_REWARDS = 6;
/** Where the cells of two and of four fragments begin. */
const PLACES = { 2: [160, 320], 4: [0, 159] } as const;

/** Artefact records: fragments from the tombs make one after the other whole. */
export class ShenqiPanel extends ShenQiViewUI {
  /**
   * Buttons 0 to 3 stand for the fragments at the same places in row.fragments.
   */
  private readonly _fragmentBtns = new BtnGroup();
  private readonly _showModelClip = AvatarClip.create();
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private floating: Tween<AvatarClip> | null = null;
  private _index = 0;

  private get model(): ShenqiModel {
    return ShenqiModel.instance;
  }

  private get row(): Row | null {
    return ShenqiCfg.instance.getCfgById(this._index);
  }

  /**
   * Activation runs in order, so the count is enough: with 3 activated, records 0 to 2 are done
   * and 3 is in progress.
   */
  private get isActivated(): boolean {
    return this._index < this.model.shenqi.length;
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this._fragmentBtns.setBtns(this.fragment0, this.fragment1, this.fragment2, this.fragment3);
    this._showModelClip.mouseEnabled = false;
    this._showModelClip.pos(this.width / 2, MODEL_Y);
    // Counted in the layout's order, 5 is the place of boxActive, so the model goes beneath its
    // effect and the arrows. A new layout entry before it would shift this number.
    this.addChildAt(this._showModelClip, 5);
    this.light.pos(-2, -9);
    this.light.mouseEnabled = false;
    this.fragmentCtrlBtn.addChild(this.light);
    this.compPower.setAttCallBack(() => this.openShenqiAttr());
    for (const html of [this.shenqiAttr, this.txtDesc, this.fragmentAttr0, this.fragmentAttr1]) {
      html.style.fontSize = 22;
      html.style.leading = 10;
      html.color = "#b8bfc9";
    }
    this.shenqiAttr.style.align = "center";
    this.shenqiAttr.style.stroke = 3;
    this.shenqiAttr.style.strokeColor = "#0a1416";
    this.listReward.renderHandler = (cell, index) => this.onListRewardItemRenderHandler(cell, index);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this._fragmentBtns, "change", this, this.selectFragment);
    this.addAutoListener(this.lastBtn, "click", this, this.switchShenqi, [0]);
    this.addAutoListener(this.nextBtn, "click", this, this.switchShenqi, [1]);
    this.addAutoListener(this.activateBtn, "click", this, () => ShenqiCtrl.instance.activateShenQi());
    this.addAutoListener(this.fragmentCtrlBtn, "click", this, this.fragmentCtrl);
    this.addAutoListener(this.listReward, "click", this, this.onListRewardItemSelectHandler);
    this.addAutoListener(this.btnRule, "click", this, () => ruleHelp(RULES));
    this.addAutoListener(dispatcher, "SHENQI_UPDATE", this, this.refresh);
    this.addAutoListener(dispatcher, "SHENQI_JIHUO", this, this.switchShenqi, [1]);
  }

  override onOpened(): void {
    super.onOpened();
    // Closing can stop the float at any height between 500 and 510, so each opening starts again
    // from the base.
    this._showModelClip.y = MODEL_Y;
    this.floating = new Tween(this._showModelClip)
      .to({ y: MODEL_Y + FLOAT }, FLOAT_MS)
      .yoyo()
      .repeat(Number.POSITIVE_INFINITY)
      .start();
    // Taken rewards are counted: with 2 taken it opens on record 2, the first with a reward left
    // if they are taken in order.
    this.index = this.model.shenQiHasGiveList.length;
    this.fragmentSelect();
  }

  protected override onCloseed(): void {
    this.floating?.stop();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this._fragmentBtns.destroy();
    super.onDestroy();
  }

  // ---- the record

  get index(): number {
    return this._index;
  }

  /** One record beyond the current one can be looked at. */
  set index(value: number) {
    // Stands before the early return, so the total power is renewed even when the wanted record is
    // refused.
    this.compPower.setValue(this.model.fighting);
    const wanted = Math.max(0, Math.min(value, ShenqiCfg.instance.count - 1));
    // With 3 activated, record 3 is being gathered and 4 can be previewed; 5 is refused and the
    // view stays as it was.
    const furthest = this.model.shenqi.length + 1;
    if (wanted > furthest || !ShenqiCfg.instance.getCfgById(wanted)) return;
    this._index = wanted;
    this.lastBtn.visible = wanted > 0;
    this.nextBtn.visible = wanted !== furthest;
    const { row } = this;
    if (row) this.showRecord(row);
  }

  private showRecord(row: Row): void {
    this.shenqiName.text = row.name;
    this.shenqiAttr.innerHTML = SkillCfg.instance.getCfgById(row.skill)?.des ?? "";
    // A book number above 0 chooses the flat picture, otherwise the model of showId is loaded;
    // just one of the two is visible.
    this.imgBookBg.visible = row.book > 0;
    this._showModelClip.visible = row.book <= 0;
    if (row.book > 0) this.imgBook.skin = bookPicture(row.book);
    else this._showModelClip.reset(row.showId);
    const hasFour = row.fragments.length > 2;
    // Two cells begin at 160 and 320 to sit in the middle; four use the layout's step of 159,
    // matching cells 2 and 3, which are not moved.
    [this.item0.x, this.item1.x] = PLACES[hasFour ? 4 : 2];
    this.item2.visible = this.item3.visible = hasFour;
    for (const cell of CELLS) this.showFragment(row, cell);
    this.updateBtnState();
  }

  private showFragment(row: Row, cell: (typeof CELLS)[number]): void {
    const itemId = row.fragments[cell];
    if (!itemId) return;
    const isPlaced = this.isActivated || itemId in this.model.equipFragmentsDic;
    const isOwned = itemId in this.model.fragmentsDic;
    const [icon, state, count] = [this[`fragmentIcon${cell}`], this[`fragmentTxt${cell}`], this[`fragmentNum${cell}`]];
    this[`fragment${cell}`].skin = getIconQualityBG(getItemQualityById(itemId));
    icon.skin = getIconById(itemId);
    icon.gray = !isPlaced;
    // Placed shows nothing, owned says it can be put in, and missing names the tomb, so a tomb
    // number of 12 gives 12号墓可获得.
    state.text = isPlaced ? "" : isOwned ? "可放入" : `${row.tombs[cell] ?? 0}号墓可获得`;
    count.text = isPlaced ? "" : isOwned ? "1/1" : "0/1";
    state.color = count.color = isOwned ? OWNED : MISSING;
  }

  private refresh(): void {
    // Assigning the same id looks idle but runs the setter, which redraws the record from the new
    // data.
    this.index = this._index;
    this.selectFragment();
    this.fragmentSelect();
  }

  private switchShenqi(direction: number): void {
    const before = this._index;
    this.index = before + (direction === 1 ? 1 : -1);
    if (this._index !== before) this.fragmentSelect();
  }

  // ---- its fragments

  private isPlaced(itemId: number): boolean {
    return itemId in this.model.equipFragmentsDic;
  }

  private checkAllFragmentEquiped({ fragments }: Row): boolean {
    return fragments.every((id) => this.isPlaced(id));
  }

  /** Begins with what is still missing. */
  private fragmentSelect(): void {
    const fragments = this.row?.fragments ?? [];
    const missing = fragments.findIndex((id) => !this.isPlaced(id));
    // With the first two of four placed, missing is 2; with all placed findIndex gives -1, lifted
    // to 0. An activated record takes its last fragment.
    this._fragmentBtns.selectedIndex = this.isActivated ? fragments.length - 1 : Math.max(0, missing);
    // Called outright, since choosing a button that is already selected may bring no change event.
    this.selectFragment();
  }

  private get fragment(): number {
    return this.row?.fragments[this._fragmentBtns.selectedIndex] ?? 0;
  }

  private selectFragment(): void {
    const { row, fragment } = this;
    if (!row) return;
    const selected = this._fragmentBtns.selectedIndex;
    for (const cell of CELLS) this[`fragmentSelect${cell}`].visible = cell === selected;
    const isWhole = this.isActivated || this.checkAllFragmentEquiped(row);
    // An attrs entry is a flat run of id, value, id, value, split here into two pairs; entry n
    // belongs to fragment n.
    const ofFragments = row.attrs.map(([a = 0, valueA = 0, b = 0, valueB = 0]): AttrPair[] => [
      [a, valueA],
      [b, valueB],
    ]);
    // A whole record folds the attributes of all its fragments together and sorts them by
    // attribute id, a partial one takes those of the selected fragment. The two lines below show
    // no more than the first two pairs.
    const attrs = isWhole
      ? ofFragments.reduce<AttrPair[]>(calcAttr, []).sort(([a], [b]) => a - b)
      : (ofFragments[selected] ?? []);
    this.fragmentName.text = isWhole ? `${row.name}秘传` : getNameById(fragment);
    for (const [i, line] of [this.fragmentAttr0, this.fragmentAttr1].entries()) {
      const attr = attrs[i];
      const [name, value] = attr ? AttrUtil.getResultByAttr(attr) : ["", ""];
      line.innerHTML = attr ? `${name}:${formatHtmlStrByColor("#ffffff", value)}` : "";
    }
    this.txtDesc.innerHTML = isWhole ? row.desc : (ItemMaterialCfg.instance.getItemCfgById(fragment)?.desc ?? "");
    this.updateBtnState();
  }

  /**
   * Four things share the bottom place and exactly one is visible: activated for a finished
   * record, activateBtn when everything is placed, equiped when the selected fragment is placed
   * but others are not, fragmentCtrlBtn when it is not placed. isWhole and isPlaced are forced to
   * false for an activated record, which keeps the cases apart.
   */
  private updateBtnState(): void {
    const { row, fragment, isActivated } = this;
    if (!row) return;
    const isWhole = !isActivated && this.checkAllFragmentEquiped(row);
    const isPlaced = !isActivated && this.isPlaced(fragment);
    const isOwned = fragment in this.model.fragmentsDic;
    this.activated.visible = this.listReward.visible = isActivated;
    this.itemContainer.visible = !isActivated;
    this.activateBtn.visible = isPlaced && isWhole;
    this.txtDesc.visible = !this.activateBtn.visible;
    this.equiped.visible = isPlaced && !isWhole;
    this.fragmentCtrlBtn.visible = !isActivated && !isPlaced;
    this.fragmentCtrlBtn.label = isOwned ? "放入" : "前往获得";
    this.rpImg.visible = this.light.visible = this.fragmentCtrlBtn.visible && isOwned;
    if (this.light.visible) this.light.play();
    else this.light.stop();
    this.setBigRewardEffectVisible(this.activateBtn.visible);
    if (isActivated) this.showTargetRewards(row);
  }

  /**
   * The order matters: a missing fragment leads to the tombs, even in the preview; an owned one
   * gets a notice while the record before is not activated; otherwise it is sent to be placed.
   */
  private fragmentCtrl(): void {
    const { fragment } = this;
    if (!(fragment in this.model.fragmentsDic)) WindowManager.instance.openByActionId(TOMB);
    else if (this._index > this.model.shenqi.length) SystemNoticeManager.instance.addNotice("请先激活上一个卷册");
    else ShenqiCtrl.instance.equipFragment([fragment]);
  }

  private setBigRewardEffectVisible(on: boolean): void {
    // Returns before addEffect, so switching off never builds an effect just to hide it.
    if (!on && !this.getEffect("activeEff")) return;
    const effect = this.addEffect("activeEff", "whirlpool", this.boxActive, on);
    effect.pos(-100, -120).scale(2);
    effect.visible = on;
    if (!on) effect.stop();
  }

  // ---- its reward

  private showTargetRewards({ rewards }: Row): void {
    const count = Math.min(rewards.length, MOST_REWARDS);
    this.listReward.repeatX = count;
    // Three rewards give 3 * (120 + 16) = 408, so x becomes (720 - 408) / 2 = 156.
    this.listReward.width = count * (REWARD + this.listReward.spaceX);
    this.listReward.x = (this.width - this.listReward.width) / 2;
    this.listReward.array = formatItemData(rewards);
  }

  private onListRewardItemRenderHandler(cell: Sprite, index: number): void {
    // The reward belongs to the whole record, so every cell shows the same marks. The item's tip
    // is off while the reward can be taken, since the same tap then claims it.
    const canTake = this.model.checkHasShenqiReward(this._index);
    const item = cell.getChildByName("baseItem") as BaseItem;
    item.dataSource = this.listReward.array[index] as ItemRecord | undefined;
    item.needTip = !canTake;
    (cell.getChildByName("imgRed") as Image).visible = canTake;
    (cell.getChildByName("imgGot") as Image).visible = this.model.shenQiHasGiveList.includes(this._index);
  }

  private onListRewardItemSelectHandler(): void {
    if (this.model.checkHasShenqiReward(this._index)) ShenqiCtrl.instance.GetShenqiReward([this._index]);
  }

  private openShenqiAttr(): void {
    showAttrGroups({ title: "卷册总属性", wheight: 1056, datas: [{ gname: "基础属性", datas: this.model.attr }] });
  }
}
