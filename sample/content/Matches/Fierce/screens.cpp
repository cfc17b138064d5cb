/*
 * Lists the fierce challenge's screens by name. The levels and the invitation are layers made
 * directly, whereas the match and the awards are given records filled in here, with sides and
 * states chosen to differ from one entry to the next.
 */
#include "Scenes/Matches/Fierce/FierceAddPlayerLayer.h"
#include "Scenes/Matches/Fierce/FierceLayer.h"
#include "Scenes/Matches/Fierce/FierceMatchLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

Ref<FierceMatchLayer> fierceLevelUnderWay() {
  const auto home = make<FierceHomeVo>();
  home->setMatchStatus(1), home->setLastMatchStatus(FierceHomeVo::Open);
  home->setMaxMatchCount(3), home->setMaxInspireCount(3), home->setHelpDiamond(100), home->setAwardStatus(1);
  constexpr const char* kClubs[] = {"星河竞技", "赤岭流浪者", "银杉镇", "云顶城", "北岸灯塔"};
  for (int position = 1; position <= 3; ++position) {
    // Stored from 0 while the type counts from 1.
    FierceUserMatchVo& pairing = home->userMatchDic.need(position - 1);
    pairing.setType(position);
    // Both sides of a pairing get the same Fw, and their Mf differs by 2 because it follows the
    // club's index.
    const auto fill = [position](FiercePlayerVo& side, int club) {
      side.setUid(std::to_string(club)), side.setName(kClubs[club]), side.setIcon(club + 1);
      side.setFw(310 + 7 * position), side.setMf(295 + club), side.setDf(288);
    };
    // The third pairing keeps its home side unfilled, which shows a place still open. The clubs
    // meet as 0 against 2 and 1 against 3, and club 4 waits alone; five names are just enough.
    if (position < 3) fill(*pairing.home, position - 1);
    fill(*pairing.away, position + 1);
  }
  return make<FierceMatchLayer>(home);
}

void openFierceAwards() {
  Dictionary<FierceAwardVo> awards;
  for (int type = 1; type <= 3; ++type) {
    FierceAwardVo& award = awards.need(type - 1);
    // Runs 2, 1, 0 over the three awards, so each shows a different state.
    award.setType(type), award.setAwardStatus(3 - type);
    for (const int item : {717, 706}) award.propDic.set(item, make<GoodsExVo>(3, item, type * 5));
  }
  FierceAwardPop::show(awards, {});
}

const Screen fierceScreens[] = {{"fierce levels", +[] { return make<FierceLayer>(); }},
                                {"fierce match", &fierceLevelUnderWay},
                                {"fierce invitation", +[] { return make<FierceAddPlayerLayer>(2); }},
                                {"fierce awards", &over<openFierceAwards>}};

}  // namespace
