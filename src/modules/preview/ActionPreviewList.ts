/*
 * Shows the announced functions in a grid and, below it, the name, opening state and rewards of
 * the chosen one. Selecting a cell rebuilds the lower part, while an update event replaces the
 * rows and keeps the choice. Claiming only sends the request through the controller, so the view
 * changes with the next update event and not with the click.
 */
import { GlobalData } from "../../base/GlobalData";
import { centerChainArr } from "../common/arrange";
import { formatItemData } from "../common/items";
import type { PreviewRow } from "../config/AcitonPreviewCfg";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { BaseItem } from "../item/BaseItem";
import { CustomList } from "../widgets/CustomList";
import { ActionPreviewItem } from "./ActionPreviewItem";
import { actionPreviewCtrl } from "./actionPreviewCtrl";
import { actionPreviewModel, CLAIMABLE, CLAIMED, LOCKED } from "./actionPreviewModel";
import { ActionPreviewListUI } from "./ui/ActionPreviewListUI";

const PER_LINE = 3;
const GAP = 22;
const LINE = 188 + GAP;
const MOST_LINES = 2;
const BELOW = 42;
const HINT_GAP = 20;

/** All functions that are announced, with the rewards for having opened them. */
export class ActionPreviewList extends ActionPreviewListUI {
  /**
   * The height of 406 is a start value that arrange replaces.
   */
  private readonly list = CustomList.create<CustomList<PreviewRow>>(
    "v",
    0,
    0,
    572,
    406,
    ActionPreviewItem,
    GAP,
    PER_LINE,
  );

  protected override initialize(): void {
    super.initialize();
    this.listBox.addChild(this.list);
    this.list.selectEnable = true;
    this.list.on("select", this, this.showSelected);
    this.arrange();
    this.claimBtn.on("click", this, this.claim);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ACTION_PREVIEW_UPDATE", this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    this.refresh();
    // Looked up after refresh, so that the list already has its rows when one is selected and
    // scrolled to.
    const index = firstOfInterest();
    this.list.selectedIndex = index;
    this.list.scrollToIndex(index);
  }

  /** The dialog is as high as its lines need. */
  private arrange(): void {
    const lines = Math.ceil(actionPreviewModel.instance.rows.length / PER_LINE);
    // The last line needs no gap: five rows make two lines and 2 * 210 - 22 = 398, three rows make
    // one line of 188. Further lines do not add height.
    this.list.height = Math.min(MOST_LINES, lines) * LINE - GAP;
    this.chosenBox.y = this.listBox.y + this.list.height + GAP;
    this.height = this.chosenBox.y + this.chosenBox.height + BELOW;
    this.hintTxt.y = this.height + HINT_GAP;
  }

  private refresh(): void {
    // Read before the rows are replaced and set again after, because setData takes the frame off
    // each cell.
    const { selectedIndex } = this.list;
    this.list.datas = actionPreviewModel.instance.rows;
    this.list.selectedIndex = selectedIndex;
  }

  private showSelected(): void {
    const row = this.list.selectedData;
    // Without a chosen row the state counts as claimed, which hides the button.
    const state = row ? actionPreviewModel.instance.getState(row) : CLAIMED;
    this.conditionTxt.text = row ? (ActionOpenCfg.instance.getCfgById(row.funcId)?.name ?? "") : "";
    // An empty tip also falls through to the text for an opened function.
    this.stateTxt.text = row ? FuncOpenModel.instance.getFuncPreviewTipById(row.funcId) || "已开启" : "";
    this.claimBtn.visible = state !== CLAIMED;
    this.claimBtn.disabled = state !== CLAIMABLE;
    // The slots of the former choice have to go, or the new ones would be added to them.
    this.rewardBox.destroyChildren();
    const rewards = formatItemData(row?.reward ?? []).map((item) => {
      const slot = this.rewardBox.addChild(BaseItem.create());
      slot.data = item;
      return slot;
    });
    centerChainArr(this.rewardBox.width, rewards, 10);
  }

  private claim(): void {
    if (this.list.selectedData) actionPreviewCtrl.instance.claim(this.list.selectedData.funcId);
  }
}

/** What can be claimed comes before what is still to come. */
function firstOfInterest(): number {
  const model = actionPreviewModel.instance;
  const states = model.rows.map((row) => model.getState(row));
  // For claimed, claimable, locked this gives 1. If nothing can be claimed the first locked row is
  // taken, and if all are claimed the -1 becomes 0.
  return Math.max(0, states.includes(CLAIMABLE) ? states.indexOf(CLAIMABLE) : states.indexOf(LOCKED));
}
