import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props = {
  okBtnAction(): void;
  noBtnAction(): void;
  /** A tap on a link in the text; the address is relative to the data server. */
  linkAction(url: string): void;
  /** Closes the overlay that holds the view; comes before each of the other actions. */
  hideOverlayAction(): void;
  borderRadius?: number;
  /** Height to width. */
  ratio?: number;
};

/** Asks for the consent to handle personal data. */
export function PrivacyNoticeView({
  okBtnAction,
  noBtnAction,
  linkAction,
  hideOverlayAction,
  borderRadius = 8,
  ratio = 1,
}: Props) {
  const width = globals.__ScreenWidth__ - 60;
  // On a screen that is wider than high the buttons must stay in sight.
  const height = Math.min(width * ratio, globals.__ScreenHeight__ - 60);
  const closing = (action: () => void) => () => {
    hideOverlayAction();
    action();
  };
  const link = (title: string, url: string) => (
    <Text accessibilityRole="link" style={styles.link} onPress={closing(() => linkAction(url))}>
      {title}
    </Text>
  );
  return (
    <View testID="privacy-notice" style={[styles.card, { width, height, borderRadius }]}>
      <View style={styles.header}>
        <Text fixedSize style={styles.title}>
          个人信息保护指引
        </Text>
      </View>
      <View style={styles.body}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <Text style={styles.text}>
            欢迎您使用泽沃资讯APP！我们非常重视您的个人信息和隐私保护。{'\n'}
            为了更好地为您提供行情资讯、发布评论等相关服务，我们会根据您使用服务的具体功能需要，收集必要的用户信息。您可通过阅读
            {link('《用户协议》', '/agreement.jsp')}和{link('《隐私政策》', '/privacy.html')}
            了解我们收集、使用、存储、分享个人信息的情况，以及对您个人隐私的保护措施。如您同意，请点击“同意”开始接受我们的服务。点击“不同意”，有可能会导致后续功能不可用并且应用会出现闪退，请悉知。
          </Text>
        </ScrollView>
        <LinearGradient
          pointerEvents="none"
          colors={['rgba(255,255,255,0.3)', 'rgba(255,255,255,0.8)']}
          style={styles.fade}
        />
      </View>
      <View style={styles.buttons}>
        <ZVTouchableOpacity
          testID="refuse-consent"
          accessibilityRole="button"
          style={[styles.button, styles.no]}
          onPress={closing(noBtnAction)}
        >
          <Text style={[styles.buttonText, styles.noText]}>不同意</Text>
        </ZVTouchableOpacity>
        <ZVTouchableOpacity
          accessibilityRole="button"
          style={[styles.button, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}
          onPress={closing(okBtnAction)}
        >
          <Text style={styles.buttonText}>同意</Text>
        </ZVTouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', backgroundColor: 'white' },
  header: { height: 60, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 20, color: '#202020' },
  body: { flex: 1, marginHorizontal: 20 },
  content: { paddingBottom: 30 },
  text: { fontSize: 16, lineHeight: 24, color: '#454545' },
  link: { color: '#3675FC' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 40 },
  buttons: { height: 50, flexDirection: 'row' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  no: { backgroundColor: '#F1F3F4' },
  buttonText: { fontSize: 16, color: 'white' },
  noText: { color: '#333333' },
});
