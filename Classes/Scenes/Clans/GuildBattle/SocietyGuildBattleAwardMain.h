#pragma once
#include "Model/Clans/GuildBattle/SocietyGuildBattleModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/TabHost.h"

// What the guild battle pays: to those who take part, and to everybody. One answer fills both tables.
class SocietyGuildBattleAwardMain : public TabHost {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestAwardList() {
    model_.ask(this, &SocietyGuildBattleAwardMain::awardListCb, &SocietyGuildBattleModel::getMatchAwardList);
  }
  void awardListCb(SocietyGuildBattleModel& model);

  Pending<SocietyGuildBattleModel> model_;
};
