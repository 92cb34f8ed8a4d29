// Columns of the tables about activities. Lists of awards are read with `listCell<ItemPair>(row.Reward)`.

