/*
 * Takes the player from a numbered guide step or task to the screen, tab or message that belongs
 * to it. followFirst() searches the caller's rows and then the common table, leadsOn() tests a row
 * against the number and the player's progress, and follow() carries out the first row that fits.
 * The order of the rows therefore decides, and a fallback must stand after the row with the
 * stricter condition. hasLevelForTask() is a separate check against its own table, and the jumps
 * do not call it.
 */
#include "Control/Jumps.h"

#include "Base/Texts.h"
#include "Base/UiHooks.h"
#include "Control/Hubs.h"
#include "Control/LayerController.h"
#include "Data/Names/Features.h"
#include "Data/Names/Tabs.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"

namespace {

constexpr int kShootingActivity = 1, kGroundsTask = 13, kHonoursTask = 33;

// Ranges act as fallbacks for the rows above them. Number 7 opens the world ranking from level 10;
// at level 9 its row fails and the row for 6 to 9 leads to the matches tab. Number 8 lies in that
// range too, but its own row comes first and has no condition. In the same way, 24, 25 and 27 lead
// to the matches tab while the level is too low.
constexpr Jump kGuideJumps[] = {Jump::tab(1, tab::kCareer),
                                Jump::over(2, "MatchesLegendLayer").fromLevel(17),
                                Jump::tab(2, tab::kMatches),
                                Jump::over(3, "ActivityZanzhushangLayer"),
                                Jump::over(4, "CardLayer"),
                                Jump::tab(5, tab::kRecruit),
                                Jump::over(7, "MatchesWorldRankLayer").fromLevel(10),
                                Jump::over(8, "CardLayer", 2),
                                Jump::tab(6, tab::kMatches).upTo(9),
                                Jump::over(10, "StoreGoodsPanel"),
                                Jump::over(11, "NewReinforceLayer"),
                                Jump::over(12, "NewReinforceLayer", 1),
                                Jump::over(13, "EquipReinforceLayer"),
                                Jump::tab(14, tab::kLineup),
                                Jump::over(15, "ActivityLayer"),
                                Jump::over(16, "SettingPop", 1003),
                                Jump::over(17, "SettingPop", 1002),
                                Jump::tab(18, tab::kRecharge),
                                Jump::over(19, "MatchCupLayer").upTo(20),
                                Jump::over(21, "StadiumSceneModify").upTo(22),
                                Jump::over(23, "ActivityShootingGameTwo"),
                                Jump::over(24, "BusinessLayer").fromLevel(25),
                                Jump::over(25, "EuroCupLayer").fromLevel(30),
                                Jump::over(26, "RelationLayer"),
                                Jump::over(27, "PeakLayer").fromLevel(25),
                                Jump::tab(24, tab::kMatches).upTo(27),
                                Jump::over(28, "ActivityLevelLayer"),
                                Jump::over(29, "NewReinforceLayer", 4),
                                Jump::over(30, "NewDevelopLayer"),
                                Jump::over(31, "EquipNewRemouldLayer")};

// Three numbers have two rows. Task 10 shows a message when its activity is closed, task 20 does
// so below stadium level 3, and task 33 leads to the stadium screen of task 13 while the stadium
// level is below 1.
constexpr Jump kTaskJumps[] = {Jump::tab(1, tab::kCareer),
                               Jump::tab(2, tab::kMatches),
                               Jump::inPlace(3, "NewReinforceLayer"),
                               Jump::inPlace(4, "EquipReinforceLayer"),
                               Jump::inPlace(5, "FriendLayer", 100),
                               Jump::tab(6, tab::kRecruit),
                               Jump::over(7, "ActivityZanzhushangLayer"),
                               Jump::over(8, "StoreGoodsPanel"),
                               Jump::over(9, "ActivityShootingGameTwo"),
                               Jump::turn(10, "ActivityBashenLayer1").during(kShootingActivity),
                               Jump::toast(10, texts::activity, "notOpen"),
                               Jump::inPlace(11, "NewReinforceLayer", 1),
                               Jump::inPlace(12, "NewReinforceLayer", 4),
                               Jump::inPlace(kGroundsTask, "StadiumSceneModify"),
                               Jump::over(14, "ActivityLingtiliLayer"),
                               Jump::turn(15, "OnTimeGatherLayer"),
                               Jump::turn(16, "ActivityFestivalLayer"),
                               Jump::inPlace(17, "NewDevelopLayer"),
                               Jump::inPlace(18, "EquipNewRemouldLayer"),
                               Jump::over(19, "ActivityNewFootballTrivia"),
                               Jump::over(20, "StadiumNewManagerOffice").fromStadium(3),
                               Jump::toast(20, texts::stadium, "moopen"),
                               Jump::over(kHonoursTask, "CommonHonourLayer").fromStadium(1),
                               Jump::inPlace(kHonoursTask, "StadiumSceneModify")};

// A task without a row here has no level limit. A level is given as a number or as the feature
// whose opening level counts.
constexpr struct {
  int task;
  OpeningLevel level;
} kTaskLevels[] = {{4, Feature::EquipGrowth},
                   {5, 10},
                   {11, 10},
                   {12, Feature::Promotion},
                   {kGroundsTask, Feature::Grounds},
                   {17, Feature::Develop},
                   {18, Feature::EquipRemould}};

// Both ends of the number range are included. An activity of 0 means no condition, and
// ActivityUtil is then not asked.
bool leadsOn(const Jump& jump, int number) {
  const TeamInfoVo& team = user().teamInfo;
  return number >= jump.first && number <= jump.last && team.getLevel() >= jump.level &&
         team.getStadiumLevel() >= jump.stadium &&
         (!jump.activity || ActivityUtil::getInstance()->isOpen(jump.activity));
}

void follow(const Jump& jump) {
  switch (jump.way) {
    case Jump::Nothing:
      return;
    case Jump::Tab:
      return goToTab(jump.argument);
    case Jump::Turn:
      return turnToPage(jump.name);
    case Jump::InPlace:
      // Goes through makeInHub(), so a page that belongs to a hub appears inside it, and the row's
      // argument is then ignored. If no screen results, the present one stays.
      if (const auto screen = makeInHub(jump.name, jump.argument))
        LayerController::getInstance()->replaceSubLayer(screen);
      return;
    case Jump::Over:
      return void(openScreen(jump.name, jump.argument));
    case Jump::Toast:
      return ask(uiHooks.tip, jump.table(jump.name));
    case Jump::Back:
      return LayerController::getInstance()->popSubLayer();
  }
}

// The caller's rows come first and can thus override a common row. A row of the kind Nothing also
// counts as found: it ends the search and returns true, which lets a caller switch off a common
// jump.
bool followFirst(int number, std::span<const Jump> own, std::span<const Jump> common) {
  for (const std::span<const Jump> rows : {own, common})
    for (const Jump& jump : rows)
      if (leadsOn(jump, number)) return follow(jump), true;
  return false;
}

}  // namespace

// A number that fits no row is ignored here, while jumpByTask() closes the present sub-layer in
// that case.
void jumpByGuide(int number, std::span<const Jump> own) { followFirst(number, own, kGuideJumps); }

void jumpByTask(int number, std::span<const Jump> own) {
  if (!followFirst(number, own, kTaskJumps)) follow(Jump::back(number));
}

// Shows a tip when it returns false, so the caller need not explain the refusal.
bool hasLevelForTask(int number) {
  const TeamInfoVo& team = user().teamInfo;
  // Without a stadium, kTaskJumps sends this task to the stadium screen, so the level of the
  // grounds task applies. With a stadium level of 1 or more, the task finds no row below and
  // passes.
  if (number == kHonoursTask && team.getStadiumLevel() < 1) number = kGroundsTask;
  for (const auto& [task, level] : kTaskLevels) {
    if (task != number) continue;
    if (team.getLevel() >= level) break;
    ask(uiHooks.tip, texts::activity("jump_not_reach_level"));
    return false;
  }
  return true;
}
