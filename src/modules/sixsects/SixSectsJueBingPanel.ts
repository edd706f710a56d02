/*
 * Shows one sect at a time, picked by tab or by page button, with its six positions, skills,
 * attribute totals and costs. The selected tab is the source of truth: the type getter reads it,
 * page turns only move it, and its select event leads to showSect, which redraws the rest. Taps
 * send requests or open other windows, and the answers come back as events that refresh the view.
 * While a sect is locked, a preview with the unlock cost takes the place of its skills and totals.
 */
import { GlobalData } from "../../base/GlobalData";
import { alert, ruleHelp } from "../common/alerts";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { getIconById, getNameById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { ItemMaterialCfg } from "../config/itemTables";
import { POWER_SKILL, SixKarmaCfg, SOUL_SKILL } from "../config/SixKarmaCfg";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CommonPage } from "../widgets/CommonPage";
import { CustomList } from "../widgets/CustomList";
import { ItemGroup } from "../widgets/ItemGroup";
import { sixsectsFacts } from "./facts";
import { SixSectsAttriItem } from "./SixSectsAttriItem";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsJueBingTabItem } from "./SixSectsJueBingTabItem";
import { SixSectsModel } from "./SixSectsModel";
import { sectPicture } from "./sectPicture";
import { showCost } from "./showCost";
import type { SectAttr } from "./ui/SixSectsAttriItemUI";
import type { PositionCell } from "./ui/SixSectsJueBingEquipItemUI";
import { SixSectsJueBingViewUI } from "./ui/SixSectsJueBingViewUI";

const [WEAR, SOUL, POWER] = [3048, 3049, 901654];
const RULES = 20945;
const LAST_LIGHT = 15;
/** The level of the power skill that a sect advertises. */
const SHOWN_LEVEL = 5;
/** These are hard to find at the gates. */
const RARE_POSITIONS = [5, 6];

/** The six sects: what each wears, what it gives and how it grows. */
export class SixSectsJueBingPanel extends SixSectsJueBingViewUI {
  private readonly tabs = CustomList.create("h", 0, 8, 636, 108, SixSectsJueBingTabItem, 12) as CustomList<number>;
  private readonly attributes = CustomList.create("v", 0, 0, 604, 144, SixSectsAttriItem, 4, 2) as CustomList<SectAttr>;
  private readonly cells = new ItemGroup<PositionCell>();
  private readonly upgradeGlow = creatEff(null, "btnLight", LAST_LIGHT);
  private readonly equipGlow = creatEff(null, "btnLight", LAST_LIGHT);
  private page!: CommonPage<number>;

  /**
   * Reads the selected tab afresh on each use, so handlers don't keep a type of their own; 0
   * stands for no selection.
   */
  private get type(): number {
    return this.tabs.selectedData ?? 0;
  }

