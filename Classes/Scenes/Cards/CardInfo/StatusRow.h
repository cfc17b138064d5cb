#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Grounds/Infirmary/InfirmaryModel.h"
#include "Net/Pending.h"
#include "engine/ui/controls.h"

std::string healingTime(long long seconds);  // in hours and minutes

// How a player is: injury or condition, bookings, and the cards that keep up his condition and stamina.
class StatusRow : public Node {
 public:
  struct Look {
    bool inMatches = false;  // injuries and bookings last for matches of a campaign, and no infirmary helps
    bool clubCards = true;
    bool troubles = true;  // injuries and bookings
    bool bookings = true;
    bool infirmary = true;  // a tap on the injury leads there
  };
  static constexpr Color kCaption{243, 226, 0};

  explicit StatusRow(const Look& look) : look_(look) {}
  void show(const PlayerInstanceVo& player);

 private:
  // Each begins at x_ and moves it on.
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
