/*
 * Names two envelope pages and their popups as screens. The pages open by door name with an
 * activity number. The popups go through openScreen, one with a small wish and the other with an
 * envelope filled here, in three variants.
 */
#include "Control/Doors.h"
#include "Model/Festivals/Envelope/ActivityRedEnvelopModel.h"
#include "Model/Festivals/Envelope/LegRedEnvModel.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/sampleclubs.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> diamondEnvelopes() { return makeScreen("ActivityRedEnvelope", 5270); }
Ref<Layer> phraseEnvelopes() { return makeScreen("LegRedEnvLayer", 5297); }

void openDiamondEnvelope() { openScreen("ActivityRedEnvelopePop", RedEnvelopeWish{.entryType = 2, .chatId = 7}); }

// Phrase and status are template arguments because over takes a function without parameters; each
// pair becomes a function of its own.
template <int phrase, int status>
void openPhraseEnvelope() {
  auto envelope = make<LegRedEnvDetailVo>();
  envelope->setType(1);
  envelope->setNewId(9);
  envelope->setAwardStatus(status);
  envelope->setPasswordId(phrase);
  envelope->setTeamName("云顶城");
  envelope->setTeamIcon(3);
  envelope->setAwardCount(4);
  envelope->setMaxCount(10);
  envelope->setRemainDiamond(260);
  // Status 2 is the one case with a gain, 38, which fits the screen of an envelope that was taken.
  envelope->setGainDiamond(status == 2 ? 38 : 0);
  // Four takers match the award count of 4 set above, out of at most 10.
  for (int place = 0; place < 4; ++place) {
    auto taker = make<LegRedEnvTeamVo>();
    taker->setTeamName(sampleClub(place + 4));
    taker->setTeamIcon(place + 1);
    taker->setAwardDiamond(20 + 13 * place);
    // Awards rise by 13, 20, 33, 46 and 59, so the lucky mark falls on the largest, the last.
    taker->setLuckStatus(place == 3);
    taker->setGainDate("2026-03-04");
    taker->setGainTime("09:58:00");
    envelope->awardDic.set(place, taker);
  }
  openScreen("LegRedEnvPop", envelope);
}

const Screen envelopeScreens[] = {{"envelopes of diamonds", &diamondEnvelopes},
                                  {"envelopes with phrases", &phraseEnvelopes},
                                  {"envelope of diamonds", &over<openDiamondEnvelope>},
                                  {"envelope with a phrase", &over<openPhraseEnvelope<3, 1>>},
                                  {"envelope for the lucky", &over<openPhraseEnvelope<0, 1>>},
                                  {"envelope that was taken", &over<openPhraseEnvelope<3, 2>>}};

}  // namespace
