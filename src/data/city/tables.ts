// Columns of the tables about the city.

