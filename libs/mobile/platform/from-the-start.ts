/**
 * Modules that must run before anybody uses them. Others run when one of their exports is first used; only an import
 * without names runs a module at once.
 */
import './boot-splash';
import './documents/user-document';
import './leave-localhost';
import './links';
import './push';
import './sign-on';
import './time-zone';
