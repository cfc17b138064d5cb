#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Util/Team/UserData.h"

// Computes what equipment adds to the player who wears it. Every mode with a lineup of its own has equipment of its
// own.
class EquipPower {
 public:
  using Pieces = Dictionary<EquipmentInstanceVo>;           // by instance id
  using Remoulds = Dictionary<Dictionary<EquipRemouldVo>>;  // by instance id, then by slot 1-5
  // The soul's id, by the instance id of the piece that holds it, then by slot.
  using Souls = Dictionary<Dictionary<Box<long long>>>;
  // The rules in which the modes differ.
  struct Rule {
    long long EquipmentInstanceVo::*wearer = &EquipmentInstanceVo::mPid;
    bool identification = true;
    // Whether all slots of a kind count for an identified set; otherwise only the last one does.
    bool slotsAddUp = true;
    bool wholeBoost = false;  // whether the first attribute is cut to a whole number before souls and slots raise it
  };
  EquipPower(const Pieces& pieces, const Remoulds& remoulds, const Souls& souls)
      : EquipPower(pieces, remoulds, souls, {}) {}
  EquipPower(const Pieces& pieces, const Remoulds& remoulds, const Souls& souls, const Rule& rule)
      : pieces_(pieces), remoulds_(remoulds), souls_(souls), rule_(rule) {}

  bool countsIdentification() const { return rule_.identification; }
  // Returns the power that a player's equipment adds. Adds the part of each attribute kind to "shares".
  int ofPlayer(long long playerId, power::Kinds<double>& shares) const;
  int ofKind(long long playerId, int kind) const;
  Dictionary<IdentifySet> identifySets(long long playerId) const;
  // Returns the sets of pieces that are worn together.
  Dictionary<IdentifySet> identifySets(const std::vector<const EquipmentInstanceVo*>& pieces) const;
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
