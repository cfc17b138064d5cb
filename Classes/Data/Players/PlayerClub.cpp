/*
 * Fills a club record from the row of common_player_data whose id column equals the given number.
 */
#include "Data/Players/PlayerClub.h"

namespace {

constexpr FieldOf<ClubInfoVo> kClub[] = {{"id", &ClubInfoVo::mClubId}, FIELDS(ClubInfoVo, ClubName)};
const Table<ClubInfoVo> clubs{Db::Player, "common_player_data", kClub};

}  // namespace

void PlayerClub::getPlayerClubById(int playerId, ClubInfoVo& club) { clubs.one(club, "where id = ?", playerId); }
