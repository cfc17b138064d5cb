// The lucky cat: each try costs diamonds, and wins diamonds.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Model/Draws/Slots/ActivityPlutusCatModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Scenes/Common/Labels/ValueLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Draws/Slots/PlutusCat.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Team/UserData.h"

namespace {

// Runs on two requests. The info response builds the widgets the first time and refreshes the
// labels each time. A tap on go_ sends a try; its response starts the counter, the counter's onEnd
// opens the prize pop, and the pop's callback asks for the info again, which brings the next
// stake. isKnown_ is false from a successful try until that info arrives.
class ActivityPlutusCatLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    addStandingGround("plucat_bkg.jpg");
    return true;
  }
  void onEnter() override {
    ActivityPanel::onEnter();
    // Leads to the same method as closing the prize pop: a refresh where possible, then a new info
    // request.
    observe("plutusAddDiamondNotify", &ActivityPlutusCatLayer::notifyUpdateTotalDiamond);
  }

 private:
  using Model = ActivityPlutusCatModel;

  void requestInfo() override {
    model_.ask(this, &ActivityPlutusCatLayer::onPlutusCatInfoCb, &Model::getPlutusCatInfo, activityId());
  }

  void onPlutusCatInfoCb(Model& model) {
    // Kept beyond this callback, because the tap handler, the label updates and the ticker's lines
    // read it later.
    info_ = Ref(&model);
    isKnown_ = true;
    // counter_ is created together with the other widgets, so null means that none of them exist
    // yet. This has to come before all the updates below.
    if (!counter_) createMainPanel();
    // Info can also arrive in the middle of a turn, after a notification. The button and the
    // counter are then left alone, and the end of the turn frees the button.
    if (!counter_->isTurning()) {
      go_->setTouchable(true);
      counter_->resetPlutus();
    }
    updateDiamondLabel();
    updateNeedDiamondLabel();
    updatePlutusCountLabel();
    updateGainMaxDiamondLabel();
    timer_->setLeftTime(info_->getRemainingTime());
    noWinners_->setVisible(info_->messages.empty());
    winners_->setCount(static_cast<size_t>(info_->messages.count()));
  }

  // ---- widgets

  void createMainPanel() {
    constexpr float kDepth = 866, kBalanceLine = 28;  // kDepth: distance from the upper edge to the foot of the machine
    // Heights in the area count upwards, so kDepth - 60 lies 60 below its upper edge.
    Panel& area = *addFitting(kDepth, kBalanceLine);
    area.add(make<ImageView>("plucat_title.png"), 320, kDepth - 60);
    area.add(make<ImageView>("poem_time_bg.png"), 320, kDepth - 124);
    timer_ = area.addNode(make<DownCountLabel>(texts::activity("downCount6"), 24.0f, colors::white, colors::red), 320,
                          kDepth - 124);
    timer_->setName("countdown");
    auto* frame = area.add(make<ImageView>("plucat_mask1.png"), 320, kDepth - 274);
    // A height of 144 for 4 lines leaves 36 for each.
    winners_ = frame->add(make<Ticker>(Size{300, 144}, TickerKind{.lines = 4},
                                       Ticker::Fill(this, &ActivityPlutusCatLayer::createMessageItem)),
                          0, -72);
    noWinners_ = frame->add(make<TextView>(texts::activitytwo("plu_cat_tip5"), 24.0f), 150, 0);
    addMostPanel(area, kDepth - 408);
    area.add(make<ImageView>("plucat_cat.png"), 175, kDepth - 256);
    addMachine(area, kDepth - 650);
    // 14 is half of kBalanceLine, which puts the balance in the middle of that line. It is added
    // to the layer itself, not to the area.
    const float foot = areaBottom() + 14;
    add(make<ImageView>("cx_bottom.png"), 320, foot);
    auto* caption =
        addText<TextView>(*this, texts::activity("activity_totle_diamond"), {20, foot}, {.color = colors::yellow});
    balance_ = add(make<LabelCoin>("", 20.0f, Currency::Diamond), caption->width() + 20, foot);
    balance_->setColor(colors::yellow);
    balance_->setName("balance");
  }

  // The words, number and coin share the panel with the "all used" picture;
  // updateGainMaxDiamondLabel() shows either the three or the picture.
  void addMostPanel(Panel& area, float y) {
    auto* panel = area.add(make<ImageView>("plucat_mask2.png"), 320, y);
    mostWords_ = panel->add(make<ImageView>("plucat_textimg1.png"), -100, 0);
    most_ = panel->add(make<PictureTextView>("0", "sc_num1.png", 31.0f, 42.0f, '0'), 17, 0);
    // Anchored at its left edge, so the number grows to the right and the coin can follow at its
    // width plus 17.
    most_->setAnchor(0, 0.5f);
    most_->setName("most");
    mostCoin_ = addFromLeft(*panel, make<ImageView>("diamond.png"), {17, 0});
    allUsed_ = panel->add(make<ImageView>("plucat_textimg3.png"));
    allUsed_->setName("all used");
  }

  void addMachine(Panel& area, float y) {
    auto* machine = area.add(make<ImageView>("plucat_bkg1.png"), 320, y);
    go_ = machine->add(make<Button>("plucat_go_1t.png", "plucat_go_2t.png", "plucat_go_1t.png"), -82, -122);
    go_->setName("go");
    go_->onTap(this, &ActivityPlutusCatLayer::goBtnCallback);
    counter_ = machine->addNode(make<PlutusCat>(), 0, 58);
    counter_->onEnd = {this, &ActivityPlutusCatLayer::plutusListenerCallback};
    stakeWords_ = addFromLeft(*machine, make<ImageView>("plucat_textimg2.png"), {90, -100});
    stake_ = addFromLeft(*machine, make<PictureTextView>("0", "plucat_num2.png", 38.0f, 56.0f, '0'), {90, -133});
    stake_->setScale(0.5f);
    stake_->setName("stake");
    stakeCoin_ = addFromLeft(*machine, make<ImageView>("diamond.png"), {90, -133});
    tries_ = machine->addNode(make<TipNumLabel>(texts::activitytwo("shenyu"), "0", texts::activitytwo("plu_jihui"),
                                                TipColors{.number = colors::orange}, 20.0f),
                              0, -191);
    tries_->setName("tries");
    vip_ = addText<TextView>(*machine, "", {0, -191}, {.color = colors::orange});
    vipWords_ = addText<TextView>(*machine, texts::activitytwo("plu_cat_tip1"), {0, -191});
  }

  void updateDiamondLabel() { balance_->setText(std::to_string(user().teamInfo.getDiamond())); }

  // Can be zero or less, so callers compare with > 0 or <= 0 rather than testing for zero.
  int triesLeft() const { return info_->getPlutusMaxCount() - info_->getPlutusCount(); }

  void updateNeedDiamondLabel() {
    for (Node* part : {static_cast<Node*>(stakeWords_), static_cast<Node*>(stake_), static_cast<Node*>(stakeCoin_)})
      part->setVisible(triesLeft() > 0);
    stake_->setText(info_->getNeedDiamond());
    // The stake is drawn at scale 0.5 but width() is the unscaled width, hence the half: a width
    // of 114 puts the coin at 57 + 90 = 147. The text has to be set first.
    stakeCoin_->setX(stake_->width() / 2 + 90);
  }

  // With a next VIP level, the line holds three parts: the tries at -100, the level at -30 and the
  // words right after it, so a level 45 wide puts them at 15. Without one (0 or less), the tries
  // stand alone in the middle.
  void updatePlutusCountLabel() {
    const int vip = info_->getNextVip();
    tries_->setNumString(std::to_string(triesLeft()));
    vip_->setVisible(vip > 0);
    vipWords_->setVisible(vip > 0);
    tries_->setX(vip > 0 ? -100 : 0);
    vip_->setText(formatted("VIP%d", vip));
    vip_->setX(-30);
    vipWords_->setX(vip_->width() - 30);
  }

  void updateGainMaxDiamondLabel() {
    // Having no tries left is not enough: while a higher VIP level is still ahead, the largest
    // prize stays on show.
    const bool isOver = triesLeft() <= 0 && info_->getNextVip() <= 0;
    for (Node* part : {static_cast<Node*>(mostWords_), static_cast<Node*>(most_), static_cast<Node*>(mostCoin_)})
      part->setVisible(!isOver);
    allUsed_->setVisible(isOver);
    most_->setText(info_->getMaxDiamond());
    mostCoin_->setX(most_->width() + 17);
  }

  void createMessageItem(Widget& line, size_t index) {
    const PlutusCatMsg* win = info_->messages.at(static_cast<long long>(index));
    // An index without a message leaves the line empty.
    if (!win) return;
    const float middle = line.height() / 2;
    constexpr float kNameRoom = 130;
    auto* name = addText<TextView>(line, "", {2, middle}, {.size = 18});
    // The name is filled in before the other parts are added, because each of them is placed by
    // the width of the one before it.
    putName(*name, win->getName(), kNameRoom);
    const auto* words = addText<TextView>(line, texts::activitytwo("getText1"), behind(*name, 2), {.size = 18});
    auto* amount = line.addNode(make<LabelCoin>(std::to_string(win->getDiamond()), 18.0f, Currency::Diamond),
                                rightOf(*words), middle);
    amount->setColor(colors::orange);
  }

  // ---- a try

  void goBtnCallback() {
    constexpr int kHighVip = 7;
    AudioMrg::getInstance()->playClick();
    if (!isKnown_) return requestInfo();
    if (!affords(info_->getNeedDiamond())) return;
    if (triesLeft() <= 0)
      CommonTip::show(texts::activitytwo(user().teamInfo.getVip() > kHighVip ? "plu_cat_tip3" : "plu_cat_tip2"));
    else if (model_.send(this, &ActivityPlutusCatLayer::onPlutusExchangeCb, &Model::plutusExchange, activityId()))
      go_->setTouchable(false);
  }

  void onPlutusExchangeCb(Model& model) {
    // After a failure the stake is still valid, so isKnown_ stays true and the next tap can try
    // again at once.
    if (CommonTip::showFailure(model)) return go_->setTouchable(true);
    isKnown_ = false;
    // Kept in a member because the prize pop opens only when the counter has stopped.
    won_ = model.getAddDiamond();
    counter_->startPlutus(won_);
  }

  // The club's balance already includes the prize.
  void plutusListenerCallback() {
    // The next stake is still unknown here, so a tap before the new info arrives asks for it
    // instead of starting a try.
    go_->setTouchable(true);
    PropertyPop::show(make<GoodsVo>(goods::kItem, item::kDiamond, won_),
                      {this, &ActivityPlutusCatLayer::notifyUpdateTotalDiamond});
  }
  // A notification can come before the first info response, when counter_ is still null; then only
  // the request is made.
  void notifyUpdateTotalDiamond() {
    if (counter_ && !counter_->isTurning()) {
      updateDiamondLabel();
      counter_->resetPlutus();
    }
    requestInfo();
  }

  Pending<Model> model_;
  Ref<Model> info_;
  bool isKnown_ = false;  // whether the next stake is known; it grows with each try
  int won_ = 0;

  // Created with the first response:
  DownCountLabel* timer_ = nullptr;
  Ticker* winners_ = nullptr;
  TextView *noWinners_ = nullptr, *vip_ = nullptr, *vipWords_ = nullptr;
  ImageView *mostWords_ = nullptr, *mostCoin_ = nullptr, *allUsed_ = nullptr, *stakeWords_ = nullptr,
            *stakeCoin_ = nullptr;
  PictureTextView *most_ = nullptr, *stake_ = nullptr;
  Button* go_ = nullptr;
  PlutusCat* counter_ = nullptr;
  TipNumLabel* tries_ = nullptr;
  LabelCoin* balance_ = nullptr;
};

// The class is local to this file, so other code gets the layer through this door, which makes it
// from an activity id.
const Door catDoor{"ActivityPlutusCatLayer", [](int id) { return make<ActivityPlutusCatLayer>(id); }};

}  // namespace
