#pragma once
#include "Scenes/Common/Pop.h"
#include "engine/ui/scroll.h"

// The manager's sheet: the team, its money, when stamina and energy are back, and the VIP level.
class PlayerInfoPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void showTeam();
  void showExperience();
  void updateTiliTimer(Object* seconds);
  void updateJingliTimer(Object* seconds);
  void copyCallback();
  void modifyNameCallback();
  void rongyuBtnCallback();
  void addExpCardCallback();
  Widget* sheet_ = nullptr;
  int tili_ = 0, jingli_ = 0;  // they go on by themselves
};
