#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Table.h"

// What a soul brings by its star (type 1) or by its level in steps of ten (type 2).
struct EquipSoulAddVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Level)
  FIELD(int, Piv)
};

// A further bonus, for souls that have reached a star, or (star 99) that are the same equipment as their host.
struct EquipSoulActiveVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Star)
  FIELD(int, Count)  // of such souls
  FIELD(int, Piv)
};

// A piece of more than seven stars, the host, can carry another piece as its soul.
class CommonEquipmentSoul : public Reader<CommonEquipmentSoul> {
 public:
  using Pieces = Dictionary<EquipmentInstanceVo>;        // by id
  using Links = Dictionary<Dictionary<Box<long long>>>;  // by the host's id: slot -> the soul's id

  static constexpr int kSameEquipment = 99;

  const Dictionary<EquipSoulActiveVo>& actives();  // by star, rising
  int getEquipSoulAddValue(int type, int value);
  int getEquipSoulActiveValue(int star);
  int getEquipAllAdd(const EquipmentInstanceVo& host);  // per mille; with the club's own pieces
  int getEquipAllAdd(const EquipmentInstanceVo& host, const Pieces& pieces, const Links& links);

  // After the host has changed hands; a player id of 0 takes the soul off it.
  void exchangeSoulEquipData(long long playerId, long long hostId, const Pieces& pieces, Links& links);

 private:
  config::Kept<Dictionary<EquipSoulAddVo>> adds_;
  config::Kept<Dictionary<EquipSoulActiveVo>> actives_;
};
