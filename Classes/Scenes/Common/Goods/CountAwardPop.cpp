/*
 * Picks the pop's text by the award's status, passes it on to AwardPop and keeps the id with which
 * a derived class claims.
 */
#include "Scenes/Common/Goods/CountAwardPop.h"

#include "Base/Texts.h"

namespace {

std::string textOf(const CountAwardVo& award) {
  static constexpr const char* kTexts[] = {"awardpop0", "awardpop1", "awardpop2", "awardpop8"};
  const int status = award.getStatus();
  // The check keeps the index inside kTexts; status 3 gives "awardpop8".
  return status < 0 || status > 3 ? "" : texts::activity(kTexts[status], award.getCount());
}

}  // namespace

CountAwardPop::CountAwardPop(const CountAwardVo& award)
    : AwardPop(award.goodsDic, textOf(award), award.getStatus()), id_(award.getId()) {}
