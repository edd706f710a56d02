/*
 * Lets the player choose an item recipe from a class tree and compose it one or more times.
 * Choosing a class fills the item list and selects an entry; the selection sets the target and the
 * limits of the number input, whose changes redraw the material slots. Whether a recipe can be
 * made is read from ComposeModel._redData, so the panel depends on that being recounted, and
 * COMPOSE_RED_UPDATE tells it when this has happened.
 */
import { GlobalData } from "../../base/GlobalData";
import { centerChainArr } from "../common/arrange";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { getStarById } from "../common/itemIds";
import { getItemQualityById } from "../common/items";
import { ComposeCfg, type ComposeRow } from "../config/ComposeCfg";
import { noticeError } from "../notice/noticeError";
import type { ItemRecord } from "../player/messages";
import type { TopClass } from "../widgets/ClassList";
import type { CustomList } from "../widgets/CustomList";
import { NumInputCtrl } from "../widgets/NumInputCtrl";
import { ComposeCtrl } from "./ComposeCtrl";
import { ComposeListItem } from "./ComposeListItem";
import { ComposeModel } from "./ComposeModel";
import { ITEM_CLASS, isAnyPiece, subClassOf, topClassOf } from "./recipes";
import { ComposeViewUI } from "./ui/ComposeViewUI";
import { WORK_X } from "./ui/classParts";

const CANNOT = 17001;
/** A sub class that never calls for attention. */
const QUIET_CLASS = 15;
const PER_LINE = 4;
const MATERIALS_WIDTH = 494;
const MATERIALS_GAP = 34;
const LAST_LIGHT = 15;
const [ENOUGH, SHORT] = ["#ffffff", "#ff7462"];

/** Makes items of other items, any number at once. */
export class ComposePanel extends ComposeViewUI {
  private readonly _btnClipUse = creatEff(null, "btnLight", LAST_LIGHT);
  private stepper!: NumInputCtrl;
  /**
   * Set when this panel sends a request, so that it ignores a COMPOSE_REPLY meant for another
   * window.
   */
  private isComposing = false;

  private get list(): CustomList<ItemRecord> {
    return this.item_list as CustomList<ItemRecord>;
  }

  private get _materials() {
    return [this.materialItem1, this.materialItem2, this.materialItem3, this.materialItem4];
  }

  /**
   * The list entries carry the recipe id in their third place, where bag records have their uid;
   * onSelectTreeItem puts it there.
   */
  private get row(): ComposeRow | null {
    return ComposeCfg.instance.getComposeCfgById(this.list.selectedData?.[2] ?? 0);
  }

