/*
 * Fills a row of a draw ranking; a record of type 0 is a place without a holder, shown with a grey
 * text instead of a name, while rank, count and goods are filled as usual.
 */
#include "Scenes/Common/Boards/DrawRankRow.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/RankBoard.h"

void showDrawRank(Widget& row, const BashenRankVo& place, const char* count, const GoodsRow& goods) {
  constexpr Color kNobody{166, 166, 166};
  const bool isHeld = place.getType() != 0;
  showPlace(row, place.getRank(), {.picture = "bs_rank%d.png"});
  auto* name = row.get<TextView>("name");
  name->setText(isHeld ? place.getName() : texts::activity("ranknone"));
  name->setColor(isHeld ? colors::white : kNobody);
  row.get<TextView>("count")->setText(texts::activity(count, place.getMatchCount()));
  showGoods(row, place.awardList, goods);
}
