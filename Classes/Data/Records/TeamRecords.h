#pragma once
#include <vector>

#include "Data/Record.h"
#include "Data/Records/GoodsVo.h"

// The smaller records of the team state, as the response to the login has them.

struct ClubSkillAddVo : BaseObject {
  FIELD(int, AttType)
  FIELD(int, AddValue1)
  FIELD(int, AddValue2)
  FIELD(int, AddClubValue)
};
inline constexpr FieldOf<ClubSkillAddVo> kClubSkillAdd[] = {
    FIELDS(ClubSkillAddVo, AttType, AddValue1, AddValue2, AddClubValue)};

// The bond of one player.
struct PlayerFetterItemVo : BaseObject {
  FIELD(int, PlayerId)
  FIELD(int, Level)
  FIELD(int, Exp)
  FIELD(std::string, Uid)
};
inline constexpr FieldOf<PlayerFetterItemVo> kPlayerFetterItem[] = {FIELDS(PlayerFetterItemVo, PlayerId, Level, Exp)};

// One reform addition of one owned player.
struct ReformUserVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, AddValue1)
  FIELD(int, AddValue2)
  FIELD(int, AddValue3)
  FIELD(std::string, Uid)
  FIELD(long long, PlayerId)
};
inline constexpr FieldOf<ReformUserVo> kReformUser[] = {
    FIELDS(ReformUserVo, Type, AddValue1, AddValue2, AddValue3, Uid, PlayerId)};

// A saved set of equipment.
struct WardrobeVo : BaseObject {
  FIELD(std::string, PresetName)
  FIELD(int, WardrobeId)
  std::vector<std::string> equipIds;  // at least six; "0": an empty slot
};

struct PlayerSkinDataVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(int, SkinId)
  FIELD(int, SkinNum)
  FIELD(int, NeedNum)
  FIELD(int, DebrisStatus)
};
inline constexpr FieldOf<PlayerSkinDataVo> kPlayerSkinData[] = {
    FIELDS(PlayerSkinDataVo, Uid, SkinId, SkinNum, DebrisStatus)};

// The progress of one set of the equipment collection.
struct EquipAchieveProVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, MinType)
  FIELD(int, Pos1)  // 0 missing, 1 can be claimed, 2 claimed
  FIELD(int, Pos2)
  FIELD(int, Pos3)
  FIELD(int, Pos4)
  FIELD(int, Num)
  FIELD(int, TotleNum)
  FIELD(int, AddType)
  FIELD(int, AddValue)
  FIELD(int, Active)
};

struct HonourPlayerVo : BaseObject {
  FIELD(long long, Id)
  FIELD(std::string, Uid)
  FIELD(int, PlayerId)
  FIELD(int, Star)
  FIELD(int, Level)
  FIELD(int, Advanced)
  FIELD(int, SheMen)
  FIELD(int, ChuanQiu)
  FIELD(int, GuoRen)
  FIELD(int, JieWei)
  FIELD(int, QiangDuan)
  FIELD(int, DingRen)
  FIELD(int, PuJiu)
  FIELD(int, Vs)
  FIELD(int, Bind)
  FIELD(int, Follow)
  FIELD(int, Equip1)
  FIELD(int, EquipVal1)
  FIELD(int, EquipAttr1)
  FIELD(int, Equip2)
  FIELD(int, EquipVal2)
  FIELD(int, EquipAttr2)
  FIELD(int, RelationStatus)  // 1: the player inherited relations when he was bound
  FIELD(int, EquipStatus)     // 1: the player inherited equipment when he was bound
  FIELD(long long, BindPlayer)
  FIELD(int, Skill1)
  FIELD(int, SkillLevel1)
  FIELD(int, SkillBreach)
  FIELD(int, PlayerType)
  FIELD(std::string, SkinAttr)
  FIELD(long long, NewHonorId)
  FIELD(int, OldPlayerId)
  FIELD(int, HallStatus)  // not 0: the card can't be sold or used up
  FIELD(int, ExtraAdd)
  FIELD(int, DAtkLevel)
  FIELD(int, DDefLevel)
  FIELD(int, DGkLevel)
};

