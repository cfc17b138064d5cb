/*
 * Reads which players have a senior remould and of which type, and the steps of the tree for such
 * a type. A caller gets the type of a player from getSeniorPlayerType and passes it to
 * getReformSeniorDataByType. The steps use the same record as the ordinary remould, so their type
 * and costs are worked out here to fit it.
 */
#include "Data/Growth/PlayerDataReformSenior.h"

#include "engine/base/text.h"

namespace {

constexpr FieldOf<PlayerReformAddVo> kPlayerDataReformSeniorFields[] = {
    {"id", &PlayerReformAddVo::mId2}, FIELDS(PlayerReformAddVo, PlayerId, ReformType)};
const Table<PlayerReformAddVo> playerDataReformSeniorRows{Db::Player, "common_player_data_reform_senior",
                                                          kPlayerDataReformSeniorFields};

// The order must match the select in getReformSeniorDataByType, where the cost text follows these
// columns.
constexpr FieldOf<PlayerReformAddVo> kPlayerDataReformSeniorStepFields[] = {
    FIELDS(PlayerReformAddVo, Id, Position, PreId, Name, Desc, MinType, AddValue1, AddValue2, AddValue3, AddValue4,
           MaxLevel, Coin),
    {"refrom_status", &PlayerReformAddVo::mReformStatus}};

// Sets two costs from a text with items and counts: "901-5#902-3".
void setCosts(PlayerReformAddVo& step, const std::string& costs) {
  const auto items = splitNumbers(costs, "#", "-");
  // The costs are set only if there are exactly two items. A text with one, such as "901-5",
  // leaves both as they were.
  if (items.size() != 2) return;
  // Each item is checked by itself, so a malformed one does not keep the other from being set.
  if (items[0].size() == 2) {
    step.setPropId1(items[0][0]);
    step.setPropNum1(items[0][1]);
  }
  if (items[1].size() == 2) {
    step.setPropId2(items[1][0]);
    step.setPropNum2(items[1][1]);
  }
}

}  // namespace

void PlayerDataReformSenior::getAllSeniorPlayerDic(Dictionary<PlayerReformAddVo>& all) {
  playerDataReformSeniorRows.all(all, &PlayerReformAddVo::mPlayerId);
}

bool PlayerDataReformSenior::getIsSeniorPlayer(int playerId) {
  return config::integer(Db::Player, "select count(*) from common_player_data_reform_senior where player_id = ?",
                         playerId) > 0;
}

int PlayerDataReformSenior::getSeniorPlayerType(int playerId) {
  return config::integer(Db::Player, "select reform_type from common_player_data_reform_senior where player_id = ?",
                         playerId);
}

void PlayerDataReformSenior::getReformSeniorDataByType(int type, Dictionary<PlayerReformAddVo>& steps) {
  config::query(
      Db::Player,
      "select id, position, pre_id, name, desc, min_type, add_value1, add_value2, add_value3, add_value4, max_level, "
      "coin, refrom_status, prop_redue from common_player_data_reform_senior_add where type = ?",
      [&](const config::Row& row) {
        auto step = make<PlayerReformAddVo>();
        row.fill(*step, kPlayerDataReformSeniorStepFields);
        // The type in the query is that of the whole remould, not of the step. Positions 1 to 6
        // become type 1 and those from 7 on type 2, in line with the position changes that
        // PlayerDataReformAdd looks for.
        step->setType(step->getPosition() > 6 ? 2 : 1);
        // The 13 listed fields take columns 0 to 12, so the size of the list is the index of
        // prop_redue, the next column.
        setCosts(*step, row.text(static_cast<int>(std::size(kPlayerDataReformSeniorStepFields))));
        steps.set(step->getPosition(), step);
      },
      type);
}

void PlayerDataReformSenior::getRemouldItemName(std::string_view ids, int kind, Dictionary<ReformItemVo>& names) {
  // The numbering differs from PlayerDataReform: equipment is 30 here and 3 there, skills are 40
  // here and 2 there.
  switch (kind) {
    case 10:
    case 20:
    case 50:
    case 60:
      return addNames(NamesOf::DataItems, ids, names);
    case 30:
      return addNames(NamesOf::Equipment, ids, names);
    case 40:
      return addNames(NamesOf::Skills, ids, names);
  }
}
