#include "engine/base/text.h"

#include <charconv>
#include <climits>
#include <cmath>
#include <cstdio>
#include <cstdlib>

namespace {

// 9e18 is just below the largest long long (about 9.22e18), so the cast cannot overflow. Larger
// values give 0, and so does NaN, because its comparison is false.
long long whole(const Argument& a) {
  if (auto* number = std::get_if<long long>(&a)) return *number;
  if (auto* real = std::get_if<double>(&a)) return std::abs(*real) < 9e18 ? static_cast<long long>(*real) : 0;
  return toLong(std::get<std::string_view>(a));
}

double real(const Argument& a) {
  if (auto* number = std::get_if<long long>(&a)) return static_cast<double>(*number);
  if (auto* value = std::get_if<double>(&a)) return *value;
  return toDouble(std::get<std::string_view>(a));
}

// "%g" keeps six significant digits and drops trailing zeros: 2.0 becomes "2" and 0.5 stays "0.5".
std::string words(const Argument& a) {
  if (auto* number = std::get_if<long long>(&a)) return std::to_string(*number);
  if (auto* value = std::get_if<double>(&a)) {
    char buffer[64];
    return {buffer, static_cast<size_t>(std::snprintf(buffer, sizeof buffer, "%g", *value))};
  }
  return std::string(std::get<std::string_view>(a));
}

}  // namespace

// Rebuilds each placeholder from its checked parts instead of passing the caller's format to
// snprintf(). "%5.2f" with the text "3.14159" gives the head "%5.2", the number 3.14159 and the
// result " 3.14".
std::string formatArguments(std::string_view text, const Argument* arguments, size_t count) {
  std::string out;
  out.reserve(text.size() + 16);
  size_t used = 0;
  for (size_t i = 0; i < text.size(); ++i) {
    if (text[i] != '%') {
      out += text[i];
      continue;
    }
    if (i + 1 < text.size() && text[i + 1] == '%') {
      out += '%';
      ++i;
      continue;
    }
    size_t at = i + 1;
    std::string flags;
    while (at < text.size() && std::string_view("-+ #0").find(text[at]) != std::string_view::npos) flags += text[at++];
    int width = 0, precision = -1;  // at most 200, so that every number fits into "buffer"
    while (at < text.size() && text[at] >= '0' && text[at] <= '9') width = std::min(width * 10 + text[at++] - '0', 200);
    if (at < text.size() && text[at] == '.') {
      precision = 0;
      for (++at; at < text.size() && text[at] >= '0' && text[at] <= '9'; ++at)
        precision = std::min(precision * 10 + text[at] - '0', 200);
    }
    // Skips a length such as "ll", since the argument knows its own type.
    while (at < text.size() && std::string_view("lhqzjt").find(text[at]) != std::string_view::npos) ++at;
    const char kind = at < text.size() ? text[at] : 0;
    // No argument is used up in this case. Only the '%' is copied here, and the loop then copies
    // the rest as plain text: "50% off" stays as it is, since the blank counts as a flag but 'o'
    // is not supported.
    if (!kind || std::string_view("diuxXcsfFgGeE").find(kind) == std::string_view::npos || used >= count) {
      out += '%';  // the placeholder stays in the text
      continue;
    }
    const Argument& value = arguments[used++];
    // A width of 0 means that none was given, while a precision of 0 is a real one ("%.0f"); hence
    // -1 stands for a missing precision.
    const std::string head =
        "%" + flags + (width ? std::to_string(width) : "") + (precision >= 0 ? "." + std::to_string(precision) : "");
    char buffer[1024];
    if (kind == 's') {
      std::string word = words(value);
      // Precision and width count bytes here, not characters.
      if (precision >= 0) word.resize(std::min<size_t>(word.size(), precision));
      const size_t pad = word.size() < static_cast<size_t>(width) ? width - word.size() : 0;
      const bool left = flags.find('-') != std::string::npos;
      out += left ? word + std::string(pad, ' ') : std::string(pad, ' ') + word;
    } else if (kind == 'c') {
      // A text is inserted whole, and a number is taken as a code point. Width and flags have no
      // effect on %c.
      if (auto* word = std::get_if<std::string_view>(&value))
        out += *word;
      else
        out += utf8(static_cast<char32_t>(whole(value)));
    } else if (std::string_view("fFgGeE").find(kind) != std::string_view::npos) {
      std::snprintf(buffer, sizeof buffer, (head + kind).c_str(), real(value));
      out += buffer;
    } else {
      // whole() returns a long long, so the length must be "ll" whatever the format said.
      std::snprintf(buffer, sizeof buffer, (head + "ll" + kind).c_str(), whole(value));
      out += buffer;
    }
    i = at;
  }
  return out;
}

