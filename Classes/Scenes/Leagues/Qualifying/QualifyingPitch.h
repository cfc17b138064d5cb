#pragma once
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Leagues/Qualifying/QualifyingSquad.h"

// The picked eleven on the pitch. Below them are the remaining time, and either their relations or the formations.
class QualifyingPitch : public LineupView {
 public:
  QualifyingPitch() : LineupView({.opensCards = false}) {}
  bool init() override;
  void showSquad(const QualifyingSquad& squad, int formationId);
  void showFormations(bool shown);  // false: the relations
  void showTime(int seconds);

 private:
  void addBadges(CardSmallItem& card, const QualifyingSquad& squad);
  void updateRelation(const QualifyingSquad& squad);
  void relationTipCallback(Widget* cell);

  Widget *timeBar_ = nullptr, *relations_ = nullptr;
};
