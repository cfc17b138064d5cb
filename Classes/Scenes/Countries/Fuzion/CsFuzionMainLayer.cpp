/*
 * Shows the rooms of the fuzion, the waiting time and the ways into a match. A request on entering
 * and a poll every 20 seconds both end in take, which refreshes the stored state, the countdown
 * and the rooms. A sign-up runs from signUp through solveBaoming, which may first offer to end the
 * waiting time, to requestBaoming and baomingCb, which opens the room. chosen_ and
 * signsUpAfterwards_ carry the player's choice across the pops and responses in between.
 */
#include "Scenes/Countries/Fuzion/CsFuzionMainLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Countries/EuroCup/CsLadderCheckPop.h"
#include "Scenes/Countries/Fuzion/CsFuRankPop.h"
#include "Scenes/Countries/Fuzion/CsFuzionAwardLayer.h"
#include "Scenes/Countries/Fuzion/CsFuzionMatchLayer.h"
#include "Scenes/Countries/Fuzion/CsFuzionRoom.h"

namespace {

constexpr int kFuzionRules = 122;

const Door fuzionDoor{"CsFuzionMainLayer", [](int) { return make<CsFuzionMainLayer>(); }};

struct RoomPlace {
  const char* key;  // type and side of the room
  int kind;
  Vec place;  // relative to the middle of the window
};
// The keys are looked up in roomDic_, so they must match the model's. kind repeats the number
// before the dash.
constexpr RoomPlace kRooms[] = {{"1-0", 1, {-150, 244}},
                                {"1-1", 1, {150, 244}},
                                {"2-0", 2, {-150, 34}},
                                {"2-1", 2, {150, 34}},
                                {"4-0", 4, {0, -175}}};

const char* unitOf(int propId) {
  if (propId == item::kDiamond) return "fuzionRoomText4";
  return propId == FuzionRoomVo::kEuroCupScore ? "fuzionRoomText5" : "fuzionRoomText3";
}

}  // namespace

bool CsFuzionMainLayer::init() {
  const Vec middle = size().middle();
  // Hung from the top edge by its anchor, so a low window cuts off the lower part of the picture.
  add(make<Sprite>("cseu_bkg2.jpg"), Vec{middle.x, height()}, -2)->setAnchor(0.5f, 1);
  add(make<ImageView>("csfu_title1.png"), middle + Vec{0, 401});
  startTime_ = add(make<TextView>("", 20.0f, Color{255, 210, 0}), middle + Vec{0, 356});
  caption_ = add(make<TextView>(texts::cseurocup("fuzionMain1"), 20.0f), middle + Vec{0, -355});
  countdown_ = add(make<CommonTimer>(), middle + Vec{-75, -355});
  countdown_->setColor(colors::white);
  countdown_->setCustomFormat(texts::cseurocup("fuzionMain2"), CommonTimer::MinutesSeconds);
  // When the time is up, timerCb changes the display and requestInfo fetches the new state of the
  // rooms.
  countdown_->onRunOut({this, &CsFuzionMainLayer::timerCb});
  countdown_->thenAsk({this, &CsFuzionMainLayer::requestInfo});
  speed_ = addButton("csfu_speed_%dt.png", middle + Vec{195, -355}, "speed up", &CsFuzionMainLayer::speedBtnCallback);
  // Whether there is a waiting time is known with the first response, so the caption, the
  // countdown and the speed button start hidden.
  caption_->setVisible(false);
  showWaiting(false);
  createRoom();
  addButton("gz000_%dt.png", {middle.x + 259, height() - 79}, "rules", &CsFuzionMainLayer::guizeBtnCallback);
  addButton("csfu_rank_%dt.png", {middle.x - 259, height() - 79}, "ranks", &CsFuzionMainLayer::rankBtnCallback);
  award_ = add(GmControl::createImageUIButton("btn_text_jl.png"), 560, barButtonY());
  award_->setName("awards");
  award_->onTap(this, &CsFuzionMainLayer::awardBtnCallback);
  add(GmControl::createUIButton("zrgl"), 320, barButtonY())->onTap(this, &CsFuzionMainLayer::lineupBtnCallback);
  addBackBar(*this);
  return true;
}

Button* CsFuzionMainLayer::addButton(const char* pictures, Vec place, const char* name,
                                     void (CsFuzionMainLayer::*tapped)()) {
  // pictures is a pattern: "gz000_%dt.png" gives gz000_1t.png and gz000_2t.png for the two states.
  auto* button = add(make<Button>(formatted(pictures, 1), formatted(pictures, 2)), place);
  button->setName(name);
  button->onTap(this, tapped);
  return button;
}

