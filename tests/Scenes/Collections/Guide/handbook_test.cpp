/*
 * Tests the handbook, which lists players, equipment and developed players in a catalogue. The
 * fixture walks there from home, works the filter and the search, and reads the items the
 * catalogue shows at that moment. An item's selected flag tells whether the club has collected it,
 * and the item itself carries the player or piece to check. The last two tests call the rules for
 * developed players directly.
 */
#include <algorithm>

#include "Control/LayerController.h"
#include "Data/Players/SkillData.h"
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"
#include "Scenes/Collections/Guide/GuideRemouldPlayerLayer.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

class HandbookTest : public HomeTest {
 protected:
  float pace() const override { return 1; }
  // The tips are set before the handbook is entered, because news about equipment decides which
  // tab the catalogue opens with. The award tip is cleared so that it cannot interfere.
  void enter(const char* entry, int equipmentNews = 0) {
    openHome();
    TipUtil::getInstance()->setEquipAchieveiTip(equipmentNews);
    TipUtil::getInstance()->setEquipAchieveAward(0);
    for (const char* way : {"more", "GuideMainLayer", entry}) press(way);
  }
  // Resets the group before choosing, so that an option left from an earlier filter is not kept
  // beside the new one.
  void keepOnly(const char* group, const char* option) {
    press("filter");
    tap(node(group)->find("chongzhi"));
    tap(option);
    press("btn_confirm");
  }
  void openFirst() {
    tap(node("entry 1")->find("head"));
    step(1);
  }
  // The list belongs to the catalogue that is the parent of this node, and changes with each
  // filter, search or tab.
  const std::vector<Catalogue::Item>& shown() { return as<Catalogue>(node("catalogue")->parent())->shown(); }
  // Valid on tabs that list players. Items of the equipment tab are of another class and need
  // pieceOf.
  static const PlayerInstanceVo& playerOf(const Catalogue::Item& item) {
    return as<ConfigCardItem>(item.get())->playerVo;
  }
  static const EquipmentInstanceVo& pieceOf(const Catalogue::Item& item) {
    return as<ConfigEquipItem>(item.get())->equipVo;
  }
  static bool isCollected(const Catalogue::Item& item) { return item->getSelected(); }
};

TEST_F(HandbookTest, ALockedPalaceHasNoRedDot) {
  // The tip is set at both levels, so the level alone decides: at 74 a missing dot and a hidden
  // one are equally right, at 75 it must be visible.
  for (const int level : {74, 75}) {
    openHome();
    user().teamInfo.setLevel(level);
    TipUtil::getInstance()->setGuideGloryPalaceTip(1);
    for (const char* way : {"more", "GuideMainLayer"}) press(way);
    EXPECT_EQ(std::ranges::any_of(node("palace")->children(),
                                  [](const auto& part) {
                                    const auto* dot = as<TipItem>(part.get());
                                    return dot && dot->getIsVisible();
                                  }),
              level == 75);
  }
}

TEST_F(HandbookTest, PlayersTheClubNeverHadAreFoundEvenAfterARefusal) {
  // The refusal keeps the club's collection from loading, so nothing is listed at first. A filter
  // must still find players, all marked as not collected.
  net().trouble("1050", TestNet::Trouble::Refused);
  enter("catalogue");
  EXPECT_TRUE(shown().empty());
  keepOnly("img_title_bg2", "pos_6");
  ASSERT_FALSE(shown().empty());
  EXPECT_TRUE(std::ranges::none_of(shown(), isCollected));
}

TEST_F(HandbookTest, ATapMaySlipByTwentyPointsInAnyDirection) {
  enter("catalogue");
  // A slip of 18 still counts as a tap and one of 25 does not, on either axis.
  const struct {
    Vec slip;
    bool opens;
  } cases[] = {{{0, 18}, true}, {{-18, 0}, true}, {{25, 0}, false}, {{0, 25}, false}};
  for (const auto& [slip, opens] : cases) {
    const Node* head = node("entry 1")->find("head");
    dragAt(head->toWorld(head->size().middle()), slip);
    step(1);
    const Layer* top = LayerController::getInstance()->getCurLayer();
    EXPECT_EQ(as<NewCardInfoLayer>(top) != nullptr, opens) << slip.x << " " << slip.y;
    // A drag that opened nothing leaves the catalogue on top, and going back would leave it.
    if (opens) back();
    step(1);
  }
}

TEST_F(HandbookTest, PlayersCanBeFilteredAndSearchedAndAreLoadedOnce) {
  enter("catalogue");
  const size_t all = shown().size();
  // A set, since the club may hold several cards of one player.
  std::set<int> owned;
  for (auto [id, card] : user().playerDic) owned.insert(card.getPlayerId());
  for (const auto& item : shown())
    if (owned.contains(playerOf(item).getPlayerId())) {
      EXPECT_TRUE(isCollected(item));
    }
  EXPECT_FALSE(std::ranges::all_of(shown(), isCollected));

  keepOnly("img_title_bg2", "pos_6");
  ASSERT_FALSE(shown().empty());
  // The option's number is not the position: pos_6 selects players whose position is 8.
  for (const auto& item : shown()) EXPECT_EQ(playerOf(item).getSelfPosition(), 8);

  press("sousuo");
  // Opening the search has already dropped the filter, before any text is typed.
  EXPECT_EQ(shown().size(), all);
  type("search text", "啸天");
  press("ok");
  ASSERT_FALSE(shown().empty());
  for (const auto& item : shown()) EXPECT_EQ(playerOf(item).getName(), "陈啸天");
  openFirst();
  EXPECT_TRUE(as<NewCardInfoLayer>(LayerController::getInstance()->getCurLayer()));
  back();
  step(1);
  for (const char* tab : {"zb", "kp", "zb"}) press(tab);
  // One request for the players and one for the equipment; coming back to a tab uses what is
  // loaded.
  EXPECT_EQ(net().count("1050"), 2);
}

