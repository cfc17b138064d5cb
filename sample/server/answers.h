#pragma once
#include <json/json.h>

#include <map>
#include <memory>
#include <string>
#include <vector>

#include "sample/server/powers.h"
#include "sample/world/account.h"

namespace sample {

// The clubs of the sample server, and its responses. Both come from the scripts of a world that makeWorld() has made;
// sample/README.md describes them. Only one thread at a time may use it.
class Answers {
 public:
  // The clubs are saved in the folder "clubs". If that is "", they are only in memory.
  Answers(const std::string& world, const std::string& address, const std::string& clubs = "",
          const Reckon& reckon = reckonPowers);
  ~Answers();
  Answers(const Answers&) = delete;

  const std::vector<std::string>& faults() const { return faults_; }  // those found while reading the scripts

  // Returns the whole response. If it is missing or fails, logs a warning and returns a refusal.
  Json::Value ask(const std::string& name, const Json::Value& parameters = {});
  bool has(const std::string& name);

  void set(const std::string& name, const Json::Value& answer);  // replaces the sample's response; null restores it
  void choose(Account account);  // uses this account's club for all requests, whatever server they name
  // Runs Lua code, which can use "club" and all functions for responses. Returns the value of an expression; logs a
  // fault as a warning.
  Json::Value run(const std::string& lua);
  bool hasChangedAClub(const std::string& name);  // whether this command has ever changed a club
  void reset();                                   // back to the start, without reading the scripts again

 private:
  class Scripts;
  std::unique_ptr<Scripts> scripts_;
  std::vector<std::string> faults_;
  std::map<std::string, Json::Value> set_;
};

}  // namespace sample
