out vec3 normal;
out vec2 lightPlace;
uniform vec4 _LightmapST = vec4(1.0, 1.0, 0.0, 0.0);

void main() {
    normal = normalize(mat3(matModel) * vertexNormal);
    lightPlace = vertexTexCoord2 * _LightmapST.xy + _LightmapST.zw;
    uv = vertexTexCoord;
    tint = vertexColor;
    gl_Position = mvp * vec4(vertexPosition, 1.0);
}
