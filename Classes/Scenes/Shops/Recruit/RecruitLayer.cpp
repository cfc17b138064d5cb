// The recruitment tab, which contains the panel with the draws.
#include "Control/Doors.h"
#include "Scenes/Common/Pages/MainTab.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Shops/Recruit/StoreRecruitPanel.h"

namespace {

// Puts the bars, a button that leads to "VipLayer", a button for the rules and the diamonds around
// StoreRecruitPanel, which does the actual work.
class RecruitLayer : public MainTab {
 public:
  RecruitLayer() : MainTab(29) {}
  bool init() override {
    addBars("qyzm");
    add(GmControl::createTextButton("torecharge", {this, &RecruitLayer::goCallback}), Vec{width() / 2, bottom() - 48},
        1);
    add(GmControl::createImageButton("btn_text_glsm.png", {this, &RecruitLayer::ruleCallback}),
        Vec{width() - 80, bottom() - 48}, 1);
    addDiamonds();
    add(make<StoreRecruitPanel>());
    return true;
  }

 private:
  void goCallback() { openScreen("VipLayer", 1); }
  void ruleCallback() { CommonRulePop::show(50); }
};

// A global object, so it is constructed without a call from elsewhere. It ties the name to a
// function that makes the layer and ignores its argument.
const Door door{"RecruitLayer", [](int) { return Ref<Layer>(make<RecruitLayer>()); }};

}  // namespace
