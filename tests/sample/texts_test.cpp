// The sample calls each thing by one name, on all screens.
#include <gtest/gtest.h>

#include <filesystem>
#include <utility>

#include "engine/base/files.h"
#include "host/desktop/places.h"

namespace {

// Other names that were used for a thing. Words that can also stand for something else are not listed.
constexpr std::pair<const char*, const char*> kWrongNames[] = {{"公会", "协会"},
                                                               {"贵宾", "VIP"},
                                                               {"特权等级", "VIP等级"},
                                                               {"体力饮料", "体能饮料"},
                                                               {"装备羁绊", "装备缘分"},
                                                               {"声望商城", "豪门商店"},
                                                               {"贡献商城", "协会商店"},
                                                               {"关系商店", "羁绊商店"},
                                                               {"国家商店", "助威商店"},
                                                               {"战役积分", "征程积分"},
                                                               {"跨服争霸", "足球王者"},
                                                               {"国家联赛", "国家队联赛"},
                                                               {"战术之路", "战术征程"},
                                                               {"寻宝之旅", "环球寻宝"},
                                                               {"教练中心", "教练大厅, 助教中心"},
                                                               {"生涯比赛", "生涯赛"},
                                                               {"荣耀球员", "荣誉球员"},
                                                               {"足球协会", "协会"},
                                                               {"杯赛商店", "欧洲杯商店"},
                                                               {"升华训练", "球员升华"},
                                                               {"阵型钻研", "阵型研究"},
                                                               {"绿茵争霸", "跨服赛事"},
                                                               {"铂金", "白金"}};

// A hit is reported with its file and the name to use, and the search goes on, so one run shows
// the hits of all files. A file with the same wrong name in several places is reported once for
// it.
TEST(SampleTexts, EachThingHasOneName) {
  int files = 0;
  for (const auto& file : std::filesystem::recursive_directory_iterator(places::sources() + "/sample")) {
    if (!file.is_regular_file()) continue;
    // A file that can't be read is searched as an empty text and still counted.
    const std::string texts = files::readPath(file.path()).value_or("");
    // This is a plain search for a part of the text, so a wrong name is also found inside a longer
    // word. The right name is just printed and may hold two names. It may also be part of the
    // wrong one: "协会" alone passes, but "足球协会" fails.
    for (const auto& [wrong, right] : kWrongNames)
      EXPECT_EQ(texts.find(wrong), texts.npos)
          << file.path().lexically_relative(places::sources()) << " has the name " << wrong << " for " << right;
    ++files;
  }
  // Without this the test would pass on a folder that holds nothing to search. Files of all types
  // count.
  EXPECT_GT(files, 500) << "the sample was not read";
}

}  // namespace
