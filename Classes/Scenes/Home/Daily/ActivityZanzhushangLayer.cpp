// The sponsor: coins for diamonds, a few times a day.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Model/Home/Daily/ActivityZanzhushangModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "engine/scene/taps.h"

namespace {

// Sells coins for diamonds and shows the price, the coins and how many purchases are left. The
// request for the page and the purchase share model_, and both replies end in updatePage(), so the
// numbers come from the latest successful answer. The buy button stays off until an answer has a
// count of at least 1.
class ActivityZanzhushangLayer : public ActivityPanel {
 public:
  bool init() override {
    // The labels are placed by their distance from this edge, to meet the captions in the picture.
    // Another picture needs other distances.
    const float edge = addStandingGround("zanzhu.jpg");  // the picture contains the captions
    price_ = addNumber("price", {320, edge - 590}, 0.5f);
    coins_ = addNumber("coins", {339, edge - 640}, 0.45f);
    count_ = add(make<TextView>("0", 24.0f), 552, edge - 774);
    count_->setAnchor(1, 0.5f);
    hint_ = add(make<TextView>("", 28.0f, colors::red), 320, edge - 680);
    hint_->setName("hint");
    buy_ = add(GmControl::createButton("goumai000_1t.png", "goumai000_2t.png", "goumai000_3t.png",
                                       {this, &ActivityZanzhushangLayer::requestZanzhushang}),
               320, edge - 912);
    buy_->setName("buy");
    buy_->setEnabled(false);
    taps::markPrice(*buy_, true, price_);
    return true;
  }

 private:
  using Model = ActivityZanzhushangModel;

  PictureTextView* addNumber(const char* name, Vec place, float scale) {
    auto* number = add(make<PictureTextView>("0", "cishu00.png", 45.0f, 56.0f, '0'), place);
    number->setName(name);
    number->setScale(scale);
    return number;
  }

  void requestInfo() override {
    model_.ask(this, &ActivityZanzhushangLayer::onZanzhushangPageCb, &Model::getZanzhushangPage);
  }
  void requestZanzhushang() { model_.send(this, &ActivityZanzhushangLayer::onZanzhushangCb, &Model::getLingZanzhu); }

  void onZanzhushangPageCb(Model& model) { updatePage(model); }

  void onZanzhushangCb(Model& model) {
    // A refused purchase leaves the numbers and the button as they were, and only the pop tells of
    // it.
    if (model.getCode() != code::kSuccess)
      return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Events));
    CommonTip::show(texts::popup("zanzhushang"));
    updatePage(model);
  }

  void updatePage(const Model& model) {
    constexpr int kHighestVip = 12;
    const int vip = model.getVip();
    price_->setText(model.getDiamond());
    coins_->setText(model.getCoin());
    count_->setText(texts::activity("cishu", model.getCount()));
    // The hint needs a count of 0 and a VIP level from 1 to 11. Level 5 with count 0 names level
    // 5; with count 2 neither line sets a text. Level 12 gets the "full" text whatever the count
    // is.
    if (model.getCount() == 0 && vip >= 1 && vip < kHighestVip) hint_->setText(texts::activity("vip", vip));
    if (vip == kHighestVip) hint_->setText(texts::activity("full"));
    // The response to a purchase passes here too, so the last purchase switches the button off.
    buy_->setEnabled(model.getCount() >= 1);
  }

  PictureTextView *price_ = nullptr, *coins_ = nullptr;
  TextView *count_ = nullptr, *hint_ = nullptr;
  ControlButton* buy_ = nullptr;
  Pending<Model> model_;
};

const Door sponsorDoor{"ActivityZanzhushangLayer", [](int) { return make<ActivityZanzhushangLayer>(); }};

}  // namespace
