import {
  checkPermission,
  type PermissionKind,
  type PermissionStatus,
  requestPermission,
} from '@/native/device/permissions';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { globals } from '@/base/globals';

/**
 * Asks for a permission and gives the answer. Android users first read what it is for, unless they
 * have granted it already; iOS shows the reason in its own prompt.
 */
export async function askPermission(
  kind: PermissionKind,
  explanation: string,
): Promise<PermissionStatus> {
  if (globals.__IS_ANDROID__) {
    const status = await checkPermission(kind).catch(() => null);
    if (status !== 'authorized' && status !== null) await explain(explanation);
  }
  return requestPermission(kind);
}

/** Like `askPermission`; a refusal ends in the alert that says where to grant it later. */
export async function ensurePermission(
  kind: PermissionKind,
  explanation: string,
): Promise<boolean> {
  return grantedOrAlert(kind, askPermission(kind, explanation));
}

/** Asks for two permissions that serve one purpose, with one explanation when the first is missing. */
export async function ensurePermissionPair(
  [first, second]: [PermissionKind, PermissionKind],
  explanations: { both: string; second: string },
): Promise<boolean> {
  const known = await checkPermission(first).catch(() => null);
  if (!(await ensurePermission(first, explanations.both))) return false;
  if (known === 'authorized') return ensurePermission(second, explanations.second);
  return grantedOrAlert(second, requestPermission(second));
}

async function grantedOrAlert(
  kind: PermissionKind,
  answer: Promise<PermissionStatus>,
): Promise<boolean> {
  const granted = (await answer.catch(() => 'denied')) === 'authorized';
  if (!granted) AlertUtils.alertMessageWithPermissions(kind);
  return granted;
}

function explain(text: string): Promise<void> {
  return new Promise((next) => AlertUtils.alertTipsWithPermissions(text, next));
}
