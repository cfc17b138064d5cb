#pragma once
#include <string>
#include <vector>

#include "engine/base/call.h"

struct HttpRequest {
  std::string url;
  std::string body;  // sent without changes
  bool post = false;
  std::vector<std::string> headers;  // "Name: value"
  double connectSeconds = 120;
  double readSeconds = 120;  // time limit without a single byte
  std::string file;          // full path: the response's body is written there instead of into memory
  long long most = 1 << 20;  // bytes; a larger response fails. As parsed JSON it can take fifty times as much memory
  Call<int> progress;        // gets whole percent when they change
};

struct HttpResponse {
  bool success = false;  // the transfer is complete, and the status is 2xx
  int status = 0;        // 0: no response
  std::string body;
  std::string error;  // why it failed
  int request = 0;    // the number that send() returned
};

// Sends HTTP requests from a thread of its own, and calls "done" on the main thread, always after send() has returned.
// All functions are for the main thread.
class HttpClient {
 public:
  using Done = Call<const HttpResponse&>;

  static HttpClient& get();
  static void use(HttpClient* other);  // for tests; null: the real client
  static void shutdown();              // cancels all requests and ends the thread; the next get() starts a new one

  virtual ~HttpClient() = default;
  virtual int send(HttpRequest request, Done done) = 0;  // returns the request's number, which is above 0
  virtual void cancel(int request) = 0;              // "done" will not be called; no effect if it was called already
  virtual size_t openRequests() const { return 0; }  // number of requests without a response yet
};
