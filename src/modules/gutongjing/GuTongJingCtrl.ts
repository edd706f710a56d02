/*
 * Routes the messages about the bronze mirror between the channel and GuTongJingModel. Incoming
 * data is first stored in the model and then announced by a dispatcher event without a payload, so
 * windows read the model again when they hear it. Finished waves go to the model's own handler,
 * which opens the result window, while the two code replies only become notices. The request
 * methods change nothing locally; what they lead to arrives through the subscriptions in setup.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose, noticeError } from "../notice/noticeError";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { GuTongJingModel } from "./GuTongJingModel";
import * as messages from "./messages";
import { edition } from "./mirror";

/** Speaks with the server about the bronze mirror. */
export class GuTongJingCtrl extends BaseCtrl {
  static get instance(): GuTongJingCtrl {
    return BaseCtrl.single(GuTongJingCtrl);
  }

  override setup(): void {
    // Looked up anew for each message, so setup itself needs no model instance.
    const model = (): GuTongJingModel => GuTongJingModel.instance;
    const { dispatcher } = GlobalData;
    Channel.instance
      .subscribe(messages.skills, this, (info) => {
        model().gutongjingSkillInfo = info;
        dispatcher.event("GUTONGJING_SKILL_INFO");
      })
      .subscribe(messages.teams, this, ([teams]) => {
        model().teamData = teams;
        dispatcher.event("GUTONGJING_TEAM_RES");
      })
      .subscribe(messages.zones, this, ([own, zones, players]) => {
        model().serverRankInfo = [own, zones];
        // The players arrive as pairs of zone id and list; the Map lets windows look up one zone
        // by its id.
        model().zonePlayers = new Map(players);
        dispatcher.event("GUTONGJING_ZONES");
      })
      .subscribe(messages.mirror, this, (info) => {
        model().reqGutongjingBossReply = info;
        this.changed();
      })
      .subscribe(messages.selection, this, (selection) => {
        model().selectData = selection;
        this.changed();
      })
      .subscribe(messages.skillRaised, this, ([code]) => codeDispose(code, "升级成功"))
      .subscribe(messages.choiceClaimed, this, ([code]) => noticeError(code))
      .subscribe(messages.wave, this, (wave) => model().BroadcastGuTongJingCopyMonsterWare(wave));
  }

  override redDotInit(): void {
    const points = RedPointCtrl.instance;
    const names = ["gutongjingBossRp", "gutongjingChatRp", "gutongjingChatRp1"] as const;
    // A point lights while all its functions are open: what the editions share belongs to the one that always runs.
    points.registerFuncIDPropertys(edition.normal.func, names);
    points.registerFuncIDProperty(edition.activity.func, "gutongjingBossActivityRp");
  }

  /**
   * Asks for the mirror's state alone; skills, zones and teams are requested by the windows that
   * show them.
   */
  override requstData(): void {
    this.askMirror();
  }

  askMirror(): void {
    Channel.instance.publish(messages.askMirror);
  }

  askZones(): void {
    PlayerRankingCtrl.instance.ask(messages.askZones);
  }

  ReqSkillInfo(): void {
    Channel.instance.publish(messages.askSkills);
  }

  ReqPassTeam(): void {
    Channel.instance.publish(messages.askTeams);
  }

  /**
   * The shown level stays as it is until a skills message replaces gutongjingSkillInfo.
   */
  raiseSkill(pureId: number): void {
    Channel.instance.publish(messages.raiseSkill, [pureId]);
  }

  choose(crossId: number): void {
    Channel.instance.publish(messages.choose, [crossId]);
  }

  claimChoice(): void {
    Channel.instance.publish(messages.claimChoice);
  }

  /**
   * The red points are recomputed before the event, so a listener that reads them already finds
   * the new state. It needs the reply to be in the model by then.
   */
  private changed(): void {
    GuTongJingModel.instance.checkRP();
    GlobalData.dispatcher.event("GUTONGJING_BOSS");
  }
}
