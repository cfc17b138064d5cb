// The challenge of the goalkeeper in the daily hub: three difficulties, the goal, and the luck that shots bring.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Model/Readers/Balances.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Games/Shooting/ActivityShootingPop.h"
#include "Scenes/Games/Shooting/ShootingCards.h"
#include "Scenes/Games/Shooting/ShootingGoal.h"
#include "Util/Tips/TipUtil.h"

namespace {

class ActivityShootingGameTwo : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override {
    cover_ = add(make<TouchCover>());
    return true;
  }
  void onEnter() override {
    ActivityPanel::onEnter();
    scheduleUntilExit(0, &ActivityShootingGameTwo::hidePaidRefresh);
  }
  void onExit() override {
    removeHomePage();
    removeShootPage();
    ActivityPanel::onExit();
  }

 private:
  using Model = ActivityShootingGameModel;
  bool isLuckFull() const { return score_ >= maxScore_; }

  // ---- the difficulties
  // If the player left before the goods of a shot were shown, they are shown now.
  void requestInfo() override {
    if (!won_.empty())
      return void(PropertyPop::show(std::exchange(won_, {}), {this, &ActivityShootingGameTwo::requestInfo}));
    info_.ask(this, &ActivityShootingGameTwo::onPageInfoCb, &Model::getShootingState);
  }

  void onPageInfoCb(Model& model) {
    constexpr int kFreeCards = 2;
    score_ = model.getScore();
    maxScore_ = model.getMaxScore();
    refreshCost_ = model.getRefreshCost();
    int shots = 0;
    if (!cards_) createHomePage();
    for (auto [place, card] : model.cards) {
      if (place < kFreeCards) shots += card.getCount();
      if (place < ShootingCards::kHardest) cards_->show(card, score_ == maxScore_);
    }
    if (chosen_ > 0) cards_->choose(chosen_);
    TipUtil::getInstance()->setMenshenNum(shots);
    updateLuckView();
  }

  void createHomePage() {
    setSceneBackground("MenShen_Bg_1.jpg");
    cards_ = add(make<ShootingCards>(), size().middle());
    cards_->onChoose = {this, &ActivityShootingGameTwo::chosen};
    cards_->onStart = {this, &ActivityShootingGameTwo::requestAwardList};
  }

  void removeHomePage() {
    if (cards_) cards_->remove();
    cards_ = nullptr;
  }

  void chosen(int type) {
    chosen_ = type;
    price_ = cards_->price(type);
  }

  // ---- the goal
  void requestAwardList() {
    if (chosen_ <= 0) return void(CommonTip::show(texts::popup("xuanzenandu")));
    type_ = chosen_;
    if (model_.send(this, &ActivityShootingGameTwo::onAwardListCb, &Model::getShootingAwardList, type_) && cards_)
      cards_->setStartable(false);
  }

  void onAwardListCb(Model& model) {
    if (!isOnStage()) return;
    if (model.getCode() != code::kSuccess) {
      showShortage(model);
      if (cards_) cards_->setStartable(true);
      return backToCards();
    }
    setSceneBackground("MenShen_Bg_2.jpg");
    goal_ = make<ShootingGoal>(model.awardList, model.getPlayerId(), type_ == ShootingCards::kHardest && isLuckFull(),
                               *cover_);
    goal_->onAim = {this, &ActivityShootingGameTwo::requestShootResult};
    goal_->onShot = {this, &ActivityShootingGameTwo::showProp};
    goal_->onRefresh = {this, &ActivityShootingGameTwo::refreshBtnCallback};
    if (!cards_) return showMenshen();
    constexpr float kLeaving = 0.8f;
    coverFor(*cover_, kLeaving);
    cards_->leave(type_);
    cards_->run(act::sequence({act::delay(kLeaving), act::call(this, &ActivityShootingGameTwo::showMenshen)}));
  }

  void showMenshen() {
    removeHomePage();
    add(goal_, size().middle());
    goal_->showMenshen();
  }

  void removeShootPage() {
    if (goal_) goal_->remove();
    goal_ = {};
    isUnsure_ = false;
    diamonds_ = 0;
  }

  // Loads the cards again if a refused request has left neither the cards nor the goal on the screen.
  void backToCards() {
    if (!cards_ && !goal_) requestInfo();
  }

