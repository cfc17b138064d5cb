// The sources of items: the pages to which they lead, and what the shops among them sell.
#include <algorithm>
#include <map>
#include <set>

#include "Control/LayerController.h"
#include "Scenes/Common/Goods/GoodsSources.h"
#include "Util/Helpers/Util.h"
#include "sample/tour/seen.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

// Jump tags, and the pages to which they lead.
constexpr std::pair<const char*, const char*> kPages[] = {{"1", "PlayerCareerLayer"},
                                                          {"2", "ActivityDengluLayer"},
                                                          {"3-0", "StoreGoodsPanel"},
                                                          {"3-1", "StoreGoodsPanel"},
                                                          {"3-2", "ActivityLotteryStoreLayer"},
                                                          {"3-3", "WorldRankStore"},
                                                          {"3-4", "PeakStoreLayer"},
                                                          {"3-5", "NewMatchesHaomenStore"},
                                                          {"3-6", "SocietyStoreLayer"},
                                                          {"3-7", "RelationStoreLayer"},
                                                          {"3-8", "StoreScoutPanel"},
                                                          {"4", "MatchesLayer"},
                                                          {"4-1", "MatchesWorldRankLayer"},
                                                          {"4-2", "NewHaomenMapPage"},
                                                          {"4-3", "BusinessLayer"},
                                                          {"4-4", "MatchesLegendLayer"},
                                                          {"4-5", "PeakLayer"},
                                                          {"4-6", "EuroCupLayer"},
                                                          {"4-7", "GloryNewLayer"},
                                                          {"4-12", "FightSpiritPveLayer"},
                                                          {"5", "ReinforceLayer"},
                                                          {"5-1", "DecomposeLayer"},
                                                          {"6", "StadiumSceneModify"},
                                                          {"7-0", "DailyTaskLayer"},
                                                          {"7-1", "DailyTaskLayer"},
                                                          {"7-2", "ActivityLotteryLayer"},
                                                          {"7-3", "ActivityZanzhushangLayer"},
                                                          {"7-6", "ActivityLegendGameLayer"},
                                                          {"8", "GreenShadeLayer"},
                                                          {"8-1", "CsFuzionMainLayer"},
                                                          {"9-1", "LegendStoryLayer"}};

// Lets a test ask for a page by its class name, whether it opened as a screen or inside a hub.
class Sources : public HomeTest {
 protected:
  // Returns whether this screen is open, alone or as a page in its hub.
  static bool isShown(const std::string& name) {
    const Node& screen = *LayerController::getInstance()->getCurLayer();
    const auto isIt = [&](const Node& node) { return seen::className(node) == name; };
    // The search goes one level deep, so a page counts when it is a direct child of the hub and
    // not when it lies further down.
    return isIt(screen) || std::ranges::any_of(screen.children(), [&](const Ref<Node>& page) { return isIt(*page); });
  }
};

TEST_F(Sources, EachSourceOfAnItemLeadsToItsPage) {
  playAs(Account::Veteran);
  for (const auto& [source, page] : kPages) {
    // Each jump starts from home. Otherwise a hub left open by the previous source could already
    // show the expected page.
    openHome();
    // The empty place says that the jump does not come from within a hub.
    goodsSources::jump(source, {});
    step(1);
    EXPECT_TRUE(isShown(page)) << source;
  }
}

