#pragma once

// Has the program's memory come in large pages. Each page costs the kernel more than what is first written there, and a
// window's start writes to thousands of small ones. Called first of all.
void takeMemoryInLargePages();
