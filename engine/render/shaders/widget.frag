#if defined(GRAY) || defined(GRAY_LIGHT)
// How much each part of a colour counts for the grey.
uniform vec4 _GrayColor = vec4(0.299, 0.587, 0.114, 1.0);
#endif

void main() {
#ifdef LETTERS
    vec4 c = vec4(tint.rgb, tint.a * texture(_MainTex, uv).r);
#else
    vec4 c = texture(_MainTex, uv) * tint;
#endif
#ifdef GRAY
    c.rgb = vec3(dot(c.rgb, _GrayColor.rgb));
#endif
#ifdef GRAY_LIGHT
    c.rgb = vec3(0.25 + 0.75 * dot(c.rgb, _GrayColor.rgb));
#endif
#ifdef CIRCLE
    float away = length(uv - 0.5);
    c.a *= smoothstep(0.5, 0.5 - fwidth(away) * 1.5, away);
#endif
    color = c;
}
