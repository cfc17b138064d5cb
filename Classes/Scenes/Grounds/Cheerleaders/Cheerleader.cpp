/*
 * Gathers what is known about one cheerleader behind a small value object. The object holds just
 * her numbers; her grade lives in the user data, her chosen picture and the tables in
 * CommonCheerleadingData, and her unseen photos in the local settings. All of these are looked up
 * by line, so copies of the object see each other's changes, and the setters can be const.
 */
#include "Scenes/Grounds/Cheerleaders/Cheerleader.h"

#include "Base/Texts.h"
#include "Util/Team/UserData.h"
#include "engine/base/settings.h"

namespace {

struct Line {
  int code, place;
};
// Indexed by the cheerleader's number, so entry 0 is a filler; number 3 has line code 1 and place
// 0.
constexpr Line kLines[] = {{0, 0}, {2, 1}, {4, 2}, {1, 0}, {8, 3}};

CommonCheerleadingData& tables() { return *CommonCheerleadingData::getInstance(); }

std::string photosKey(int line) { return formatted("CheerleadersPhoto%d", line); }

}  // namespace

Cheerleader::Cheerleader(int n) : number(n), line(kLines[n].code), place(kLines[n].place) {}

int Cheerleader::grade() const { return numberIn(user().cheerleadingDic.at(line)); }
void Cheerleader::setGrade(int grade) const { user().cheerleadingDic.set(line, make<Box<int>>(grade)); }

CheerleaderVo Cheerleader::row(int ofGrade) const {
  CheerleaderVo row;
  tables().getCheerLeadingInfo(line, ofGrade, row);
  return row;
}
CheerleaderUnlockVo Cheerleader::stage() const {
  CheerleaderUnlockVo stage;
  tables().getCheerLockInfo(line, grade(), stage);
  return stage;
}

std::string Cheerleader::lineName() const { return texts::stadium(formatted("pos%d", line)); }

int Cheerleader::picture() const {
  const Box<int>* chosen = tables().cheerDic.at(line);
  return chosen ? chosen->value : stage().getPic();
}
void Cheerleader::choose(int picture) const { tables().cheerDic.set(line, make<Box<int>>(picture)); }
std::string Cheerleader::figure(int ofPicture) const {
  return formatted("laladui_jiuese_%d_%d.png", number, ofPicture);
}
std::string Cheerleader::photo(int ofPicture) const { return formatted("laladui_big%d_%d.png", number, ofPicture); }

int Cheerleader::newPhotos() const { return settings::getInt(photosKey(line)); }
// Replaces the whole mask, so a caller that adds one photo must combine its bit with newPhotos()
// first.
void Cheerleader::setNewPhotos(int bits) const {
  settings::setInt(photosKey(line), bits);
  settings::flush();
}
