/*
 * Stores the gains of a match or a sweep in the legend review, and for a match also the opponent
 * and the playback.
 */
#include "Model/Matches/Review/LegendReviewPveModel.h"

namespace {

constexpr FieldOf<ReviewAwardVo> kRunAward[] = {
    FIELDS(ReviewAwardVo, SuccessNum, OneAward, AllNum, Multiple, ZnbAward)};
constexpr FieldOf<ReviewAwardVo> kRunState[] = {FIELDS(ReviewAwardVo, IsFirst, Fall)};

}  // namespace

void LegendReviewPveModel::onMatchCb(const Json::Value& data) {
  away.privilege = integer(data, "Privilege");
  away.nickName = text(data, "nickName");
  away.leagueRank = integer(data, "leagueRank");
  read(gains.review, data, kRunAward);
  read(gains.review, data, kRunState);
  // Without the opponent's lineup the playback isn't read, so this response sets no statistics.
  if (readOpponent(data, "oppPlayerList")) readPlayback(data);
}

void LegendReviewPveModel::onSaodangCb(const Json::Value& data) { read(gains.review, data, kRunAward); }
