#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// What a picture shows. This follows from its file name: from the table pictures.tsv, or else from the words in the
// name.
namespace painter {

struct Picture {
  std::string name;
  std::string family;  // which painter draws it
  int width = 0, height = 0;
  std::string caption;
  std::string look;     // options for the painter: "symbol:mail grey"
  unsigned first = 0;   // the first and the last number in the name, or one that is calculated from the name;
  unsigned number = 0;  // both are the same for all states of a picture
  bool listed = false;  // whether a table has a row for it
  int state = 1;        // 1 normal, 2 pressed or chosen, 3 disabled, 4 done

  bool is(std::string_view word) const;
  std::string value(std::string_view key, std::string_view otherwise = "") const;
  double amount(std::string_view key, double otherwise = 0) const;
  // Returns 0 to count - 1, always the same for the same picture. Another "salt" gives an independent choice.
  unsigned choose(unsigned count, unsigned salt) const;
};

unsigned choose(unsigned number, unsigned count, unsigned salt);

std::optional<Picture> find(std::string_view fileName);
std::vector<std::string> names();        // all names in the tables; "%d" and "%s" are placeholders
void useTable(const std::string& path);  // adds a table in the form of pictures.tsv, whose rows are searched first
int tableChanges();                      // number of useTable() calls that have changed the rows

}  // namespace painter
