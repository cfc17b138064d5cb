#pragma once
#include <limits>

// The number without its fraction, held within the range of the type; 0 for what is no number.
template <class T = int>
constexpr T toWhole(double number) {
  if (number != number) return 0;
  if (number <= static_cast<double>(std::numeric_limits<T>::min())) return std::numeric_limits<T>::min();
  if (number >= static_cast<double>(std::numeric_limits<T>::max())) return std::numeric_limits<T>::max();
  return static_cast<T>(number);
}
