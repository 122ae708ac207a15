/*
 * Types step by step into a field limited to four characters, and compares what the field shows
 * with what its owner was told.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform } from 'react-native';

import { TextInput } from './TextInput';

test('an iPhone lets pinyin of any length become characters, and counts these', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  let told = '';
  // Owns the value as a screen would; each render copies it to told.
  function Form() {
    const [name, setName] = useState('');
    told = name;
    return <TextInput testID="name" maxLength={4} keyboardType="default" value={name} onChangeText={setName} />;
  }
  render(<Form />);
  const field = screen.getByTestId('name');
  const type = (text: string) => fireEvent.changeText(field, text);

  // What stands in the field after each step, and what its owner knows.
  const steps: [() => void, string, string][] = [
    [() => type('wang\u2006jian'), 'wang\u2006jian', 'wang'],
    [() => type('王jian'), '王jian', '王jia'],
    [() => type('王建'), '王建', '王建'],
    [() => type('王建➍➑➏'), '王建➍➑➏', '王建➍➑'],
    [() => type('王建guo'), '王建guo', '王建gu'],
    [() => type('王建国营企业'), '王建国营', '王建国营'],
    [() => type('x王建国营'), 'x王建国营', '王建国营'],
    [() => fireEvent(field, 'blur'), '王建国营', '王建国营'],
    [() => type('王建国'), '王建国', '王建国'],
    [() => type('王建国😀'), '王建国', '王建国'],
  ];
  // The steps build on each other: each starts from the text that the last one left, so their
  // order matters.
  for (const [step, shown, known] of steps) {
    step();
    expect([field.props.value, told]).toEqual([shown, known]);
  }
  // The limit is kept in code, for a maxLength on the field itself would cut pinyin before it
  // becomes characters.
  expect(field.props.maxLength).toBeUndefined();
});
