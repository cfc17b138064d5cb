// What differs between the kinds of deals, and the rules of the pages around them.
#include "Scenes/Grounds/Advertise/AdvertiseCenterLayer.h"
#include "Scenes/Grounds/Advertise/AdvertiseMyBusinessLayer.h"
#include "Scenes/Grounds/Advertise/AdvertisePPYXLayer.h"
#include "Scenes/Grounds/Advertise/AdvertiseRefeshPop.h"
#include "Scenes/Grounds/Advertise/AdvertiseSignLayer.h"
#include "tests/Scenes/Grounds/Advertise/advertise_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class AdvertisePages : public AdvertiseTest {};

constexpr const char* kInfo[] = {"", "1807", "1810", "1809"};  // commands, by kind of deal

TEST_F(AdvertisePages, ErrorCodesAndTheEndOfTheTimeCloseADealsPageOrLoadItAgain) {
  constexpr int kMarketing = AdBrandVo::kMarketing, kLeague = AdBrandVo::kLeague, kWelfare = AdBrandVo::kWelfare;
  home();

  for (const auto& [kind, closes] : {std::pair{kMarketing, true}, {kLeague, true}, {kWelfare, false}}) {
    net().answer(kInfo[kind], R"({"code":4250,"msg":"gone"})");
    const Ref<Layer> page(open(DealPage::of(kind, kFirstId + 1)));
    EXPECT_EQ(isOpen(page.get()), !closes) << kind;
    if (!closes) LayerController::getInstance()->popSubLayer();
  }

  const struct {
    int kind, code, loads;
  } signings[] = {{kMarketing, 4247, 2}, {kMarketing, 4245, 1}, {kLeague, 4247, 2},
                  {kLeague, 4245, 1},    {kWelfare, 4247, 2},   {kWelfare, 4245, 2}};
  for (const auto& [kind, code, loads] : signings) {
    answerWith(kInfo[kind], R"({"endTime":5000})");
    net().answer("1808", formatted(R"({"code":%d,"msg":"no"})", code));
    net().forget();
    open(DealPage::of(kind, kFirstId + 1));
    press(kind == kMarketing ? "btn_lq" : "btn_qy");
    EXPECT_EQ(net().count(kInfo[kind]), loads) << kind << " " << code;
    LayerController::getInstance()->popSubLayer();
  }

  enum After { Closed, Loaded, Neither };
  const struct {
    int kind;
    const char* state;
    After after;
  } ends[] = {{kMarketing, R"("gainStatus":0)", Closed},
              {kMarketing, R"("gainStatus":2)", Closed},
              {kMarketing, R"("gainStatus":1,"status":1)", Loaded},
              {kMarketing, R"("gainStatus":1,"status":2)", Neither},
              {kLeague, R"("signStatus":0)", Closed},
              {kLeague, R"("signStatus":1)", Loaded},
              {kLeague, R"("signStatus":2)", Closed},
              {kWelfare, R"("signStatus":0)", Closed},
              {kWelfare, R"("signStatus":1)", Loaded}};
  for (const auto& [kind, state, after] : ends) {
    answerWith(kInfo[kind], formatted(R"({"endTime":1,%s})", state));
    net().forget();
    const Ref<Layer> page(open(DealPage::of(kind, kFirstId + 1)));
    answerWith(kInfo[kind], formatted(R"({"endTime":0,%s})", state));
    step(5);
    EXPECT_EQ(isOpen(page.get()), after != Closed) << kind << state;
    EXPECT_EQ(net().count(kInfo[kind]), after == Loaded ? 2 : 1) << kind << state;
    if (isOpen(page.get())) LayerController::getInstance()->popSubLayer();
  }
}

TEST_F(AdvertisePages, ThePagesOfTheClubsOwnBrandCanBeTurnedInACircle) {
  home();
  open(DealPage::of(AdBrandVo::kMarketing, kFirstId + 1));
  auto* pages = node<PageView>("pageView");
  EXPECT_EQ(pages->count(), 5);
  EXPECT_EQ(pages->current(), 1);
  pages->scrollToPage(0);
  step(1);
  EXPECT_EQ(pages->current(), 3);
}

TEST_F(AdvertisePages, SettlingADealEarlyNeedsEnoughDiamonds) {
  home("club.diamond = 104");
  open(DealPage::of(AdBrandVo::kMarketing, kFirstId + 1));
  press("btn_tr");
  EXPECT_FALSE(shows(texts::advertise("ad_jieusan_tip", 105)));
  press("cancel");
  user().teamInfo.setDiamond(105);
  press("btn_tr");
  EXPECT_TRUE(shows(texts::advertise("ad_jieusan_tip", 105)));
  net().answer("2064", R"({"code":9585,"msg":"vip"})");
  press("ok");
  EXPECT_TRUE(shows(texts::advertise("ad_vip_tip")));
  press("cancel");
  net().answer("2064", "");
  onServer("club.diamond = 105");
  press("btn_tr");
  press("ok");
  EXPECT_EQ(net().count("2064"), 2);
  expectSameAfterNewLogin(*this);
}

