out vec3 normal;
out vec3 place;
out float glow;

void main() {
    mat4 moved = bone();
    vec4 at = moved * vec4(vertexPosition, 1.0);
    normal = normalize(mat3(matModel) * mat3(moved) * vertexNormal);
    place = (matModel * at).xyz;
    glow = vertexTexCoord2.y;
    uv = vertexTexCoord;
    tint = vertexColor;
    gl_Position = mvp * at;
}
