#pragma once
#include "sample/painter/drawing/palette.h"

namespace painter {

enum class Dress { Shirt, Suit, Headset };

// A head with its shoulders, in a box 100 wide. The number decides skin, hair, beard and shirt.
struct Person {
  unsigned number = 0;
  Dress dress = Dress::Shirt;
  int woman = -1;               // -1: the number decides
  double below = 0;             // how far the shirt extends below 100
  const Tone* shirt = nullptr;  // main and second colour; null: the number decides
  bool young = false;           // no beard, no grey hair, not bald
};
void drawPerson(Canvas& canvas, const Person& person);
Tone skinOf(unsigned number);

// Returns the assistant who leads the player through the game. She wears the colours of a club, or her own for 0.
Person guide(unsigned club = 0);

// Draws a portrait inside a ring.
void drawPortrait(Canvas& canvas, double x, double y, double radius, const Person& person, const Tone& ground,
                  Colour ring);

}  // namespace painter
