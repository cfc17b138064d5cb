/*
 * Opens the view of another club for each kind of opponent and checks which request it sends and
 * which buttons it offers. Further cases view the player's own club and a club whose first
 * response is broken. The kind alone decides the command and which of the given ids goes into it.
 */
#include "Base/Texts.h"
#include "Scenes/Grounds/Honour/CommonHonourLayer.h"
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"
#include "tests/Scenes/Squads/Lineup/view_fixture.h"

namespace {

using ClubView = ViewWalk;

TEST_F(ClubView, TheTypeOfAClubDecidesTheRequestAndTheButtonsOfItsView) {
  const struct {
    // Each view is given a uid, the position 4 and the business 9, so the value that arrives shows
    // which of them was used.
    ViewedClub::BattleType type;
    const char *command, *parameter, *value;
    bool honours, ratings;
  } cases[] = {{ViewedClub::kEliteOpponent, "1160", "friendUid", "", false, false},
               {ViewedClub::kRival, "1175", "friendUid", "1-100302", true, false},
               {ViewedClub::kStadiumHolder, "1699", "positionId", "4", false, false},
               {ViewedClub::kClanMember, "1734", "corpsUid", "1-100302", false, true},
               {ViewedClub::kArenaRival, "1175", "friendUid", "1-100302", false, false},
               {ViewedClub::kClanBusiness, "2028", "businessId", "9", false, false}};
  for (const auto& [type, command, parameter, value, honours, ratings] : cases) {
    SCOPED_TRACE(type);
    // Two kinds share the command 1175; without forgetting, the second would count the request of
    // the first.
    net().forget();
    ASSERT_TRUE(open(make<HaomenViewLayer>(ViewedClub{type, "1-100302", 4, 9}))->getLineupInited());
    EXPECT_EQ(net().count(command), 1);
    EXPECT_EQ(net().last(command)[parameter].asString(), value);
    EXPECT_EQ(has("honours"), honours);
    EXPECT_EQ(has("ratings"), ratings);
    EXPECT_EQ(has("coach"), !ratings);
    EXPECT_FALSE(has("tiaozhan") || has("send") || has("inspire"));
    press("back");
  }
}

TEST_F(ClubView, ThePlayersOwnClubCanBeViewedFromAList) {
  const std::string uid = onServer("club.uid").asString();
  for (const auto type : {ViewedClub::kClanMember, ViewedClub::kRival}) {
    EXPECT_TRUE(open(make<HaomenViewLayer>(ViewedClub{type, uid}))->getLineupInited());
    EXPECT_TRUE(shows(onServer("club.teamName").asString()));
    press("back");
  }
}

TEST_F(ClubView, HonoursOpenEvenAfterAFailedViewWhichIsThenLoadedAgain) {
  answerWith(1175, R"({"name":"x"})");
  HaomenViewLayer* view = open(make<HaomenViewLayer>(ViewedClub{ViewedClub::kRival, "1-100302"}));
  EXPECT_TRUE(shows("list error"));
  net().answer("1175", "");
  press("honours");
  EXPECT_EQ(net().last("1289")["friendUid"].asString(), "1-100302");
  ASSERT_TRUE(as<CommonHonourLayer>(top()));
  // Closing the honours brings the view back to the top, where it loads the club again, and the
  // real name replaces the failure. The view has stayed beneath all the while, so the pointer can
  // still be used.
  press("back");
  EXPECT_TRUE(shows(onServer("rival(2).teamName").asString()));
  EXPECT_EQ(view->bonus().value, 700) << "eleven of one club, and its named players";
}

}  // namespace
