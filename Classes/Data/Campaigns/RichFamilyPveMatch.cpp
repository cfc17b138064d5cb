/*
 * Loads the matches of one league into a dictionary by match id. The computer's lineup is stored
 * in the column player_id, which is why it is paired by hand with PlayerMatchId, as are the
 * preceding match and the boss mark.
 */
#include "Data/Campaigns/RichFamilyPveMatch.h"

namespace {

constexpr FieldOf<RichFamilyPveMatchVo> kRichFamilyPveMatchFields[] = {
    FIELDS(RichFamilyPveMatchVo, Id, Name, LeagueId, Icon, MatchDesc, PositionX, PositionY),
    {"player_id", &RichFamilyPveMatchVo::mPlayerMatchId},
    {"pre_pve_match_id", &RichFamilyPveMatchVo::mPreMatchId},
    {"boss_status", &RichFamilyPveMatchVo::mBoss}};
const Table<RichFamilyPveMatchVo> richFamilyPveMatchTable{Db::Cache, "common_rich_family_pve",
                                                          kRichFamilyPveMatchFields};

}  // namespace

void RichFamilyPveMatch::getPveMatchByLeagueId(int leagueId, Dictionary<RichFamilyPveMatchVo>& matches) {
  richFamilyPveMatchTable.all(matches, &RichFamilyPveMatchVo::mId, "where league_id = ?", leagueId);
}
