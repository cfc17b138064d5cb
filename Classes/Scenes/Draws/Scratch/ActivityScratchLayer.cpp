// Scratch cards. Tasks earn the cards, and each card hides a prize.
#include <algorithm>

#include "Control/Doors.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Draws/Scratch/ActivityScratchArea.h"
#include "Scenes/Draws/Scratch/ScratchPops.h"
#include "Scenes/Draws/Scratch/ScratchPrizes.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"

namespace {

// Draws everything from state_, which holds the last good answer. requestInfo renews the whole
// screen with the card, while requestUpdateInfo renews the rest in the background. Once a cover is
// gone, ScratchFinish leads to requestScratch, onScratchCb and gain, whose callback asks for the
// info again and so prepares the next card.
class ActivityScratchLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override;
  void onEnter() override {
    ActivityPanel::onEnter();
    observe("ScratchFinish", &ActivityScratchLayer::requestScratch);
  }
  void onExit() override {
    // Both the wait and the request under way are given up, because a failed answer in
    // onUpdateInfoCb would set a new wait after the screen is left.
    unschedule(&ActivityScratchLayer::requestUpdateInfo);
    refresh_.drop();
    ActivityPanel::onExit();
  }

 private:
  using Model = ActivityScratchModel;
  using Winners = Dictionary<ActiveScratchWinVo>;

  void requestInfo() override {
    model_.send(this, &ActivityScratchLayer::onRequestInfoCb, &Model::getScratchInfo, activityId());
  }
  void onRequestInfoCb(Model& model);
  void requestUpdateInfo() {
    refresh_.send(this, &ActivityScratchLayer::onUpdateInfoCb, &Model::getScratchInfo, activityId());
  }
  void onUpdateInfoCb(Model& model);
  // Returns whether the answer could be used. Both kinds of info answer pass through here, and
  // after a failure state_ keeps its last value.
  bool takeState(Model& model);
  void refreshLater() {
    constexpr float kSeconds = 181;
    scheduleOnce(&ActivityScratchLayer::requestUpdateInfo, kSeconds);
  }

  void updateTime();
  void timerCb();
  void updateMidInfo();
  void updatePaint();

  void requestScratch();
  void onScratchCb(Model& model);
  void getCountBtnCb();
  void awardBtnCb() { keepPop(Pop::show<ActivityScratchAwardPop>(activityId())); }

  void updateListInfo();
  void updateListView(Ticker*& ticker, const char* place, const Winners& winners, size_t lines, float y,
                      float firstWait, const Ticker::Fill& fill);
  void fillOne(Widget& line, size_t index) { createMessageItem(line, state_->teamListOne, index); }
  void fillTwo(Widget& line, size_t index) { createMessageItem(line, state_->teamListTwo, index); }
  static void createMessageItem(Widget& line, const Winners& winners, size_t index);

  // Two senders, so that onExit can drop the background refresh without touching model_, which
  // also hands in scratched cards.
  Pending<Model> model_, refresh_;
  // Starts as an empty record instead of null, so that functions such as getCountBtnCb can read it
  // before the first answer.
  Ref<ActiveScratchVo> state_ = make<ActiveScratchVo>();
  Widget *root_ = nullptr, *winners_ = nullptr;
  ImageView* middle_ = nullptr;
  CommonTimer* timer_ = nullptr;
  ActivityScratchArea* area_ = nullptr;
  Ticker *listOne_ = nullptr, *listTwo_ = nullptr;
};

const Door scratchDoor{"ActivityScratchLayer", [](int id) { return make<ActivityScratchLayer>(id); }};

