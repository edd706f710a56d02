import { ModulesUtil } from "../common/ModulesUtil";
import type { EffectProgress } from "../funcOpen/messages";

/** How far the player has come towards the effects of functions, as far as they were asked for. */
export class FunctionEffectModel {
  static get instance(): FunctionEffectModel {
    return ModulesUtil.getInstance(FunctionEffectModel);
  }

  private readonly effects = new Map<number, EffectProgress>();

  setData(effects: readonly EffectProgress[]): void {
    for (const effect of effects) this.effects.set(effect[0], effect);
  }

  getOpenData(effectId: number): EffectProgress | undefined {
    return this.effects.get(effectId);
  }
}
