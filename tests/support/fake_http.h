#pragma once
#include <string>
#include <vector>

#include "Base/ConfigInfo.h"
#include "engine/base/json.h"
#include "engine/net/httpclient.h"

// Replaces the network while it exists: records the requests, and responds when the test says so.
//   FakeHttp http;
//   screen->open();
//   http.answer(R"({"code":200,"data":{}})");
class FakeHttp : public HttpClient {
 public:
  FakeHttp() {
    use(this);
    ConfigInfo::getInstance()->saveLatestServerInfo(1, "一区", "http://sample/game/");  // as after the login
  }
  ~FakeHttp() override { use(nullptr); }

  int send(HttpRequest request, Done done) override {
    waiting.push_back({++last_, request, done});
    sent.push_back(std::move(request));
    return last_;
  }
  void cancel(int request) override {
    std::erase_if(waiting, [&](const Out& out) { return out.number == request; });
  }

  // Gives the oldest open request this response. Returns false if there is none.
  bool answer(const std::string& body, int status = 200) { return end({status / 100 == 2, status, body, ""}); }
  bool fail() { return end({false, 0, "", "no connection"}); }

  // "data" of the last request, and its command number.
  Json::Value data() const { return sent.empty() ? Json::Value() : member(parseJson(sent.back().body), "data"); }
  int ts() const { return integer(parseJson(sent.back().body), "ts"); }  // the number that it was signed with
  int command() const {
    const size_t at = sent.empty() ? std::string::npos : sent.back().url.find("acid=");
    return at == std::string::npos ? 0 : std::stoi(sent.back().url.substr(at + 5));
  }

  struct Out {
    int number;
    HttpRequest request;
    Done done;
  };
  std::vector<Out> waiting;
  std::vector<HttpRequest> sent;

 private:
  bool end(HttpResponse response) {
    if (waiting.empty()) return false;
    const Out out = waiting.front();
    waiting.erase(waiting.begin());
    response.request = out.number;
    out.done(response);
    return true;
  }
  int last_ = 0;
};
