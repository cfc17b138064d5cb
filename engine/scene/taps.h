#pragma once
#include "engine/scene/node.h"

// Protects against hasty taps: a tap only reaches what the player saw when he decided to tap.
// - For 0.35 seconds after a tap, its spot is reserved for the same control: another one that appears there ignores
//   taps. A control that was created anew counts as the same if its names, its surroundings and the words of its row
//   match.
// - The same holds for 0.3 seconds after a response that the player waited for, and then also for the rows of a list
//   that the response has moved.
// - A control with a price ignores a second tap during both times, even if it is the same control. But if the response
//   came within 0.35 seconds of the first tap, the next tap pays again, so that players can buy in a steady rhythm.
namespace taps {

// Must be called when a touch begins on a control that reacts to taps. Nodes that handle touches of their own, such as
// quick games, do not call it, and get every touch.
void beganOn(Node& control);
// Switches the protection off for a tap on this node or below it, if the tap before was also on such a node, even on
// another screen. For quick games that use ordinary buttons, and for back buttons.
void allowDoubleTapsBelow(Node& node);
// Must be called when a control gets another purpose, although the object stays the same.
void purposeChanged(const Node& control);
// Called when the loading sign disappears: the response is about to change the screen.
void answered();
Node* control();  // the control on which the current touch began, or null
bool isHeard();   // whether the current touch would count as a tap if the finger were lifted now

// While an instance exists, CausedByTap::now says whether a tap has caused the code that runs. It is false in onEnter()
// and onExit(), also when a tap has opened the screen.
struct CausedByTap {
  explicit CausedByTap(bool is) : before(std::exchange(now, is)) {}
  ~CausedByTap() { now = before; }
  static inline bool now = false;
  const bool before;
};

// Marks a label that shows a price, or a button whose price is on another label ("label"). This protects the controls
// on the label, directly above and directly below it: they ignore a second tap on the same spot within 0.35 seconds,
// and in the first second after the price has appeared or changed. A player can still buy once a second: if he has
// tapped nothing for 0.8 seconds, the button that he has just paid for only ignores taps in the first 0.4 seconds of
// its new price. If that button was free before, it ignores them for the whole second.
void markPrice(Node& on, bool isPrice = true, Node* label = nullptr);
// Must be called while drawing a shade that blocks touches. Prices below the shade are ignored. If a price below it is
// new or was just paid, the time in which its button ignores taps begins when the shade disappears.
void shadeDrawn(const Node& shade);

// ---- called by touch.cpp and stage.cpp
void begin(Vec place);
void end(bool asTap);
// Notes which texts and which price the tap has changed, so that the next tap still recognises its control.
void tapHandled();
void step(float seconds);
void draw();
void forget();

}  // namespace taps
