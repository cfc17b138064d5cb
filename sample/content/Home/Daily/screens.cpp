/*
 * Shows the sign-in pop, the daily hub and its pages. Most pages are made by makeScreen from the
 * name of a door, so their headers are not needed here. Two games are opened from within the hub
 * itself.
 */
#include "Control/Doors.h"
#include "Scenes/Home/Daily/ActiveAwardPop.h"
#include "Scenes/Home/Daily/EveryDayLayer.h"
#include "Scenes/Home/Daily/SignInPop.h"
#include "sample/world/screen.h"

namespace {

// Used for both the points page and its chest, so that the two speak of the same activity.
constexpr int kWeekChests = 5248;

Ref<SignInPop> signIn() { return make<SignInPop>(); }
// The argument is 0 unless an entry gives one, as the points page and the shop do.
Ref<Layer> dailyPage(const char* door, int argument = 0) { return makeScreen(door, argument); }

Ref<Layer> weekChest() {
  ActiveAwardVo chest;
  chest.setId(482);
  chest.setSumMoney(200);
  chest.setAwardStatus(AwardPop::Ready);
  // The one reward is stored under key 0.
  chest.goods.set(0, make<GoodsExVo>(3, 714, 40));
  return make<ActiveAwardPop>(chest, kWeekChests);
}

// A game that has no icon in the hub.
template <int game>
struct DailyGame : EveryDayLayer {
  void onEnter() override {
    EveryDayLayer::onEnter();
    // The exchange returns the old value while it sets the new one. The first entry therefore sees
    // false and opens the game; a later one sees true and leaves the hub as it is.
    if (!std::exchange(opened_, true)) openPage(game);
  }
  bool opened_ = false;
};

const Screen screens[] = {
    {"sign in", &signIn},
    {"daily hub", +[] { return dailyPage("EveryDayLayer"); }},
    {"daily tasks", +[] { return dailyPage("DailyTaskLayer"); }},
    {"daily points", +[] { return dailyPage("ActivityActiveLayer", kWeekChests); }},
    {"daily points chest", &weekChest},
    {"daily stamina", +[] { return dailyPage("ActivityLingtiliLayer"); }},
    {"daily sponsor", +[] { return dailyPage("ActivityZanzhushangLayer"); }},
    {"daily wechat", +[] { return dailyPage("ActivityWeiXinLayer"); }},
    {"daily voles", +[] { return make<DailyGame<EveryDayLayer::kVoles>>(); }},
    {"daily tiles", +[] { return make<DailyGame<EveryDayLayer::kTiles>>(); }},
    {"daily shop", +[] { return dailyPage("ActiveStoreLayer", 25); }},
};

}  // namespace
