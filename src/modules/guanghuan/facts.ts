import { GuangHuanModel } from "./GuangHuanModel";

/** The halo, a privilege that is paid for. */
export const guanghuanFacts = {
  /** When it is no longer cheaper, on the server's clock. */
  end: (): number => GuangHuanModel.instance.GuanghuanTotleInfo?.[6] ?? 0,
  flag: (): boolean => GuangHuanModel.instance.flag,
  /** Goes on when the halo allows to spend several attempts at once. The copy is named by its scene type or function. */
  checkCanJoinTimes: (copy: number, allowed: () => void): void =>
    GuangHuanModel.instance.checkCanJoinTimes(copy, allowed),
};
