/*
 * Builds a list of dissolvable items from the bag, lets the player adjust the choice and sends it
 * as one batch. Opening the dialog, changing a filter and receiving a reply all lead to
 * changeCommBox, which rebuilds the entries, filters them, preselects equipment and redraws list
 * and reward. A tap changes a single entry without a rebuild. batchResolve keeps what it sent
 * until RESOLVE_REPLY arrives, since the yields are shown from that.
 */
import { GlobalData } from "../../base/GlobalData";
import { TraceUtils } from "../../utils/TraceUtils";
import type { BagItem } from "../bag/BagItem";
import { BagModel } from "../bag/BagModel";
import { getItemTypeById, getPartById, getStageById, qualityDigitOf } from "../common/itemIds";
import { ComposeCfg } from "../config/ComposeCfg";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { ComposeCtrl, type ResolveEntry } from "./ComposeCtrl";
import { ComposeModel } from "./ComposeModel";
import { rewardsOf, showYields } from "./resolving";
import { BatchResolveAlertUI } from "./ui/BatchResolveAlertUI";

/**
 * One entry stands for all bag records of an id; count is their total amount.
 */
interface Entry {
  readonly id: number;
  readonly count: number;
  isChosen: boolean;
}

const EQUIPMENT = 5;
const EMPTY_CELLS = 16;
const NOTHING_CHOSEN = 17007;
const _maxlevel = 16;
/** Stages are filtered from the fourth on. */
const STAGES_BEFORE = 3;
const QUALITIES = 7;
/** A choice ends here; a batch stays one below. */
const _index_max_uid = 50;

/**
 * Only equipment is subject to the filters and the preselection; other items pass through
 * untouched.
 */
const isEquipment = ({ id }: Entry): boolean => getItemTypeById(id) === EQUIPMENT;
const upTo = (count: number, text: (n: number) => string): string[] =>
  Array.from({ length: count }, (_, i) => text(i + 1));

/** Offers all that can be dissolved at once; what is below the worn equipment is chosen already. */
export class BatchResolveAlert extends BatchResolveAlertUI {
  /**
   * The list shows these first and in this order, so a cell's index is also an index here.
   */
  private items: Entry[] = [];
  /** The choices by item. */
  private readonly _arrindexChoose = new Map<number, boolean>();
  /**
   * The batch awaiting its reply; empty when there is none.
   */
  private sent: readonly ResolveEntry[] = [];

  protected override initialize(): void {
    super.initialize();
    // Index 0 means no filter. Index 1 reads as stage 4 and index 13 as stage 16, matching the
    // STAGES_BEFORE added in changeCommBox.
    this._combox_lev.labels = ["全部", ...upTo(_maxlevel - STAGES_BEFORE, (n) => `${n + STAGES_BEFORE}阶以下`)];
    this._combox_quit.labels = ["全部", ...upTo(QUALITIES, (n) => `品质${n}以下`)];
    this.list.renderHandler = (cell, index) => this.showItems(cell as BagItem, index);
    this.list.selectHandler = (index) => this.showSelect(index);
    this.reward.gap = 5;
    this.reward.named = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RESOLVE_REPLY", this, this.resolveReply);
    this.addAutoListener(this.batchfenjie, "click", this, this.batchResolve);
    for (const filter of [this._combox_lev, this._combox_quit])
      this.addAutoListener(filter, "change", this, this.changeCommBox);
  }

  override onOpened(): void {
    super.onOpened();
    this.initShowData();
    this.changeCommBox();
  }

  private get chosen(): Entry[] {
    return this.items.filter(({ isChosen }) => isChosen);
  }

  private initShowData(): void {
    this._arrindexChoose.clear();
    this.items = this.entries();
  }

  /** All that the bag holds of what can be dissolved, without equipment as good as what is worn. */
  private entries(): Entry[] {
    return ComposeCfg.instance.getResolveTclassLength().flatMap((rows) =>
      (rows ?? []).flatMap(({ id }) => {
        const worn = PlayerModel.instance.getEquipByPart(getPartById(id));
        // Compares with the piece worn on the same part: with stage 7 worn, a stage 7 piece is
        // left out and a stage 6 one offered. If the part is empty, nothing is left out.
        if (getItemTypeById(id) === EQUIPMENT && worn && getStageById(id) >= getStageById(worn[0])) return [];
        const count = BagModel.instance.getItemCountById(id);
        return count > 0 ? [{ id, count, isChosen: this._arrindexChoose.get(id) ?? false }] : [];
      }),
    );
  }

