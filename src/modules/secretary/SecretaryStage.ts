/*
 * An avatar that takes its look, scale and rotation from the exterior tables and ignores the
 * mouse. show goes from a model id to a show id and from there to the look.
 */
import { ExteriorCfg } from "../config/ExteriorCfg";
import { AvatarClip } from "../widgets/AvatarClip";

const SHOWS_ITSELF = 21;

/** A secretary as she shows herself. */
export class SecretaryStage extends AvatarClip {
  protected override initialize(): void {
    super.initialize();
    this.mouseEnabled = false;
  }

  show(modelId: number): void {
    const showId = ExteriorCfg.instance.getShowID(modelId);
    const look = showId === null ? null : ExteriorCfg.instance.getCfgById(showId);
    // When either lookup fails, whatever was shown before stays.
    if (!look) return;
    // A scale of 0 or none counts as 1.
    this.avatarScale = look.scale || 1;
    this.reset(look.id);
    this.setActionType(SHOWS_ITSELF);
    this.avatarRotationX = look.rotationX;
    this.avatarRotationY = look.rotationY;
  }
}
