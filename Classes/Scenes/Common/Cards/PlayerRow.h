#pragma once

class Widget;
struct PlayerInstanceVo;

// What the rows of all lists of players show, in their parts "card", "name" and "rating"; none: all stay empty.
void showPlayer(Widget& row, PlayerInstanceVo* player);
