/*
 * Builds the league's awards as tiers that hold bands that hold goods, and reads the saved league
 * lineup with its two status values.
 */
#include "Model/Leagues/League/MatchesLianSaiModel.h"

#include <algorithm>

void MatchesLianSaiModel::onGetLianSaiAward(const Json::Value& data) {
  const auto& tiers = list(data, "leagueAwardList");
  const auto read = [this](const Json::Value& tier) { return readTier(tier); };
  // all_of() stops at the first tier that can't be read; the tiers before it are already in
  // awardDic.
  if (!hasList(data, "leagueAwardList") || !std::all_of(tiers.begin(), tiers.end(), read)) fail();
}

bool MatchesLianSaiModel::readTier(const Json::Value& entry) {
  if (!hasList(entry, "leagueList")) return false;
  const auto tier = make<LianSaiAwardVo>();
  tier->setLeagueLevel(integer(entry, "leagueLevel"));
  for (const Json::Value& bandEntry : list(entry, "leagueList")) {
    if (!hasList(bandEntry, "awardList")) return false;
    const auto band = make<LianSaiAwardListVo>();
    band->setId(integer(bandEntry, "id"));
    parseCommonAward(list(bandEntry, "awardList"), band->awardArray);
    // The goods' ids are replaced by their places in the list.
    for (auto [place, goods] : band->awardArray) goods.setId(place);
    tier->awardListDic.set(band->getId(), band);
  }
  // Stored only when every band was read, so awardDic never gets a half-filled tier from here.
  awardDic.set(tier->getLeagueLevel(), tier);
  return true;
}

void MatchesLianSaiModel::onGetLianSaiLineupCb(const Json::Value& data) {
  setValueStatus(integer(data, "valueStatus"));
  setCardStatus(integer(data, "cardStatus"));
  readSavedLineup(data, {.more = cardFields::kCondition, .bookings = true});
}
