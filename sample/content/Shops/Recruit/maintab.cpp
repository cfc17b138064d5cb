/*
 * Declares the recruit tab, built by mainTab over bkg014.jpg.
 */
#include "sample/content/Common/Pieces/maintab.h"
#include "sample/world/screen.h"

namespace {

const Screen mainTabs[] = {{"recruit tab", +[] { return mainTab("RecruitLayer", "bkg014.jpg"); }}};

}  // namespace
