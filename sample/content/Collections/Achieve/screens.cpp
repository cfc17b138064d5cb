/*
 * Names three achievement screens. The overview and the category, here 7, are laid over the home
 * ground, while the ranking pop is made on its own.
 */
#include "Scenes/Collections/Achieve/AchieveDetailsLayer.h"
#include "Scenes/Collections/Achieve/AchieveLayer.h"
#include "Scenes/Collections/Achieve/AchieveRankPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

const Screen achievementScreens[] = {
    {"achievements", +[] { return overHomeGround(make<AchieveLayer>()); }},
    {"achievements of a category", +[] { return overHomeGround(make<AchieveDetailsLayer>(7)); }},
    {"achievements ranking", +[] { return make<AchieveRankPop>(); }}};

}  // namespace