TEST_F(AdvertisePages, ADealThatEndsDuringAQuestionKeepsItsAward) {
  home();
  const struct {
    int kind, brand;  // kind 0: in the list of the club's own deals
    const char* question;
  } cases[] = {{AdBrandVo::kMarketing, 1, "btn_fq"},
               {AdBrandVo::kMarketing, 1, "btn_tr"},
               {AdBrandVo::kLeague, 9, "btn_fq"},
               {AdBrandVo::kWelfare, 16, "btn_fq"},
               {0, 1, "btn_fq"}};
  for (const auto& [kind, brand, question] : cases) {
    SCOPED_TRACE(formatted("%d %s", kind, question));
    onServer(formatted("merge(club.sponsors.deals[1], {brand = %d, ends = now() + 3})", brand));
    if (kind)
      open(DealPage::of(kind, kFirstId + brand));
    else
      open(make<AdvertiseMyBusinessLayer>());
    press(question);
    step(3);
    press("ok");
    step(4);
    EXPECT_EQ(net().count("1802") + net().count("2064"), 0);
    EXPECT_TRUE(shows(texts::advertise("ad_btn_lq")));
    LayerController::getInstance()->popSubLayer();
  }
}

TEST_F(AdvertisePages, ADealIsLoadedAgainIfTheRequestAtItsEndWasRefused) {
  home();
  const struct {
    const char *question, *claim;
    Ref<Layer> page;
  } cases[] = {{"1807", "btn_lq", DealPage::of(AdBrandVo::kMarketing, kFirstId + 1)},
               {"1803", "btn_qy", make<AdvertiseMyBusinessLayer>()},
               {"1792", "brand 1", make<AdvertisePPYXLayer>(AdBrandVo::kMarketing)}};
  for (const auto& [question, claim, page] : cases) {
    SCOPED_TRACE(question);
    onServer("merge(club.sponsors.deals[1] or {}, {ends = now() + 3})");
    open(page);
    net().troubleOnce(question, TestNet::Trouble::Refused);
    EXPECT_TRUE(waitFor("refused by the test"));
    step(13);
    net().answer("1805", R"({"code":500,"msg":"later"})");
    net().forget();
    press(claim);
    EXPECT_EQ(net().count("1805"), 1);
    LayerController::getInstance()->popSubLayer();
  }
}

TEST_F(AdvertisePages, ATapLoadsAWelfareProjectThatIsNotSettledYet) {
  home();
  answerWith("1809", R"({"signStatus":1,"endTime":0})");
  open(DealPage::of(AdBrandVo::kWelfare, kFirstId + 16));
  answerWith("1809", R"({"signStatus":2,"endTime":0})");
  press("btn_qy");
  EXPECT_EQ(net().count("1809"), 2);
  press("btn_qy");
  EXPECT_EQ(net().count("1805"), 1);
}

TEST_F(AdvertisePages, ASearchCostsMoreWhenAwardsAreLeftOut) {
  struct Heard : Object {
    std::string search;
    void take(int operation, const std::string& awards) { search = formatted("%d %s", operation, awards); }
  };
  const struct {
    int kind;
    std::vector<const char*> taps;
    int free, diamonds;
    const char* price;  // of the other search, which is never free
    const char* sent;   // "": refused
  } cases[] = {{1, {}, 0, 30, "20", "1 1030-701-717-778"},
               {1, {"checkbox2", "checkbox4"}, 0, 50, "40", "1 1030-717"},
               {1, {"checkbox2", "checkbox2"}, 0, 30, "20", "1 1030-701-717-778"},
               {1, {"checkbox2"}, 0, 49, "40", ""},
               {1, {"checkbox2"}, 1, 0, "40", "1 1030-717-778"},
               {2, {}, 0, 30, "20", "1 713-714-778"},
               {2, {"checkbox1", "checkbox3", "checkbox2"}, 0, 50, "40", "1 714"}};
  home();
  const auto heard = make<Heard>();
  for (const auto& [kind, taps, free, diamonds, price, sent] : cases) {
    heard->search = "";
    user().teamInfo.setDiamond(diamonds);
    AdBusinessInfoVo counts;
    counts.setBrandDiamond(30);
    counts.setOpponentDiamond(20);
    counts.setBrandFreeCount(free);
    AdvertiseRefeshPop::show(kind, counts, {heard.get(), &Heard::take});
    step(0.1f);
    for (const char* box : taps) press(box);
    EXPECT_TRUE(text("btn_xxds").find(price) != std::string::npos) << text("btn_xxds");
    press("btn_xxyw");
    EXPECT_EQ(heard->search, sent);
    EXPECT_FALSE(has("btn_xxyw"));
    if (!*sent) press("cancel");
  }
}

