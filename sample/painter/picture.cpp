/*
 * Turns a file name into a Picture. find() looks for a row first in usedTable, which useTable()
 * replaces, then in the own table, which is read once; without a row, guess() fills in the
 * picture. The name itself gives the state and the numbers on which choose() bases its variations.
 * The tables and the change counter are globals without a lock, and rows are handed around as
 * pointers, so a pointer from Table::find must not be kept across useTable().
 */
#include "sample/painter/picture.h"

#include <algorithm>
#include <cctype>
#include <charconv>
#include <unordered_map>
#include <vector>

#include "engine/base/dictionary.h"
#include "engine/base/files.h"
#include "engine/base/text.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/guess.h"

namespace painter {
namespace {

constexpr size_t kLongestName = 120;

struct Row {
  std::string name;  // may contain %d and %s
  std::string family, caption, look;
  int width = 0, height = 0;
};

// The parts point into the text, which must outlive them. An empty text gives one empty part, and
// two marks in a row give an empty part between them.
std::vector<std::string_view> split(std::string_view text, char mark) {
  std::vector<std::string_view> parts;
  for (size_t end; (end = text.find(mark)) != std::string_view::npos; text.remove_prefix(end + 1))
    parts.push_back(text.substr(0, end));
  parts.push_back(text);
  return parts;
}

bool isDigit(char c) { return c >= '0' && c <= '9'; }

// Returns whether the name fits the pattern. "filled" gets the text that its last placeholder stands for.
bool matches(std::string_view pattern, std::string_view name, std::string_view& filled) {
  const size_t sign = pattern.find('%');
  if (sign == std::string_view::npos) return pattern == name;
  if (name.substr(0, sign) != pattern.substr(0, sign)) return false;
  // Skips a width as in "%02d". It is not checked: any number of digits fits.
  size_t end = sign + 1;
  while (end < pattern.size() && isDigit(pattern[end])) ++end;
  const bool digits = end < pattern.size() && pattern[end] == 'd';
  const std::string_view rest = pattern.substr(end + 1);
  // Tries the shortest text first and lets the rest of the pattern decide. For "a_%d_%d.png" and
  // "a_12_7.png", "1" fails because "_" must follow, then "12" fits and the inner call fills in
  // "7". A placeholder stands for at least one character.
  for (size_t length = 1; sign + length <= name.size(); ++length) {
    if (digits && !isDigit(name[sign + length - 1])) return false;
    std::string_view later;
    if (!matches(rest, name.substr(sign + length), later)) continue;
    filled = later.empty() ? name.substr(sign, length) : later;
    return true;
  }
  return false;
}

class Table {
 public:
  void read(std::string_view text) {
    for (std::string_view line : split(text, '\n')) {
      if (line.empty() || line.front() == '#') continue;
      auto cells = split(line, '\t');
      // Cells missing at the end of a line become empty, and further ones are dropped, so the
      // indexes below stay in range.
      cells.resize(6);
      Row row{std::string(cells[0]), std::string(cells[1]), std::string(cells[4]),
              std::string(cells[5]), toInt(cells[2]),       toInt(cells[3])};
      if (row.name.find('%') == std::string::npos)
        exact_.insert_or_assign(row.name, std::move(row));
      else
        patterns_.push_back(std::move(row));
    }
  }

  // An exact name beats every pattern. Among patterns of equal length the later row wins, just as
  // a later exact row replaces an earlier one. Without a match, "filled" stays as it was.
  const Row* find(std::string_view name, std::string_view& filled) const {
    if (auto row = exact_.find(name); row != exact_.end()) return &row->second;
    const Row* best = nullptr;
    for (const Row& row : patterns_) {
      std::string_view now;
      // The longest pattern wins, however many placeholders it has.
      if ((!best || row.name.size() >= best->name.size()) && matches(row.name, name, now)) best = &row, filled = now;
    }
    return best;
  }

  std::vector<std::string> names() const {
    std::vector<std::string> all;
    for (const auto& [name, row] : exact_) all.push_back(name);
    for (const Row& row : patterns_) all.push_back(row.name);
    std::sort(all.begin(), all.end());
    return all;
  }

