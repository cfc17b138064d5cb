#pragma once
#include <json/json.h>

#include <map>
#include <string>
#include <string_view>
#include <vector>

// The steps of the maker. Each reports what is wrong in "faults" and goes on, so that one run tells all of it.
namespace sample {

struct Source {
  std::string feature;  // "world", or a folder sample/content/<Area>/<Feature>
  std::string name;     // the path below the feature's folder
  std::string path;
  std::string label() const { return feature + "/" + name; }
};
using Sources = std::vector<Source>;
using Faults = std::vector<std::string>;

std::string readSource(const Source& source);
unsigned long long fingerprint(std::string_view bytes, unsigned long long before = 14695981039346656037ull);
std::string fiveDigits(unsigned long long fingerprint);  // as the version codes are
bool writeIfNew(const std::string& path, std::string_view bytes);

// File name -> property list, merged from all texts.tsv.
std::map<std::string, std::string> mergeTexts(const Sources& tables, Faults& faults);
std::string mergePictures(const Sources& tables, Faults& faults);

// Makes the three keyed databases from the schema and the rows. False when a statement fails.
bool makeDatabases(const Sources& statements, const std::string& folder, Faults& faults);

// A zip file of names and paths, in this order; each folder comes before its files.
struct Packed {
  std::string name, path;
};
bool makeZip(const std::string& path, const std::vector<Packed>& files);

}  // namespace sample
