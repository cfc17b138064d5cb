/*
 * Adds the star-specific parts to a step screen whose frame comes from the base class. init
 * describes the step to setUpStep, creates the labels and then fills the panel for the first
 * coach. showCost writes the star, the next star and the card count for the coach it is given.
 */
#include "Scenes/Staff/CoachCard/CoachEvolveLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Staff/CoachCard/CoachCardRules.h"

bool CoachEvolveLayer::init() {
  setUpStep({.background = "",
             .title = "jljj",
             .button = "jinjie",
             .purpose = CoachChoice::Advance,
             .chosen = "selectedCoach",
             .raised = &CoachInstanceVo::mStar,
             .request = &CoachModel::coachEvolve,
             .tacticEnd = 430,
             .arrow = 445,
             .nextBonus = 460,
             .doneTacticMiddle = 0});
  star_ = addText(*sheet_, "", at(175, kLineDepth), {.size = 18, .anchor = 1});
  starArrow_ = sheet_->add(make<Sprite>("cu_you.png"), at(190, kLineDepth));
  starArrow_->setVisible(false);
  nextStar_ = addText(*sheet_, "", at(205, kLineDepth), {.size = 18, .color = {255, 199, 0}});
  sheet_->add(make<Sprite>("coach_evo_zi2.png"), at(320, 555));
  shortage_ = addText(*sheet_, "", at(320, 595), {.color = colors::yellow, .anchor = 0.5f});
  costCard_->setPosition(at(260, 660));
  costCard_->setScale(0.8f);
  cards_ = addText(*sheet_, "", at(330, 660));
  cards_->setName("cards");
  cards_->setText("0/0");
  // Comes last, since showCost uses the labels and the arrow without checking them for null.
  upDateEvolvePanel(firstId_);
  return true;
}

// The button stays enabled even if cards are missing. The server refuses the request then.
void CoachEvolveLayer::showCost(const CoachInstanceVo& coach, const CoachInstanceVo* next) {
  const bool rises = next && coach.getStar() < kCoachTopStar;
  star_->setText(coachStarText(coach.getStar()));
  starArrow_->setVisible(rises);
  // next may be null, and is read only if rises is true.
  nextStar_->setText(rises ? coachStarText(next->getStar()) : "");
  const int owned = coach.getNum(), needed = cardsToAdvance(coach);
  showCount(*cards_, owned, needed, {.enough = kEnough});
  // With 3 cards of 10, the text gets 7 missing and 3 owned.
  shortage_->setText(owned < needed ? texts::stadium("need_card", needed - owned, owned) : "");
}
