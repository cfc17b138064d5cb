/*
 * Reads fetched tactics into the option and sends changed ones. The table kOption serves both
 * directions: it names the values to read and the parameters to send. A fetch also reads the two
 * values of kTactics, which are all that a change returns.
 */
#include "Model/Squads/Lineup/TacticsModel.h"

#include "Util/Team/NationUserData.h"

namespace {

using Vo = TacticsAttInfoTwoVo;
// The quoted names are those of the response where they differ from the members. Each entry has to
// be an int, because change() gets it as an int member.
constexpr FieldOf<TacticsAttInfoTwoVo> kOption[] = {
    FIELDS(TacticsAttInfoTwoVo, Type, AtkPosition, AtkXt, AtkZyd, AtkJz, DefPosition, DefMs, DefYpd, DefCqqd),
    {"zzPosition", &Vo::mOrgPosition},
    {"zzFs", &Vo::mOrgFs},
    {"zzDq", &Vo::mOrgDq},
    {"zzFj", &Vo::mOrgFj}};
constexpr FieldOf<TacticsAttInfoTwoVo> kTactics[] = {FIELDS(TacticsAttInfoTwoVo, AtkTactics, DefTactics)};

bool inMelee() { return NationUserData::getInstance()->inMelee(); }

}  // namespace

// The melee has commands of its own; which one applies is decided when the request is sent.
bool TacticsModel::getNationTacticsAtt(Call<> done) { return fetch(inMelee() ? 2034 : 1900, done); }

bool TacticsModel::changeNationTacticsAtt(const Vo& to, int luaMatchStatus, Call<> done) {
  return change(inMelee() ? 2035 : 1901, to, luaMatchStatus, done);
}

bool TacticsModel::change(int command, const Vo& to, int luaMatchStatus, const Call<>& done) {
  Parameters parameters{{"luaMatchStatus", luaMatchStatus}};
  for (const Field& field : kOption)
    parameters.set({memberName(field.name), to.*std::get<int BaseObject::*>(field.place)});
  return post(command, parameters, &TacticsModel::changeTacticsAttCb, done);
}

void TacticsModel::tacticsAttCb(const Json::Value& data) {
  // Fills AtkTactics and DefTactics, which kOption doesn't contain.
  changeTacticsAttCb(data);
  read(option, data, kOption);
  setLuaMatchStatus(integer(data, "luaMatchStatus"));
}

void TacticsModel::changeTacticsAttCb(const Json::Value& data) { read(option, data, kTactics); }
