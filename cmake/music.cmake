# Music, sounds and calls, which are written as text. Each series gets the tracks that its chapters name; what plays
# outside the stories joins the program's resources as ":/sounds/<name>.ogg".

set(music_dir ${content_dir}/music)
set(ogg_dir ${CMAKE_BINARY_DIR}/music)

file(GLOB pieces CONFIGURE_DEPENDS ${music_dir}/*.abc)
foreach(piece ${pieces})
	cmake_path(GET piece STEM track)
	add_custom_command(OUTPUT ${ogg_dir}/${track}.ogg
		COMMAND ${music_dir}/track ${piece} ${ogg_dir}/${track}.ogg
		DEPENDS ${piece} ${music_dir}/track VERBATIM)
endforeach()

find_in_chapters(musicTracks tracks)
foreach(track ${tracks})
	string(REGEX REPLACE "(.+)/(.+)" "${pictures_dir}/\\1/music/\\2/\\2.ogg" copy ${track})
	cmake_path(GET copy FILENAME ogg)
	add_custom_command(OUTPUT ${copy} COMMAND ${CMAKE_COMMAND} -E copy ${ogg_dir}/${ogg} ${copy} DEPENDS ${ogg_dir}/${ogg} VERBATIM)
	list(APPEND pictures ${copy})
endforeach()

set(quiz_music ${pictures_dir}/quiz/hlw1/music/lamp.ogg)
add_custom_command(OUTPUT ${quiz_music}
	COMMAND ${CMAKE_COMMAND} -E copy ${ogg_dir}/lamp.ogg ${quiz_music} DEPENDS ${ogg_dir}/lamp.ogg VERBATIM)
list(APPEND pictures ${quiz_music})

# stories/waltz1/2.noel_call.en.txt is said in chapter 2.
file(GLOB calls CONFIGURE_DEPENDS ${content_dir}/stories/*/[0-9]*.*.*.txt)
file(GLOB hummed CONFIGURE_DEPENDS ${content_dir}/stories/*/*.abc)
foreach(words ${calls})
	string(REGEX REPLACE ".+/([a-z]+)([0-9]+)/([0-9]+)\\.(.+)\\.(.+)\\.txt"
		"${pictures_dir}/\\1/book\\2/chapter\\3/\\5/\\4/\\4.ogg" call ${words})
	add_custom_command(OUTPUT ${call} COMMAND ${music_dir}/call ${words} ${call} DEPENDS ${words} ${hummed} ${music_dir}/call VERBATIM)
	list(APPEND pictures ${call})
endforeach()

set(sounds ClickButton ClickRoleDecorationButton RewardFlyFinish CallRing)
list(TRANSFORM sounds REPLACE "(.+)" "${ogg_dir}/\\1.ogg")
add_custom_command(OUTPUT ${sounds} COMMAND ${music_dir}/sounds ${ogg_dir} DEPENDS ${music_dir}/sounds VERBATIM)

list(APPEND sounds ${ogg_dir}/MainAudio.ogg ${ogg_dir}/Welcome.ogg)
set(qrc "<RCC><qresource prefix=\"/sounds\">\n")
foreach(ogg ${sounds})
	cmake_path(GET ogg FILENAME name)
	string(APPEND qrc "<file>${name}</file>\n")
endforeach()
file(GENERATE OUTPUT ${ogg_dir}/sounds.qrc CONTENT "${qrc}</qresource></RCC>\n")
add_custom_command(OUTPUT ${ogg_dir}/sounds.cpp
	COMMAND Qt6::rcc --name sounds --no-compress -o ${ogg_dir}/sounds.cpp ${ogg_dir}/sounds.qrc
	DEPENDS ${ogg_dir}/sounds.qrc ${sounds} VERBATIM)
target_sources(resources PRIVATE ${ogg_dir}/sounds.cpp)
