/*
 * Serves each connection with a coroutine of its own: Accept starts Serve, which loops through
 * Receive, TakeTurn, the handler or a fault, and Send until the connection isn't to be kept. The
 * coroutines share the lists of clients and turns without a lock, so one thread has to run the
 * context. MakeRoom enforces the limits by closing streams; a read or write that is pending on a
 * closed one fails, which ends its coroutine.
 */
#include "server.h"

#include "log.h"
#include "requests.h"

#include <boost/asio/as_tuple.hpp>
#include <boost/asio/co_spawn.hpp>
#include <boost/asio/detached.hpp>
#include <boost/asio/post.hpp>
#include <boost/asio/use_awaitable.hpp>
#include <boost/asio/write.hpp>

#include <sys/resource.h>

#include <algorithm>
#include <chrono>
#include <sstream>

namespace asio = boost::asio;
namespace beast = boost::beast;

namespace
{

constexpr std::chrono::seconds time_out{60};
// Long bodies and answers get more time, but must be as fast as the slowest network.
constexpr std::size_t least_bytes_per_second = 10'000;

// Connections. A game has up to seven, and several players may share a network.
constexpr std::size_t most_of_a_network = 100;
constexpr std::size_t most_of_all = 10'000;
constexpr std::size_t files_beside = 50;
// Memory for the requests and answers that are on their way.
constexpr std::size_t most_bytes = 256 << 20;
constexpr std::size_t most_bytes_of_a_network = most_bytes / 4;

// A save of 2 MiB gets 60 + 2,097,152 / 10,000 = 269 seconds. Less than 10,000 bytes add nothing.
std::chrono::seconds TimeFor(std::size_t bytes)
{
	return time_out + std::chrono::seconds(bytes / least_bytes_per_second);
}

// With IPv6, a provider's customer may choose all but the first seven bytes of his address as he likes.
std::string NetworkOf(const asio::ip::address& address)
{
	if (address.is_v4())
		return address.to_string();
	const asio::ip::address_v6 all = address.to_v6();
	if (all.is_v4_mapped())
		return asio::ip::make_address_v4(asio::ip::v4_mapped, all).to_string();
	asio::ip::address_v6::bytes_type bytes = all.to_bytes();
	// The eighth byte is cleared too: a fourth group of 2345 becomes 2300, so 256 neighbouring /64
	// networks count as one.
	std::fill(bytes.begin() + 7, bytes.end(), 0);
	return asio::ip::address_v6(bytes).to_string();
}

// Takes as many file handles as the system allows, and returns how many connections they are enough for.
std::size_t TakeHandles()
{
	rlimit handles{};
	getrlimit(RLIMIT_NOFILE, &handles);
	handles.rlim_cur = handles.rlim_max;
	setrlimit(RLIMIT_NOFILE, &handles);
	// Read again, because setrlimit may have failed. With 1024 handles, 974 connections remain.
	getrlimit(RLIMIT_NOFILE, &handles);
	return std::min<std::size_t>(most_of_all, handles.rlim_cur - files_beside);
}

// Speed doesn't matter here: a slow answer still arrives whole, so its connection can be kept.
bool IsWhole(const Fault& fault)
{
	return std::min(fault.cutAfter, fault.freezeAfter) == Fault::never && !fault.isEndless;
}

// Sends an answer as slowly, and only as far, as the fault says.
asio::awaitable<void> SendBadly(beast::tcp_stream& stream, const Answer& answer, const Fault& fault)
{
	constexpr int pieces_per_second = 10;
	std::ostringstream wire;
	wire << answer;
	const std::string text = wire.str();
	const std::size_t end = std::min({text.size(), fault.cutAfter, fault.freezeAfter});
	// At 1000 bytes a second, these are ten pieces of 100 bytes. The minimum of 1 keeps the loop
	// moving at rates below 10.
	const std::size_t piece = std::max<std::size_t>(1, fault.bytesPerSecond / pieces_per_second);

	asio::steady_timer pause(stream.get_executor());
	// A slow or frozen answer may outlast the deadline that Send has set.
	stream.expires_never();
	for (std::size_t sent = 0; sent < end; sent += piece)
	{
		co_await asio::async_write(
			stream, asio::buffer(text.data() + sent, std::min(piece, end - sent)), asio::use_awaitable);
		if (piece >= end - sent)
			break;
		pause.expires_after(std::chrono::milliseconds(1000 / pieces_per_second));
		co_await pause.async_wait(asio::use_awaitable);
	}

	const std::string more(fault.isEndless ? 1 << 16 : 0, ' ');
	while (fault.isEndless)
		co_await asio::async_write(stream, asio::buffer(more), asio::use_awaitable);

	// True only if the freezing point was reached: with a text of 500 bytes, 200 freezes after 200
	// bytes, while 900 sends all and returns.
	if (fault.freezeAfter == end)
	{
		// Whatever still comes is ignored until the client gives up.
		char ignored[1024];
		for (;;)
			co_await stream.async_read_some(asio::buffer(ignored), asio::use_awaitable);
	}
}

// If the connection were closed while the client still sends, the client would lose the answer.
asio::awaitable<void> WaitForEnd(beast::tcp_stream& stream)
{
	stream.socket().shutdown(asio::ip::tcp::socket::shutdown_send);
	// Set once before the loop, so a client that keeps sending is dropped after 60 seconds in all.
	stream.expires_after(time_out);
	std::string rest(1 << 14, '\0');
	for (boost::system::error_code end; !end;)
		std::tie(end, std::ignore) =
			co_await stream.async_read_some(asio::buffer(rest), asio::as_tuple(asio::use_awaitable));
}

} // namespace

