/*
 * Shows the look and power of a gift type in a dialog, with two lights alternating behind the
 * figure. The type comes in as the open parameter, and SvipGiftModel picks the pack that
 * represents it. The lights belong to the listeners' lifetime: addListeners starts the loop,
 * removeListeners ends it and takes the light away.
 */
import { pownerNumToString } from "../common/numbers";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { AvatarClip } from "../widgets/AvatarClip";
import { SvipGiftModel } from "./SvipGiftModel";
import { SvipShowTipUI } from "./ui/SvipShowTipUI";

const SWAP_MS = 5000;
const [LIGHT_X, LIGHT_Y] = [-250, -110];
/**
 * Measured from conAvatar, whose origin is at (280, 300): the figure stands at y 550, above the
 * name at 586.
 */
const FEET = 250;
const OUTFITS = 86299;

/** What the packs of a type bring, in its best light. */
export class SvipShowTip extends SvipShowTipUI {
  private readonly figure = AvatarClip.create();
  private isBig = false;

  protected override initialize(): void {
    super.initialize();
    this.isModal = false;
    this.figure.pos(0, FEET);
    this.conAvatar.addChild(this.figure);
  }

  /**
   * A null type is looked up as 0; a type without packs yields showId 0 and power 0, and the name
   * stays blank unless that id has a row.
   */
  protected override setOpenParam(type: number | null): void {
    const { showId, power } = SvipGiftModel.instance.getModelInfoByType(type ?? 0);
    this.figure.reset(showId);
    this.txtName.text = ExteriorCfg.instance.getCfgById(showId)?.name ?? "";
    this.txtPower.text = pownerNumToString(power);
    const isOutfit = type === OUTFITS;
    // Type 86299 has its own title and caption pictures; the other types share one pair.
    this.topImg.skin = `sviplibao/bt_lxtx_${isOutfit ? "xiazhidazhe" : "xueji"}.png`;
    this.decImg.skin = `sviplibao/img_svipgift_${isOutfit ? "xiazhidazhe" : "chongwulibao"}.png`;
  }

  protected override addListeners(): void {
    super.addListeners();
    // swap flips the flag first, so starting from true makes the small light come first at each
    // opening.
    this.isBig = true;
    this.swap();
    this.timerLoop(SWAP_MS, this, this.swap);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.swap);
    this.removeEffect("light");
    super.removeListeners();
  }

  /** A small light that goes on and a great one that flashes up take turns. */
  private swap(): void {
    this.isBig = !this.isBig;
    // Both lights use the key "light", so the former one is removed before the next is added.
    this.removeEffect("light");
    const light = this.addEffect("light", this.isBig ? "bigxuejishow2" : "xuejishow1", this.conAvatar);
    light.pos(LIGHT_X, LIGHT_Y).mouseEnabled = false;
    // Index 0 puts the light beneath the figure in the same box.
    this.conAvatar.setChildIndex(light, 0);
  }
}
