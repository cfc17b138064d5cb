#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Table.h"

// The bonus of a soul for its star (type 1), or for its level in steps of ten (type 2).
struct EquipSoulAddVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Level)
  FIELD(int, Piv)
};

// An additional bonus for souls that have reached a star. With star 99 it is for souls that are the same equipment as
// their host.
struct EquipSoulActiveVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Star)
  FIELD(int, Count)  // number of such souls needed
  FIELD(int, Piv)
};

// A piece of more than seven stars, the host, can carry another piece as its soul.
class CommonEquipmentSoul : public Reader<CommonEquipmentSoul> {
 public:
  using Pieces = Dictionary<EquipmentInstanceVo>;        // by id
  using Links = Dictionary<Dictionary<Box<long long>>>;  // id of the soul, by host id and then by slot

  static constexpr int kSameEquipment = 99;

  const Dictionary<EquipSoulActiveVo>& actives();  // by star, ascending
  int getEquipSoulAddValue(int type, int value);
  int getEquipSoulActiveValue(int star);
  int getEquipAllAdd(const EquipmentInstanceVo& host);  // bonus per mille, for one of the club's own pieces
  int getEquipAllAdd(const EquipmentInstanceVo& host, const Pieces& pieces, const Links& links);

  // Called after the host has got another wearer. The soul follows; with a player id of 0 the soul is removed.
  void exchangeSoulEquipData(long long playerId, long long hostId, const Pieces& pieces, Links& links);

 private:
  config::Kept<Dictionary<EquipSoulAddVo>> adds_;
  config::Kept<Dictionary<EquipSoulActiveVo>> actives_;
};
