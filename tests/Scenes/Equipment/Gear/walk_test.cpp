/*
 * Plays through a player's card page and checks how equipment moves: a piece picked from a list is
 * put on, saved as a set, carried to another player, exchanged or taken off. The tests open a card
 * from the lineup or push it directly, press nodes by name, and compare the page's texts with the
 * shared user data, the requests sent and the server's state. The slots are on the second page of
 * the card, so the page is turned before a slot is pressed. The pieces and their wearers come from
 * the test account, and later checks build on earlier steps within a test.
 */
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "tests/Scenes/Squads/Lineup/lineup_fixture.h"

namespace {

struct GearWalk : LineupWalk {
  static constexpr int kWinger = 9, kBack = 4;  // the winger's sixth slot is empty

  // The list "picks" must already be open. The row is scrolled into view before its tick is
  // tapped, and the second of waiting lets the answer arrive.
  void choose(const std::string& row) {
    scrollTo(row, "picks");
    tap(node<Widget>(row)->get("tick"));
    press("queding");
    step(1);
  }
  // Searches all equipment of the club for the first piece with this wearer and category; the
  // category is the number of the slot. 0 stands for an empty slot.
  static long long wornBy(const PlayerInstanceVo& player, int category) {
    for (auto [id, piece] : user().equipmentDic)
      if (piece.getPid() == player.getId() && piece.getCategory() == category) return id;
    return 0;
  }
  // Joins all bars into one string, so that a single comparison notices a change in any of them.
  std::string bars() {
    std::string all;
    for (const int kind : power::kShownKinds) all += text(formatted("bar %d", kind)) + " ";
    return all;
  }
};

TEST_F(GearWalk, APieceIsPutOnAndTheSetGoesToAnotherStarter) {
  openLineup();
  const int rating = user().calcPlayerZhanli(at(kWinger), true);
  openCard(kWinger);
  const std::string barsBefore = bars(), cardBefore = text("bigCard");
  EXPECT_FALSE(has("bczyk"));
  turnPage(1);
  EXPECT_EQ(text("slot 6"), "");
  press("slot 6");
  choose("equipment 1");  // which a team-mate wears
  // The row was chosen by its place, so the id of the piece is read back from the user data. It
  // follows the piece through the rest of the test.
  const long long piece = wornBy(at(kWinger), 6);
  EXPECT_EQ(net().last("1005")["eqId"].asString(), std::to_string(piece));
  EXPECT_NE(text("slot 6").find(": +"), std::string::npos);
  EXPECT_GT(at(kWinger).getZonghe(), rating);
  EXPECT_EQ(posted("updatePlayer"), 2);
  turnPage(-1);
  EXPECT_NE(bars(), barsBefore);
  EXPECT_NE(text("bigCard"), cardBefore);

  turnPage(1);
  press("bczyk");
  type("name box", "边锋");
  press("ok");
  // The five pieces worn before and the new one make six.
  EXPECT_EQ(onServer("#club.wardrobe[3].pieces"), 6);
  press("bczyk");
  EXPECT_TRUE(shows("已有装备相同"));
  press("back");

  openCard(kBack);
  // Noted before the set is put on: afterwards this piece belongs to nobody and could not be found
  // by its wearer.
  const long long own = wornBy(at(kBack), 6);
  turnPage(1);
  press("wardrobe");
  press("set 3");
  press("yingyonBtn");
  EXPECT_TRUE(shows("6 件装备"));
  // The pieces are on another player, so a question comes first, and the request waits for its
  // confirmation.
  EXPECT_EQ(net().count("2212"), 0);
  press("sureBtn");
  EXPECT_EQ(wornBy(at(kBack), 6), piece);
  EXPECT_EQ(wornBy(at(kWinger), 1), 0);
  EXPECT_EQ(user().equipmentDic.at(own)->getPid(), 0);
  EXPECT_NE(text("slot 6").find("Lv56"), std::string::npos);

  step(3);
  tapAt({320, 30});
  turnPage(-1);
  press("refill");
  press("fillUp");
  EXPECT_EQ(at(kBack).getTili(), 100);
}

TEST_F(GearWalk, AWornPieceIsExchangedAndTakenOff) {
  constexpr int kStriker = 10;  // his boots suit him
  openLineup();
  openCard(kStriker);
  turnPage(1);
  const auto suits = [&] { return !node("relation 1")->find("inactive")->isVisible(); };
  EXPECT_TRUE(suits());
  EXPECT_TRUE(shows("穿戴后射门提升 10%"));
  const long long boots = wornBy(at(kStriker), 1);
  // The first pass is refused. The check at the top of the second pass then shows that the boots
  // stayed where they were, before the exchange goes through.
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::None}) {
    EXPECT_EQ(wornBy(at(kStriker), 1), boots);
    net().trouble("1005", trouble);
    press("slot 1");
    press("replace");
    choose("equipment 2");
  }
  const long long other = user().equipmentDic.at(boots)->getPid();
  EXPECT_TRUE(other != 0 && other != at(kStriker).getId()) << "the two have swapped";
  EXPECT_EQ(onServer(formatted("club.equipment[%lld].playerId", boots)).asInt64(), other);
  EXPECT_FALSE(suits());

  press("slot 1");
  press("xxzb");
  press("back");
  step(1);
  EXPECT_EQ(text("slot 1"), "");
  EXPECT_TRUE(has("bczyk")) << "the card is still on its equipment page";
}

TEST_F(GearWalk, TheLessonOnEquipmentLeadsIntoTheSecondSlotAndBack) {
  playAs(Account::Manager, "club.equipment[9200000050].playerId = 0");
  openLineup();
  NewbieHelper& guide = *NewbieHelper::getInstance();
  // The step is set both in the user data and in the guide before the card is made, so the card
  // opens in the middle of the lesson.
  user().setHelpStep(7);
  guide.setHelpStep(7);
  guide.setSubHelpStep(3);
  LayerController::getInstance()->pushSubLayer(make<NewCardInfoLayer>(*ShownCard::owned(at(kWinger))));
  step(1);
  const Vec slot = NewbieHelper::middleOf(*node("slot 2"));
  tapAt(slot);
  step(1);
  for (const int stage : {705, 706}) {
    {
      // Marks the notification as caused by a tap. The block ends the mark before time moves on.
      const taps::CausedByTap byTap(true);
      notifications::post("equiplist", stage);
    }
    step(1);
  }
  EXPECT_NE(wornBy(at(kWinger), 2), 0);
  EXPECT_EQ(guide.getSubHelpStep(), 7);
}

TEST_F(GearWalk, AReservesSlotsAreLocked) {
  showHome();
  LayerController::getInstance()->pushSubLayer(
      make<NewCardInfoLayer>(*ShownCard::owned(*user().playerDic.at(9000000017))));
  step(1);
  turnPage(1);
  EXPECT_EQ(find("locked").size(), 6u);
  tapAt(NewbieHelper::middleOf(*node("slot 1")));
  step();
  EXPECT_FALSE(has("picks"));
  EXPECT_FALSE(has("bczyk"));
  EXPECT_FALSE(has("identification"));
}

}  // namespace
