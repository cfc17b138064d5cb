#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/TeamRecords.h"

constexpr int kFirstGrowingStar = 4;  // lowest star at which a piece can be evolved and remoulded
constexpr int kMostPlainStars = 7;    // with more stars, a piece can have a soul
constexpr int kLastStar = 10;
constexpr int kOpenRemouldSlot = 4;     // grade of an open slot that is still empty; a locked slot has 0
constexpr int kRemouldPerMille = 1000;  // type of a slot's second attribute that raises the piece's first one

inline bool isRemoulded(const EquipRemouldVo& slot) { return slot.getAddLevel() >= 1 && slot.getAddLevel() <= 3; }

// Argument of the doors to the screens that train a piece.
struct EquipToTrain {
  long long equipId = 0;
  int tab = 0;
  int bestWorldCupStatus = 0;
};

// The kinds of training that are offered for a piece. Kinds whose buttons have the same position are never shown
// together.
struct EquipTraining {
  // "Max": disabled, since the piece has reached the maximum.
  enum State { Hidden, Off, Max, On, OnAtMax, OnUntouched };
  State levelUp = Off, evolve = Hidden, breakThrough = Hidden, addSoul = Hidden;
  State remould = Hidden, identify = Hidden, convert = Hidden;

  struct Allowed {  // allowed by the team's level
    bool growth = true, remould = true, identify = true;
    bool ownPiece = true;  // false: the piece belongs to another competition
  };
  static EquipTraining of(const EquipmentInstanceVo& piece, const Dictionary<EquipRemouldVo>& slots,
                          const Allowed& allowed);
  bool operator==(const EquipTraining&) const = default;
};
