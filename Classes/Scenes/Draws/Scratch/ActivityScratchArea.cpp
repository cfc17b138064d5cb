/*
 * Paints the cover into a picture and erases it along the finger until enough of its pixels are
 * empty. While the finger is down, a timer runs myUpdate every 0.1 seconds, so the pixels are not
 * read back on each move. state_ goes from Covered through Dissolving to Finished, and initPaint
 * starts it anew for the next card.
 */
#include "Scenes/Draws/Scratch/ActivityScratchArea.h"

#include <algorithm>

#include "Scenes/Common/Pages/TouchCovers.h"
#include "engine/draw/special.h"

namespace {

// The part of the cover that is checked, in pixels from the upper left corner, and the share of it that must be rubbed
// off.
struct ScratchCheck {
  int x, y, width, height;
  float share;
};
// Indexed by Card, so the order must follow that enum: Blank, then Prize.
constexpr ScratchCheck kScratchChecks[] = {{0, 0, 368, 78, 0.2f}, {122, 19, 42, 44, 0.5f}};

}  // namespace

ActivityScratchArea::ActivityScratchArea()
    : cover_(make<Sprite>("scratch_awardBg.png")), brush_(make<DrawNode>()), touchCover_(addNode(make<TouchCover>())) {
  constexpr float kBrush = 8;
  setSize(cover_->size());
  setAnchor(0.5f, 0.5f);
  cover_->setPosition(size().middle());
  brush_->dot({0, 0}, kBrush, colors::white);
  onTouch(this, &ActivityScratchArea::touchCallback);
}

void ActivityScratchArea::onEnter() {
  Panel::onEnter();
  observe("InitPaintAgagin", &ActivityScratchArea::initPaintAgagin);
  // Also restores a card that onExit set back from Dissolving, for which callBack may already have
  // removed covering_.
  if (state_ == Covered) initPaint(card_);
}

// If the screen is left while the cover dissolves, the card was not handed in yet. Then the player scratches it again.
void ActivityScratchArea::onExit() {
  unscheduleAll();
  if (state_ == Dissolving) state_ = Covered;
  Panel::onExit();
}

void ActivityScratchArea::initPaint(Card card) {
  card_ = card;
  state_ = Covered;
  // Stops a laterPostNotify still waiting from the previous card, which would otherwise finish
  // this one.
  unscheduleAll();
  touchCover_->hide();
  if (covering_) covering_->remove();
  covering_ =
      addNode(make<DrawnPicture>(static_cast<int>(width()), static_cast<int>(height())), width() / 2, height() / 2);
  covering_->clear();
  covering_->paint(*cover_);
  setTouchable(true);
}

void ActivityScratchArea::touchCallback(Widget*, TouchEvent event) {
  constexpr float kCheckEvery = 0.1f;
  if (event == TouchEvent::Began) {
    schedule(&ActivityScratchArea::myUpdate, kCheckEvery);
  } else if (event != TouchEvent::Moved) {
    unschedule(&ActivityScratchArea::myUpdate);
  } else if (state_ == Covered) {
    brush_->setPosition(toOwn(touchNow()));
    covering_->erase(*brush_);
  }
}

void ActivityScratchArea::myUpdate() {
  if (state_ != Covered || !isClear()) return;
  state_ = Dissolving;
  touchCover_->show();
  setTouchable(false);
  unschedule(&ActivityScratchArea::myUpdate);
  covering_->run(act::sequence({turnOffTiles(0.5f, 50, 50), act::call(this, &ActivityScratchArea::callBack)}));
}

bool ActivityScratchArea::isClear() const {
  const ScratchCheck& check = kScratchChecks[card_];
  const Pixels picture = covering_->read();
  const int right = std::min(check.x + check.width, picture.width),
            end = std::min(check.y + check.height, picture.height);
  // The number of empty pixels still to be found: 28704 * 0.2 gives 5740 for Blank, and 1848 * 0.5
  // gives 924 for Prize.
  int left = static_cast<int>(static_cast<float>(check.width * check.height) * check.share);
  for (int y = check.y; y < end; ++y)
    for (int x = check.x; x < right; ++x) {
      const auto* pixel =
          &picture.bytes[4 * (static_cast<size_t>(y) * static_cast<size_t>(picture.width) + static_cast<size_t>(x))];
      // A pixel counts as rubbed off when its four bytes are all 0, and the search stops once
      // enough are found.
      if (std::all_of(pixel, pixel + 4, [](auto byte) { return byte == 0; }) && --left <= 0) return true;
    }
  return false;
}

void ActivityScratchArea::callBack() {
  covering_->remove();
  covering_ = nullptr;
  // state_ stays Dissolving during this second, so leaving the screen now still brings the cover
  // back.
  scheduleOnce(&ActivityScratchArea::laterPostNotify, 1);
}

void ActivityScratchArea::laterPostNotify() {
  state_ = Finished;
  touchCover_->hide();
  notifications::post("ScratchFinish");
}

// Draws the cover again, since the phone may have lost the drawn picture.
void ActivityScratchArea::initPaintAgagin() {
  if (state_ == Covered) scheduleOnce(&ActivityScratchArea::updateLater, 0.1f);
}
