import { Deed } from "./messages";
import { PartnerCtrl } from "./PartnerCtrl";
import { PartnerModel } from "./PartnerModel";

/** What others ask of the partners. */
export const partnerFacts = {
  /** The heads of the partners who fight beside the player, by their duty from 1 to 3; "" for nobody. */
  head(duty: number): string {
    const { cfg } = PartnerModel.instance;
    return cfg.getCfgByOccId(PartnerModel.instance.getGroupDataByGroup(duty)?.groupMember ?? 0)?.head ?? "";
  },
  /** Asks the server to awaken a partner. */
  awaken: (partnerId: number): void => PartnerCtrl.instance.PartnerDoTypeReq(partnerId, Deed.awaken),
};
