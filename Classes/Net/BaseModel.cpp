#include "Net/BaseModel.h"

#include <algorithm>

#include "Base/ConfigInfo.h"
#include "Base/StringHelp.h"
#include "Base/Texts.h"
#include "Base/UiHooks.h"
#include "Data/CoreHooks.h"
#include "Data/Names/Codes.h"
#include "Net/HandledRequest.h"
#include "Net/QuestionRetry.h"
#include "Net/ResponseToTap.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/notifications.h"
#include "engine/base/text.h"
#include "engine/scene/taps.h"
#include "engine/scene/timers.h"

namespace {

// Returns whether the player is in the first steps of the tutorial, which can't go on without the network. Step 0 means
// that the tutorial is over. The step is kept after a logout, so it only counts once a club is loaded.
bool isBeginning() {
  constexpr int kFirstSteps = 12;
  const OwnClub club = coreHooks.club();
  return club.serverTime > 0 && club.helpStep > 0 && club.helpStep < kFirstSteps;
}

int orderEvents = 0;  // counts each order twice: when it is sent, and when its response arrives or it fails
int allAnswers = 0;

constexpr FieldOf<GoodsExVo> kContent[] = {{"type", &GoodsExVo::mGoodsType},
                                           {"id", &GoodsExVo::mGoodsId},
                                           {"num", &GoodsExVo::mGoodsNum},
                                           FIELDS(GoodsExVo, Icon1, Icon2, Icon3, Name, Desc, OptionalId)};
// Only the contents of a package have an OptionalId.
const Fields kGoods = Fields(kContent).before(&GoodsExVo::mOptionalId);

}  // namespace

BaseModel::~BaseModel() {
  if (HttpManager::getInstance()->freeDelegate(this)) answerLost();
}

std::string BaseModel::getVersion() { return ConfigInfo::getInstance()->getVersion(); }
std::string BaseModel::getServerUrl() { return ConfigInfo::getInstance()->getLatestServerUrl(); }

// Returns "" until a server is chosen. The request then fails without being sent.
std::string BaseModel::commandUrl(int command) {
  const std::string server = getServerUrl();
  if (server.empty()) logInfo("command %d: not sent, since no game server is chosen yet", command);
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
  isRepeatable_ = show != Quiet && !isOrder_ && !isByTap;
  isSilent_ = !isByTap && SilentRequests::now;
  whyHeldBack_.clear();
  if (isOrder_ && isByTap) coreHooks.tapped(whyHeldBack_);
  if (isHeldBack()) ask(uiHooks.toast, whyHeldBack_);
  return send(isAwaited_ && show != Animated && !isSilent_);
}

int BaseModel::responseCount() { return allAnswers; }

bool BaseModel::askAgain(Call<> done, bool byTap) {
  HttpManager::getInstance()->freeDelegate(this);  // ignores the response to the previous attempt
  timers::unschedule({this, &BaseModel::onRetry});
  done_ = std::move(done);
  isSilent_ = !byTap;
  isAwaited_ = byTap;
  return send(false);
}

bool BaseModel::send(bool showsLoading) {
  if (isHeldBack())
    logInfo("%s: not sent, since the data of the club has to be loaded again first", HttpManager::nameOf(url_));
  ordersBefore_ = isOrder_ && !isHeldBack() ? ++orderEvents : orderEvents;
  return HttpManager::getInstance()->doPost(this, {this, &BaseModel::answered}, isHeldBack() ? "" : url_, parameters_,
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
  if (isOrder_ && !isHeldBack()) ++orderEvents;
  if (hasAnswer_ && mayBeOld()) return retryLater();
  answer_ = &answer;
  if (!hasAnswer_ && !isUnsent_) answerLost();  // closes pops, so it comes before baseParser(), which may show one
  handledRequest = HttpManager::nameOf(url_);
  if (baseParser(answer)) handler(member(answer, "data"));
  handledRequest.clear();
  answer_ = &Json::Value::nullSingleton();
  if (hasAnswer_ && mCode < 1) answerLost();  // an incomplete response counts as lost, too
  const SilentRequests silent(isSilent_);
  const Call<> done = done_;
  isInResponseToTap = isAwaited_ && !isOrder_ && !isRepeatable_;
  done();  // may destroy this model
  isInResponseToTap = false;
}

// Returns whether the response may be out of date. The player can give orders while a question without a loading sign
// is open. If the server handles such an order after the question, the response lacks the order's effect, and would
// undo it here. If it handles the order first, but the order's own response is still on its way, the effect would be
// added twice.
bool BaseModel::mayBeOld() const {
  const bool coversNothing = isSilent_ || as<QuestionRetry>(done_.target());
  return coversNothing && isRepeatable_ &&
         (ordersBefore_ != orderEvents || HttpManager::getInstance()->openOrders() > 0);
}

// Sends the question again after a pause without orders. The first pause lasts 0 seconds, the second one second, and
// each further one twice as long, since a player may give orders for minutes, and the club's data is large.
void BaseModel::retryLater() {
  ordersBefore_ = orderEvents;
  timers::schedule({this, &BaseModel::onRetry}, std::exchange(retryPause_, std::max(1.0f, 2 * retryPause_)));
}

void BaseModel::onRetry() {
  const bool hasRested = !mayBeOld();
  ordersBefore_ = orderEvents;
  if (hasRested && send(false)) timers::unschedule({this, &BaseModel::onRetry});
}

// Reports that the response to an order was lost: the server may have carried out the order.
void BaseModel::answerLost() const {
  if (isOrder_ && !isHeldBack() && coreHooks.answerLost) coreHooks.answerLost();
}

bool BaseModel::fail(const std::string& why, int code, const char* file, int line) {
  mCode = code;
  mMsg = why;
  // HttpManager has already logged all other failures.
  if (code == 0 && answer_->isObject() && answer_->isMember("data")) {
    const Json::Value& data = (*answer_)["data"];
    std::string names;  // without their values, which may be private
    if (data.isObject())
      for (const std::string& name : data.getMemberNames()) names += " " + name;
    logInfo("%s: response rejected by %s:%d, the members of its data are:%s", HttpManager::nameOf(url_),
            std::string_view(file).substr(std::string_view(file).rfind('/') + 1), line,
            names.empty() ? " none" : names.substr(0, 2000));
  }
  return false;
}

bool BaseModel::baseParser(const Json::Value& answer) {
  const auto has = [&](const char* name) { return answer.isObject() && answer.isMember(name); };
  const Json::Value& data = member(answer, "data");
  // 0 means that the data is missing; null is valid, since some commands return nothing.
  const bool hasData = has("data") && data != Json::Value(0);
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
      if (isHeldBack()) return fail(whyHeldBack_);
      if (isSilent_ || StringHelp::createWithFileName(texts::network.file)->getData().isNull()) return fail("");
      const std::string why = texts::network("netError");
      if (isBeginning() && isAwaited_)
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
