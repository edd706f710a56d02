/*
 * Shows one seeker with portrait, power, faction and up to four tags, and offers the buttons that
 * fit. The seeker's type picks them: 1 lets the player propose, with or without a token, and 2
 * lets him agree or refuse. Clicks are bound once and look up the id in the current data, so a
 * cell given another seeker acts on that one.
 */
import { BagModel } from "../bag/BagModel";
import { setHeadIcon, setHeadIconMask } from "../common/heads";
import { pownerNumToString } from "../common/numbers";
import { PlayerModel } from "../player/PlayerModel";
import { PROPOSAL_TOKEN } from "./items";
import { MarriageCtrl } from "./MarriageCtrl";
import { Answer } from "./messages";
import { tagText } from "./tags";
import { MarriageLogItemUI, type Seeker } from "./ui/MarriageLogItemUI";

const HEAD = [49, 49, 47] as const;

/** Somebody whom the player could marry. */
export class MarriageLogItem extends MarriageLogItemUI {
  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.headiconImg, ...HEAD);
    const ctrl = MarriageCtrl.instance;
    this.applyBtn.on("click", this, () => ctrl.ReqApplyMarried(this.actorId, false));
    this.forceApplyBtn.on("click", this, this.applyWithToken);
    this.refuseImg.on("click", this, () => ctrl.ResponseApplyMarriage(Answer.refuse, this.actorId));
    this.agreeImg.on("click", this, () => ctrl.ResponseApplyMarriage(Answer.agree, this.actorId));
  }

  /**
   * 0 while the cell holds nobody.
   */
  private get actorId(): number {
    return this.data?.row?.[0] ?? 0;
  }

  private get impressions() {
    return [this.impressionItem1, this.impressionItem2, this.impressionItem3, this.impressionItem4];
  }

  override setData(seeker: Seeker | null): void {
    super.setData(seeker);
    const { row = null, tags = [], type = 0 } = seeker ?? {};
    // Should the player's own row turn up in the list, it gets no buttons.
    const isOther = row !== null && row[0] !== PlayerModel.instance.actorId;
    this.nameTxt.text = row?.[5] ?? "";
    this.fightTxt.text = row ? `战力：${pownerNumToString(row[13])}` : "";
    this.factionTxt.text = row?.[19] || "";
    if (row) setHeadIcon(this.headiconImg, row[1], 0, false);
    else this.headiconImg.skin = "";
    this.applyBtn.visible = this.forceApplyBtn.visible = isOther && type === 1;
    this.refuseImg.visible = this.agreeImg.visible = isOther && type === 2;
    for (const [i, item] of this.impressions.entries()) {
      // A seeker with two tags fills the first two items and leaves 0 for the others; an item
      // whose tag has no text is hidden.
      const tag = tags[i] ?? 0;
      item.visible = tagText(tag) !== "";
      item.data = tag;
    }
  }

  /** A token speaks for itself: the other isn't asked. */
  private applyWithToken(): void {
    // The request goes out only if the bag check for one token passes.
    if (BagModel.instance.checkItemEnough(PROPOSAL_TOKEN, 1, true, 0)) {
      MarriageCtrl.instance.ReqApplyMarried(this.actorId, true);
    }
  }
}
