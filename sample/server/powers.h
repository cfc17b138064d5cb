#pragma once
#include <json/json.h>

#include <array>
#include <functional>
#include <string>

namespace sample {

using Reckon = std::function<Json::Value(const Json::Value& login)>;

// What the game makes of a login's answer, by its own formulas: the team's power, rating and lines (front, mid, back),
// and in "cards", by id, what each card is worth. With the clan's lineup as "clanLineup", "clan" has the powers there.
// Only on the thread on which the game runs, if it runs.
Json::Value reckonPowers(const Json::Value& login);

// Reckons only what is new: a club as it is at this minute is asked for again and again.
class Powers {
 public:
  explicit Powers(Reckon reckon) : reckon_(std::move(reckon)) {}
  Json::Value of(Json::Value login);

 private:
  struct Known {
    std::string login;
    Json::Value powers;
  };
  const Reckon reckon_;
  std::array<Known, 4> known_;
  size_t next_ = 0;
};

}  // namespace sample
