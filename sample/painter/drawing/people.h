#pragma once
#include "sample/painter/drawing/palette.h"

namespace painter {

enum class Dress { Shirt, Suit, Headset };

// A head with its shoulders in a box 100 wide; skin, hair, beard and shirt follow from the number.
struct Person {
  unsigned number = 0;
  Dress dress = Dress::Shirt;
  int woman = -1;               // -1: the number decides
  double below = 0;             // how far the shirt reaches below 100
  const Tone* shirt = nullptr;  // main and second colour; none: the number decides
  bool young = false;           // no beard, no grey hair, not bald
};
void drawPerson(Canvas& canvas, const Person& person);
Tone skinOf(unsigned number);

// The assistant who leads the player through the game, in the colours of a club; 0: in her own.
Person guide(unsigned club = 0);

// A portrait in a ring.
void drawPortrait(Canvas& canvas, double x, double y, double radius, const Person& person, const Tone& ground,
                  Colour ring);

}  // namespace painter
