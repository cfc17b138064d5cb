#pragma once
#include "Data/Record.h"

// The team as a whole: level, money, stamina and the levels of its buildings.
struct TeamInfoVo : BaseObject {
  FIELD(int, Level)
  FIELD(long long, Experience)
  FIELD(int, Tili)    // stamina
  FIELD(int, Jingli)  // energy
  FIELD(std::string, TeamName)
  FIELD(int, Icon)  // the club that the user chose
  FIELD(int, Gold)
  FIELD(long long, Coin)
  FIELD(int, Vip)
  FIELD(int, VipDiamond)  // diamonds that count towards the VIP level
  FIELD(int, CombatPower)
  FIELD(int, formationId)
  FIELD(std::string, RegistDate)
  FIELD(int, Diamond)
  FIELD(int, TiliTime)
  FIELD(int, JingliTime)
  FIELD(int, Score)
  FIELD(int, Gem)
  FIELD(int, QianliProp)
  FIELD(int, EquipProp)
  FIELD(int, Club)  // the club whose kits are worn
  FIELD(int, Privilege)
  FIELD(int, PrivilegeDay)
  FIELD(int, AtkTactics)
  FIELD(int, DefTactics)
  FIELD(int, Prestige)
  FIELD(int, Yinji)
  FIELD(int, LeagueRank)
  FIELD(int, GuildStatus)
  FIELD(int, StadiumLevel)
  FIELD(int, CoachHallLevel)
  FIELD(int, InfirmaryLevel)
  FIELD(int, AdvertiseLevel)
  FIELD(int, BallfanLevel)
  FIELD(int, ManagerBuildingLevel)
  FIELD(int, Qiuhun)
  FIELD(int, Chips)
  FIELD(int, PlayerColLevel)
  FIELD(int, PlayerColPro)
  FIELD(int, RiseGem)
  FIELD(std::string, NickName)
};
