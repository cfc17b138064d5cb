// A team on the pitch, and pops about its players.
#include "Scenes/Common/Cards/RelationWidgets.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pops/TiliAllPop.h"
#include "Scenes/Squads/Lineup/TrainPop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Shows the user's own team: bonus, lineup and formation come from the shared squad, so changes to
// the club change this screen.
struct Pitch : Layer {
  Pitch() {
    add(make<Sprite>("bkg010.jpg"), width() / 2, height() / 2);
    Squad& club = clubSquad();
    // The view sits at x = 0 and 320 under the middle point that LayoutHelp reports, while the
    // background is centred on the layer.
    auto* view = add(make<LineupView>(), 0, LayoutHelp::getInstance()->getMidCenterPoint().y - 320);
    view->showBonus(club.bonus());
    view->setDataWithArrayAndFormationId(club.lineup(), club.formation());
    // The bench places are worked out from the same lineup that is passed beside them, so both
    // arguments must come from one squad.
    view->setDataTibu(LineupView::benchPlacesOf(club.lineup()), club.lineup());
  }
  static Ref<Pitch> sample() { return make<Pitch>(); }
};

void drink() { TiliAllPop::show(5, {}); }
void recover() { TrainPop::show(3, nullptr, {}); }
// Opens the relation pop for the player at place 11, with one relation that joins the players at
// places 10 and 9.
void relation() {
  UserData& club = user();
  // Refreshes the dictionary of fielded players before it is read below; without this the places
  // could be empty or out of date.
  club.updatePlayerBattleDic();
  auto relation = make<PlayerRelationVo>();
  relation->setName("黄金锋线");
  // An empty place gives a null entry, hence the test before getPlayerId. The two partners then
  // fall back to id 0, the main player to id 1.
  relation->setRelation1Id(club.playerBattleDic.at(10) ? club.playerBattleDic.at(10)->getPlayerId() : 0);
  relation->setRelation2Id(club.playerBattleDic.at(9) ? club.playerBattleDic.at(9)->getPlayerId() : 0);
  Dictionary<PlayerRelationVo> relations;
  relations.set(1, relation);
  RelationActivePop::show(club.playerBattleDic.at(11) ? club.playerBattleDic.at(11)->getPlayerId() : 1, relations);
}

const Screen pitchScreens[] = {{"pitch", &Pitch::sample},
                               {"pop drink", &over<drink>},
                               {"pop recover", &over<recover>},
                               {"pop relation", &over<relation>}};

}  // namespace
