// Bets of diamonds on three reels. They win fruit points, by which clubs are ranked, and which buy goods in the shop.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/TouchLevel.h"
#include "Model/Draws/Slots/ActivitySlotMachineModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Draws/Slots/ActivitySlotMachineRankPop.h"
#include "Scenes/Draws/Slots/SlotMachine.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/base/clock.h"
#include "engine/base/single.h"
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"

namespace {

// Indexed by bet type minus 1, because 0 stands for no choice: type 2 costs kBetAmounts[1], which
// is 100 diamonds.
constexpr int kBetAmounts[] = {50, 100, 150};
constexpr char kSlotLight[] = "lh_light.xml", kSlotGround[] = "slm_bkg.jpg";
constexpr Color kSlotTimeColor{244, 226, 0};

// Separates groups of three digits. In the picture with the digits, ":" is the separator.
std::string digitGroups(std::string digits) {
  // Works from the right, so an insertion doesn't shift the places that are still to come:
  // "1234567" becomes "1234:567", then "1:234:567". Up to three digits, and an empty string, stay
  // as they are.
  for (size_t end = digits.size(); end > 3; end -= 3) digits.insert(end - 3, ":");
  return digits;
}

// The panel shows one of two pages, the game or the results, and rebuilds it from each answer to
// requestInfo. In the game, the reels start as soon as the lever passes its middle, but the bet is
// sent when the lever is released. The answer names the three symbols at which the reels stop. Its
// numbers are stored at once and shown when the reels are at rest, so that they don't give away
// the result early.
class ActivitySlotMachineLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  ~ActivitySlotMachineLayer() override { frameAnimations::removeFile(kSlotLight); }

  bool init() override {
    frameAnimations::addFile(kSlotLight);
    setSceneBackground(kSlotGround);
    addBarButton("paihang", {this, &ActivitySlotMachineLayer::paihangCallback})->setTouchPriority(touchlevel::kFront);
    auto* store =
        add(GmControl::createImageButton("btn_text_qdsc.png", {this, &ActivitySlotMachineLayer::storeCallback}),
            inBar(560));
    store->setName("store");
    store->setTouchPriority(touchlevel::kFront);
    return true;
  }

 private:
  using Model = ActivitySlotMachineModel;

  void requestInfo() override {
    model_.ask(this, &ActivitySlotMachineLayer::onSlotMachineInfoCb, &Model::getSlotMachineInfo, activityId());
  }

  // Replaces the whole page, whatever was shown before. The pointers are cleared first because
  // their widgets go with the old page. In a status other than Betting and Results no page is
  // built, and machine_ stays null. The answer is kept in info_, from which addPage and
  // createResultPage read.
  void onSlotMachineInfoCb(Model& model) {
    info_ = Ref(&model);
    fruitNum_ = model.getFruitNum();
    sumFruitNum_ = model.getSumFruitNum();
    if (page_) page_->remove();
    page_ = nullptr;
    machine_ = nullptr;
    if (model.getActivityStatus() == Model::Betting) createGamePage();
    if (model.getActivityStatus() == Model::Results) createResultPage();
  }

  static float upper() { return LayoutHelp::getInstance()->getMidLayoutTop(); }

  void addPage(const char* ground) {
    setSceneBackground(ground);
    page_ = add(make<Panel>(width(), height()));
    // This compares addresses, not text. It works because createGamePage passes kSlotGround
    // itself; an equal string from elsewhere could put the countdown at 320.
    auto* timer = page_->addNode(make<BashenTimer>(), ground == kSlotGround ? 158 : 320, upper() - 145, 1);
    timer->setName("countdown");
    timer->setColor(kSlotTimeColor);
    timer->start(info_->getRemainingTime(), info_->getActivityStatus());
  }

  // ---- the game

