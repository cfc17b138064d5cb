#pragma once
#include "Scenes/Matches/Haomen/HaomenChallenge.h"

// The challenge page, with the effects of the day's events. The map replaces it while the present club's event is open,
// and the result replaces it when the day is over.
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
