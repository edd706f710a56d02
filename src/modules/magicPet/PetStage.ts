import { AvatarClip } from "../widgets/AvatarClip";

const SHOWS_ITSELF = 21;

/** An appearance of the spirit pet, or a circle, as large as the screen allows. */
export class PetStage extends AvatarClip {
  protected override initialize(): void {
    super.initialize();
    this.mouseEnabled = false;
  }

  /** `y` is where its feet stand. */
  stand(y: number, scale = 1): this {
    this.pos(360, y);
    this.avatarScale = scale;
    return this;
  }

  showLook(showId: number): void {
    this.reset(showId);
    this.setActionType(SHOWS_ITSELF);
  }
}
