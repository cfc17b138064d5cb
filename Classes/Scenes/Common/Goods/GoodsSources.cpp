#include "Scenes/Common/Goods/GoodsSources.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Control/TabScreen.h"
#include "Data/Names/Features.h"
#include "Data/Names/Tabs.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "engine/base/notifications.h"
#include "engine/base/text.h"

namespace goodsSources {
namespace {

enum Category { Career = 1, Activity, Store, Matches, Training, Grounds, Daily, GreenShade, LegendStory };

struct Lock {
  const char* tag;
  OpeningLevel level;
};
constexpr Lock kLocks[] = {{"3-3", Feature::WorldRank},
                           {"3-4", Feature::Peak},
                           {"3-5", Feature::Haomen},
                           {"3-6", Feature::Society},
                           {"3-7", Feature::Relation},
                           {"4-1", Feature::WorldRank},
                           {"4-2", Feature::Haomen},
                           {"4-3", Feature::Business},
                           {"4-4", Feature::Legend},
                           {"4-5", Feature::Peak},
                           {"4-6", Feature::EuroCup},
                           {"4-7", 70},
                           {"8-1", 40},
                           {"9-1", Feature::LegendStory}};

// The tab that a page number stands for; -1: none.
struct Page {
  int page, tab;
};
constexpr Page kStoreTabs[] = {{0, 1001}, {1, 1001}, {2, 1024}, {3, 1017}, {4, 1020}, {5, 1019}, {6, 1021}, {7, 1022}};
constexpr Page kMatchPages[] = {{1, 0}, {2, 3}, {3, 5}, {4, 2}, {5, 8}, {6, 6}, {7, 9}, {12, 22}};
constexpr Page kDailyTabs[] = {{0, 1000}, {1, 1000}, {2, 1003}, {3, 1007}, {6, 1009}};

template <size_t N>
int tabOf(const Page (&pages)[N], int page) {
  for (const Page& one : pages)
    if (one.page == page) return one.tab;
  return -1;
}

void turn(Layer* screen, int tab) {
  LayerController::getInstance()->closePops();
  if (auto* tabs = dynamic_cast<TabScreen*>(screen); tabs && tab >= 0) tabs->jumpToTag(tab);
}

// A hub that is open already only turns its page.
void openHub(const char* name, int tab, bool isOpen) {
  if (isOpen)
    turn(LayerController::getInstance()->getCurSubLayer(), tab);
  else
    openScreen(name, std::max(tab, 0), true);
}

void openMatches(int page, bool areOpen) {
  if (!areOpen) goToTab(tab::kMatches);
  LayerController::getInstance()->countJump();
  turn(LayerController::getInstance()->getMainLayerByTag(tab::kMatches), tabOf(kMatchPages, page));
}

}  // namespace

bool isOpen(const std::string& jumpTag) {
  if (jumpTag.empty()) return false;
  for (const Lock& lock : kLocks)
    if (jumpTag == lock.tag) return user().teamInfo.getLevel() >= lock.level;
  return true;
}

void jump(const std::string& jumpTag, const Place& from) {
  const std::vector<std::string> parts = Util::split(jumpTag, "-");
  if (from == Place{Matches, 5}) notifications::post("HidePeakAwardPop");
  if (parts.size() > 2) return;
  const Place to{toInt(parts[0]), parts.size() == 2 ? toInt(parts[1]) : 0};
  const bool isHere = to.category == from.category;
  if (to == from && to.category != Career) return;
  switch (to.category) {
    case Career:
      return goToTab(tab::kCareer);
    case Activity:
      if (!isHere) openScreen("ActivityLayer", 1000, true);
      return;
    case Store:
      return openHub("NewStoreLayer", tabOf(kStoreTabs, to.page), isHere);
    case Matches:
      return openMatches(to.page, isHere);
    case Training:
      if (to.page == 0) openScreen("ReinforceLayer", 0, true);
      if (to.page == 1) openScreen("DecomposeLayer", 0, true);
      return;
    case Grounds:
      if (!isHere) openScreen("StadiumSceneModify", 0, true);
      return;
    case Daily:
      return openHub("EveryDayLayer", tabOf(kDailyTabs, to.page), isHere);
    case GreenShade:
      if (to.page == 0) openScreen("GreenShadeLayer", 0, true);
      if (to.page == 1) openScreen("CsFuzionMainLayer", 0, true);
      return;
    case LegendStory:
      if (to.page == 1) openScreen("LegendStoryLayer", 0, true);
      return;
  }
}

}  // namespace goodsSources
