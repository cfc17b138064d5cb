/*
 * Builds the screen that offers the two pools of honour players as tabs, and gives a Door the
 * function that creates it. The tabs and their pages are set up once in init(), and the rules
 * button below them opens a fixed rule text.
 */
#include "Scenes/Cards/HonourRecruit/HorPlayerRecruitLayer.h"

#include "Control/Doors.h"
#include "Scenes/Cards/HonourRecruit/HonourPoolPanel.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// The number that the door passes in is ignored, so the screen opens the same way for whatever
// value.
const Door honourDrawsDoor{"HorPlayerRecruitLayer", [](int) { return make<HorPlayerRecruitLayer>(); }};

}  // namespace

bool HorPlayerRecruitLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  add(make<Sprite>("title_bg_1.png"), Vec{320, layout.getMidLayoutTop() + 51}, -1);
  setTabs({{kOrdinary, "ryqyzm", pageOf<HonourPoolPanel>(&kOrdinaryPool)},
           {kLimited, "ryxdzm", pageOf<HonourPoolPanel>(&kLimitedPool)}},
          {.background = "hp_bg.jpg", .swipes = true, .dots = false});
  const auto rules = GmControl::createImageButton("hp_re_ruleBtn.png", {this, &HorPlayerRecruitLayer::ruleBtnCallback});
  add(rules, 560, layout.getOffsetBottom() + 32);
  return true;
}

void HorPlayerRecruitLayer::ruleBtnCallback() {
  constexpr int kRule = 136;
  CommonRulePop::show(kRule);
}
