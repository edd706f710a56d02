/*
 * Sets up the inherited level window for pets and lets the pet speak. Two methods call each other
 * by timer: `showTalk` shows the line for 5 seconds, `resetTalk` hides it for 10, so it returns
 * every 15 seconds until the window closes.
 */
import { CompanionUpLevel, type LevelPage } from "../companion/CompanionUpLevel";
import { DataCfg } from "../config/DataCfg";
import { PetCtrl } from "./PetCtrl";

const TALKS_MS = 5000;
const EVERY_MS = 10_000;

export class PetUpLevel extends CompanionUpLevel {
  protected readonly page: LevelPage = {
    ground: "pet/bg_pet.jpg",
    place: [348, 752],
    skillFuncId: 299,
    offerFuncId: 310,
    talentKind: 2,
    skillLabels: ["阵法", "阵眼"],
    speech: [116, 250],
    crits: ["pet/font_pet_baoji2.png", "pet/font_pet_baoji5.png"],
    panelId: 521,
    deployment: 2,
    friendship: 438,
  };

  protected get ctrl(): PetCtrl {
    return PetCtrl.instance;
  }

  protected override onCloseed(): void {
    // Either timer may be the one waiting, so both are cleared.
    this.clearTimer(this, this.showTalk);
    this.clearTimer(this, this.resetTalk);
    super.onCloseed();
  }

  protected talk(_member: unknown, isNew: boolean): void {
    if (isNew) this.showTalk();
  }

  /** It makes itself heard for a while, again and again. */
  private showTalk(): void {
    // Looked up anew in each round, so a pet that has changed places speaks its own line.
    const member = this.ctrl.model.getGroupDataByGroup(this.type)?.groupMember ?? 0;
    const line = DataCfg.getCfgById("pet", member)?.talk ?? "";
    // Clearing first keeps a second call from starting a second round beside the first.
    this.clearTimer(this, this.showTalk);
    this.clearTimer(this, this.resetTalk);
    this.talkObj.visible = line !== "";
    this.talkTxt.text = line;
    // Without a line no timer starts, and the round rests until `talk` brings a new member.
    if (line) this.timerOnce(TALKS_MS, this, this.resetTalk);
  }

  private resetTalk(): void {
    this.talkObj.visible = false;
    this.timerOnce(EVERY_MS, this, this.showTalk);
  }
}
