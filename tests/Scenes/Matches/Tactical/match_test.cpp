/*
 * Checks what an attack in the tactical campaign leaves behind for the map: the TacticalResult
 * that the match model reads from the answer to command 2184. One answer leads to a match, one
 * reports a stronghold that has changed hands, and one request is refused. The caller must be
 * called back in the last two cases as well, where no match is played.
 */
#include "Scenes/Matches/Tactical/TacticalPveMatch.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

// A fragment of JSON without outer braces, joined to its neighbours as adjacent string literals,
// so the text before it must end with a comma. It has two values for "worth": the outer 30 must
// win over the 99 in bossInfo.
#define STRONGHOLD \
  R"("worth":30,"challengeStatus":2,"bossInfo":{"pointId":9,"robotStatus":1,"uid":"3-4","channel":4,"sid":3,
     "teamName":"team","nickName":"club","teamIcon":5,"club":6,"formatId":7,"buff":"1#2","morale":80,"num":2,"worth":99})"

const Launches kTactical{
    {.name = "tactical",
     .start = STARTS(startTacticalPveMatch(screen, 1, 2, "3-4", done)),
     .command = 2184,
     .parameters = R"({"buffId":"2","lookUid":"3-4","pointId":"1"})",
     .luaTypeName = "tacticalAdvance",
     .scripted = R"({"luaMatchStatus":1,$played,"curMorale":70,"robotMorale":20,"curMove":6,"cardList":[
               {"indexId":"5000000004","playerId":11,"cardStatus":2,"playerStatus":3,"injuryStatus":1,"buff":"4-1"},
               {"playerId":12,"cardStatus":3},{"playerId":13,"cardStatus":4}],
               "robotList":[{"playerId":21,"injuryStatus":2}],)" STRONGHOLD "}"}};

class TacticalMatch : public Launcher {
 protected:
  TacticalMatch() { useScript(); }
  TacticalPveModel& match() { return model<TacticalPveModel>(); }
};

TEST_F(TacticalMatch, TheStateOfTheCampaignIsReadFromTheResponseToAnAttack) {
  play("tactical");
  ASSERT_TRUE(match().tacticalResult);
  const TacticalResult& result = *match().tacticalResult;
  EXPECT_EQ(std::tuple(result.curMorale, result.robotMorale, result.curMove), std::tuple(70, 20, 6));
  ASSERT_EQ(result.cards.count(), 3);
  // Player, card type and number of cards: cardStatus 2 gives type 1 twice, 3 gives type 2 once,
  // and 4 gives none. The time is the place in cardList counted from 1, so player 12 has 12 - 10 =
  // 2.
  const int kBookings[][3] = {{11, 1, 2}, {12, 2, 1}, {13, 0, 0}};
  for (const auto& [id, type, number] : kBookings) {
    const PlayerInstanceVo& card = *result.cards.at(id);
    EXPECT_EQ(std::tuple(card.getCardType(), card.getCardNum(), card.getActiveTime()),
              std::tuple(type, number, id - 10));
  }
  const PlayerInstanceVo& first = *result.cards.at(11);
  // The id 5000000004 does not fit into 32 bits.
  EXPECT_EQ(std::tuple(first.getId(), first.getZhuangTai(), first.getWound(), first.getHonourBuff()),
            std::tuple(5000000004, 3, 1, "4-1"));
  // An injuryStatus in cardList sets the wound of that card but does not fill this list.
  EXPECT_EQ(result.injured.count(), 0);
  EXPECT_EQ(result.robots.at(21)->getWound(), 2);
  const TacticalStrongholdVo& held = *result.stronghold;
  EXPECT_EQ(std::tuple(held.getPointId(), held.getUidChannel(), held.getUidSid(), held.getKillNum(), held.getWorth()),
            std::tuple(9, 4, 3, 2, 30));
}

TEST_F(TacticalMatch, AStrongholdThatChangedHandsIsReportedWithoutAMatch) {
  net().answer("2184", R"({"code":8546,"msg":"taken","data":{"curMove":6,)" STRONGHOLD "}}");
  start("tactical");
  step(0.2f);
  EXPECT_EQ(caller.calls, 1);
  EXPECT_TRUE(shows("taken"));
  EXPECT_TRUE(isBack());
  ASSERT_TRUE(match().tacticalResult);
  EXPECT_EQ(match().tacticalResult->stronghold->getUid(), "3-4");
  // The answer says 6, but without a match curMove is not taken over.
  EXPECT_EQ(match().tacticalResult->curMove, 0);

  net().trouble("2184", TestNet::Trouble::Refused);
  start("tactical");
  step(0.2f);
  EXPECT_EQ(caller.calls, 2);
  // The stronghold of the attack before must not remain, or the caller would take it for the
  // result of this one.
  EXPECT_FALSE(match().tacticalResult);
}

}  // namespace
