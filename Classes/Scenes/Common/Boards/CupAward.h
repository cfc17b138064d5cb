#pragma once

class Widget;

// A row's rank in its widgets "cup", "award" and "place": a cup with its name for the first three, else the number.
void showCupAward(Widget& row, int rank);
