import { deviceStorage } from "../../base/deviceStorage";
import { AppConfig } from "../../base/platform/AppConfig";
import { AppPlatform } from "../../base/platform/AppPlatform";
import { pageGlobals } from "../../base/platform/pageGlobals";
import { creatSdk } from "../../base/platform/sdk/creatSdk";
import type { AppSettings as ShellSettings } from "../../base/platform/sdk/VIRUZ";
import { ReportManager } from "../../base/report/ReportManager";
import { loader } from "../../engine/loader/LoaderManager";
import { Platform } from "../../engine/platform/Platform";
import type { RecommendedServer, ServerRecord } from "./backend";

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
  /** Root of the files in development. */
  readonly devCdnHttps?: string;
  readonly httpSn: string;
  /** Where review builds ask for servers; the root of their agreements when there is none. */
  readonly httpSnServer?: string;
  readonly https: string;
  readonly PackSnId: string;
  readonly PackID: string;
  /** Roots and package of a channel that has its own, by its name. */
  readonly channels?: Readonly<Record<string, Pick<SdkSettings, "cdnHttps" | "httpSn" | "PackSnId">>>;
  readonly app?: ShellSettings;
  /** The one server of test builds, and that of builds under review. */
  readonly testServer?: FixedServer;
  readonly reviewServer?: FixedServer;
  /** The app's filing number, and where it can be looked up. */
  readonly filingNumber?: string;
  readonly filingPage?: string;
  /** The game's id on Huawei's platform. */
  readonly huaweiAppId?: string;
  readonly hostIds?: Partial<typeof AppConfig.hostIds>;
  readonly chatMonitor?: typeof AppConfig.chatMonitor;
}

type FixedServer = Pick<
  ServerRecord,
  "dc_server_id" | "server_id" | "channel_num" | "open_time" | "login_host" | "login_port" | "sign"
>;

const FIRST_KEY = "_zv_hasEnter";
const OWN_CHANNEL = "ujw";
const OWN_CHANNEL_NOTICES = 16;
const OTHER_NOTICES = 1;
const NOTICE_IDS: readonly [flag: keyof typeof Platform, id: number][] = [
  ["isDouyin", 2],
  ["isMeituan", 6],
  ["isHuawei", 5],
  ["isQQ", 8],
  ["isApp", 61],
];

const inPackage = (path: string): string => (Platform.isApp ? `app/${path}` : path);
const appInfoPath = (): string => inPackage("res/appinfo.json");
const sdkInfoPath = (): string => inPackage("res/sdkinfo.json");
export const loginAtlasPath = (): string => inPackage("atlas/login.atlas");

/** A root that files can be put behind. */
export const getRightURL = (root: string): string => (root && !root.endsWith("/") ? `${root}/` : root);

/** What the client knows of its own build before it logs in. */
export class AppInfo {
  /** The login has told where a review build asks for servers. */
  private hasServerRoot = false;

  constructor(
    private readonly app: AppSettings,
    private readonly settings: SdkSettings,
  ) {
    AppPlatform.connect();
    AppConfig.versionType = (Platform.isApp && pageGlobals.appVersionType) || app.type;
    AppConfig.version = app.version;
    AppConfig.hideLog = app.log !== true;
    AppConfig.formal = app.formal ?? false;
    Object.assign(AppConfig.hostIds, settings.hostIds);
    Object.assign(AppConfig.chatMonitor, settings.chatMonitor);
    AppConfig.noticeRoot = this.getHttpReqURL(false);
    console.log("appCtype:", pageGlobals.appCType);
    creatSdk(settings, AppConfig.versionType, this.getHttpReqURL(true));
  }

  /** Reads both settings files and the login atlas; without them there is nothing to show. */
  static load(): Promise<AppInfo> {
    if (!deviceStorage.get(FIRST_KEY)) {
      ReportManager.isFirst = true;
      deviceStorage.set(FIRST_KEY, "1");
    }
    return new Promise((ready, failed) => {
      loader.load([appInfoPath(), sdkInfoPath(), loginAtlasPath()], (whole) => {
        console.log("AppInfo onLoaded; result=", whole);
        const app = loader.getRes<AppSettings>(appInfoPath());
        const sdk = loader.getRes<SdkSettings>(sdkInfoPath());
        if (whole && app && sdk) ready(new AppInfo(app, sdk));
        else failed(new Error("the settings of the game could not be read"));
      });
    });
  }

