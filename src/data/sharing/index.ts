// Shares, videos and reminders.
import './LookAdData';
import './MinGameRemindData';
