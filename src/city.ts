// What a player meets behind the login screen. It loads while he logs in.
import '#data/index';
import '#features/index';
import '#battle/index';
import '#map/index';