  get atlasPath(): string {
    return this.settings.atlasPath;
  }

  get noticeLines(): readonly string[] {
    return this.settings.string;
  }

  get filingNumber(): string {
    return this.settings.filingNumber ?? "";
  }

  get filingPage(): string {
    return this.settings.filingPage ?? "";
  }

  get huaweiAppId(): string {
    return this.settings.huaweiAppId ?? "";
  }

  /** Log in through the host's SDK; hosts without one show an account field. */
  get onSDK(): boolean {
    return (Platform.isWeChat || Platform.isApp) && this.wantsSDK;
  }

  isQA(): boolean {
    return AppConfig.versionType === "qa";
  }

  isSn(): boolean {
    return AppConfig.versionType === "sn";
  }

  /** The CDN's roots, with ";" between: version table, files, and where to try again. */
  getResourceURL(): string {
    if (this.channel) return this.channel.cdnHttps;
    if (this.isQA()) return this.settings.veloraCdnHttps;
    if (AppConfig.versionType !== "dev") return this.settings.cdnHttps;
    const root = this.settings.devCdnHttps ?? "/cdn/";
    return `;${root};${root}`;
  }

  root(place: number): string {
    return getRightURL(this.getResourceURL().split(";")[place] ?? "");
  }

  /** Where the login screen's own files lie. */
  get loginFiles(): string {
    return `${this.root(1)}${this.folder}/wx_login/`;
  }

  /** The CDN's folder; builds under review have their own. */
  get folder(): string {
    return AppConfig.isShenhe ? "sn_shenhe" : AppConfig.versionType;
  }

  getHttpReqURL(isServer: boolean): string {
    if (!this.isReviewType) return this.settings.https;
    const { httpSn } = this.channel ?? this.settings;
    return (isServer && this.hasServerRoot && this.settings.httpSnServer) || httpSn;
  }

  getPackID(): string {
    if (!this.isReviewType) return this.settings.PackID;
    return ((!this.hasServerRoot && this.channel) || this.settings).PackSnId;
  }

  /** Which host's notices the backend answers. */
  getNoticeID(): number {
    if (pageGlobals.appCType === OWN_CHANNEL) return OWN_CHANNEL_NOTICES;
    return NOTICE_IDS.find(([flag]) => Platform[flag])?.[1] ?? OTHER_NOTICES;
  }

  /** After the login the build speaks for its own operator, whatever the login says. */
  setSnServerHttpUrl(): void {
    this.hasServerRoot = true;
    const operator = Number.parseInt(this.settings.PackSnId, 10);
    if (pageGlobals.sdk && operator) pageGlobals.sdk._opid = operator;
  }

  /** The app's review build always plays on its own server. */
  get isReviewAnswer(): boolean {
    return !this.isSn() && pageGlobals.appDebugType === "0";
  }

  /** Test and review builds know their server without asking. */
  fixedAnswer(): RecommendedServer | null {
    const { testServer, reviewServer } = this.settings;
    if (this.isReviewAnswer && reviewServer) return fixed("验证体验服", 5, reviewServer, reviewServer.open_time);
    if (this.isQA() && testServer) return fixed("抖音17服", 4, testServer, testServer.open_time + 1);
    return null;
  }

  private get isReviewType(): boolean {
    return this.isSn() || this.isQA();
  }

  private get channel(): Pick<SdkSettings, "cdnHttps" | "httpSn" | "PackSnId"> | undefined {
    return this.settings.channels?.[pageGlobals.appCType ?? ""];
  }

  private get wantsSDK(): boolean {
    if (this.isSn()) return true;
    if (pageGlobals.appDebugType === "0") return false;
    if (Platform.isApp && AppPlatform.shell?.system === "ios") return true;
    return this.app.sdk ?? true;
  }
}

function fixed(name: string, zone: number, server: FixedServer, NowTime: number): RecommendedServer {
  const record: ServerRecord = { ...server, name, zone, status: 1, is_recommand: 0 };
  return { NowTime, EndTime: NowTime - 1, list: { server: record, new_register: 0, is_submission: 0 } };
}
