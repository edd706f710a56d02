import { ZhizunModel } from "./ZhizunModel";

/** The supreme privilege. */
export const zhizunFacts = { isActive: (): boolean => ZhizunModel.instance.state > 0 };
