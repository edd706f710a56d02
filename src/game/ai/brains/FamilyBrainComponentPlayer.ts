import { GlobalData } from "../../../base/GlobalData";
import { CommonBrainComponent } from "../../roles/CommonBrainComponent";
import { titleFacts } from "../../title/titleFacts";
import { neighbours } from "../neighbours";

/** Another player in the guild league's bomb game: the ground below him warns while he carries the bomb. */
export class FamilyBrainComponentPlayer extends CommonBrainComponent {
  override setup(): void {
    super.setup();
    this.addAutoListener(GlobalData.dispatcher, "JIZU_GAME_BOMB_UPDATE", this, this.updateBomb);
    this.updateBomb();
  }

  override update(): void {
    const { warning } = this;
    const avatar = this.getProp("avatar");
    if (warning && !warning.destroyed && avatar) warning.pos(avatar.x, avatar.y);
  }

  private updateBomb(): void {
    if (!titleFacts.carriesBomb(this.owner.id)) this.removeWarning();
    else if (!this.warning || this.warning.destroyed) this.readySkill(neighbours.bombSkill(), Number.POSITIVE_INFINITY);
  }
}
