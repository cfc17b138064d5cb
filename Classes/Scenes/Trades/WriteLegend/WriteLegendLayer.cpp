/*
 * Builds a panel with two views, levels and draws, and keeps its labels in step with mainInfoVo_.
 * A full answer replaces the info, the stages and the boxes, whereas the answer to a purchase
 * changes single fields. Handlers store the new values first and then call updateView(), which
 * reads them from there. isRefresh_ marks the info as outdated from opening until a full answer
 * arrives.
 */
#include "Scenes/Trades/WriteLegend/WriteLegendLayer.h"

#include <cmath>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/ActivityLotteryPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Team/UserData.h"
#include "engine/scene/taps.h"
#include "engine/ui/scroll.h"

namespace {

constexpr int kWriteLegendRule = 124;
constexpr float kUnderStrip = 2;

// Ties the layer's name to a function that makes the layer for a given activity id.
const Door writeLegendDoor{"WriteLegendLayer", [](int id) { return make<WriteLegendLayer>(id); }};

// A function and not a constant, because the offset is known only at run time: an offset of 30
// puts the line at 130.
float footLine() { return LayoutHelp::getInstance()->getOffsetBottom() + 100; }

}  // namespace

// The order matters: the stages and cards need levels_ and draws_, showDraws() needs the bar
// buttons from addFoot(), and updateView() needs the price labels from addCards() as well. The
// cover is added after them.
bool WriteLegendLayer::init() {
  addGround("WriteLegend_bg1.jpg", 150);
  root_ = addLayout("XuXieLegend_1.json", {width() / 2, top() + kUnderStrip}, {0.5f, 1});
  levels_ = root_->get("bg2");
  draws_ = root_->get("bg3");
  addCountdown();
  addStages();
  addCards();
  addFoot();
  cover_ = add(make<TouchCover>());
  showDraws(false);
  updateView();
  return true;
}

void WriteLegendLayer::addCountdown() {
  constexpr float kLine = 697;
  caption_ = addText<TextView>(*root_, texts::activitytwo("downCount1"), {0, kLine}, {.size = 24});
  countdown_ = addLeftTimer(*root_, {0, kLine}, {.size = 24, .color = colors::yellow});
}

void WriteLegendLayer::addFoot() {
  const TextLook small{.size = 18};
  const Node* caption = addText<TextView>(*this, texts::activitytwo("writeLegend_cqzh"), {20, footLine()}, small);
  souls_ = add(make<LabelCoin>("0", 18.0f, Currency::LegendSoulItem), behind(*caption));
  souls_->setColor(colors::white);
  souls_->setName("souls");
  // The x of 0 is provisional; updateView() moves the button behind the number of souls, whose
  // width varies.
  buy_ = add(GmControl::createButton("lottery_goumai_01t.png", "lottery_goumai_02t.png",
                                     {this, &WriteLegendLayer::buyChipsCallback}),
             0, footLine());
  buy_->setName("buy souls");
  diamonds_ = add(make<LabelCoin>("0", 18.0f, Currency::Diamond, false), width() - 20, footLine());
  diamonds_->setColor(colors::white);
  diamonds_->setName("diamonds");
  taps::markPrice(*diamonds_, false);  // the club's balance
  diamondCaption_ =
      addText<TextView>(*this, texts::activitytwo("writeLegend_zs"), {0, footLine()}, {.size = 18, .anchor = 1});
  toDraws_ = addBarButton("writeLegend_goto", {this, &WriteLegendLayer::gotoBtnCallback});
  toLevels_ = addBarButton("writeLegend_xuxie", {this, &WriteLegendLayer::xuBtnCallback});
  add(CommonRulePop::button(kWriteLegendRule), inBar(560), 2);
}

// Stops the scheduled steps of a draw first, so that none of them runs after the card is reset.
// won_ is left alone, which lets resumed() show goods the player has not seen.
void WriteLegendLayer::onExit() {
  unscheduleAll();
  resetCard();
  ActivityPanel::onExit();
}

// Switches position, visibility and bar buttons together. A view that is only made visible
// elsewhere would still lie at x 10000, out of sight.
void WriteLegendLayer::showDraws(bool draws) {
  constexpr float kAway = 10000;
  levels_->setX(draws ? kAway : width() / 2);
  draws_->setX(draws ? width() / 2 : kAway);
  levels_->setVisible(!draws);
  draws_->setVisible(draws);
  toDraws_->setVisible(!draws);
  toLevels_->setVisible(draws);
}

