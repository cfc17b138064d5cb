// Goods as icons, their names, and the pops around them.
#include "Data/Items/Property.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Goods/CardPackageInfo.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Scenes/Common/Goods/GoodsItems.h"
#include "Scenes/Common/Goods/GoodsSources.h"
#include "Scenes/Common/Goods/PackagePops.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "tests/driver/game_test.h"

namespace {

Ref<GoodsExVo> goods(int type, int id, int count = 1, int level = 0) {
  const auto one = make<GoodsExVo>(type, id, count);
  one->setLevel(level);
  return one;
}

// Gives each test a fresh screen on the stage that counts how often a pop has called back.
struct Pops : GameTest {
  struct Screen : Layer {
    void closed() { ++answers; }
    int answers = 0;
  };
  Screen* screen = nullptr;
  void SetUp() override { screen = show(make<Screen>()); }
};

TEST_F(Pops, EveryKindOfGoodsHasItsIconAndItsName) {
  // The two texts differ for fragments: types 5 and 10 carry the plain name on the icon, but the
  // name in texts ends in 碎片. Type 6 is called just 球员 in texts, though its icon names the player.
  const struct {
    int type, id;
    const char *label, *name;  // on the icon, and in texts
  } cases[] = {{1, 10030210, "莫兰提", "莫兰提"},
               {2, 3115, "大师疾风战靴", "大师疾风战靴"},
               {3, 714, "钻石", "钻石"},
               {4, 798, "", "礼包"},
               {5, 10030210, "莫兰提", "莫兰提碎片"},
               {6, 10030210, "莫兰提", "球员"},
               {10, 3115, "大师疾风战靴", "大师疾风战靴碎片"},
               {11, 20000002, "顾教练", ""},
               {14, 4, "点球克星", "点球克星"},
               {15, 6103, "深海战衣", ""},
               {18, 30001, "程一帆", ""},
               {19, 10030210, "莫兰提", "莫兰提"}};
  for (const auto& one : cases) {
    SCOPED_TRACE(one.type);
    const Ref<TapItem> icon = goodsIcon(*goods(one.type, one.id), {.counts = true, .tells = true});
    ASSERT_TRUE(icon);
    EXPECT_EQ(icon->name(), one.label);
    EXPECT_EQ(goodsName(*goods(one.type, one.id)), one.name);
  }
  for (const int type : {-1, 0, 8, 12, 20, 22, 1000000})
    EXPECT_FALSE(goodsIcon(*goods(type, 1), {.counts = true, .tells = true}));
  expectWarning("unknown kind of goods");
  for (const int type : {9, 16, 17})  // these kinds need more data than plain goods have
    EXPECT_FALSE(goodsIcon(GoodsVo(type, 0), {.counts = true, .tells = true}));
}

TEST_F(Pops, UnknownGoodsOfANewerServerAreLoggedOnce) {
  // Ten kinds with three ids, drawn three times, make 90 calls, yet only ten warnings may come of
  // them. Otherwise a list that is redrawn often would flood the log.
  constexpr int kKinds[] = {1, 2, 3, 5, 10, 11, 14, 18, 20, 21};
  for (int drawn = 0; drawn < 3; ++drawn)
    for (const int type : kKinds)
      for (const int id : {99999999, 0, -1}) goodsIcon(*goods(type, id));
  const std::vector<std::string> warnings = takeWarnings();
  EXPECT_EQ(warnings.size(), std::size(kKinds)) << testing::PrintToString(warnings);
  for (const char* one : {"unknown player 99999999", "unknown item 99999999", "unknown kind of goods 20"})
    EXPECT_EQ(std::ranges::count(warnings, one), 1) << one;
}

TEST_F(Pops, PlayersShowTheirLevelHonourPlayersAlwaysTheFirst) {
  // The player is returned by value, because the icon is released when the lambda ends.
  const auto card = [](int type, int level) {
    const Ref<TapItem> icon = goodsIcon(*goods(type, 10030210, 1, level));
    return as<CardSmallItem>(icon.get())->item()->playerVo;
  };
  // Goods without a level carry 0, which is shown as level 1. Type 19 ignores the level it is
  // given, so 35 becomes 1 there.
  EXPECT_EQ(card(1, 0).getLevel(), 1);
  EXPECT_EQ(card(1, 35).getLevel(), 35);
  EXPECT_EQ(card(19, 35).getLevel(), 1);
  EXPECT_EQ(card(19, 35).getStar(), 1);
  EXPECT_EQ(card(19, 35).getSheMen(), 0);
}

TEST_F(Pops, ItemsKnowTheScreenThatShowsThem) {
  // The text is split at the dash into parent and child. A single number leaves the child at 0;
  // three parts or an empty text count as no screen, so both are 0.
  const struct {
    const char* tags;
    int parent, child;
  } cases[] = {{"12-3", 12, 3}, {"7", 7, 0}, {"1-2-3", 0, 0}, {"", 0, 0}};
  for (const auto& one : cases) {
    const Ref<TapItem> icon = goodsIcon(*goods(3, 714), {.counts = true, .tells = true, .over = one.tags});
    const PropertyVo& item = *as<PropertySmallItem>(icon.get())->item()->propertyVo;
    EXPECT_EQ(item.getParentTag(), one.parent) << one.tags;
    EXPECT_EQ(item.getChildTag(), one.child) << one.tags;
  }
}

TEST_F(Pops, ThePopWithRewardsClosesAndCallsBackOnce) {
  Dictionary<GoodsExVo> rewards;
  // The counts run from 1 to 14, so "x14" on the screen proves that the last reward has appeared.
  for (int i = 0; i < 14; ++i) rewards.set(i, goods(3, 714, i + 1));
  PropertyPop::show(rewards, {screen, &Screen::closed});
  step(1.5f);
  EXPECT_TRUE(shows("x14"));
  tap("ok");
  EXPECT_EQ(screen->answers, 1);
  EXPECT_FALSE(has("ok"));

  PropertyPop::showWithType(rewards, 9);
  step(0.2f);
  EXPECT_FALSE(has("ok"));  // the rewards are still in the egg
  step(2);
  tap("ok");
  EXPECT_FALSE(has("ok"));
}

TEST_F(Pops, RewardsGrowToTheirFullSize) {
  Dictionary<GoodsExVo> rewards;
  for (int i = 0; i < 3; ++i) rewards.set(i, goods(3, 714, i + 1));
  const PropertyPop* pop = PropertyPop::show(rewards);
  step(1.5f);
  int shown = 0;
  // The icons grow by scaling, so the width is multiplied by the scale before the comparison.
  // Counting them keeps the test from passing when the board holds no icons.
  for (const Ref<Node>& child : pop->board()->children())
    if (const auto* icon = as<PropertySmallItem>(child.get())) {
      EXPECT_NEAR(icon->width() * icon->scaleX(), 69, 0.5);
      ++shown;
    }
  EXPECT_EQ(shown, 3);
}

TEST_F(Pops, AMissingItemIsBoughtOnce) {
  TeamInfoVo& team = user().teamInfo;
  team.setTili(10);
  net().answer("1034", R"({"code":200,"data":{"diamond":77}})");
  // Tili is raised by the 60 given here, 10 + 60 = 70, while the diamonds are taken from the
  // response, 77. The 9 is sent as goodsId.
  OutOfResPop::show(303, 3, 50, 60, 9, "");
  step(0.1f);
  // Holding back the response leaves time to check that the button is locked while the order is
  // under way; a second tap would buy twice.
  net().hold();
  tap("buy");
  EXPECT_FALSE(canTap("buy"));
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1034"), 1);
  EXPECT_EQ(net().last("1034")["goodsId"].asString(), "9");
  EXPECT_EQ(team.getTili(), 70);
  EXPECT_EQ(team.getDiamond(), 77);
  EXPECT_EQ(posted("CommonRefreshHuoLi"), 1);
  EXPECT_FALSE(has("buy"));

  // Code 302 also closes the pop, but a question whether to go and buy diamonds follows it.
  net().answer("1034", R"({"code":302,"msg":"x"})");
  OutOfResPop::show(304, 3, 50, 60, 9, "");
  step(0.1f);
  tap("buy");
  step(0.5f);
  EXPECT_FALSE(has("buy"));
  EXPECT_TRUE(shows("是否前往充值"));
}

TEST_F(Pops, OneItemCanBeChosenFromAPackage) {
  Ref<GoodsExVo> package = goods(16, 5, 12);
  for (int i = 1; i <= 8; ++i) {
    Ref<GoodsExVo> option = goods(3, 714, i);
    // Ids in steps of 11 differ from both the index and the count, so a mix-up would show in the
    // choice.
    option->setOptionalId(i * 11);
    package->propList.set(i, option);
  }
  // Callbacks need an Object as their target. The test holds it by a Ref for as long as the pop
  // may call it.
  struct Opener : Object {
    std::string choice;
    void open(const PackageChoosePop::Choice& c) { choice = formatted("%d %d %d", c.package, c.optionalId, c.count); }
  };
  const auto opener = make<Opener>();
  PackageChoosePop* pop = PackageChoosePop::show(*package, {opener.get(), &Opener::open});
  step(0.1f);
  // The package has eight options, but only six boxes exist at first.
  EXPECT_EQ(find("box").size(), 6u);
  EXPECT_FALSE(canTap("btn1"));  // nothing is chosen yet
  tap("box", 6);
  tap("add");
  EXPECT_TRUE(shows("2"));
  tap("btn1");
  // Package 5, the sixth option with its id 6 * 11 = 66, and a count of 2 after one tap on "add".
  EXPECT_EQ(opener->choice, "5 66 2");
  EXPECT_TRUE(pop->isOnStage()) << "the pop stays open until the response arrives";
}

TEST_F(Pops, SourcesOfItemsOpenWithTheTeamsLevel) {
  TeamInfoVo& team = user().teamInfo;
  // Tags with a required level are tried just below it and right at it: "4-7" opens at 70 and
  // "8-1" at 40. The other tags open at level 1, except the empty one, which stays closed even at
  // 99.
  const struct {
    const char* tag;
    int level;
    bool open;
  } cases[] = {{"4-7", 69, false}, {"4-7", 70, true}, {"8-1", 39, false}, {"8-1", 40, true},
               {"3-8", 1, true},   {"3", 1, true},    {"", 99, false}};
  for (const auto& one : cases) {
    team.setLevel(one.level);
    EXPECT_EQ(goodsSources::isOpen(one.tag), one.open) << one.tag << " at " << one.level;
  }
  PropertyVo item;
  item.setName("徽章");
  // The @ separates two sources, but there is only one jump tag. The second source therefore gets
  // a button that can't be touched.
  item.setOutPut("生涯@未知");
  item.setJumpTag("1");
  CardPackageInfo::show(item);
  step(0.1f);
  EXPECT_FALSE(node<Button>("未知")->isTouchable());
  tap("生涯");
  EXPECT_EQ(posted("bottommenu"), 1);
  EXPECT_FALSE(has("生涯"));
}

}  // namespace
