#pragma once
#include "Data/Records/CoachInfoVo.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Util/Power/CoachUtil.h"

// Shared by all screens that show a coach.

enum CoachStatus { kCoachNotOwned, kCoachOwned, kCoachInTraining };

struct CoachAttribute {
  int CoachInstanceVo::*value, CoachInstanceVo::*grow;  // current value, and growth in thousandths
  int CoachInfoVo::*gain;
};
// In the order in which the screens show them: shooting, passing, dribbling, clearance, tackling, marking, saves,
// one-on-one.
inline constexpr CoachAttribute kCoachAttributes[] = {
    {&CoachInstanceVo::mCurSheMen, &CoachInstanceVo::mCurShemenGrow, &CoachInfoVo::mShemen},
    {&CoachInstanceVo::mCurChuanQiu, &CoachInstanceVo::mCurChuanqiuGrow, &CoachInfoVo::mChuanqiu},
    {&CoachInstanceVo::mCurDaiQiu, &CoachInstanceVo::mCurDaiQiuGrow, &CoachInfoVo::mDaiqiu},
    {&CoachInstanceVo::mCurJieWei, &CoachInstanceVo::mCurJieweiGrow, &CoachInfoVo::mJiewei},
    {&CoachInstanceVo::mCurQiangDuan, &CoachInstanceVo::mCurQiangduanGrow, &CoachInfoVo::mQiangduan},
    {&CoachInstanceVo::mCurDingRen, &CoachInstanceVo::mCurDingrenGrow, &CoachInfoVo::mDingren},
    {&CoachInstanceVo::mCurPuJiu, &CoachInstanceVo::mCurPujiuGrow, &CoachInfoVo::mPujiu},
    {&CoachInstanceVo::mCurVS, &CoachInstanceVo::mCurVSGrow, &CoachInfoVo::mVs1}};

std::string coachTacticName(const CoachInstanceVo& coach);  // name of his tactic in the set of tactics that matches use
std::string coachTacticLine(const CoachInstanceVo& coach);  // name of the tactic, with the coach's bonus
std::string coachTypeLine(const CoachInstanceVo& coach);

Ref<ConfigCoachItem> coachItemOf(const CoachInstanceVo& coach);  // has a copy of the coach; used for heads and cards

// Argument of the door "CoachCardInfoLayer". With a plain ConfigCoachItem the card has none of the buttons below.
struct ShownCoach : ConfigCoachItem {
  bool confirm = false;  // adds a button that closes the card and posts "coachselectbattle"
  bool develop = false;  // adds the buttons that develop the coach
};
void openCoachCard(const CoachInstanceVo& coach, bool confirm, bool develop);
void openCatalogueCoach(int coachId);  // shows the coach with one star and level 1
