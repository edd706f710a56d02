/*
 * Shows the bag items that can be dissolved, lets the player choose among them and sends the
 * choice to the server. Choosing a class in the tree leads to showItems, which rebuilds the list
 * with an empty choice and ends in listItemSelectHandler, where counter, button label and reward
 * preview are brought up to date. The OK button passes the choice to sendResolve, which keeps it
 * in `sent` until RESOLVE_REPLY arrives, since the yields are worked out from it.
 * COMPOSE_RED_UPDATE rebuilds tree and list in between and restores the choice by uid.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { alert } from "../common/alerts";
import { getStageById, getStarById } from "../common/itemIds";
import { getBagIdById, getItemQualityById } from "../common/items";
import { ComposeCfg, type ResolveRow } from "../config/ComposeCfg";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import type { ItemRecord } from "../player/messages";
import { RenameCtrl } from "../rename/RenameCtrl";
import { RenameModel } from "../rename/RenameModel";
import type { TopClass } from "../widgets/ClassList";
import { ComposeCtrl, type ResolveEntry } from "./ComposeCtrl";
import { ComposeModel } from "./ComposeModel";
import { ResolveListItem } from "./ResolveListItem";
import { BEAST_CLASS, EQUIPMENT_CLASS, ResolveModel } from "./ResolveModel";
import { rewardsOf, showYields } from "./resolving";
import { ResolveViewUI } from "./ui/ResolveViewUI";

const BATCH = 901006;
/**
 * Bag whose items are dissolved only after the player has confirmed.
 */
const RUNES = 5;
const NOTHING_CHOSEN = 17007;
/**
 * Id of the saved setting behind the beast check box; the value 1 means ticked.
 */
const AUTO_RESOLVE = 28;
const [FIRST_STAGE, LAST_STAGE] = [4, 16];
const PER_LINE = 4;

/** Dissolves what the player no longer needs. */
export class ResolvePanel extends ResolveViewUI {
  private topClass = 0;
  private sent: readonly ResolveEntry[] = [];

