import { BlendCfg } from "../config/BlendCfg";

const TAGS = 90024;
const GROUNDS = 4;

/** By what those who look for a partner describe themselves; tags count from 1. */
export const tagIds = (): number[] => (BlendCfg.instance.getStringParam(TAGS) ?? []).map((_, place) => place + 1);

/** "" when there is no such tag. */
export const tagText = (id: number): string => BlendCfg.instance.getStringParam(TAGS)?.[id - 1] ?? "";

export const tagGround = (id: number): string => `qingyuan/tab_qingyuan_biaoqian${((id - 1) % GROUNDS) + 1}.png`;
