#pragma once

#include <boost/beast/http.hpp>

#include <string>

// What the servers of the back end receive and give back. Bodies are held in memory: packets are small, and so are the
// files of the sample content.

namespace http = boost::beast::http;

struct Request : http::request<http::string_body>
{
	// The network that the request comes from. Players behind one internet connection share it.
	std::string network;
};
using Request_Header = http::request_header<>;
using Answer = http::response<http::string_body>;

inline Answer MakeAnswer(http::status status, std::string body, const std::string& contentType = "text/plain")
{
	Answer answer(status, 11);
	answer.set(http::field::content_type, contentType);
	answer.body() = std::move(body);
	return answer;
}
