/** Which host the client runs in. All false in a browser; the host's entry sets its own before anything starts. */
export const Platform = {
  /** The native app shell. */
  isApp: false,
  /** WeChat and the hosts that run its family of adapters, Huawei quick games among them. */
  isWeChat: false,
  isRealWeChat: false,
  isQQ: false,
  isDouyin: false,
  isHuawei: false,
  isMeituan: false,
  isAlipay: false,
  /** The host's system information names iOS 14. */
  isIOS14: false,
};
