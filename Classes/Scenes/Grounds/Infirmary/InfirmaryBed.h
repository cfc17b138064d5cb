#pragma once
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "engine/ui/widgets.h"

void showPatient(CardSmallItem& card, const PlayerInstanceVo* player);  // null clears the card

// One of the two beds. Controls widgets of the page's layout.
class InfirmaryBed : public Object {
 public:
  using Handler = Call<InfirmaryBed&>;
  InfirmaryBed(Widget& root, const Handler& onCard, const Handler& onButton);

  void lay(long long player);  // 0: empties the bed
  void showTime();
  void setChosen(bool chosen);
  long long playerId() const { return playerId_; }
  PlayerInstanceVo* player() const;  // the patient among the club's players; null: the bed is empty

 private:
  void smallCardCallback() { onCard_(*this); }
  void jiuzhengBtCallback() { onButton_(*this); }

  Widget& root_;
  Handler onCard_, onButton_;
  CardSmallItem* card_;
  Button* button_;
  long long playerId_ = 0;
};
