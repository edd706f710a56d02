/*
 * Builds on the shared treasure page, replacing its luck by the fortune with five rewards and
 * adding a warehouse page. The buttons in pages switch between the two through showPage. Fortune
 * and rewards come from ZXianYuModel, while the picked records are kept in the inherited model.
 * Claims and withdrawals go out through ZXianYuCtrl, and the events that follow redraw bar and
 * list.
 */
import { GlobalData } from "../../base/GlobalData";
import type { ItemRecord } from "../player/messages";
import { TreasureItem } from "../treasure/TreasureItem";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import { ZXianYuTreasureViewUI } from "./ui/ZXianYuTreasureViewUI";
import { ZXianYuCtrl } from "./ZXianYuCtrl";
import { ZXianYuModel } from "./ZXianYuModel";

/**
 * 373 is the window that the feature registers for TreasureAlert; 20063 is the rules id that the
 * jade page uses too.
 */
const [JADE_RESULTS, JADE_RULES] = [373, 20063];
const WAREHOUSE = 1;
const LUCK_WIDTH = 504;

/** Prayers that jade pays for, and the warehouse in which lies what they have brought. */
export class ZXianYuTreasurePanel extends ZXianYuTreasureViewUI {
  protected override readonly results = JADE_RESULTS;
  protected override readonly rules = JADE_RULES;
  protected override readonly throttledFrom = 0;
  private readonly pages = new BtnGroup();
  private readonly items = CustomList.create("v", 0, 0, 620, 700, TreasureItem, 22, 5) as CustomList<ItemRecord>;

  private get jade(): ZXianYuModel {
    return ZXianYuModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.promiseTxt.visible = false;
    this.luckTxt.visible = false;
    this.items.fadeInTween = false;
    this.items.spaceY = 44;
    this.itemBox.addChild(this.items);
    this.pages.setBtns(this.qiFuBtn, this.cangKuBtn);
    // The button stays clickable when gray, so the click itself checks that a reward is due.
    this.lingQuBtn.on("click", this, () => this.jade.isRewardDue && ZXianYuCtrl.instance.claimFortune());
    // Read at the click and not before, because showItems puts a new array in its place.
    this.getBtn.on("click", this, () => this.takeOut(this.model.selectItem));
    this.getAllBtn.on("click", this, () => this.takeOut(this.jade.items));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.pages, "change", this, this.showPage);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.showItems);
    this.addAutoListener(dispatcher, "UPDATE_ITEM_SCORE", this, this.updateCost);
    this.addAutoListener(dispatcher, "ZXIANYU_FUYUAN_UPDATE", this, this.setJinDu);
    this.addAutoRegisteRedPoint(this.qiFuRpImg, ["zxianYuTreasurePanelRP"]);
    this.addAutoRegisteRedPoint(this.cangKuImg, ["zxianYuBagPanelRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.pages.selectedIndex = 0;
    // Draws what is already known; the fortune reply draws it again.
    this.setJinDu();
    ZXianYuCtrl.instance.GetXianYuInfo();
    ZXianYuCtrl.instance.GetXianYuFuYuInfo();
  }

  /** The bar shows the fortune in place of the luck. */
  protected override updateBlessing(): void {
    super.updateBlessing();
    // Runs after the inherited method so that the fortune's text and width are the ones that
    // remain.
    this.setJinDu();
  }

  private setJinDu(): void {
    // Before the first reply this counts as nothing needed and nothing claimed.
    const [need, claimed] = this.jade.getFuYuanAward() ?? [0, 0];
    const { fuyu, isRewardDue } = this.jade;
    this.blessTxt.text = `福缘：${fuyu}/${need}`;
    // Capped at the full width: 50 of 200 gives 126, 300 of 200 gives 504. A need of 0 shows a
    // full bar and avoids dividing by it.
    this.luckImg.width = LUCK_WIDTH * (need > 0 ? Math.min(1, fuyu / need) : 1);
    this.luckImg.visible = this.luckImg.width > 0;
    this.fuYuanRpImg.visible = isRewardDue;
    this.lingQuBtn.gray = !isRewardDue;
    // Takes the first reward of each step. A step without rewards adds nothing, so those behind it
    // move up one place.
    const rewards = this.jade.taskActivesAward.flatMap((step) => step.slice(0, 1));
    for (const place of [1, 2, 3, 4, 5] as const) {
      const reward = rewards[place - 1];
      const cell = this[`fortune${place}`];
      // Cells beyond the rewards are hidden: with three rewards, places 4 and 5 vanish.
      cell.visible = reward !== undefined;
      if (reward) cell.dataSource = [reward[0], reward[1], 0, null];
      // Goes by the count alone: 2 claimed marks places 1 and 2.
      this[`ylqImg${place}`].visible = place <= claimed;
    }
  }

  // ---- the warehouse

  private showPage(): void {
    const isWarehouse = this.pages.selectedIndex === WAREHOUSE;
    this.titleTxt.text = isWarehouse ? "仙玉仓库" : "仙玉祈福";
    this.bagBox.visible = isWarehouse;
    // Needed at each switch, as showItems leaves the list alone while the box is hidden; the
    // visibility above must be set first.
    this.showItems();
  }

  /** What has left the bag is picked no longer. */
  private showItems(): void {
    const { items } = this.jade;
    const uids = new Set(items.map(([, , uid]) => uid));
    // Done before the return below, so the choice is kept right on the prayer page too. With 11
    // and 12 picked and 12 gone from the bag, 11 remains.
    this.model.selectItem = this.model.selectItem.filter(([, , uid]) => uids.has(uid));
    if (!this.bagBox.visible) return;
    this.items.datas = items;
    this.emptyTxt.visible = items.length === 0;
  }

  private takeOut(records: readonly ItemRecord[]): void {
    // An empty choice or an empty warehouse sends nothing. The server is given the uids, the third
    // entry of each record.
    if (records.length > 0) ZXianYuCtrl.instance.takeOut(records.map(([, , uid]) => uid));
  }
}
