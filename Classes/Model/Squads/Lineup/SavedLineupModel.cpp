/*
 * Turns the response with a saved lineup into fields and cards by position, and hands them on as a
 * ShownLineup. readOwnLineup() goes through readSavedLineup() and completes the cards only if that
 * succeeded.
 */
#include "Model/Squads/Lineup/SavedLineupModel.h"

#include "Data/Players/PlayerData.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr FieldOf<SavedLineupModel> kSavedLineup[] = {
    FIELDS(SavedLineupModel, LeagueStatus, Zhanli, AtkTactics, DefTactics, FormatId, JerseysId, CoachId),
    {"front", &SavedLineupModel::mFwZonghe},
    {"mid", &SavedLineupModel::mMfZonghe},
    {"back", &SavedLineupModel::mDfZonghe}};

}  // namespace

// A response that is no object fails before anything is read. If only the player list is bad, the
// plain fields have already been overwritten when fail(kListError) is called.
bool SavedLineupModel::readSavedLineup(const Json::Value& data, const LineupForm& form) {
  if (!data.isObject()) return fail();
  read(*this, data, kSavedLineup);
  return readShownPlayers(data, lineupDic, form) || fail(kListError);
}

void SavedLineupModel::readOwnLineup(const Json::Value& data, int noNumber) {
  Json::Value lineup = data;
  // Changes a copy, since the response is const. Only a playerList that is present and null
  // becomes an empty array; a missing one reaches the reader as it is.
  if (data.isObject() && data.isMember("playerList") && data["playerList"].isNull())
    lineup["playerList"] = Json::arrayValue;
  if (!readSavedLineup(lineup, {.more = cardFields::kCondition, .noNumber = noNumber, .extras = true})) return;
  PlayerUtil& util = *PlayerUtil::getInstance();
  for (auto [position, player] : lineupDic) {
    player.setHonourStar(PlayerData::getInstance()->getOriginalStar(player.getPlayerId()));
    // Breach level 0 has no breach data to apply.
    if (player.getBreachLevel() > 0)
      util.updateBreachPlayerData(util.getBreachStr(player.getPlayerId(), player.getBreachLevel()), player);
  }
}

ShownLineup SavedLineupModel::shown(Kit kit) const {
  // Kit::Plain leaves the kit as nullopt, which is not the same as a saved kit with id 0.
  return {.players = lineupDic,
          .formationId = getFormatId(),
          .club = user().teamInfo.getClub(),
          .kit = kit == Kit::Saved ? std::optional(getJerseysId()) : std::nullopt,
          .coachId = getCoachId(),
          .front = getFwZonghe(),
          .middle = getMfZonghe(),
          .back = getDfZonghe(),
          .power = getZhanli()};
}
