import { registerRoot } from '@/native/registerRoot';
import { AppRoot } from '@/shell/AppRoot';

registerRoot(AppRoot);
