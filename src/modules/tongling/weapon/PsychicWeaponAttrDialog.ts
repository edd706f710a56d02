/*
 * Shows the formation's level, attributes and conditions, and raises it on a tap. Each refresh
 * reads the level from PsychicModel and the rows from PsychicFormationCfg, and keeps nothing in
 * the dialog itself. A raise goes out through PsychicCtrl, and its outcome comes back as an event
 * that refreshes the view.
 */
import type { RowOf } from "../../../../content/table";
import { GlobalData } from "../../../base/GlobalData";
import { formatHtmlStrByColor } from "../../common/htmlTexts";
import { SuccessEffectCtrl } from "../../common/SuccessEffectCtrl";
import { ExteriorCfg } from "../../config/ExteriorCfg";
import { PsychicFormationCfg } from "../../config/psychicTables";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import { PsychicCtrl } from "../PsychicCtrl";
import { PsychicModel } from "../PsychicModel";
import { PsychicWeaponAttrUI } from "../ui/PsychicWeaponAttrUI";
import { showAttrLines } from "./attrLines";

type Formation = RowOf<"psychic_formation">;

const [GOOD, BAD] = ["#2be45c", "#ef432c"];
const ROSE = "resources/icon/title/font_shengjichenggong.png";

/** The formation in which four spirits stand together. */
export class PsychicWeaponAttrDialog extends PsychicWeaponAttrUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.decTex.style, { fontSize: 22, color: "#b8bfc9", align: "center", leading: 8 });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PSYCHIC_FORMATION_UP", this, this.raised);
    this.addAutoListener(GlobalData.dispatcher, "PSYCHIC_INFO", this, this.freshUI);
    this.addAutoListener(this.upBtn, "click", this, this.upHandler);
  }

  override onOpened(): void {
    super.onOpened();
    this.freshUI();
  }

  private get formationId(): number {
    // The dialog deals with the first formation of the table; an empty table gives id 0.
    return PsychicFormationCfg.instance.getAllCfg()[0]?.id ?? 0;
  }

  private freshUI(): void {
    const { formationId } = this;
    const formations = PsychicFormationCfg.instance;
    // The second entry of the record is the level; without a record the formation counts as level
    // 0, not yet activated.
    const level = PsychicModel.instance.getZhenfa(formationId)?.[1] ?? 0;
    // A null row for level + 1 means that the top is reached: the condition is emptied, the button
    // goes and maxImg takes its place.
    const next = formations.getCfg(formationId, level + 1);
    this.lvTex.text = level > 0 ? `${level}级` : "未激活";
    this.fzImg.gray = level === 0;
    // What waits shows before there is anything.
    showAttrLines(this.attrBox, (formations.getCfg(formationId, level) ?? next)?.attrs ?? [], 1);
    this.decTex.innerHTML = next ? this.conditionOf(next) : "";
    this.upBtn.visible = next !== null;
    this.maxImg.visible = next === null;
    this.upBtn.label = level > 0 ? "升级" : "激活";
    this.rpImg.visible = PsychicModel.instance.checkFormation(formationId);
  }

  /**
   * Marks each spirit by whether its star suffices and writes two names on the first line, the
   * others on the second.
   */
  private conditionOf({ occ, needStar }: Formation): string {
    const spirits = occ.map((showId) => {
      const star = PsychicModel.instance.getSkinInfoById(showId)?.[1] ?? 0;
      const name = ExteriorCfg.instance.getCfgById(showId)?.name ?? "";
      // The star is capped at the need, so a spirit of 7 stars where 5 are needed reads 5/5 in
      // green, and one of 3 stars reads 3/5 in red.
      return formatHtmlStrByColor(star >= needStar ? GOOD : BAD, `${name} ${Math.min(star, needStar)}/${needStar}`);
    });
    return `以下幻化均达到${needStar}星<br/>${spirits.slice(0, 2).join("　")}<br/>${spirits.slice(2).join("　")}`;
  }

  private upHandler(): void {
    const { formationId } = this;
    // The same check that lights the dot decides here, so a request leaves exactly when the dot's
    // condition holds.
    if (PsychicModel.instance.checkFormation(formationId)) PsychicCtrl.instance.UpPsychicFormationLv(formationId);
    else SystemNoticeManager.instance.addNotice("幻化星级未达到要求", true);
  }

  private raised(code: number): void {
    // Code 0 is success and plays the effect. The view is refreshed for other codes too.
    if (code === 0) SuccessEffectCtrl.instance.play(ROSE);
    this.freshUI();
  }
}
