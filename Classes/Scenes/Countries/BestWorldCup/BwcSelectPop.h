#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Pops/Pop.h"

class Button;

// Three of the players whom the chosen country offers. Their keys are posted as "3#7#12".
class BwcSelectPop : public Pop {
 public:
  static constexpr char kChosen[] = "BestWorldCupSelectCountry";
  static BwcSelectPop* show(const Dictionary<PlayerInstanceVo>& players) { return Pop::show<BwcSelectPop>(players); }
  explicit BwcSelectPop(const Dictionary<PlayerInstanceVo>& players) : players_(players) {}
  bool init() override;

 private:
  void setContent();
  void selectItem(Node* item);
  void confirmBtnCallback();

  Dictionary<PlayerInstanceVo> players_;
  std::vector<long long> chosen_;  // in the order of the taps
  Widget* board_ = nullptr;
  Button* confirm_ = nullptr;
};
