/*
 * Follows one honour player through his whole life in a single run: he is drawn, levelled, given a
 * star, bound and unbound. Each stage hands its result to the next, from the drawn player's id to
 * the card id and then to the pair, so the order cannot be changed. Counts are compared with those
 * from the start, and the state is checked once more after a new login.
 */
#include "Model/Cards/HonourGrowth/HonourGrowth.h"
#include "Scenes/Cards/HonourPlayer/HorPlayerSelectLayer.h"
#include "Util/Players/PlayerUtil.h"
#include "tests/Scenes/Cards/Reinforce/training_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct HonourWalk : TrainingTest {
  float pace() const override { return 1; }
  void enter(const char* room) {
    scrollTo(room, "rooms");
    press(room);
  }
  void leave() {
    back();
    step(1);
  }
  // Chooses the first player in the list behind "slot" for whom "passes" is true. Returns his id, or 0.
  template <class Test>
  long long pick(const std::string& slot, Test passes) {
    // The list is opened twice: first only to read its ids, then by choose, which makes the real
    // choice. The predicate therefore runs while the list is open, and nothing is chosen if it
    // fits nobody.
    press(slot);
    const PickList::Ids listed = as<PickList>(LayerController::getInstance()->getCurSubLayer())->listed();
    const auto found = std::ranges::find_if(listed, passes);
    leave();
    if (found == listed.end()) return 0;
    choose(slot, {*found});
    return *found;
  }
};

TEST_F(HonourWalk, AnHonourPlayerIsDrawnLevelledGivenAStarBoundAndUnbound) {
  using honourGrowth::cardOf;
  start(Account::Veteran);
  const auto owned = user().honourCardDic.count();
  press("zhaomu_icon");
  scrollTo("honour draws", "draws");
  for (const char* way : {"honour draws", "oneBtn", "Button_3", "back"}) pressAndWait(way, 2);
  // The draw adds the newest card of the club, so lastId leads to the player who was drawn.
  const int drawn = onServer("club.honourPlayers[club.lastId].playerId").asInt();
  for (int screens = 0; screens < 3 && !canTap("CardLayer"); ++screens) leave();

  press("CardLayer");
  enter("HorPlayerLayer");
  enter("HorReinforceLayer");
  const long long id = pick("honour card", [&](long long one) { return cardOf(one)->getPlayerId() == drawn; });
  ASSERT_GT(id, 0);
  EXPECT_EQ(user().honourCardDic.count(), owned + 1);
  pressAndWait("shengji", 5);
  EXPECT_EQ(cardOf(id)->getLevel(), 2);

  press("rysx");
  pressAndWait("onekey", 3);
  press("shengxin");
  pressAndWait("ok", 5);
  EXPECT_EQ(cardOf(id)->getStar(), 2);
  // One player was drawn and two were used up: owned + 1 - 2 = owned - 1.
  EXPECT_EQ(user().honourCardDic.count(), owned - 1) << "two materials have gone";
  EXPECT_EQ(onServer("#list(club.honourPlayers)").asInt(), owned - 1);
  leave();

  enter("HorPlayerBindLayer");
  // This is a copy, so the predicate below does not depend on the client's record staying in
  // place.
  const PlayerInstanceVo him = *cardOf(id);
  const long long spare = pick("squad player", [&](long long one) {
    const PlayerInstanceVo& player = card(one);
    // A usable partner is outside the line-up, plays on the same line and shares a country or a
    // club with the honour player.
    return player.getPosition() <= 0 && HorPlayerSelectLayer::lineOf(player) == him.getSelfPosition() &&
           (player.getCountry() == him.getCountry() || player.getClubAdd() == him.getClubAdd());
  });
  ASSERT_GT(spare, 0);
  choose("honour player", {id});
  const auto squad = user().playerDic.count();
  pressAndWait("band", 5);
  EXPECT_EQ(PlayerUtil::getInstance()->getBindBasePlayerId(id), spare);
  EXPECT_EQ(user().playerDic.count(), squad + 1);
  press("jiechu");
  press("ok");
  EXPECT_EQ(cardOf(id)->getBindStatus(), 0);
  EXPECT_EQ(user().playerDic.count(), squad);
  expectSameAfterNewLogin(*this);
}

}  // namespace