  void createGamePage() {
    const float middle = areaMiddle();
    // The buttons are new, so an earlier choice is forgotten and the player has to choose again.
    betType_ = 0;
    addPage(kSlotGround);
    auto* rules = page_->add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_2t.png"), width() - 58, upper() - 180);
    rules->setName("rules");
    rules->onTap(this, &ActivitySlotMachineLayer::guizeCallback);
    auto* panel = page_->add(make<ImageView>("slm_panel1.png"), 320, middle + 30);
    machine_ = page_->addNode(make<SlotMachine>(), 0, middle - 322);
    // SlotMachine halves these values: the three reels have the same top speed of 1.5.
    machine_->setStopTime(3, 3, 3);
    machine_->onEvent = {this, &ActivitySlotMachineLayer::listenerCallback};
    light_ = page_->addNode(make<Sprite>(), 320, middle + 250, 10);
    sum_ = panel->addNode(make<AtlasLabel>("0", "slm_num.png", 46.0f, 81.0f), 0, 170);
    sum_->setAnchor(0.5f, 0.5f);
    sum_->setName("sum");
    for (int bet = 1; bet <= 3; ++bet) {
      bets_[bet - 1] = panel->add(make<Button>(), 170.0f * static_cast<float>(bet - 2), -240);
      bets_[bet - 1]->setName(formatted("bet %d", bet));
      bets_[bet - 1]->setTag(bet);
      bets_[bet - 1]->onTap(this, &ActivitySlotMachineLayer::betCallback);
    }
    auto* diamonds =
        panel->addNode(make<BalanceLabel>(texts::activity("xianyouzuanshi"), 20.0f, Currency::Diamond), -238, -311);
    diamonds->setColor(colors::white);
    diamonds->setName("diamonds");
    fruit_ = addText<TextView>(*panel, "", {238, -311}, {.anchor = 1});
    fruit_->setName("fruit");
    updateBetBt(true);
    showCounts();
  }

  static float areaMiddle() {
    const LayoutHelp& layout = *LayoutHelp::getInstance();
    return (layout.getMidLayoutTop() - layout.getMidLayoutBottom()) / 2;
  }

  // Needs fruit_ and sum_, so the game page must exist. The scale goes by the number of digits
  // without separators: 12345678 has eight, is drawn as "12:345:678", and shrinks to 0.9. An int
  // has ten digits at most, so no smaller scale is needed. A sum of 0 leaves the label empty.
  void showCounts() {
    fruit_->setText(texts::activity("xianyouguodian", fruitNum_));
    const std::string digits = sumFruitNum_ > 0 ? std::to_string(sumFruitNum_) : "";
    sum_->setText(digitGroups(digits));
    sum_->setScale(digits.size() == 8 ? 0.9f : digits.size() == 9 ? 0.85f : digits.size() == 10 ? 0.76f : 1);
  }

  // While a spin is under way, free is false: the buttons keep their pictures but take no taps.
  // Otherwise the chosen bet gets the pressed picture in all three states and can't be tapped
  // again, and the other two can be.
  void updateBetBt(bool free) {
    for (Button* bet : bets_) {
      const bool chosen = bet->tag() == betType_;
      const std::string pressed = formatted("slm_bet_0%d_2t.png", bet->tag());
      if (free) bet->load(chosen ? pressed : formatted("slm_bet_0%d_1t.png", bet->tag()), pressed, pressed);
      bet->setTouchable(free && !chosen);
    }
  }

  void betCallback(Widget* button) {
    betType_ = button->tag();
    updateBetBt(true);
  }

  // A bet is paid even if the player leaves while the reels turn. So its request is kept when the panel is removed.
  struct BetOut : Pending<Model> {
    void purgeSelf() { drop(); }
  };
  static Pending<Model>& betOut() { return *single<BetOut>(); }
  int betAmount() const { return betType_ ? kBetAmounts[betType_ - 1] : 0; }

  // Start comes once per pull. If no bet is chosen or the player can't afford it, the reels stay
  // still, and Released is then ignored because nothing turns. So a bet is sent just for reels
  // that have really started. They keep turning until stop is called, which is why a request that
  // can't be sent must end in stopAnywhere.
  void listenerCallback(SlotMachine::Event event) {
    if (event == SlotMachine::Start) {
      if (!betType_)
        CommonTip::show(texts::activity("slotmachine1"));
      else if (affords(betAmount()))
        machine_->start();
      lightAnima(false);
    } else if (event == SlotMachine::Released && machine_->isTurning()) {
      updateBetBt(false);
      placedBet_ = betAmount();
      if (!betOut().send(this, &ActivitySlotMachineLayer::onSlotMachineBet, &Model::getSlotMachineBet, betType_,
                         activityId()))
        stopAnywhere();
    } else if (event == SlotMachine::AtRest) {
      announce();
    }
  }

  // May arrive after the game page was removed. The numbers are stored in any case, but without a
  // machine there is nothing to stop. A failure still has to bring the reels to rest, or the lever
  // would stay locked.
  void onSlotMachineBet(Model& model) {
    if (CommonTip::showFailure(model)) return stopAnywhere();
    fruitNum_ = model.getFruitNum();
    sumFruitNum_ = model.getSumFruitNum();
    addPropNum_ = model.getAddPropNum();
    if (!machine_) return;
    machine_->stop(model.getRewardOne(), model.getRewardTwo(), model.getRewardThree());
  }

