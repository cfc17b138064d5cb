#pragma once
#include <json/json.h>

#include <array>
#include <string>
#include <string_view>

namespace sample {

// The signed body of a request: {"data":{...},"sign":"32 hexadecimal digits","ts":17} and a newline.
struct Envelope {
  Json::Value data;
  int ts = 0;
  std::string fault;  // why the request is refused; "" if it is valid
};
Envelope openEnvelope(const std::string& body, const std::array<std::string, 5>& signingKeys);

// Returns the name of the response to a request: the number of the command, or the path without host and service.
//   "http://host/game/game?acid=1037&ver=1" -> "1037"
//   "/account/login/" -> "login"
//   "/cdn/kq/a.zip" -> "kq/a.zip"
std::string nameOfAnswer(std::string_view address);

// Returns the parameters after the question mark of an address: "http://host/game/paid?order=3" -> {"order": "3"}.
Json::Value parametersOf(std::string_view address);

}  // namespace sample
