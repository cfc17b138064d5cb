/*
 * Shows the chat on three of its channels, and the pop about the sender of a message. The world
 * channel is what ChatLayer opens without a wish; the other two ask for theirs with a ChatWish.
 */
#include "Scenes/Common/Chat/ChatFriendPop.h"
#include "Scenes/Home/Chat/ChatLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "sample/world/screen.h"

namespace {

Ref<ChatFriendPop> aSender() {
  // The const holds for the reference and not for the message, so the setters can still fill it in
  // before the pop takes it.
  const auto message = make<ChatMessageVo>();
  message->setUid("1-100301");
  message->setTeamName("老木匠的球队");
  message->setTeamIcon(AuditUtil::getClubIconId(6));
  message->setLevel(94);
  message->setLeagueRank(2);
  return make<ChatFriendPop>(message);
}

const Screen chatScreens[] = {{"chat of the world", +[] { return make<ChatLayer>(); }},
                              {"chat of the club", +[] { return make<ChatLayer>(ChatWish{ChatWish::kClub}); }},
                              {"chat of the team",
                               +[] {
                                 return make<ChatLayer>(ChatWish{ChatWish::kTeam, true});
                               }},
                              {"chat sender", &aSender}};

}  // namespace
