#pragma once
#include <string>

struct HonourMatchVo;

// A competition of a past season, as the player reads it.
namespace seasonResult {

std::string reached(const HonourMatchVo& match);  // the rank, the stage or the prize
std::string record(const HonourMatchVo& match);   // wins, draws and defeats

}  // namespace seasonResult
