/*
 * Checks which pieces the equipment lists offer, in which order, and what a choice hands back.
 * SetUp() fills the client's dictionary with eight pieces that differ in the properties the lists
 * filter by. A test pushes a list, compares the listed ids, and confirms or ticks a row; the
 * result comes from confirm() or arrives at the opener through the call from one(). The last test
 * leaves the lists and checks the text that describes a piece.
 */
#include "Data/Players/PlayerDataItem.h"
#include "Data/Players/SkillData.h"
#include "Data/Records/ConvertItemVo.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"
#include "Scenes/Equipment/Gear/PlayerEquipListLayer.h"
#include "Scenes/Equipment/Wardrobe/WardrobeEquipListLayer.h"
#include "Util/Team/BwcUserData.h"
#include "tests/support/picks.h"

namespace {

struct EquipPickTest : PickTest {
  using List = EquipListLayer;

  // Adds a piece whose table row has the id 100 + id.
  static EquipmentInstanceVo& add(int id, int star, int level, int category = 1) {
    auto piece = make<EquipmentInstanceVo>();
    piece->setId(id);
    piece->setEid(100 + id);
    piece->setStar(star);
    piece->setInitStar(star);
    piece->setLevel(level);
    piece->setCategory(category);
    // Setting an id again replaces the piece, which the loop over attribute texts relies on for id
    // 9. The reference returned below is used to change the stored piece.
    user().equipmentDic.set(id, piece);
    return *piece;
  }
  // The base class is set up first, then the dictionary is emptied so that the expected ids depend
  // on these eight pieces alone. Piece 4 is worn, 5 is locked, 6 carries a soul piece, 7 is
  // identified and 8 is a recruit piece, which none of the expected lists contain.
  void SetUp() override {
    PickTest::SetUp();
    user().equipmentDic.clear();
    add(1, 3, 30);
    add(2, 4, 1).setNumber(1000);
    add(3, 4, 9, 2);
    add(4, 5, 1).setPid(77);
    add(5, 6, 60).setLockStatus(1);
    add(6, 7, 70).setSoulEquipId(4);
    add(7, 7, 70, 2).setAuthType(5);
    add(8, 5, 1).setRecruit(1);
  }
  Call<long long> one() { return {&opener, &Opener::one}; }
};

TEST_F(EquipPickTest, EachOperationListsItsPiecesInItsOrder) {
  static const ConvertItemVo slot;
  // The order of the ids matters. For "level up", pieces 1, 5, 6 and 7 are out because they are at
  // stars x 10; the current piece 2 comes first, then the five stars of 4 before the four of 3.
  // "evolve" puts 3 before 2 because both have four stars but 3 has the higher level. The merchant
  // asks by table row, so 102 means piece 2 and 105 the locked piece 5.
  const struct {
    const char* name;
    void (*set)(List&);
    Ids listed;
  } cases[] = {{"level up", [](List& l) { l.setEquipId(List::kLevelUp, 2); }, {2, 4, 3}},
               {"evolve", [](List& l) { l.setEquipId(List::kEvolve, 0); }, {5, 4, 3, 2}},
               {"remould", [](List& l) { l.setEquipId(List::kRemould, 0); }, {7, 5, 4, 3, 2}},
               {"break through", [](List& l) { l.setEquipId(List::kBreakThrough, 6); }, {6, 7}},
               {"identify", [](List& l) { l.setEquipId(List::kIdentify, 0); }, {5}},
               {"convert identified", [](List& l) { l.setEquipId(List::kConvertIdentified, 0); }, {7}},
               {"decompose", [](List& l) { l.setDecomposeEquipList({7}); }, {7, 2, 3}},
               {"exchange plain", [](List& l) { l.setConvertEquipId(slot, 1, 4, 0, slot); }, {2}},
               {"exchange plain of a kind", [](List& l) { l.setConvertEquipId(slot, 1, 4, 2, slot); }, {}},
               {"exchange other", [](List& l) { l.setConvertEquipId(slot, 2, 4, 0, slot); }, {3}},
               {"merchant", [](List& l) { l.setBusinessmenId(0, 102); }, {2}},
               {"merchant, locked", [](List& l) { l.setBusinessmenId(0, 105); }, {}},
               {"legend merchant", [](List& l) { l.setLegendMerChannt(0, 2, 7, 0); }, {7}},
               {"legend merchant, locked", [](List& l) { l.setLegendMerChannt(0, 1, 6, 0); }, {}},
               {"transfer", [](List& l) { l.setEquipTransferId(0, 7); }, {3, 2}},
               {"soul", [](List& l) { l.setEquipSoulId(0, 1); }, {5, 2, 1}}};
  for (const auto& c : cases) {
    auto list = make<List>();
    c.set(*list);
    EXPECT_EQ(push(list)->listed(), c.listed) << c.name;
    // Closes the list, so that the next case starts from the opener again.
    back();
  }
}

TEST_F(EquipPickTest, APieceThatIsNotListedIsNotChosen) {
  // Piece 1 has three stars and level 30, its cap, so it is not listed and confirming yields
  // nothing. Piece 3 is listed and stays chosen. The list closes in both cases.
  for (const int current : {1, 3}) {
    auto list = make<List>();
    list->setEquipId(List::kLevelUp, current);
    list->chooseOne({&opener, &Opener::piece});
    step();
    EXPECT_EQ(confirm(), current == 3 ? std::optional(Ids{3}) : std::nullopt);
    EXPECT_FALSE(isOpen());
  }
}

TEST_F(EquipPickTest, ASlotOffersEquipmentForThePlayersSkillFirst) {
  IntDictionary skills;
  SkillData::getInstance()->getAllSkillAddType(skills);
  int skill = 0;
  // Any skill with a type above 1 will do; the last one found is used, and the assertion below
  // guards against finding none.
  for (auto [id, type] : skills)
    if (type.value > 1) skill = static_cast<int>(id);
  ASSERT_GT(skill, 0);
  add(9, 4, 1).setAddType1(skills.at(skill)->value);
  using Wear = PlayerEquipListLayer;
  EXPECT_EQ(push(make<Wear>(Wear::Wish{.slot = 1}))->listed(), (Ids{5, 4, 2, 9, 1}));
  back();
  const Wear::Wish wish{.current = 1, .slot = 1, .skillId = skill, .fromTag = Wear::kOnlySpare, .chosen = one()};
  // The current piece comes first and the worn piece 4 is missing. The skill lifts 9 above 2,
  // which has as many stars, but not above 5 with six.
  EXPECT_EQ(push(make<Wear>(wish))->listed(), (Ids{1, 5, 9, 2}));
  // Confirming the piece that is already worn reports no choice. It also closes the list, so it
  // has to be pushed again.
  EXPECT_EQ(confirm(), std::nullopt);
  push(make<Wear>(wish));
  tickRow("equipment 2");
  EXPECT_EQ(confirm(), Ids{5});

  push(make<Wear>(Wear::Wish{.slot = 2, .chosen = one()}));
  // The two notifications stand in for the player's taps during a lesson and end with the first
  // row, piece 7, being handed over.
  for (const int lesson : {705, 706}) notifications::post("equiplist", lesson);
  EXPECT_EQ(opener.got, Ids{7});
}

TEST_F(EquipPickTest, ASetsSlotCanBeEmptiedAndTheWorldCupHasItsOwnPieces) {
  using Set = WardrobeEquipListLayer;
  EXPECT_EQ(push(make<Set>(2, &clubGear, 1, one()))->listed(), (Ids{2, 5, 4, 1}));
  // Here the unchanged piece is reported, unlike in the list for a player's slot.
  EXPECT_EQ(confirm(), Ids{2});
  // Piece 6 was absent from the list above but appears as the current piece of the slot.
  EXPECT_EQ(push(make<Set>(6, &clubGear, 1, one()))->listed(), (Ids{6, 5, 4, 2, 1}));
  // Ticking the current piece again takes the tick away, and the emptied slot is reported as id 0.
  tickRow("equipment 1");
  EXPECT_EQ(confirm(), Ids{0});

  // The flag marks the club's equipment as stale. The World Cup list reads its own dictionary, so
  // the flag must not cause a load.
  user().setEquiptSyncFlag(1);
  BwcUserData::getInstance()->equipmentDic.set(6, Ref(user().equipmentDic.at(6)));
  EXPECT_EQ(push(make<Set>(0, &bestWorldCupGear, 1, one()))->listed(), Ids{6});
  EXPECT_EQ(net().count("1030"), 0);
}

TEST_F(EquipPickTest, StaleEquipmentIsLoadedAgainFirst) {
  user().setEquiptSyncFlag(1);
  // The reload brings no pieces, so an empty list proves that the old dictionary content was not
  // shown.
  net().answer("1030", R"({"code":200,"data":{"eqList":[]}})");
  const auto list = push(make<WardrobeEquipListLayer>(0, &clubGear, 1, one()));
  step(0.5f);
  EXPECT_EQ(net().count("1030"), 1);
  EXPECT_TRUE(list->listed().empty() && has("empty"));
}

TEST_F(EquipPickTest, APieceIsDescribedByItsTwoAttributesOrItsTwoLargestSums) {
  const auto name = [](int kind) { return PlayerDataItem::getInstance()->nameOf(kind); };
  // An identified value is added to an attribute of the same kind: 20 + 3 = 23. A third kind is
  // left out even at 99 when the piece has two of its own. Equal kinds are summed, 10 + 20 = 30.
  // With kind 100 as the second, the text falls back to the largest sums, 99 before 10, and the 20
  // is not shown.
  const struct {
    int second, authType, authValue;
    std::string text;
  } cases[] = {{7, 0, 0, name(5) + "+10," + name(7) + "+20"},
               {7, 7, 3, name(5) + "+10," + name(7) + "+23"},
               {7, 9, 99, name(5) + "+10," + name(7) + "+20"},
               {5, 0, 0, name(5) + "+30"},
               {100, 9, 99, name(9) + "+99," + name(5) + "+10"}};
  for (const auto& c : cases) {
    EquipmentInstanceVo& piece = add(9, 1, 1);
    piece.setAddType1(5);
    piece.setAddBase1(10);
    piece.setAddType2(c.second);
    piece.setAddBase2(20);
    piece.setAuthType(c.authType);
    piece.setAuthValue(c.authValue);
    EXPECT_EQ(attributeText(piece), c.text);
  }
}

}  // namespace
