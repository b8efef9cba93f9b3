uniform vec4 _Color = vec4(1.0);
flat out vec3 shine;
#ifdef MELT
out vec3 place;
#endif
#ifdef ANGER
out float edge;
#endif
#ifdef SCENERY
out vec3 lightPlace;
uniform vec4 _LightmapST = vec4(1.0, 1.0, 0.0, 0.0);
#endif

// Faces are flat, so that light needn't be found for every pixel.
void main() {
    mat4 moved = bone();
    vec4 at = moved * vec4(vertexPosition, 1.0);
    vec3 world = (matModel * at).xyz;
    vec3 normal = normalize(mat3(matModel) * mat3(moved) * vertexNormal);
    float turned = 1.0 - max(0.0, dot(normal, normalize(eye - world)));

    // Three flat tones, towards violet in the shade, and a bright top. What glows has none of it.
    float lit = dot(normal, sun);
    vec3 tone = lit < 0.06 ? vec3(0.52, 0.46, 0.66) : lit < 0.54 ? vec3(0.80, 0.76, 0.84) : vec3(1.08);
    vec3 rim = 0.28 * pow(turned, 3.0) * max(0.0, normal.y) * vec3(0.75, 0.9, 1.0);
    float glow = vertexTexCoord2.y;
    shine = (rim + (lit > 0.9 ? 0.07 : 0.0)) * (1.0 - glow);

#ifdef MELT
    place = world;
#endif
#ifdef ANGER
    edge = turned;
#endif
#ifdef SCENERY
    lightPlace = vec3(vertexTexCoord2 * _LightmapST.xy + _LightmapST.zw, glow);
#endif
    uv = vertexTexCoord;
    tint = vertexColor * _Color * vec4(mix(tone, vec3(1.15), glow), 1.0);
    gl_Position = mvp * at;
}