// Owned by its Serve coroutine, while the server's list holds weak pointers. The socket closes
// when Serve ends.
struct Server::Client
{
	beast::tcp_stream stream;
	const std::string network;
	// When the client last sent part of a request or took part of an answer.
	std::chrono::steady_clock::time_point waitsSince = std::chrono::steady_clock::now();
	std::size_t bytes = 0;

	void WaitAnew() { waitsSince = std::chrono::steady_clock::now(); }
};

// Receive calls longestBody without asking whether it is set, so it must be set before the first
// request. The coroutines use the server's members, so the server has to outlive them.
Server::Server(asio::io_context& context, const std::string& host, unsigned short port, Handler answer, Faults* faults)
	: acceptor(context, {asio::ip::make_address(host), port}),
	  answer(std::move(answer)),
	  faults(faults),
	  mostClients(TakeHandles())
{
	asio::co_spawn(context, Accept(), asio::detached);
}

std::string Server::Address() const
{
	std::ostringstream address;
	address << "http://" << acceptor.local_endpoint() << '/';
	return address.str();
}

asio::awaitable<void> Server::Accept()
{
	asio::steady_timer pause(acceptor.get_executor());
	for (;;)
	{
		auto [error, socket] = co_await acceptor.async_accept(asio::as_tuple(asio::use_awaitable));
		if (error)
		{
			// Without a pause, a lasting error such as a lack of handles would keep this loop
			// spinning.
			pause.expires_after(std::chrono::milliseconds(100));
			co_await pause.async_wait(asio::use_awaitable);
			continue;
		}
		boost::system::error_code gone;
		const asio::ip::address address = socket.remote_endpoint(gone).address();
		if (gone)
			continue;
		const auto client = std::make_shared<Client>(beast::tcp_stream(std::move(socket)), NetworkOf(address));
		// Ended connections and turns leave weak pointers behind, which are cleared here so that
		// the lists don't grow for ever.
		std::erase_if(clients, [](const auto& other) { return other.expired(); });
		std::erase_if(turns, [](const auto& turn) { return turn.second.expired(); });
		// Added before making room, so the newcomer counts: the 101st connection of a network
		// costs it the one that has waited longest.
		clients.push_back(client);
		MakeRoom("connections of one network", most_of_a_network,
			[&](const Client& other) { return other.network == client->network; });
		MakeRoom("connections", mostClients, [](const Client&) { return 1; });
		// A connection that breaks ends its coroutine and nothing else.
		asio::co_spawn(acceptor.get_executor(), Serve(client), asio::detached);
	}
}