void CsFuzionMainLayer::createRoom() {
  for (const RoomPlace& room : kRooms) {
    auto* widget = add(make<CsFuzionRoom>(room.kind), size().middle() + room.place);
    widget->setName(formatted("room %s", room.key));
    widget->onSignUp = {this, &CsFuzionMainLayer::signUp};
    widget->onEnterRoom = {this, &CsFuzionMainLayer::enterRoom};
    // The key stays with its widget, so that updateInfo can find the room's data for it.
    rooms_.emplace_back(room.key, widget);
  }
}

void CsFuzionMainLayer::onEnter() {
  SubLayer::onEnter();
  requestInfo();
}

void CsFuzionMainLayer::onExit() {
  // Ends the polling while the page is away. The request in onEnter starts it again through
  // infoCb.
  unschedule(&CsFuzionMainLayer::getPollingInfo);
  SubLayer::onExit();
}

// ---- the state of the rooms

void CsFuzionMainLayer::requestInfo() {
  request_.send(this, &CsFuzionMainLayer::infoCb, &CsFuzionModel::getFuzionInfo, true);
}

void CsFuzionMainLayer::infoCb(CsFuzionModel& model) {
  constexpr float kPollingTime = 20;
  take(model);
  // take has already shown the failure. A poll that was scheduled before keeps running.
  if (model.getCode() != code::kSuccess) return;
  polling_.drop();  // its response would be older than the data on the screen
  // Scheduled anew, so the next poll comes a full 20 seconds after this response.
  unschedule(&CsFuzionMainLayer::getPollingInfo);
  schedule(&CsFuzionMainLayer::getPollingInfo, kPollingTime);
}

void CsFuzionMainLayer::getPollingInfo() {
  polling_.send(this, &CsFuzionMainLayer::onPollingCb, &CsFuzionModel::getFuzionInfo, false);
}

void CsFuzionMainLayer::onPollingCb(CsFuzionModel& model) { take(model); }

void CsFuzionMainLayer::take(const CsFuzionModel& model) {
  constexpr int kHasAwards = 1;
  // After a failure the former data stay on the screen.
  if (!CommonTip::showFailure(model)) {
    vitality_ = model.getHuoli();
    status_ = model.getStatus();
    roomDic_ = model.roomDic;
    startTime_->setText(model.getStartTime());
    award_->setVisible(model.getAwardStatus() == kHasAwards);
    if (const bool waits = !isOver() && model.getRemainTime() > 0; waits)
      countdown_->setLeftTime(model.getRemainTime());
    else
      countdown_->reset();
    updateInfo(model.getRemainTime());
  }
  // Stands outside the branch, so it is asked after a failed response as well.
  check_.ask(this, &CsFuzionMainLayer::checkTiliCb, &CseuLadderModel::checkTili, false);
}

void CsFuzionMainLayer::updateInfo(int remaining) {
  caption_->setVisible(isOver());
  showWaiting(!isOver() && remaining > 0);
  // A room that is missing from the response keeps what it showed before.
  for (const auto& [key, widget] : rooms_)
    if (const FuzionRoomVo* room = roomDic_.at(key)) widget->updateInfo(*room, vitality_);
}

void CsFuzionMainLayer::showWaiting(bool waits) {
  countdown_->setVisible(waits);
  speed_->setVisible(waits);
}

void CsFuzionMainLayer::timerCb() {
  caption_->setVisible(isOver());
  showWaiting(false);
}

void CsFuzionMainLayer::guizeBtnCallback() { ActivityPop::show(kFuzionRules); }
void CsFuzionMainLayer::rankBtnCallback() { Pop::show<CsFuRankPop>(); }
void CsFuzionMainLayer::awardBtnCallback() { LayerController::getInstance()->pushSubLayer(make<CsFuzionAwardLayer>()); }
void CsFuzionMainLayer::lineupBtnCallback() { openScreen("CseuLineupLayer"); }

// ---- ending the waiting time for diamonds

CsFuzionMainLayer::SpeedUp CsFuzionMainLayer::speedUpFor(long long seconds) {
  constexpr int kBlock = 600, kMinutes = 10, kPrice = 8;
  // Rounds up to blocks of ten minutes, so a block that has begun costs its full price. 600
  // seconds are 1 block for 8 diamonds, and 601 are 2 blocks, 20 minutes for 16 diamonds.
  const int blocks = static_cast<int>((seconds + kBlock - 1) / kBlock);
  return {kMinutes * blocks, kPrice * blocks};
}