  protected override initialize(): void {
    super.initialize();
    const list = this.item_list;
    list.itemRender = ResolveListItem;
    list.hCount = PER_LINE;
    list.spaceX = list.spaceY = 12;
    list.selectEnable = true;
    list.fadeInTween = false;
    // 16 - 4 + 1 = 13 labels. With "全部" in front, index 0 sets no limit and index 1 is stage 4;
    // filterDataByClass counts on this order.
    const stages = Array.from({ length: LAST_STAGE - FIRST_STAGE + 1 }, (_, i) => `${FIRST_STAGE + i}阶以下`);
    this.stageList.labels = ["全部", ...stages];
    this.tree.chosen = () => this.showItems();
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.autoBtn, "click", this, this.autoBtnHandler);
    // The arrow keeps the arguments of the click out of emptyNotice.
    this.addAutoListener(this.okBtn, "click", this, () => this.okBtnHandler());
    this.addAutoListener(this.batchTxt, "click", this, () => WindowManager.instance.openDialog(BATCH));
    this.addAutoListener(this.beastCheckBtn, "change", this, this.beastCheckBtnHandler);
    this.addAutoListener(this.stageList, "change", this, this.showItems);
    this.addAutoListener(this.item_list, "select", this, this.listItemSelectHandler);
    this.addAutoListener(dispatcher, "COMPOSE_RED_UPDATE", this, this.onBagUpdate);
    this.addAutoListener(dispatcher, "RESOLVE_REPLY", this, this.onResolveReply);
    this.addAutoListener(dispatcher, "SETTING_RES", this, this.updateAutoResoveSetting);
  }

  /**
   * Takes a class id or an array that starts with one; what isn't a number becomes 0. A panel
   * already on stage switches at once, otherwise onOpened does it later.
   */
  protected override setOpenParam(param: unknown): void {
    this.topClass = Number(Array.isArray(param) ? param[0] : param) || 0;
    if (this.displayedInStage) this.openClass();
  }

  override onOpened(): void {
    super.onOpened();
    this.updateAutoResoveSetting();
    this.openClass();
  }

  /**
   * The tree needs its classes before one can be chosen. The class asked for wins, then the first
   * with a red dot, then the first of all; without any classes nothing is chosen.
   */
  private openClass(): void {
    const classes = this.treeSource;
    this.tree.setClasses(classes);
    const wanted = classes.find(({ id }) => id === this.topClass);
    const top = wanted ?? classes.find(({ hasDot }) => hasDot) ?? classes[0];
    if (top) this.tree.choose(top.id, top.subs.find(({ hasDot }) => hasDot)?.id);
  }

  /**
   * The config is nested by top class, then subclass, then rows. Names come from the first row,
   * whose class is a pair such as ["2", "装备"]. A top class gets its dot as soon as redData has an
   * entry for it, a subclass only if its own value is truthy.
   */
  private get treeSource(): TopClass[] {
    const { redData } = ResolveModel.instance;
    return Object.entries(ComposeCfg.instance.tsClassResolveCfgs).map(([top, subs]) => ({
      id: Number(top),
      name: Object.values(subs)[0]?.[0]?.topClass[1] ?? "",
      hasDot: !!redData[Number(top)],
      subs: Object.entries(subs).map(([sub, rows]) => ({
        id: Number(sub),
        name: rows[0]?.subClass[1] ?? "",
        hasDot: !!redData[Number(top)]?.[Number(sub)],
      })),
    }));
  }

  private showItems(): void {
    const { topClass, subClass } = this.tree;
    // Rows are compared by identity below, so both config lookups have to hand out the same row
    // objects.
    const rows = new Set(ComposeCfg.instance.getResolveCfgBySclass(topClass, subClass));
    // Many rows share a bag. Without the set, a bag would be read once for each row and its
    // records listed repeatedly.
    const bags = new Set([...rows].map(({ id }) => getBagIdById(id)));
    // Highest quality first, then most stars. flatMap and filter build new arrays, so sorting
    // leaves the bag's own order alone.
    const records = [...bags]
      .flatMap((bagId) => BagModel.instance.getItemsByBagId(bagId) ?? [])
      .filter(([id]) => {
        const row = ComposeCfg.instance.getResolveCfgById(id);
        return !!row && rows.has(row) && this.filterDataByClass(row, topClass);
      })
      .sort(([a], [b]) => getItemQualityById(b) - getItemQualityById(a) || getStarById(b) - getStarById(a));
    // The choice is lost here, which is why onBagUpdate collects the uids before it calls this
    // method.
    this.item_list.clearSelectedDatas();
    this.item_list.datas = records;
    this.emptyBox.visible = records.length === 0;
    this.equipCondition.visible = topClass === EQUIPMENT_CLASS;
    this.beastCondition.visible = topClass === BEAST_CLASS;
    this.listItemSelectHandler();
  }

  /**
   * Only equipment is filtered. Index 1 gives 4 + 1 - 1 = 4 as the highest stage and index 13
   * gives 16; index 0, or none chosen, gives no limit.
   */
  private filterDataByClass(row: ResolveRow, topClass: number): boolean {
    if (topClass !== EQUIPMENT_CLASS) return true;
    const chosen = this.stageList.selectedIndex;
    const highest = chosen > 0 ? FIRST_STAGE + chosen - 1 : Number.POSITIVE_INFINITY;
    return ResolveModel.instance.isOffered(row) && getStageById(row.id) <= highest;
  }

  private listItemSelectHandler(): void {
    const chosen = this.item_list.selectedDatas;
    // Adds up the counts in the records, so a stack of 5 counts as 5 and not as one.
    const count = chosen.reduce((sum, record) => sum + record[1], 0);
    const total = this.item_list.getAllItemNum();
    this.chooseTxt.text = `已选：${count}/${total}`;
    // The check of the total keeps the label at "一键选择" for an empty list, whatever checkAllSelect
    // says of it.
    this.autoBtn.label = total > 0 && this.item_list.checkAllSelect() ? "一键取消" : "一键选择";
    this.showRewards(chosen);
  }

  private showRewards(records: readonly ItemRecord[]): void {
    // rewardsOf keeps the order of first occurrence, which follows the choice; sorting by item id
    // keeps the preview steady.
    this.rewards.show(rewardsOf(records).sort(([a], [b]) => a - b));
  }

  /** Where there is plain equipment, the rare one is left for a tap of its own. */
  private autoBtnHandler(): void {
    const list = this.item_list;
    const isEquipment = this.tree.topClass === EQUIPMENT_CLASS;
    if (list.checkAllSelect()) list.clearSelectedDatas();
    else if (!isEquipment) list.allSelectedDatas();
    else {
      // An unchanged number means that the tap found no more plain pieces to add. With two plain
      // and one rare piece, the first tap goes from 0 to 2 and the second stays at 2, so it
      // clears. With rare pieces only it stays at 0, so all are chosen.
      const before = list.selectedDatas.length;
      list.qualitySelectedDatas();
      const isDone = list.selectedDatas.length === before;
      if (isDone && before > 0) list.clearSelectedDatas();
      else if (isDone) list.allSelectedDatas();
    }
    this.listItemSelectHandler();
  }

  /**
   * An empty choice sends nothing; emptyNotice decides whether the player is told.
   */
  private okBtnHandler(emptyNotice = true): void {
    const chosen = this.item_list.selectedDatas;
    const [first] = chosen;
    if (!first) {
      if (emptyNotice) noticeError(NOTHING_CHOSEN);
      return;
    }
    const resolve = (): void => this.sendResolve(chosen);
    // The first record's bag decides for the whole choice.
    if (getBagIdById(first[0]) === RUNES) alert("提示", "是否确定分解选中装备？", [resolve, "确定"], [null, "取消"]);
    else resolve();
  }

  private sendResolve(records: readonly ItemRecord[]): void {
    // A record is [id, count, uid], an entry [id, uids, count], so the last two change places. The
    // entries are stored before the request goes out, so that the reply finds them.
    this.sent = records.map(([id, count, uid]) => [id, [uid], count] as const);
    ComposeCtrl.instance.resolve(this.sent);
  }

  private onResolveReply(): void {
    // Emptied whatever the reply says, so no later reply shows these yields again. If the request
    // came from elsewhere, `sent` is empty and showYields does nothing.
    const { sent } = this;
    this.sent = [];
    if (ComposeModel.instance.ResolveReply === 0) showYields(sent);
  }

  /** What was chosen stays chosen as long as it is there. */
  private onBagUpdate(): void {
    // Has to come before showItems, which clears the choice.
    const uids = new Set(this.item_list.selectedDatas.map(([, , uid]) => uid));
    this.tree.setClasses(this.treeSource);
    this.showItems();
    for (const row of this.item_list.items) {
      // Index 2 of a record is its uid. Cells without a parent or without data are passed over.
      if (row.parent && row.data && uids.has(row.data[2])) row.selected = true;
    }
    // showItems has counted an empty choice, so counter, label and rewards are worked out again.
    this.listItemSelectHandler();
  }

  private beastCheckBtnHandler(): void {
    const value = this.beastCheckBtn.selected ? 1 : 0;
    // Nothing is sent when the box already agrees with the saved setting, for instance after
    // updateAutoResoveSetting has set it.
    if (RenameModel.instance.getSettingInfoByID(AUTO_RESOLVE) === value) return;
    RenameCtrl.instance.getSettingSetReq(AUTO_RESOLVE, value);
  }

  private updateAutoResoveSetting(): void {
    this.beastCheckBtn.selected = RenameModel.instance.getSettingInfoByID(AUTO_RESOLVE) === 1;
  }
}
