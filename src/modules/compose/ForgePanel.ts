/*
 * Lets the player pick a page, a class and a kind, fills the pits with pieces and asks ComposeCtrl
 * to forge. Each choice leads to the next: a page fills the class tree, a class labels the kind
 * buttons, and a kind sets _selectedCfg, from which the recipe is drawn. _selNeeditems holds what
 * was placed, whether by the auto button or the picker, and is emptied when the kind changes. Red
 * point updates redraw the panel and drop pieces that have left the bag. On the tool page the
 * recipe follows from the worn tool instead of the kind.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Box } from "../../engine/ui/Box";
import { BagModel } from "../bag/BagModel";
import { BornModel, rebirthText } from "../born/BornModel";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { getItemTypeById, getPartById, getStageById, getStarById } from "../common/itemIds";
import { getBagIdById, getNameByItemId } from "../common/items";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { ComposeCfg, type ComposeRow } from "../config/ComposeCfg";
import { ItemBeastCfg } from "../config/itemTables";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { beastSlots } from "../itemTip/beastSlots";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { BtnGroup } from "../widgets/BtnGroup";
import type { TopClass } from "../widgets/ClassList";
import { ComposeCtrl } from "./ComposeCtrl";
import { ComposeItem } from "./ComposeItem";
import { ComposeModel, isWorn } from "./ComposeModel";
import { BEAST_GEAR, ELEMENT, isSpiritTool } from "./recipes";
import { ForgeViewUI } from "./ui/ForgeViewUI";

/**
 * Index 2 has no name here, as no branch singles that page out.
 */
const [EQUIPMENT_PAGE, TOOL_PAGE, ELEMENT_PAGE] = [0, 1, 3] as const;
/** The top classes of each page, and the function that opens it. */
const PAGES = [
  { first: 11, last: 20, funcId: 252 },
  { first: 5, last: 10, funcId: 252 },
  { first: 50, last: 51, funcId: 91000 },
  { first: 52, last: 54, funcId: 92000 },
] as const;
const TAB_STEP = 160;

/** The chains of spirit tools: each sub class is worn at a part of its own. */
const TOOLS = 5;
const TOOL_PARTS = [9, 10] as const;
/**
 * Sub class 1 is worn at part 9 and any other at part 10.
 */
const partOfTool = (subClass: number): number => (subClass === 1 ? TOOL_PARTS[0] : TOOL_PARTS[1]);

/** Classes whose buttons show what the player still lacks. */
const MARKED = [11, 12, 50, 51];

/**
 * An item type as getItemTypeById gives it. TOOLS is also 5, but that is a top class; the two must
 * not be mixed.
 */
const EQUIPMENT = 5;
/** What lies in the two slots beside the pits. */
const MATERIALS = [1, 8, 9];
/**
 * The names stand in the order of the part numbers, which start at 1: kindOf reads part 2 of
 * equipment at index 1.
 */
const KINDS: Readonly<Record<number, readonly string[]>> = {
  [EQUIPMENT]: ["武器", "头盔", "护甲", "护腕", "战靴", "护腿", "护腰", "护手"],
  [BEAST_GEAR]: ["角", "羽", "甲", "爪"],
  [ELEMENT]: ["木", "火", "土", "金", "水"],
};

const [LEFT, MIDDLE, RIGHT] = [284, 414, 544];
const [UPPER, LOWER] = [410, 556];
const FIVE_PITS = 5;
const FRAME = "compose/line_dz_xian.png";
const SMALL_FRAME = "compose/line_dz_xian1.png";

const ENOUGH = "#ffffff";
const SHORT = "#ff7462";
const DIALOG = 41800;
const GAINS = 212;
const SHOW_GAINS_MS = 500;
const FORGED = "resources/icon/title/font_dazaochenggong.png";
const LAST_LIGHT = 15;

type Material = readonly [itemId: number, count: number];

