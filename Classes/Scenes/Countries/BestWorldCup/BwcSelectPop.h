#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Pops/Pop.h"

class Button;

// Lets the player pick three of the players whom the chosen country offers.
class BwcSelectPop : public Pop {
 public:
  using Confirmed = Call<const std::string&>;  // called with the keys of the players, such as "3#7#12"
  static BwcSelectPop* show(const Dictionary<PlayerInstanceVo>& players, const Confirmed& confirmed) {
    return Pop::show<BwcSelectPop>(players, confirmed);
  }
  BwcSelectPop(const Dictionary<PlayerInstanceVo>& players, const Confirmed& confirmed)
      : players_(players), confirmed_(confirmed) {}
  bool init() override;

 private:
  void setContent();
  void selectItem(Node* item);
  void confirmBtnCallback();

  const Dictionary<PlayerInstanceVo> players_;
  const Confirmed confirmed_;
  std::vector<long long> chosen_;  // keys in the order of the taps
  Widget* board_ = nullptr;
  Button* confirm_ = nullptr;
};
