/*
 * Asks for notices every 30 seconds and plays them one at a time on a ticker. Responses fill
 * queue_; showRedAffiche moves the front notice to shown_, and timers lead through slideIn and
 * slideOut back to it, 5.5 seconds a round, until the queue is empty. A set shown_ marks a running
 * round, so a response starts one only when it is null.
 */
#include "Scenes/Festivals/RedPacket/RedAfficheLayer.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Util/Helpers/Util.h"

namespace {

constexpr Size kRedStrip{640, 35};
constexpr size_t kNotice = 0, kNothing = 1;  // lines of the ticker: a notice, and an empty line

}  // namespace

RedAfficheLayer::RedAfficheLayer(int activityId)
    : activityId_(activityId),
      ticker_(add(make<Ticker>(kRedStrip, TickerKind{}, Ticker::Fill(this, &RedAfficheLayer::fill)))) {}

// Each entry starts afresh: old timers and notices are dropped, and the first request goes out
// without waiting for the interval.
void RedAfficheLayer::onEnter() {
  constexpr float kEvery = 30;
  Node::onEnter();
  unscheduleAll();
  queue_.clear();
  shown_ = {};
  ticker_->setCount(0);
  getRedAffich();
  scheduleUntilExit(kEvery, &RedAfficheLayer::getRedAffich);
}

void RedAfficheLayer::onGetRedAfficheListCb(RedRebateModel& model) {
  constexpr size_t kMostWaiting = 20;
  if (model.getCode() != code::kSuccess) return;
  // Notices beyond 20 waiting are dropped. The first one leaves the queue at once if none is
  // shown, so of 25 notices 21 are kept.
  for (auto [place, notice] : model.noticeDic) {
    if (queue_.size() < kMostWaiting) queue_.emplace_back(&notice);
    if (!shown_) showRedAffiche();
  }
  notifications::post("RefreshLeftDiamond", model.getDiamondN());
}

void RedAfficheLayer::showRedAffiche() {
  shown_ = {};
  if (queue_.empty()) return;
  shown_ = queue_.front();
  queue_.pop_front();
  scheduleOnce(&RedAfficheLayer::slideIn, 0.5f);
}

void RedAfficheLayer::slideIn() {
  ticker_->rollIn(kNotice);
  scheduleOnce(&RedAfficheLayer::slideOut, 4);
}

void RedAfficheLayer::slideOut() {
  ticker_->rollIn(kNothing);
  scheduleOnce(&RedAfficheLayer::showRedAffiche, 1);
}

void RedAfficheLayer::fill(Widget& line, size_t notice) {
  // kLow: distance below the strip's middle, so that the picture at its top does not cover the text
  constexpr float kSize = 23, kMiddle = 330, kLow = 5;
  if (notice == kNothing || !shown_) return;
  const float y = line.height() / 2 - kLow;
  const bool named = !shown_->getName().empty();
  const std::string name = Util::getStrBySid(oneLine(shown_->getName()), shown_->getChannel(), shown_->getQufu());
  auto* first = addText<TextView>(line, named ? texts::redrebate("gongxi") : "", {0, y}, {.size = kSize});
  auto* winner = addText<TextView>(line, named ? name : "", {0, y}, {.size = kSize, .color = colors::yellow});
  auto* last = addText<TextView>(line, shown_->getAfterStr(), {0, y}, {.size = kSize});
  // Centres the three texts together: widths of 60, 100 and 140 put the first at 180.
  first->setX(kMiddle - (first->width() + winner->width() + last->width()) / 2);
  putBehind(*winner, *first);
  putBehind(*last, *winner);
}
