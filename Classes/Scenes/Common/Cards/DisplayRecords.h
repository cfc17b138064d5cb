#pragma once
#include "Data/Club/ManagerData.h"
#include "Data/Coaches/CoachData.h"
#include "Data/Items/BadgeInfo.h"
#include "Data/Items/DebrisData.h"
#include "Data/Items/FightSpiritData.h"
#include "Data/Items/Property.h"
#include "Data/Items/TeamClothData.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"

// The content of a list's cell: a copy of the thing shown, and how the list shows it.
struct ConfigItem : BaseObject {
  FIELD(bool, Selected)
  FIELD(long long, Score)  // by which the list is sorted
};

struct ConfigCardItem : ConfigItem {
  ConfigCardItem() = default;
  explicit ConfigCardItem(const PlayerInstanceVo& player) : playerVo(player) {}
  FIELD(bool, SelfPlayer)
  FIELD(bool, HavePlayer)
  FIELD(int, CardNum)
  FIELD(int, OldStatus)
  FIELD(bool, CheckVisible)
  PlayerInstanceVo playerVo;
};
struct GearStore;
struct ConfigEquipItem : ConfigItem {
  FIELD(std::string, PlayerName)  // the wearer's name; PlayerPos is his position
  FIELD(int, PlayerPos)
  FIELD(int, EquipNum)
  EquipmentInstanceVo equipVo;
  GearStore (*gear)() = nullptr;  // equipment of the squad that has the piece; null: the club's
};
struct ConfigPropertySmallItem : ConfigItem {
  Ref<PropertyVo> propertyVo;
};
struct ConfigDebrisItem : ConfigItem {
  FIELD(int, DebrisNum)
  DebrisVo debrisVo;
};
struct ConfigBadgeItem : ConfigItem {
  FIELD(int, Num)
  BadgeVo badgeVo;
};
struct ConfigClothItem : ConfigItem {
  FIELD(int, ClothNum)
  FIELD(int, DebrisId)
  FIELD(int, OldStatus)
  FIELD(bool, CheckVisible)
  TeamClothVo clothVo;
};
struct CongigFightSpiritItem : ConfigItem {
  FIELD(std::string, Name)
  FIELD(int, ShowWearName)
  FIELD(int, Num)
  FIELD(int, Idx)
  FIELD(int, ShowBtn)
  FightSpiritVo fightSpiritVo;
};
struct ConfigCoachItem : ConfigItem {
  FIELD(int, CardNum)
  FIELD(int, StarNum)
  FIELD(int, NeedUpdate, 1)
  CoachInstanceVo coachVo;
};
struct ConfigClerkItem : ConfigItem {
  FIELD(int, CardNum)
  ClerkInstanceVo clerkVo;
};
