/*
 * Shows the club's name, its diamonds and its coins, and remembers the amounts last shown, so that
 * a change can run from the old number to the new one. Entering writes the current amounts at
 * once. countMoney() instead starts a two-second count for each currency that changed, and each
 * count ends in showMoney(), which writes both labels afresh from the user's data.
 */
#include "Scenes/Grounds/Stadium/GroundsBar.h"

#include <algorithm>
#include <utility>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Util/Team/UserData.h"

bool GroundsBar::init() {
  constexpr float kNameRoom = 160;
  Label* club = add(make<Label>("", 20.0f, Color{255, 156, 0}), 10, height() / 2);
  putName(*club, user().teamInfo.getTeamName(), kNameRoom);
  club->setAnchor(0, 0.5f);
  add(make<Label>(texts::stadium("name")), 10 + club->width(), height() / 2)->setAnchor(0, 0.5f);
  diamonds_ = addAmount("diamond", Currency::Diamond, width() / 2 - 80);
  coins_ = addAmount("ouyuan", Currency::Coin, width() * 3 / 4 - 40);
  return true;
}

LabelCoin* GroundsBar::addAmount(const char* key, Currency currency, float x) {
  Label* caption = add(make<Label>(texts::stadium(key)), x, height() / 2);
  caption->setAnchor(0, 0.5f);
  LabelCoin* amount = add(make<LabelCoin>("", 20.0f, currency), x + caption->width(), height() / 2);
  amount->setName(key);
  return amount;
}

void GroundsBar::onEnter() {
  Sprite::onEnter();
  showMoney();
}

void GroundsBar::showMoney() {
  shownCoins_ = user().teamInfo.getCoin();
  shownDiamonds_ = user().teamInfo.getDiamond();
  coins_->setText(std::to_string(shownCoins_));
  diamonds_->setText(std::to_string(shownDiamonds_));
}

void GroundsBar::count(LabelCoin& label, int from, int to) {
  // A count still running would go on writing its own numbers into the label.
  label.stopActions();
  label.run(act::sequence({make<CountEffect>(2.0f, from, to), act::call(this, &GroundsBar::showMoney)}));
}

void GroundsBar::countMoney() {
  constexpr long long kTooManyToCount = 1'000'000'000;
  const int diamonds = user().teamInfo.getDiamond();
  // The new amount is stored before the count starts, so a further call begins at the last target:
  // 500, 450 and 430 count 500 to 450, then 450 to 430.
  if (const int before = std::exchange(shownDiamonds_, diamonds); before != diamonds)
    count(*diamonds_, before, diamonds);
  const long long coins = user().teamInfo.getCoin(), before = std::exchange(shownCoins_, coins);
  if (before == coins) return;
  // count() takes ints, so both ends must stay below the limit before the casts; otherwise the
  // amount is written without counting.
  if (std::max(before, coins) < kTooManyToCount)
    return count(*coins_, static_cast<int>(before), static_cast<int>(coins));
  coins_->stopActions();
  coins_->setText(std::to_string(coins));
}
