/*
 * Drives the youth academy by pressing nodes by name and compares what is shown, what was sent and
 * what the server then holds. Most cases start with arrive(), whose argument is a script that
 * prepares the club on the server before the screens open. The later presses depend on their
 * order, since each one acts on the screen left by the one before. Numbers such as "2105" name
 * requests: net().count() tells how often one went out and sent() reads a field of it. Some cases
 * skip the screens and ask the server or the rules directly.
 */
#include "Base/Texts.h"
#include "Data/Names/Tabs.h"
#include "Model/Staff/Teens/TeensRules.h"
#include "Scenes/Staff/Teens/TeensTutorPop.h"
#include "sample/content/Staff/Teens/youth.h"
#include "tests/Scenes/Staff/Teens/academy_fixture.h"
#include "tests/driver/holdings.h"

namespace {

using YouthAcademy = AcademyTest;
// Kept as text because sent() is compared as text. The other youths count on from here, so "youth
// 5" has the id 7000000005; such ids do not fit into 32 bits.
constexpr char kFirstYouth[] = "7000000001";
constexpr int kFirstTemplate = 240001, kFirstSkin = 240001;

// The dictionary is keyed by skin and template together, with the skin first. Both numbers are
// equal here, so a swapped order would go unnoticed.
bool ownsFirstSkin() { return user().teensSkinDic.has(pairKey(kFirstSkin, kFirstTemplate)); }

TEST_F(YouthAcademy, AYouthIsSignedAndTrainedAndKeepsHisRating) {
  // One assignment with two targets: the players become an empty list and the focus becomes nil,
  // so there is nobody to train and btn_3 answers with a tip.
  arrive("club.academy.players, club.academy.focus = {}, nil");
  EXPECT_TRUE(user().teensPlayerDic.empty());
  press("btn_3");
  EXPECT_TRUE(showsTip("sign_tip0"));
  press("btn_1");
  EXPECT_TRUE(node<CheckBox>("CheckBox_2")->isSelected());  // the best of the three
  // The view of a trial player shows neither the count of places nor a way to skins. It is opened
  // and left for two players to show that looking around does not load the offer again: 2105 stays
  // at one.
  for (const char* box : {"CheckBox_2", "CheckBox_3"}) {
    pressIn(box, "lookBtn");
    EXPECT_FALSE(has("limitLa")) << box;
    EXPECT_FALSE(has("skin"));
    leave();
  }
  EXPECT_EQ(net().count("2105"), 1);

  press("qianyue");
  // This name of nine digits is turned down before a request goes out, so 2107 is still at zero.
  type("name box", "123456789");
  press("ok");
  EXPECT_EQ(net().count("2107"), 0);
  // The percent sign shows that a name is handled as plain text: "%s" has to come back unchanged
  // in the request and later in lab_name.
  type("name box", "小将%s");
  // This trouble lasts until it is set to None. The refused attempt has to leave the box open with
  // the typed name, so that the second ok can send it.
  net().trouble("2107", TestNet::Trouble::Refused);
  press("ok");
  net().trouble("2107", TestNet::Trouble::None);
  press("ok");
  EXPECT_EQ(sent("2107", "playerId") + sent("2107", "name"), "7000000007小将%s");
  EXPECT_FALSE(has("name box"));
  // The academy started empty, so the first signing takes one of eight places. The signed player
  // was the ticked one, and the tick passes on to CheckBox_3.
  EXPECT_EQ(text("limitLa"), "1/8");
  EXPECT_TRUE(node<CheckBox>("CheckBox_3")->isSelected());
  leave();

  press("btn_3");
  EXPECT_EQ(text("lab_name"), "小将%s");
  press("xltp");
  EXPECT_TRUE(showsTip("train_tip1"));
  press("btn6");
  // The number picked starts at one, so four more taps make the five that are sent as propNum.
  for (int i = 0; i < 4; ++i) pressIn("prop 2", "icon");
  pressIn("prop 2", "btn_use");
  EXPECT_EQ(sent("2115", "trainProp") + " " + sent("2115", "propNum"), "2 5");
  EXPECT_EQ(text("pro_per2"), "500/500");
  press("xltp");
  // The bar is emptied by the training with a delay; the two seconds let it go from 500/500 to
  // 0/500.
  step(2);
  EXPECT_EQ(text("pro_per2"), "0/500");

  press("btn5");
  press("img_promote");
  EXPECT_EQ(text("lab_qianli"), "70");
  // A drag without distance is a long press. Held for eight seconds, btn3 goes on adding points
  // until all 70 are spent.
  dragAt(node("btn3")->toWorld(node("btn3")->size().middle()), {0, 0}, 8);
  EXPECT_EQ(text("lab_qianli"), "0");
  // The rating that the spread would give is kept here, before it is confirmed, and compared with
  // the real rating after the academy has been entered again.
  const std::string rating = text("lab_num9_1");
  EXPECT_NE(rating, text("lab_num9"));
  press("btn_confirm");
  // Attribute and points are joined by a hyphen: btn3 stands for attribute 6, which received all
  // 70.
  EXPECT_EQ(sent("2117", "playerAttr"), "6-70");
  press("btn_cancel");
  leave();
  leave();
  // Going back to the academy loads it with updateStatus 1, and afterwards the flag for a changed
  // rating has to be down again.
  EXPECT_EQ(sent("2122", "updateStatus"), "1");
  EXPECT_EQ(user().getTeensPlayerZhanLiFlag(), 0);
  press("btn_3");
  press("btn5");
  EXPECT_EQ(node("img_data_cur")->find<TextView>("lab_num0")->text(), rating);
}

// With the first 2122 refused, the client holds no players although the club has five. An empty
// list must not be taken for an empty academy, so sign_tip0 may not appear. Only one response
// fails, and within the next second the data arrives.
TEST_F(YouthAcademy, TheAcademyIsNotCalledEmptyBeforeItsPlayersHaveBeenLoaded) {
  net().troubleOnce("2122", TestNet::Trouble::Refused);
  arrive();
  press("btn_2");
  EXPECT_FALSE(showsTip("sign_tip0"));
  step(1);
  press("btn_2");
  EXPECT_TRUE(has("daoshiBtn"));
}

// Lost differs from Refused: the server has carried out the request, but its response never
// arrives. The contract starts at 0 and "treaty 1" adds one year, so a second payment would show
// two years instead of one.
TEST_F(YouthAcademy, AContractIsNotPaidForAgainAfterALostResponse) {
  arrive("youth[1].contract = 0");
  press("btn_2");
  press("heyueBtn");
  net().troubleOnce("2111", TestNet::Trouble::Lost);
  pressIn("treaty 1", "act");
  step(3);
  EXPECT_FALSE(has("treaty 1"));
  EXPECT_EQ(text("contractLa"), "剩余1年");
}

// The server has already changed the name when the response is lost. The box must close and show
// the new name without another press of ok.
TEST_F(YouthAcademy, ANewNameIsNotPaidForAgainAfterALostResponse) {
  arrive();
  press("btn_2");
  press("gaiNameBtn");
  type("name box", "叶落");
  net().troubleOnce("2204", TestNet::Trouble::Lost);
  press("ok");
  step(3);
  EXPECT_FALSE(has("name box"));
  EXPECT_EQ(text("nameLa"), "叶落");
}

TEST_F(YouthAcademy, AnExpiredContractBarsTrainingUntilItIsRenewed) {
  arrive("youth[1].contract = 0");
  press("btn_4");
  EXPECT_TRUE(showsTip("sign_tip2"));
  press("btn_2");
  press("daoshiBtn");
  EXPECT_TRUE(showsTip("expirationOfContract"));
  // Extends the contract to one year, to four, and no further.
  for (const char* row : {"treaty 1", "treaty 2", "treaty 1"}) {
    press("heyueBtn");
    EXPECT_FALSE(has("tipLa")) << "this text belongs to the list of tutors";
    pressIn(row, "act");
  }
  EXPECT_TRUE(showsTip("noxuyue"));
  // The years went from 0 to 1 with "treaty 1" and to 4 with "treaty 2". The third attempt is
  // stopped by the client, so only two requests were sent and paid for.
  EXPECT_EQ(net().count("2111"), 2);
  press("closeBtn");
  EXPECT_EQ(text("contractLa"), "剩余4年");
  expectMoneyAsOnServer();
}

TEST_F(YouthAcademy, ANewOfferIsFreeOnceAndThenCostsDiamonds) {
  arrive("club.diamond = 30");
  press("btn_1");
  EXPECT_EQ(text("refresh price"), "免费");
  // The first press is free, the second takes all 30 diamonds, and the third finds none left. It
  // opens a question with a cancel button instead of sending a third request.
  for (int i = 0; i < 3; ++i) press("shuxinBtn");
  EXPECT_EQ(net().count("2106"), 2);
  EXPECT_EQ(user().teamInfo.getDiamond(), 0);
  EXPECT_TRUE(has("cancel"));
}

TEST_F(YouthAcademy, YouthsCanBePagedRenamedTutoredAndFollowed) {
  arrive();
  press("btn_2");
  // arrow2 leads back and is missing at the start of the list; arrow1 leads on and is missing at
  // its end.
  EXPECT_FALSE(has("arrow2"));
  press("arrow1");
  EXPECT_EQ(text("nameLa"), "许星河");
  EXPECT_FALSE(has("arrow1"));
  press("youth 5");
  press("gaiNameBtn");
  // Pressed before anything is typed, ok gives the tip about the length and leaves the box open
  // for the name that follows.
  press("ok");
  EXPECT_TRUE(shows(texts::stadium("teensNotLength")));
  type("name box", "叶落");
  press("ok");
  EXPECT_EQ(sent("2204", "id"), "7000000005");
  EXPECT_EQ(text("nameLa") + text("youth 5"), "叶落叶落");
  expectMoneyAsOnServer();

  press("daoshiBtn");
  pressIn("tutor 1", "choose");
  // Choosing a second tutor replaces the first, which is why supervisorDic holds just the one sent
  // last.
  pressIn("tutor 2", "choose");
  const std::string tutor = sent("2110", "supervisorId");
  // No row has this position, so the check below also fails if the pop is not among the shown
  // nodes. Rows count from zero: "tutor 2" is row 1.
  int row = -2;
  for (Node* shown : seen::all())
    if (const auto* pop = as<TeensTutorPop>(shown)) row = pop->findIndex(toLong(tutor));
  EXPECT_EQ(row, 1);
  EXPECT_EQ(user().supervisorDic.keys(), std::vector{tutor});
  press("closeBtn");
  EXPECT_EQ(text("tutorLa"), user().playerDic.at(toLong(tutor))->getName());

  press("guanzhuBtn");
  press("ok");
  EXPECT_EQ(sent("2112", "playerId"), "7000000005");
  // After youth 5 is followed, the page returns to the start of the list and shows somebody other
  // than the youth just renamed.
  EXPECT_EQ(text("nameLa"), "林一鸣");
  EXPECT_FALSE(has("arrow2"));
}

TEST_F(YouthAcademy, TheChosenYouthStaysChosenWhenThePageIsLoadedAgain) {
  arrive();
  press("btn_2");
  press("arrow1");
  press("youth 5");
  const std::string fifth = text("nameLa");
  // Makes the page load its data again, as the second 2108 shows. The choice and the scroll
  // position have to survive this, because the contract buttons act on the chosen youth: a
  // fallback to the first one would release the wrong player.
  notifications::post("screensOutdated");
  step(1);
  EXPECT_EQ(net().count("2108"), 2);
  EXPECT_EQ(text("nameLa"), fifth);
  EXPECT_TRUE(has("arrow2"));
  press("heyueBtn");
  pressIn("treaty 3", "act");
  press("ok");
  EXPECT_EQ(sent("2111", "playerId"), "7000000005");
}

TEST_F(YouthAcademy, AReleaseAfterAFlickAppliesToTheYouthThatItHasChosen) {
  arrive();
  press("btn_2");
  const Node* heads = node("heads");
  // A drag of 200 to the left within a tenth of a second lets the list roll on by itself. The
  // contracts are opened while it may still be moving, and the release has to go to the youth on
  // whom the list settles, not to the one chosen before.
  dragAt(heads->toWorld(heads->size().middle()), {-200, 0}, 0.1f);
  step(0.2f);
  press("heyueBtn");
  step(1);
  EXPECT_EQ(text("nameLa"), text("youth 4"));
  EXPECT_TRUE(has("arrow2") && !has("arrow1"));
  pressIn("treaty 3", "act");
  press("ok");
  EXPECT_EQ(sent("2111", "playerId"), "7000000004");
}

TEST_F(YouthAcademy, TheTickedTrialPlayerStaysTickedUntilThereAreOthers) {
  arrive();
  press("btn_1");
  // CheckBox_1 is not the default, which is CheckBox_2, so a tick that was reset by the reload
  // would be noticed. New players, in contrast, bring the default back.
  press("CheckBox_1");
  notifications::post("screensOutdated");
  step(1);
  EXPECT_EQ(net().count("2105"), 2);
  EXPECT_TRUE(node<CheckBox>("CheckBox_1")->isSelected());
  press("shuxinBtn");
  EXPECT_TRUE(node<CheckBox>("CheckBox_2")->isSelected());  // the best of the new ones
}

TEST_F(YouthAcademy, TheClubOwnsOnlyTheSkinsOfThePromotedPlayer) {
  arrive();
  press("btn_2");
  press("tipayidui");
  EXPECT_EQ(sent("2124", "playerId"), kFirstYouth);
  EXPECT_TRUE(ownsFirstSkin());
  EXPECT_EQ(user().getPlayerSyncFlag(), 1);
  press("lookBtn");
  EXPECT_TRUE(showsTip("cannotInherit"));

  press("youth 2");
  press("tipayidui");
  // Somebody is promoted already, so this press only asks a question. The request follows with ok,
  // and the skins of the first youth go with his promotion.
  EXPECT_EQ(net().count("2124"), 1);
  press("ok");
  EXPECT_FALSE(ownsFirstSkin());
  press("comeback");
  press("ok");
  EXPECT_EQ(sent("2125", "playerId"), "7000000002");
  // After the return of youth 2 nobody is promoted, so this time the request goes out without a
  // question and makes the third.
  press("tipayidui");
  EXPECT_EQ(net().count("2124"), 3);
}

TEST_F(YouthAcademy, APromotedPlayersCardGrowsWithHisPoints) {
  // The promotion is prepared on the server: sign = 3 marks the youth as promoted, and academyId
  // ties card 77 to him. Each press of btn1 adds one point, so two presses raise the card's
  // shooting by 2, and its one relation must remain.
  arrive("youth[1].sign = 3; addCard(youth[1].fetterId, {id = 77, star = 5, academyId = youth[1].id})");
  const int shooting = user().playerDic.at(77)->getSheMen();
  for (const char* button : {"btn_3", "btn5", "img_promote", "btn1", "btn1", "btn_confirm", "btn_cancel"})
    press(button);
  leave();
  leave();
  EXPECT_EQ(user().playerDic.at(77)->getSheMen(), shooting + 2);
  EXPECT_EQ(user().playerDic.at(77)->relationDic.count(), 1);
}

TEST_F(YouthAcademy, APromotedPlayersPointsCountEvenIfTheAcademyIsLeftByATab) {
  arrive("youth[1].sign = 3; addCard(youth[1].fetterId, {id = 77, star = 5, academyId = youth[1].id})");
  for (const char* button : {"btn_3", "btn5", "img_promote", "btn1", "btn1", "btn_confirm", "btn_cancel"})
    press(button);
  // The tab skips the way back through the academy, where the former case picks up the new values.
  // The card has to match the server's all the same.
  goToTab(tab::kLineup);  // the links for missing items lead to this tab
  step(60);
  expectSameAfterNewLogin(*this);
}

TEST_F(YouthAcademy, APromotedPlayerIsAmongTheClubsCards) {
  arrive();
  for (const char* button : {"btn_2", "youth 2", "tipayidui"}) press(button);
  for (int i = 0; i < 3; ++i) leave();
  press("lineup001");
  press("md");
  const PlayerInstanceVo* card =
      user().playerDic.at(onServer("find(club.cards, {academyId = 7000000002}).id").asInt64());
  ASSERT_TRUE(card);
  EXPECT_EQ(card->getName(), "周子墨");
}

TEST_F(YouthAcademy, PlayersRetireOrAreReleasedUntilNobodyIsLeft) {
  // Leaves two youths. The first gets the age of 25 and high values so that he may retire; the
  // second stays unfit for it.
  arrive(
      "youth[3], youth[4], youth[5] = nil; merge(youth[1], {age = 25, born = {500, 500, 500, 500, 500, 500, 500, "
      "500}})");
  press("btn_2");
  press("heyueBtn");
  pressIn("treaty 4", "act");
  press("ok");
  EXPECT_TRUE(showsTip("tuiyi_tip4"));
  EXPECT_TRUE(ownsFirstSkin());
  EXPECT_EQ(text("nameLa"), "周子墨");

  press("heyueBtn");
  pressIn("treaty 4", "act");
  press("ok");
  // Retirement is refused without a request, and so is a release that is cancelled: 2111 is still
  // at one from the first youth. Only the confirmed release empties the academy, which leads back
  // to its entrance.
  EXPECT_TRUE(showsTip("tuiyi_tip1"));
  pressIn("treaty 3", "act");
  press("cancel");
  EXPECT_EQ(net().count("2111"), 1);
  pressIn("treaty 3", "act");
  press("ok");
  EXPECT_TRUE(has("btn_2"));
  expectMoneyAsOnServer();
}

TEST_F(YouthAcademy, AYouthIsAYearOlderEachMonday) {
  playAs(Account::Veteran, "merge(club.academy.players[1], {age = 22, contract = 2})");
  const struct {
    const char* day;
    int age, contract;
  } cases[] = {{"03-08", 22, 2}, {"03-09", 23, 1}, {"03-16", 24, 0}, {"05-25", 25, 0}, {"06-01", 25, 0}};
  // The cases share one account and must stay in the order of their dates. 8 March 2026 is a
  // Sunday, so nothing has changed by then; the next day adds a year of age and takes one of the
  // contract. The age stops at 25 and the contract at 0, however many Mondays pass.
  for (const auto& [day, age, contract] : cases) {
    setTime(formatted("2026-%s 10:00:00", day));
    const Json::Value youth = onServer("ask(2108).playerList[1]");
    EXPECT_EQ(std::pair(youth["age"].asInt(), youth["contract"].asInt()), std::pair(age, contract)) << day;
  }
}

TEST_F(YouthAcademy, AYouthOfEachKindCanBeTrainedUntilHeIsGoodEnoughToRetire) {
  playAs(Account::Veteran);
  // The script follows each youth with 2112, because the requests after it name no player. It
  // fills his training value before every training and then spends 290 points on each of the eight
  // attributes. The resulting rating must reach 230, the least that mayRetire() accepts.
  const Json::Value ratings = onServer(R"(list(club.academy.players, function(youth)
    ask(2112, {playerId = youth.id})
    for _ = 1, ask(2113).maxTrainNum do
      merge(find(club.academy.players, {id = youth.id}), {trainValue = ask(2113).maxTrain})
      ask(2114)
    end
    return ask(2117, {playerAttr = '5-290#6-290#7-290#8-290#9-290#10-290#14-290#15-290'}).curAttVo.base
  end))");
  // Without this check an empty list would pass the loop below.
  EXPECT_EQ(ratings.size(), 5u);
  for (const Json::Value& rating : ratings) EXPECT_GE(rating.asInt(), 230);
}

