/*
 * Reads the matches of one league into a dictionary keyed by match id.
 */
#include "Data/Competitions/RichFamilyPveMatch.h"

namespace {

using Vo = RichFamilyPveMatchVo;
// The three pairs at the end connect members to columns that have different names.
constexpr Field kMatch[] = {FIELDS(RichFamilyPveMatchVo, Id, Name, LeagueId, Icon, MatchDesc, PositionX, PositionY),
                            {"player_id", &Vo::mPlayerMatchId},
                            {"pre_pve_match_id", &Vo::mPreMatchId},
                            {"boss_status", &Vo::mBoss}};
const Table<Vo> table{Db::Cache, "common_rich_family_pve", kMatch};

}  // namespace

void RichFamilyPveMatch::getPveMatchByLeagueId(int leagueId, Dictionary<Vo>& matches) {
  table.all(matches, &Vo::mId, "where league_id = ?", leagueId);
}
