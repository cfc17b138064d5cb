/*
 * Builds the tutorial's dialog, pointer and highlight, and the level-up view, each with fixed
 * arguments, and lists them by name. The factories read no shared data themselves and make a new
 * node on every call, so the screens can be opened in any order.
 */
#include "Scenes/Common/Tutorial/NewbieHelperOpen.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "sample/world/screen.h"

namespace {

Ref<NewbieHelperPop> guide() { return make<NewbieHelperPop>(3, 0, Vec{586, 50}); }
Ref<NewbieHelperClick> pointer() { return make<NewbieHelperClick>(1400, Vec{160, 300}, true); }
Ref<NewbieHelperClickPop> highlight() { return make<NewbieHelperClickPop>(6, 0, Vec{320, 110}); }
Ref<NewbieHelperLevel> levelUp() { return make<NewbieHelperLevel>(9, 10, true); }

const Screen screens[] = {{"tutorial dialog", &guide},
                          {"tutorial pointer", &pointer},
                          {"tutorial highlight", &highlight},
                          {"level up", &levelUp}};

}  // namespace
