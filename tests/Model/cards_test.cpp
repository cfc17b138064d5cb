/*
 * Checks the way of player cards from the response to the user's dictionaries and on to the
 * screens. readCard and the list requests build cards from rows, the table and remoulds; the
 * caller then takes them over with takePlayers or takeHonourPlayers, while a poll changes the
 * user's cards in place. Fresh decides by the user's sync flags which lists to load again before
 * it runs a callback. recomputeCard and playerChanged work on single cards afterwards. Answers
 * arrive during step or carryOut, so a test can change the state between a request and its
 * response.
 */
#include "Data/Players/PlayerData.h"
#include "Model/Cards/Card/Fresh.h"
#include "Model/Readers/OwnedCards.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/PlayerUtil.h"
#include "tests/Model/model_test.h"

namespace {

class Cards : public ModelTest {
 protected:
  // The striker stands in the lineup at position 10, the reserve is owned but not in it. The tests
  // of reloading and announcing depend on this difference.
  static constexpr long long kStriker = 9000000010, kReserve = 9000000017;

  // Gives the card as the table has it, without level, growth or remoulds. Expectations are
  // compared with it so that they hold when the table's numbers change.
  static PlayerInstanceVo fromTable(int playerId) {
    PlayerInstanceVo base;
    PlayerData::getInstance()->getPlayerInfoById(playerId, base);
    return base;
  }
  // One row of academyBaseData. The id also serves as fetterId, and the sign decides what happens
  // to the youth: in the tests below 2 keeps his card out of the list, and 4 counts him for
  // getTeensTuiYiNum.
  static std::string youth(int id, int sign, int shooting = 50) {
    return formatted(R"({"id":"%d","fetterId":%d,"sign":%d,"templateDesc":"新秀","star":3,"shemen":%d,"equip1":11})",
                     id, id, sign, shooting);
  }
};

TEST_F(Cards, AnotherClubsLineupIsReadWithItsOwnersRemouldAndAcademy) {
  const Json::Value data = parseJson(R"({"playerList":[
      {"id":"7","uid":"2-1","playerId":10030110,"position":9,"star":6,"level":50},
      {"id":"7","uid":"2-2","playerId":10030110,"position":10,"number":4},
      {"id":"8","playerId":10007915,"position":11},
      {"id":"9","playerId":5,"position":1,"academyStatus":1,"playerName":"小将","icon":77,"academyPosition":8}],
    "playerReformAdd":[{"playerId":"7","uid":"2-1","type":6,"addValue2":3,"addValue3":40},
      {"playerId":"7","uid":"2-2","type":6,"addValue1":1,"addValue3":41},
      {"playerId":"8","uid":"0","type":5,"addValue2":4}]})");
  // Two cards here have the id 7 and differ only in their owner, so the remoulds must be kept by
  // owner as well. They are read before the cards because the form gets their address and readCard
  // looks them up through it.
  ReformsByOwner reforms;
  readReforms(data["playerReformAdd"], reforms);
  CardForm form = CardForm::shown(&reforms);
  form.specialClub = 20508;
  Dictionary<PlayerInstanceVo> lineup;
  for (const Json::Value& entry : data["playerList"]) {
    const Ref<PlayerInstanceVo> card = readCard(entry, form);
    lineup.set(card->getPosition(), card);
  }

  ASSERT_EQ(lineup.count(), 4);
  EXPECT_EQ(lineup.at(9)->getName(), fromTable(10030110).getName());
  // Owner 2-1 sent addValue2 3 and addValue3 40, which appear as grow type and comment base. The
  // 41 of owner 2-2 must not appear on either card.
  EXPECT_EQ(lineup.at(9)->getCommentBase(), 40);
  EXPECT_EQ(lineup.at(9)->getGrowType(), 3);
  EXPECT_EQ(lineup.at(9)->getNumber(), -1);
  EXPECT_EQ(lineup.at(9)->getClub(), 20101);
  EXPECT_EQ(lineup.at(10)->getCommentBase(), fromTable(10030110).getCommentBase());
  EXPECT_EQ(lineup.at(10)->getNumber(), 4);
  EXPECT_EQ(lineup.at(11)->getClubAdd(), 20508);
  // This card has no uid, and its remould is filed under the owner "0". The two still have to find
  // each other, with addValue2 4 as the result.
  EXPECT_EQ(lineup.at(11)->getSelfPosition(), 4);
  // The player id 5 of a youth says nothing about his looks here: name and icon come from the
  // response.
  EXPECT_EQ(lineup.at(1)->getName(), "小将");
  EXPECT_EQ(lineup.at(1)->getImage(), 77);
  EXPECT_EQ(lineup.at(1)->getAcademyId(), 1);
}

