#pragma once
#include <json/json.h>

#include <array>
#include <functional>
#include <string>

namespace sample {

using Reckon = std::function<Json::Value(const Json::Value& login)>;

// Calculates with the game's own formulas what a club is worth. "login" is the data of its response to the login. The
// result has the team's power, rating and lines (front, mid, back), and in "cards" the power and rating of each card,
// by id. If "login" also has the clan's lineup as "clanLineup", the result has the powers of its players in "clan". If
// the game is running, only its thread may call this.
Json::Value reckonPowers(const Json::Value& login);

// Remembers the last results, since the powers of an unchanged club are often needed several times within a minute.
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