TEST_F(YouthAcademy, OtherTrialPlayersComeEachMorning) {
  playAs(Account::Newcomer);
  const auto offered = [this] { return onServer("list(ask(2105).playerList, function(youth) return youth.id end)"); };
  const Json::Value first = offered();
  // Signs one player and uses up the free refresh. Ten minutes after midnight the offer is new and
  // the refresh free again, while the signed player still counts.
  onServer("ask(2107, {playerId = ask(2105).playerList[1].id, name = '小将'}) ask(2106)");
  const Json::Value refreshed = offered();
  EXPECT_NE(refreshed, first);
  EXPECT_EQ(onServer("ask(2105).freeStatus"), 0);
  setTime("2026-03-05 00:10:00");
  EXPECT_NE(offered(), refreshed);
  EXPECT_EQ(onServer("ask(2105).freeStatus"), 1);
  EXPECT_EQ(onServer("ask(2105).playerNum"), 1);
}

TEST_F(YouthAcademy, TheCardOfTheMostGiftedYouthLeadsToHisSkins) {
  arrive();
  press("btn_2");
  press("card");
  press("skin");
  press("look 1");
  EXPECT_TRUE(text("skinName").find("/20") == std::string::npos) << text("skinName");
  press("look 2");
  EXPECT_NE(text("skinName").find("/40"), std::string::npos);
  leave();
  leave();
  press("youth 2");
  press("card");
  EXPECT_FALSE(has("skin"));
  // Cards and skins are shown from the data already there; the page was loaded once.
  EXPECT_EQ(net().count("2108"), 1);
}

