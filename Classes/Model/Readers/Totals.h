#pragma once
#include <optional>

#include "engine/base/json.h"

// What the club holds of something after a request. None where the answer does not say: then the club keeps what it
// has.
//   if (model.coin) user().teamInfo.setCoin(*model.coin);
template <class T = int>
std::optional<T> totalIn(const Json::Value& object, std::string_view name) {
  const Json::Value& total = member(object, name);
  if (!total.isNumeric() && text(total).empty()) return {};
  return static_cast<T>(number(total));
}
