#pragma once

// Opens the pop with the description and the sources of an item. Does nothing unless the item's ClickStatus is 1.
void showWhereFrom(int item);
