/*
 * Shows the couple beside two rolling heads that stand for the opponents still to be found.
 * Opening fills in the couple, clears the other side and starts the rolls; showMatch then reads
 * the outcome from MarriageModel and fills in a guard or another couple. Since it reads the model
 * and not the event, the same method serves both the opening and a later reply.
 */
import { GlobalData } from "../../../base/GlobalData";
import { Sprite } from "../../../engine/display/Sprite";
import type { Image } from "../../../engine/ui/Image";
import { getMonsterIconByID, setHeadIcon, setHeadIconMask } from "../../common/heads";
import { pownerNumToString } from "../../common/numbers";
import { MonsterCfg } from "../../config/MonsterCfg";
import { MonsterResCfg } from "../../config/MonsterResCfg";
import { PlayerModel } from "../../player/PlayerModel";
import { MarriageModel } from "../MarriageModel";
import { Match } from "../messages";
import { TargetHeadForMatch } from "./TargetHeadForMatch";
import { MarriageMatchViewUI } from "./ui/MarriageMatchViewUI";

const CELL = 93;
/**
 * Middle x, middle y and radius of the round mask, in the order that setHeadIconMask takes them.
 */
const HEAD = [40.5, 40.5, 39] as const;
/** Who has found nobody after so long doesn't wait for ever. */
const LONGEST_S = 20;

/** The couple waits for opponents, sees who they are, and is led to the fight. */
export class MarriageMatchPanel extends MarriageMatchViewUI {
  private rolls: readonly TargetHeadForMatch[] = [];

  protected override initialize(): void {
    super.initialize();
    this.rolls = [
      new TargetHeadForMatch(this.headBg1, this.headIcon1, this.roll1),
      new TargetHeadForMatch(this.headBg2, this.headIcon2, this.roll2),
    ];
    this.closeOnSide = false;
    this.autoCloseTime = LONGEST_S;
    for (const head of [this.head1, this.head2]) head.showVip(false);
    // Each roll has an icon of its own by this name, besides the two that are fields of the panel,
    // so four icons get the mask.
    const others = [this.roll1, this.roll2].map((roll) => roll.getChildByName("headIcon2") as Image);
    for (const icon of [this.headIcon1, this.headIcon2, ...others]) setHeadIconMask(icon, ...HEAD);
    for (const window of [this.window1, this.window2]) {
      // Lets only one square of the strip be seen through the window while it rolls.
      const cell = new Sprite();
      cell.graphics.drawRect(0, 0, CELL, CELL, "#ffffff");
      window.mask = cell;
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_MATCH_RES", this, this.showMatch);
  }

  override onOpened(): void {
    super.onOpened();
    const { roleName, occ, fight } = PlayerModel.instance;
    const { partner } = MarriageModel.instance;
    this.head1.setHeadIcon(0, occ);
    this.name1.text = roleName;
    this.fight1.text = pownerNumToString(fight);
    // Places in the partner's row: 1 is occ, 5 the name, 13 the strength, 23 the head. Opponents'
    // rows are read by the same places in showCouple. Without a partner the defaults give occ 1,
    // no name and a strength of 0.
    this.head2.setHeadIcon(partner?.[23] ?? 0, partner?.[1] ?? 1);
    this.name2.text = partner?.[5] ?? "";
    this.fight2.text = pownerNumToString(partner?.[13] ?? 0);
    this.stateTxt.text = "正在寻找势均力敌的对手…";
    for (const text of [this.foe1, this.foe2, this.foeFight1, this.foeFight2]) text.text = "";
    // A guard hides this window, so it has to be shown again when the panel is opened for another
    // match.
    this.window2.visible = true;
    for (const icon of [this.headIcon1, this.headIcon2]) setHeadIcon(icon, 1, 0, false);
    for (const roll of this.rolls) roll.init();
    // The reply may have come before the panel was listening. While the search still runs this
    // returns at once and leaves the waiting text set above, so it must come last.
    this.showMatch();
  }

  override onClosed(type?: string): void {
    for (const roll of this.rolls) roll.unit();
    super.onClosed(type);
  }

  private showMatch(): void {
    const model = MarriageModel.instance;
    const match = model._CopyMarriageSparringDataReplyResult;
    if (match === Match.searching) return;
    // Told in either case, whether opponents were found or not.
    for (const roll of this.rolls) roll.matched = true;
    if (match <= Match.none) {
      this.stateTxt.text = "暂无对手，请稍后再试";
      return;
    }
    this.stateTxt.text = "对手已至，即刻开战！";
    if (match === Match.monster) this.showGuard(model._CopyMarriageSparringDataReplyLevel);
    else this.showCouple();
  }

  private showGuard(level: number): void {
    const rows = MarriageModel.instance._SceneMarriageSparringCfgCls;
    // The level serves as an index and stops at the last row: with 10 rows, level 12 takes index
    // 9. An empty table gives index -1, no row, and occ 0.
    const occ = rows[Math.min(level, rows.length - 1)]?.occ ?? 0;
    this.headIcon1.skin = getMonsterIconByID(MonsterResCfg.instance.getCfgById(occ)?.icon ?? 0);
    this.foe1.text = MonsterCfg.instance.getCfgById(occ)?.name ?? "";
    this.window2.visible = false;
  }

  private showCouple(): void {
    const opponents = MarriageModel.instance._CopyMarriageSparringDataReplyEnemyInfo ?? [];
    const places = [
      [this.headIcon1, this.foe1, this.foeFight1],
      [this.headIcon2, this.foe2, this.foeFight2],
    ] as const;
    for (const [i, [icon, name, fight]] of places.entries()) {
      const row = opponents[i]?.[4];
      // A missing opponent leaves the place as onOpened has reset it, with empty texts.
      if (!row) continue;
      setHeadIcon(icon, row[1], row[23], false);
      name.text = row[5];
      fight.text = pownerNumToString(row[13]);
    }
  }
}