void CsFuzionMainLayer::speedBtnCallback() {
  // With no time left there is no price to agree to, so the request goes out without a question.
  if (countdown_->leftTime() > 0)
    askToSpeedUp({this, &CsFuzionMainLayer::requestSpeeded});
  else
    requestSpeeded();
}

void CsFuzionMainLayer::askToSpeedUp(const PopCallback& yes) {
  // The price follows the time left at the moment the question opens.
  const auto [minutes, diamonds] = speedUpFor(countdown_->leftTime());
  CsCommonPop::show({}, texts::cseurocup("fuzionTip2", minutes, diamonds), yes);
}

void CsFuzionMainLayer::speedAndBaomingNotifyCallback() {
  // Tells speededCb to go on with the sign-up; the speed button sends the same request without
  // this mark.
  signsUpAfterwards_ = true;
  requestSpeeded();
}

void CsFuzionMainLayer::speededCb(CsFuzionModel& model) {
  // Checked before the general failure, because a lack of diamonds has a pop of its own.
  if (model.getCode() == code::kNoDiamonds) return void(OutOfMoneyPop::show(model.getCode(), model.getMsg()));
  if (CommonTip::showFailure(model)) return;
  if (polling_.waiting()) {  // its response may still have the waiting time
    polling_.drop();
    getPollingInfo();
  }
  // Must come before solveBaoming, which would offer the speed-up again while the countdown has
  // time left.
  countdown_->reset();
  showWaiting(false);
  // The mark is cleared as it is read, so a later use of the speed button does not sign the player
  // up.
  if (std::exchange(signsUpAfterwards_, false)) solveBaoming();
}

// ---- signing up

void CsFuzionMainLayer::signUp(const FuzionRoomVo& room) {
  // Kept as a copy, since pops and responses lie between this tap and its use in solveBaoming and
  // baomingCb.
  chosen_ = room;
  if (playerStatus_ == CseuLadderModel::Tired)
    CsLadderCheckPop::show(texts::cseurocup("ladder21"), true, {this, &CsFuzionMainLayer::solveBaoming});
  else
    solveBaoming();
}

void CsFuzionMainLayer::solveBaoming() {
  constexpr int kNames = 4;
  if (chosen_.getHouseId() < 1) return;
  // The sign-up stops here while time is left. If the player agrees, speededCb resets the
  // countdown and calls this method again, and then it gets past this line.
  if (countdown_->leftTime() > 0) return askToSpeedUp({this, &CsFuzionMainLayer::speedAndBaomingNotifyCallback});
  const std::string price = std::to_string(chosen_.getPropNum()) + texts::cseurocup(unitOf(chosen_.getPropId()));
  const int type = chosen_.getType();
  // Types 1 to 4 have names: 4 gives fuzionRoomName4, while 5 leaves the name empty.
  const std::string name = type >= 1 && type <= kNames ? texts::cseurocup(formatted("fuzionRoomName%d", type)) : "";
  // The house id is bound to the callback now, so agreeing signs up for the room named in the
  // question.
  CsCommonPop::show({}, texts::cseurocup("fuzionTip3", vitality_, price, name),
                    {this, &CsFuzionMainLayer::requestBaoming, chosen_.getHouseId()});
}

void CsFuzionMainLayer::requestBaoming(int houseId) {
  request_.send(this, &CsFuzionMainLayer::baomingCb, &CsFuzionModel::fuzionBaoming, houseId);
}

void CsFuzionMainLayer::baomingCb(CsFuzionModel& model) {
  // A lack of stamina and a lack of money lead to different pops, so the stamina code is taken out
  // first.
  if (model.getCode() == code::kNoStamina) return void(OutOfResPop::show(model));
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Grounds)) return;
  // Takes the choice out of chosen_, so solveBaoming finds no room until the player picks one
  // again.
  const FuzionRoomVo room = std::exchange(chosen_, {});
  // The match layer needs both the id and the type. If one is missing, the rooms are loaded again
  // instead.
  if (room.getHouseId() > 0 && room.getType() > 0)
    enterRoom(room);
  else
    requestInfo();
}

void CsFuzionMainLayer::enterRoom(const FuzionRoomVo& room) {
  LayerController::getInstance()->pushSubLayer(make<CsFuzionMatchLayer>(room.getHouseId(), room.getType()));
}
