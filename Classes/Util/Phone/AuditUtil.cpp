/*
 * Turns ids of clubs, players, staff and goods into names of pictures. Many methods go by art(),
 * where an AuditFlag of 1 means Review and wins over ResFlag, which separates Real from Default.
 * Methods that ask real() treat Review and Default alike, and a few look at no flag. firstOf tries
 * names in order and ends with a fallback; names built without it are not checked. They are worked
 * out at each call, so a changed flag does not affect names already handed out.
 */
#include "Util/Phone/AuditUtil.h"

#include <initializer_list>

#include "Base/Texts.h"
#include "Util/Team/ClubIcons.h"
#include "engine/base/files.h"
#include "engine/base/single.h"

namespace {

// Returns the first file that exists, or else the last name, without checking it.
std::string firstOf(std::initializer_list<std::string> names) {
  // Comparing addresses finds the last entry even if an equal name comes earlier; that entry is
  // returned without looking for its file.
  for (const std::string& name : names)
    if (&name == names.end() - 1 || files::exists(name)) return name;
  return "";
}

// Also guards the tables that are indexed by club - 1.
bool chosen(int club) { return club >= 1 && club <= 12; }
// A number outside 1 to 12 passes unchanged and so stands for an icon id itself.
int iconOf(int club) { return chosen(club) ? AuditUtil::getClubIconId(club) : club; }

// Indexed by club - 1; the values are the positions 1 to 12, each once. Club 3 has position 12.
constexpr int kSlots[] = {6, 4, 12, 10, 2, 9, 7, 8, 5, 3, 1, 11};
constexpr int kTalkHeads[] = {20000002, 20000007, 20000024, 20000019, 20000017, 20000028,
                              20000011, 20000003, 20000006, 20000010, 20000009, 20000107};

}  // namespace

AuditUtil* AuditUtil::getInstance() { return single<AuditUtil>(); }

int AuditUtil::getClubIconId(int club) { return chosen(club) ? kClubIcons[club - 1] : 0; }
int AuditUtil::getIdByClubIcon(int icon) { return clubOfIcon(icon); }
int AuditUtil::getIdByIcon(int icon) {
  const int club = getIdByClubIcon(icon);
  return club ? club : 1;
}
int AuditUtil::getClubIconPos(int club) {
  // A number outside 1 to 12 is looked up as an icon id. If that gives 0, the next line returns 0
  // instead of reading before the start of kSlots.
  if (!chosen(club)) club = getIdByClubIcon(club);
  return club ? kSlots[club - 1] : 0;
}

std::string AuditUtil::getClubIcon(int club, const std::string& otherwise) const {
  switch (art()) {
    case Art::Review:
      return firstOf({formatted("audit_hm_%d.png", iconOf(club)), "audit_hm_20404.png"});
    case Art::Real:
      // Clubs 1 to 12 get their name without a check; for other ids the caller's fallback steps in
      // when the file is absent. The other two cases ignore that fallback and end with icon 20404.
      return chosen(club) ? formatted("club%d.png", club) : firstOf({formatted("%d.png", club), otherwise});
    default:
      return firstOf({formatted("default_%d.png", iconOf(club)), "audit_hm_20404.png"});
  }
}
std::string AuditUtil::getClubDetailIcon(int club) const {
  switch (art()) {
    case Art::Review:
      return formatted("audit_%d.png", iconOf(club));
    case Art::Real:
      // Real pictures are named by the club number, those of the other two states by the icon id.
      return formatted("clubinfo%d.png", club);
    default:
      return formatted("default_clubinfo_%d.png", iconOf(club));
  }
}
std::string AuditUtil::getHomemenClubIconByStatus(int club, int state) const {
  // The names know two states, so everything but 1 becomes 2: club 50 with state 0 gives
  // audit_20404_2t.png among the default pictures.
  if (state != 1) state = 2;
  switch (art()) {
    case Art::Review:
      return formatted("audit_%d_%dt.png", iconOf(club), state);
    case Art::Real:
      return chosen(club) ? formatted("hm_club%d_%dt.png", club, state) : formatted("%d.png", club);
    default:
      return formatted(chosen(club) ? "default_%d_%dt.png" : "audit_%d_%dt.png", chosen(club) ? iconOf(club) : 20404,
                       state);
  }
}
std::string AuditUtil::getHomemenClubBigIcon(int club) const {
  switch (art()) {
    case Art::Review:
      return formatted("audit_hm_%d.png", iconOf(club));
    case Art::Real:
      return formatted(chosen(club) ? "hm_club%d.png" : "%d.png", club);
    default:
      return chosen(club) ? formatted("default_hm_club%d.png", iconOf(club)) : "audit_hm_20404.png";
  }
}
std::string AuditUtil::getClubNameById(int club) const {
  // Default pictures still go with the club's own key; the neutral key is for the review and for
  // numbers outside 1 to 12.
  return art() != Art::Review && chosen(club) ? formatted("club%d", club) : "clubdefault";
}
std::string AuditUtil::getTeamLogo(int id) const { return real() ? formatted("%db.png", id) : "0b.png"; }
std::string AuditUtil::getTeamImage(int id, const std::string& otherwise) const {
  // Does not depend on the flags. The fallback is returned even if it has no file.
  return firstOf({formatted("t_icon%d.png", id), otherwise.empty() ? "icondefault.png" : otherwise});
}
std::string AuditUtil::getCountryImage(int id, const std::string& otherwise) const {
  return firstOf({formatted("%d.png", id), otherwise.empty() ? "icondefault.png" : otherwise});
}
std::string AuditUtil::getBwcCounryIcon(int id, const std::string& otherwise) const {
  switch (art()) {
    case Art::Review:
      return firstOf({formatted("audit_hm_%d.png", id), "audit_hm_20404.png"});
    case Art::Real:
      return firstOf({formatted("bwc_icon_%d.png", id), otherwise});
    default:
      return firstOf({formatted("default_%d.png", id), "audit_hm_20404.png"});
  }
}

