#pragma once
#include <optional>
#include <string>
#include <vector>

#include "Model/Clans/Clan/ClanRecords.h"
#include "Scenes/Clans/ClanMembers/ClanMemberPop.h"

using ClanMembers = std::vector<Ref<ClanMemberVo>>;

enum MemberAction { kPromoteMember = 1, kDemoteMember = 2, kQuitClan = 3, kExpelMember = 4 };

std::string clanMemberName(const ClanMemberVo& member);

// Returns what a member of one rank may do with a member of another; nullopt: nothing.
std::optional<ClanMemberPop::Kind> memberPopKind(int ownRank, int targetRank);

// Returns the question that the player has to confirm before the action, or "".
std::string memberQuestion(const ClanMemberVo& target, int action, const ClanMembers& all);
