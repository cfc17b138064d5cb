/*
 * Gives the activity screens their names and openers. Most go through one helper that turns an
 * activity's type into the number its door receives; the centre is opened by name alone, and the
 * week star inside a hub.
 */
#include "Control/Hubs.h"
#include "sample/world/screen.h"

namespace {

// Type 67 gives 5267; a page listed without a type gets plain 5200.
Ref<Layer> activityPage(const char* door, int type = 0) { return makeScreen(door, 5200 + type); }

// The unary plus turns each lambda into a plain function pointer.
const Screen activityScreens[] = {
    {"activity centre", +[] { return makeScreen("ActivityLayer"); }},
    {"activity seven days", +[] { return activityPage("ActivityDengluLayer"); }},
    {"activity vip", +[] { return activityPage("ActivityVipLayer"); }},
    {"activity festival", +[] { return activityPage("ActivityFestivalLayer", 67); }},
    {"activity month card", +[] { return activityPage("ActivityMonthCardDiscountLayer", 59); }},
    {"activity career", +[] { return activityPage("ActivityCareerLayer", 9); }},
    {"activity discount", +[] { return activityPage("ActivityDiscountLayer", 14); }},
    {"activity peak", +[] { return activityPage("ActivityPeakLayer", 64); }},
    {"activity world rank", +[] { return activityPage("ActivityWorldRankLayer", 15); }},
    {"activity week star", +[] { return makeInHub("ActivityWeekStarLayer"); }},
    {"activity noble", +[] { return activityPage("ActivityGuizuLayer"); }},
    {"activity limited recruit", +[] { return activityPage("ActivityRecruitLayer", 66); }},
    {"activity gift code", +[] { return activityPage("ActivityDuihuanLayer"); }}};

}  // namespace
