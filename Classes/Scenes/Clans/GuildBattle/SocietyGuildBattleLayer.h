#pragma once
#include "Model/Clans/GuildBattle/SocietyGuildBattleModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Society/SocietyPage.h"

class SocietyGuildBattleLabel;

// The first screen of the guild battle: the holder of the title, the three phases, and the two awards.
class SocietyGuildBattleLayer : public SocietyPage {
 public:
  bool init() override;

 private:
  struct AwardButton {
    const char* picture;  // start of the pictures' file names, before "_1t.png"
    int status = 0;
    ControlButton* button = nullptr;
  };
  void addPhaseTabs();
  void addAwardButton(AwardButton& award, int type, float x);
  AwardButton& awardOf(int type) { return type == SocietyGuildBattleModel::kForAll ? all_ : join_; }

  void onEnterLogic() override { model_.ask(this, &SocietyGuildBattleLayer::onInfoCb, &SocietyGuildBattleModel::info); }
  void onInfoCb(SocietyGuildBattleModel& model);
  void selectedStateEvent(Widget* tab) { setSelectedByTag(tab->tag()); }
  void setSelectedByTag(int tag);
  void updateAwardButtons();
  void requestAward(Control* button);
  void onAwardCb(SocietyGuildBattleModel& model);
  void enterBtnCallback();
  void onPhaseCb(SocietyGuildBattleModel& model) { phase_ = model.getType(); }
  void awardBtnCallback();

  Widget* root_ = nullptr;
  SocietyGuildBattleLabel* clubLabel_ = nullptr;
  std::vector<CheckBox*> tabs_;
  AwardButton all_{"so_guild_all"}, join_{"so_guild_join"};
  int phase_ = 0, selectedTab_ = 0, awardType_ = 0;
  Pending<SocietyGuildBattleModel> model_, opening_;
};
