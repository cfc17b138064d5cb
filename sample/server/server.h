#pragma once
#include <json/json.h>

#include <array>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "sample/world/account.h"

namespace sample {

// Everything that the game finds on the network, on this machine only: update service, account server, game server,
// data centre and packages. It checks each request and answers from a world that makeWorld() filled. All of it may be
// called from any thread.
//
// Answers have names: the command's number ("1037"), or the path behind the service ("getServerList", "login",
// "kq/story/filelist.xml").
class Server {
 public:
  struct Options {
    std::string world;
    std::array<std::string, 5> signingKeys;
    int port = 0;            // taken when it is free, else another one
    std::string clubs = {};  // the folder that they last in; none: in memory
    bool gameRuns = false;   // on the thread that makes the server, and calls runWaitingOnMain()
  };
  explicit Server(const Options& options);  // ends the program when no port is free
  ~Server();
  Server(const Server&) = delete;
  Server& operator=(const Server&) = delete;

  static constexpr std::string_view kHere = "http://127.0.0.1:";  // the settings ask for this server by it

  int port() const;
  std::string address() const;  // "http://127.0.0.1:8907/"

  // ---- for tests
  void answer(const std::string& name, const Json::Value& answer);  // from now on; null: the sample's again

  // Status 500; an answer that breaks off; one that is lost whole, with its connection, after the server has done what
  // was asked; none before release().
  enum class Trouble { None, Error, CutOff, Lost, Hang };
  void trouble(const std::string& name, Trouble next);  // for the next request of that name; "": of any name
  void release();                                       // lets hanging requests go on

  struct Request {
    std::string name;
    Json::Value data;   // with "uid" and "token"; null for a GET
    std::string fault;  // why it was refused
  };
  std::vector<Request> requests() const;  // since the start
  std::vector<Request> requests(const std::string& name) const;

  // As Answers::run, with this account's club or the one that asked last.
  Json::Value run(const std::string& lua, Account account = Account::ByServer);

 private:
  class Body;
  std::unique_ptr<Body> body_;
};

}  // namespace sample
