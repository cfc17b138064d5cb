#include "Data/Items/CommonEquipmentSoul.h"

#include "Data/CoreHooks.h"

namespace {

constexpr FieldOf<EquipSoulAddVo> kAdd[] = {FIELDS(EquipSoulAddVo, Id, Type, Level, Piv)};
constexpr FieldOf<EquipSoulActiveVo> kActive[] = {FIELDS(EquipSoulActiveVo, Id, Star, Count, Piv)};
const Table<EquipSoulAddVo> addTable{Db::Equip, "common_equipment_second_add", kAdd};
const Table<EquipSoulActiveVo> activeTable{Db::Equip, "common_equipment_second_active", kActive};

long long addKey(int type, int level) { return type * 1'000'000LL + level; }

EquipmentInstanceVo* soulOf(long long hostId, const CommonEquipmentSoul::Pieces& pieces,
                            const CommonEquipmentSoul::Links& links) {
  const auto* slots = links.at(hostId);
  const Box<long long>* soul = slots ? slots->at(1) : nullptr;
  return soul ? pieces.at(soul->value) : nullptr;
}

}  // namespace

int CommonEquipmentSoul::getEquipSoulAddValue(int type, int value) {
  const auto& adds = adds_.get(
      [](auto& into) { addTable.all(into, [](const auto& add) { return addKey(add.getType(), add.getLevel()); }); });
  const EquipSoulAddVo* add = adds.at(addKey(type, type == 2 ? value / 10 * 10 : value));
  return add ? add->getPiv() : 0;
}

const Dictionary<EquipSoulActiveVo>& CommonEquipmentSoul::actives() {
  return actives_.get([](auto& into) { activeTable.all(into, &EquipSoulActiveVo::mStar, "order by star asc"); });
}

int CommonEquipmentSoul::getEquipSoulActiveValue(int star) {
  const EquipSoulActiveVo* active = actives().at(star);
  return active ? active->getPiv() : 0;
}

int CommonEquipmentSoul::getEquipAllAdd(const EquipmentInstanceVo& host) {
  const OwnClub club = coreHooks.club();
  return getEquipAllAdd(host, club.equipment, club.souls);
}

int CommonEquipmentSoul::getEquipAllAdd(const EquipmentInstanceVo& host, const Pieces& pieces, const Links& links) {
  const auto* slots = host.getStar() > 7 ? links.at(host.getId()) : nullptr;
  if (!slots || slots->empty()) return 0;
  const EquipmentInstanceVo* soul = soulOf(host.getId(), pieces, links);
  int sum = soul ? getEquipSoulAddValue(1, soul->getStar()) + getEquipSoulAddValue(2, soul->getLevel()) : 0;
  for (auto [star, active] : actives()) {
    if (star < 4 || star > kSameEquipment) continue;
    const bool met = soul && (star == kSameEquipment ? soul->getEid() == host.getEid() : soul->getStar() >= star);
    if (met >= active.getCount()) sum += active.getPiv();
  }
  return sum * 10;
}

void CommonEquipmentSoul::exchangeSoulEquipData(long long playerId, long long hostId, const Pieces& pieces,
                                                Links& links) {
  if (hostId <= 0) return;
  EquipmentInstanceVo* soul = soulOf(hostId, pieces, links);
  if (soul) {
    soul->setSoulPayerId(std::max(playerId, 0LL));
    soul->setSoulEquipId(playerId > 0 ? hostId : 0);
    if (playerId <= 0) soul->setSoulPosition(0);
  }
  if (playerId <= 0) links.remove(hostId);
}
