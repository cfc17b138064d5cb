// Paints the sample's pictures side by side, on sheets for each family, so that they can be looked at. Pictures that
// are named on the command line get a sheet of their own.
#include <cairo.h>

#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <map>

#include "engine/base/files.h"
#include "engine/base/text.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/painter.h"
#include "sample/painter/picture.h"

namespace {

// The height is only a limit for placing pictures; writeSheet() makes a sheet as high as its
// contents need.
constexpr int kWidth = 1500, kHeight = 1400, kCaption = 14, kGap = 8;

// Returns some examples for a name with placeholders.
std::vector<std::string> filled(const std::string& name) {
  if (name.find('%') == std::string::npos) return {name};
  std::vector<std::string> all;
  // The same number fills up to three placeholders, and %s becomes %d because the arguments are
  // integers. A name of 12 or more characters gets four examples, without 10123; a shorter one
  // gets all five.
  for (int number : {1, 2, 3, 5, 10123})
    if (all.size() < 4 || name.size() < 12)
      all.push_back(formatted(replaceAll(name, "%s", "%d"), number, number, number));
  return all;
}

// Holds a picture in memory from paintSheets() until writeSheet() destroys it. The position is in
// pixels of the sheet, and the scale is at most 1.
struct Place {
  cairo_surface_t* picture;
  std::string name;
  double x, y, scale;
};

// Uses the places up: their surfaces are destroyed and the list is emptied, so the caller can fill
// it again for the next sheet.
void writeSheet(std::vector<Place>& places, const std::string& path) {
  double height = 0;
  for (const Place& place : places)
    height = std::max(height, place.y + cairo_image_surface_get_height(place.picture) * place.scale);
  // The 20 extra pixels hold the captions of the lowest pictures, whose baseline is 11 pixels
  // below the picture.
  cairo_surface_t* all = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, kWidth, static_cast<int>(height) + 20);
  cairo_t* context = cairo_create(all);
  cairo_set_source_rgb(context, .16, .36, .3);
  cairo_paint(context);
  cairo_set_font_size(context, 10);
  for (const Place& place : places) {
    cairo_save(context);
    cairo_translate(context, place.x, place.y);
    cairo_scale(context, place.scale, place.scale);
    cairo_set_source_surface(context, place.picture, 0, 0);
    cairo_paint(context);
    // Ends the shift and scale of this picture, so that captions keep one text size and are placed
    // in pixels of the sheet.
    cairo_restore(context);
    cairo_set_source_rgb(context, .8, .9, .9);
    cairo_move_to(context, place.x, place.y + cairo_image_surface_get_height(place.picture) * place.scale + 11);
    cairo_show_text(context, place.name.c_str());
    cairo_surface_destroy(place.picture);
  }
  cairo_surface_write_to_png(all, path.c_str());
  cairo_destroy(context);
  cairo_surface_destroy(all);
  places.clear();
}

void paintSheets(const std::vector<std::string>& names, const std::string& folder, const std::string& sheet) {
  std::vector<Place> places;
  double x = kGap, y = kGap, row = 0;
  int number = 1;
  const std::string path = folder + "/one.png";
  for (const std::string& name : names) {
    if (!painter::paint(name, path)) {
      std::printf("%s: no picture\n", name.c_str());
      continue;
    }
    // The pixels are in memory from here on, so every picture can go through the same file.
    cairo_surface_t* picture = cairo_image_surface_create_from_png(path.c_str());
    std::filesystem::remove(path);
    const double w = cairo_image_surface_get_width(picture), h = cairo_image_surface_get_height(picture);
    // Shrinks to 480 by 440 at most and never enlarges: 960 by 440 gives 0.5, so 480 by 220.
    const double scale = std::min({1., 480 / w, 440 / h});
    // Reserves about 5.6 pixels for each character, so a name of 20 takes 112 even under a
    // narrower picture.
    const double room = std::max(w * scale, static_cast<double>(name.size()) * 5.6);
    // The row must be broken first, since the new y decides whether the sheet is full. A picture
    // is at most 440 high, so it fits on a fresh sheet.
    if (x + room > kWidth) x = kGap, y += row + kCaption + kGap, row = 0;
    if (y + h * scale > kHeight) {
      writeSheet(places, folder + "/" + sheet + std::to_string(number++) + ".png");
      x = y = kGap, row = 0;
    }
    places.push_back({picture, name, x, y, scale});
    x += room + kGap;
    row = std::max(row, h * scale);
  }
  writeSheet(places, folder + "/" + sheet + std::to_string(number) + ".png");
}

// Joins the picture tables of all features, as the game does.
void useTablesOfFeatures(const std::string& folder) {
  const std::string table = folder + "/pictures.tsv";
  std::string rows;
  for (const auto& file : std::filesystem::recursive_directory_iterator(painter::dataFolder() + ".."))
    if (file.path().filename() == "pictures.tsv" && file.path().parent_path().filename() != "painter")
      rows += files::readPath(file.path()).value_or("");
  files::writePath(table, rows);
  painter::useTable(table);
  std::filesystem::remove(table);
}

}  // namespace

int main(int count, char** arguments) {
  if (count < 2) {
    std::fprintf(stderr, "usage: picture-sheets <folder> [family or picture ...]\n");
    return 2;
  }
  // Must come first, as the joined table is written into this folder for a moment.
  files::makeFolder(arguments[1]);
  useTablesOfFeatures(arguments[1]);
  const std::vector<std::string> wanted(arguments + 2, arguments + count);
  const auto isWanted = [&](const std::string& name) {
    return wanted.empty() || std::find(wanted.begin(), wanted.end(), name) != wanted.end();
  };
  std::map<std::string, std::vector<std::string>> families;
  for (const std::string& pattern : painter::names())
    for (const std::string& name : filled(pattern))
      if (const auto picture = painter::find(name); picture && isWanted(picture->family))
        families[picture->family].push_back(name);
  // A name with a dot counts as a picture and is not looked up in the tables; if it cannot be
  // painted, paintSheets() reports it.
  for (const std::string& name : wanted)
    if (name.find('.') != std::string::npos) families["single"].push_back(name);
  for (const auto& [family, names] : families) paintSheets(names, arguments[1], family);
}
