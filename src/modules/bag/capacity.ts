import { BlendCfg } from "../config/BlendCfg";
import { PrivilegeCfg } from "../config/PrivilegeCfg";

/** How many cells a bag has: a global parameter and, for two bags, what the VIP level adds. */

const CELLS: Readonly<Record<number, number>> = {
  0: 10001,
  1: 10002,
  2: 10003,
  3: 10004,
  5: 10008,
  6: 10008,
  7: 10010,
  8: 10000,
  9: 10011,
  10: 280010,
  11: 400023,
};
const PRIVILEGE: Readonly<Record<number, number>> = { 0: 3, 1: 2 };

export function capacityOf(bagId: number, vipLevel: number): number {
  const parameter = CELLS[bagId];
  if (!parameter) return 0;
  const privilege = PRIVILEGE[bagId];
  const extra = privilege ? PrivilegeCfg.instance.getVipInfoByLevel(vipLevel, privilege)?.[1] : 0;
  return (BlendCfg.instance.getIntParam(parameter)?.[0] ?? 0) + (extra ?? 0);
}
