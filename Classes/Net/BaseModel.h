#pragma once
#include <string>

#include "Data/Record.h"
#include "Data/Records/GoodsExVo.h"
#include "Net/HttpManager.h"
#include "engine/base/json.h"

// Base of all requests to the game server. An operation is one line and answers whether "done" will be called:
//   bool ClothModel::use(int id, Call<> done) { return post(1609, {{"debrisId", id}}, &ClothModel::useCb, done); }
// Its handler, void useCb(const Json::Value& data), reads the "data" of a successful answer; its numbers and texts are
// FIELDs like those of a record: read(*this, data, kFields). Then, or after a failure, "done" is called, once:
// getCode() is 200 for success, and getMsg() says what else. A model that goes drops its answer.
class BaseModel : public BaseObject {
 public:
  ~BaseModel() override;

  FIELD(int, Code)  // 200: success; 0: no answer, or one without data
  FIELD(std::string, Msg)
  FIELD(int, Count)  // these four: what was short, with the codes 303, 304 and 306
  FIELD(int, Diamond)
  FIELD(int, Num)
  FIELD(int, GoodsID)
  FIELD(int, Uid)
  FIELD(std::string, Token)
  FIELD(std::string, AccessToken)

  bool isAwaited() const { return isAwaited_; }
  bool isQuestion() const { return isQuestion_; }  // that no tap has sent, and no quiet one
  bool isOrder() const { return isOrder_; }
  bool isRefused() const { return mCode != 200 && hasAnswer_; }
  bool isUnsent() const { return isUnsent_; }  // it never left the phone
  bool showsLoading() const { return isAwaited_ && !isSilent_; }
  const std::string& address() const { return url_; }  // tells the operation
  bool askAgain(Call<> done, bool byTap);              // the same; silently, unless a tap wants it at once
  void await() { isAwaited_ = true; }                  // so does a tap meanwhile

  static int responseCount();  // of the server so far, to whatever was sent

  static std::string getVersion();
  static std::string getServerUrl();
  // The goods of an award list, by place.
  static void parseCommonAward(const Json::Value& awards, Dictionary<GoodsExVo>& goods);

 protected:
  // Loading covers the screen while the answer is awaited. By a tap it is an order, which may pay or change the club;
  // by itself, as when a page enters, a question. Ordered is an order whoever sends it, such as the score when a game
  // ends, and so is Animated, of who shows by a picture of his own that he waits. The others change nothing, so that a
  // tap may ask them at any time: Asking looks like Loading, Unseen shows nothing, and neither does Quiet, of who asks
  // again anyway, such as a chat.
  enum RequestMode { Loading, Ordered, Animated, Asking, Unseen, Quiet };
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
  // Nothing of the answer is read but its code.
  bool post(int command, const Parameters& parameters, Call<> done, RequestMode show = Loading) {
    return postTo(commandUrl(command), parameters, {}, std::move(done), show);
  }
  // Nobody waits for the answer: the model may go at once.
  bool report(int command, const Parameters& parameters = {});
  // Another server than the game's; "url" is the whole address.
  bool postTo(const std::string& url, const Parameters& parameters, Handler handler, Call<> done,
              RequestMode show = Loading);

  static std::string commandUrl(int command);
  // The whole answer, while a handler runs.
  const Json::Value& answer() const { return *answer_; }
  // Whether what is sent as Loading is an order.
  virtual bool isOrdered() const;
  // Whether the handler gets to read the answer; notes its code, and what went wrong otherwise.
  virtual bool baseParser(const Json::Value& answer);
  // The answer lacks what it must have. Answers false. The log names the place that has looked for it.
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
  std::string whyHeldBack_;  // the club has to be told first
  int ordersBefore_ = 0;     // it was sent
  float retryPause_ = 0;     // seconds without an order, before it is asked anew
  bool isOrder_ = false, isQuestion_ = false, isAwaited_ = false, isSilent_ = false, hasAnswer_ = false;
  bool isUnsent_ = false;
};

// What is asked meanwhile by itself shows no loading sign and says nothing of a failure, nor does what follows from its
// answer.
struct SilentRequests {
  explicit SilentRequests(bool is) : before(std::exchange(now, is)) {}
  ~SilentRequests() { now = before; }
  static inline bool now = false;
  const bool before;
};
