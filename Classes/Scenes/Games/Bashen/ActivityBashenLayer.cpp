// A draw with twelve prizes in the activity centre, paid with diamonds or with the score of recharges.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ChestBar.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Games/Bashen/ActivityBashenPop.h"
#include "Scenes/Games/Bashen/BashenAwardPop.h"
#include "Scenes/Games/Bashen/BashenBoard.h"
#include "Scenes/Games/Bashen/BashenResult.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

using Draws = ActivityBashenModel;

// What sets the two draws apart; the layer is the same for both.
struct BashenEdition {
  Draws::Edition edition;
  int rules;
  const char* price;  // key of the price's text in "activity.xml"
  OutOfMoneyPop::From shortage;
  // Setter of the edition's own red dot, called on TipUtil by updateTip.
  void (TipFlags::*setTip)(int);
};
const BashenEdition kEditions[] = {
    {Draws::Bashen, 17, "diamond", OutOfMoneyPop::Events, &TipFlags::setBootStatus},
    {Draws::Universe, 144, "rechargeScore", OutOfMoneyPop::AnotherText, &TipFlags::setBootUniverseStatus}};

// Asks for the state of the draw and builds the page for its phase: the board while draws are
// possible, the result afterwards. A draw goes from the board's buttons through shoot to
// onBashenShootCb, which updates the counts and chests and ends in showWon, after the board's run
// if there is one. page_ is the node on show; board_ is the same node if it is a board, otherwise
// null.
class ActivityBashenLayer : public ActivityPanel {
 public:
  // The edition is kept by reference, so it has to outlive the layer, as the entries of kEditions
  // do.
  ActivityBashenLayer(int activityId, const BashenEdition& kind) : ActivityPanel(activityId), kind_(kind) {}

  bool init() override {
    const ChestKind chests{.places = {42, 174, 312, 452, 590},
                           .track = "bs_progress_1t.png",
                           .fill = "bs_progress_2t.png",
                           .rule = ChestRule::StepsFromZero,
                           .bar = {250, 0},
                           .labelShifts = {13, 6, -2, -6, -10}};
    const float line = top() - 78;
    if (isUniverse())
      addBackground("bs_bkg2.png");
    else
      setSceneBackground("bs_bkg.jpg");
    chests_ = add(make<ChestBar>(chests), 0, line);
    chests_->onChest = {this, &ActivityBashenLayer::giftTouchEvent};
    timer_ = addCountdown({320, line - 75});
    count_ = addText<TextView>(*this, "", {630, barLineY()}, {.size = 18, .anchor = 1});
    count_->setName("draws");
    count_->setZ(1);
    addBalance();
    addBarButton("guize", {this, &ActivityBashenLayer::guizeCallback});
    auto* ranks =
        add(GmControl::createImageButton("btn_text_ph.png", {this, &ActivityBashenLayer::paihangCallback}), inBar(560));
    ranks->setName("ranks");
    cover_ = add(make<TouchCover>());
    return true;
  }

  void onEnter() override {
    ActivityPanel::onEnter();
    observe(BashenAwardPop::kTaken, &ActivityBashenLayer::notificationCallback);
  }

 private:
  bool isUniverse() const { return kind_.edition == Draws::Universe; }

  // The balance is drawn in front of the board, which reaches down to it in a short window.
  void addBalance() {
    const Vec place{10, barLineY()};
    if (isUniverse()) {
      auto* score = addText(*this, "", place);
      score->setZ(1);
      balance_ = score;
    } else {
      auto* diamonds = add(make<LabelCoin>("", 20.0f, Currency::Diamond), place, 1);
      diamonds->setColor(colors::white);
      balance_ = diamonds;
    }
  }

  // ---- data from the server
  void requestInfo() override {
    model_.ask(this, &ActivityBashenLayer::onBashenInfoCb, &Draws::getBashenInfo, kind_.edition);
  }

