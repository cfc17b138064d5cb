#pragma once
#include "Scenes/Start/Notices/NewAffichePop.h"

// The notice board with titles alone: a tap on one unfolds below it what it tells and gives, and folds the one before.
class FoldedAffichePop : public NewAffichePop {
 public:
  using NewAffichePop::NewAffichePop;

 private:
  void addNotice(const LoginNoticeVo& notice) override;
  void itemTouchEvent(Widget* item);
  Ref<Panel> createExpendPanel(const LoginNoticeVo& notice);
  Widget *open_ = nullptr, *panel_ = nullptr;
};
