/*
 * Draws a tree of recipes by colour and, for the chosen recipe, either the forging or the
 * dismantling view. A tap on the tree runs its entry in taps, which leads through choose() to
 * start(): that empties the chosen runes and redraws with refresh(). Picking a rune only redraws,
 * so earlier picks stay. The go button sends the picks through RuneComposeCtrl, and RUNE_COMPOSE
 * starts the panel anew. A subclass must set _panelType before initialize() here runs, since the
 * recipes are read there.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ruleHelp } from "../common/alerts";
import { getColorNameByQuality } from "../common/colours";
import { getPropCountById } from "../common/costs";
import { getIconById, getNameById } from "../common/items";
import { type RuneRecipe, runeComposeCfg } from "../config/runeComposeCfg";
import { WindowManager } from "../core/WindowManager";
import type { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { RuneModel } from "../rune/RuneModel";
import { RUNE_BAG } from "../rune/slots";
import { BtnGroup } from "../widgets/BtnGroup";
import { essenceBetween, isSameRune, needsOf } from "./forging";
import { RuneComposeCtrl } from "./RuneComposeCtrl";
import { RuneComposeModel } from "./RuneComposeModel";
import { RunePickRow } from "./RunePickRow";
import { RuneTreeRow } from "./RuneTreeRow";
import { RuneComposeViewUI } from "./ui/RuneComposeViewUI";
import type { TreeRow } from "./ui/RuneTreeRowUI";

const ESSENCE = 91740001;
/**
 * NONE serves twice: as a mode not set yet, and as an index when nothing is chosen.
 */
const [FORGING, DISMANTLING, NONE] = [0, 1, -1];
const [FORGING_RULE, DISMANTLING_RULE] = [20087, 20088];
/**
 * Classes count from 1, so the first entry is only a filler.
 */
const CLASSES = ["", "地宝", "天灵"];
const WINDOWS = [2610, 2611];
/**
 * A colour row takes 41 + 5 = 46 and a recipe row 35, which are the heights RuneTreeRow gives
 * itself. Change them together, or the list and btn2 no longer fit the rows.
 */
const [COLOUR_ROW, COLOUR_GAP, RECIPE_ROW] = [41, 5, 35];
const [BELOW_HEADER, TOP, LOWEST] = [165, 156, 964];
const LISTED_AT = 214;

const notice = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);

/** Forges runes of two others and takes forged ones apart; each class of runes has its own panel. */
export class ComposePanel extends RuneComposeViewUI {
  /**
   * Counts from 1. It indexes CLASSES and is compared with mClass; less 1 it is the index in the
   * button group and in WINDOWS.
   */
  protected _panelType = 1;
  private readonly classes = new BtnGroup();
  private _data: ReadonlyMap<number, readonly RuneRecipe[]> = new Map();
  private _type = NONE;
  private _mIndex = NONE;
  private _sIndex = NONE;
  /**
   * One entry for each rune a recipe needs, in the order of needsOf(). forge() takes the length as
   * the number required.
   */
  private _comItem: (ItemRecord | null)[] = [null, null];
  private _useItem: (ItemRecord | null)[] = [null];
  /**
   * Says only whether the material suffices, as last drawn by showForging(); forge() counts the
   * runes itself.
   */
  private _canBool = false;
  /** What a tap on each row of the tree does. */
  private taps: (() => void)[] = [];
  /**
   * Set while the picker is open and null otherwise.
   */
  private picked: ((record: ItemRecord) => void) | null = null;

