/*
 * Sends the player from an item's tip to the page named by the item's funcId, then closes the
 * tips. The click handler reads the record last given to setData, builds the parameter that the
 * page expects, and lets targetOf replace the page where needed.
 */
import { ItemMaterialCfg } from "../../config/itemTables";
import { WindowManager } from "../../core/WindowManager";
import { FuncOpenModel } from "../../funcOpen/FuncOpenModel";
import { jiazuFacts } from "../../jiazu/facts";
import { TipCompGoUI } from "../ui/TipCompGoUI";
import { closeTips } from "./closeTips";

const SKINS = 80010;
const RUNES = 163;
const GUILD = 457;
const GUILD_LIST = 471;

/** Leads to where an item is needed. */
export class TipCompGo extends TipCompGoUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnUse, "click", this, this.go);
  }

  private go(): void {
    const id = this.data?.[0] ?? 0;
    const row = id ? ItemMaterialCfg.instance.getItemCfgById(id) : null;
    // Without a row or a page nothing opens and the tips stay.
    if (!row || row.funcId <= 0) return;
    // Pages of looks open at the one that the item wakes.
    const wanted = row.params.length > 0 ? id : null;
    // Two pages take a parameter of their own shape; the rest get the item id, or null if the row
    // has no params.
    const param = { [SKINS]: [row.params, id], [RUNES]: [id] }[row.funcId] ?? wanted;
    WindowManager.instance.openByActionId(targetOf(row.funcId), param);
    closeTips();
  }
}

/**
 * Players without a guild name are led to the guild list, but only once the guild function is
 * open.
 */
function targetOf(funcId: number): number {
  const seeksGuild = funcId === GUILD && FuncOpenModel.instance.getFuncIsOpen(GUILD) && !jiazuFacts.guildName();
  return seeksGuild ? GUILD_LIST : funcId;
}
