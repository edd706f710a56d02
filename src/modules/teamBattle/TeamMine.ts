/*
 * Shows the player's team with its target, the attempts left, merged fights and the two halos.
 * Nearly every event leads to updateView, which draws the seats and then what belongs to the type
 * of the target. Two tables keyed by that type decide about the counter and the help button, so a
 * type without an entry simply lacks them. Merging has two owners, fivewalkFacts for REALM and
 * LilianModel with its controller for the others, and isMerged and merge hide the difference.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { WindowManager } from "../core/WindowManager";
import type { TimesOfDay } from "../dailyTask/DailyTaskModel";
import { fivewalkFacts } from "../fivewalk/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { guanghuanFacts } from "../guanghuan/facts";
import { LilianCtrl } from "../lilian/LilianCtrl";
import { LilianModel } from "../lilian/LilianModel";
import { noticeError } from "../notice/noticeError";
import type { Member } from "./messages";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { WAVE_COPY } from "./targets";
import { COUPLE_HALO, GUILD_HALO, MATCHING, MY_TEAM, ROOMS, TARGETS } from "./teamWindows";
import { TeamMineUI } from "./ui/TeamMineUI";

const [MERGING, NOT_ONE_GUILD] = [431, 50200];
/**
 * Values of sceneTypeEx in the target table, by which the view tells the targets apart.
 */
const [WAVES, TOMB, REALM, SKY_EYE] = [9, 33, 62, 64];
const WHOLE_TEAM = 3;
/** Where the halos stand. */
const [BESIDE_RANKS, IN_THE_MIDDLE] = [70, 181];

/**
 * Functions and not values, so that each drawing reads the attempts of that moment. TOMB has no
 * entry, and its counter stays hidden.
 */
const attemptsOf: Readonly<Record<number, () => TimesOfDay>> = {
  [WAVES]: () => [TeamBattleModel.Instance.remainTimes, TeamBattleModel.Instance.totalTimes],
  [REALM]: () => fivewalkFacts.times() ?? [0, 0],
  [SKY_EYE]: () => LilianModel.instance.getTimeInfo(),
};
const rules: Readonly<Record<number, number>> = { [WAVES]: 20024, [SKY_EYE]: 20068 };

