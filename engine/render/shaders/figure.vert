out vec3 normal;
out vec3 place;
out float glow;
#ifdef SCENERY
out vec2 lightPlace;
uniform vec4 _LightmapST = vec4(1.0, 1.0, 0.0, 0.0);
#endif

void main() {
    mat4 moved = bone();
    vec4 at = moved * vec4(vertexPosition, 1.0);
    normal = normalize(mat3(matModel) * mat3(moved) * vertexNormal);
    place = (matModel * at).xyz;
    glow = vertexTexCoord2.y;
#ifdef SCENERY
    lightPlace = vertexTexCoord2 * _LightmapST.xy + _LightmapST.zw;
#endif
    uv = vertexTexCoord;
    tint = vertexColor;
    gl_Position = mvp * at;
}
