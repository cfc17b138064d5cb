/*
 * Loads the lineup of the nation or of the clan's melee into the one NationUserData. Both command
 * tables use the same reader, which asks inMelee() only about the collection bonus. The remoulds
 * are read before the players, because the card form refers to reformAddDic. Neither table has a
 * swap or takeOff command.
 */
#include "Model/Squads/NationLineup/NationLineupModel.h"

#include <numeric>

#include "Model/Readers/EquipmentReader.h"
#include "Model/Squads/Shared/SquadReader.h"
#include "Util/Team/NationUserData.h"
#include "engine/base/json.h"

namespace {

// The type of an entry is a kind of attribute. Unknown types count as the first kind.
void readCollection(const Json::Value& entries, KindValues& sums) {
  // Reset first, so that a response without entries leaves every sum at 0.
  sums = {};
  for (const Json::Value& entry : entries) {
    const auto* kind = std::ranges::find(power::kShownKinds, integer(entry, "type"));
    const auto slot = kind == std::end(power::kShownKinds) ? 0 : kind - power::kShownKinds;
    // Assigned, not added: a later entry for the same slot replaces the earlier one.
    sums[static_cast<size_t>(slot)] = integer(entry, "value");
  }
  // The last slot holds the total of those before it: 10 and 5 with the rest at 0 give 15.
  sums.back() = std::accumulate(sums.begin(), sums.end() - 1, 0);
}

bool onGetNationLineupInfoCb(const Json::Value& data) {
  static constexpr FieldOf<PlayerInstanceVo> kCopied[] = {FIELDS(PlayerInstanceVo, IndexId, RentStatus)};
  NationUserData& nation = *NationUserData::getInstance();
  nation.setFormationId(integer(data, "formatId"));
  nation.setBonus.value = integer(data, "clubAdd");
  nation.setBonus.club = integer(data, "clubAddId");
  nation.setClubId(integer(data, "clubId"));
  // In the melee the null list has no entries, which clears the bonus left from the nation's
  // lineup.
  readCollection(nation.inMelee() ? Json::Value::nullSingleton() : list(data, "equipCollectAdd"),
                 nation.equipCollectAdd);
  readEquipment(list(data, "eqList"), nation.equipmentDic, nation.equipSoulDic);
  readEquipRemoulds(list(data, "equipReformAtt"), nation.equipRemouldDic);
  readOwnersLists(data, nation);
  // readWornKit() keeps the old bonuses if the response has no addList, so they are cleared here.
  nation.clothAddDic.clear();
  readWornKit(data, nation, false);

  // Unlike the form that readSquadPlayers() builds itself, this one gets no honour players.
  CardForm form = CardForm::squad(&nation.reformAddDic, nullptr);
  form.more = kCopied;
  form.specialClub = CardForm::kTablesClub;
  form.relations = true;
  form.nobody = "";
  readSquadPlayers(data, nation, form);
  // A missing section doesn't make the load fail.
  return true;
}

}  // namespace

constinit const LineupRequests NationLineupModel::kRequests{
    .load = 1908, .save = 1909, .loaded = &onGetNationLineupInfoCb};
constinit const LineupRequests NationLineupModel::kMeleeRequests{
    .load = 2038, .save = 2039, .loaded = &onGetNationLineupInfoCb};
