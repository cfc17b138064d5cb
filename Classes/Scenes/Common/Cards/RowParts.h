#pragma once
#include "engine/ui/widgets.h"

// Shared by the rows of players and of equipment.

// Shows or hides the tick in the widget "tick", a button whose pressed picture is the tick.
void showTick(Widget& row, bool ticked);

// Shows "count" pictures in a line. The first one is at the position of the widget "stars".
void showStars(Widget& row, const char* picture, int count, float scale, float step);

// Returns the small card in the middle of the widget "head", and creates it if need be. Taps reach the widget, not the
// card.
template <class Card>
Card& headOf(Widget& row) {
  constexpr int kCard = 1;
  Widget* place = row.get("head");
  if (auto* card = place->child<Card>(kCard)) return *card;
  Card* card = place->add(make<Card>(), place->size().middle(), 0, kCard);
  card->refuseTouches();
  return *card;
}
