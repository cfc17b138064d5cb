// Packages that get cheaper, the more of them are bought.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Offers/Funds/ActivityWorthyPurchaseModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Offers/Funds/WorthyPackageBoard.h"

namespace {

// A screen that loads packages, lets the player pick one and buys it. requestInfo asks the model,
// onInfoCb copies the packages and redraws the clock and the list, and showPackage hands the
// chosen one to the board. After a purchase requestInfo is the follow-up, so prices and chests are
// redrawn from a new answer. One number runs through all of this: a package's id is its check
// box's tag, its row in the list and its key in packages_, so the ids must count from 0 without
// gaps.
class ActivityWorthyPurchaseLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr float kFoot = 36, kDepth = 870, kMiddle = 320;
    addStandingGround("worthy_pur_bkg.jpg");
    Panel& page = *addFitting(kDepth, kFoot);
    page.add(make<ImageView>("worthy_pur_titleImg.png"), kMiddle, kDepth - 84);
    page.add(make<TextView>(texts::activity("worthypurtip1"), 24.0f), kMiddle, kDepth - 145);
    // The boxes for the sale and for the time after it share one place on the page.
    // updateTimerAndReturnLabel shows exactly one of them.
    addSale(*page.add(make<Widget>(), kMiddle, kDepth - 221));
    addAfterSale(*page.add(make<ImageView>("worthy_pur_bkg2.png"), kMiddle, kDepth - 221));
    board_ = page.add(make<WorthyPackageBoard>(), kMiddle, kDepth - 579);
    board_->buy()->onTap(this, &ActivityWorthyPurchaseLayer::requestGoumai);
    addPackages(*page.add(make<ImageView>("worthy_pur_bkg2.png"), kMiddle, kDepth - 370));
    auto* diamonds =
        add(make<BalanceLabel>(texts::store("zuanshinum") + "%d", 20.0f, Currency::Diamond), 10, barLineY());
    diamonds->setName("balance");
    diamonds->setColor(colors::yellow);
    addRuleButton({this, &ActivityWorthyPurchaseLayer::ruleCallback});
    return true;
  }

 private:
  static constexpr float kItemWidth = 130;
  // OnSale is compared with the activity's status and Bought with a package's. BadgeTag tells a
  // discount badge from a chest, whose tag is the package id, so no package may have the id 100.
  enum { OnSale = 0, Bought = 1, BadgeTag = 100 };

  static DownCountLabel* addPhaseClock(Widget& box, float y) {
    box.add(make<ImageView>("cr_time_bg.png"), 0, y);
    return box.addNode(make<DownCountLabel>(texts::activity("downCount1"), 18.0f, colors::white, Color{19, 243, 215}),
                       0, y);
  }

  static LabelCoin* addAmount(Widget& box, float size, float y) {
    auto* amount = box.addNode(make<LabelCoin>("0", size, Currency::Diamond), 0, y);
    amount->setColor(colors::orange);
    return amount;
  }

  void addSale(Widget& box) {
    sale_ = &box;
    saleClock_ = addPhaseClock(box, 22);
    box.add(make<ImageView>("cr_time_bg.png"), 0, -22);
    returnCaption_ = box.add(make<TextView>(texts::activity("worthypurtip2"), 18.0f), 0, -22);
    saleReturn_ = addAmount(box, 16, -22);
  }

  // Starts hidden, so that the two boxes don't overlap before the first answer arrives.
  void addAfterSale(Widget& box) {
    after_ = &box;
    box.setVisible(false);
    box.add(make<ImageView>("worthy_pur_imgtext1.png"), 0, 41);
    afterClock_ = addPhaseClock(box, 0);
    afterReturn_ = addAmount(box, 20, -41);
  }

  void addPackages(Widget& ground) {
    list_ = ground.add(make<ListView>(), -269, -61);
    list_->setDirection(ScrollDirection::Horizontal);
    list_->setSize({538, 122});
    list_->setName("packages");
    // The last value of each entry becomes the arrow's tag and is the scroll position it leads to,
    // 0 for the start and 100 for the end.
    for (const auto& [picture, x, end] :
         {std::tuple{"worthy_pur_l.png", -284.0f, 0}, {"worthy_pur_r.png", 284.0f, 100}}) {
      auto* arrow = ground.add(make<Button>(picture, picture, picture), Vec{x, 0}, 0, end);
      arrow->setName(end ? "last packages" : "first packages");
      arrow->onTap(this, &ActivityWorthyPurchaseLayer::listBtnTouchEventCb);
    }
  }

  void listBtnTouchEventCb(Widget* arrow) { list_->scrollTo(static_cast<float>(arrow->tag()), 0.1f, false); }

  void requestInfo() override {
    model_.ask(this, &ActivityWorthyPurchaseLayer::onInfoCb, &ActivityWorthyPurchaseModel::getInfo, activityId());
  }

  // The packages must be replaced before the list is rebuilt, because updatePkgListView reads
  // packages_ and not the model.
  void onInfoCb(ActivityWorthyPurchaseModel& model) {
    packages_ = model.pkgDic;
    updateTimerAndReturnLabel(model);
    updatePkgListView();
  }

  void updateTimerAndReturnLabel(const ActivityWorthyPurchaseModel& model) {
    // A status other than 0 counts as the time after the sale.
    const bool onSale = model.getActivityStatus() == OnSale;
    const std::string amount = std::to_string(model.getRemissionDiamond());
    sale_->setVisible(onSale);
    after_->setVisible(!onSale);
    (onSale ? saleClock_ : afterClock_)->setLeftTime(model.getCountDown());
    // Both amounts are set whatever the phase, but just the visible clock gets the time left. The
    // positions are worked out after the texts are set, since they depend on the new widths.
    afterReturn_->setText(amount);
    afterReturn_->setX(-afterReturn_->width() / 2);
    saleReturn_->setText(amount);
    // Centres caption and amount as a pair; the caption is placed by its middle, the amount by its
    // left edge. With widths of 100 and 40 the caption moves to -20 and covers -70 to 30, and the
    // amount starts at 30 and ends at 70.
    returnCaption_->setX(-saleReturn_->width() / 2);
    saleReturn_->setX((returnCaption_->width() - saleReturn_->width()) / 2);
  }

  // Rebuilds the rows but keeps the player's selection and scroll position, so that a reload after
  // a purchase doesn't jump back to the start.
  void updatePkgListView() {
    // Must be read before removeAll, while the old rows still define the position.
    float begin = list_->percent();
    // With fewer packages than before, the selection may point past the end; then the first
    // package is chosen and the list starts at its beginning.
    if (!packages_.empty() && selected_ >= packages_.count()) selected_ = 0, begin = 0;
    list_->removeAll();
    // Cleared so that an empty answer leaves no old package to buy; showPackage sets it again if
    // there is one.
    shown_ = {};
    for (auto [place, package] : packages_) list_->append(itemOf(package));
    list_->scrollTo(begin);
    showPackage();
  }

  Ref<Panel> itemOf(const WorPurPkgInfo& package) {
    // The four chest pictures repeat: ids 0 to 3 use chests 1 to 4, and id 4 uses chest 1 again.
    const int place = package.getId(), chest = place % 4 + 1;
    const bool bought = package.getBuyStatus() == Bought;
    const auto picture = [chest](int state) { return formatted("cr_award%d_%dt.png", chest, state); };
    auto item = make<Panel>(kItemWidth, 119.0f);
    auto* box = item->add(make<CheckBox>(), Vec{65, 55}, 0, place);
    // A bought chest has the same picture in every state, so selecting it doesn't change its look.
    if (bought)
      box->load(picture(3), picture(3), picture(3), picture(3), picture(3));
    else
      box->load(picture(1), picture(1), picture(2), picture(2), picture(2));
    box->setName(formatted("package %d", place + 1));
    box->setScale(0.6f);
    box->onChange(this, &ActivityWorthyPurchaseLayer::pkgSelectCallback);
    if (!bought && package.getDiscount() > 0) {
      const std::string badge = formatted("worthy_pur_disc_%d", package.getDiscount());
      auto* mark = item->add(make<CheckBox>(), Vec{84, 54}, 0, BadgeTag);
      mark->load(badge + "_1t.png", badge + "_1t.png", badge + "_2t.png", badge + "_2t.png", badge + "_2t.png");
      // The badge lies over the chest and is only a picture there; the chest's own check box
      // handles the choice.
      mark->setTouchable(false);
    }
    item->add(make<TextView>(package.getPackageName(), 14.0f), 65, 18);
    if (bought) item->add(make<ImageView>("worthy_pur_ygm.png"), Vec{65, 55}, 1);
    markChosen(*item, place == selected_);
    return item;
  }

  // Switches the chest and its badge together. The chosen chest stops taking touches, so a second
  // tap can't deselect it. The badge is left out of that step, or it would become touchable
  // whenever its row is not chosen.
  static void markChosen(Widget& item, bool chosen) {
    for (const Ref<Node>& child : item.children()) {
      auto* box = as<CheckBox>(child.get());
      if (!box) continue;
      box->setSelected(chosen);
      if (box->tag() != BadgeTag) box->setTouchable(!chosen);
    }
  }

  void pkgSelectCallback(Widget* box) { choose(box->tag()); }

  // The old row has to be unmarked while selected_ still names it. Either row may be missing, and
  // then only the marking is skipped.
  void choose(int place) {
    if (Widget* before = list_->row(selected_)) markChosen(*before, false);
    selected_ = place;
    if (Widget* now = list_->row(place)) markChosen(*now, true);
    showPackage();
  }

  // Without a package at the selected place, the board and shown_ stay as they are.
  void showPackage() {
    WorPurPkgInfo* package = packages_.at(selected_);
    if (!package) return;
    board_->show(*package);
    shown_ = Ref(package);
  }

  // Remembers the package only if the request was accepted. The answer then pays out bought_ and
  // not shown_, as the player may have chosen another chest in the meantime. Without a shown
  // package the id sent is 0.
  void requestGoumai() {
    if (model_.ask(this, &ActivityWorthyPurchaseLayer::onGoumaiCb, &ActivityWorthyPurchaseModel::goumai, activityId(),
                   shown_ ? shown_->getPackageId() : 0))
      bought_ = shown_;
  }

  void onGoumaiCb() {
    gain(bought_ ? GoodsList(bought_->propDic) : GoodsList(), {this, &ActivityWorthyPurchaseLayer::requestInfo});
  }

  void ruleCallback() {
    constexpr int kWorthyRule = 63;
    CommonRulePop::show(kWorthyRule);
  }

  Dictionary<WorPurPkgInfo> packages_;
  // These are references of their own, so a package stays usable after packages_ has been replaced
  // by a newer answer.
  Ref<WorPurPkgInfo> shown_, bought_;
  int selected_ = 0;
  Widget *sale_ = nullptr, *after_ = nullptr;
  DownCountLabel *saleClock_ = nullptr, *afterClock_ = nullptr;
  TextView* returnCaption_ = nullptr;
  LabelCoin *saleReturn_ = nullptr, *afterReturn_ = nullptr;
  WorthyPackageBoard* board_ = nullptr;
  ListView* list_ = nullptr;
  Pending<ActivityWorthyPurchaseModel> model_;
};

const Door worthyDoor{"ActivityWorthyPurchaseLayer", [](int id) { return make<ActivityWorthyPurchaseLayer>(id); }};

}  // namespace
