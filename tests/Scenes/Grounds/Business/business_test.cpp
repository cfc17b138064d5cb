// The business game, as a player conquers its maps.
#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Grounds/Business/BusinessEventLayer.h"
#include "Scenes/Grounds/Business/BusinessGameLayer.h"
#include "Scenes/Grounds/Business/BusinessLayer.h"
#include "Scenes/Grounds/Business/BusinessMatch.h"
#include "Scenes/Grounds/Business/BusinessPetLayer.h"
#include "Scenes/Grounds/Business/NewBusinessGameLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

const Launches kBusiness{{.name = "business cell",
                          .start = STARTS(startBusinessMatch(screen, 1, 9, done)),
                          .command = 1244,
                          .parameters = R"({"gridId":"9","type":"1"})",
                          .luaTypeName = "bussiness",
                          .native = R"({"matchStatus":1,"jingli":4,"nickName":"rivals","oppPlayerList":$eleven,
                                        "awardList":[{"id":706,"num":3,"type":3}],$playback})",
                          .shows = "x3",
                          .scripted = R"({"matchStatus":1,"jingli":4,"luaMatchStatus":1,$played})"}};

struct BusinessTest : ModeTest {
  void enter(BusinessLayer::Area area, const std::string& prepare = "") {
    walkIn("bp001", "club.jingli = 50 " + prepare);
    press(formatted("area %d", area));
  }
  float pace() const override { return 1.5f; }  // time for the clouds to open and for the found goods to fly away
  template <class T>
  T* open(const Ref<T>& page) {
    LayerController::getInstance()->pushSubLayer(page);
    step(0.5f);
    return page.get();
  }
  static int energy() { return user().teamInfo.getJingli(); }
  int medals() { return onServer("count(737)").asInt(); }
};

TEST(BusinessMaps, TheNeighboursOfACellFollowTheShapeOfTheMap) {
  const struct {
    int cell;
    std::vector<int> beside;
  } strip[] = {{1, {8, 7}},         {3, {10, 9}},      {6, {12}},   {7, {1, 13}},
               {9, {3, 2, 15, 14}}, {109, {104, 103}}, {114, {108}}},
    square[] = {{0, {11, 1}}, {120, {109, 119}}, {10, {21, 9}}, {60, {49, 71, 59, 61}}, {5, {16, 4, 6}}};
  for (const auto& [cell, beside] : strip) EXPECT_EQ(NewBusinessGameLayer::neighbours(cell), beside) << cell;
  for (const auto& [cell, beside] : square) EXPECT_EQ(BusinessGameLayer::neighbours(cell), beside) << cell;
}

TEST_F(BusinessTest, CellsOfTheAmericanMapAreOpenedFoughtForAndClaimed) {
  enter(BusinessLayer::kAmerica,
        "club.business.adventures = {} club.business.areas[1].opened = {[6] = true, [22] = true}");
  press("cell 2");  // a cell to rest on
  press("cell 2");
  EXPECT_EQ(energy(), 52);
  const long long coins = user().teamInfo.getCoin();
  press("cell 14");  // a cell with coins only
  EXPECT_EQ(user().teamInfo.getCoin(), coins + 1200);
  EXPECT_TRUE(shows("5/108(4%)"));

  press("cell 4");
  press("cell 4");
  EXPECT_TRUE(shows("市政厅"));
  EXPECT_FALSE(has("choice 101"));
  int before = medals();
  press("choice 100");
  watchMatchAndLeave("cell 4");
  EXPECT_EQ(sent("1244", "gridId"), "4");
  EXPECT_EQ(sent("1248", "gridId"), "4") << "claimed during the match";
  EXPECT_EQ(medals(), before + 4);

  press("cell 22");
  press("choice 102");
  EXPECT_EQ(sent("1519", "gridId"), "22");
  before = medals();
  press("kaishitiaozhan");
  watchMatchAndLeave("cell 22");
  EXPECT_EQ(medals(), before + 6) << "the medals are claimed after the open request for the map";

  press("cell 6");  // a cell with an adventure
  press("qiyu");
  press("double");
  EXPECT_EQ(sent("1247", "type"), "2");
  press("ok");
  EXPECT_TRUE(shows(texts::match("qiyueventlistempty")));
  back();
  expectSameAfterNewLogin(*this);
}

