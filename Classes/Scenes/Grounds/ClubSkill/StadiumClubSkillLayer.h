/*
 * Declares the screen that keeps the club's skill state beside the widgets that show it. Responses
 * replace the state, and the two popups receive parts of it and report back through callbacks.
 */
#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Grounds/ClubSkill/ClubSkillPops.h"

class CommonTimer;

// The tree of the club's skills, and their limit break.
class StadiumClubSkillLayer : public SubLayer {
 public:
  ~StadiumClubSkillLayer() override;
  bool init() override;
  void onEnter() override;

 private:
  void addHeader();
  void requestInfo();
  void onInfo(ClubSkillModel& model);
  void takeSkills(const ClubSkillModel& model);
  void takeBreak(const ClubSkillModel& model);
  void updateSkill(const ClubSkillVo& skill);
  long long secondsLeft() const;  // of the limit break
  void updateBreakBtn();

  void skillCb(Widget* icon);
  void requestUpgrade(int skill);
  void upgradeCb(ClubSkillModel& model);
  void breakBtnCb();
  void requestBreak(int days);
  void breakCb(ClubSkillModel& model);
  void ruleBtnCb();

  // Shared with each upgrade popup, which holds a reference of its own.
  Ref<ClubSkillTables> tables_;
  Dictionary<ClubSkillVo> skills_;
  int skillLevel_ = 0, openLevel_ = 0, propNum_ = 0;
  std::optional<int> dayPrice_;  // empty before the first response
  long long breakEnds_ = 0;      // on the game clock

  // These plain pointers do not own their widgets. They are set in init, so no response may be
  // handled before it has run.
  Widget* root_ = nullptr;
  PictureTextView* level_ = nullptr;
  Node *timeCaption_ = nullptr, *breakMark_ = nullptr;
  CommonTimer* timer_ = nullptr;
  LabelCoin* props_ = nullptr;
  ControlButton* breakButton_ = nullptr;
  // Weak, because the player can close a popup while a request is still running.
  Weak<ClubSkillUpgradePop> upgradePop_;
  Weak<ClubSkillBreakPop> breakPop_;
  Pending<ClubSkillModel> request_;
};