 private:
  std::unordered_map<std::string, Row, TextHash, std::equal_to<>> exact_;
  std::vector<Row> patterns_;
};

Table& ownTable() {
  static Table table = [] {
    Table own;
    own.read(files::readPath(dataFolder() + "pictures.tsv").value_or(""));
    return own;
  }();
  return table;
}
Table usedTable;  // rows of the features; they are searched first
std::string usedText;
int changes = 0;

// Removes the ending for a state ("_2t", "2t") from the name, and returns its number, or 0 if there is none.
int cutState(std::string_view& stem) {
  // "mail_2t" becomes "mail" with state 2, and so does "mail2t". At least three characters are
  // needed, since the one before the digit is looked at too.
  const size_t size = stem.size();
  if (size < 3 || stem[size - 1] != 't' || !isDigit(stem[size - 2])) return 0;
  if (stem.find_first_not_of("0123456789") == size - 1) return 0;  // "10030701t" is the picture of a player
  const int state = stem[size - 2] - '0';
  stem.remove_suffix(stem[size - 3] == '_' ? 3 : 2);
  return state;
}

void readNumbers(std::string_view stem, Picture& picture) {
  bool any = false;
  for (size_t i = 0; i < stem.size(); ++i) {
    if (!isDigit(stem[i]) || (i && isDigit(stem[i - 1]))) continue;
    // Set to 0 first, because from_chars leaves its target alone if the digits don't fit the type.
    // "ne_12_701" gives 12 as the first number and 701 as the last.
    picture.number = 0;
    std::from_chars(stem.data() + i, stem.data() + stem.size(), picture.number);
    if (!any) picture.first = picture.number;
    any = true;
  }
  if (any) return;
  // A name without digits still needs a number for choose(), so its characters are hashed. The
  // same name gives the same number in every run.
  unsigned hash = 2166136261u;
  for (char c : stem) hash = (hash ^ static_cast<unsigned char>(c)) * 16777619u;
  picture.first = picture.number = hash;
}

// The check leaves no room for a folder separator. Both endings have four characters, and find()
// relies on that when it cuts them off.
bool isSound(std::string_view name) {
  if (name.empty() || name.size() > kLongestName || name.front() == '.') return false;
  for (char c : name)
    if (!std::isalnum(static_cast<unsigned char>(c)) && c != '_' && c != '.' && c != '-') return false;
  return name.ends_with(".png") || name.ends_with(".jpg");
}

}  // namespace

// Mixes the bits so that neighbouring numbers give unrelated results; the unsigned products may
// wrap. "count" must not be 0. Changing a constant here changes the choices for existing pictures.
unsigned choose(unsigned number, unsigned count, unsigned salt) {
  unsigned hash = number * 2654435761u + salt * 40503u + 12345u;
  hash ^= hash >> 15;
  hash *= 2246822519u;
  hash ^= hash >> 13;
  hash *= 3266489917u;
  hash ^= hash >> 16;
  return hash % count;
}

unsigned Picture::choose(unsigned count, unsigned salt) const { return painter::choose(number, count, salt); }

// Compares whole words: "symbol:mail" does not count as "symbol".
bool Picture::is(std::string_view word) const {
  for (std::string_view part : split(look, ' '))
    if (part == word) return true;
  return false;
}

// The first word with the key wins: "symbol:mail" gives "mail" for "symbol". A key with nothing
// after its colon gives "", not the default.
std::string Picture::value(std::string_view key, std::string_view otherwise) const {
  for (std::string_view part : split(look, ' '))
    if (part.size() > key.size() && part.starts_with(key) && part[key.size()] == ':')
      return std::string(part.substr(key.size() + 1));
  return std::string(otherwise);
}

double Picture::amount(std::string_view key, double otherwise) const {
  const std::string text = value(key);
  return text.empty() ? otherwise : toDouble(text);
}

namespace {

// If "ne_pro_701.png" has no "look" of its own, it gets that of "701.png", since both show the same thing.
void takeLookOfGoods(Picture& picture) {
  std::string_view filled;
  // Uses the last number in the name, and the same order of tables as find(). A row of another
  // family than "item" is ignored, since its look words are meant for another painter.
  const std::string name = std::to_string(picture.number) + ".png";
  const Row* goods = usedTable.find(name, filled);
  if (!goods) goods = ownTable().find(name, filled);
  if (goods && goods->family == "item") picture.look = goods->look;
}

}  // namespace

std::optional<Picture> find(std::string_view fileName) {
  std::string_view filled;
  // A name with a folder only counts if a table row contains that folder.
  const std::string_view own = fileName.substr(fileName.rfind('/') + 1);
  const Row* row = usedTable.find(fileName, filled);
  // A general pattern such as "%s.png" may fit "a/b.png", but does not admit it, since the row
  // itself must contain a slash.
  if (!isSound(own) || (own != fileName && !(row && row->name.find('/') != std::string::npos))) return std::nullopt;
  Picture picture;
  picture.name = fileName;
  std::string_view stem = fileName.substr(0, fileName.size() - 4);
  // The state has to go before the numbers are read. Otherwise "mail_7_2t.png" would get the
  // number 2, and its states would no longer look alike.
  if (const int state = cutState(stem)) picture.state = state;
  readNumbers(stem, picture);
  if (!row) row = ownTable().find(fileName, filled);
  if (row) {
    picture.listed = true;
    picture.family = row->family;
    picture.width = row->width;
    picture.height = row->height;
    picture.caption = replaceAll(replaceAll(row->caption, "%d", filled), "%s", filled);
    picture.look = row->look;
    // A "state:" in the row overrides the ending of the name.
    if (const std::string state = picture.value("state"); !state.empty()) picture.state = toInt(state);
  } else {
    guess(picture);
  }
  // The name is only a number: below 20000 for goods and skills, above for clubs and countries.
  if (picture.family == "number") {
    // The bounds are exclusive for countries: 30000 is still a crest, 30001 to 30099 are flags,
    // and 30100 is a crest again.
    const bool club = picture.number >= 20000, country = picture.number > 30000 && picture.number < 30100;
    picture.family = country ? "flag" : club ? "crest" : "item";
    picture.width = picture.height = club ? 120 : 102;
  }
  if (picture.family == "item" && picture.look.empty()) takeLookOfGoods(picture);
  // A row of the family "none" thus hides a name, even one that a guess could have served.
  if (picture.family == "none") return std::nullopt;
  return picture;
}

std::vector<std::string> names() {
  std::vector<std::string> all = ownTable().names(), used = usedTable.names();
  all.insert(all.end(), used.begin(), used.end());
  return all;
}

void useTable(const std::string& path) {
  std::string text = files::readPath(path).value_or("");
  // A file that can't be read counts as empty, which removes the rows of the previous table. An
  // unchanged text keeps the rows and the counter, so results cached by others stay valid.
  if (text == usedText) return;
  usedText = std::move(text);
  usedTable = {};
  usedTable.read(usedText);
  ++changes;
}

int tableChanges() { return changes; }

}  // namespace painter
