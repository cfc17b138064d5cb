#pragma once

// Opens the pop with the sources of an item, if the item has one.
void showWhereFrom(int item);
