/*
 * Holds the steps shared by the assistant's clerk services: opening the clerk list, updating local
 * positions and goods, and filling the labels for days and costs. Labels get their text before
 * anything is placed behind them, because the place depends on the width of the text.
 */
#include "Scenes/Home/Delegation/ClerkService.h"

#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Home/Help/NewHelpPop.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

void ClerkService::chooseClerks(const ClerkDuty& duty, const ClerkIds& present,
                                const HelpClerkListLayer::Callback& callback) {
  // The popup is told about the list before the list is pushed on top of it.
  pop().setEnterPlayerList(true);
  LayerController::getInstance()->pushSubLayer(make<HelpClerkListLayer>(duty, present, callback));
}

void ClerkService::setClerkPosition(int clerkId, int position) {
  // An id that the club does not have changes nothing, so callers may pass the id of an
  // arrangement without a clerk.
  if (ClerkInstanceVo* clerk = user().managerDic.at(clerkId)) clerk->setCurPosition(position);
}

void ClerkService::gain(const Dictionary<GoodsExVo>& claimed) {
  for (auto [place, goods] : claimed)
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
}

void ClerkService::placeBehind(Widget& follower, const Widget& before, float gap) { putBehind(follower, before, gap); }

void ClerkService::showDaysLeft(Widget& block, int days) {
  // All three parts of the line disappear together when no days are left.
  for (const char* name : {"lab_left1", "lab_left2", "lab_left3"}) block.get(name)->setVisible(days > 0);
  TextView& number = *block.get<TextView>("lab_left2");
  number.setText(days);
  placeBehind(*block.get("lab_left3"), number);
}

void ClerkService::showCost(Widget& panel, const ClerkPrice& price, int cardsOwned, float gap) {
  Widget& cost = *panel.get("cost");
  const auto showAmount = [&](const char* label, const char* sign, long long amount, int owned) {
    TextView& number = *cost.get<TextView>(label);
    number.setText(amount);
    // Only an amount above what is owned gets the warning colour; an exact match is affordable.
    number.setColor(amount > owned ? kTooDear : colors::white);
    placeBehind(*cost.get(sign), number, gap);
  };
  cost.get<ImageView>("icon2")->load(kCardPicture);
  showAmount("num1", "icon1", price.diamonds, user().teamInfo.getDiamond());
  showAmount("num2", "icon2", price.cards, cardsOwned);
  // The button depends on canStart alone. It stays enabled when cards are short, so that pressing
  // it can explain what is lacking.
  panel.get("btn_saodang")->setEnabled(price.canStart);
}
