#include "Model/Squads/Lineup/SavedLineupModel.h"

#include "Util/Team/UserData.h"

namespace {

constexpr Field kSavedLineup[] = {
    FIELDS(SavedLineupModel, LeagueStatus, Zhanli, AtkTactics, DefTactics, FormatId, JerseysId, CoachId),
    {"front", &SavedLineupModel::mFwZonghe},
    {"mid", &SavedLineupModel::mMfZonghe},
    {"back", &SavedLineupModel::mDfZonghe}};

}  // namespace

bool SavedLineupModel::readSavedLineup(const Json::Value& data, const LineupForm& form) {
  if (!data.isObject()) return fail();
  read(*this, data, kSavedLineup);
  return readShownPlayers(data, lineupDic, form) || fail(kListError);
}

ShownLineup SavedLineupModel::shown(Kit kit) const {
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
