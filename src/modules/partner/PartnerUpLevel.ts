/*
 * Fills the shared level page with the partners' layout, ids and controller, and has a partner
 * speak when the player turns to another one.
 */
import { CompanionUpLevel, type LevelPage } from "../companion/CompanionUpLevel";
import type { Member } from "../config/CompanionCfg";
import { PartnerCfg } from "../config/PartnerCfg";
import { SoundCtrl } from "../sound/SoundCtrl";
import { PartnerCtrl } from "./PartnerCtrl";

export class PartnerUpLevel extends CompanionUpLevel {
  protected readonly page: LevelPage = {
    ground: "partner/bg_partner.jpg",
    place: [358, 760],
    skillFuncId: 301,
    offerFuncId: 301,
    talentKind: 1,
    skillLabels: ["连携", "被动"],
    speech: [116, 250],
    crits: ["partner/font_partner_baoji2.png", "partner/font_partner_baoji5.png"],
    panelId: 501,
    deployment: 1,
    friendship: 437,
  };

  protected get ctrl(): PartnerCtrl {
    return PartnerCtrl.instance;
  }

  /** A line for whoever the player turns to. */
  protected talk(member: Member | null, isNew: boolean): void {
    if (!isNew) return;
    // Minus 1 means no line: the bubble hides, and since no talk sits at index -1 the text falls
    // back to an empty string.
    const line = member ? SoundCtrl.instance.playPartnerSound(member.occ) : -1;
    this.talkObj.visible = line >= 0;
    this.talkTxt.text = PartnerCfg.instance.getTalk(member?.occ ?? 0)[line] ?? "";
  }
}
