/*
 * Opens the honour draws on either of two tabs, and their pop-ups for preview, wishes and
 * candidates. All three pop-ups take their content from the same jackpot call.
 */
#include "Scenes/Cards/HonourRecruit/HorPlayerRecruitLayer.h"
#include "Scenes/Cards/HonourRecruit/JackpotPops.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

template <int tab>
Ref<HorPlayerRecruitLayer> honourDraws() {
  const auto layer = make<HorPlayerRecruitLayer>();
  layer->jumpToTag(tab);
  return layer;
}

void showPreview() { Pop::show<YulanPop>(jackpot::all(), HorPlayerRecruitModel::Ordinary); }
void showWishes() { Pop::show<DesirePop>(jackpot::all()); }
void showCandidates() {
  const jackpot::Players players = jackpot::honourPlayers(jackpot::all());
  // The first player's id goes along with the whole list, so the jackpot must hold at least one
  // honour player.
  Pop::show<DesirePlayerListPop>(players, players.front()->getPlayerId(), Call<int>());
}

const Screen screens[] = {{"honour draws", &honourDraws<HorPlayerRecruitLayer::kOrdinary>},
                          {"honour draws limited", &honourDraws<HorPlayerRecruitLayer::kLimited>},
                          {"honour draws preview", &over<&showPreview>},
                          {"honour draws wishes", &over<&showWishes>},
                          {"honour draws candidates", &over<&showCandidates>}};

}  // namespace
