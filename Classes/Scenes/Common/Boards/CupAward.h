#pragma once

class Widget;

// Shows a rank in the widgets "cup", "award" and "place" of a row: a cup with its name for the first three ranks, a
// number for the others.
void showCupAward(Widget& row, int rank);
