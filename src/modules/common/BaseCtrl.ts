/** The base of every feature controller: speaks with the server and fills the model. */
export class BaseCtrl {
  private static readonly made = new Map<new () => BaseCtrl, BaseCtrl>();

  /** The one instance of a controller class, made at its first use. */
  static single<T extends BaseCtrl>(Class: new () => T): T {
    let ctrl = BaseCtrl.made.get(Class);
    if (!ctrl) BaseCtrl.made.set(Class, (ctrl = new Class()));
    return ctrl as T;
  }

  /** After a return to the login screen every controller is made anew, with nothing of the last account in it. */
  static forgetAll(): readonly BaseCtrl[] {
    const all = [...BaseCtrl.made.values()];
    BaseCtrl.made.clear();
    return all;
  }

  /** Subscribes to the server's messages and to events, once for each login. */
  setup(): void {}

  /** Ties the feature's red points to its functions. */
  redDotInit(): void {}

  /** Asks the server for the feature's data once the first map is loaded. */
  requstData(): void {}

  /** Takes away what stands on the screen; all that the controller listens to ends by itself. */
  dispose(): void {}
}
