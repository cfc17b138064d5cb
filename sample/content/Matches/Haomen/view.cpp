/*
 * Shows the same club view in two battle types; viewedClub holds the shared club, so both rows
 * differ in the type alone.
 */
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"
#include "sample/world/screen.h"

namespace {

Ref<HaomenViewLayer> viewedClub(ViewedClub::BattleType type) {
  return make<HaomenViewLayer>(ViewedClub{type, "1-100302", 1});
}

const Screen clubViews[] = {{"view of a rival", +[] { return viewedClub(ViewedClub::kRival); }},
                            {"view of a clan member", +[] { return viewedClub(ViewedClub::kClanMember); }}};

}  // namespace
