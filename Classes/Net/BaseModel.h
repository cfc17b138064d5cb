#pragma once
#include <string>

#include "Data/Record.h"
#include "Data/Records/GoodsExVo.h"
#include "Net/HttpManager.h"
#include "engine/base/json.h"

// Base of all requests to the game server. A model has a method for each command, which returns whether "done" will be
// called (false: too many requests are open):
//   bool ClothModel::use(int id, Call<> done) { return post(1609, {{"debrisId", id}}, &ClothModel::useCb, done); }
// The handler, void useCb(const Json::Value& data), reads the "data" of a successful response into the model's FIELDs:
// read(*this, data, kFields). Then, or after a failure, "done" is called once. getCode() is 200 after a success;
// otherwise getMsg() is the reason. If the model is destroyed first, the response is ignored. Screens call these
// methods through a Pending (Net/Pending.h).
class BaseModel : public BaseObject {
 public:
  ~BaseModel() override;

  FIELD(int, Code)  // 200: success; 0: no response, or its data is incomplete
  FIELD(std::string, Msg)
  // The next four fields are an offer to buy what is missing. It comes with the codes 303, 304 and 306.
  FIELD(int, Count)
  FIELD(int, Diamond)
  FIELD(int, Num)
  FIELD(int, GoodsID)
  FIELD(int, Uid)
  FIELD(std::string, Token)
  FIELD(std::string, AccessToken)

  bool isAwaited() const { return isAwaited_; }
  // Returns whether the request is repeated after a failure: it only reads data, no tap has sent it, and it is not
  // Quiet.
  bool isRepeatable() const { return isRepeatable_; }
  bool isOrder() const { return isOrder_; }
  bool isRefused() const { return mCode != 200 && hasAnswer_; }
  bool isUnsent() const { return isUnsent_; }  // the request never left the phone
  // Returns whether this is an order that the game refuses and never sends, since the club's data has to be loaded
  // again first.
  bool isHeldBack() const { return !whyHeldBack_.empty(); }
  bool showsLoading() const { return isAwaited_ && !isSilent_; }
  const std::string& address() const { return url_; }  // the same for all requests of one command
  // Sends the request again, without the loading sign; byTap: the player waits for it.
  bool askAgain(Call<> done, bool byTap);
  void await() { isAwaited_ = true; }  // the player now waits for the response

  static int responseCount();  // number of valid responses so far, to any request

  static std::string getVersion();
  static std::string getServerUrl();
  // Replaces "goods" by the goods of an award list. Their keys are the positions in the list.
  static void parseCommonAward(const Json::Value& awards, Dictionary<GoodsExVo>& goods);

 protected:
  // An order pays or changes the club. A question only reads data, so it can be repeated after a failure.
  // If a timer, the end of an animation or the callback of another response sends an order, it must be Ordered or
  // Animated. As Loading it would count as a question, and be repeated after a lost response: the club would pay twice.
  enum RequestMode {
    Loading,   // shows the loading sign; an order if a tap has sent it, otherwise a question
    Ordered,   // shows the sign; an order even without a tap: for example the score at the end of a game
    Animated,  // an order without the sign, for screens that show an animation instead
    Asking,    // shows the sign, but only reads data, so a tap can send it even while orders are refused
    Unseen,    // a question without the sign
    Quiet      // only reads data, without the sign, and is not repeated after a failure: for polls
  };
  using Handler = HttpManager::Handler;

  template <class M, class... P>
  bool post(int command, const Parameters& parameters, void (M::*handler)(P...), Call<> done,
            RequestMode show = Loading) {
    return postTo(commandUrl(command), parameters, {static_cast<M*>(this), handler}, std::move(done), show);
  }
  template <class M, class... P>
  bool post(int command, void (M::*handler)(P...), Call<> done, RequestMode show = Loading) {
    return post(command, {}, handler, std::move(done), show);
  }
  // Reads nothing of the response except its code and message.
  bool post(int command, const Parameters& parameters, Call<> done, RequestMode show = Loading) {
    return postTo(commandUrl(command), parameters, {}, std::move(done), show);
  }
  // Sends a request whose response is ignored. The model may be destroyed right after the call.
  bool report(int command, const Parameters& parameters = {});
  // Sends a request to a complete address, which may belong to another server.
  bool postTo(const std::string& url, const Parameters& parameters, Handler handler, Call<> done,
              RequestMode show = Loading);

  static std::string commandUrl(int command);
  // The whole response, while a handler runs.
  const Json::Value& answer() const { return *answer_; }
  // Returns whether a request in the mode Loading is an order. By default it is one if a tap has sent it.
  virtual bool isOrdered() const;
  // Stores the code and, after a failure, the message of a response. If no response came, also tells the player, unless
  // the request is silent. Returns whether the handler may read the data. Override it for responses of another form.
  virtual bool baseParser(const Json::Value& answer);
  // Marks the request as failed, for example because its data is incomplete. The log then names the calling line.
  // Always returns false.
  bool fail(const std::string& why = "data error", int code = 0, const char* file = __builtin_FILE(),
            int line = __builtin_LINE());

 private:
  bool send(bool showsLoading);
  void answered(const Json::Value& answer);
  bool mayBeOld() const;
  void retryLater();
  void onRetry();
  void answerLost() const;

  Handler handler_;
  Call<> done_;
  const Json::Value* answer_ = &Json::Value::nullSingleton();
  std::string url_;
  Parameters parameters_;
  std::string whyHeldBack_;  // the message to the player if the order is refused instead of sent; otherwise empty
  int ordersBefore_ = 0;     // orderEvents (BaseModel.cpp) when this request was sent, or when its pause began
  float retryPause_ = 0;     // seconds without an order, before an outdated question is sent again
  bool isOrder_ = false, isRepeatable_ = false, isAwaited_ = false, isSilent_ = false, hasAnswer_ = false;
  bool isUnsent_ = false;
};

// While an instance with "true" exists, requests that no tap has sent show neither the loading sign nor a message if no
// response comes. The same holds for the requests that their callbacks send.
struct SilentRequests {
  explicit SilentRequests(bool is) : before(std::exchange(now, is)) {}
  ~SilentRequests() { now = before; }
  static inline bool now = false;
  const bool before;
};
