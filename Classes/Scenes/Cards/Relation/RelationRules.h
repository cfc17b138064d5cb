#pragma once
#include "Data/Players/SelfPlayerRelationAddData.h"
#include "Scenes/Common/Pops/Pop.h"

// Explains relations, and lists each club's special ones. The pop is added to the screen, so that a player's card can
// open over it.
class RelationRules : public Pop {
 public:
  static void show(Node* screen) { overScreen(screen, make<RelationRules>()); }
  bool init() override;
  void touchEnded(const Touch& touch) override;
  void jumpByTag(int tab);

 private:
  struct Block {
    std::string title;
    Ref<SelfPlayerRelationAddVo> two, four;
  };
  void readBlocks();
  void addTab(int tab, const std::string& stem, float side);
  void addPage(int tab, const char* picture, void (RelationRules::*fill)(Widget&, size_t), std::vector<float> heights);
  void fillRule(Widget& row, size_t index);
  void fillSpecial(Widget& row, size_t index);
  void addHead(Widget& row, int playerId, Vec place);
  void ruleBtCallback(Control* tab) { jumpByTag(tab->tag()); }
  void showCardInfo(Widget* head);

  std::vector<Block> blocks_;
  WidgetLayer* pages_ = nullptr;
  std::vector<ControlButton*> tabs_;
};
