/*
 * Fills one plinth with a player or with the leader of a guild. Both fill methods start with
 * clear, which puts the box back to nobody, and then show again what the row needs. The model
 * comes separately: actorId tells the owner of the box whose look to ask for, and showRankAvatar
 * dresses the model once the answer is there.
 */
import { setSVIPandVIP } from "../common/vip";
import type { RankSign } from "../config/rankTables";
import type { RankedGuild } from "../jiazu/facts";
import { AvatarClip } from "../widgets/AvatarClip";
import { dress } from "../widgets/dress";
import type { RankLook, RankRow } from "./messages";
import { checkShowPower, hasEra, showRankCom, updateRankText } from "./rankDisplay";
import { RankBoxUI } from "./ui/RankBoxUI";

const FEET: readonly [x: number, y: number] = [88, 236];
const SCALE = 0.5;
const POWER_PICTURE = 89;
const NOBODY = "虚位以待";

/** One of the three best, standing on his plinth. */
export class RankBox extends RankBoxUI {
  /** 0 for nobody. */
  actorId = 0;
  private readonly model = AvatarClip.create(1024, 1024, 768);

  protected override initialize(): void {
    super.initialize();
    this.model.pos(...FEET);
    this.model.avatarScale = SCALE;
    this.model.mouseEnabled = false;
    this.addChildAt(this.model, 1);
    this.compPower.setShowBtnAtt(false);
    this.compPower.on("resize", this, this.centrePower);
    this.eraBox.eraTex.on("resize", this, this.centreEra);
  }

  /**
   * A power ranking uses the number widget, an era ranking eraBox, the others a line of text;
   * clear has hidden all three before.
   */
  fillRankBoxData(category: RankSign, row: RankRow | undefined): void {
    const showsPower = checkShowPower(category);
    this.clear(row?.[0] ?? 0);
    if (!row) return;
    const [, , name, svip, , value, vip] = row;
    this.txtName.text = name;
    this.compPower.visible = showsPower;
    if (showsPower) this.compPower.setValue(value);
    else if (hasEra(category.rankType)) showRankCom(this.eraBox, category, row, true);
    else updateRankText(this.txtDesc, category, row);
    this.vipBox.visible = true;
    setSVIPandVIP(vip, svip, this.vipBtn, this.vipNum);
  }

  /**
   * The leader stands for his guild, so his id goes to actorId.
   */
  fillFamilyRankBoxData(guild: RankedGuild | undefined): void {
    this.clear(guild?.leaderId ?? 0);
    if (!guild) return;
    this.txtName.text = guild.name;
    this.compPower.visible = true;
    this.compPower.setValue(guild.score);
  }

  showRankAvatar([, clothes, weapon, wing, , , , occ, , , , dragon, tattoo]: RankLook): void {
    this.model.visible = true;
    dress(this.model, { occ, clothes, weapon, wing, tattoo, dragon });
  }

  /** Long names are written smaller. */
  private centreEra(): void {
    const { eraTex } = this.eraBox;
    // Right edge of eraTex inside eraBox. In a box 176 wide, an edge at 220 gives scale 0.8 and x
    // 0; an edge at 100 gives scale 1 and x 38.
    const width = eraTex.x + eraTex.width * eraTex.scaleX;
    const scale = Math.min(1, this.width / width);
    this.eraBox.scale(scale, scale);
    this.eraBox.x = (this.width - width * scale) / 2;
  }

  /** The widget is as wide as its digits; its picture stands out on the left. */
  private centrePower(): void {
    const { width, scaleX } = this.compPower;
    // With widths of 176 and 289 and a scaleX of 0.5, the digits take 200 * 0.5 = 100 and x
    // becomes 38.
    this.compPower.x = (this.width - (width - POWER_PICTURE) * scaleX) / 2;
  }

  /** The model stays until the next one has come, if somebody stands there. */
  private clear(actorId: number): void {
    // An unchanged id keeps its model, since RankListPlane asks for no new look in that case.
    if (actorId !== this.actorId) this.model.visible = false;
    this.actorId = actorId;
    this.txtName.text = NOBODY;
    this.btnLIke.visible = actorId > 0;
    this.compPower.visible = this.eraBox.visible = this.txtDesc.visible = this.vipBox.visible = false;
  }
}
