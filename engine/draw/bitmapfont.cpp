/*
 * Reads bitmap fonts from their text description and keeps one shared object per name. Loading
 * looks in a table first; on a miss it reads the file, parses it line by line and stores the
 * result only if it is usable. The table itself holds a reference to each font, so unused ones
 * stay until they are dropped explicitly or the files change.
 */
#include "engine/draw/bitmapfont.h"

#include "engine/base/dictionary.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/text.h"

namespace {

// Allocated once and not deleted, so no destructor runs for it at program exit.
TextDictionary<BitmapFont>& fonts() {
  static auto& all = *new TextDictionary<BitmapFont>;
  return all;
}

// Returns the value after "name=" in a line, without quotes.
std::string_view value(std::string_view line, std::string_view name) {
  // A match counts only between a space and "=", so "id" is not found inside "width=", nor "x" in
  // "xoffset=".
  for (size_t at = line.find(name); at != line.npos; at = line.find(name, at + 1)) {
    const size_t end = at + name.size();
    if (at == 0 || line[at - 1] != ' ' || end >= line.size() || line[end] != '=') continue;
    std::string_view rest = line.substr(end + 1);
    if (!rest.starts_with('"')) return rest.substr(0, rest.find_first_of(" \r"));
    rest.remove_prefix(1);
    return rest.substr(0, rest.find('"'));
  }
  return {};
}

}  // namespace

Ref<BitmapFont> BitmapFont::parse(std::string_view text, std::string_view name) {
  auto font = make<BitmapFont>();
  while (!text.empty()) {
    const std::string_view line = text.substr(0, text.find('\n'));
    // The last line may lack a newline; removing more than is left would be undefined.
    text.remove_prefix(std::min(text.size(), line.size() + 1));
    const auto number = [&](std::string_view key) {
      return static_cast<float>(std::clamp(toInt(value(line, key)), -16384, 16384));
    };
    if (line.starts_with("char ")) {
      font->signs[static_cast<char32_t>(toInt(value(line, "id")))] = {
          {number("x"), number("y"), number("width"), number("height")},
          number("xoffset"),
          number("yoffset"),
          number("xadvance")};
    } else if (line.starts_with("kerning ")) {
      const auto first = static_cast<uint32_t>(toInt(value(line, "first")));
      const auto second = static_cast<uint32_t>(toInt(value(line, "second")));
      // Widened before the shift, since shifting 32 bits by 32 is undefined. The pair 65, 86
      // becomes 65 << 32 | 86.
      font->kerning[static_cast<uint64_t>(first) << 32 | second] = number("amount");
    } else if (line.starts_with("common ")) {
      font->line = number("lineHeight");
    } else if (line.starts_with("page ") && !font->page) {
      const std::string file(value(line, "file"));
      // Without a slash, rfind gives npos, and npos + 1 wraps to 0: the folder is empty.
      const std::string beside = std::string(name.substr(0, name.rfind('/') + 1)) + file;
      font->page = pictures::load(files::exists(beside) ? beside : file);
    }
  }
  if (!font->page || font->line <= 0 || font->signs.empty()) return {};
  return font;
}

Ref<BitmapFont> BitmapFont::load(std::string_view name) {
  if (name.empty()) return {};
  static int version = 0;
  if (files::changedSince(version)) fonts().clear();
  if (BitmapFont* known = fonts().at(name)) return Ref<BitmapFont>(known);
  const auto text = files::read(name);
  Ref<BitmapFont> font = text ? parse(*text, name) : Ref<BitmapFont>();
  // Failures are not stored, so the next call tries the file again.
  if (font)
    fonts().set(std::string(name), font);
  else
    logWarnOnce((text ? "broken font: " : "no font: ") + std::string(name));
  return font;
}

void BitmapFont::dropUnused() {
  // A count of 1 means that only the table still holds the font.
  for (const std::string& name : fonts().keys())
    if (fonts().at(name)->keepers() == 1) fonts().remove(name);
}
