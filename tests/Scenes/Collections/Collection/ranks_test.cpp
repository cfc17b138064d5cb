/*
 * Checks the two collection rankings, for players and for equipment. The tests open a ranking from
 * the collection or directly, feed it answers or let the server reply, and read the cells by their
 * place on screen. Switching tabs sends a new request, so answers that arrive late or fail must
 * not put a list under another tab.
 */
#include "Scenes/Collections/Collection/EquipActiveRankLayer.h"
#include "Scenes/Collections/Collection/PlayerActiveRankLayer.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

class CollectionRanks : public HomeTest {
 protected:
  // The number is the cell's place in the shown list, not the rank the club holds.
  Widget& row(int number) { return *node<Widget>(formatted("PlayerAchieveCell %d", number)); }
};

TEST_F(CollectionRanks, TheCollectionOpensItsRankingAndComesBack) {
  playAs(Account::Veteran);
  openHome();
  for (const char* way : {"more", "GuideMainLayer", "palace", "rysj"}) {
    tap(way);
    step(1);
  }
  tap("btn_text_phb");
  step(0.5f);
  EXPECT_EQ(net().last("2251")["type"].asString(), "1");
  EXPECT_TRUE(has("PlayerAchieveCell 1"));
  tap("back");
  step(0.5f);
  EXPECT_TRUE(canTap("btn_text_phb"));
}

TEST_F(CollectionRanks, TheRankingShowsMedalsServersAndTheOwnClub) {
  // The clubs arrive unsorted and two share rank 3. The later of these replaces the earlier, so
  // row 1 holds rank 3 and row 2 holds rank 9. The uid of the last entry in the format makes one
  // club the player's own, which is shown in yellow.
  net().answer("2251", formatted(R"({"code":200,"data":{"kuafuStatus":0,"rankList":[
      {"rank":9,"teamName":"我们","uid":"%s","channel":5,"sid":3},{"rank":3,"teamName":"早"},
      {"rank":3,"teamName":"晚","channel":101,"sid":7,"propNum":880}]}})",
                                 user().getUid()));
  show(make<PlayerActiveRankLayer>());
  step(0.2f);
  EXPECT_EQ(row(1).get<TextView>("name")->text(), "晚");
  EXPECT_EQ(row(1).get<TextView>("sid")->text(), "苹果7服");
  EXPECT_EQ(row(1).get<ImageView>("rank_img")->pictureName(), "esr_rank3.png");
  EXPECT_FALSE(row(1).get("rank_num")->isVisible());
  EXPECT_EQ(row(1).get("name")->color(), colors::white);
  EXPECT_EQ(row(2).get("rank_num")->shownText(), "9");
  EXPECT_EQ(row(2).get<TextView>("sid")->text(), "");
  EXPECT_EQ(row(2).get("name")->color(), (Color{255, 246, 0}));
  // A kuafuStatus of 0 hides this tab; the answer with 1 further down brings it back.
  EXPECT_FALSE(has("btn2"));

  net().answer("2251", R"({"code":200,"data":{"kuafuStatus":1,"rankList":[]}})");
  tap("btn3");
  step(0.2f);
  EXPECT_EQ(net().last("2251")["type"].asString(), "3");
  EXPECT_TRUE(has("no"));
  EXPECT_TRUE(canTap("btn2"));
}

TEST_F(CollectionRanks, RankingsAreNeverShownUnderTheWrongTab) {
  // Asks the server directly, so these questions do not count among the client's 2251 requests
  // checked below.
  const auto bestOf = [&](int tab) {
    return std::to_string(onServer(formatted("ask(2251, {type = %d}).rankList[1].propNum", tab)).asInt());
  };
  // If both tabs had the same best value, a list under the wrong tab would go unnoticed.
  ASSERT_NE(bestOf(3), bestOf(2));
  show(make<PlayerActiveRankLayer>());
  step(0.2f);
  // While answers are held, tabs 2 and 3 are both asked for, so two replies are pending at once.
  // The list of the tab touched last must be the one that stays.
  net().hold();
  node<Widget>("btn2")->sendTouch(TouchEvent::Ended);
  node<Widget>("btn3")->sendTouch(TouchEvent::Ended);
  net().release();
  step(0.5f);
  // The three requests are the opening one and one for each tab touched.
  EXPECT_EQ(net().count("2251"), 3);
  EXPECT_EQ(row(1).get<TextView>("collect")->text(), bestOf(3));

  // After a refusal the old list stays and so does its tab: btn3 remains the chosen one, which
  // takes no touch, and btn1 can be tried again.
  net().trouble("2251", TestNet::Trouble::Refused);
  tap("btn1");
  step(0.5f);
  EXPECT_EQ(row(1).get<TextView>("collect")->text(), bestOf(3));
  EXPECT_FALSE(node<Widget>("btn3")->isTouchable());
  EXPECT_TRUE(node<Widget>("btn1")->isTouchable());
}

TEST_F(CollectionRanks, TheEquipmentRankingAddsRatesAndPrizes) {
  // The second club has neither a rate nor prizes, and must still get a row, with 0.0%.
  net().answer("2246", R"({"code":200,"data":{"rankList":[
      {"rank":1,"pre":"87.5","propList":[{"type":3,"id":714,"num":600}]},{"rank":2}]}})");
  show(make<EquipActiveRankLayer>());
  step(0.2f);
  EXPECT_EQ(net().last("2246")["type"].asString(), "1");
  EXPECT_TRUE(shows("87.5%"));
  EXPECT_TRUE(shows("0.0%"));
  EXPECT_TRUE(canTap("钻石"));
}

}  // namespace