  protected override initialize(): void {
    super.initialize();
    this.tabs.selectEnable = true;
    this.tabs.fadeInTween = this.attributes.fadeInTween = false;
    this.tabList.addChild(this.tabs);
    this.attriList.addChild(this.attributes);
    this.cells.setBtns(this.item1, this.item2, this.item3, this.item4, this.item5, this.item6);
    this.page = new CommonPage(this.prevBtn, this.nextBtn);
    for (const [glow, button] of [
      [this.upgradeGlow, this.btnUpgrade],
      [this.equipGlow, this.btnEquip],
    ] as const) {
      glow.pos(-2, -9);
      // The glow lies on top of its button, so without this it could catch the taps meant for the
      // button.
      glow.mouseEnabled = false;
      button.addChild(glow);
    }
    this.compPower.setShowBtnAtt(false);
    for (const text of [this.upgradeCostTxt, this.unlockTxt]) {
      text.style.fontSize = 24;
      text.color = "#ffffff";
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const ctrl = SixSectsCtrl.instance;
    for (const event of ["SIX_DAO_EQUIP_POS_REPLY", "SIX_DAO_EQUIP_POS_NODE_UPDATE"] as const) {
      this.addAutoListener(dispatcher, event, this, this.refresh);
    }
    this.addAutoListener(dispatcher, "SIX_DAO_REWARD_REPLY", this, this.showSoulDot);
    // The bag changes what can be paid or worn, not the levels, so the costs and glows are enough
    // here.
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.showCosts);
    this.addAutoListener(this.tabs, "select", this, this.showSect);
    this.addAutoListener(this.page, "change", this, this.pageTurned);
    this.addAutoListener(this.cells, "change", this, this.cellTapped);
    this.addAutoListener(this.btnUpgrade, "click", this, this.upgrade);
    this.addAutoListener(this.btnEquip, "click", this, () => ctrl.reqSixdaoOnkeyOnEquip(this.type));
    this.addAutoListener(this.btnUnlock, "click", this, this.askUnlock);
    // The window id travels in the listener's arguments; openSkill adds the current type.
    this.addAutoListener(this.boxJi, "click", this, this.openSkill, [SOUL]);
    this.addAutoListener(this.boxLi, "click", this, this.openSkill, [POWER]);
    this.addAutoListener(this.btnHelp, "click", this, () => ruleHelp(RULES));
  }

  /** Begins with a sect that has something to do. */
  override onOpened(): void {
    super.onOpened();
    const { equipPos } = SixSectsModel.instance;
    // Pages and tabs get the same list, so that page n belongs to tab n - 1.
    this.page.setPageData(equipPos);
    this.tabs.datas = equipPos;
    // Set after the data, since the index refers to the list just handed over.
    this.tabs.selectedIndex = Math.max(0, this.firstOfInterest());
    for (const glow of [this.upgradeGlow, this.equipGlow]) glow.play();
  }

  protected override onCloseed(): void {
    // The counterpart of the play calls in onOpened, so the glows don't run on while the window is
    // closed.
    for (const glow of [this.upgradeGlow, this.equipGlow]) glow.stop();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this.cells.destroy();
    super.onDestroy();
  }

  /**
   * The tests go by rank, not by place in the list. If no sect has something to do and the first
   * open one is at index 2, the results are -1 and 2, and 2 is taken. With no hit at all it is 0.
   */
  private firstOfInterest(): number {
    const model = SixSectsModel.instance;
    const tests = [
      (type: number) => SixSectsCtrl.instance.canImprove(type) || model.isFirstChoice(type),
      (type: number) => model.isUnlockKarma(type),
    ];
    const found = tests.map((test) => model.equipPos.findIndex(test));
    return found.find((index) => index >= 0) ?? 0;
  }

  // ---- the chosen sect

  private refresh(): void {
    // The types are the same as before, only their state has changed, so the list is handed its
    // own array again.
    this.tabs.datas = this.tabs.datas;
    // Called outright, because the selected tab may stay the same and then no selection event can
    // be counted on.
    this.showSect();
  }

  private pageTurned(): void {
    // Pages count from one and tabs from zero: page 3 selects tab 2, and showSect turns that back
    // into page 3.
    this.tabs.selectedIndex = this.page.page - 1;
  }

  private showSect(): void {
    const { type } = this;
    const cfg = SixKarmaCfg.instance;
    const isOpen = SixSectsModel.instance.isUnlockKarma(type);
    this.imgSelectBg.skin = sectPicture(cfg.getEquipTabBg(type));
    this.imgSelectSect.skin = sectPicture(cfg.getEquipTabFont(type));
    this.imgSelectIcon.skin = sectPicture(cfg.getEquipTabCircleBg(type));
    for (const box of [this.unlockBox, this.boxJi, this.boxLi]) box.visible = isOpen;
    this.lockBox.visible = !isOpen;
    if (isOpen) this.showOpen();
    else this.showLocked();
    // The list of numbers that fills the tabs as types serves here as the positions, each paired
    // with the current type.
    this.cells.datas = SixSectsModel.instance.equipPos.map((position) => [type, position]);
    this.page.setPage(this.tabs.selectedIndex + 1, false);
    // Needed for open and locked sects alike, as it also fills the unlock cost.
    this.showCosts();
  }

