// The recruitment tab.
#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Scenes/Common/CoinLabels.h"
#include "Scenes/Common/RulePops.h"
#include "Scenes/Home/BackfroundController.h"
#include "Scenes/Home/FeatureList.h"
#include "Util/LayoutHelp.h"
#include "Util/UserData.h"

namespace {

// Builds a list of three recruitment posters with the diamond balance and a recharge button below
// it. The posters come from a static table handed to addEntries, while the balance label is
// created empty and filled by showDiamonds.
class RecruitLayer : public FeatureList {
 public:
  bool init() override {
    const LayoutHelp& layout = *LayoutHelp::getInstance();
    const float top = layout.getMidLayoutTop(), low = layout.getOffsetBottom();
    const Ref<Sprite> title = GmControl::createTitle("qyzm");
    add(title, width() / 2, top - title->height() / 2);
    add(GmControl::createTextButton("torecharge", {this, &RecruitLayer::goCallback}), Vec{width() / 2, low + 32}, 1);
    add(GmControl::createImageButton("btn_text_glsm.png", {this, &RecruitLayer::ruleCallback}),
        Vec{width() - 80, low + 32}, 1);
    diamonds_ = add(make<LabelCoin>("", 20.0f, 1), Vec{10, low + 95}, 1);
    diamonds_->setColor(colors::yellow);
    add(BottomPanel::createWithType(this), Vec{width() / 2, low + 40}, -1);
    rows_ = add(make<ListView>(), 0, low + 115);
    // The list starts at low + 115 and takes 120 off the space between low and the title, which
    // leaves a gap of 5 under the title.
    rows_->setSize(width(), top - title->height() - low - 120);
    rows_->setMargin(6);
    rowLayout_ = "recruitPoster.json";
    static constexpr Entry entries[] = {{"recruit_poster1.png", "recruit1", "recruit1_desc", "StoreRecruitPanel", 1},
                                        {"recruit_poster2.png", "recruit2", "recruit2_desc", "StoreRecruitPanel", 2},
                                        {"recruit_poster3.png", "recruit3", "recruit3_desc", "StoreRecruitPanel", 3}};
    addEntries(entries);
    return true;
  }
  void onEnter() override {
    FeatureList::onEnter();
    BackfroundController::getInstance()->switchByTag(29);
    // The notice only reports later changes, so showDiamonds also runs once here. Without that
    // call the label would stay empty until the balance next changes.
    observe("diamandupdate", &RecruitLayer::showDiamonds);
    showDiamonds();
  }

 private:
  // Page 1 of that screen holds the diamond packages, so the player lands on them and not on the
  // VIP page.
  void goCallback() { openScreen("VipLayer", 1); }
  void ruleCallback() { CommonRulePop::show(50); }
  void showDiamonds() {
    diamonds_->setText(StringHelp::get("store.xml", "zuanshinum") +
                       std::to_string(UserData::getInstance()->teamInfo.getDiamond()));
  }
  LabelCoin* diamonds_ = nullptr;
};

const Door door{"RecruitLayer", [](int) { return Ref<Layer>(make<RecruitLayer>()); }};

}  // namespace
