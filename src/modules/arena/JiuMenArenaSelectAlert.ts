/*
 * Shows one opponent with figure, power and the reward of a victory, and sends the challenge. The
 * row given on opening fills the whole view and is kept for the button, whose click sends the
 * row's id and closes the dialog.
 */
import { pownerNumToString } from "../common/numbers";
import { ArenaCfg } from "../config/ArenaCfg";
import { fillSlots } from "../item/fillSlots";
import { AvatarClip } from "../widgets/AvatarClip";
import { ArenaCtrl } from "./ArenaCtrl";
import { ArenaModel } from "./ArenaModel";
import { spreadSlots } from "./judgedViews";
import type { Opponent } from "./messages";
import { showOpponent } from "./showOpponent";
import { JiuMenArenaSelectAlertUI } from "./ui/JiuMenArenaSelectAlertUI";

const FIGURE_SCALE = 0.8;

/** Whom the player is about to challenge, and what a victory would bring. */
export class JiuMenArenaSelectAlert extends JiuMenArenaSelectAlertUI {
  private readonly figure = AvatarClip.create();
  private opponent: Opponent | null = null;

  protected override initialize(): void {
    super.initialize();
    this.figure.avatarScale = FIGURE_SCALE;
    this.player_icon.addChild(this.figure);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.gotoBtn, "click", this, this.challenge);
  }

  protected override setOpenParam(row: Opponent | null): void {
    if (!row) return;
    this.opponent = row;
    const [, , name, fight, rank] = row;
    // A name such as "3.甲" gives server "3" and player "甲"; without a dot the server stays blank.
    const [server, player] = name.includes(".") ? name.split(".") : ["", name];
    this.rank_1.text = `第${rank}名`;
    this.server_name.text = server ?? "";
    this.player_name.text = player ?? "";
    this.scoreTxt.value = pownerNumToString(fight);
    showOpponent(this.figure, row);
    const { win = [], bonus = 0, bonusItem = 0 } = ArenaCfg.instance.getCfgByRank(rank) ?? {};
    // A better rank is a smaller number, so a gain is negative: rank 21 against a best of 50 with
    // a bonus of 0.5 gives -14.5, rounded up to -14 and shown as 14 bonus items.
    const rise = Math.ceil((rank - (ArenaModel.instance.arenaTimes?.[4] ?? 0)) * bonus);
    const slots = [this.item1, this.item2, this.item3];
    // At most two items of the victory are taken, which leaves the third slot to the bonus.
    fillSlots(slots, rise < 0 ? [...win.slice(0, 2), [bonusItem, -rise]] : win.slice(0, 2));
    // Comes after the filling, because spreadSlots counts only the slots that are visible.
    spreadSlots(slots, this.width);
  }

  private challenge(): void {
    if (this.opponent) ArenaCtrl.instance.challengeArena(this.opponent[0]);
    this.close();
  }
}