TEST_F(HandbookTest, NewEquipmentOpensItsTabWhereASearchLastsUntilTheNextFilter) {
  // The first request fails, so the tab opens empty. Once the trouble is lifted, leaving the tab
  // and returning makes it ask again.
  net().trouble("1050", TestNet::Trouble::Refused);
  enter("catalogue", 1);
  EXPECT_TRUE(has("empty"));
  net().trouble("1050", TestNet::Trouble::None);
  step(3);
  for (const char* tab : {"kp", "zb"}) press(tab);
  EXPECT_EQ(net().last("1050")["type"].asString(), "2");
  EXPECT_TRUE(std::ranges::any_of(shown(), isCollected));
  const size_t all = shown().size();

  press("filter");
  type("search", "没有这件");
  press("btn_confirm");
  EXPECT_TRUE(has("empty"));
  // Confirming the filter without a text ends the search, so the whole list is back.
  for (const char* way : {"filter", "btn_confirm"}) press(way);
  EXPECT_EQ(shown().size(), all);

  keepOnly("img_title_bg2", "star_1");
  ASSERT_FALSE(shown().empty());
  for (const auto& item : shown()) EXPECT_EQ(pieceOf(item).getInitStar(), 7);
  openFirst();
  EXPECT_FALSE(has("catalogue"));
}

TEST_F(HandbookTest, AFilterOfDevelopedPlayersStaysAcrossTheTabsUntilASearch) {
  // State 3 belongs to the Reform kind alone, so this player is marked under qygz and not on the
  // tab that opens first.
  playAs(Account::Manager, "club.developed[10030110] = 3");
  enter("remoulded");
  EXPECT_TRUE(std::ranges::none_of(shown(), isCollected));
  press("qygz");
  EXPECT_EQ(std::ranges::count_if(shown(), isCollected), 1);
  const size_t all = shown().size();
  press("gjjj");
  keepOnly("img_title_bg2", "pos_6");
  press("qygz");
  EXPECT_LT(shown().size(), all);
  for (const auto& item : shown()) EXPECT_EQ(playerOf(item).getSelfPosition(), 8);
  // Even a cancelled search drops the filter, and the full list is there after a change of tabs.
  for (const char* way : {"sousuo", "cancel", "cqnx", "qygz"}) press(way);
  EXPECT_EQ(shown().size(), all);
}

TEST_F(HandbookTest, APreviewIsFullyDevelopedAndTheSameEachTime) {
  enter("remoulded");
  const auto preview = [this] {
    openFirst();
    // Copied by value, because the card lives in the layer that back() closes.
    const PlayerInstanceVo player =
        as<NewCardInfoLayer>(LayerController::getInstance()->getCurLayer())->card().playerVo;
    back();
    step(1);
    return player;
  };
  const PlayerInstanceVo remoulded = preview();
  EXPECT_EQ(remoulded.getLevel(), 70);
  EXPECT_EQ(remoulded.getReformLevel(), 6);
  EXPECT_GT(remoulded.getSheMen(), playerOf(shown().front()).getSheMen());
  // A second preview must give the same power, so no part of it may be left to chance.
  EXPECT_EQ(preview().getZhanLi(), remoulded.getZhanLi());

  press("qygz");
  const PlayerInstanceVo reformed = preview();
  // A reformed player is one grow type above the one in the list.
  EXPECT_EQ(reformed.getGrowType(), playerOf(shown().front()).getGrowType() + 1);
  EXPECT_GE(SkillData::getInstance()->getSkillQualityById(reformed.getSkillId1()), 9);
  EXPECT_FALSE(reformed.relationDic.empty());
  for (auto [id, relation] : reformed.relationDic)
    if (relation.getType() == 2) {
      EXPECT_EQ(relation.getAddValue1(), 30);
    }
}

TEST(DevelopedPlayers, EachTabColoursThePlayersWhoHaveReachedItsState) {
  // A state can count for two tabs: state 2 is reached under Remould and Senior. State 5 is in
  // none of the sets and must colour nothing.
  const std::pair<DevelopedPlayers::Kind, std::set<int>> cases[] = {{DevelopedPlayers::Remould, {1, 2}},
                                                                    {DevelopedPlayers::Senior, {2}},
                                                                    {DevelopedPlayers::Reform, {3}},
                                                                    {DevelopedPlayers::Breach, {4}}};
  for (const auto& [kind, states] : cases)
    for (int state = 1; state <= 5; ++state)
      EXPECT_EQ(DevelopedPlayers::isReached(kind, state), states.contains(state)) << kind << " " << state;
}

TEST(DevelopedPlayers, OnlyAnEffectOfTypeEightChangesAPlayersPosition) {
  // Effects are parted by '#' and have a type and a value. The position 4 stays unless an effect
  // of type 8 has exactly these two fields, so "8-3-1" is ignored. Of several, the last one wins:
  // "8-3#8-6" gives 6.
  for (const auto& [effects, position] : {std::pair{"1-5#8-3", 3}, {"8-3-1", 4}, {"", 4}, {"8-3#8-6", 6}, {"7-3", 4}})
    EXPECT_EQ(DevelopedPlayers::breachPosition(effects, 4), position) << effects;
}

}  // namespace
