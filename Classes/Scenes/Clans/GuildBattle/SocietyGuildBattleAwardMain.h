#pragma once
#include "Model/Clans/GuildBattle/SocietyGuildBattleModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/TabHost.h"

// The awards of the guild battle: for the participants, and for everybody. One response fills both tables.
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
