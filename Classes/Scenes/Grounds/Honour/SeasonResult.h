#pragma once
#include <string>

struct HonourMatchVo;

// Texts about a club's result in a competition of a past season.
namespace seasonResult {

std::string reached(const HonourMatchVo& match);  // the rank, the stage or the prize
std::string record(const HonourMatchVo& match);   // wins, draws and defeats

}  // namespace seasonResult
