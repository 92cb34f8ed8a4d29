// Apps and stores: each logs in its own way, and takes the money.
import { gameTest } from '../../tools/gameTest';
import { playPayments } from './testing';

gameTest.for(['native', 'packs', 'ads', 'store'])(
  '%s: the channel logs in and takes the money',
  async (host, { open }) => playPayments(await open(`host=${host}`), host),
);
