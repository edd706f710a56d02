/*
 * Shows two boxes, pills and tonics, with three tabs each, and sends the requests to take one
 * elixir or all of a kind. The open box and its tab give an index into sIds, and from that kind
 * come the list, the daily count and the red points. Model events, box changes and tab clicks all
 * run changeHandler, which refills the open list and chooses its first row; the list's select
 * event then draws the details. Taking changes nothing here directly: the panel redraws when the
 * model reports new counts.
 */
import { GlobalData } from "../../base/GlobalData";
import type { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import { openLackPropAlert } from "../bag/BagUtil";
import { AttrUtil } from "../common/AttrUtil";
import type { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getIconById, getNameById } from "../common/items";
import { gotoVip, vipWindow } from "../common/vip";
import { worthOf } from "../common/worth";
import { XianDanCfg } from "../config/XianDanCfg";
import { WindowManager } from "../core/WindowManager";
import { styleText } from "../itemTip/comp/TipPart";
import { noticeError } from "../notice/noticeError";
import { BtnGroup } from "../widgets/BtnGroup";
import type { CustomList } from "../widgets/CustomList";
import type { XianDanIconUI } from "./ui/XianDanIconUI";
import { XianDanViewUI } from "./ui/XianDanViewUI";
import { XianDanCtrl } from "./XianDanCtrl";
import { XianDanItem } from "./XianDanItem";
import { XianDanModel } from "./XianDanModel";
import { XianDanUtil } from "./XianDanUtil";
import { XianYaoItem } from "./XianYaoItem";

const LAST_LIGHT = 15;
/**
 * Tabs in each box, and so also the place in sIds where the tonic kinds begin.
 */
const TABS = 3;
const GAP = 8;
/** What the dialog of missing things shows when nothing of a tab's kind is there. */
const FIRST_PILL = 13740031;
/**
 * The tab is added to this as to FIRST_PILL: tab 2 gives 13740036.
 */
const FIRST_TONIC = 13740034;
const ALL_TAKEN = 41902;
const DAY_IS_OVER = 41901;
const [CHOSEN_TAB, OTHER_TAB] = ["common/btn_common_duananniu.png", "common/btn_common_duanqianwang.png"];

/** Pills and tonics that make the role stronger for good. */
export class XianDanPanel extends XianDanViewUI {
  private readonly boxes = new BtnGroup();
  /**
   * One clip for each box, since a display object can have just one parent and each clip is added
   * to its own button.
   */
  private readonly light = {
    pill: creatEff(null, "btnLight", LAST_LIGHT),
    tonic: creatEff(null, "btnLight", LAST_LIGHT),
  };
  /** The tab that is open in each box. */
  private pillTab = 0;
  private tonicTab = 0;

  protected override initialize(): void {
    super.initialize();
    this.pillList.itemRender = XianDanItem;
    this.tonicList.itemRender = XianYaoItem;
    this.pillList.spaceY = GAP;
    // The tonics run in a strip and so are spaced along x, whereas the pills are spaced along y.
    this.tonicList.scrollDir = 2;
    this.tonicList.spaceX = GAP;
    for (const list of [this.pillList, this.tonicList]) {
      list.selectEnable = true;
      list.fadeInTween = false;
    }
    for (const line of [this.pillNextTxt, this.tonicNextTxt]) styleText(line, "#b8bfc9", 22);
    this.btn1.addChild(this.light.pill);
    this.onebtn.addChild(this.light.tonic);
    // The clips lie over their buttons, so they must not take the mouse. They stay hidden until
    // showLight finds the chosen elixir usable.
    for (const light of [this.light.pill, this.light.tonic]) light.pos(-2, -9).mouseEnabled = light.visible = false;
    this.boxes.setBtns(this.pillBtn, this.tonicBtn);
    this.compPower.setShowBtnAtt(false);
    for (const [i, tab] of this.pillTabs.entries()) tab.iconImg.skin = `medicine/icon_danyao_${i + 1}.png`;
    for (const [i, tab] of this.tonicTabs.entries()) tab.label = XianDanUtil.tonics[i]?.[0] ?? "";
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    // Held and taken counts arrive in separate messages, and either can change the order of the
    // list, the dots and the lights.
    for (const event of ["XIANDAN_INFO_UPDATE", "XIANDAN_ITEMS_UPDATE"] as const) {
      this.addAutoListener(dispatcher, event, this, this.changeHandler);
    }
    // These change the limits and not the counts, but what is usable depends on both.
    for (const event of ["MAGIC_POSITION_UPDATE", "VIP_UPDATE"] as const) {
      this.addAutoListener(dispatcher, event, this, this.changeHandler);
    }
    this.addAutoListener(this.boxes, "change", this, this.changeHandler);
    // Both lists report a choice by select, but a tonic has a detail area to fill while a pill
    // needs just its hint and light.
    this.addAutoListener(this.pillList, "select", this, this.freshPill);
    this.addAutoListener(this.tonicList, "select", this, this.freshSecList);
    for (const [i, tab] of this.pillTabs.entries()) this.addAutoListener(tab, "click", this, () => this.choosePill(i));
    for (const [i, tab] of this.tonicTabs.entries()) {
      this.addAutoListener(tab, "click", this, () => this.chooseTonic(i));
    }
    for (const btn of [this.pillAddBtn, this.tonicAddBtn]) this.addAutoListener(btn, "click", this, gotoVip);
    this.addAutoListener(this.pageBtn, "click", this, () => this.pillList.scroll(this.pillList.height));
    // The buttons of both boxes share takeAll and takeOne, which find out from the open box which
    // list and kind are meant.
    this.addAutoListener(this.btn, "click", this, this.takeAll);
    this.addAutoListener(this.morebtn, "click", this, this.takeAll);
    this.addAutoListener(this.btn1, "click", this, this.takeOne);
    this.addAutoListener(this.onebtn, "click", this, this.takeOne);
  }

  /** Opens on the first kind with something to take. */
  override onOpened(): void {
    super.onOpened();
    const { redArry } = XianDanModel.instance;
    // findIndex gives -1 when no kind is lit, and Math.max turns that into the first pill tab.
    // With six kinds, a first lit index of 4 means the tonic box with tab 1.
    const lit = Math.max(
      0,
      XianDanCfg.instance.sIds.findIndex((kind) => redArry[kind]),
    );
    const isTonic = lit >= TABS;
    // The tab is set before selectedIndex, because the change event of the boxes redraws from the
    // tab. The other box keeps the tab it had.
    if (isTonic) this.tonicTab = lit - TABS;
    else this.pillTab = lit;
    this.boxes.selectedIndex = Number(isTonic);
  }

  protected override onCloseed(): void {
    // Stops both clips, since either may have been started while its box was open.
    for (const light of [this.light.pill, this.light.tonic]) light.stop();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    // The group is a plain field created by this panel and not part of the layout, so the panel
    // has to destroy it itself.
    this.boxes.destroy();
    super.onDestroy();
  }

  // ---- what is open

  private get isPills(): boolean {
    // Any index but 1 counts as pills, so the getters below give an answer even before a box has
    // been chosen.
    return this.boxes.selectedIndex !== 1;
  }

  private get pillTabs(): readonly XianDanIconUI[] {
    return [this.pillTab1, this.pillTab2, this.pillTab3];
  }

  private get tonicTabs(): readonly Button[] {
    return [this.tonicTab1, this.tonicTab2, this.tonicTab3];
  }

  private get tab(): number {
    return this.isPills ? this.pillTab : this.tonicTab;
  }

  private get kind(): number {
    // Pill tab 2 reads sIds[2] and tonic tab 2 reads sIds[5]. A place without a kind gives 0.
    return XianDanCfg.instance.sIds[this.tab + (this.isPills ? 0 : TABS)] ?? 0;
  }

  private get list(): CustomList<number> {
    // The cast tells the compiler that the entries are item ids, which is what changeHandler puts
    // in.
    return (this.isPills ? this.pillList : this.tonicList) as CustomList<number>;
  }

  private get selected(): number {
    // 0 stands for no choice; callers test for it before they use the id.
    return this.list.selectedData ?? 0;
  }

  private choosePill(tab: number): void {
    this.pillTab = tab;
    this.changeHandler();
  }

  private chooseTonic(tab: number): void {
    this.tonicTab = tab;
    this.changeHandler();
  }

  private changeHandler(): void {
    const model = XianDanModel.instance;
    const { sIds } = XianDanCfg.instance;
    this.pillBox.visible = this.isPills;
    this.tonicBox.visible = !this.isPills;
    // Usable elixirs come first and ids ascend within each group: with 31, 32 and 33 of which just
    // 33 is usable, the order is 33, 31, 32.
    this.list.datas = XianDanCfg.instance
      .getIdsBySId(this.kind)
      .sort((a, b) => Number(model.isUsable(b)) - Number(model.isUsable(a)) || a - b);
    // Must follow datas, because the row is looked up in the new list. The first row is chosen on
    // every redraw, which puts a usable elixir in front of the player if there is one.
    this.list.selectedIndex = 0;
    this.list.scrollTo(0);
    const today = `${model.getUseCountBySId(this.kind)}`;
    // Takes an index into sIds, not a tab: the tonic tabs have to add TABS, as the dots below do.
    // A missing kind is unlit.
    const isLit = (i: number): boolean => model.redArry[sIds[i] ?? 0] === true;
    if (this.isPills) {
      this.pillDayTxt.text = `今日${XianDanUtil.names[this.pillTab]}丹服用个数:`;
      this.pillCountTxt.text = today;
    } else {
      this.tonicDayTxt.text = `今日${XianDanUtil.tonics[this.tonicTab]?.[0]}服用个数:`;
      this.tonicCountTxt.text = today;
    }
    // The tabs of both boxes are drawn whichever is open, so a hidden box already has the right
    // marks when it is shown.
    for (const [i, tab] of this.pillTabs.entries()) {
      tab.selectImg.visible = i === this.pillTab;
      tab.dotImg.visible = isLit(i);
    }
    for (const [i, tab] of this.tonicTabs.entries()) {
      tab.skin = i === this.tonicTab ? CHOSEN_TAB : OTHER_TAB;
    }
    for (const [i, dot] of [this.tonicDot1, this.tonicDot2, this.tonicDot3].entries()) dot.visible = isLit(i + TABS);
    // Each box button sums up the three kinds behind it, so the player can see from one box that
    // the other has something to take.
    this.pillRp.visible = [0, 1, 2].some(isLit);
    this.tonicRp.visible = [3, 4, 5].some(isLit);
    // The buttons that lead to the VIP window appear just when that window has a configuration.
    this.pillAddBtn.visible = this.tonicAddBtn.visible =
      WindowManager.instance.getWindowConfigById(vipWindow()) !== null;
    // The button scrolls on by one list height and appears from the fifth pill on.
    this.pageBtn.visible = this.pillList.datas.length > 4;
    // Counts all elixirs taken so far, of every kind, so switching tabs doesn't change it.
    this.compPower.setValue(worthOf(model.attrs));
  }

  // ---- the chosen elixir

  private freshPill(): void {
    this.showNext(this.pillNextTxt, "颗");
    this.showLight(this.light.pill);
  }

  private freshSecList(): void {
    const itemId = this.selected;
    // With an empty list there is nothing to describe, and the texts stay as they were.
    if (!itemId) return;
    const model = XianDanModel.instance;
    const unit = XianDanUtil.tonics[this.tonicTab]?.[1] ?? "";
    const [used, grade] = [model.getUseCountById(itemId), XianDanUtil.grade(itemId)];
    this.tonicUsedTxt.text = `(${used}/${model.getLimit(itemId)})${unit}`;
    // An empty grade leaves the text empty instead of showing the unit alone.
    this.gradeTxt.text = grade && `${grade}品`;
    this.tonicNameTxt.text = `${getNameById(itemId)}x${model.getItemCountById(itemId)}`;
    this.tonicIcon.skin = getIconById(itemId);
    this.showNext(this.tonicNextTxt, unit);
    this.showLight(this.light.tonic);
    const attrs = XianDanCfg.instance.getCfgById(itemId)?.attrs ?? [];
    const names = [this.attrName1, this.attrName2, this.attrName3];
    const values = [this.attrValue1, this.attrValue2, this.attrValue3];
    const sums = [this.attrSum1, this.attrSum2, this.attrSum3];
    for (const [i, nameTxt] of names.entries()) {
      // All three lines are written each time. An elixir with one attribute blanks the other two,
      // which might still show the attributes of the one chosen before.
      const attr = attrs[i];
      const [name, value] = attr ? AttrUtil.getResultByAttr(attr) : ["", ""];
      // What this tonic has given in total: a value of 50 with 4 taken is formatted as 200. The
      // multiplication comes before formatting because getResultByAttr returns text.
      const sum = attr ? AttrUtil.getResultByAttr([attr[0], attr[1] * used])[1] : "";
      nameTxt.text = name;
      write(values[i], value);
      write(sums[i], sum);
    }
  }

  private showNext(line: HTMLDivElement, unit: string): void {
    const model = XianDanModel.instance;
    // The model gives an empty name when there is no later limit, and the line is then cleared
    // instead of showing a limit of 0.
    const next = this.selected ? model.getNextName(this.selected) : "";
    const limit = formatHtmlStrByColor("#2be45e", model.getNextLimit(this.selected));
    line.innerHTML = next && `转职提升至${next}可服用${limit}${unit}`;
  }

  private showLight(light: CustomClip): void {
    // With nothing chosen the id is 0, of which none is held, so the light goes out. A hidden clip
    // is stopped so that it doesn't keep running unseen.
    light.visible = XianDanModel.instance.isUsable(this.selected);
    if (light.visible) light.play();
    else light.stop();
  }

  // ---- taking

  /** Says why nothing can be taken, if so. */
  private isRefused(): boolean {
    const model = XianDanModel.instance;
    const ids = this.list.datas;
    // Both sums run over all elixirs of the open tab: with limits of 10 and 5 and counts of 10 and
    // 4, the total is 14 of 15 and the first refusal doesn't apply.
    const taken = ids.reduce((sum, id) => sum + model.getUseCountById(id), 0);
    const limit = ids.reduce((sum, id) => sum + model.getLimit(id), 0);
    // When all limits are 0, 0 taken would already reach the total, so the notice that all are
    // taken needs a limit above 0. It also goes before the daily notice, which would wrongly
    // suggest that waiting a day helps.
    if (limit > 0 && taken >= limit) noticeError(ALL_TAKEN);
    else if (model.getUseCountBySId(this.kind) >= model.getLimitByVipLv()) noticeError(DAY_IS_OVER);
    else return false;
    return true;
  }

  private takeAll(): void {
    if (this.isRefused()) return;
    // One held elixir of the kind is enough, since the request names the kind and not an item.
    const isHeld = this.list.datas.some((id) => XianDanModel.instance.getItemCountById(id) > 0);
    // With none held, the dialog for missing items opens instead. Pills ask for the first of their
    // tab, so tab 2 gives 13740033; tonics ask for the chosen one and fall back to the first of
    // the tab.
    if (isHeld) XianDanCtrl.instance.oneKeyUseXianDan(this.kind);
    else openLackPropAlert(this.isPills ? FIRST_PILL + this.tab : this.selected || FIRST_TONIC + this.tab, 1);
  }

  private takeOne(): void {
    // The choice is tested first, so that no notice appears when there is no elixir to take.
    if (!this.selected || this.isRefused()) return;
    if (XianDanModel.instance.getItemCountById(this.selected) > 0) XianDanCtrl.instance.UseXianDan([this.selected, 1]);
    else openLackPropAlert(this.selected, 1);
  }
}

function write(text: Text | undefined, value: string): void {
  // An empty value stays empty, without a lone plus sign. The text may be undefined because
  // callers look it up by index.
  if (text) text.text = value && `+${value}`;
}
