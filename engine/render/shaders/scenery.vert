out vec3 normal;
out vec2 lightPlace;
uniform vec4 lightmapST;

void main() {
    normal = normalize(mat3(matModel) * vertexNormal);
    lightPlace = vertexTexCoord2 * lightmapST.xy + lightmapST.zw;
    uv = vertexTexCoord;
    tint = vertexColor;
    gl_Position = mvp * vec4(vertexPosition, 1.0);
}
