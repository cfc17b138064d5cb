#pragma once

// "A" for group 1; nothing beyond the alphabet.
inline std::string groupLetter(int group, char first = 'A') {
  return group >= 1 && group <= 26 ? std::string(1, static_cast<char>(first + group - 1)) : "";
}
