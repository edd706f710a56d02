import { type CompanionKind, eventsOf, redPointsOf } from "../companion/CompanionKind";
import { PetCfg } from "../config/PetCfg";
import { type PetRecord, petMessages } from "./messages";

/** Pets among the companions. */
export const pets: CompanionKind<PetRecord> = {
  title: "宠物",
  funcId: 310,
  functions: { stars: 298, equips: 297, talents: 296 },
  messages: petMessages,
  cfg: PetCfg,
  materials: 61,
  points: [94850001, 94850002, 94850003],
  resetCost: 62004,
  events: eventsOf("PET"),
  redPoints: redPointsOf("pet"),
};
