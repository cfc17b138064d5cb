// The honour hall with its badges.
#include "Scenes/Grounds/Honour/BadgeHonourLayer.h"
#include "Scenes/Grounds/Honour/CommonHonourLayer.h"
#include "tests/driver/game_test.h"

namespace {

struct Honour : GameTest {
  // Several nodes can share a name, so this taps the first one that isMeant accepts. If there is
  // none, FAIL ends only this helper and the test goes on.
  template <class F>
  void tapWhere(const std::string& name, F&& isMeant) {
    for (Node* node : find(name))
      if (isMeant(*node)) return tap(node);
    FAIL() << "no such " << name;
  }
};

TEST_F(Honour, AClubIsWorthItsRatingAndItsTitles) {
  auto hall = make<CommonHonourLayer>();
  hall->setZhanli(100);
  EXPECT_EQ(hall->clubValue(), 100000);
  // With a rating of 0 the two titles alone make 32000, so they add to the 1000 that each point of
  // rating brings.
  hall->setZhanli(0);
  hall->setCrossServerTop(1);
  hall->setGradeCLeague(2);
  EXPECT_EQ(hall->clubValue(), 32000);
}

TEST_F(Honour, OnlyTheOwnHallOffersItsFreePlaces) {
  auto* hall = show(make<CommonHonourLayer>());
  hall->showFriend("1-100301", HonourModel());
  EXPECT_FALSE(has("free place"));
  EXPECT_FALSE(shows("4")) << "the number of a free place";
  auto own = make<CommonHonourLayer>();
  own->setFriendUidOrSelf("", true);
  show(own);
  step(0.5f);
  EXPECT_TRUE(has("free place"));
}

TEST_F(Honour, BadgesTakeTheLowestFreePlace) {
  // Badge 4 holds place 1, badge 7 place 3 and badge 2 none. Checking badge 2 gives it place 2;
  // unchecking badge 4 then frees place 1, but nobody moves up, so 7-3|2-2 is sent.
  net().answer("1486", R"({"code":200,"data":{"list":[
    {"bageId":4,"num":1,"position":1},{"bageId":7,"num":1,"position":3},{"bageId":2,"num":5,"position":0}]}})");
  show(make<BadgeHonourLayer>());
  step(0.5f);
  const auto choose = [this](int badge) { tapWhere("check", [badge](Node& check) { return check.tag() == badge; }); };
  choose(2);
  choose(4);
  tap("queding");
  EXPECT_EQ(net().last("1487")["position"].asString(), "7-3|2-2");
}

TEST_F(Honour, BadgesKeepTheirPlacesIfTheirListWasRefused) {
  net().troubleOnce("1486", TestNet::Trouble::Refused);
  show(make<BadgeHonourLayer>());
  step(0.5f);
  // Without the list there is nothing to save, and sending would clear the places. Only one
  // refusal is planned, so the second press has the list and sends the places unchanged.
  press("queding");
  EXPECT_EQ(net().count("1487"), 0);
  press("queding");
  EXPECT_EQ(net().last("1487")["position"].asString(), "4-1|7-3");
}

}  // namespace
