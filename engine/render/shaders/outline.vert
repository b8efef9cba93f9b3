#ifdef MELT
out vec3 place;
#endif
uniform float _Outline = 1.5;

// Pushed out by a constant width on the screen, whatever the distance.
void main() {
    mat4 moved = bone();
    vec4 at = moved * vec4(vertexPosition, 1.0);
    float zoom = length(vec3(mvp[0][1], mvp[1][1], mvp[2][1]));
    float width = _Outline * vertexTexCoord2.x * 2.0 * (mvp * at).w / (screen.y * zoom);
    vec3 outwards = mat3(moved) * vertexTangent.xyz;
    at.xyz += outwards / max(length(mat3(moved) * vertexNormal), 1e-5) * width;
#ifdef MELT
    place = (matModel * at).xyz;
#endif
    uv = vertexTexCoord;
    tint = vertexColor;
    // Faces without an outline are thrown out of the picture whole.
    gl_Position = vertexTexCoord2.x > 0.0 ? mvp * at : vec4(2.0, 2.0, 2.0, 1.0);
}
