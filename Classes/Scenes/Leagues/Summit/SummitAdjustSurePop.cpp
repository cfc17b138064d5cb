/*
 * Works out the price of replacing a buff, shows it and passes on the player's consent. The price
 * depends only on the number of adjustments left, and costOf() is static so that the caller can
 * deduct the same amount after the server's answer. Nothing is paid here.
 */
#include "Scenes/Leagues/Summit/SummitAdjustSurePop.h"

#include <algorithm>

#include "Data/Names/Codes.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

// The price rises by 50 with each adjustment used, up to ten steps: 99 left cost nothing, 98 cost
// 50, and 89 or fewer cost 500. The clamp also keeps numbers above 99 from giving a negative
// price.
int SummitAdjustSurePop::costOf(int adjustsLeft) {
  constexpr int kLeftAtFirst = 99, kStep = 50, kMostSteps = 10;
  return kStep * (kLeftAtFirst - std::clamp(adjustsLeft, kLeftAtFirst - kMostSteps, kLeftAtFirst));
}

bool SummitAdjustSurePop::init() {
  if (!setUp({.board = ""})) return false;
  Widget& root = *addLayout("adjustSurePop.json");
  // Looks only at direct children, since the box of the buff has another "bg".
  for (Widget* part : root.widgets())
    if (auto* picture = as<ImageView>(part); picture && part->name() == "bg") picture->load("awaed_pop1.png");
  root.get<ImageView>("title")->load("awaed_popTitle.png");
  auto *sure = root.get<Button>("sureBtn"), *cancel = root.get<Button>("cancelBtn");
  sure->load("quding001_1t.png", "quding001_2t.png", "quding001_1t.png");
  sure->onTap(this, &SummitAdjustSurePop::sureBtnCallback);
  cancel->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_1t.png");
  cancel->onTap(this, &Pop::close);
  initContent(root);
  return true;
}

void SummitAdjustSurePop::initContent(Widget& root) {
  Widget& box = *root.get("content");
  box.get<ImageView>("bg")->load("propertybkg000.png");
  box.get<ImageView>("icon")->load(formatted("summit_buff%d.png", buff_.getBuffType()));
  box.get<TextView>("stateLa")->setText(buff_.getName());
  root.get<TextView>("numLa")->setText(adjustsLeft_);
  const int cost = costOf(adjustsLeft_);
  root.get("freeTip")->setVisible(cost == 0);
  // A free replacement shows the tip alone, without a price label.
  if (cost == 0) return;
  auto* price = root.addNode(make<LabelCoin>(std::to_string(cost), 20.0f, Currency::Diamond, false), 240, 198, 10);
  price->setName("price");
  price->setColor(colors::white);
}

void SummitAdjustSurePop::sureBtnCallback() {
  // If the club can't pay, the pop stays open and the caller isn't told.
  if (!affordsDiamonds(costOf(adjustsLeft_), OutOfMoneyPop::Matches)) return;
  confirmed_();
  close();
}
