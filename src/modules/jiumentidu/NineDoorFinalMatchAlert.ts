/*
 * Puts the player and his opponent side by side before a robbery, each with avatar and fighting
 * power. Both come from the model's `faces`, which has to be set before the dialog opens, as it is
 * read only then. The dialog ends when a scene is entered.
 */
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import { SHOWN, type ShowRecord } from "../../game/scene/messages";
import { pownerNumToString } from "../common/numbers";
import { BaseDialog } from "../core/BaseDialog";
import { JiuMenTiduModel } from "./JiuMenTiduModel";
import { PlayerAvatarItem } from "./PlayerAvatarItem";
import { outlined } from "./ui/tiduParts";

/** The server leads into the fight before. */
const LONGEST = 6;
const fight = { ...outlined, width: 270, align: "center", fontSize: 28, color: "#ffd592" } as const;

/** The player beside whom he is about to rob. */
export class NineDoorFinalMatchAlert extends layout(BaseDialog, { width: 720, height: 1280 }, [
  { type: "Image", skin: "xiangmodahui/img_xmdh_vs.jpg", y: 300, width: 720, height: 620, mouseEnabled: true },
  { type: PlayerAvatarItem, var: "blue", x: 50, y: 740 },
  { type: PlayerAvatarItem, var: "red", x: 400, y: 740 },
  { ...fight, var: "blueFightPower", x: 50, y: 800 },
  { ...fight, var: "redFightPower", x: 400, y: 800 },
  { type: "Image", skin: "jiumentidu/img_jmtd_vs.png", x: 290, y: 540, width: 140, height: 120 },
]) {
  protected override initialize(): void {
    super.initialize();
    // A tap beside the dialog is not meant to end it. It goes with SCENE_ENTER, and the time set
    // below limits it if that event does not come.
    this.closeOnSide = false;
    this.autoCloseTime = LONGEST;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SCENE_ENTER", this, () => this.close());
  }

  override onOpened(): void {
    super.onOpened();
    // Without `faces` both sides are null, and the fighting power of each is then written from 0.
    // The order matters: the player himself is first and goes to blue, the opponent to red.
    const [own, other] = JiuMenTiduModel.instance.faces ?? [null, null];
    const fightOf = (show: ShowRecord | null): string => `战力 ${pownerNumToString(Number(show?.[SHOWN.fight] ?? 0))}`;
    this.blue.setAvatarInfo(own);
    this.red.setAvatarInfo(other);
    this.blueFightPower.text = fightOf(own);
    this.redFightPower.text = fightOf(other);
  }
}
