#pragma once
#include "engine/scene/node.h"

// A tap reaches only what the player saw when he decided to tap. For 0.35 seconds the place of a tap belongs to what
// was tapped: another control that comes there meanwhile lets the next tap go by. The same one hears it, also when it
// was made anew: it has its old names, lies in the same surroundings, and its row tells the same but for numbers. This
// holds once more for 0.3 seconds after an answer that he had to wait for, however late it comes; in the list of the
// last tap, for each row that the answer has moved. A second tap pays in neither time, unless the answer came within
// the first one: so somebody buys ten in a steady rhythm.
namespace taps {

// What answers taps says so when a touch begins on it. Whoever takes touches of its own, such as a quick game, does
// not, and hears them all.
void beganOn(Node& control);
// It and everything below it hear each other's taps, too: quick games that are played with ordinary buttons, and the
// ways back through several screens.
void allowDoubleTapsBelow(Node& node);
// The control has become another without being made anew.
void purposeChanged(const Node& control);
// What covers the game while an answer is awaited goes, and what the answer brings comes next.
void answered();
Node* control();  // that the present touch has begun on
bool isHeard();   // whether the touch that is down would be, were it lifted now

// Whether what is being done follows from a tap. What enters the stage by it acts for itself.
struct CausedByTap {
  explicit CausedByTap(bool is) : before(std::exchange(now, is)) {}
  ~CausedByTap() { now = before; }
  static inline bool now = false;
  const bool before;
};

// Marks a label that shows a price, or a button whose price is to be read on a label elsewhere, so that nobody pays it
// by a hasty tap. What has such a label above, below or on it hears no second tap within 0.35 seconds, and none in the
// first second of a price that the last tap there has not seen.
void markPrice(Node& on, bool isPrice = true, Node* label = nullptr);
// A shade that takes the touches says so while it is drawn. The prices below it are not those of the buttons on it, and
// nobody reads them there: the first second of a new one, or of one that was just paid, begins when the shade goes.
void shadeDrawn(const Node& shade);

// For the touches and the stage.
void begin(Vec place);
void end(bool asTap);
void tapHandled();  // the tap, by whoever has heard it
void step(float seconds);
void draw();
void forget();

}  // namespace taps
