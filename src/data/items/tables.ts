// Columns of the item tables.

