#pragma once
#include <map>
#include <optional>
#include <string>
#include <vector>

#include "engine/net/httpclient.h"
#include "sample/server/answers.h"

// The sample server without a connection: answers come at the next step, before a second tap can, unless they are late.
// Answers have names: the command's number ("1609"), or the path behind the service ("getServerList",
// "kq/story/filelist.xml").
class TestNet : public HttpClient {
 public:
  TestNet();
  ~TestNet() override;

  void answer(const std::string& name, const std::string& json);  // from now on; "": the sample's again
  // NoConnection: the server never hears of it. Lost: it does what was asked, and then the connection breaks before the
  // first byte of its answer. Refused: a good answer with code 500. Silence: one without a byte. Holes: every second
  // member is null.
  enum class Trouble { None, NoConnection, Lost, Error500, Garbage, Refused, NullData, EmptyData, Silence, Holes };
  void trouble(const std::string& name, Trouble trouble);  // from now on; "": whatever is asked
  // With the next request of that name, or a later one; "": of any.
  void troubleOnce(const std::string& name, Trouble trouble, int later = 0);
  // From now on one member of every answer's data is removed, of another type, -1, 0, huge, an odd text, an empty list
  // or a long one. The number chooses member and harm; spoilings() is the most that one of the answers so far had to
  // choose from. The server is asked the same question only once, so that each harm meets the answer that it has from
  // the start.
  void spoil(size_t choice) { spoiling_ = choice; }
  size_t spoilings() const { return spoilings_; }
  // From now on only the login tells how much money the club has: it keeps what it holds, and all else has happened.
  void hideBalances(bool hide = true) { hidesBalances_ = hide; }
  // From now on this is the name of every club, manager and clan that an answer tells of.
  void nameAll(const std::string& name) { name_ = name; }
  // A file in place of the sample's; "": the sample's again.
  void serve(const std::string& path, const std::string& bytes) { served_[path] = bytes; }
  static const std::string& world();  // made at the first call
  void hold() { held_ = true; }       // nothing is answered until release()
  void release() { held_ = false; }
  void setLate(int frames) { late_ = frames; }  // for what is asked from now on
  // From now on the server does at once what is asked by that name, but its answer is so many frames on its way, and
  // those to later questions overtake it.
  void setSlow(const std::string& name, int frames) { slow_[name] = frames; }
  // From now on the news, asked meanwhile, overtake every answer that has changed a club.
  void hurryNews() { hurriesNews_ = true; }

  struct Request {
    std::string name;
    Json::Value data;
  };
  const std::vector<Request>& sent() const { return sent_; }
  int count(const std::string& name) const;
  Json::Value last(const std::string& name) const;  // the data of the last request of that name; null: none
  void forget() { sent_.clear(); }
  size_t waiting() const { return waiting_.size(); }
  static sample::Answers& answers();  // one for all tests, and as new for each

  void deliver();  // called at each step
  int send(HttpRequest request, Done done) override;
  void cancel(int request) override;

 private:
  struct Out {
    int number;
    HttpRequest request;
    Done done;
    long long due;                          // the frame of its answer
    std::optional<HttpResponse> made = {};  // before it is due: others overtake it
    bool half = false;                      // half of its file has come
  };
  void tellNews();
  HttpResponse respond(const HttpRequest& request);
  HttpResponse answerTo(const HttpRequest& request);
  const Json::Value& sound(const std::string& name, const Json::Value& data);  // the answer before it is spoiled
  Trouble takeTrouble(const std::string& name);

  struct Once {
    Trouble trouble;
    int later;
  };
  std::map<std::string, Trouble> troubles_;
  std::map<std::string, Once> next_;
  std::map<std::string, std::string> served_;
  std::map<std::string, int> slow_;
  std::vector<Request> sent_;
  std::vector<Out> waiting_;
  std::optional<size_t> spoiling_;
  std::map<std::pair<std::string, Json::Value>, Json::Value> sound_;
  size_t spoilings_ = 0;
  int last_ = 0, late_ = 0;
  long long frame_ = 0;
  bool held_ = false;
  bool hidesBalances_ = false;
  bool hurriesNews_ = false;
  std::string name_;
};
