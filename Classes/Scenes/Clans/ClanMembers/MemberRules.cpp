/*
 * Decides from ranks alone which action list a player gets for a member, and which actions need a
 * confirmation. The page uses the first rule to show a row's button and the second before it sends
 * an action.
 */
#include "Scenes/Clans/ClanMembers/MemberRules.h"

#include "Base/Texts.h"
#include "Util/Helpers/Util.h"

std::string clanMemberName(const ClanMemberVo& member) {
  return Util::getStrBySid(member.getTeamName(), member.getChannel(), member.getSid());
}

std::optional<ClanMemberPop::Kind> memberPopKind(int ownRank, int targetRank) {
  if (ownRank != ClanMemberVo::kLeader && ownRank != ClanMemberVo::kDeputy) return {};
  // This test precedes the one for the leader, so a leader gets the list for himself, while a
  // deputy gets nothing for the leader.
  if (targetRank == ownRank) return ClanMemberPop::kOnOneself;
  if (targetRank == ClanMemberVo::kLeader) return {};
  return targetRank == ClanMemberVo::kDeputy ? ClanMemberPop::kOnDeputy : ClanMemberPop::kOnMember;
}

std::string memberQuestion(const ClanMemberVo& target, int action, const ClanMembers& all) {
  const int rank = target.getCorpsType();
  if (action == kExpelMember) return texts::clanNew("manage_tip2", clanMemberName(target));
  if (rank == ClanMemberVo::kDeputy && action == kPromoteMember)
    return texts::clanNew("manage_tip1", clanMemberName(target));
  // The last remaining member gets a different question from one who leaves others behind.
  if (action == kQuitClan) return texts::clanNew(all.size() == 1 ? "mamage_tip" : "leave_tip");
  if (rank != ClanMemberVo::kLeader) return "";
  const ClanMemberVo* successor = nullptr;
  // With several deputies, the last one in the list is named.
  for (const Ref<ClanMemberVo>& member : all)
    if (member->getCorpsType() == ClanMemberVo::kDeputy) successor = member.get();
  // A leader's demotion names the deputy in the question; without a deputy there is no question.
  return action == kDemoteMember && successor ? texts::clanNew("manage_tip1", clanMemberName(*successor)) : "";
}
