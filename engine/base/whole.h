#pragma once
#include <limits>

// Returns the number without its fraction, limited to the range of the type; 0 for NaN.
template <class T = int>
constexpr T toWhole(double number) {
  if (number != number) return 0;
  if (number <= static_cast<double>(std::numeric_limits<T>::min())) return std::numeric_limits<T>::min();
  if (number >= static_cast<double>(std::numeric_limits<T>::max())) return std::numeric_limits<T>::max();
  return static_cast<T>(number);
}
