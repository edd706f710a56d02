/*
 * Lets the player pick a recipe for equipment, fill five pits with pieces from the bag and have
 * them composed. Choosing a recipe empties the pits; they are then filled one by one through the
 * box beside them or all together at random. Both ways write to ComposeModel.currEquipId and send
 * ADD_EQUIP, upon which the pits are redrawn from the model. The request goes through ComposeCtrl,
 * and its outcome comes back as COMPOSE_REPLY.
 */
import { GlobalData } from "../../base/GlobalData";
import { creatEff } from "../common/creatEff";
import { getColorById, getNameById } from "../common/items";
import { ComposeCfg, type ComposeRow } from "../config/ComposeCfg";
import { ItemEquipCfg } from "../config/itemTables";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { ComposeCtrl } from "./ComposeCtrl";
import { ComposeModel } from "./ComposeModel";
import { EQUIPMENT_CLASS } from "./recipes";
import { ComposeEquipAlertUI } from "./ui/ComposeEquipAlertUI";

const NO_PIECES = 259;
const COMPOSED = 67;
/**
 * A reply with this code rebuilds the list as a success does, but opens no result window.
 */
const GONE = 17004;
const PITS = 5;
const LAST_LIGHT = 15;

/** Makes one piece of equipment of several others. */
export class ComposeEquipAlert extends ComposeEquipAlertUI {
  private readonly _composeClip = creatEff(null, "btnLight", LAST_LIGHT);
  private tclass = EQUIPMENT_CLASS;
  private sclass = 0;
  private _showIds: readonly ComposeRow[] = [];
  /**
   * True from a sent request until its reply. COMPOSE_REPLY is also sent for what other windows
   * compose, and this flag keeps those replies out.
   */
  private isComposing = false;

  private get model(): ComposeModel {
    return ComposeModel.instance;
  }

  private get _itemPitArr() {
    return [this.pit0, this.pit1, this.pit2, this.pit3, this.pit4];
  }

