#pragma once

// Shown in place of a score: the two pictures that follow the colon in the strip of digits.
inline constexpr const char* kNoScore = "<;";

// Returns "A" for group 1, and "" for numbers beyond the alphabet.
inline std::string groupLetter(int group, char first = 'A') {
  return group >= 1 && group <= 26 ? std::string(1, static_cast<char>(first + group - 1)) : "";
}
