namespace Client.Ui;

internal static class PictureLoading
{
    /// <summary>Shows the texture at a path, or nothing if there is none.</summary>
    /// <param name="overseas">Takes the present language's own one.</param>
    public static void Load(this Picture picture, string path, bool overseas, bool ownSize = false)
    {
        if (path.Length == 0)
        {
            picture.Texture = null;
            return;
        }

        NManagerAssets.LoadAsset<Texture>(path, overseas, texture =>
        {
            if (!picture.Alive())
                return;

            (picture.Texture, picture.Enabled) = (texture, true);
            if (ownSize)
                picture.MakePixelPerfect();
        });
    }
}
