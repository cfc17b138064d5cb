#pragma once
#include <json/json.h>

#include <array>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "sample/world/account.h"

namespace sample {

// Everything that the game needs from the network, on this machine only: update service, account server, game server,
// data centre and packages. It checks each request, and responds with the content of a world that makeWorld() has made.
// Any thread may call its functions.
//
// Responses have names: the number of the command ("1037"), or the path without the service ("getServerList", "login",
// "kq/story/filelist.xml").
class Server {
 public:
  struct Options {
    std::string world;
    std::array<std::string, 5> signingKeys;
    int port = 0;                // another one is used if it is taken
    std::string clubs = {};      // folder in which the clubs are saved; "": only in memory
    bool gameRuns = false;       // the game runs on the thread that creates the server, and calls runWaitingOnMain()
    bool showsProgress = false;  // sends the story's package in pieces, so that a player sees its progress
  };
  explicit Server(const Options& options);  // ends the program if no port is free
  ~Server();
  Server(const Server&) = delete;
  Server& operator=(const Server&) = delete;

  // Addresses in the settings that begin with this mean the sample server.
  static constexpr std::string_view kHere = "http://127.0.0.1:";

  int port() const;
  std::string address() const;  // "http://127.0.0.1:8907/"

  // ---- for tests
  // Replaces a response from now on; null restores the sample's.
  void answer(const std::string& name, const Json::Value& answer);

  // Error: status 500. CutOff: the response breaks off. Lost: the server handles the request, but closes the connection
  // without a response. Hang: no response before release().
  enum class Trouble { None, Error, CutOff, Lost, Hang };
  void trouble(const std::string& name, Trouble next);  // for the next request of this name; "": of any name
  void release();                                       // ends all Hang troubles

  struct Request {
    std::string name;
    Json::Value data;   // includes "uid" and "token"; null for a GET request
    std::string fault;  // why it was refused, or ""
  };
  std::vector<Request> requests() const;  // all since the start
  std::vector<Request> requests(const std::string& name) const;

  // Runs Lua code like Answers::run(), with the club of this account, or of the account that sent the last request.
  Json::Value run(const std::string& lua, Account account = Account::ByServer);

 private:
  class Body;
  std::unique_ptr<Body> body_;
};

}  // namespace sample