  void showShortage(const Model& model) {
    OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Daily,
                        {this, &ActivityShootingGameTwo::notificationCallback, ActivityShootingPop::Cards});
  }

  // ---- shots
  void requestShootResult() {
    if (isUnsure_) return requestLostShot();
    model_.send(this, &ActivityShootingGameTwo::onShootResultCb, &Model::getShootingResult, type_);
  }

  // The response to a shot was lost. The shot may have been paid, and another one would cost again, so the player goes
  // back to the cards, which show what is left. He stays at the goal only if the unchanged luck proves that the shot
  // did not count, since he may have paid diamonds for other awards there.
  void requestLostShot() { info_.ask(this, &ActivityShootingGameTwo::onLostShotCb, &Model::getShootingState); }
  void onLostShotCb(Model& model) {
    isUnsure_ = false;
    if (goal_ && type_ == ShootingCards::kHardest && isLuckFull() && model.getScore() == score_) return;
    removeShootPage();
    onPageInfoCb(model);
  }

  void onShootResultCb(Model& model) {
    isUnsure_ = goal_ && model.getCode() < 1;
    if (isUnsure_) return requestLostShot();
    if (CommonTip::showFailure(model)) return;
    score_ = model.getScore();
    updateLuckView();
    won_ = model.gained;
    if (!isOnStage()) return;
    const GoodsVo* award = goal_ ? goal_->award(model.getBingoAwardList()) : nullptr;
    if (!award) return showProp();
    won_.clear();
    won_.set(award->getId(), make<GoodsVo>(*award));
    goal_->shoot(award->getId());
  }

  void showProp() {
    keepPop(ActivityShootingPop::show({this, &ActivityShootingGameTwo::notificationCallback}, std::exchange(won_, {}),
                                      price_, type_, isLuckFull()));
  }

  void requestTenAward() {
    type_ = 1;
    model_.send(this, &ActivityShootingGameTwo::tenAwardCb, &Model::getTenShootingResult);
  }

  void tenAwardCb(Model& model) {
    if (!isOnStage()) return;
    if (model.getCode() == code::kNoCoins) {
      showShortage(model);
      return backToCards();
    }
    if (CommonTip::showFailure(model)) return backToCards();
    score_ = model.getScore();
    updateLuckView();
    won_ = model.gained;
    showProp();
  }

  void notificationCallback(int answer) {
    removeShootPage();
    type_ = 0;
    if (answer == ActivityShootingPop::Again) requestAwardList();
    if (answer == ActivityShootingPop::Cards) requestInfo();
    if (answer == ActivityShootingPop::Ten) requestTenAward();
  }

  // ---- other awards for diamonds
  void refreshBtnCallback() {
    CsCommonPop::show({}, texts::activity("shoot_refresh_tip", refreshCost_),
                      {this, &ActivityShootingGameTwo::requestRefreshList});
  }

  void requestRefreshList() {
    constexpr int kLeastDiamonds = 50;
    if (!affords(kLeastDiamonds)) return;
    if (model_.ask(this, &ActivityShootingGameTwo::onRefreshListCb, &Model::getRefreshList))
      diamonds_ = user().teamInfo.getDiamond();
  }

  // The response to the request for other awards was lost, but the club has paid. The next shot will win one of the new
  // awards, although they are unknown here.
  void hidePaidRefresh() {
    const bool isPaid = !model_.waiting() && diamonds_ - user().teamInfo.getDiamond() >= refreshCost_;
    if (goal_ && diamonds_ > 0 && isPaid) goal_->endRefresh();
  }

  void onRefreshListCb(Model& model) {
    diamonds_ = 0;
    spendDiamonds(refreshCost_);
    if (goal_) goal_->refresh(model.awardList);
  }

  // ---- luck
  void addLuckView() {
    const Vec bar = size().middle() + Vec{20, 270};
    add(make<Sprite>("ms_luck.png"), size().middle() + Vec{-229, 270});
    add(make<Sprite>("ms_text.png"), size().middle() + Vec{0, 240});
    add(make<Sprite>("progress004_bg.png"), bar);
    luckBar_ = add(make<ProgressBar>(make<Sprite>("progress004.png")), bar);
    luckBar_->setAnchor(0.5f, 0.5f);
    glow_ = add(make<Sprite>("progress004_anim.png"), bar);
    luck_ = add(make<AtlasLabel>("0/0", "exp001.png", 31.0f, 43.0f, '/'), bar);
    luck_->setAnchor(0.5f, 0.5f);
    luck_->setScale(0.5f);
    luck_->setName("luck");
  }

  void updateLuckView() {
    if (!luck_) addLuckView();
    const int shown = std::min(score_, maxScore_);
    const float percent =
        isLuckFull() ? 100 : 100 * static_cast<float>(std::max(score_, 0)) / static_cast<float>(std::max(maxScore_, 1));
    luckBar_->stopActions();
    glow_->stopActions();
    glow_->setVisible(false);
    luckBar_->run(act::progressTo(1, percent));
    if (isLuckFull())
      glow_->run(act::sequence({act::delay(1), act::forEver(act::sequence(
                                                   {act::hide(), act::delay(0.5f), act::show(), act::delay(0.5f)}))}));
    luck_->setText(formatted("%d/%d", shown, maxScore_));
  }

  int score_ = 0, maxScore_ = 0, refreshCost_ = 0;
  int chosen_ = 0, price_ = 0;  // the chosen card and its price; kept while the cards are not shown
  int type_ = 0;                // difficulty of the current challenge
  bool isUnsure_ = false;       // whether the last shot may have counted without a response
  long long diamonds_ = 0;      // the club's diamonds before it paid for other awards; 0: no such payment is open
  Dictionary<GoodsVo> won_;
  TouchCover* cover_ = nullptr;
  ShootingCards* cards_ = nullptr;
  Ref<ShootingGoal> goal_;
  ProgressBar* luckBar_ = nullptr;
  Node* glow_ = nullptr;
  AtlasLabel* luck_ = nullptr;
  Pending<ActivityShootingGameModel> info_, model_;
};

const Door shootingDoor{"ActivityShootingGameTwo", [](int id) { return make<ActivityShootingGameTwo>(id); }};

}  // namespace
