/*
 * Reads club bonuses, either for one club or grouped for all clubs, and marks each row with status
 * 1. The table class takes the table's name, so the same code serves any table with these columns.
 */
#include "Data/Lineup/ClubAdd.h"

namespace {

// PlayerId4 must stay last: the list of all clubs is read with the columns before it.
constexpr FieldOf<ClubAddVo> kRow[] = {
    FIELDS(ClubAddVo, Id, ClubId),
    {"club_name", &ClubAddVo::mClubname},
    FIELDS(ClubAddVo, Name, Desc1, Desc2, MinNum, MaxNum, AddValue, PlayerId1, PlayerId2, PlayerId3, PlayerId4)};
const ClubAddTable clubRows("common_player_club_add");

}  // namespace

ClubAddTable::ClubAddTable(const char* name)
    : whole_(Db::Player, name, kRow), listed_(Db::Player, name, Fields(kRow).before(&ClubAddVo::mPlayerId4)) {}

void ClubAddTable::ofClub(int clubId, Rows& rows) const {
  whole_.each(
      [&](const Ref<ClubAddVo>& row) {
        row->setStatus(1);
        rows.set(row->getId(), row);
      },
      "where club_id = ? order by id asc", clubId);
}

void ClubAddTable::ofAll(Dictionary<Rows>& clubs) const {
  listed_.each(
      [&](const Ref<ClubAddVo>& row) {
        row->setStatus(1);
        // Rows of the same club gather in one inner dictionary, which need() supplies.
        clubs.need(row->getClubId()).set(row->getId(), row);
      },
      "order by id asc");
}

void ClubAdd::getClubAddDic(int clubId, Dictionary<ClubAddVo>& rows) { clubRows.ofClub(clubId, rows); }

void ClubAdd::getAllClubAddDic(Dictionary<Dictionary<ClubAddVo>>& clubs) { clubRows.ofAll(clubs); }

void ClubAdd::getAllClubAddIdDic(IntDictionary& clubIds) {
  // The club id is selected twice, as key and as value. Only player_id1 is tested for a named
  // player.
  config::integers(Db::Player, clubIds, "select club_id, club_id from common_player_club_add where player_id1 > 0");
}