struct PosterUserVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(int, Id)
  FIELD(int, Compose)
  FIELD(std::string, Position)
  FIELD(int, Quality)
  FIELD(int, Stage)
};
inline constexpr FieldOf<PosterUserVo> kPosterUser[] = {
    FIELDS(PosterUserVo, Uid, Id, Compose, Position, Quality, Stage)};

// One of the five slots of a remoulded piece of equipment, with its bonuses.
struct EquipRemouldVo : BaseObject {
  FIELD(long long, Id)
  FIELD(int, Type)
  FIELD(int, LockStatus)
  FIELD(int, AddLevel)
  FIELD(int, AddType)
  FIELD(int, AddValue)
  FIELD(int, AddType2)
  FIELD(int, AddValue2)
  FIELD(std::string, Uid)
};
inline constexpr FieldOf<EquipRemouldVo> kEquipRemould[] = {
    FIELDS(EquipRemouldVo, Id, Type, LockStatus, AddLevel, AddType, AddValue, AddType2, AddValue2)};

// A player lent by another team.
struct RecruitPlayerVo : BaseObject {
  FIELD(long long, Id)
  FIELD(std::string, Uid)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, ProvideUid)
  FIELD(std::string, ProvideName)
};
inline constexpr FieldOf<RecruitPlayerVo> kRecruitPlayer[] = {
    FIELDS(RecruitPlayerVo, Id, Uid, Channel, Sid, ProvideUid, ProvideName)};

// A relation group that the user put together.
struct SelfRelationListVo : BaseObject {
  FIELD(int, RelationId)
  FIELD(std::string, Uid)
  FIELD(std::string, Name)
  FIELD(int, PlayerId1)
  FIELD(int, PlayerId2)
  FIELD(int, PlayerId3)
  FIELD(int, PlayerId4)
  FIELD(int, PlayerId5)
  FIELD(int, PlayerId6)
};
inline constexpr FieldOf<SelfRelationListVo> kSelfRelationList[] = {FIELDS(
    SelfRelationListVo, RelationId, Uid, Name, PlayerId1, PlayerId2, PlayerId3, PlayerId4, PlayerId5, PlayerId6)};

struct SelfPlayerRelationVo : BaseObject {
  FIELD(int, PlayerId)
  FIELD(int, Type)
  FIELD(int, RelationId)
  FIELD(int, AddType1)
  FIELD(int, AddValue1)
  FIELD(int, AddType2)
  FIELD(int, AddValue2)
  FIELD(int, Add1)
  FIELD(int, Add2)
  FIELD(int, ClubAdd1)
  FIELD(int, ClubAdd2)
  FIELD(int, FetterAdd)
};
inline constexpr FieldOf<SelfPlayerRelationVo> kSelfPlayerRelation[] = {
    FIELDS(SelfPlayerRelationVo, PlayerId, Type, RelationId, AddType1, AddValue1, AddType2, AddValue2, Add1, Add2,
           ClubAdd1, ClubAdd2)};

struct HonourInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, MinType)
  FIELD(int, Status)
  FIELD(std::string, Desc)
};
inline constexpr FieldOf<HonourInfoVo> kHonourInfo[] = {FIELDS(HonourInfoVo, Id, Type, MinType, Status, Desc)};

// The bonuses of one level that was reached in the hall of honour.
struct GuideGloryAddVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, GoalLevel)
  FIELD(std::string, Addition)
  FIELD(std::string, MainAddition)
  FIELD(int, Pos)
  FIELD(int, MainPos)
  FIELD(int, IsHomeTeam)
};

// The goods of one award.
struct PackageVo : BaseObject {
  std::vector<Ref<GoodsVo>> goods;
};

// A notice shown once after the login.
struct LoginNoticeVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, Jump)
  PackageVo package;
};
