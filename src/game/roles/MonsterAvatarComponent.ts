/*
 * Shows a monster's avatar reacting to events on its owner: flashes, pushes, death, fading, and
 * the effect that accompanies its entry. Three tweens are kept and restarted, one each for colour,
 * opacity and position, so a new movement or fade has to replace the settings of the one before.
 * The brain publishes fade and repelDead, and hurt keeps the last skill so that a deadly push
 * knows its length.
 */
import { Tween } from "../../engine/time/Tween";
import { CustomClip } from "../../modules/common/CustomClip";
import { DataCfg } from "../../modules/config/DataCfg";
import { MonsterResCfg } from "../../modules/config/MonsterResCfg";
import { Channel } from "../../net/Channel";
import { AvatarConst, ModelType } from "../avatar/AvatarConst";
import type { Place } from "../avatar/Place";
import type { Role } from "../entity/Role";
import { knockedBack } from "../scene/messages";
import { LayerComponent } from "../world/LayerComponent";
import { AvatarOwner } from "./AvatarOwner";
import { SHOW_STATUS } from "./status";

const HEAD = 350;
const FLASH_MS = 75;
const FLASH = 0.5;
const FADE_OUT_MS = 800;
const FADE_IN_MS = 1000;
const FADE_IN_DELAY = 700;
const HIT_MS = 100;
const DEATH_MS = 500;
const USUAL_PUSH = 20;
const USUAL_DEATH_PUSH = 300;
/** The appearance effects stand on this point of their frames. */
const EFFECT_FEET = { x: 400, y: 992 };

interface Vector {
  readonly x: number;
  readonly y: number;
}

const unit = ({ x, y }: Vector): Vector => {
  // Two points on the same spot give a length of 0; dividing by 1 instead leaves a zero vector and
  // not NaN.
  const length = Math.hypot(x, y) || 1;
  return { x: x / length, y: y / length };
};

/** A monster: it flashes when it is hit, is pushed, falls, fades, and some come with a show. */
export class MonsterAvatarComponent extends AvatarOwner {
  private lastHitSkill = 0;
  private showEffect: CustomClip | null = null;
  /**
   * Has to stand before flash, since fields are set in order and the tween takes this function
   * while it is built.
   */
  private readonly resetFlareValue = (): void => {
    this.avatar.colorOffset = 0;
  };
  private readonly flash = new Tween(this.avatar as { colorOffset: number })
    .to({ colorOffset: FLASH }, FLASH_MS)
    .yoyo()
    .repeat(1)
    .onComplete(this.resetFlareValue)
    .onStop(this.resetFlareValue);
  private readonly fading = new Tween(this.avatar as { alpha: number });
  private readonly move = new Tween(this.avatar as { posX: number; posY: number });

  constructor(owner: Role, layer: number, usePhy = false) {
    super(owner, layer, ModelType.monster, usePhy);
    this.avatar.headAt(HEAD);
  }

  override setup(): void {
    super.setup();
    const { owner } = this;
    this.avatar.name = `${this.getOcc()} ${owner.id}`;
    this.addAutoListener(owner, "flare", this, this.flare);
    this.addAutoListener(owner, "fade", this, this.fade);
    this.addAutoListener(owner, "repel", this, this.repel);
    this.addAutoListener(owner, "repelDead", this, this.repelDead);
    this.addAutoListener(owner, "newhurt", this, this.hurt);
    this.property.on("status", this, this.updateStatus);
    this.updateStatus(this.getProp("status") ?? 0);
    if (this.liesFlat) this.center.world.getComponent(LayerComponent)?.layer?.addMonster(this.avatar);
  }

  /** Some monsters are drawn with the ground. */
  protected get liesFlat(): boolean {
    return DataCfg.getCfgById("monster_res", this.getOcc())?.specialLayer === 1;
  }

  override teardown(): void {
    this.property.off("status", this, this.updateStatus);
    // Stopping the flash also puts the colour back, through its onStop.
    for (const tween of [this.flash, this.fading, this.move]) tween.stop();
    this.removeShowEffect();
    super.teardown();
  }

  override update(): void {
    const { posX, posY } = this.avatar;
    // The effect's y runs down while posY runs up: an avatar at 1000, -2000 puts the effect at
    // 600, 1008.
    this.showEffect?.pos(posX - EFFECT_FEET.x, -posY - EFFECT_FEET.y);
  }

