#pragma once
#include <span>
#include <string_view>

// A layout in short form that lies in the program itself. loadLayout() takes it before any file of its name.
struct BuiltInLayout {
  const char* name;    // "serverRow.json"
  const char* source;  // the file that it was made from
  const char* text;

  static void use(std::span<const BuiltInLayout> layouts);  // they have to stay
  static std::span<const BuiltInLayout> all();
  static const BuiltInLayout* find(std::string_view name);
};
