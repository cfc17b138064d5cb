/*
 * Drives the screens of the medical facilities and the training centres against a test server, and
 * checks FacilityItem on its own at the end. The screen tests set up the club on the server, tap a
 * row's action, then compare the request that was sent with the server's stock, the diamonds and
 * the tips in TipUtil. The rest move the clock, cut the network or pass midnight to see that a
 * running production keeps its time and that its facility is loaded again.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Grounds/Facility/FacilityItem.h"
#include "Scenes/Grounds/Infirmary/Injuries.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Grounds/Stadium/grounds_fixture.h"
#include "tests/driver/night.h"

namespace {

class Facilities : public GroundsTest {
 protected:
  // The server is changed after the infirmary is entered but before the materials are opened, so
  // the screen under test has to pick up the prepared state when it opens.
  void enterMedical(const std::string& prepare) {
    arrive();
    visit("infirmary");
    press("jinru");
    onServer(prepare);
    press("material");
  }
  Node* part(int row, const char* name) { return node(formatted("facility %d", row))->find(name); }
  void act(int row) {
    tap(part(row, "action"));
    step(0.5f);
  }
  static TipUtil& tips() { return *TipUtil::getInstance(); }
};

TEST_F(Facilities, ProducedPacksAreClaimedAndAProductionCanBeSpedUp) {
  // Claiming facility 1 turns 7 held packs into 9. Speeding up facility 2 then costs 30 diamonds
  // and adds one more, which makes 10.
  enterMedical("club.bag[735] = 7 club.facilities.medical[1].made = 2");
  const int diamonds = team().getDiamond();
  EXPECT_EQ(part(3, "opens")->shownText(), texts::infirmary("facilityopen", 5));
  EXPECT_FALSE(part(3, "action")->isShown() || part(1, "price")->isShown());
  EXPECT_EQ(tips().getInfyCardTip(), 1);
  // A running production has a time key in the tips, while a facility whose packs wait to be
  // claimed has none.
  EXPECT_TRUE(tips().hasKey("roomtime2") && !tips().hasKey("roomtime1"));

  act(1);
  EXPECT_EQ(number(net().last("1235"), "type"), 3);
  EXPECT_EQ(text("held 735"), "9");
  EXPECT_EQ(tips().getInfyCardTip(), 0);
  EXPECT_EQ(part(2, "price")->shownText(), "30");
  act(2);
  EXPECT_EQ(number(net().last("1235"), "type"), 2);
  EXPECT_EQ(number(net().last("1235"), "facId"), 2);
  EXPECT_EQ(team().getDiamond(), diamonds - 30);
  EXPECT_EQ(text("held 735"), "10");

  // This answer succeeds but carries no data, so neither the packs nor the diamonds may change on
  // the client.
  net().answer("1235", R"({"code":200,"data":{}})");
  act(2);
  EXPECT_EQ(text("held 735"), "10");
  EXPECT_EQ(team().getDiamond(), diamonds - 30);
}

TEST_F(Facilities, AClaimIsNotOfferedAgainAfterALostResponse) {
  enterMedical("club.facilities.medical[1].made = 2");
  // The server carries out the claim although its response never arrives. The next tap must
  // therefore be a paid run for 30 diamonds and not a second claim.
  net().troubleOnce("1235", TestNet::Trouble::Lost);
  const int before = onServer("club.diamond").asInt();
  act(1);
  step(0.5f);
  EXPECT_EQ(onServer("club.diamond").asInt(), before);
  EXPECT_TRUE(part(1, "price")->isShown()) << "the next run costs";
  EXPECT_EQ(part(1, "price")->shownText(), "30");
  act(1);
  EXPECT_EQ(onServer("club.diamond").asInt(), before - 30);
}

TEST_F(Facilities, CentresOpenWithTheVipLevelAndAProductionEndsOnTheOpenScreen) {
  arrive("club.vip = 2", Account::Veteran);
  visit("club");
  press("coach_centres");
  EXPECT_TRUE(part(4, "lock")->isShown());
  EXPECT_EQ(part(3, "price")->shownText(), "30") << "three started hours at ten diamonds";
  // The client's clock and the server's record are moved separately and have to agree: an hour
  // passes here, and one finished production is entered there.
  SchedulerUtil::getInstance()->serverTime += 3600;
  onServer("club.facilities.centres[1].made = 1");
  step(1.5f);
  EXPECT_EQ(part(1, "count")->shownText(), texts::infirmary("facilitytext2", 1, 5));
  EXPECT_TRUE(tips().getTaNewCardTip() == 1 && !tips().hasKey("tacardtime1"));
  act(1);
  EXPECT_EQ(number(net().last("2139"), "centerId"), 1);
  EXPECT_EQ(text("held 1119"), "9001");
}

TEST_F(Facilities, TheRedDotsAreUpdatedEvenIfTheGroundsWereNotVisited) {
  playAs(Account::Manager, "club.facilities.medical[1].made = 2");
  openHome();
  openScreen("InfirmaryLayer");
  step(0.5f);
  press("material");
  EXPECT_EQ(tips().getInfyCardTip(), 1);
  EXPECT_TRUE(tips().hasKey("roomtime2"));
  EXPECT_FALSE(tips().hasKey("roomtime3")) << "this facility is locked";
}

TEST_F(Facilities, AProductionCountsTheTimeInTheBackgroundOnceEvenWithoutANetwork) {
  arrive();
  visit("infirmary");
  press("jinru");
  net().trouble("1132", TestNet::Trouble::NoConnection);
  // The ten minutes pass without a connection. The price read afterwards must still hold once the
  // network is back, as it would not if the same minutes were taken off again.
  sleepFor(*this, 600);
  press("material");
  const std::string price = part(2, "price")->shownText();
  EXPECT_TRUE(part(2, "price")->isShown());
  net().trouble("1132", TestNet::Trouble::None);
  step(20);
  EXPECT_TRUE(part(2, "price")->isShown()) << "the production is still running";
  EXPECT_EQ(part(2, "price")->shownText(), price);
}

TEST_F(Facilities, AnOpenFacilityIsLoadedAgainAfterMidnight) {
  enterMedical("");
  // Forgetting the earlier requests leaves only the load after midnight to be counted.
  net().forget();
  passMidnight(*this);
  step(1);
  EXPECT_EQ(net().count("1234"), 1);
}

TEST(FacilityRules, EveryFinishedProductionCountsUntilTheFacilityIsFull) {
  InfimaryPkgVo record;
  record.mFacStatus = InfimaryPkgVo::kProducing, record.mMakeTime = 10, record.mMakePropTime = 7200, record.mMaxNum = 3;
  // The item starts at 1000 with 10 seconds left, so the first pack is due at 1010 and counts from
  // 1011 on. The next is due 7200 seconds later, at 8210; at 1011 that leaves 7199 seconds, two
  // started hours at 7 diamonds, hence 14. At 99999 the limit of 3 is reached and no finish time
  // remains.
  const struct {
    long long now;
    int made;
    std::optional<long long> finishTime;
    long long price;
  } cases[] = {{1009, 0, 1010, 7}, {1010, 0, 1010, 0}, {1011, 1, 8210, 14}, {12000, 2, 15410, 7}, {99999, 3, {}, 0}};
  for (const auto& [now, made, finishTime, price] : cases) {
    FacilityItem item(record, {.diamonds = 7}, 1000);
    EXPECT_EQ(item.tick(now), made > 0) << now;
    EXPECT_EQ(item.getCurNum(), made) << now;
    EXPECT_EQ(item.finishTime, finishTime) << now;
    if (finishTime) {
      EXPECT_EQ(item.price(), price) << now;
    }
    // A second tick at the same time finds nothing new, so a finished production is reported once.
    EXPECT_FALSE(item.tick(now)) << now;
  }
}

}  // namespace
