/*
 * Handles the answers to a player career match, a single sweep and a series of sweeps. If
 * isForScripts accepts the match, only totals and the scout offer are read here. Otherwise gains,
 * playback and the computer's eleven follow in that order, each step only if the one before
 * succeeded. A single sweep shares readGains with the match, while a series reads its own keys.
 */
#include "Model/Matches/Career/PlayerCareerPveModel.h"

#include "Data/Campaigns/PlayerCareerMatch.h"
#include "Util/Clock/Moments.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

MatchGains::Drops careerDropsOf(const Json::Value& from) {
  constexpr FieldOf<GoodsExVo> kDrop[] = {{"p", &GoodsExVo::mGoodsId},
                                          {"l", &GoodsExVo::mLevel},
                                          {"n", &GoodsExVo::mGoodsNum},
                                          {"t", &GoodsExVo::mGoodsType},
                                          {"i", &GoodsExVo::mId}};
  MatchGains::Drops drops;
  // emplace_back returns the new element, so each object is in the list before its members are
  // read.
  for (const Json::Value& entry : list(from, "dropOutList")) read(*drops.emplace_back(make<GoodsExVo>()), entry, kDrop);
  return drops;
}

}  // namespace

void PlayerCareerPveModel::onMatchCb(const Json::Value& data) {
  Json::Value more = teamBefore(matchId_);
  more["expDouble"] = Util::checkTimeStatus(user().getExpCardTime()) ? 1 : 0;
  if (isForScripts(data, more)) {
    if (!require(data, {"teaminfo"})) return;
    readTotals(member(data, "teaminfo"));
    readScoutOffer(data);
  } else if (readGains(data) && readPlayback(data)) {
    takeComputersEleven(PlayerCareerMatch::getInstance()->getMatchPlayerId(user().teamInfo.getClub(), matchId_));
  }
}

void PlayerCareerPveModel::onSaodangCb(const Json::Value& data) {
  if (readGains(data)) readSweptScore(data);
}

// This response has the team's totals beside the gains, without a "teaminfo".
void PlayerCareerPveModel::onSaodangManyTimesCb(const Json::Value& data) {
  if (!require(data, {"awardList"})) return;
  // A sweep without goods still adds an empty list, so the sweeps keep their order and number.
  for (const Json::Value& sweep : list(data, "awardList")) sweeps.push_back(careerDropsOf(sweep));
  setMatchCount(integer(data, "matchCount"));
  gains.coin = integer(data, "addCoin");
  gains.experience = integer(data, "addExperience");
  gains.activityNum = integer(data, "activityNum");
  readTotals(data);
  readScoutOffer(data);
}

bool PlayerCareerPveModel::readGains(const Json::Value& data) {
  // Checked before anything is stored, so false leaves the gains as they were.
  if (!require(data, {"teaminfo", "dropOutList", "cardList"})) return false;
  gains.drops = careerDropsOf(data);
  gains.activityNum = integer(data, "activityNum");
  readCards(list(data, "cardList"));
  readPay(data);
  return true;
}

void PlayerCareerPveModel::readScoutOffer(const Json::Value& data) {
  setScoutMallStatus(integer(data, "scoutMallStatus"));
  TipUtil::getInstance()->setScoutMallStatus(getScoutMallStatus());
}
