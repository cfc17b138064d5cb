#pragma once

// Returns "A" for group 1, and "" for numbers beyond the alphabet.
inline std::string groupLetter(int group, char first = 'A') {
  return group >= 1 && group <= 26 ? std::string(1, static_cast<char>(first + group - 1)) : "";
}
