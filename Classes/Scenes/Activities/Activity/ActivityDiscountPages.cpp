// Pages that announce lower prices, with a button that leads to the shop.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Activities/Activity/ActivityDiscountModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/MixedRowList.h"

namespace {

// Lists the goods on sale, each with two prices. The answer is kept in propDic_, from which the
// list has its rows filled through createPropPanel.
class ActivityDiscountLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    const float middle = width() / 2;
    addBackground("sr_bg.jpg");
    // The frame takes the whole area: its middle lies half the height below the top.
    auto* frame = add(make<ImageView>("model_frame.png"), middle, top() - areaHeight() / 2);
    frame->setNineSlice({20, 244, 586, 430});
    frame->setSize(626, areaHeight());
    add(make<ImageView>("model_title6.png"), middle, top() - 38);
    add(make<ImageView>("ms_discount.png"), middle, top() - 219);
    timer_ = addCountdown({middle, top() - 90}, colors::red);
    description_ = addDescription({middle - 270, top() - 118});
    const MixedRowList::Fill fill{this, &ActivityDiscountLayer::createPropPanel};
    // The list has the measures of the other framed activities: 264 less than the frame, and 20
    // above its lower edge.
    list_ = add(make<MixedRowList>(Size{550, areaHeight() - 264}, fill), middle - 275, areaBottom() + 20);
    list_->setName("goods");
    // The button only leads to the shop. Nothing is bought on this page itself.
    addBarButton("qianwang", {this, &ActivityDiscountLayer::jumpCallback});
    return true;
  }

 private:
  static constexpr const char* kRow = "model_line.png";

  void requestInfo() override {
    model_.ask(this, &ActivityDiscountLayer::onActivityInfoCb, &ActivityDiscountModel::getActivityInfo, activityId());
  }

  void onActivityInfoCb(ActivityDiscountModel& model) {
    timer_->start(model.getRemainingTime());
    description_->setText(model.getDesc());
    // Must come before setRows, as the rows are made from this dictionary and not from the model.
    propDic_ = model.propDic;
    // The picture is made here only to learn its height, so that the rows fit whatever size it
    // has.
    list_->setRows(propDic_.count(), make<ImageView>(kRow)->height());
  }

  void createPropPanel(Widget& line, size_t index) {
    // The index is that of the list's row, so it must stay below the count given to setRows.
    GoodsExVo& goods = *propDic_.at(static_cast<long long>(index));
    auto* row = line.add(make<ImageView>(kRow), line.size().middle());
    showGoods(*row, Ref(&goods), {.first = {-97, 0}, .width = 0, .counts = false, .origin = "2"});
    // Adds a price and, 12 below it, a line. It is used only within this call, so it can hold the
    // plain pointer to the row.
    const auto addPrice = [row](const char* key, int price, float y) {
      row->addNode(make<LabelCoin>(texts::activity(key, price), 20.0f, Currency::Diamond), -18, y)
          ->setColor(colors::white);
      row->add(make<ImageView>("model_line2.png"), -38, y - 12)->setAnchor(0, 0.5f);
    };
    addPrice("yuanjia", goods.getPrice(), 30);
    addPrice("xianjia", goods.getDiscountPrice(), -20);
    // Lies at y = 30, the height of the first price, and so belongs to yuanjia alone.
    row->add(make<ImageView>("model_line3.png"), Vec{35, 30}, 1)->setAnchor(0, 0.5f);
  }

  void jumpCallback() { openScreen("StoreGoodsPanel"); }

  BashenTimer* timer_ = nullptr;
  TextView* description_ = nullptr;
  MixedRowList* list_ = nullptr;
  Dictionary<GoodsExVo> propDic_;
  Pending<ActivityDiscountModel> model_;
};

// Advertises one card with pictures chosen by the recharge id. They are empty at first, and the
// answer loads them all.
class ActivityMonthCardDiscountLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    // Nearly everything is placed from this point, so that the parts keep their distances on any
    // screen height. The countdown would be at middle.y + 362: in an area of 800 that is top() -
    // 38, which stands, but in one of 700 it is top() + 12, so top() - 12 is taken instead.
    const Vec middle{width() / 2, top() - areaHeight() / 2};
    addBackground("sr_bg.jpg");
    add(make<ImageView>("mc_zk_panel.png"), middle);
    // The countdown is never behind the hub's icons.
    timer_ = addCountdown({middle.x, std::min(middle.y + 362, top() - 12)}, colors::red);
    description_ = addDescription(middle + Vec{-270, 330});
    card_ = add(make<ImageView>(), middle + Vec{0, 61});
    card_->setScale(1.6f);
    card_->setName("card");
    price_ = add(make<ImageView>(), middle + Vec{0, -80});
    tip_ = add(make<ImageView>(), middle + Vec{0, -150});
    days_ = add(make<PictureTextView>("", "daysnumber.fnt"), middle + Vec{0, -270});
    days_->setScale(0.8f);
    addBarButton("qianwang", {this, &ActivityMonthCardDiscountLayer::goToRecharge});
    return true;
  }

 private:
  void requestInfo() override {
    // The same model serves both pages, but this one asks through a call of its own.
    model_.ask(this, &ActivityMonthCardDiscountLayer::onActivityInfoCb, &ActivityDiscountModel::getMonthCardInfo,
               activityId());
  }

  void onActivityInfoCb(ActivityDiscountModel& model) {
    constexpr int kCardPictures = 750;
    timer_->start(model.getRemainingTime());
    description_->setText(model.getDesc());
    // The id picks three files at once: 2 loads 752.png, mc_price2.png and mc_tip2.png. A new id
    // therefore needs all three.
    card_->load(formatted("%d.png", model.getRechargeId() + kCardPictures));
    price_->load(formatted("mc_price%d.png", model.getRechargeId()));
    tip_->load(formatted("mc_tip%d.png", model.getRechargeId()));
    days_->setText(texts::activity("mc_tip", model.getDayCount()));
  }

  BashenTimer* timer_ = nullptr;
  TextView* description_ = nullptr;
  ImageView *card_ = nullptr, *price_ = nullptr, *tip_ = nullptr;
  PictureTextView* days_ = nullptr;
  Pending<ActivityDiscountModel> model_;
};

// Both doors hand the id on to the page, which sends it with its request.
const Door discountDoor{"ActivityDiscountLayer", [](int id) { return make<ActivityDiscountLayer>(id); }};
const Door monthCardDoor{"ActivityMonthCardDiscountLayer",
                         [](int id) { return make<ActivityMonthCardDiscountLayer>(id); }};

}  // namespace
