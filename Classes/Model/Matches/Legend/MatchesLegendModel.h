#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Net/BaseModel.h"

struct LegendRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, Name)
  FIELD(std::string, Uid)
  FIELD(int, MatchCount)  // number of stages passed in the club's best run
  FIELD(int, TeamIcon)
};

// The user's run in the legends' tower.
struct LegendRun : BaseObject {
  static constexpr int kAllStars = 3;
  enum class Step { Advanced, Stayed, Over };

  FIELD(int, Count)          // stages passed in this run
  FIELD(int, NewMatchCount)  // attempts left
  FIELD(int, MatchStatus)    // not 0: the run is over
  FIELD(int, MatchCount)     // stages passed in the best run
  FIELD(int, NewMatchId)     // the present stage
  FIELD(int, NewMatchStar)
  FIELD(int, Rank)
  FIELD(int, SweepStatus)  // 1: the quick sweep is offered, up to SweepMatchId for KuaiSaoPropNum diamonds
  FIELD(int, SweepMatchId)
  FIELD(int, KuaiSaoPropNum)

  bool isOver() const { return getMatchStatus() != 0; }
  bool isUnderWay() const { return !isOver() && getCount() >= 1; }
  // Updates the run after a match. "stage": the present stage after the match. If it is still the same stage, an
  // attempt is used up.
  Step takeResult(int stage, int stars);
};

// The gains of a quick sweep, and the stage after it.
struct LegendSweep {
  int oldLevel = 0, newLevel = 0, gainExp = 0, gainCoin = 0;
  long long oldTotalExp = 0, newTotalExp = 0;
  int newMatchId = 0, newMatchStar = 0;
  Dictionary<GoodsExVo> propListDic;
};

// The requests of the legends' tower, except its matches. They store the club's new number of legend marks in the
// team's state.
class MatchesLegendModel : public BaseModel {
 public:
  LegendRun run;
  Dictionary<LegendRankVo> listDic, rankListDic;  // the best three clubs, and the whole ranking; by rank
  bool legendInfo(Call<> done) { return post(1089, &MatchesLegendModel::onLegendInfo, done); }

  // The quick sweep. It also stores level, experience, stamina and money in the team's state.
  LegendSweep sweep;
  bool legendKuaisao(Call<> done) { return post(1199, &MatchesLegendModel::onLegendKuaisaoCb, done); }

 private:
  void onLegendInfo(const Json::Value& data);
  void onLegendKuaisaoCb(const Json::Value& data);
};