TEST_F(Cards, TheListOfPlayersIsReadIntoCards) {
  // A skill choice known before the request. The answer below has no remoulds at all, which must
  // not be mistaken for an empty set of them.
  user().playerReformAddDic.need(1).need(pairKey(2, 0)).setAddValue2(8018);
  answerWith(1025, R"({"academyBaseData":[)" + youth(51, 2) + "," + youth(52, 4) + "," + youth(53, 4) + R"(],
    "supervisorList":["","123"],
    "list":[{"i":"1","p":10030110,"l":1,"s":8,"z":123},{"i":"2","p":10030110,"l":1,"s":7,"t":3,"z":123},{"p":10030110},
            {"i":"3","p":51,"academyId":"51"},{"i":"4","p":52,"academyId":"52"}]})");
  const auto model = carryOut(&PlayerListModel::getPlayerList);

  const Dictionary<PlayerInstanceVo>& cards = model->playerListDic;
  // Two of the five rows are dropped: the one without an "i", and card 3, whose youth 51 has the
  // sign 2.
  ASSERT_EQ(cards.keys(), (std::vector<long long>{1, 2, 4}));
  EXPECT_EQ(cards.at(1)->getSkillId1(), 8018) << "a response without skill choices keeps the known ones";
  EXPECT_EQ(cards.at(2)->getSkillId1(), fromTable(10030110).getSkillId1());
  // Star 8 gives the status 1 and star 7 does not. Both rows send 123 as "z", but only card 1
  // keeps it; card 2 has to end up higher.
  EXPECT_EQ(cards.at(1)->getJuexingStatus(), 1);
  EXPECT_EQ(cards.at(2)->getJuexingStatus(), 0);
  EXPECT_EQ(cards.at(1)->getZhanLi(), 123);
  EXPECT_GT(cards.at(2)->getZhanLi(), 123);
  EXPECT_EQ(cards.at(1)->getSkinAttr(), "0-0#0-0");
  EXPECT_EQ(cards.at(4)->getName(), "新秀");
  EXPECT_EQ(cards.at(4)->relationDic.count(), 1);
  // Youths 52 and 53 both have the sign 4. The count is taken from the academy's data, as 53 has
  // no card in the list.
  EXPECT_EQ(user().getTeensTuiYiNum(), 2);
  EXPECT_EQ(user().supervisorDic.keys(), std::vector<std::string>{"123"});
  EXPECT_TRUE(user().playerDic.has(kStriker)) << "the caller takes the cards";
}

TEST_F(Cards, AnHonourPlayersTypeDependsOnHisBindingInEachList) {
  // The type that is sent must differ from the table's, otherwise the result would not tell which
  // of the two was used.
  const int ofTable = fromTable(10021280).getPlayerType(), sentType = ofTable == 5 ? 6 : 5;
  const struct {
    const char* binding;
    int inSquadsList, inOwnList;
  } cases[] = {{R"("bindPlayer":"0")", ofTable, ofTable},
               {R"("bindPlayer":"7")", sentType, ofTable},
               {R"("bindPlayer":"0","bindPlayerId":10030110)", ofTable, sentType}};
  // Both commands get identical data, so a difference can only come from how each list reads it.
  // The squads' list uses the sent type when bindPlayer is not "0", the honour players' own list
  // when there is a bindPlayerId.
  for (const auto& one : cases) {
    const std::string data = formatted(
        R"({"list":[],"honorPlayerList":[{"id":"5","playerId":10021280,"playerType":%d,%s}]})", sentType, one.binding);
    answerWith(1025, data);
    answerWith(2202, data);
    carryOut(&PlayerListModel::getPlayerList);
    EXPECT_EQ(user().honourCardDic.at(5)->getPlayerType(), one.inSquadsList) << one.binding;
    EXPECT_EQ(carryOut(&PlayerListModel::getHonourPlayerList)->honourPlayerListDic.at(5)->getPlayerType(),
              one.inOwnList)
        << one.binding;
  }
}

