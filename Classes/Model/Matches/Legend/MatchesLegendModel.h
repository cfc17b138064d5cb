#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Net/BaseModel.h"

struct LegendRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, Name)
  FIELD(std::string, Uid)
  FIELD(int, MatchCount)  // the most stages that the club has passed
  FIELD(int, TeamIcon)
};

// Where the player stands in the legends' tower.
struct LegendRun : BaseObject {
  static constexpr int kAllStars = 3;
  enum class Step { Advanced, Stayed, Over };

  FIELD(int, Count)          // stages passed in this run
  FIELD(int, NewMatchCount)  // attempts left
  FIELD(int, MatchStatus)    // not 0: the run is over
  FIELD(int, MatchCount)     // stages passed in the best run
  FIELD(int, NewMatchId)     // the present stage, and its stars
  FIELD(int, NewMatchStar)
  FIELD(int, Rank)
  FIELD(int, SweepStatus)  // 1: the quick sweep is offered, up to this stage, for so many diamonds
  FIELD(int, SweepMatchId)
  FIELD(int, KuaiSaoPropNum)

  bool isOver() const { return getMatchStatus() != 0; }
  bool isUnderWay() const { return !isOver() && getCount() >= 1; }
  // After a match the player stands at this stage: the same one costs an attempt.
  Step takeResult(int stage, int stars);
};

// What a quick sweep has brought.
struct LegendSweep {
  int oldLevel = 0, newLevel = 0, gainExp = 0, gainCoin = 0;
  long long oldTotalExp = 0, newTotalExp = 0;
  int newMatchId = 0, newMatchStar = 0;
  Dictionary<GoodsExVo> propListDic;
};

// All of the legends' tower but its matches. Its answers put the club's legend marks into team state.
class MatchesLegendModel : public BaseModel {
 public:
  LegendRun run;
  Dictionary<LegendRankVo> listDic, rankListDic;  // the best three, and the ranking; by rank
  bool legendInfo(Call<> done) { return post(1089, &MatchesLegendModel::onLegendInfo, done); }

  // Level, experience, stamina and money go into team state.
  LegendSweep sweep;
  bool legendKuaisao(Call<> done) { return post(1199, &MatchesLegendModel::onLegendKuaisaoCb, done); }

 private:
  void onLegendInfo(const Json::Value& data);
  void onLegendKuaisaoCb(const Json::Value& data);
};
