/*
 * Shows VipLayer twice on the same background; only the extra argument 1 makes the second the
 * recharge tab.
 */
#include "sample/content/Common/Pieces/maintab.h"
#include "sample/world/screen.h"

namespace {

const Screen mainTabs[] = {{"vip tab", +[] { return mainTab("VipLayer", "bkg014.jpg"); }},
                           {"recharge tab", +[] { return mainTab("VipLayer", "bkg014.jpg", 1); }}};

}  // namespace
