import { isOn } from '@tolvar/platform/build-settings';

// Logs of the libraries help tests alone; warnings and errors are for everybody.
if (!isOn('E2E')) console.log = () => {};
