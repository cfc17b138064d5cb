/*
 * Works out the attributes of single coaches, adds them up into the club's bonus, and tells
 * whether a coach can advance or awaken. calcCoachDataItem has to run first, since
 * calcCoachBattleAddedProperty sums the current values that it stores. The sums go into a
 * dictionary with the keys 20 to 27, which the later steps change and copy to the team state. The
 * table kAttributes ties each attribute's fields to its group and its key.
 */
#include "Util/Power/CoachUtil.h"

#include <algorithm>

#include "Data/Coaches/CoachHallBit.h"
#include "Data/Coaches/CoachStudy.h"
#include "Util/Team/UserData.h"
#include "engine/base/single.h"
#include "engine/base/whole.h"

namespace {

using Coach = CoachInstanceVo;
// The order matters: these values index starGrow and awakeGrow, and shareOf adds 3 to get a
// group's position.
enum Group { Attack, Defence, Goal };

struct Attribute {
  Group group;
  int Coach::*base, Coach::*grow, Coach::*value, Coach::*valueGrow;
  int place;  // position in the club's bonus, whose key is 20 + place
  int CoachInfoVo::*club;
};
constexpr Attribute kAttributes[] = {
    {Attack, &Coach::mSheMen, &Coach::mShemenGrow, &Coach::mCurSheMen, &Coach::mCurShemenGrow, 0,
     &CoachInfoVo::mShemen},
    {Attack, &Coach::mChuanQiu, &Coach::mChuanqiuGrow, &Coach::mCurChuanQiu, &Coach::mCurChuanqiuGrow, 1,
     &CoachInfoVo::mChuanqiu},
    {Attack, &Coach::mDaiQiu, &Coach::mDaiQiuGrow, &Coach::mCurDaiQiu, &Coach::mCurDaiQiuGrow, 2,
     &CoachInfoVo::mDaiqiu},
    {Defence, &Coach::mJieWei, &Coach::mJieweiGrow, &Coach::mCurJieWei, &Coach::mCurJieweiGrow, 3,
     &CoachInfoVo::mJiewei},
    {Defence, &Coach::mQiangDuan, &Coach::mQiangduanGrow, &Coach::mCurQiangDuan, &Coach::mCurQiangduanGrow, 4,
     &CoachInfoVo::mQiangduan},
    {Defence, &Coach::mDingRen, &Coach::mDingrenGrow, &Coach::mCurDingRen, &Coach::mCurDingrenGrow, 5,
     &CoachInfoVo::mDingren},
    {Goal, &Coach::mPuJiu, &Coach::mPujiuGrow, &Coach::mCurPuJiu, &Coach::mCurPujiuGrow, 6, &CoachInfoVo::mPujiu},
    {Goal, &Coach::mVS, &Coach::mVSGrow, &Coach::mCurVS, &Coach::mCurVSGrow, 7, &CoachInfoVo::mVs1}};

// Returns how much of a coach's attribute counts at a position in the coach hall. Positions 1 and 2 are the head
// coaches, the others belong to one group each.
double shareOf(int place, Group group) {
  if (place == 1) return 0.7;
  if (place == 2) return 0.4;
  // Attack counts in full at position 3, defence at 4 and goal at 5. Any other pairing adds
  // nothing.
  return place == group + 3 ? 1 : 0;
}

}  // namespace

bool coachCanAdvance(const CoachInstanceVo& coach) {
  if (coach.getStar() >= kCoachTopStar) return false;
  // Without a row for this star and quality, he can't advance.
  const CoachGrowVo* row = CoachGrow::getInstance()->getCoachGrowByStar(coach.getStar(), coach.getQuality());
  return row && coach.getNum() >= row->getNeedStar();
}

bool coachCanAwaken(const CoachInstanceVo& coach) {
  if (coach.getStar() < kCoachTopStar || coach.getQuality() != kCoachTopQuality ||
      coach.getAwakeLevel() >= kCoachTopAwakening)
    return false;
  const CoachAwakeVo* next = CoachGrow::getInstance()->getCoachAwakenByLevel(coach.getAwakeLevel() + 1);
  return next && coach.getNum() >= next->getNeedCount() &&
         CoachUtil::getInstance()->getAwakeProNum() >= next->getNeedPropNum();
}

CoachUtil* CoachUtil::getInstance() { return single<CoachUtil>(); }

int CoachUtil::getCoachTacticsGrowAdd(int star, int quality) {
  return CoachGrow::getInstance()->getCoachGrowByStarAndQuality(star, quality);
}
void CoachUtil::getCoachTacticsGrow(int star, int quality, CoachGrowVo& row) {
  CoachGrow::getInstance()->getCoachGrowByStarAndQuality(star, quality, row);
}
void CoachUtil::getCoachPosOpenDic(Dictionary<CoachHallBitVo>& places) {
  CoachHallBit::getInstance()->getCoachPosOpen(places);
}

