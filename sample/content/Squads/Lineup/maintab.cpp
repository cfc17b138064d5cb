/*
 * Registers the lineup's main tab with the image bkg003.jpg.
 */
#include "sample/content/Common/Pieces/maintab.h"
#include "sample/world/screen.h"

namespace {

const Screen mainTabs[] = {{"lineup tab", +[] { return mainTab("NewLineupLayer", "bkg003.jpg"); }}};

}  // namespace
