#pragma once
#include "Scenes/Start/Notices/NewAffichePop.h"

// The notice board, folded to its titles. A tap on a title shows its text and its goods below, and closes the one
// opened before.
class FoldedAffichePop : public NewAffichePop {
 public:
  using NewAffichePop::NewAffichePop;

 private:
  void addNotice(const LoginNoticeVo& notice) override;
  void itemTouchEvent(Widget* item);
  Ref<Panel> createExpendPanel(const LoginNoticeVo& notice);
  Widget *open_ = nullptr, *panel_ = nullptr;
};
