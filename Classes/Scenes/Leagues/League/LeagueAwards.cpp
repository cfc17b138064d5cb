/*
 * Turns league awards into prize bands, each with a cup, a title and goods. The league page keeps
 * the model's answer and makes the bands of a tier on demand.
 */
#include "Scenes/Leagues/League/LeagueAwards.h"

#include "Base/Texts.h"

PrizeBand MatchLianSaiJiangLiLayer::band(int place) {
  constexpr int kPictured = 5, kPlaces = 8;
  // A place outside 1 to 8 gives an empty band.
  if (place < 1 || place > kPlaces) return {};
  PrizeBand band{.picture = formatted("ls_cup%d.png", place)};
  // Place 3 has the picture ls_awad3.png as its title, place 7 the text ls_awardText7.
  if (place <= kPictured)
    band.titlePicture = formatted("ls_awad%d.png", place);
  else
    band.title = texts::match(formatted("ls_awardText%d", place));
  return band;
}

void MatchLianSaiJiangLiLayer::request() {
  model_.ask(this, &MatchLianSaiJiangLiLayer::onAwardInfoCb, &MatchesLianSaiModel::getLianSaiAward);
}

void MatchLianSaiJiangLiLayer::onAwardInfoCb(MatchesLianSaiModel& model) {
  awards_ = model.awardDic;
  showTier();
}

std::vector<PrizeBand> MatchLianSaiJiangLiLayer::bandsOf(int tier) const {
  std::vector<PrizeBand> bands;
  // A tier without awards gives an empty list.
  if (const LianSaiAwardVo* awards = awards_.at(tier))
    for (auto [id, award] : awards->awardListDic) bands.emplace_back(band(award.getId())).goods = award.awardArray;
  return bands;
}

PrizeBand MatchYeyuLianSaiAward::band(int level) {
  return {.titlePicture = formatted("ls_awad%d.png", bandUpTo(level, 6)), .picture = cupOf("ls_cup%d.png", level)};
}
