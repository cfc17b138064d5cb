#pragma once
#include "Model/Equipment/Package/PropertyModel.h"
#include "Model/Grounds/Honour/HonourModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/ExpCards.h"
#include "Scenes/Common/Pops/ScreenPop.h"

class BadgeHonourItem;
class NewPrivilegeLabel;
class RingBar;

// The manager's sheet: the team, what it owns and has collected, when stamina and energy are full again, and the VIP
// level.
class PlayerInfoPop : public ScreenPop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  // The team's stamina or energy. The shown amount grows while the sheet is open.
  struct Supply {
    TextView *amount = nullptr, *next = nullptr, *full = nullptr;
    RingBar* ring = nullptr;
    int now = 0, usual = 0, most = 0, secondsAPoint = 0;
  };

  // ---- the panels, from top to bottom
  Ref<Widget> teamPanel();
  Ref<Widget> wealthPanel();
  Ref<Widget> supplyPanel();
  Ref<Widget> vipPanel() const;
  void addName(Widget& panel);
  void addCards(Widget& panel);
  void addSupply(Widget& panel, Supply& supply, const char* track, float ring, float next, float full);

  void updateTeam();
  void placeNameButtons();
  void updateExperience(Widget& panel) const;
  void updateExpCardView();
  static void show(Supply& supply);
  static void tick(Supply& supply, int seconds);
  void updateTiliTimer(int seconds) { tick(tili_, seconds); }
  void updateJingliTimer(int seconds) { tick(jingli_, seconds); }

  void requestHonorInfo();
  void onProCb(PropertyModel& model);
  void honorInfoCb(HonourModel& model);

  void copyCallback();
  void modifyNameCallback();
  void rongyuBtnCallback();
  void addExpCardCallback() { cards_.add(); }
  void showCallback();

  Widget *sheet_ = nullptr, *wealth_ = nullptr;
  NewPrivilegeLabel* name_ = nullptr;
  Supply tili_{.usual = 120, .most = 999, .secondsAPoint = 360},
      jingli_{.usual = 10, .most = 99, .secondsAPoint = 3600};
  BadgeHonourItem* badges_[4] = {};
  bool hasItems_ = false, hasHonours_ = false;
  ExpCards cards_;
  Pending<PropertyModel> items_;
  Pending<HonourModel> honours_;
};
