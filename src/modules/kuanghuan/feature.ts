import type { Feature } from "../core/Feature";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";

const ENTRY = 272;
const PAGES = [
  [27260, "kuanghuanLoginRP"],
  [27250, "kuanghuanLotteryRP"],
  [27270, "kuanghuanLimitRP"],
] as const;

export default {
  ways: { [ENTRY]: firstPage },
} satisfies Feature;

/** The entry opens the first page that has something new, else the first that is open. */
function firstPage(): number {
  const open = PAGES.filter(([id]) => FuncOpenModel.instance.getFuncIsOpen(id));
  const lit = open.length === PAGES.length && PAGES.find(([, name]) => RedPointCtrl.instance.getRPProperty(name));
  return (lit || open[0])?.[0] ?? ENTRY;
}