TEST_F(Sources, EachItemIsSoldByTheShopsThatItNames) {
  // The names are spelled as in the items' output column, because the sets below are looked up by
  // that text. The numbers are the mall types with which the shop lists are requested.
  constexpr std::pair<const char*, int> kShops[] = {{"道具商城", 2}, {"积分商店", 1},  {"豪门商店", 3},
                                                    {"传奇商店", 4}, {"协会商店", 6},  {"羁绊商店", 8},
                                                    {"巅峰商店", 9}, {"天梯商店", 15}, {"活跃商店", 25}};
  playAs(Account::Veteran);
  // Collects the goods ids for each shop name. Packages are left out, since they are not sold as a
  // single item.
  std::map<std::string, std::set<int>> sold;
  for (const auto& [shop, mallType] : kShops)
    for (const Json::Value& article : onServer(formatted("ask(1569, {mallType = %d}).propList", mallType)))
      if (article["packageList"].isNull()) sold[shop].insert(article["goodsId"].asInt());
  // The scout shop has a request of its own, and its goods lie one level deeper, in the list of
  // each offer.
  for (const Json::Value& offer : onServer("ask(1774).goodsList"))
    for (const Json::Value& goods : offer["propList"]) sold["球探商店"].insert(goods["id"].asInt());

  for (const Json::Value& item : onServer("rows('common_property')")) {
    const std::string name = item["name"].asString(), output = item["output"].asString();
    // An item without any named source has nothing to compare.
    if (output.empty()) continue;
    // Both columns are lists joined by @ and belong together by position. An output such as "a@b"
    // names two sources and so needs two tags.
    const auto sources = Util::split(output, "@"), tags = Util::split(item["jump_tag"].asString(), "@");
    EXPECT_EQ(sources.size(), tags.size()) << name;
    // Sources whose names do not end like a shop's are passed over here. A shop that is missing
    // from the table above gets an empty set from the lookup, so its items fail instead of being
    // skipped.
    for (const std::string& source : sources)
      if (source.ends_with("商店") || source.ends_with("商城"))
        EXPECT_TRUE(sold[source].contains(item["type"].asInt())) << source << " does not sell " << name;
    // Every tag must be in the table of pages, which ties the data to the test that follows each
    // jump. A new tag in the data therefore needs a new row there.
    for (const std::string& tag : tags)
      EXPECT_TRUE(std::ranges::any_of(kPages, [&](const auto& page) { return tag == page.first; })) << name;
  }
}

TEST_F(Sources, EachSkinIsSoldByTheShopThatItNames) {
  playAs(Account::Newcomer);
  std::set<int> sold;
  // Skins come from a list of their own, mall type 17, and are compared with the rows whose jump
  // is 1013.
  for (const Json::Value& article : onServer("ask(1569, {mallType = 17}).propList"))
    sold.insert(article["goodsId"].asInt());
  for (const Json::Value& skin : onServer("rows('common_player_skin', {jump = 1013})"))
    EXPECT_TRUE(sold.contains(skin["id"].asInt())) << skin["name"].asString();
  // Steps of 100 from 10030110 to 10031210 make 12 stars, and both ends are included. The # in the
  // expression gives the number of matching rows, so at least one skin must exist for each star.
  for (int star = 10030110; star <= 10031210; star += 100)  // each new club gets the star of its club
    EXPECT_GT(onServer(formatted("#rows('common_player_skin', {icon = %d, jump = 1013})", star)).asInt(), 0) << star;
}

TEST_F(Sources, ASourceInAnOpenHubTurnsToItsPage) {
  constexpr int kStore = 3, kDaily = 7;
  playAs(Account::Veteran);
  openHome();
  const struct {
    const char *source, *page;
    // The hub in which the jump is made. Its category is compared with the first digit of the
    // source.
    goodsSources::Place from;
  } turns[] = {{"3-2", "ActivityLotteryStoreLayer", {}},
               {"3-7", "RelationStoreLayer", {kStore, 2}},
               {"7-3", "ActivityZanzhushangLayer", {kStore, 7}},
               {"7-1", "DailyTaskLayer", {kDaily, 3}}};
  // The rows depend on their order, since each jump starts where the last one ended. The first
  // opens the store, 3-7 turns a page in it, 7-3 leaves it for the daily hub, and 7-1 turns a page
  // there.
  for (const auto& [source, page, from] : turns) {
    const Layer* before = LayerController::getInstance()->getCurLayer();
    goodsSources::jump(source, from);
    step(1);
    EXPECT_TRUE(isShown(page)) << source;
    // The current layer must stay the same object exactly when the categories match. For 3-7 from
    // category 3 it stays, and for 7-3 from category 3 it changes. Subtracting '0' turns the digit
    // into its number, so this works for categories of one digit.
    EXPECT_EQ(LayerController::getInstance()->getCurLayer() == before, source[0] - '0' == from.category) << source;
  }
}

}  // namespace
