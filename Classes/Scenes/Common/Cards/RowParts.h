#pragma once
#include "engine/ui/widgets.h"

// What the rows of players and of equipment share.

// The box "tick": a button whose pressed picture is the tick.
void showTick(Widget& row, bool ticked);

// So many pictures in a line, the first at the place of the widget "stars".
void showStars(Widget& row, const char* picture, int count, float scale, float step);

// The small card in the middle of the widget "head", made when it is first needed. Taps go to the widget.
template <class Card>
Card& headOf(Widget& row) {
  constexpr int kCard = 1;
  Widget* place = row.get("head");
  if (auto* card = place->child<Card>(kCard)) return *card;
  Card* card = place->add(make<Card>(), place->size().middle(), 0, kCard);
  card->refuseTouches();
  return *card;
}
