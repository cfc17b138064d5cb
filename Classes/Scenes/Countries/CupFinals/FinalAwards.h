/*
 * Two award pages that differ in their model and in how band turns one award into a PrizeBand.
 * Each request passes its band function to ask together with the model's award call. The euro cup
 * titles a band with a text, the stars league with a picture.
 */
#pragma once
#include "Base/Texts.h"
#include "Model/Countries/CupFinals/CsFinalModel.h"
#include "Model/Countries/CupFinals/StarsFinalModel.h"
#include "Scenes/Common/Competition/AwardPage.h"

// The awards for the ranks of the finals.
class CsFinalAwardLayer : public AwardPage {
 public:
  CsFinalAwardLayer() : AwardPage(kAwardHeader) {}
  static PrizeBand band(const PeakAwardVo& award) {
    constexpr int kLastTitle = 7;
    return {.title = texts::cseurocup(formatted("finalrank%d", bandUpTo(award.getId(), kLastTitle))),
            .picture = cupOf("cseu_award%d.png", award.getTopRank())};
  }

 private:
  void request() override { ask(model_, &CsFinalModel::award, &band); }
  Pending<CsFinalModel> model_;
};

class StarsFinalAwardLayer : public AwardPage {
 public:
  StarsFinalAwardLayer() : AwardPage(kAwardHeader) {}
  static PrizeBand band(const PeakAwardVo& award) {
    constexpr int kBadges = 6;
    // Ids 1 to 6 have a title picture: id 3 gives "st_rank_2_3.png", while 0 or 7 gives an empty
    // picture name.
    const bool hasBadge = award.getId() >= 1 && award.getId() <= kBadges;
    return {.titlePicture = hasBadge ? formatted("st_rank_2_%d.png", award.getId()) : "",
            .picture = cupOf("st_award%d.png", award.getTopRank())};
  }

 private:
  void request() override { ask(model_, &StarsFinalModel::award, &band); }
  Pending<StarsFinalModel> model_;
};
