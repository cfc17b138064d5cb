#include "Scenes/Games/LegendGame/LegendGamePop.h"

#include "Base/Texts.h"

bool LegendGamePop::init() {
  if (!setUp({})) return false;
  const auto [width, height] = board()->size();
  addText(*board(), texts::activity("suyatext2"), {width / 2, height - 80}, {.size = 30, .anchor = 0.5f});
  addText(*board(), texts::activity("suyatext3", score_), {width / 2, height / 2}, {.size = 24, .anchor = 0.5f});
  addOk({this, &LegendGamePop::okBtnCallback});
  return true;
}

void LegendGamePop::okBtnCallback() {
  const Call<> done = done_;
  done();
  close();
}
