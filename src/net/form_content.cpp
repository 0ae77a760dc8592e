/*
 * Collects the sections of a form in memory, in the order of the calls; sending it is left to
 * others. The named parameters are text sections with fixed names, and the adding methods other
 * than Add return the form itself, so that calls can be chained. A repeated name adds another
 * section and replaces nothing.
 */
#include "net/form_content.h"

#include "platform/data/crypto.h"

Content_Multipart_Form_Data& Content_Multipart_Form_Data::TextParameter(std::string name, std::string value)
{
	multipartFormSections.push_back({std::move(name), std::move(value)});
	return *this;
}

Content_Multipart_Form_Data& Content_Multipart_Form_Data::TextParameterEncoded(std::string name, std::string_view value)
{
	// Compressed data is no longer text, so it has to go in as bytes.
	return ByteParameter(std::move(name), Gzip(value));
}

Content_Multipart_Form_Data& Content_Multipart_Form_Data::ByteParameter(std::string name, std::string bytes)
{
	// The false marks the section as bytes; text sections keep the default.
	multipartFormSections.push_back({std::move(name), std::move(bytes), false});
	return *this;
}

void Content_Multipart_Form_Data::Add(const Content_Multipart_Form_Data& content)
{
	// By value, so that a form may be added to itself.
	for (const http::Form_Section& section : std::vector(content.multipartFormSections))
		multipartFormSections.push_back(section);
}

Content_Multipart_Form_Data& Content_Multipart_Form_Data::RequestId(std::string id)
{
	return TextParameter("_reqId", std::move(id));
}

Content_Multipart_Form_Data& Content_Multipart_Form_Data::DeviceId(std::string id)
{
	return TextParameter("deviceId", std::move(id));
}

Content_Multipart_Form_Data& Content_Multipart_Form_Data::ClientVersion(std::string version)
{
	return TextParameter("_clientVersion", std::move(version));
}

Content_Multipart_Form_Data& Content_Multipart_Form_Data::ClientBundles(std::string json)
{
	return TextParameter("clientBundles", std::move(json));
}
