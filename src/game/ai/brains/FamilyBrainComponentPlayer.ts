import { GlobalData } from "../../../base/GlobalData";
import { jiazuFacts } from "../../../modules/jiazu/facts";
import { CommonBrainComponent } from "../../roles/CommonBrainComponent";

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
    if (!jiazuFacts.carriesBomb(this.owner.id)) this.removeWarning();
    else if (!this.warning || this.warning.destroyed) this.readySkill(jiazuFacts.bombSkill(), Number.POSITIVE_INFINITY);
  }
}
