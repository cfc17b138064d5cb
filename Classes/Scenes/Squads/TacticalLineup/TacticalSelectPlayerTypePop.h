#pragma once
#include "Data/Records/ReformItemVo.h"
#include "Scenes/Common/Pops/Pop.h"

// Offers up to six types of play for a card of the tactical campaign. The card's present type can't be confirmed.
class TacticalSelectPlayerTypePop : public Pop {
 public:
  using Types = Dictionary<ReformItemVo>;
  static TacticalSelectPlayerTypePop* show(const Types& types, int currentType, const Call<int>& chosen) {
    return Pop::show<TacticalSelectPlayerTypePop>(types, currentType, chosen);
  }
  TacticalSelectPlayerTypePop(const Types& types, int currentType, const Call<int>& chosen)
      : types_(types), currentType_(currentType), call_(chosen) {}
  bool init() override;

 private:
  void showTypes(Widget& root);
  void choose(CheckBox& box);
  void selectedStateEvent(Widget* box, CheckBox::Event event);
  void confirmBtnCallback();

  const Types types_;
  const int currentType_;
  const Call<int> call_;
  CheckBox* chosen_ = nullptr;
};
