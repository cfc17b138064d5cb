// Seven cards. A draw turns up one of them.
#include "Base/Texts.h"
#include "Scenes/Common/Effects/TurnCard.h"
#include "Scenes/Common/Events/FootballPopLayer.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Trades/WriteLegend/WriteLegendLayer.h"
#include "engine/base/clock.h"

namespace {

// kFace is the tag of a card's front. The backs use their card numbers 1 to 7 as tags, so the two
// never collide within a box.
constexpr int kCards = 7, kFace = 101;
constexpr float kTurnDelay = 0.2f, kTurnSeconds = 0.3f;

// Shows or hides one side of a card, at its full width: a stopped turn may have left it narrow.
void lay(Node& side, bool shown) {
  side.stopActions();
  side.setScale(1);
  side.setVisible(shown);
}

}  // namespace

void WriteLegendLayer::addCards() {
  // The x of 0 is only a start: updateView() centres each price over its button once the width of
  // its text is known.
  const auto addCost = [this](const char* button) {
    auto* cost = draws_->addNode(make<LabelCoin>("0", 24.0f, Currency::LegendSoulItem), 0,
                                 draws_->get(button)->position().y + 10);
    cost->setColor(colors::yellow);
    return cost;
  };
  draws_->get("exchangeOneBtn")->onTap(this, &WriteLegendLayer::exchangeOneBtnCallback);
  draws_->get("exchangeTenBtn")->onTap(this, &WriteLegendLayer::exchangeTenBtnCallback);
  oneCost_ = addCost("exchangeOneBtn");
  tenCost_ = addCost("exchangeTenBtn");
  draws_->get("lookBtn")->onTouch(this, &WriteLegendLayer::lookBtnCallback);
  for (int card = 1; card <= kCards; ++card) {
    constexpr const char* kBack = "WriteLegend_backBtn.png";
    // The tag is the card's number. clickBackBtnCallback() reads it to learn which card was
    // tapped, and the turns use it to find the back again.
    auto* back = draws_->get(formatted("box%d", card))->add(make<Button>(kBack, kBack, kBack), Vec{}, 0, card);
    back->setName(formatted("card %d", card));
    back->onTap(this, &WriteLegendLayer::clickBackBtnCallback);
  }
}

void WriteLegendLayer::exchangeOneBtnCallback() {
  // No card was tapped here, so a random one is turned; adding 1 fits the numbering of the cards,
  // which starts at 1.
  drawCard(WriteLegendModel::Single, mainInfoVo_->getOneConsume(), randomNumber(kCards) + 1);
}
void WriteLegendLayer::exchangeTenBtnCallback() {
  drawCard(WriteLegendModel::Many, mainInfoVo_->getTenConsume(), randomNumber(kCards) + 1);
}
void WriteLegendLayer::clickBackBtnCallback(Widget* back) {
  drawCard(WriteLegendModel::Single, mainInfoVo_->getOneConsume(), back->tag());
}

void WriteLegendLayer::drawCard(int type, int cost, int card) {
  if (isRefresh_) return requestInfo();  // the current price is unknown
  if (mainInfoVo_->getSoulNum() < cost) return void(CommonTip::show(texts::activitytwo("writeLegend_buzu")));
  // The card is noted only if ask() returns true. Otherwise a refused tap would change the card
  // that an earlier draw is about to turn.
  if (model_.ask(this, &WriteLegendLayer::onLotteryPrizeCb, &WriteLegendModel::lotteryPrize, activityId(), type))
    selectedBox_ = card;
}

// Takes over the souls, progress and level from the answer, while prices, refill counts and
// remaining time stay as the last full info gave them. The goods are booked and kept in won_
// before the check for the stage, so that resumed() can still show them after the player has left.
void WriteLegendLayer::onLotteryPrizeCb(WriteLegendModel& model) {
  const WriteLegendMainInfoVo& now = *model.mainInfoVo;
  mainInfoVo_->setSoulNum(model.soulsLeft.value_or(mainInfoVo_->getSoulNum()));
  mainInfoVo_->setCurJindu(now.getCurJindu());
  mainInfoVo_->setCurMaxJindu(now.getCurMaxJindu());
  mainInfoVo_->setCurLevel(now.getCurLevel());
  mainInfoVo_->setIsMaxLevel(now.getIsMaxLevel());
  // Names are copied from the old stages, so this must happen before stageDic_ is replaced.
  for (auto [place, stage] : model.stageDic)  // the response to a draw has no names
    if (const auto* known = stageDic_.at(place); known && stage.getName().empty()) stage.setName(known->getName());
  // An empty dictionary leaves the known stages in place; the boxes below are treated alike.
  if (!model.stageDic.empty()) stageDic_ = model.stageDic;
  if (!model.boxDic.empty()) boxDic_ = model.boxDic;
  won_ = model.prizeDic;
  gainGoods(won_);
  if (!isOnStage()) return;  // the goods are shown when the panel opens again

  Widget* box = draws_->get(formatted("box%d", selectedBox_));
  // Removes a front left by an earlier draw, so that the tag finds the new one.
  box->removeByTag(kFace);
  auto* face = box->add(make<ImageView>("WriteLegend_pai.png"), Vec{}, 0, kFace);
  // The card has room for one item, so a draw of many shows the last one here; the pop afterwards
  // lists them all.
  if (!won_.empty()) showGoods(*face, won_.back(), {.width = 70, .tappable = false, .counts = false, .origin = "2"});
  cover_->show();
  turnCard(*box->widgetByTag(selectedBox_), *face, kTurnDelay, kTurnSeconds);
  scheduleOnce(&WriteLegendLayer::animaiEnd, 0.8f);
}

// Runs after the turn, or from resumed() when the player left before it. won_ is emptied before
// the pop opens, so the same goods are not shown twice. Without goods the card is turned back at
// once.
void WriteLegendLayer::animaiEnd() {
  cover_->hide();
  const GoodsList won = std::exchange(won_, {});
  if (won.empty()) return okbtnCallback();
  PropertyPop::show(won, {this, &WriteLegendLayer::okbtnCallback});
}

void WriteLegendLayer::okbtnCallback() {
  updateView();
  updatePageView();
  Widget* box = draws_->find<Widget>(formatted("box%d", selectedBox_));
  Widget* face = box ? box->widgetByTag(kFace) : nullptr;
  // There is no front after onExit() has reset the card, so goods shown on return end here without
  // a turn.
  if (!face || !isOnStage()) return;
  cover_->show();
  turnCard(*face, *box->widgetByTag(selectedBox_), kTurnDelay, kTurnSeconds);
  scheduleOnce(&WriteLegendLayer::drawEnded, 0.6f);
}

void WriteLegendLayer::drawEnded() { cover_->hide(); }

// Puts the drawn card face down without a turn, for a panel that is being left. Before any draw
// the name looked for is "box0", and a box that isn't found ends the call.
void WriteLegendLayer::resetCard() {
  Widget* box = draws_->find<Widget>(formatted("box%d", selectedBox_));
  if (!box) return;
  box->removeByTag(kFace);
  lay(*box->widgetByTag(selectedBox_), true);
}

void WriteLegendLayer::lookBtnCallback(Widget* button, TouchEvent event) {
  // Moves are skipped so that the button stays enlarged under the finger. Any other event but
  // Began restores its size, and only Ended opens the boxes.
  if (event == TouchEvent::Moved) return;
  button->setScale(event == TouchEvent::Began ? 1.1f : 1);
  if (event == TouchEvent::Ended) FootballPopLayer::show(boxDic_, FootballPopLayer::WriteLegend, parent());
}
