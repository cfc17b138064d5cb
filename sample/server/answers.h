#pragma once
#include <json/json.h>

#include <map>
#include <string>
#include <vector>

namespace sample {

// Answers by name, from the files of a made world. sample/README.md says how a file is written. Not for two threads at
// once.
class Answers {
 public:
  Answers(const std::string& world, const std::string& address);

  // False when nothing is known under the name.
  bool find(const std::string& name, const Json::Value& parameters, Json::Value& answer);

  void set(const std::string& name, const Json::Value& answer);  // null: the file's again
  void setState(const std::string& name, const std::string& value) { state_[name] = value; }
  void startOver();  // remembers its first values again
  std::string state(const std::string& name) const;

 private:
  bool lookUp(const std::string& name, const Json::Value& parameters, Json::Value& answer) const;
  std::string value(const std::string& name, const Json::Value& parameters, bool& known) const;
  std::string filled(const std::string& text, const Json::Value& parameters) const;
  void fill(Json::Value& value, const Json::Value& parameters) const;
  bool change(const Json::Value& changes, const Json::Value& parameters, std::string& missing);

  struct Special {  // the file of an answer that is given for one value only
    std::string name, key, value;
    auto operator<=>(const Special&) const = default;
  };
  std::string folder_, world_, address_;
  std::vector<Special> specials_;
  std::map<std::string, std::string> state_;
  std::map<std::string, Json::Value> set_;
  std::map<std::string, int> turns_;  // how often each was asked for
};

}  // namespace sample
