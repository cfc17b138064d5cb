#include "Base/Texts.h"
#include "Scenes/Countries/EuroCup/CsLadderCheckPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

void askBeforeMatch() { CsLadderCheckPop::show("", texts::cseurocup("ladder21"), "", "", CsLadderCheckPop::Tired); }

const Screen euroCupPops[] = {{"euro cup match question", &over<&askBeforeMatch>}};

}  // namespace