TEST_F(YouthAcademy, TrainingIsInheritedAndTheAssessmentsAreRefunded) {
  // sign = 3 keeps the second youth out of the possible heirs. The fifth has 600 of his own and
  // gains 2000, which makes the 2600 at the end, while the giver drops to 0.
  arrive("youth[2].sign = 3; youth[5].totalTrainVal = 600");
  press("btn_2");
  press("lookBtn");
  press("target");
  EXPECT_FALSE(shows("周子墨"));
  pressIn("youth 1", "tick");  // the most gifted comes first
  press("queding");
  EXPECT_EQ(text("gain"), "(+2000)");
  const int cards = onServer("count(1119)").asInt();
  press("qycc");
  press("ok");
  step(2.5f);
  EXPECT_EQ(sent("2164", "sourceId") + " " + sent("2164", "targetId"), "7000000001 7000000005");
  EXPECT_EQ(onServer("count(1119)").asInt(), cards + 30);
  EXPECT_TRUE(has("训练卡"));
  EXPECT_EQ(text("sourceValue") + " " + text("targetValue"), "0 2600");
  expectSameAfterNewLogin(*this);
}

TEST_F(YouthAcademy, AnInheritanceNeedsItsItems) {
  // One item fewer than the five that are needed.
  arrive("club.bag[1104] = 4");
  for (const char* button : {"btn_2", "lookBtn", "target", "tick", "queding", "qycc"}) press(button);
  EXPECT_TRUE(shows("4/5"));
  EXPECT_TRUE(shows(texts::reinforce("notEnoughProperty")));
}

