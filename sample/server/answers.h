#pragma once
#include <json/json.h>

#include <map>
#include <memory>
#include <string>
#include <vector>

#include "sample/server/powers.h"
#include "sample/world/account.h"

namespace sample {

// The clubs and what is answered from them, by the scripts of a made world; sample/README.md says how those are
// written. Not for two threads at once.
class Answers {
 public:
  // The clubs last in the folder "clubs"; without one, in memory.
  Answers(const std::string& world, const std::string& address, const std::string& clubs = "",
          const Reckon& reckon = reckonPowers);
  ~Answers();
  Answers(const Answers&) = delete;

  const std::vector<std::string>& faults() const { return faults_; }  // of reading the scripts

  // The whole answer. One that is missing or fails is a warning and a refusal.
  Json::Value ask(const std::string& name, const Json::Value& parameters = {});
  bool has(const std::string& name);

  void set(const std::string& name, const Json::Value& answer);  // in place of the sample's; null: that one again
  void choose(Account account);                                  // its club answers, whichever server is asked
  // Lua with "club" and all that answers have. An expression gives its value; a fault is a warning.
  Json::Value run(const std::string& lua);
  bool hasChangedAClub(const std::string& name);  // whether that answer ever has
  void reset();                                   // as new, without reading the scripts again

 private:
  class Scripts;
  std::unique_ptr<Scripts> scripts_;
  std::vector<std::string> faults_;
  std::map<std::string, Json::Value> set_;
};

}  // namespace sample
