/*
 * Plays the honour player rooms through their screens against a test server, then compares three
 * things: what is shown, what was sent and what the client's records hold. The fixture prepares
 * the club with a script and stops in HorPlayerLayer, from where each test enters the room it
 * needs. Binding joins an honour player and a squad card into a further squad card with an id of
 * its own, which the later tests look up in the honour record. Several tests replace or lose a
 * response to see that the client neither invents a result nor misses one.
 */
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"
#include "Scenes/Cards/HonourPlayer/HorPlayerSelectLayer.h"
#include "Util/Players/PlayerUtil.h"
#include "tests/Scenes/Cards/Reinforce/training_fixture.h"

namespace {

// The club has a trained honour player and four copies of him with one star: 1 to 3 are equal, and 4 is followed. The
// spare card is a five-star forward from the honour player's club.
struct HonourPlayers : TrainingTest {
  // The script in SetUp writes both ids as literals, because it cannot see these constants. Change
  // them together.
  static constexpr long long kHonour = 9100000001, kSpare = 77;

  void SetUp() override {
    start(Account::Veteran, R"(
      local own = club.honourPlayers[9100000001]
      local his = row("common_player_data", {honor_status = 1, position = 3})
      own.playerId = his.player_id
      club.honourPlayers = {[own.id] = own}
      for id = 1, 4 do club.honourPlayers[id] = merge(copy(own), {id = id, star = 1, level = 1, follow = flag(id == 4)}) end
      local mate = sql("select player_id from common_player_data where honor_status = 0 and position = 1 and club_add = " .. his.club_add)[1]
      club.cards[77] = newCard(mate.player_id, {id = 77, star = 5})
      gain{[1125] = 500, [717] = 500})");
    press("CardLayer");
    enter("HorPlayerLayer");
  }
  void enter(const char* room) {
    scrollTo(room, "rooms");
    press(room);
  }
  void choosePair() {
    enter("HorPlayerBindLayer");
    choose("squad player", {kSpare});
    choose("honour player", {kHonour});
  }
};

TEST_F(HonourPlayers, TheHonourRoomsStayClosedWhileTheServerSaysSo) {
  net().answer("2197", R"({"code":200,"data":{"openStatus":0}})");
  // SetUp has already entered the layer, so it is closed and entered again to make the replaced
  // answer count.
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  enter("HorPlayerLayer");
  enter("HorPlayerListLayer");
  EXPECT_TRUE(toasts("honour_no_open"));
}

TEST_F(HonourPlayers, EqualHonourPlayersAreOneEntryAndAreFollowedTogether) {
  enter("HorPlayerListLayer");
  EXPECT_TRUE(shows("x3"));
  // One tap on the entry of 1 ticks all three equal players, and the tap on 4 reverses his state.
  // The single request therefore carries four ids, and afterwards 1 to 3 are followed and 4 is
  // not.
  press("follow");
  press("honour 1");
  press("honour 4");
  tapTwice("qdgz", "2241");
  EXPECT_EQ(net().last("2241")["id"].asString(), "4-1-2-3");
  EXPECT_EQ(user().honourCardDic.at(3)->getFocusStatus(), 1);
  EXPECT_EQ(user().honourRecordDic.at(4)->getFollow(), 0);
  EXPECT_FALSE(shows("x3"));
}

TEST_F(HonourPlayers, OnlyUntrainedAndUnfollowedHonourPlayersAreSold) {
  const auto diamonds = user().teamInfo.getDiamond();
  enter("HorPlayerSellListLayer");
  press("select all");
  // Posting this notification takes the place of using the filter panel. The list is rebuilt with
  // the same players but without ticks, so the sale that follows must send nothing.
  notifications::post("GuidePlayerPanel");
  press("chushou");
  press("ok");
  EXPECT_EQ(net().count("2304"), 0) << "a filter that keeps all drops the ticks";
  press("select all");
  // A tap on a ticked player unticks him. Of the untrained, unfollowed players 1 to 3 that leaves
  // 1 and 3, which are sent as "1#3" and bring 60 diamonds together.
  press("honour 2");
  press("chushou");
  press("ok");
  EXPECT_EQ(net().last("2304")["condition"].asString(), "1#3");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds + 60);
  // A sold player has to leave both dictionaries; one half of the condition looks at the cards and
  // the other at the records.
  EXPECT_FALSE(user().honourCardDic.at(1) || user().honourRecordDic.at(3));
  EXPECT_TRUE(user().honourCardDic.at(2));
}

