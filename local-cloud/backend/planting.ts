/*
 * Turns seedlings into planted trees or square metres, and vouchers into seedlings. Planting
 * checks the request against the project's cost and the user's balance before it writes the
 * expense, the user's count and the total for all users.
 */
import { type Account, type Cloud, Refusal } from '../cloud';
import { documentWith, userWith } from './groups';
import { costOf } from './projects';
import { earn, enter } from './seedlings';

const TOTALS = 'seedlings/allSeedlings';

/** Spends seedlings on whole trees or square metres. */
export function plantTrees(cloud: Cloud, { uid }: Account, body: Record<string, unknown>) {
  const { amount } = body;
  const project = String(body.project);
  const user = userWith(cloud, uid);
  const cost = costOf(cloud, user?.customer, project);
  // The amount must be a positive multiple of the cost. At a cost of 25, 50 seedlings plant 2,
  // while 30 leave a remainder and are refused.
  const isWhole = typeof amount === 'number' && amount > 0 && cost !== undefined && amount % cost === 0;
  if (!isWhole) throw new Refusal(400, 'This cannot be planted');
  if (amount > (user?.offset?.seedlings ?? 0)) throw new Refusal(400, 'Not enough seedlings');

  const planted = amount / cost;
  enter(cloud, uid, -amount, { cost, offsetProject: project });
  // `user` was read before `enter` changed the balance, but only the project's own count is taken
  // from it here.
  cloud.documents.update(`users/${uid}`, { [`offset.${project}`]: (user?.offset?.[project] ?? 0) + planted });
  const totals = cloud.documents.get<Record<string, number>>(TOTALS);
  cloud.documents.set(TOTALS, { ...totals, [project]: (totals?.[project] ?? 0) + planted });
}

interface Voucher {
  company: string;
  usedBy?: string[];
}

/** Redeems a voucher, once per user, and names the company that gives it. */
export function validateVIN(
  cloud: Cloud,
  { uid }: Account,
  { vinPromoCode }: Record<string, unknown>,
): string {
  // Spaces around the code and its case do not matter: " ab1 " finds the voucher AB1.
  const code = String(vinPromoCode).trim().toUpperCase();
  const path = `vouchers/${code}`;
  const voucher = documentWith<Voucher>(cloud, 'vouchers', code);
  if (!voucher || voucher.usedBy?.includes(uid)) throw new Refusal(401, 'Not eligible');
  cloud.documents.update(path, { usedBy: [...(voucher.usedBy ?? []), uid] });
  earn(cloud, uid, voucher.company === 'Varnel' ? 200 : 10);
  return voucher.company;
}
