/*
 * Turns drags of a lever into events, and moves three reels on its owner's orders. A pull sends
 * Start at the middle and Released when the finger lifts; then autoScrolling takes the lever back
 * up and sends LeverUp. The owner must answer with start and later stop, after which the last reel
 * to rest triggers AtRest. The lever can be grabbed again once it is back and the reels are still.
 */
#include "Scenes/Draws/Slots/SlotMachine.h"

#include <algorithm>

#include "Control/TouchLevel.h"
#include "Scenes/Draws/Slots/Reel.h"

namespace {

constexpr float kSymbolHeight = 129, kFirstSymbol = 1225.5f;
constexpr ReelKind kSlotReel{
    .strip = "tu.png", .window = {121, 258}, .ring = 1290, .first = kFirstSymbol, .stride = 120, .tolerance = 26};
constexpr float kToMiddle = 100;  // points from the lever's upper end to the middle of its path

// Symbol 2 lies at 1225.5 - 129 * 9 = 64.5, and symbol 10 at 1096.5. Symbol 1, like a number out
// of range, gives 1225.5.
float offsetOf(int symbol) {
  return symbol > 1 && symbol <= SlotMachine::kSymbols
             ? kFirstSymbol - kSymbolHeight * static_cast<float>(SlotMachine::kSymbols + 1 - symbol)
             : kFirstSymbol;
}

}  // namespace

bool SlotMachine::init() {
  constexpr float kMiddle = 303;
  for (int i = 0; i < 3; ++i) {
    const Vec place{159 + 128 * static_cast<float>(i), kMiddle};
    reels_[i] = add(make<Reel>(kSlotReel), place);
    reels_[i]->onRest = {this, &SlotMachine::reward};
    add(make<Sprite>("tumask.png"), place);
  }
  add(make<Sprite>("tumak2.png"), 287, 179);
  add(make<Sprite>("tumak2.png"), 287, 427);
  add(make<Sprite>("tuglass.png"), 287, kMiddle);
  setGanBeginPosition({513, 400});
  setGanEndPosition({513, 200});
  setQiuBeginPosition({517, 400});
  setQiuEndPosition({517, 200});
  lever_ = add(make<Sprite>("gan.png"), mGanBeginPosition);
  ball_ = add(make<Sprite>("qiuqiu.png"), mQiuBeginPosition);
  ball_->setName("ball");
  takeTouches(touchlevel::kDrags, false);
  return true;
}

void SlotMachine::setStopTime(float left, float middle, float right) {
  runTimes_[0] = left, runTimes_[1] = middle, runTimes_[2] = right;
}

void SlotMachine::start() {
  for (int i = 0; i < 3; ++i) reels_[i]->start(runTimes_[i] / 2);
}

void SlotMachine::stop(int left, int middle, int right) {
  reels_[0]->stop(offsetOf(left));
  reels_[1]->stop(offsetOf(middle));
  reels_[2]->stop(offsetOf(right));
}

bool SlotMachine::isTurning() const { return std::ranges::any_of(reels_, &Reel::isTurning); }

void SlotMachine::reward() {
  // Each reel reports its own rest, and the last one gets past this line.
  if (isTurning()) return;
  enabled_ = true;
  onEvent(AtRest);
}

// ---- the lever

// Halfway down the lever is seen from its end. Below that it points down.
void SlotMachine::moveLever(float y) {
  ball_->setY(y);
  lever_->setY(y);
  // The scale is 1 at y = 400, 0 at 300 and -1 at 200, which flips the picture.
  lever_->setScale(1, 1 - (mQiuBeginPosition.y - y) / kToMiddle);
}

bool SlotMachine::touchBegan(const Touch& touch) {
  grabbed_ = enabled_ && !returns_ && ball_->box().contains(toOwn(touch.now));
  return true;
}

void SlotMachine::touchMoved(const Touch& touch) {
  const float y = toOwn(touch.now).y;
  if (!grabbed_ || y < mQiuEndPosition.y || y > mQiuBeginPosition.y) return;
  moveLever(y);
  // armed_ lets Start through once per pull, even if the ball goes up and down across the middle.
  if (!armed_ || y > mQiuBeginPosition.y - kToMiddle) return;
  armed_ = false;
  onEvent(Start);
}

void SlotMachine::touchEnded(const Touch&) {
  if (!std::exchange(grabbed_, false)) return;
  returns_ = true;
  enabled_ = false;
  schedule(&SlotMachine::autoScrolling);
  if (!armed_) onEvent(Released);
}

void SlotMachine::autoScrolling() {
  constexpr float kStep = 5;
  const float y = ball_->position().y + kStep;
  if (y <= mQiuBeginPosition.y) return moveLever(y);
  unschedule(&SlotMachine::autoScrolling);
  returns_ = false;
  armed_ = true;
  // If the owner refused the start, no reel turns and no AtRest will come, so the lever is
  // unlocked here.
  enabled_ = !isTurning();
  onEvent(LeverUp);
}
