using Tembra.Hosting;

namespace Tembra.Playtesting.Players;

/// <summary>
/// Sees to it that a game's bundle holds whatever the game shows and says while it is played. Here the shipped folder
/// would hide a gap, but not on a device that has only the bundle.
/// </summary>
internal sealed class BundleCheck(GameRecipe game)
{
    private readonly HashSet<string> bundle = [.. SceneFiles.Read(game.Name)];
    private readonly HashSet<Sprite> seen = [];
    private readonly SortedSet<string> missing = new(StringComparer.Ordinal);

    public string? Fault => missing.Count > 0 ? $"uses what is not in its bundle, {string.Join(", ", missing)}" : null;

    public void Look()
    {
        foreach (var picture in World.FindAll<SpriteRenderer>())
            if (picture.Sprite is { } sprite && seen.Add(sprite))
                Note(sprite.ListAssets());
    }

    public void Hear(VoiceClip voice) =>
        Note(Phrase.Of(voice.Line, voice.Language, voice.Speaker).Select(phrase => phrase.AssetPath));

    private void Note(IEnumerable<string> files) => missing.UnionWith(files.Where(file => !bundle.Contains(file)));
}
