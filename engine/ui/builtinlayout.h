#pragma once
#include <span>
#include <string_view>

// A layout in short form that is compiled into the program. loadLayout() prefers it to a file of the same name.
struct BuiltInLayout {
  const char* name;    // "serverRow.json"
  const char* source;  // the file that it was made from
  const char* text;

  static void use(std::span<const BuiltInLayout> layouts);  // the array must stay valid
  static std::span<const BuiltInLayout> all();
  static const BuiltInLayout* find(std::string_view name);
};
