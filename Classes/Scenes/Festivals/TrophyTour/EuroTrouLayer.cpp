// A trophy tours four countries, each with ten kinds of prizes that run out. Draws cost tickets in one tour, and
// diamonds in the other. They also earn special tickets, which are needed in the last country.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Model/Festivals/TrophyTour/ActivitTrouModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// What sets the two tours apart. The number and the prefix go into picture names, and the number
// into text keys too; setDot points to the TipFlags member that updateTip calls for this tour.
struct TourKind {
  int number;
  const char *prefix, *special;
  bool paysDiamonds;
  void (TipFlags::*setDot)(int);
};
constexpr TourKind kEuropean{1, "euro", "turo_icon1.png", false, &TipFlags::setEuroTrouTip};
constexpr TourKind kAmerican{2, "amer", "turo_icon2.png", true, &TipFlags::setAmerTrouTip};

constexpr int kCountries = 4, kPrizes = 10, kTen = 10;

// Every response carries the whole tour: enterCb copies it to tour_, updateUI redraws the totals,
// chooseCountry picks the country for tab_, and updateCountryInfo draws its prizes and prices.
// Responses to draws and exchanges pass through enterCb too, so tickets and points are not
// adjusted by hand.
class EuroTrouLayer : public ActivityPanel {
 public:
  EuroTrouLayer(int activityId, const TourKind& kind) : ActivityPanel(activityId), kind_(kind) {}

  bool init() override {
    constexpr float kDepth = 790, kOverStrip = 10, kDrawY = 85;
    ground_ = addGround("trou_bg1_1.jpg");
    ground_->setName("ground");
    Panel* area = addFitting(kDepth - kOverStrip, 30);
    root_ = area->add(loadLayout("EurAmeTourLayer.json"), width() / 2, kDepth);
    root_->setAnchor(0.5f, 1);
    root_->setVisible(false);
    Widget* time = root_->get("bg_time");
    timer_ =
        addLeftTimer(*time, behind(*time->get("txt_time1")), {.size = 22, .color = colors::yellow, .inDays = true});
    timer_->setEndText(texts::activity("cc_show_time_0"));
    for (int tab = 1; tab <= kCountries; ++tab) {
      Button* country = tabButton(tab);
      country->setTag(tab);
      country->onTap(this, &EuroTrouLayer::countryBtnCallback);
      // tab_ starts at 1, so the first country is drawn as chosen and the other three can be
      // tapped.
      showTab(tab);
    }
    specialDot_ = tabButton(kCountries)->addNode(make<TipItem>(), -50, 36);
    points_ = root_->get("bg2");
    auto* exchange = points_->get<ImageView>("img_pro");
    exchange->load(kind_.special);
    exchange->onTap(this, &EuroTrouLayer::rePropBtnCallback);
    exchangeDot_ = exchange->addNode(make<TipItem>(), 38, 18);
    for (int number = 1; number <= 2; ++number) {
      auto* draw = drawButton(number);
      const std::string pressed = formatted("s_btn_buy%d_2t.png", number);
      draw->load(formatted("s_btn_buy%d_1t.png", number), pressed, pressed);
      draw->setY(kDrawY);
      draw->onTap(this, number == 1 ? &EuroTrouLayer::drawOne : &EuroTrouLayer::drawTen);
    }
    diamonds_ = add(make<LabelCoin>("", 20.0f, Currency::Diamond), 10, barLineY());
    diamonds_->setName("diamonds");
    diamonds_->setColor(colors::white);
    diamonds_->setVisible(false);
    return true;
  }

 private:
  Button* tabButton(int tab) { return root_->get("bg1")->get<Button>(formatted("btn%d", tab)); }
  Button* drawButton(int number) { return root_->get<Button>(formatted("btn%d", number)); }

  void requestInfo() override {
    model_.ask(this, &EuroTrouLayer::enterCb, &ActivitTrouModle::getActivityInfo, activityId());
  }
  void enterCb(ActivitTrouModle& model) {
    tour_ = model.activeTrouVo;
    updateUI();
  }

