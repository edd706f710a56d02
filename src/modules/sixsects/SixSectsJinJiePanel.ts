/*
 * Lets the player put sect gear from the bag into slots and asks the server to make a better piece
 * of it. The choice is the shared state: taps, the fill button and the automatic filling replace
 * it, and draw then derives the list, the slots, the result and the cost from it. The rules of
 * choosing live in the helpers of advancing, while the model knows which choices are ready. Events
 * for the bag, the settings and a finished advance lead back to draw.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ruleHelp } from "../common/alerts";
import { getPropCountById } from "../common/costs";
import { getSixItemTypeById } from "../common/itemIds";
import { compareGear } from "../common/items";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RenameCtrl } from "../rename/RenameCtrl";
import { RenameModel } from "../rename/RenameModel";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import { type Choice, isFilled, rowOf, rowsFor, tapped } from "./advancing";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsModel } from "./SixSectsModel";
import { SixSectsUpItem } from "./SixSectsUpItem";
import { SECT_BAG } from "./sectRules";
import { showCost } from "./showCost";
import type { Advancing } from "./ui/SixSectsUpItemUI";
import { SixsectUpViewUI } from "./ui/SixsectUpViewUI";

const RULES = 20944;
const FILLS_ITSELF = 27;
const [TICKED, EMPTY] = ["common/icon_dl_gou.png", "common/icon_dl_gou01.png"];
const PER_LINE = 5;

/** Several pieces become a better one. */
export class SixSectsJinJiePanel extends SixsectUpViewUI {
  private readonly list = CustomList.create("v", 0, 0, 612, 456, SixSectsUpItem, 12, PER_LINE) as CustomList<Advancing>;
  private readonly tabs = new BtnGroup();
  /**
   * Item ids by slot, with the piece to advance in the first one; an empty array means nothing is
   * chosen.
   */
  private choice: Choice = [];
  private fillsItself = false;

