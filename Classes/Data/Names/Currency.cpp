/*
 * Maps a currency to its picture and, where the team's record has the amount, to a function that
 * reads it. Both public functions go through rowOf, which searches one constant table, so a
 * currency is described in a single place. The table has no state that changes: amounts are read
 * from the record that the caller passes.
 */
#include "Data/Names/Currency.h"

#include <algorithm>
#include <iterator>

#include "Data/Records/TeamInfoVo.h"

namespace {

// Makes one plain function for each member of the record. All of them have the same signature
// whatever the member's own type is, so a row can keep a pointer to one, and the amount is
// converted to long long on return.
template <auto Member>
long long held(const TeamInfoVo& team) {
  return team.*Member;
}

// A row without a reader is valid: the currency then has a picture, but heldOf returns nothing for
// it.
struct CurrencyRow {
  Currency currency;
  CurrencyIcon icon;
  // Reads the amount from the team's record. If goods can add the currency or cost it, it needs a row in
  // Util/Team/PropertyUtil.cpp, too.
  long long (*held)(const TeamInfoVo& team) = nullptr;
};

// Returns the currency's row, or null if it has none, as for Currency::None. The rows are static,
// so the pointer stays valid after the call.
const CurrencyRow* rowOf(Currency currency) {
  using enum Currency;
  // A row that gives no scale gets the 0.8 of CurrencyIcon: Coin is drawn at 0.8, Chip at 0.3. A
  // new enumerator needs a row here, or it has neither a picture nor an amount.
  static constexpr CurrencyRow kRows[] = {{Coin, {"coin.png"}, held<&TeamInfoVo::mCoin>},
                                          {Diamond, {"diamond.png"}, held<&TeamInfoVo::mDiamond>},
                                          {Gem, {"baoshi.png"}, held<&TeamInfoVo::mGem>},
                                          {Potential, {"qianli.png"}, held<&TeamInfoVo::mQianliProp>},
                                          {Score, {"jifen.png"}, held<&TeamInfoVo::mScore>},
                                          {Prestige, {"shengwang.png"}, held<&TeamInfoVo::mPrestige>},
                                          {EvolveStone, {"jinhuashi.png"}},
                                          {LegendMark, {"yinji.png"}, held<&TeamInfoVo::mYinji>},
                                          {Chip, {"715.png", 0.3f}, held<&TeamInfoVo::mChips>},
                                          {Promotion, {"juxinzz.png"}},
                                          {SeniorMedicine, {"treatmentpkg1.png"}},
                                          {Medicine, {"treatmentpkg2.png"}},
                                          {Energy, {"jinggli.png"}, held<&TeamInfoVo::mJingli>},
                                          {RelationWash, {"rl_jiban.png"}},
                                          {RemouldMaterial, {"eq_remo_gzcl.png"}},
                                          {FineDrawing, {"eq_remo_jgtz.png"}},
                                          {MasterDrawing, {"eq_remo_fstz.png"}},
                                          {LegendDrawing, {"eq_remo_smtz.png"}},
                                          {RemouldLock, {"eq_roll_ghj.png"}},
                                          {PeakPoint, {"peak.png"}},
                                          {EuroCupScore, {"cseu_store760.png"}},
                                          {RioGold, {"rio_img2.png", 0.4f}},
                                          {StarMallPoint, {"ns_prop.png"}},
                                          {Stamina, {"vitality.png", 0.4f}, held<&TeamInfoVo::mTili>},
                                          {RiseGem, {"risegem.png"}, held<&TeamInfoVo::mRiseGem>},
                                          {FlipFirstItem, {"flip_icon14.png", 0.5f}},
                                          {FlipSecondItem, {"flip_icon15.png", 0.5f}},
                                          {FlipScore, {"flip_icon13.png", 0.35f}},
                                          {ReviewTicket, {"stars_ticket1.png", 0.5f}},
                                          {StarsLeagueCoin, {"stars_zncoin.png"}},
                                          {ClubSkill, {"cs_icon.png"}},
                                          {TreasurePoint, {"bkjf_icon.png"}},
                                          {ClanContribution, {"zdgx_icon.png"}},
                                          {Fans, {"ad_fensi_icon.png"}},
                                          {CapriceTicket, {"cc_ticket_icon.png"}},
                                          {CapriceSoul, {"cc_soul_icon.png"}},
                                          {RechargePoint, {"national_charge.png"}},
                                          {ConsumePoint, {"national_consume.png"}},
                                          {AnniversaryBadge, {"znhz.png"}},
                                          {BingoTicket, {"binguo_icon.png"}},
                                          {EliteTicket, {"jy_juan.png"}},
                                          {LegendSoul, {"luckyTree_chuanqi.png", 0.6f}},
                                          {TrainingCard, {"1119.png", 0.3f}},
                                          {LegendSoulItem, {"1125.png", 0.3f}},
                                          {Tupo, {"1124.png", 0.3f}},
                                          {RecruitCoupon, {"1135.png", 0.3f}},
                                          {HonourScore, {"1142.png", 0.3f}},
                                          {CampaignScore, {"1133.png", 0.3f}},
                                          {CoachTicket, {"781.png", 0.3f}},
                                          {Streamer, {"778.png", 0.3f}},
                                          {LuxuryBingoTicket, {"1168.png", 0.3f}},
                                          {Fitness, {"1555.png", 0.3f}},
                                          {AirTicket, {"1556.png", 0.3f}},
                                          {CheerHairband, {"1558.png", 0.3f}},
                                          {CheerPompon, {"1559.png", 0.3f}},
                                          {CheerShoes, {"1560.png", 0.3f}},
                                          {CheerShawl, {"1561.png", 0.3f}},
                                          {ActivePoint, {"1562.png", 0.3f}},
                                          {NationalCountryPoint, {"1563.png", 0.3f}},
                                          {SouvenirMaterial, {"1688.png", 0.3f}},
                                          {RecruitTicket, {"ico_recruit0.png", 0.3f}},
                                          {SeniorRecruitTicket, {"ico_recruit1.png", 0.3f}},
                                          {HonourRecruitTicket, {"ico_recruit2.png", 0.3f}},
                                          {PosterTicket, {"1684.png", 0.3f}},
                                          {SeniorPosterTicket, {"1685.png", 0.3f}}};
  // The search compares enum values and doesn't use them as an index, because they have gaps:
  // SouvenirMaterial is 59 and the next row, RecruitTicket, is 1000. The order of the rows
  // therefore has no effect on the result, but if a currency had two rows, the first would win.
  const auto* found = std::ranges::find(kRows, currency, &CurrencyRow::currency);
  // The end of the array is not a row and must not be read, so it becomes null, which both callers
  // check.
  return found == std::end(kRows) ? nullptr : found;
}

}  // namespace

// The picture is never null: an unknown currency gets an empty string and the default scale of
// 0.8, so callers test for an empty text.
CurrencyIcon currencyIcon(Currency currency) {
  const CurrencyRow* row = rowOf(currency);
  return row ? row->icon : CurrencyIcon{""};
}

// An empty result differs from an amount of 0. A team without chips gets an optional that contains
// 0, while EvolveStone gives an empty one. Testing the optional itself therefore says whether the
// amount is known, not whether the team has any.
std::optional<long long> heldOf(Currency currency, const TeamInfoVo& team) {
  const CurrencyRow* row = rowOf(currency);
  // The row must be tested first, since its reader can't be looked at through a null pointer.
  if (!row || !row->held) return std::nullopt;
  return row->held(team);
}
