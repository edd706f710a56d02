import { AppConfig } from "../../base/platform/AppConfig";
import { loader } from "../../engine/loader/LoaderManager";

interface AppSettings {
  readonly type: string;
  readonly version: string;
  readonly log?: boolean;
  readonly formal?: boolean;
  readonly sdk?: boolean;
}

interface SdkSettings {
  readonly type: number;
  /** Folder of the login screen's logo and background. */
  readonly atlasPath: string;
  /** Lines of the legal notice at the foot of the login screen. */
  readonly string: readonly string[];
  readonly cdnHttps: string;
  readonly veloraCdnHttps: string;
  readonly httpSn: string;
  readonly https: string;
  readonly PackSnId: string;
  readonly PackID: string;
}

const APP_SETTINGS = "res/appinfo.json";
const SDK_SETTINGS = "res/sdkinfo.json";
export const LOGIN_ATLAS = "atlas/login.atlas";
const WEB_NOTICES = 0;

const slashed = (root: string): string => (root && !root.endsWith("/") ? `${root}/` : root);

/** What the client knows of its own build before it logs in. */
export class AppInfo {
  private constructor(
    private readonly app: AppSettings,
    private readonly sdk: SdkSettings,
  ) {
    AppConfig.versionType = app.type;
    AppConfig.version = app.version;
    AppConfig.hideLog = app.log !== true;
    AppConfig.formal = app.formal ?? false;
  }

  /** Reads both settings files and the login atlas; without them there is nothing to show. */
  static load(): Promise<AppInfo> {
    return new Promise((ready, failed) => {
      loader.load([APP_SETTINGS, SDK_SETTINGS, LOGIN_ATLAS], (whole) => {
        const app = loader.getRes<AppSettings>(APP_SETTINGS);
        const sdk = loader.getRes<SdkSettings>(SDK_SETTINGS);
        if (whole && app && sdk) ready(new AppInfo(app, sdk));
        else failed(new Error("the settings of the game could not be read"));
      });
    });
  }

  get atlasPath(): string {
    return this.sdk.atlasPath;
  }

  get noticeLines(): readonly string[] {
    return this.sdk.string;
  }

  /** Builds under review have a backend of their own. */
  get isReviewBuild(): boolean {
    return this.app.type === "sn" || this.app.type === "qa";
  }

  /** The CDN's roots: version table, files, and where to try again. */
  get roots(): string {
    return this.app.type === "qa" ? this.sdk.veloraCdnHttps : this.sdk.cdnHttps;
  }

  root(place: number): string {
    return slashed(this.roots.split(";")[place] ?? "");
  }

  /** Where the login screen's own files lie. */
  get loginFiles(): string {
    return `${this.root(1)}${this.app.type}/wx_login/`;
  }

  get backend(): string {
    return this.isReviewBuild ? this.sdk.httpSn : this.sdk.https;
  }

  get packId(): string {
    return this.isReviewBuild ? this.sdk.PackSnId : this.sdk.PackID;
  }

  /** Which host's notices the backend answers. */
  get noticeId(): number {
    return WEB_NOTICES;
  }
}
