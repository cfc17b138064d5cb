/*
 * Buys goods with the scores of the Euro cup and the Stars league, and checks that their lineups
 * are separate from the club's own. The walks open a hub through enterHub, whose script sets the
 * club's points first, and compare balances, buttons and request counts. The last test writes the
 * cup's statuses straight into the client's shared data instead.
 */
#include "Control/Doors.h"
#include "Scenes/Countries/EuroCup/CseuLineupLayer.h"
#include "Util/Team/EuroCupData.h"
#include "tests/Scenes/Countries/Shared/ladder_fixture.h"

namespace {

struct CupShops : LadderWalk {};

// The first purchase takes 50 points, from 130 to 80, and adds 50000 of item 713. The goods are
// loaded at the opening and again after this purchase; the second one fails for want of points and
// loads nothing, hence two requests.
TEST_F(CupShops, TheScoreOfTheEuroCupBuysGoods) {
  enterHub("CsEuroCupLayer", "club.euroScore = 130");
  press("store");
  EXPECT_EQ(text("balance"), texts::cseurocup("storejifen", 130));
  const int before = onServer("count(713)").asInt();
  press("buy 290105");
  EXPECT_EQ(sent("1422", "goodsId"), "290105");
  EXPECT_TRUE(shows(texts::popup("outofpop8")));
  EXPECT_EQ(text("balance"), texts::cseurocup("storejifen", 80));
  EXPECT_EQ(onServer("count(713)").asInt(), before + 50000);
  EXPECT_FALSE(canTap("buy 290105"));
  press("buy 290104");
  EXPECT_EQ(text("balance"), texts::cseurocup("storejifen", 80)) << "too little";
  EXPECT_EQ(net().count("1421"), 2);
  expectSameAfterNewLogin(*this);
}

TEST_F(CupShops, APurchaseInTheEuroCupIsShownEvenIfTheGoodsCannotBeLoadedAgain) {
  enterHub("CsEuroCupLayer", "club.euroScore = 130");
  press("store");
  // Set after the shop has opened, so it hits the reload that follows the purchase. Balance and
  // button must then come from the purchase itself; the third 1421 is the repeated load.
  net().troubleOnce("1421", TestNet::Trouble::Refused);
  press("buy 290105");
  EXPECT_TRUE(shows(texts::popup("outofpop8")));
  EXPECT_EQ(text("balance"), texts::cseurocup("storejifen", 80));
  EXPECT_FALSE(node<Control>("buy 290105")->isEnabled());
  step(11);
  EXPECT_EQ(net().count("1421"), 3);
}

// An article can be bought while toBuyCount is below buyCount: 2 of 3 is open, 3 of 3 is sold out,
// and 0 without a toBuyCount is sold out as well.
TEST_F(CupShops, GoodsWithoutALimitCountAsSoldOutInTheEuroCup) {
  answerWith(1421, R"({"status":0,"remainTime":50,"mallresp":[{"id":1,"type":3,"goodsId":717,"buyCount":0},
      {"id":2,"type":1,"goodsId":10030101,"buyCount":3,"toBuyCount":2},{"id":3,"type":3,"goodsId":717,"buyCount":3,"toBuyCount":3}]})");
  enterHub("CsEuroCupLayer", "");
  press("store");
  EXPECT_FALSE(canTap("buy 1") || canTap("buy 3"));
  EXPECT_TRUE(canTap("buy 2"));
  EXPECT_TRUE(shows(texts::cseurocup("storebuycoun", 3)) && shows(texts::cseurocup("storedaylimtcoun", 3, 3)));
}

TEST_F(CupShops, TheStarsLeagueSellsPackagesToo) {
  enterHub("StarsLayer", "club.starsPoints = 300");
  press("btn_text_znqsc");
  press("buy 114004");
  EXPECT_EQ(text("balance"), texts::match("starsProp", 150));
  EXPECT_TRUE(shows(texts::match("dayXiangou", 1, 2)));
  // The second package costs the remaining 150 points and also reaches the limit of two.
  press("buy 114004");
  EXPECT_FALSE(canTap("buy 114004"));
  expectSameAfterNewLogin(*this);
}

// Taking the card at position 11 out of the club's lineup must not alter the ratings of the cup's
// lineup. They change only when bczr is pressed.
TEST_F(CupShops, EachCupKeepsALineupOfItsOwn) {
  enterHub("CsEuroCupLayer", "");
  press("zrgl");
  const std::string saved = text("ratings");
  press("back");
  onServer("for _, card in pairs(club.cards) do if card.position == 11 then card.position = 0 end end");
  press("zrgl");
  EXPECT_EQ(text("ratings"), saved);
  net().troubleOnce("1408", TestNet::Trouble::Lost);
  press("bczr");
  step(1);
  EXPECT_EQ(net().count("1408"), 1);
  EXPECT_NE(text("ratings"), saved);
  press("back");
  press("back");

  openScreen("StarsLayer");
  step(1);
  press("zrgl");
  press("bczr");
  EXPECT_EQ(net().count("1533"), 1);
  press("team");
  pressIn("row 1", "place");
  pressIn("row 2", "place");
  EXPECT_EQ(net().count("1535"), 0) << "no player can be moved to an empty line";
  pressIn("row 3", "place");
  EXPECT_EQ(sent("1535", "oneType"), "1");
  EXPECT_EQ(sent("1535", "twoType"), "3");
  press("lineup");
  EXPECT_EQ(net().count("1532"), 1);
}

TEST_F(CupShops, TheLineupsButtonOpensTheScreenWhereTheLineupIsMade) {
  const struct {
    int open, match, ladder, team, final;
    // Serves only as a flag: a non-empty string means that cseu_pre_btn5 is expected. The first
    // phase is the one that shows it, and each of the others differs from it in a single status.
    const char* pages;  // "": the club's own lineup opens
  } phases[] = {{1, 2, 0, 2, 1, "cseu_pre_btn5"}, {1, 2, 0, 1, 1, ""}, {1, 2, 1, 2, 1, ""}, {0, 2, 0, 2, 1, ""}};
  goHome("club.euroCup.phase = 'teams'");
  for (const auto& phase : phases) {
    EuroCupData& cup = *EuroCupData::getInstance();
    user().setEuropeStatus(phase.open);
    cup.setMatchStatus(phase.match), cup.setLadderStatus(phase.ladder), cup.setLadderTeamStatus(phase.team);
    cup.setFinalStatus(phase.final);
    openScreen("CseuLineupLayer", 1);
    step(0.5f);
    press("jump");
    EXPECT_EQ(has("cseu_pre_btn5"), *phase.pages != '\0') << phase.match << phase.ladder << phase.team;
    showHome();
  }
}

}  // namespace
