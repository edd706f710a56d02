/*
 * Links the secret arts to the server: it sends the requests to raise arts and turns replies and
 * game events into model updates, red points and windows. The skill list drives most of it, as it
 * refreshes the model and is compared with the arts known so far to find a new one. That
 * comparison rests on known, which starts empty on each setup.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { skills } from "../skill/messages";
import { SkillCtrl } from "../skill/SkillCtrl";
import { isKnowledge, isScience } from "./arts";
import { magicArtFacts } from "./facts";
import { MagicArtModel } from "./MagicArtModel";
import * as messages from "./messages";

type Code = readonly [code: number];

const SECRET_ARTS = 15;
/**
 * Window numbers: the first shows a newly gained art, the second is the one-time notice.
 */
const [NEW_ART, NOTICE] = [901014, 901015];
/** The currency ran out. */
const SHORT = 12803;
const RAISED = "resources/icon/title/font_shengjichenggong.png";

export class MagicArtCtrl extends BaseCtrl {
  static get instance(): MagicArtCtrl {
    return BaseCtrl.single(MagicArtCtrl);
  }

  /** Nothing until the first list has come: what it holds is no news. */
  private known: Set<number> | null = null;

  private get model(): MagicArtModel {
    return MagicArtModel.instance;
  }

  override setup(): void {
    const channel = Channel.instance;
    // After another setup the next list counts as the starting stock again, so old arts aren't
    // announced as new.
    this.known = null;
    channel.subscribe(skills, this, ([list, , fight]) => {
      this.model.dataInit(fight);
      this.celebrate(list.map(([art]) => art));
    });
    channel.subscribe(messages.artRaised, this, ([code]: Code) => {
      // SHORT stays silent here because the panel has already opened its own dialog when the cost
      // exceeds what is held.
      if (code !== 0 && code !== SHORT) noticeError(code);
    });
    channel.subscribe(messages.allArtsRaised, this, this.allRaised);
    channel.subscribe(messages.noticeKnown, this, ([code]: Code) => {
      if (code === 0) this.model.clickBool = true;
    });
    const { dispatcher } = GlobalData;
    dispatcher.on("BORN_UPDATE", this, this.setMaxLevel);
    // This event brings art numbers directly, while the skills reply has to be mapped to them. An
    // art reported by both is announced once, since the first call adds it to known.
    dispatcher.on("SKILL_UPDATE", this, this.celebrate);
    for (const event of ["VIP_UPDATE", "BAG_UPDATE", "PLAYER_UPDATE_ZQ"] as const) {
      // These events only ask for a later check, so the red points aren't recomputed inside the
      // event itself.
      dispatcher.on(event, this, () => timer.callLater(this, this.checkRP));
    }
    // clickBool is read when show is called, so a reply that arrives in between still counts.
    magicArtFacts.show = () => {
      if (!this.model.clickBool) WindowManager.instance.openDialog(NOTICE);
    };
    this.setMaxLevel();
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(SECRET_ARTS, "magicArtRP");
  }

  /** Learns an art that is linked to another, by its configuration. */
  openSkill(configId: number): void {
    SkillCtrl.instance.activeSkill(configId);
  }

  addSkillLevel(art: number): void {
    Channel.instance.publish(messages.raiseArt, [art]);
  }

  addSkillLevelOfAll(): void {
    Channel.instance.publish(messages.raiseAllArts);
  }

  clickQL(): void {
    Channel.instance.publish(messages.noticeSeen);
  }

  private setMaxLevel(): void {
    this.model.updateMaxLevel();
  }

  private checkRP(): void {
    this.model.checkHaveRedPoint();
  }

  private allRaised([code]: Code): void {
    // SHORT counts as success too: the panel sends this request only if at least one art could be
    // paid for.
    if (code === 0 || code === SHORT) SuccessEffectCtrl.instance.play(RAISED);
    else noticeError(code);
  }

  /** An art that the player didn't have before is shown to him. */
  private celebrate(classes: readonly number[]): void {
    this.checkRP();
    const { known } = this;
    // Only the first new art gets a window. If A is known and A, B, C arrive, B is shown, while C
    // joins known without an announcement.
    const art = known && classes.find((skill) => (isKnowledge(skill) || isScience(skill)) && !known.has(skill));
    // A union rather than a replacement, so an art that is absent from one list isn't taken for
    // new when it returns.
    this.known = new Set([...(known ?? []), ...classes]);
    if (art) WindowManager.instance.openDialog(NEW_ART, art);
  }
}
