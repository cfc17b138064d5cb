#pragma once
#include <optional>

#include "engine/base/json.h"
#include "engine/base/whole.h"

// Reads how much of something the club has after a request. Empty if the response does not contain it: the club's value
// then stays.
//   if (model.coin) user().teamInfo.setCoin(*model.coin);
inline std::optional<int> totalIn(const Json::Value& object, std::string_view name) {
  const Json::Value& total = member(object, name);
  if (!total.isNumeric() && text(total).empty()) return {};
  return toWhole(static_cast<double>(number(total)));
}
