/*
 * Buys two packages at once in three event shops, and compares the purse on the server, the goods
 * received and the balance shown.
 */
#include "Control/Doors.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

struct EventShops : GameTest {};

TEST_F(EventShops, SeveralPackagesAreOpenedAndPaidForAtOnce) {
  const struct {
    int tab;
    const char *button, *purse;
    int price;
  } cases[] = {{1025, "buy 116003", "club.treasurePoints", 60},
               {1015, "buy 118003", "club.starPoints", 30},
               {1011, "buy 126003", "club.bag[1563]", 60}};
  for (const auto& [tab, button, purse, price] : cases) {
    playAs(Account::Manager);
    user().setHelpStep(100);
    showHome();
    openScreen("NewStoreLayer", tab);
    step(1);
    const int before = onServer(purse).asInt(), held = onServer("club.bag[717]").asInt();
    press(button);
    // Raises the number from one to two. A price of 60 thus takes 120 from the purse, and the two
    // packages bring 40 of item 717.
    tap("btn_add");
    press("btn_duihuan");
    EXPECT_EQ(onServer(purse).asInt(), before - 2 * price);
    EXPECT_EQ(onServer("club.bag[717]").asInt(), held + 40);
    EXPECT_NE(text("balance").find(std::to_string(before - 2 * price)), std::string::npos);
    expectSameAfterNewLogin(*this);
  }
}

}  // namespace
