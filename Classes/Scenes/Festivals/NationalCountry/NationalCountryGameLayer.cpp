/*
 * Runs a shooting game in steps: start, angle, power, flight and report. Each button's callback
 * stops the movement of the step before and starts the next one; the swinging arrow sets column_,
 * the moving marker sets power_, and together they pick a target. The target's turn ends in onHit,
 * which hands the points to ShotReport. That object lives outside the layer and calls back when it
 * is done, and enterStartState then makes the next shot possible.
 */
#include "Scenes/Festivals/NationalCountry/NationalCountryGameLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Events/SendAgain.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/Util.h"
#include "engine/base/clock.h"
#include "engine/base/single.h"
#include "engine/scene/actions.h"
#include "engine/scene/taps.h"

namespace {

// The targets fill a grid of 12 places. The index of a place is column + row * kColumns, in
// targetPlace as well as in showShootAnimation.
constexpr int kColumns = 4, kRows = 3;
constexpr float kNoPower = 200, kMostPower = 500;
constexpr Vec kBallPlace{320, 249};
// The place and rotation of the arrow for each column, from left to right.
constexpr struct {
  Vec place;
  float angle;
} kAims[kColumns] = {{{160, 361}, -30}, {{263, 417}, -15}, {{377, 417}, 15}, {{480, 361}, 30}};

// Sends the points of a shot to the server. They count, and bring their goods, even if the player leaves before the
// response. If no response comes, he can send them again.
class ShotReport : public Object {
 public:
  // Takes one shot at a time. While a request is waiting it returns false and keeps the values of
  // the earlier shot, which its response still needs.
  bool send(const Ref<NatianalCountryMainInfoRespVo>& info, int activityId, int score, const Call<>& done) {
    if (model_.waiting()) return false;
    info_ = info;
    activityId_ = activityId;
    score_ = score;
    done_ = done;
    report();
    return true;
  }
  void purgeSelf() { *this = ShotReport(); }

 private:
  // Uses the stored values, so compare can lead to a second attempt without the layer.
  void report() { model_.send(this, &ShotReport::onScoreCb, &NationalCountryModel::addScore, activityId_, score_); }
  void onScoreCb(NationalCountryModel& model) {
    // A code below 1 is treated as a missing response. The server may have counted the shot all
    // the same, so sending again starts with compare and not with report.
    if (model.getCode() < 1) return offerToSendAgain({this, &ShotReport::compare}, {this, &ShotReport::end});
    if (CommonTip::showFailure(model)) return end();
    NatianalCountryUserRespVo& own = info_->userInfo;
    // The shot is booked here by hand, because enterStartState works out the remaining shots from
    // this count. It must happen before end gives up info_.
    own.setFreeCount(own.getFreeCount() + 1);
    own.setScore(own.getScore() + score_);
    gainAndShow(model.awardList, {this, &ShotReport::tellPoints});
    end();
  }
  // Asks for the server's count of shots to find out whether the lost one arrived.
  void compare() { model_.send(this, &ShotReport::compared, &NationalCountryModel::info, activityId_); }
  void compared(NationalCountryModel& model) {
    const bool succeeded = model.getCode() == code::kSuccess;
    // If 2 shots are booked here and the server also has 2, the shot is unknown there and is sent
    // again. If the server has 3, it was counted, and onScoreCb books it here too. A failed query
    // also goes to onScoreCb, which offers another attempt or shows the failure.
    if (succeeded && model.respVo->userInfo.getFreeCount() <= info_->userInfo.getFreeCount()) return report();
    onScoreCb(model);
  }
  // Success, failure and giving up all end here, so the layer gets its call in each case. score_
  // is kept, since tellPoints may read it later.
  void end() {
    info_ = {};
    done_();
  }
  // Called after the pop with the goods, which the message would hide.
  void tellPoints() { CommonTip::show(texts::activity("NationalCountry6", score_)); }

  Ref<NatianalCountryMainInfoRespVo> info_;
  int activityId_ = 0, score_ = 0;
  Call<> done_;
  Pending<NationalCountryModel> model_;
};

}  // namespace

NationalCountryScoreItem::NationalCountryScoreItem(int points) : points_(points) {}

bool NationalCountryScoreItem::init() {
  const bool gold = points_ == 60;
  back_ = add(make<ImageView>(gold ? "zwgjd_lcon_jinbabm.png" : "zwgjd_lcon_hongbabm.png"));
  front_ = add(make<ImageView>(gold            ? "zwgjd_lcon_jinba.png"
                               : points_ == 50 ? "zwgjd_lcon_hongba2.png"
                                               : "zwgjd_lcon_hongba.png"));
  reset();
  return true;
}

