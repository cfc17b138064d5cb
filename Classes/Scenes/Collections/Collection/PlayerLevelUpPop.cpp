/*
 * Compares a player's current collection star with the next one, shows what that step needs, and
 * hands a confirmed step to step_. init loads stars_ before its first updateUI, because both
 * display paths read their figures from there. updateUI derives the state and star afresh and then
 * picks showStep or showFull. showStep leaves its verdict in refusal_ for confirm to read at the
 * next tap. The outcome comes back as the event observed in onEnter, whose number replaces props_
 * before the board is redrawn.
 */
#include "Scenes/Collections/Collection/PlayerLevelUpPop.h"

#include "Base/Texts.h"
#include "Scenes/Collections/Collection/CollectionTexts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

constexpr int kComparedLines = 3;

int valueUpTo(int star) { return CommonPlayerCollectData::getInstance()->getTotleValueByType(1, star); }
int bonusUpTo(int star) { return CommonPlayerCollectData::getInstance()->getTotleValueByType(2, star); }

}  // namespace

bool PlayerLevelUpPop::init() {
  setUpBoard("PlayerLevelUpPop.json", true);
  addWell();
  for (int line = 1; line <= kComparedLines; ++line)
    root_->get<ImageView>(formatted("arr%d", line))->load("hp_arrow.png");
  root_->get("btn")->onTap(this, &PlayerLevelUpPop::confirm);
  auto* head = root_->addNode(make<CardSmallItem>(), 320, 643, 1);
  head->setConfigData(make<ConfigCardItem>(player_));
  head->setPositionEnabled(true);
  head->setTouchEnabled(false);
  CommonPlayerCollectData::getInstance()->getPlayerCollAddInfoById(player_.getPlayerId(), stars_);
  updateUI();
  return true;
}

void PlayerLevelUpPop::onEnter() {
  Pop::onEnter();
  observe("PlayerActiveOrLevelUpFinish", &PlayerLevelUpPop::finishCb);
}

void PlayerLevelUpPop::updateUI() {
  using enum PlayerCollection::State;
  const PlayerCollection::State state = PlayerCollection::stateOf(player_);
  // A negative star counts as 0, so the comparison then runs from star 0 to star 1.
  const int star = std::max(0, PlayerCollection::starOf(player_.getPlayerId()));
  const bool full = state == Full || state == CollectedElsewhere;
  root_->get<ImageView>("Image_15")->load(star == 0 ? "pc_word6.png" : "pc_word5.png");
  root_->get("need")->setVisible(!full);
  // showFull leaves refusal_ as it was, so the button must not take taps once no step is left.
  root_->get("btn")->setTouchable(!full);
  root_->get("full")->setVisible(full);
  full ? showFull(star) : showStep(star, state);
}

void PlayerLevelUpPop::showColumn(int column, int star, int value, int attribute, int bonus) {
  const auto label = [&](int line) { return root_->get<TextView>(formatted("lab%d_%d", line, column)); };
  label(1)->setText(collectionStarText(star));
  label(2)->setText(texts::guide("player_coll", value));
  label(3)->setText(collectionBonusText(attribute, bonus));
}

void PlayerLevelUpPop::showStep(int star, PlayerCollection::State state) {
  using enum PlayerCollection::State;
  const PlayerAchieveVo& next = stars_.need(star + 1);
  showColumn(1, star, valueUpTo(star), next.getAddType(), bonusUpTo(star));
  // The totals are cumulative and the next star adds to them: with a value of 30 now and a next
  // star worth 10, the left column shows 30 and the right one 40.
  showColumn(2, star + 1, valueUpTo(star) + next.getCollectNum(), next.getAddType(),
             bonusUpTo(star) + next.getAddValue());
  const char* face = star == 0 ? "pc_btn4_%dt.png" : "pc_btn3_%dt.png";
  root_->get<Button>("btn")->load(formatted(face, 1), formatted(face, 2), formatted(face, 1));

  const bool allowed = state == Activatable || state == Raisable, affordable = props_ >= next.getCost();
  auto* condition = root_->get<TextView>("condition");
  condition->setText(star == 0 ? texts::guide("player_condition1") : texts::guide("player_condition2", star + 1));
  condition->setColor(allowed ? colors::green : colors::red);
  showCost(props_, next.getCost(), affordable);
  // The state is tested before the cost, so a player who fails both gets player_condition_tip1. A
  // null key lets confirm go ahead.
  refusal_ = !allowed ? "player_condition_tip1" : !affordable ? "player_condition_tip2" : nullptr;
}

void PlayerLevelUpPop::showFull(int star) {
  showColumn(1, star, valueUpTo(star), stars_.need(star).getAddType(), bonusUpTo(star));
  for (int line = 1; line <= kComparedLines; ++line) {
    Widget& label = *root_->get(formatted("lab%d_1", line));
    // The left column moves to the middle and the other one is hidden. showStep does not undo
    // this, so the layout suits only a state that the open pop does not leave.
    label.setAnchor(0.5f, 0.5f);
    label.setX(320);
    for (const char* unused : {"lab%d_2", "arr%d"}) root_->get(formatted(unused, line))->setVisible(false);
  }
}

void PlayerLevelUpPop::confirm() {
  if (refusal_) {
    CommonTip::show(texts::guide(refusal_));
    return;
  }
  // Nothing is redrawn here: the board keeps the old step until finishCb runs.
  step_(player_.getPlayerId());
}

void PlayerLevelUpPop::finishCb(int props) {
  props_ = props;
  updateUI();
}
