/*
 * Reads qualifying ranks and works out which lineup bonuses, called relations, each player profits
 * from. The relations are kept in one dictionary, and the lookups by id or type copy from it. For
 * a lineup, each relation is tested against each player, the matches are gathered in groups, and
 * groups that are large enough yield the result. That result refers to the kept records, whose
 * HasNum is rewritten by the next lineup check.
 */
#include "Data/Competitions/CommonQualifyingData.h"

#include "Data/CoreHooks.h"
#include "engine/base/clock.h"

namespace {

// HasNum is not a column: getRelationDicByPlayers counts it, while num supplies the number needed.
constexpr FieldOf<QualifyingeRelationVo> kRelation[] = {
    FIELDS(QualifyingeRelationVo, Id, Name, Type, Id1, Id2, Id3, Id4, Id5, AddNum),
    {"num", &QualifyingeRelationVo::mNeedNum},
    {"notes", &QualifyingeRelationVo::mTips}};
const Table<QualifyingeRelationVo> qualifyingTable{Db::Cache, "common_qualifying_relation", kRelation};

// The star column is the rank's maximum and goes to MaxStar; Star, the club's own count, is not
// read here.
constexpr FieldOf<QualifyingInfoVo> kQualifyingRankFields[] = {{"grade", &QualifyingInfoVo::mDan1},
                                                               {"level", &QualifyingInfoVo::mDan2},
                                                               {"name", &QualifyingInfoVo::mName},
                                                               {"star", &QualifyingInfoVo::mMaxStar},
                                                               {"icon", &QualifyingInfoVo::mIcon}};
const Table<QualifyingInfoVo> ranks{Db::Cache, "common_qualifying_rank_info", kQualifyingRankFields};

std::array<int, 5> named(const QualifyingeRelationVo& relation) {
  return {relation.getId1(), relation.getId2(), relation.getId3(), relation.getId4(), relation.getId5()};
}

bool matches(const QualifyingeRelationVo& relation, const PlayerInstanceVo& player, int year) {
  // Only years are compared: in 2024 a player born in 1990 counts as 34 throughout the year. Type
  // 3 with a limit of 34 accepts him, as both age limits are inclusive.
  const int wanted = relation.getId1(), years = year - player.getAge();  // getAge() is the year of birth
  switch (relation.getType()) {
    case 1:
      return wanted > 0 && player.getCountry() == wanted;
    case 2:
      // Legends are kept out of the ordinary club relation; they count for type 7 instead, so a
      // player never counts for both.
      return wanted > 0 && player.getClub() == wanted && player.getLegend() == 0;
    case 3:
      return years >= wanted;
    case 4:
      return years <= wanted;
    case 5:
      return player.getHeight() >= wanted;
    case 6:
      return player.getHeight() <= wanted;
    case 7:
      return wanted > 0 && player.getClub() == wanted && player.getLegend() == 1;
    case 8:
      return player.getHungUp() == 1;
    case 9:
      return std::ranges::count(named(relation), player.getPlayerId()) > 0;
  }
  // Rejecting unknown types also protects the caller, which uses the type as an array index.
  return false;
}

void copy(const QualifyingeRelationVo* from, QualifyingeRelationVo& to) {
  if (!from) return;
  // HasNum belongs to the target record, so it is saved across the assignment that overwrites the
  // other fields.
  const int has = to.getHasNum();
  to = *from;
  to.setHasNum(has);
}

}  // namespace

void CommonQualifyingData::getQualifyingInfo(int grade, int level, QualifyingInfoVo& info) {
  ranks.one(info, "where grade = ? and level = ?", grade, level);
}

const CommonQualifyingData::Relations& CommonQualifyingData::getQualifyingeRelationDic() {
  return relations_.get([](Relations& relations) { qualifyingTable.all(relations, &QualifyingeRelationVo::mId); });
}

void CommonQualifyingData::getRelationDataById(int id, QualifyingeRelationVo& relation) {
  copy(getQualifyingeRelationDic().at(id), relation);
}

void CommonQualifyingData::getRelationData(int type, int id1, QualifyingeRelationVo& relation) {
  if (type > 8) return;
  // With id1 at 0 the first relation of the type wins. If nothing fits, the caller's record is not
  // touched.
  for (auto [id, found] : getQualifyingeRelationDic())
    if (found.getType() == type && (id1 == 0 || found.getId1() == id1)) return copy(&found, relation);
}

Dictionary<CommonQualifyingData::Relations> CommonQualifyingData::getRelationDicByPlayers(
    const Dictionary<PlayerInstanceVo>& lineup) {
  // tm_year counts from 1900, so 124 means 2024. Server time is used, so the device's clock does
  // not affect ages.
  const int year = wallClock::date(coreHooks.club().serverTime).tm_year + 1900;
  // Players with something in common, by type and then by country or club. Each player has the relation that he
  // matches.
  Dictionary<Relations> common[9];
  Relations groups;  // relations of type 9, between named players
  for (auto [id, relation] : getQualifyingeRelationDic()) {
    // The record is shared between calls; without this reset the count of the previous lineup
    // would be added to the new one.
    relation.setHasNum(0);
    // Places run from 1 to count(), so a gap in the keys would push the last players out of the
    // loop.
    for (int place = 1; place <= lineup.count(); ++place) {
      const PlayerInstanceVo* player = lineup.at(place);
      if (!player || player->getPlayerId() <= 0 || !matches(relation, *player, year)) continue;
      const int type = relation.getType();
      if (type == 9) {
        relation.setHasNum(relation.getHasNum() + 1);
        groups.set(id, Ref(&relation));
      } else {
        // Countries and clubs need a separate group for each id. Age, height and retired relations
        // share group 0 of their type, where a player who matches several keeps the last one set.
        const bool grouped = type == 1 || type == 2 || type == 7;
        common[type].need(grouped ? relation.getId1() : 0).set(player->getPlayerId(), Ref(&relation));
      }
    }
  }

  Dictionary<Relations> result;
  for (const auto& type : common)
    for (auto [key, players] : type)
      for (auto [playerId, relation] : players) {
        // The size of the whole group is compared with the need: two compatriots gain nothing from
        // a relation that needs three. A shortfall ends the work on this group.
        if (players.count() < relation.getNeedNum()) break;
        result.need(playerId).set(relation.getId(), Ref(&relation));
      }
  for (auto [id, relation] : groups)
    if (relation.getHasNum() == relation.getNeedNum())
      for (const int playerId : named(relation))
        if (playerId > 0) result.need(playerId).set(id, Ref(&relation));
  return result;
}
