/** What the host learns of a role. */
export interface RoleReport {
  /**
   * Callers may leave it out; the app's reports carry 2 for a new role and 4 for a level gained.
   */
  dataType?: number;
  /**
   * The app's reports carry a shortened id: 1234567890 goes out as 12347890, and 123456 as 1234.
   */
  server_id: number;
  readonly role_id: string;
  readonly role_name: string;
  readonly level: number;
  readonly server_name: string;
  readonly create_time: number;
  readonly lastLevelUp_time?: string;
  readonly extraData?: string;
  readonly vip?: number;
  readonly power?: number;
  readonly gold?: number;
  readonly familyName?: string;
  readonly coinNum: number;
}

/** A signed order, ready for the host's payment. */
export interface PayData {
  readonly uid: string;
  /** Yuan. */
  readonly amount: number;
  readonly currency: "CNY";
  readonly role_id: number;
  readonly product_id: string | number;
  readonly product_name: string;
  /**
   * Reaches the market as `cpOrderID`.
   */
  readonly game_unique_code: string;
  readonly game_req_time: number;
  readonly game_sign: string;
  readonly extend: string;
  readonly payNotifyUrl: "";
  readonly productDesc: "";
  /**
   * Becomes text in the market order, 2 turning into "2".
   */
  readonly vip: number;
  readonly role_name: string;
  readonly level: number;
  readonly server_id: number;
  readonly server_name: string;
  readonly coinNum: number;
  readonly power: number;
}
