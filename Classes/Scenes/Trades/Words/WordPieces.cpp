#include "Scenes/Trades/Words/WordPieces.h"

#include "Data/Items/Property.h"
#include "Scenes/Common/Labels/InLine.h"

std::string wordName(int id) { return quoted(Property::getInstance()->getPropertyName(id)); }

Ref<Sprite> wordCard(const GoodsVo& word) {
  constexpr Color kCount{255, 170, 0};
  constexpr float kEdge = 2;
  auto card = make<Sprite>("ls_card_front.png");
  card->add(make<Sprite>(format("%d.png", word.getGoodsId())), 44, 57);
  if (word.getGoodsNum() <= 0) return card;
  auto* badge = card->add(make<Sprite>("num_mask.png"));
  badge->setPosition(card->width() - kEdge - badge->width() / 2, card->height() - kEdge - badge->height() / 2);
  addText(*badge, format("x%d", word.getGoodsNum()), {badge->width() - 5, badge->height() / 2},
          {.size = 22, .color = kCount, .anchor = 1});
  return card;
}

void loadWordBoards(Widget& layout, const char* board, const char* inner, const char* title) {
  layout.get<ImageView>(board)->load("awaed_pop1.png");
  layout.get<ImageView>(inner)->load("awaed_pop1.png");
  layout.get<ImageView>(title)->load("awaed_popTitle1.png");
}

void showPageArrows(Widget& left, Widget& right, const PageView& pages) {
  left.setVisible(pages.count() > 1 && pages.current() > 0);
  right.setVisible(pages.count() > 1 && pages.current() < pages.count() - 1);
}
