/*
 * Turns the replies about the office into dictionaries of positions, offers and clerks. Offers
 * pass through readOffers() in each case: alone for the plain list, after the balances for a
 * refresh, and followed by an update of the club's clerks for a signing. The loaded clerk list
 * goes to managerListDic.
 */
#include "Model/Staff/Office/ManagerModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/ClerkReader.h"
#include "Model/Readers/Lists.h"
#include "Util/Team/UserData.h"

namespace {

constexpr FieldOf<ManagerBuildingOpenVo> kOfficePosition[] = {
    FIELDS(ManagerBuildingOpenVo, OpenStatus, Department, Position, Desc)};
constexpr FieldOf<ClerkRecruitVo> kClerkOffer[] = {
    FIELDS(ClerkRecruitVo, RecruitId, NeedStarNum, BuyType, Price, RecruitStatus),
    {"managerId", &ClerkRecruitVo::mClerkId},
    {"managerStatus", &ClerkRecruitVo::mClerkStatus},
    {"managerStar", &ClerkRecruitVo::mClerkStar},
    {"managerNum", &ClerkRecruitVo::mClerkNum}};

}  // namespace

void ManagerModel::onGetBuildingOpenInfoCb(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "postionList")) {
    auto position = make<ManagerBuildingOpenVo>();
    read(*position, entry, kOfficePosition);
    // Department 2 and position 3 give the key 23. Positions must stay between 0 and 9, or keys of
    // different departments would collide.
    openPositionDic.set(ManagerBuildingOpenVo::key(position->getDepartment(), position->getPosition()), position);
  }
}

void ManagerModel::onGetRecruitListCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin, Diamond)});
  readOffers(data);
}

// Updates the club's clerks from the offers, since the full list is only loaded when the player enters the office.
void ManagerModel::onClerkSignedCb(const Json::Value& data) {
  // This comes first because the loop below needs the offers of this very reply.
  onGetRecruitListCb(data);
  for (auto [id, offer] : recruitDic) {
    if (offer.getClerkStatus() == ClerkRecruitVo::kNew) continue;
    ClerkInstanceVo& clerk = user().managerDic.need(offer.getClerkId());
    // An id of 0 marks an entry without its basic data. It is filled from ManagerData before the
    // star and card count of the offer are set, so that these have the last word.
    if (clerk.getClerkId() == 0) ManagerData::getInstance()->getClerkInfoById(offer.getClerkId(), clerk);
    clerk.setStar(offer.getClerkStar());
    clerk.setCurNum(offer.getClerkNum());
    clerk.setStatus(1);
  }
}

void ManagerModel::readOffers(const Json::Value& data) {
  setRefreshDiamond(integer(data, "managerBuildRefreshDiamond"));
  readList(recruitDic, list(data, "recrutiList"), kClerkOffer, &ClerkRecruitVo::mRecruitId);
}

void ManagerModel::onGetClerkListCb(const Json::Value& data) {
  setClerksListed(hasList(data, "managerList"));
  readClerks(list(data, "managerList"), managerListDic);
}
