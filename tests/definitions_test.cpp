// Two classes of one name in different source files link without an error, and then corrupt memory.
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <map>
#include <regex>
#include <sstream>

#include "engine/base/files.h"
#include "host/desktop/places.h"

namespace {

// The classes and enumerations that a formatted source file defines for the whole program, with their namespaces.
std::vector<std::string> typesDefinedIn(const std::string& source) {
  // Has to match the whole line. A forward declaration fails at its semicolon, while a line that
  // ends after the name or within the list of bases still counts as a definition.
  static const std::regex definition(
      R"((?:class|struct|union|enum(?: class)?) ([\w:]*\w)(?: final)?(?: : [^;{]*(?:\{.*)?| \{.*|))");
  std::vector<std::string> types, namespaces;
  std::istringstream lines(source);
  std::smatch match;
  // Relies on the formatting: nested types are indented, so they don't start in the first column
  // and are skipped. Types inside an unnamed namespace are skipped too, as they can't clash with
  // those of other files.
  for (std::string line; std::getline(lines, line);) {
    if (line.starts_with("namespace ") && line.ends_with("{")) {
      // The name starts after the 10 characters of "namespace ". An unnamed namespace is kept as
      // "", which the check below looks for.
      namespaces.push_back(line.substr(10, line.find_first_of(" {", 10) - 10));
    } else if (line.starts_with("}  // namespace") && !namespaces.empty()) {
      namespaces.pop_back();
    } else if (line.find_first_of("cesu") == 0 && std::regex_match(line, match, definition) &&
               std::find(namespaces.begin(), namespaces.end(), "") == namespaces.end()) {
      std::string name;
      for (const std::string& around : namespaces) name += around + "::";
      types.push_back(name + match.str(1));
    }
  }
  return types;
}

TEST(Definitions, TypesAreFoundInASourceFile) {
  // Named is only declared, Inner is nested and Own is in an unnamed namespace, so three names
  // remain.
  EXPECT_EQ(typesDefinedIn("struct Named;\nstruct A : Object {\n  struct Inner {};\n};\nnamespace {\nclass Own {};\n"
                           "}  // namespace\nnamespace n {\nenum class B { C };\n}  // namespace n\nclass D final {\n"),
            (std::vector<std::string>{"A", "n::B", "D"}));
}

TEST(Definitions, NoTypeIsDefinedTwice) {
  // Keeps the first file for each type; a second definition finds the name taken and is reported
  // with both files. Headers are read as files of their own, so including one repeatedly causes no
  // clash.
  std::map<std::string, std::string> fileOf;
  for (const std::string folder : {"engine", "Classes", "host", "sample", "tests"})
    for (const auto& file : std::filesystem::recursive_directory_iterator(places::sources() + "/" + folder)) {
      if (file.path().extension() != ".h" && file.path().extension() != ".cpp") continue;
      const std::string name = file.path().lexically_relative(places::sources());
      for (const std::string& type : typesDefinedIn(files::readPath(file.path()).value_or("")))
        if (const auto [first, isNew] = fileOf.emplace(type, name); !isNew)
          ADD_FAILURE() << type << " is defined in " << first->second << " and in " << name;
    }
  // Unreadable files count as empty, so without this check a run that read nothing would pass.
  EXPECT_TRUE(fileOf.contains("PlayerInstanceVo")) << "the sources were not read";
}

}  // namespace