bool ActivityScratchLayer::init() {
  const float upper = LayoutHelp::getInstance()->getMidLayoutTop();
  addStandingGround("hm_bkg.jpg");
  for (const bool mirrored : {false, true}) {
    auto* lantern = add(make<Sprite>("sc_img_dz.png"));
    lantern->setPosition(mirrored ? 104 : 536, upper - 47 - lantern->height() / 2);
    lantern->setFlip(mirrored, false);
  }
  root_ = addLayout("ScratchLayer.json", {width() / 2, upper - 147}, {0.5f, 1});

  timer_ = addLeftTimer(*root_->get("img_time_bg"), {9, 0}, {.inDays = true});
  timer_->thenAsk({this, &ActivityScratchLayer::timerCb});

  middle_ = root_->get<ImageView>("img_mid_bg");
  area_ = middle_->add(make<ActivityScratchArea>(), -5, 20.5f);
  area_->setName("card");
  auto* more = middle_->get<Button>("btn_get_count");
  more->load("re_btn_1t.png", "re_btn_2t.png", "re_btn_3t.png");
  more->onTap(this, &ActivityScratchLayer::getCountBtnCb);
  winners_ = root_->get("img_award_bg");
  // The parts stay hidden until the first good answer, when updateTime, updateMidInfo and
  // updateListInfo show them.
  for (Node* part : {static_cast<Node*>(timer_), static_cast<Node*>(middle_), static_cast<Node*>(winners_)})
    part->setVisible(false);
  addBarButton("jiangli", {this, &ActivityScratchLayer::awardBtnCb});
  return true;
}

// ---- the state

bool ActivityScratchLayer::takeState(Model& model) {
  if (CommonTip::showFailure(model)) {
    // These two codes end the background refresh. After other failures onUpdateInfoCb waits and
    // tries again.
    if (model.getCode() == Model::kOver || model.getCode() == Model::kClosed)
      unschedule(&ActivityScratchLayer::requestUpdateInfo);
    return false;
  }
  state_ = model.scratchVo;
  // An answer to model_ can arrive after the screen is left, and must not then start the wait that
  // onExit has removed.
  if (isOnStage()) refreshLater();
  updateTime();
  updateMidInfo();
  return true;
}

void ActivityScratchLayer::onRequestInfoCb(Model& model) {
  if (!takeState(model)) return;
  updatePaint();
  updateListInfo();
  TipUtil::getInstance()->setScratchStatus(state_->getUserCount() > 0);
}

// Leaves the current card as it is, since the player may be scratching it.
void ActivityScratchLayer::onUpdateInfoCb(Model& model) {
  if (takeState(model))
    updateListInfo();
  else if (model.getCode() != Model::kOver && model.getCode() != Model::kClosed)
    refreshLater();
}

void ActivityScratchLayer::updateTime() {
  timer_->setVisible(true);
  timer_->setLeftTime(state_->getRemainingTime());
}

// The timer stays hidden until an answer succeeds and updateTime shows it with the new time.
void ActivityScratchLayer::timerCb() {
  timer_->setVisible(false);
  requestInfo();
}

void ActivityScratchLayer::updateMidInfo() {
  constexpr float kMiddle = -7, kDigitsShare = 1.2f;
  middle_->setVisible(true);
  middle_->get<TextView>("lab4")->setText(state_->getRemainingCount());
  middle_->get<TextView>("lab_count")->setText(state_->getUserCount());
  Node* lab[5];
  // The labels are named from 1 but indexed from 0, so lab[1] is lab2, which shows the count.
  for (int i = 0; i < 5; ++i) lab[i] = middle_->get(formatted("lab%d", i + 1));
  if (auto* count = dynamic_cast<TextTarget*>(lab[1])) count->setText(std::to_string(state_->getCount()));
  // Measured after the count is set, since its width counts. The five parts are centred on -7,
  // with 1.2 times its width as room for the number. Widths of 60, 50, 40, 30 and 20 make 210 in
  // all, so the line starts at -7 - 105 = -112, the number at -57 and lab3 at 8.
  const float digits = kDigitsShare * lab[1]->width();
  const float left = kMiddle - (lab[0]->width() + digits + lab[2]->width() + lab[3]->width() + lab[4]->width()) / 2;
  lab[0]->setX(left);
  lab[1]->setX(left + lab[0]->width() - 5);
  lab[2]->setX(left + lab[0]->width() + digits);
  putBehind(*lab[3], *lab[2]);
  putBehind(*lab[4], *lab[3]);
}

