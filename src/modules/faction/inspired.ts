import { BlendCfg } from "../config/BlendCfg";
import { COPPER_INSPIRES, INGOT_INSPIRES } from "./rules";

/** What an inspiration costs, by what share it raises the attack, and how often it can be had. */
export function inspiration(parameter: typeof COPPER_INSPIRES | typeof INGOT_INSPIRES) {
  const [price = 0, share = 0, most = 0] = BlendCfg.instance.getIntParam(parameter) ?? [];
  return { price, share, most };
}

export const inspiredShare = (copper: number, ingots: number): number =>
  inspiration(COPPER_INSPIRES).share * copper + inspiration(INGOT_INSPIRES).share * ingots;
