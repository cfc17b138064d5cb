/*
 * Signs, appoints and promotes clerks through simulated taps and follows the offers as they change
 * with the clock. The tests set the server's state through Lua and compare the starters' total
 * power before and after a change, since the clerks' bonuses raise it. Requests are counted to
 * show that a refused or repeated tap sends nothing. The last test calls the bonus rules directly,
 * without a screen.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Staff/Office/Clerks.h"
#include "tests/Scenes/Staff/Office/office_fixture.h"

namespace {

class Office : public OfficeTest {
 protected:
  static ClerkInstanceVo& clerk(int id) { return user().managerDic.need(id); }
  // Substitutes count as 0. After a fresh playAs() the bonus has to be computed with
  // addCoachBonus() before this sum can be compared with an earlier one.
  static long long startersPower() {
    long long sum = 0;
    for (auto [id, player] : user().playerDic) sum += isStarter(player) ? player.getZhanLi() : 0;
    return sum;
  }
  void appoint(int position, int id) {
    pressIn(formatted("position %d", position), "head");
    press(formatted("clerk %d", id));
    press("select");
  }
  // Returns these clerks in the order of the screen: from left to right, row by row.
  std::vector<int> listed(std::vector<int> ids) {
    // World y grows upwards, so the negated y puts the upper row first and x orders the clerks
    // within a row: (10, 200), (90, 200), (10, 100) is a sorted list.
    std::ranges::sort(ids, {}, [this](int id) {
      const Vec place = node(formatted("clerk %d", id))->toWorld(Vec{});
      return std::pair(-place.y, place.x);
    });
    return ids;
  }
};

TEST_F(Office, AClerkIsRecruitedAndPutIntoADepartment) {
  arrive("club.clerks.round = 2");
  const long long coins = team().getCoin(), power = startersPower();
  press("recruit");
  EXPECT_TRUE(node("offer 1")->find("new")->isVisible());
  // Holding the network keeps the first signing pending while the second offer is touched. One
  // request and one price of 50000 show that the second touch was ignored.
  net().hold();
  pressIn("offer 1", "sign");
  node<Widget>("offer 2")->get("sign")->sendTouch(TouchEvent::Ended);
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1929"), 1);
  EXPECT_EQ(team().getCoin(), coins - 50000);
  EXPECT_EQ(text("coins"), formatted("欧元：%lld", coins - 50000));
  EXPECT_FALSE(node<Widget>("offer 1")->get("sign")->isTouchable());
  EXPECT_EQ(clerk(30011).getStar(), 1) << "also if the player does not return to the office";
  press("back");

  press("department 1");
  EXPECT_NE(text("position 1").find("程一帆"), std::string::npos);
  appoint(2, 30011);
  EXPECT_EQ(net().last("1932")["position"], "2");
  EXPECT_EQ(net().last("1932")["managerId"], "30011");
  EXPECT_TRUE(shows("任命成功"));
  EXPECT_NE(text("position 2").find("罗小川"), std::string::npos);
  EXPECT_GT(startersPower(), power);
  const long long raised = startersPower();
  playAs(Account::Manager);
  addCoachBonus();
  EXPECT_EQ(clerk(30011).getCurPosition(), 2);
  EXPECT_EQ(startersPower(), raised) << "as a new login computes it";
}

TEST_F(Office, AnAppointmentMovesAClerkOrReplacesAnother) {
  arrive("find(club.clerks.list, {managerId = 30010}).position = 101", Account::Veteran);
  press("department 1");
  pressIn("position 1", "head");
  EXPECT_EQ(listed({30011, 30010, 30009, 30002, 30001}), (std::vector{30001, 30002, 30009, 30011, 30010}));
  EXPECT_FALSE(node<Widget>("clerk 30010")->isTouchable());
  press("clerk 30001");
  press("select");
  EXPECT_EQ(net().count("1932"), 0) << "the clerk already has this position";

  appoint(2, 30002);
  EXPECT_NE(text("position 2").find("10.0%"), std::string::npos);
  // A refusal must leave the clerk at position 2. Without the trouble the same steps move him to
  // 1, and the clerk he replaces drops to 0, which means no position.
  net().trouble("1932", TestNet::Trouble::Refused);
  appoint(1, 30002);
  EXPECT_EQ(clerk(30002).getCurPosition(), 2);
  net().trouble("1932", TestNet::Trouble::None);
  appoint(1, 30002);
  EXPECT_EQ(clerk(30001).getCurPosition(), 0);
  EXPECT_EQ(clerk(30003).getCurPosition(), 1) << "of another department";
  EXPECT_NE(text("position 1").find("7.0%"), std::string::npos) << "an assistant as director";
  EXPECT_EQ(text("position 2"), texts::manager("clerktip"));
}

TEST_F(Office, LockedDepartmentsShowTheirConditionAndStayClosed) {
  arrive("club.grounds.office = 1");
  EXPECT_EQ(text("department 4"), "办公楼3级开启");
  EXPECT_EQ(text("department 1"), "");
  press("department 4");
  press("department 1");
  EXPECT_EQ(text("position 2"), "办公楼3级开启");
  pressIn("position 2", "head");
  EXPECT_FALSE(has("clerks"));

  const int clerks = user().managerDic.count();
  // Both answers report success but carry other data than the screens need. The clerks already
  // loaded must survive them.
  for (const char* command : {"1926", "1930"}) net().answer(command, R"({"code":200,"data":{"other":1}})");
  press("back");
  EXPECT_EQ(user().managerDic.count(), clerks);
  press("department 1");
  EXPECT_TRUE(shows("get data error,please exit current layer"));
}

TEST_F(Office, APromotionSpendsCardsAndRaisesTheBonus) {
  // 17 cards pay the 16 of this promotion and leave 1 of the 25 for the next, so the second tap on
  // "jinjie" only gives a tip.
  arrive("find(club.clerks.list, {managerId = 30001}).num = 17", Account::Veteran);
  const long long power = startersPower();
  press("jltd");
  EXPECT_EQ(listed({30001, 30002, 30011, 30012}), (std::vector{30011, 30002, 30001, 30012}));
  press("clerk 30001");
  EXPECT_TRUE(shows("17/16"));
  EXPECT_TRUE(shows(texts::manager("clerkyewu2", 7))) << "the bonus of the highest level";
  press("jinjie");
  back();
  EXPECT_TRUE(shows("1/25")) << "the card stays while the letters play";
  EXPECT_EQ(clerk(30001).getStar(), 4);
  EXPECT_GT(startersPower(), power);
  step(2);
  press("jinjie");
  EXPECT_TRUE(shows(texts::manager("clerktip3")));
  press("back");
  EXPECT_NE(text("clerk 30001").find("1/25"), std::string::npos);
  press("clerk 30009");
  EXPECT_TRUE(shows("max/max"));
  press("jinjie");
  EXPECT_TRUE(shows(texts::manager("clerktip4")));
  EXPECT_EQ(net().count("1931"), 1);
  press("back");
  press("clerk 30012");
  EXPECT_FALSE(has("jinjie") || shows(texts::manager("clerkinfotip1")));
}

TEST_F(Office, TheFilterShowsOnlyTheChosenDepartments) {
  arrive();
  press("jltd");
  press("filter");
  for (const char* what : {"chongzhi", "type_4", "btn_confirm"}) press(what);
  EXPECT_TRUE(has("clerk 30007"));
  EXPECT_FALSE(has("clerk 30006"));
}

TEST_F(Office, OffersChangeByTheClockAndForDiamonds) {
  arrive("club.diamond = 25");
  press("recruit");
  const std::string first = text("offer 1");
  // A refresh costs 20 diamonds: 25 leave 5, too few for another, so the later tap takes nothing.
  press("refresh");
  EXPECT_EQ(team().getDiamond(), 5);
  const std::string second = text("offer 1");
  EXPECT_NE(second, first);
  onServer("club.clerks.round = 0");
  notifications::post("ManagerRecruitLayerRefresh");
  step(0.5f);
  EXPECT_EQ(text("offer 1"), first);
  pressIn("offer 1", "head");
  EXPECT_TRUE(shows("能把录像看上一百遍。"));
  press("back");
  press("refresh");
  EXPECT_EQ(team().getDiamond(), 5);
  EXPECT_FALSE(canTap("refresh")) << "the offer of diamonds covers the button";
}

TEST_F(Office, OtherClerksAreOfferedAtNoonAndAtEight) {
  const auto offered = [this] {
    return compactJson(
        onServer("list(ask(1927).recrutiList, function(one) return {one.managerId, one.recruitStatus} end)"));
  };
  std::string before = offered();
  onServer("club.coin, club.diamond = 1e7, 1e4 ask(1929, {recruitId = 1})");
  // The flag says whether the offers differ from those at the time before. They change at 12:00
  // and 20:00 but not at midnight, and the last pair shows that the day counts as well as the
  // hour.
  const std::pair<const char*, bool> times[] = {{"04 11:59:50", false}, {"04 12:00:00", true},  {"04 19:59:50", false},
                                                {"04 20:00:00", true},  {"05 00:10:00", false}, {"05 13:00:00", true},
                                                {"28 13:00:00", true}};
  before = offered();
  for (const auto& [time, changes] : times) {
    setTime(formatted("2026-03-%s", time));
    const std::string now = offered();
    EXPECT_EQ(now != before, changes) << time;
    // The times compare as text: "04 11:59:50" is less than "04 12", so the signed clerk is still
    // listed with status 1, while "04 12:00:00" is greater and the new list has nobody signed.
    EXPECT_EQ(now.find(",1]") == std::string::npos, time > std::string("04 12")) << time << ": who has signed";
    before = now;
  }
}

TEST(ClerkBonus, ABonusGrowsWithTheClerksLevelInHisPosition) {
  // The bonus is 25 + 5 * (level - 1), in tenths of a percent for kind 2 and as a plain number for
  // kind 1, so three stars give 3.5% or 35. A clerk made for position 2 loses two levels in
  // position 1: five stars count as three, but two still count as one. A clerk made for position 1
  // loses nothing in position 2. Zero stars give no bonus.
  const struct {
    int kind, madeFor, star, position;
    const char* bonus;
  } cases[] = {{2, 1, 1, 1, "2.5%"}, {2, 1, 3, 2, "3.5%"}, {1, 1, 3, 1, "35"},   {2, 2, 5, 1, "3.5%"},
               {2, 2, 2, 1, "2.5%"}, {2, 2, 5, 2, "4.5%"}, {2, 1, 0, 1, "0.0%"}, {1, 1, 0, 1, "0"}};
  for (const auto& one : cases) {
    ClerkInstanceVo clerk;
    clerk.setAddValue(25);
    clerk.setAddGrow(5);
    clerk.setAddMinType(one.kind);
    clerk.setPosition(one.madeFor);
    clerk.setStar(one.star);
    EXPECT_EQ(clerkBonusText(clerk, clerkLevelAt(clerk, one.position)), one.bonus);
  }
}

}  // namespace
