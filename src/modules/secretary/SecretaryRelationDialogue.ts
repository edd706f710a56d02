/*
 * Lists all bonds from the config table, one SecretaryRelationItem each, sorted by status. The
 * list is built on opening and again on each SecretaryUpdate, so a bond that has just been
 * activated moves to the end.
 */
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { SecretaryModel } from "./SecretaryModel";
import { SecretaryRelationItem } from "./SecretaryRelationItem";
import { SecretaryRelationUI } from "./ui/SecretaryRelationUI";

/** Bonds that can be activated come first, active ones last. */
const ORDER = [1, 0, 2];

/** The bonds between the secretaries. */
export class SecretaryRelationDialogue extends SecretaryRelationUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = SecretaryRelationItem;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SecretaryUpdate", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const rank = (id: number): number => ORDER.indexOf(SecretaryModel.instance.getRelationStatus(id));
    // Sorted as a copy, since sort works in place and the rows belong to the table. Status 1 ranks
    // 0, status 0 ranks 1 and status 2 ranks 2; equal ranks keep the order of the table.
    this.list.array = [...DataCfg.rows("secretary_trammels")].sort((a, b) => rank(a.id) - rank(b.id));
  }
}
