namespace Tembra.App.Framework.Narration;

/// <summary>The music of a scene, which plays on its camera, always at some part of the game volume.</summary>
public static class BackgroundMusic
{
    public static AudioSource? Source => Camera.Main.Get<AudioSource>();

    public static void SetLevel(float part) => Source?.Volume = GameVolume.OfMusic(part);
}
