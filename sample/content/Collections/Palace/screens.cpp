/*
 * Names the palace's screens. The club, home team and offers screens share one club id, so they
 * show the same club from different sides. Callbacks are passed empty, as nothing here waits for a
 * choice.
 */
#include "Scenes/Collections/Palace/GuideGloryActionLayer.h"
#include "Scenes/Collections/Palace/GuideGloryAidPlayerList.h"
#include "Scenes/Collections/Palace/GuideGloryAidPop.h"
#include "Scenes/Collections/Palace/GuideGloryPalaceLayer.h"
#include "Scenes/Collections/Palace/GuideGloryPlayerLayer.h"
#include "Scenes/Collections/Palace/PalacePops.h"
#include "sample/world/screen.h"

namespace {

constexpr int kPalaceHomeClub = 20101;

// The item's own id, 1, is separate from its club id, 20101. The home team flag is set so that the
// layer opens this club as the home team.
Ref<GuideGloryActionLayer> palaceHomeTeam() {
  GuideGloryItemVo club;
  club.setId(1);
  club.setClubId(kPalaceHomeClub);
  club.setHomeTeam(1);
  return make<GuideGloryActionLayer>(club);
}

const Screen palaceHub{"palace", +[] { return make<GuideGloryPalaceLayer>(); }};
const Screen palaceClub{"palace club", &palaceHomeTeam};
const Screen palacePlayers{"palace players", +[] { return make<GuideGloryPlayerLayer>(); }};
const Screen palaceHome{"palace home team", +[] { return make<GuideGloryHomeTeamPop>(kPalaceHomeClub, Call<int>()); }};
// The last argument is an empty callback, so choosing a player has no receiver here.
const Screen palaceOffers{
    "palace offers",
    +[] { return make<GuideGloryChoosePop>(kPalaceHomeClub, 0, 9000000010, GuideGloryChoosePop::Chosen{}); }};
const Screen palaceAid{"palace aid", +[] { return make<GuideGloryAidPop>(); }};
const Screen palaceAidList{"palace aid list", +[] {
                             return make<GuideGloryAidPlayerList>(palace::Loans{}, 2, GuideGloryAidPlayerList::Done{});
                           }};

}  // namespace
