using System.Text;
using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Hosting;

namespace Tembra.Tools.Recording;

/// <summary>Lists the recordings and pictures of a downloadable scene, from which the backend makes its bundle.</summary>
public static class SceneLists
{
    /// <summary>Call it while the scene is loaded.</summary>
    public static void Save(SceneRecipe scene, IEnumerable<Phrase> spoken)
    {
        if (SceneFiles.LabelOf(scene) is null)
            return;

        var pictures = OnStage().Concat(InLaterRounds(scene)).Distinct().SelectMany(sprite => sprite.ListAssets());
        var files = pictures
            .Concat(spoken.Select(phrase => phrase.AssetPath))
            .Distinct()
            .Order(StringComparer.Ordinal)
            .ToList();
        if (!files.SequenceEqual(SceneFiles.Read(scene.Name)))
            ContentFolder.Save(
                SceneFiles.ListOf(scene.Name),
                Encoding.UTF8.GetBytes(string.Concat(files.Select(file => file + "\n")))
            );
    }

    private static IEnumerable<Sprite> OnStage() =>
        World.FindAll<SpriteRenderer>(includeInactive: true).Select(renderer => renderer.Sprite).OfType<Sprite>();

    private static IEnumerable<Sprite> InLaterRounds(SceneRecipe scene) =>
        from round in (scene as GameRecipe)?.Rounds ?? []
        from picture in round.Shown.Concat(round.Right.Concat(round.Wrong).Select(choice => choice.Picture))
        select picture;
}
