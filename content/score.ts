import { convertScore } from "../src/utils/attr/convertScore";

/** Attack and defence count in both schools. */
const GENERAL: Readonly<Record<number, number>> = { 200: 1, 201: 1, 202: 3, 203: 3 };

/** How strong attributes make a role, for rows that say it. */
export const scoreOf = (attrs: readonly (readonly [attrId: number, value: number])[]): number =>
  convertScore({ getAttrValue: (id) => attrs.find(([attrId]) => attrId === (GENERAL[id] ?? id))?.[1] ?? 0 });
