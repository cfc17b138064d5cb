/*
 * Names the handbook's screens. The main layer and the search pop stand alone, while the three
 * catalogues are laid over the home ground.
 */
#include "Scenes/Collections/Guide/GuideLayer.h"
#include "Scenes/Collections/Guide/GuideMainLayer.h"
#include "Scenes/Collections/Guide/GuideRemouldPlayerLayer.h"
#include "Scenes/Common/Catalogue/GuidePlayerSearchPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

const Screen handbook{"handbook", +[] { return make<GuideMainLayer>(); }};
const Screen handbookSearch{"handbook search",
                            +[] { return make<GuidePlayerSearchPop>(GuidePlayerSearchPop::Search{}); }};
// Players and equipment are one GuideLayer opened on different kinds; the developed players have a
// layer of their own.
const Screen catalogues[] = {
    {"handbook players", +[] { return overHomeGround(make<GuideLayer>(GuideLayer::kPlayers)); }},
    {"handbook equipment", +[] { return overHomeGround(make<GuideLayer>(GuideLayer::kEquipment)); }},
    {"handbook developed players", +[] { return overHomeGround(make<GuideRemouldPlayerLayer>()); }}};

}  // namespace