std::string AuditUtil::getBigCard(int id) const {
  // The remainder spreads the ids over 50 drawn cards, so a player keeps the same one: 20000107
  // gives card_new_7.png. It also replaces a real card whose file is absent.
  const std::string drawn = formatted("card_new_%d.png", id % 50);
  return real() ? firstOf({formatted("%db.png", id), drawn}) : drawn;
}
std::string AuditUtil::getSmallCard(int id) const {
  const std::string drawn = formatted("head_new_%d.png", id % 50);
  return real() ? firstOf({formatted("%ds.png", id), drawn}) : drawn;
}
std::string AuditUtil::getCapriceCard(int id) const {
  // Shares the drawn cards with getBigCard, so a player without real pictures looks the same in
  // both.
  const std::string drawn = formatted("card_new_%d.png", id % 50);
  return real() ? firstOf({formatted("%dcc.png", id), drawn}) : drawn;
}
std::string AuditUtil::getSkinBigCard(int id, int level) const {
  if (!real()) return "audit_default_skincard.png";
  // The level enters the name from 2 on: id 5 gives 5bs.png at level 1 and 5b2s.png at level 2.
  return firstOf(
      {level > 1 ? formatted("%db%ds.png", id, level) : formatted("%dbs.png", id), "audit_default_skincard.png"});
}
std::string AuditUtil::getBigCoach(int id) const {
  return real() ? firstOf({formatted("%db.png", id), "cardhero001.png"}) : "audit_coach_b.png";
}
std::string AuditUtil::getSmallCoach(int id) const {
  const std::string drawn = formatted("head_new_%d.png", id % 50);
  return real() ? firstOf({formatted("%ds.png", id), drawn}) : drawn;
}
std::string AuditUtil::getMiddleCoach(int id) const {
  return real() ? firstOf({formatted("%dm.png", id), "audit_coach_m.png"}) : "audit_coach_m.png";
}
std::string AuditUtil::getHeadCoach(int id) const {
  return real() ? firstOf({formatted("%dh.png", id), "coachhead2.png"}) : "audit_coach_h.png";
}
std::string AuditUtil::getTalkHeadCoach(int index) const {
  // An index outside 0 to 11 falls back to the first coach; getHeadCoach then applies the flags.
  return getHeadCoach(kTalkHeads[index >= 0 && index < 12 ? index : 0]);
}
std::string AuditUtil::getBigClerkIcon(int id) const {
  return real() ? firstOf({formatted("clerk_%db.png", id), "cardhero001.png"}) : "audit_coach_b.png";
}
std::string AuditUtil::getSmallClerkIcon(int id) const {
  return real() ? firstOf({formatted("clerk_%ds.png", id), "audit_default_head.png"}) : "audit_coach_s.png";
}
std::string AuditUtil::getHelperImage(int number) const {
  return real() ? formatted("helpimg%d.png", number) : "helpimg0.png";
}
std::string AuditUtil::getHelperImage() const { return real() ? "helper001.png" : "helper002.png"; }
std::string AuditUtil::getHelperHeadImage(int number) const {
  return real() ? formatted("helphead%d.png", number) : "helphead0.png";
}
std::string AuditUtil::getMenshenKeeper(int id) const {
  if (!real()) return "audit_menshen.png";
  return id > 0 ? formatted("%db.png", id) : "10000001b.png";
}
std::string AuditUtil::getMenshenKicker() const { return real() ? "MenShen_Player.png" : "audit_menshen.png"; }

