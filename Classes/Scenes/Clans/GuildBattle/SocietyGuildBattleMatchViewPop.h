#pragma once
#include "Model/Clans/GuildBattle/SocietyGuildBattleModel.h"
#include "Scenes/Common/Pops/Pop.h"

// The four games of a tie; those that are played can be watched.
class SocietyGuildBattleMatchViewPop : public Pop {
 public:
  static SocietyGuildBattleMatchViewPop* show(Node* screen, const SocietyGuildBattleModel& tie);
  bool init() override;
  void setContent(const SocietyGuildBattleModel& tie);

 private:
  void showSociety(const char* side, int icon, const std::string& name, int total, int supporters);
  void showGame(Widget& row, const SocietyGuildBattleUserVo& game);
  void playerBtnCallback(Widget* button);
  Widget* gameRow(int number) const;

  Widget* root_ = nullptr;
};
