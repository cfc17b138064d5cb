#include <fontconfig/fontconfig.h>

#include <span>

#include "engine/draw/fontfile.h"

namespace {

// The fonts that fit a description, best first; after the first one only those that bring further signs.
std::vector<font::File> matching(const char* description) {
  std::vector<font::File> found;
  FcPattern* wanted = FcNameParse(reinterpret_cast<const FcChar8*>(description));
  FcConfigSubstitute(nullptr, wanted, FcMatchPattern);
  FcDefaultSubstitute(wanted);
  FcResult result;
  if (FcFontSet* matches = FcFontSort(nullptr, wanted, FcTrue, nullptr, &result)) {
    for (const FcPattern* match : std::span(matches->fonts, static_cast<size_t>(matches->nfont))) {
      FcChar8* file = nullptr;
      int index = 0;
      FcPatternGetInteger(match, FC_INDEX, 0, &index);
      if (FcPatternGetString(match, FC_FILE, 0, &file) == FcResultMatch)
        found.push_back({reinterpret_cast<char*>(file), index});
    }
    FcFontSetDestroy(matches);
  }
  FcPatternDestroy(wanted);
  return found;
}

constexpr const char* kChinese = "sans-serif:lang=zh-cn";

font::File firstFont() {
  const std::vector<font::File> found = matching(kChinese);
  return found.empty() ? font::File{} : found.front();
}

std::vector<font::File> otherFonts() {
  std::vector<font::File> fonts = matching("emoji"), texts = matching(kChinese);
  if (fonts.size() > 1) fonts.resize(1);
  fonts.insert(fonts.end(), texts.begin(), texts.end());
  return fonts;
}

const bool kFindsFonts = (font::setFinder(&firstFont, &otherFonts), true);

}  // namespace
