/*
 * Checks how knock-out ties are decided, drawn and tapped. The two rule tests feed tables of
 * numbers straight to winnerOf and groupAt, without a screen. The Bracket tests build an
 * EightToOneView from ties, given by hand or read from a reply of the sample server, and then look
 * up or tap nodes inside a numbered tie. What a tap does is judged by the command that reached the
 * test network, so requests left from opening the view are cleared where a test expects silence.
 */
#include "Model/Leagues/Competition/CompetitionReader.h"
#include "Scenes/Common/Competition/GroupWheel.h"
#include "Scenes/Leagues/Competition/EightToOneView.h"
#include "engine/base/text.h"
#include "tests/driver/game_test.h"

namespace {

struct Bracket : GameTest {
  EightToOneView* open(const BracketKind& kind, const Ties& ties) {
    const auto screen = make<WidgetLayer>();
    auto* view = screen->add(make<EightToOneView>(kind), 320, 480);
    view->updateData(ties);
    show(screen);
    return view;
  }
  // Names such as "home" or "leg 1" occur in each drawn tie, so the search starts at the numbered
  // tie and not at the screen.
  Node* in(int place, const char* name) { return node(formatted("tie %d", place))->find(name); }
  void tapIn(int place, const char* name) {
    tapAt(in(place, name)->toWorld(Vec{}));
    step(0.3f);
  }
};

TEST(BracketRules, TheWinnerOfATieFollowsTheRulesOfItsCompetition) {
  using namespace bracket;
  // A leg holds a match id and two scores. In the second leg the scores are swapped, since the
  // tie's away club is host there: 1:0 and then 2:1 make 2:2 in total, and the home club goes on
  // by its one goal away, whatever the decider says. After 1:0 and 1:0 the decider counts, 4:3 for
  // the home club, while 3:3 goes to the away club. An id of -1 leaves an association tie open but
  // still counts in the alliance knock-out, where 0 leaves it open.
  const struct {
    const BracketKind& kind;
    Tie::Leg first, second, decider;
    Tie::Winner winner;
  } cases[] = {{kAssociation, {5, 1, 2}, {}, {}, Tie::Away},
               {kAssociation, {5, 2, 2}, {}, {}, Tie::Nobody},
               {kAssociation, {-1, 2, 0}, {}, {}, Tie::Nobody},
               {kAllianceKnockOut, {-1, 2, 0}, {}, {}, Tie::Home},
               {kAllianceKnockOut, {0, 2, 0}, {}, {}, Tie::Nobody},
               {kChampions, {5, 2, 1}, {6, 2, 2}, {}, Tie::Home},
               {kChampions, {5, 1, 0}, {6, 2, 1}, {1, 0, 5}, Tie::Home},  // the away goal decides
               {kChampions, {5, 1, 0}, {6, 1, 0}, {1, 4, 3}, Tie::Home},
               {kChampions, {5, 1, 0}, {6, 1, 0}, {1, 3, 3}, Tie::Away},
               {kChampions, {5, 3, 0}, {-1, 0, 0}, {}, Tie::Nobody},
               {kAllianceLegs, {5, 3, 0}, {-1, 0, 0}, {}, Tie::Home},
               {kAllianceLegs, {-1, 3, 0}, {-1, 0, 0}, {}, Tie::Nobody}};
  for (const auto& one : cases)
    EXPECT_EQ(one.kind.winnerOf({.first = one.first, .second = one.second, .decider = one.decider}), one.winner)
        << &one - cases;
}

// The wheel's position is percent * (count - 1) / 100, counted from the first group. So 41 percent
// of 16 groups is 6.15, which settles on group 7. Exactly 50 percent of two groups lies between
// both and gives 0, as do a single group and none.
TEST(GroupWheelRules, TheGroupWheelSettlesOnTheNearestGroupButNotBetweenTwo) {
  for (const auto& [percent, count, group] :
       {std::tuple(30.0f, 2, 1), {60, 2, 2}, {50, 2, 0}, {41, 16, 7}, {100, 56, 56}, {0, 1, 0}, {0, 0, 0}})
    EXPECT_EQ(GroupWheel::groupAt(percent, count), group) << percent << " of " << count;
}

TEST_F(Bracket, TheWinnerOfEachTieOnTheSampleServerPlaysTheNextTie) {
  const Json::Value sent = onServer("(require('Competition/play').bracket({1, 2, 3, 4, 5, 6, 7, 0}, 3, {legs = 2}))");
  Dictionary<MatchCupGuanjunVo> records;
  for (int place = 1; place <= 8; ++place)
    records.set(place, competition::readCupTie(member(sent, formatted("matchvo%d", place))));
  const Ties ties = tiesOf(records);
  open(bracket::kChampions, ties);
  for (int place = 1; place <= 7; ++place) {
    // Places 1 to 4 feed 5 and 6, these feed 7, and 7 feeds 8, the champion's seat. For place 3
    // the next is 4 + 4 / 2 = 6, for place 6 it is 4 + 7 / 2 = 7 in whole numbers. An odd place
    // fills the home side, an even one the away side.
    const Tie &tie = ties.at(place), &next = ties.at(4 + (place + 1) / 2);
    EXPECT_EQ((in(place, "home goes on") ? tie.home : tie.away).name, (place % 2 ? next.home : next.away).name)
        << place;
  }
}

TEST_F(Bracket, ATapOnAScoreReplaysTheMatchAndATapOnAClubOpensThePreview) {
  const Fixture::Side known{"银杉镇", "1-100301"};
  // Tie 1 has two legs and a decider of 5:4, whose numbers appear in brackets, one behind each
  // leg. Tie 2 has no clubs and the match id 0, so its date and time take the place of a score.
  open(bracket::kChampions, {{1, {known, known, {5, 2, 1}, {6, 1, 2}, {1, 5, 4}}},
                             {2, {{"", "0"}, {"", "-1"}, {0, 0, 0, "03-05", "20:00"}}}});
  EXPECT_EQ(in(1, "leg 1")->shownText() + in(1, "leg 2")->shownText(), "2:1(5)1:2(4)");
  EXPECT_EQ(in(2, "leg 1")->shownText(), "03-05 20:00");
  EXPECT_EQ(find("bye").size(), 1u);
  // Drops what has been sent so far, so that the check for silence covers just the two taps on the
  // tie without clubs.
  net().forget();
  tapIn(2, "leg 1");
  tapIn(2, "home");
  EXPECT_TRUE(net().sent().empty());

  tapIn(1, "away");
  EXPECT_EQ(::text(net().last("1691"), "matchUid"), known.uid);
  tap("btn");
  net().hold();
  tapIn(1, "leg 2");
  EXPECT_EQ(integer(net().last("1104"), "matchId"), 6);
}

TEST_F(Bracket, TheCrossServerBracketNamesTheServersAndCelebratesTheWinner) {
  const Fixture::Side club{.name = "银杉镇", .uid = "7-100301", .sid = 7};
  EightToOneView* view = open(bracket::kCrossServer, {{1, {club, club, {9, 1, 0}}}, {5, {club}}});
  // The club sits in three seats, two in tie 1 and one in tie 5, yet two labels are expected: its
  // server is not named in every seat.
  EXPECT_EQ(find("S7").size(), 2u);
  EXPECT_FALSE(has("champion light"));
  // Only a club in place 8 lights the champion's light; reaching tie 5 above did not.
  view->updateData({{1, {club, club, {9, 1, 0}}}, {8, {club}}});
  EXPECT_TRUE(node("champion light")->hasActions());
  net().hold();
  tapIn(1, "home");
  tapIn(1, "leg 1");
  // In this bracket a tap on a club asks for no preview, and a leg is replayed through 1337
  // instead of the 1104 used above.
  EXPECT_EQ(std::pair(net().count("1691"), net().count("1337")), std::pair(0, 1));
}

}  // namespace
