#pragma once
#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>

#include <atomic>
#include <functional>
#include <string>
#include <thread>
#include <vector>

// A server on loopback that answers every connection with exactly the bytes it is told, so that a test can cut an
// answer off, hang or talk nonsense. "answer" gets the request's head and what has come of its body.
class WireServer {
 public:
  struct Answer {
    std::string bytes;
    bool hang = false;  // keeps the connection open and silent afterwards
  };

  explicit WireServer(std::function<Answer(const std::string& request)> answer) : answer_(std::move(answer)) {
    socket_ = ::socket(AF_INET, SOCK_STREAM, 0);
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    ::bind(socket_, reinterpret_cast<sockaddr*>(&address), sizeof address);
    ::listen(socket_, 50);
    socklen_t size = sizeof address;
    ::getsockname(socket_, reinterpret_cast<sockaddr*>(&address), &size);
    port_ = ntohs(address.sin_port);
    thread_ = std::thread([this] { serve(); });
  }
  ~WireServer() {
    over_ = true;
    ::shutdown(socket_, SHUT_RDWR);
    thread_.join();
    ::close(socket_);
    for (int hanging : hanging_) ::close(hanging);
  }

  std::string url(const std::string& path = "") const {
    return "http://127.0.0.1:" + std::to_string(port_) + "/" + path;
  }
  static std::string ok(const std::string& body) {
    return "HTTP/1.1 200 OK\r\nContent-Length: " + std::to_string(body.size()) + "\r\n\r\n" + body;
  }

 private:
  void serve() {
    for (;;) {
      const int connection = ::accept(socket_, nullptr, nullptr);
      if (connection < 0 || over_) return;
      std::string request;
      char block[65536];
      while (request.find("\r\n\r\n") == std::string::npos) {
        const ssize_t count = ::recv(connection, block, sizeof block, 0);
        if (count <= 0) break;
        request.append(block, static_cast<size_t>(count));
      }
      const Answer answer = answer_(request);
      for (size_t sent = 0; sent < answer.bytes.size();) {
        const ssize_t count = ::send(connection, answer.bytes.data() + sent, answer.bytes.size() - sent, MSG_NOSIGNAL);
        if (count <= 0) break;
        sent += static_cast<size_t>(count);
      }
      if (answer.hang)
        hanging_.push_back(connection);
      else
        ::close(connection);
    }
  }

  std::function<Answer(const std::string&)> answer_;
  int socket_ = -1, port_ = 0;
  std::atomic<bool> over_ = false;
  std::vector<int> hanging_;
  std::thread thread_;
};
