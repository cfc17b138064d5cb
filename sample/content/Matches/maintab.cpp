/*
 * Declares the matches tab, built by mainTab over recruit_bg.jpg.
 */
#include "sample/content/Common/maintab.h"
#include "sample/world/screen.h"

namespace {

const Screen mainTabs[] = {{"matches tab", +[] { return mainTab("MatchesLayer", "recruit_bg.jpg"); }}};

}  // namespace
