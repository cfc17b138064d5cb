#pragma once
#include "Data/Coaches/CoachData.h"
#include "Data/Records/CoachInfoVo.h"
#include "engine/ui/controls.h"
#include "engine/ui/scroll.h"

class CommonTabItem;

// Shows the bonuses of the coaches under three tabs: attributes, tactics and formations. Has to be added to the board
// of the coach hall at (0, 0), where its parts have fixed positions.
class CoachGainsPanel : public Panel {
 public:
  bool init() override;
  void showAttributes(const CoachInfoVo& gains);
  void showLuaTactics(const CoachInfoVo& gains);
  void showFormations(const Dictionary<CoachInstanceVo>& placed);

 private:
  enum Tab { kAttributeTab = 50, kTacticsTab, kFormationTab };
  void propertyBtnCallback(Control* button) { showTab(button->tag()); }
  void showTab(int tab);
  void pageScrollCallback();

  std::vector<ControlButton*> tabs_;
  Widget *attributes_ = nullptr, *tactics_ = nullptr;
  PageView* formations_ = nullptr;
  CommonTabItem* dots_ = nullptr;
};
