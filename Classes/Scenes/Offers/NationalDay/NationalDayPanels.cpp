// The panels of the national day: a description, and the points for recharging and for spending.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Offers/NationalDay/NationalDayModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"

namespace {

// A picture with a clock. The clock gets its time in infoCb, once the model has answered.
class ActivityNationalDayLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override {
    addGround("nd_bg.jpg");
    timer_ = addClock({width() / 2, top() - 227}, "huodongtime");
    timer_->setColor(colors::yellow);
    return true;
  }

 private:
  void requestInfo() override {
    model_.ask(this, &ActivityNationalDayLayer::infoCb, &NationalDayModel::info, activityId());
  }
  void infoCb(NationalDayModel& model) { timer_->setLeftTime(model.getRemainingTime()); }

  CommonTimer* timer_ = nullptr;
  Pending<NationalDayModel> model_;
};

// The differences between the panels of the two kinds of points.
struct PointsKind {
  // Sent with each request, so the model knows which points are meant.
  int type;
  const char *title, *balance;
  Currency coin;
  // The screen that the shop button opens. It must match a door's name exactly.
  const char* store;
};
constexpr PointsKind kChargePoints{85, "national_title_charge.png", "activity_nationalday_credit0",
                                   Currency::RechargePoint, "NationalDayStoreLayer21"};
constexpr PointsKind kConsumePoints{86, "national_title_consume.png", "activity_nationalday_credit1",
                                    Currency::ConsumePoint, "NationalDayStoreLayer22"};

// One panel serves both kinds of points. What differs comes from kind_, except for the line about
// the rate, which init picks by the coin. The answer to requestInfo fills the countdown, the
// points and the goods on display.
class ActivityNationalDayCharge : public ActivityPanel {
 public:
  ActivityNationalDayCharge(int activityId, const PointsKind& kind) : ActivityPanel(activityId), kind_(kind) {}

  bool init() override {
    constexpr float kFirstRow = 170, kStrip = 36;
    addGround("fj_num_bg.jpg", kFirstRow);
    // Must exist before the rate is added below, because addRate writes onto page_.
    page_ = addFitting(kDepth, kStrip);
    page_->add(make<ImageView>(kind_.title), kMiddle, kDepth - 148);
    auto* strip = page_->add(make<ImageView>("cr_time_bg.png"), kMiddle, kDepth - 249);
    caption_ = addText<TextView>(*strip, texts::activity("downCount1"), {-45, 0}, {.size = 18});
    timer_ = addLeftTimer(*strip, {}, {.size = 18, .color = colors::yellow});
    page_->add(make<ImageView>("nationalday_title.png"), kMiddle, kDepth - 315);
    shown_ = page_->add(make<ImageView>("national_display_bg.png"), kMiddle, kDepth - 545);
    kind_.coin == Currency::RechargePoint ? addChargeRate() : addConsumeRate();
    add(GmControl::createImageButton("btn_national.png", {this, &ActivityNationalDayCharge::storeCallback}),
        inBar(560));
    Sprite* foot = addBarStrip(*this);
    points_ = foot->add(make<LabelCoin>("0", 20.0f, kind_.coin, false), width() - 5, foot->height() / 2);
    points_->setColor(colors::yellow);
    points_->setName("points");
    return true;
  }

 private:
  // Heights on the page are written as distances from its top, so kRate is 806 - 790 = 16.
  static constexpr float kDepth = 806, kMiddle = 320, kRate = kDepth - 790;

