import { LeaveScenceAlert } from "../bossHome/LeaveScenceAlert";

/** Who has struck the player down on the nine floors, and when he rises. */
export class NineKilledAlert extends LeaveScenceAlert {}
