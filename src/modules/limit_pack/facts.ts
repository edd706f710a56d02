import { LimitPackModel } from "./LimitPackModel";

/** When the first of the packs on sale is gone, on the server's clock; null without any. */
export const limitPackFacts = { end: (): number | null => LimitPackModel.instance.getCountDown() || null };