  protected override initialize(): void {
    super.initialize();
    this.list.fadeInTween = false;
    this.list.selectEnable = true;
    this.listBox.addChild(this.list);
    // The order matters, because draw takes the index of the button as the item type and index 0
    // as no filter.
    this.tabs.setBtns(this.btn0, this.btn1, this.btn2, this.btn3, this.btn4, this.btn5, this.btn6);
    this.costTxt.style.fontSize = 24;
    this.costTxt.color = "#ffffff";
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "SIX_DAO_EQUIP_COMPOSE_SUCCESS", this, this.chooseAgain);
    this.addAutoListener(dispatcher, "SETTING_RES", this, this.settingsChanged);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.draw);
    this.addAutoListener(this.tabs, "change", this, this.tabChosen);
    this.addAutoListener(this.list, "select", this, this.pieceTapped);
    // The tap only sends the opposite value. The tick changes once SETTING_RES has arrived and
    // readSetting has read the stored setting.
    this.addAutoListener(this.oneBox, "click", this, () =>
      RenameCtrl.instance.getSettingSetReq(FILLS_ITSELF, this.fillsItself ? 0 : 1),
    );
    this.addAutoListener(this.downBtn, "click", this, this.fill);
    this.addAutoListener(this.goBtn, "click", this, this.advance);
    this.addAutoListener(this.btnHelp, "click", this, () => ruleHelp(RULES));
  }

  override onOpened(): void {
    super.onOpened();
    // Must come before chooseAgain, which decides by fillsItself whether to fill the slots.
    this.readSetting();
    this.chooseAgain();
    this.tabs.selectedIndex = 0;
  }

  protected override onDestroy(): void {
    this.tabs.destroy();
    super.onDestroy();
  }

  // ---- the choice

  private settingsChanged(): void {
    this.readSetting();
    // Switching the setting off leaves the present choice in place; only switching it on fills the
    // slots anew.
    if (this.fillsItself) this.chooseAgain();
  }

  private readSetting(): void {
    this.fillsItself = RenameModel.instance.getSettingInfoByID(FILLS_ITSELF) === 1;
    this.oneImg.skin = this.fillsItself ? TICKED : EMPTY;
  }

  private chooseAgain(): void {
    // The bag has changed just now, and what can advance with it.
    SixSectsModel.instance.checkJinjieRp();
    // Without the setting, or with nothing ready, this falls back to an empty choice, so the
    // pieces of a finished advance don't linger in the slots.
    this.choice = (this.fillsItself && this.firstReady) || [];
    this.draw();
  }

  private get firstReady(): Choice | null {
    // Takes the first candidate of the first entry that has one. The copy keeps the panel's choice
    // apart from the array in the model.
    for (const [candidate] of SixSectsModel.instance.equipCompose.values()) if (candidate) return [...candidate];
    return null;
  }

  private fill(): void {
    const ready = this.firstReady;
    if (!ready) {
      nothingToAdvance();
      return;
    }
    this.choice = ready;
    this.draw();
  }

  private pieceTapped(): void {
    const row = this.list.selectedData;
    if (!row) return;
    // The helper returns the next choice, and draw then rebuilds the rows to match it.
    this.choice = tapped(this.choice, row[0], row[2]);
    this.draw();
  }

  private advance(): void {
    const row = rowOf(this.choice);
    const [, cost] = row?.extras ?? [];
    // A row without a cost counts as paid; otherwise the bag must hold at least the amount in the
    // second entry.
    const isPaid = !cost || getPropCountById(cost[0]) >= cost[1];
    // The request needs a row for the choice, filled slots and the cost in hand. If one of them
    // fails, only the notice appears.
    if (row && isFilled(this.choice) && isPaid) SixSectsCtrl.instance.reqSixdaoEquipRankUp(row.id, this.choice);
    else nothingToAdvance();
  }

  // ---- what is shown

  private tabChosen(): void {
    this.draw();
    this.list.scrollTo(0);
  }

  /**
   * Before drawing, each chosen id is counted up to its own slot against the bag. With 7 chosen
   * twice and only one 7 held, the second slot counts 2 against 1, and the whole choice is
   * emptied.
   */
  private draw(): void {
    const type = this.tabs.selectedIndex;
    // A stack becomes single pieces, so that each can be tapped by itself: item 7 with count 3
    // gives 7, 7, 7. Equal gear is ordered by id, which keeps copies together.
    const all = (BagModel.instance.getItemsByBagId(SECT_BAG) ?? [])
      .flatMap(([itemId, count]) => Array.from({ length: count }, () => itemId))
      .sort((a, b) => compareGear(b, a) || a - b);
    // What has left the bag can't be put in any more.
    if (this.choice.some((itemId, i) => itemId > 0 && !isHeld(this.choice.slice(0, i + 1), itemId, all)))
      this.choice = [];
    const rows = rowsFor(this.choice, all).filter(([itemId]) => type <= 0 || getSixItemTypeById(itemId) === type);
    // Rows whose fourth entry is false come first. The sort is stable, so the order from rowsFor
    // holds within both groups.
    this.list.datas = [...rows].sort((a, b) => Number(a[3]) - Number(b[3]));
    this.emptyBox.visible = rows.length === 0;
    this.showChoice();
  }

  private showChoice(): void {
    const row = rowOf(this.choice);
    // Counts the pieces that go in beside the first. At 2 all three slots show; at 1, which also
    // stands in when there is no row, slot2 hides.
    const needed = row?.extras[0]?.[1] ?? 1;
    for (const [i, slot] of [this.slot0, this.slot1, this.slot2].entries()) {
      const itemId = this.choice[i] ?? 0;
      slot.dataSource = itemId > 0 ? [itemId, 1, 0, null] : null;
    }
    this.slot2.visible = this.slot2Txt.visible = needed > 1;
    this.madeItem.dataSource = row ? [row.itemId, 1, 0, null] : null;
    // Without a row there are two cases: a chosen first piece that can't advance any further, or
    // no piece yet.
    this.decTex.text = row
      ? `放入${needed}件同品质、同星级、同定位的魂装`
      : this.choice[0]
        ? "该装备已无法继续进阶"
        : "请选择要进阶的魂装";
    const [, cost] = row?.extras ?? [];
    this.costItem.visible = this.costTxt.visible = !!cost;
    if (cost) showCost(this.costItem, this.costTxt, cost);
  }
}

/** Whether the bag still has a piece as often as it is chosen. */
const isHeld = (choice: Choice, itemId: number, held: readonly number[]): boolean =>
  choice.filter((id) => id === itemId).length <= held.filter((id) => id === itemId).length;

const nothingToAdvance = (): void => SystemNoticeManager.instance.addNotice("暂无可进阶绝兵~", true);
