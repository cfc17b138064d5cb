#pragma once
#include <algorithm>
#include <string>
#include <string_view>
#include <vector>

#include "Data/Records/TimeVo.h"
#include "engine/base/text.h"
#include "engine/scene/geometry.h"

class Node;

// Small helpers for time, numbers and texts that every feature uses.
namespace Util {

// ---- time and dates
void getTime(long long seconds, TimeVo& time);  // seconds since 1970
int getTimeForSec(const TimeVo& time);          // seconds since midnight
long long getSystemCurrentTime();               // milliseconds since 1970, by the phone's own clock
bool isLead(int year);
int isMon(int year, int month);  // days of the year before the month; month 13: the whole year
void getTimeWithString(std::string_view text, TimeVo& time);  // "12:30:05"
// Type 0: 2019/03/07, 1: with the hour, 2: hour and minute, 3: hour, minute and second.
std::string formatTime(const TimeVo& time, int type);
std::string formatTime(long long seconds, int type);
std::string formatTime(std::string_view seconds, int type);

// ---- numbers
long long getLongLong(std::string_view text);
std::string getFourDig(long long number);  // 12.35k, 3000m
std::string shortNumber(long long value);  // the same, but digits are cut, never rounded: 12.34k
std::string getFormatIntText(int number);  // 2,500,000

// ---- texts
inline std::vector<std::string> split(std::string_view text, std::string_view separators) {
  return splitText(text, separators);
}
void split(std::string_view text, std::string_view separators, std::vector<std::string>& pieces);  // adds to the pieces
inline std::vector<std::vector<int>> numbers(std::string_view text, std::string_view outer, std::string_view inner,
                                             size_t size = 0) {
  return splitNumbers(text, outer, inner, size);
}
std::string replace(std::string text, std::string_view from, std::string_view to);
std::string getStrBySid(std::string name, int channel, int serverId);  // a team's name with the mark of its server
// These three count characters instead of bytes.
int getStrLength(std::string_view text);
std::string getStrByLength(std::string_view text, size_t length);
std::string getStrByLengthAndPos(std::string_view text, size_t length, int start);
std::string UrlEncode(std::string& text);  // encodes blanks and everything beyond ASCII; also replaces "text" itself

// Puts the value before the first element for which before(value, element) holds, else at the end.
template <class T, class F>
void insertSorted(std::vector<T>& sorted, T value, F&& before) {
  auto place = std::find_if(sorted.begin(), sorted.end(), [&](const T& element) { return before(value, element); });
  sorted.insert(place, std::move(value));
}
// Sorts the array. Equal elements keep their order, even if the comparison returns true for them.
template <class T, class F>
void arraySort(std::vector<T>& array, F&& before) {
  std::vector<T> sorted;
  sorted.reserve(array.size());
  for (T& element : array) insertSorted(sorted, std::move(element), before);
  array = std::move(sorted);
}

// ---- the phone, through the app around the game
void toast(const std::string& text);  // the phone's own toast; the game's is CommonTip
void showWebView(const std::string& url);
void showWebWithBroser(const std::string& url);
void visitClipBoard(const std::string& text);
int getNetWorkStatus();  // 1: paid mobile data
int getBattery();        // percent
std::string getDeviceId();
long long getNow();  // milliseconds, for addresses that must not be cached
// Nothing calls these:
inline int getDeviceNotchHeight() { return 0; }
inline void onShowFloat(int) {}
inline void onHideFloat(int) {}

// Returns whether a point of the window hits a visible part of the picture; true if the picture cannot be read.
bool alphaTouchCheck(const Node& view, Vec window, const std::string& picture);

}  // namespace Util
