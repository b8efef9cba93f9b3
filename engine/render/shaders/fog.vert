out vec3 place;

void main() {
    place = (matModel * vec4(vertexPosition, 1.0)).xyz;
    uv = vertexTexCoord;
    tint = vertexColor;
    gl_Position = mvp * vec4(vertexPosition, 1.0);
}