TEST_F(Cards, AnHonourPlayerAndHisCardShareTheirLevelsInBothLists) {
  // Ends with a comma on purpose: each answer completes the row with one member that the other
  // lacks.
  const std::string honour = R"({"id":"5","playerId":10021280,"star":4,"level":30,"shemen":90,"honorInstanceId":"1",)";
  user().honourRecordDic.need(5).setHallStatus(1);
  answerWith(1025, R"({"honorPlayerList":[)" + honour + R"("attack":3}],
    "list":[{"i":"1","p":10021280,"honorId":"5","riseAtk":2},{"i":"2","p":10021280,"l":1,"s":1}]})");
  carryOut(&PlayerListModel::getPlayerList)->takePlayers();
  const PlayerInstanceVo &linked = *user().playerDic.at(1), &plain = *user().playerDic.at(2);
  // Card 1 sends no level of its own, so 30, the star 4 and the shooting of 90 come from the
  // honour player it names in honorId. Card 2 is the same player without that link and gets no
  // bonus.
  EXPECT_EQ(linked.getLevel(), 30);
  EXPECT_EQ(linked.getHonourStar(), 4);
  EXPECT_EQ(linked.getSheMen(), 90);
  EXPECT_GT(linked.getAddShemen(), 0);
  EXPECT_EQ(plain.getAddShemen(), 0);
  // The rise was sent with the card, not with the honour player, and has to be passed on to him.
  // His hall status was not sent, so the 1 set above stays.
  EXPECT_EQ(user().honourCardDic.at(5)->getRAtkLevel(), 2);
  EXPECT_EQ(user().honourRecordDic.at(5)->getHallStatus(), 1);

  answerWith(2202, R"({"honorPlayerList":[)" + honour + R"("hallStatus":0}]})");
  carryOut(&PlayerListModel::getHonourPlayerList)->takeHonourPlayers();
  // This list mentions neither "riseAtk" nor "attack". Both levels must therefore outlive the
  // replacement of the honour players, while the hall status, sent as 0, is overwritten.
  EXPECT_EQ(user().honourCardDic.at(5)->getRAtkLevel(), 2);
  EXPECT_EQ(user().honourCardDic.at(5)->getDAtkLevel(), 3);
  EXPECT_EQ(user().honourRecordDic.at(5)->getHallStatus(), 0);
}

TEST_F(Cards, APollUpdatesYouthCardsUnlessAnotherOneHasRetired) {
  answerWith(1025, R"({"academyBaseData":[)" + youth(52, 3) +
                       R"(],"list":[{"i":"4","p":52,"academyId":"52","l":1,"s":3,"bind":2}]})");
  carryOut(&PlayerListModel::getPlayerList)->takePlayers();
  // Holding the card itself shows that the polls write to the existing object. Looking it up again
  // would also find a replacement.
  const Ref<PlayerInstanceVo> card(user().playerDic.at(4));

  // The unknown id 99 has to be passed over, and the bind count, which this answer leaves out, has
  // to stay 2.
  answerWith(1152, R"({"list":[{"id":"4","power":40},{"id":"99"}],"academyBaseData":[)" + youth(52, 3, 61) + "]}");
  carryOut(&PlayerListModel::getPlayerZhuangtai);
  EXPECT_EQ(card->getSheMen(), 61);
  EXPECT_EQ(card->getTili(), 40);
  EXPECT_EQ(card->getBindCount(), 2);
  EXPECT_EQ(user().getPlayerSyncFlag(), 0);

  // With the sign 4 the number of retired youths differs from the last list. The poll then leaves
  // the shooting at 61 instead of 70 and sets the flag that makes the whole list load again.
  answerWith(1152, R"({"academyBaseData":[)" + youth(52, 4, 70) + "]}");
  carryOut(&PlayerListModel::getPlayerZhuangtai);
  EXPECT_EQ(card->getSheMen(), 61);
  EXPECT_EQ(user().getPlayerSyncFlag(), 1);
}

TEST_F(Cards, APlayerCuredDuringTheRequestForInjuriesStaysCured) {
  PlayerInstanceVo &cured = *user().playerDic.at(kStriker), &other = *user().playerDic.at(kReserve);
  const std::tuple<int, const char*, bool (PlayerListModel::*)(Call<>)> questions[] = {
      {1152, "id", &PlayerListModel::getPlayerZhuangtai}, {1216, "pid", &PlayerListModel::getNewWoundList}};
  for (const auto& [command, id, question] : questions) {
    answerWith(command, formatted(R"({"list":[{"%s":%lld,"wound":2,"cardType":2},{"%s":%lld,"wound":2}]})", id,
                                  kStriker, id, kReserve));
    cured.setWound(2);
    other.setWound(0);
    PlayerUtil::getInstance()->setSyncZhuangtaiFlag(0);
    const auto model = make<PlayerListModel>();
    ((*model).*question)({});
    // The cure falls between sending and the response, which is delivered by step. The answer
    // still says 2 for both players.
    cured.setWound(0);
    step(0.1f);
    // Two checks in one number: 0 * 10 + 2 = 2. If the old injury came back it would be 22, and if
    // the answer were ignored altogether it would be 0.
    EXPECT_EQ(cured.getWound() * 10 + other.getWound(), 2) << command;
    EXPECT_EQ(PlayerUtil::getInstance()->getSyncZhuangtaiFlag(), 1) << "the injuries have to be loaded again";
  }
  EXPECT_EQ(cured.getCardType(), 2) << "a red card has nothing to do with it";
}

