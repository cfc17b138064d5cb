// A card game: a hand of five cards is dealt, the player can exchange some of them once, and the hand wins points for
// the activity's shop.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Events/RioGoldPop.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/RioGoldItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePagesPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Draws/FlipCards/FlipRankLayer.h"
#include "Scenes/Draws/Shared/DealPanel.h"
#include "Util/Team/UserData.h"

namespace {

const RulePagesKind kFlipRules{
    .pages = {{"flip_wanfa.png", "flip_wanfa_bt1.png", "flip_wanfa_bt2.png", "des_bkg001.png"},
              {"flip_guize.png", "flip_guize_bt1.png", "flip_guize_bt2.png", "des_bkg001.png"}},
    .spreadsTabs = true};
// Binds the pages to a type that can be built without arguments, as guizeCallback needs.
struct FlipRulePop : RulePagesPop {
  FlipRulePop() : RulePagesPop(kFlipRules) {}
};

// One card of the hand. Front and back start from the same picture, and the face is a separate
// picture laid on the front.
class FlipItem : public DealtCard {
 public:
  explicit FlipItem(int place) : DealtCard(place, "flip_icon0.png", "flip_icon0.png") {
    add(make<ImageView>("flip_board.png"), Vec{0, 2.5f}, -2);
    light_ = add(make<ImageView>("flip_light.png"), Vec{}, -1);
    light_->setVisible(false);
    icon_ = front()->add(make<ImageView>());
  }
  void setSame(bool same) override { light_->setVisible(same); }

 private:
  void showFace(int face) override {
    // Face 0 means no card yet, so the icon is hidden and an earlier face can't remain visible.
    // Face 7 loads flip_icon7.png.
    icon_->setVisible(face > 0);
    if (face > 0) icon_->load(formatted("flip_icon%d.png", face));
  }

  ImageView *light_, *icon_;
};

void showFlipTickets(Widget& slot, bool exchange, int tickets) {
  // These are the same two pictures that addCounters uses for the tickets and exchanges, so a
  // price can be matched to its counter.
  slot.add(make<RioGoldItem>(exchange ? "flip_icon15.png" : "flip_icon14.png"), -15, 0)->setNum(tickets);
}

// What the shared deal panel needs to know about this game: where the upper row lies, how a card
// is made and how a price is shown.
const HandLook kFlipHand{.upperRow = 75,
                         .card = [](int place) { return Ref<DealtCard>(make<FlipItem>(place)); },
                         .showPrice = showFlipTickets};

// Supplies the requests, pages and counters for the shared deal panel. The answers go back to it
// through showInfo, for the whole state, and showDealt, for a hand after a deal or an exchange.
class ActivityFlipLayer : public DealPanel {
 public:
  using DealPanel::DealPanel;

