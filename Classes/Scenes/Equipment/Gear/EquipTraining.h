#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/TeamRecords.h"

constexpr int kFirstGrowingStar = 4;  // from here a piece is evolved and remoulded
constexpr int kMostPlainStars = 7;    // above, it takes a soul
constexpr int kLastStar = 10;
constexpr int kOpenRemouldSlot = 4;     // in place of a grade; 0 is a locked one
constexpr int kRemouldPerMille = 1000;  // in place of a slot's second attribute: raises the piece's first

inline bool isRemoulded(const EquipRemouldVo& slot) { return slot.getAddLevel() >= 1 && slot.getAddLevel() <= 3; }

// What the doors of the screens that train a piece are opened with.
struct EquipToTrain {
  long long equipId = 0;
  int tab = 0;
  int bestWorldCupStatus = 0;
};

// Which ways of training a piece are offered. Those that share a place take turns.
struct EquipTraining {
  enum State { Hidden, Off, Max, On, OnAtMax, OnUntouched };  // "Max": off, as there is no more to gain
  State levelUp = Off, evolve = Hidden, breakThrough = Hidden, addSoul = Hidden;
  State remould = Hidden, identify = Hidden, convert = Hidden;

  struct Allowed {  // by the team's level
    bool growth = true, remould = true, identify = true;
    bool ownPiece = true;  // not one of another competition
  };
  static EquipTraining of(const EquipmentInstanceVo& piece, const Dictionary<EquipRemouldVo>& slots,
                          const Allowed& allowed);
  bool operator==(const EquipTraining&) const = default;
};
