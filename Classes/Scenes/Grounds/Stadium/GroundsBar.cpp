#include "Scenes/Grounds/Stadium/GroundsBar.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Util/Team/UserData.h"

bool GroundsBar::init() {
  Label* club = add(make<Label>(user().teamInfo.getTeamName(), 20.0f, Color{255, 156, 0}), 10, height() / 2);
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
  coins_->setText(std::to_string(user().teamInfo.getCoin()));
  diamonds_->setText(std::to_string(user().teamInfo.getDiamond()));
}

void GroundsBar::count(LabelCoin& label, int from, int to) {
  label.stopActions();
  label.run(act::sequence({make<CountEffect>(2.0f, from, to), act::call(this, &GroundsBar::showMoney)}));
}

void GroundsBar::bookCoins(long long total) {
  constexpr long long kTooManyToCount = 1'000'000'000;
  const long long before = user().teamInfo.getCoin();
  user().teamInfo.setCoin(total);
  if (std::max(before, total) < kTooManyToCount)
    return count(*coins_, static_cast<int>(before), static_cast<int>(total));
  coins_->stopActions();
  showMoney();
}

void GroundsBar::bookDiamonds(int total) {
  count(*diamonds_, user().teamInfo.getDiamond(), total);
  user().teamInfo.setDiamond(total);
}
