/*
 * Wraps ModalBox with a fixed look and adds a cross, so that a tip supplies just its content and
 * size. The caller owns the open flag: the cross and the ModalBox both merely call onClose.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ModalBox, type ModalBoxCloser } from '@/components/dialogs/ModalBox';
import { IconButton } from '@/components/icons/IconButton';

type Props = {
  open: boolean;
  width: number;
  height?: number;
  closedBy?: readonly ModalBoxCloser[];
  onClose(): void;
  children: ReactNode;
};

/** A box in the middle of a page that explains something, with a cross to close it. */
export function TipBox({ children, onClose, ...box }: Props) {
  return (
    <ModalBox {...box} position="center" backdropOpacity={0.3} duration={0} style={styles.box} onClose={onClose}>
      {children}
      <IconButton label="关闭" name="close" size={18} color="#999999" style={styles.close} onPress={onClose} />
    </ModalBox>
  );
}

/**
 * The maximum width wins over the given one: in a parent 360 wide, a box of 350 shrinks to 338.4.
 */
const styles = StyleSheet.create({
  box: { maxWidth: '94%', paddingTop: 24, paddingBottom: 14, paddingHorizontal: 16, borderRadius: 8 },
  close: { position: 'absolute', top: 0, right: 0, padding: 8 },
});
