#pragma once
#include <array>
#include <string>

// Keys and addresses of this build, from config/settings.json. The sample server reads the same file.
struct Keys {
  std::string database;                // six characters
  std::string script;                  // seven characters
  std::array<std::string, 5> signing;  // sixteen characters each; the request's number modulo 5 selects one
  bool escapedJson = false;            // whether requests contain \uXXXX instead of UTF-8
  std::string updateBaseUrl;           // ends in "/"
  std::string cdnBaseUrl;              // no "/" at the end
  std::string clickReportBaseUrl;      // of the advertising service; no "/" at the end
  std::string filingSiteUrl, customerServiceUrl;
};
Keys& keys();  // the host and tests may change them before the first request
void loadKeys(const std::string& path);