  private showLocked(): void {
    // The preview shows the power skill and its weapon at SHOWN_LEVEL; a missing row turns both
    // ids into 0.
    const { skill = 0, weaponId = 0 } = SixKarmaCfg.instance.getCfgSuitLevel(this.type, POWER_SKILL, SHOWN_LEVEL) ?? {};
    this.lockCardItem.data = this.type;
    this.imgtLockWeapon.skin = getIconById(weaponId);
    this.txttLockWeapon.text = getNameById(weaponId);
    this.imgtLockSkill.skin = iconOf(skill);
    this.txtLockSkill.text = SkillCfg.instance.getCfgById(skill)?.name ?? "";
  }

  private showOpen(): void {
    const { type } = this;
    const model = SixSectsModel.instance;
    // The icons come from the row of SHOWN_LEVEL, whatever level the sect has reached; the reached
    // levels appear only in the texts.
    const skillOf = (kind: number): number => SixKarmaCfg.instance.getCfgSuitLevel(type, kind, SHOWN_LEVEL)?.skill ?? 0;
    this.txtJiLv.text = `${model.getSkillLevelBySkillType(type, SOUL_SKILL)}级`;
    this.txtLiLv.text = `${model.getSkillLevelBySkillType(type, POWER_SKILL)}级`;
    this.imgJiIcon.skin = iconOf(skillOf(SOUL_SKILL));
    if (skillOf(POWER_SKILL) > 0) this.imgLiIcon.skin = iconOf(skillOf(POWER_SKILL));
    this.imgLiRp.visible = SixSectsCtrl.instance.canRaiseSkill(type, POWER_SKILL);
    this.showSoulDot();
    this.compPower.setValue(model.getEquipSuitByType(type)?.[4] ?? 0);
    this.attributes.datas = totals(type);
  }

  private showSoulDot(): void {
    const ctrl = SixSectsCtrl.instance;
    // The dot also covers level rewards, which is why SIX_DAO_REWARD_REPLY redraws it.
    this.imgJiRp.visible = ctrl.canRaiseSkill(this.type, SOUL_SKILL) || ctrl.checkLevelRewardRp();
  }

  private showCosts(): void {
    // Unlocking takes a single piece of the item, the same amount that askUnlock asks for.
    showCost(this.unlockItem, this.unlockTxt, [unlockItem(), 1]);
    const cost = SixSectsCtrl.instance.getMinCostPostionLevelByType(this.type);
    // No cost means that there is no position to raise at present, so the price and the glow both
    // hide.
    this.costBox.visible = !!cost;
    if (cost) showCost(this.upgradeCostItem, this.upgradeCostTxt, cost);
    // The glow asks for more than a price: with 10 needed, 9 held leaves it dark and 10 lights it.
    this.upgradeGlow.visible = !!cost && getPropCountById(cost[0]) >= cost[1];
    this.equipGlow.visible = SixSectsCtrl.instance.checkTypeBetterEquip(this.type);
  }

  // ---- what a tap does

  private upgrade(): void {
    const { type } = this;
    const cost = SixSectsCtrl.instance.getMinCostPostionLevelByType(type);
    // The pair is spread into item id and amount, and the request is sent from the callback only.
    if (cost) useCurrencyConfirm(...cost, () => SixSectsCtrl.instance.reqSixdaoEquipPosUpLevel(type));
    else {
      // A missing cost has two reasons, told apart by whether the sect wears anything: all is at
      // the top level, or there is no gear to raise.
      const wears = SixSectsModel.instance.getEquipCountByType(type) > 0;
      SystemNoticeManager.instance.addNotice(wears ? "已达最高等级" : "穿戴魂装后可提升部位", true);
    }
  }

  private openSkill(windowId: number): void {
    WindowManager.instance.openDialog(windowId, this.type);
  }

