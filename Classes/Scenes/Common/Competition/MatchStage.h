#pragma once
#include <string>

struct MatchInfoVo;

// Texts that name the competition and the round of a match.
namespace matchStage {

// Returns a group's position in the draw, from 1 to 56; 0 if there is no such group.
int seat(int group);
int groupOfSeat(int seat);       // the inverse of seat()
std::string seatName(int seat);  // "a1" to "h7"; "" for other numbers

// Where the text is shown. The home pages name a group of the champions' cup by its number, previews by its letter. In
// some cup rounds, previews that a competition's screen opens count groups by their seat.
enum class For { Page, Preview, CompetitionPreview };
std::string text(const MatchInfoVo& match, For reader);
std::string season(const MatchInfoVo& match);

}  // namespace matchStage
