import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { featureFacts } from "../player/roleFacts";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";

/** Answers the id to go on with, or 0 when the rule has done everything itself. */
type Rule = (id: number) => number;

const RECHARGE = 111;
const FIRST_PAY = 118;
const GUILD_HALL = 2437;
const NO_GUILD = 42708;

/** Functions that share the window of the trials. */
const TRIALS = [24, 25, 219, 220, 221, 20350, 20340];
const TRIAL_WINDOW_FUNCTION = 63;
/** The carnival: its entry opens the first of these that has something new, else the first that is open. */
const CARNIVAL = [
  [27260, "kuanghuanLoginRP"],
  [27250, "kuanghuanLotteryRP"],
  [27270, "kuanghuanLimitRP"],
] as const;

/** Where opening a window or a function takes another way. Features add the rules that need their own state. */
class WindowRules {
  private readonly functions = new Map<number, Rule>();
  /** Ties the window of an activity template to the function that it serves now. */
  bindPanel: (windowId: number, funcId: number) => void = () => {};

  forFunctions(funcIds: readonly number[], rule: Rule): void {
    for (const id of funcIds) this.functions.set(id, rule);
  }

  /** Answers 0 when the player has been told why the window stays closed. */
  windowToOpen(windowId: number): number {
    if (windowId === RECHARGE && featureFacts.firstPayState() <= 0) return FIRST_PAY;
    if (windowId !== GUILD_HALL || featureFacts.guildName()) return windowId;
    noticeError(NO_GUILD);
    return 0;
  }

  functionToOpen(funcId: number): number {
    const asked = this.functions.get(funcId)?.(funcId) ?? funcId;
    if (asked === 272) return carnival();
    if (asked === 125 && FuncOpenModel.instance.getFuncIsOpen(164)) return 164;
    return TRIALS.includes(asked) ? TRIAL_WINDOW_FUNCTION : asked;
  }
}

function carnival(): number {
  const open = CARNIVAL.filter(([id]) => FuncOpenModel.instance.getFuncIsOpen(id));
  const lit = open.length === CARNIVAL.length && CARNIVAL.find(([, name]) => RedPointCtrl.instance.getRPProperty(name));
  return (lit || open[0])?.[0] ?? 272;
}

export const windowRules = new WindowRules();
