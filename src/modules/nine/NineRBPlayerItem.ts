/*
 * Shows one climber with his head, name and life, and makes him the target on a tap.
 */
import { type Human, SHOWN } from "../../game/scene/messages";
import { PlayerModel } from "../player/PlayerModel";
import { NineRBPlayerItemUI } from "./ui/NineRBPlayerItemUI";

const [PLAYERS, FULL] = [2, 198];

/** Another climber in view; a tap goes for him. */
export class NineRBPlayerItem extends NineRBPlayerItemUI {
  protected override initialize(): void {
    super.initialize();
    this.compHead.showVip(false);
  }

  override setData(human: Human | null): void {
    super.setData(human);
    if (!human) return;
    const [, life, most, , , show, , isDead] = human;
    this.nameTxt.text = `${show[SHOWN.name]}`;
    this.compHead.setHeadIcon(Number(show[SHOWN.headIcon]), show[1]);
    this.compHead.setHeadBg(Number(show[SHOWN.headShot]));
    // The mark is for the living, whose flag is exactly 0.
    this.FIGHT_FLAG.visible = isDead === 0;
    // A life of 50 out of 200 gives 198 * 50 / 200 = 49.5; a maximum of 0 gives an empty bar
    // instead of a division by zero.
    this.PROCESS.width = most > 0 ? (FULL * life) / most : 0;
  }

  override clickHandler(): void {
    super.clickHandler();
    if (this.data) PlayerModel.instance.selectTarget(PLAYERS, this.data[5][0]);
  }
}
