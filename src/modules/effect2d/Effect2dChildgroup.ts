import { getDirIndexByDir8 } from "../../base/animation/directions";
import { Effect2D } from "../../base/animation/Effect2D";
import { Effect2dGroup, type EffectRow } from "./Effect2dGroup";
import { ParticlePool2D } from "./ParticlePool2D";

/** Plays a list of effects at once; the direction chooses the list. */
export class Effect2dChildgroup extends Effect2dGroup {
  private _effNeedCompleteNum = 0;

  protected onData({ childEffIds }: EffectRow): void {
    const list = childEffIds.length === 1 ? childEffIds[0] : childEffIds[getDirIndexByDir8(this._dir)];
    for (const id of list ?? []) {
      const effect = ParticlePool2D.instance.loadParticleByID(id, false, -1, true);
      if (!effect) continue;
      this._effNeedCompleteNum++;
      // A looping member tells of the end of every pass; it plays on until the group is removed.
      const isEndless = effect instanceof Effect2D && effect.loop;
      if (!isEndless) effect.once("complete", this, this.onOneEffectComplete, [effect]);
      this.addChild(effect);
    }
  }

  private onOneEffectComplete(effect: Effect2D | Effect2dGroup): void {
    effect.destroy();
    if (--this._effNeedCompleteNum === 0) this.event("complete");
  }
}
