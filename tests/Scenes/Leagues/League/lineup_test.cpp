/*
 * Tests the lineup that a club has saved for its league matches, and how the league's awards are
 * parsed. The view opens with a canned answer to 1150 that differs from the club's present squad,
 * so a test can tell which of the two is shown. Saving sends 1151 and, on success, brings in the
 * present squad; a sent-off starter can put a dialog in front of saving or leaving.
 */
#include "Scenes/Leagues/League/MatchLiansaiLineup.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Squads/Lineup/view_fixture.h"

namespace {

class LeagueLineup : public ViewWalk {
 protected:
  // The canned lineup holds one player, at position 1. The answer must be set before the view is
  // made and opened, as it is what the view loads.
  MatchLiansaiLineup* openWith(int leagueStatus, int cardStatus, int cardType) {
    answerWith(1150, formatted(R"({"leagueStatus":%d,"cardStatus":%d,"formatId":1,
        "playerList":[{"playerId":10030201,"position":1,"cardType":%d}]})",
                               leagueStatus, cardStatus, cardType));
    return open(make<MatchLiansaiLineup>());
  }
};

TEST_F(LeagueLineup, SavingReplacesTheShownLineupByTheClubsPresentOne) {
  MatchLiansaiLineup* view = openWith(0, 1, 0);
  EXPECT_EQ(shownAt(1).getPlayerId(), 10030201);
  // A response without data counts as a failed save: the old lineup stays and no success message
  // appears.
  net().trouble("1151", TestNet::Trouble::EmptyData);
  pressAndWait("bczr", 1);
  EXPECT_EQ(shownAt(1).getPlayerId(), 10030201);
  EXPECT_FALSE(shows(said("saveOk")));

  net().trouble("1151", TestNet::Trouble::None);
  press("bczr");
  EXPECT_TRUE(shows(said("saveOk")));
  // The ids of the cards themselves are compared, which shows that the view now displays the
  // club's own card and no longer the one from the response.
  EXPECT_EQ(shownAt(1).getId(), at(1).getId());
  EXPECT_EQ(shownPitch().getPositions().size(), size_t(clubSquad().lineup().count()));
  EXPECT_GT(view->bonus().value, 0);
  EXPECT_EQ(text("set bonus"), clubSquad().bonus().text());
}

TEST_F(LeagueLineup, SavingOrLeavingWithASentOffStarterMayNeedAConfirmation) {
  const struct {
    int leagueStatus, cardStatus, cardType;
    // Leaving is held up only for statuses 0 and 1 with card type 2. With league status 2 the save
    // still asks, but leaving does not; card type 1 never asks.
    bool saves, leaves;
  } cases[] = {{0, 1, 2, false, false},
               {1, 1, 2, true, true},
               {2, 1, 2, false, true},
               {0, 0, 2, true, true},
               {0, 1, 1, true, true}};
  // The save is refused so that it cannot replace the opened lineup before the test goes on to
  // leave.
  net().trouble("1151", TestNet::Trouble::Refused);
  for (const auto& [leagueStatus, cardStatus, cardType, saves, leaves] : cases) {
    SCOPED_TRACE(formatted("%d %d %d", leagueStatus, cardStatus, cardType));
    // The reference keeps the view alive after it is closed, so its address cannot be reused by a
    // new layer and the comparisons with top() stay meaningful.
    const Ref<Layer> view(openWith(leagueStatus, cardStatus, cardType));
    // The club's present squad gets the same card type as the opened lineup, as saving concerns
    // the former and leaving the latter.
    at(3).setCardType(cardType);
    net().forget();
    press("bczr");
    EXPECT_EQ(net().count("1151"), int(saves));
    if (!saves) press("fangqi001_1t");
    press("back");
    EXPECT_EQ(top() != view.get(), leaves);
    if (!leaves) press("jxfh_1t");
    EXPECT_NE(top(), view.get());
  }
}

TEST_F(LeagueLineup, TheWarningAboutASentOffStarterOpensTheEditor) {
  MatchLiansaiLineup* view = openWith(0, 1, 2);
  press("back");
  press("tzzr_1t");
  ASSERT_TRUE(editor());
  press("back");
  // Coming back from the editor leads to the same view, and the lineup is not requested a second
  // time.
  EXPECT_EQ(top(), view);
  EXPECT_EQ(net().count("1150"), 1);
}

using LeagueAwards = ModelTest;

TEST_F(LeagueAwards, LeagueAwardsAreReadUpToTheFirstInvalidTier) {
  const std::string tier =
      R"({"leagueLevel":2,"leagueList":[{"id":4,"awardList":[{"id":713,"num":9},{"id":714,"num":5,"type":3}]}]})";
  // The invalid tier comes second: it turns the code to 0, but the tier read before it stays in
  // the dictionary.
  for (const auto& [more, code] : {std::pair("", 200), {R"(,{"leagueLevel":3})", 0}, {R"(,{"leagueList":[{}]})", 0}}) {
    answerWith(1105, R"({"leagueAwardList":[)" + tier + more + "]}");
    const auto model = ask(&MatchesLianSaiModel::getLianSaiAward);
    EXPECT_EQ(model->getCode(), code) << more;
    ASSERT_EQ(model->awardDic.count(), 1);
    const GoodsExVo& goods = *model->awardDic.at(2)->awardListDic.at(4)->awardArray.at(1);
    // The id is the award's index in its list, counted from 0, while the 714 of the response
    // becomes the goods id.
    EXPECT_EQ(goods.getId(), 1);
    EXPECT_EQ(goods.getGoodsId(), 714);
  }
}

}  // namespace
