#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Grounds/ClubSkill/ClubSkillTables.h"

class LabelCoin;

// Neither pop sends anything or closes itself: the screen does both when it hears their notifications.

// One skill: what it gives now, and what its next level gives and costs.
class ClubSkillUpgradePop : public Pop {
 public:
  static constexpr const char* kUpgrade = "ClubSkillUpgradePop.upgrade";  // with the skill's ClubSkillDataVo
  static constexpr const char* kClose = "ClubSkillUpgradePop.close";

  explicit ClubSkillUpgradePop(const Ref<ClubSkillTables>& tables) : tables_(tables) {}
  bool init() override;
  void updateInfo(int propNum, const ClubSkillVo& skill);
  int skillId() const { return skillId_; }

 private:
  bool showCosts(int propNum, const ClubSkillLevelVo* next);  // whether the club can pay them
  void addBonus(int level, float x, Size size);
  void addCondition(const std::string& condition, bool met);
  void upgradeBtnCb();
  void closeBtnCb() { notifications::post(kClose); }

  Ref<ClubSkillTables> tables_;
  int skillId_ = 0;
  Widget *panel_ = nullptr, *texts_ = nullptr;
};

// How many days of limit break to buy.
class ClubSkillBreakPop : public Pop {
 public:
  static constexpr const char* kBreak = "ClubSkillBreakPop.break";  // with the days
  static constexpr const char* kClose = "ClubSkillBreakPop.close";

  // A limit break never has more than a week left.
  static int daysThatFit(long long secondsLeft) { return static_cast<int>((7 * 86400 - secondsLeft) / 86400); }

  ClubSkillBreakPop(long long secondsLeft, int costPerDay)
      : maxDays_(daysThatFit(secondsLeft)), costPerDay_(costPerDay) {}
  bool init() override;

 private:
  void setDays(int days);
  void addBtnCb() { setDays(days_ + 1); }
  void minusBtnCb() { setDays(days_ - 1); }
  void okBtnCb() { notifications::post(kBreak, days_); }
  void cancelBtnCb() { notifications::post(kClose); }

  int days_ = 1, maxDays_;
  long long costPerDay_;
  Widget* panel_ = nullptr;
  LabelCoin* price_ = nullptr;
};
