/*
 * Runs the academy's home page: four entries that float gently and open its parts. Each onEnter()
 * asks the server for the followed player and his state, and enterCb() stores the answer in the
 * members. The entries for training and targets pass through mayTrain(), the one for the squad
 * makes a weaker check, and the trial opens without any. Until the first answer the focus status
 * is kUnknown, which keeps the three checked entries shut.
 */
#include "Scenes/Staff/Teens/TeensLayer.h"

#include "Control/Doors.h"
#include "Model/Staff/Teens/TeensRules.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Staff/Teens/TeensPlayManagerLayer.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Scenes/Staff/Teens/TeensTrialSigningLayer.h"
#include "Scenes/Staff/TeensTraining/TeensDayTrainLayer.h"
#include "Scenes/Staff/TeensTraining/TeensInspectLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

const Door academyDoor{"TeensLayer", [](int) { return make<TeensLayer>(); }};

void floatAround(Node& thing, float y) {
  // The page starts this at every entry, so the old motion is stopped and the height set anew.
  // Otherwise motions would add up and the thing could drift. With y = 353 it moves between 343
  // and 358.
  thing.stopActions();
  thing.setY(y - 10);
  thing.run(act::forEver(act::sequence({act::moveBy(2, {0, 15}), act::moveBy(2, {0, -15})})));
}

}  // namespace

bool TeensLayer::init() {
  setUp("st_bg.jpg", "TeensLayer.json");
  swelling(root_->get("btn_1"))->onTap(this, &TeensLayer::openTrial);
  swelling(root_->get("btn_2"))->onTap(this, &TeensLayer::openSquad);
  swelling(root_->get("btn_3"))->onTap(this, &TeensLayer::openTraining);
  swelling(root_->get("btn_4"))->onTap(this, &TeensLayer::openTargets);
  tip_ = root_->get("btn_3")->addNode(make<TipItem>(3), 48, 50, 2);
  tip_->setName("training tip");
  return true;
}

void TeensLayer::onEnter() {
  TeensPage::onEnter();
  load();
  resetAni();
}

void TeensLayer::load() {
  // The flag goes out with the request and is cleared in enterCb(), so it stays set if no answer
  // comes.
  request_.ask(this, &TeensLayer::enterCb, &TeensModel::getHasSignLayer, user().getTeensPlayerZhanLiFlag());
}

void TeensLayer::resetAni() {
  constexpr float kEntryY[] = {353, 348, 138, 133}, kLightY[] = {296, 306, 197, 186};
  for (int i = 0; i < 4; ++i) {
    floatAround(*root_->get(formatted("btn_%d", i + 1)), kEntryY[i]);
    floatAround(*root_->get(formatted("light%d", i + 1)), kLightY[i]);
  }
}

void TeensLayer::enterCb(TeensModel& model) {
  // Without a followed player an empty record replaces the old one, so that no former player
  // lingers.
  followed_ = model.teensPlayerVo ? *model.teensPlayerVo : TeensPlayerVo{};
  focusStatus_ = model.getFocusStatus();
  assessmentId_ = model.getAssessmentId();
  talks_ = model.talkDic;
  teens::takeFollowed(followed_);
  user().setTeensPlayerZhanLiFlag(0);
  TipUtil::getInstance()->setTeensStatus(model.getTeensStatus());
  tip_->setShown(model.getTeensStatus() == 1);
}

bool TeensLayer::isDataLoaded() {
  // A tap before the data is there starts a new request. Unless the answer is there at once, this
  // tap has no other effect and the user has to tap again.
  if (focusStatus_ == kUnknown) load();
  return focusStatus_ != kUnknown;
}

bool TeensLayer::mayTrain() {
  if (!isDataLoaded()) return false;
  // The status is part of the text key, so 2 tells "sign_tip2". An unknown status was already
  // turned away above.
  if (focusStatus_ == kNobody || focusStatus_ == kBarred) teens::tell(formatted("sign_tip%d", focusStatus_));
  return focusStatus_ == kFollowed;
}

void TeensLayer::openTrial() { open(make<TeensTrialSigningLayer>()); }

void TeensLayer::openSquad() {
  if (!isDataLoaded()) return;
  // A barred player still counts as signed here, so the squad opens with status 2 although
  // training does not.
  if (focusStatus_ <= kNobody) return teens::tell("sign_tip0");
  open(make<TeensPlayManagerLayer>());
}

void TeensLayer::openTraining() {
  if (mayTrain()) open(make<TeensDayTrainLayer>());
}

void TeensLayer::openTargets() {
  if (mayTrain()) open(make<TeensInspectLayer>(followed_, assessmentId_, talks_));
}
