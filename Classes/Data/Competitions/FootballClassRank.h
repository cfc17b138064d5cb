#pragma once
#include "Data/Table.h"

// A dan rank of the football class.
struct FCDanInfoVo : BaseObject {
  FIELD(int, RankId)
  FIELD(std::string, RankDesc)
  FIELD(int, BarrierIcon)
  FIELD(std::string, BarrierDesc)
  FIELD(int, ConsumeCoin)  // for a duel
  FIELD(int, AwardCoin)
  FIELD(int, MyStar)
  FIELD(int, LevelStar)  // needed to rise
  FIELD(int, NextId)
  FIELD(int, BarrierStatus)
};

struct FCAnswerScoreVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Score)
};

class FootballClassRank : public Reader<FootballClassRank> {
 public:
  void getAllDanRankInfo(Dictionary<FCDanInfoVo>& ranks);
  int getLevelCostCoinById(int rankId);
  // The score of an answer by the time that was left, in milliseconds.
  void getAnswerScoreByNoAndTime(int question, int time, FCAnswerScoreVo& score);
};
