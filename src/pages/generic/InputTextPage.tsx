/*
 * Edits a single text and passes the result to the callback given in the route parameters. The
 * input is controlled: each edit goes through change into the state, and answer reads that state
 * when the page is committed or unmounted. The bar's left item, the done button and the submit key
 * of a one-line input share commit, while other ways out reach answer through screenWillUnmount.
 * Whichever comes first empties the callback field, so the caller hears from the page once.
 */
import { createRef } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { BasePage } from '@/components/screen/BasePage';
import { MultiLineTextInput } from '@/components/text/MultiLineTextInput';
import { Text } from '@/components/text/Text';
import type { TextInputHandle } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getParams } from '@/services/links/navigation';
import { wholeAmount } from '@/services/values/wholeAmount';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

type State = { text: string };

/** Edits one text and hands it back, however the screen is left. */
export default class InputTextPage extends BasePage<ScreenProps, State> {
  private readonly params = getParams(this);
  /**
   * Kept apart from params so that it can be cleared after use. Null means that nobody is left to
   * tell: the answer has been given, or the caller passed no callback.
   */
  private callback: ((text: string, id: unknown) => void) | null = this.params.callback ?? null;
  private readonly input = createRef<TextInputHandle>();

  /**
   * Fields are initialised in order, so params has to stay above this line. A number becomes text,
   * 12 turning into '12', and a missing or null text gives an empty input.
   */
  state: State = { text: String(this.params.text ?? '') };

  protected logsPageView(): boolean {
    return false;
  }

  protected screenDidMount(): void {
    this.props.navigation.setSwipeBack(false);
    // The ref is read when the action runs, not when it is handed over, so an input that is gone
    // by then is skipped.
    afterTransitions(() => this.input.current?.focus());
  }

  protected screenWillUnmount(): void {
    Keyboard.dismiss();
    // After commit the field is already null and this does nothing; it matters when the page is
    // left in another way.
    this.answer();
  }

  /**
   * Clears the field before the call, so that a second call does nothing, even one that the
   * callback itself brings about.
   */
  private answer(): void {
    const { callback } = this;
    this.callback = null;
    callback?.(this.state.text, this.params.id);
  }

  private readonly commit = (): void => {
    this.answer();
    Keyboard.dismiss();
    this.goBack();
  };

  /**
   * With isNumc the state takes what wholeAmount returns, and since the input draws its value from
   * the state, the user sees that result instead of the typed text.
   */
  private readonly change = (text: string): void =>
    this.setState({ text: this.params.isNumc ? wholeAmount(text) : text });

  render() {
    const { title, isText = false, textHeight = 140, bottomText, bottomTextStyle } = this.params;
    return (
      <View style={styles.page}>
        <ZVNavigatorBar
          title={title}
          navigation={this.props.navigation}
          leftItemFunc={this.commit}
          rightItemView={isText && this.createDoneButton()}
        />
        <ScrollView
          keyboardDismissMode={globals.__IS_ANDROID__ ? 'none' : 'on-drag'}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
        >
          <View style={isText ? [styles.box, { height: textHeight }] : styles.line}>
            {this.createInput()}
          </View>
          {bottomText && <Text style={[styles.hint, bottomTextStyle]}>{bottomText}</Text>}
        </ScrollView>
      </View>
    );
  }

  private createDoneButton() {
    const size = globals.__SYS_NAV_TITLE_BAR_HEIGHT__;
    return (
      <ZVTouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        style={[styles.done, { width: size, height: size }]}
        onPress={this.commit}
      >
        <Text style={styles.doneText}>完成</Text>
      </ZVTouchableOpacity>
    );
  }

  private createInput() {
    // These defaults stand in for undefined only; a null from the caller would be passed on as
    // null.
    const { isText = false, isNumc = false, placeholder = '请输入内容', maxLength = 240 } = this.params;
    const digits = globals.__IS_ANDROID__ ? 'numeric' : 'number-pad';
    return (
      <MultiLineTextInput
        ref={this.input}
        style={[styles.input, isText && styles.textArea]}
        value={this.state.text}
        onChangeText={this.change}
        multiline={isText}
        placeholder={placeholder}
        placeholderTextColor="grey"
        maxLength={maxLength}
        keyboardType={isNumc ? digits : 'default'}
        returnKeyType={isText ? 'default' : 'done'}
        onSubmitEditing={isText ? undefined : this.commit}
        clearButtonMode="while-editing"
        enablesReturnKeyAutomatically
      />
    );
  }
}

const BORDER = '#d8d8d8';

/**
 * In the input's style array textArea comes after input, so its vertical padding of 10 replaces
 * the 0 used for a single line.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F8F8F8' },
  line: {
    height: 40,
    marginTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: BORDER,
    backgroundColor: 'white',
  },
  box: {
    margin: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: BORDER,
    borderRadius: 3,
    backgroundColor: 'white',
  },
  input: { flex: 1, paddingVertical: 0, paddingHorizontal: 10, fontSize: 14, color: 'black' },
  textArea: { paddingVertical: 10, textAlignVertical: 'top' },
  hint: { marginTop: 6, marginLeft: 10, fontSize: 12, color: 'grey' },
  done: { alignItems: 'center', justifyContent: 'center' },
  doneText: { fontSize: 16, color: 'white' },
});