  protected override initialize(): void {
    super.initialize();
    this._data = runeComposeCfg.instance.getType(this._panelType);
    const name = CLASSES[this._panelType] ?? "";
    this.tex1.text = `${name}打造`;
    this.tex2.text = `${name}拆解`;
    this.classes.setBtns(this.diBtn, this.tianBtn);
    this.list1.itemRender = RuneTreeRow;
    this.addList.itemRender = RunePickRow;
    for (const list of [this.list1, this.addList]) {
      list.fadeInTween = false;
      list.selectEnable = true;
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.classes, "change", this, this.classChosen);
    this.addAutoListener(this.btn1, "click", this, () => this.turnTo(FORGING));
    this.addAutoListener(this.btn2, "click", this, () => this.turnTo(DISMANTLING));
    this.addAutoListener(this.list1, "select", this, () => this.taps[this.list1.selectedIndex]?.());
    this.addAutoListener(this.addList, "select", this, this.pick);
    this.addAutoListener(this.closeAdd, "click", this, this.closePicker);
    this.addAutoListener(this.desBtn, "click", this, () =>
      ruleHelp(this._type === DISMANTLING ? DISMANTLING_RULE : FORGING_RULE),
    );
    this.addAutoListener(this.goBtn, "click", this, this.go);
    for (const [i, add] of [this.add1, this.add2].entries()) {
      // The array is read at the tap and not here, because start() puts a new one in its place
      // each time.
      this.addAutoListener(add, "click", this, () => this.openPicker(needsOf, i, this._comItem));
    }
    this.addAutoListener(this.add3, "click", this, () => this.openPicker(({ id }) => [id], 0, this._useItem));
    this.addAutoListener(GlobalData.dispatcher, "RUNE_COMPOSE", this, () => this.start());
  }

  override onOpened(): void {
    super.onOpened();
    this.classes.selectedIndex = this._panelType - 1;
    // The player sees at once what can be made: first of all what he has the runes for.
    const { heArry } = RuneComposeModel.instance;
    const colours = [...this._data].sort(([a], [b]) => a - b);
    // Takes the lowest colour with something to forge, else the lowest of all. With an empty table
    // the colour stays undefined and the panel shows its empty text.
    const [colour] = colours.find(([, recipes]) => recipes.some(({ id }) => heArry.includes(id))) ?? colours[0] ?? [];
    // A choice made earlier survives reopening; only the drawing is brought up to date.
    if (this._mIndex === NONE && colour !== undefined) this.choose(colour, 0);
    else this.refresh();
  }

  protected override onDestroy(): void {
    this.classes.destroy();
    super.onDestroy();
  }

  private classChosen(): void {
    const { selectedIndex } = this.classes;
    // onOpened() sets the group to this panel's own class, and the comparison keeps that from
    // opening a window. Index 1 on the panel of class 1 opens 2611.
    if (selectedIndex !== this._panelType - 1) WindowManager.instance.open(WINDOWS[selectedIndex] ?? 0);
  }

  private get recipe(): RuneRecipe | null {
    return this._data.get(this._mIndex)?.[this._sIndex] ?? null;
  }

  // ---- choosing

  private turnTo(type: number): void {
    this._type = type;
    // Both modes share the tree, so the choice is dropped: all colours fold and neither view shows
    // until a recipe is tapped.
    this._mIndex = this._sIndex = NONE;
    this.start();
  }

  private choose(colour: number, recipe: number): void {
    this._mIndex = colour;
    this._sIndex = recipe;
    this.start();
  }

  /** Begins anew with what is chosen on the left. */
  private start(): void {
    // New arrays come before the redraw, which reads them; closing the picker also drops the
    // function that still holds the old ones.
    this._comItem = [null, null];
    this._useItem = [null];
    this.closePicker();
    this.refresh();
  }

  private closePicker(): void {
    this.addBox.visible = false;
    this.picked = null;
  }

  private openPicker(needs: (recipe: RuneRecipe) => number[], place: number, chosen: (ItemRecord | null)[]): void {
    // The same index finds the needed rune here and its place in the chosen array. Without a
    // recipe, or if it needs no rune at that index, the picker stays shut.
    const wanted = this.recipe ? needs(this.recipe)[place] : undefined;
    if (wanted === undefined) return;
    const offers = this.offers(wanted);
    this.picked = (record) => {
      chosen[place] = record;
    };
    this.addBox.visible = true;
    this.noneTxt.visible = offers.length === 0;
    this.addList.datas = offers;
  }