TEST_F(BusinessTest, ACellStaysWithItsClubAfterALostChallenge) {
  for (const auto area : {BusinessLayer::kAmerica, BusinessLayer::kOlympic}) {
    const char* cell = area == BusinessLayer::kAmerica ? "cell 22" : "cell 97";
    enter(area,
          "club.rivalStrength = 9 club.business.areas[1].opened[22] = true club.business.areas[3].opened[97] = true");
    const int items = onServer("count(717)").asInt();
    press(cell);
    press("choice 100");
    watchMatchAndLeave(cell);
    EXPECT_EQ(energy(), 49);
    EXPECT_EQ(onServer("count(717)"), items);
    EXPECT_EQ(net().count("1248"), 0);
    press(cell);
    EXPECT_TRUE(has("choice 100")) << "the player can try again";
    press("close");
    expectSameAfterNewLogin(*this);
  }
}

TEST_F(BusinessTest, TheMapScrollsWithTheClub) {
  enter(BusinessLayer::kAmerica, "club.business.areas[1].opened = {[45] = true}");
  const auto x = [this] { return node<Widget>("cell 45")->toWorld({}).x; };
  const float before = x();
  press("cell 45");
  step(1);
  EXPECT_NEAR(x(), before - 83, 1) << "by a column, though the place ahead has no cell";
}

TEST_F(BusinessTest, TheMapStartsAgainWhenItsTimeIsOver) {
  enter(BusinessLayer::kAmerica, "club.business.ends = now() + 6 club.business.areas[1].settled[100] = true");
  const auto signs = [] {
    return std::ranges::count_if(seen::all(), [](Node* shown) {
      const auto* picture = as<ImageView>(shown);
      return picture && picture->pictureName().starts_with("bs_mz_");
    });
  };
  EXPECT_GT(signs(), 0);
  startClock();
  onServer(
      "merge(club.business.areas[1], {opened = {}, claimed = {}}) club.business.areas[1].settled = {[3] = true} "
      "club.business.ends = now() + 9 * DAY");
  step(8);
  EXPECT_EQ(net().count("1239"), 2);
  EXPECT_TRUE(shows("1/108"));
  EXPECT_EQ(signs(), 0);
  EXPECT_TRUE(canTap("cell 3")) << "the view is at its beginning";
}

TEST_F(BusinessTest, TheMapsBeginAnewAfterTwoWeeksAndUnclaimedAwardsComeByMail) {
  const auto settled = [this] {
    return onServer("#list(ask(1239, {type = 1}).list, function(cell) return cell.gridStatus == 3 or nil end)").asInt();
  };
  playAs(Account::Manager, R"(local area = club.business.areas[1]
                              for id = 1, 40 do area.settled[id], area.claimed[id] = true, id ~= 4 or nil end)");
  const int before = medals();
  EXPECT_EQ(onServer("ask(1249).time"), "03月17日结束");
  setTime("2026-03-17 23:50:00");
  EXPECT_GT(settled(), 30);
  EXPECT_EQ(medals(), before);
  setTime("2026-03-18 00:00:00");
  EXPECT_EQ(settled(), 1);
  EXPECT_EQ(medals(), before);
  onServer("ask(1040, {newsId = 1550})");
  EXPECT_EQ(medals(), before + 4 + 20) << "for the cell and for a fifth of the map";
  EXPECT_EQ(onServer("ask(1249).time"), "03月31日结束");
  setTime("2026-05-27 10:00:00");
  EXPECT_EQ(onServer("ask(1249).time"), "06月09日结束") << "a club that was away has two weeks, too";
  EXPECT_TRUE(onServer("find(ask(1039).data, {id = '1550'}) == nil").asBool()) << "nothing was left to claim";
}

TEST_F(BusinessTest, CellsOfTheOlympicMapAreOpenedFoughtForAndClaimed) {
  enter(BusinessLayer::kOlympic, "club.jingli = 97 club.business.areas[3].opened = {[97] = true, [95] = true}");
  press("cell 109");
  EXPECT_EQ(energy(), 96);
  press("cell 109");
  EXPECT_TRUE(shows(texts::match("jinglispill")));
  onServer("club.jingli = 95");
  user().teamInfo.setJingli(95);
  press("cell 109");
  EXPECT_EQ(energy(), 98);

  press("cell 97");
  press("choice 100");
  watchMatchAndLeave("cell 97");
  EXPECT_EQ(net().count("1248"), 0) << "the player claims it";
  EXPECT_TRUE(shows("5/116"));
  picture("business-won.png");
  press("cell 97");
  EXPECT_EQ(net().count("1248"), 1);
  press("cell 97");
  EXPECT_EQ(net().count("1248"), 1);

  press("cell 95");
  press("choice 101");
  EXPECT_EQ(energy(), 93);
  press("ok");
  EXPECT_EQ(net().count("1248"), 1);
  press("claim all");
  EXPECT_TRUE(shows(texts::match("onekey_tip1")));
  press("ok");
  EXPECT_FALSE(canTap("claim all"));
  press("cell 95");
  EXPECT_EQ(net().count("1248"), 1);
  expectSameAfterNewLogin(*this);
}

