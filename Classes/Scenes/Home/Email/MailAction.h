/*
 * Names what the buttons of a mail can ask for, and picks the kind of claim that fits a mail.
 */
#pragma once
#include "Model/Home/Email/EmailVo.h"

enum class MailAction {
  Open,
  OpenLong,
  OpenWelcome,
  Claim,
  ClaimShared,
  Replay,
  Reply,
  Ignore,
  AcceptFriend,
  RejectFriend,
  Shield,
  AcceptClan,
  DeclineClan
};

inline MailAction claimOf(const EmailVo& mail) {
  const bool shared = mail.getType() == EmailVo::kMine && (mail.getMinType() == 2 || mail.getMinType() == 9);
  return shared ? MailAction::ClaimShared : MailAction::Claim;
}
