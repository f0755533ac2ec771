/**
 * Modules that must run before anybody uses them. Phones run a module when one of its exports is first used; only an
 * import without names runs it at once.
 */
import './boot-splash';
import './documents/user-document';
import './leave-localhost';
import './links';
import './push';
import './time-zone';
