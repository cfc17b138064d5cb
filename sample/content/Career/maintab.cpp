/*
 * Names the career tab, which mainTab builds from a layer name and background.
 */
#include "sample/content/Common/maintab.h"
#include "sample/world/screen.h"

namespace {

const Screen mainTabs[] = {{"career", +[] { return mainTab("PlayerCareerLayer", "bkg003.jpg"); }}};

}  // namespace
