#pragma once
#include "Model/Cards/HonourPlayer/HonourPlayerModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/CardInfo/Actions/ActionButton.h"

class InfoPage;
class NewCardInfoLayer;

// What can be done with an honour player: level, star, advance and bind in the page's row; synchronising with the
// player whom he is bound to, and following him, in the bottom row.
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
