/*
 * Checks the power that a player gets from worn equipment, both as one total and by attribute.
 * Wardrobe puts pieces, remoulds and souls into the shared UserData, and power() recomputes the
 * total while singleValue collects the attributes. The sum joins base values with growth, remould
 * lines, the soul's raise, the identified attribute and the bonus for pairs. Parts are cut to
 * whole numbers at different steps, so the totals and the values by attribute can differ by one.
 */
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "engine/base/files.h"
#include "tests/Util/club.h"

namespace {

constexpr int kWearer = 7;

// A club whose player wears equipment.
struct Wardrobe : Club {
  Wardrobe()
      : Club(R"(
insert into common_equipment_info (id, star) values (1, 6), (2, 5);
insert into common_equipment_second_add (type, level, piv) values (1, 1, 30);
)") {}

  // Adds a piece of level 1, whose attributes have their base values.
  EquipmentInstanceVo& wear(int id, int category, int kind1, int base1, int kind2 = 100, int base2 = 0) {
    return put(data.equipmentDic, id, [&](EquipmentInstanceVo& piece) {
      piece.setId(id);
      piece.setEid(1);
      piece.setPid(kWearer);
      piece.setCategory(category);
      piece.setLevel(1);
      piece.setAddType1(kind1);
      piece.setAddBase1(base1);
      piece.setAddType2(kind2);
      piece.setAddBase2(base2);
    });
  }
  void remould(int id, int slot, int kind, int value, int kind2 = 0, int value2 = 0) {
    put(data.equipRemouldDic.need(id), slot, [&](EquipRemouldVo& line) {
      // Slots 1, 2, 3 and 4 get the levels 2, 3, 1 and 2, on which the remould points depend.
      line.setAddLevel(slot % 3 + 1);
      line.setAddType(kind);
      line.setAddValue(value);
      line.setAddType2(kind2);
      line.setAddValue2(value2);
    });
  }
  // Gives the piece a soul, which raises its attributes by 300 per mille.
  void giveSoul(int id) {
    // The eight stars also take the piece over the limit of three, up to which no remould bonus is
    // shown.
    data.equipmentDic.at(id)->setStar(8);
    data.equipmentDic.at(id)->setInitStar(8);
    put(data.equipmentDic, 900 + id, [&](EquipmentInstanceVo& soul) { soul.setStar(1); });
    data.equipSoulDic.need(id).set(1, make<Box<long long>>(900 + id));
  }
  int power() {
    // singleValue is filled by the call below, so it must start empty to hold the values of one
    // computation.
    data.clearSingleValue();
    return data.getEquiptZhanli(kWearer);
  }
};

TEST(EquipPower, AnOverflowingPowerOfEquipmentStaysAtTheGreatestNumber) {
  Wardrobe club;
  // The base alone reaches the limit, so any remould on top would overflow an int.
  club.wear(1, 1, 5, std::numeric_limits<int>::max());
  club.remould(1, 1, 5, 1000);
  EXPECT_EQ(club.power(), std::numeric_limits<int>::max());
}

TEST(EquipPower, ThePowerOfAPieceSumsItsAttributesRemouldAndSoul) {
  Wardrobe club;
  auto& data = club.data;
  EXPECT_EQ(club.power(), 0);
  EquipmentInstanceVo& boots = club.wear(1, 1, 5, 120, 6, 50);
  boots.setAddGrow1(4);  // 0.4 at level 2
  boots.setAddGrow2(9);
  boots.setLevel(2);
  EXPECT_EQ(club.power(), 170) << "120.4 and 50.9, each cut";
  // The first attribute keeps its fraction in singleValue, whereas the second is stored already
  // cut.
  EXPECT_DOUBLE_EQ(data.singleValue.of(5), 120.4);
  EXPECT_DOUBLE_EQ(data.singleValue.of(6), 50);

  club.remould(1, 1, 7, 10);
  club.remould(1, 3, 5, 20, 8, 30);
  EXPECT_EQ(club.power(), 230);
  EXPECT_DOUBLE_EQ(data.singleValue.of(5), 140.4);

  // Kind 1000 is no attribute but a raise of 200 per mille for the first attribute. Together with
  // the soul's 300 it makes the 500 below, while the second attribute gets the soul's 300 alone.
  club.remould(1, 4, 0, 0, 1000, 200);
  club.giveSoul(1);
  // 120.4 x 500 / 1000 = 60 more; 50.9 x 1.3 = 66 in place of 50.
  EXPECT_EQ(club.power(), 306);
  EXPECT_EQ(data.getEquiptItemZhanli(kWearer, 5), 200);
  // The base and the raise are cut separately here, so this is one less than the 66 in the total.
  EXPECT_EQ(data.getEquiptItemZhanli(kWearer, 6), 65) << "50 and 15";
  EXPECT_EQ(data.getEquiptItemZhanli(kWearer, 8), 30);

  boots.setAuthType(9);
  boots.setAuthValue(11);
  EXPECT_EQ(club.power(), 317);
  EXPECT_DOUBLE_EQ(data.singleValue.of(9), 11);

  boots.setAddType1(100);
  EXPECT_EQ(club.power(), 10 + 20 + 30 + 66 + 11) << "no first attribute, nothing for it";
  EXPECT_EQ(data.getEquiptZhanli(0), 0);
  boots.setPid(0);
  EXPECT_EQ(data.getEquiptZhanli(0), 0) << "equipment in the bag belongs to no player";
}

TEST(EquipPower, IdentifiedPiecesOfOneKindGiveABonusInPairs) {
  Wardrobe club;
  auto& data = club.data;
  const std::string folder = files::writableDirectory();
  files::writePath(
      folder + "reinforce.xml",
      "<plist><dict><key>ei_add_pro_1</key><string>2000</string><key>ei_add_pro_2</key><string>5000</string>"
      "<key>ei_add_pro_3</key><string>9000</string><key>ei_add_pro_4</key><string>500</string></dict></plist>");
  // The search paths are shared by the whole process, so they are kept here and restored at the
  // end.
  const auto paths = files::searchPaths();
  files::addSearchPath(folder);
  // Drops remembered lookups, so that the file just written is found.
  files::forgetFound();
  struct Case {
    std::vector<int> categories;
    int star, count;
    double percent;
    int power;
  };
  // Only different categories form pairs, so two pieces of category 1 give nothing and a third
  // piece leaves the count at 2. The percentage still raises all the pieces: 300 x 1.02 = 306. In
  // the file 1000 stands for one percent, so two, four and six pieces give 2, 5 and 9.
  const Case cases[] = {{{1}, 1, 0, 0, 100},       {{1, 2}, 1, 2, 2, 204},       {{1, 1}, 1, 0, 0, 200},
                        {{1, 2, 3}, 1, 2, 2, 306}, {{1, 2, 3, 4}, 1, 4, 5, 420}, {{1, 2, 3, 4, 5, 6}, 1, 6, 9, 654},
                        {{1, 2}, 8, 2, 4, 208}};  // four stars above six: 4 x 0.5 more
  for (const Case& c : cases) {
    data.equipmentDic.clear();
    for (const int category : c.categories) {
      // Without attributes of its own, a piece adds just its identified 100. The count plus one
      // gives each piece a new id, since the dictionary was cleared.
      EquipmentInstanceVo& piece = club.wear(data.equipmentDic.count() + 1, category, 100, 0);
      piece.setStar(c.star);
      piece.setAuthType(9);
      piece.setAuthValue(100);
    }
    SCOPED_TRACE(testing::Message() << c.categories.size() << " of " << c.star << " stars");
    const auto sets = data.getEquipIdentifyAddPerDic(kWearer);
    // There is no entry when no pair exists, which the checks below read as 0.
    const IdentifySet* set = sets.at(9);
    EXPECT_EQ(set ? set->count : 0, c.count);
    EXPECT_DOUBLE_EQ(set ? set->percent : 0, c.percent);
    EXPECT_EQ(club.power(), c.power);
    EXPECT_EQ(data.getEquiptItemZhanli(kWearer, 9), c.power);
    EXPECT_DOUBLE_EQ(data.singleValue.of(9), c.power);
  }
  EXPECT_EQ(data.getEquipIdentifyAddValueDic(kWearer).at(9)->value, 4);
  files::setSearchPaths(paths);
  files::forgetFound();
}

TEST(EquipPower, RemouldBonusesAreShownByAttribute) {
  Wardrobe club;
  auto& data = club.data;
  EquipmentInstanceVo& boots = club.wear(1, 1, 5, 120, 6, 50);
  club.remould(1, 1, 7, 10);             // counts 2 points
  club.remould(1, 2, 5, 20, 1000, 200);  // counts 4 points
  club.remould(1, 3, 6, 0, 8, 30);       // counts no points, since it has no first value
  EXPECT_EQ(data.getEquipRemouldValue(1), 6);
  EXPECT_EQ(data.getEquipRemoAddValueByType(1, 5, true), 0) << "pieces with up to three stars show no bonus";
  club.giveSoul(1);
  const auto all = data.getEquipRemoAddDic(1);
  // The remould's 20 is joined by the raise of the first attribute, 120 x 500 / 1000 = 60. The
  // second attribute has 50 x 300 / 1000 = 15.
  EXPECT_EQ(all.at(5)->value, 20 + 60);
  EXPECT_EQ(all.at(6)->value, 15);
  EXPECT_EQ(all.at(7)->value * 100 + all.at(8)->value, 1030);
  // The flag chooses the first or the second attribute, whose raise of 60 or 15 is added to the
  // remould value of the kind asked for: 10 + 60 = 70 for kind 7, and 30 + 15 = 45 for kind 8.
  const std::tuple<int, bool, int> values[] = {{5, true, 80}, {7, true, 70}, {6, false, 15}, {8, false, 45}};
  for (const auto& [kind, first, value] : values)
    EXPECT_EQ(data.getEquipRemoAddValueByType(1, kind, first), value) << kind;
  boots.setStar(3);
  EXPECT_EQ(data.getEquipRemoAddValueByType(1, 5, true), 0);

  // The star is passed in, so the boots' own three stars do not matter. Slots 1 and 2 show their
  // levels, but slot 3 has no first value and shows 4 instead of its level 1. Six stars turn the
  // fourth digit from 0 to 4, seven also the fifth, and eight neither.
  const std::pair<int, const char*> open[] = {{3, "23400"}, {4, "23400"}, {6, "23440"}, {7, "23444"}, {8, "23400"}};
  for (const auto& [star, levels] : open) {
    Dictionary<EquipRemouldVo> slots;
    data.getCalEquipRemoDic(slots, 1, star);
    std::string shown;
    for (auto [slot, line] : slots) shown += std::to_string(line.getAddLevel());
    EXPECT_EQ(shown, levels) << star;
  }
}

}  // namespace
