/*
 * Shows one bag at a time as a sorted grid filled up with empty cells, together with its fill
 * level and the buttons that suit the tab. The selected tab index is the state that everything
 * hangs on: `openTab` turns it into the bag, its sort order and its resolve page. Opening or
 * changing a tab runs through `showTab`, which sets the buttons and then calls `showItems`; bag
 * events go to `showItems` without touching the tab. The opening parameter is kept until
 * `onOpened` applies it.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import type { Button } from "../../engine/ui/Button";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import type { ItemRecord } from "../player/messages";
import { vipFacts } from "../vip/facts";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import type { BagItem } from "./BagItem";
import { BagModel } from "./BagModel";
import { getCapacity } from "./BagUtil";
import { type BagTab, bagTabs } from "./bagTabs";
import { BagViewUI } from "./ui/BagViewUI";

const FORGING = 252;
const RESOLVING = 28;
const BEASTS_FUNCTION = 91030;
const BEASTS_TAB = 4;
const EQUIPMENT_TAB = 1;
/** Five stand side by side. */
const TAB_WIDTH = 132;
const SMELTING = 108;
const MORE_CELLS = 59;
const ITEMS = 0;
const MARK_X = 74;
const EQUIPMENT_CELLS = 2;
const DESIGN_HEIGHT = 1280;
const [GRID_HEIGHT, GRID_BG_HEIGHT] = [821, 848];

/** The player's bags, a tab each. */
export class BagPanel extends BagViewUI {
  private tabToOpen = 0;
  private room!: ProgressBarCtrl;

  protected override initialize(): void {
    super.initialize();
    this.room = ProgressBarCtrl.createProgressBar(this.roomBar, this.roomBar.width);
    this.list.renderHandler = (cell, index) => this.markUsable(cell as BagItem, index);
  }

