/*
 * Draws one bond: its name, its attributes and, by status, either the condition, the button to
 * activate it or the mark that it is active. These three lie in the same place, so setData shows
 * just one of them. A tap only sends the request; the cell changes when the list is built anew.
 */
import type { RowOf } from "../../../content/table";
import { AttrUtil } from "../common/AttrUtil";
import { styleText } from "../itemTip/comp/TipPart";
import { SecretaryCtrl } from "./SecretaryCtrl";
import { Bond, SecretaryModel } from "./SecretaryModel";
import { SecretaryRelationItemUI } from "./ui/SecretaryRelationUI";

const [ACTIVE, OTHER] = ["ffffff", "c6cfdc"];
const GAP = "&nbsp;&nbsp;&nbsp;";

/** What some secretaries give together. */
export class SecretaryRelationItem extends SecretaryRelationItemUI {
  protected override initialize(): void {
    super.initialize();
    styleText(this.txtDesc, "#c6cfdc", 24);
    this.txtDesc.style.leading = 10;
    styleText(this.txtCondition, "#ff7462", 20);
    this.txtCondition.style.align = "center";
    // Registered once per cell, so it reads the bond at the moment of the tap instead of keeping
    // one.
    this.btnActive.on("click", this, () => {
      if (this.data) SecretaryCtrl.instance.ReqSecretaryTrammel(this.data.id);
    });
  }

  override setData(bond: RowOf<"secretary_trammels"> | null): void {
    super.setData(bond);
    if (!bond) return;
    const status = SecretaryModel.instance.getRelationStatus(bond.id);
    const colour = status === Bond.active ? ACTIVE : OTHER;
    this.txtName.text = bond.type;
    // Attributes without a positive value are dropped before counting, so that the index decides
    // the place: even ones are followed by a gap, odd ones by a line break, which makes two to a
    // line.
    this.txtDesc.innerHTML = bond.attr
      .filter(([, value]) => value > 0)
      .map((attr, i) => {
        const [name, value] = AttrUtil.getResultByAttr(attr);
        const text = `<span style='color:#${colour};font-size:20px'>${name} +${value}</span>`;
        return text + (i % 2 === 0 ? GAP : "<br/>");
      })
      .join("");
    this.txtCondition.innerHTML = status === Bond.unreached ? bond.describe : "";
    // The dot always goes with the button.
    this.btnActive.visible = this.dotImg.visible = status === Bond.ready;
    this.imgActive.visible = status === Bond.active;
  }
}
