// Pages about the privileges of VIPs and nobles, with a button that leads to the recharge.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Util/Team/UserData.h"

namespace {

// A fixed picture with two buttons, one to the recharge and one to the VIP tab. It requests
// nothing and so needs no activity id.
class ActivityVipLayer : public ActivityPanel {
 public:
  bool init() override {
    add(make<Sprite>("vipinfo.png"), 320, top())->setAnchor(0.5f, 1);
    addRechargeButton();
    add(GmControl::createImageButton("btn_text_ckxq.png", {this, &ActivityVipLayer::vipInfoCallback}), inBar(560));
    return true;
  }

 private:
  void vipInfoCallback() { goToTab(tab::kVip); }
};

// Shows three offers and the days of privilege that are left. The pictures are built once in init,
// while the days are read again on each entry.
class ActivityGuizuLayer : public ActivityPanel {
 public:
  bool init() override {
    Sprite* ground = addGround("guizu000.jpg");
    const Size room = ground->size();
    ground->add(make<Sprite>("guizu001.png"), Vec{room.width - 15, room.height - 20}, 1)->setAnchor(1, 1);
    ground->add(make<Sprite>("guizu002.png"), room.width / 2, -50)->setAnchor(0.5f, 0);
    plate_ = ground->add(make<Sprite>("guizu003.png"), 10, room.height - 30);
    plate_->setAnchor(0, 0.5f);
    days_ = plate_->add(make<TextView>("", 24.0f, Color{255, 246, 0}), plate_->size().middle());
    // The offers stand 200 apart around the middle: offer 1 at -200, offer 2 at 0 and offer 3 at
    // +200. Each button leads to the same recharge; they differ in pictures and name.
    for (int offer = 1; offer <= 3; ++offer) {
      const auto button =
          GmControl::createButton(formatted("guizu00%d_1t.png", offer), formatted("guizu00%d_2t.png", offer),
                                  Tap{this, &ActivityGuizuLayer::goToRecharge});
      button->setName(formatted("buy %d", offer));
      ground->add(button, room.width / 2 + 200 * static_cast<float>(offer - 2), 34);
    }
    return true;
  }

  // Reading the days here and not in init lets a player who comes back after a purchase see the
  // new number.
  void onEnter() override {
    ActivityPanel::onEnter();
    const int days = user().teamInfo.getPrivilegeDay();
    // The text is a child of the plate, so with 0 days both disappear together.
    plate_->setVisible(days >= 1);
    days_->setText(texts::activity("tequan", days));
  }

 private:
  Sprite* plate_ = nullptr;
  TextView* days_ = nullptr;
};

// Both makers ignore the id, since neither page loads data of an activity.
const Door vipPageDoor{"ActivityVipLayer", [](int) { return make<ActivityVipLayer>(); }};
const Door noblePageDoor{"ActivityGuizuLayer", [](int) { return make<ActivityGuizuLayer>(); }};

}  // namespace
