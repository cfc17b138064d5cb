#pragma once
#include "Data/Records/ReformItemVo.h"
#include "Scenes/Common/Pops/Pop.h"

// Up to six types of play for a player of the tactical campaign; one is ticked. Another than his present one is posted
// as "TASelectPlayerType", with its record.
class TacticalSelectPlayerTypePop : public Pop {
 public:
  using Types = Dictionary<ReformItemVo>;
  static TacticalSelectPlayerTypePop* show(const Types& types, int currentType) {
    return Pop::show<TacticalSelectPlayerTypePop>(types, currentType);
  }
  TacticalSelectPlayerTypePop(const Types& types, int currentType) : types_(types), currentType_(currentType) {}
  bool init() override;

 private:
  void showTypes(Widget& root);
  void choose(CheckBox& box);
  void selectedStateEvent(Widget* box, CheckBox::Event event);
  void confirmBtnCallback();

  const Types types_;
  const int currentType_;
  CheckBox* chosen_ = nullptr;
};
