#pragma once
#include "Data/Coaches/CoachData.h"
#include "Data/Records/CoachInfoVo.h"
#include "Util/Team/SquadData.h"

// The squad of the euro cup. Its players wear equipment of their own: getPid2().
class EuroCupData : public SquadData {
 public:
  static EuroCupData* getInstance() { return single<EuroCupData>(); }

  void purgeSelf() override {
    SquadData::purgeSelf();
    mHeadCoach = 0;
    coachDic.clear();
    coachBattleDic.clear();
    coachInfo = {};
    mLadderStatus = mMatchStatus = mLadderTeamStatus = mCheerStatus = mFinalStatus = 0;
  }
  void updateCoachBattleDic() {
    coachBattleDic.clear();
    for (auto [id, coach] : coachDic)
      if (coach.getCoachPos() > 0) coachBattleDic.set(coach.getCoachPos(), Ref(&coach));
  }

  FIELD(std::string, TeamName)
  FIELD(int, HeadCoach)  // 1: the user leads the team
  FIELD(int, AtkTactics)
  FIELD(int, DefTactics)
  FIELD(int, LadderStatus)  // the phases of the cup, as its hub was told last
  FIELD(int, MatchStatus)
  FIELD(int, LadderTeamStatus)
  FIELD(int, CheerStatus)
  FIELD(int, FinalStatus)
  Dictionary<CoachInstanceVo> coachDic;        // coach id
  Dictionary<CoachInstanceVo> coachBattleDic;  // position
  CoachInfoVo coachInfo;
};
