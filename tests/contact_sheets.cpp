// Contact sheets: pictures of registered screens, side by side. Those of tools/sheets.sh have the screens that $SHEETS
// names, at both window sizes. Those of tools/compare.sh have the screens that look different after a change, each with
// its picture from before the change.
#include <cairo.h>

#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <span>
#include <sstream>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "host/desktop/places.h"
#include "sample/painter/pictures.h"
#include "sample/world/screen.h"
#include "tests/driver/game_test.h"

namespace {

constexpr int kWindowWidth = 640, kWindowHeights[] = {960, 1386};
constexpr size_t kColumnsOnASheet = 4;
constexpr int kSheetGap = 12, kSheetCaption = 36;
constexpr double kSheetScale = 0.75;

// Runs the game for a single picture.
class Studio : public GameTest {
 public:
  using GameTest::GameTest;

  // Saves a picture of the screen. Returns the warnings of the screen, and the names of the pictures for which the
  // sample only has a placeholder.
  std::set<std::string> shoot(const Screen& screen, int height, const std::string& file) {
    std::set<std::string> remarks;
    setLogSink([&](LogLevel level, const std::string& line) {
      const std::lock_guard lock(guard_);
      if (level == LogLevel::Warn) remarks.insert("warning: " + line);
      if (line.starts_with(PaintedPictures::kPlaceholder)) remarks.insert(line);
    });
    stage::open(kWindowWidth, height);
    stage::run(screen.open());
    step(2);
    picture(file);
    setLogSink([](LogLevel, const std::string&) {});
    return remarks;
  }