TEST_F(Cards, OutdatedListsAreLoadedOnceBeforeTheCallback) {
  const auto fresh = make<Fresh>(Fresh::kSquad | Fresh::kEquipment | Fresh::kHonourPlayers);
  const auto loaded = make<Calls>();
  net().forget();
  fresh->need(loaded->call());
  // With no flag set there is nothing to load, so the callback runs within need itself and nothing
  // is sent.
  EXPECT_EQ(loaded->count, 1);
  EXPECT_TRUE(net().sent().empty());

  const int cards = user().playerDic.count(), pieces = user().equipmentDic.count();
  onServer("gain('1-10030203-1#2-3113-1')");
  user().setPlayerSyncFlag(1);
  user().setEquiptSyncFlag(1);
  fresh->need(loaded->call());
  // Asking again while the lists are on their way must not send anything twice, and the two calls
  // together bring just one more callback.
  fresh->need(loaded->call());
  EXPECT_EQ(loaded->count, 1);
  step(0.2f);
  EXPECT_EQ(loaded->count, 2);
  EXPECT_EQ(net().count("1025"), 1);
  EXPECT_EQ(net().count("1030"), 1);
  EXPECT_EQ(user().playerDic.count(), cards + 1);
  EXPECT_EQ(user().equipmentDic.count(), pieces + 1);
  user().updatePlayerBattleDic();
  // The reload has replaced the cards, so the lineup has to point to the new object and not to the
  // one from before.
  EXPECT_EQ(user().playerBattleDic.at(10), user().playerDic.at(kStriker));

  user().setHpSyncFlag(1);
  fresh->need(loaded->call());
  step(0.2f);
  EXPECT_EQ(net().count("2202"), 1);
  EXPECT_EQ(loaded->count, 3);
}

TEST_F(Cards, AFailedReloadIsReportedAndKeepsTheOldLists) {
  const int cards = user().playerDic.count(), pieces = user().equipmentDic.count();
  user().setPlayerSyncFlag(1);
  user().setEquiptSyncFlag(1);
  net().trouble("", TestNet::Trouble::EmptyData);
  for (const int list : {Fresh::kSquad, Fresh::kEquipment}) {
    // A new object for each list keeps the failure of one from influencing the other.
    const auto fresh = make<Fresh>(list);
    const auto loaded = make<Calls>(), failed = make<Calls>();
    fresh->need(loaded->call(), failed->call());
    step(0.2f);
    EXPECT_EQ(loaded->count, 0);
    EXPECT_EQ(failed->count, 1);
    EXPECT_TRUE(shows("data error"));
  }
  EXPECT_EQ(user().playerDic.count(), cards);
  EXPECT_EQ(user().equipmentDic.count(), pieces);
  EXPECT_EQ(user().honourRecordDic.count(), 1);
  // Both flags remain set after the failure, so the next need would try to load the lists again.
  EXPECT_EQ(user().getPlayerSyncFlag() + user().getEquiptSyncFlag(), 2);
}

TEST_F(Cards, RecomputingACardAddsItsGrowthOnlyOnce) {
  // A copy, so that the user's own card is not changed by the new level below.
  PlayerInstanceVo card = *user().playerDic.at(kStriker);
  const int shooting = card.getSheMen();
  recomputeCard(card);
  EXPECT_EQ(card.getSheMen(), shooting);
  card.setLevel(1);
  recomputeCard(card);
  // At level 1 no growth is left, so the result must be the table's value. That only works if the
  // growth is computed from the table each time instead of being added to the current value.
  EXPECT_EQ(card.getSheMen(), fromTable(card.getPlayerId()).getSheMen());
  EXPECT_EQ(card.getAttack(), (card.getSheMen() + card.getDaiQiu() + card.getChuanQiu()) / 3);
}

TEST_F(Cards, AChangedCardIsAnnouncedToTheScreensThatShowIt) {
  const struct {
    long long id;
    Announce announce;
    int posts;
  } cases[] = {{kStriker, Announce::InLineup, 1},
               {kReserve, Announce::InLineup, 0},
               {kReserve, Announce::Always, 1},
               {0, Announce::Always, 0}};
  for (const auto& one : cases) {
    forget();
    user().setPlayerBattleSyncFlag(0);
    // There is no card with the id 0, so this is null in the last case, where neither a post nor a
    // flag may follow.
    PlayerInstanceVo* card = user().playerDic.at(one.id);
    // With the strength at 0, a positive value afterwards proves that it was computed anew.
    if (card) card->setZhanLi(0);
    playerChanged(one.id, one.announce);
    EXPECT_EQ(posted("updatePlayer"), one.posts) << one.id;
    if (card) EXPECT_GT(card->getZhanLi(), 0);
    // The flag does not depend on the announcement: the reserve sets it even when no screen is
    // told about him.
    EXPECT_EQ(user().getPlayerBattleSyncFlag(), card ? 1 : 0);
  }
}

}  // namespace