/** Makes a piece of gear from others. */
export class ForgePanel extends ForgeViewUI {
  private readonly pages = new BtnGroup();
  private readonly kinds = new BtnGroup();
  private readonly pitItems: ComposeItem[] = [];
  private readonly autoGlow = creatEff(null, "btnLight", LAST_LIGHT);
  private readonly useGlow = creatEff(null, "btnLight", LAST_LIGHT);
  /**
   * Stays -1 until a page has been accepted; refresh does nothing before that.
   */
  private _pageIndex = -1;
  /**
   * The page asked for, kept until openPage applies it. It is a valid index of PAGES, but its
   * function may still be closed.
   */
  private open_select_index = 0;
  /**
   * Null when the current choice has no recipe, so each handler that needs one checks it first.
   */
  private _selectedCfg: ComposeRow | null = null;
  /** What lies in the pits. */
  private _selNeeditems: readonly ItemRecord[] = [];
  /**
   * True only between a forge call that reported true and its reply, so that replies this panel
   * did not ask for are ignored.
   */
  private isForging = false;

  private get model(): ComposeModel {
    return ComposeModel.instance;
  }

  /**
   * The index in this list is the pit number: pitItems, the places in placePits and the click
   * argument all follow the same order.
   */
  private get boxes(): readonly Box[] {
    return [this.cosItemBox1, this.cosItemBox2, this.cosItemBox3, this.cosItemBox4, this.cosItemBox5];
  }

  /**
   * Button i, mark i and recipe i of the class belong together, so the order here must match the
   * one in marks.
   */
  private get kindBtns() {
    const { equipBtn1, equipBtn2, equipBtn3, equipBtn4, equipBtn5, equipBtn6, equipBtn7, equipBtn8 } = this;
    return [equipBtn1, equipBtn2, equipBtn3, equipBtn4, equipBtn5, equipBtn6, equipBtn7, equipBtn8];
  }

  private get marks() {
    const { iconJian1, iconJian2, iconJian3, iconJian4, iconJian5, iconJian6, iconJian7, iconJian8 } = this;
    return [iconJian1, iconJian2, iconJian3, iconJian4, iconJian5, iconJian6, iconJian7, iconJian8];
  }

  private get isToolPage(): boolean {
    return this._pageIndex === TOOL_PAGE;
  }

  /** The recipes of the chosen class. */
  private get rows(): readonly ComposeRow[] {
    return ComposeCfg.instance.getComposeCfgBySclass(this.tree.topClass, this.tree.subClass) ?? [];
  }

