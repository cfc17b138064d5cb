#pragma once
#include "Data/Items/TeensData.h"
#include "Model/Staff/Teens/TeensRecords.h"

// Each assessment gives a youth player an item of its kind: a skill, a bonus and the like. The item can be changed
// later for a price.
namespace assess {

enum Kind {
  kClub = 1,
  kPosition = 20,
  kSkill = 30,
  kPlayerType = 40,
  kFirstEquipment = 70,
  kFirstBonus = 80,
  kSecondEquipment = 90,
  kSecondBonus = 100
};

struct Item {
  int id = 0;
  int percent = 0;  // only for a bonus
  std::string name{};
  std::string code{};           // the form in which the server expects and stores the item
  std::string caption() const;  // name and percentage
};
Item itemOfCode(int kind, const std::string& code);
Item itemOfOption(int kind, const ReformItemVo& option);
Item itemOfPlayer(int kind, const PlayerInstanceVo& player);  // has no code; id 0: the player has no such item yet
void give(PlayerInstanceVo& player, int kind, const Item& item);

struct Offer {
  Dictionary<ReformItemVo> options;
  int percent = 0;  // the same for all options that are bonuses
};
Offer offerOf(const TeensPlayerAssessVo& row, int teamIcon);
size_t choicesOf(const TeensPlayerAssessVo& row, int teamIcon);  // 1: the player has nothing to choose

std::string positionName(int position);

// Returns the values that an assessment demands of the eight attributes: the highest for the main one, less for the
// others of its line.
TeensPlayerAttInfoVo::Eight targets(int total, int ofMain, int mainKind);

}  // namespace assess