  protected override setOpenParam(param: unknown): void {
    // Anything that is no usable index ends at tab 0: text gives NaN, which fails both
    // comparisons, and negative or too large numbers fail one. 3.7 becomes 3.
    const index = Math.floor(Number(param));
    this.tabToOpen = index > 0 && index < bagTabs.length ? index : 0;
    // A panel that is already on the stage switches at once; the tab's change event then leads to
    // `showTab`.
    if (this.displayedInStage) this.tab.selectedIndex = this.tabToOpen;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.tab, "change", this, this.showTab);
    // This event refreshes whatever bag is open, whereas BAG_UPDATE carries a bag id and is
    // filtered by `bagChanged`.
    this.addAutoListener(dispatcher, "BAG_DATA_GOT", this, this.showItems);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.bagChanged);
    this.addAutoListener(dispatcher, "RESIZE_UI", this, this.fill);
    this.addAutoListener(this.addBtn, "click", this, this.addBagGrids);
    this.addAutoListener(this.dzBtn, "click", this, this.dazaoHandler);
    this.addAutoListener(this.fjBtn, "click", this, this.fenjieHandler);
    this.addAutoListener(this.recycleBtn, "click", this, () => WindowManager.instance.open(SMELTING));
    this.addAutoRegisteRedPoint(this.recycleRpImg, ["smeltRP"]);
    const forging = ["forgeEquipRP", "redEquipComposeRP"] as const;
    this.addAutoRegisteRedPoint(this.itemRPImg, ["bagRP"]);
    this.addAutoRegisteRedPoint(this.rpImg1, forging);
    this.addAutoRegisteRedPoint(this.equipRpImg, forging);
    this.addAutoRegisteRedPoint(this.rpImg2, ["forgeGreatBeastRP"]);
    this.addAutoRegisteRedPoint(this.rpImg3, ["resolveRP"]);
    this.addAutoRegisteRedPoint(this.beastRpImg, ["forgeGreatBeastRP", "resolveRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.fill();
    this.placeTabs();
    // Selecting the index that is already selected is no change, so `showTab` is called outright
    // to fill the grid in that case too.
    this.tab.selectedIndex = this.tabToOpen;
    this.showTab();
  }

  /** On tall screens the grid reaches down to the bar of tabs, too. */
  private fill(): void {
    // Half of the extra height goes to the grid: a view of 1480 gives 100, so the list becomes 921
    // high. Views below 1280 give 0 and keep the design sizes.
    const more = Math.max(0, CommonConfig.viewHeight - DESIGN_HEIGHT) / 2;
    this.list.height = GRID_HEIGHT + more;
    this.gridBg.height = GRID_BG_HEIGHT + more;
    this.footBox.y = more;
  }

  /** Shows what more cells cost. */
  addBagGrids(): void {
    WindowManager.instance.openDialog(MORE_CELLS, EQUIPMENT_CELLS);
  }

  dazaoHandler(): void {
    WindowManager.instance.openByActionId(FORGING);
  }

  fenjieHandler(): void {
    WindowManager.instance.openByActionId(RESOLVING, this.openTab.resolvePage);
  }

  /**
   * Falls back to the first tab when the index matches none, such as -1, so callers needn't check.
   */
  private get openTab(): BagTab {
    return bagTabs[this.tab.selectedIndex] ?? (bagTabs[0] as BagTab);
  }

  private get hasBeasts(): boolean {
    return FuncOpenModel.instance.getFuncIsOpen(BEASTS_FUNCTION);
  }

  private placeTabs(): void {
    // Buttons stand by the place configured for their tab, which may differ from their index.
    for (const [i, button] of this.tab.items.entries()) button.x = TAB_WIDTH * this.placeOf(i);
    (this.tab.items[BEASTS_TAB] as Button).visible = this.hasBeasts;
  }

  /** The tabs behind the beasts move up while there are none. */
  private placeOf(index: number): number {
    // Place 3 lies at 396 with the beasts and at 264 without them, which closes the gap that the
    // hidden button leaves.
    const place = bagTabs[index]?.place ?? 0;
    return place >= 3 && !this.hasBeasts ? place - 1 : place;
  }

  private showTab(): void {
    this.timerOnce(100, this, this.scrollToTab);
    const { resolvePage } = this.openTab;
    const open = FuncOpenModel.instance;
    this.equipBox.visible = resolvePage !== undefined;
    this.dzBtn.visible = open.getFuncIsOpen(FORGING);
    this.fjBtn.visible = open.getFuncIsOpen(RESOLVING);
    this.recycleBtn.visible = this.tab.selectedIndex === EQUIPMENT_TAB;
    this.equipForgeDot.visible = this.tab.selectedIndex === EQUIPMENT_TAB;
    this.beastForgeDot.visible = this.tab.selectedIndex === BEASTS_TAB;
    // Must come before `showItems`, which would otherwise look for the item chosen on the previous
    // tab.
    this.list.selectedIndex = -1;
    this.showItems();
    this.list.scrollTo(0);
  }

  private scrollToTab(): void {
    // Keeps up to 330, half of five tabs, in view to the left of the chosen one: place 4 scrolls
    // to 528 - 330 = 198, while place 2 would be negative and stays at 0.
    this.btnPanel.scrollTo(Math.max(TAB_WIDTH * this.placeOf(this.tab.selectedIndex) - 330, 0));
  }

  private bagChanged(bagId: number): void {
    if (bagId === this.openTab.bagId) this.showItems();
  }

  /** The dot on the tab has brought the player here. */
  private markUsable({ rpImg }: BagItem, index: number): void {
    // Free cells hold null and get no dot. Cells are reused for other records, so visibility is
    // set either way.
    const record = this.list.array[index] as ItemRecord | null;
    rpImg.visible = this.openTab.bagId === ITEMS && record !== null && BagModel.instance.checkItemRed(record);
    // The grid ends at the upper edge of its first row.
    rpImg.pos(MARK_X, 0);
  }

  private showItems(): void {
    const { bagId, order } = this.openTab;
    // Sorting works in place, so it is done on a copy; the model's own array keeps its order. A
    // bag without data counts as empty.
    const records = [...(BagModel.instance.getItemsByBagId(bagId) ?? [])].sort(order);
    const capacity = getCapacity(bagId);
    // Four items in six cells leave two nulls; a bag that holds more than its capacity gets none.
    const empty = Array.from({ length: Math.max(0, capacity - records.length) }, () => null);
    // Has to be read before the array is replaced, for afterwards the index would point into the
    // new order. An item that is gone, or no selection, ends as -1 below.
    const chosen = this.list.selectedItem as ItemRecord | null;
    this.list.array = [...records, ...empty];
    // The mark stays with its item, wherever that stands now.
    this.list.selectedIndex = records.findIndex(([, , uid]) => uid === chosen?.[2]);
    this.room.setProgress(records.length, capacity);
    this.countTxt.text = `${records.length}`;
    this.capacityTxt.text = `/${capacity}`;
    this.addBtn.visible = this.tab.selectedIndex === EQUIPMENT_TAB && canAddGrids();
  }
}

/** Whether a higher VIP level brings more cells for equipment, and there is a window that tells of it. */
function canAddGrids(): boolean {
  if (!WindowManager.instance.canOpen(MORE_CELLS)) return false;
  const cfg = PrivilegeCfg.instance;
  // Level 0 counts as 0 cells without a look at the config, and so does a level that has no entry.
  const cellsAt = (level: number): number => (level > 0 ? (cfg.getCfgByType(level)?.nodes[0]?.[1] ?? 0) : 0);
  const level = vipFacts.vipLevel();
  // Level 1 of 3 gives 2 and 3. At the highest level the list is empty and the answer is false.
  const higher = Array.from({ length: Math.max(0, cfg.getVipMaxLevel() - level) }, (_, i) => level + i + 1);
  return higher.some((next) => cellsAt(next) !== cellsAt(level));
}
