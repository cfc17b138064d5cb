#pragma once
#include "Data/Items/TeensData.h"
#include "Model/Staff/Teens/TeensRecords.h"

// Each assessment gives a youth player one item of its kind, which can be changed later at a price.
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
  int percent = 0;  // of a bonus
  std::string name{};
  std::string code{};           // as the server takes and keeps it
  std::string caption() const;  // name and percentage
};
Item itemOfCode(int kind, const std::string& code);
Item itemOfOption(int kind, const ReformItemVo& option);
Item itemOfPlayer(int kind, const PlayerInstanceVo& player);  // without a code; id 0: he has none yet
void give(PlayerInstanceVo& player, int kind, const Item& item);

struct Offer {
  Dictionary<ReformItemVo> options;
  int percent = 0;  // one for all bonuses
};
Offer offerOf(const TeensPlayerAssessVo& row, int teamIcon);
size_t choicesOf(const TeensPlayerAssessVo& row, int teamIcon);  // with a single one there is nothing to choose

std::string positionName(int position);

// What an assessment asks of the eight attributes: most of the main one, less of the rest of its line.
TeensPlayerAttInfoVo::Eight targets(int total, int ofMain, int mainKind);

}  // namespace assess
