/*
 * Keeps three group numbers in step: the one the player picked, the one last requested and the one
 * on the pages. refresh() sends the picked group, and accepts() compares the numbers when the
 * answer arrives, to keep it, load again or go back.
 */
#include "Scenes/Common/Competition/CompetitionHome.h"

#include <utility>

#include "Scenes/Common/Competition/MatchClock.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"

void addSeasonFrame(SubLayer& screen, const char* background) {
  if (*background) screen.add(make<Sprite>(background), Vec{320, 0}, -2)->setAnchor(0.5f, 0);
  addBackBar(screen, kOverBackBar - 1);
}

void CompetitionHome::setUp(const char* background) { addSeasonFrame(*this, background); }

void CompetitionHome::addClock(const NewsHours& news, float depth) {
  add(make<MatchClock>(), Vec{45, LayoutHelp::getInstance()->getMidLayoutTop() - depth}, 1);
  add(make<NewsClock>(Call<>(this, &CompetitionHome::refresh), news));
}

void CompetitionHome::addAwardButton(const Tap& tap) {
  add(GmControl::createImageButton("btn_text_jl.png", tap), Vec{560, barButtonY()}, kOverBackBar);
}

void CompetitionHome::onEnter() {
  SubLayer::onEnter();
  if (!isLoaded_) refresh();
}

void CompetitionHome::groupChangeCb(int group) {
  if (group == picked_) return;
  picked_ = group;
  refresh();
}

void CompetitionHome::refresh() {
  // If nothing was sent, requested_ keeps its old value. accepts() then sees the difference and
  // loads the picked group.
  if (request(picked_)) requested_ = picked_;
}

bool CompetitionHome::accepts(const BaseModel& answer, std::optional<int> shown) {
  if (requested_ != picked_) {
    // Not silent, since the player has picked this group, perhaps during a request in the background.
    const SilentRequests spoken(false);
    refresh();
    return false;
  }
  if (CommonTip::showFailure(answer)) {
    isLoaded_ = false;
    // If group 3 fails while 1 is shown, picked_ returns to 1 and feed() resets the pages. If both
    // are equal, the pages stay untouched.
    if (std::exchange(picked_, shown_) != shown_) feed();
    return false;
  }
  shown_ = picked_ = shown.value_or(requested_);
  return isLoaded_ = true;
}

Node* addSettlingPicture(Node& screen) {
  const double spare = LayoutHelp::getInstance()->getWinHeight() - 960;
  // A window height of 960 puts the picture at -50, and 1140 puts it at 0.
  auto* picture = screen.add(make<Sprite>("cup_bkg.jpg"), 320, static_cast<float>((1 - spare / 180) * -50));
  picture->setAnchor(0.5f, 0);
  picture->setName("settling");
  return picture;
}
