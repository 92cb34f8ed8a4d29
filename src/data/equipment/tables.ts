// Columns of the tables about equipment.

