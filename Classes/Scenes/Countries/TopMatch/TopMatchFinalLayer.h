#pragma once
#include "Scenes/Common/Pages/SubLayer.h"

// The later stages of the top match, with a page for each. Only the visible page is on stage.
class TopMatchFinalLayer : public SubLayer {
 public:
  enum Page { Groups = 1, KnockOut = 2, Final = 3 };  // 0 also means the groups
  // The notification with the number of a page, posted by the pages.
  static constexpr const char* kGoTo = "MatchStatusCallback";
  explicit TopMatchFinalLayer(int matchStatus) : matchStatus_(matchStatus) {}
  bool init() override;
  void onEnter() override;

 private:
  void matchStatusCallback(Object* page);
  void enterLogic();

  int matchStatus_;
  Ref<Layer> pages_[3];
};
