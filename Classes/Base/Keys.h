#pragma once
#include <array>
#include <string>

// Keys and addresses of this build, from config/settings.json. The sample server reads the same file.
struct Keys {
  std::string database;                // six characters
  std::string script;                  // seven
  std::array<std::string, 5> signing;  // sixteen each; the request number modulo 5 chooses one
  bool escapedJson = false;            // signed texts with \uXXXX in place of UTF-8
  std::string updateBaseUrl;           // ends in "/"
  std::string cdnBaseUrl;              // does not
  std::string clickReportBaseUrl;      // of the advertising service; does not either
  std::string filingSiteUrl, customerServiceUrl;
};
Keys& keys();  // the host and tests may change them before the first request
void loadKeys(const std::string& path);
