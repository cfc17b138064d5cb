#include <fontconfig/fontconfig.h>

#include "engine/draw/fontfile.h"

namespace {

font::File systemFont() {
  font::File found;
  FcConfig* config = FcInitLoadConfigAndFonts();
  FcPattern* wanted = FcNameParse(reinterpret_cast<const FcChar8*>("sans-serif:lang=zh-cn"));
  FcConfigSubstitute(config, wanted, FcMatchPattern);
  FcDefaultSubstitute(wanted);
  FcResult result;
  if (FcPattern* match = FcFontMatch(config, wanted, &result)) {
    FcChar8* file = nullptr;
    if (FcPatternGetString(match, FC_FILE, 0, &file) == FcResultMatch) found.path = reinterpret_cast<char*>(file);
    FcPatternGetInteger(match, FC_INDEX, 0, &found.index);
    FcPatternDestroy(match);
  }
  FcPatternDestroy(wanted);
  FcConfigDestroy(config);
  return found;
}

const bool kFindsFont = (font::setFinder(&systemFont), true);

}  // namespace
