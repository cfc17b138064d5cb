/*
 * Covers the head coach's badge and the coach pop's button to the hall. Both depend on shared user
 * data, which the tests set first. The badge takes up changes through updateData, so that call
 * must precede each look at its text.
 */
#include "Scenes/Common/Pitch/CoachHead.h"
#include "Base/Texts.h"
#include "Data/Coaches/CoachData.h"
#include "Scenes/Staff/Coach/CoachInfoPop.h"
#include "Util/Team/EuroCupData.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

using CoachBadge = GameTest;

TEST_F(CoachBadge, TheCoachsBadgeOpensAtItsLevelAndShowsTheHeadCoach) {
  user().teamInfo.setLevel(CoachHead::kOpenLevel - 1);
  auto* badge = show(make<Layer>())->add(make<CoachHead>(), 320, 200);
  badge->onTap(badge, &CoachHead::showCoaches);
  tap("head coach");
  EXPECT_EQ(badge->getCoachId(), 0);
  EXPECT_TRUE(shows(texts::stadium("coachinfoopen")));

  user().teamInfo.setLevel(CoachHead::kOpenLevel);
  badge->updateData();
  CoachInstanceVo& coach = *user().coachBattleDic.at(1);
  EXPECT_EQ(text("head coach"), coach.getName());
  user().teamInfo.setAtkTactics(3);
  // The bonus is stored in tenths of a percent, so 125 is shown as 12.5%.
  user().coachInfo.tactics[3] = 125;
  tap("head coach");
  EXPECT_TRUE(shows("+12.5%"));
  tap("close");

  // Position 0 takes the coach out of the head coach's place, which empties the badge.
  coach.setCoachPos(0);
  badge->updateData();
  EXPECT_EQ(text("head coach"), "");
}

TEST_F(CoachBadge, OnlyTheLeaderOfAEuroCupTeamSeesTheButtonToTheCoachHall) {
  for (const int leads : {0, 1}) {
    EuroCupData::getInstance()->setHeadCoach(leads);
    show(make<CoachInfoPop>(true));
    EXPECT_EQ(has("coach hall"), leads == 1);
  }
}

}  // namespace
