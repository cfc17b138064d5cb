/*
 * Finds the desktop's fonts through fontconfig and gives them to the engine as a list in order of
 * preference. The finder is registered while static objects are initialized, so it needs no call
 * from main().
 */
#include <fontconfig/fontconfig.h>

#include <span>

#include "engine/draw/fontfile.h"

namespace {

// Returns the fonts that fit a description, best first. After the first one, only fonts with additional characters are
// listed.
std::vector<font::File> matching(FcConfig* config, const char* description) {
  std::vector<font::File> found;
  FcPattern* wanted = FcNameParse(reinterpret_cast<const FcChar8*>(description));
  FcConfigSubstitute(config, wanted, FcMatchPattern);
  FcDefaultSubstitute(wanted);
  FcResult result;
  if (FcFontSet* matches = FcFontSort(config, wanted, FcTrue, nullptr, &result)) {
    for (const FcPattern* match : std::span(matches->fonts, static_cast<size_t>(matches->nfont))) {
      FcChar8* file = nullptr;
      int index = 0;
      FcPatternGetInteger(match, FC_INDEX, 0, &index);
      // A match without a file name is skipped; one without an index keeps 0.
      if (FcPatternGetString(match, FC_FILE, 0, &file) == FcResultMatch)
        found.push_back({reinterpret_cast<char*>(file), index});
    }
    FcFontSetDestroy(matches);
  }
  FcPatternDestroy(wanted);
  return found;
}

std::vector<font::File> systemFonts() {
  FcConfig* config = FcInitLoadConfigAndFonts();
  std::vector<font::File> fonts = matching(config, "sans-serif:lang=zh-cn"), emoji = matching(config, "emoji");
  // Emoji go second: text fonts A and B with the emoji font E give A, E, B. Ordinary text still
  // meets A first.
  if (!fonts.empty() && !emoji.empty()) fonts.insert(fonts.begin() + 1, emoji.front());
  FcConfigDestroy(config);
  return fonts;
}

const bool kFindsFonts = (font::setFinder(&systemFonts), true);

}  // namespace
