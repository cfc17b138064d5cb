#pragma once
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "engine/ui/widgets.h"

void showPatient(CardSmallItem& card, const PlayerInstanceVo* player);  // none clears it

// One of the two beds. It works the widgets of its picture in the layout.
class InfirmaryBed : public Object {
 public:
  using Handler = Call<InfirmaryBed&>;
  InfirmaryBed(Widget& root, const Handler& onCard, const Handler& onButton);

  void lay(long long player);  // 0: it is empty
  void showTime();
  void setChosen(bool chosen);
  long long playerId() const { return playerId_; }
  PlayerInstanceVo* player() const;  // the club's

 private:
  void smallCardCallback() { onCard_(*this); }
  void jiuzhengBtCallback() { onButton_(*this); }

  Widget& root_;
  Handler onCard_, onButton_;
  CardSmallItem* card_;
  Button* button_;
  long long playerId_ = 0;
};
