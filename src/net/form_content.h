#pragma once

#include "platform/app/device.h"
#include "platform/net/http.h"

// A form to post, section by section:
//	Content_Multipart_Form_Data form;
//	form.RequestId().ClientVersion().TextParameter("promoCode", code);
class Content_Multipart_Form_Data
{
public:
	Content_Multipart_Form_Data& TextParameter(std::string name, std::string value);
	// For a long text: sent as the bytes of a gzip file.
	Content_Multipart_Form_Data& TextParameterEncoded(std::string name, std::string_view value);
	Content_Multipart_Form_Data& ByteParameter(std::string name, std::string bytes);
	// Appends all sections of another form.
	void Add(const Content_Multipart_Form_Data& content);

	// Sections whose names the servers know.
	Content_Multipart_Form_Data& RequestId(std::string id = device::NewGuid());
	Content_Multipart_Form_Data& DeviceId(std::string id);
	Content_Multipart_Form_Data& ClientVersion(std::string version = "Android|" + device::AppVersion());
	Content_Multipart_Form_Data& ClientBundles(std::string json);

	std::vector<http::Form_Section> multipartFormSections;
};
