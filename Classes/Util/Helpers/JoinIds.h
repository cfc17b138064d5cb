#pragma once
#include <string>
#include <vector>

// Ids as a request's parameter: "12#7#30".
inline std::string joinIds(const std::vector<long long>& ids, const char* separator) {
  std::string text;
  for (const long long id : ids) text += (text.empty() ? "" : separator) + std::to_string(id);
  return text;
}
