/*
 * Shows a reward page with made-up rows on a bare stage, without the rest of the game. The default
 * function sets the view size and the CDN, opens the files, then waits for config tables and
 * atlases before it creates the page. SamplePage works out its rows from a fixed sum and a set of
 * claimed ids, which a tap on a ready row extends.
 */
import { ResourcePool } from "../../base/assets/ResourcePool";
import { CommonConfig } from "../../base/CommonConfig";
import { configStore } from "../../base/config/ConfigStore";
import type { GameEvent } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import type { Sprite } from "../../engine/display/Sprite";
import { loader } from "../../engine/loader/LoaderManager";
import { LayerManager } from "../../modules/layer/LayerManager";
import { type Claimable, ClaimState } from "../../modules/widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../../modules/widgets/ClaimPage";
import { openFiles } from "../openFiles";

/**
 * Turns the pool's callback into a promise; missing data rejects it with the url as message.
 */
const load = (url: string): Promise<ArrayBuffer> =>
  new Promise((ready, failed) =>
    ResourcePool.instance.load(url, (_, __, data) => (data ? ready(data) : failed(new Error(url)))),
  );

const HOUR = 3_600_000;
const [INGOT, STONE, CHEST, SCROLL] = [90240001, 90140001, 11840001, 16530001];

/** Rewards in all states: tap one that is ready, and it is claimed. */
class SamplePage extends ClaimPage {
  protected readonly title = "累计充值";
  protected readonly about = "活动期间累计充值达到指定数额\n即可领取丰厚奖励";
  protected readonly changes: readonly GameEvent[] = [];
  /**
   * With a sum of 328, rows 1 and 2 start as claimed, 3 and 4 (98 and 198) are ready, 5 and 6 (648
   * and 2000) are not yet reached.
   */
  private readonly claimed = new Set([1, 2]);
  private readonly sum = 328;
  /**
   * Read once when the page is created, so serverTime must be set by then.
   */
  private readonly until = GlobalData.serverTime + 55 * HOUR;

  protected override get end(): number {
    return this.until;
  }

  protected override get foot(): ClaimFoot {
    return { text: `活动期间已充值：${this.sum}元`, button: ["前往充值", () => {}] };
  }

  /**
   * Built anew on each read, so it follows the claimed set. Row 1 gets 2 rewards, row 2 gets 3,
   * and from row 4 on all 5 are shown. Being claimed goes before being reached.
   */
  protected get rows(): Claimable[] {
    return [6, 30, 98, 198, 648, 2000].map((needed, i): Claimable => {
      const id = i + 1;
      const isReached = this.sum >= needed;
      return {
        id,
        text: `累计充值<span style="color:#ffd592">${needed}元</span>`,
        progress: [this.sum, needed],
        rewards: [
          [INGOT, needed * 10],
          [STONE, 5 * id],
          [CHEST, id],
          [SCROLL, 1],
          [STONE, 2],
        ].slice(0, 2 + i),
        state: this.claimed.has(id) ? ClaimState.claimed : isReached ? ClaimState.ready : ClaimState.notYet,
        ...(id === 6 && { lock: "VIP5可领取" }),
        // The id has to be in the set before refresh, or the row would still be drawn as ready.
        claim: () => {
          this.claimed.add(id);
          this.refresh();
        },
        go: ["前往", () => {}],
      };
    });
  }
}

export default async function claims(stage: Sprite): Promise<void> {
  CommonConfig.viewWidth = stage.width;
  CommonConfig.viewHeight = stage.height;
  PlatParams.cdn = "/cdn/;/cdn/;/bak/";
  openFiles();
  // One bundle after another, in the order k, o, p, z.
  for (const last of "kopz") configStore.loadBundle(await load(`datas/configBytes${last}.obj`));
  await new Promise<void>((ready) =>
    loader.load(
      ["common", "item"].map((name) => `res/atlas/${name}.atlas`),
      () => ready(),
    ),
  );
  // Must come before SamplePage.create, which derives its end from it.
  GlobalData.serverTime = Date.now();
  LayerManager.instance.init();
  stage.addChild(SamplePage.create());
}
