// Columns of the tables of shops.

