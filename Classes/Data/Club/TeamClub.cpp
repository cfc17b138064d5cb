/*
 * Reads the clubs that a team can take as its identity, and the names of clubs. Full records come
 * from common_team_club by id, while the name lists are built as small id-and-name records by one
 * shared helper. The key depends on the method: player clubs use the club id, team clubs use the
 * icon.
 */
#include "Data/Club/TeamClub.h"

#include "Data/CoreHooks.h"

namespace {

constexpr FieldOf<TeamClubVo> kClub[] = {
    FIELDS(TeamClubVo, Id, Name, Icon, Desc, AttType, FormatId, PlayerId, Position, EquipmentId),
    {"one", &TeamClubVo::one},
    {"two", &TeamClubVo::two},
    {"three", &TeamClubVo::three},
    {"four", &TeamClubVo::four},
    {"five", &TeamClubVo::five},
    {"six", &TeamClubVo::six}};
const Table<TeamClubVo> teamClubs{Db::Player, "common_team_club", kClub};

void add(Dictionary<PlayerClubVo>& clubs, int id, const std::string& name) {
  auto club = make<PlayerClubVo>();
  club->setId(id);
  club->setClubName(name);
  clubs.set(id, club);
}

}  // namespace

void TeamClub::getTeamClubById(int id, TeamClubVo& club) { teamClubs.one(club, "where id = ?", id); }

// The ids are placed inside the brackets of the in clause, so clubIds has to be a list that fits
// there, such as "3,8,12".
void TeamClub::getAllPlayerClubName(std::string_view clubIds, Dictionary<PlayerClubVo>& clubs) {
  config::queryIds(Db::Player, "select club_id, club_name from common_player_club_add where club_id in (", clubIds, ")",
                   [&](const config::Row& row) { add(clubs, row.integer(0), row.text(1)); });
}

void TeamClub::getAllTeamName(Dictionary<PlayerClubVo>& clubs) {
  const auto ran = config::query(Db::Player, "select icon, name from common_team_club",
                                 [&](const config::Row& row) { add(clubs, row.integer(0), row.text(1)); });
  // If the database did not open, the dictionary stays as it was, without even the two fixed clubs
  // below.
  if (ran == config::Ran::NoOpen) return;
  // These two names come from the text file instead of the table, under keys such as "club20888".
  for (const int id : {20888, 21000}) add(clubs, id, coreHooks.text("club.xml", "club" + std::to_string(id)));
}
