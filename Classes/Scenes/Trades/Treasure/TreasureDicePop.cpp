/*
 * Plays the dice animation of a throw and then reports the sum. init() creates the dice, onEnter()
 * starts them, and the end of their movement or a tap schedules hide(), which closes the pop and
 * posts the notification.
 */
#include "Scenes/Trades/Treasure/TreasureDicePop.h"

#include <numeric>

#include "Scenes/Common/Effects/FreshArmature.h"

namespace {

constexpr float kLying = 0.5f;  // seconds for which the dice lie still

// Positions from the middle of the window's left edge.
constexpr Vec kDicePlaces[TreasureDicePop::kMostDice] = {{110, 160}, {250, 160}, {390, 160}, {530, 160},  {110, 0},
                                                         {250, 0},   {390, 0},   {530, 0},   {250, -160}, {390, -160}};

}  // namespace

bool TreasureDicePop::init() {
  if (!setUp({.board = ""})) return false;
  for (const int number : numbers_) {
    const size_t place = diceArr_.size();
    // Further numbers get no die, but hide() still adds them to the sum.
    if (place == kMostDice) break;
    Armature* die = add(freshArmature("dice"), size().middle());
    if (Bone* face = die->bone("sp1")) {
      face->setDisplay(make<Sprite>(formatted("dice_%d.png", number)));
      face->show(0);
    }
    // A single die keeps its full size in the middle.
    if (numbers_.size() > 1) {
      die->setScale(0.5f);
      die->setPosition(kDicePlaces[place] + Vec{0, height() / 2});
    }
    diceArr_.push_back(die);
  }
  // The dice start together, so one of them is enough to report the end.
  if (!diceArr_.empty()) diceArr_.back()->onMovement({this, &TreasureDicePop::animCallBack});
  return true;
}

void TreasureDicePop::onEnter() {
  Pop::onEnter();
  for (Armature* die : diceArr_) die->play("start");
}

void TreasureDicePop::animCallBack(const MovementEvent& event) {
  if (event.kind == MovementEvent::Complete) scheduleOnce(&TreasureDicePop::hide, kLying);
}

void TreasureDicePop::touchEnded(const Touch&) {
  for (Armature* die : diceArr_) die->play("stop");
  scheduleOnce(&TreasureDicePop::hide, kLying);
}

void TreasureDicePop::hide() {
  // remove() may drop the last other reference, and numbers_ is still needed after it.
  const Ref<TreasureDicePop> held(this);
  remove();
  notifications::post("StartMove", std::accumulate(numbers_.begin(), numbers_.end(), 0));
}
