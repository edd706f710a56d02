/*
 * Keeps a plate with the unit's number above its head. Setup creates the plate, listens to "hp"
 * and puts it on the HUD; from then on changes of the number redraw it and update moves it.
 * Teardown takes the listener off before it destroys the plate.
 */
import type { RoleAvatar } from "../../game/avatar/RoleAvatar";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { headOf } from "../../game/title/headOf";
import { HUD } from "../../game/title/TitleBlock";
import { QtmBloodHp } from "./QtmBloodHp";

const GAP = 6;

/** The number plate of a unit goes with it. */
export class QtmTitleComponent extends RoleComponent {
  private plate: QtmBloodHp | null = null;
  private height = 0;

  override setup(): void {
    const plate = new QtmBloodHp(this.property);
    plate.mouseEnabled = false;
    this.plate = plate;
    this.property.on("hp", this, this.showNumber);
    this.showNumber();
    this.center.world.publish("addToHUD", plate, HUD.text);
    this.update();
  }

  override teardown(): void {
    this.property.off("hp", this, this.showNumber);
    this.plate?.destroy();
    this.plate = null;
  }

  override update(): void {
    const avatar = this.getProp("avatar");
    if (!avatar || !this.plate) return;
    this.fitHead(avatar);
    const { x, y } = headOf(avatar);
    this.plate.pos(x - this.plate.width / 2, y - this.plate.height - GAP);
    // The plate hides with the avatar, and also once that has faded to an alpha of 0.
    this.plate.visible = avatar.visible && avatar.alpha > 0;
  }

  /** Names of the world leave room for bosses; a number stands close to whom it belongs to. */
  private fitHead(avatar: RoleAvatar): void {
    const height = avatar.bodyHeight;
    // The head is set again only when a positive body height differs from the last one; the hero
    // keeps his as it is.
    if (height === this.height || height <= 0 || this.isMaster()) return;
    this.height = height;
    avatar.headAt(height);
  }

  private showNumber(): void {
    const [value, most] = this.getProp("hp") ?? [0, 0];
    this.plate?.setValue(value, most);
  }
}
