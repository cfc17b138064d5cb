/*
 * Registers the academy screens. Those that need a youth as an argument get one from
 * sample::youth(), which builds a new player on each call, so a change made on one screen does not
 * reach the next.
 */
#include "Scenes/Staff/Teens/TeensCardInfoLayer.h"
#include "Scenes/Staff/Teens/TeensInheritLayer.h"
#include "Scenes/Staff/Teens/TeensLayer.h"
#include "Scenes/Staff/Teens/TeensPlayManagerLayer.h"
#include "Scenes/Staff/Teens/TeensPlayerListLayer.h"
#include "Scenes/Staff/Teens/TeensPlayerSkinLayer.h"
#include "Scenes/Staff/Teens/TeensSetNamePop.h"
#include "Scenes/Staff/Teens/TeensTreatyPop.h"
#include "Scenes/Staff/Teens/TeensTrialSigningLayer.h"
#include "Scenes/Staff/Teens/TeensTutorPop.h"
#include "sample/content/Staff/Teens/youth.h"
#include "sample/world/screen.h"

namespace {

// Leaves out number 1, whom the inheritance screen passes on its own, so that nobody appears
// twice. Number 5 is the last for whom youth() has a name and a face.
TeensSquad otherYouths() { return {sample::youth(2), sample::youth(3), sample::youth(4), sample::youth(5)}; }

// A youth made inside a call lives until the end of that statement, so the reference stays valid
// while the layer is being made.
const Screen academyScreens[] = {
    {"academy", +[] { return make<TeensLayer>(); }},
    {"academy trial", +[] { return make<TeensTrialSigningLayer>(); }},
    {"academy name", +[] { return make<TeensSetNamePop>(TeensSetNamePop::Signing, SetNamePop::Named{}); }},
    {"academy rename", +[] { return make<TeensSetNamePop>(TeensSetNamePop::Renaming, SetNamePop::Named{}); }},
    {"academy squad", +[] { return make<TeensPlayManagerLayer>(); }},
    {"academy card", +[] { return make<TeensCardInfoLayer>(*sample::youth(), TeensCardInfoLayer::WithSkins); }},
    {"academy skins", +[] { return make<TeensPlayerSkinLayer>(sample::youth()->playerInstance, "240001"); }},
    {"academy tutors", +[] { return make<TeensTutorPop>(sample::youth()->id()); }},
    {"academy contracts", +[] { return make<TeensTreatyPop>(*sample::youth()); }},
    {"academy inheritance", +[] { return make<TeensInheritLayer>(sample::youth(), otherYouths(), Call<>{}); }},
    {"academy heirs", +[] { return make<TeensPlayerListLayer>(otherYouths(), 0, TeensPlayerListLayer::Done{}); }}};

}  // namespace
