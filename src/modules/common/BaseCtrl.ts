/** The base of every feature controller: speaks with the server and fills the model. */
export class BaseCtrl {
  private static readonly made = new Map<new () => BaseCtrl, BaseCtrl>();

  /** The one instance of a controller class, made at its first use. */
  static single<T extends BaseCtrl>(Class: new () => T): T {
    let ctrl = BaseCtrl.made.get(Class);
    if (!ctrl) BaseCtrl.made.set(Class, (ctrl = new Class()));
    return ctrl as T;
  }

  /** Subscribes to the server's messages and to events; runs again after a return to the login screen. */
  setup(): void {}

  /** Ties the feature's red points to its functions. */
  redDotInit(): void {}

  /** Asks the server for the feature's data once the first map is loaded. */
  requstData(): void {}

  dispose(): void {}

  reset(): void {}
}
