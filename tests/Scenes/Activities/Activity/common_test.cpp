/*
 * Opens the plain activity screens in a running game, presses their buttons and compares the
 * texts, the requests and the club's data. Most tests play against the test server, which can be
 * told to refuse a command, while some prepare the answer to a command to reach rare cases. What
 * the client shows is often its own calculation after a success, so several tests check that a
 * refusal changes nothing and that a gain is counted once.
 */
#include "Control/Doors.h"
#include "Model/Activities/Activity/ActivityCommonModel.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"

namespace {

class PlainActivities : public GameTest {
 protected:
  // The type gives both the name of the screen and the id of the activity: type 13 opens
  // ActivityCommonLayer13 with activity 5213.
  void open(int type) {
    panel_ = show(make<Layer>())->add(makeScreen(formatted("ActivityCommonLayer%d", type), 5200 + type));
    step(0.3f);
  }
  float pace() const override { return 0.4f; }
  // Reads the client's own count, which can differ from the server's until a claim has been
  // handled properly.
  static long long diamonds() { return user().teamInfo.getDiamond(); }
  Node* panel_ = nullptr;
};

TEST_F(PlainActivities, EachKindOfActivityHasItsOwnRequestAndText) {
  const struct {
    int type;
    const char *command, *shown;
  } cases[] = {{4, "1138", "累计充值 1060/60"},
               {5, "1140", "累计消费 1260/500"},
               {6, "1141", "活动期间已兑换 0/5"},
               {12, "1191", "球队达到 30 级"},
               {13, "1192", "累计登录 1 天"}};
  for (const auto& [type, command, shown] : cases) {
    open(type);
    EXPECT_EQ(net().last(command)["activityId"].asString(), std::to_string(5200 + type));
    EXPECT_TRUE(shows(shown)) << shown;
    EXPECT_TRUE(shows("活动剩余：4天1"));
    EXPECT_EQ(has("torecharge"), type == 4);
  }
}

TEST_F(PlainActivities, TheLastClaimRemovesTheRedDot) {
  TipUtil::getInstance()->setCumulativeLogin(1);
  const long long before = diamonds();
  open(13);
  net().trouble("1139", TestNet::Trouble::Refused);
  press("claim 1302");
  EXPECT_EQ(diamonds(), before);
  net().trouble("1139", TestNet::Trouble::None);
  press("claim 1302");
  EXPECT_EQ(diamonds(), before + 100);
  EXPECT_FALSE(node<Widget>("claim 1302")->isTouchable());
  // Another award, 1301, can still be claimed, so the red dot has to stay until that is done as
  // well.
  EXPECT_EQ(TipUtil::getInstance()->getCumulativeLogin(), 1);
  press("claim 1301");
  EXPECT_EQ(TipUtil::getInstance()->getCumulativeLogin(), 0);
  EXPECT_EQ(diamonds(), onServer("club.diamond").asInt());
  // One load on opening and one after each of the two successful claims make 3. The refused claim
  // does not load the list again.
  EXPECT_EQ(net().count("1192"), 3);
}

TEST_F(PlainActivities, ASuccessfulExchangeRaisesTheOwnedCountOnce) {
  open(6);
  EXPECT_TRUE(shows("拥有 12"));
  net().trouble("1142", TestNet::Trouble::Refused);
  press("exchange 1");
  press("btn_duihuan");
  net().trouble("1142", TestNet::Trouble::None);
  press("exchange 1");
  // The count starts at 1, so two taps make 3. Each exchange gives two items, and 12 + 3 * 2 = 18
  // shows that the refused attempt was not counted.
  tap("btn_add");
  tap("btn_add");
  press("btn_duihuan");
  EXPECT_EQ(net().last("1142")["count"].asString(), "3");
  EXPECT_TRUE(shows("拥有 18"));
  EXPECT_TRUE(shows("已兑换 3/5"));
  press("exchange 1");
  // Of the 5 exchanges allowed, 3 are used, so adding ten stops at 2. The owned count becomes 18 +
  // 2 * 2 = 22.
  tap("btn_add_ten");
  press("btn_duihuan");
  EXPECT_EQ(net().last("1142")["count"].asString(), "2");
  EXPECT_TRUE(shows("拥有 22"));
  EXPECT_FALSE(node<Widget>("exchange 1")->isTouchable());

  press("exchange 2");
  // The exchange window has to disappear together with the panel that opened it.
  panel_->remove();
  EXPECT_FALSE(has("btn_duihuan"));
}

TEST_F(PlainActivities, ExchangedPiecesFormAPlayerAndDissolveWithoutAGain) {
  constexpr int kPlayer = 9, kEquipment = 10;  // offers
  playAs(Account::Newcomer, "club.bag[1013], club.bag[717] = 50, 30");
  const int cards = onServer("#list(club.cards)").asInt();
  // Lua's next() returns some key of the table, so this relies on the exchanged pieces being the
  // only entry there.
  onServer(formatted("ask(1142, {id = %d, count = 5}); ask(1094, {debrisId = next(club.stock[5])})", kPlayer));
  EXPECT_EQ(onServer("#list(club.cards)"), cards + 1);
  onServer(
      formatted("ask(1142, {id = %d, count = 1}); ask(1645, {debrisId = next(club.stock[10]), num = 10})", kEquipment));
  // This is the amount the club began with, so exchanging pieces and dissolving them gives no
  // profit.
  EXPECT_EQ(onServer("count(717)"), 30);
}

TEST_F(PlainActivities, AnExchangeNeedsItsMaterialsAndASkinIsUsedAtOnce) {
  // The first offer needs 5 of an item of which the club has 4. The second has an owned count of
  // 9000000000, sent as text, which does not fit into 32 bits.
  net().answer("1141", R"({"code":200,"data":{"awardList":[
      {"id":1,"count":1,"awardStatus":1,"exchangePropList":[{"propType":3,"propId":717,"propNum":5,"newPropNum":"4"}]},
      {"id":2,"count":1,"awardStatus":1,"packageType":3,"packageId":1004,"packageNum":1,
       "exchangePropList":[{"propType":3,"propId":713,"propNum":5,"newPropNum":"9000000000"}]}]}})");
  expectWarning("unknown item 1004");
  const long long coins = user().teamInfo.getCoin();
  open(6);
  // The prepared answer contains nothing but the offers, and then there is no button to refresh
  // them.
  EXPECT_FALSE(has("refresh"));
  EXPECT_TRUE(shows("拥有 9000000000"));
  press("exchange 1");
  EXPECT_TRUE(shows("道具不足"));
  press("exchange 2");
  press("btn_duihuan");
  EXPECT_EQ(user().teamInfo.getCoin(), coins - 5);
  EXPECT_EQ(user().getNewSkinType(), 3);
}