  private cellTapped(): void {
    const cell = this.cells.selectedData;
    if (!cell) return;
    const [type, position] = cell;
    const record = SixSectsModel.instance.getEquipByTypeAndPos(type, position);
    // A position without a record is taken as belonging to a locked sect, so the tap leads to the
    // unlock question.
    if (!record) {
      this.askUnlock();
      return;
    }
    const openWear = (): void => WindowManager.instance.openDialog(WEAR, cell);
    // Bare means that nothing is worn and nothing held would fit, so the wear window would have an
    // empty list.
    const isBare = record[2] <= 0 && SixSectsCtrl.instance.getCandidates(type, position).length === 0;
    const hunt = sixsectsFacts.openHunt;
    // The question needs all three: a hunt to open, a bare position and a rare one. A bare
    // position 5 asks, while a bare position 3 opens the wear window at once. Declining opens that
    // window too.
    if (!hunt || !isBare || !RARE_POSITIONS.includes(position)) openWear();
    else alert("提示", "当前暂无可用装备，是否前往六道寻宝获取装备？", [hunt, "确定"], [openWear, "取消"]);
  }

  /**
   * Two steps guard the request: useCurrencyConfirm deals with the item first, and its callback
   * asks the question. Only the confirming button sends the request.
   */
  private askUnlock(): void {
    const { type } = this;
    const item = unlockItem();
    const text = `是否消耗[${getNameById(item)}]解锁${SixKarmaCfg.instance.getEquipTabName(type)}？`;
    useCurrencyConfirm(item, 1, () =>
      alert("提示", text, [() => SixSectsCtrl.instance.reqSixdaoUnLock(type), "确定"], [null, "取消"]),
    );
  }
}

const iconOf = (skillId: number): string => `resources/icon/skill/${SkillCfg.instance.getCfgById(skillId)?.icon}.png`;

/**
 * The parameter's id comes from SixKarmaCfg and its first number is the item id; 0 stands in when
 * the parameter is missing.
 */
const unlockItem = (): number => BlendCfg.instance.getIntParam(SixKarmaCfg.instance.paoDaoItemBlendID)?.[0] ?? 0;

/** All that gear and levels of a sect give, by attributes. What a next level adds comes on top of all that is there. */
function totals(type: number): SectAttr[] {
  // For each attribute id, the present total and the change that one more level of every position
  // would bring.
  const sums = new Map<number, [value: number, gain: number]>();
  // Place 0 adds to the total and place 1 to the gain. The empty default lets callers pass the
  // attributes of a missing row or item.
  const add = (attrs: readonly (readonly [attrId: number, value: number])[] = [], place: 0 | 1, sign = 1): void => {
    for (const [attrId, value] of attrs) {
      const sum = sums.get(attrId) ?? [0, 0];
      sum[place] += sign * value;
      sums.set(attrId, sum);
    }
  };
  for (const [position, level, itemId] of SixSectsModel.instance.getPositions(type)) {
    const row = SixKarmaCfg.instance.getCfgPostionLevel(type, position, level);
    const next = SixKarmaCfg.instance.getCfgPostionLevel(type, position, level + 1);
    add(ItemMaterialCfg.instance.getItemCfgById(itemId)?.attrs, 0);
    add(row?.attrs, 0);
    // At the top level there is no next row, so the position adds to the total but not to the
    // gain.
    if (!next) continue;
    add(next.attrs, 1);
    // Rows hold full values for their level, so the present row is taken off again. With 50 from
    // the gear, 100 from this level and 130 from the next, the total is 150 and the gain 30.
    add(row?.attrs, 1, -1);
  }
  // Sorted by attribute id. The third entry is the total after the next level, 180 for 150 and 30,
  // or 0 if there is no gain. An attribute that only the next level brings starts with a total of
  // 0.
  return [...sums]
    .sort(([a], [b]) => a - b)
    .map(([attrId, [value, gain]]) => [attrId, value, gain > 0 ? value + gain : 0]);
}
