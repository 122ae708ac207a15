/*
 * Starts the app by registering its root component, with the console silenced outside development.
 */
import { registerRoot } from '@/native/start/registerRoot';
import { AppRoot } from '@/shell/AppRoot';
import { silenceConsole } from '@/shell/silenceConsole';

if (!__DEV__) silenceConsole(console);
registerRoot(AppRoot);
