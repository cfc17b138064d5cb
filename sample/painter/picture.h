#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// What is known of a picture from its name: from the table pictures.tsv, else by rules for names.
namespace painter {

struct Picture {
  std::string name;
  std::string family;  // which painter draws it
  int width = 0, height = 0;
  std::string caption;
  std::string look;     // words that the painter knows, "symbol:mail grey"
  unsigned first = 0;   // the first and the last number in the name, else one made of the name;
  unsigned number = 0;  // all states of a picture have the same
  bool listed = false;  // a table has a line for it
  int state = 1;        // 1 normal, 2 pressed or chosen, 3 off, 4 done

  bool is(std::string_view word) const;
  std::string value(std::string_view key, std::string_view otherwise = "") const;
  double amount(std::string_view key, double otherwise = 0) const;
  // 0 to count - 1, always the same for a number; each salt makes a choice of its own.
  unsigned choose(unsigned count, unsigned salt) const;
};

unsigned choose(unsigned number, unsigned count, unsigned salt);

std::optional<Picture> find(std::string_view fileName);
std::vector<std::string> names();        // all that the tables list; "%d" and "%s" stand for what differs
void useTable(const std::string& path);  // of the same form as pictures.tsv; its rows come first
int tableChanges();                      // how often that brought other rows

}  // namespace painter
