#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Grounds/Infirmary/InfirmaryModel.h"
#include "Net/Pending.h"
#include "engine/ui/controls.h"

std::string healingTime(long long seconds);  // in hours and minutes

// A player's state: injury or condition, bookings, and the active cards that keep up his condition and stamina.
class StatusRow : public Node {
 public:
  struct Look {
    // Injuries and bookings last for a number of campaign matches, and the infirmary can't help.
    bool inMatches = false;
    bool clubCards = true;
    bool troubles = true;  // shows injuries and bookings
    bool bookings = true;
    bool infirmary = true;  // a tap on the injury opens the infirmary
  };
  static constexpr Color kCaption{243, 226, 0};

  explicit StatusRow(const Look& look) : look_(look) {}
  void show(const PlayerInstanceVo& player);

 private:
  // Each sets x_ to the left end of what follows.
  void addInjury(const PlayerInstanceVo& player);
  void addCondition(int condition);
  void addBooking(const PlayerInstanceVo& player);
  void addClubCards(const PlayerInstanceVo& player);
  void cardBtnCallback();
  void woundBtnCallback();
  void onInfirmaryCb(InfirmaryModel& model);

  const Look look_;
  long long id_ = 0;
  float x_ = 0;
  std::string booking_;
  Pending<InfirmaryModel> infirmary_;
};