// Starts from the base fields each time, so repeated calls don't pile up. Leaves the coach as he
// is if his level is below 1, or his star or awakening is above the top.
void CoachUtil::calcCoachDataItem(Coach& coach, const TextDictionary<CoachGrowVo>* rows) {
  const int star = coach.getStar(), level = coach.getLevel(), awake = coach.getAwakeLevel();
  if (level < 1 || star > kCoachTopStar || awake > kCoachTopAwakening) return;
  const CoachGrowVo* row = rows ? rows->at(config::keyOf(coach.getQuality(), star))
                                : CoachGrow::getInstance()->getCoachGrowByStar(star, coach.getQuality());
  const CoachAwakeVo* awakening = awake > 0 ? CoachGrow::getInstance()->getCoachAwakenByLevel(awake) : nullptr;
  coach.setTactticsAdd((row ? row->getAddValue() : 0) + (awakening ? awakening->getTacticsValue() : 0));
  const int starGrow[] = {coach.getAttackGrow(), coach.getDefendGrow(), coach.getGkGrow()};
  const int awakeGrow[] = {coach.getAtkAwakeGrow(), coach.getDefAwakeGrow(), coach.getGkAwakeGrow()};
  for (const Attribute& a : kAttributes) {
    // For example, a growth of 40 with 10 more per star gives 60 at star 3 without awakening. With
    // a base of 100 and level 11, the value is 100 * 1.1 + 10 * 60 * 0.001 = 110.6 before toWhole.
    const int grow = coach.*a.grow + (star - 1) * starGrow[a.group] + awake * awakeGrow[a.group];
    coach.*a.valueGrow = grow;
    coach.*a.value = toWhole(coach.*a.base * (1 + 0.05 * (star - 1)) + (level - 1.0) * grow * 0.001);
  }
}

void CoachUtil::calcCoachBattleAddedProperty(const Coaches& coaches, IntDictionary& attributes) {
  // Kept as fractions until all coaches are in, so toWhole applies once per sum. Three coaches
  // with shooting 100 at the positions 1, 2 and 3 give 70 + 40 + 100 = 210.
  double sums[8] = {};
  for (auto [id, coach] : coaches)
    for (const Attribute& a : kAttributes) sums[a.place] += coach.*a.value * shareOf(coach.getCoachPos(), a.group);
  // Sets all eight keys, even to 0, since changeAttributes skips keys that don't exist.
  for (int place = 0; place < 8; ++place) attributes.set(20 + place, make<Box<int>>(toWhole(sums[place])));
}

void CoachUtil::calcCoachFormateAddedProperty(const Coaches& coaches, IntDictionary& attributes) {
  const int formation = user().teamInfo.getformationId();
  CoachStudy* studies = CoachStudy::getInstance();
  int rate = 0, points = 0;
  for (auto [id, coach] : coaches) {
    // A coach's first formation raises the rate, in 1/10000, and his second one adds points; the
    // second is only looked at if the first is another formation. With 10 points and a rate of
    // 1000, a value of 200 becomes (200 + 10) * 1.1 = 231.
    if (coach.getFormatId1() == formation) {
      if (coach.getFormatLevel1() > 0) rate += studies->getCoachStudyValue(coach.getFormatLevel1(), 1);
    } else if (coach.getFormatId2() == formation && coach.getFormatLevel2() > 0) {
      points += studies->getCoachStudyValue(coach.getFormatLevel2(), 2);
    }
  }
  changeAttributes(attributes, [&](int value) { return toWhole((value + points) * (1 + rate / 10000.0)); });
}

void CoachUtil::takeAttributes(const IntDictionary& attributes) { takeAttributes(attributes, user().coachInfo); }

void CoachUtil::takeAttributes(const IntDictionary& attributes, CoachInfoVo& into) {
  for (const Attribute& a : kAttributes)
    if (const Box<int>* value = attributes.at(20 + a.place)) into.*a.club = value->value;
}

void CoachUtil::addUpTactics(const Coaches& coaches, int Coach::*tactic, int count, CoachInfoVo& into) {
  // Old sums must go, as the loop only adds. Entries above "count" stay 0, and a coach whose
  // tactic is outside 1 to "count" is skipped.
  std::ranges::fill(into.tactics, 0);
  for (auto [id, coach] : coaches)
    if (const int which = coach.*tactic; which >= 1 && which <= count && coach.getTactticsAdd() > 0)
      into.tactics[which] += coach.getTactticsAdd();
}

int CoachUtil::checkAwakeTip(int coachId) {
  for (auto [id, coach] : user().coachDic)
    if ((coachId < 1 || id == coachId) && coachCanAwaken(coach)) return 1;
  return 0;
}