  protected dress(): void {
    const row = MonsterResCfg.instance.getCfgById(this.getOcc());
    this.avatar.clothes = this.getProp("exterior")?.[0] ?? 0;
    // A scale of 0 counts as missing and gives the usual size.
    this.avatar.setScale(row?.scale || 1);
    this.avatar.setHaveDirs(row?.dirs ?? null);
    this.avatar.direction = this.getProp("direction") ?? 0;
  }

  flare(): void {
    this.flash.start();
  }

  fade(): void {
    // The tween is shared with fadeIn, whose delay of 700 ms would otherwise hold this one up as
    // well.
    this.fading.delay(0).to({ alpha: 0 }, FADE_OUT_MS).start();
  }

  fadeIn(): void {
    this.avatar.alpha = 0;
    // After the delay and the fade, the monster is fully visible 1700 ms after its entry.
    this.fading.delay(FADE_IN_DELAY).to({ alpha: 1 }, FADE_IN_MS).start();
  }

  private hurt(_source: number, skillId: number): void {
    // Kept for repelDead, which looks up the length of the push by this skill.
    this.lastHitSkill = skillId;
  }

  /** A hit pushes away from who gave it, within the angle of the blow. */
  private repel(from: Place, dir: number, mostAngle: number, distance: number): void {
    let push = unit({ x: this.avatar.posX - from.x, y: this.avatar.posY - from.y });
    // A negative angle means no limit, and the push goes straight away from the giver.
    if (mostAngle >= 0) {
      const facing = unit(AvatarConst.getDirDirValue(dir));
      // Rounding can carry the product slightly past 1, for which acos gives NaN, hence the
      // bounds.
      const angle = this.map.getDegree(Math.acos(Math.max(-1, Math.min(1, push.x * facing.x + push.y * facing.y))));
      const beside = AvatarConst.getDirVertical(dir);
      if (angle > mostAngle && beside) {
        // Tells on which side of the blow the monster stands. Facing 1, 0 with a push of 0.6, 0.8
        // is about 53 degrees off; under a limit of 45 the result is -0.8, and the second
        // direction is taken.
        const isFirst = push.x * facing.y - push.y * facing.x >= 0;
        push = unit(AvatarConst.getDirDirValue(beside[isFirst ? 0 : 1]));
      }
    }
    const way = distance || USUAL_PUSH;
    const target = { posX: this.avatar.posX + push.x * way, posY: this.avatar.posY + push.y * way };
    const cell = this.map.getPosition(target.posX, -target.posY);
    // If the end of the push can't be walked on, the monster stays put and nothing is sent.
    if (!this.map.isCanMove(cell.x, cell.y)) return;
    this.move.stop();
    // The callback is cleared because repelDead uses the same tween and leaves its fade on it.
    this.move.to(target, HIT_MS).onComplete(null).start();
    Channel.instance.publish(knockedBack, [[[this.owner.id, [cell.x, cell.y]]]]);
  }

  private repelDead(from: Vector): void {
    const { deadDis = 0 } = DataCfg.getCfgById("skill_effect", this.lastHitSkill) ?? {};
    // A skill without a row or with a deadDis of 0 gets the usual distance. Unlike repel, this
    // push doesn't ask whether the end can be walked on.
    const way = deadDis || USUAL_DEATH_PUSH;
    const { posX, posY } = this.avatar;
    const push = unit({ x: posX - from.x, y: posY - from.y });
    this.move.stop();
    this.move
      .to({ posX: posX + push.x * way, posY: posY + push.y * way }, DEATH_MS)
      .onComplete(() => this.fade())
      .start();
  }

  private updateStatus(status: number): void {
    // Any new status ends the entry effect, also when SHOW_STATUS is left.
    this.removeShowEffect();
    if (status !== SHOW_STATUS) return;
    for (const id of MonsterResCfg.instance.getCfgById(this.getOcc())?.entryEffects ?? []) {
      const path = id > 0 ? DataCfg.getCfgById("effect2d", id)?.path : undefined;
      if (path) this.addShowEffect(path);
    }
    this.fadeIn();
  }

  private addShowEffect(name: string): void {
    this.removeShowEffect();
    this.showEffect = CustomClip.createClip(name, null, true, false);
    this.center.world.publish("addToEffect", this.showEffect);
  }

  private removeShowEffect(): void {
    this.showEffect?.destroy();
    this.showEffect = null;
  }

  override visible(value: boolean): void {
    super.visible(value);
    // The effect is handed to the world, not to the avatar, so it has to be hidden on its own.
    if (this.showEffect) this.showEffect.visible = value;
  }
}
