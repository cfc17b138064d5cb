#include "Scenes/Staff/CoachCard/CoachEvolveLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/CostStrip.h"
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
  star_ = addLine(at(175, kLineDepth), 1, 18);
  starArrow_ = sheet_->add(make<Sprite>("cu_you.png"), at(190, kLineDepth));
  starArrow_->setVisible(false);
  nextStar_ = addLine(at(205, kLineDepth), 0, 18, {255, 199, 0});
  sheet_->add(make<Sprite>("coach_evo_zi2.png"), at(320, 555));
  shortage_ = addLine(at(320, 595), 0.5f, 20, colors::yellow);
  costCard_->setPosition(at(260, 660));
  costCard_->setScale(0.8f);
  cards_ = addLine(at(330, 660), 0, 20);
  cards_->setName("cards");
  cards_->setText("0/0");
  upDateEvolvePanel(firstId_);
  return true;
}

// The button does not look at the count: the server refuses.
void CoachEvolveLayer::showCost(const CoachInstanceVo& coach, const CoachInstanceVo* next) {
  const bool rises = next && coach.getStar() < kCoachTopStar;
  star_->setText(coachStarText(coach.getStar()));
  starArrow_->setVisible(rises);
  nextStar_->setText(rises ? coachStarText(next->getStar()) : "");
  const int owned = coach.getNum(), needed = cardsToAdvance(coach);
  showCount(*cards_, owned, needed, {.enough = kEnough});
  shortage_->setText(owned < needed ? texts::stadium("need_card", needed - owned, owned) : "");
}
