/*
 * Copies a stronghold in two passes, since its holder lies in a nested object and its worth beside
 * that object.
 */
#include "Model/Matches/Tactical/TacticalReader.h"

#include "engine/base/json.h"

void readStronghold(const Json::Value& data, TacticalStrongholdVo& stronghold) {
  using Vo = TacticalStrongholdVo;
  static constexpr FieldOf<Vo> kHolder[] = {
      FIELDS(Vo, PointId, RobotStatus, Uid, TeamName, NickName, TeamIcon, Club, FormatId, Morale),
      {"channel", &Vo::mUidChannel},
      {"sid", &Vo::mUidSid},
      {"buff", &Vo::mBuffStr},
      {"num", &Vo::mKillNum}};
  static constexpr FieldOf<Vo> kBlock[] = {FIELDS(Vo, Worth, ChallengeStatus)};
  const Json::Value& holder = member(data, "bossInfo");
  // Both reads come after this check, so a new stronghold keeps PointId 0 without a holder.
  if (holder.isNull()) return;
  read(stronghold, holder, kHolder);
  read(stronghold, data, kBlock);
}
