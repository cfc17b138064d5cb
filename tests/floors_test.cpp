// The folders form floors, and so do the areas of the game: each includes only headers of its own floor and of those
// below it.
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <span>
#include <sstream>

#include "engine/base/files.h"
#include "host/desktop/places.h"

namespace {

// The areas, the lowest first.
constexpr const char* kAreas[] = {"Shops",   "Activities", "Equipment", "Cards", "Collections", "Start",     "Squads",
                                  "Matches", "Leagues",    "Grounds",   "Staff", "Clans",       "Countries", "Home",
                                  "Trades",  "Offers",     "Festivals", "Draws", "Games"};

// The folders of Classes/Data, and those of Classes/Scenes/Common, the lowest first.
constexpr const char* kData[] = {"Records", "Lineup", "Coaches", "Grounds",   "Club",        "Growth",
                                 "Players", "Names",  "Items",   "Campaigns", "Competitions"};
constexpr const char* kCommon[] = {"Effects", "Labels", "Pops", "Cards",     "Goods",       "Pages", "Boards",
                                   "Events",  "Pitch",  "Chat", "Catalogue", "Competition", "Shop",  "Tutorial"};

// The position in this list is the height of a floor. The list is built once and must not change
// afterwards, because floorOf() returns pointers into it.
const std::vector<std::string>& floors() {
  static const std::vector<std::string> all = [] {
    std::vector<std::string> from{"engine/", "Classes/Data/"};
    const auto add = [&](const std::string& folder, std::span<const char* const> names) {
      // The slash at the end keeps a folder from matching another whose name merely begins the
      // same way.
      for (const char* name : names) from.push_back(folder + name + "/");
    };
    add("Classes/Data/", kData);
    from.insert(from.end(), {"Classes/Base/", "Classes/Net/", "Classes/Util/", "Classes/Model/Readers/"});
    add("Classes/Model/", kAreas);
    from.push_back("Classes/Control/");
    add("Classes/Scenes/Common/", kCommon);
    add("Classes/Scenes/", kAreas);
    from.insert(from.end(), {"host/common/", "host/jni/", "sample/", "host/desktop/", "tests/"});
    return from;
  }();
  return all;
}

// Returns null for a header outside these folders. The last match counts, since "Classes/Data/" itself is listed before
// its folders.
const std::string* floorOf(std::string_view file) {
  // Searches from the top down, so Classes/Data/Items/Property.h finds the floor of Items before
  // that of Classes/Data/ as a whole.
  const auto floor = std::find_if(floors().rbegin(), floors().rend(),
                                  [&](const std::string& folder) { return file.starts_with(folder); });
  return floor == floors().rend() ? nullptr : &*floor;
}

std::vector<std::string> includedFromAbove(std::string_view file, const std::string& source) {
  constexpr std::string_view kInclude = "#include ";
  std::vector<std::string> found;
  std::istringstream lines(source);
  for (std::string line; std::getline(lines, line);) {
    // Without at least two characters for the delimiters, the lengths computed below would wrap
    // around.
    if (!line.starts_with(kInclude) || line.size() < kInclude.size() + 2) continue;
    // Cuts out what lies between the delimiters. In #include "Data/Table.h" the name starts at 10
    // and the last quote is at 22, which gives 22 - 9 - 1 = 12 characters.
    const std::string header = line.substr(kInclude.size() + 1, line.find_last_of("\">") - kInclude.size() - 1);
    const std::string* floor = floorOf(header);
    // Headers below Classes are included without that folder, so the name is tried again with it.
    if (!floor) floor = floorOf("Classes/" + header);
    // Both pointers lead into the same list, so the greater one is the higher floor. The file
    // itself must be on a floor; the test below asserts that first. A header on none, such as
    // vector, is passed over.
    if (floor && floor > floorOf(file)) found.push_back(header);
  }
  return found;
}

TEST(Floors, AnIncludeFromAHigherFloorIsFound) {
  // Seen from Classes/Base, the engine and Data lie below, while Util and sample lie above. For
  // host/desktop all of them are below.
  const std::string source =
      "#pragma once\n#include <vector>\n#include \"engine/base/text.h\"\n#include \"Data/Table.h\"\n"
      "#include \"Util/Team/UserData.h\"\n#include <sample/world/world.h>\n";
  EXPECT_EQ(includedFromAbove("Classes/Base/Keys.h", source),
            (std::vector<std::string>{"Util/Team/UserData.h", "sample/world/world.h"}));
  EXPECT_EQ(includedFromAbove("host/desktop/main.cpp", source), std::vector<std::string>{});
  EXPECT_EQ(
      includedFromAbove("Classes/Scenes/Common/Pops/Pop.h", "#include \"Scenes/Cards/Card/CardLayer.h\"\n").size(), 1u);
  // The folders within Classes/Data are ranked too: Records is the lowest, and Items lies above
  // it.
  EXPECT_EQ(includedFromAbove("Classes/Data/Records/GoodsVo.h", "#include \"Data/Items/Property.h\"\n").size(), 1u);
}

TEST(Floors, EachFolderIncludesOnlyItselfAndLowerFloors) {
  int files = 0;
  for (const std::string folder : {"engine", "Classes", "host", "sample"})
    for (const auto& file : std::filesystem::recursive_directory_iterator(places::sources() + "/" + folder)) {
      if (file.path().extension() != ".h" && file.path().extension() != ".cpp") continue;
      const std::string name = file.path().lexically_relative(places::sources());
      // A new folder that nobody has ranked fails here instead of going unchecked.
      ASSERT_TRUE(floorOf(name)) << name << " is on no floor";
      for (const std::string& header : includedFromAbove(name, files::readPath(file.path()).value_or("")))
        ADD_FAILURE() << name << " includes " << header << ", which is above it";
      ++files;
    }
  // Without this, a wrong path or an empty folder would let the test pass with nothing compared.
  EXPECT_GT(files, 1000) << "the sources were not read";
}

}  // namespace
