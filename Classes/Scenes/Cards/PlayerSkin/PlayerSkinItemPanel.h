#pragma once
#include "Model/Cards/PlayerSkin/PlayerSkins.h"
#include "engine/scene/node.h"

class Carousel;

// A player in each of his skins, in a row that is swiped or tapped; skins that he lacks are grey.
//   panel_ = add(make<PlayerSkinItemPanel>(), 320, y);
//   panel_->onSelect = {this, &Screen::skinItemSelectChangeCb};  // void skinItemSelectChangeCb(size_t index)
//   panel_->setSkinDataByTeens(skins::of(player), player, "12#15");
//   panel_->setSelectIndex(1);
class PlayerSkinItemPanel : public Node {
 public:
  bool init() override;

  // An empty list leaves the cards as they are.
  void setSkinData(const skins::List& all, const PlayerInstanceVo& player, int rating);
  void setSkinDataByTeens(const skins::List& all, const PlayerInstanceVo& player, std::string_view ownedList);

  bool setSelectIndex(size_t index);  // does not call onSelect; returns false if there is no such card
  void updateSelectItem(const PlayerInstanceVo& player);  // updates which cards are grey after the club has got a skin

  Call<size_t> onSelect;

 private:
  void setCards(std::vector<Ref<Node>> cards);
  void clickSelectIndex(size_t index);
  void select(size_t index);

  Carousel* row_ = nullptr;
  size_t curIndex_ = 0;
};