  void onBashenInfoCb(Draws& model) {
    matchCount_ = model.getMatchCount();
    freeCount_ = model.getFreeCount();
    oneCost_ = model.getFreeDiamond();
    tenCost_ = model.getTenDiamond();
    leftScore_ = model.getLeftScore();
    phase_ = model.getRemainingType();
    awards_ = model.countAwardDic;
    // Sets isClaimable_, which the calls of updateTip below need.
    updateCountAward();
    timer_->start(model.getRemainingTime(), phase_);
    // Each response builds its page anew, so the old one goes first. In a phase other than Drawing
    // and Result none is shown.
    clearPage();
    if (phase_ == Draws::Drawing) {
      createGamePage(model);
      updateTip(isClaimable_ || canDraw(1));
    } else if (phase_ == Draws::Result) {
      page_ = add(make<BashenResult>(kind_.edition, model), 320, top() - 228);
      updateTip(isClaimable_);
    }
  }

  void clearPage() {
    if (page_) page_->remove();
    // Both are cleared, since board_ may point to the node just removed, and later code tests it
    // against null.
    page_ = board_ = nullptr;
  }

  void createGamePage(const Draws& model) {
    page_ = board_ = add(make<BashenBoard>(kind_.edition), LayoutHelp::getInstance()->getMidCenterPoint());
    board_->fitBetween(bottom(), timer_->position().y - 14);
    board_->showPrizes(model.propDic);
    board_->onOne = {this, &ActivityBashenLayer::oneTimeCallback};
    board_->onTen = {this, &ActivityBashenLayer::tenTimesCallback};
    board_->onStopped = {this, &ActivityBashenLayer::showWon};
    updateFreeCount();
  }

  void updateFreeCount() {
    // The response to a draw may come when no board is shown.
    if (!board_) return;
    // While a free draw is left, the number of free draws replaces the price of one; the price of
    // ten stays.
    board_->showPrices(
        freeCount_ >= 1 ? texts::activity("freecount", freeCount_) : texts::activity(kind_.price, oneCost_),
        texts::activity(kind_.price, tenCost_));
  }

  // ---- chests
  void updateCountAward() {
    constexpr int kChests = 5;
    std::vector<Chest> chests;
    isClaimable_ = false;
    for (auto [id, award] : awards_) {
      const ClaimState state = ClaimNumbers{}.stateOf(award.getStatus());
      chests.push_back({.number = award.getId(),
                        .need = award.getCount(),
                        .state = state,
                        .label = texts::activity("bashencount", award.getCount())});
      // Only ids 1 to 5 raise the flag, one for each of the bar's five places.
      isClaimable_ |= state == ClaimState::Ready && award.getId() >= 1 && award.getId() <= kChests;
    }
    chests_->show(chests, matchCount_);
    count_->setText(texts::activity("leijicount", matchCount_));
    // The balance is redrawn here too, so leftScore_ has to be set before this method is called.
    updateDiamondNum();
  }

  void updateDiamondNum() {
    balance_->setText(isUniverse() ? texts::activity("leftrechargeScore", leftScore_)
                                   : formatted("%s%d", texts::store("zuanshinum"), user().teamInfo.getDiamond()));
  }

  void giftTouchEvent(int chest) {
    if (const CountAwardVo* award = awards_.at(chest)) keepPop(BashenAwardPop::show(*award, kind_.edition));
  }

  void notificationCallback(int id) {
    // The status is changed here without asking the server again; the chest and the red dot follow
    // from it.
    if (CountAwardVo* award = awards_.at(id)) award->setStatus(CountAwardPop::Taken);
    updateCountAward();
    updateTip(isClaimable_ || (phase_ == Draws::Drawing && canDraw(1)));
  }

  // ---- draws
  void oneTimeCallback() {
    // The cover goes up only if the request was sent, since it is the response that leads to its
    // removal.
    if (shoot(Draws::Single)) cover_->show();
  }
  void tenTimesCallback() { shoot(Draws::Ten); }
  bool shoot(Draws::Draw draw) {
    // Uses send, unlike the other requests here, and its callback checks the code itself, as a
    // failure has to take down the cover.
    return model_.send(this, &ActivityBashenLayer::onBashenShootCb, &Draws::getBashenShoot, kind_.edition, draw);
  }

