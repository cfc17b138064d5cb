#include "Net/BaseModel.h"

#include <algorithm>

#include "Base/ConfigInfo.h"
#include "Base/StringHelp.h"
#include "Base/Texts.h"
#include "Base/UiHooks.h"
#include "Data/CoreHooks.h"
#include "Data/Names/Codes.h"
#include "Net/QuestionRetry.h"
#include "Net/ResponseToTap.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/notifications.h"
#include "engine/base/text.h"
#include "engine/scene/taps.h"
#include "engine/scene/timers.h"

namespace {

// Without the network the first steps of the tutorial cannot go on. 0 comes after the last lesson. The step outlives a
// logout, but before a login the player can always try again.
bool isBeginning() {
  constexpr int kFirstSteps = 12;
  const OwnClub club = coreHooks.club();
  return club.serverTime > 0 && club.helpStep > 0 && club.helpStep < kFirstSteps;
}

int orderEvents = 0;  // to them
int allAnswers = 0;

constexpr FieldOf<GoodsExVo> kContent[] = {{"type", &GoodsExVo::mGoodsType},
                                           {"id", &GoodsExVo::mGoodsId},
                                           {"num", &GoodsExVo::mGoodsNum},
                                           FIELDS(GoodsExVo, Icon1, Icon2, Icon3, Name, Desc, OptionalId)};
const Fields kGoods = Fields(kContent).before(&GoodsExVo::mOptionalId);  // the goods themselves are no option

}  // namespace

BaseModel::~BaseModel() {
  if (HttpManager::getInstance()->freeDelegate(this)) answerLost();
}

std::string BaseModel::getVersion() { return ConfigInfo::getInstance()->getVersion(); }
std::string BaseModel::getServerUrl() { return ConfigInfo::getInstance()->getLatestServerUrl(); }

// None before the login: nothing goes out then, and the request fails.
std::string BaseModel::commandUrl(int command) {
  const std::string server = getServerUrl();
  if (server.empty()) logInfo("command %d: there is no server yet", command);
  return server.empty() ? "" : formatted("%sgame?acid=%d&ver=%s", server, command, getVersion());
}

bool BaseModel::isOrdered() const { return taps::CausedByTap::now; }

bool BaseModel::report(int command, const Parameters& parameters) {
  const std::string url = commandUrl(command);
  return !url.empty() && HttpManager::getInstance()->doPost(this, {}, url, parameters, false);
}

bool BaseModel::postTo(const std::string& url, const Parameters& parameters, Handler handler, Call<> done,
                       RequestMode show) {
  const bool isByTap = taps::CausedByTap::now;
  handler_ = std::move(handler);
  done_ = std::move(done);
  url_ = url;
  parameters_ = parameters;
  isOrder_ = show == Ordered || show == Animated || (show == Loading && isOrdered());
  isAwaited_ = show != Quiet && show != Unseen;
  isQuestion_ = show != Quiet && !isOrder_ && !isByTap;
  isSilent_ = !isByTap && SilentRequests::now;
  whyHeldBack_.clear();
  if (isOrder_ && isByTap) coreHooks.tapped(whyHeldBack_);
  return send(isAwaited_ && show != Animated && !isSilent_);
}

int BaseModel::responseCount() { return allAnswers; }

bool BaseModel::askAgain(Call<> done, bool byTap) {
  HttpManager::getInstance()->freeDelegate(this);  // nobody who taps waits for what is on its way
  timers::unschedule({this, &BaseModel::onRetry});
  done_ = std::move(done);
  isSilent_ = !byTap;
  isAwaited_ = byTap;
  return send(false);
}

bool BaseModel::send(bool showsLoading) {
  const bool isHeldBack = !whyHeldBack_.empty();
  if (isHeldBack) logInfo("%s: held back, since the club has to be told first", HttpManager::nameOf(url_));
  ordersBefore_ = isOrder_ && !isHeldBack ? ++orderEvents : orderEvents;
  return HttpManager::getInstance()->doPost(this, {this, &BaseModel::answered}, isHeldBack ? "" : url_, parameters_,
                                            showsLoading);
}