  protected override initialize(): void {
    super.initialize();
    this.createItem();
    for (const [glow, btn] of [
      [this.autoGlow, this.autoAddBtn],
      [this.useGlow, this.useBtn],
    ] as const) {
      glow.pos(-2, -9);
      // The glow lies on its button and must not take the clicks meant for it.
      glow.mouseEnabled = glow.visible = false;
      btn.addChild(glow);
    }
    this.pages.setBtns(this.pageBtn1, this.pageBtn2, this.pageBtn3, this.pageBtn4);
    this.kinds.setBtns(...this.kindBtns);
    // The tree reports back through these three callbacks, so they are set before any page gives
    // it classes.
    this.tree.chosen = () => this.classChosen();
    this.tree.refused = (top, sub) => this.outHandler(top, sub);
    this.tree.firstOf = (top) => this.firstOf(top);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "COMPOSE_RED_UPDATE", this, this.refresh);
    this.addAutoListener(dispatcher, "COMPOSE_REPLY", this, this.composeReply);
    this.addAutoListener(dispatcher, "COMMON_EQUIPSEL_SELITEM", this, this.onEvent_SelItemed);
    this.addAutoListener(this.autoAddBtn, "click", this, this.autoAddHandler);
    this.addAutoListener(this.useBtn, "click", this, this.useHandler);
    this.addAutoListener(this.kinds, "change", this, this.changeEquipTypeHandler);
    this.addAutoListener(this.pages, "change", this, this.changePageHandler);
    for (const [pit, box] of this.boxes.entries())
      this.addAutoListener(box, "click", this, this.selectCostEquipHandler, [pit]);
    this.addAutoRegisteRedPoint(this.forgeEquipRP, ["forgeEquipRP"]);
    this.addAutoRegisteRedPoint(this.redEquipComposeRP, ["redEquipComposeRP"]);
    this.addAutoRegisteRedPoint(this.redGreatBeastRP, ["forgeGreatBeastRP"]);
    this.addAutoRegisteRedPoint(this.redFivewalkRP, ["fivewalkEquipRP"]);
  }

  protected override setOpenParam(page: unknown): void {
    // Accepts a bare page or an array that starts with one: [2] and 2 both give page 2. Something
    // like 7 or undefined finds no entry in PAGES and ends at page 0.
    const index = Number(Array.isArray(page) ? page[0] : page);
    this.open_select_index = PAGES[index] ? index : EQUIPMENT_PAGE;
    // Before the panel is on the stage the index only waits for onOpened; once it is shown, the
    // page changes at once.
    if (this.displayedInStage) this.openPage();
  }

  override onOpened(): void {
    super.onOpened();
    this.openPage();
  }

  override destroy(): void {
    // The groups are not added as children here, so they are destroyed by hand.
    this.pages.destroy();
    this.kinds.destroy();
    super.destroy();
  }

  private createItem(): void {
    for (const box of this.boxes) {
      const item = ComposeItem.create();
      // A tap on a pit is for choosing a piece, so the item's own tip is switched off.
      item.needTip = false;
      this.pitItems.push(box.addChild(item));
    }
  }

  // ---- pages

  private openPage(): void {
    // Centres the open tabs: three of them in a width of 800 start at (800 - 480) / 2 = 160.
    // Closed tabs take up no room.
    let x = (this.width - TAB_STEP * this.openPages.length) / 2;
    for (const [i, box] of [this.box0, this.box1, this.box2, this.box3].entries()) {
      box.visible = this.openPages.includes(i);
      if (!box.visible) continue;
      box.x = x;
      x += TAB_STEP;
    }
    // Comes after the tabs are placed. A page that is not open gives way to the equipment page.
    this.pages.selectedIndex = this.openPages.includes(this.open_select_index)
      ? this.open_select_index
      : EQUIPMENT_PAGE;
  }

  private get openPages(): number[] {
    return [...PAGES.keys()].filter((i) => FuncOpenModel.instance.getFuncIsOpen(PAGES[i]?.funcId ?? 0));
  }

  private changePageHandler(): void {
    const page = this.pages.selectedIndex;
    // Only the index is used: sub classes 1 and 2 stand for the two tool parts, and one worn tool
    // of either chain is enough.
    if (page === TOOL_PAGE && !TOOL_PARTS.some((_, i) => hasTool(i + 1))) {
      // _pageIndex still holds the last accepted page, so the selection goes back there, or to 0
      // if there has been none.
      this.pages.selectedIndex = Math.max(EQUIPMENT_PAGE, this._pageIndex);
      WindowManager.instance.openDialog(DIALOG);
      return;
    }
    this._pageIndex = page;
    this.picker.hide();
    this.pageinfoBox_ZB.visible = !this.isToolPage;
    this.pageinfoBox_LQ.visible = this.isToolPage;
    this.placePits();
    // The old page's classes are cleared before the new ones go in. The choice comes last, when
    // the tree has something to choose from.
    this.tree.setClasses([]);
    this.initShowData();
    this.openAISelect();
  }

  private placePits(): void {
    const places = this.isToolPage
      ? [
          [MIDDLE, UPPER],
          [LEFT, LOWER],
        ]
      : [
          [LEFT, UPPER],
          [MIDDLE, UPPER],
          [RIGHT, UPPER],
          [LEFT, LOWER],
          [RIGHT, LOWER],
        ];
    for (const [i, box] of this.boxes.entries()) {
      // Boxes without a place go to 0, 0, where they are hidden by the next line.
      const [x = 0, y = 0] = places[i] ?? [];
      box.visible = i < places.length;
      box.pos(x, y);
    }
  }

  // ---- classes

  private initShowData(): void {
    this.tree.setClasses(this.classes());
  }

  private classes(): TopClass[] {
    const cfg = ComposeCfg.instance;
    const { first, last } = PAGES[this._pageIndex] ?? PAGES[0];
    const classes: TopClass[] = [];
    // The position in this list is the top class itself, and gaps are skipped.
    for (const [top, rows] of cfg.getComposeTclassLength().entries()) {
      if (!rows || top < first || top > last) continue;
      const subs = Object.keys(cfg.getComposeclasslist(top))
        .map(Number)
        .filter((sub) => sub > 0)
        .map((sub) => ({
          id: sub,
          name: cfg.getComposeclassName(top, sub),
          hasDot: !!this.model._redData[top]?.[sub],
          isGray: this.isGray(top, sub),
        }));
      // Whole-number keys come in ascending order, so the first locked sub class is the nearest
      // aim. With 2 open and 3 and 4 locked the index is 1, and 2 and 3 remain. The tool page
      // shows all of its sub classes.
      const nextAim = this.isToolPage ? -1 : subs.findIndex(({ isGray }) => isGray);
      classes.push({
        id: top,
        name: cfg.getComposeclassName(top, 0),
        hasDot: !!this.model._redData[top],
        isGray: subs.every(({ isGray }) => isGray),
        // Of what is locked the player sees only what comes next.
        subs: nextAim < 0 ? subs : subs.filter(({ isGray }, i) => !isGray || i === nextAim),
      });
    }
    return classes;
  }

  private isGray(top: number, sub: number): boolean {
    // For tools a sub class is locked by what is worn; the top class plays no part.
    if (this.isToolPage) return !hasTool(sub);
    // The first recipe speaks for the whole sub class. Without a rebirth it counts as 0, and a
    // level equal to the one required is enough.
    return (ComposeCfg.instance.getComposeCfgBySclass(top, sub)?.[0]?.rebirth ?? 0) > BornModel.instance.lv;
  }

  /** Of a class what can be made now comes first. */
  private firstOf({ subs }: TopClass): number {
    // A dot wins even over an earlier unlocked sub class. If all are locked the first is taken,
    // and 0 means that there is none.
    return (subs.find(({ hasDot }) => hasDot) ?? subs.find(({ isGray }) => !isGray) ?? subs[0])?.id ?? 0;
  }

  private outHandler(top: number, sub: number): void {
    const rows = ComposeCfg.instance.getComposeclasslist(top);
    // For sub 0 there is no single sub class to ask, so the first entry of the list gives the
    // level.
    const level = (sub > 0 ? rows[sub] : Object.values(rows)[0])?.[0]?.rebirth ?? 0;
    const text = this.isToolPage ? "暂未穿戴所需装备" : `${rebirthText(level)}开启`;
    SystemNoticeManager.instance.addNotice(text, true);
  }

  /** Begins with what can be made now. */
  private openAISelect(): void {
    const classes = this.classes();
    const first = classes.find(({ hasDot }) => hasDot) ?? classes.find(({ isGray }) => !isGray);
    // If every class is locked nothing gets chosen, but the buttons and the recipe still have to
    // be drawn for that state.
    if (first) this.tree.choose(first.id);
    else this.classChosen();
  }

  private classChosen(): void {
    this.initEquipBtns();
  }

  // ---- kinds of a class

  private initEquipBtns(): void {
    const { rows } = this;
    for (const [i, btn] of this.kindBtns.entries()) {
      const row = rows[i];
      btn.visible = !!row;
      if (row) btn.label = kindOf(row.itemId);
    }
    // Must follow the labelling: selecting a kind leads on to the drawing of its recipe.
    this.selectDefaultEquipType();
  }

  private selectDefaultEquipType(): void {
    const isMarked = MARKED.includes(this.tree.topClass);
    // Sets each mark and keeps the same answers for the choice below. Outside the marked classes
    // all are false, so the first kind is selected.
    const lacking = this.marks.map((mark, i) => (mark.visible = isMarked && this.checkHave(i)));
    // indexOf gives -1 when nothing is lacking, which becomes 0.
    this.kinds.selectedIndex = Math.max(0, lacking.indexOf(true));
  }

  /** Whether a recipe makes something that the player still lacks. */
  private checkHave(index: number): boolean {
    const target = this.rows[index]?.itemId;
    if (!target) return false;
    const type = getItemTypeById(target);
    if (type === EQUIPMENT) {
      const part = getPartById(target);
      const worn = PlayerModel.instance.getEquipByPart(part)?.[0] ?? 0;
      // Stage 7 with 2 stars ranks 72 and beats stage 6 with 9 stars at 69. An equal rank already
      // counts as having it.
      if (rankOf(worn) >= rankOf(target)) return false;
      const held = BagModel.instance.getItemsByBagId(getBagIdById(target)) ?? [];
      // In the bag only a strictly better piece of the same part settles it; the target itself is
      // counted at the end.
      if (held.some(([id]) => getPartById(id) === part && rankOf(id) > rankOf(target))) return false;
    }
    // Beast gear is compared by item id, not by rank: the target is not lacking once the lowest
    // equipped id for its part reaches it.
    if (type === BEAST_GEAR && beastSlots.lowestEquip(beastPartOf(target)) >= target) return false;
    return BagModel.instance.getItemCountById(target) === 0;
  }

  private changeEquipTypeHandler(): void {
    // What was placed was meant for the previous recipe and must be gone before the new one is
    // drawn.
    this._selNeeditems = [];
    for (const btn of this.kindBtns) {
      const isChosen = btn === this.kinds.selectedBtn;
      btn.labelColors = isChosen ? "#3b2e0e" : "#ffffff";
      btn.skin = isChosen ? "common/btn_zhandou_huang.png" : "common/btn_zhandou_lv.png";
    }
    this.picker.hide();
    this.InitForgeinfo();
    // Reads _selectedCfg, so it has to come after InitForgeinfo has set it.
    this.checkShowBtnEffect();
  }

  // ---- the recipe

  private InitForgeinfo(): void {
    // The tool page has at most one usable recipe, given by the worn tool; elsewhere the chosen
    // kind is the index of the row.
    const row = this.isToolPage ? this.toolRow() : this.rows[this.kinds.selectedIndex];
    this._selectedCfg = row ?? null;
    // Both buttons disappear only on the tool page, when the chain offers no next step.
    this.autoAddBtn.visible = this.useBtn.visible = !!row || !this.isToolPage;
    this.lineImg.visible = this.isToolPage && !!row;
    this.bgImg.visible = !this.isToolPage;
    this.wornTxt.visible = !!row;
    this.decTex.visible = !row;
    if (row) {
      this.showTarget(row.itemId, row.name);
      this.tipsTxt.text = `可放入${row.puts}`;
      const [held, needed] = this.getNeedItemNum(row);
      this.tipsNumTxt.text = `${held}/${needed}`;
      this.tipsNumTxt.color = held >= needed ? COLOR_GREEN : COLOR_RED;
      if (!this.isToolPage) this.framePits(row);
    } else if (this.isToolPage) this.showLastTool();
    else {
      this.targetItem.visible = false;
      this.tipsTxt.text = this.tipsNumTxt.text = this.composeNameTxt.text = "";
    }
    // InitEquips comes before the drawing and, on the tool page, decides which pits are visible;
    // on other pages framePits has already done so.
    this.InitEquips();
    this.DrawEquips();
    this.DrawMaterial();
  }

  private showTarget(itemId: number, name: string): void {
    this.targetItem.visible = true;
    this.targetItem.dataSource = [itemId, 1, 0, null];
    this.composeNameTxt.text = name;
  }

  /** The step of a chain that the worn tool is ready for. */
  private toolRow(): ComposeRow | undefined {
    // Undefined both when nothing of the chain is worn and when the worn tool is no recipe's main
    // material, as with the last one.
    return this.rows.find(({ materials: [main] }) => !!main && isWorn(main[0]));
  }

  /** The worn tool is the last of its chain, or there is none. */
  private showLastTool(): void {
    const { rows } = this;
    const worn = PlayerModel.instance.getEquipByPart(partOfTool(this.tree.subClass))?.[0];
    // With nothing worn, the main material of the first recipe is shown, which is where the chain
    // begins.
    const shown = worn ?? rows[0]?.materials[0]?.[0] ?? 0;
    this.targetItem.visible = shown > 0;
    if (shown > 0) this.showTarget(shown, getNameByItemId(shown));
    // The text comes from the recipe that made the worn tool, or from the first recipe if none
    // did.
    this.decTex.innerHTML = (rows.find(({ itemId }) => itemId === worn) ?? rows[0])?.puts ?? "";
  }

  /** What the player has of the main material, and what the recipe asks for. */
  private getNeedItemNum(row: ComposeRow): readonly [held: number, needed: number] {
    const needed = row.materials[0]?.[1] ?? 0;
    // Adds up the counts, not the records: stacks of 2 and 1 give 3. A recipe without materials
    // needs 0.
    return [this.model.candidatesFor(row).reduce((sum, [, count]) => sum + count, 0), needed];
  }

  private framePits(row: ComposeRow): void {
    const count = row.materials[0]?.[1] ?? 0;
    const isExchange = count === 1 && getItemTypeById(row.itemId) === ELEMENT;
    this.bgImg.skin = isExchange || count === FIVE_PITS || count === 0 ? FRAME : SMALL_FRAME;
    // The upper three pits open one by one, the lower two only for five pieces: a count of 1 shows
    // one pit, 3 shows three, 5 shows all. One pit stays even for 0.
    for (const [i, box] of this.boxes.entries()) box.visible = i < 3 ? i < Math.max(1, count) : count === FIVE_PITS;
    // The boxes are reused from recipe to recipe, so the first one is also put back when the
    // recipe is no exchange.
    this.cosItemBox1.pos(LEFT, isExchange ? LOWER : UPPER);
  }

  private InitEquips(): void {
    const row = this._selectedCfg;
    this.materialBg.visible = !this.isToolPage && this._pageIndex !== ELEMENT_PAGE && !!row && row.extras.length > 0;
    // Other pages keep the visibility that framePits gave them.
    if (!this.isToolPage) return;
    const pieces = row ? toolPieces(row).length : 0;
    for (const [i, box] of this.boxes.entries()) box.visible = i < pieces;
  }

  private DrawEquips(): void {
    const row = this._selectedCfg;
    const pieces = this.isToolPage && row ? toolPieces(row) : [];
    for (const [i, item] of this.pitItems.entries()) {
      const piece = pieces[i];
      const placed = this._selNeeditems[i];
      // A placed piece is drawn only while the bag still has something of its id.
      const isHeld = !!placed && BagModel.instance.getItemCountById(placed[0]) > 0;
      // The worn tool is not in the bag but counts as held: none in the bag and one worn shows
      // 1/1.
      if (piece) this.showCost(item, piece, BagModel.instance.getItemCountById(piece[0]) + (isWorn(piece[0]) ? 1 : 0));
      else {
        item.setNum();
        item.dataSource = !this.isToolPage && isHeld ? placed : null;
      }
    }
  }

  private DrawMaterial(): void {
    const row = this._selectedCfg;
    const all = row ? [...(this.isToolPage ? row.materials : []), ...row.extras] : [];
    // Pieces of equipment are left out here because they are drawn in the pits.
    const costs = all.filter(([id]) => MATERIALS.includes(getItemTypeById(id)));
    // The slots swap sides when a tool recipe has three costs in all, or when an element recipe
    // takes a single piece.
    const isAside = this.isToolPage
      ? all.length === 3
      : this._pageIndex === ELEMENT_PAGE && row?.materials[0]?.[1] === 1;
    const places = isAside ? [RIGHT, MIDDLE] : [MIDDLE, RIGHT];
    for (const [i, slot] of [this.materialItem1, this.materialItem2].entries()) {
      const cost = costs[i];
      slot.visible = !!cost;
      slot.x = places[i] ?? 0;
      if (cost) this.showCost(slot, cost, getPropCountById(cost[0]));
    }
  }

  private showCost(slot: ComposeItem, [itemId, needed]: Material, held: number): void {
    slot.dataSource = [itemId, needed, 0, null];
    slot.setNum(`${held}/${needed}`, held >= needed ? ENOUGH : SHORT);
  }

  // ---- filling the pits

  private autoAddHandler(): void {
    const row = this._selectedCfg;
    if (!row) return;
    // Tools take what the bag has of their extra pieces. Other recipes take the first candidates,
    // as many as the main material asks for, so the order of candidatesFor decides which are used
    // up.
    this.place(this.isToolPage ? toolExtras(row) : this.model.candidatesFor(row).slice(0, row.materials[0]?.[1]));
    // Asked after placing, so the notice appears only when nothing at all was found.
    if (this._selNeeditems.length === 0) SystemNoticeManager.instance.addNotice(`背包中缺少${wantedBy(row)}`, true);
  }

  private selectCostEquipHandler(pit: number): void {
    const row = this._selectedCfg;
    if (!row) return;
    // Used by the tool page only, where the pit number is an index into toolPieces, the same list
    // that DrawEquips draws.
    const extra = toolPieces(row)[pit]?.[0] ?? 0;
    // The tool itself is worn: there is nothing to choose.
    if (this.isToolPage && isWorn(extra)) return;
    this.picker.setOpenParamInterface({
      candidates: this.isToolPage ? BagModel.instance.getItemsById(extra) : this.model.candidatesFor(row),
      selNeeditems: this._selNeeditems,
      most: this.isToolPage ? 1 : (row.materials[0]?.[1] ?? 0),
      wanted: wantedBy(row),
    });
  }

  private onEvent_SelItemed(records: readonly ItemRecord[]): void {
    this.place(records);
  }

  private place(records: readonly ItemRecord[]): void {
    // Replaces the earlier choice instead of adding to it; the pits and the glows are then brought
    // into line.
    this._selNeeditems = records;
    this.DrawEquips();
    this.checkShowBtnEffect();
  }

  private checkShowBtnEffect(): void {
    const main = this._selectedCfg?.materials[0];
    // Counts records, not the amounts inside them: a material of 3 needs three records.
    const isFull = !!main && this._selNeeditems.length >= main[1];
    // The dots are kept per class, so this speaks for the sub class as a whole, not for the chosen
    // kind.
    const canMake = !!main && !!this.model._redData[this.tree.topClass]?.[this.tree.subClass];
    for (const [glow, isLit] of [
      [this.useGlow, isFull],
      [this.autoGlow, !isFull && canMake],
    ] as const) {
      // At most one of the two glows is lit, since the second asks for the pits not to be full.
      glow.visible = isLit;
      if (isLit) glow.play();
      else glow.stop();
    }
  }

  // ---- forging

  private useHandler(): void {
    const row = this._selectedCfg;
    if (!row) {
      SystemNoticeManager.instance.addNotice("未放入道具");
      return;
    }
    // Keeps forge's answer, which decides whether the next reply is handled here.
    this.isForging = ComposeCtrl.instance.forge(row.id, this._selNeeditems);
  }

  private composeReply(): void {
    if (!this.isForging) return;
    this.isForging = false;
    const { ComposeReply: code, ComposeId: made } = this.model;
    // Zero means success. On any other code the classes and the chosen kind stay as they are.
    if (code !== 0) {
      noticeError(code);
      return;
    }
    if (this.isToolPage || this._pageIndex === ELEMENT_PAGE) {
      SuccessEffectCtrl.instance.play(FORGED);
      // The gains open half a second after the effect has begun.
      this.timerOnce(SHOW_GAINS_MS, this, () => WindowManager.instance.open(GAINS, [[[made, 1, 0, null]]]));
    }
    this.initShowData();
    // The marks are worked out again, so the selection can move on to a kind that is still
    // lacking.
    this.selectDefaultEquipType();
  }

  /** The bag has changed: what was placed stays as long as it is there. */
  private refresh(): void {
    if (this._pageIndex < 0) return;
    const bag = BagModel.instance;
    // Records with a uid must still be in their bag under that uid. Those from toolExtras have uid
    // 0 and stay while the bag holds any of their id.
    this._selNeeditems = this._selNeeditems.filter(([id, , uid]) =>
      uid > 0 ? bag.getItemByBagIdUid(getBagIdById(id), uid) : bag.getItemCountById(id) > 0,
    );
    this.initShowData();
    // Sub class 0 means that nothing is chosen yet, and something may have become available by
    // now.
    if (this.tree.subClass === 0) this.openAISelect();
    else this.InitForgeinfo();
    this.checkShowBtnEffect();
  }
}

