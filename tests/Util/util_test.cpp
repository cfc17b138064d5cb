/*
 * Pins down the results of the text, number, date and digest helpers, mostly with tables of inputs
 * and expected outputs that cover limits and malformed input. Dates are built by one function in a
 * fixed time zone, so they don't depend on the machine's. Tests that compare with the game clock
 * set the shared server time first.
 */
#include "Util/Helpers/Util.h"

#include <gtest/gtest.h>

#include "Net/ZpCrypto.h"
#include "Util/Clock/Moments.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/base/clock.h"

namespace {

using Pieces = std::vector<std::string>;

// Takes the fields as a time eight hours ahead of UTC: timegm reads them as UTC, and taking off 8
// hours corrects that. secondsAt(1970, 1, 1, 8) is 0.
long long secondsAt(int year, int month, int day, int hour = 0, int minute = 0, int second = 0) {
  std::tm time{};
  time.tm_year = year - 1900;
  time.tm_mon = month - 1;
  time.tm_mday = day;
  time.tm_hour = hour;
  time.tm_min = minute;
  time.tm_sec = second;
  return timegm(&time) - 8 * 3600;
}

TEST(Util, SplittingATextTreatsSeveralSeparatorsAsOne) {
  // A separator at the end adds no empty piece, but one at the start does, and an empty text still
  // gives one empty piece. Without separators the text stays whole.
  const struct {
    const char *text, *separators;
    Pieces pieces;
  } cases[] = {{"1#2##3#", "#", {"1", "2", "3"}}, {"#1", "#", {"", "1"}}, {"", "#", {""}},       {"#", "#", {""}},
               {"1-2#3", "-#", {"1", "2", "3"}},  {"a-b", "", {"a-b"}},   {"-5", "-", {"", "5"}}};
  for (const auto& c : cases) EXPECT_EQ(Util::split(c.text, c.separators), c.pieces) << c.text;
  Pieces kept = {"x", "y"};
  // This overload appends to the pieces that are already there.
  Util::split("1", "#", kept);
  EXPECT_EQ(kept, (Pieces{"x", "y", "1"}));
  // Groups without exactly three fields are dropped, here "4-5". A field that is no number becomes
  // 0, and one too large for an int becomes the largest int.
  EXPECT_EQ(Util::numbers("1-2-3#4-5#x-6-99999999999", "#", "-", 3),
            (std::vector<std::vector<int>>{{1, 2, 3}, {0, 6, 2147483647}}));
}

TEST(Util, NumbersAreShortenedAndGrouped) {
  // Decimals shrink as the number grows within a unit, and are chosen before rounding: 99999 is
  // 99.999 thousand, still gets two decimals, and so reads 100.00k, not 100.0k.
  const std::pair<long long, const char*> cases[] = {
      {-5, "-5"},          {9999, "9999"},     {10000, "10.00k"},     {12345, "12.35k"},     {99999, "100.00k"},
      {999999, "1000.0k"}, {2500000, "2500k"}, {99999999, "100.00m"}, {3000000000, "3000m"}, {123456789, "123.5m"}};
  for (const auto& [number, text] : cases) EXPECT_EQ(Util::getFourDig(number), text);
  // The minus sign must not count as a digit, or -100 would become "-,100".
  const std::pair<int, const char*> grouped[] = {
      {0, "0"}, {999, "999"}, {1000, "1,000"}, {2500000, "2,500,000"}, {-100, "-100"}, {-1000, "-1,000"}};
  for (const auto& [number, text] : grouped) EXPECT_EQ(Util::getFormatIntText(number), text);
  EXPECT_EQ(Util::getLongLong("30000000000"), 30000000000);
  EXPECT_EQ(Util::getLongLong("none"), 0);
}

TEST(Util, LengthsCountCharactersInPlaceOfBytes) {
  // Three characters of three bytes each and two of one byte: 11 bytes, but 5 characters.
  const std::string text = "足球队ab";
  EXPECT_EQ(Util::getStrLength(text), 5);
  EXPECT_EQ(Util::getStrByLength(text, 2), "足球");
  EXPECT_EQ(Util::getStrByLength(text, 9), text);
  // The length comes before the position, which counts from 0. A length beyond the end is cut, and
  // a position at the end gives an empty text.
  EXPECT_EQ(Util::getStrByLengthAndPos(text, 10, 3), "ab");
  EXPECT_EQ(Util::getStrByLengthAndPos(text, 2, 1), "球队");
  EXPECT_EQ(Util::getStrByLengthAndPos(text, 1, 5), "");
  // Seven bytes are two whole characters and the first byte of a third, which counts as one more.
  EXPECT_EQ(Util::getStrLength(text.substr(0, 7)), 3);  // ends inside a character
  EXPECT_EQ(Util::getStrByLength(text.substr(0, 7), 3), text.substr(0, 7));
}

TEST(Util, TextsAreReplacedNamedByServerAndEncoded) {
  EXPECT_EQ(Util::replace("aXbXc", "X", "YY"), "aYYbYYc");
  // Matches are taken from the left and don't overlap: the first two letters become "b", and the
  // third stays.
  EXPECT_EQ(Util::replace("aaa", "aa", "b"), "ba");
  EXPECT_EQ(Util::getStrBySid("", 1, 12), "");
  EXPECT_EQ(Util::getStrBySid("Tiger", 1, 12), "Tiger_S12");
  EXPECT_EQ(Util::getStrBySid("Tiger", 101, 12), "Tiger_A12");
  EXPECT_EQ(Util::getStrBySid("Tiger", 2, 12), "Tiger");
  // Needs a variable, because the encoding also changes its argument in place.
  std::string address = "a=1&b c\xE4";
  EXPECT_EQ(Util::UrlEncode(address), "a=1&b%20c%E4");
  EXPECT_EQ(address, "a=1&b%20c%E4");
}

TEST(Util, SortingKeepsTheOrderOfEqualElements) {
  std::vector<std::pair<int, char>> array = {{1, 'a'}, {3, 'b'}, {1, 'c'}, {2, 'd'}};
  // The comparison puts larger numbers first; 'a' and 'c' share the number 1 and must stay in that
  // order.
  Util::arraySort(array, [](const auto& a, const auto& b) { return a.first > b.first; });
  EXPECT_EQ(array, (std::vector<std::pair<int, char>>{{3, 'b'}, {2, 'd'}, {1, 'a'}, {1, 'c'}}));
}

TEST(Util, DatesAndTimesAreReadAndFormatted) {
  TimeVo time;
  Util::getTime(secondsAt(2019, 3, 10, 9, 5, 2), time);  // a Sunday
  EXPECT_EQ(time.getWeekDay(), 7);
  EXPECT_EQ(Util::getTimeForSec(time), 9 * 3600 + 5 * 60 + 2);
  const char* formats[] = {"2019/03/10", "2019/03/10 09", "2019/03/10 09:05", "2019/03/10 09:05:02",
                           "2019/03/10 09:05:02"};
  for (int type = 0; type < 5; ++type) EXPECT_EQ(Util::formatTime(time, type), formats[type]);
  // A time without seconds is ignored, so the hour stays 9.
  Util::getTimeWithString("12:30", time);
  EXPECT_EQ(time.getHour(), 9);
  Util::getTimeWithString("12:30:05", time);
  EXPECT_EQ(Util::getTimeForSec(time), 12 * 3600 + 30 * 60 + 5);
  // Counts the days before a month: 31 + 29 in the leap year 2020. Month 13 gives the whole year.
  EXPECT_EQ(Util::isMon(2020, 3), 60);
  EXPECT_EQ(Util::isMon(2019, 3), 59);
  EXPECT_EQ(Util::isMon(2019, 1), 0);
  EXPECT_EQ(Util::isMon(2020, 13), 366);
}

TEST(Util, AnnouncedTimesAreComparedWithTheGameClock) {
  SchedulerUtil::getInstance()->serverTime = secondsAt(2019, 5, 1, 10);
  // An empty text counts as reached, and so does the very second of the clock; one second later
  // doesn't.
  for (const char* come : {"", "2019-05-01", "2019-05-01 10:00:00", "2018-12-31 23:59:59"})
    EXPECT_TRUE(Util::checkTimeStatus(come)) << come;
  for (const char* ahead : {"2019-05-01 10:00:01", "2020-01-01 00:00:00"})
    EXPECT_FALSE(Util::checkTimeStatus(ahead)) << ahead;
  // The clock stands at 10:00 on 1 May. Today gives 1 just like tomorrow, and the last span
  // includes 29 February 2020.
  const std::pair<const char*, int> days[] = {
      {"2019-05-01 00:00:00", 1}, {"2019-05-02 00:00:00", 1}, {"2019-05-03 00:00:00", 2}, {"2020-05-01 00:00:00", 366}};
  for (const auto& [text, count] : days) EXPECT_EQ(Util::getDayCount(text), count) << text;
  // The clock is shared, so tests that run later in this process would otherwise start with this
  // time.
  SchedulerUtil::getInstance()->serverTime = 0;
}

TEST(ZpCrypto, Md5DigestsMatchTheStandard) {
  EXPECT_EQ(ZpCrypto::MD5String(""), "d41d8cd98f00b204e9800998ecf8427e");
  EXPECT_EQ(ZpCrypto::MD5String("message digest"), "f96b697d7cb7938d525a2f31aaf161d0");
  const std::string digits = "12345678901234567890123456789012345678901234567890123456789012345678901234567890";
  EXPECT_EQ(ZpCrypto::MD5String(digits), "57edf4a22be3c955ac49da2e2107b67a");
  EXPECT_EQ(ZpCrypto::encodeMd5("abc", ""), "900150983cd24fb0d6963f7d28e17f72");
  // The two texts are joined by "#", which is left out when the second is empty, as above. The
  // first text ends at a zero byte, so "a\0c" counts as "a".
  EXPECT_EQ(ZpCrypto::encodeMd5("a", "b"), ZpCrypto::MD5String("a#b"));
  EXPECT_EQ(ZpCrypto::encodeMd5(std::string("a\0c", 3), "b"), ZpCrypto::MD5String("a#b"));
}

TEST(ZpCrypto, AnMd5DigestIsTheSameForDataInPieces) {
  std::string data;
  for (int i = 0; i < 1000; ++i) data += static_cast<char>(i * 7);
  // MD5 works on blocks of 64 bytes. Pieces just below, at and above that size make the updates
  // carry different remainders over.
  for (const size_t piece : {1u, 55u, 56u, 63u, 64u, 65u}) {
    ZpMD5_CTX context;
    ZpMD5_Init(&context);
    for (size_t at = 0; at < data.size(); at += piece)
      ZpMD5_Update(&context, data.data() + at, std::min(piece, data.size() - at));
    unsigned char digest[16];
    ZpMD5_Final(digest, &context);
    EXPECT_EQ(ZpCrypto::bin2hex(digest, 16), ZpCrypto::MD5String(data)) << piece;
  }
  unsigned char untouched[16] = {7};
  // A file that can't be opened leaves the caller's buffer as it was.
  ZpCrypto::MD5File("/nowhere/at/all", untouched);
  EXPECT_EQ(untouched[0], 7);
}

}  // namespace
