#pragma once
#include "Data/Records/GoodsExVo.h"

// The part of a sponsor's brand that every page shows.
struct AdBrandVo : BaseObject {
  enum Kind { kMarketing = 1, kLeague = 2, kWelfare = 3 };

  FIELD(int, Name)       // number of the brand's title picture
  FIELD(int, Star)       // 0 to 5
  FIELD(int, Icon)       // number of the brand's background picture
  FIELD(int, EndTime)    // seconds left
  Ref<GoodsExVo> award;  // null: the brand brings no goods
};

// News about the fans, shown on a page of its own.
struct AdFensiVo : BaseObject {
  static constexpr int kMyBusiness = 0;  // type of the page that leads to the club's own deals

  FIELD(int, Type)
  FIELD(std::string, Desc)
};

// A brand in the list of those on offer.
struct AdDetailVo : AdBrandVo {
  enum Status { kOpen = 0, kSigned = 1, kEnded = 2 };

  FIELD(int, Id)
  FIELD(int, Type)  // a value of Kind
  FIELD(int, Status)
  FIELD(int, AwardStatus)
  FIELD(int, GainFans)
  FIELD(int, AdStatus)  // number of the badge on an open brand; 0: no badge
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)  // the club that holds the brand; "": no club
  FIELD(std::string, Desc)
  FIELD(int, ProtectStatus)
};

// The brands on offer, the number of deals that the club has, and the price of a search for other brands.
struct AdBusinessInfoVo : BaseObject {
  FIELD(int, BrandFreeCount)
  FIELD(int, OpponentFreeCount)
  FIELD(int, BrandDiamond)
  FIELD(int, OpponentDiamond)
  FIELD(int, AwardCount)  // deals signed
  FIELD(int, MaxAwardCount)
  Dictionary<AdDetailVo> brandDic;  // by id

  bool maySign() const { return getAwardCount() < getMaxAwardCount(); }
};

// A deal of brand marketing.
struct AdPPXYVo : AdBrandVo {
  enum GainStatus { kFree = 0, kOwn = 1, kOthers = 2 };
  static constexpr int kSettled = 2;

  FIELD(int, BrandId)
  FIELD(int, GainStatus)
  FIELD(int, PassTime)  // seconds since the deal was signed
  FIELD(int, CurrentGainFans)
  FIELD(int, MatchStatus)  // not 0: the deal has been defended, and DefDesc describes the match
  FIELD(std::string, AtkName)
  FIELD(std::string, DefDesc)  // in the mark-up of RichStringParser
  FIELD(int, GainFans)
  FIELD(int, Status)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Cost)
  FIELD(int, NatureAdd)
  FIELD(int, ProtectStatus)
  FIELD(int, ProtectDiamond)  // diamonds for settling the deal before its time is over
  FIELD(int, ProtectNum)
  FIELD(int, ProtectCurMaxNum)
  FIELD(int, ProtectMaxNum)
  Dictionary<AdFensiVo> fanEventDic;
};

// One of the leading clubs of a league sponsorship.
struct AdRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, Club)
  FIELD(std::string, TeamName)
  FIELD(std::string, Uid)
  FIELD(int, Schedule)  // the club's share in percent
};

// A league sponsorship, with the rank and the progress of the player's club.
struct AdLQZZVo : AdBrandVo {
  enum SignStatus { kOpen = 0, kSigned = 1, kEnded = 2 };

  FIELD(int, Rank)
  FIELD(int, MatchCount)  // challenges made, of TotleCount
  FIELD(int, TotleCount)
  FIELD(int, Schedule)
  FIELD(int, SignStatus)
  FIELD(int, SponorSchedule)  // discount that the club has negotiated, in percent
  Dictionary<AdRankVo> rankDic;
};

// A club that takes part in a public-welfare project.
struct AdPartnerVo : BaseObject {
  FIELD(int, Club)
  FIELD(std::string, TeamName)
  FIELD(std::string, Uid)
  FIELD(int, FansAdd)  // bonus for the number of fans, in percent
};

// A public-welfare project.
struct AdPublicWelfareVo : AdBrandVo {
  enum Status { kOpen = 0, kSigned = 1, kEnded = 2 };

  FIELD(int, BrandId)
  FIELD(int, Status)
  FIELD(int, Precent)
  FIELD(int, FensiAdd)
  FIELD(int, FullStatus)  // 1: no other club can join
  FIELD(int, MaxCount)
  FIELD(int, Count)
  Dictionary<AdPartnerVo> partnerDic;
};

// One of the club's own deals, of any kind.
struct AdMyBusinessVo : AdBrandVo {
  enum SignStatus { kSigned = 1, kEnded = 2 };

  FIELD(int, BrandId)
  FIELD(int, Position)  // 1 or 2
  FIELD(int, Type)      // a value of Kind
  FIELD(int, PassTime)
  FIELD(int, CurrGainFans)
  FIELD(int, SignSchedule)
  FIELD(int, FansAdd)
  FIELD(int, MatchCount)
  FIELD(int, TotalCount)
  FIELD(int, Rank)
  FIELD(int, SignStatus)
  FIELD(int, NatureAdd)
  FIELD(int, ProtectStatus)
  Ref<GoodsExVo> settlement;  // goods that the deal brings when it ends
};
