/*
 * Runs the stages screen, which switches between a page for the groups and one for the knock-out.
 * init() creates both pages at once, but enterLayerWithTag() keeps only one of them in the layer.
 * New results go to the page that the cup's level selects, whichever page is open.
 */
#include "Scenes/Countries/CupFinals/FinalsHome.h"

#include <utility>

#include "Control/LayerController.h"
#include "Scenes/Common/Competition/MatchClock.h"
#include "Scenes/Common/Pages/BarLine.h"

bool FinalsHome::init() {
  addSeasonFrame(*this, kind_.stageGround);
  pages_[Groups] = kind_.groupPage(stage_);
  pages_[KnockOut] = kind_.knockOutPage(stage_);
  clock_ = add(make<MatchClock>(), Vec{}, 1);
  add(make<NewsClock>(Call<>(this, &FinalsHome::askForNews), kind_.news(stage_.matchLevel)));
  buttons_[Groups] = add(GmControl::createTextButton("xiaozu", {this, &FinalsHome::xiaozuBtnCallback}),
                         Vec{320, barButtonY()}, kOverBackBar);
  buttons_[KnockOut] = add(GmControl::createTextButton("taotai", {this, &FinalsHome::juesaiBtnCallback}),
                           Vec{320, barButtonY()}, kOverBackBar);
  add(GmControl::createImageButton("btn_text_jl.png", {this, &FinalsHome::jiangliBtnCallback}), Vec{560, barButtonY()},
      kOverBackBar);
  // With three group rounds, level 3 still opens the groups and level 4 opens the knock-out.
  enterLayerWithTag(stage_.matchLevel <= kGroupRounds ? Groups : KnockOut);
  return true;
}

// Until its first response a page loads its data by itself.
void FinalsHome::onEnter() {
  SubLayer::onEnter();
  // The exchange comes first, so the flag is cleared on every entry, even if the kind does not ask
  // again. Coming back from the awards therefore skips the refresh just once.
  if (!std::exchange(toAward_, false) && kind_.asksAgain) pages_[shown_]->refresh();
}

void FinalsHome::enterLayerWithTag(Page page) {
  constexpr float kClockDepth[] = {85, 140};
  shown_ = page;
  for (const Page other : {Groups, KnockOut}) {
    // The reference in pages_ keeps the removed page alive, so it can be added again later.
    if (other != page) pages_[other]->remove();
    buttons_[other]->setVisible(other != page);
  }
  add(pages_[page]);
  clock_->setPosition(45, LayoutHelp::getInstance()->getMidLayoutTop() - kClockDepth[page]);
}

void FinalsHome::jiangliBtnCallback() {
  toAward_ = true;
  LayerController::getInstance()->pushSubLayer(kind_.awards());
}

// In the stars league, level 4 refreshes the knock-out even while the groups are shown.
void FinalsHome::askForNews() { pages_[stage_.matchLevel <= kind_.lastGroupNews ? Groups : KnockOut]->refresh(); }
