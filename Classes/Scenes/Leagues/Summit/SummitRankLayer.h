#pragma once
#include "Scenes/Leagues/Summit/SummitGroupLayer.h"

class Standings;

// The table of one level of the summit, group by group.
class SummitRankLayer : public SummitGroupLayer {
 public:
  SummitRankLayer(int level, int group) : SummitGroupLayer(level, group) {}
  bool init() override;

 private:
  bool request(int group) override;
  void onGetRankListDataCb(SummitMatchModel& model);
  void feed() override;
  void honorBtnCallback();
  void onGetHonorListCb(SummitMatchModel& model);

  Dictionary<LeagueRankVo> rows_;
  Standings* table_ = nullptr;
  Pending<SummitMatchModel> honours_;
};
