#pragma once

// Has a window's start, which writes to thousands of new pages of memory, wait for them as little as this machine lets it.
// Called first of all.
void prepareMemory();

// Gives back what the start has taken and doesn't use, once what the window is for can be seen.
void returnSpareMemory();
