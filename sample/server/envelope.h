#pragma once
#include <json/json.h>

#include <array>
#include <string>
#include <string_view>

namespace sample {

// The signed body of every request: {"data":{...},"sign":"32 hexadecimal digits","ts":17} and a newline.
struct Envelope {
  Json::Value data;
  int ts = 0;
  std::string fault;  // why the request is refused; empty for a good one
};
Envelope openEnvelope(const std::string& body, const std::array<std::string, 5>& signingKeys);

// The command or the path behind the service that an address asks for, with or without its host:
// "http://host/game/game?acid=1037&ver=1" -> "1037"; "/account/login/" -> "login"; "/cdn/kq/a.zip" -> "kq/a.zip".
std::string nameOfAnswer(std::string_view address);

// The parameters behind the question mark of an address: "http://host/game/paid?order=3" -> {"order": "3"}.
Json::Value parametersOf(std::string_view address);

}  // namespace sample