  // The anchor decides which part of the text lies at the given place: 0.5 is its middle and 0 its
  // left edge.
  Label* addRate(const char* key, Vec place, float anchor) {
    return addText(*page_, texts::activity(key), place, {.size = 24, .color = colors::yellow, .anchor = anchor});
  }
  void addChargeRate() {
    const Label* rate = addRate("activity_nationalday_charge_rate", {kMiddle, kRate}, 0.5f);
    // The text is centred, so its right end is half its width further on. For a width of 200 the
    // picture starts at 320 + 100 = 420.
    addFromLeft(*page_, make<ImageView>("national_charge.png"), {rate->position().x + rate->width() / 2, kRate});
    addRechargeButton();
  }
  // Builds a line of text, diamond, text and picture, each starting where the one before ends, so
  // it fits texts of any length. Only the first text is centred; the second has the anchor 0
  // because behind gives the place for its left edge.
  void addConsumeRate() {
    const Label* spent = addRate("activity_nationalday_consume_rate1", {186, kRate}, 0.5f);
    const Vec end{spent->position().x + spent->width() / 2, kRate};
    const ImageView* diamond = addFromLeft(*page_, make<ImageView>("diamond.png"), end);
    const Label* brings = addRate("activity_nationalday_consume_rate2", behind(*diamond), 0);
    addFromLeft(*page_, make<ImageView>("national_consume.png"), behind(*brings));
  }

  void requestInfo() override {
    model_.ask(this, &ActivityNationalDayCharge::onActivityInfoCb, &ActivityNationDayChargeModel::getActivityInfo,
               activityId(), kind_.type);
  }
  void onActivityInfoCb(ActivityNationDayChargeModel& model) {
    showCountdown(*caption_, *timer_, model.getRemainingTime(), {.middle = 0});
    points_->setText(texts::activity(kind_.balance, model.getCredit()));
    createPropPanel(model.showPropDic);
  }

  // Shows up to four goods in two rows of two; further ones are left out.
  void createPropPanel(const Dictionary<GoodsExVo>& goods) {
    constexpr Vec kSlots[] = {{-114, 90}, {114, 90}, {-114, -90}, {114, -90}};
    constexpr float kWidth = 100;
    // Each answer builds the display anew, so the icons of the last one have to go first.
    shown_->removeAll();
    size_t slot = 0;
    for (auto [place, one] : goods) {
      if (slot == std::size(kSlots)) break;
      const Ref<TapItem> icon = goodsIcon(one, {.tells = true, .over = "2"});
      // Goods without a usable icon take up no slot, so no gap appears. The check also keeps the
      // width below from being 0 as a divisor.
      if (!icon || icon->width() <= 0) continue;
      const Vec at = kSlots[slot++];
      // Brings icons of different sizes to the same width: one that is 80 wide is scaled by 1.25
      // to 100.
      icon->setScale(kWidth / icon->width());
      shown_->add(icon, at);
      // The name in the record comes first, and the icon's own name fills in when that is empty.
      const std::string& name = one.getName().empty() ? icon->name() : one.getName();
      addText<TextView>(*shown_, name, at - Vec{0, 70}, {.size = 18, .color = colors::yellow, .anchor = 0.5f});
    }
  }

  void storeCallback() { openScreen(kind_.store); }

  // Only a reference, so the kind must outlive the panel. The two constants above do, as they
  // exist for the whole run of the program.
  const PointsKind& kind_;
  Panel* page_ = nullptr;
  TextView* caption_ = nullptr;
  CommonTimer* timer_ = nullptr;
  ImageView* shown_ = nullptr;
  LabelCoin* points_ = nullptr;
  Pending<ActivityNationDayChargeModel> model_;
};

// Makes a plain function of the id for each kind, with the kind fixed at compile time. A reference
// can be a template argument here because the kinds are constants with static storage.
template <const PointsKind& kind>
Ref<Layer> nationalPoints(int id) {
  return make<ActivityNationalDayCharge>(id, kind);
}
const Door nationalDayDoor{"ActivityNationalDayLayer", [](int id) { return make<ActivityNationalDayLayer>(id); }};
// The numbers at the end of the two door names are the types of the kinds that they open.
const Door nationalChargeDoor{"ActivityNationalDayCharge85", Door::Maker(nationalPoints<kChargePoints>)};
const Door nationalConsumeDoor{"ActivityNationalDayCharge86", Door::Maker(nationalPoints<kConsumePoints>)};

}  // namespace
