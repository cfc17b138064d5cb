#pragma once
#include "Model/Leagues/League/MatchesLianSaiModel.h"
#include "Net/Pending.h"
#include "Scenes/Squads/Lineup/SquadView.h"

// The lineup that plays the league. The player can replace it by the club's present one. If a starter has been sent
// off, he is asked to change the lineup before he saves or leaves.
class MatchLiansaiLineup : public SquadView {
 public:
  MatchLiansaiLineup();
  bool init() override;
  void leftItemCb(Object*) override;

 private:
  void load() override;
  void onLineViewCb(MatchesLianSaiModel& model);
  void saveCallback();
  void onLineViewSaveCb(MatchesLianSaiModel& model);
  ShownLineup take(const MatchesLianSaiModel& model);
  bool getCanSave() const;
  void changeLineUp();
  void backCallback();

  int leagueStatus_ = 0, cardStatus_ = 0;
  ControlButton* save_ = nullptr;
  Pending<MatchesLianSaiModel> request_;
};
