/*
 * Builds the training page from a single table that gives each button its screen, its opening
 * level and its red dot. init creates the buttons' state and dots, onEnter reads the dots anew,
 * and a tap finds its row again through the button's tag. On entry the page also asks the server
 * to update the team's power if a bonus has been raised since the last successful request.
 */
#include "Scenes/Grounds/TrainHub/TrainMainLayer.h"

#include "Control/Doors.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

struct TrainingWay {
  const char* door;
  bool (*hasDot)(const TipUtil&);
  OpeningLevel level = 0;  // team level, or the feature whose opening level is shown on the locked button
  // Clears the red dot on a visit; only for features that change the team's power.
  void (TipUtil::*setDot)(int) = nullptr;
};

constexpr int kFirstWayTag = 2;
// The order is binding: row i belongs to the button with tag i + 2 and to tips_[i].
// FootballClassLayer, row 1, is therefore the button with tag 3.
constexpr TrainingWay kWays[] = {
    {"StadiumClubSkillLayer", [](const TipUtil&) { return false; }},
    {"FootballClassLayer", [](const TipUtil& tips) { return tips.getFootBallClassAward() > 0; }, 45},
    {"PlayerAppoint", [](const TipUtil& tips) { return tips.getPlayerAppoint() > 0; }},
    {"TaFacilityLayer", [](const TipUtil& tips) { return tips.getTaNewCardTip() > 0 || tips.getTaCardStatus(); }, 72},
    {"FitnessCenterLayer", [](const TipUtil& tips) { return tips.getFitnessCenterTip() > 0; }, Feature::FitnessCenter,
     &TipUtil::setFitnessCenterTip},
    {"CulturalTourismLayer", [](const TipUtil& tips) { return tips.getCulturalTourismTip() > 0; },
     Feature::CulturalTourism, &TipUtil::setCulturalTourismTip}};

const Door trainHubDoor{"TrainMainLayer", [](int) { return make<TrainMainLayer>(); }};

}  // namespace

bool TrainMainLayer::init() {
  add(make<Sprite>("so_bkg1.jpg"), size().middle(), -1);
  Widget* root = addLayout("trainPanel.json", size().middle() + Vec{0, 35});
  addBackBar(*this, 0);
  int tag = kFirstWayTag;
  for (const TrainingWay& way : kWays) {
    Widget* button = root->get(tag++);
    const bool open = user().teamInfo.getLevel() >= way.level;
    button->onTap(this, &TrainMainLayer::btnTouchCallback);
    button->setEnabled(open);
    // Only rows locked by a feature show their opening level; those with a plain number, such as
    // 45, are just disabled.
    if (way.level.feature != Feature::None && !open) button->add(make<CommonLevelImg>(way.level))->setName("opens at");
    tips_.push_back(button->addNode(make<TipItem>(), 127, 57));
  }
  return true;
}

void TrainMainLayer::onEnter() {
  SubLayer::onEnter();
  observe("EnterPreTrain", &TrainMainLayer::openPreTrain);
  for (size_t i = 0; i < tips_.size(); ++i) tips_[i]->setShown(kWays[i].hasDot(*TipUtil::getInstance()));
  const SilentRequests silent(true);  // the page does not need the response
  // The flag is cleared only if the request was sent. Otherwise it stays set and the next entry
  // tries again.
  if (user().getTrainingRaised() &&
      power_.send(this, &TrainMainLayer::onUpdateZhanliCb, &FitnessCenterModle::updateZhanli))
    user().setTrainingRaised(false);
}

void TrainMainLayer::btnTouchCallback(Widget* button) {
  const TrainingWay& way = kWays[button->tag() - kFirstWayTag];
  const auto setDot = way.setDot;
  // The dot goes out only if the screen has really opened, and only in rows that name a setter.
  if (openScreen(way.door) && setDot) (TipUtil::getInstance()->*setDot)(0);
}

void TrainMainLayer::openPreTrain() { openScreen("PreTrainLayer"); }

void TrainMainLayer::onUpdateZhanliCb(FitnessCenterModle& model) { CommonTip::showFailure(model); }
