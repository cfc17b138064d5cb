/*
 * Converts clock values and numbers into texts and cuts, joins or encodes texts. The overloads of
 * formatTime lead into one another: a text becomes a number, getTime turns the number into a
 * TimeVo, and the TimeVo becomes the result. The functions that count characters rely on
 * characterSize, which steps through UTF-8 by its lead bytes. Nothing is kept between calls.
 */
#include "Util/Helpers/Util.h"

#include "engine/base/clock.h"
#include "engine/base/text.h"

namespace Util {
namespace {

// Returns the number of bytes of the character that begins with this byte.
size_t characterSize(char lead) {
  // Where char is signed, bytes above 127 would be negative without the cast and count as one-byte
  // characters. A continuation byte gives 1, so a walk over broken text still moves on.
  const auto byte = static_cast<unsigned char>(lead);
  if (byte >= 0xFC) return 6;
  if (byte >= 0xF8) return 5;
  if (byte >= 0xF0) return 4;
  if (byte >= 0xE0) return 3;
  return byte >= 0xC0 ? 2 : 1;
}

// Returns the byte position after count more characters. A character cut off at the end of the
// text would carry the position past it; std::min brings it back, since substr throws for a start
// beyond the end.
size_t skipCharacters(std::string_view text, size_t at, size_t count) {
  for (; count > 0 && at < text.size(); --count) at += characterSize(text[at]);
  return std::min(at, text.size());
}

}  // namespace

void getTime(long long seconds, TimeVo& time) {
  // std::tm counts years from 1900, months from 0 and Sunday as 0; TimeVo gets the full year,
  // months from 1 and Sunday as 7.
  const std::tm date = wallClock::date(seconds);
  time.setYear(date.tm_year + 1900);
  time.setMonth(date.tm_mon + 1);
  time.setDay(date.tm_mday);
  time.setHour(date.tm_hour);
  time.setMinute(date.tm_min);
  time.setSecond(date.tm_sec);
  time.setWeekDay(date.tm_wday ? date.tm_wday : 7);
}

int getTimeForSec(const TimeVo& time) {
  return static_cast<int>(time.getHour() * 3600LL + time.getMinute() * 60LL + time.getSecond());
}

long long getSystemCurrentTime() { return wallClock::milliseconds(); }

bool isLead(int year) { return (year % 4 == 0 && year % 100 != 0) || year % 400 == 0; }

int isMon(int year, int month) {
  constexpr int kBefore[] = {0, 0, 31, 59, 90, 120, 151, 181, 212, 243, 273, 304, 334, 365};
  // The month itself is the index, and clamp keeps it within the 14 entries. The leap day counts
  // from March on: March 2020 gives 59 + 1 = 60, month 13 gives 366.
  return kBefore[std::clamp(month, 0, 13)] + (month > 2 && isLead(year));
}

void getTimeWithString(std::string_view text, TimeVo& time) { time.readClock(text); }

std::string formatTime(const TimeVo& time, int type) {
  std::string text = formatted("%04d/%02d/%02d", time.getYear(), time.getMonth(), time.getDay());
  if (type > 0) text += formatted(" %02d", time.getHour());
  if (type > 1) text += formatted(":%02d", time.getMinute());
  if (type > 2) text += formatted(":%02d", time.getSecond());
  return text;
}

std::string formatTime(long long seconds, int type) {
  TimeVo time;
  getTime(seconds, time);
  return formatTime(time, type);
}

std::string formatTime(std::string_view seconds, int type) { return formatTime(getLongLong(seconds), type); }

long long getLongLong(std::string_view text) { return toLong(text); }

// The unit stays k up to 10 million, so 2,500,000 becomes 2500k. Decimals are rounded by the
// format, whole units are cut by the integer division.
std::string getFourDig(long long number) {
  const float part = static_cast<float>(number);
  if (number < 10'000) return std::to_string(number);
  if (number < 100'000) return formatted("%.2fk", part / 1000.0f);
  if (number < 1'000'000) return formatted("%.1fk", part / 1000.0f);
  if (number < 10'000'000) return formatted("%dk", number / 1000);
  if (number < 100'000'000) return formatted("%.2fm", part / 1000000.0f);
  if (number < 1'000'000'000) return formatted("%.1fm", part / 1000000.0f);
  return formatted("%dm", number / 1'000'000);
}

std::string shortNumber(long long value) {
  if (value < 10'000) return std::to_string(value);
  const bool millions = value >= 10'000'000;
  const long long unit = millions ? 1'000'000 : 1000, whole = value / unit;
  // Adding 100 preserves a leading zero: 12,045 leaves 45, which is 4 hundredths, so 104 becomes
  // "04" and the result 12.04k.
  const std::string hundredths = std::to_string(100 + value % unit * 100 / unit).substr(1);
  const std::string fraction = whole < 100 ? "." + hundredths : whole < 1000 ? "." + hundredths.substr(0, 1) : "";
  return std::to_string(whole) + fraction + (millions ? "m" : "k");
}

std::string getFormatIntText(int number) {
  std::string text = std::to_string(number);
  const int first = number < 0 ? 1 : 0;
  // Going from the end keeps the remaining positions valid. The bound prevents a comma at the
  // front or right after a minus sign: -123456 becomes -123,456.
  for (int at = static_cast<int>(text.size()) - 3; at > first; at -= 3) text.insert(static_cast<size_t>(at), 1, ',');
  return text;
}

void split(std::string_view text, std::string_view separators, std::vector<std::string>& pieces) {
  std::ranges::move(splitText(text, separators), std::back_inserter(pieces));
}

std::string replace(std::string text, std::string_view from, std::string_view to) {
  return replaceAll(std::move(text), from, to);
}

std::string getStrBySid(std::string name, int channel, int serverId) {
  if (name.empty()) return name;
  if (channel == 1) name += "_S" + std::to_string(serverId);
  if (channel == 101) name += "_A" + std::to_string(serverId);
  return name;
}

int getStrLength(std::string_view text) {
  int count = 0;
  for (size_t at = 0; at < text.size(); at += characterSize(text[at])) ++count;
  return count;
}

std::string getStrByLength(std::string_view text, size_t length) {
  return std::string(text.substr(0, skipCharacters(text, 0, length)));
}

std::string getStrByLengthAndPos(std::string_view text, size_t length, int start) {
  // A negative start counts as 0; one past the end gives an empty text.
  const size_t begin = skipCharacters(text, 0, static_cast<size_t>(std::max(start, 0)));
  return std::string(text.substr(begin, skipCharacters(text, begin, length) - begin));
}

std::string UrlEncode(std::string& text) {
  // Collected separately because the loop still reads text. The result has no blanks or bytes
  // above 127, so encoding it again changes nothing.
  std::string encoded;
  for (const char letter : text) {
    const auto byte = static_cast<unsigned char>(letter);
    if (byte == ' ' || byte > 127)
      encoded += formatted("%%%02X", byte);
    else
      encoded += letter;
  }
  return text = encoded;
}

}  // namespace Util
