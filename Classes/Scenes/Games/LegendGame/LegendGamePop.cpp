/*
 * Shows the score of a finished game, and in SuyaPop the goods won as well.
 */
#include "Scenes/Games/LegendGame/LegendGamePop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"

bool LegendGamePop::init() {
  if (!setUp({})) return false;
  const auto [width, height] = board()->size();
  title_ = addText(*board(), texts::activity("suyatext2"), {width / 2, height - 80}, {.size = 30, .anchor = 0.5f});
  result_ =
      addText(*board(), texts::activity("suyatext3", score_), {width / 2, height / 2}, {.size = 24, .anchor = 0.5f});
  addOk({this, &LegendGamePop::okBtnCallback});
  return true;
}

bool SuyaPop::init() {
  // The base makes the two labels, which are then moved up to make room for the goods.
  if (!LegendGamePop::init()) return false;
  const auto [width, height] = board()->size();
  title_->setY(height - 55);
  result_->setY(height - 100);
  showGoods(*board(), won_,
            {.first = {width / 2, height - 165}, .width = 69, .step = 74, .centred = true, .across = 5, .down = 81});
  return true;
}

void LegendGamePop::okBtnCallback() {
  // The copy keeps the callback alive while it runs, whatever becomes of the member. It runs
  // before the pop closes.
  const Call<> done = done_;
  done();
  close();
}
