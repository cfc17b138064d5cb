#pragma once

namespace sample {

// The sample's accounts, by the number of the server that each lives on. Every other server has a newcomer of its own.
enum class Account { ByServer = 0, Manager = 1, Veteran = 2, Newcomer = 14 };

}  // namespace sample
