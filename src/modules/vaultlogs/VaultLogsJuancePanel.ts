/*
 * Holds the two pages of notes, adventures and anecdotes, with a button to the shop and the red
 * points of all three. On opening it picks the page, then tells the model that the notes have been
 * read.
 */
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { VaultLogsJuanceViewUI } from "./ui/VaultLogsJuanceViewUI";
import { VaultLogsModel } from "./VaultLogsModel";

const SHOP = 149;
const ANECDOTES = 1;

/** The player's notes: adventures, and what is told of the tomb. */
export class VaultLogsJuancePanel extends VaultLogsJuanceViewUI {
  private param: { readonly from?: string } | null = null;

  protected override initialize(): void {
    super.initialize();
    // The order counts: ANECDOTES is the index of the second panel.
    this.cbox_1.registPanels([this.view_qiwen, this.view_yishi]);
  }

  protected override setOpenParam(value: { readonly from?: string } | null): void {
    this.param = value;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnShop, "click", this, () => WindowManager.instance.openByActionId(SHOP));
    this.addAutoRegisteRedPoint(this.redpot_qiwen, ["adventureRP"]);
    this.addAutoRegisteRedPoint(this.redpot_yishi, ["vaultlogsYsRP"]);
    this.addAutoRegisteRedPoint(this.dotShop, ["adventureShopRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    const model = VaultLogsModel.instance;
    // A parameter outweighs the flag: if it comes from elsewhere than "mapalert", the anecdotes
    // aren't picked even when yishiWay is set.
    const showsAnecdotes = this.param ? this.param.from === "mapalert" : model.yishiWay;
    if (showsAnecdotes) this.timerOnce(0, this, this.showAnecdotes);
    // Cleared on each opening, so one trip brings the player back to the anecdotes just once.
    model.yishiWay = false;
    model.notesRead();
    this.btnShop.visible = FuncOpenModel.instance.getFuncIsOpen(SHOP);
  }

  private showAnecdotes(): void {
    this.cbox_1.selectedInd = ANECDOTES;
  }
}
