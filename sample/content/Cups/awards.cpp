/*
 * Names three cup award layers as screens, each built without arguments by its own captureless
 * lambda, turned into a function pointer.
 */
#include "Scenes/Cups/CupAwards.h"
#include "sample/world/screen.h"

namespace {

const Screen cupAwards[] = {{"champions cup awards", +[] { return make<MatchCupGuanjunAward>(); }},
                            {"alliance cup awards", +[] { return make<MatchCupLianmengAward>(); }},
                            {"association cup awards", +[] { return make<MatchCupZuxieAward>(); }}};

}  // namespace
