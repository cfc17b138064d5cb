#pragma once
#include <array>

#include "Data/Records/PlayerInstanceVo.h"

struct EquipmentInstanceVo;

// The power of a player worked out by hand: from his attributes, his equipment, the stadium and the relations that are
// switched on. It knows nothing of the club.
struct CalcPower {
  static constexpr int kKinds = 12, kFirstKind = 5;  // the attributes, in the order of the card
  struct Line {
    int attribute = 0;   // with its potential
    int relations = 0;   // percent
    int equipment = 0;   // power that the equipment brings to it
    int power = 0;       // in all
    double stadium = 0;  // percent
  };

  static int attributeOf(const PlayerInstanceVo& player, int place);

  PlayerInstanceVo player;
  Dictionary<EquipmentInstanceVo> equipment;  // by slot
  IntDictionary activeRelations;              // 1: on
  int stadiumLevel = 0;

  int total(std::array<Line, kKinds>& lines) const;
  static int valueOf(const EquipmentInstanceVo& piece, int which);  // of its first (1) or second (2) attribute; 0: none
};
