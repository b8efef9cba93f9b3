in vec3 vertexPosition;
in vec2 vertexTexCoord;
in vec4 vertexColor;
in vec3 vertexNormal;
in vec4 vertexTangent;
in vec2 vertexTexCoord2;
in vec4 vertexBoneIds;
uniform mat4 mvp;
uniform mat4 matModel;
uniform mat4 boneMatrices[32];
uniform int boneCount;
uniform vec2 screen;
uniform vec3 eye;
uniform vec3 sun;
out vec2 uv;
out vec4 tint;

mat4 bone() { return boneCount > 0 ? boneMatrices[int(vertexBoneIds.x)] : mat4(1.0); }