/** Whether the player wears something of a chain of spirit tools. */
function hasTool(subClass: number): boolean {
  const rows = ComposeCfg.instance.getComposeCfgBySclass(TOOLS, subClass) ?? [];
  // Looking at both ends of each recipe covers the whole chain: the first tool appears only as a
  // material, the last only as a result.
  return rows.some(({ itemId, materials: [main] }) => isWorn(itemId) || (!!main && isWorn(main[0])));
}

const isPiece = ([id]: Material): boolean => getItemTypeById(id) === EQUIPMENT;
/**
 * Materials come before extras, which fixes the pit of each piece.
 */
const toolPieces = ({ materials, extras }: ComposeRow): Material[] => [...materials, ...extras].filter(isPiece);

/** What the bag has of the pieces that a tool eats. The server finds them by itself. */
const toolExtras = ({ extras }: ComposeRow): ItemRecord[] =>
  extras.filter(isPiece).flatMap(([id]): ItemRecord[] => {
    // The whole amount held is recorded, even when the recipe needs less.
    const count = BagModel.instance.getItemCountById(id);
    return count > 0 ? [[id, count, 0, null]] : [];
  });

/** What could be put into the pits. */
const wantedBy = (row: ComposeRow): string =>
  isSpiritTool(row) ? getNameByItemId(row.extras.find(isPiece)?.[0] ?? 0) : row.puts;

/** A higher stage counts for more than any star. */
const rankOf = (itemId: number): number => getStageById(itemId) * 10 + getStarById(itemId);

/**
 * Items without a beast entry give 0, for which kindOf finds no name.
 */
const beastPartOf = (itemId: number): number => ItemBeastCfg.instance.getItemCfgById(itemId)?.inlayNumber ?? 0;

function kindOf(itemId: number): string {
  const type = getItemTypeById(itemId);
  // Elements carry their part in the last digit: an id ending in 3 takes the third name. Types
  // without a list end up with an empty label.
  const part = type === EQUIPMENT ? getPartById(itemId) : type === BEAST_GEAR ? beastPartOf(itemId) : itemId % 10;
  return KINDS[type]?.[part - 1] ?? "";
}