TEST_F(YouthAcademy, RefundsAddUpAndRetirementHasThreeLimits) {
  const teens::Items refund = teens::refundOf(*sample::youth());
  ASSERT_EQ(refund.size(), 2u);
  // The refund adds up the costs of all the steps taken: 30 of the first item and 50 of the
  // second.
  EXPECT_EQ(refund[0]->getGoodsNum(), 3 + 6 + 9 + 12);
  EXPECT_EQ(refund[1]->getGoodsNum(), 5 + 10 + 15 + 20);

  const struct {
    int rating, growth, age;
    bool may;
  } cases[] = {{230, 5, 25, true}, {229, 5, 25, false}, {230, 4, 25, false}, {230, 5, 24, false}};
  for (const auto& c : cases) {
    TeensPlayerVo youth;
    youth.playerInstance.setZonghe(c.rating);
    youth.playerInstance.setGrowType(c.growth);
    youth.setAge(c.age);
    EXPECT_EQ(teens::mayRetire(youth), c.may) << c.rating << " " << c.growth << " " << c.age;
  }
}

TEST_F(YouthAcademy, AYouthIsReadDifferentlyFromEachKindOfResponse) {
  // The id needs more than 32 bits. equip1 is 0, an empty slot, so only slot 2 becomes a relation.
  const Json::Value entry = parseJson(R"({"id": "70000000001", "fetterId": 9, "templateDesc": "快马", "quality": 4,
    "shemen": 10, "chuanqiu": 10, "guoren": 11, "equip1": 0, "equip2": 3111, "report": [{"season": 2}]})");
  EXPECT_FALSE(readTeensPlayer(Json::Value(0), TeensForm::Home));
  const auto signedUp = readTeensPlayer(entry, TeensForm::Squad), onTrial = readTeensPlayer(entry, TeensForm::Trial);
  EXPECT_EQ(signedUp->playerInstance.getAcademyId(), 70000000001);
  EXPECT_EQ(signedUp->playerInstance.getName(), "快马");
  EXPECT_EQ(signedUp->playerInstance.getAttack(), 10);
  EXPECT_EQ(signedUp->playerInstance.relationDic.keys(), std::vector<long long>{2});
  // A trial player gets neither a player id nor relations, although the entry is the same.
  EXPECT_EQ(onTrial->playerInstance.getPlayerId(), 0);
  EXPECT_TRUE(onTrial->playerInstance.relationDic.empty());
  EXPECT_EQ(readTeensPlayer(entry, TeensForm::Report)->playerInstance.getQuality(), 4);
  // An update from an empty player must not wipe out the career already read.
  signedUp->update(TeensPlayerVo{});
  EXPECT_EQ(signedUp->careerDic.count(), 1);
}

}  // namespace
