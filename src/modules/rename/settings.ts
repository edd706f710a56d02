import type { RedPoint } from "../../base/GameEvents";
/** The numbers of the settings that have a name in the code; all others stand in the `setting` table. */
export const Setting = { music: 1, effects: 2, signIn: 15, timedActivity: 16 } as const;

/** Groups of the `setting` table. */
export const LOOKS = 19;

/** What waits behind the button of the announcements. */
export const NEWS: readonly RedPoint[] = ["announcementRP", "feedBackRP"];
