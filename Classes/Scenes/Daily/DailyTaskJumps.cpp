// Where a daily task is done.
#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Daily/DailyTaskLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"

namespace {

// The hub of daily activities, of which this page is the only one so far.
constexpr int kTasks = 1000;
// Tags 0 and 1000 both lead to the task page; another tag yields an empty Ref instead of a screen.
const Door hub{"EveryDayLayer",
               [](int tag) { return tag == 0 || tag == kTasks ? Ref<Layer>(make<DailyTaskLayer>()) : Ref<Layer>(); }};

enum Way { Tab, HubPanel, InPlace, Over };  // a main tab, a panel of the hub, a screen in place of this one or over it
// The way decides what the argument means: the value posted to the bottom menu, the value posted
// to the hub, or the argument of the named screen. Only InPlace and Over use the screen's name.
struct Place {
  int jump;
  Way way;
  int argument;
  const char* screen = "";
};
constexpr Place kPlaces[] = {{1, Tab, 2},
                             {2, Tab, 3},
                             {3, InPlace, 0, "NewReinforceLayer"},
                             {4, InPlace, 0, "EquipReinforceLayer"},
                             {5, InPlace, 100, "FriendLayer"},
                             {6, Tab, 29},
                             {7, HubPanel, 1007},
                             {8, Over, 1001, "NewStoreLayer"},
                             {9, HubPanel, 1008},
                             {10, InPlace, 1046, "ActivityLayer"},
                             {11, InPlace, 1, "NewReinforceLayer"},
                             {12, InPlace, 4, "NewReinforceLayer"},
                             {13, InPlace, 0, "StadiumSceneModify"},
                             {33, Over, 0, "CommonHonourLayer"}};
// These repeat jump numbers of the table and have to change together with it.
constexpr int kActivities = 10, kGrounds = 13, kHonours = 33;

// The new screen is made first, so this page is replaced only if there is one.
void replaceBy(const Place& place) {
  if (const Ref<Layer> screen = makeScreen(place.screen, place.argument))
    LayerController::getInstance()->replaceSubLayer(screen);
  else
    openScreen(place.screen, place.argument);  // says that it is not open yet
}

}  // namespace

// The button's tag is the jump number. Two jumps are checked before the table is searched.
void DailyTaskLayer::jumpToLayerById(Widget* button) {
  int jump = button->tag();
  if (jump == kActivities && !ActivityUtil::getInstance()->isOpen(1))
    return void(CommonTip::show(StringHelp::get("activity.xml", "notOpen")));
  // Without a stadium of level 1 or more, the honours jump 33 becomes 13 and leads to the stadium.
  if (jump == kHonours && UserData::getInstance()->teamInfo.getStadiumLevel() < 1) jump = kGrounds;
  for (const Place& place : kPlaces) {
    if (place.jump != jump) continue;
    switch (place.way) {
      case Tab:
        return notifications::post("bottommenu", place.argument);
      case HubPanel:
        return notifications::post("EveryDayLayer", place.argument);
      case InPlace:
        return replaceBy(place);
      case Over:
        return void(openScreen(place.screen, place.argument));
    }
  }
  // Reached only by a jump that is not in the table: the page just closes.
  LayerController::getInstance()->popSubLayer();
}

// kTasks is this page itself, so there is nothing to open for it.
void DailyTaskLayer::showPanel(int tag) {
  if (tag != kTasks) openScreen("EveryDayLayer", tag);
}
