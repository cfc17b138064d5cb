answer[1162] = function() return {orderId = "sample-" .. milliseconds(), notifyUrl = address() .. "paid"} end
