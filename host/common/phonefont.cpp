#include "host/common/phonefont.h"

#include "engine/base/files.h"

font::File phoneFont() {
  constexpr int kSimplifiedChinese = 2;
  if (std::string own = files::findShipped("fonts/default.ttf"); !own.empty()) return {own};
  return {"/system/fonts/NotoSansCJK-Regular.ttc", kSimplifiedChinese};
}
