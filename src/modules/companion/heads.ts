import type { RedPoint } from "../../base/GameEvents";
import { getIconPartnerType } from "../common/partnerTypes";
import { POSITIONS } from "../config/CompanionCfg";
import type { CompanionModel } from "./CompanionModel";
import type { HeadVO } from "./PartnerHead";

type Names = readonly (readonly RedPoint[])[];

/** Who stands at each position, could be called there, or waits until it opens; each head lights for its red points. */
export const headsOf = (
  model: Pick<CompanionModel, "cfg" | "getGroupDataByGroup" | "getItemsByGroups" | "getMembersOf" | "getStar">,
  redPoints: Names,
): HeadVO[] =>
  POSITIONS.map((type, i) => {
    const { groupMember = 0, groupLevel = 1 } = model.getGroupDataByGroup(type) ?? {};
    const member = model.cfg.getCfgByOccId(groupMember);
    const waiting = member ? null : model.getItemsByGroups(type);
    const shown = member ?? waiting ?? model.getMembersOf(type).find(({ occ }) => model.getStar(occ) > 0);
    return {
      head: shown?.head ?? "",
      canActivate: waiting !== null,
      typeIcon: getIconPartnerType(type),
      level: `${groupLevel}级`,
      status: waiting ? "可激活" : shown && !member ? "待上阵" : "",
      quality: waiting ? 0 : (shown?.quality ?? 0),
      redPoints: redPoints[i] ?? [],
    };
  });

/** Only the signs of the positions. */
export const plainHeads = (redPoints: readonly RedPoint[]): HeadVO[] =>
  POSITIONS.map((type, i) => ({ head: getIconPartnerType(type), redPoints: redPoints.slice(i, i + 1) }));