// ---- what the areas have in common, and where they differ

TEST_F(BusinessTest, TheAreasOpenWithTheirTimeAndLevel) {
  const struct {
    int level;
    const char *page, *areas;  // their tags; in brackets: closed
  } cases[] = {{54, R"({"activityStatus":2,"time":"soon","awardStatus1":1,"masCotType":0})", "3 0 (1) 2"},
               {55, R"({"activityStatus":1,"europeStatus":1})", "0 1 2"}};
  playAs(Account::Manager);
  showHome();
  for (const auto& [level, page, areas] : cases) {
    user().teamInfo.setLevel(level);
    answerWith(1249, page);
    open(make<BusinessLayer>());
    std::string shown;
    const auto* list = node<ListView>("areas");
    for (int i = 0; i < list->count(); ++i) {
      const Widget* area = list->row(i)->widgets().front();
      shown += formatted(area->isTouchable() ? " %d" : " (%d)", area->tag());
    }
    EXPECT_EQ(shown.substr(1), areas);
    EXPECT_EQ(TipUtil::getInstance()->getBusinessStatus(), level == 55);
    EXPECT_EQ(shows("soon"), level == 54);
    LayerController::getInstance()->popSubLayer();
  }
}

TEST_F(BusinessTest, ARefusalChangesNothingAndSaysWhatIsShort) {
  enum Says { Toast, Notice, Offer };
  const struct {
    const char *command, *cell;
    int code;
    Says says;
  } cases[] = {{"1240", "cell 2", 304, Offer},  {"1240", "cell 2", 4127, Notice}, {"1240", "cell 2", 999, Toast},
               {"1241", "cell 6", 304, Offer},  {"1241", "cell 6", 4128, Notice}, {"1242", "cell 22", 4127, Toast},
               {"1243", "cell 22", 304, Offer}, {"1243", "cell 22", 4127, Toast}, {"1248", "cell 9", 304, Offer},
               {"1248", "cell 9", 4128, Toast}, {"1244", "cell 22", 304, Offer},  {"1244", "cell 22", 4127, Toast}};
  enter(BusinessLayer::kAmerica,
        "local area = club.business.areas[1] area.opened = {[6] = true, [22] = true} area.claimed = {}");
  for (const auto& [command, cell, code, says] : cases) {
    net().answer(
        command,
        formatted(R"({"code":%d,"msg":"refused","data":{"count":2,"diamond":50,"num":5,"goodsId":10}})", code));
    net().forget();
    press(cell);
    if (has("choice 101")) press(command == std::string("1243") ? "choice 101" : "choice 100");
    EXPECT_EQ(net().count(command), 1) << command;
    EXPECT_EQ(has("buy"), says == Offer) << command << " " << code;
    EXPECT_EQ(has("message"), says == Notice) << command << " " << code;
    for (const Ref<Node>& shown : std::vector(stage::running()->children()))
      if (as<Pop>(shown.get())) shown->remove();
    net().answer(command, "");
    EXPECT_TRUE(energy() == 50 && shows("3/108")) << command << " " << code;
  }
}

TEST_F(BusinessTest, ASecondTapOnTheMapSendsNothingBeforeTheFirstResponse) {
  enter(BusinessLayer::kAmerica);
  net().hold();
  node<Widget>("cell 2")->sendTouch(TouchEvent::Ended);
  node<Widget>("cell 14")->sendTouch(TouchEvent::Ended);
  net().release();
  step(1);
  EXPECT_EQ(net().count("1240"), 1);
  EXPECT_EQ(sent("1240", "gridId"), "2");
  EXPECT_TRUE(shows("3/108")) << "the rest was only opened";
}

