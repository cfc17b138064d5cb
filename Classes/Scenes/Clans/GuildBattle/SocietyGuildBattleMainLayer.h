/*
 * Declares a page that shows one round of the bracket and asks for the matches in onEnterLogic,
 * with matchListCb as the callback. A tab's tag is the round that select() receives. Bracket, tie
 * and lineup each have their own pending request.
 */
#pragma once
#include "Model/Clans/GuildBattle/SocietyGuildBattleLineupModel.h"
#include "Scenes/Clans/GuildBattle/GuildBattleRound.h"
#include "Scenes/Clans/Society/SocietyPage.h"

// The bracket of the guild battle, one round at a time.
class SocietyGuildBattleMainLayer : public SocietyPage {
 public:
  // kRunning is -1 so that the rounds with a name count from 0: kEight is 0 and kFinal is 3.
  enum Round { kRunning = -1, kEight, kFour, kHalf, kFinal };
  explicit SocietyGuildBattleMainLayer(Round first = kRunning) : selected_(first) {}
  bool init() override;
  void onEnter() override;

 private:
  void onEnterLogic() override {
    bracket_.ask(this, &SocietyGuildBattleMainLayer::matchListCb, &SocietyGuildBattleModel::matchList);
  }
  void matchListCb(SocietyGuildBattleModel& model);
  void panelTouchEvent(Widget* tab) { select(tab->tag()); }
  void select(int round);
  void requestMatchUserList(int matchId);
  void matchUserList(SocietyGuildBattleModel& model);
  void requestLineupList();
  void onLineupList(SocietyGuildBattleLineupModel& model);

  Widget* tabs_ = nullptr;
  SocietyGuildBattleEight* eight_ = nullptr;
  std::vector<GuildBattleRound*> rounds_;
  int selected_;
  Pending<SocietyGuildBattleModel> bracket_, tie_;
  Pending<SocietyGuildBattleLineupModel> lineup_;
};
