/*
 * Draws coaches and clerks as small squares and as large cards. Each setter first gives its record
 * to hold() and stops if that returns false, then adds the layers from the record's numbers and
 * ends with setFilled(). Many picture names contain such a number, so values outside the expected
 * range are skipped or limited before a name is formed. The small squares also get a mark for the
 * next step of growth, with or without a count such as "3/5", and a hidden grey mask that
 * setGrayEnabled() switches.
 */
#include "Scenes/Common/Cards/StaffItems.h"

#include <algorithm>

#include "Util/Phone/AuditUtil.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Power/ManagerUtil.h"
#include "Util/Team/UserData.h"

namespace {

// Posts from this number on share one picture: 100 and 250 both give "coachpos100.png".
constexpr int kElsewhere = 100;

const AuditUtil& art() { return *AuditUtil::getInstance(); }

}  // namespace

void CoachSmallItem::setConfigData(const Ref<ConfigCoachItem>& item, bool showLevel) {
  if (!hold(item)) return;
  const CoachInstanceVo& coach = item->coachVo;
  if (coach.getStar() > 0) put(formatted("headlight%d.png", coach.getStar()), kLight);
  Sprite* head = putHead(art().getSmallCoach(coach.getImage()), -4);
  head->setTag(kPicture);
  // The flag must choose the format and the number together: level 12 gives "Lv12", and three
  // cards give "x3".
  addCorner(*board(), showLevel ? "Lv%d" : "x%d", showLevel ? coach.getLevel() : item->getCardNum());
  if (coach.getCoachPos() >= 1 && coach.getCoachPos() <= 5)
    putAt(make<Sprite>(formatted("coachpos%d.png", coach.getCoachPos())), {width() - 5, 3}, {1, 0});
  addStarMark();
  if (coach.getAwakeLevel() > 0)
    putAt(make<Sprite>(formatted("coach_awake%d.png", coach.getAwakeLevel())), {15, 15})->setScale(0.7f);
  // The mask is created hidden under its tag, because setGrayEnabled() only toggles an existing
  // one and does nothing before this point.
  put("signinmask.png", kGrey)->setVisible(false);
  setFilled();
}

// Below the top star the mark compares held cards with the number needed for the next star. At the
// top star it goes through quality, awakening and the cards for the next awakening, and the first
// case that fits wins. Above the top star there is no mark.
void CoachSmallItem::addStarMark() {
  const CoachInstanceVo& coach = item()->coachVo;
  const int held = coach.getNum();
  const bool owned = coach.getStatus() > 0;
  if (coach.getStar() < kCoachTopStar) {
    CoachGrowVo row;
    if (item()->getNeedUpdate() == 1)
      CoachUtil::getInstance()->getCoachTacticsGrow(coach.getStar(), coach.getQuality(), row);
    // The growth table is read only if the item asks for an update; otherwise the item brings the
    // needed number itself. Holding 3 of 5 shows "3/5", while 5 of 5 shows the other mark without
    // a count.
    const int need = item()->getNeedUpdate() == 1 ? row.getNeedStar() : item()->getStarNum();
    if (!owned) return;
    if (held < need)
      putStarMark("coachjj1.png", held, need);
    else
      putStarMark("coachjj2.png");
    return;
  }
  if (coach.getStar() > kCoachTopStar) return;
  // This test and the next come before the one for ownership, so they can also mark a coach the
  // club does not own.
  if (coach.getQuality() < kCoachTopQuality) return putStarMark("coachjj3.png");
  if (coachCanAwaken(coach)) return putStarMark("coachjj4.png");
  if (!owned) return;
  if (coach.getAwakeLevel() >= kCoachTopAwakening) return putStarMark("coachjj5.png");
  // The cost is stored with the level to be reached, so a coach at awakening 2 needs the record of
  // level 3. If there is none, the needed number shown is 0.
  const CoachAwakeVo* next = CoachGrow::getInstance()->getCoachAwakenByLevel(coach.getAwakeLevel() + 1);
  putStarMark("coachjj1.png", held, next ? next->getNeedCount() : 0);
}