  void updateUI() {
    const int points = tour_.points(), need = tour_.getNeedCount();
    root_->setVisible(true);
    timer_->setLeftTime(tour_.getRemainingTime());
    points_->get<TextView>("txt_tip")->setText(texts::activity(formatted("trou_tip%d", kind_.number), need));
    points_->get<TextView>("txt_pro")->setText(points);
    points_->get<TextView>("txt_total")->setText(formatted("/%d", need));
    // A need below 1 gives an empty bar instead of a division by zero. 50 of 200 points give 25
    // percent, and 250 of 200 are held at 100. The LL keeps the product from overflowing int.
    points_->get<LoadingBar>("bar")->setPercent(
        need < 1 ? 0 : static_cast<float>(std::clamp(points * 100LL / need, 0LL, 100LL)));
    chooseCountry();
    diamonds_->setVisible(kind_.paysDiamonds);
    tabButton(kCountries)->get<TextView>("txt_num")->setText(texts::activity("trou_special_num", tour_.getPropNum2()));
    updateTip();
  }

  void updateTip() {
    // True when tickets for ten draws are held, or special tickets for ten, or enough points for
    // an exchange. In the diamond tour getPropNum is the amount in the diamond label and not a
    // number of tickets, so it does not count.
    const bool waits = (!kind_.paysDiamonds && tour_.getPropNum() >= kTen) || tour_.getPropNum2() >= kTen ||
                       tour_.points() >= tour_.getNeedCount();
    const auto setDot = kind_.setDot;
    (TipUtil::getInstance()->*setDot)(waits);
  }

  // ---- the countries

  void showTab(int tab) {
    const std::string normal = formatted("%s_btn_%d_1t.png", kind_.prefix, tab),
                      chosen = formatted("%s_btn_%d_2t.png", kind_.prefix, tab);
    tabButton(tab)->load(tab == tab_ ? chosen : normal, chosen, chosen);
    tabButton(tab)->setTouchable(tab != tab_);
  }
  void countryBtnCallback(Widget* button) {
    // tab_ must hold the new number before showTab runs, because showTab compares with it: going
    // from 1 to 3, tab 1 turns normal and tab 3 chosen.
    const int before = std::exchange(tab_, button->tag());
    showTab(before);
    showTab(tab_);
    // The cut of the picture is read before the load and set again after it, so that each ground
    // shows the same part.
    const Rect part = ground_->part();
    ground_->load(formatted("trou_bg%d_%d.jpg", kind_.number, tab_));
    ground_->setPart(part);
    chooseCountry();
  }
  // If the response lacks the chosen country, the former one stays on the screen.
  void chooseCountry() {
    // Tabs count from 1 and countries from 0, so tab 4 reads entry 3.
    CountryInfoVo* country = tour_.countryDic.at(tab_ - 1);
    if (!country) return;
    country_ = Ref(country);
    updateCountryInfo();
  }
  bool isSpecial() const { return country_ && country_->getAwardStatus() == CountryInfoVo::Special; }
  bool isNormal() const { return country_ && country_->getAwardStatus() == CountryInfoVo::Normal; }

  void updateCountryInfo() {
    // Summed anew on each redraw for the checks in drawPrizes: kinds with 3, 0 and 4 left give 7,
    // so ten draws are refused.
    prizesLeft_ = 0;
    for (int i = 0; i < kPrizes; ++i) {
      const CountryInfoAwardVo* prize = country_->awardDic.at(i);
      auto* slot = root_->find<Widget>(formatted("icon%d", i + 1));
      if (!prize || !slot) continue;
      slot->get<ImageView>("icon")->load(formatted("%d.png", prize->awardVo.getGoodsId()));
      slot->get<PictureTextView>("txt_num")->setText(formatted(":%d", prize->awardVo.getGoodsNum()));
      slot->get<TextView>("txt_left")->setText(texts::activity("trou_left_num", prize->getCount()));
      slot->get("img_dark")->setVisible(prize->getCount() == 0);
      prizesLeft_ += prize->getCount();
    }
    showPrices();
    diamonds_->setText(texts::activity("lr_diamond", tour_.getPropNum()));
    // One special ticket is enough for this dot, while updateTip waits for ten.
    specialDot_->setShown(tour_.getPropNum2() >= 1);
    exchangeDot_->setShown(tour_.points() >= tour_.getNeedCount());
    // Points can be exchanged only while a normal country is shown; otherwise the bar is hidden
    // and its picture takes no taps.
    points_->setVisible(isNormal());
    points_->get("img_pro")->setTouchable(isNormal());
  }
  void showPrices() {
    // A diamond price stands alone: at 50 a draw, the buttons read 50 and 500. Tickets show held
    // and needed, so 7 held read 7/1 and 7/10.
    const bool inDiamonds = kind_.paysDiamonds && !isSpecial();
    const int held = isSpecial() ? tour_.getPropNum2() : tour_.getPropNum();
    for (const auto& [number, draws] : {std::pair{1, 1}, std::pair{2, kTen}}) {
      Button* draw = drawButton(number);
      draw->get<ImageView>("icon")->load(isSpecial() ? kind_.special : formatted("%d.png", tour_.getPropId()));
      draw->get<TextView>("txt_num")->setText(inDiamonds ? formatted("%lld", price(draws))
                                                         : formatted("%d/%d", held, draws));
    }
  }
  // getPropNum3 is the price of one draw in diamonds. The cast comes before the product, so ten
  // draws cannot overflow int.
  long long price(int draws) const { return static_cast<long long>(tour_.getPropNum3()) * draws; }

