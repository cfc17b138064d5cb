/*
 * Shows what the club can spend in the lottery and lets the player buy chips. The constructor
 * builds the parts, and update() places the chips and the button anew whenever the team's data
 * changes. A purchase runs from the button through the pop that asks for a number to the request,
 * and ends with a message.
 */
#include "Scenes/Draws/Lottery/ChipsLine.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/ActivityLotteryPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"

ChipsLine::ChipsLine(const Look& look) : look_(look) {
  addText(*this, texts::lottery("currentChips"), {10, 0}, {.size = look.fontSize, .color = colors::yellow});
  chips_ = add(make<LabelCoin>("0", look.fontSize, Currency::Chip, false));
  chips_->setName("chips");
  buy_ = add(GmControl::createButton("lottery_goumai_01t.png", "lottery_goumai_02t.png",
                                     {this, &ChipsLine::selectBuyChipsNum}));
  buy_->setName("buy chips");
  LabelCoin* diamonds = add(
      make<BalanceLabel>(texts::lottery("currentDiamond"), look.fontSize, Currency::Diamond, false), look.diamondsX, 0);
  diamonds->setName("diamonds");
  for (LabelCoin* amount : {chips_, diamonds}) amount->setColor(colors::yellow);
}

void ChipsLine::onEnter() {
  Node::onEnter();
  observe("teaminfo", &ChipsLine::update);
  // The balance may have changed while the line was off the stage, so it is read once at each
  // entry and not only on a notification.
  update();
}

void ChipsLine::update() {
  chips_->setText(std::to_string(user().teamInfo.getChips()));
  // The number's own width is added so that its left end stays at the gap while it grows: with a
  // gap of 80 and a width of 40, x is 120.
  chips_->setX(look_.gap + chips_->width());
  buy_->setX(90 + chips_->width() + buy_->width() / 2);
}

void ChipsLine::selectBuyChipsNum() { ActivityLotteryPop::showChips({this, &ChipsLine::buyChips}); }

void ChipsLine::buyChips(int count) {
  model_.ask(this, &ChipsLine::onBuyChipsCallback, &ActivityLotteryModel::buyChips, count);
}

void ChipsLine::onBuyChipsCallback() { CommonTip::show(texts::lottery("buyChipsSuccess")); }
