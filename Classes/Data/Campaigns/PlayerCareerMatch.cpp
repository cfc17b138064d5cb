/*
 * Reads the matches of the player career, again taking a club's own rows together with those of
 * club 0. Screens get full records for one category and type, the help assistant gets shorter
 * records for a whole category, and single lookups by match id give the stage data or the
 * computer's lineup.
 */
#include "Data/Campaigns/PlayerCareerMatch.h"

namespace {

constexpr FieldOf<PlayerCareerMatchVo> kPlayerCareerMatchFields[] = {
    FIELDS(PlayerCareerMatchVo, Id, Name, MatchName, Time, MatchIcon, MatchDesc, MatchCount, MatchPlayer, ResetDiamond,
           PropType1, PropId1, PropType2, PropId2, BossStatus, Club, CategoryId, MatchId),
    {"match_tili", &PlayerCareerMatchVo::mTili},
    {"pre_pve_match_id", &PlayerCareerMatchVo::mPreMatchId}};
const Table<PlayerCareerMatchVo> playerCareerMatchTable{Db::Cache, "common_player_pve_match", kPlayerCareerMatchFields};

// Loads only what the match itself knows. CategoryId is the key with which
// PlayerCareerCategory::getCategoryMatchInfo finds the chapter's name and icons for the same kind
// of record.
constexpr FieldOf<CareerMatchVo> kPlayerCareerMatchStageFields[] = {FIELDS(CareerMatchVo, MatchName, CategoryId)};
const Table<CareerMatchVo> playerCareerMatchStages{Db::Cache, "common_player_pve_match", kPlayerCareerMatchStageFields};

constexpr FieldOf<HelpCareerLevelVo> kPlayerCareerMatchLevelFields[] = {
    FIELDS(HelpCareerLevelVo, MatchId, MatchCount, ResetDiamond, Type, CategoryId),
    {"match_tili", &HelpCareerLevelVo::mTili}};
const Table<HelpCareerLevelVo> levels{Db::Cache, "common_player_pve_match", kPlayerCareerMatchLevelFields};

}  // namespace

void PlayerCareerMatch::getPlayerCareerMatchInfoDicById(int club, int categoryId, int type,
                                                        Dictionary<PlayerCareerMatchVo>& matches) {
  playerCareerMatchTable.all(matches, &PlayerCareerMatchVo::mMatchId,
                             "where (club = ? or club = 0) and category_id = ? and type = ?", club, categoryId, type);
}

void PlayerCareerMatch::getCareerMatchInfoById(int club, int matchId, CareerMatchVo& stage) {
  playerCareerMatchStages.one(stage, "where (club = ? or club = 0) and match_id = ?", club, matchId);
}

// The result is a lineup id, the key that PvePlayer::getPvePlayers expects.
int PlayerCareerMatch::getMatchPlayerId(int club, int matchId) {
  return config::integer(
      Db::Cache, "select match_player from common_player_pve_match where (club = ? or club = 0) and match_id = ?", club,
      matchId);
}

// There is no filter on type, so normal and elite matches arrive together and the caller tells
// them apart by Type.
void PlayerCareerMatch::getPlayerCareerMatchInfoDicById2(int club, int categoryId,
                                                         Dictionary<HelpCareerLevelVo>& matches) {
  levels.each(
      [&](const Ref<HelpCareerLevelVo>& level) {
        // Counts on match ids that run on in blocks of eight per category: match 9 gives 1 and
        // match 15 gives 7, while match 16 leaves remainder 0 and must become 8.
        const int place = level->getMatchId() % 8;
        level->setId(place ? place : 8);
        matches.set(level->getMatchId(), level);
      },
      "where (club = ? or club = 0) and category_id = ?", club, categoryId);
}
