/*
 * Fills the shared award page with the championship's prizes: request() asks the model for the
 * list and passes band(), which gives a level its heading.
 */
#pragma once
#include "Base/Texts.h"
#include "Model/Leagues/CrossServer/CrossServerModel.h"
#include "Scenes/Common/Competition/AwardPage.h"
#include "Scenes/Leagues/CrossServer/CrossServerLook.h"

// The awards for the places of the championship.
class CrossServerAward : public AwardPage {
 public:
  CrossServerAward() : AwardPage("zqwzjl", {.goods = {.first = {56, 48}, .width = 74, .step = 94}}) {}
  static PrizeBand band(int level) {
    constexpr int kLastBand = 8, kLastCup = 3;
    // A level below 1 gets an empty heading. Levels 1 to 3 have their own cups, such as
    // ls_cup2.png for level 2; later ones share kf_award4.png.
    if (level < 1) return {};
    return {.title = texts::crossserver(formatted("kfAward%d", bandUpTo(level, kLastBand))),
            .picture = level <= kLastCup ? formatted("ls_cup%d.png", level) : "kf_award4.png"};
  }

 private:
  void request() override { ask(model_, &CrossServerModel::getAwardList, &band); }
  Pending<CrossServerModel> model_;
};
