import type { WindowRule } from "../core/windowRules";
import { noticeError } from "../notice/noticeError";
import { jiazuFacts } from "./facts";

const NO_GUILD = 42708;

export const isMember = (): boolean => jiazuFacts.guildId() !== "";

/** Only members of a guild come in; all others are told why. */
export const forMembers = (windowId: number): WindowRule => ({
  way() {
    if (isMember()) return windowId;
    noticeError(NO_GUILD);
    return 0;
  },
});