  void onBashenShootCb(Draws& model) {
    constexpr int kChanged = 301;
    if (model.getCode() != code::kSuccess) {
      // Comes before the check of the stage, so that a failure can't leave the cover up.
      cover_->hide();
      if (!isOnStage()) return;
      // With this code the panel's data is requested again, and no message is shown.
      if (model.getCode() == kChanged) return requestInfo();
      return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), kind_.shortage));
    }
    // After 12 draws a response with 0 leaves the count at 12.
    matchCount_ = std::max(matchCount_, model.getMatchCount());  // the response may lack the count
    freeCount_ = model.getFreeCount();
    // kUnknown marks a response without a score, and the old one is kept.
    if (isUniverse() && model.getLeftScore() != Draws::kUnknown) leftScore_ = model.getLeftScore();
    won_ = model.shootAwardDic;
    gainGoods(won_);
    // With 10 draws, a closed chest that needs 10 becomes ready and one that needs 20 stays
    // closed. This has to run before updateCountAward, which reads the status.
    for (auto [id, award] : awards_)
      if (award.getStatus() == CountAwardPop::Closed && award.getCount() <= matchCount_)
        award.setStatus(CountAwardPop::Ready);
    updateFreeCount();
    updateCountAward();
    updateTip(isClaimable_ || (phase_ == Draws::Drawing && canDraw(0)));
    // A single prize is shown when the board has run to it and calls onStopped. Several prizes, a
    // missing board or a run that doesn't start show the prizes at once.
    if (won_.count() != 1 || !board_ || !board_->runTo(model.getTargetId())) showWon();
  }

  void showWon() {
    cover_->hide();
    // The board may stop when the layer is off stage; then only the cover is taken down.
    if (isOnStage()) PropertyPop::show(won_);
  }

  // ---- the red dot
  bool canDraw(int leastScore) const {
    // Diamonds don't count: outside Universe only a free draw gives true. leastScore matters when
    // the price is below it: with price and score both 0, canDraw(1) is false and canDraw(0) is
    // true.
    return freeCount_ >= 1 || (isUniverse() && leftScore_ >= oneCost_ && leftScore_ >= leastScore);
  }
  void updateTip(bool tip) {
    const auto setTip = kind_.setTip;
    (TipUtil::getInstance()->*setTip)(tip);
  }

  void guizeCallback() { CommonRulePop::show(kind_.rules); }
  void paihangCallback() { model_.ask(this, &ActivityBashenLayer::onRankListCb, &Draws::getBashenRank, kind_.edition); }
  void onRankListCb(Draws& model) { keepPop(Pop::over(parent(), make<ActivityBashenPop>(model.rankDic), 100)); }

  const BashenEdition& kind_;
  int matchCount_ = 0, freeCount_ = 0, oneCost_ = 0, tenCost_ = 0, leftScore_ = 0, phase_ = 0;
  bool isClaimable_ = false;
  Dictionary<CountAwardVo> awards_;
  Dictionary<GoodsExVo> won_;
  ChestBar* chests_ = nullptr;
  BashenTimer* timer_ = nullptr;
  TextView* count_ = nullptr;
  TextTarget* balance_ = nullptr;
  TouchCover* cover_ = nullptr;
  Node* page_ = nullptr;
  BashenBoard* board_ = nullptr;
  Pending<ActivityBashenModel> model_;
};

// Both doors make the same class and pick the edition by its index in kEditions, so the order
// there matters.
const Door bashenDoor{"ActivityBashenLayer1", [](int id) { return make<ActivityBashenLayer>(id, kEditions[0]); }};
const Door universeDoor{"ActivityBashenLayer111", [](int id) { return make<ActivityBashenLayer>(id, kEditions[1]); }};

}  // namespace
