/*
 * Shows a skin's step from its present star to the next and lets the player choose the fragments
 * that pay for it. Opening sets the skin, and updateView then redraws everything from PsychicModel
 * and the config tables: the cards, the rewards, the wanted qualities and the held stacks. Ticking
 * a stack moves amounts between the cells alone; nothing reaches the server until sureHandler
 * sends the chosen item ids. The reply comes back as an event that either closes the panel or
 * redraws it.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { getIconById, getItemQualityById } from "../common/items";
import { AwakeItem, type AwakeVO } from "../companion/AwakeItem";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { type PsychicSkin, PsychicSkinCfg } from "../config/PsychicSkinCfg";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { CardItem, type CardVO } from "../widgets/CardItem";
import { CustomList } from "../widgets/CustomList";
import { PsychicCtrl } from "./PsychicCtrl";
import { PsychicModel } from "./PsychicModel";
import { PsychicAwakeUI } from "./ui/PsychicAwakeUI";

const MATERIAL = 1;
const SPIRIT_ITEMS = 64;
const PIECES_BAG = 8;
/**
 * Five slots of 100 with four gaps of 14 take 556, which fits the 560 of the pieces list; a wider
 * slot or gap needs a wider list.
 */
const [IN_ROW, SLOT, GAP] = [5, 100, 14];
const WHITE = 1;

type Cell = AwakeVO<number | null>;

/** Leads a skin to a star that no item brings: the player feeds it with spirit fragments. */
export class PsychicAwakePanel extends PsychicAwakeUI {
  private readonly rewards = CustomList.create<CustomList<ItemRecord>>("h", 0, 0, 634, SLOT, BaseItem, GAP);
  private readonly targets = CustomList.create<CustomList<Cell>>("h", 0, 0, 600, 114, AwakeItem, GAP);
  private readonly pieces = CustomList.create<CustomList<Cell>>("v", 0, 0, 560, 244, AwakeItem, GAP, IN_ROW);
  private _showId = 0;

