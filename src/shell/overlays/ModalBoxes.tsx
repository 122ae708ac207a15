import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dialogBox } from '@/components/dialogs/DialogContent';
import { ModalBox } from '@/components/dialogs/ModalBox';
import { Text } from '@/components/text/Text';

import { __APP_MODAL_BOX_NOTIFICATION__, events, POP_MENU, PUBLISH_SHEET } from '@/base/events';
import { globals } from '@/base/globals';

type ModalBoxRequest = {
  action?: 'open' | 'close';
  view?: ReactNode;
  height?: number;
  /** The view is a dialog with a title of its own. */
  isDialog?: boolean;
};

const DEFAULT_HEIGHT = 200;

/** The boxes that any part of the app fills by event: one with the app's name, one bare, and a menu's card. */
export function ModalBoxes() {
  const [titled, setTitled] = useState(false);
  const [bare, setBare] = useState(false);
  const [menu, setMenu] = useState(false);
  const [{ view, height = DEFAULT_HEIGHT, isDialog }, setContent] = useState<ModalBoxRequest>({});

  useEffect(() => {
    const obey = (setOpen: (open: boolean) => void) => (request?: ModalBoxRequest) => {
      if (request?.action === 'open') setContent(request);
      if (request?.action) setOpen(request.action === 'open');
    };
    const removers = [
      events.on(__APP_MODAL_BOX_NOTIFICATION__, obey(setTitled)),
      events.on(PUBLISH_SHEET, obey(setBare)),
      events.on(POP_MENU, obey(setMenu)),
    ];
    return () => removers.forEach((remove) => remove());
  }, []);

  return (
    <>
      <ModalBox
        testID="modalBox"
        open={titled}
        onClose={() => setTitled(false)}
        backdropOpacity={0.3}
        {...(isDialog ? { position: 'center', style: dialogBox } : { height })}
      >
        {isDialog ? (
          view
        ) : (
          <>
            <Text style={styles.title}>泽沃资讯：</Text>
            <View style={styles.content}>{view}</View>
          </>
        )}
      </ModalBox>
      <ModalBox
        testID="modalBox2"
        open={bare}
        closedBy={[]}
        height={height}
        backdropOpacity={0.95}
        style={styles.bare}
      >
        {view}
      </ModalBox>
      <ModalBox
        open={menu}
        onClose={() => setMenu(false)}
        position="center"
        width={globals.__ScreenWidth__ * 0.9}
        backdropOpacity={0.3}
        style={styles.menu}
      >
        {view}
      </ModalBox>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 10, textAlign: 'center', fontSize: 16, color: '#3C3F41' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  menu: { minHeight: 320, maxHeight: '80%', borderRadius: 10 },
  bare: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'transparent' },
});
