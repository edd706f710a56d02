/*
 * Works out from the bag, the worn runes and the recipes what can be forged or dismantled, and
 * keeps the stage and places of the box. The panels read these fields, while RuneComposeCtrl
 * starts the checks and hands in the box data. Each check also sets its red dot.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import type { RuneRecipe } from "../config/runeComposeCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { RuneModel } from "../rune/RuneModel";
import { RUNE_BAG } from "../rune/slots";
import { BOX_PLACES, isSameRune, needsOf, recipeOf } from "./forging";
import type { RuneBox } from "./messages";

const [FORGE, BOX] = [901322, 901311];

/** What the forge can make and take apart, and the box for what it has made. */
export class RuneComposeModel {
  static get instance(): RuneComposeModel {
    return ModulesUtil.getInstance(RuneComposeModel);
  }

  heArry: readonly number[] = [];
  fenArry: readonly number[] = [];
  stage = 0;
  places: ReadonlyMap<number, number> = new Map();

  checkDazaoRp(): void {
    // With the function closed there are no recipes, so both lists empty and the dot goes out.
    const recipes = FuncOpenModel.instance.getFuncIsOpen(FORGE) ? DataCfg.rows("rune_compose") : [];
    // A stack becomes single entries, 3 of a rune giving its id three times, so that canForge()
    // can use them up one by one.
    const inBag = (BagModel.instance.getItemsByBagId(RUNE_BAG) ?? []).flatMap(([id, count]) => Array(count).fill(id));
    this.heArry = recipes.filter((row) => this.canForge(row, inBag)).map(({ id }) => id);
    this.fenArry = recipes
      .filter((row) => inBag.some((id) => isSameRune(id, row.id) && id > row.id))
      .map(({ id }) => id);
    RedPointCtrl.instance.setRPProperty("rune_dazaoRP", this.heArry.length + this.fenArry.length > 0);
  }

  private canForge(row: RuneRecipe, inBag: readonly number[]): boolean {
    const [item = 0, count = 0] = row.needItems;
    // A fresh array, since runes are taken out of it below and the bag's list serves the other
    // recipes too.
    const left = [...inBag, ...RuneModel.instance.slots.values()];
    const hasRunes = needsOf(row).every((needed) => {
      const at = left.findIndex((id) => isSameRune(id, needed));
      // Each need removes the rune it found. If a recipe needs the same rune twice and one is
      // there, the second search gives -1 and the recipe fails.
      return at >= 0 && left.splice(at, 1).length > 0;
    });
    return hasRunes && getPropCountById(item) >= count;
  }

  initBox([, stage, places]: RuneBox): void {
    this.stage = stage;
    this.places = new Map(places);
    // Raised after both fields are set, because the panel reads them while it handles the event.
    GlobalData.dispatcher.event("RUNE_BOX_UPDATE");
    this.checkBaoxiaRp();
  }

  get isFull(): boolean {
    return this.places.size >= BOX_PLACES;
  }

  canRise(): boolean {
    return this.isFull && DataCfg.getCfgById("rune_box", this.stage + 1) !== null;
  }

  checkBaoxiaRp(): void {
    const hasForged = (BagModel.instance.getItemsByBagId(RUNE_BAG) ?? []).some(([id]) => recipeOf(id));
    // Lit if the box can rise, or if a place is free and a forged rune lies in the bag. A full box
    // at the highest stage stays dark.
    const isOn = FuncOpenModel.instance.getFuncIsOpen(BOX) && (this.canRise() || (!this.isFull && hasForged));
    RedPointCtrl.instance.setRPProperty("rune_baoxiaRP", isOn);
  }
}
