#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

// The card screen for players of a country's squad in the euro cup. The head coach can train his own players here, and
// send back lent ones.
class CseuCardInfoLayer : public CardScreen {
 public:
  // "release": called with the player's id when the head coach sends back a lent player.
  explicit CseuCardInfoLayer(const ConfigCardItem& card, const Call<long long>& release = {});

  enum class Training { None = -1, LevelUp = 0, Evolve = 1, Promote = 4 };  // tabs of the training screen
  static Training trainingOf(const PlayerInstanceVo& player);

 private:
  void addPages() override;
  void refresh() override;
  void showTraining(const PlayerInstanceVo& player);
  void jiechu() { release_(cardId()); }
  void train();

  const Call<long long> release_;
  Training offered_ = Training::None;
  std::vector<std::pair<Training, Button*>> training_;
};
