/*
 * Registers the bashen hub screens, the result in two variants, the ranking and the chest. The hub
 * screens are built by name through makeInHub; the others get value objects made here, whose goods
 * all come from fill().
 */
#include "Control/Hubs.h"
#include "Scenes/Games/Bashen/ActivityBashenPop.h"
#include "Scenes/Games/Bashen/BashenAwardPop.h"
#include "Scenes/Games/Bashen/BashenResult.h"
#include "sample/content/Common/Pieces/sampleclubs.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

// Uses keys 0 to kinds - 1. kinds must not exceed 3, the length of kItems; the callers pass 1, 2
// or 3.
void fill(Dictionary<GoodsExVo>& goods, int kinds) {
  constexpr int kItems[] = {714, 701, 706};
  for (int i = 0; i < kinds; ++i) goods.set(i, sampleItem(kItems[i], 50));
}

// The rank is a template parameter because a screen entry takes a function without arguments:
// result<3> has a rank, result<0> stands for none.
template <int rank>
Ref<Layer> result() {
  ActivityBashenModel info;
  info.setFirstName("银杉镇");
  info.setTeamRank(rank);
  fill(info.firstAwardDic, 3);
  const auto screen = make<Layer>();
  screen->add(make<Sprite>("bs_bkg.jpg"), screen->size().middle());
  screen->add(make<BashenResult>(ActivityBashenModel::Bashen, info), 320, 700);
  return screen;
}

Ref<ActivityBashenPop> ranking() {
  Dictionary<BashenRankVo> ranks;
  // Ranks and dictionary keys start at 1, but sampleClub counts from 0, hence the rank - 1 below.
  for (int rank = 1; rank <= 12; ++rank) {
    BashenRankVo& place = ranks.need(rank);
    place.setRank(rank);
    // True for ranks 1 to 11 and false for 12, so the last row shows the other type.
    place.setType(rank < 12);
    place.setName(sampleClub(rank - 1));
    // Drops by 12 a place: rank 1 has 168, rank 11 has 48, and rank 12 gets 0 instead of 36.
    place.setMatchCount(rank < 12 ? 180 - 12 * rank : 0);
    fill(place.awardList, rank < 4 ? 3 : 1);
  }
  return make<ActivityBashenPop>(ranks);
}

Ref<BashenAwardPop> chest() {
  CountAwardVo award;
  award.setId(1);
  award.setCount(10);
  // The Ready status puts the chest in its claimable state.
  award.setStatus(AwardPop::Ready);
  fill(award.goodsDic, 2);
  return make<BashenAwardPop>(award, ActivityBashenModel::Bashen);
}

const Screen bashenScreens[] = {{"bashen", +[] { return makeInHub("ActivityBashenLayer1"); }},
                                {"bashen universe", +[] { return makeInHub("ActivityBashenLayer111"); }},
                                {"bashen result", &result<3>},
                                {"bashen result without rank", &result<0>},
                                {"bashen ranking", &ranking},
                                {"bashen chest", &chest}};

}  // namespace
