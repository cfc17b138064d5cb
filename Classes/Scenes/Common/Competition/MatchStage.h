#pragma once
#include <string>

struct MatchInfoVo;

// Which round of which competition a fixture is, as the player reads it.
namespace matchStage {

// A group's place in the draw, 1 to 56; 0 for no group.
int seat(int group);
int groupOfSeat(int seat);       // its inverse
std::string seatName(int seat);  // "a1" to "h7"; nothing for no seat

// The home pages and the preview number some rounds differently; there, competition screens count groups by seat.
enum class For { Page, Preview, CompetitionPreview };
std::string text(const MatchInfoVo& match, For reader);
std::string season(const MatchInfoVo& match);

}  // namespace matchStage
