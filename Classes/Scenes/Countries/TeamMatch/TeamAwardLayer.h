/*
 * Asks the team league's model for its awards and turns each into a prize band, with a title
 * chosen by the award's id and a cup picture chosen by its top rank.
 */
#pragma once
#include "Base/Texts.h"
#include "Model/Countries/TeamMatch/TeamMatchModel.h"
#include "Scenes/Common/Competition/AwardPage.h"

// The awards for the ranks of the team league.
class TeamAwardLayer : public AwardPage {
 public:
  TeamAwardLayer() : AwardPage(kAwardHeader) {}
  static PrizeBand band(const TeamAwardVo& award) {
    constexpr int kLastTitle = 6;
    return {.title = texts::team(formatted("finalrank%d", bandUpTo(award.getId(), kLastTitle))),
            .picture = cupOf("t_award%d.png", award.getTopRank())};
  }

 private:
  void request() override { ask(model_, &TeamMatchModel::award, &band); }
  Pending<TeamMatchModel> model_;
};
