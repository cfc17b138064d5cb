#pragma once
#include "Scenes/Matches/Haomen/HaomenChallenge.h"

// The challenge page, with what the day's events have brought. It gives way to the map while the present club's event
// is open, and to the result when the day is over.
class NewHaomenPage : public HaomenChallenge {
 public:
  explicit NewHaomenPage(const NewHaomenEnterCbVo& day) : HaomenChallenge(day) {}
  bool init() override;

 private:
  void arrive() override;
  Ref<Layer> resultPage() const override;
  std::string bigIcon() const override;
  void changeOpponent(const MatchesNewHaomenModel& model) override;

  void jumpToMapPage();
  void updateEventStatusList(bool grey);
  void addEffect(const NewHaomenStatusListVo& effect, Vec place, bool grey);

  Sprite* eventPanel_ = nullptr;
};
