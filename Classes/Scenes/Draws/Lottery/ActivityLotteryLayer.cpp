// The match lottery: matches on whose outcomes the player can bet chips.
#include "Control/Doors.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Draws/Lottery/ActivityLotteryResultLayer.h"
#include "Scenes/Draws/Lottery/ChipsLine.h"
#include "Scenes/Draws/Lottery/LotteryList.h"

namespace {

// Shows the open matches in a list, with the chips line below and ways to the rules, the results
// and the store. init() builds the parts; requestInfo() asks for the open matches, and the answer
// fills the list, shows a picture if there are none, and sets the mark on the results button.
// Results and store are opened by screen name.
class ActivityLotteryLayer : public ActivityPanel {
 public:
  bool init() override {
    constexpr float kHead = 38, kFoot = 80, kLow = 43;
    const float line = bottom() + 20;
    setSceneBackground("lottery_bkg.jpg");
    add(make<ImageView>("lottery_Title.png"), 320, top() - 40);
    list_ = add(make<LotteryList>(ActivityLotteryItem::Open, Size{640, areaHeight() - kHead - kFoot}), 0,
                areaBottom() + kLow);
    none_ = add(make<Sprite>("lottery_nomatch.png"), 320, height() / 2 + 100);
    none_->setVisible(false);
    chips_ = add(make<ChipsLine>(ChipsLine::Look{.fontSize = 18, .gap = 80, .diamondsX = 560}), 0, line);
    // The list passes a wish for chips on to the chips line, so chips_ has to be made before this
    // call is bound.
    list_->onBuyChips = {chips_, &ChipsLine::selectBuyChipsNum};
    add(GmControl::createButton("lottery_guize_01t.png", "lottery_guize_02t.png",
                                {this, &ActivityLotteryLayer::guizeCallback}),
        600, line)
        ->setName("rules");
    auto* results = addBarButton("lottery_end", {this, &ActivityLotteryLayer::jumpToEndList});
    winnings_ = results->add(make<TipItem>(), 250, 65);
    add(GmControl::createImageButton("btn_text_qpsc.png", {this, &ActivityLotteryLayer::jumpToLotteryStore}),
        inBar(560));
    return true;
  }

  void onEnter() override {
    // Hides the mark left from an earlier visit until a new answer says whether there are
    // winnings.
    winnings_->setShown(false);
    ActivityPanel::onEnter();
  }

 private:
  void requestInfo() override {
    model_.ask(this, &ActivityLotteryLayer::onGetLotteryList, &ActivityLotteryModel::getLotteryList,
               ActivityLotteryModel::Open);
  }
  void onGetLotteryList(ActivityLotteryModel& model) {
    list_->show(model.quizDic);
    none_->setVisible(model.quizDic.empty());
    winnings_->setShown(model.getBetGainCount() >= 1);
  }

  void guizeCallback() {
    constexpr int kRule = 23;
    CommonRulePop::show(kRule);
  }
  void jumpToEndList() { openScreen("ActivityLotteryResultLayer"); }
  void jumpToLotteryStore() { openScreen("ActivityLotteryStoreLayer"); }

  LotteryList* list_ = nullptr;
  Sprite* none_ = nullptr;
  ChipsLine* chips_ = nullptr;
  TipItem* winnings_ = nullptr;
  Pending<ActivityLotteryModel> model_;
};

// The number passed by the door is not needed, as the request names the open matches by a constant
// instead.
const Door lotteryDoor{"ActivityLotteryLayer", [](int) { return make<ActivityLotteryLayer>(); }};

}  // namespace
