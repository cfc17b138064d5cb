/*
 * Reads what it costs to transfer parts of a card's development, and which parts are offered, from
 * two tables of the player database. The two price tables read the same rows through different
 * field lists, so a record carries only the columns its query needs. The offered parts are handed
 * out as pairs of lists that differ only in the inherit_type group they ask for.
 */
#include "Data/Growth/CommonPlayerInheritConsume.h"

namespace {

constexpr FieldOf<PlayerInheritConsumeVo> kPlayerInheritConsumeCostFields[] = {
    FIELDS(PlayerInheritConsumeVo, Id, InheritType, TypeNum, PercentType, PropStr, Coin)};
const Table<PlayerInheritConsumeVo> costTable{Db::Player, "common_player_inherit_consume",
                                              kPlayerInheritConsumeCostFields};
// GrowTypeMax is read here because getAllEquipTransferCost builds its keys from it; Id, TypeNum
// and PercentType are not filled.
constexpr FieldOf<PlayerInheritConsumeVo> kBand[] = {
    FIELDS(PlayerInheritConsumeVo, GrowTypeMax, InheritType, PropStr, Coin)};
const Table<PlayerInheritConsumeVo> bandTable{Db::Player, "common_player_inherit_consume", kBand};
constexpr FieldOf<TransferItemVo> kPlayerInheritConsumeItemFields[] = {
    FIELDS(TransferItemVo, Id, Type, Desc, InheritType)};
const Table<TransferItemVo> itemTable{Db::Player, "common_player_inherit_open", kPlayerInheritConsumeItemFields};

void open(int group, CommonPlayerInheritConsume::Items& items) {
  itemTable.each(
      [&](const Ref<TransferItemVo>& item) {
        // Each part starts out selected, and the selection is not stored in the table.
        item->setSelect(true);
        items.set(item->getType(), item);
      },
      "where inherit_type = ?", group);
}

}  // namespace

void CommonPlayerInheritConsume::getAllPlayerInheritInfo(int growType, Costs& costs) {
  // The band is half open: with a minimum of 10 and a maximum of 20, grow type 10 matches and 20
  // does not, so adjoining bands never overlap. The value is passed twice because each placeholder
  // takes its own argument.
  costTable.all(costs,
                by(&PlayerInheritConsumeVo::mInheritType, &PlayerInheritConsumeVo::mTypeNum,
                   &PlayerInheritConsumeVo::mPercentType),
                "where ? >= grow_type_min and ? < grow_type_max", growType, growType);
}

void CommonPlayerInheritConsume::getPlayerInheritInfoByType(int assessmentId, PlayerInheritConsumeVo& cost) {
  costTable.one(cost, "where ? >= grow_type_min and ? < grow_type_max and inherit_type = 16384", assessmentId,
                assessmentId);
}

void CommonPlayerInheritConsume::getAllEquipTransferCost(int low, int high, int extra, Costs& costs) {
  // The test for a positive inherit_type makes an extra of 0 match nothing; without it, rows with
  // inherit_type 0 would be added.
  bandTable.all(
      costs,
      [](const PlayerInheritConsumeVo& cost) {
        return std::to_string(cost.getGrowTypeMax()) + "_" + std::to_string(cost.getInheritType());
      },
      "where inherit_type between ? and ? or (inherit_type = ? and inherit_type > 0)", low, high, extra);
}

void CommonPlayerInheritConsume::getTransferOpenItem(Items& first, Items& second) { open(1, first), open(2, second); }

void CommonPlayerInheritConsume::getTransferEquipOpenItem(Items& first, Items& second) {
  open(3, first), open(6, second);
}

void CommonPlayerInheritConsume::getCoachTransferItem(Items& first, Items& second) { open(4, first), open(5, second); }
