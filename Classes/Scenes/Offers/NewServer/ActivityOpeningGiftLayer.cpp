/*
 * Draws a panel with a bag, two rows of goods and a claim button, and the pop-up that lists what
 * was gained. The data comes through model_: requestInfo asks for the state and onInfoCb draws it,
 * while claim asks for the gift and onLingqu handles the reply. That reply feeds the player's
 * goods, the pop-up, the tip status and the bag picture in one go, without a second request for
 * the info. The door at the end makes the panel from an activity id.
 */
#include "Scenes/Offers/NewServer/ActivityOpeningGiftLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Offers/NewServer/ActivityOpeningGiftModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Tips/TipUtil.h"

bool ActivityOpeningGiftAwardPop::init() {
  // This limit chooses a caption and does not cut the list: 3 goods get openinggifttip6, 4 goods
  // get openinggifttip5, and showGoods receives them all in both cases.
  constexpr size_t kFew = 3;
  if (!setUp({})) return false;
  const Vec middle = board()->size().middle();
  const auto write = [&](const std::string& text, float above, float size) {
    addText(*board(), text, middle + Vec{0, above}, {.size = size, .anchor = 0.5f});
  };
  // Without a luck text a single line stands 84 above the middle. With one, the heading moves up
  // to 114 and the luck text takes the place at 84.
  if (luck_.empty()) {
    write(texts::activity("openinggifttip3"), 84, 20);
  } else {
    write(texts::activity("openinggifttip4"), 114, 20);
    write(luck_, 84, 16);
    addText(*board(), texts::activity(awards_.size() > kFew ? "openinggifttip5" : "openinggifttip6"),
            {30, middle.y + 41}, {.size = 16});
  }
  showGoods(*board(), awards_,
            {.first = middle - Vec{0, 20}, .width = 66, .step = 88, .centred = true, .tappable = false});
  addButton("ok_1t.png", "ok_2t.png", middle.x, 50, {this, &ActivityOpeningGiftAwardPop::close})->setName("ok");
  return true;
}

namespace {

// One gift a day, free.
class ActivityOpeningGiftLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr int kRule = 68;
    const float low = areaBottom(), middle = height() / 2;
    addStandingGround("opening_gift_bkg.jpg");
    auto* title = add(make<Sprite>("opening_gift_titleImg.png"));
    title->setPosition(320, top() - 30 - title->height() / 2);
    awards_ = add(make<Node>(), 320, top() - 210);
    bag_ = add(make<Sprite>("opening_bag1.png"), 335, middle);
    bag_->setName("bag");
    double_ = add(make<Sprite>("openning_gift_double.png"), 320, middle + 90);
    double_->setName("double");
    double_->setVisible(false);
    extras_ = add(make<Sprite>("opening_ext_bkg.png"));
    extras_->setPosition(320, low + 16 + extras_->height() / 2);
    addText(*this, texts::activity("openinggifttip1"), {320, low + 258}, {.color = colors::orange, .anchor = 0.5f});
    addText(*this, texts::activity("openinggifttip2"), {320, low + 54}, {.color = colors::orange, .anchor = 0.5f});
    addBarButton("ljlq", {this, &ActivityOpeningGiftLayer::claim});
    add(CommonRulePop::button(kRule), inBar(560));
    return true;
  }

 private:
  // Values of the award status. onLingqu passes kTaken itself, so the bag changes as soon as the
  // claim is answered.
  static constexpr int kWaiting = 1, kTaken = 2;

  void requestInfo() override {
    model_.ask(this, &ActivityOpeningGiftLayer::onInfoCb, &ActivityOpeningGiftModel::getOpeningGiftInfo, activityId());
  }
  void onInfoCb(ActivityOpeningGiftModel& model) {
    showState(model.getAwardStatus(), model.getDoubleStatus());
    showGoods(*awards_, model.awardDic, {.width = 0, .step = 172, .centred = true});
    const GoodsRow extras{.first = {320, 140}, .width = 0, .step = 96, .centred = true};
    for (TapItem* icon : showGoods(*extras_, model.extAwardDic, extras)) icon->setScale(0.8f);
  }
  // Both replies end up here. Any award status other than kWaiting shows the second bag picture,
  // and the double sign needs exactly 1.
  void showState(int award, int doubled) {
    bag_->load(award == kWaiting ? "opening_bag1.png" : "opening_bag2.png");
    double_->setVisible(doubled == 1);
  }

  void claim() { model_.ask(this, &ActivityOpeningGiftLayer::onLingqu, &ActivityOpeningGiftModel::lingquAward); }
  void onLingqu(ActivityOpeningGiftModel& model) {
    gainGoods(model.awardDic);
    Pop::show<ActivityOpeningGiftAwardPop>(model.awardDic, model.getLuckDesc());
    TipUtil::getInstance()->setStartPackageStatus(0);
    // The award part is fixed to kTaken, but the double status is read from the model again after
    // the claim.
    showState(kTaken, model.getDoubleStatus());
  }

  Node* awards_ = nullptr;
  Sprite *bag_ = nullptr, *double_ = nullptr, *extras_ = nullptr;
  Pending<ActivityOpeningGiftModel> model_;
};

const Door openingGiftDoor{"ActivityOpeningGiftLayer", [](int id) { return make<ActivityOpeningGiftLayer>(id); }};

}  // namespace
