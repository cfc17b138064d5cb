/*
 * Names the sign-in popup and the daily pages as screens. The popup is built from its class, while
 * the pages are opened by door name through one helper.
 */
#include "Control/Doors.h"
#include "Scenes/Daily/SignInPop.h"
#include "sample/world/screen.h"

namespace {

Ref<SignInPop> signIn() { return make<SignInPop>(); }
// Pages that need no number pass 0 by default; the points page gives 5248 and the shop 25.
Ref<Layer> dailyPage(const char* door, int argument = 0) { return makeScreen(door, argument); }

const Screen screens[] = {
    {"sign in", &signIn},
    {"daily hub", +[] { return dailyPage("EveryDayLayer"); }},
    {"daily tasks", +[] { return dailyPage("DailyTaskLayer"); }},
    {"daily points", +[] { return dailyPage("ActivityActiveLayer", 5248); }},
    {"daily stamina", +[] { return dailyPage("ActivityLingtiliLayer"); }},
    {"daily sponsor", +[] { return dailyPage("ActivityZanzhushangLayer"); }},
    {"daily wechat", +[] { return dailyPage("ActivityWeiXinLayer"); }},
    {"daily shop", +[] { return dailyPage("ActiveStoreLayer", 25); }},
};

}  // namespace
