// The football quiz in the daily hub.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Games/Trivia/FootballTriviaAwardPop.h"
#include "Scenes/Games/Trivia/FootballTriviaRankMain.h"
#include "Scenes/Games/Trivia/TriviaQuestion.h"
#include "Scenes/Games/Trivia/TriviaTiers.h"
#include "Util/Clock/SecondsLeft.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Shows either the rules or the current question, as the server's state demands. requestInfo()
// loads everything, requestStart() begins a round and requestAnser() sends a choice; their
// successful responses store state_ and question_, and logicPanel() redraws from these. Nothing of
// the sheet exists before the first successful info response, so its pointers are null until then.
// The countdown belongs to this class and not to the question page, because pages are replaced
// during a round.
class ActivityNewFootballTrivia : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override {
    setSceneBackground("ft_bkg.jpg");
    return true;
  }
  void onExit() override {
    model_.drop();
    ActivityPanel::onExit();
  }

 private:
  using Model = ActivityFootballTriviaModel;

  // ---- layout: the sheet begins below the hub's icons, and is smaller in a short window
  void initPanel() {
    constexpr float kSheet = 870;
    sheet_ = add(make<Widget>(), width() / 2, top());
    // Shrinks but never enlarges: an area 696 high gives 0.8, and one above 870 keeps 1.
    sheet_->setScale(std::min(1.0f, areaHeight() / kSheet));
    sheet_->add(make<ImageView>("ft_bkg1.png"), 0, -75);
    tiers_ = sheet_->add(make<TriviaTiers>(), 0, -225);
    tiers_->onAward = {this, &ActivityNewFootballTrivia::showAward};
    main_ = sheet_->add(make<ImageView>("ft_bkg2.png"), 0, -595);
    tip_ = addText<TextView>(*sheet_, texts::activity("fc_tip1"), {-290, -840}, {.size = 26});
    score_ = addText<TextView>(*sheet_, "0", behind(*tip_), {.size = 26, .color = colors::orange});
    score_->setName("score");
    start_ = add(GmControl::createUIButton("kaishidati"), inBar(320));
    start_->setZooms(false);
    start_->setName("start");
    start_->onTap(this, &ActivityNewFootballTrivia::requestStart);
    auto* ranks =
        add(GmControl::createImageButton("btn_text_zdphb.png", {this, &ActivityNewFootballTrivia::rankBtnCallback}),
            inBar(560));
    ranks->setName("ranks");
  }

  void logicPanel() {
    // Over and Closed share the closing picture, Idle and NotStarted the opening one. In another
    // state the main area stays as it is.
    const bool isAsking = state_ == Model::Asking, isOver = state_ == Model::Over || state_ == Model::Closed;
    if (isAsking)
      createMainPanel();
    else if (isOver || state_ == Model::Idle || state_ == Model::NotStarted)
      createStartEndPanel(isOver);
    tiers_->show(awards_, question_.getScore());
    score_->setText(question_.getScore());
    start_->setEnabled(!isAsking);
    tip_->setVisible(isAsking || isOver);
    score_->setVisible(isAsking || isOver);
  }

  void createStartEndPanel(bool isOver) {
    constexpr int kRules = 5;
    constexpr float kGap = 5;
    clearMain();
    main_->add(make<ImageView>(isOver ? "fc_end_textImg.png" : "fc_start_textImg.png"), 0, 150);
    auto* box = main_->add(make<ImageView>("fc_bkg3.png"), 0, -63);
    box->setNineSlice({26, 26, 534, 100});
    box->setSize(580, 246);
    float y = 96;
    for (int rule = 1; rule <= kRules; ++rule) {
      auto* line = box->add(make<TextView>(texts::activity(formatted("fc_rule%d", rule)), 18.0f));
      line->setArea({520, 0});
      line->setAnchor(0, 0.5f);
      line->setPosition(-260, y - line->height() / 2);
      y -= line->height() + kGap;
    }
  }

  void createMainPanel() {
    clearMain();
    page_ = main_->add(make<TriviaQuestion>(question_));
    page_->onAnswer = {this, &ActivityNewFootballTrivia::requestAnser};
    // The page places its time texts only in showTime(), so it needs this call before the first
    // tick.
    page_->showTime(left_);
    // isCounting_ keeps a second timer from starting when the next question's page is built while
    // the first still runs.
    if (left_ > 0 && !std::exchange(isCounting_, true)) schedule(&ActivityNewFootballTrivia::countDown, 1.0f);
  }

  void clearMain() {
    main_->removeAll();
    // The page was a child of main_ and has just been removed; countDown() tests this pointer.
    page_ = nullptr;
  }

  // ---- the countdown, which runs on from question to question
  void countDown() {
    if (page_) page_->showTime(left_);
    if (left_ > 0) return;
    // Stops before asking, or every further second would send another request.
    stopTimer();
    requestInfo();
  }
  void stopTimer() {
    unschedule(&ActivityNewFootballTrivia::countDown);
    isCounting_ = false;
  }

  // ---- requests
  void requestInfo() override { model_.send(this, &ActivityNewFootballTrivia::onGetInfo, &Model::getTriviaInfo); }
  void requestStart() { model_.ask(this, &ActivityNewFootballTrivia::onStartCb, &Model::start); }
  void requestAnser(int option) {
    // After a failed info request the question on screen may be outdated, so the tap fetches the
    // current one and the choice is not sent.
    if (isUnsure_) return requestInfo();
    model_.send(this, &ActivityNewFootballTrivia::onAnserCb, &Model::answer, option);
  }
  void requestLingqu(int id) {
    // The id is kept only if the request was really sent, so a refused tap cannot change which
    // award onLingquCb() looks for.
    if (model_.ask(this, &ActivityNewFootballTrivia::onLingquCb, &Model::lingqu, id)) claimed_ = id;
  }

  void takeQuestion(const Model& model) {
    state_ = model.getAnswerStatus();
    question_ = model.triviaVo;
  }

  void onGetInfo(Model& model) {
    isUnsure_ = CommonTip::showFailure(model);
    if (isUnsure_) {
      // Answering switched off the page's options. Building the same question again lets the
      // player tap once more, which then repeats the info request through isUnsure_.
      if (page_) createMainPanel();
      return;
    }
    if (!sheet_) initPanel();
    awards_ = model.awardDic;
    onStartCb(model);
    updateTip(model);
  }

  void onStartCb(Model& model) {
    takeQuestion(model);
    // The new time must be set and the old timer stopped before logicPanel(), which shows left_
    // and starts a timer only if none is counting.
    left_ = question_.getCountDown();
    stopTimer();
    logicPanel();
  }

  void onAnserCb(Model& model) {
    if (CommonTip::showFailure(model)) return requestInfo();  // the server may have counted the player's choice
    // left_ is not touched here: the time goes on across the questions of a round.
    takeQuestion(model);
    logicPanel();
    // The end of a round may have won awards, or the time may have run out while the response was open.
    if (state_ != Model::Asking || left_ <= 0) requestInfo();
  }

  void onLingquCb(Model& model) {
    for (auto [place, award] : awards_) {
      // claimed_ holds the award's id, not its place in the row.
      if (award.getId() != claimed_) continue;
      award.setStatus(TriviaAwardVo::Taken);
      gainGoods(award.propDic);
    }
    tiers_->show(awards_, question_.getScore());
    CommonTip::show(texts::activity("lingqu"));
    updateTip(model);
  }

  void updateTip(const Model& model) { TipUtil::getInstance()->setFootballTriviaStatus(model.getAwardStatus()); }

  void showAward(int place) {
    // The tiers report a place, but the claim needs the award's id, so it is bound to the callback
    // here. A place without an award opens nothing.
    if (const TriviaAwardVo* award = awards_.at(place))
      keepPop(FootballTriviaAwardPop::show(*award, {this, &ActivityNewFootballTrivia::requestLingqu, award->getId()}));
  }
  void rankBtnCallback() { LayerController::getInstance()->pushSubLayer(make<FootballTriviaRankMain>()); }

  int state_ = Model::Idle, claimed_ = 0;
  SecondsLeft left_;
  bool isCounting_ = false;
  bool isUnsure_ = false;  // whether the server may already be at another question
  FootballTriviaVo question_;
  Dictionary<TriviaAwardVo> awards_;
  Widget* sheet_ = nullptr;
  TriviaTiers* tiers_ = nullptr;
  ImageView* main_ = nullptr;
  TriviaQuestion* page_ = nullptr;
  TextView *tip_ = nullptr, *score_ = nullptr;
  Button* start_ = nullptr;
  Pending<ActivityFootballTriviaModel> model_;
};

const Door triviaDoor{"ActivityNewFootballTrivia", [](int id) { return make<ActivityNewFootballTrivia>(id); }};

}  // namespace
