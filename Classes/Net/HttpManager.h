#pragma once
#include <array>
#include <string>

#include "Net/Parameters.h"
#include "engine/net/httpclient.h"

// The only road to the game server: wraps and signs what is sent, ties each answer to the object that asked, and counts
// the loading indicator. Ten requests may be out at once.
class HttpManager : public Object {
 public:
  using Handler = Call<const Json::Value&>;

  static HttpManager* getInstance();

  // False when every slot is taken: nothing was sent. Without a handler nobody reads the answer; "owner" frees the
  // slot. A failed transfer answers {"code":-1}.
  bool doPost(const Object* owner, Handler handler, const std::string& url, const Parameters& parameters,
              bool showLoading);
  bool doGet(const Object* owner, Handler handler, const std::string& url, bool showLoading);

  // The owner goes: its answers are dropped. False when none was out.
  bool freeDelegate(const Object* owner);
  void purgeSelf();  // the club goes: all answers that are still out are dropped

  int openRequests() const;  // requests that are out and wanted
  int openAwaited() const;   // those of them that are no quiet questions
  int openOrders() const;    // that are out

  // What the log calls an address: the game's command, else without its parameters, which may be private.
  static std::string nameOf(const std::string& url);

 private:
  struct HttpSlot {
    const Object* owner = nullptr;
    Handler handler;
    bool showLoading = false;
    int request = 0;     // its number; 0: free
    std::string name{};  // for the log; "": without an address nothing goes out, and the asker has told why
  };

  HttpSlot* setHttpCallback(const Object* owner, Handler handler, bool showLoading);
  void send(HttpSlot& slot, HttpRequest request);
  std::string encapCommonParams(const Parameters& parameters) const;
  void onHttpRequestComplete(const HttpResponse& response);
  void drop(HttpSlot& slot);  // nobody wants its answer any more
  void free(HttpSlot& slot);

  std::array<HttpSlot, 10> slots_;
  int loadingCount_ = 0;
  int ts_ = 0;  // number of the last request of this run
};
