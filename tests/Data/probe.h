#pragma once
#include <span>
#include <string>
#include <string_view>
#include <tuple>
#include <type_traits>
#include <vector>

#include "Data/Table.h"

// Calls any operation of a reader with 1 for each number and "1" for each text.
namespace probe {

// Returns the number in an argument or result, or its size; -1 if it has neither, such as a record.
template <class T>
long long held(const T& value) {
  if constexpr (std::is_arithmetic_v<T>)
    return static_cast<long long>(value);
  else if constexpr (std::is_same_v<T, std::string> || requires(T t) { t.push_back(t.front()); })
    return static_cast<long long>(value.size());
  else if constexpr (requires { value.count(); })
    return value.count();
  else
    return -1;
}

template <class P>
std::remove_cvref_t<P> asked() {
  using T = std::remove_cvref_t<P>;
  constexpr bool filled = std::is_lvalue_reference_v<P> && !std::is_const_v<std::remove_reference_t<P>>;
  if constexpr (filled || std::is_pointer_v<T>)
    return T();
  else if constexpr (std::is_arithmetic_v<T>)
    return T(1);
  else if constexpr (std::is_constructible_v<T, const char*>)
    return T("1");
  else
    return T();
}

struct Found {
  int rows;           // read from the databases
  long long brought;  // greatest number or size in the result and the filled arguments; -1: only records
};

template <class R, class Out, class... P>
Found call(Out (R::*operation)(P...)) {
  std::tuple<std::remove_cvref_t<P>...> arguments{asked<P>()...};
  const int before = config::rowsRead();
  Found found{0, -1};
  std::apply(
      [&](auto&... a) {
        if constexpr (std::is_void_v<Out>)
          (R::getInstance()->*operation)(a...);
        else
          found.brought = held((R::getInstance()->*operation)(a...));
        [[maybe_unused]] const auto look = [&]<class Q>(std::type_identity<Q>, const auto& argument) {
          if constexpr (std::is_lvalue_reference_v<Q> && !std::is_const_v<std::remove_reference_t<Q>>)
            found.brought = std::max(found.brought, held(argument));
        };
        (look(std::type_identity<P>(), a), ...);
      },
      arguments);
  found.rows = config::rowsRead() - before;
  return found;
}

}  // namespace probe

struct Operation {
  const char* name;
  probe::Found (*run)();
};
#define READS(Method)                            \
  {                                              \
#Method, [] { return probe::call(&Method); } \
  }

// Checks that each operation finds rows if every table has one, and nothing in databases that are empty, missing or
// opened with a wrong key.
void checkReaders(std::span<const Operation> operations);
