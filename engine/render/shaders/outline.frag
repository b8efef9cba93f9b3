#ifdef MELT
#include "melt.glsl"
#endif

uniform vec4 _Silhouette = vec4(1.0);

void main() {
#ifdef MELT
    melted();
#endif
    color = vec4(vec3(0.137, 0.071, 0.122) * _Silhouette.rgb, texture(_MainTex, uv).a * tint.a);
}
