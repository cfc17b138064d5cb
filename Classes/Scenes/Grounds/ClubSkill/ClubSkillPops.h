#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Grounds/ClubSkill/ClubSkillTables.h"

class LabelCoin;

// One skill: its bonus now, and the bonus and price of its next level.
class ClubSkillUpgradePop : public Pop {
 public:
  ClubSkillUpgradePop(const Ref<ClubSkillTables>& tables, Call<int> upgrade) : tables_(tables), upgrade_(upgrade) {}
  bool init() override;
  void updateInfo(int propNum, const ClubSkillVo& skill);
  int skillId() const { return skillId_; }

 private:
  bool showCosts(int propNum, const ClubSkillLevelVo* next);  // returns whether the club can pay
  void addBonus(int level, float x, Size size);
  void addCondition(const std::string& condition, bool met);
  void upgradeBtnCb();

  const Ref<ClubSkillTables> tables_;
  const Call<int> upgrade_;  // called with the skill's id
  int skillId_ = 0;
  Widget *panel_ = nullptr, *texts_ = nullptr;
};

// Asks how many days of limit break to buy. The pop stays open until the purchase has succeeded.
class ClubSkillBreakPop : public Pop {
 public:
  // Returns how many days can be bought: a limit break never has more than a week left.
  static int daysThatFit(long long secondsLeft) { return static_cast<int>((7 * 86400 - secondsLeft) / 86400); }

  ClubSkillBreakPop(long long secondsLeft, int costPerDay, Call<int> buy)
      : maxDays_(daysThatFit(secondsLeft)), costPerDay_(costPerDay), buy_(buy) {}
  bool init() override;

 private:
  void setDays(int days);
  void addBtnCb() { setDays(days_ + 1); }
  void minusBtnCb() { setDays(days_ - 1); }
  void okBtnCb() { buy_(days_); }

  int days_ = 1, maxDays_;
  long long costPerDay_;
  const Call<int> buy_;
  Widget* panel_ = nullptr;
  LabelCoin* price_ = nullptr;
};
