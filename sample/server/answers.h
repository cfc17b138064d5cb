#pragma once
#include <json/json.h>

#include <map>
#include <string>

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
  void startAnew();  // as for someone who has never played: "newcomer.json" over "state.json"
  std::string state(const std::string& name) const;

 private:
  bool lookUp(const std::string& name, const Json::Value& parameters, Json::Value& answer) const;
  std::string value(const std::string& name, const Json::Value& parameters, bool& known) const;
  std::string filled(const std::string& text, const Json::Value& parameters) const;
  void fill(Json::Value& value, const Json::Value& parameters) const;
  bool change(const Json::Value& changes, const Json::Value& parameters, std::string& missing);

  struct Variant {  // a file "1071@newcomer=1.json" answers while that holds
    std::string name, value, file;
  };
  void remember(const std::string& file);

  std::string world_, folder_;
  std::multimap<std::string, Variant> variants_;
  std::map<std::string, std::string> state_;
  std::map<std::string, Json::Value> set_;
  std::map<std::string, int> turns_;  // how often each was asked for
};

}  // namespace sample
