/*
 * Shows one clan of the list and lets the player apply to it or withdraw. What the row offers
 * follows from a single state, computed anew from FactionModel each time it is drawn or tapped. A
 * tap sends a request through FactionCtrl, and the row is redrawn when the list of applications
 * changes.
 */
import { GlobalData } from "../../base/GlobalData";
import { bigNumToString } from "../common/numbers";
import { BlendCfg } from "../config/BlendCfg";
import { FactionCfg } from "../config/FactionCfg";
import { dressButton } from "./buttonLooks";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel, JoinState } from "./FactionModel";
import type { ListedClan } from "./messages";
import { FactionJoinItemUI } from "./ui/FactionJoinItemUI";

const [ICONS, TAGLINE] = [36004, 36038];
const [APPLY, WITHDRAW] = [0, 1];

/** A clan that can be joined. */
export class FactionJoinItem extends FactionJoinItemUI {
  protected override initialize(): void {
    super.initialize();
    this.btn.on("click", this, this.tapped);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FACTION_REQUEST_LIST_UPDATE", this, this.showState);
  }

  override setData(clan: ListedClan | null): void {
    super.setData(clan);
    if (!clan) return;
    const [, name, leader, level, members, leastPower, tagline, icon] = clan;
    const { instance: blend } = BlendCfg;
    this.iconImg.skin = `faction/${blend.getStringParam(ICONS)?.[icon] ?? ""}.png`;
    this.lvTxt.text = `Lv.${level}`;
    this.nameTxt.text = name;
    this.leaderTxt.text = `盟主:${leader}`;
    this.countTxt.text = `人数:${members}/${FactionCfg.instance.getCfgByLv(level)?.mostMembers ?? 0}`;
    // An empty tagline counts as missing too, hence the || where ?? would let it through; the
    // configured text takes its place.
    this.taglineTxt.text = tagline || (blend.getStringParam(TAGLINE)?.[0] ?? "");
    this.limitTxt.text = `战力限制:\n${bigNumToString(leastPower)}`;
    this.showState();
  }

  /** An application that waits can be withdrawn even when the clan asks for more power now. */
  private get state(): JoinState {
    const [id = 0] = this.data ?? [];
    const { instance: model } = FactionModel;
    // The application is checked before the power, so a clan that was applied to keeps its button
    // even if the player is now too weak for it.
    if (model.getStateByUuid(id)) return JoinState.applied;
    // Any other answer of the model counts as free, which leaves the row three cases to draw.
    return model.getRequestJoinState(id) === JoinState.tooWeak ? JoinState.tooWeak : JoinState.free;
  }

  private showState(): void {
    const { state } = this;
    this.limitTxt.visible = state === JoinState.tooWeak;
    // The limit and the button exclude each other: a player who is too weak sees the required
    // power and has nothing to tap.
    this.btn.visible = !this.limitTxt.visible;
    if (state === JoinState.free) dressButton(this.btn, "primary", "申请");
    else dressButton(this.btn, "secondary", "取消");
  }

  private tapped(): void {
    const [id = 0] = this.data ?? [];
    // The state is read again at the tap, so the flag matches the current data: free sends 0,
    // applied sends 1.
    FactionCtrl.instance.joinFaction([id, this.state === JoinState.free ? APPLY : WITHDRAW]);
  }
}
