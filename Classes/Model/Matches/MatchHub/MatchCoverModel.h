#pragma once
#include "Net/BaseModel.h"

// The state of all competitions. Times of type string are shown as the server sends them.
struct MatchCoverVo : BaseObject {
  FIELD(int, OpenSeverFirstDay)
  FIELD(std::string, WorldRankStartTime)
  FIELD(std::string, WorldRankEndTime)
  FIELD(std::string, BussinessStartTime)
  FIELD(std::string, BussinessEndTime)
  FIELD(int, LeagueStatus)
  FIELD(int, LeagueRemainingTime)

  // ---- elite clubs
  FIELD(int, RecruitStatus)
  FIELD(int, RemainingTime)
  FIELD(int, Status)

  // ---- Above 0: the competition's button gets a red dot.
  FIELD(int, RichStatus)   // elite clubs
  FIELD(int, TowerStatus)  // legends
  FIELD(int, CupStatus)    // euro cup
  FIELD(int, StoryStatus)  // glory road
  FIELD(int, LfsStatus)    // fight spirit
  FIELD(int, GreenGrassAward)

  // ---- 1: the assistant is playing this competition.
  FIELD(int, CoachRich)
  FIELD(int, CoachTower)
  FIELD(int, CoachEurope)
  FIELD(int, CoachPeak)
  FIELD(int, PeakSweepStauts)

  FIELD(int, PeakCount)  // 2: double rewards

  // ---- These two competitions share one button position.
  FIELD(int, GloryRoad)         // 0: open
  FIELD(int, GreenTrainStatus)  // 1: open
  FIELD(std::string, GreenTrainTime)
  FIELD(int, GreenTrainAward)

  // ---- These five competitions share another button position.
  FIELD(int, LadderStatus)  // 1: open
  FIELD(std::string, LadderRemainingTime)
  FIELD(int, NationStatus)  // number of the running stage, from 1; 0: closed
  FIELD(std::string, NationTime)
  FIELD(int, ChampionStatus)
  FIELD(std::string, ChampionTime)
  FIELD(int, ChampionAward)
  FIELD(int, BwcStatus)
  FIELD(std::string, BwcTime)
  FIELD(int, BwcAward)
  FIELD(int, IntegralStatus)  // below 0: not shown
  FIELD(std::string, IntegralTime)
  FIELD(int, IntegralStage)

  // ---- tactical campaign
  FIELD(int, GreenGrassOpen)
  FIELD(std::string, GreenGrassTime)
  FIELD(int, TacticalMatchStage)  // 0: recruiting, 1: first map, 2: second map, -1: closed
  FIELD(int, TacticalMatchAwardStatus)
  FIELD(int, PrepareStatus)  // 1: the second map can't be entered yet
  FIELD(std::string, TacticalMatchTime)

  FIELD(int, SummitRound)
  FIELD(int, SummitSeason)
  FIELD(int, SummitLevel)
  FIELD(int, SummitStatus)
  FIELD(int, SummitWeekDay)

  // ---- qualifying
  FIELD(int, QSeason)
  FIELD(int, QTime)    // seconds until the season ends
  FIELD(int, QStatus)  // 1: running
};

class MatchCoverModel : public BaseModel {
 public:
  MatchCoverVo status;

  bool getMatchStatus(Call<> done) { return post(1026, &MatchCoverModel::onGetMatchStatusCb, done, Asking); }

 private:
  void onGetMatchStatusCb(const Json::Value& data);
};