TEST_F(AdvertisePages, ASearchBeyondTheFreeOnesIsPaid) {
  home("club.sponsors.searches = {2, 2}");
  open(make<AdvertisePPYXLayer>(AdBrandVo::kMarketing));
  const int diamonds = user().teamInfo.getDiamond();
  press("btn_refesh");
  press("btn_xxyw");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 30);
  expectSameAfterNewLogin(*this);
}

TEST_F(AdvertisePages, ASearchForARewardFindsAllBrandsThatHaveIt) {
  constexpr const char* kFound =
      "(function() ask(1798, {type = 1, operation = 1, awardType = '%s'}) return #list(ask(1792, {type = "
      "1}).brandList, "
      "function(brand) return brand.propList[1].id == 717 and brand end) end)()";
  playAs(Account::Newcomer);
  for (int search = 0; search < 2; ++search) EXPECT_EQ(onServer(formatted(kFound, "717")), 2);
  EXPECT_EQ(onServer(formatted(kFound, "1030-701-717-778")), 1);
}

TEST_F(AdvertisePages, OnlyListedBrandsAreShownAndTheEndOfACountdownLoadsThemOnce) {
  home();
  answerWith("1792", R"({"awardCount":0,"maxAwardCount":2,"brandList":[
      {"id":1,"type":1,"endTime":90061},{"id":2,"type":1,"endTime":0},{"id":3,"type":1,"status":2,"endTime":9}]})");
  open(make<AdvertisePPYXLayer>(AdBrandVo::kMarketing));
  EXPECT_EQ(node<ListView>("listView")->count(), 3);
  step(1);
  EXPECT_TRUE(shows("25:01:00"));
  step(3);
  EXPECT_EQ(net().count("1792"), 1);
  tap(node<Widget>("listView")->widgetByTag(1));
  step(0.2f);
  EXPECT_TRUE(shows("25:00:57")) << "the offer's time goes on";
  net().forget();
  answerWith("1792", R"({"brandList":[{"id":1,"type":1,"endTime":1}]})");
  press("back");
  step(0.2f);
  EXPECT_EQ(node<ListView>("listView")->count(), 1);
  answerWith("1792", R"({"brandList":[{"id":1,"type":1,"endTime":0}]})");
  step(5);
  EXPECT_EQ(net().count("1792"), 2);
}

TEST_F(AdvertisePages, ThePageOfABrandWithoutTimeLeftClosesAtOnce) {
  home();
  const auto brand = make<AdDetailVo>();
  brand->setType(AdBrandVo::kLeague);
  const Ref<Layer> page(open(make<AdvertiseSignLayer>(brand, 5)));
  EXPECT_FALSE(isOpen(page.get()));
}

TEST_F(AdvertisePages, DealsAreShownAtTheirPositions) {
  const struct {
    std::vector<int> positions;
    const char* shown;  // for each position the deal's brand, or "-"
  } cases[] = {{{}, "--"}, {{2}, "-1"}, {{1}, "1-"}, {{3}, "--"}, {{2, 1}, "21"}, {{1, 1}, "--"}, {{1, 2, 1}, "--"}};
  home();
  for (const auto& [positions, shown] : cases) {
    std::string deals, places;
    for (size_t i = 0; i < positions.size(); ++i)
      deals += formatted(R"(%s{"brandId":%d,"type":1,"signStatus":1,"endTime":99,"position":%d})", i ? "," : "", i + 1,
                         positions[i]);
    answerWith("1803", R"({"myBrandList":[)" + deals + "]}");
    open(make<AdvertiseMyBusinessLayer>());
    for (const char* item : {"img_item1", "img_item2"}) {
      Widget* open = node<Widget>(item)->get("btn_fq");
      if (open->isVisible()) {
        press(open);
        press("ok");
      }
      places += open->isVisible() ? sent("1802", "brandId") : "-";
    }
    EXPECT_EQ(places, shown);
    LayerController::getInstance()->popSubLayer();
  }
}

TEST_F(AdvertisePages, TheCentreShowsTheChangeOfFansAndKeepsTheCoinsIfTheResponseHasNone) {
  home();
  const long long coins = user().teamInfo.getCoin();
  const struct {
    const char *data, *change;
    bool hasTarget;
  } cases[] = {{R"({"level":4,"fansNum":"3000000025","lastFansNum":"3000000000"})", "(+25)", true},
               {R"({"level":5,"fansNum":"900","lastFansNum":"925"})", "(-25)", false},
               {R"({"level":5,"fansNum":"0","lastFansNum":"500"})", "", false}};
  for (const auto& [data, change, hasTarget] : cases) {
    answerWith("1791", data);
    open(make<AdvertiseCenterLayer>());
    EXPECT_EQ(has("lab_add") ? text("lab_add") : "", change);
    EXPECT_EQ(has("lab_mubiao"), hasTarget);
    EXPECT_EQ(user().teamInfo.getCoin(), coins);
    LayerController::getInstance()->popSubLayer();
  }
}

}  // namespace