  // Ends a spin that has no result. With a prize of 0, announce shows no winning tip and requests
  // the info again, which brings the counts back in line with the server.
  void stopAnywhere() {
    addPropNum_ = 0;
    if (!machine_) return;
    const auto symbol = [] { return randomNumber(SlotMachine::kSymbols) + 1; };
    // Two symbols are drawn beforehand because C++ doesn't fix the order in which arguments are
    // evaluated.
    const int left = symbol(), middle = symbol();
    machine_->stop(left, middle, symbol());
  }

  // Called when the last reel has stopped. With a bet of 100, a prize of 150 gets a tip and the
  // light, and a prize of 80 gets another tip without the light. With 0 the info is requested, and
  // its answer rebuilds the page. The bets are unlocked in all three cases.
  void announce() {
    if (addPropNum_ > placedBet_) {
      CommonTip::show(texts::activity("slotmachine2", addPropNum_));
      lightAnima(true);
    } else if (addPropNum_ < 1) {
      requestInfo();
    } else {
      CommonTip::show(texts::activity("slotmachine3", addPropNum_));
    }
    updateBetBt(true);
    showCounts();
  }

  void lightAnima(bool shines) {
    // Ends the endless action of an earlier win; otherwise a second one would run beside it.
    light_->stopActions();
    light_->setVisible(shines);
    if (!shines) return;
    if (const Ref<Action> frames = frameAnimations::action("lh_light")) light_->run(act::forEver(frames));
  }

  // ---- the results

  void createResultPage() {
    constexpr int kPlaces = 10;
    const float middle = height() / 2;
    const int rank = info_->getTeamRank();
    addPage("slm_bkg2.jpg");
    auto* first = page_->add(make<ImageView>("slm_panel2.png"), 320, middle + 130);
    keepClear(first->add(make<TextView>(info_->getFirstName(), 26.0f), 0, 22))->setName("first");
    showGoods(*first, info_->firstAwardDic, {.first = {-69, -98}, .width = 76, .step = 101, .origin = "2"});
    // Ranks 1 to 10 show their number, and 11 or more show the panel with an empty label. A rank
    // below 1 means that the club has none: another picture takes the panel's place, and the sum
    // moves 60 points further down.
    if (rank >= 1) {
      auto* own = page_->add(make<ImageView>("slm_panel3.png"), 320, middle - 56);
      // The picture with the digits begins at 1, and its tenth character is a 10.
      const std::string digit = rank < kPlaces ? std::to_string(rank) : rank == kPlaces ? ":" : "";
      auto* place = own->addNode(make<AtlasLabel>(digit, "bs_rank.png", 80.0f, 78.0f, '1'), -70, 0);
      place->setAnchor(0.5f, 0.5f);
      place->setScale(0.5f);
      place->setName("rank");
    } else {
      page_->add(make<ImageView>("bs_panel3.png"), 320, middle - 88)->setName("no rank");
    }
    const float sumY = middle - (rank >= 1 ? 128 : 188);
    page_->add(make<ImageView>("slm_panel4.png"), 190, sumY);
    auto* sum = page_->addNode(make<AtlasLabel>(std::to_string(sumFruitNum_), "cardnum0.png", 25.0f, 40.0f), 327, sumY);
    sum->setAnchor(0, 0.5f);
    sum->setName("sum");
  }

  // ---- both pages

  void paihangCallback() {
    model_.ask(this, &ActivitySlotMachineLayer::onRankListCb, &Model::getSlotMachineRank, activityId());
  }
  void onRankListCb(Model& model) { keepPop(Pop::show<ActivitySlotMachineRankPop>(Ref(&model))); }
  void storeCallback() { openScreen("ActivitySlotMachineStoreLayer"); }
  void guizeCallback() {
    constexpr int kSlotRules = 2;
    DescriptionScrollPop::show(kSlotRules);
  }

  Pending<Model> model_;
  Ref<Model> info_;
  int fruitNum_ = 0, sumFruitNum_ = 0, addPropNum_ = 0;
  int betType_ = 0;    // 1 to 3; 0: none is chosen
  int placedBet_ = 0;  // diamonds; the bet on the current spin

  Panel* page_ = nullptr;
  SlotMachine* machine_ = nullptr;  // the members from here on belong to the page with the game
  Sprite* light_ = nullptr;
  Button* bets_[3] = {};
  AtlasLabel* sum_ = nullptr;
  TextView* fruit_ = nullptr;
};

const Door slotsDoor{"ActivitySlotMachineLayer", [](int id) { return make<ActivitySlotMachineLayer>(id); }};

}  // namespace
