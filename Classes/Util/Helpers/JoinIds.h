#pragma once
#include <string>
#include <vector>

// Joins ids to a parameter of a request: "12#7#30".
inline std::string joinIds(const std::vector<long long>& ids, const char* separator) {
  std::string text;
  for (const long long id : ids) text += (text.empty() ? "" : separator) + std::to_string(id);
  return text;
}