// Prepares what lies under the cover, then has initPaint cover it again. Without a card a random
// consolation text takes the place of the prize, and the Blank kind sets how much must be rubbed
// off.
void ActivityScratchLayer::updatePaint() {
  constexpr int kConsolations = 9;
  const bool hasCard = state_->getUserCount() >= 1;
  auto* prize = middle_->get<ImageView>("img_award");
  auto* words = middle_->get<TextView>("lab_award");
  prize->setVisible(hasCard);
  words->setVisible(!hasCard);
  if (hasCard)
    prize->load(formatted("scratch_award%d.png", state_->getAwardType()));
  else
    words->setText(texts::activity(formatted("scratch_award0_%d", randomNumber(kConsolations) + 1)));
  middle_->load("scratch_awardBg1.png");
  area_->initPaint(hasCard ? ActivityScratchArea::Prize : ActivityScratchArea::Blank);
}

// ---- a card

void ActivityScratchLayer::requestScratch() {
  // The ground changes for a blank card too, but without a card to hand in nothing is sent.
  middle_->load("scratch_awardBg2.png");
  if (state_->getUserCount() >= 1)
    model_.send(this, &ActivityScratchLayer::onScratchCb, &Model::getScratchFinish, activityId());
}

// If the request fails, the card is covered again.
void ActivityScratchLayer::onScratchCb(Model& model) {
  if (CommonTip::showFailure(model)) return updatePaint();
  // The next card is requested through the callback of gain, because the answer leads to
  // updatePaint, which replaces the prize just won.
  gain(model.finishAwardDic, {this, &ActivityScratchLayer::requestInfo});
}

void ActivityScratchLayer::getCountBtnCb() {
  if (state_->getRemainingCount() < 1) return void(CommonTip::show(texts::activity("scartch_no_card")));
  keepPop(Pop::show<ActivityScratchTaskPop>(activityId()));
}

// ---- the winners

void ActivityScratchLayer::updateListInfo() {
  // The lists share the space of six lines. With both, the first gets 2 lines at 45 and the second
  // 4 at -130; a single list gets all 6 at -120.
  const bool one = !state_->teamListOne.empty(), two = !state_->teamListTwo.empty();
  winners_->setVisible(true);
  winners_->get("img_line2")->setVisible(one && two);
  winners_->get("lab_tip")->setVisible(!one && !two);
  updateListView(listOne_, "listView1", state_->teamListOne, two ? 2 : 6, two ? 45 : -120, 2,
                 {this, &ActivityScratchLayer::fillOne});
  updateListView(listTwo_, "listView2", state_->teamListTwo, one ? 4 : 6, one ? -130 : -120, 3,
                 {this, &ActivityScratchLayer::fillTwo});
}

// A list with fewer lines than fit is centred.
void ActivityScratchLayer::updateListView(Ticker*& ticker, const char* place, const Winners& winners, size_t lines,
                                          float y, float firstWait, const Ticker::Fill& fill) {
  constexpr float kWidth = 542, kLine = 40;
  // Done before the check for an empty list, so that winners from an earlier answer vanish and the
  // pointer is null.
  if (ticker) ticker->remove();
  ticker = nullptr;
  // The list from the layout gives only its x and stays hidden, with the ticker in its place.
  Widget* list = winners_->get(place);
  list->setVisible(false);
  const auto count = static_cast<size_t>(winners.count());
  if (!count) return;
  // With room for 4 lines and 1 winner, 40 * 3 = 120 is missing, so the ticker moves down by 60.
  const float missing = kLine * static_cast<float>(lines - std::min(lines, count));
  ticker = winners_->add(make<Ticker>(Size{kWidth, kLine * static_cast<float>(lines)},
                                      TickerKind{.lines = lines, .firstWait = firstWait}, fill),
                         list->position().x, y - missing / 2);
  ticker->setName(place);
  ticker->setCount(count);
}

void ActivityScratchLayer::createMessageItem(Widget& line, const Winners& winners, size_t index) {
  // An index without a record leaves the line empty.
  const ActiveScratchWinVo* win = winners.at(static_cast<long long>(index));
  if (!win) return;
  // A prize of type 0 is named in red, the others in yellow.
  line.addNode(
      noticeOf({{texts::activity("scartch_rewad_des1")},
                {win->getTeamName(), colors::yellow},
                {texts::activity("scartch_rewad_des2")},
                {scratchPrizeName(win->getAwardType()), win->getAwardType() == 0 ? colors::red : colors::yellow}},
               18),
      115, 20);
}

}  // namespace
