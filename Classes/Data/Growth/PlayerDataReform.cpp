/*
 * Reads the two kinds of remould: steps keyed by their position in the tree, and the newer options
 * keyed by type. Lists of ids are turned into names by getReformItemName, where the kind decides
 * which source of names is used.
 */
#include "Data/Growth/PlayerDataReform.h"

namespace {

// The row's id goes into Id2, because PlayerDataReformAdd writes the id of the bonus into Id of
// the same kind of record.
constexpr FieldOf<PlayerReformAddVo> kPlayerDataReformStepFields[] = {
    {"id", &PlayerReformAddVo::mId2},
    FIELDS(PlayerReformAddVo, PlayerId, Position, ReformId, PreId, PropId1, PropNum1, PropId2, PropNum2)};
const Table<PlayerReformAddVo> steps{Db::Player, "common_player_data_reform", kPlayerDataReformStepFields};

constexpr FieldOf<PlayerNewReformVo> kOption[] = {FIELDS(PlayerNewReformVo, PlayerId, AddValue1, AddValue2, Id, Name,
                                                         Type, AddValue3, NeedNum, Coin, PropId1, PropNum1,
                                                         RefromStatus)};
const Table<PlayerNewReformVo> options{Db::Player, "common_player_data_reform_two", kOption};
// Reads only the fields ahead of Id in kOption, which are PlayerId, AddValue1 and AddValue2, so
// these must stay at its front.
const Table<PlayerNewReformVo> changes{Db::Player, "common_player_data_reform_two",
                                       Fields(kOption).before(&PlayerNewReformVo::mId)};

}  // namespace

void PlayerDataReform::getPlayerReformDataByPlayerId(int playerId, Dictionary<PlayerReformAddVo>& all) {
  steps.all(all, &PlayerReformAddVo::mPosition, "where player_id = ?", playerId);
}

void PlayerDataReform::getPlayerNewReformDataByPlayerId(int playerId, Dictionary<PlayerNewReformVo>& all) {
  options.all(
      all,
      [&](const PlayerNewReformVo& option) {
        // A player can have two options of type 4, which would share a key. The function looks
        // into the dictionary while it is being filled: the first such row gets key 4 and the next
        // gets 9001. The caller must therefore pass a dictionary without a key 4.
        return option.getType() == 4 && all.has(4) ? kSecondOfType4 : option.getType();
      },
      "where player_id = ?", playerId);
}

void PlayerDataReform::getReformItemName(std::string_view ids, int kind, Dictionary<ReformItemVo>& names) {
  // The key kSecondOfType4 is accepted as a kind and treated like 4. A kind that is not listed
  // adds no names.
  switch (kind) {
    case 1:
      return addNames(NamesOf::GrowTypes, ids, names);
    case 2:
      return addNames(NamesOf::Skills, ids, names);
    case 3:
      return addNames(NamesOf::Equipment, ids, names);
    case 4:
    case 7:
    case 8:
    case 9:
    case kSecondOfType4:
      return addNames(NamesOf::DataItems, ids, names);
  }
}

void PlayerDataReform::getAllReformPlayerIds(IntDictionary& playerIds) {
  config::integers(Db::Player, playerIds,
                   "select distinct a.player_id, a.player_id from common_player_data_reform_two a "
                   "left join common_player_data b on a.player_id = b.player_id order by b.comment_base desc");
}

void PlayerDataReform::getAllPosPlayerIds(Dictionary<PlayerNewReformVo>& all) {
  changes.all(all, &PlayerNewReformVo::mPlayerId, "where type = 5");
}
