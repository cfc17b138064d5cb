#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Grounds/ClubSkill/ClubSkillTables.h"

class LabelCoin;

// One skill: what it gives now, and what its next level gives and costs.
class ClubSkillUpgradePop : public Pop {
 public:
  ClubSkillUpgradePop(const Ref<ClubSkillTables>& tables, Call<int> upgrade) : tables_(tables), upgrade_(upgrade) {}
  bool init() override;
  void updateInfo(int propNum, const ClubSkillVo& skill);
  int skillId() const { return skillId_; }

 private:
  bool showCosts(int propNum, const ClubSkillLevelVo* next);  // whether the club can pay them
  void addBonus(int level, float x, Size size);
  void addCondition(const std::string& condition, bool met);
  void upgradeBtnCb();

  const Ref<ClubSkillTables> tables_;
  const Call<int> upgrade_;  // with the skill
  int skillId_ = 0;
  Widget *panel_ = nullptr, *texts_ = nullptr;
};

// How many days of limit break to buy. It stays until they are bought.
class ClubSkillBreakPop : public Pop {
 public:
  // A limit break never has more than a week left.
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