std::string AuditUtil::getClothIcon(const std::string& name) const {
  return real() ? name + ".png" : "audit_cloth.png";
}
std::string AuditUtil::getClothDebrisIcon(const std::string& name) const {
  return real() ? name + ".png" : "audit_cloth_debris.png";
}
std::string AuditUtil::getBigEquip(int category, int picture) const {
  switch (art()) {
    case Art::Review:
      // During the review, pieces of one category share a picture; the other states go by the
      // picture number and ignore the category.
      return formatted("audit_equip_%db.png", category);
    case Art::Real:
      return firstOf({formatted("%db.png", picture), "equiplight0.png"});
    default:
      return firstOf({formatted("default_%db.png", picture), formatted("%db.png", picture), "equiplight0.png"});
  }
}
std::string AuditUtil::getSmallEquip(int category, int picture) const {
  switch (art()) {
    case Art::Review:
      return formatted("audit_equip_%d.png", category);
    case Art::Real:
      return firstOf({formatted("%d.png", picture), "equiplight0.png"});
    default:
      // The plain name comes second, so a piece without a default picture can still show its own
      // before the general one is used.
      return firstOf({formatted("default_%d.png", picture), formatted("%d.png", picture), "equiplight0.png"});
  }
}
std::string AuditUtil::getCardPackageIcon2(int id) const {
  switch (art()) {
    case Art::Review:
      return "700.png";
    case Art::Real:
      return formatted("%d.png", id);
    default:
      return firstOf({formatted("default_%d.png", id), formatted("%d.png", id)});
  }
}
std::string AuditUtil::getRechangeIcon(int id) const {
  // Ids 751 to 753 share one picture during the review; otherwise the id itself is the name.
  return art() == Art::Review && id >= 751 && id <= 753 ? "audit_diamond.png" : formatted("%d.png", id);
}
std::string AuditUtil::getRechangeDesc(int first, int second) const {
  if (art() == Art::Review) return texts::worldrank("desc2");
  return texts::worldrank("desc1", first, second);
}
std::string AuditUtil::getSmallJijingByType(int type, int state) const {
  // Default and Real share their pictures here, unlike in the methods that ask real().
  return formatted(art() == Art::Review ? "audit_jijingtype%d_%dt.png" : "jijingtype%d_%dt.png", type, state);
}
std::string AuditUtil::getBigJijingByType(int type) const {
  return art() == Art::Review ? "audit_jijingImg.png" : formatted("jijingImg00%d.png", type);
}
std::string AuditUtil::getSouvenirIcon(const std::string& id, bool big) const {
  // Big and small pictures have different fallbacks, 1 and 1689; the flags play no part.
  return big ? firstOf({"sb_" + id + ".png", "sb_1.png"}) : firstOf({"ss_" + id + ".png", "ss_1689.png"});
}

std::string AuditUtil::getCarrerBigImage(int id) const {
  return real() ? formatted("%db.png", id) : "audit_carrer_big.png";
}
std::string AuditUtil::getCarrerSmallImage(int id) const {
  return real() ? formatted("%d_1t.png", id) : "audit_carrer_small.png";
}
std::string AuditUtil::getCarrerRoundHead(int id) const {
  return real() ? formatted("%dh.png", id) : "audit_carrer_round.png";
}
std::string AuditUtil::getRecruitImage(int number) const {
  // Both patterns contain the number, so the neutral pictures need a file for each number too.
  return formatted(real() ? "zm_%d.png" : "audit_recruit_%d.png", number);
}
std::string AuditUtil::getHaomenEventIcon(int event) const {
  return firstOf({formatted("hm_event%d.jpg", event), "hm_event000.jpg"});
}
