/*
 * Builds the list of fonts from the phone's own XML font list. Each family gives at most one font,
 * which is sorted by language into Chinese, emoji or others; a group that stays empty gets fixed
 * file names instead.
 */
#include "host/common/phonefont.h"

#include <tinyxml2.h>

#include <algorithm>

#include "engine/base/files.h"

namespace {

constexpr int kSimplifiedChinese = 2;  // its index in the font collection that most phones have

// Returns the upright font of regular weight in a family. Fonts with "fallbackFor" are its serif ones.
const tinyxml2::XMLElement* regular(const tinyxml2::XMLElement& family) {
  const auto* font = family.FirstChildElement("font");
  for (const auto* one = font; one; one = one->NextSiblingElement("font"))
    if (one->IntAttribute("weight", 400) == 400 && !one->Attribute("style", "italic") && !one->Attribute("fallbackFor"))
      return one;
  // Without a match the first font stands in: of the weights 300 and 700, the one listed first.
  // Null if the family has none.
  return font;
}

}  // namespace

std::vector<font::File> phoneFonts(const std::string& system) {
  const std::string folder = system + "/fonts/";
  std::vector<font::File> chinese, emoji, others;
  // The second one is for phones up to Android 14.
  for (const char* list : {"/etc/font_fallback.xml", "/etc/fonts.xml"}) {
    tinyxml2::XMLDocument document;
    // A missing or malformed list leads to the next one; the first that can be read ends the
    // search, even if it names no fonts.
    if (document.LoadFile((system + list).c_str()) || !document.RootElement()) continue;
    for (const auto* family = document.RootElement()->FirstChildElement("family"); family;
         family = family->NextSiblingElement("family")) {
      const auto* font = regular(*family);
      if (!font || !font->GetText()) continue;
      std::string name = font->GetText();
      // The XML text may have line breaks and indentation around the file name.
      std::erase_if(name, [](unsigned char c) { return c <= ' '; });
      const char* given = family->Attribute("lang");
      const std::string_view language = given ? given : "";
      // "und-Zsye" is emoji, while "zh-Hant", "ja" and families without a language go to the
      // others.
      auto& kind = language.starts_with("zh-Hans") ? chinese : language.ends_with("Zsye") ? emoji : others;
      kind.push_back({folder + name, font->IntAttribute("index")});
    }
    break;
  }
  if (chinese.empty())
    chinese = {{folder + "NotoSansCJK-Regular.ttc", kSimplifiedChinese}, {folder + "DroidSansFallback.ttf"}};
  if (others.empty()) others = {{folder + "Roboto-Regular.ttf"}};
  if (emoji.empty()) emoji = {{folder + "NotoColorEmoji.ttf"}};
  std::vector<font::File> all;
  if (std::string own = files::findShipped("fonts/default.ttf"); !own.empty()) all.push_back({own});
  for (const auto& fonts : {chinese, emoji, others}) all.insert(all.end(), fonts.begin(), fonts.end());
  return all;
}
