/*
 * Breaks up players and equipment for materials, on the screen and in the refund rules behind it.
 * A walk fills the slots by hand or with one key, reads the promised refund, confirms, and then
 * compares the request, the bag and the user's cards. What the screen promises and what the server
 * pays are computed separately, so both sides must follow the same rules. The last two tests call
 * these rules directly.
 */
#include "Model/Cards/Decompose/Refunds.h"
#include "Scenes/Cards/Decompose/DecomposeLayer.h"
#include "Scenes/Common/Pages/SlotsPanel.h"
#include "tests/Scenes/Cards/Develop/training_walk.h"
#include "tests/driver/holdings.h"

namespace {

constexpr int kDecomposeEntry = 7;
constexpr long long kFourStars = 9000000034, kOtherFourStars = 9000000036, kFiveStars = 9000000017;

class Decompose : public TrainingWalk {
 protected:
  // Returns a copy of the IDs on the current tab, so a test can keep them after the slots have
  // been emptied.
  static SlotsPanel::Ids chosen() {
    auto* host = as<DecomposeLayer>(top());
    return host->page<SlotsPanel>(host->currentTab())->chosen();
  }
};

TEST_F(Decompose, PlayersBecomeMaterials) {
  onServer("gain{[701] = 5}");  // a prize that the game has not loaded yet
  openFromHub(kDecomposeEntry);
  EXPECT_FALSE(canTap("jieyue"));
  const int gems = held(701);
  EXPECT_EQ(text("gems"), std::to_string(gems));
  // An empty slot opens the choice of players.
  press("slot 1");
  pick({kFourStars, kOtherFourStars, kFiveStars});
  press("jieyue");
  press("cancel");
  EXPECT_EQ(net().count("1136"), 0) << "five stars need a yes";
  // Pressing a filled slot takes its player out. The two left have four stars and give 5 gems
  // each, hence x10, and no question is asked any more.
  press("slot 3");
  EXPECT_EQ(text("refund 701"), "x10");
  // Read before the cards are broken up, since the refund shown returns to zero afterwards.
  // substr(1) skips the "x".
  const long long coins = user().teamInfo.getCoin() + std::stoll(text("refund 713").substr(1));

  net().trouble("1136", TestNet::Trouble::Refused);
  press("jieyue");
  step(1);
  // After a refusal the choice must remain, so that the user can try again.
  EXPECT_EQ(chosen().size(), 2u);
  EXPECT_TRUE(user().playerDic.has(kFourStars));
  net().trouble("1136", TestNet::Trouble::None);
  const SlotsPanel::Ids sent = chosen();
  press("jieyue");
  EXPECT_EQ(net().last("1136")["playerId"].asString(), formatted("%lld-%lld", sent[0], sent[1]));
  EXPECT_FALSE(user().playerDic.has(kFourStars));
  EXPECT_TRUE(user().playerDic.has(kFiveStars));
  EXPECT_EQ(text("gems"), std::to_string(gems + 10));
  EXPECT_NEAR(std::stod(text("coins")), static_cast<double>(coins), 1) << "the server rounds for each player";
  EXPECT_EQ(text("grade items"), std::to_string(held(734)));
  EXPECT_EQ(text("refund 701"), "x0");
  EXPECT_FALSE(canTap("jieyue"));
  EXPECT_TRUE(canTap("slot 1"));
  expectSameAfterNewLogin(*this);
}

TEST_F(Decompose, TheMaterialsShownForATrainedPlayerArriveInTheBag) {
  // The lock is taken off because a locked player cannot be chosen.
  playWithStriker(Account::Manager, "merge(card, {riseAtk = 5, riseGk = 2, lock = 0})");
  openFromHub(kDecomposeEntry);
  press("slot 1");
  pick({kStriker});
  std::map<int, int> expected;
  for (const int item : {701, 706, 784, 992, 1015, 1016, 1128}) {
    // The labels are looked up inside the box that holds "refund 701", so that equal names
    // elsewhere on the screen are not found.
    const int promised = std::stoi(
        node<Label>("refund 701")->parent()->parent()->find<Label>(formatted("refund %d", item))->text().substr(1));
    expected[item] = held(item) + promised;
  }
  // Makes sure that the training given above really yields item 992; otherwise the comparison
  // would hold without testing it.
  ASSERT_GT(expected[992], held(992));
  press("jieyue");
  press("ok");
  step(1);
  for (const auto& [item, count] : expected) EXPECT_EQ(held(item), count) << item;
  EXPECT_EQ(text("rise gems"), std::to_string(held(992)));
  EXPECT_EQ(text("potential items"), std::to_string(held(706)));
  expectSameAfterNewLogin(*this);
}

TEST_F(Decompose, OneKeyTakesTheCheapestSparePlayers) {
  // One player is locked and one is away, so neither may be taken by the one-key choice.
  playAs(Account::Manager, "club.cards[9000000017].lock = 1; club.cards[9000000018].outStatus = 1");
  open(make<DecomposeLayer>(DecomposeLayer::kPlayers, kOtherFourStars));
  // Marks the player list as out of date. The one-key choice then has to load it again, which is
  // the single request 1025.
  user().setPlayerSyncFlag(1);
  press("btn_text_yjxz");
  EXPECT_EQ(net().count("1025"), 1);
  const SlotsPanel::Ids ids = chosen();
  ASSERT_EQ(ids.size(), 6u);
  // Six slots are filled, and the IDs and order of the first five are fixed here.
  EXPECT_EQ(SlotsPanel::Ids(ids.begin(), ids.end() - 1),
            (SlotsPanel::Ids{kFourStars, 9000000033, 9000000024, 9000000035, 9000000021}));
  press("jieyue");
  press("ok");
  EXPECT_EQ(net().count("1136"), 1);
  for (const long long id : ids) EXPECT_FALSE(user().playerDic.has(id));
}

TEST_F(Decompose, EquipmentBecomesMaterials) {
  // Locks one piece and takes another out of a saved set, which makes the second one available to
  // the one-key choice.
  playAs(Account::Manager, "club.equipment[9200000065].lock = 1 table.remove(club.wardrobe[2].pieces, 2)");
  openFromHub(kDecomposeEntry);
  press("zbfj");
  const int stones = held(717);
  press("btn_text_yjxz");
  const SlotsPanel::Ids ids = chosen();
  EXPECT_EQ(ids, (SlotsPanel::Ids{9200000068, 9200000071, 9200000074, 9200000077, 9200000080, 9200000069}))
      << "pieces of a saved set are not chosen";
  EXPECT_EQ(text("refund 717"), "x40");
  press("fenjie");
  tap("ok");
  step(0.1f);
  // Leaving during the effect must neither lose the result nor leave the touches blocked.
  back();  // in the middle of the effect
  step(1);
  for (const long long id : ids) EXPECT_FALSE(user().equipmentDic.has(id));
  EXPECT_EQ(net().count("1174"), 1);
  EXPECT_EQ(user().teamInfo.getEquipProp(), stones + 40);
  EXPECT_TRUE(canTap("back")) << "the touches are free again";
  expectSameAfterNewLogin(*this);
}

TEST_F(Decompose, TheRefundForPlayersDependsOnTheirStarsTrainingAndSkills) {
  using Player = PlayerInstanceVo;
  // Amounts are for two equal players, which shows where rounding happens. Super training gives 3
  // / 2 = 1 for each and so 2 together, not 3. The share of item 1016 is taken from the sum
  // instead: two players with one breach yield 1. For five stars the amount rises from 15 to 18
  // each when the base rating goes from 81 to 82.
  const struct {
    const char* what;
    void (*change)(Player&);
    int item, ofTwo;
  } cases[] = {
      {"four stars", [](Player&) {}, 701, 10},
      {"five stars", [](Player& p) { p.mStar = 5, p.mCommentBase = 81; }, 701, 30},
      {"fine five stars", [](Player& p) { p.mStar = 5, p.mCommentBase = 82; }, 701, 36},
      {"awakened", [](Player& p) { p.mStar = 8; }, 701, 2 * (150 + 76)},
      {"awakened", [](Player& p) { p.mStar = 8; }, 1095, 2 * 18},
      {"nine stars", [](Player& p) { p.mStar = 9; }, 701, 0},
      {"trained", [](Player& p) { p.mAddShemen = 3, p.mAdd1VS1 = 4, p.mDDefLevel = 2; }, 706, 2 * (7 + 14 / 2)},
      {"super trained", [](Player& p) { p.mDGkLevel = 7; }, 784, 2 * (3 / 2)},
      {"a share of the sum", [](Player& p) { p.mSkillBreakLv = 1; }, 1016, 1},
      {"skill", [](Player& p) { p.mSkillBreakLv = 2; }, 1015, 12},
      {"stages", [](Player& p) { p.mPlayerId = 10007915, p.mBreachLevel = 2; }, 1129, 2 * (5 / 2)},
      {"stages and class", [](Player& p) { p.mPlayerId = 10007915, p.mBreachLevel = 2, p.mCommentBase = 88; }, 1128,
       2 * (15 + 5)}};
  for (const auto& c : cases) {
    Player player;
    player.setStar(4);
    // The change comes after these defaults, so a case can replace the stars.
    player.setLevel(1);
    c.change(player);
    EXPECT_EQ(refund::ofPlayers({&player, &player})[c.item], c.ofTwo) << c.what;
  }
}

TEST_F(Decompose, TheRefundForEquipmentDependsOnItsStarsAndLevel) {
  const struct {
    int star, level;
    long long stones, coins;
  } cases[] = {{4, 1, 5, 35}, {3, 10, 0, 14889}, {7, 21, 150, 157239}, {10, 3, 800, 549}};
  for (const auto& c : cases) {
    EquipmentInstanceVo piece;
    piece.setStar(c.star);
    // The initial stars end at 7, also for a piece that has since reached 10.
    piece.setInitStar(std::min(c.star, 7));
    piece.setLevel(c.level);
    refund::Items items = refund::ofEquipment({&piece});
    EXPECT_EQ(items[717], c.stones);
    EXPECT_EQ(items[713], c.coins);
    // Item 1124 is refunded only for pieces above seven stars.
    EXPECT_EQ(items[1124] > 0, c.star > 7);
  }
}

}  // namespace
