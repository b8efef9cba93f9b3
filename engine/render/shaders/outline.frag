#include "melt.glsl"

in vec3 place;
uniform vec4 _Silhouette = vec4(1.0);

void main() {
    melted(place);
    color = vec4(vec3(0.137, 0.071, 0.122) * _Silhouette.rgb, texture(_MainTex, uv).a * tint.a);
}
