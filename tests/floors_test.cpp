// The folders form floors, and so do the areas of the game: each includes only headers of its own floor and of those
// below it.
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <sstream>

#include "engine/base/files.h"
#include "host/desktop/places.h"

namespace {

// The areas, the lowest first.
constexpr const char* kAreas[] = {"Shops",   "Activities", "Equipment", "Cards", "Collections", "Start",     "Squads",
                                  "Matches", "Leagues",    "Grounds",   "Staff", "Clans",       "Countries", "Home",
                                  "Trades",  "Offers",     "Festivals", "Draws", "Games"};

const std::vector<std::string>& floors() {
  static const std::vector<std::string> all = [] {
    std::vector<std::string> from{"engine/", "Classes/Data/", "Classes/Base/", "Classes/Net/", "Classes/Util/"};
    const auto add = [&](const std::string& folder) {
      for (const char* area : kAreas) from.push_back(folder + area + "/");
    };
    from.push_back("Classes/Model/Readers/");
    add("Classes/Model/");
    from.insert(from.end(), {"Classes/Control/", "Classes/Scenes/Common/"});
    add("Classes/Scenes/");
    from.insert(from.end(), {"host/common/", "host/jni/", "sample/", "host/desktop/", "tests/"});
    return from;
  }();
  return all;
}

// Returns null for a header outside these folders.
const std::string* floorOf(std::string_view file) {
  const auto floor =
      std::ranges::find_if(floors(), [&](const std::string& folder) { return file.starts_with(folder); });
  return floor == floors().end() ? nullptr : &*floor;
}

std::vector<std::string> includedFromAbove(std::string_view file, const std::string& source) {
  constexpr std::string_view kInclude = "#include ";
  std::vector<std::string> found;
  std::istringstream lines(source);
  for (std::string line; std::getline(lines, line);) {
    if (!line.starts_with(kInclude) || line.size() < kInclude.size() + 2) continue;
    const std::string header = line.substr(kInclude.size() + 1, line.find_last_of("\">") - kInclude.size() - 1);
    const std::string* floor = floorOf(header);
    if (!floor) floor = floorOf("Classes/" + header);
    if (floor && floor > floorOf(file)) found.push_back(header);
  }
  return found;
}

TEST(Floors, AnIncludeFromAHigherFloorIsFound) {
  const std::string source =
      "#pragma once\n#include <vector>\n#include \"engine/base/text.h\"\n#include \"Data/Table.h\"\n"
      "#include \"Util/Team/UserData.h\"\n#include <sample/world/world.h>\n";
  EXPECT_EQ(includedFromAbove("Classes/Base/Keys.h", source),
            (std::vector<std::string>{"Util/Team/UserData.h", "sample/world/world.h"}));
  EXPECT_EQ(includedFromAbove("host/desktop/main.cpp", source), std::vector<std::string>{});
  EXPECT_EQ(
      includedFromAbove("Classes/Scenes/Common/Pops/Pop.h", "#include \"Scenes/Cards/Card/CardLayer.h\"\n").size(), 1u);
}

TEST(Floors, EachFolderIncludesOnlyItselfAndLowerFloors) {
  int files = 0;
  for (const std::string folder : {"engine", "Classes", "host", "sample"})
    for (const auto& file : std::filesystem::recursive_directory_iterator(places::sources() + "/" + folder)) {
      if (file.path().extension() != ".h" && file.path().extension() != ".cpp") continue;
      const std::string name = file.path().lexically_relative(places::sources());
      ASSERT_TRUE(floorOf(name)) << name << " is on no floor";
      for (const std::string& header : includedFromAbove(name, files::readPath(file.path()).value_or("")))
        ADD_FAILURE() << name << " includes " << header << ", which is above it";
      ++files;
    }
  EXPECT_GT(files, 1000) << "the sources were not read";
}

}  // namespace
