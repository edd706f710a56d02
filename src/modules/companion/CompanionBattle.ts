/*
 * Shows for three positions who stands there and, if the model knows somebody better, that member
 * with a button to send him. Opening decides between partners and pets, and the matching
 * controller and model are looked up at each use. Everything is drawn from the model; a click only
 * sends a request, and the picture changes when an event tells of new data.
 */
import { GlobalData } from "../../base/GlobalData";
import { getIconPartnerType, PARTNER_TYPES } from "../common/partnerTypes";
import { POSITIONS } from "../config/CompanionCfg";
import { ctrlOf, PARTNERS } from "./ctrls";
import { headsOf } from "./heads";
import { type BattleRowUI, CompanionBattleUI } from "./ui/CompanionBattleUI";

/**
 * Covers both kinds, so a change of either redraws whichever is shown.
 */
const CHANGES = ["PARTNER_GROUP_DATA", "PARTNER_LIST", "PET_GROUP_DATA", "PET_LIST"] as const;

/** Who stands at the positions, and who would do better there. */
export class CompanionBattle extends CompanionBattleUI {
  private whose = PARTNERS;

  protected override addListeners(): void {
    super.addListeners();
    for (const change of CHANGES) this.addAutoListener(GlobalData.dispatcher, change, this, this.redraw);
    // Each button passes its row index, which also finds the position and the better member.
    for (const [i, { goBtn }] of this.rows.entries()) this.addAutoListener(goBtn, "click", this, this.deploy, [i]);
  }

  protected override setOpenParam(param: readonly [whose: number] | null): void {
    this.whose = param?.[0] ?? PARTNERS;
    this.redraw();
  }

  /**
   * The order must match `POSITIONS`, `PARTNER_TYPES` and the list of better members, which are
   * all read by the same index.
   */
  private get rows(): readonly BattleRowUI[] {
    return [this.row1, this.row2, this.row3];
  }

  private redraw(): void {
    const { model } = ctrlOf(this.whose);
    const heads = headsOf(model, []);
    const better = model.getReplaceBattleList();
    for (const [i, row] of this.rows.entries()) {
      const type = POSITIONS[i] ?? 1;
      const standing = model.cfg.getCfgByOccId(model.getGroupDataByGroup(type)?.groupMember ?? 0);
      const head = heads[i];
      // The frame of the position is kept and only the face is put in; an empty position gets no
      // face.
      if (head) row.standing.show({ ...head, head: standing?.head ?? "", canActivate: false, status: "" });
      row.standingTxt.text = standing?.name ?? `${PARTNER_TYPES[i]}空缺`;
      // An index without a proposal is looked up as id 0; a null row then switches the whole right
      // side off.
      const next = model.cfg.getCfgByOccId(better[i] ?? 0);
      const hasBetter = next !== null;
      for (const part of [row.arrowImg, row.better, row.betterTxt, row.goBtn, row.dotImg]) part.visible = hasBetter;
      row.bestTxt.visible = !hasBetter;
      // The `||` lets an empty tip fall through to the general text, which `??` would not do.
      row.bestTxt.text = standing ? "已是最佳人选" : model.getPositionTip(type) || "还没有合适的人选";
      if (!next) continue;
      row.better.show({
        head: next.head,
        quality: next.quality,
        redPoints: [],
        typeIcon: getIconPartnerType(next.groupType),
        level: `${model.getStar(next.occ)}星`,
      });
      row.betterTxt.text = next.name;
    }
  }

  private deploy(i: number): void {
    const ctrl = ctrlOf(this.whose);
    // Looked up again at the click rather than remembered from drawing, so the newest proposal is
    // sent. An id of 0 sends nothing.
    const id = ctrl.model.getReplaceBattleList()[i] ?? 0;
    if (id > 0) ctrl.setReq(id, POSITIONS[i] ?? 1);
  }
}
