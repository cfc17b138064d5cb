#pragma once
#include "Scenes/Common/Pages/SubLayer.h"

// The later stages of the top match, each on a page. Only the one that is shown is on stage.
class TopMatchFinalLayer : public SubLayer {
 public:
  enum Page { Groups = 1, KnockOut = 2, Final = 3 };           // 0 is the groups too
  static constexpr const char* kGoTo = "MatchStatusCallback";  // with the page, which its pages post
  explicit TopMatchFinalLayer(int matchStatus) : matchStatus_(matchStatus) {}
  bool init() override;
  void onEnter() override;

 private:
  void matchStatusCallback(Object* page);
  void enterLogic();

  int matchStatus_;
  Ref<Layer> pages_[3];
};
