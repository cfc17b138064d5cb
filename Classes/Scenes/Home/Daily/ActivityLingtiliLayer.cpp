// Free stamina, three times a day. If the player has missed a time, he can still get the stamina for diamonds.
#include <algorithm>
#include <array>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Home/Daily/ActivityLingTiliModel.h"
#include "Model/Readers/Balances.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/GainFailure.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Three buttons stand for the portions of the day, one for each entry of the page that the model
// brings. The page's reply ties the entries to the buttons and draws their status. A tap fills
// chosen_, which goes out at once for a free portion and only after a confirmation for a missed
// one. When the request has gone out, the choice moves to sent_, so that the reply knows which
// button, price and lateness it belongs to.
class ActivityLingtiliLayer : public ActivityPanel {
 public:
  bool init() override {
    addStandingGround("tilibkg.jpg");
    auto* board = add(make<ImageView>("tili_bg.png"), 320, top() - areaHeight() / 2);
    for (int place = 1; Button * &button : buttons_) {
      // place runs from 1 to 3, so the x offsets are -140, 0 and 140. It is raised in the name
      // below and so has to be read here first.
      button = board->add(make<Button>("lingqu_1t.png", "lingqu_2t.png", "lingqu_3t.png"),
                          140 * static_cast<float>(place - 2), -186);
      button->setName(formatted("stamina %d", place++));
      button->setScale(0.7f);
      button->onTap(this, &ActivityLingtiliLayer::touchEvent);
      // A tap reads the entry in the button's user object, which is not there until
      // onLingtiliPageCb() has run.
      button->setEnabled(false);
    }
    add(make<NewsClock>(Call<>(this, &ActivityLingtiliLayer::requestInfo)));
    return true;
  }

 private:
  struct Choice {
    Button* button = nullptr;
    int id = 0;
    bool late = false;
    int price = 0;  // diamonds
  };

  void requestInfo() override {
    page_.ask(this, &ActivityLingtiliLayer::onLingtiliPageCb, &ActivityLingTiliModel::getTiliPage);
  }

  void onLingtiliPageCb(ActivityLingTiliModel& model) {
    // The smaller size is the limit: with two entries the third button stays as it is, and a
    // fourth entry would be ignored.
    for (size_t i = 0; i < std::min(buttons_.size(), model.entries.size()); ++i) {
      buttons_[i]->setUserObject(model.entries[i]);
      showEntry(*buttons_[i], model.entries[i]->getStatus(), model.entries[i]->getTili());
    }
  }

  static void showEntry(Button& button, int status, int amount = 0) {
    button.removeAll();
    if (status < LingTiliVo::Closed || status > LingTiliVo::Missed) return;
    // This comes before the return for a taken portion, so that its button is switched off too.
    button.setEnabled(status == LingTiliVo::Free || status == LingTiliVo::Missed);
    if (status == LingTiliVo::Taken) return button.load("lingqu_4t.png", "lingqu_4t.png", "lingqu_4t.png");
    const std::string stem = status == LingTiliVo::Missed ? "buling" : "lingqu";
    button.load(stem + "_1t.png", stem + "_2t.png", stem + "_3t.png");
    auto* label = button.add(make<TextView>(formatted("+%d", amount), 20.0f, Color{65, 255, 65}), 0, -20);
    if (status == LingTiliVo::Closed) label->setOpacity(100);
  }

  void touchEvent(Widget* button) {
    const LingTiliVo& entry = *as<LingTiliVo>(button->userObject());
    const bool late = entry.getStatus() == LingTiliVo::Missed;
    if (!late && entry.getStatus() != LingTiliVo::Free) return;
    // A free portion gets the price 0, so that onLingtiliCb() can spend sent_.price in both cases.
    chosen_ = {as<Button>(button), entry.getId(), late, late ? std::max(entry.getDiamond(), 0) : 0};
    if (late)
      CsCommonPop::show("", texts::activity("tili_tip", entry.getDiamond()),
                        {this, &ActivityLingtiliLayer::requestLingtili});
    else
      requestLingtili();
  }

  void requestLingtili() {
    // An empty choice has the id 0 and is not sent. The choice is cleared only if send() succeeds,
    // so a second confirmation of the same choice finds nothing to send.
    if (chosen_.id >= 1 && model_.send(this, &ActivityLingtiliLayer::onLingtiliCb, &ActivityLingTiliModel::getLingTili,
                                       chosen_.id, chosen_.late))
      sent_ = std::exchange(chosen_, {});
  }

  void onLingtiliCb(ActivityLingTiliModel& model) {
    constexpr int kMostStamina = 999;
    // After a failure neither the goods, the diamonds nor the button change.
    if (showGainFailure(model)) return;
    gainGoods(model.claimAwardDic);
    PropertyPop::show(model.claimAwardDic);
    // The stamina is set to the total from the reply, not added to; 1020 would become 999. Without
    // a total in the reply the old value stays.
    if (model.tili) user().teamInfo.setTili(std::min(*model.tili, kMostStamina));
    spendDiamonds(sent_.price);
    showEntry(*sent_.button, LingTiliVo::Taken);
    // The tip counts the free portions, so a missed one does not lower it.
    if (!sent_.late) updateTip();
  }

  static void updateTip() {
    TipUtil& tips = *TipUtil::getInstance();
    if (tips.getLingTiliCount() <= 0) return;
    tips.setLingTiliCount(tips.getLingTiliCount() - 1);
  }

  std::array<Button*, 3> buttons_{};
  Choice chosen_, sent_;
  Pending<ActivityLingTiliModel> page_, model_;
};

const Door freeStaminaDoor{"ActivityLingtiliLayer", [](int) { return make<ActivityLingtiliLayer>(); }};

}  // namespace
