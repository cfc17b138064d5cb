// The offer for a first recharge: goods for the sum of all recharges.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Offers/Recharge/ActivityShouchongModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ChestBar.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pops/RulePops.h"

namespace {

// Shows what a player gets for the recharged sum, as a row of tabs over a progress bar with a
// detail board and goods for the chosen tab. requestInfo asks the model, and onInfoCb stores the
// sum and the tiers, builds the fixed parts on the first answer, then renews the tabs, the caption
// and the detail. A tap on a tab works from the stored tiers and sends no request. The second
// panel is simpler: it asks for one bundle and shows its goods on a board.
class ActivityNewShouChongLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    addStandingGround("shouchong.jpg");
    addRechargeButton();
    addRuleButton({this, &ActivityNewShouChongLayer::ruleCallback});
    return true;
  }

 private:
  // Tabs carry the tags 100 to 103 within tabs_, and chosen_ holds such a tag, not an index.
  // kTabMark has the same value as kFirstTab without a clash, because it is looked up among the
  // children of a single tab.
  static constexpr int kTabs = 4, kFirstTab = 100, kTabMark = 100;

  // A number in large digits, with the unit that follows it.
  struct Amount {
    PictureTextView* digits = nullptr;
    ImageView* unit = nullptr;
    // The text goes in before the unit is moved, since the unit's place is taken from the digits.
    // Only x changes, so a raised unit keeps its height.
    void show(long long number) const {
      digits->setText(number);
      unit->setX(rightOf(*digits));
    }
  };

  void requestInfo() override {
    model_.ask(this, &ActivityNewShouChongLayer::onInfoCb, &ActivityShouchongModel::getNewShouchongInfo);
  }

  void onInfoCb(ActivityShouchongModel& model) {
    rechargeMoney_ = model.getRechargeMoney();
    tiers_ = model.levelBagDic;
    // tabs_ is null until createMainPanel has run, so it also tells whether the fixed parts exist.
    // The three calls below use nodes made there and the two values stored above.
    if (!tabs_) createMainPanel();
    createPkgPanel();
    updateRechargeLabel();
    updateInfoPanel();
  }

  void createMainPanel() {
    constexpr float kHint = 36, kDepth = 856, kMiddle = 320;
    add(make<TextView>(texts::activity("shouchongTip"), 18.0f), width() / 2, areaBottom() + 20);
    Panel* boards = addFitting(kDepth, kHint);
    // Places are given as a distance down from the top of a board 856 high, so 54 down becomes y =
    // 802.
    const auto put = [&](const auto& part, float x, float down) { return boards->add(part, x, kDepth - down); };

    put(make<ImageView>("sc_img_text1.png"), kMiddle, 54);
    tabs_ = put(make<ImageView>("sc_img_bkg1.png"), kMiddle, 284);
    // The two lamps stand 216 to either side of the middle at 320, and the left one is mirrored.
    for (const float x : {536.0f, 104.0f}) {
      const auto lamp = make<ImageView>("sc_img_dz.png");
      lamp->setFlip(x < kMiddle, false);
      put(lamp, x, lamp->height() / 2);
    }
    put(make<ImageView>("sc_title_imgbkg.png"), kMiddle, 164);
    put(make<ImageView>("sc_img_text2.png"), kMiddle, 164);
    createDetail(*put(make<ImageView>("sc_img_bkg2.png"), kMiddle, 634));
    goods_ = put(make<ImageView>("sc_img_bkg3.png"), kMiddle, 734);
    caption_ = put(make<TextView>("", 18.0f), kMiddle, 385);
    money_ = put(make<TextView>("", 18.0f, colors::orange), kMiddle, 385);
    money_->setName("recharged");
  }

  // The picture for a reached tier shares the line at 143 with the missing amount. updateInfoPanel
  // shows one or the other.
  void createDetail(ImageView& board) {
    reached_ = addFromLeft(board, make<ImageView>("sc_img_text8.png"), {-289, 143});
    missingCaption_ = board.add(make<ImageView>("sc_img_text3.png"), -238, 143);
    missing_ = addAmount(board, "missing", {-186, 143}, "sc_img_text4.png", 5);
    board.add(make<ImageView>("sc_img_text5.png"), -192, 81);
    need_ = addAmount(board, "need", {-124, 81}, "sc_img_y.png");
    board.add(make<ImageView>("sc_img_text6.png"), -142, 30);
    value_ = addAmount(board, "value", {-22, 30}, "sc_img_text7.png");
  }

  // Adds digits and their unit to the board and returns pointers to both, so that show can change
  // them later. raised lifts the unit above the line of the digits; the missing amount uses 5.
  static Amount addAmount(ImageView& board, const char* name, Vec place, const char* unit, float raised = 0) {
    Amount amount;
    amount.digits = addFromLeft(board, make<PictureTextView>("0", "sc_num1.png", 31.0f, 42.0f, '0'), place);
    amount.digits->setName(name);
    amount.unit = addFromLeft(board, make<ImageView>(unit), behind(*amount.digits) + Vec{0, raised});
    return amount;
  }

  // There are always four tabs. Further tiers only take a part of the bar.
  void createPkgPanel() {
    constexpr int kLength = 496;
    // The tabs and the bar are built again for each answer. The choice survives because chosen_ is
    // a tag and not a pointer to a removed tab.
    tabs_->removeAll();
    // Without tiers the division below would be by zero.
    if (tiers_.empty()) return;
    // Four tiers give a step of 124 and tabs at -154, -30, 94 and 218. Five tiers give 99, as the
    // division drops the rest.
    const int step = kLength / tiers_.count();
    for (int i = 0; i < kTabs; ++i) addTab(i, static_cast<float>((i + 1) * step - 278));
    constexpr Vec kBar{0, -62};
    tabs_->add(make<ImageView>("worthy_pur_pro1.png"), kBar);
    auto* bar = tabs_->addNode(make<ProgressBar>(make<Sprite>("worthy_pur_pro2.png")), kBar.x, kBar.y);
    bar->setAnchor(0.5f, 0.5f);
    bar->setName("reached tiers");
    // Separators stand between tiers and not at the ends: four tiers get three, at 124, 248 and
    // 372 on the bar.
    for (int i = 1; i < tiers_.count(); ++i)
      bar->add(make<Sprite>("worthy_pur_split.png"), static_cast<float>(step * i), 7);
    std::vector<Chest> steps;
    for (auto [place, tier] : tiers_) steps.push_back({.need = tier.getNeedMoney()});
    bar->setPercent(chestPercent(ChestRule::StepsFromZero, steps, rechargeMoney_));
  }

  void addTab(int place, float x) {
    const auto picture = [place](const char* state) { return formatted("cr_award%d_%s.png", place + 1, state); };
    // This is null if there are fewer tiers than tabs. The tab is still made, with the 1t picture
    // in place of the t one.
    const ActivityLevelBagInfoVo* tier = tiers_.at(place);
    auto* tab = tabs_->add(make<CheckBox>(), Vec{x, 0}, 0, kFirstTab + place);
    // A tier with its status set uses one picture for all five states, so choosing it changes only
    // the mark.
    if (tier && tier->getStatus())
      tab->load(picture("3t"), picture("3t"), picture("3t"), picture("3t"), picture("3t"));
    else
      tab->load(picture(tier ? "t" : "1t"), picture("1t"), picture("2t"), picture("2t"), picture("2t"));
    tab->setName(formatted("tier %d", place + 1));
    tab->setScale(0.8f);
    tab->onChange(this, &ActivityNewShouChongLayer::pkgSelectCallback);
    auto* mark = tab->add(make<ImageView>("sc_tag_bkg1.png"), Vec{30, -5}, 0, kTabMark);
    mark->add(make<ImageView>(formatted("sc_pkg_tag%d.png", place + 1)), -1, 3)->setScale(0.8f);
    showChosen(*tab, tab->tag() == chosen_);
  }

  // The chosen tab can't be touched, so a second tap neither unticks it nor calls
  // pkgSelectCallback again.
  static void showChosen(CheckBox& tab, bool chosen) {
    tab.setSelected(chosen);
    tab.setTouchable(!chosen);
    tab.get<ImageView>(kTabMark)->load(chosen ? "sc_tag_bkg2.png" : "sc_tag_bkg1.png");
  }

  void pkgSelectCallback(Widget* tab) {
    // The former tab is found through chosen_, so it has to be reset before chosen_ takes the new
    // tag.
    if (auto* before = tabs_->child<CheckBox>(chosen_)) showChosen(*before, false);
    chosen_ = tab->tag();
    showChosen(*as<CheckBox>(tab), true);
    updateInfoPanel();
  }

  void updateRechargeLabel() {
    // From this sum on the caption changes and the money text is emptied. The bound is a constant
    // here and isn't read from tiers_.
    constexpr int kAllReached = 648;
    const bool all = rechargeMoney_ >= kAllReached;
    caption_->setText(texts::activity(all ? "add_award_get" : "rechargetip"));
    money_->setText(all ? "" : texts::activity("price", rechargeMoney_));
    // Each text moves by half the width of the other, which centres the pair at 320. With widths
    // 100 and 40 the caption is centred at 300 and the money at 370, so together they run from 250
    // to 390. Both texts must be set first.
    caption_->setX(320 - money_->width() / 2);
    money_->setX(320 + caption_->width() / 2);
  }

  void updateInfoPanel() {
    const ActivityLevelBagInfoVo* tier = tiers_.at(chosen_ - kFirstTab);
    // A tab without a tier leaves the detail of the former choice in place.
    if (!tier) return;
    const bool reached = tier->getStatus();
    reached_->setVisible(reached);
    // The casts give the list one element type; the range can't be deduced from mixed pointer
    // types.
    for (Node* node :
         {static_cast<Node*>(missingCaption_), static_cast<Node*>(missing_.digits), static_cast<Node*>(missing_.unit)})
      node->setVisible(!reached);
    // Clamped at 0, since the sum can be above the need: 130 recharged for a tier of 100 would
    // give -30.
    missing_.show(std::max(0, tier->getNeedMoney() - rechargeMoney_));
    need_.show(tier->getNeedMoney());
    value_.show(tier->getValueNum());
    showGoods(*goods_, tier->propDic, {.first = {-207, 0}, .width = 0, .step = 140});
  }

  void ruleCallback() {
    constexpr int kFirstRechargeRule = 70;
    CommonRulePop::show(kFirstRechargeRule);
  }

  int rechargeMoney_ = 0, chosen_ = kFirstTab;
  Dictionary<ActivityLevelBagInfoVo> tiers_;
  // These stay null until the first answer, when createMainPanel sets them.
  ImageView *tabs_ = nullptr, *goods_ = nullptr, *reached_ = nullptr, *missingCaption_ = nullptr;
  TextView *caption_ = nullptr, *money_ = nullptr;
  Amount missing_, need_, value_;
  Pending<ActivityShouchongModel> model_;
};

