/*
 * Passes the matches of several modes on to the scripts through isForScripts(). Qualifying and
 * tactical matches first store what the response says beyond the match, and then join the common
 * onMatchCb(). A tactical attack can also end without a match, which baseParser() recognizes by
 * the code of the answer.
 */
#include "Model/Matches/Tactical/MatchesWorldCupReviewModel.h"

#include "Model/Matches/Tactical/TacticalReader.h"

void MatchesWorldCupReviewModel::onQualifyMatchCb(const Json::Value& data) {
  constexpr Field kRank[] = {
      {"grade", &QualifyingInfoVo::mDan1}, {"level", &QualifyingInfoVo::mDan2}, FIELDS(QualifyingInfoVo, Star, Win)};
  setMatchStatus(integer(data, "prepare"));
  // Until the opponent is ready only the status changes, and no match data is passed on.
  if (getMatchStatus() != kReady) return;
  qualifyingInfo = make<QualifyingInfoVo>();
  read(*qualifyingInfo, data, kRank);
  onMatchCb(data);
}

bool MatchesWorldCupReviewModel::baseParser(const Json::Value& answer) {
  // The stronghold is taken from the answer before the base class handles the code. Assigning a
  // new TacticalResult also drops the cards and wounds of an earlier attack.
  if (isTactical_ && integer(answer, "code") == kOtherHolder)
    readStronghold(member(answer, "data"), *(tacticalResult = TacticalResult{})->stronghold);
  return MatchModel::baseParser(answer);
}

void MatchesWorldCupReviewModel::onTaticalMatchCb(const Json::Value& data) {
  TacticalResult& result = *(tacticalResult = TacticalResult{});
  readTacticalPlayers(list(data, "cardList"), result.cards);
  readTacticalPlayers(list(data, "injuryList"), result.injured);
  readWounds(list(data, "robotList"), result.robots);
  result.curMorale = integer(data, "curMorale");
  result.robotMorale = integer(data, "robotMorale");
  result.curMove = integer(data, "curMove");
  readStronghold(data, *result.stronghold);
  // Comes last, so that tacticalResult is complete when the scripts get the match.
  onMatchCb(data);
}
