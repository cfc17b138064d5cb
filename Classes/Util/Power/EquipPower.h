#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Util/Team/UserData.h"

// What equipment brings to the one who wears it. Every mode with a lineup of its own has pieces of its own.
class EquipPower {
 public:
  using Pieces = Dictionary<EquipmentInstanceVo>;           // instance id
  using Remoulds = Dictionary<Dictionary<EquipRemouldVo>>;  // instance id, then slot 1-5
  using Souls = Dictionary<Dictionary<Box<long long>>>;     // the host's instance id, then slot
  // What the modes reckon differently.
  struct Rule {
    long long EquipmentInstanceVo::*wearer = &EquipmentInstanceVo::mPid;
    bool identification = true;
    bool slotsAddUp = true;   // for an identified set; else the last slot of a kind counts
    bool wholeBoost = false;  // slots that boost the first attribute take it as a whole number
  };
  EquipPower(const Pieces& pieces, const Remoulds& remoulds, const Souls& souls)
      : EquipPower(pieces, remoulds, souls, {}) {}
  EquipPower(const Pieces& pieces, const Remoulds& remoulds, const Souls& souls, const Rule& rule)
      : pieces_(pieces), remoulds_(remoulds), souls_(souls), rule_(rule) {}

  bool countsIdentification() const { return rule_.identification; }
  int ofPlayer(long long playerId, power::Kinds<double>& shares) const;  // adds what each kind brings
  int ofKind(long long playerId, int kind) const;
  Dictionary<IdentifySet> identifySets(long long playerId) const;
  Dictionary<IdentifySet> identifySets(const std::vector<const EquipmentInstanceVo*>& pieces) const;  // worn together
  IntDictionary identifyValues(long long playerId) const;

  IntDictionary remouldOf(long long equipmentId) const;
  int remouldOf(long long equipmentId, int kind, bool first) const;
  int remouldScore(long long equipmentId) const;
  void shownSlots(Dictionary<EquipRemouldVo>& slots, long long equipmentId, int star) const;

 private:
  struct Worn;
  Worn worn(const EquipmentInstanceVo& piece) const;
  int boostOf(const Worn& worn) const;
  std::vector<Worn> wornBy(long long playerId) const;
  Dictionary<IdentifySet> setsOf(const std::vector<Worn>& pieces) const;

  const Pieces& pieces_;
  const Remoulds& remoulds_;
  const Souls& souls_;
  const Rule rule_;
};
