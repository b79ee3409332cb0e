#pragma once

// From now on a test's time passes as the program works, not as the machine gets to it: while the program waits with
// nothing to do, its clocks go ahead at once to when it has. So a test may wait for as long as a person would, and a busy
// machine can't make a press a long one or a timer late.
//
// Real time passes while a process that the program has started runs.
void skipIdleTime();
