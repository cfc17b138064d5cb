#pragma once
#include "Model/Cards/HonourPlayer/HonourPlayerModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/CardInfo/Actions/ActionButton.h"

class InfoPage;
class NewCardInfoLayer;

// The buttons on an honour player's card: level, star, advance and bind in the page's row; in the bottom row
// "synchronise", which needs a bound player, and "follow".
class HonourActions : public Widget {
 public:
  HonourActions(NewCardInfoLayer& screen, InfoPage& page) : screen_(screen), page_(page) {}
  bool init() override;
  void update();

 private:
  void hpReinforceEvent(Widget* button);
  void hpAdvupEvent();
  void hpBindEvent();
  void tongbuEvent();
  void guanzhuEvent();
  void getTongBuDataCb();
  void onFouscPlayerCb();
  void bindCallback();
  void tellOwner();
  void removeLayer();

  NewCardInfoLayer& screen_;
  InfoPage& page_;
  ActionButton *level_ = nullptr, *star_ = nullptr, *advance_ = nullptr;
  Button *tongbuBtn_ = nullptr, *guanzhuBtn_ = nullptr;
  Pending<HonourPlayerModel> request_;
};