void BaseModel::answered(const Json::Value& answer) {
  const Handler handler = handler_;
  hasAnswer_ = integer(answer, "code") > 0 || answer.isArray();  // the list of a player's clubs has no code
  isUnsent_ = integer(answer, "unsent") != 0;
  if (hasAnswer_) {
    ++allAnswers;
    QuestionRetry::onAnswered(url_);
  }
  if (isOrder_ && whyHeldBack_.empty()) ++orderEvents;
  if (hasAnswer_ && mayBeOld()) return retryLater();
  answer_ = &answer;
  if (!hasAnswer_ && !isUnsent_) answerLost();  // pops close before the player is told
  if (baseParser(answer)) handler(member(answer, "data"));
  answer_ = &Json::Value::nullSingleton();
  if (hasAnswer_ && mCode < 1) answerLost();
  const SilentRequests silent(isSilent_);
  const Call<> done = done_;
  isInResponseToTap = isAwaited_ && !isOrder_ && !isQuestion_;
  done();  // the model may be gone after it
  isInResponseToTap = false;
}

// The player goes on while something is asked silently, or again: the answer may not know of what he has ordered
// meanwhile, and would undo it here. Or it knows already of an order that is still out, whose own answer would then
// count the same once more.
bool BaseModel::mayBeOld() const {
  const bool coversNothing = isSilent_ || as<QuestionRetry>(done_.target());
  return coversNothing && isQuestion_ && (ordersBefore_ != orderEvents || HttpManager::getInstance()->openOrders() > 0);
}

// It is asked anew at once, and then after ever longer rests: some order for minutes, and the club is a long answer.
void BaseModel::retryLater() {
  ordersBefore_ = orderEvents;
  timers::schedule({this, &BaseModel::onRetry}, std::exchange(retryPause_, std::max(1.0f, 2 * retryPause_)));
}

void BaseModel::onRetry() {
  const bool hasRested = !mayBeOld();
  ordersBefore_ = orderEvents;
  if (hasRested && send(false)) timers::unschedule({this, &BaseModel::onRetry});
}

// The server may have done what it was told all the same.
void BaseModel::answerLost() const {
  if (isOrder_ && coreHooks.answerLost) coreHooks.answerLost();
}

bool BaseModel::fail(const std::string& why, int code, const char* file, int line) {
  mCode = code;
  mMsg = why;
  // Any other refusal has been told by its code, or by what the whole answer lacks.
  if (code == 0 && answer_->isObject() && answer_->isMember("data")) {
    const Json::Value& data = (*answer_)["data"];
    std::string names;  // their values may be private
    if (data.isObject())
      for (const std::string& name : data.getMemberNames()) names += " " + name;
    logInfo("%s: refused by %s:%d, its data holds%s", HttpManager::nameOf(url_),
            std::string_view(file).substr(std::string_view(file).rfind('/') + 1), line,
            names.empty() ? " nothing" : names.substr(0, 2000));
  }
  return false;
}

bool BaseModel::baseParser(const Json::Value& answer) {
  const auto has = [&](const char* name) { return answer.isObject() && answer.isMember(name); };
  const Json::Value& data = member(answer, "data");
  const bool hasData = has("data") && data != Json::Value(0);  // null: there is nothing to say
  const int code = integer(answer, "code");
  const std::string msg = has("msg") ? text(answer, "msg") : "data error";
  switch (code) {
    case code::kSuccess:
      mCode = code;
      return hasData || fail();
    case code::kNoStamina:
    case code::kNoEnergy:
    case code::kNoItems:
      if (!hasData) return fail();
      mCount = integer(data, "count");
      mDiamond = integer(data, "diamond");
      mNum = integer(data, "num");
      mGoodsID = integer(data, "goodsId");
      return fail(msg, code);
    case -1: {
      if (isSilent_ || StringHelp::createWithFileName(texts::network.file)->getData().isNull()) return fail("");
      const std::string why = whyHeldBack_.empty() ? texts::network("netError") : whyHeldBack_;
      if (isBeginning() && isAwaited_ && whyHeldBack_.empty())
        ask(uiHooks.lastPop, why);
      else
        ask(uiHooks.toast, why);
      return fail(why);
    }
    default:
      return fail(msg, code);
  }
}

void BaseModel::parseCommonAward(const Json::Value& awards, Dictionary<GoodsExVo>& goods) {
  goods.clear();
  readList(goods, awards, kGoods);
  for (auto [place, one] : goods) readList(one.propList, member(awards[static_cast<int>(place)], "propList"), kContent);
}
