#include "engine/base/files.h"
#include "engine/base/text.h"
#include "sample/maker/content.h"

namespace sample {
namespace {

// Calls "take" with the columns of each line; blank lines and those that begin with "#" are left out.
template <class F>
void eachRow(const Source& table, size_t columns, Faults& faults, F take) {
  const std::string bytes = readSource(table);
  int number = 0;
  for (size_t at = 0; at < bytes.size();) {
    const size_t end = std::min(bytes.find('\n', at), bytes.size());
    std::string line = bytes.substr(at, end - at);
    at = end + 1;
    ++number;
    if (!line.empty() && line.back() == '\r') line.pop_back();
    if (line.empty() || line[0] == '#') continue;
    std::vector<std::string> cells;
    for (size_t cell = 0; cell <= line.size();) {
      const size_t stop = cells.size() + 1 == columns ? line.size() : std::min(line.find('\t', cell), line.size());
      cells.push_back(line.substr(cell, stop - cell));
      cell = stop + 1;
    }
    const std::string where = format("%s:%d", table.label(), number);
    if (cells.size() < columns)
      faults.push_back(format("%s: %d columns needed, divided by tabs: %s", where, columns, line));
    else
      take(cells, where);
  }
}

std::string escaped(std::string text) {
  text = replaceAll(std::move(text), "&", "&amp;");
  text = replaceAll(std::move(text), "<", "&lt;");
  text = replaceAll(std::move(text), ">", "&gt;");
  return text;
}

}  // namespace

std::map<std::string, std::string> mergeTexts(const Sources& tables, Faults& faults) {
  struct Text {
    std::string text, where;
  };
  std::map<std::string, std::map<std::string, Text>> files;
  for (const Source& table : tables)
    eachRow(table, 3, faults, [&](const std::vector<std::string>& cells, const std::string& where) {
      const auto [old, fresh] = files[cells[0]].try_emplace(cells[1], Text{cells[2], where});
      if (!fresh && old->second.text != cells[2])
        faults.push_back(format("%s: %s \"%s\" has another text in %s", where, cells[0], cells[1], old->second.where));
    });
  std::map<std::string, std::string> lists;
  for (const auto& [name, texts] : files) {
    std::string& list = lists[name];
    list = "<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n<plist version=\"1.0\">\n<dict>\n";
    for (const auto& [key, text] : texts)
      list += "<key>" + escaped(key) + "</key><string>" + escaped(replaceAll(text.text, "\\n", "\n")) + "</string>\n";
    list += "</dict>\n</plist>\n";
  }
  return lists;
}

std::string mergePictures(const Sources& tables, Faults& faults) {
  std::map<std::string, std::pair<std::string, std::string>> pictures;  // name -> line, where
  for (const Source& table : tables)
    eachRow(table, 2, faults, [&](const std::vector<std::string>& cells, const std::string& where) {
      const auto [old, fresh] = pictures.try_emplace(cells[0], cells[1], where);
      if (!fresh && old->second.first != cells[1])
        faults.push_back(format("%s: the picture %s is another one in %s", where, cells[0], old->second.second));
    });
  std::string all;
  for (const auto& [name, picture] : pictures) all += name + "\t" + picture.first + "\n";
  return all;
}

}  // namespace sample
