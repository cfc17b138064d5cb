#pragma once
#include <array>

#include "Data/Records/PlayerInstanceVo.h"

struct EquipmentInstanceVo;

// Computes a player's power from the values given here alone: his attributes, his equipment, the stadium's level and
// the relations that are switched on. The club's data is not used.
struct CalcPower {
  static constexpr int kKinds = 12, kFirstKind = 5;  // number of attributes on a card, and the type of the first
  struct Line {
    int attribute = 0;   // including the potential put into it
    int relations = 0;   // percent
    int equipment = 0;   // power that the equipment adds
    int power = 0;       // the line's total
    double stadium = 0;  // percent
  };

  static int attributeOf(const PlayerInstanceVo& player, int place);

  PlayerInstanceVo player;
  Dictionary<EquipmentInstanceVo> equipment;  // by slot
  IntDictionary activeRelations;              // 1: active
  int stadiumLevel = 0;

  int total(std::array<Line, kKinds>& lines) const;
  // Returns the value of the piece's first (1) or second (2) attribute, or 0 if the piece lacks it.
  static int valueOf(const EquipmentInstanceVo& piece, int which);
};
