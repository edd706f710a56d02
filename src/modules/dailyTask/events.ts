export {};

declare module "../../base/GameEvents" {
  interface RedPoints {
    dailytaskCalendar: boolean;
  }
}
