/*
 * Merges the tables of the features into the text lists and the picture list. eachRow() splits a
 * table into cells and hands them, with the place of their line, to a callback that enters them
 * into a map. The maps find names given twice and put the output in sorted order. Short rows and
 * contradictions go to the faults, and the merge goes on with the rest.
 */
#include "engine/base/files.h"
#include "engine/base/text.h"
#include "sample/maker/content.h"

namespace sample {
namespace {

// Calls "take" with the columns of each line. Blank lines and those that begin with "#" are skipped.
template <class F>
void eachRow(const Source& table, size_t columns, Faults& faults, F take) {
  const std::string bytes = readSource(table);
  int number = 0;
  for (size_t at = 0; at < bytes.size();) {
    const size_t end = std::min(bytes.find('\n', at), bytes.size());
    std::string line = bytes.substr(at, end - at);
    at = end + 1;
    // Counted before the skips, so that messages name the true line of the file.
    ++number;
    if (!line.empty() && line.back() == '\r') line.pop_back();
    if (line.empty() || line[0] == '#') continue;
    std::vector<std::string> cells;
    for (size_t cell = 0; cell <= line.size();) {
      // The last column takes the rest of the line with its tabs. That lets mergePictures() ask
      // for two columns and get all that follows the name as one cell.
      const size_t stop = cells.size() + 1 == columns ? line.size() : std::min(line.find('\t', cell), line.size());
      cells.push_back(line.substr(cell, stop - cell));
      cell = stop + 1;
    }
    const std::string where = formatted("%s:%d", table.label(), number);
    if (cells.size() < columns)
      faults.push_back(formatted("%s: %d columns needed, divided by tabs: %s", where, columns, line));
    else
      take(cells, where);
  }
}

std::string escaped(std::string text) {
  // Has to come first, or it would escape the "&" of "&lt;" and "&gt;" again.
  text = replaceAll(std::move(text), "&", "&amp;");
  text = replaceAll(std::move(text), "<", "&lt;");
  text = replaceAll(std::move(text), ">", "&gt;");
  return text;
}

// Returns the name that stands for all states of a button's picture: "buy_%dt.png" for "buy_1t.png", "use_%dbt.png" for
// "use_2bt.png". Returns "" for a picture without states.
std::string allStatesOf(const std::string& name) {
  const size_t end = name.rfind('.');
  for (const std::string_view mark : {"bt", "t"}) {
    if (end == std::string::npos || end <= mark.size() || !name.substr(0, end).ends_with(mark)) continue;
    // The check above makes sure that a character stands before the mark. Only one digit is
    // replaced: "buy_12t.png" gives "buy_1%dt.png".
    const size_t digit = end - mark.size() - 1;
    if (name[digit] >= '0' && name[digit] <= '9') return name.substr(0, digit) + "%d" + name.substr(digit + 1);
  }
  return "";
}

// Returns width and height, the columns after the family.
std::string sizeIn(const std::string& line) {
  // The cut runs from the first tab to the third, or to the end of the line if there is no third,
  // so further columns do not count in a comparison.
  const size_t width = line.find('\t'), height = line.find('\t', width + 1);
  return width == std::string::npos ? "" : line.substr(width, line.find('\t', height + 1) - width);
}

}  // namespace

std::map<std::string, std::string> mergeTexts(const Sources& tables, Faults& faults) {
  struct Text {
    std::string text, where;
  };
  std::map<std::string, std::map<std::string, Text>> files;
  for (const Source& table : tables)
    eachRow(table, 3, faults, [&](const std::vector<std::string>& cells, const std::string& where) {
      // The first text of a key is kept. The same text again is allowed, while another one is a
      // fault that names the place of the first.
      const auto [old, fresh] = files[cells[0]].try_emplace(cells[1], Text{cells[2], where});
      if (!fresh && old->second.text != cells[2])
        faults.push_back(
            formatted("%s: %s \"%s\" has another text in %s", where, cells[0], cells[1], old->second.where));
    });
  std::map<std::string, std::string> lists;
  for (const auto& [name, texts] : files) {
    std::string& list = lists[name];
    list = "<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n<plist version=\"1.0\">\n<dict>\n";
    // A backslash followed by "n" in the table becomes a line break in the list.
    for (const auto& [key, text] : texts)
      list += "<key>" + escaped(key) + "</key><string>" + escaped(replaceAll(text.text, "\\n", "\n")) + "</string>\n";
    list += "</dict>\n</plist>\n";
  }
  return lists;
}

std::string mergePictures(const Sources& tables, Faults& faults) {
  struct Picture {
    std::string line, where;
  };
  std::map<std::string, Picture> pictures;
  for (const Source& table : tables)
    eachRow(table, 2, faults, [&](const std::vector<std::string>& cells, const std::string& where) {
      // Unlike a text, a picture may be listed only once: even an equal line is a fault.
      const auto [old, fresh] = pictures.try_emplace(cells[0], Picture{cells[1], where});
      if (!fresh)
        faults.push_back(formatted(old->second.line == cells[1] ? "%s: the picture %s has this line in %s too"
                                                                : "%s: the picture %s is another one in %s",
                                   where, cells[0], old->second.where));
    });
  std::string all;
  for (const auto& [name, picture] : pictures) {
    all += name + "\t" + picture.line + "\n";
    // If both "buy_1t.png" and "buy_%dt.png" are listed, their sizes must agree.
    const auto states = pictures.find(allStatesOf(name));
    if (states != pictures.end() && sizeIn(states->second.line) != sizeIn(picture.line))
      faults.push_back(formatted("%s: the picture %s has another size as %s in %s", picture.where, name, states->first,
                                 states->second.where));
  }
  return all;
}

}  // namespace sample
