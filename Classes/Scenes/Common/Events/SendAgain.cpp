/*
 * Asks in a pop, where the back key gives up like the second button.
 */
#include "Scenes/Common/Events/SendAgain.h"

#include "Scenes/Common/Pops/CsCommonPop.h"

void offerToSendAgain(const PopCallback& again, const PopCallback& giveUp) {
  auto* question = CsCommonPop::show({}, "成绩没有送达，要重新发送吗？", again, giveUp);
  if (question) question->onBackKey(giveUp);
}
