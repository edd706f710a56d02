/** What the native app shell offers; it puts itself here before the game starts. */
export interface AppShell {
  readonly system: "android" | "ios" | "other";
  readonly model: string;
  /** Kilobytes. */
  readonly memorySize: number;
  /** The native class of that name, through which functions of the app are called. */
  nativeClass(name: string): NativeClass;
  /** The shop's account and pay calls take JSON texts; what comes of them arrives elsewhere. */
  readonly market: {
    login(json: string, answered: (answer: unknown) => void): void;
    logout(json: string, answered: (answer: unknown) => void): void;
    pay(json: string, answered: (answer: unknown) => void): void;
  };
  /** Covered device pixels at the top. */
  screenOffset(): number;
  copy(text: string): void;
  setCrashID(actorId: number): void;
}

interface NativeClass {
  call(name: string, ...args: readonly unknown[]): unknown;
}

/** The native app shell around the game; elsewhere its functions do nothing. */
export class AppPlatform {
  static shell: AppShell | null = null;
  static _nativeExporter: NativeClass | null = null;

  /** Finds the class through which the app's functions are called. */
  static connect(): void {
    const { shell } = AppPlatform;
    AppPlatform._nativeExporter = null;
    if (!shell) return;
    if (shell.system === "android") AppPlatform._nativeExporter = shell.nativeClass("tidewell.JavaExporter");
    else if (shell.system === "ios") AppPlatform._nativeExporter = shell.nativeClass("MySDK");
    else console.error("error platform");
  }

  static callAppFunc(funcName: string, ...args: readonly unknown[]): unknown {
    return AppPlatform._nativeExporter?.call(funcName, ...args);
  }

  static callAppFuncOneArg(funcName: string, arg: unknown): unknown {
    if (AppPlatform.shell?.system !== "ios") return AppPlatform._nativeExporter?.call(funcName, arg);
    AppPlatform._nativeExporter?.call(`${funcName}:`, arg);
    return undefined;
  }

  static getScreenOffset(): number {
    return AppPlatform.shell?.screenOffset() ?? 0;
  }

  static copy(text: string): void {
    AppPlatform.shell?.copy(text);
  }

  /** Crash reports name the role. */
  static setCrashID(actorId: number): void {
    AppPlatform.shell?.setCrashID(actorId);
  }
}