TEST_F(HonourPlayers, AFilteredListBeginsAtItsTop) {
  // Forty copies with the ids 10 to 49 make the list long enough for the drag to move its first
  // row out of sight.
  for (long long id = 10; id < 50; ++id) {
    const auto twin = make<PlayerInstanceVo>(*user().honourCardDic.at(1));
    twin->setId(id);
    user().honourCardDic.set(id, twin);
  }
  enter("HorPlayerSellListLayer");
  dragAt({320, 500}, {0, 400});
  EXPECT_FALSE(has("row 1"));
  notifications::post("GuidePlayerPanel");
  step();
  EXPECT_TRUE(has("row 1"));
}

TEST_F(HonourPlayers, ANewClubCanBuyTheSoulsForItsFirstBondInOneWeek) {
  playAs(Account::Newcomer);
  // The highest grow type among five-star players selects the cost row, so the test covers the
  // dearest of these bonds and follows later changes to the tables.
  const int fiveStars =
      onServer("sql('select max(grow_type) grow from common_player_data where star = 5')[1].grow").asInt();
  const int price =
      onServer(formatted("goods(row('common_bind_honor_player_cost', {grow = %d}).prop)[1].num", fiveStars)).asInt();
  EXPECT_LE(price, onServer("ask(2152).maxLegendSoul").asInt());
}

TEST_F(HonourPlayers, BindingAnHonourPlayerAddsHimToTheSquadAndUnbindingRemovesHim) {
  const auto squad = user().playerDic.count();
  choosePair();
  // The tap on box2 only brings a toast here, so the request later has relationHerit 0, while box1
  // gives equipHerit 1.
  press("box2");
  EXPECT_TRUE(toasts("hp_relation_tip1"));
  press("box1");
  step(3);
  press("btn_yulan");
  EXPECT_NE(text("lab1"), "0(+0)");
  press("btn");
  tapTwice("band", "2199");
  EXPECT_EQ(net().last("2199")["equipHerit"].asString(), "1");
  EXPECT_EQ(net().last("2199")["relationHerit"].asString(), "0");
  EXPECT_EQ(user().playerDic.count(), squad + 1);
  EXPECT_EQ(PlayerUtil::getInstance()->getBindBasePlayerId(kHonour), kSpare);
  step(5);

  // The bound player is a card with a new id, neither kHonour nor kSpare. Position 1 makes the
  // unbinding fail with a toast, and position 0 lets it go through; then the card leaves the
  // squad.
  const long long squadForm = user().honourRecordDic.at(kHonour)->getNewHonorId();
  card(squadForm).setPosition(1);
  press("jiechu");
  EXPECT_TRUE(toasts("honour_bind_tip2"));
  card(squadForm).setPosition(0);
  press("jiechu");
  press("ok");
  EXPECT_FALSE(user().playerDic.at(squadForm));
  EXPECT_EQ(user().honourCardDic.at(kHonour)->getBindStatus(), 0);
}

TEST_F(HonourPlayers, BindingAndUnbindingAreShownEvenIfTheirResponsesWereLost) {
  choosePair();
  // The server has bound the pair although the client never hears of it. The screen must find that
  // out by itself, or it would offer the same binding again.
  net().troubleOnce("2199", TestNet::Trouble::Lost);
  press("band");
  step(3);
  EXPECT_FALSE(has("band"));
  net().troubleOnce("2200", TestNet::Trouble::Lost);
  press("jiechu");
  press("ok");
  step(3);
  EXPECT_FALSE(has("jiechu"));
  EXPECT_TRUE(canTap("band"));
}

TEST_F(HonourPlayers, TheCardThatOpenedTheBindingShowsItEvenIfTheResponseWasLost) {
  enter("HorPlayerListLayer");
  press("honour 9100000001");
  press("bind");
  choose("squad player", {kSpare});
  net().troubleOnce("2199", TestNet::Trouble::Lost);
  press("band");
  step(3);
  // The card layer was opened for the honour player before the binding. On the return it has to
  // show the new squad card instead of the id it was opened with.
  back();
  step(1);
  const auto* shown = as<NewCardInfoLayer>(LayerController::getInstance()->getCurSubLayer());
  ASSERT_TRUE(shown);
  EXPECT_EQ(shown->cardId(), user().honourRecordDic.at(kHonour)->getNewHonorId());
}

