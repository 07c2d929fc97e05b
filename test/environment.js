const { testEnvironment } = require('jest-expo/ios/jest-preset');

// Before a process ends, Node.js frees its memory step by step. On a busy machine this takes so long that
// Jest reports it as an error of a test. So the worker ends at once when it has nothing left to do.
if (process.send) process.once('exit', (code) => process.exit(code));

module.exports = require(testEnvironment);
