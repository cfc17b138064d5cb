#pragma once
#include "tests/driver/holdings.h"

// What a player first sees of his club, and what the game requests for it. The response to his login only has the
// members that it must have. So everything else comes from the game itself or, after a logout, is left over from the
// previous club.
struct FirstSight {
  static constexpr char kBareLogin[] = R"(
    extend(1001, function(data)
      local needed = {step = 1, serverTime = 1, teamInfo = 1, eqList = 1, noticeList = 1}
      for _, name in ipairs(list(data, function(_, name) return name end)) do
        if not needed[name] then data[name] = nil end
      end
    end))";

  explicit FirstSight(GameTest& game);            // on the home screen; requests count since net().forget()
  static FirstSight afterLogout(GameTest& game);  // logs out, and in again as the manager, with that response
  void expectSameAs(const FirstSight& other) const;

 private:
  Holdings held_ = Holdings::inTeamState();
  std::string home_, requests_, rest_;
};