void NationalCountryScoreItem::reset() {
  for (ImageView* side : {back_, front_}) {
    // A turn that is still running would otherwise go on changing the sides after the reset.
    side->stopActions();
    side->setVisible(true);
    // A side is turned away by a horizontal scale of 0. The front starts at full width and the
    // back at none.
    side->setScale(side == front_ ? 1.0f : 0.0f, 1);
  }
  isFaceUp_ = true;
}

void NationalCountryScoreItem::turnToBack() {
  // Ignores a second call during a turn, so one hit leads to one onHit.
  if (!isFaceUp_) return;
  isFaceUp_ = false;
  front_->run(act::scaleTo(0.1f, 0, 1));
  // The back waits for 0.1 seconds while the front narrows to nothing, then widens in its place.
  // This looks like a card being turned.
  back_->run(act::sequence(
      {act::delay(0.1f), act::scaleTo(0.1f, 1, 1), act::call(this, &NationalCountryScoreItem::toBackCb)}));
}

void NationalCountryScoreItem::toBackCb() {
  back_->setVisible(false);
  // The front has no width by now and serves just to run the pause before onHit.
  front_->run(act::sequence({act::delay(0.1f), act::hide(), act::call(this, &NationalCountryScoreItem::toHitCb)}));
}

void NationalCountryScoreItem::toHitCb() { onHit(); }

bool NationalCountryGameLayer::init() {
  taps::allowDoubleTapsBelow(*this);  // the aim and the power need quick taps
  setUp("", "zwtz", {.z = 2});
  layout_ = addLayout("NationalCountryGameLayer.json", {}, {});
  layout_->get("btn_shoot")->onTap(this, &NationalCountryGameLayer::enterAngleState);
  layout_->get("btn_angle")->onTap(this, &NationalCountryGameLayer::enterPowerState);
  layout_->get("btn_power")->onTap(this, &NationalCountryGameLayer::showShootAnimation);
  addTargets();
  enterStartState();
  return true;
}

void NationalCountryGameLayer::onEnter() {
  SubLayer::onEnter();
  // onEnter can run more than once, so the count is requested only if the server's day differs
  // from that of the last response.
  if (day_ != serverDay())
    model_.ask(this, &NationalCountryGameLayer::takeCount, &NationalCountryModel::info, activityId_);
}

void NationalCountryGameLayer::takeCount(NationalCountryModel& model) {
  day_ = serverDay();
  // Takes over just the count of shots, and leaves the rest of the shared data as it is.
  info_->userInfo.setFreeCount(model.respVo->userInfo.getFreeCount());
  if (layout_->get("node_count")->isVisible()) enterStartState();  // otherwise this follows after the shot
}

// The rows are lower in a short window, so that the title does not cover the uppermost one.
Vec NationalCountryGameLayer::targetPlace(size_t index) const {
  constexpr float kLowest = 610, kStep = 120, kTargetTop = 58;
  // In a window with top() = 800 the lowest row is at 800 - 58 - 240 = 502 instead of 610. From
  // 908 upwards the usual 610 is used.
  const float lowest = std::min(kLowest, top() - kTargetTop - kStep * (kRows - 1));
  return {static_cast<float>(index % kColumns) * 140 + 110, static_cast<float>(index / kColumns) * kStep + lowest};
}

void NationalCountryGameLayer::addTargets() {
  for (int i = 0; i < kColumns; ++i)
    for (const int points : {40, 50, 60}) {
      // The number of targets so far is the index of the next free place, so the target must be
      // added to targets_ after this.
      auto* target = layout_->add(make<NationalCountryScoreItem>(points), targetPlace(targets_.size()), -1);
      target->onHit = {this, &NationalCountryGameLayer::onShootAnimationFinished};
      targets_.push_back(target);
    }
}

void NationalCountryGameLayer::leftItemCb(Object* sender) {
  // The layer can't be left this way while the ball flies, since the points are handed to
  // ShotReport only at the end of the flight.
  if (!isFlying_) SubLayer::leftItemCb(sender);
}

// Shows the named button and makes the other two invisible and dead. A name that fits none of them
// hides all three.
void NationalCountryGameLayer::showAction(const char* button) {
  for (const char* name : {"btn_shoot", "btn_angle", "btn_power"}) {
    auto* one = layout_->get(name);
    one->setVisible(std::string_view(name) == button);
    one->setTouchable(one->isVisible());
  }
}