  /** The best stage that the player wears. */
  private checkLv(): number {
    // The 0 covers a player who wears nothing, for whom Math.max would otherwise give -Infinity.
    return Math.max(0, ...PlayerModel.instance.equipsDic.values.map(([id]) => getStageById(id)));
  }

  private resetData(best: number): void {
    // Forgets choices at or above the best worn stage before entries() reads the map again.
    for (const id of this._arrindexChoose.keys()) if (getStageById(id) >= best) this._arrindexChoose.delete(id);
    this.items = this.entries();
  }

  private changeCommBox(): void {
    const best = this.checkLv();
    this.resetData(best);
    const [stage, quality] = [this._combox_lev.selectedIndex, this._combox_quit.selectedIndex];
    let count = 0;
    this.items = this.items.filter((entry) => {
      if (!isEquipment(entry)) return true;
      // The limit is inclusive: index 1 keeps stages up to 4.
      if (stage > 0 && getStageById(entry.id) > stage + STAGES_BEFORE) return false;
      // Preselection stops once the amounts reach the limit, but the entry that crosses it stays
      // chosen. With 30, 25 and 10 below the best stage, the first two are chosen and the third is
      // left as it was.
      if (count < _index_max_uid) {
        entry.isChosen = getStageById(entry.id) < best;
        if (entry.isChosen) count += entry.count;
      }
      return true;
    });
    if (quality > 0)
      this.items = this.items.filter((entry) => !isEquipment(entry) || qualityDigitOf(entry.id) <= quality);
    // Empty cells go after the entries, so the indices of the entries stay valid.
    this.list.array = [
      ...this.items.map(({ id, count: held }) => [id, held, 0, null]),
      ...Array.from({ length: EMPTY_CELLS }, () => null),
    ];
    this.showReward();
  }

  private showItems(cell: BagItem, index: number): void {
    cell.needTip = false;
    cell.setSelectImg(this.items[index]?.isChosen ?? false);
  }

  private showSelect(index: number): void {
    this.list.selectedIndex = -1;
    // Empty cells and the index -1 find no entry and end here.
    const entry = this.items[index];
    if (!entry) return;
    // Checked before adding, so one entry can still pass the limit: at 49 records, an item with 5
    // brings 54. Taking an item out is always possible.
    if (!entry.isChosen && this.mathisMax()) {
      SystemNoticeManager.instance.addNotice("达到分解数量上限", true);
      return;
    }
    entry.isChosen = !entry.isChosen;
    // Remembered by id, because the next filter change replaces the entry objects.
    this._arrindexChoose.set(entry.id, entry.isChosen);
    this.list.refresh();
    this.showReward();
  }

  /** Whether the choice holds as many records as may be chosen. */
  private mathisMax(): boolean {
    const held = this.chosen.reduce((sum, { id }) => sum + BagModel.instance.getItemsById(id).length, 0);
    return held >= _index_max_uid;
  }

  private showReward(): void {
    this.reward.show(rewardsOf(this.chosen.map(({ id, count }) => [id, count] as const)));
  }

  private batchResolve(): void {
    const entries: ResolveEntry[] = [];
    // Counts records, not amounts. With 49 free, items of 30 and 25 records send 30 and 19, and
    // the batch is full.
    let room = _index_max_uid - 1;
    for (const { id, count } of this.chosen) {
      if (room <= 0) break;
      const all = BagModel.instance.getItemsById(id).map(([, , uid]) => uid);
      const uids = all.slice(0, room);
      // For equipment the amount is the number of records actually sent, which may be fewer than
      // are held.
      entries.push([id, uids, getItemTypeById(id) === EQUIPMENT ? uids.length : count]);
      // The entry that reaches the limit is the last one.
      room = uids.length < all.length ? 0 : room - uids.length;
    }
    if (entries.length === 0) {
      noticeError(NOTHING_CHOSEN);
      return;
    }
    TraceUtils.log("一键分解数据:", entries);
    this.sent = entries;
    ComposeCtrl.instance.resolve(entries);
  }

  private resolveReply(): void {
    // Taken out and cleared first, so that a later reply cannot show the same yields again.
    const { sent } = this;
    this.sent = [];
    if (ComposeModel.instance.ResolveReply === 0) showYields(sent);
    // Runs after success and failure alike: old choices are dropped and the list is read anew from
    // the bag.
    this.initShowData();
    this.changeCommBox();
  }
}