long long toLong(std::string_view text) {
  size_t at = text.find_first_not_of(" \t\r\n\v\f");
  if (at == std::string_view::npos) return 0;
  // std::from_chars() accepts a minus sign but neither blanks nor a plus sign, so both are skipped
  // by hand.
  if (text[at] == '+') ++at;
  long long value = 0;
  auto [end, error] = std::from_chars(text.data() + at, text.data() + text.size(), value);
  // On overflow from_chars() leaves the value unchanged, so the sign decides which limit is
  // returned.
  if (error == std::errc::result_out_of_range) return text[at] == '-' ? LLONG_MIN : LLONG_MAX;
  return value;
}

// Goes through long long so that large values are limited instead of wrapped: "3000000000" gives
// 2147483647.
int toInt(std::string_view text) {
  const long long value = toLong(text);
  return static_cast<int>(std::min<long long>(std::max<long long>(value, INT_MIN), INT_MAX));
}

// The copy supplies the final zero that strtod() needs and a string_view may lack. "inf", "nan"
// and "1e999" give 0.
double toDouble(std::string_view text) {
  const double value = std::strtod(std::string(text).c_str(), nullptr);
  return std::isfinite(value) ? value : 0;
}

std::u32string codePoints(std::string_view text) {
  std::u32string out;
  out.reserve(text.size());
  for (size_t i = 0; i < text.size();) {
    const unsigned char lead = text[i];
    // Number of bytes that follow the lead byte; -1 for bytes that cannot start a character. 0xC0
    // and 0xC1 are among these, since they could only begin overlong forms.
    const int more = lead < 0x80 ? 0 : lead >= 0xF0 && lead < 0xF8 ? 3 : lead >= 0xE0 ? 2 : lead >= 0xC2 ? 1 : -1;
    // The mask keeps the payload of the lead byte. E2 82 AC: 0xE2 & 0x0F is 2, then 2 << 6 | 2 is
    // 0x82, and 0x82 << 6 | 0x2C is 0x20AC.
    char32_t point = more <= 0 ? lead : lead & (0x3F >> more);
    bool good = more >= 0 && lead < 0xF8 && i + more < text.size();
    for (int k = 1; good && k <= more; ++k) {
      const unsigned char next = text[i + k];
      good = (next & 0xC0) == 0x80;
      point = point << 6 | (next & 0x3F);
    }
    // Rejects values above the Unicode range, surrogates, and characters written with more bytes
    // than they need.
    good = good && point <= 0x10FFFF && !(point >= 0xD800 && point < 0xE000) && !(more == 2 && point < 0x800) &&
           !(more == 3 && point < 0x10000);
    out += good ? point : 0xFFFD;
    // After an error only one byte is skipped, so a valid character right behind a broken one is
    // still found.
    i += good ? more + 1 : 1;
  }
  return out;
}

std::string utf8(char32_t point) {
  if (point < 0x80) return {static_cast<char>(point)};
  if (point < 0x800) return {static_cast<char>(0xC0 | point >> 6), static_cast<char>(0x80 | (point & 0x3F))};
  if (point < 0x10000)
    return {static_cast<char>(0xE0 | point >> 12), static_cast<char>(0x80 | (point >> 6 & 0x3F)),
            static_cast<char>(0x80 | (point & 0x3F))};
  return {static_cast<char>(0xF0 | (point >> 18 & 7)), static_cast<char>(0x80 | (point >> 12 & 0x3F)),
          static_cast<char>(0x80 | (point >> 6 & 0x3F)), static_cast<char>(0x80 | (point & 0x3F))};
}

std::string lowered(std::string text) {
  for (char& letter : text)
    if (letter >= 'A' && letter <= 'Z') letter = static_cast<char>(letter - 'A' + 'a');
  return text;
}

// The search goes on behind the inserted text, so it ends even if "to" contains "from". Replacing
// "aa" by "a" in "aaa" gives "aa".
std::string replaceAll(std::string text, std::string_view from, std::string_view to) {
  if (from.empty()) return text;
  for (size_t at = 0; (at = text.find(from, at)) != std::string::npos; at += to.size())
    text.replace(at, from.size(), to);
  return text;
}

// An empty text gives one empty piece, not an empty list. Separators at the end add no piece.
std::vector<std::string> splitText(std::string_view text, std::string_view separators) {
  std::vector<std::string> pieces;
  for (size_t at = 0; at != text.npos;) {
    const size_t end = text.find_first_of(separators, at);
    pieces.emplace_back(text.substr(at, end - at));
    at = end == text.npos ? end : text.find_first_not_of(separators, end);
  }
  return pieces;
}

std::vector<std::vector<int>> splitNumbers(std::string_view text, std::string_view outer, std::string_view inner,
                                           size_t size) {
  std::vector<std::vector<int>> entries;
  for (const std::string& piece : splitText(text, outer)) {
    std::vector<int> entry;
    for (const std::string& number : splitText(piece, inner)) entry.push_back(toInt(number));
    // The empty piece of an empty text reads as the single number 0, so an empty text gives {{0}}
    // with a size of 0 and nothing with a size of 3.
    if (size == 0 || entry.size() == size) entries.push_back(std::move(entry));
  }
  return entries;
}
