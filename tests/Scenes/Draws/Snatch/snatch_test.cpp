/*
 * Buys goods in numbered shares or as a whole and follows the draws that end on the half hour.
 * Request 1495 loads the list, 1496 buys shares, 1497 buys whole goods, 1499 asks for the winner
 * and 1500 for the shares of goods. Tests that depend on the draw set the server's time first,
 * then enter() or a server call works from that time. Expected messages are built with
 * texts::snatch from the same keys that the screen uses.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct SnatchMall : HomeTest {
  void enter(const std::string& prepare) {
    playAs(Account::Manager, prepare);
    openHome();
    openScreen("ActivitySnatchLayer");
    step(1);
  }
};

TEST_F(SnatchMall, SharesAndWholeGoodsAreEachPaidForOnce) {
  // Three shares at 8 leave 2076 diamonds and the whole goods at 2000 leave 76, so a second whole
  // purchase must fail for lack of diamonds.
  enter("club.diamond = 2100");
  press("snatch 38001");
  type("typed number", "3");
  press("ok");
  EXPECT_EQ(sent("1496", "num"), "3");
  EXPECT_EQ(user().teamInfo.getDiamond(), 2076) << "eight for a noble";
  // Three shares bought together get consecutive numbers, 127 to 129. The same range must appear
  // again in the list of own shares.
  EXPECT_TRUE(shows(texts::snatch("snatch_success", 127, 129)));
  press("ok");
  EXPECT_TRUE(shows(texts::snatch("join_times", 3)));
  press("buy 38001");
  press("ok");
  EXPECT_EQ(sent("1497", "mallId"), "38001");
  EXPECT_EQ(user().teamInfo.getDiamond(), 76);
  ASSERT_TRUE(waitFor("ok"));
  step(1);
  press("ok");
  press("buy 38001");
  press("ok");
  EXPECT_TRUE(shows(texts::snatch("diamon_lack")));
  press("cancel");
  press("duobao");
  press("shares 38001");
  EXPECT_EQ(sent("1500", "type"), "2");
  EXPECT_TRUE(shows(texts::snatch("snatchNum", 127, 129)));
  press("close");
  press("winner 38004");
  EXPECT_EQ(sent("1499", "type"), "1");
  EXPECT_TRUE(shows(texts::snatch("winNum", 77)));
  expectSameAfterNewLogin(*this);
}

TEST_F(SnatchMall, OneNumberWinsAtEachHalfHour) {
  // The time is set before entering because the prepared state takes its end from now(): the draw
  // falls due at 20:06.
  setTime("2026-03-04 20:05:00");
  enter("club.snatch.shares, club.snatch.ends = {[1] = {{first = 1, num = 200}}}, now() + 60");
  const int gems = onServer("count(701)").asInt();
  EXPECT_TRUE(shows(texts::snatch("join_times", 200)));
  setTime("2026-03-04 20:30:01");
  // Opening the screen again loads the list after the end has passed; by then the prize of 20 must
  // be in the bag.
  openScreen("ActivitySnatchLayer");
  step(1);
  EXPECT_EQ(onServer("count(701)").asInt(), gems + 20);
  press("duobao");
  EXPECT_TRUE(shows(user().teamInfo.getTeamName()));
  EXPECT_FALSE(onServer("ask(1499, {type = 0}).mallList[1].myMallStatus").asInt() == 0);
}

TEST_F(SnatchMall, AllGoodsAreOnSaleInEverySecondHalfHour) {
  // The times lie on both sides of the boundary: one second before 20:30 two goods are not on
  // sale, at 20:30 all four are, and at 21:00 the first pattern returns.
  const std::pair<const char*, const char*> kSales[] = {
      {"20:29:59", "[0,0,2,1]"}, {"20:30:00", "[0,0,0,0]"}, {"21:00:00", "[0,0,2,1]"}};
  for (const auto& [time, statuses] : kSales) {
    setTime(formatted("2026-03-04 %s", time));
    EXPECT_EQ(compactJson(onServer("list(ask(1495).mallList, function(goods) return goods.mallStatus end)")), statuses)
        << time;
  }
  for (const Json::Value& goods : onServer("ask(1495).mallList"))
    EXPECT_LT(goods["buyAllCount"].asInt(), goods["allCount"].asInt()) << "can be bought whole, too";
  // Goods 38003 had status 2 in the other half hour, so the purchase needs a time at which they
  // are on sale.
  setTime("2026-03-04 21:30:00");
  enter("");
  press("snatch 38003");
  type("typed number", "86");
  press("ok");
  // 86 shares take the numbers 65 to 150, since 150 - 65 + 1 = 86.
  EXPECT_TRUE(shows(texts::snatch("snatch_success", 65, 150)));
  press("ok");
  setTime("2026-03-04 22:00:00");
  EXPECT_EQ(onServer("ask(1499, {type = 0}).mallList[1].mallStatus"), 3) << "drawn";
}

TEST_F(SnatchMall, AnOverdueDrawIsLoadedOnceWhenItsRowIsScrolledIntoView) {
  SchedulerUtil::getInstance()->start();
  // Five rows come before the changing one, so that it starts out of view.
  const auto mallWith = [](const char* last) {
    return formatted(R"({"mallList":[{"id":1,"mallStatus":1},{"id":2,"mallStatus":1},{"id":3,"mallStatus":1},
                                  {"id":4,"mallStatus":1},{"id":5,"mallStatus":1},{"id":6,"name":"last",%s}]})",
                     last);
  };
  openHome();
  answerWith("1495", mallWith(R"("mallStatus":2,"remainTime":5)"));
  openScreen("ActivitySnatchLayer");
  // The five seconds of the last row run out here, but it is out of view and must not cause a
  // load.
  step(10);
  EXPECT_EQ(net().count("1495"), 1);
  scrollTo("last", "snatches");
  // The new answer is overdue as well. Without a guard the visible row would ask again and again;
  // one more load is allowed.
  answerWith("1495", mallWith(R"("mallStatus":2,"remainTime":0)"));
  step(5);
  EXPECT_EQ(net().count("1495"), 2);
}

TEST_F(SnatchMall, TheLegendsListShowsWinnersAndBuyers) {
  enter("");
  press("legends");
  press("view 38001");
  EXPECT_EQ(sent("1500", "type"), "1");
  press("close");
  press("winner 38003");
  EXPECT_EQ(net().count("1499"), 0) << "these goods have no winner";
  press("qjdb");
  EXPECT_EQ(net().count("1498"), 2);
  press("winner 38001");
  EXPECT_EQ(net().count("1499"), 1);
}

TEST_F(SnatchMall, BoughtSharesAreShownEvenIfTheListIsRefusedOnce) {
  enter("");
  press("snatch 38001");
  type("typed number", "3");
  // Set after the screen has loaded, so the refusal hits the load that follows the purchase. The
  // twelve seconds below leave time for another one.
  net().troubleOnce("1495", TestNet::Trouble::Refused);
  press("ok");
  press("ok");
  step(12);
  EXPECT_TRUE(shows(texts::snatch("join_times", 3)));
}

}  // namespace
