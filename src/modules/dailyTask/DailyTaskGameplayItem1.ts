/*
 * Draws one row for a mode of play and takes the player there on a tap. The config row says
 * whether attempts are counted; if so, DailyTaskModel supplies them, otherwise the function's red
 * points decide on the dot. A mode that is not open yet shows its opening condition instead, and a
 * tap repeats it as a notice.
 */
import type { RowOf } from "../../../content/table";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { XianfuCtrl } from "../xianfu/XianfuCtrl";
import { DailyTaskModel } from "./DailyTaskModel";
import { DailyTaskGameplayItem1UI } from "./ui/DailyTaskGameplayItem1UI";

const OPENS_FUNCTION = 1;
/** The player's own estate, which he enters in his own way. */
const ESTATE = 2241;

/**
 * True as soon as one of the function's red points is on.
 */
function isLit(funcId: number): boolean {
  const { instance: points } = RedPointCtrl;
  return points.getPropertysByFuncID(funcId).some((name) => points.getRPProperty(name));
}

/** One mode of play, with what is left of it today. */
export class DailyTaskGameplayItem1 extends DailyTaskGameplayItem1UI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.goBtn, "click", this, this.go);
  }

  override setData(mode: RowOf<"daily_mode"> | null): void {
    super.setData(mode);
    if (!mode) return;
    // A row that leaves the field out counts as counted.
    const isCounted = mode.isCounted !== 0;
    // Both an uncounted mode and a count not known yet end in [0, 0].
    const [left, total] = (isCounted && DailyTaskModel.instance.getFunctionValue(mode.funcId, mode.param)) || [0, 0];
    const closed = this.condition(mode);
    this.iconImg.skin = `resources/icon/richang/wanfa/icon/${mode.icon}.png`;
    this.tname.text = isCounted ? `${mode.name}(${left}/${total})` : mode.name;
    this.redpoint.visible = !closed && (isCounted ? left > 0 : isLit(mode.funcId));
    // The opening tip wins over the count. A counted mode with 2 of 3 left reads "可参与", with 0
    // left "已完成"; an uncounted one never reads as finished.
    this.state.text = closed || (left > 0 || !isCounted ? "可参与" : "已完成");
    this.state.color = closed || (isCounted && left === 0) ? "#b8bfc9" : "#2be45c";
  }

  /** What the mode still waits for; "" when it is open. */
  private condition({ funcId }: RowOf<"daily_mode">): string {
    const functions = FuncOpenModel.instance;
    return functions.getFuncIsOpen(funcId) ? "" : functions.getFuncOpenTipById(funcId);
  }

  private go(): void {
    const mode = this.data;
    if (!mode) return;
    // Asked again at the tap, since the function may have opened after the row was drawn.
    const closed = this.condition(mode);
    // The order matters: the target is a function id or a scene depending on go, so it may be
    // compared with the estate's scene only after the first case is ruled out.
    if (closed) SystemNoticeManager.instance.addNotice(closed, true);
    else if (mode.go === OPENS_FUNCTION) WindowManager.instance.openByActionId(mode.target);
    else if (mode.target === ESTATE) XianfuCtrl.instance.enterScene();
    else void DungeonCtrl.instance.reqEnterScene(mode.target);
  }
}