  /** Any level of the rune serves. One that is worn can't be taken apart: it has no number to name it by. */
  private offers(wanted: number): ItemRecord[] {
    // Both places may call for the same rune, so one that is already chosen isn't offered again.
    // When dismantling, these entries are null and nothing is left out.
    const chosen = this._comItem.filter((record) => record !== null);
    const inBag = (BagModel.instance.getItemsByBagId(RUNE_BAG) ?? []).filter(
      ([id, , uid]) => isSameRune(id, wanted) && !chosen.some((record) => record[2] === uid),
    );
    // Worn runes get the number 0, so a chosen one is recognised by its id instead. forge() relies
    // on that 0 to tell them from runes in the bag.
    const worn = [...(this._type === DISMANTLING ? [] : RuneModel.instance.slots.values())]
      .filter((id) => isSameRune(id, wanted) && !chosen.some((record) => record[2] === 0 && record[0] === id))
      .map((id): ItemRecord => [id, 1, 0, null]);
    // The last four digits are the level, so an id ending in 0012 comes before one ending in 0003.
    return [...inBag, ...worn].sort(([a], [b]) => (b % 10_000) - (a % 10_000));
  }

  private pick(): void {
    const record = this.addList.selectedData as ItemRecord | null;
    // Must run before closePicker(), which clears picked. Without a selection the picker just
    // closes.
    if (record) this.picked?.(record);
    this.closePicker();
    this.refresh();
  }

  // ---- drawing

  private refresh(): void {
    if (this._type === NONE) this._type = FORGING;
    const isForging = this._type === FORGING;
    this.drawTree(isForging);
    this.jian1.rotation = isForging ? 90 : -90;
    this.jian2.rotation = isForging ? -90 : 90;
    this.heBox.visible = isForging && this.recipe !== null;
    this.fenBox.visible = !isForging && this.recipe !== null;
    this.emptyTxt.visible = this.recipe === null;
    this.goBtn.label = isForging ? "合成" : "拆解";
    this.bgImg.skin = isForging ? "common/bg_bg_hecheng.png" : "fuwen/bg_fuwen_fenjie.png";
    if (this.recipe && isForging) this.showForging(this.recipe);
    else if (this.recipe) this.showDismantling(this.recipe);
    this.drawDots();
  }

  private drawTree(isForging: boolean): void {
    const lit = new Set(isForging ? RuneComposeModel.instance.heArry : RuneComposeModel.instance.fenArry);
    const rows: TreeRow[] = [];
    this.taps = [];
    const colours = [...this._data].sort(([a], [b]) => a - b);
    for (const [colour, recipes] of colours) {
      const isOpen = colour === this._mIndex;
      const name = `${getColorNameByQuality(colour)}色${CLASSES[this._panelType]}`;
      // A folded colour is lit too if any of its recipes is, so the player can find it.
      rows.push({ name, isColour: true, isChosen: isOpen, isLit: recipes.some(({ id }) => lit.has(id)) });
      // Each row pushed gets its tap in the same step, because the list's selected index is looked
      // up in taps. A row without one would shift all those after it.
      this.taps.push(() => this.choose(colour, 0));
      for (const [i, { id }] of isOpen ? recipes.entries() : []) {
        rows.push({ name: getNameById(id), isColour: false, isChosen: i === this._sIndex, isLit: lit.has(id) });
        this.taps.push(() => this.choose(colour, i));
      }
    }
    const recipes = rows.length - colours.length;
    // With three colours, one of them open with four recipes, this is 3 * 46 + 4 * 35 = 278. When
    // forging, btn2 then stands at 278 + 165 = 443. The list is never taller than 964 - 165 = 799.
    const length = colours.length * (COLOUR_ROW + COLOUR_GAP) + recipes * RECIPE_ROW;
    this.btn2.y = isForging ? Math.min(LOWEST, length + BELOW_HEADER) : TOP;
    this.list1.y = isForging ? TOP : LISTED_AT;
    this.list1.height = Math.min(length, LOWEST - BELOW_HEADER);
    this.list1.datas = rows;
  }

