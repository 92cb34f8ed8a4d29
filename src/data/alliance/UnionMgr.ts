// The alliance's messages: each topic has a file in `messages/`.
import { managerOf } from '../manager';
import { adventures } from './messages/adventures';
import { auctions } from './messages/auctions';
import { buildings } from './messages/buildings';
import { cityMoves } from './messages/cityMoves';
import { gifts } from './messages/gifts';
import { helps } from './messages/helps';
import { hunting } from './messages/hunting';
import { management } from './messages/management';
import { membership } from './messages/membership';
import { rallies } from './messages/rallies';
import { science } from './messages/science';
import { shop } from './messages/shop';
import { tasks } from './messages/tasks';
import { vault } from './messages/vault';
import { wishes } from './messages/wishes';

/**
 * Joins the message topics into one manager named 'UnionMgr', which callers reach through
 * UnionMgr.it(), as in UnionMgr.it().leave(). Each topic is an argument of its own, so a new one
 * becomes part of the manager only when it is both imported and added to this list.
 */
export const UnionMgr = managerOf(
  'UnionMgr',
  membership,
  management,
  buildings,
  vault,
  rallies,
  helps,
  wishes,
  gifts,
  science,
  shop,
  auctions,
  tasks,
  hunting,
  adventures,
  cityMoves,
);
