/*
 * Reads the ranks of the football class, the price of a single rank, and the score that an answer
 * earns for its question and time.
 */
#include "Data/Competitions/FootballClassRank.h"

namespace {

constexpr FieldOf<FCDanInfoVo> kFootballClassRankFields[] = {
    {"id", &FCDanInfoVo::mRankId},
    FIELDS(FCDanInfoVo, RankDesc, BarrierIcon, BarrierDesc, ConsumeCoin, AwardCoin, LevelStar, NextId)};
constexpr FieldOf<FCAnswerScoreVo> kScore[] = {FIELDS(FCAnswerScoreVo, Id, Score)};
const Table<FCDanInfoVo> rankTable{Db::Cache, "common_football_class_rank", kFootballClassRankFields};
const Table<FCAnswerScoreVo> scoreTable{Db::Cache, "common_football_class_score", kScore};

}  // namespace

void FootballClassRank::getAllDanRankInfo(Dictionary<FCDanInfoVo>& ranks) {
  rankTable.all(ranks, &FCDanInfoVo::mRankId);
}

int FootballClassRank::getLevelCostCoinById(int rankId) {
  return config::integer(Db::Cache, "select consume_coin from common_football_class_rank where id = ?", rankId);
}

void FootballClassRank::getAnswerScoreByNoAndTime(int question, int time, FCAnswerScoreVo& score) {
  // The lower bound is inclusive and the upper one exclusive, so ranges that meet do not overlap:
  // with 0 to 10 and 10 to 20, a time of 10 matches the second.
  scoreTable.one(score, "where question_no = ? and min_seconds <= ? and max_seconds > ?", question, time, time);
}
