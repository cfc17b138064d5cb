#pragma once
#include "Net/BaseModel.h"

// What the door "ActivityRedEnvelopePop" carries.
struct RedEnvelopeWish {
  int entryType = 1;
  int chatId = 0;           // the message that carries the envelope
  bool jumpToChat = false;  // when the pop is closed
};

// Red envelopes of diamonds without a phrase.
class ActivityRedEnvelopModel : public BaseModel {
 public:
  static constexpr int kFromChat = 2;

  // Succeeds when the envelope can be shown.
  bool openRedEnvelope(int type, int chatId, Call<> done) {
    return post(1760, {{"type", type}, {"chatId", chatId}}, done);
  }
};