  bool init() override {
    add(GmControl::createImageButton("btn_text_fffsc.png", {this, &ActivityFlipLayer::storeCallback}), inBar(560));
    addBarButton("flip_rank", {this, &ActivityFlipLayer::paihangCallback});
    add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &ActivityFlipLayer::guizeCallback}),
        Vec{570, top() - 51}, 2)
        ->setName("rules");
    return true;
  }

 private:
  // ---- requests
  void requestInfo() override {
    model_.ask(this, &ActivityFlipLayer::infoCb, &ActivityFlipModel::flipInfo, activityId());
  }
  void requestStart(int deals) override {
    model_.send(this, &ActivityFlipLayer::startCb, &ActivityFlipModel::flipStart, activityId(), deals);
  }
  void requestExchange(const std::string& places) override {
    // An exchange returns a hand just as a deal does, so both share startCb.
    model_.send(this, &ActivityFlipLayer::startCb, &ActivityFlipModel::flipExchange, activityId(), places);
  }
  void requestComplete() override {
    model_.ask(this, &ActivityFlipLayer::completeCb, &ActivityFlipModel::complete, activityId());
  }

  void infoCb(ActivityFlipModel& model) {
    seconds_ = model.getRemainingTime();
    // Rank 1 is looked up here. This and the two fields around it are set before showInfo, so that
    // a page it builds or updates finds the new values.
    winner_ = Ref(model.rankDic.at(1));
    isNew_ = true;
    showInfo(model.deal);
  }
  void startCb(ActivityFlipModel& model) {
    // Handled before the general failure message, so that the player gets the offer for diamonds
    // and not both popups.
    if (model.getCode() == code::kNoDiamonds) return void(OutOfMoneyPop::show(model.getCode(), model.getMsg()));
    if (!CommonTip::showFailure(model)) showDealt(model.deal);
  }
  void completeCb(ActivityFlipModel& model) {
    Pop::show<RioGoldPop>(RioGoldPop::Won{.score = model.getScore()}, RioGoldPop::Flip);
    // The state after a finished hand is fetched from the server, not worked out here.
    requestInfo();
  }

  // ---- pages
  const HandLook& look() const override { return kFlipHand; }

  void addPageGround(Widget& page, const char* picture, float firstRow, float more) {
    auto* ground = page.add(make<ImageView>(picture), Vec{width() / 2, top() - areaHeight() / 2}, -1);
    // Cuts a piece out of the picture instead of scaling it. With an area 800 high, the game page
    // takes 805 rows from row 0 and the result page 800 rows from row 157.
    ground->setPart({0, firstRow, 640, areaHeight() + more});
  }

  void createGamePage(Widget& page) override {
    addPageGround(page, "flip_bg_1.jpg", 0, 5);
    auto* title = page.add(make<ImageView>("flip_title.png"));
    title->setPosition(320, top() - title->height() / 2 - 15);
    hint_ = page.add(make<ImageView>("flip_tip.png"), 320, top() - 160);
    page.add(make<ImageView>("flip_time_board.png"), 320, top() - 115);
    timer_ = page.addNode(make<CommonTimer>(), 320, top() - 115);
    timer_->setName("countdown");
    timer_->setColor(colors::yellow);
    timer_->setCustomFormat(texts::activity("flip_endtime"), CommonTimer::HoursMinutesSeconds);
    // The counters belong to the panel and not to this page, so they stay when the page is
    // replaced.
    addCounters();
  }

  void updateGamePage() override {
    hint_->setVisible(deal().getOlympicesStatus() == DealVo::CanExchange);
    // The time is set once for each info response. Later updates of the page, such as after a
    // deal, would otherwise put the countdown back to the old seconds_.
    if (std::exchange(isNew_, false)) timer_->setLeftTime(seconds_);
  }

  void createResultPage(Widget& page) override {
    addPageGround(page, "flip_bg_2.jpg", 157, 0);
    page.add(make<ImageView>("flip_title.png"), 320, height() - 220);
    page.add(make<TextView>(texts::activity("flip_time") + deal().getTime(), 20.0f, colors::yellow), 320,
             height() - 275);
    page.add(make<ImageView>("flip_result_title.png"), 320, height() - 490);
    // Without a first place, the name, score and prizes are left out and the page ends here.
    if (!winner_) return;
    const std::string& name = winner_->getTeamName();
    // A winner can have an empty name, which is replaced by a standard text.
    page.add(make<TextView>(name.empty() ? texts::activity("flip_noname") : name, 40.0f, colors::yellow), 320,
             height() - 427)
        ->setName("winner");
    page.add(make<TextView>(std::to_string(winner_->getScore()), 40.0f, colors::yellow), 200, height() - 485);
    for (TapItem* prize :
         showGoods(page, winner_->propDic, {.first = {250, height() - 705}, .width = 0, .step = 140, .origin = "2"}))
      prize->add(make<Sprite>("luxury_hl.png"), prize->size().middle());
  }

  void addCounters() {
    // The game page can be created again, but the counters must exist only once. score_ is made
    // last, so if it is set, the other three are too.
    if (score_) return;
    tickets_ = add(make<RioGoldItem>("flip_icon14.png"), 20, barLineY());
    exchanges_ = add(make<RioGoldItem>("flip_icon15.png"), 100, barLineY());
    diamonds_ = add(make<RioGoldItem>("diamond.png"), 180, barLineY());
    diamonds_->setName("diamonds");
    score_ = add(make<LabelCoin>(texts::activity("flipscore", 0), 20.0f, Currency::FlipScore), Vec{0, barLineY()});
    score_->setName("score");
    score_->setColor(colors::white);
  }

  void updateNum() override {
    constexpr float kLeft = 20, kLeast = 80, kRight = 630;
    // The numbers can be updated before a game page was ever created, and then there are no
    // counters.
    if (!score_) return;
    tickets_->setNum(deal().getPropNum1(), true);
    exchanges_->setNum(deal().getPropNum2(), true);
    diamonds_->setNum(user().teamInfo.getDiamond(), true);
    score_->setText(texts::activity("flipscore", deal().getPropScore()));
    // Right-aligned, so the position has to be worked out after the text, whose width changes with
    // the score.
    score_->setX(kRight - score_->width());
    // Each counter follows the one before at a distance of at least 80. A ticket counter 60 wide
    // puts the exchanges at 20 + 80 = 100; one 95 wide pushes them to 115. The diamonds then build
    // on that position, so the order of these two lines matters.
    exchanges_->setX(kLeft + std::max(kLeast, tickets_->itemWidth()));
    diamonds_->setX(exchanges_->position().x + std::max(kLeast, exchanges_->itemWidth()));
  }

  // ---- buttons
  void guizeCallback() { Pop::show<FlipRulePop>(); }
  void paihangCallback() { LayerController::getInstance()->pushSubLayer(make<FlipRankLayer>(activityId())); }
  void storeCallback() { openScreen("RioStoreLayer13"); }

  // Seconds left as of the last info response; it isn't counted down here, the timer does that.
  int seconds_ = 0;
  bool isNew_ = false;      // whether seconds_ still has to be shown
  Ref<FlipRankVo> winner_;  // null: nobody is first in the ranking
  // This and the timer belong to the current game page and are set again whenever createGamePage
  // runs.
  ImageView* hint_ = nullptr;
  CommonTimer* timer_ = nullptr;
  RioGoldItem *tickets_ = nullptr, *exchanges_ = nullptr, *diamonds_ = nullptr;
  LabelCoin* score_ = nullptr;
  Pending<ActivityFlipModel> model_;
};

// Ties the screen's name to the function that builds it; the class itself can't be reached from
// other files.
const Door flipDoor{"ActivityFlipLayer", [](int id) { return make<ActivityFlipLayer>(id); }};

}  // namespace