// The older offer for a first recharge: a single bundle.
class ActivityShouChongLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    addBackground("shouchong.jpg");
    board_ = add(make<Sprite>("shouchong_board.png"), width() / 2, areaBottom() + 170);
    add(make<Sprite>("shouchong_tip.png"), width() / 2, areaBottom() + 55);
    addRechargeButton();
    return true;
  }

 private:
  // Once the bundle has been shown, the panel reports that it wants no more info.
  bool wantsInfo() const override { return !loaded_; }
  void requestInfo() override {
    model_.ask(this, &ActivityShouChongLayer::onShouchongInfoCb, &ActivityShouchongModel::getShouchongInfo);
  }

  void onShouchongInfoCb(ActivityShouchongModel& model) {
    // An answer without a bundle leaves loaded_ false, so wantsInfo stays true.
    if (!model.bagVo) return;
    noteLoaded();
    loaded_ = true;
    // The goods start 180 left of the middle and are 120 apart, so four of them are centred: -180,
    // -60, 60 and 180.
    showGoods(*board_, model.bagVo->goodsArray,
              {.first = board_->size().middle() - Vec{180, 0}, .width = 0, .step = 120, .origin = "2"});
  }

  bool loaded_ = false;
  Sprite* board_ = nullptr;
  Pending<ActivityShouchongModel> model_;
};

const Door firstRechargeDoors[] = {
    {"ActivityNewShouChongLayer", [](int id) { return make<ActivityNewShouChongLayer>(id); }},
    {"ActivityShouChongLayer", [](int id) { return make<ActivityShouChongLayer>(id); }}};

}  // namespace