/** The player's team: who is in it, what it is for, and what it gives to each of them. */
export class TeamMine extends TeamMineUI {
  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of [
      "TEAM_TARGET_CHANGE_CLIENT",
      "TEAM_BATTLE_MATCH_UPDATE",
      "TEAM_COPY_ROOM_UPDATE",
      "TEAM_BATTLE_TIMES_UPDATE",
      "FIVEWALK_INIT",
      "GET_COPY_SKYEYE",
      "GUANGHUAN_COPY_JION_TIME_UPDATE",
    ] as const) {
      this.addAutoListener(dispatcher, event, this, this.updateView);
    }
    const { instance: windows } = WindowManager;
    // Being out of the team leaves nothing to show here, so the panel of rooms takes over.
    this.addAutoListener(dispatcher, "TEAM_COPY_MEMBER_KICKED", this, () => windows.openPanel(ROOMS));
    this.addAutoListener(this.btnChange, "click", this, () => windows.openDialog(TARGETS));
    this.addAutoListener(this.btnBattle, "click", this, this.onBattleClick);
    this.addAutoListener(this.checkMerge, "click", this, this.onCheckClick);
    this.addAutoListener(this.btnHelp, "click", this, this.onHelpClick);
    this.addAutoListener(this.btnMarriageBuff, "click", this, () => windows.openDialog(COUPLE_HALO));
    this.addAutoListener(this.btnGuildBuff, "click", this, () => windows.openDialog(GUILD_HALO));
    this.addAutoListener(this.fivewalkImg, "click", this, this.fivewalkClick);
  }

  override onOpened(): void {
    super.onOpened();
    this.strip.show(MY_TEAM);
    const { Instance: model } = TeamBattleModel;
    // A scene of 0 means that no target was chosen; one is set before the first drawing so that
    // the title and the buttons have something to refer to.
    if (model.currSceneId === 0) model.changeTarget(WAVE_COPY, 1);
    this.updateView();
  }

  private get target(): RowOf<"team_target"> | null {
    const { Instance: model } = TeamBattleModel;
    // Null if the table has no row for the scene; callers then go on with type 0, for which there
    // are no attempts, rules or merging.
    return model.getTeamTargetCfgBySceneID(model.clientTargetSceneID);
  }

  private updateView(): void {
    const { Instance: model } = TeamBattleModel;
    const { seats, isLeader, isHaveRoom } = model;
    this.txtTarget.text = model.clientTargetName;
    const items = [this.role1, this.role2, this.role3];
    // A seat without a member gets null, which draws it as free instead of leaving the former
    // member there.
    for (const [i, item] of items.entries()) item.dataSource = seats[i] ?? null;
    // This has to follow the loop, because setting dataSource hides the icon again. In an empty
    // team the search gives -1, no item is found and nothing is marked.
    const strongest = items[seats.indexOf(strongestOf(seats) as Member)];
    // Alone in the team, nobody is marked as the strongest.
    if (strongest && seats.length > 1) strongest.iconDashen.visible = true;
    this.btnChange.visible = this.btnBattle.visible = isLeader || !isHaveRoom;
    this.showTarget(this.target?.sceneTypeEx ?? 0);
    this.txtMarriageBuff.text = model.checkMarriageInTeam() ? "(2/2)" : "(1/2)";
    this.txtGuildBuff.text = `(${model.checkGuildInTeam()[0]}/${WHOLE_TEAM})`;
  }

  private showTarget(type: number): void {
    this.btnHelp.visible = rules[type] !== undefined;
    // The box needs a real target type and the opened function.
    this.checkMerge.visible = type > 0 && FuncOpenModel.instance.getFuncIsOpen(MERGING);
    this.checkMerge.selected = this.isMerged(type);
    // An unknown type has no function to call, and the undefined result hides both the label and
    // the count.
    const attempts = attemptsOf[type]?.();
    this.countLabel.visible = this.txtCount.visible = attempts !== undefined;
    if (attempts) {
      const [left, total] = attempts;
      this.txtCount.text = `${left}/${total}`;
      this.txtCount.color = left > 0 ? "#6ad687" : "#ef432c";
    }
    this.fivewalkImg.visible = type === REALM || type === TOMB;
    // The halos move aside when the image is shown and take the middle when it isn't, so this line
    // must come after the one that sets its visibility.
    this.halos.x = this.fivewalkImg.visible ? BESIDE_RANKS : IN_THE_MIDDLE;
    // Grey until the guild count reaches the whole team. fivewalkClick reads this flag again
    // instead of counting anew.
    this.topImg.gray = TeamBattleModel.Instance.checkGuildInTeam()[0] !== WHOLE_TEAM;
  }

  private isMerged(type: number): boolean {
    // Has to divide the types exactly as merge does, or the box would show one owner's state and
    // change the other's.
    return type === REALM ? fivewalkFacts.isMerged() : LilianModel.instance.getMergeStats(type);
  }

  private merge(type: number, merges: boolean): void {
    if (type === REALM) fivewalkFacts.merge(merges);
    else LilianCtrl.instance.ReqSetCopyMergeFight(type, merges);
  }

  private onBattleClick(): void {
    const { clientTargetSceneID, clientTargetLevel } = TeamBattleModel.Instance;
    // The dialog opens before the request is sent, so it is already there when the match state
    // changes.
    WindowManager.instance.openDialog(MATCHING);
    TeamBattleCtrl.instance.reqBeginMatch(clientTargetSceneID, clientTargetLevel);
  }

  private onHelpClick(): void {
    const rule = rules[this.target?.sceneTypeEx ?? 0];
    if (rule) ruleHelp(rule);
  }

  /** Merged fights go on only when the halo allows them. */
  private onCheckClick(): void {
    const type = this.target?.sceneTypeEx ?? 0;
    // Type 0 stands for a missing target, and there is nothing to merge.
    if (type <= 0) return;
    // Turning merging off needs no check and takes effect at once.
    if (this.isMerged(type)) {
      this.merge(type, false);
      return;
    }
    // The tick is taken away until the check succeeds. If the callback never runs, the box stays
    // empty and nothing has been merged.
    this.checkMerge.selected = false;
    guanghuanFacts.checkCanJoinTimes(type, () => {
      this.merge(type, true);
      this.checkMerge.selected = true;
    });
  }

  private fivewalkClick(): void {
    if (this.topImg.gray) noticeError(NOT_ONE_GUILD);
  }
}

/**
 * Compares by the power in field 5. Only a greater value replaces the best so far, so among equals
 * the earlier seat wins: with 50, 80 and 80 it is the second. No seats give undefined.
 */
const strongestOf = (seats: readonly Member[]): Member | undefined =>
  seats.reduce<Member | undefined>((best, seat) => (!best || seat[5] > best[5] ? seat : best), undefined);
