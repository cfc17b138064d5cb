#include "Scenes/Daily/DailyTaskLayer.h"
#include "Scenes/Daily/SignInPop.h"
#include "sample/world/screen.h"

namespace {

Ref<SignInPop> signIn() { return make<SignInPop>(); }
Ref<DailyTaskLayer> daily() { return make<DailyTaskLayer>(); }

const Screen screens[] = {{"sign in", &signIn}, {"daily tasks", &daily}};

}  // namespace
