#pragma once
#include <map>

#include "Net/BaseModel.h"

// The parameters that save a lineup: one for each of the eleven, and one text for the bench, "12-7,15-9" (position-id).
inline Parameters lineupParameters(int formationId, const std::map<int, long long>& idsByPosition) {
  constexpr int kEleven = 11;
  Parameters parameters{{"formatId", formationId}};
  std::string bench;
  for (const auto& [position, id] : idsByPosition) {
    if (position < 1) continue;
    if (position <= kEleven)
      parameters.set({"position" + std::to_string(position), id});
    else
      bench += (bench.empty() ? "" : ",") + std::to_string(position) + "-" + std::to_string(id);
  }
  parameters.set({"alternate", bench});
  return parameters;
}
