/*
 * Adapts the common step screen to awakening, which costs cards of the coach and a special item.
 * The settings given to setUpStep() name the request, the value raised and the notification for a
 * chosen coach. The cards come with the coach, but the number of items is requested on entry and
 * kept in CoachUtil, so the two counts are refreshed separately.
 */
#include "Scenes/Staff/CoachCard/CoachAwakeLayer.h"

#include "Base/Texts.h"
#include "Data/Coaches/CoachGrow.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Staff/CoachCard/CoachCardRules.h"
#include "Scenes/Staff/CoachCard/CoachItemIcon.h"
#include "Util/Power/CoachUtil.h"

namespace {

// The table is read by the level to be reached: a coach at level 2 needs the costs of row 3.
// Callers must expect null when there is no such row.
const CoachAwakeVo* awakeningAfter(int level) { return CoachGrow::getInstance()->getCoachAwakenByLevel(level + 1); }

}  // namespace

bool CoachAwakeLayer::init() {
  setUpStep({.background = "rl_bkg.jpg",
             .title = "jljx",
             .button = "jx",
             .purpose = CoachChoice::Awaken,
             .chosen = "selectedAwakeCoach",
             .raised = &CoachInstanceVo::mAwakeLevel,
             .request = &CoachModel::coachAwake,
             .tacticEnd = 350,
             .arrow = 365,
             .nextBonus = 380,
             .doneTacticMiddle = 320});
  constexpr float kIcon = 100, kApart = 70;
  const float middle = width() / 2;
  costCard_->setPosition(at(middle - kApart, 640));
  // Brings the card to the width of the icon beside it; a card 200 wide would get scale 0.5.
  costCard_->setScale(kIcon / costCard_->width());
  sheet_->add(coachItemIcon(item::kCoachAwakening, kIcon), at(middle + kApart, 640));
  cards_ = addText(*sheet_, "", at(middle - kApart, 710), {.anchor = 0.5f});
  items_ = addText(*sheet_, "", at(middle + kApart, 710), {.anchor = 0.5f});
  cards_->setName("cards");
  items_->setName("items");
  for (Label* count : {cards_, items_}) count->setText("0/0");
  // Comes last because showCost() and updatePro() write to the labels made above.
  upDateEvolvePanel(firstId_);
  return true;
}

void CoachAwakeLayer::onEnter() {
  CoachStepLayer::onEnter();
  count_.ask(this, &CoachAwakeLayer::onProNumCb, &PropertyModel::getPropertyNum, item::kCoachAwakening);
}

void CoachAwakeLayer::onProNumCb(PropertyModel& model) {
  CoachUtil::getInstance()->setAwakeProNum(model.getPropNum());
  updatePro();
}

void CoachAwakeLayer::showCost(const CoachInstanceVo& coach, const CoachInstanceVo*) {
  // Kept so that updatePro() can find the right row when the item count arrives later.
  level_ = coach.getAwakeLevel();
  const CoachAwakeVo* row = awakeningAfter(level_);
  // Without a next level the need is shown as 0.
  showCount(*cards_, coach.getNum(), row ? row->getNeedCount() : 0, {.enough = kEnough});
  updatePro();
}

// Runs both when the coach changes and when the item count arrives, in whichever order. Without a
// next level the text stays as it was.
void CoachAwakeLayer::updatePro() {
  if (const CoachAwakeVo* row = awakeningAfter(level_))
    showCount(*items_, CoachUtil::getInstance()->getAwakeProNum(), row->getNeedPropNum(), {.enough = kEnough});
}

bool CoachAwakeLayer::mayStep(const CoachInstanceVo& coach) {
  const CoachAwakeVo* row = awakeningAfter(coach.getAwakeLevel());
  // Cards are checked before items, so if both are short only the tip about cards appears.
  const char* lack = !row                                                                 ? nullptr
                     : coach.getNum() < row->getNeedCount()                               ? "coach_awake_tip1"
                     : CoachUtil::getInstance()->getAwakeProNum() < row->getNeedPropNum() ? "coach_awake_tip2"
                                                                                          : nullptr;
  if (lack) CommonTip::show(texts::reinforce(lack));
  return !lack;
}

void CoachAwakeLayer::takeAnswer(const CoachModel& model) {
  // The answer may come without a new item count; the stored one stays valid then.
  if (model.awakeNum) CoachUtil::getInstance()->setAwakeProNum(*model.awakeNum);
}
