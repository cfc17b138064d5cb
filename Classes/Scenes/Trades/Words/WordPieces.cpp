/*
 * Shared building blocks for the word screens: quoted names, word cards, the usual look of a pop,
 * and page arrows. They keep no state; each works on the objects it is given.
 */
#include "Scenes/Trades/Words/WordPieces.h"

#include "Data/Items/Property.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/Pop.h"

std::string wordName(int id) { return quoted(Property::getInstance()->getPropertyName(id)); }

Ref<Sprite> wordCard(const GoodsVo& word) {
  constexpr Color kCount{255, 170, 0};
  constexpr float kEdge = 2;
  auto card = make<Sprite>("ls_card_front.png");
  card->add(make<Sprite>(formatted("%d.png", word.getGoodsId())), 44, 57);
  // A number of zero or less gives a plain card without a badge.
  if (word.getGoodsNum() <= 0) return card;
  auto* badge = card->add(make<Sprite>("num_mask.png"));
  // Half the badge's size is taken off because the position is its centre: on a card 100 wide, a
  // badge 40 wide sits at x 78 and ends 2 before the edge.
  badge->setPosition(card->width() - kEdge - badge->width() / 2, card->height() - kEdge - badge->height() / 2);
  auto* count = addText(*badge, formatted("x%d", word.getGoodsNum()), {badge->width() - 5, badge->height() / 2},
                        {.size = 22, .color = kCount, .anchor = 1});
  keepOnPlate(*count, *badge);
  return card;
}

void dressWordPop(Pop& pop, Widget& layout, const WordPopParts& parts) {
  layout.get<ImageView>(parts.board)->load("awaed_pop1.png");
  layout.get<ImageView>(parts.inner)->load("awaed_pop1.png");
  layout.get<ImageView>(parts.title)->load("awaed_popTitle1.png");
  auto* close = layout.get<Button>(parts.close);
  close->load("tx_close.png", "tx_close.png", "tx_close.png");
  close->onTap(&pop, &Pop::close);
}

void showPageArrows(Widget& left, Widget& right, const PageView& pages) {
  // With three pages, page 0 shows only the right arrow and page 1 shows both. One page or none
  // shows neither.
  left.setVisible(pages.count() > 1 && pages.current() > 0);
  right.setVisible(pages.count() > 1 && pages.current() < pages.count() - 1);
}
