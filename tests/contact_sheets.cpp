// Run by tools/sheets.sh. Draws the registered screens that $SHEETS names, at both window sizes, side by side.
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
constexpr size_t kScreensOnASheet = 4;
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

void paste(cairo_t* sheet, const std::string& file, double x, double y) {
  cairo_surface_t* picture = cairo_image_surface_create_from_png(file.c_str());
  cairo_set_source_surface(sheet, picture, x, y);
  cairo_paint(sheet);
  cairo_surface_destroy(picture);
}

void writeSheet(std::span<const Screen* const> screens, const std::string& folder, const std::string& file) {
  constexpr int kColumn = kWindowWidth + kSheetGap;
  constexpr int kHeight = kSheetCaption + kWindowHeights[0] + kSheetGap + kWindowHeights[1];
  cairo_surface_t* surface =
      cairo_image_surface_create(CAIRO_FORMAT_RGB24, static_cast<int>(screens.size() * kColumn * kSheetScale),
                                 static_cast<int>(kHeight * kSheetScale));
  cairo_t* sheet = cairo_create(surface);
  cairo_scale(sheet, kSheetScale, kSheetScale);
  cairo_set_font_size(sheet, 26);
  double x = 0;
  for (const Screen* screen : screens) {
    cairo_set_source_rgb(sheet, 1, 1, 1);
    cairo_move_to(sheet, x + 4, kSheetCaption - 10);
    cairo_show_text(sheet, screen->name().c_str());
    std::set<std::string> remarks;
    double y = kSheetCaption;
    for (const int height : kWindowHeights) {
      const std::string single = formatted("%s/%s-%d.png", folder, replaceAll(screen->name(), " ", "-"), height);
      remarks.merge(Studio(screen->account()).shoot(*screen, height, single));
      paste(sheet, single, x, y);
      y += height + kSheetGap;
    }
    for (const std::string& remark : remarks) std::printf("  %s: %s\n", screen->name().c_str(), remark.c_str());
    x += kColumn;
  }
  EXPECT_EQ(cairo_surface_write_to_png(surface, file.c_str()), CAIRO_STATUS_SUCCESS);
  cairo_destroy(sheet);
  cairo_surface_destroy(surface);
  std::printf("%s\n", std::filesystem::canonical(file).c_str());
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
  for (size_t first = 0; first < screens.size(); first += kScreensOnASheet)
    writeSheet(std::span(screens).subspan(first, std::min(kScreensOnASheet, screens.size() - first)),
               folder + "/single", formatted("%s/%d.png", folder, first / kScreensOnASheet + 1));
}

}  // namespace
