// The big wheel: it comes to the middle of the screen, and a swipe downwards spins it.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Draws/FlipCards/ActivityDaZhuanPanModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Draws/FlipCards/TouchLayer.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

// Returns how many degrees the wheel turns on after its whole turns, to stop at a segment.
float degreesOf(int segment) {
  // Slot 0 also serves as the fallback, so a number outside 1 to 8 stops at 0 degrees. Segment 6
  // has 360, which ends in the same position after one more turn.
  constexpr float kStops[] = {0, 180, 135, 90, 315, 45, 360, 225, 270};
  return segment > 0 && segment < static_cast<int>(std::size(kStops)) ? kStops[segment] : kStops[0];
}

// A round goes from PerformStart through awaitSwipe, HandleEvent, the server's answer, runPerform
// and ShowResult to PerformExit, which brings the wheel back for the next one. wheel_ is null
// while no wheel is built, and the steps that can run after the player has left test it.
class ActivityDaZhuanPanLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    setSceneBackground("DZP_Back.jpg");
    const auto board = make<Sprite>("DZP_State.png");
    board->setAnchor(0, 0);
    board->setScale(0.5f);
    const Vec place{12, top() - board->height()};
    add(board, place, 1);
    left_ = add(make<Label>("", 24.0f, colors::red), place + Vec{148, board->height() * 0.25f}, 2);
    left_->setName("spins left");
    left_->setScale(1.8f);
    return true;
  }

  // Clearing wheel_ here is what tells a late answer that there is nothing left to turn. awards_
  // is kept for the next opening.
  void onExit() override {
    removeWheel();
    ActivityPanel::onExit();
  }

 private:
  static constexpr float kInCorner = 0.45f, kInMiddle = 0.6f, kMove = 0.2f, kSlide = 0.3f;

  // If the player left before the prize of a spin was shown, it is shown now.
  void requestInfo() override {
    // The list is emptied while it is handed over, so the same prize can't be shown twice.
    if (!awards_.empty()) PropertyPop::show(std::exchange(awards_, {}));
    request_.send(this, &ActivityDaZhuanPanLayer::GetDaZhuanPanStateCb, &ActivityDaZhuanPanModel::GetDaZhuanPanState);
  }
  void GetDaZhuanPanStateCb(ActivityDaZhuanPanModel& model) {
    const bool failed = CommonTip::showFailure(model);
    showLeft(failed ? 0 : model.getRemainingTimes());
    // The answer may arrive after the panel was left; then only the count is updated. A failure
    // counts as no spins and builds no wheel.
    if (!failed && isOnStage()) DrawSelectLayer();
  }
  void showLeft(int spins) {
    spinsLeft_ = spins;
    left_->setText(std::to_string(spins));
  }

  // ---- the wheel in its corner
  void DrawSelectLayer() {
    // Info can be requested more than once, so the parts of an earlier wheel have to go first.
    removeWheel();
    frame_ = add(make<Sprite>("DPZ_Naked.png"), Vec{}, 3);
    frame_->setAnchor(0, 0);
    frame_->setScale(0.5f);
    wheel_ = add(make<Sprite>("DPZ_Rotate.png"), Vec{}, 2);
    wheel_->setName("wheel");
    wheel_->setScale(kInCorner);
    pointer_ = add(make<Sprite>("DPZ_MidPointer.png"), Vec{}, 3);
    pointer_->setScale(kInCorner);
    words_ = add(make<Sprite>("DZP_Letsplay.png"), Vec{}, 2);
    words_->setScale(0.5f);
    frame_->setPosition(framePlace());
    words_->setPosition(wordsPlace());
    wheel_->setPosition(corner());
    pointer_->setPosition(pointerAt(corner(), kInCorner));
    start_ = add(GmControl::createTextButton("kaishi", {this, &ActivityDaZhuanPanLayer::PerformStart}), inBar(320), 2);
    start_->setEnabled(spinsLeft_ > 0);
  }
  void removeWheel() {
    removeArrow();
    for (Node* part : std::initializer_list<Node*>{frame_, wheel_, pointer_, words_, start_})
      if (part) part->remove();
    frame_ = wheel_ = pointer_ = words_ = nullptr;
    start_ = nullptr;
    spinning_ = false;
  }
  Vec framePlace() const { return {12, areaBottom()}; }
  Vec wordsPlace() const { return {width() / 2, areaBottom() + words_->height() * 0.25f}; }
  Vec corner() const {
    // Keeps the scaled wheel 15 away from the right and top edges. A wheel of 400 by 400 is placed
    // 15 + 400 * 0.225 = 105 in from both.
    return Vec{width(), top()} - Vec{15, 15} - Vec{wheel_->width(), wheel_->height()} * (kInCorner / 2);
  }
  Vec pointerAt(Vec wheel, float scale) const {
    // The offset grows with the square of the scale: a pointer 100 wide and 200 high sits 100 *
    // 0.36 = 36 below the wheel's position at scale 0.6.
    return wheel - Vec{0, (pointer_->height() - pointer_->width()) * scale * scale};
  }

  // ---- the wheel moves to the middle
  void PerformStart() {
    // The frame is anchored at its left edge, so it has to move by its whole scaled width to leave
    // the screen; the words need only half of theirs beyond the right edge.
    frame_->run(act::moveTo(kSlide, {-frame_->width() * frame_->scaleX() - 12, frame_->position().y}));
    words_->run(act::moveTo(kSlide, {width() + words_->width() / 2 * words_->scaleX(), words_->position().y}));
    // Hidden until the wheel is back in its corner, so a round can't be started twice.
    start_->setVisible(false);
    const Vec middle = size().middle();
    wheel_->run(act::sequence({act::moveTo(kMove, middle), act::scaleTo(kMove, kInMiddle),
                               act::call(this, &ActivityDaZhuanPanLayer::awaitSwipe)}));
    // Uses the same two steps and times as the wheel, so both arrive together.
    pointer_->run(act::sequence({act::moveTo(kMove, pointerAt(middle, kInMiddle)), act::scaleTo(kMove, kInMiddle)}));
  }
  void awaitSwipe() {
    constexpr float kBlink = 0.8f;
    // Runs after the wheel has grown, so scaleX is already 0.6: for a wheel 400 wide the arrow is
    // placed 120 right of the middle.
    arrow_ = add(make<Sprite>("DZP_Arrow.png"), size().middle() + Vec{wheel_->width() * wheel_->scaleX() / 2, 0}, 4);
    arrow_->setAnchor(0.8f, 0.5f);
    arrow_->setScale(0.5f);
    arrow_->run(act::forEver(act::sequence({act::fadeIn(kBlink), act::fadeOut(kBlink)})));
    swipe_ = add(make<TouchLayer>(TouchLayer::Callback(this, &ActivityDaZhuanPanLayer::HandleEvent)));
    swipe_->setName("swipe");
    swipe_->setSize(width(), top());
  }
  void removeArrow() {
    for (Node* part : std::initializer_list<Node*>{arrow_, swipe_})
      if (part) part->remove();
    arrow_ = nullptr;
    swipe_ = nullptr;
  }

  // ---- the spin
  void HandleEvent(TouchLayer::What what) {
    if (what != TouchLayer::SwipedDown || spinning_) return;
    // Stays set until PerformExit, so further swipes are ignored during a spin. If the request
    // isn't sent, the flag stays false and the next swipe can try again.
    spinning_ = request_.send(this, &ActivityDaZhuanPanLayer::onGetDaZhuanPanResultCb,
                              &ActivityDaZhuanPanModel::GetDaZhuanPanResult);
  }
  void onGetDaZhuanPanResultCb(ActivityDaZhuanPanModel& model) {
    const bool failed = CommonTip::showFailure(model);
    // The result is stored before the wheel is checked, so the spins left and the prize are kept
    // even when the player has gone.
    if (!failed) takeResult(model);
    if (!wheel_) {  // the player has left the panel
      // Without a wheel there is no spin to show. If the panel is open again, requestInfo shows
      // the prize at once and asks for a new state; otherwise awards_ waits for the next opening.
      if (isOnStage()) requestInfo();
      return;
    }
    failed ? PerformExit() : runPerform(degreesOf(model.getAwardId()));
  }
  void takeResult(ActivityDaZhuanPanModel& model) {
    showLeft(model.getRemainingTimes());
    TipUtil::getInstance()->setDazhuanpanNum(spinsLeft_);
    awards_ = model.awardList;
    gainGoods(awards_);
    triesAgain_ = model.getType() == ActivityDaZhuanPanModel::kTryAgain;
    // The button is still hidden at this point; this decides whether it can be tapped when it
    // returns.
    if (start_) start_->setEnabled(spinsLeft_ > 0);
  }
  void runPerform(float stop) {
    constexpr float kSpeed = 720;
    if (arrow_) arrow_->remove();
    arrow_ = nullptr;
    // The first three steps turn 720 + 7200 + 720 = 8640 degrees, exactly 24 turns, so only the
    // last step decides where the wheel stops. It keeps the speed of the step before: 180 degrees
    // take 0.25 seconds.
    wheel_->run(act::sequence({act::rotateBy(1, kSpeed), act::rotateBy(3, 10 * kSpeed), act::rotateBy(1, kSpeed),
                               act::rotateBy(stop / kSpeed, stop), act::delay(1),
                               act::call(this, &ActivityDaZhuanPanLayer::ShowResult)}));
  }
  void ShowResult() {
    removeArrow();
    // Taken out of awards_ first, so that requestInfo doesn't show these goods again.
    const GoodsList won = std::exchange(awards_, {});
    // With goods to show, the way back is handed to the popup; otherwise a tip appears and the
    // wheel returns immediately.
    if (!triesAgain_ && !won.empty())
      return void(PropertyPop::show(won, {this, &ActivityDaZhuanPanLayer::PerformExit}));
    CommonTip::show(texts::popup(triesAgain_ ? "zailaiyici" : "meiyou"));
    PerformExit();
  }

  // ---- the wheel moves back
  void PerformExit() {
    removeArrow();
    spinning_ = false;
    // The popup can outlast the wheel, so this may be called when there is nothing to move.
    if (!wheel_) return;
    // The stops are counted from 0 degrees, so the next spin would end at a wrong segment without
    // this.
    wheel_->setRotation(0);
    wheel_->run(act::sequence({act::scaleTo(kMove, kInCorner), act::moveTo(kMove, corner()),
                               act::call(this, &ActivityDaZhuanPanLayer::DrawDynamicSelectLayer)}));
    pointer_->run(act::sequence({act::scaleTo(kMove, kInCorner), act::moveTo(kMove, pointerAt(corner(), kInCorner))}));
  }
  void DrawDynamicSelectLayer() {
    frame_->run(act::moveTo(kSlide, framePlace()));
    words_->run(act::moveTo(kSlide, wordsPlace()));
    start_->setVisible(true);
  }

  Label* left_ = nullptr;
  Sprite *frame_ = nullptr, *wheel_ = nullptr, *pointer_ = nullptr, *words_ = nullptr, *arrow_ = nullptr;
  ControlButton* start_ = nullptr;
  TouchLayer* swipe_ = nullptr;
  int spinsLeft_ = 0;
  bool spinning_ = false, triesAgain_ = false;
  // Goods of a spin that weren't shown yet: filled by takeResult, emptied by ShowResult or
  // requestInfo.
  GoodsList awards_;
  Pending<ActivityDaZhuanPanModel> request_;
};

const Door wheelDoor{"ActivityDaZhuanPanLayer", [](int id) { return make<ActivityDaZhuanPanLayer>(id); }};

}  // namespace