  // ---- a draw

  void drawOne() { drawPrizes(1); }
  void drawTen() { drawPrizes(kTen); }
  void drawPrizes(int count) {
    if (!country_) return;
    const auto tip = [this](const char* key) { CommonTip::show(texts::activity(key, tour_.getNeedCount())); };
    const bool inDiamonds = kind_.paysDiamonds && isNormal();
    // Empty is tested first, since the next check would also catch ten draws from an empty
    // country. With 7 prizes left, one draw passes and ten are refused.
    if (prizesLeft_ == 0) return tip("trou_tip5");
    if (prizesLeft_ < kTen && count == kTen) return tip("trou_tip4");
    if (isSpecial() || (kind_.paysDiamonds && !isNormal())) {
      if (tour_.getPropNum2() < count) return tip("trou_tip6");
    } else if (inDiamonds) {
      if (user().teamInfo.getDiamond() < price(count))
        return keepPop(CsCommonPop::show({}, texts::activity("qianyuetip3"), {this, &EuroTrouLayer::goToRecharge}));
    } else if (isNormal() && tour_.getPropNum() < count) {
      return tip("trou_tip3");
    }
    // Stays 0 when tickets pay, so awardCb then takes no diamonds. cost_ is written only if ask
    // accepts the request, so a tap that starts none does not change the noted price.
    const long long cost = inDiamonds ? price(count) : 0;
    if (model_.ask(this, &EuroTrouLayer::awardCb, &ActivitTrouModle::getAward, activityId(), country_->getCountryId(),
                   count))
      cost_ = cost;
  }
  void awardCb(ActivitTrouModle& model) {
    // Uses the price noted at the request, and does so before enterCb replaces tour_, which holds
    // the price of a draw.
    if (cost_ > 0) PropertyUtil::updatePropertyDecrease(goods::kItem, item::kDiamond, static_cast<int>(cost_));
    enterCb(model);
    gain(model.awardDic);
  }

  // ---- the exchange of points for a special ticket

  void rePropBtnCallback() {
    if (tour_.points() < tour_.getNeedCount()) return void(CommonTip::show(texts::activity("trou_tip7")));
    model_.ask(this, &EuroTrouLayer::rePropCb, &ActivitTrouModle::getRePropNum, activityId());
  }
  void rePropCb(ActivitTrouModle& model) {
    enterCb(model);
    // Tour 1 shows trou_tip8 and tour 2 shows trou_tip9.
    CommonTip::show(texts::activity(formatted("trou_tip%d", kind_.number + 7)));
  }

  // Refers to kEuropean or kAmerican, which live as long as the program; a temporary must not be
  // passed.
  const TourKind& kind_;
  ActiveTrouVo tour_;
  Ref<CountryInfoVo> country_;
  int tab_ = 1, prizesLeft_ = 0;  // prizesLeft_: number of prizes left in the country
  long long cost_ = 0;            // price of the last draw in diamonds
  Sprite* ground_ = nullptr;
  Widget *root_ = nullptr, *points_ = nullptr;
  CommonTimer* timer_ = nullptr;
  TipItem *specialDot_ = nullptr, *exchangeDot_ = nullptr;
  LabelCoin* diamonds_ = nullptr;
  Pending<ActivitTrouModle> model_;
};

// Both doors open the same class and differ only in the TourKind they pass.
const Door tourDoors[] = {{"EuroTrouLayer214", [](int id) { return make<EuroTrouLayer>(id, kEuropean); }},
                          {"EuroTrouLayer215", [](int id) { return make<EuroTrouLayer>(id, kAmerican); }}};

}  // namespace
