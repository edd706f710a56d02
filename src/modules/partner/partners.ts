import { type CompanionKind, eventsOf, redPointsOf } from "../companion/CompanionKind";
import { PartnerCfg } from "../config/PartnerCfg";
import { type PartnerRecord, partnerMessages } from "./messages";

/** Partners among the companions. */
export const partners: CompanionKind<PartnerRecord> = {
  title: "伙伴",
  funcId: 300,
  functions: { stars: 901501, equips: 901502, talents: 901504 },
  messages: partnerMessages,
  cfg: PartnerCfg,
  materials: 51,
  points: [94650001, 94650002, 94650003],
  resetCost: 61004,
  events: eventsOf("PARTNER"),
  redPoints: redPointsOf("partner"),
};
