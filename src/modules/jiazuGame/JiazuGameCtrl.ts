/*
 * Links the server's league messages to JiazuGameModel and sends the player's requests. Answers
 * either go through a model method or are stored directly and announced by an event, on which open
 * views redraw. Setup also hands bomb facts, gathering deeds and the revive text to other modules,
 * and starts a timer that rechecks the red points.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { npcDeeds } from "../../game/npc/npcDeeds";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { jiazuFacts } from "../jiazu/facts";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ReviveCtrl } from "../revive/ReviveCtrl";
import { JiazuGameModel } from "./JiazuGameModel";
import * as messages from "./messages";
import { LEAGUE, LEAGUE_SCENE, STRONGHOLD, TREASURE } from "./params";

const LOOK_MS = 30_000;

/** Carries what is said between the player and the league of guilds. */
export class JiazuGameCtrl extends BaseCtrl {
  static get instance(): JiazuGameCtrl {
    return BaseCtrl.single(JiazuGameCtrl);
  }

  override setup(): void {
    const model = (): JiazuGameModel => JiazuGameModel.instance;
    const { dispatcher } = GlobalData;
    // Handlers that write a model field raise their event afterwards, because listeners read the
    // model and not the message. The league, snapshot, skill and own state handlers leave both
    // steps to the model.
    Channel.instance
      .subscribe(messages.league, this, (data) => model().initData(data))
      .subscribe(messages.log, this, ([matches]) => {
        // Logs are merged by match number, so a repeated answer replaces its entry and other
        // matches stay.
        for (const [number, pairings] of matches) model()._historyData.set(number, pairings);
        dispatcher.event("JIAZU_GAME_ATKED");
      })
      .subscribe(messages.scores, this, ([rows]) => {
        model()._scoreRank = rows;
        dispatcher.event("JIAZU_GAME_SCORE_RANK");
      })
      .subscribe(messages.guessed, this, ([code]) => noticeError(code))
      .subscribe(messages.guildSkillAnswered, this, ([code]) => noticeError(code))
      .subscribe(messages.snapshot, this, (data) => model().updateAtk(data))
      .subscribe(messages.guildSkillUsed, this, (data) => model().updateBuff(data))
      .subscribe(messages.ownState, this, (data) => model().updateOwn(data))
      .subscribe(messages.boxComes, this, ([area]) => void dispatcher.event("JIZU_GAME_AREA_GATHER", area))
      .subscribe(messages.killed, this, (kill) => {
        model()._killData = kill;
        dispatcher.event("JIZU_GAME_KILL");
      })
      .subscribe(messages.captured, this, (capture) => {
        model()._gatherData = capture;
        dispatcher.event("JIZU_GAME_GATHER_END");
      });
    // Both facts are functions because the model's init() replaces skillIdBomb from config; a
    // value copied here would stay at the initial one.
    jiazuFacts.carriesBomb = (id) => model().hasBomb(id);
    jiazuFacts.bombSkill = () => model().skillIdBomb;
    // What stands there is gathered by the view of the match.
    for (const deed of [STRONGHOLD, TREASURE]) npcDeeds.set(deed, () => {});
    ReviveCtrl.sceneLines.set(LEAGUE_SCENE, () => {
      // getNextLingli counts down to the next multiple: with 3 needed and 4 held it gives 3 - 1 =
      // 2, and with 3 held it gives 3, not 0.
      const next = `再复活<span style="color:#2be45e">${model().getNextLingli()}</span>次可获得灵力爆发`;
      return [["不以成败论英雄", next, ...model().getDesc()].join("<br>"), 10];
    });
    timer.every(LOOK_MS, this, this.checkPoints);
    FuncOpenCtrl.instance.registeFuncReq(LEAGUE, messages.askLeague);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDPropertys(LEAGUE, ["jiazuGameRp", "jiazuGameGuessRp"]);
  }

  override dispose(): void {
    // Takes the same target and method that setup gave to the timer; a wrapped function there
    // would not match.
    timer.clear(this, this.checkPoints);
  }

  /** Hours open and close without a word of the server. */
  private checkPoints(): void {
    JiazuGameModel.instance.checkRp();
  }

  GetFamilyMatchInfoReq(): void {
    Channel.instance.publish(messages.askLeague);
  }

  GetFamilyMatchLogReq(number: number): void {
    Channel.instance.publish(messages.askLog, [number]);
  }

  /** Views that lack a log ask for it whenever they draw; an empty answer is one, too. */
  askLogOnce(number: number): void {
    const { askedLogs } = JiazuGameModel.instance;
    // An answer raises JIAZU_GAME_ATKED, which makes the guess window draw again. Without the
    // noted number, an empty log would be asked for endlessly. The set is emptied when the match
    // number changes or that window opens.
    if (!askedLogs.has(number)) this.GetFamilyMatchLogReq(number);
    askedLogs.add(number);
  }

  GetFamilyMatchScoreRankReq(): void {
    Channel.instance.publish(messages.askScores);
  }

  FamilyMatchVoteReq(guildId: string, count: number): void {
    Channel.instance.publish(messages.guess, [guildId, count]);
  }

  useGuildSkill(type: number): void {
    Channel.instance.publish(messages.useGuildSkill, [type]);
  }
}