 private:
  void TestBody() override {}
  std::mutex guard_;
};

struct Column {
  std::string caption;
  std::vector<std::string> pictures;  // files, from top to bottom
};

// Draws the screen at both window sizes, and prints what was wrong.
Column columnOf(const Screen& screen, const std::string& folder) {
  Column column{screen.name(), {}};
  std::set<std::string> remarks;
  for (const int height : kWindowHeights) {
    column.pictures.push_back(formatted("%s/%s-%d.png", folder, replaceAll(screen.name(), " ", "-"), height));
    remarks.merge(Studio(screen.account()).shoot(screen, height, column.pictures.back()));
  }
  for (const std::string& remark : remarks) std::printf("  %s: %s\n", screen.name().c_str(), remark.c_str());
  return column;
}

// "height" is that of a column's pictures, with the gaps between them.
void writeSheet(std::span<const Column> columns, int height, const std::string& file) {
  constexpr int kColumn = kWindowWidth + kSheetGap;
  cairo_surface_t* surface =
      cairo_image_surface_create(CAIRO_FORMAT_RGB24, static_cast<int>(columns.size() * kColumn * kSheetScale),
                                 static_cast<int>((kSheetCaption + height) * kSheetScale));
  cairo_t* sheet = cairo_create(surface);
  cairo_scale(sheet, kSheetScale, kSheetScale);
  cairo_set_font_size(sheet, 26);
  double x = 0;
  for (const Column& column : columns) {
    cairo_set_source_rgb(sheet, 1, 1, 1);
    cairo_move_to(sheet, x + 4, kSheetCaption - 10);
    cairo_show_text(sheet, column.caption.c_str());
    double y = kSheetCaption;
    for (const std::string& file : column.pictures) {
      if (!std::filesystem::exists(file)) continue;  // the screen has crashed
      cairo_surface_t* picture = cairo_image_surface_create_from_png(file.c_str());
      cairo_set_source_surface(sheet, picture, x, y);
      cairo_paint(sheet);
      y += cairo_image_surface_get_height(picture) + kSheetGap;
      cairo_surface_destroy(picture);
    }
    x += kColumn;
  }
  EXPECT_EQ(cairo_surface_write_to_png(surface, file.c_str()), CAIRO_STATUS_SUCCESS);
  cairo_destroy(sheet);
  cairo_surface_destroy(surface);
}

void writeSheets(std::span<const Column> columns, int height, const std::string& folder) {
  size_t count = 0;
  for (size_t first = 0; first < columns.size(); first += kColumnsOnASheet)
    writeSheet(columns.subspan(first, std::min(kColumnsOnASheet, columns.size() - first)), height,
               formatted("%s/%d.png", folder, ++count));
  const std::string others = count > 1 ? formatted(" to %d.png", count) : "";
  if (count > 0) std::printf("%s/1.png%s\n", std::filesystem::canonical(folder).c_str(), others.c_str());
}

TEST(ContactSheets, DISABLED_Write) {
  std::vector<const Screen*> screens;
  std::istringstream wishes(std::getenv("SHEETS") ? std::getenv("SHEETS") : "");
  for (std::string wish; std::getline(wishes, wish, ',');) {
    const size_t before = screens.size();
    std::copy_if(Screen::all().begin(), Screen::all().end(), std::back_inserter(screens),
                 [&](const Screen* screen) { return screen->feature() == wish || screen->name().starts_with(wish); });
    EXPECT_GT(screens.size(), before) << "no feature or screen is named " << wish;
  }
  const std::string folder = places::build() + "/sheets";
  files::removeTree(folder);
  files::makeFolder(folder + "/single");
  std::vector<Column> columns;
  for (const Screen* screen : screens) columns.push_back(columnOf(*screen, folder + "/single"));
  writeSheets(columns, kWindowHeights[0] + kSheetGap + kWindowHeights[1], folder);
}

// Returns whether somebody could see a difference between two pictures. Even without a change, some colours differ by 1
// of 255 from run to run.
bool lookDifferent(const std::string& first, const std::string& second) {
  constexpr int kRounding = 2;
  if (files::readPath(first) == files::readPath(second)) return false;
  cairo_surface_t* const pictures[] = {cairo_image_surface_create_from_png(first.c_str()),
                                       cairo_image_surface_create_from_png(second.c_str())};
  const auto bytes = [&](int which) {
    const auto rows = static_cast<size_t>(cairo_image_surface_get_height(pictures[which]));
    const auto row = static_cast<size_t>(cairo_image_surface_get_stride(pictures[which]));
    return std::span(cairo_image_surface_get_data(pictures[which]), rows * row);
  };
  const bool areEqual =
      std::ranges::equal(bytes(0), bytes(1), [](int one, int other) { return std::abs(one - other) <= kRounding; });
  for (cairo_surface_t* picture : pictures) cairo_surface_destroy(picture);
  return !areEqual;
}

// Returns when a screen first differs, such as "after a tap on Button 'use'", or "". The arguments are what
// screens_written_test.cpp has written about it.
std::string firstDifference(const std::string& before, const std::string& after) {
  if (before == after) return "";
  const auto same = std::ranges::mismatch(before, after).in1 - before.begin();
  const size_t heading = before.rfind("\nafter ", static_cast<size_t>(same)) + 1;  // 0 if the first part differs
  return before.substr(heading, before.find('\n', heading) - heading);
}

TEST(ContactSheets, DISABLED_Compare) {
  const std::string before = places::build() + "/compared/before", after = places::build() + "/compared/after";
  std::set<std::string> names;
  for (const auto& file : std::filesystem::directory_iterator(before + "/texts")) names.insert(file.path().stem());
  std::vector<Column> columns;
  bool isAny = false;
  for (const std::string& name : names) {
    const std::string texts = formatted("/texts/%s.txt", name), picture = formatted("/pictures/%s.png", name);
    std::string when =
        firstDifference(files::readPath(before + texts).value_or(""), files::readPath(after + texts).value_or(""));
    if (lookDifferent(before + picture, after + picture)) {
      when = formatted("after opening, see %d.png", columns.size() / kColumnsOnASheet + 1);
      columns.insert(columns.end(), {{name, {before + picture}}, {"after the change", {after + picture}}});
    }
    if (!when.empty()) std::printf("  %s: %s\n", name.c_str(), when.c_str());
    isAny = isAny || !when.empty();
  }
  if (!isAny) std::printf("  none\n");
  writeSheets(columns, kWindowHeights[1], after);
}

}  // namespace
