#pragma once
#include <glib.h>
#include <httplib.h>

#include <array>
#include <string>

#include "engine/base/json.h"

// Sends requests to the sample server as the game does, but without the game's own code.
class SampleClient {
 public:
  SampleClient(int port, const std::array<std::string, 5>& keys) : port_(port), keys_(keys) {}

  static std::string envelope(const std::string& data, int ts, const std::string& key) {
    gchar* sign = g_compute_checksum_for_string(G_CHECKSUM_MD5, (data + "#" + key).c_str(), -1);
    const std::string body = "{\"data\":" + data + ",\"sign\":\"" + sign + "\",\"ts\":" + std::to_string(ts) + "}\n";
    g_free(sign);
    return body;
  }

  httplib::Result send(const std::string& path, const std::string& body) const {
    return httplib::Client("127.0.0.1", port_).Post(path, body, "text/plain");
  }
  // "more" holds members in front of the token: "\"num\":\"5\",". Gives "no answer" after a broken transfer.
  Json::Value ask(const std::string& path, const std::string& more = "") {
    ++ts_;
    const auto result = send(path, envelope("{" + more + "\"token\":\"t\",\"uid\":\"" + uid + "\"}", ts_,
                                            keys_[static_cast<size_t>(ts_) % 5]));
    return result ? parseJson(result->body) : Json::Value("no answer");
  }
  Json::Value command(int number, const std::string& more = "") {
    return ask("/s1/game?acid=" + std::to_string(number) + "&ver=1", more)["data"];
  }
  std::string get(const std::string& path) const {
    const auto result = httplib::Client("127.0.0.1", port_).Get(path);
    return result && result->status == 200 ? result->body : "";
  }

  std::string uid = "1-100234";  // server and player

 private:
  int port_;
  std::array<std::string, 5> keys_;
  int ts_ = 0;
};
