#pragma once
#include <json/json.h>

#include <array>
#include <string>

namespace sample {

// The signed body of every request: {"data":{...},"sign":"32 hexadecimal digits","ts":17} and a newline.
struct Envelope {
  Json::Value data;
  int ts = 0;
  std::string fault;  // why the request is refused; empty for a good one
};
Envelope openEnvelope(const std::string& body, const std::array<std::string, 5>& signingKeys);

}  // namespace sample