// If the player left before the goods of a draw were shown, they are shown now.
void WriteLegendLayer::resumed() {
  updateView();
  if (!won_.empty()) animaiEnd();
}

void WriteLegendLayer::requestInfo() {
  // Goods waiting from an earlier draw are shown at once, without waiting for the answer.
  resumed();
  model_.ask(this, &WriteLegendLayer::onGetMainInfo, &WriteLegendModel::getMainInfo, activityId());
}

void WriteLegendLayer::onGetMainInfo(WriteLegendModel& model) {
  constexpr int kInPage = 4;
  noteLoaded();
  // Cleared only when an answer has come. Until then wantsInfo() stays true and drawCard() asks
  // for the info instead of drawing at an old price.
  isRefresh_ = false;
  mainInfoVo_ = model.mainInfoVo;
  stageDic_ = model.stageDic;
  boxDic_ = model.boxDic;
  // Finds the page with the stage of the current level: place 6 gives 6 / 4 = page 1. If no stage
  // matches, page 0 opens; if several do, the last one counts.
  long long start = 0;
  for (auto [place, stage] : stageDic_)
    if (stage.getNeedLevel() == mainInfoVo_->getCurLevel()) start = place / kInPage;
  updateView();
  updateDot();
  showCountdown(*caption_, *countdown_, mainInfoVo_->getRemainingTime(),
                {.format = {texts::activitytwo, "jy_time"}, .gap = 0});
  initSomePageView(static_cast<int>(start));
}

void WriteLegendLayer::updateView() {
  const WriteLegendMainInfoVo& info = *mainInfoVo_;
  levels_->get<TextView>("levelLa")->setText(info.getCurLevel());
  levels_->get("levelMaxSp")->setVisible(info.getIsMaxLevel() != 0);
  for (const char* name : {"jinduLa", "jinduLa_0"})
    levels_->get<TextView>(name)->setText(formatted("%d/%d", info.getCurJindu(), info.getCurMaxJindu()));
  // A maximum of 0 counts as full, which also keeps the division below from running with zero.
  const bool isFull = info.getCurMaxJindu() <= 0;  // no more experience is needed
  levels_->get<LoadingBar>("progressBar")
      ->setPercent(isFull ? 100 : static_cast<float>(std::floor(100.0 * info.getCurJindu() / info.getCurMaxJindu())));
  // Each text is set before its neighbour is placed, since the position follows from the new
  // width.
  souls_->setText(std::to_string(info.getSoulNum()));
  buy_->setX(rightOf(*souls_) + buy_->width() / 2);
  diamonds_->setText(std::to_string(user().teamInfo.getDiamond()));
  // The caption is anchored at its right end, so it stops where the number begins: a number 80
  // wide at x 620 puts it at 540.
  diamondCaption_->setX(diamonds_->position().x - diamonds_->width());
  const auto showCost = [this](LabelCoin& label, const char* button, int souls) {
    label.setText(std::to_string(souls));
    // Centres the price on its button: for a button at 200 and a label 60 wide, x is 170.
    label.setX(draws_->get(button)->position().x - label.width() / 2);
  };
  showCost(*oneCost_, "exchangeOneBtn", info.getOneConsume());
  showCost(*tenCost_, "exchangeTenBtn", info.getTenConsume());
}

// ---- legend souls

void WriteLegendLayer::buyChipsCallback() {
  // The pop receives the refills used and their maximum, and hands the chosen count to buyChips().
  ActivityLotteryPop::showRefills({this, &WriteLegendLayer::buyChips}, mainInfoVo_->getCurBuChonNum(),
                                  mainInfoVo_->getMaxBuChonNum());
}

void WriteLegendLayer::buyChips(int count) {
  model_.ask(this, &WriteLegendLayer::onRequestBuyChipsCb, &WriteLegendModel::buyChips, activityId(), count);
}

void WriteLegendLayer::onRequestBuyChipsCb(WriteLegendModel& model) {
  // If the answer holds no number of souls, the old one stays. Of the info only the count of
  // refills is taken, so prices, progress and the maximum are untouched.
  mainInfoVo_->setSoulNum(model.soulsLeft.value_or(mainInfoVo_->getSoulNum()));
  mainInfoVo_->setCurBuChonNum(model.mainInfoVo->getCurBuChonNum());
  updateView();
}
