#include "sample/server/answers.h"

#include <filesystem>
#include <optional>
#include <set>
#include <vector>

#include "engine/base/clock.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/text.h"

namespace sample {
namespace {

std::string versionIn(const std::string& world, const std::string& place) {
  return files::readPath(world + "/serve/" + place + "/version").value_or("");
}

// What is not there cannot be spent.
struct Shortage {
  const char* name;
  int code;
  const char* message;
};
constexpr Shortage kShortages[] = {
    {"diamond", 302, "钻石不足"}, {"coin", 305, "欧元不足"}, {"tili", 303, "体力不足"}, {"jingli", 304, "精力不足"}};

// {"turns": [first, second ...]} is another one of them each time.
void takeTurn(Json::Value& value, int turn) {
  if (const Json::Value& turns = member(value, "turns"); value.size() == 1 && turns.isArray() && !turns.empty())
    value = Json::Value(turns[turn % static_cast<int>(turns.size())]);
  if (!value.isArray() && !value.isObject()) return;
  for (Json::Value& part : value) takeTurn(part, turn);
}

}  // namespace

Answers::Answers(const std::string& world, const std::string& address)
    : world_(world + "/"), folder_(world + "/answers/") {
  remember("state.json");
  state_["base"] = address;
  state_["dataVersion"] = versionIn(world, "kq/db/android");
  state_["scriptVersion"] = versionIn(world, "app/kq/lua/android");
  std::error_code missing;
  std::set<std::string> names;
  for (const auto& entry : std::filesystem::directory_iterator(folder_, missing))
    names.insert(entry.path().filename().string());
  for (const std::string& file : names) {
    const size_t at = file.find('@'), is = file.find('=', at), end = file.rfind(".json");
    if (at < is && is < end)
      variants_.emplace(file.substr(0, at),
                        Variant{file.substr(at + 1, is - at - 1), file.substr(is + 1, end - is - 1), file});
  }
}

void Answers::remember(const std::string& file) {
  const Json::Value values = parseJson(files::readPath(world_ + file).value_or("{}"));
  for (const std::string& name : values.getMemberNames()) state_[name] = text(values[name]);
}

void Answers::startAnew() { remember("newcomer.json"); }

void Answers::set(const std::string& name, const Json::Value& answer) {
  if (answer.isNull())
    set_.erase(name);
  else
    set_[name] = answer;
}

std::string Answers::state(const std::string& name) const {
  const auto found = state_.find(name);
  return found == state_.end() ? "" : found->second;
}

bool Answers::lookUp(const std::string& name, const Json::Value& parameters, Json::Value& answer) const {
  if (const auto found = set_.find(name); found != set_.end()) {
    answer = found->second;
    return true;
  }
  std::optional<std::string> bytes;
  const auto [first, last] = variants_.equal_range(name);
  for (auto variant = first; variant != last && !bytes; ++variant) {
    bool known = false;
    const auto& [key, wanted, file] = variant->second;
    if (value(key, parameters, known) == wanted && known) bytes = files::readPath(folder_ + file);
  }
  if (!bytes) bytes = files::readPath(folder_ + name + ".json");
  if (bytes) answer = parseJson(*bytes);
  return bytes.has_value();
}

std::string Answers::value(const std::string& name, const Json::Value& parameters, bool& known) const {
  if (const size_t bar = name.find('|'); bar != std::string::npos) {
    const std::string found = value(name.substr(0, bar), parameters, known);
    if (known) return found;
    known = true;
    return name.substr(bar + 1);
  }
  known = true;
  if (const Json::Value& parameter = member(parameters, name); parameter.isString()) return parameter.asString();
  if (const auto found = state_.find(name); found != state_.end()) return found->second;
  if (name == "now") return std::to_string(wallClock::milliseconds());
  if (name == "hour") return std::to_string(wallClock::local(wallClock::seconds()).tm_hour);
  known = false;
  return "";
}

std::string Answers::filled(const std::string& text, const Json::Value& parameters) const {
  std::string result;
  std::vector<size_t> open;  // names may stand within names: "{icon{clubId}}"
  for (const char sign : text) {
    result += sign;
    if (sign == '{') open.push_back(result.size());
    if (sign != '}' || open.empty()) continue;
    bool known = false;
    const size_t start = open.back();
    const std::string found = value(result.substr(start, result.size() - 1 - start), parameters, known);
    open.pop_back();
    if (known) result.replace(start - 1, std::string::npos, found);
  }
  return result;
}

void Answers::fill(Json::Value& value, const Json::Value& parameters) const {
  if (value.isArray() || value.isObject()) {
    for (Json::Value& part : value) fill(part, parameters);
  } else if (value.isString()) {
    const std::string text = value.asString();
    if (text.starts_with("{#") && text.ends_with("}"))
      value = Json::Int64(toLong(filled("{" + text.substr(2), parameters)));
    else if (text.find('{') != std::string::npos)
      value = filled(text, parameters);
  }
}

bool Answers::change(const Json::Value& changes, const Json::Value& parameters, std::string& missing) {
  auto next = state_;
  for (const std::string& name : changes.getMemberNames()) {
    const std::string change = filled(text(changes[name]), parameters);
    std::string& value = next[filled(name, parameters)];
    if (!changes[name].isString() || (change[0] != '+' && change[0] != '-')) {
      value = change;
      continue;
    }
    const long long sum = toLong(value) + toLong(change);
    if (sum < 0) {
      missing = name;
      return false;
    }
    value = std::to_string(sum);
  }
  state_ = std::move(next);
  return true;
}

bool Answers::find(const std::string& name, const Json::Value& parameters, Json::Value& answer) {
  if (!lookUp(name, parameters, answer)) return false;
  if (!answer.isObject()) {
    fill(answer, parameters);
    return true;
  }
  takeTurn(answer, turns_[name]++);
  Json::Value changes;
  if (std::string missing; answer.removeMember("state", &changes) && !change(changes, parameters, missing)) {
    answer = Json::Value{Json::objectValue};
    answer["code"] = 500;
    answer["msg"] = missing + "不足";
    for (const Shortage& shortage : kShortages)
      if (missing == shortage.name) {
        answer["code"] = shortage.code;
        answer["msg"] = shortage.message;
      }
    answer["data"] = Json::Value{Json::objectValue};
    return true;
  }
  fill(answer, parameters);
  return true;
}

}  // namespace sample
