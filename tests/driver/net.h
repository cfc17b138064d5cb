#pragma once
#include <map>
#include <optional>
#include <string>
#include <vector>

#include "engine/net/httpclient.h"
#include "sample/server/answers.h"

// The sample server without a connection. A response arrives at the next step, before a second tap is possible, unless
// it is delayed. Responses have names: the command's number ("1609"), or the path after the service ("getServerList",
// "kq/story/filelist.xml").
//
// A request that only reads data (a question) fails the test if it changes the club's money, goods, cards or equipment
// on the server. After a lost response, the game would neither load the club again nor refuse a second payment.
class TestNet : public HttpClient {
 public:
  TestNet();
  ~TestNet() override;

  void answer(const std::string& name, const std::string& json);  // from now on; "": the sample's response again
  // NoConnection: the request never reaches the server. Lost: the server carries it out, then the connection breaks
  // before the first byte of the response. Refused: a valid response with code 500. Silence: a response without a byte.
  // Holes: every second member is null.
  enum class Trouble { None, NoConnection, Lost, Error500, Garbage, Refused, NullData, EmptyData, Silence, Holes };
  void trouble(const std::string& name, Trouble trouble);  // from now on; "": for every request
  // Affects only one request of that name; "": of any name. "later" is the number of such requests before it that are
  // not affected.
  void troubleOnce(const std::string& name, Trouble trouble, int later = 0);
  // From now on one member of each response's data is damaged: removed, or replaced by another type, -1, 0, a huge
  // number, an odd text, an empty list or a long one. The number chooses the member and the damage; spoilings() is the
  // largest number of choices that any response has had so far. The server answers the same request only once, so that
  // each kind of damage meets the same response.
  void spoil(size_t choice) { spoiling_ = choice; }
  size_t spoilings() const { return spoilings_; }
  // From now on only the response to the login contains the club's money: the game keeps the amounts that it knows,
  // while everything else changes.
  void hideBalances(bool hide = true) { hidesBalances_ = hide; }
  // From now on every club, manager and clan in a response has this name.
  void nameAll(const std::string& name) { name_ = name; }
  // From now on sends these bytes in place of the sample's file. "": sends the sample's file again.
  void serve(const std::string& path, const std::string& bytes) { served_[path] = bytes; }
  static const std::string& world();  // made at the first call
  void hold() { held_ = true; }       // no response arrives until release()
  void release() { held_ = false; }
  void setLate(int frames) { delay_ = frames; }  // delays the responses to all requests from now on
  // From now on the server carries out requests of that name at once, but their responses take so many frames that
  // those to later requests overtake them.
  void setSlow(const std::string& name, int frames) { slow_[name] = frames; }
  // From now on the response with the news (1037) overtakes every response that has changed a club.
  void hurryNews() { hurriesNews_ = true; }

  struct Request {
    std::string name;
    Json::Value data;
  };
  const std::vector<Request>& sent() const { return sent_; }
  int count(const std::string& name) const;
  Json::Value last(const std::string& name) const;  // the data of the last request of that name, or null
  void forget() { sent_.clear(); }
  size_t waiting() const { return waiting_.size(); }
  static sample::Answers& answers();  // one server for all tests, reset for each

  void deliver();  // called at each step
  int send(HttpRequest request, Done done) override;
  void cancel(int request) override;

 private:
  struct Out {
    int number;
    HttpRequest request;
    Done done;
    long long due;                          // frame in which the response arrives
    std::optional<HttpResponse> made = {};  // the response, if the server has made it earlier
    bool half = false;                      // half of its file has arrived
    bool isQuestion = false;                // known once send() has returned
  };
  struct Open {
    int requests, orders;
  };
  static Open open();
  void noteQuestion();
  HttpResponse respondTo(const Out& out);
  void tellNews();
  HttpResponse respond(const HttpRequest& request);
  HttpResponse answerTo(const HttpRequest& request);
  const Json::Value& sound(const std::string& name, const Json::Value& data);  // the response before it is damaged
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
  std::optional<Open> openBefore_;  // before the last request; empty: noteQuestion() has looked at it
  std::optional<size_t> spoiling_;
  std::map<std::pair<std::string, Json::Value>, Json::Value> sound_;
  size_t spoilings_ = 0;
  int last_ = 0, delay_ = 0;
  long long frame_ = 0;
  bool held_ = false;
  bool hidesBalances_ = false;
  bool hurriesNews_ = false;
  std::string name_;
};
