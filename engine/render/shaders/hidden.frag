uniform vec4 _Silhouette = vec4(1.0);

// Every other dot: faces that lie over each other would add up if they were see-through.
void main() {
    if (mod(floor(gl_FragCoord.x) + floor(gl_FragCoord.y), 2.0) < 1.0)
        discard;
    color = vec4(_Silhouette.rgb, 1.0);
}
