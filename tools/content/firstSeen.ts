/** What a new player sees one after the other: drawn before the rest. */
const steps: readonly RegExp[] = [
  /^(atlas|login_\w+|detail)\//,
  /^res\/atlas\/(common|bottom_tab|zhujiemian|left_top|common_sg|top|item)\./,
  /^resources\/charactor\/((role|weapon)\/\d*[12]\/(std|run)|partner|monster\/3001)/,
  /^resources\/charactor\/(role|weapon)\/\d*[12]\/skill/,
  /^resources\/(map\/1001|batch_image)\//,
  /^resources\/ui_effect\//,
];

/** The step of all that a player sees later, if ever. */
export const LATER = steps.length;

export function stepOf(path: string): number {
  const step = steps.findIndex((files) => files.test(path));
  return step < 0 ? LATER : step;
}
