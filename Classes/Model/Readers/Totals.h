#pragma once
#include <optional>

#include "engine/base/json.h"
#include "engine/base/whole.h"

// What the club holds of something after a request. None where the answer does not say: then the club keeps what it
// has.
//   if (model.coin) user().teamInfo.setCoin(*model.coin);
inline std::optional<int> totalIn(const Json::Value& object, std::string_view name) {
  const Json::Value& total = member(object, name);
  if (!total.isNumeric() && text(total).empty()) return {};
  return toWhole(static_cast<double>(number(total)));
}