void CoachBigItem::setConfigData(const Ref<ConfigCoachItem>& item) {
  // A coach without a star gets no layers, because the star is part of the names of the
  // background, top and foot pictures.
  if (!hold(item) || item->coachVo.getStar() < 1) return;
  const CoachInstanceVo& coach = item->coachVo;
  put(formatted("cardbkg%d.png", coach.getStar()), 11, 2);
  putPicture(art().getBigCoach(coach.getImage()), 12);
  Sprite* stars =
      putAt(make<Sprite>(formatted("cardup%d.png", coach.getStar())), {95, height() - 26}, {0.5f, 0.5f}, 13, 4);
  addStars(*stars, coach.getStar(), "cardstar.png", 14, 18 * 0.8f + 1);
  if (coach.getAwakeLevel() > 0)
    putAt(make<Sprite>(formatted("coach_awake%d.png", coach.getAwakeLevel())), {width() - 27, height() - 28},
          {0.5f, 0.5f}, -1, 10);
  Sprite* foot = putAt(make<Sprite>(formatted("carddown%d.png", coach.getStar())), {111, 36}, {0.5f, 0.5f}, 14, 4);
  // Types outside 1 to 4 and qualities outside 1 to 3 leave their place on the foot empty.
  if (coach.getCoachType() >= 1 && coach.getCoachType() <= 4)
    foot->add(make<Sprite>(formatted("coachtype_%d.png", coach.getCoachType())), 38, 18);
  if (coach.getQuality() >= 1 && coach.getQuality() <= 3)
    foot->add(make<Sprite>(formatted("coachzizhi_%d.png", coach.getQuality())), foot->width() / 2, 28);
  foot->add(levelDigits(coach.getLevel(), user().teamInfo.getLevel()), foot->width() - 9, 18);
  putName(coach.getName(), 20);
  setFilled();
}

void ClerkSmallItem::setConfigData(const Ref<ConfigClerkItem>& item, bool showUpgrade, bool hideCount) {
  if (!hold(item)) return;
  const ClerkInstanceVo& clerk = item->clerkVo;
  if (clerk.getStar() > 0) put(formatted("headlight%d.png", clerk.getStar()), kLight);
  put(art().getSmallClerkIcon(clerk.getIcon()), kPicture)->setScale(15.0f / 17);
  // A single card gets no count; "x2" is the first that can appear.
  if (!hideCount && item->getCardNum() > 1) addCorner(*board(), "x%d", item->getCardNum());
  const int post = clerk.getCurPosition();
  if (post == 1 || post == 2 || post >= kElsewhere)
    putAt(make<Sprite>(formatted("coachpos%d.png", std::min(post, kElsewhere))), {width() - 5, 3}, {1, 0});
  // A clerk at the highest star gets the final mark regardless of showUpgrade and status. Below
  // that, the mark needs both the flag and a status of at least 1.
  if (clerk.getStar() == clerk.getMaxLevel()) {
    putStarMark("coachjj3.png");
  } else if (showUpgrade && clerk.getStatus() >= 1) {
    // Asks for the cards of the next star: a clerk with 2 stars is compared with the number for 3.
    const int need = ManagerUtil::getInstance()->getNeedNumByLevel(clerk.getStar() + 1);
    if (clerk.getCurNum() < need)
      putStarMark("coachjj1.png", clerk.getCurNum(), need);
    else
      putStarMark("coachjj2.png");
  }
  put("signinmask.png", kGrey)->setVisible(false);
  setFilled();
}

void ClerkSmallItem::showClerkNum() {
  // Needs a held record, so it does nothing before a successful setConfigData(). The corner is
  // added to the item itself, not to its board.
  if (item()) addCorner(*this, "x%d", item()->clerkVo.getCurNum());
}

void ClerkBigItem::setConfigData(const Ref<ConfigClerkItem>& item) {
  if (!hold(item)) return;
  const ClerkInstanceVo& clerk = item->clerkVo;
  // Unlike the large coach card, a clerk without a star is still drawn, with the pictures for one
  // star.
  const int star = std::max(clerk.getStar(), 1);
  put(formatted("cardbkg%d.png", star), 11, 2);
  putPicture(art().getBigClerkIcon(clerk.getIcon()), 12);
  Sprite* stars = putAt(make<Sprite>(formatted("cardup%d.png", star)), {95, height() - 26}, {0.5f, 0.5f}, 13, 4);
  addStars(*stars, star, "cardstar.png", 14, 18 * 0.8f + 1);
  Sprite* foot = putAt(make<Sprite>(formatted("carddown%d.png", star)), {111, 36}, {0.5f, 0.5f}, 14, 4);
  if (clerk.getDepartment() >= 1 && clerk.getDepartment() <= 4)
    foot->add(make<Sprite>(formatted("clerkdepartment_%d.png", clerk.getDepartment())), 38, 18);
  if (clerk.getPosition() >= 1 && clerk.getPosition() <= 3)
    foot->add(make<Sprite>(formatted("clertposition_%d.png", clerk.getPosition())), foot->width() / 2, 28);
  putName(clerk.getName(), 18);
  setFilled();
}