void NationalCountryGameLayer::enterStartState() {
  // getFreeCount holds the shots already used: with a maximum of 5 and a count of 2, the label
  // shows "3/5".
  const int most = info_->awardInfo.getMaxFreeCount(), left = most - info_->userInfo.getFreeCount();
  target_ = nullptr;
  isFlying_ = false;
  for (NationalCountryScoreItem* target : targets_) target->reset();
  layout_->get<TextView>("txt_count")->setText(formatted("%d/%d", left, most));
  for (const char* shown : {"img_player", "node_count"}) layout_->get(shown)->setVisible(true);
  for (const char* hidden : {"img_angle", "img_power", "node_angle", "node_power"})
    layout_->get(hidden)->setVisible(false);
  showAction(left < 1 ? "" : "btn_shoot");
  layout_->get("img_shoot")->setVisible(left < 1);
  auto* ball = layout_->get("img_ball");
  // A flight leaves the ball hidden at its target, so its action, visibility and place are all set
  // back.
  ball->stopActions();
  ball->setVisible(true);
  ball->setPosition(kBallPlace);
}

void NationalCountryGameLayer::enterAngleState() {
  Util::arraySort(targets_, [](const auto*, const auto*) { return randomNumber(10000) % 101 <= 49; });
  // A target's index in targets_ is also its place in the grid. Each one moves to the place of its
  // new index, so that showShootAnimation finds the target that the player sees there.
  for (size_t i = 0; i < targets_.size(); ++i) targets_[i]->run(act::moveTo(0.2f, targetPlace(i)));
  for (const char* hidden : {"img_player", "node_count"}) layout_->get(hidden)->setVisible(false);
  for (const char* shown : {"img_angle", "node_angle"}) layout_->get(shown)->setVisible(true);
  showAction("btn_angle");
  schedule(&NationalCountryGameLayer::swing, 0.2f);
}

void NationalCountryGameLayer::swing() {
  // After the last column the arrow jumps back to the first. column_ isn't reset between shots, so
  // the next swing goes on from there.
  column_ = (column_ + 1) % kColumns;
  auto* arrow = layout_->get("img_angle");
  arrow->setPosition(kAims[column_].place);
  arrow->setRotation(kAims[column_].angle);
}

void NationalCountryGameLayer::enterPowerState() {
  // Fixes the aim: column_ keeps the value at which the arrow was stopped.
  unschedule(&NationalCountryGameLayer::swing);
  auto* marker = layout_->get("img_power");
  marker->setVisible(true);
  marker->setPosition(68, kNoPower);
  layout_->get("node_angle")->setVisible(false);
  layout_->get("node_power")->setVisible(true);
  showAction("btn_power");
  power_ = kNoPower;
  schedule(&NationalCountryGameLayer::movePower);
}

void NationalCountryGameLayer::movePower(float seconds) {
  // The marker climbs 200 points in a second, whatever the frame rate. It needs 1.5 seconds from
  // 200 to 500 and then starts again from the bottom.
  power_ += seconds * 200;
  if (power_ > kMostPower) power_ = kNoPower;
  layout_->get("img_power")->setY(power_);
}

// Power below 300 reaches row 0, from 300 row 1, and from 400 row 2. The very top counts as row 0
// again: 350 gives 1, 450 gives 2 and 500 gives 0.
int NationalCountryGameLayer::rowOf(float power) {
  if (power < 300 || power >= kMostPower) return 0;
  return power < 400 ? 1 : 2;
}

void NationalCountryGameLayer::showShootAnimation() {
  // Stopped first, so that power_ no longer changes when the row is worked out.
  unschedule(&NationalCountryGameLayer::movePower);
  showAction("");
  // Column 2 with power 450 gives 2 + 2 * 4 = 10, the third target in the uppermost row.
  target_ = targets_[static_cast<size_t>(column_ + rowOf(power_) * kColumns)];
  isFlying_ = true;
  // The ball starts after 0.2 seconds and flies for 0.2 more. Its arrival starts the target's
  // turn, and the end of that turn leads to onShootAnimationFinished.
  layout_->get("img_ball")
      ->run(act::sequence({act::delay(0.2f), act::call(this, &NationalCountryGameLayer::strike),
                           act::moveTo(0.2f, target_->position()),
                           act::call(target_, &NationalCountryScoreItem::turnToBack), act::hide()}));
}

void NationalCountryGameLayer::strike() {
  for (const char* hidden : {"img_power", "node_power", "img_angle"}) layout_->get(hidden)->setVisible(false);
}

void NationalCountryGameLayer::onShootAnimationFinished() {
  // From here on the player may leave, because the report no longer depends on the layer.
  isFlying_ = false;
  // While the points of an earlier shot are being sent, this shot doesn't count, and the player can repeat it.
  if (!single<ShotReport>()->send(info_, activityId_, target_->points(), {this, &NationalCountryGameLayer::onScoreCb}))
    enterStartState();
}

// Reached through end in ShotReport, whatever became of the report, so the layer never stays
// without a button after a shot that was sent and settled.
void NationalCountryGameLayer::onScoreCb() { enterStartState(); }
