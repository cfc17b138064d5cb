#pragma once
#include "Data/Records/CoachInfoVo.h"
#include "Data/Records/DisplayRecords.h"
#include "Util/Power/CoachUtil.h"

// What all screens of the coaches say and ask about one of them.

enum CoachStatus { kCoachNotOwned, kCoachOwned, kCoachInTraining };

struct CoachAttribute {
  int CoachInstanceVo::*value, CoachInstanceVo::*grow;  // as he is now; the growth in thousandths
  int CoachInfoVo::*gain;
};
// In the order of the screens: shooting, passing, dribbling, clearance, tackling, marking, saves, one-on-one.
inline constexpr CoachAttribute kCoachAttributes[] = {
    {&CoachInstanceVo::mCurSheMen, &CoachInstanceVo::mCurShemenGrow, &CoachInfoVo::mShemen},
    {&CoachInstanceVo::mCurChuanQiu, &CoachInstanceVo::mCurChuanqiuGrow, &CoachInfoVo::mChuanqiu},
    {&CoachInstanceVo::mCurDaiQiu, &CoachInstanceVo::mCurDaiQiuGrow, &CoachInfoVo::mDaiqiu},
    {&CoachInstanceVo::mCurJieWei, &CoachInstanceVo::mCurJieweiGrow, &CoachInfoVo::mJiewei},
    {&CoachInstanceVo::mCurQiangDuan, &CoachInstanceVo::mCurQiangduanGrow, &CoachInfoVo::mQiangduan},
    {&CoachInstanceVo::mCurDingRen, &CoachInstanceVo::mCurDingrenGrow, &CoachInfoVo::mDingren},
    {&CoachInstanceVo::mCurPuJiu, &CoachInstanceVo::mCurPujiuGrow, &CoachInfoVo::mPujiu},
    {&CoachInstanceVo::mCurVS, &CoachInstanceVo::mCurVSGrow, &CoachInfoVo::mVs1}};

std::string coachTacticName(const CoachInstanceVo& coach);  // of the set of tactics that the matches use
std::string coachTacticLine(const CoachInstanceVo& coach);  // with his bonus
std::string coachTypeLine(const CoachInstanceVo& coach);

Ref<ConfigCoachItem> coachItemOf(const CoachInstanceVo& coach);  // a copy, for heads and cards

// What the door "CoachCardInfoLayer" gets; a plain ConfigCoachItem is only looked at.
struct ShownCoach : ConfigCoachItem {
  bool confirm = false;  // a button that closes the card and posts "coachselectbattle"
  bool develop = false;  // the buttons that develop him
};
void openCoachCard(const CoachInstanceVo& coach, bool confirm, bool develop);
void openCatalogueCoach(int coachId);  // with one star and level 1
