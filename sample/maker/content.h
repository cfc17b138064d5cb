#pragma once
#include <json/json.h>

#include <map>
#include <string>
#include <string_view>
#include <vector>

// The steps of makeWorld(). Each adds what is wrong to "faults" and continues, so that one run finds all faults.
namespace sample {

struct Source {
  std::string feature;  // "world", or the name of the feature's folder below sample/content/<Area>
  std::string name;     // path inside that folder
  std::string path;
  std::string label() const { return feature + "/" + name; }
};
using Sources = std::vector<Source>;
using Faults = std::vector<std::string>;

std::string readSource(const Source& source);
unsigned long long fingerprint(std::string_view bytes, unsigned long long before = 14695981039346656037ull);
std::string fiveDigits(unsigned long long fingerprint);  // in the form of version codes
bool writeIfNew(const std::string& path, std::string_view bytes);

// Returns property lists by file name, merged from all texts.tsv.
std::map<std::string, std::string> mergeTexts(const Sources& tables, Faults& faults);
std::string mergePictures(const Sources& tables, Faults& faults);

// Makes the three encrypted databases from the schema and the rows. Returns false if a statement fails.
bool makeDatabases(const Sources& statements, const std::string& folder, Faults& faults);

// A file for a zip archive: its name there, and its path on the disk. Folders are added automatically.
struct Packed {
  std::string name, path;
};
bool makeZip(const std::string& path, const std::vector<Packed>& files);

}  // namespace sample
