#pragma once
#include "Data/Club/HelpInfo.h"
#include "engine/ui/rows.h"

class HelpPanels;
class Pop;

// The rows of one topic of the help. A row's button closes the pop, and opens the screen that the row describes.
class HelpGuide : public Node {
 public:
  HelpGuide(Pop& pop, HelpPanels& panels) : pop_(pop), panels_(panels) {}
  void showTopic(int topic);

 private:
  void wire(Widget& panel);
  void showRow(Widget& row, size_t index);
  void jump(Widget* button);

  Pop& pop_;
  HelpPanels& panels_;
  RowList* rows_ = nullptr;
  std::vector<Ref<HelpInfoVo>> entries_;
};
