import { miniProgramOf } from './miniProgramLink';

test.each([
  ['pages/a?type=1&ghid=gh_1&from=app', { mpid: 'gh_1', path: 'pages/a?type=1&from=app' }],
  ['pages/a?type=1&ghid=gh_1', { mpid: 'gh_1', path: 'pages/a?type=1&' }],
  ['pages/a?ghid=gh_1', { mpid: 'gh_1', path: 'pages/a?' }],
  ['pages/a', null],
])('the mini program of %s', (target, program) => {
  expect(miniProgramOf(`http://mini_program:${target}`)).toEqual(program);
});
