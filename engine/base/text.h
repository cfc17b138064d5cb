#pragma once
#include <string>
#include <string_view>
#include <type_traits>
#include <variant>
#include <vector>

// Fills in printf-like formats that come from tables; a wrong format does no harm. Supported are %d, %i, %u, %lld, %s,
// %f, %x, %c with flags, width and precision, and %%. Each argument is converted to the type of its placeholder. A
// placeholder without an argument stays in the text.
using Argument = std::variant<long long, double, std::string_view>;
std::string formatArguments(std::string_view text, const Argument* arguments, size_t count);

inline Argument argument(std::string_view text) { return text; }
inline Argument argument(const std::string& text) { return std::string_view(text); }
inline Argument argument(const char* text) { return std::string_view(text ? text : ""); }
template <class T>
requires(std::is_arithmetic_v<T> || std::is_enum_v<T>) Argument argument(T number) {
  if constexpr (std::is_floating_point_v<T>)
    return static_cast<double>(number);
  else
    return static_cast<long long>(number);
}

template <class... A>
std::string formatted(std::string_view text, const A&... arguments) {
  const Argument all[] = {argument(arguments)..., Argument{}};
  return formatArguments(text, all, sizeof...(A));
}

// Read a number like atoi() in C: blanks, a sign, then digits; 0 if there are none. The result is limited to the range
// of the type.
int toInt(std::string_view text);
long long toLong(std::string_view text);
double toDouble(std::string_view text);

// Returns the code points of a UTF-8 text; invalid bytes become U+FFFD.
std::u32string codePoints(std::string_view text);
std::string utf8(char32_t point);
std::string lowered(std::string text);  // changes only A to Z
std::string replaceAll(std::string text, std::string_view from, std::string_view to);

// Splits at each character that is in "separators"; several in a row count as one: "#1##2#" gives "", "1", "2".
std::vector<std::string> splitText(std::string_view text, std::string_view separators);
// Reads lists such as "1-20-300#2-30-400" and returns the numbers of each entry. Entries with more or fewer than "size"
// numbers are left out; with a size of 0 all are returned.
std::vector<std::vector<int>> splitNumbers(std::string_view text, std::string_view outer, std::string_view inner,
                                           size_t size = 0);
