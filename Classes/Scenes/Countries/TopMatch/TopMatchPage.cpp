/*
 * Gives the pages of the top match their shared behaviour: a page refreshes on entry, and a move
 * to another page is posted as a notification, so that no page has to hold another.
 */
#include "Scenes/Countries/TopMatch/TopMatchPage.h"

#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Countries/TopMatch/TopMatchFinalLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchRulerPop.h"

void TopMatchPage::onEnter() {
  CompetitionHome::onEnter();
  refresh();
}

void TopMatchPage::addButtons(const char* key, const Tap& next) {
  // Keeps both buttons above the bar at the foot.
  constexpr int kOverBar = 5;
  add(GmControl::createTextButton(key, next), Vec{320, barButtonY()}, kOverBar);
  add(GmControl::createImageButton("btn_text_jl.png", {this, &TopMatchPage::awardBtnback}), Vec{560, barButtonY()},
      kOverBar);
}

void TopMatchPage::goTo(int page) { notifications::post(TopMatchFinalLayer::kGoTo, page); }

void TopMatchPage::chooseGroup(int group) {
  groupChangeCb(group);
  refresh();
}

void TopMatchPage::awardBtnback() { TopMatchRulerPop::show(1); }
