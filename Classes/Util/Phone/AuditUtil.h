#pragma once
#include <string>

#include "Data/Record.h"

// Chooses the pictures that the game shows: neutral ones while a store reviews the game, the real ones if they are
// installed and chosen, otherwise default ones. The functions return file names, unless a comment says otherwise.
class AuditUtil : public Object {
 public:
  static AuditUtil* getInstance();
  void purgeSelf() { setResFlag(0); }

  FIELD(int, AuditFlag)    // 1: under review
  FIELD(int, ResFlag)      // not 0: the real pictures are there and chosen
  FIELD(int, HwAuditFlag)  // 1: under review by one store channel
  FIELD(int, TbAuditFlag)  // 1: under review by another one

  // ---- clubs and countries. The clubs that can be chosen are 1 to 12.
  std::string getClubIcon(int club, const std::string& otherwise = "icondefault.png") const;
  std::string getClubDetailIcon(int club) const;
  std::string getHomemenClubIconByStatus(int club, int state) const;
  std::string getHomemenClubBigIcon(int club) const;
  std::string getClubNameById(int club) const;  // a text key
  std::string getTeamLogo(int id) const;
  std::string getTeamImage(int id, const std::string& otherwise = "") const;
  std::string getCountryImage(int id, const std::string& otherwise = "") const;
  std::string getBwcCounryIcon(int id, const std::string& otherwise) const;
  static int getClubIconId(int club);  // 0: not one of the twelve
  // Returns the club's position, from 1 to 12, where a club is chosen; 0 if it is not one of the twelve. Also takes an
  // icon id.
  static int getClubIconPos(int club);
  static int getIdByIcon(int icon);  // 1 when unknown
  static int getIdByClubIcon(int icon);

  // ---- players, coaches, staff
  std::string getBigCard(int playerId) const;
  std::string getSmallCard(int playerId) const;
  std::string getCapriceCard(int playerId) const;
  std::string getSkinBigCard(int playerId, int skinLevel) const;
  std::string getBigCoach(int id) const;
  std::string getSmallCoach(int id) const;
  std::string getMiddleCoach(int id) const;
  std::string getHeadCoach(int id) const;
  std::string getTalkHeadCoach(int index) const;
  std::string getBigClerkIcon(int id) const;
  std::string getSmallClerkIcon(int id) const;
  std::string getHelperImage(int number) const;
  std::string getHelperImage() const;
  std::string getHelperHeadImage(int number) const;
  std::string getMenshenKeeper(int id) const;
  std::string getMenshenKicker() const;

  // ---- goods
  std::string getClothIcon(const std::string& name) const;
  std::string getClothDebrisIcon(const std::string& name) const;
  std::string getBigEquip(int category, int picture) const;
  std::string getSmallEquip(int category, int picture) const;
  std::string getCardPackageIcon2(int id) const;
  std::string getRechangeIcon(int id) const;
  std::string getRechangeDesc(int first, int second) const;  // the text itself
  std::string getSmallJijingByType(int type, int state) const;
  std::string getBigJijingByType(int type) const;
  std::string getSouvenirIcon(const std::string& id, bool big) const;

  // ---- screens
  std::string getCarrerBigImage(int id) const;
  std::string getCarrerSmallImage(int id) const;
  std::string getCarrerRoundHead(int id) const;
  std::string getRecruitImage(int number) const;
  std::string getHaomenEventIcon(int event) const;

 private:
  enum class Art { Review, Real, Default };
  Art art() const { return getAuditFlag() == 1 ? Art::Review : getResFlag() ? Art::Real : Art::Default; }
  bool real() const { return art() == Art::Real; }
};

inline bool isUnderReview() { return AuditUtil::getInstance()->getAuditFlag() == 1; }