TEST_F(BusinessTest, PrizeBoxesOpenWithTheOpenedShareOfTheMap) {
  constexpr const char* kMap = R"({"status":0,"remainTime":90061,"list":[{"gridId":3,"gridStatus":3}],
      "awardList":[{"id":7,"gridNum":0,"awardStatus":%d,"propList":[{"id":717,"num":2,"type":3}]},
                   {"id":8,"gridNum":50},{"id":9,"gridNum":90},{"id":10,"gridNum":95}]})";
  const struct {
    bool isStrip;
    int status;
    bool canTake;  // the square map opens a box only after a cell was settled, or if the server says so
  } cases[] = {{true, 0, true}, {false, 0, false}, {false, 1, true}, {true, 2, false}};
  playAs(Account::Manager);
  showHome();
  answerWith(1270, R"({"awardList":[{"id":717,"num":2,"type":3}]})");
  for (const auto& [isStrip, status, canTake] : cases) {
    answerWith(1239, formatted(kMap, status));
    open(isStrip ? Ref<Layer>(make<NewBusinessGameLayer>(1)) : Ref<Layer>(make<BusinessGameLayer>()));
    step(1);
    EXPECT_TRUE(shows("剩余1天1时1分"));
    press(isStrip ? "gift 1" : "box 1");
    EXPECT_EQ(has("take"), canTake) << isStrip << status;
    press(canTake ? "take" : "ok");
    if (canTake) EXPECT_EQ(sent("1270", "id"), "7");
    press(isStrip ? "gift 1" : "box 1");
    EXPECT_FALSE(has("take"));
    press("ok");
    LayerController::getInstance()->popSubLayer();
  }
}

// ---- adventures and mascot

TEST_F(BusinessTest, AnAdventureIsBoughtDoubledOrGivenUp) {
  playAs(Account::Manager);
  showHome();
  const auto adventures = [](const std::vector<int>& types) {
    std::string list;
    for (const int type : types)
      list += formatted(
          R"(%s{"adventureId":%d,"adventureType":%d,"adventureDesc":"about %d","propType":2,"propId":3115,"propNum":1})",
          list.empty() ? "" : ",", 10 + type, type, type);
    return R"({"list":[)" + list + "]}";
  };
  answerWith(1246, adventures({2, 8, 10}));
  answerWith(1247, R"({"diamond":77,"propList":[{"id":717,"num":3,"type":3}]})");
  open(make<BusinessEventLayer>());
  EXPECT_FALSE(has("store"));
  press("adventure 20");
  EXPECT_TRUE(shows("about 10") && has("store"));
  press("adventure 18");
  picture("business-offer.png");
  press("buy");
  press("cancel");
  EXPECT_EQ(net().count("1247"), 0);
  press("give up");
  press("ok");
  EXPECT_EQ(sent("1247", "type") + sent("1247", "adventureId"), "318");
  EXPECT_NE(user().teamInfo.getDiamond(), 77) << "nothing was paid";
  EXPECT_TRUE(shows("about 2")) << "the one before it";
  press("take");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), 77);
  EXPECT_TRUE(shows("about 10"));
  press("double");
  press("ok");
  EXPECT_EQ(posted("UpdateQiYuTip"), 1);
  EXPECT_TRUE(shows(texts::match("qiyueventlistempty")));
}

TEST_F(BusinessTest, TheMascotGrowsIsResetAndExchanged) {
  enter(BusinessLayer::kPet, "club.bag[737] = 65");
  EXPECT_EQ(text("needed"), "60");
  press("raise");
  EXPECT_EQ(text("level") + text("needed") + text("held"), "Lv7705");
  press("raise");
  EXPECT_EQ(text("level"), "Lv7") << "too few medals";
  press("add 3");
  EXPECT_TRUE(shows("过人　5（下一点+5）"));
  const int diamonds = user().teamInfo.getDiamond();
  press("reset");
  press("cancel");
  EXPECT_EQ(net().count("1253"), 0);
  press("reset");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 50);
  EXPECT_TRUE(shows("过人　0（下一点+5）") && shows("剩余属性点：21"));
  press("reset");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 50) << "nothing is left to take back";
  onServer("club.business.pet.level, club.bag[737] = 100, 9000");
  press("raise");
  EXPECT_EQ(onServer("count(737)"), 9000) << "there is no higher level";
  onServer("club.business.pet.level, club.bag[737] = 7, 5");

  press("morepet");
  const auto use = [this](int type) { return node<Widget>(formatted("mascot %d", type))->get<Button>("use"); };
  press(use(2));
  EXPECT_EQ(sent("1468", "type"), "2");
  EXPECT_TRUE(use(1)->isTouchable());
  EXPECT_FALSE(use(2)->isTouchable());
  expectSameAfterNewLogin(*this);
}

}  // namespace
