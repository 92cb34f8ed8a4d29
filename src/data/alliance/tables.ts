// Columns of the tables about alliances.

