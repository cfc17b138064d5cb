// Part of HomeLayer: starts the next lesson of the tutorial, and shows the notices after a login.
#include "Control/Doors.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Tutorial/HelpWish.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Common/Tutorial/NewbieHelperClick.h"
#include "Scenes/Home/HomeScreen/ControlHexagon.h"
#include "Scenes/Home/HomeScreen/HomeLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr float kRingRow = 116;  // distance from the ring's middle to its upper and lower buttons

}  // namespace

void HomeLayer::startLessons() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  // A lesson that was left before its end starts again, except the one on tactics, which leads through the home tab.
  if (!guide.checkCurHelper(lesson::kTactics)) guide.setSubHelpStep(0);
  const float menu = LayoutHelp::getInstance()->getOffsetBottom() + 50, ring = ringHeight();
  struct Lesson {
    int step;
    Vec point;
  };
  const Lesson first[] = {{lesson::kRecruit, {586, menu}}, {lesson::kSquadList, {480, menu}},
                          {lesson::kLineup, {480, menu}},  {lesson::kFirstMatch, {54, menu}},
                          {lesson::kLevelUp, {187, ring}}, {lesson::kThirdMatch, {54, menu}},
                          {lesson::kAnnouncement, {}}};
  for (const auto& [step, point] : first) guide.checkHelpStep(step, point);
  const Lesson tabs[] = {{lesson::kWorldRank, {160, menu}}, {lesson::kLegend, {160, menu}},
                         {lesson::kCup, {266, menu}},       {lesson::kBusiness, {160, menu}},
                         {lesson::kEuroCup, {160, menu}},   {lesson::kBench, {480, menu}}};
  for (const auto& [step, point] : tabs) guide.checkHelpStepWithLevel(step, point);
  // These lessons point at buttons of the ring, so it is turned back to its first position.
  const Lesson features[] = {{lesson::kGrounds, {387, ring - kRingRow}}, {lesson::kDevelop, {187, ring}},
                             {lesson::kEquipGrowth, {187, ring}},        {lesson::kRelation, {187, ring}},
                             {lesson::kSociety, {253, ring - kRingRow}}, {lesson::kPromotion, {187, ring}},
                             {lesson::kSublimation, {187, ring}}};
  for (const auto& [step, point] : features)
    if (guide.checkHelpStepWithLevel(step, point)) {
      hexagon_->setValue(0);
      if (hexagon_->getPage() == 1) hexagon_->runExpendAction();
      break;
    }
  if (guide.isDue(lesson::kLegendStory)) guide.checkHelpStep(lesson::kLegendStory, {253, ring - kRingRow});
  guide.checkHelpStepWithLevel(lesson::kClan, {372, menu});
  if (guide.checkCurHelper(lesson::kAssistant) && guide.isDue(lesson::kAssistant))
    NewbieHelperClick::show(NewbieHelperClick::kAssistant, {592, menu + 93}, true);
}

void HomeLayer::showNotices() {
  // A lesson takes all touches; the notices follow when the home tab is entered again.
  if (GuideOverlay::isShown()) return;
  const int level = user().teamInfo.getLevel(), step = user().getHelpStep();
  const HelpLevelOpenVo* opened = CommonOpenLevel::getInstance()->getAllLevelOpenDic().at(level);
  constexpr int kLastLesson = 50;
  // The notices wait as long as a lesson is due.
  const bool lesson =
      step != kLastLesson && (opened ? opened->getType() == step : level <= 2 || step <= lesson::kAnnouncement);
  if (!lesson) {
    if (step == kLastLesson) user().setHelpStep(kLastLesson + 1);
    if (!user().getAffiche()) openScreen("NewAffichePop");
    user().setAffiche(true);
  }
  if (!user().getHelpPop()) return;
  constexpr int kGetStronger = 5;
  openScreen("NewHelpPop", HelpWish{HelpWish::kGuide, kGetStronger});
  user().setHelpPop(false);
}

void HomeLayer::helperCallback(int lesson) {
  switch (lesson) {
    case 2400:
      return NewbieHelper::getInstance()->checkHelpStep(lesson::kSociety, 1, {253, ringHeight() - kRingRow});
    case 2402:
    case 2501:
      if (isOpen(Feature::Society)) openScreen("SocietyLayer");
      break;
    case 2900:
    case 2901:
      if (NewbieHelper::getInstance()->isDue(lesson::kClan)) notifications::post("BottomMenuStadiumBtn");
      break;
    default:
      break;
  }
}

void HomeLayer::notifyClanOpen() {
  if (NewbieHelper::getInstance()->isDue(lesson::kClan) && !TipUtil::getInstance()->getCorpsTwoOpen())
    NewbieHelperClick::show(2901, {372, LayoutHelp::getInstance()->getOffsetBottom() + 50}, true);
}
