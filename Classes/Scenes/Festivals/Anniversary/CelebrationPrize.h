#pragma once

// Tells where an item comes from, if it is one that can be used.
void showWhereFrom(int item);
