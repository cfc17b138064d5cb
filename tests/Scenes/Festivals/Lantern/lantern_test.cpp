/*
 * With a single attempt, one lantern is lit and the counter must then show none left. The lit
 * lantern and another one are refused with different texts, neither of them sending 1780 again,
 * and the awards still open.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct Lanterns : HomeTest {};

TEST_F(Lanterns, LanternsCanBeLitWhileAttemptsAreLeft) {
  playAs(Account::Manager, "club.lanterns.left = 1");
  openHome();
  openScreen("ValentineDayLayer");
  step(1);
  press("btn_poem3");
  const std::string lit = sent("1780", "lanternId");
  EXPECT_TRUE(lit == "3" || lit == "8");
  ASSERT_TRUE(waitFor("ok"));
  step(1);
  press("ok");
  EXPECT_EQ(text("lanterns left"), texts::activity("left_count2", 0));
  press("btn_poem3");
  EXPECT_TRUE(shows(texts::activity("lighted")));
  press("btn_poem1");
  EXPECT_TRUE(shows(texts::activity("not_enought_count")));
  EXPECT_EQ(net().count("1780"), 1);
  press("awards");
  EXPECT_TRUE(has("awards"));
  press("close");
  expectSameAfterNewLogin(*this);
}

}  // namespace
