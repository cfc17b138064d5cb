#pragma once
#include "Model/Squads/EuroRecruit/CseuRecruitModel.h"
#include "Scenes/Squads/Lineup/SquadList.h"

// All players of a country's team, for its head coach. On the card of a lent player the coach can give him back.
class CsPrepareCoachList : public SquadList {
 public:
  CsPrepareCoachList();
  void onEnter() override;

 private:
  bool isListed(const PlayerInstanceVo&) const override { return true; }
  void listed() override;
  void show(const Ref<ShownCard>& card) override;
  void onLesson(int step) { followLesson(step); }
  void jiechu(long long playerId);
  void onReleased();

  long long released_ = 0;
  Weak<Node> card_;
  Pending<CseuRecruitModel> release_;
};
