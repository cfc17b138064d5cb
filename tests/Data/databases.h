#pragma once
#include <string>

// Encrypted databases with the tables of the sample content. All readers use them while this object exists.
class Databases {
 public:
  explicit Databases(const std::string& rows = "");  // insert statements
  ~Databases();
  Databases(const Databases&) = delete;

  // Returns statements that insert a row of ones into every table, so that each reader finds the key 1.
  static std::string ones();

 private:
  std::string folder_, before_;
};
