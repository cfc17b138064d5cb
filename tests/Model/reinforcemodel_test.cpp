/*
 * Checks how players are trained, raised, transferred and remoulded, and above all when the
 * player's own data changes. A request fills a ReinforceModel first; for many operations the cards
 * in user() change once takeSource() or takeTarget() is called, as a screen does when it shows the
 * result. The tests therefore compare three states: the card in user(), the card in the model and
 * the card that the server lists. Some answers are written by hand to leave members out, while the
 * others come from the test server, whose stock of items is compared with the numbers that the
 * model reports.
 */
#include "Model/Cards/Reinforce/ReinforceModel.h"

#include "Data/Items/FetterGiftData.h"
#include "Data/Items/Property.h"
#include "Model/Cards/Card/PlayerListModel.h"
#include "tests/Model/model_test.h"

namespace {

class PlayerGrowth : public ModelTest {
 protected:
  using M = ReinforceModel;
  static constexpr long long kStriker = 9000000010, kReserve = 9000000017, kOther = 9000000018, kLegend = 9000000040;
  static constexpr long long kHonour = 9100000001;

  void SetUp() override {
    playAs(Account::Veteran);
    ModelTest::SetUp();
  }
  // Returns a reference to the card in user(), so later changes show through it. A test that needs
  // the old values has to copy them first. The id must be in playerDic.
  static PlayerInstanceVo& owned(long long id) { return *user().playerDic.at(id); }
  // Sends a new list request and returns a copy of the card in it. takePlayers() isn't called, so
  // the cards in user() can still be compared with the server's.
  PlayerInstanceVo onTheServer(long long id) {
    return *carryOut(&PlayerListModel::getPlayerList)->playerListDic.at(id);
  }
  // Asks the server's own stock by evaluating a script expression there, so the number doesn't
  // depend on the response under test.
  int held(int item) { return onServer(formatted("count(%d)", item)).asInt(); }
};

TEST_F(PlayerGrowth, AReturnedCardKeepsValuesThatTheResponseLacks) {
  // This has to be a copy: takeSource() changes the card that owned() refers to, and a reference
  // would compare the card with itself.
  const PlayerInstanceVo before = owned(kStriker);
  const auto model = carryOut(&M::reinforcePlayer, kStriker, std::to_string(kReserve), "981-0|982-40");
  ASSERT_EQ(model->getLevelUp(), 1);
  EXPECT_EQ(owned(kStriker).getLevel(), before.getLevel()) << "until the screen takes it";
  // The card is updated in place. Its address stays the same, so pointers to it that a screen
  // holds still lead to the current values.
  ASSERT_EQ(model->takeSource(), &owned(kStriker));

  const PlayerInstanceVo &now = owned(kStriker), listed = onTheServer(kStriker);
  EXPECT_GT(now.getLevel(), before.getLevel());
  EXPECT_GT(now.getSheMen(), before.getSheMen());
  EXPECT_EQ(now.getSheMen(), listed.getSheMen());
  EXPECT_EQ(now.getZhanLi(), listed.getZhanLi());
  EXPECT_EQ(now.getQianli(), listed.getQianli());
  for (const auto kept : {&PlayerInstanceVo::mLockStatus, &PlayerInstanceVo::mAddShemen, &PlayerInstanceVo::mRAtkLevel,
                          &PlayerInstanceVo::mDAtkLevel, &PlayerInstanceVo::mSkillBreakLv, &PlayerInstanceVo::mInitStar,
                          &PlayerInstanceVo::mTili}) {
    // Without this check the next one could prove nothing: a value that was 0 before would also
    // look kept if the update had cleared it.
    EXPECT_NE(before.*kept, 0);
    EXPECT_EQ(now.*kept, before.*kept);
  }
}

TEST_F(PlayerGrowth, ALevelUpKeepsTheGrade) {
  // The response below gives level and star but no grade, so the 6 must still be there after the
  // card is taken.
  owned(kReserve).setGradation(6);
  answerWith(1008, formatted(R"({"level":1,"experience":480,"player":{"id":"%lld","playerId":%d,"level":21,"star":4}})",
                             kReserve, owned(kReserve).getPlayerId()));
  ASSERT_TRUE(carryOut(&M::reinforcePlayer, kReserve, "", "")->takeSource());
  EXPECT_EQ(owned(kReserve).getLevel(), 21);
  EXPECT_EQ(owned(kReserve).getGradation(), 6);
}

TEST_F(PlayerGrowth, AResponseWithoutItsMainMemberIsAnErrorAndChangesNothing) {
  const std::string player = formatted(R"({"id":"%lld","playerId":10030203,"level":1})", kReserve);
  // Gives the player remould choices that a transfer could move or remove, in order to see below
  // that a failed transfer leaves them alone.
  user().playerReformAddDic.need(kReserve).need(1);
  answerWith(1008, R"({"level":1,"experience":480})");
  // The member is there but isn't an object, which counts as missing, too.
  answerWith(1147, R"({"player":0})");
  answerWith(1225, R"({"gradation":1})");
  answerWith(1755, R"({"prop1":1})");
  answerWith(2272, R"({"propOne":1})");
  answerWith(1187, R"({"player2":)" + player + "}");
  // A transfer needs both players. This answer has the source alone, and the one for 1187 has
  // "player2" alone.
  answerWith(2095, formatted(R"({"sourceId":"%lld","sourcePlayer":%s})", kReserve, player));
  // All seven requests are sent while the list is built, in the order written, before the first
  // check runs.
  for (const auto& model : {ask(&M::reinforcePlayer, kReserve, "", ""), ask(&M::developSave, kReserve),
                            ask(&M::promotePlayer, kReserve, 1), ask(&M::skillBreak, kReserve),
                            ask(&M::superDevelopPlayer, kReserve, 1), ask(&M::transferPlayer, kOther, kReserve, 730),
                            ask(&M::newTransferPlayer, kReserve, kOther, 3, 1, M::kTransfer)}) {
    EXPECT_EQ(model->getCode(), 0);
    EXPECT_EQ(model->getMsg(), "data error");
  }
  // The card in the two transfer answers has level 1, so a level that is still 20 shows that no
  // part of a refused response was taken.
  EXPECT_EQ(owned(kReserve).getLevel(), 20);
  EXPECT_TRUE(user().playerReformAddDic.has(kReserve));

  // The coins come as a string, and 12345678901 is more than 32 bits can hold, so they must be
  // read as a 64-bit number.
  answerWith(1008, R"({"level":2,"experience":480,"coin":"12345678901","player":)" + player + "}");
  const auto noRise = carryOut(&M::reinforcePlayer, kReserve, "", "");
  EXPECT_EQ(user().teamInfo.getCoin(), 12345678901);
  // A successful response doesn't have to bring a card to show. takeSource() may return null, and
  // callers have to check for it.
  EXPECT_EQ(noRise->takeSource(), nullptr);
}

TEST_F(PlayerGrowth, ASpecialTrainingCountsOnlyOnceItsResultIsKept) {
  const int shooting = owned(kStriker).getAddShemen(), potential = owned(kStriker).getQianli();
  const auto trial = carryOut(&M::developPlayer, kStriker, 2, 10);
  int sum = 0;
  // Adds up the net change over all kinds: those of type kRises count as positive, the others as
  // negative. A rise of 8 and a fall of 3 would give 5.
  for (auto [kind, change] : trial->developDic)
    sum += change.getType() == DevelopVo::kRises ? change.getNum() : -change.getNum();
  EXPECT_EQ(trial->getProp(), 8990);
  EXPECT_EQ(user().teamInfo.getDiamond(), held(714));
  // The training is paid for by now, but the server still lists the old value, because the result
  // hasn't been saved.
  EXPECT_EQ(onTheServer(kStriker).getAddShemen(), shooting);

  // If the sum were 0, the next check would pass even if saving did nothing.
  EXPECT_GT(sum, 0);
  // What is gained in training is taken from the potential, point for point: a net gain of 5
  // lowers it by 5.
  EXPECT_EQ(carryOut(&M::developSave, kStriker)->takeSource()->getQianli(), potential - sum);
}

TEST_F(PlayerGrowth, EachStepOfTrainingReportsTheRemainingMaterials) {
  EXPECT_GT(carryOut(&M::getPromoteProbNum, kReserve)->getProbNum(), 0);
  const auto promoted = carryOut(&M::promotePlayer, kReserve, 1);
  // Each count is compared right after its step, since a later step may use the same material.
  EXPECT_EQ(promoted->getProp(), held(734));
  EXPECT_EQ(promoted->getGradation(), 1);
  EXPECT_EQ(promoted->getPromoteZhanli(), onTheServer(kReserve).getZhanLi());

  const auto skill = carryOut(&M::skillBreak, kReserve);
  EXPECT_EQ(skill->getSkillBreakLevel(), 1);
  EXPECT_EQ(skill->getSkillPropNum1(), held(1015));
  EXPECT_EQ(skill->getSkillPropNum2(), held(1016));

  const auto super = carryOut(&M::superDevelopPlayer, kStriker, 1);
  EXPECT_EQ(super->getLevelUp(), 9);
  EXPECT_EQ(super->getPropNum1(), held(706));
  EXPECT_EQ(super->getPropNum2(), held(784));

  const auto awakened = carryOut(&M::awakePlayer, kLegend);
  EXPECT_EQ(awakened->getPropNum1(), held(701));
  EXPECT_EQ(awakened->getPropNum2(), held(1095));
  EXPECT_EQ(user().teamInfo.getCoin(), held(713));
  carryOut(&M::breachPlayer, kLegend);
  EXPECT_EQ(onTheServer(kLegend).getStar(), 8);
  EXPECT_EQ(onTheServer(kLegend).getBreachLevel(), 1);

  const auto decomposed = carryOut(&M::decomposePlayer, formatted("%lld-%lld", kReserve, kOther));
  // The awakening reported the stock of item 701, and here the same stock has grown by 30. The
  // breakthrough in between must not change it, so keep these steps in this order.
  EXPECT_EQ(decomposed->getProp(), awakened->getPropNum1() + 30);
  EXPECT_GT(decomposed->getGradePropNum(), 0);
  EXPECT_FALSE(carryOut(&PlayerListModel::getPlayerList)->playerListDic.has(kOther));
}

// The second argument is the player who gives his level away, unlike newTransferPlayer(), where
// the giver comes first. His card in user() falls to level 1 with the response itself. The
// receiver stays at 27 there until takeSource() is called, which then returns a card above 27.
TEST_F(PlayerGrowth, TheOlderTransferResetsTheSourcePlayerAtOnce) {
  owned(kReserve).setLockStatus(1);
  const auto model = carryOut(&M::transferPlayer, kOther, kReserve, 732);
  EXPECT_EQ(owned(kReserve).getLevel(), 1);
  EXPECT_EQ(owned(kReserve).getSheMen(), onTheServer(kReserve).getSheMen());
  EXPECT_EQ(owned(kReserve).getLockStatus(), 1);
  EXPECT_EQ(owned(kOther).getLevel(), 27);
  EXPECT_GT(model->takeSource()->getLevel(), 27);
}

TEST_F(PlayerGrowth, APreviewChangesNothingAndATransferMovesTheRemouldChoices) {
  // The parts to transfer are flags that are added up, here 1 + 32 + 128 = 161.
  constexpr int kExperience = 1, kBond = 32, kChoices = 128;
  onServer(formatted("club.reforms[%lld] = {x = {type = 6, addValue1 = 0, addValue2 = 12, addValue3 = 75}}", kStriker));
  // The choices were put on the server behind the game's back, so the list has to be fetched and
  // taken before user() knows them.
  carryOut(&PlayerListModel::getPlayerList)->takePlayers();
  // The preview comes first, since the transfer uses up what both rounds expect to find. Both give
  // the same two cards in the model, and what differs is the command and whose choices user()
  // holds afterwards: still the striker's, or the reserve's.
  for (const int type : {M::kPreview, M::kTransfer}) {
    const auto model = carryOut(&M::newTransferPlayer, kStriker, kReserve, 3, kExperience + kBond + kChoices, type);
    EXPECT_EQ(net().sent().back().name, type == M::kPreview ? "2094" : "2095");
    EXPECT_EQ(model->sourcePlayer->getLevel(), 1);
    EXPECT_EQ(model->sourcePlayer->getAddShemen(), 10);
    EXPECT_EQ(model->targetPlayer->getId(), kReserve);
    EXPECT_EQ(model->targetPlayer->getCommentBase(), 75);
    EXPECT_EQ(model->targetFetter.getLevel(), 23);
    EXPECT_EQ(user().playerReformAddDic.keys(), std::vector{type == M::kPreview ? kStriker : kReserve});
    // Nothing may be taken after a preview, so the checks that follow are for the real transfer.
    if (type == M::kPreview) continue;
    EXPECT_NE(model->takeSource()->getCommentBase(), 75);
    EXPECT_EQ(owned(kStriker).getLockStatus(), 1);
    EXPECT_EQ(model->takeTarget()->getSheMen(), onTheServer(kReserve).getSheMen());
  }

  // A counterStage of 1 in the source's card is what lets him keep his choices here, although the
  // flag to transfer them is set.
  answerWith(2095, formatted(R"({"sourceId":"%lld","sourcePlayer":{"counterStage":1},"targetPlayer":{}})", kReserve));
  carryOut(&M::newTransferPlayer, kReserve, kStriker, 3, kChoices, M::kTransfer);
  EXPECT_TRUE(user().playerReformAddDic.has(kReserve)) << "a player who has broken through keeps his remould choices";
}

TEST_F(PlayerGrowth, ATransferredCardTakesTheRemouldChoicesOfTheResponse) {
  constexpr int kSkill = 1003, kPlace = 8;
  // Builds a list of two choices. The value of type 2 ends up as the card's skill and that of type
  // 5 as its position, so choices(1003, 8) must give getSkillId1() = 1003 and getSelfPosition() =
  // 8.
  const auto choices = [](int skill, int place) {
    return formatted(R"([{"type":2,"addValue1":0,"addValue2":%d},{"type":5,"addValue1":0,"addValue2":%d}])", skill,
                     place);
  };
  for (const int broken : {0, 2}) {
    for (const long long id : {kReserve, kOther}) {
      const Json::Value old = parseJson(choices(8012, 1));
      // Both players start with the old skill 8012, so it shows whether the target's choices are
      // replaced by those in the response.
      readChoices(old, user().playerReformAddDic.need(id));
    }
    const auto side = [&](const char* name, long long id) {
      return formatted(R"("%sId":"%lld","%sPlayer":{"playerId":%d,"level":5,"counterStage":%d})", name, id, name,
                       owned(id).getPlayerId(), broken);
    };
    answerWith(2095, "{" + side("source", kOther) + "," + side("target", kReserve) + R"(,"targetReformList":)" +
                         choices(kSkill, kPlace) + "}");
    const auto model = carryOut(&M::newTransferPlayer, kOther, kReserve, 3, 128, M::kTransfer);
    model->takeSource();
    model->takeTarget();
    EXPECT_EQ(owned(kReserve).getSkillId1(), kSkill) << broken;
    EXPECT_EQ(owned(kReserve).getSelfPosition(), kPlace) << broken;
    EXPECT_NE(owned(kOther).getSkillId1(), 8012) << broken;
    // With counterStage 0 the source loses his entry, with 2 he keeps it. In both cases his card
    // no longer shows the old skill, as checked above.
    EXPECT_EQ(user().playerReformAddDic.has(kOther), broken != 0);
  }
}

TEST_F(PlayerGrowth, AllThreeKindsOfRemouldAreSaved) {
  const std::string id = std::to_string(kLegend);
  EXPECT_EQ(carryOut(&M::remouldPlayer, id, 1)->getPropNum1(), held(1031));
  const auto senior = carryOut(&M::seniorRemouldPlayer, id, 6, 5, 6);
  // For kind 6 "reformValue" must be absent from the request, not sent as zero or empty. For kind
  // 7 the last argument arrives as "reformValue2".
  EXPECT_FALSE(net().last("2099").isMember("reformValue"));
  // The number in this award is the stock after the change, not the amount that was added.
  EXPECT_EQ(senior->awardDic.at(0)->getGoodsNum(), held(senior->awardDic.at(0)->getGoodsId()));
  carryOut(&M::seniorRemouldPlayer, id, 7, 5, 6);
  EXPECT_EQ(net().last("2099")["reformValue2"], "6");

  // The counts are relative to the account's own skins, so that the test doesn't depend on how
  // many it starts with.
  const int skins = user().playerSkinDic.count();
  carryOut(&M::newRemouldPlayer, kLegend, 79150, 0, 0);
  EXPECT_EQ(carryOut(&M::newRemouldPlayer, kLegend, 79158, 5, 6)->playerReformAddDic.keys(),
            (std::vector{10007915LL, kLegend}));
  EXPECT_EQ(user().playerSkinDic.count(), skins + 1);
  const PlayerInstanceVo card = onTheServer(kLegend);
  EXPECT_EQ(card.getReformCount(), 1);
  EXPECT_TRUE(card.getReformSenior().starts_with("6-1-0#"));
  EXPECT_TRUE(user().playerReformAddDic.has(kLegend));

  // A response without the list keeps all skins, while an empty list removes them. The case that
  // keeps them must run first, because the other leaves nothing to keep.
  for (const auto& [data, left] : {std::pair{"{}", skins + 1}, {R"({"playerSkinList":[]})", 0}}) {
    answerWith(1816, data);
    carryOut(&M::remouldPlayer, id, 1);
    EXPECT_EQ(user().playerSkinDic.count(), left) << data;
  }
}

TEST_F(PlayerGrowth, GiftsRaiseTheBondAndAreCountedForTheDay) {
  const std::string id = std::to_string(kStriker);
  const auto one = carryOut(&M::fetterPlayer, id, 1082, 3, 0);
  EXPECT_EQ(one->fetterGivingGift.getExp(), 51030);
  EXPECT_EQ(one->fetterGivingGift.getPropTodayNum(), 3);
  // The 3 gifts come off the stock, so it was 9000 before.
  EXPECT_EQ(one->fetterGivingGift.getPropNum(), 8997);
  EXPECT_NE(one->fetterGivingGift.talkDic.at(0)->getPlayerTalk(), "");

  // Pairs of item and number, separated by "#": two of 1082 and one of 1083. Together with the 3
  // given above, 1082 comes to 5 for the day, while the experience rises by 70 from 51030 to
  // 51100.
  const auto all = carryOut(&M::oneKeyfetterPlayer, id, "1082-2#1083-1", 1);
  EXPECT_EQ(all->fetterGivingGift.getExp(), 51100);
  EXPECT_EQ(all->fetterGiftDic.at(1082)->getUseNum(), 5);
  EXPECT_EQ(all->fetterGiftDic.at(1083)->getPropNum(), 8999);
  EXPECT_EQ(carryOut(&M::fetterGiftInfo, id)->fetterGiftDic.at(1082)->getUseNum(), 5);
}

TEST_F(PlayerGrowth, AnHonourPlayerCanBeTrainedRaisedAndAdvanced) {
  // Adds two copies of the player on the server under the ids 1 and 2. They are the players named
  // in the two star-up requests below.
  onServer("for id = 1, 2 do club.honourPlayers[id] = merge(copy(club.honourPlayers[9100000001]), {id = id}) end");
  carryOut(&M::horPlayerUpgrade, kHonour);
  EXPECT_EQ(user().teamInfo.getDiamond(), held(714));
  carryOut(&M::horPlayerRisingStar, kHonour, "1");
  carryOut(&M::horBatchStarUp, std::to_string(kHonour), 5, "2");
  const auto advanced = carryOut(&M::horPlayerAdvanced, kHonour);
  EXPECT_EQ(advanced->awardDic.at(0)->getGoodsNum(), held(734));
  EXPECT_EQ(carryOut(&M::getHorAdvancedInfo, kHonour, "734-1146")->advanceItemDic.at(734)->getPropNum(), held(734));

  const auto listed = carryOut(&PlayerListModel::getHonourPlayerList);
  // The list in the model must be as long as the server's, whatever number of players the star-ups
  // have left.
  EXPECT_EQ(listed->honourPlayerListDic.count(), onServer("#list(club.honourPlayers)").asInt());
  ASSERT_TRUE(listed->honourPlayerListDic.at(kHonour));
  const PlayerInstanceVo& card = *listed->honourPlayerListDic.first();
  EXPECT_EQ(card.getLevel(), 13);
  EXPECT_EQ(card.getStar(), 5);
  EXPECT_EQ(card.getGradation(), advanced->getGradation());
}

}  // namespace
