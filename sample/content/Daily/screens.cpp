#include "Control/Doors.h"
#include "Scenes/Daily/SignInPop.h"
#include "sample/content/Activity/overground.h"
#include "sample/world/screen.h"

namespace {

Ref<SignInPop> signIn() { return make<SignInPop>(); }
Ref<Layer> dailyHub() { return overHomeGround(makeScreen("EveryDayLayer")); }
Ref<Layer> daily() { return overHomeGround(makeScreen("DailyTaskLayer")); }

const Screen screens[] = {{"sign in", &signIn}, {"daily hub", &dailyHub}, {"daily tasks", &daily}};

}  // namespace
