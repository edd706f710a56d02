import { ResBackModel } from "./ResBackModel";

/** Missed rewards can be fetched back. */
export const resBackFacts = { hasBackRes: (): boolean => ResBackModel.instance.hasBackRes() };