// Each round adds up what the open clients take and closes the one with the earliest waitsSince,
// until the sum fits. Clients that take 0 are neither counted nor closed. The next round leaves
// out a closed stream, so the loop comes to an end.
void Server::MakeRoom(const std::string& kind, std::size_t most, const std::function<std::size_t(const Client&)>& takes)
{
	for (;;)
	{
		std::size_t sum = 0;
		std::shared_ptr<Client> first;
		for (const auto& one : clients)
			if (const auto client = one.lock(); client && client->stream.socket().is_open() && takes(*client) > 0)
			{
				sum += takes(*client);
				if (!first || client->waitsSince < first->waitsSince)
					first = client;
			}
		if (sum <= most)
			return;
		Log("too many " + kind, first->network + " had to make room");
		first->stream.close();
	}
}

void Server::Hold(Client& client, std::size_t bytes)
{
	// Noted before making room, so that the sum includes these bytes, and with a fresh time, so
	// that this client is the last to be closed.
	client.bytes = bytes;
	client.WaitAnew();
	// MakeRoom goes through all clients, so it is called only for long requests and answers, which are few.
	if (bytes <= longest_body)
		return;
	MakeRoom("bytes of one network", most_bytes_of_a_network,
		[&](const Client& other) { return other.network == client.network ? other.bytes : 0; });
	MakeRoom("bytes on their way", most_bytes, [](const Client& other) { return other.bytes; });
}

asio::awaitable<std::shared_ptr<void>> Server::TakeTurn(const std::string& network)
{
	// The timer never runs out; its destruction is the signal. Of three requests, the second waits
	// for the first one's timer and the third for the second's, which makes a queue in order of
	// arrival.
	const auto turn =
		std::make_shared<asio::steady_timer>(acceptor.get_executor(), asio::steady_timer::time_point::max());
	// A raw pointer: a shared one would keep the timer alive, and the wait would never end.
	if (asio::steady_timer* const before = std::exchange(turns[network], turn).lock().get())
		co_await before->async_wait(asio::as_tuple(asio::use_awaitable));
	// What has come from other networks meanwhile goes first.
	co_await asio::post(acceptor.get_executor(), asio::use_awaitable);
	co_return turn;
}

Answer Server::TryToAnswer(const Request& request) const
{
	// An exception would otherwise end the connection without an answer. The client gets only a
	// general sentence, and the details go to the log.
	try
	{
		Answer reply = answer(request);
		if (reply.result_int() >= 400)
			Log("refused with " + std::to_string(reply.result_int()),
				std::string(request.target()) + " of " + request.network + ": " + reply.body());
		return reply;
	}
	catch (const std::exception& error)
	{
		Log("failed", std::string(request.target()) + ": " + error.what());
		return MakeAnswer(http::status::internal_server_error, "The back end failed, its log says why.\n");
	}
}

// An answer that doesn't end, with an empty line now and then as a sign of life.
asio::awaitable<void> Server::Tell(Client& client, News news)
{
	constexpr int quiet_seconds = 20;
	beast::tcp_stream& stream = client.stream;
	asio::steady_timer pause(stream.get_executor());
	std::string text = "HTTP/1.1 200 OK\r\nContent-Type: text/plain\r\nConnection: close\r\n\r\n";
	for (int quiet = 0;; ++quiet)
	{
		// A round takes about a second, so after 20 rounds without news an empty line goes out. If
		// the client has gone, such a write fails and ends the coroutine.
		if (!text.empty() || quiet == quiet_seconds)
		{
			stream.expires_after(time_out);
			text += '\n';
			co_await asio::async_write(stream, asio::buffer(text), asio::use_awaitable);
			client.WaitAnew();
			quiet = 0;
		}
		pause.expires_after(std::chrono::seconds(1));
		co_await pause.async_wait(asio::use_awaitable);
		text = news();
	}
}

