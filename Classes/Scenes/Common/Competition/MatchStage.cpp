/*
 * Turns a match's type, level, group and week into the words that name its round. text() picks the
 * builder by match type; types without one give "", as do levels outside a cup's ranges. The seat
 * functions convert between a group's number and its place in an 8 by 7 draw, where seats count
 * along the rows and groups count along the columns.
 */
#include "Scenes/Common/Competition/MatchStage.h"

#include "Base/Texts.h"
#include "Data/Records/MatchShowRecords.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "engine/base/text.h"

namespace matchStage {
namespace {

constexpr int kGroups = 56;

std::string withLetter(const std::string& key, const std::string& letter, int number = 0) {
  return texts::main(key, letter, number);
}

std::string cup(const MatchInfoVo& match, For reader) {
  const int level = match.getMatchLevel(), group = match.getMatchGroup(), place = seat(group);
  // Without a valid group, place is 0 and the text gets an empty letter and the number 0. Group 9
  // has place 2, so letter a and number 2.
  if (level >= 1 && level <= 4)
    return withLetter(level == 1 ? "match2_1" : "match2_2", place ? groupLetter((place - 1) / 7 + 1, 'a') : "",
                      place ? (place - 1) % 7 + 1 : 0);
  // Here a competition preview takes the letter from the seat's row: group 1 has place 50, and (50
  // + 6) / 7 = 8 gives the eighth letter. Other readers use the group itself as the letter's
  // number.
  if (level >= 5 && level <= 7)
    return withLetter("match2_3", groupLetter(reader == For::CompetitionPreview ? (place + 6) / 7 : group));
  return level >= 8 && level <= 10 ? texts::main("match2_4") : "";
}

std::string champions(const MatchInfoVo& match, For reader) {
  const int level = match.getMatchLevel(), group = match.getMatchGroup();
  if (level >= 1 && level <= 6)
    return withLetter("match3_2", reader == For::Page ? std::to_string(group) : groupLetter(group), level);
  if (level >= 7 && level <= 15) return texts::main(formatted("match3_3_%d", group));
  if (level == 16) return texts::main("match3_4");
  return level == 18 || level == 19 ? texts::main("match3_1", level - 17) : "";
}

std::string europe(const MatchInfoVo& match) {
  const int level = match.getMatchLevel(), group = match.getMatchGroup();
  // Four numbers share a letter: group 6 gives the second letter and number 2. For group 0 the
  // remainder is -1, so the number becomes 0.
  if (level >= 1 && level <= 3)
    return withLetter("match4_1", group >= 1 ? groupLetter((group - 1) / 4 + 1, 'a') : "", (group - 1) % 4 + 1);
  if (level >= 4 && level <= 12) return texts::main(formatted("match4_2_%d", group));
  return level == 13 ? texts::main("match4_3") : "";
}

}  // namespace

// Groups 1 to 8 have the seats "h1" to "a1", groups 9 to 16 "a2" to "h2", and so on, up and down in turns.
int seat(int group) {
  if (group < 1 || group > kGroups) return 0;
  const int column = (group - 1) / 8, row = (group - 1) % 8;
  // Odd columns run the other way. Group 8 has column 0, row 7: 50 - 49 = 1. Group 16 has column
  // 1, row 7: 2 + 49 = 51.
  return column % 2 == 0 ? 50 + column - 7 * row : column + 1 + 7 * row;
}

int groupOfSeat(int place) {
  if (place < 1 || place > kGroups) return 0;
  const int row = (place - 1) / 7, column = (place - 1) % 7;
  return 8 * column + (column % 2 == 0 ? 8 - row : row + 1);
}

std::string seatName(int place) {
  return place < 1 || place > kGroups ? ""
                                      : groupLetter((place - 1) / 7 + 1, 'a') + std::to_string((place - 1) % 7 + 1);
}

std::string text(const MatchInfoVo& match, For reader) {
  switch (match.getMatchType()) {
    case 1:
      return texts::main(formatted("match1_%d", match.getMatchLevel()), match.getMatchGroup(), match.getMatchWeek());
    case 2:
      return cup(match, reader);
    case 3:
      return champions(match, reader);
    case 5:
      return europe(match);
    default:
      return "";
  }
}

std::string season(const MatchInfoVo& match) { return texts::main("fall", match.getFall()); }

}  // namespace matchStage
