/*
 * Declares the amateur league's screen, which keeps the loaded fixtures and ranks so that feed can
 * fill the tabs from them.
 */
#pragma once
#include "Model/Leagues/League/MatchCupYeyuModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"

class MatchYeyuLianSaiMainLayer;
class Standings;

// Table and fixtures of the club's amateur league.
class MatchYeyuLianSaiHomeLayer : public CompetitionHome {
 public:
  explicit MatchYeyuLianSaiHomeLayer(int week) : week_(week) {}
  bool init() override;

 private:
  bool request(int) override;
  void onYeyuInfoCb(MatchCupYeyuModel& model);
  void feed() override;
  void openAwards();

  // The cup hub passes the season's day. Answers don't change it; a new week needs a new screen.
  int week_;
  Dictionary<LeagueSchedulerVo> weeks_;
  Dictionary<LeagueRankVo> ranks_;
  MatchYeyuLianSaiMainLayer* fixtures_ = nullptr;
  Standings* table_ = nullptr;
  Pending<MatchCupYeyuModel> model_;
};