TEST_F(HonourPlayers, TheSquadCardOfATrainedHonourPlayerHasTheSamePowerAfterANewLogin) {
  choosePair();
  press("band");
  step(5);
  const long long squadForm = user().honourRecordDic.at(kHonour)->getNewHonorId();
  // Training is done on the honour player, yet the power is read from his squad card, so each
  // round fails if the gain is not carried over.
  for (const auto& [screen, button] : {std::pair{"HorReinforceLayer", "shengji"}, {"HorAdvancedLayer", "jinjie"}}) {
    const int before = card(squadForm).getZhanLi();
    openScreen(screen, PlayerWish{.id = kHonour});
    step(1);
    press(button);
    step(5);
    EXPECT_GT(card(squadForm).getZhanLi(), before) << button;
  }
  const int power = card(squadForm).getZhanLi();
  playAs(Account::Veteran);
  user().calcPlayerZhanli(card(squadForm), true);  // after the login, a reserve has the power that the server has sent
  EXPECT_EQ(card(squadForm).getZhanLi(), power);
}

TEST_F(HonourPlayers, TheListForABindingHasOnlyPlayersWhoFitTheHonourPlayer) {
  using Chooser = HorPlayerSelectLayer;
  // This value has to differ from the spare card's own club and country, or the cases "his
  // country" and "neither" lose their meaning.
  constexpr int kElsewhere = 99;
  const int club = card(kSpare).getClubAdd(), country = card(kSpare).getCountry();
  const struct {
    const char* what;
    int line, club, country, star;
    bool listed;
  } cases[] = {{"his club", 3, club, kElsewhere, 5, true},
               {"his country", 3, kElsewhere, country, 5, true},
               {"neither", 3, kElsewhere, kElsewhere, 5, false},
               {"another line", 6, club, country, 5, false},
               {"three stars", 3, club, country, 3, false}};
  user().setPlayerSyncFlag(0);
  for (const auto& one : cases) {
    card(kSpare).setStar(one.star);
    const Chooser::Wish wish{.side = Chooser::Side::Squad, .line = one.line, .club = one.club, .country = one.country};
    const PickList::Ids listed = show(make<Chooser>(wish, Call<long long>()))->listed();
    // Comparing a count with a bool also catches duplicates: a listed card must occur exactly
    // once.
    EXPECT_EQ(std::ranges::count(listed, kSpare), one.listed) << one.what;
  }
}

TEST_F(HonourPlayers, ABindingChangesNothingIfTheResponseLacksThePlayersRecord) {
  choosePair();
  // The code reports success but there is no record to apply, so the spare card must not be
  // counted as bound.
  net().answer("2199", R"({"code":200,"data":{}})");
  press("band");
  EXPECT_EQ(net().count("2199"), 1);
  EXPECT_EQ(card(kSpare).getBindCount(), 0);
}

TEST_F(HonourPlayers, InheritedRelationsShowTheHonourBonus) {
  const auto relation = make<SelfPlayerRelationVo>();
  relation->setRelationId(1);
  relation->setAddType1(5);
  relation->setAddValue1(150);
  relation->setAdd1(20);
  relation->setClubAdd1(10);
  relation->setFetterAdd(5);
  // The key joins the player id with the relation id, so the relation belongs to the spare card's
  // player and not to one card.
  user().playerRelationDic.set(pairKey(card(kSpare).getPlayerId(), 1), relation);
  choosePair();
  press("box2");
  Widget* slot = node<Widget>("relation1");
  // The value 150 is in tenths of a percent and appears as 15.0%. The honour bonus stands apart in
  // brackets, and it is twice as high in the second text as in the first.
  EXPECT_TRUE(slot->get<TextView>("pro1_1")->text().ends_with(" 15.0%(+8.0%)"));
  EXPECT_TRUE(slot->get<TextView>("pro1_2")->text().ends_with(" +15.0%(+16.0%)"));
}

}  // namespace
