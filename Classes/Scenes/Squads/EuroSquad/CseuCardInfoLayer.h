#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

// The card of a player of the country's squad in the euro cup. The head coach trains his own players from here, and
// gives back those who are lent.
class CseuCardInfoLayer : public CardScreen {
 public:
  // "release": where the opener can give him back; it gets his id.
  explicit CseuCardInfoLayer(const ConfigCardItem& card, const Call<long long>& release = {});

  enum class Training { None = -1, LevelUp = 0, Evolve = 1, Promote = 4 };  // the tabs of the reinforcement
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