  private get _selectedCfg(): ComposeRow | null {
    return this._showIds[this.list.selectedIndex] ?? null;
  }

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.htmlText.style, { align: "center", fontSize: 24, wordWrap: true, leading: 6 });
    this._composeClip.pos(-7, -9);
    this._composeClip.mouseEnabled = this._composeClip.visible = false;
    this.useBtn.addChild(this._composeClip);
    for (const pit of this._itemPitArr) pit.needTip = false;
    this.list.selectHandler = () => this.selectHandler();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.allAddBtn, "click", this, this.allAddHandler);
    this.addAutoListener(this.useBtn, "click", this, this.useHandler);
    for (const [pit, slot] of this._itemPitArr.entries())
      this.addAutoListener(slot, "click", this, this.addDiolg, [pit]);
    this.addAutoListener(GlobalData.dispatcher, "ADD_EQUIP", this, this.updatePitArr);
    this.addAutoListener(GlobalData.dispatcher, "COMPOSE_REPLY", this, this.composeReply);
  }

  /** Without a class: the best one of which something can be made. */
  protected override setOpenParam(param: readonly [topClass: number, subClass: number] | null): void {
    // Integer keys are listed in ascending order, so the last one is the highest sub class. With 3
    // and 7 makeable, 7 is opened; with none, the lowest class configured.
    const makeable = Object.keys(this.model._redData[EQUIPMENT_CLASS] ?? {}).at(-1);
    const [first] = Object.keys(ComposeCfg.instance.getComposeclasslist(EQUIPMENT_CLASS));
    const [top, sub] = Array.isArray(param) ? param : [EQUIPMENT_CLASS, Number(makeable ?? first)];
    this.tclass = top;
    this.sclass = sub;
    this.updateList();
  }

  override onOpened(): void {
    super.onOpened();
    this._composeClip.play();
  }

  override onClosed(type?: string): void {
    this._composeClip.stop();
    super.onClosed(type);
  }

  private updateList(): void {
    this._showIds = ComposeCfg.instance.getComposeCfgBySclass(this.tclass, this.sclass) ?? [];
    this.list.array = this._showIds;
    this.list.selectedIndex = 0;
    // Called outright, so that the recipe is shown anew and the pits are emptied even when index 0
    // was selected already.
    this.selectHandler();
  }

  private selectHandler(): void {
    if (this._selectedCfg) this.updateEquip(this._selectedCfg);
  }

  private updateEquip(row: ComposeRow): void {
    const { itemId, puts, makes } = row;
    if (!ItemEquipCfg.instance.getItemCfgById(itemId)) throw new Error(`不存在的道具ID：${itemId}`);
    // Pieces put in for another recipe must not carry over. This has to come before getEquip
    // below, which leaves out what lies in the pits and would count too few.
    this.model.currEquipId = [];
    const [fixed, own] = [colouredBy("#4c5e8a"), colouredBy("#c96300")];
    this.htmlText.innerHTML = `${fixed("可放入")}${own(puts)}${fixed("装备，必得一件")}${own(makes)}${fixed("装备")}`;
    // Counts records, not the units within them.
    this.materiNum.text = `${this.model.getEquip(row).length}`;
    this.composeName.text = getNameById(itemId);
    this.composeName.color = getColorById(itemId);
    this.percent.text = "";
    this._compose.dataSource = [itemId, 1, 0, null];
    this.updatePitArr();
  }

  private addDiolg(pit: number): void {
    const row = this._selectedCfg;
    if (!row) return;
    const isFilled = !!this.model.currEquipId[pit];
    // A filled pit opens the box even when no other piece is left, because its piece can still be
    // taken out there.
    if (!isFilled && this.model.getEquip(row).length === 0) {
      WindowManager.instance.openDialog(NO_PIECES, row);
      return;
    }
    // Set before opening, since it decides the height of the box and whether the delete button
    // shows.
    this._stoneDia.showDelBtn = isFilled;
    this._stoneDia.setOpenParamInterface([pit, row]);
  }

  private allAddHandler(): void {
    const row = this._selectedCfg;
    if (!row) return;
    const pieces = this.model.getEquip(row);
    // The hint appears only if there is nothing to add and nothing in the pits.
    if (pieces.length === 0 && this.filled.length === 0) {
      WindowManager.instance.openDialog(NO_PIECES, row);
      return;
    }
    for (let pit = 0; pit < PITS; pit++) {
      if (this.model.currEquipId[pit] || pieces.length === 0) continue;
      // getEquip returns a fresh array, so splicing leaves the bag untouched and hands out each
      // record once. With pit 0 filled and three pieces left, pits 1 to 3 get one each and pit 4
      // stays empty.
      const [piece] = pieces.splice(Math.floor(Math.random() * pieces.length), 1);
      this.model.currEquipId[pit] = piece ?? null;
    }
    GlobalData.dispatcher.event("ADD_EQUIP");
  }

  private get filled() {
    // Drops nulls and pits never written to: with only pits 0 and 3 filled, this gives two
    // records.
    return this.model.currEquipId.flatMap((record) => (record ? [record] : []));
  }

  private updatePitArr(): void {
    for (const [pit, slot] of this._itemPitArr.entries()) slot.dataSource = this.model.currEquipId[pit] ?? null;
    // The light shows once the pits hold as many records as the main material asks for, or all
    // five if the recipe names none. It is a hint; forge itself refuses only an empty set.
    this._composeClip.visible = this.filled.length >= (this._selectedCfg?.materials[0]?.[1] ?? PITS);
  }

  private useHandler(): void {
    const row = this._selectedCfg;
    if (!row) return;
    this.isComposing = ComposeCtrl.instance.forge(row.id, this.filled);
  }

  private composeReply(): void {
    if (!this.isComposing) return;
    this.isComposing = false;
    const { ComposeReply: code, ComposeId: made } = this.model;
    noticeError(code);
    if (code === 0) WindowManager.instance.openDialog(COMPOSED, [made, ""]);
    // Rebuilding selects the first recipe and empties the pits. After other codes the pieces stay
    // where they are, so the player can try again.
    if (code === 0 || code === GONE) this.updateList();
  }
}

const colouredBy =
  (colour: string) =>
  (text: string): string =>
    `<span style="color:${colour}">${text}</span>`;
