/*
 * Shows one line of text for a chosen effect. change stores the choice and asks the server for the
 * function's progress; the answer comes back as FUNCTION_EFFECT, from which updateView fills in
 * text and colour. Until then the earlier text stays.
 */
import { GlobalData } from "../../base/GlobalData";
import { FunctionEffectCfg } from "../config/FunctionEffectCfg";
import type { EffectProgress } from "../funcOpen/messages";
import { FunctionEffectCtrl } from "./FunctionEffectCtrl";
import { CommonFunctionUI } from "./ui/CommonFunctionUI";

const ACTIVE = "#382b25";
const INACTIVE = "#890f09";

/** Says what an effect of a function gives, and how far the player has come towards it. */
export class CommonFunction extends CommonFunctionUI {
  private funcId = 0;
  private effectId = 0;

  protected override initialize(): void {
    super.initialize();
    const { style } = this.desTex;
    style.font = "SimHei";
    style.fontSize = 28;
    style.align = "left";
    GlobalData.dispatcher.on("FUNCTION_EFFECT", this, this.updateView);
  }

  change(funcId: number, effectId: number): void {
    const isOther = this.funcId !== funcId || this.effectId !== effectId;
    this.funcId = funcId;
    this.effectId = effectId;
    // The same choice again sends no request. The ids are stored first, because updateView checks
    // the answer against them.
    if (isOther) FunctionEffectCtrl.instance.UpdateFunctionEffectDataByFuncId(funcId);
  }

  updateView(funcId: number, list: readonly EffectProgress[]): void {
    // The event reaches every such view, so answers for other functions are passed over; effect id
    // 0 means that none is chosen.
    if (funcId !== this.funcId || !this.effectId) return;
    const row = FunctionEffectCfg.instance.getFunction(funcId, this.effectId);
    // A row with neither conditions nor awards leaves the text untouched.
    if (!row || row.conditions.length + row.awards.length === 0) return;
    const [, , count = 0, , active = 0] = this.getOpenData(list);
    const [description = "", counted = ""] = row.words;
    const isCounted = row.conditions.length > 0 && row.step !== 0;
    this.desTex.style.color = active === 1 ? ACTIVE : INACTIVE;
    // With words 攻击+100 and 收集, a count of 0 and a goal of 5, this gives 攻击+100（收集:0/5）.
    this.desTex.innerHTML = description + (isCounted ? `（${counted}:${count}/${row.goal}）` : "");
  }

  /** The progress of the effect that is shown; empty when the player has none. */
  getOpenData(list: readonly EffectProgress[]): EffectProgress | readonly [] {
    return list.find(([id]) => id === this.effectId) ?? [];
  }

  protected override onDestroy(): void {
    GlobalData.dispatcher.off("FUNCTION_EFFECT", this, this.updateView);
    super.onDestroy();
  }
}
