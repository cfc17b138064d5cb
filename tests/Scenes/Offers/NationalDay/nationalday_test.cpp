/*
 * Spends two kinds of points in the shop reached from their own activity panel and checks that the
 * right shop, coin picture and bag item are used. Both kinds start at 300, so a mix-up would show
 * in the balance.
 */
#include "Control/Doors.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

struct NationalDay : HomeTest {};

TEST_F(NationalDay, EachKindOfPointsIsSpentInItsOwnShop) {
  const struct {
    int tag;
    const char *type, *mall, *item, *button, *coin;
    int price;
  } cases[] = {{1024, "85", "21", "1067", "buy 121005", "national_charge.png", 60},
               {1025, "86", "22", "1068", "buy 122005", "national_consume.png", 120}};
  openHome();
  onServer("club.bag[1067] = 300 club.bag[1068] = 300");
  for (const auto& [tag, type, mall, item, button, coin, price] : cases) {
    openScreen("ActivityLayer", tag);
    step(0.5f);
    EXPECT_EQ(sent("1936", "type"), type);
    EXPECT_TRUE(shows("积分：300"));
    press("btn_national");
    step(0.5f);
    EXPECT_EQ(sent("1569", "mallType"), mall);
    press(button);
    EXPECT_EQ(as<Sprite>(node("cost")->children().back().get())->picture()->name(), coin);
    press("btn_add");
    // One press of btn_add raises the number from 1 to 2, so the prices of 60 and 120 leave 180
    // and 60 points, on the server as well as on the screen.
    press("btn_duihuan");
    EXPECT_EQ(sent("1034", "num"), "2");
    EXPECT_EQ(onServer(formatted("club.bag[%s]", item)).asInt(), 300 - 2 * price);
    EXPECT_TRUE(shows(formatted("积分：%d", 300 - 2 * price)));
  }
  expectSameAfterNewLogin(*this);
}

}  // namespace