asio::awaitable<void> Server::Serve(std::shared_ptr<Client> client)
{
	beast::tcp_stream& stream = client->stream;
	stream.socket().set_option(asio::ip::tcp::no_delay(true));
	// Kept for all requests of the connection, because a read may already bring the start of the
	// next one.
	beast::flat_buffer buffer;
	for (bool again = true; again;)
	{
		const std::optional<Received> received = co_await Receive(*client, buffer);
		if (!received)
			co_return;
		const auto& [request, isTooLong] = *received;
		// Asked before the turn is taken, because an answer without end would block the network's
		// other requests.
		if (const News news = !isTooLong && follow ? follow(request) : News())
		{
			Hold(*client, 0);
			co_return co_await Tell(*client, news);
		}
		std::shared_ptr<void> turn = co_await TakeTurn(client->network);
		// MakeRoom may have closed the stream meanwhile, which the wait for a turn doesn't notice.
		if (!stream.socket().is_open())
			co_return;
		const bool control = IsControl(request.target());
		const Fault fault = faults && !control ? faults->Take(request) : Fault{};
		Answer reply = isTooLong       ? MakeAnswer(http::status::payload_too_large, "The request is too long.\n")
					   : control       ? faults->Control(request)
					   : fault.instead ? *fault.instead
									   : TryToAnswer(request);
		// Frees the turn before sending, so that a slow client doesn't hold up its network.
		turn.reset();

		// After a request that was too long, the unread rest of its body would be taken for the
		// next request.
		again = !isTooLong && request.keep_alive() && IsWhole(fault);
		reply.keep_alive(again);
		co_await Send(*client, std::move(reply), fault, request.method() == http::verb::head);
	}
	co_await WaitForEnd(stream);
}

asio::awaitable<std::optional<Server::Received>> Server::Receive(Client& client, beast::flat_buffer& buffer)
{
	beast::tcp_stream& stream = client.stream;
	http::request_parser<http::string_body> parser;
	// The parser's default limit could refuse a long body before longestBody is asked.
	parser.body_limit(boost::none);
	stream.expires_after(time_out);
	client.WaitAnew();
	auto [error, size] = co_await http::async_read_header(stream, buffer, parser, asio::as_tuple(asio::use_awaitable));
	if (error)
		co_return std::nullopt;

	const std::size_t longest = IsControl(parser.get().target()) ? most_bytes_of_a_network : longestBody(parser.get());
	// A chunked body doesn't announce its length, so the longest allowed is reserved for it. With
	// neither, there is no body.
	const std::size_t length = parser.content_length().value_or(parser.chunked() ? longest : 0);
	bool isTooLong = length > longest;
	if (!isTooLong)
	{
		parser.body_limit(longest);
		stream.expires_after(TimeFor(length));
		Hold(client, length);
		// Read piece by piece, so that a client that keeps sending doesn't count as waiting.
		for (; !error && !parser.is_done(); client.WaitAnew())
			std::tie(error, size) =
				co_await http::async_read_some(stream, buffer, parser, asio::as_tuple(asio::use_awaitable));
		isTooLong = error == http::error::body_limit;
		if (error && !isTooLong)
			co_return std::nullopt;
	}
	Received received{{parser.release(), client.network}, isTooLong};
	if (isTooLong)
		Log("too long", std::string(received.request.target()) + " of " + client.network);
	co_return received;
}

asio::awaitable<void> Server::Send(Client& client, Answer reply, const Fault& fault, bool isHeaderOnly)
{
	if (!fault.contentEncoding.empty())
		reply.set(http::field::content_encoding, fault.contentEncoding);
	// Sets Content-Length from the body, so it must come before the steps that remove the one or
	// the other.
	reply.prepare_payload();
	if (fault.isEndless)
		reply.erase(http::field::content_length);
	if (isHeaderOnly)
		reply.body().clear(); // The header still gives its length.

	client.stream.expires_after(TimeFor(reply.body().size()));
	Hold(client, reply.body().size());
	if (IsWhole(fault) && fault.bytesPerSecond == Fault::never)
		for (http::response_serializer<http::string_body> rest(reply); !rest.is_done(); client.WaitAnew())
			co_await http::async_write_some(client.stream, rest, asio::use_awaitable);
	else
		co_await SendBadly(client.stream, reply, fault);
	client.bytes = 0;
}
