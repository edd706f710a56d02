/*
 * Animates a figure that is shot at: a hit makes it swell and shrink back, a warning lays a slowly
 * growing sign under it. Each effect runs its own tween on a small scale holder, and onUpdate
 * passes the value on to the picture, so one can be stopped without the other. The sign's pictures
 * are made and destroyed here.
 */
import { Image3D } from "../../base/materials/Image3D";
import { Easing, Tween } from "../../engine/time/Tween";
import type { RoleAvatar } from "../../game/avatar/RoleAvatar";

const SIGN = "resources/ui/shooting_game/img_zd_skill.png";
const [GROW_MS, HIT_MS, UNDER] = [10_000, 150, -1];

/** What shows on whom is shot at: a short pulse for each hit, and under a boss the sign that he is about to strike. */
export class ShootingGameBossEffect {
  private readonly signs: Image3D[] = [];
  private readonly sign = { scale: 1 };
  private readonly body = { scale: 1 };
  private readonly growing = new Tween(this.sign);
  private readonly pulse = new Tween(this.body);

  get scale(): number {
    return this.body.scale;
  }

  playWarningEffect(avatar: RoleAvatar): void {
    // An earlier sign goes first, so repeated warnings don't pile up pictures.
    this.setBossWarniningVisible(false);
    for (const y of [0, -2]) {
      const image = new Image3D();
      image.imgUrl = SIGN;
      image.posY = y;
      image.z = UNDER + y;
      avatar.addChild(image);
      this.signs.push(image);
    }
    // Only the first picture grows, from a tenth to full size in 10 seconds; the second is not
    // scaled.
    const [first] = this.signs;
    this.sign.scale = 0.1;
    this.growing
      .to({ scale: 1 }, GROW_MS)
      .easing(Easing.Linear.None)
      .onUpdate(() => first?.scale(this.sign.scale, this.sign.scale))
      .onComplete(() => this.setBossWarniningVisible(false))
      .start();
  }

  playHitEffect(avatar: RoleAvatar): void {
    this.pulse.stop();
    // Stopping may leave the body half swollen; starting again from 1 keeps quick hits from adding
    // up.
    this.body.scale = 1;
    // Heads for a size between 1.1 and 1.4, then yoyo with one repeat brings it back to 1, 300 ms
    // in all.
    this.pulse
      .to({ scale: 1.1 + Math.random() * 0.3 }, HIT_MS)
      .easing(Easing.Back.InOut)
      .yoyo()
      .repeat(1)
      .onUpdate(() => avatar.scale(this.body.scale, this.body.scale))
      .onComplete(() => avatar.scale(1, 1))
      .start();
  }

  /** Takes the sign away, whatever is asked. */
  setBossWarniningVisible(_value: boolean): void {
    this.growing.stop();
    // splice(0) empties the list as it hands out the pictures, so none is destroyed twice.
    for (const image of this.signs.splice(0)) image.destroy();
  }

  stopAnim(): void {
    // The sign stays, at the size it has reached.
    this.growing.stop();
  }

  dispose(): void {
    this.setBossWarniningVisible(false);
    this.pulse.stop();
  }
}
