// The lucky tree: legend souls shake prizes off one of three trees.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Items/Property.h"
#include "Net/Pending.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/ItemPopNode.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Draws/LuckyTree/LuckyTreePages.h"
#include "Scenes/Draws/LuckyTree/LuckyTreeProgress.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// The panel asks for the state of the activity, shows it, and asks again after each draw or
// claimed reward, because it doesn't work out the new points or trees itself. A draw passes
// through zhuangTree(), the response, the figure's blow, the shaking of the tree and the pop with
// the prizes. draws_ is true only during the animation, while drawn_ holds the prizes from the
// response until they are shown, even across leaving the panel.
class LuckyTreeLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr float kPointsLine = 30;
    addGround("luckyTree_bg.jpg", 70);
    area_ = addFitting(kDepth, kPointsLine);
    area_->add(make<ImageView>("luckyTree_title.png"), 320, kDepth - 45);
    constexpr float kPages = 100 + LuckyTreePages::kHeight;  // distance from the upper edge to the foot of the pages
    // The arrows are placed from the foot of the pages, which lies kPages below the upper edge.
    // Taking off half the area's height puts them half the area below that edge, in the middle of
    // what is seen.
    pages_ = area_->add(make<LuckyTreePages>(kPages - areaHeight() / 2), 0, kDepth - kPages);
    pages_->onTurn = {this, &LuckyTreeLayer::updateBtnLa};
    pages_->onShaken = {this, &LuckyTreeLayer::finishDraw};
    pages_->onPrize = {this, &LuckyTreeLayer::showPrize};
    addBubble();
    auto* strip = area_->add(make<ImageView>("luckyTree_timeBg.png"), 320, kDepth - 110);
    timer_ = strip->add(Ref(addClock({}, "huodongtime")), Vec{});
    timer_->setColor(colors::white);
    timer_->setEndText(texts::activity("cc_show_time_0"));
    showFigure("stay01");
    addDrawButtons();
    addFoot();
    cover_ = add(make<TouchCover>());
    return true;
  }

  void onEnter() override {
    ActivityPanel::onEnter();
    if (!drawn_.empty()) showDrawn();
  }

  // The club already owns what a draw has won. If the panel is left during the animation, the animation ends, and the
  // pop with the prizes opens when the panel is shown again.
  void onExit() override {
    if (draws_) endAnimation();
    ActivityPanel::onExit();
  }

 private:
  // The price is a pointer to a field of the tree, so one function serves both buttons: for ten
  // draws it reads mTenConsume where a single draw reads mOneConsume.
  struct DrawKind {
    int type;
    int LuckyTreeTreeVo::*cost;
    const char* light;
  };
  static constexpr DrawKind kOnce{LuckyTreeModel::Once, &LuckyTreeTreeVo::mOneConsume, "light01"};
  static constexpr DrawKind kTenTimes{LuckyTreeModel::TenTimes, &LuckyTreeTreeVo::mTenConsume, "light02"};
  static constexpr float kDepth = 868;  // distance from the upper edge to the foot of the rewards

  // ---- parts of the panel

  void addBubble() {
    bubble_ = area_->add(make<ImageView>("luckyTree_qipao.png"), 180, kDepth - 360);
    speech_ = bubble_->add(make<TextView>(texts::activity("qiPaoLa"), 20.0f, Color{20, 20, 20}), 0, 20);
    speech_->setArea({150, 60});
    speech_->setAlign(Align::Center);
    speech_->setRotation(3);
  }

  void addDrawButtons() {
    constexpr float kBelow = 710;
    one_ = addDraw("luckyTree_one", {290, kDepth - kBelow}, &LuckyTreeLayer::oneBtnCallback);
    ten_ = addDraw("luckyTree_ten", {500, kDepth - kBelow}, &LuckyTreeLayer::tenBtnCallback);
    // This gives 868 - 710 - 35 - 20 = 103. The ground hangs from this line and is 103 high, so it
    // ends exactly at 0; a change to one of these numbers needs a change to the other.
    constexpr float kMiddle = 320, kFoot = kDepth - kBelow - 35 - 20;
    auto* ground = area_->add(make<ImageView>("luckyTree_timeBg.png"), Vec{kMiddle, kFoot}, -1);
    ground->setKeepsSize(true);
    ground->setNineSlice({20, 5, 340, 30});
    ground->setSize(640, 103);
    ground->setAnchor(0.5f, 1);
    addText<TextView>(*area_, texts::activity("jinduPrize"), {kMiddle - 255, kFoot - 28}, {.size = 26, .anchor = 0.5f});
    progress_ = area_->add(make<LuckyTreeProgress>(), kMiddle, kFoot - 91);
    progress_->onReward = {this, &LuckyTreeLayer::prizeBtnCallback};
  }
  LabelCoin* addDraw(const std::string& name, Vec place, void (LuckyTreeLayer::*tapped)()) {
    auto* button = area_->add(make<Button>(name + "1.png", name + "2.png"), place);
    button->setName(name);
    button->setZooms(false);
    button->onTap(this, tapped);
    auto* cost = area_->addNode(make<LabelCoin>("", 22.0f, Currency::LegendSoul), place.x, place.y - 35);
    cost->setColor(colors::green);
    cost->setAnchor(0.5f, 0);
    // There is no price to show before the first response; updateBtnLa() makes the label visible
    // once it knows the tree.
    cost->setVisible(false);
    return cost;
  }

  void addFoot() {
    const float line = bottom() + 15;
    const Label* caption = addText(*this, texts::activity("legendary_point"), {15, line}, {.size = 22});
    points_ = add(make<LabelCoin>("", 22.0f, Currency::LegendSoul), behind(*caption));
    points_->setColor(colors::white);
    points_->setName("points");
    points_->setVisible(false);
    addRechargeButton();
    addRuleButton({this, &LuckyTreeLayer::guizeBtnCallback});
  }
  void guizeBtnCallback() {
    constexpr int kRule = 109;
    CommonRulePop::show(kRule);
  }

  static constexpr Vec kFigure{110, kDepth - 555};
  void showFigure(const char* name, int z = 0) {
    // There is one figure at a time. The old one is removed before the pointer is replaced,
    // otherwise it would stay on the area with nothing left to remove it.
    if (figure_) figure_->remove();
    figure_ = area_->addNode(freshArmature(name, "luckyTree"), kFigure.x, kFigure.y, z);
    figure_->play("Animation1");
  }

  // ---- the activity

  void requestInfo() override {
    model_.ask(this, &LuckyTreeLayer::onMainInfoCb, &LuckyTreeModel::getLuckyTreeInfo, activityId());
  }

  void onMainInfoCb(LuckyTreeModel& model) {
    noteLoaded();
    timer_->setLeftTime(model.getCountDownTime());
    // zhuangTree() checks prices against this number. A draw doesn't lower it here, so it is right
    // again only after the next response.
    legendaryPoint_ = model.getLegendaryPoint();
    points_->setText(std::to_string(legendaryPoint_));
    points_->setVisible(true);
    progress_->show(model.progressPrizeDic, model.getLuckDrawNum());
    showTip(model.progressPrizeDic);
    // Showing the trees also reports a turn, which brings the prices and the bubble up to date
    // even if the page stays the same. The pages must hold the new trees before noteOpenTrees()
    // may jump to one.
    pages_->show(model.treeDic);
    noteOpenTrees(model.treeDic);
  }

  static void showTip(const Dictionary<LuckyTreePrizeVo>& rewards) {
    bool waits = false;
    // One reward that is ready is enough. As this is worked out anew from each response, claiming
    // the last one clears the status.
    for (auto [place, reward] : rewards) waits = waits || reward.getPrizeStatus() == kReady;
    TipUtil::getInstance()->setLuckyTreeStatus(waits);
  }

  // On a new visit the last open tree is shown. A tree that opens during the visit is announced by a message.
  void noteOpenTrees(const Dictionary<LuckyTreeTreeVo>& trees) {
    const bool isAnew = takeNewVisit();
    int last = 0;
    for (auto [place, tree] : trees) {
      const bool isOpen = tree.getOpenStatus() == 1;
      if (isOpen) last = static_cast<int>(place);
      // The old state is compared before it is overwritten, so each opening is announced once. If
      // the second tree is closed in one response and open in the next, the message appears, and
      // the response after that is silent. On a new visit open_ is only filled.
      if (isOpen && !isAnew && !open_[place]) CommonTip::show(texts::activity("openNextTree"));
      open_[place] = isOpen;
    }
    if (isAnew) pages_->jumpTo(last);
  }

  void updateBtnLa() {
    const LuckyTreeTreeVo* tree = pages_->tree();
    // The page has no tree before the first response, or if the response held fewer trees than
    // there are pages. The labels then stay as they are.
    if (!tree) return;
    one_->setText(std::to_string(tree->getOneConsume()));
    ten_->setText(std::to_string(tree->getTenConsume()));
    for (LabelCoin* cost : {one_, ten_}) cost->setVisible(true);
    const bool needsVip = tree->getVip() > user().teamInfo.getVip();
    speech_->setText(needsVip ? texts::activity("qiPaoLa2", tree->getVip()) : texts::activity("qiPaoLa"));
  }

  void showPrize(Widget* prize) {
    const Object* shown = prize->userObject();
    // Items and packages are described in a pop, other goods on a screen of their own.
    if (!as<PropertyVo>(shown) && !as<GoodsExVo>(shown)) keepOnReturn();
    showGoodsInfo(prize);
  }

  // ---- a draw

  void oneBtnCallback() { zhuangTree(kOnce); }
  void tenBtnCallback() { zhuangTree(kTenTimes); }

  // The checks run from the general to the particular, and the first that fails decides the
  // message: the activity is over, the tree is closed, the tree's own status, the price. Nothing
  // is sent until all have passed.
  void zhuangTree(const DrawKind& kind) {
    const LuckyTreeTreeVo* tree = pages_->tree();
    // While the pages move, the current tree may not be the one that the player means to shake.
    if (!tree || pages_->areMoving()) return;
    if (timer_->leftTime() < 1) return void(CommonTip::show(texts::activity("facupend")));
    if (tree->getOpenStatus() == 0) return void(CommonTip::show(whyClosed(*tree)));
    if (tree->getTreeStatus() == 1) return void(CommonTip::show(texts::activity("treeStatus")));
    // A price equal to the points is still allowed. With too few points the player is offered the
    // way to recharge, and the draw isn't repeated for him afterwards.
    if (tree->*kind.cost > legendaryPoint_)
      return CsCommonPop::show("", texts::activity("notchuanqidian"), {this, &LuckyTreeLayer::goToRecharge})
          ->setDescLabelOffset({0, 30});
    // The kind is kept only if the request was accepted, so a refused tap can't change the light
    // of a draw that is under way.
    if (model_.ask(this, &LuckyTreeLayer::onZhuangTreeCb, &LuckyTreeModel::luckDrawInfo, activityId(), kind.type,
                   tree->getTreeId()))
      kind_ = &kind;
  }
  static std::string whyClosed(const LuckyTreeTreeVo& tree) {
    // A missing VIP level is named first, even if the tree also waits for a number of draws.
    if (tree.getVip() > user().teamInfo.getVip()) return texts::activity("Viptreenotopen", tree.getVip());
    return texts::activity("treenotopen", tree.getOpenTimes());
  }

  void onZhuangTreeCb(LuckyTreeModel& model) {
    // The goods are booked at once and not at the end of the animation, so leaving the panel can't
    // lose them. drawn_ serves only to show them.
    gainGoods(model.drawPropDic);
    drawn_ = model.drawPropDic;
    // If the panel was left before the response came, the animation is skipped, and onEnter()
    // opens the pop from drawn_.
    if (isOnStage()) playZhuangTreeAnim();
  }

  void playZhuangTreeAnim() {
    constexpr float kUntilHit = 1 / 3.0f;
    draws_ = true;
    cover_->show();
    bubble_->setVisible(false);
    // The fighting figure is lifted to 100 so that it strikes in front of the other parts of the
    // area.
    showFigure("fight01", 100);
    // The tree is shaken a third of a second later, when the blow lands. The end isn't timed here:
    // the pages report it through onShaken, which calls finishDraw().
    scheduleOnce(&LuckyTreeLayer::animCallBack, kUntilHit);
  }
  void animCallBack() {
    if (!draws_) return;
    pages_->shake();
    light_ = area_->addNode(freshArmature(kind_->light, "luckyTree"), kFigure.x + 110, kFigure.y - 20);
    light_->play("Animation1");
  }
  void finishDraw() {
    // The pages report the end of any complete movement of a tree. Outside a draw, or after
    // onExit() has ended the animation, that report must not open the pop.
    if (!draws_) return;
    endAnimation();
    showDrawn();
  }
  void endAnimation() {
    draws_ = false;
    // When the panel is left before the blow, the pending call would otherwise still be scheduled.
    // The flag above also stops it, should it run.
    unschedule(&LuckyTreeLayer::animCallBack);
    cover_->hide();
    bubble_->setVisible(true);
    // The light exists only once the blow has landed. The pointer is cleared as the light is
    // removed, so a later call can't remove it twice.
    if (light_) std::exchange(light_, nullptr)->remove();
    showFigure("stay01");
  }
  void showDrawn() {
    // A draw without prizes has no pop to open, so the new state is requested directly.
    if (drawn_.empty()) return requestInfo();
    // drawn_ is emptied before the pop opens, so the same prizes don't appear again at the next
    // onEnter().
    PropertyPop::show(std::exchange(drawn_, {}), {this, &LuckyTreeLayer::requestInfo});
  }

  // ---- a reward for many draws

  static constexpr int kReady = 0, kNotReached = 1, kTaken = 2;

  // A reward that is ready is claimed; one that is not reached or already taken only shows its
  // contents, under a title that tells which. Any other status does nothing.
  void prizeBtnCallback(LuckyTreePrizeVo& reward) {
    const int status = reward.getPrizeStatus();
    if (status == kReady)
      model_.ask(this, &LuckyTreeLayer::onGetGiftInfoCb, &LuckyTreeModel::getPrizeInfo, activityId(),
                 reward.getPrizeId());
    if (status == kNotReached || status == kTaken)
      ItemPopNode::show(texts::activity(status == kTaken ? "hadGetPrize" : "prizeContent"), reward.goodsDic, parent());
  }
  // The state is requested again after the claim, so that the reward appears as taken and the tip
  // is worked out anew.
  void onGetGiftInfoCb(LuckyTreeModel& model) { gain(model.drawPropDic, {this, &LuckyTreeLayer::requestInfo}); }

  Panel* area_ = nullptr;
  LuckyTreePages* pages_ = nullptr;
  LuckyTreeProgress* progress_ = nullptr;
  CommonTimer* timer_ = nullptr;
  TouchCover* cover_ = nullptr;
  Armature *figure_ = nullptr, *light_ = nullptr;
  ImageView* bubble_ = nullptr;
  TextView* speech_ = nullptr;
  LabelCoin *one_ = nullptr, *ten_ = nullptr, *points_ = nullptr;

  int legendaryPoint_ = 0;
  std::map<long long, bool> open_;  // by index of the tree: whether it was open in the last response
  // This always points to one of the two constants above, so it is valid even before the first
  // draw.
  const DrawKind* kind_ = &kOnce;
  bool draws_ = false;  // whether the animation of a draw is running
  GoodsList drawn_;     // prizes that the club owns, but that were not shown yet
  Pending<LuckyTreeModel> model_;
};

const Door luckyTreeDoor{"LuckyTreeLayer", [](int id) { return make<LuckyTreeLayer>(id); }};

}  // namespace