  protected override initialize(): void {
    super.initialize();
    this.compPower.setShowBtnAtt(false);
    this.rewardBox.addChild(this.rewards);
    this.targetBox.addChild(this.targets);
    this.pieceBox.addChild(this.pieces);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnCancel, "click", this, this.close);
    this.addAutoListener(this.btnSure, "click", this, this.sureHandler);
    this.addAutoListener(GlobalData.dispatcher, "PSYCHIC_INFO", this, this.updateView);
    // PsychicCtrl raises this after the model has taken the new skin record, so the handler
    // already reads the new star.
    this.addAutoListener(GlobalData.dispatcher, "PSYCHIC_ADD_SKIN_REPLY", this, this.onActiveHandler);
  }

  protected override setOpenParam(param: readonly [showId: number, ...rows: unknown[]] | null): void {
    this._showId = param?.[0] ?? 0;
    this.updateView();
  }

  /** The star after an awakening costs an item again. */
  private onActiveHandler(code: number, showId: number): void {
    // The same reply comes for skins activated or raised elsewhere.
    if (showId !== this._showId) return;
    // The row is that of the star just reached. If it lists items, the next step is no awakening
    // and the panel has no more to do; after a failure it stays open and is redrawn.
    if (code === 0 && this.row?.items.length) this.close();
    else this.updateView();
  }

  /**
   * A skin without a record counts as star 0.
   */
  private get row(): PsychicSkin | null {
    const star = PsychicModel.instance.getSkinInfoById(this._showId)?.[1] ?? 0;
    return PsychicSkinCfg.instance.getHuanhuaCfgByIdAndLev(this._showId, star);
  }

  private updateView(): void {
    const skin = PsychicModel.instance.getSkinInfoById(this._showId);
    // Without a record there is no star to start from, so the panel is left as it is.
    if (!skin) return;
    const [, star, power] = skin;
    const { row } = this;
    // The top star has no row after it. Then a single card replaces the pair, the button turns
    // gray, and rewards, targets and pieces are emptied.
    const hasNext = !!PsychicSkinCfg.instance.getHuanhuaCfgByIdAndLev(this._showId, star + 1);
    this.compPower.setValue(power);
    this.cardItem1.visible = this.cardItem2.visible = this.lightImg.visible = hasNext;
    this.cardItem3.visible = this.btnSure.gray = !hasNext;
    this.cardItem1.data = this.cardItem3.data = this.cardOf(row, star);
    // Both cards are built from the present row; only the star differs.
    this.cardItem2.data = this.cardOf(row, star + 1);
    const rewards = (hasNext && row?.rewards) || [];
    this.rewards.startXGap = this.centred(rewards.length, this.rewards.width);
    this.rewards.datas = rewards.map(([itemId, count]) => [itemId, count, 0, null]);
    // The targets have to be set first: refreshList reads their qualities to decide which stacks
    // are locked.
    this.refreshListTarget((hasNext && row?.awake) || []);
    this.refreshList(hasNext);
  }

  /**
   * Finds the left margin that centres a row of slots. Three rewards in 634 take 3 * 114 - 14 =
   * 328, which leaves 153 on each side; a row too wide for the list starts at 0.
   */
  private centred(count: number, width: number): number {
    return Math.max(0, (width - count * (SLOT + GAP) + GAP) / 2);
  }

  private cardOf(row: PsychicSkin | null, star: number): CardVO {
    const look = ExteriorCfg.instance.getCfgById(this._showId);
    const picture = `resources/icon/card/${look?.icon}.png`;
    return CardItem.GetItemVO(look?.quality ?? 0, star, picture, false, false, row, false, `${star}星`);
  }

  // ---- the fragments

  private refreshListTarget(awake: PsychicSkin["awake"]): void {
    this.targets.startXGap = this.centred(awake.length, this.targets.width);
    this.targets.datas = awake.map(([quality, count]) => {
      const picture = `partner_star/icon_juexing_suipian0${quality === WHITE ? 1 : 2}.png`;
      return AwakeItem.getVO<number | null>(picture, quality, 0, count, false, false, false);
    });
  }

  /** Everything that spirits can be fed with, the best first; what nobody asks for is locked. */
  private refreshList(hasNext: boolean): void {
    // Bag lookups may give nothing, which counts as an empty list.
    const held = hasNext ? (BagModel.instance.getItemsByType(MATERIAL, SPIRIT_ITEMS, PIECES_BAG) ?? []) : [];
    const wanted = this.targets.datas.map(({ quality }) => quality);
    this.pieces.datas = held
      .map(([itemId, count]) => ({ itemId, count, quality: getItemQualityById(itemId) }))
      .sort((a, b) => b.quality - a.quality)
      .map(({ itemId, count, quality }) => {
        // Locked stacks stay in view, but selectHandler refuses their tick.
        const isLocked = !wanted.includes(quality);
        return AwakeItem.getVO<number | null>(
          getIconById(itemId),
          quality,
          0,
          count,
          true,
          isLocked,
          true,
          this.selectHandler,
          itemId,
        );
      });
  }

  /** A ticked stack gives what is still needed of its quality; without the tick it takes that back. */
  private readonly selectHandler = (cell: AwakeItem, isTicked: boolean): void => {
    if (cell.vo?.showLock) {
      cell.setSelect(false);
      return;
    }
    const targets = this.cellsOf(this.targets).filter(({ vo }) => vo?.quality === cell.vo?.quality);
    for (const target of targets) {
      // If a target has 3 of 5 and the stack holds 4, the tick gives min(4, 2) = 2. Without the
      // tick the stack gives 0.
      const given = isTicked ? Math.min(cell.maxNum, target.maxNum - target.curNum) : 0;
      // The target is already full, so the tick is taken off again.
      if (isTicked && given <= 0) {
        cell.setSelect(false);
        continue;
      }
      // Adds only the difference to what the stack gave before, so curNum of the cell must be
      // overwritten after this line. Taking back 2 adds 0 - 2 to the target.
      target.curNum += given - cell.curNum;
      cell.curNum = given;
    }
  };

  /**
   * Items past the length of the data have no entry behind them and are left out.
   */
  private cellsOf(list: CustomList<Cell>): AwakeItem[] {
    return list.items.slice(0, list.datas.length).flatMap((item) => (item instanceof AwakeItem ? [item] : []));
  }

  /** Whole stacks go first. */
  private sureHandler(): void {
    // Gray is only a look here, so the click has to be refused as well.
    if (!PsychicModel.instance.getSkinInfoById(this._showId) || this.btnSure.gray) return;
    const itemIds: number[] = [];
    for (const { curNum, maxNum, vo } of this.cellsOf(this.pieces)) {
      if (curNum === 0) continue;
      const itemId = Number(vo?.userData);
      // Stacks A 4 of 4, B 2 of 5 and C 3 of 3 are sent as C, A, B.
      if (curNum === maxNum) itemIds.unshift(itemId);
      else itemIds.push(itemId);
    }
    PsychicCtrl.instance.c2sAddSkinPsychic(this._showId, itemIds);
  }
}
