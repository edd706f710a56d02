import { RoleComponent } from "../../game/entity/RoleComponent";

/** Something that counts: whoever sets it off has used it up. */
export class QtmFeatureComponent extends RoleComponent {
  override setup(): void {
    this.addAutoListener(this.owner, "trigger", this, () => this.owner.publish("deathEnd", this.owner.id));
  }
}
