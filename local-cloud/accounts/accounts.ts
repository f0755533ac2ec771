import { randomBytes } from 'node:crypto';
import type { Account, Cloud } from '../cloud';

/** The account with this address; capitals make no difference. */
export function accountWithEmail(cloud: Cloud, email = ''): Account | undefined {
  const wanted = email.trim().toLowerCase();
  return cloud.state.accounts.find((account) => account.email.toLowerCase() === wanted);
}

/** Makes only the account. `welcomeAccount` in the backend writes the user's documents. */
export function createAccount(cloud: Cloud, given: Partial<Account> & { email: string }): Account {
  const account: Account = {
    uid: randomBytes(14).toString('hex'),
    name: '',
    customers: [],
    created: cloud.now().toISOString(),
    methods: [],
    ...given,
  };
  cloud.state.accounts.push(account);
  cloud.changed();
  return account;
}