TEST_F(PlainActivities, RefreshingTheOffersCostsDiamonds) {
  const long long before = diamonds();
  open(6);
  press("refresh");
  EXPECT_TRUE(shows("花费 20 钻石刷新兑换列表"));
  press("ok");
  EXPECT_EQ(diamonds(), before - 20);
  EXPECT_EQ(text("diamonds").find(std::to_string(before - 20)), 0u);
  // One diamond less than the price of 20. Pressing ok then sends nothing, so the count of
  // requests stays at 1.
  user().teamInfo.setDiamond(19);
  press("refresh");
  press("ok");
  EXPECT_EQ(net().count("1799"), 1);
}

TEST_F(PlainActivities, TheRecruitmentOfAClubFeaturesItsFirstAndItsLastPlayer) {
  net().answer("1750", R"({"code":200,"data":{"list":[{"club":2,"playerId":7},{"club":3},{"club":2,"playerId":8},
      {"club":2,"playerId":9}]}})");
  const auto model = make<ActivityCommonModel>();
  model->getActivityNewRecruitInfo(1, {});
  step(0.2f);
  // Club 3 has no playerId and is left out. Of the three players of club 2, the first and the last
  // are kept, 7 and 9, and the one between them is dropped.
  ASSERT_EQ(model->superStarDic.keys(), std::vector<long long>{2});
  EXPECT_EQ(model->superStarDic.at(2)->getPlayerId1(), 7);
  EXPECT_EQ(model->superStarDic.at(2)->getPlayerId2(), 9);
}

TEST_F(PlainActivities, TheScarcestMaterialLimitsAnExchangeAndAllOffersShowTheNewCounts) {
  const char* offers = R"({"awardList":[
      {"id":1,"count":50,"awardStatus":1,"packageType":3,"packageId":717,"packageNum":1,"newPackageNum":17,
       "exchangePropList":[{"propType":3,"propId":742,"propNum":1,"newPropNum":"40"},
                           {"propType":3,"propId":732,"propNum":1,"newPropNum":"2"}]},
      {"id":2,"count":1,"awardStatus":1,"packageType":3,"packageId":732,"packageNum":1,"newPackageNum":29}]})";
  answerWith(1141, offers);
  answerWith(1142, offers);
  open(6);
  press("exchange 1");
  tap("btn_add_ten");
  press("btn_duihuan");
  // The offer allows 50 exchanges and the materials suffice for 40 and 2, so the smallest number
  // wins.
  EXPECT_EQ(sent("1142", "count"), "2");
  EXPECT_TRUE(shows("拥有 19"));
  // The second offer gives item 732, which the first one uses up, so its owned count falls from 29
  // to 27 while that of the first rises from 17 to 19. The answer to the exchange repeats the old
  // counts, so the client works these out itself.
  EXPECT_TRUE(shows("拥有 27"));
  // A success without a list of offers makes the screen ask for the list again instead of becoming
  // empty.
  answerWith(1142, "{}");
  press("exchange 1");
  press("btn_duihuan");
  EXPECT_EQ(net().count("1142"), 2);
  EXPECT_TRUE(has("exchange 2")) << "the list is loaded again";
}

}  // namespace
