/*
 * Shows one escort as a walking figure with its name above and the time below. setFairyData stores
 * the escort and whether it is the player's own, then showEscort fills in the figure and name, and
 * showTime runs at once and again every second. showTime also has the last word on whether the
 * item is visible.
 */
import { GlobalData } from "../../base/GlobalData";
import { timeStampToMMSS } from "../common/timeFormats";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { FairyCfg } from "../config/FairyCfg";
import { AvatarClip } from "../widgets/AvatarClip";
import { FairyModel } from "./FairyModel";
import { type Escort, SendState } from "./messages";
import { FairyItemUI } from "./ui/FairyItemUI";

const SECOND = 1000;
const MIDDLE = 125;
const SCALE = 0.45;
const WALKS = 21;

/** An escort on its way, with the time that is left. */
export class FairyItem extends FairyItemUI {
  private readonly model = AvatarClip.create(1024, 1024, 1024);
  private escort: Escort | null = null;
  private isOwn = false;
  /**
   * The kind whose figure was set last; 0 until the first.
   */
  private shownKind = 0;

  protected override initialize(): void {
    super.initialize();
    this.conAvatar.addChild(this.model);
    this.model.pos(this.conAvatar.width / 2, MIDDLE);
    Object.assign(this.txtName.style, {
      fontSize: 18,
      color: "#ffffff",
      align: "center",
      valign: "middle",
      leading: 10,
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    // Undoes the loop of addListeners, so that it doesn't run on after the listeners are gone.
    this.clearTimer(this, this.showTime);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.showEscort();
  }

  setFairyData(escort: Escort | null, isOwn = false): void {
    this.escort = escort;
    this.isOwn = isOwn;
    this.showEscort();
  }

  private showEscort(): void {
    const { escort } = this;
    this.visible = escort !== null;
    if (!escort) return;
    // Escort is a tuple read by position: 3 is the arrival time and 7 the guild id, so the gaps
    // must be kept.
    const [kind, id, luck, , , , , guildId] = escort;
    // Updates come often with the same kind; the test avoids resetting the figure and its walk on
    // each of them.
    if (kind !== this.shownKind) this.showModel(kind);
    this.txtName.innerHTML = FairyModel.instance.getFairyNameStr(id, luck, guildId, kind);
    this.showTime();
  }

  private showModel(kind: number): void {
    // Noted before the lookups, so a kind without an exterior row isn't looked up again at the
    // next update.
    this.shownKind = kind;
    // An unknown kind falls back to showId 0.
    const shown = ExteriorCfg.instance.getShowID(FairyCfg.instance.getCfgById(kind)?.showId ?? 0);
    const row = shown ? ExteriorCfg.instance.getCfgById(shown) : null;
    if (!row) return;
    const { model } = this;
    model.reset(row.id);
    model.setActionType(WALKS);
    model.avatarScale = SCALE;
    model.avatarRotationX = row.rotationX;
    model.avatarRotationY = row.rotationY;
    model.avatarX = row.deviationX;
    model.avatarY = row.deviationY;
  }

  /** What has arrived elsewhere is gone; the player's own waits for him. */
  private showTime(): void {
    // Without an escort the arrival counts as 0.
    const arrival = this.escort?.[3] ?? 0;
    const waits = this.isOwn && FairyModel.instance.sendState === SendState.arrived;
    // The comparison is strict: somebody else's escort disappears in the very moment it arrives,
    // while the player's own stays as long as sendState is arrived.
    this.visible = this.escort !== null && (waits || arrival > GlobalData.serverTime);
    // The text is made from the arrival time itself, not from a remaining span.
    this.txtBottom.text = waits ? "等待领取" : timeStampToMMSS(arrival);
  }
}