  protected override initialize(): void {
    super.initialize();
    this.stepper = new NumInputCtrl(this.numInput, this.addBtn, this.reduceBtn, this.addTenBtn, this.reduceTenBtn);
    const { list } = this;
    list.itemRender = ComposeListItem;
    list.hCount = PER_LINE;
    list.spaceX = list.spaceY = 12;
    list.selectEnable = true;
    list.fadeInTween = false;
    this.targetItem.nameVisible = true;
    this._btnClipUse.pos(-2, -9);
    this._btnClipUse.mouseEnabled = this._btnClipUse.visible = false;
    this.useBtn.addChild(this._btnClipUse);
    this.tree.chosen = () => this.onSelectTreeItem();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.stepper.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "COMPOSE_RED_UPDATE", this, this.onBagUpdate);
    this.addAutoListener(dispatcher, "COMPOSE_REPLY", this, this.onComposeReply);
    this.addAutoListener(this.stepper, "change", this, this.itemMaterialsSelect);
    this.addAutoListener(this.list, "select", this, this.listItemSelectHandler);
    this.addAutoListener(this.useBtn, "click", this, this.useBtnHandler);
  }

  protected override removeListeners(): void {
    // The stepper is no child class of this panel's listeners: it was switched on in addListeners
    // and must be switched off here as well.
    this.stepper.removeListeners();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const classes = this.treeSource;
    this.tree.setClasses(classes);
    const [top] = classes;
    // Opens the first sub class with a red point; if there is none, the sub class is left
    // undefined for the tree to deal with.
    if (top) this.tree.choose(top.id, top.subs.find(({ hasDot }) => hasDot)?.id);
  }

  private get treeSource(): TopClass[] {
    const cfg = ComposeCfg.instance;
    const lit = ComposeModel.instance._redData[ITEM_CLASS] ?? {};
    const subs = Object.keys(cfg.getComposeclasslist(ITEM_CLASS))
      .map(Number)
      .filter((sub) => sub > 0)
      .map((id) => ({
        id,
        name: cfg.getComposeclassName(ITEM_CLASS, id),
        hasDot: id !== QUIET_CLASS && !!lit[id],
      }));
    if (subs.length === 0) return [];
    // The top class is lit by its sub classes, so something makeable in the quiet class alone does
    // not light it.
    return [{ id: ITEM_CLASS, name: cfg.getComposeclassName(ITEM_CLASS, 0), hasDot: subs.some((s) => s.hasDot), subs }];
  }

  private onSelectTreeItem(): void {
    const { topClass, subClass } = this.tree;
    const records = (ComposeCfg.instance.getComposeCfgBySclass(topClass, subClass) ?? [])
      .map(({ id, itemId }): ItemRecord => [itemId, 1, id, null])
      .sort(([a], [b]) => getItemQualityById(b) - getItemQualityById(a) || getStarById(b) - getStarById(a));
    this.list.datas = records;
    const makeable = ComposeModel.instance._redData[topClass]?.[subClass] ?? [];
    // Prefers the first entry that can be made now. findIndex gives -1 when there is none, which
    // becomes 0, the top of the list.
    this.list.selectedIndex = Math.max(
      0,
      records.findIndex(([, , composeId]) => makeable.includes(composeId)),
    );
  }

  private listItemSelectHandler(): void {
    // A new record is built with 0 in the third place, so the recipe id is not taken for a uid.
    this.targetItem.dataSource = this.list.selectedData ? [this.list.selectedData[0], 1, 0, null] : null;
    // The limit belongs to the newly selected recipe, so it is replaced before the number goes
    // back to 1.
    this.stepper.max = this.mostAtOnce();
    this.stepper.value = 1;
    this.checkButtonEffect();
  }

  /** As many as the first main material allows. */
  private mostAtOnce(): number {
    const { row } = this;
    const [id, needed] = row?.materials[0] ?? [0, 1];
    // A material that any of several pieces can meet is counted by fitting records, the others by
    // the amount held of that one id.
    const held = row && isAnyPiece(id) ? ComposeModel.instance.candidatesFor(row).length : getPropCountById(id);
    // With 17 held and 5 needed, 3 are allowed. With 4 held the division gives 0, which is raised
    // to 1 so that the input keeps a valid number; canCompose then bars the request.
    return Math.max(1, Math.floor(held / needed));
  }

  private itemMaterialsSelect(): void {
    const materials = this.row?.materials ?? [];
    const slots = this._materials;
    for (const [i, slot] of slots.entries()) {
      const [id, each] = materials[i] ?? [0, 0];
      // Shows the need for the whole number chosen: 3 each for 4 items makes 12, and with 10 held
      // the slot reads "10/12" in the colour for a shortage.
      const needed = each * this.stepper.value;
      slot.visible = id > 0;
      if (id === 0) continue;
      const held = getPropCountById(id);
      slot.dataSource = [id, needed, 0, null];
      slot.setNum(`${held}/${needed}`, held >= needed ? ENOUGH : SHORT);
    }
    // Only the slots in use are centred. The shift into the work area is added to the positions
    // that centring gives, so it has to come afterwards.
    centerChainArr(MATERIALS_WIDTH, slots.slice(0, materials.length), MATERIALS_GAP);
    for (const slot of slots) slot.x += WORK_X - 10;
  }

  /**
   * Tells whether the recipe can be made at least once, as of the last recount. The number in the
   * stepper plays no part, and classes with nothing makeable have no entry, hence the optional
   * steps.
   */
  private get canCompose(): boolean {
    const { row } = this;
    return !!row && !!ComposeModel.instance._redData[topClassOf(row)]?.[subClassOf(row)]?.includes(row.id);
  }

  private checkButtonEffect(): void {
    this._btnClipUse.visible = this.canCompose;
    if (this.canCompose) this._btnClipUse.play();
    else this._btnClipUse.stop();
  }

  private useBtnHandler(): void {
    const { row } = this;
    if (!row) return;
    if (!this.canCompose) {
      noticeError(CANNOT);
      return;
    }
    this.isComposing = true;
    // No pieces are named here, unlike in the equipment window, so the server chooses the
    // materials by itself.
    ComposeCtrl.instance.compose(row.id, [], this.stepper.value);
  }

  private onComposeReply(): void {
    if (!this.isComposing) return;
    this.isComposing = false;
    noticeError(ComposeModel.instance.ComposeReply);
  }

  /**
   * Runs after each recount. The tree gets its new red points, and a number that is now too high
   * is lowered: 5 becomes 3 when the materials suffice for just 3. The selected recipe stays as it
   * is.
   */
  private onBagUpdate(): void {
    this.tree.setClasses(this.treeSource);
    this.stepper.max = this.mostAtOnce();
    this.stepper.value = Math.min(this.stepper.value, this.stepper.max);
    this.checkButtonEffect();
  }
}
