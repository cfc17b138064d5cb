#pragma once
#include "Data/Table.h"

// A dan rank of the football class.
struct FCDanInfoVo : BaseObject {
  FIELD(int, RankId)
  FIELD(std::string, RankDesc)
  FIELD(int, BarrierIcon)
  FIELD(std::string, BarrierDesc)
  FIELD(int, ConsumeCoin)  // price of a duel
  FIELD(int, AwardCoin)
  FIELD(int, MyStar)
  FIELD(int, LevelStar)  // stars needed for the next rank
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
  // Returns the score for answering a question, by the time left in milliseconds.
  void getAnswerScoreByNoAndTime(int question, int time, FCAnswerScoreVo& score);
};
