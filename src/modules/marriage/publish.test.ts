/*
 * Ticks tags in the publishing dialog through its select handler and checks what reaches the
 * controller, whose sending is stubbed.
 */
import "../../../test/views";
import { expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { MarriageCtrl } from "./MarriageCtrl";
import { MarriagePublishAlert } from "./MarriagePublishAlert";
import type { MarriagePublishItem } from "./MarriagePublishItem";

it("publishes exactly three tags, in the order in which they stand", async () => {
  await useTables({ blend: [{ id: 90024, texts: Array.from({ length: 12 }, (_, i) => `标签${i + 1}`) }] });
  const send = vi.spyOn(MarriageCtrl.instance, "MarriageSendUserToPool").mockImplementation(() => {});
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation(() => {});
  const dialog = MarriagePublishAlert.create();
  dialog.onOpened();
  const { itemPane } = dialog;
  // Tags count from 1, the handler's index from 0.
  const tick = (tag: number): void => itemPane.selectHandler?.(tag - 1);
  // Reads the ticks in the order of the cells, not in that of the clicks.
  const ticked = (): number[] =>
    (itemPane.cells as MarriagePublishItem[]).flatMap(({ gou, data }) => (gou.visible ? [data ?? 0] : []));

  for (const tag of [5, 1]) tick(tag);
  dialog.btnPub.event("click");
  expect([send.mock.calls, notice.mock.lastCall?.[0]]).toEqual([[], "请至少选择3个标签"]);
  // 9 is the third tag and is taken; 2 would be the fourth, so it only brings the notice.
  for (const tag of [9, 2]) tick(tag);
  expect([ticked(), notice.mock.lastCall?.[0]]).toEqual([[1, 5, 9], "最多选择3个标签"]);
  dialog.btnPub.event("click");
  // Sent once and in rising order, though ticked as 5, 1, 9.
  expect(send.mock.calls).toEqual([[[1, 5, 9]]]);
});
