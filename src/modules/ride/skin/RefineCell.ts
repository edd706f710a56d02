/*
 * Shows the progress of one refine kind of a skin and reports a payable tap. The owner sets kind,
 * then calls show, which keeps the model and the skin for later taps. Both show and tapped go
 * through state, so a tap is judged by the model as it is then. The cell sends no request itself;
 * the owner listens for "refine".
 */
import { BagModel } from "../../bag/BagModel";
import { openBagItemTip } from "../../bag/BagUtil";
import { getIconById } from "../../common/items";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import type { GrowthModel } from "../GrowthModel";
import { RefineCellUI } from "../ui/RefineCellUI";

const CIRCLE = "activeCircle";

/** One of the refine kinds of a skin. Raises "refine" when it is tapped and can be paid. */
export class RefineCell extends RefineCellUI {
  kind = 0;
  private model: GrowthModel | null = null;
  private showId = 0;
  /** The level that showed last; -1 after another skin has been chosen. */
  private _lvLast = -1;

  protected override initialize(): void {
    super.initialize();
    this.btnRefine.on("click", this, this.tapped);
  }

  show(model: GrowthModel, showId: number, isNew: boolean): void {
    this.model = model;
    this.showId = showId;
    // Forgets the old skin's level, so that a different level on the new one is not celebrated as
    // a rise.
    if (isNew) this._lvLast = -1;
    const { canRefine, row, level, blessing, max } = this.state(model);
    // Without a row the count is 1, which keeps the division below from dividing by 0.
    const [itemId = 0, count = 1] = row?.items ?? [];
    this.iconRefine.skin = itemId > 0 ? getIconById(itemId) : "";
    this.iconRefineUnActive.visible = level === 0 && !model.getSkinInfoById(showId);
    this.iconRefineSelect.visible = this.redDotImg.visible = canRefine;
    this.txtRefine.text = `${Math.floor(blessing)}/${max}`;
    const affordable = Math.floor(BagModel.instance.getItemCountById(itemId) / count);
    // The gain is capped by what is left and by what can be paid: at 40 of 100, with 25 items at 2
    // each, it is min(60, 12) = +12.
    this.txtRefineAdd.text = canRefine ? `+${Math.min(max - blessing, affordable)}` : "";
    if (canRefine) this.addEffect(CIRCLE, CIRCLE, this.btnRefine).pos(-85, -83).mouseEnabled = false;
    else this.removeEffect(CIRCLE);
    if (this._lvLast !== -1 && level !== this._lvLast) this.celebrate();
    this._lvLast = level;
  }

  private state(model: GrowthModel) {
    const { showId, kind } = this;
    const [, level, blessing] = model.refineOf(showId, kind);
    const row = model._cfgRefine.getCfgByTypeAndLv(showId, kind, level);
    const star = model.getSkinInfoById(showId)?.[1] ?? 0;
    const max = model._cfgRefine.getMaxLvByLv(showId, kind, level, star, blessing);
    return { row, level, blessing, max, canRefine: model.checkRefineCondition(showId, row, kind, level, blessing) };
  }

  private tapped(): void {
    if (!this.model) return;
    const { canRefine, row } = this.state(this.model);
    // The count falls back to 0 here, so without a row no item counts as short and the tap ends in
    // the notice.
    const [itemId = 0, count = 0] = row?.items ?? [];
    if (canRefine) this.event("refine", this.kind);
    else if (BagModel.instance.getItemCountById(itemId) < count) openBagItemTip([itemId, count, 0, null]);
    else SystemNoticeManager.instance.addNotice(this.obstacle(this.model, row?.humanLevel ?? 0), true);
  }

  private obstacle(model: GrowthModel, neededStar: number): string {
    const star = model.getSkinInfoById(this.showId)?.[1] ?? 0;
    if (star === 0) return "激活后可培养";
    // With 2 stars and 3 needed the notice names 3; once the star suffices, what remains is the
    // maximum.
    return star < neededStar ? `升至${neededStar}星后可继续培养` : "已达最大值";
  }

  private celebrate(): void {
    this.addEffect("risen", "starIn", this.btnRefine, true, false, true).pos(-60, -40).mouseEnabled = false;
  }
}
