/*
 * Checks whether the club's level opens the place behind a jump tag, and goes to that place.
 * placeOf() splits the tag into category and page, sourceAt() looks the pair up in kSources, and
 * jump() picks the way by category: a tab, a page of a hub, or a screen of its own. A place that
 * has no row in the table counts as open, and a hub can still be opened for it.
 */
#include "Scenes/Common/Goods/GoodsSources.h"

#include <algorithm>
#include <optional>

#include "Control/Hubs.h"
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

struct Source {
  Place place;
  const char* door;  // null: a page of the matches' hub
  OpeningLevel level = 0;
  int mode = 0;  // tag of that page
};
// A null door is allowed only in the Matches category, since the other ways that use a row read
// its door without a check.
constexpr Source kSources[] = {{{Store, 0}, "StoreGoodsPanel"},
                               {{Store, 1}, "StoreGoodsPanel"},
                               {{Store, 2}, "ActivityLotteryStoreLayer"},
                               {{Store, 3}, "WorldRankStore", Feature::WorldRank},
                               {{Store, 4}, "PeakStoreLayer", Feature::Peak},
                               {{Store, 5}, "NewMatchesHaomenStore", Feature::Haomen},
                               {{Store, 6}, "SocietyStoreLayer", Feature::Society},
                               {{Store, 7}, "RelationStoreLayer", Feature::Relation},
                               {{Matches, 1}, nullptr, Feature::WorldRank, 0},
                               {{Matches, 2}, nullptr, Feature::Haomen, 3},
                               {{Matches, 3}, nullptr, Feature::Business, 5},
                               {{Matches, 4}, nullptr, Feature::Legend, 2},
                               {{Matches, 5}, nullptr, Feature::Peak, 8},
                               {{Matches, 6}, nullptr, Feature::EuroCup, 6},
                               {{Matches, 7}, nullptr, Feature::GloryRoad, 9},
                               {{Matches, 12}, nullptr, 0, 22},
                               {{Training, 0}, "ReinforceLayer"},
                               {{Training, 1}, "DecomposeLayer"},
                               {{Daily, 0}, "DailyTaskLayer"},
                               {{Daily, 1}, "DailyTaskLayer"},
                               {{Daily, 2}, "ActivityLotteryLayer"},
                               {{Daily, 3}, "ActivityZanzhushangLayer"},
                               {{Daily, 6}, "ActivityLegendGameLayer"},
                               {{GreenShade, 0}, "GreenShadeLayer"},
                               {{GreenShade, 1}, "CsFuzionMainLayer", Feature::Fuzion},
                               {{LegendStory, 1}, "LegendStoryLayer", Feature::LegendStory}};

// "3-2" gives {3, 2}. "3" gives {3, 0}, the same as "3-0", so it finds the row of the first store
// page. "3-2-1" gives nothing.
std::optional<Place> placeOf(const std::string& jumpTag) {
  const std::vector<std::string> parts = Util::split(jumpTag, "-");
  if (parts.empty() || parts.size() > 2) return {};
  return Place{toInt(parts[0]), parts.size() == 2 ? toInt(parts[1]) : 0};
}

const Source* sourceAt(const std::optional<Place>& place) {
  // An empty place equals no row, so a malformed tag also ends in null.
  const Source* found = std::ranges::find(kSources, place, &Source::place);
  return found == std::end(kSources) ? nullptr : found;
}

void openMatches(const Source* source, bool areOpen) {
  if (!areOpen) goToTab(tab::kMatches);
  LayerController::getInstance()->countJump();
  LayerController::getInstance()->closePops();
  auto* hub = dynamic_cast<TabScreen*>(LayerController::getInstance()->getMainLayerByTag(tab::kMatches));
  // Looked up after goToTab(), so that a hub which that call has just brought up can be found.
  // Without a row, the hub is not told to turn to a page.
  if (hub && source) hub->jumpToTag(source->mode);
}

// If the hub is already open, only turns to the page.
void openHub(const char* hub, const Source* source, bool isOpen) {
  // A closed hub is entered by the door of the page itself; the hub's own name serves only tags
  // without a row. If the hub is open and there is no row, nothing happens.
  if (!isOpen)
    openScreen(source ? source->door : hub, 0, true);
  else if (source)
    turnToPage(source->door);
}

}  // namespace

bool isOpen(const std::string& jumpTag) {
  if (jumpTag.empty()) return false;
  const Source* source = sourceAt(placeOf(jumpTag));
  return !source || user().teamInfo.getLevel() >= source->level;
}

void jump(const std::string& jumpTag, const Place& from) {
  // Posted before the checks below, so also when the jump then leads nowhere.
  if (from == Place{Matches, 5}) notifications::post("HidePeakAwardPop");
  const std::optional<Place> to = placeOf(jumpTag);
  // A jump to the very place the player is at does nothing, except for Career, which goes to its
  // tab again.
  if (!to || (to == from && to->category != Career)) return;
  // Compares only the categories: from {3, 0}, the tag "3-4" turns the page in the open store
  // instead of opening another screen.
  const bool isHere = to->category == from.category;
  const Source* source = sourceAt(to);
  switch (to->category) {
    case Career:
      return goToTab(tab::kCareer);
    case Activity:
      if (!isHere) openScreen("ActivityDengluLayer", 0, true);
      return;
    case Store:
      return openHub("NewStoreLayer", source, isHere);
    case Matches:
      return openMatches(source, isHere);
    case Grounds:
      if (!isHere) openScreen("StadiumSceneModify", 0, true);
      return;
    case Daily:
      return openHub("EveryDayLayer", source, isHere);
    default:
      // These categories have no hub to fall back on, so a page without a row is ignored.
      if (source) openScreen(source->door, 0, true);
  }
}

}  // namespace goodsSources
