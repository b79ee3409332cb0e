#pragma once

// Has the program's memory come in large pages. Each page costs the kernel more than what is first written there, and a
// window's start writes to thousands of small ones. Called first of all.
void takeMemoryInLargePages();

// Gives back what the start has taken and doesn't use, once what the window is for can be seen.
void returnSpareMemory();