  private drawDots(): void {
    const { heArry, fenArry } = RuneComposeModel.instance;
    const has = (ids: readonly number[], mClass: number): boolean =>
      ids.some((id) => runeComposeCfg.instance.getCfg(id)?.mClass === mClass);
    // The first two dots cover forging and dismantling for one class each, whichever panel is
    // open; the other two split this panel's class by mode.
    this.rp1.visible = has([...heArry, ...fenArry], 1);
    this.rp2.visible = has([...heArry, ...fenArry], 2);
    this.rp3.visible = has(heArry, this._panelType);
    this.rp4.visible = has(fenArry, this._panelType);
  }

  private showForging(recipe: RuneRecipe): void {
    const needs = needsOf(recipe);
    show(this.item1, recipe.id);
    this.attr1.show(recipe.id, true);
    for (const [i, [item, add, attrs]] of (
      [
        [this.item2, this.add1, this.attr2],
        [this.item3, this.add2, this.attr3],
      ] as const
    ).entries()) {
      const chosen = this._comItem[i] ?? null;
      // The item shows the rune the recipe asks for, grey until one is chosen. What was really
      // chosen, perhaps of a higher level, is named in the box beside it.
      show(item, needs[i] ?? 0);
      add.visible = chosen === null;
      item.mouseEnabled = chosen !== null;
      item.gray = chosen === null;
      attrs.show(chosen?.[0] ?? 0);
    }
    const [material = 0, needed = 0] = recipe.needItems;
    const held = getPropCountById(material);
    // Holding 3 where 5 are needed shows 3/5 in red and makes forge() refuse.
    this._canBool = held >= needed;
    this.itemImg.skin = getIconById(material, true);
    this.itemNum.text = `${held}/${needed}`;
    this.itemNum.color = this._canBool ? "#2be45e" : "#ef432c";
  }

  private showDismantling(recipe: RuneRecipe): void {
    const chosen = this._useItem[0] ?? null;
    const [first = 0, second = 0] = needsOf(recipe);
    const [material = 0, count = 0] = recipe.needItems;
    show(this.item4, recipe.id);
    this.add3.visible = chosen === null;
    this.item4.mouseEnabled = chosen !== null;
    this.item4.gray = chosen === null;
    this.attr4.show(chosen?.[0] ?? 0, true);
    show(this.item5, first);
    show(this.item6, second);
    this.attr5.show(first);
    this.attr6.show(second);
    show(this.item7, material, count);
    // Adds up the costs from the recipe's own id up to, but not including, the chosen one: from
    // level 1 to 4 those of levels 1, 2 and 3. A rune never raised yields 0.
    show(this.item8, ESSENCE, chosen ? essenceBetween(recipe.id, chosen[0]) : 0);
    this.item8.numVisible = true;
  }

  // ---- acting

  private go(): void {
    const { recipe } = this;
    if (!recipe) notice("未选择灵宝");
    else if (this._type === FORGING) this.forge(recipe);
    else {
      const [chosen] = this._useItem;
      // The number can't be 0 here, since offers() leaves worn runes out when dismantling.
      if (chosen) RuneComposeCtrl.instance.DismantleRune([[chosen[2]]]);
      else notice("拆解道具不足");
    }
  }

  private forge({ id }: RuneRecipe): void {
    const chosen = this._comItem.filter((record) => record !== null);
    if (!this._canBool || chosen.length < this._comItem.length) {
      notice("合成道具不足");
      return;
    }
    // Runes in the bag go by number and worn ones by id. One of each, say number 77 and a worn
    // rune R, is sent as [id, [77], [R]].
    const uids = chosen.map(([, , uid]) => uid).filter((uid) => uid !== 0);
    const worn = chosen.filter(([, , uid]) => uid === 0).map(([rune]) => rune);
    RuneComposeCtrl.instance.ComposeRune([id, uids, worn]);
  }
}

function show(item: BaseItem, id: number, count = 1): void {
  item.nameVisible = false;
  // An id of 0 stands for no item and empties the slot.
  item.dataSource = id > 0 ? [id, count, 0, null] : null;
}
