#pragma once
#include <string>

// Keyed databases with the tables of the sample content, for one test. Readers find them until it ends.
class Databases {
 public:
  explicit Databases(const std::string& rows = "");  // insert statements
  ~Databases();
  Databases(const Databases&) = delete;

  // A row in every table in which everything is 1, so that a reader asked for 1 finds it.
  static std::string ones();

 private:
  std::string folder_, before_;
};
