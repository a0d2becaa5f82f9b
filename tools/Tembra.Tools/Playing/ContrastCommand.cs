/*
 * Each English game is played to its end by a playtester, whose contrast callback keeps the lowest
 * value seen and, if a folder is given, the screen at that moment. The results are sorted as
 * pairs, by contrast and then by text, so nothing is printed before the last game has been played.
 */
using System.CommandLine;
using SkiaSharp;
using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Playtesting.Players;
using Tembra.Tools.Shots;

namespace Tembra.Tools.Playing;

/// <summary>
/// Lists for each game the thing to touch that stands out least from what is behind it, the faintest first.
/// </summary>
public sealed class ContrastCommand : Command
{
    private readonly GamesArgument games = new();
    private readonly Option<DirectoryInfo?> pictures = new("--pictures")
    {
        Description = "Where to save each as a picture.",
    };

    public ContrastCommand()
        : base("contrast", "Measure how clearly things to touch stand out, from 0 to 1.")
    {
        Add(games);
        Add(pictures);
        SetAction(line => Run(games.In(line), line.GetValue(pictures)?.FullName));
    }

    private static void Run(IEnumerable<GameRecipe> games, string? folder)
    {
        var english = games.Where(game => game.Language == Language.English);
        foreach (var (contrast, thing) in english.Select(game => FaintestOf(game, folder)).Order())
            Console.WriteLine($"{contrast:0.000}\t{thing}");
    }

    private static (double Contrast, string Thing) FaintestOf(GameRecipe game, string? folder)
    {
        var faintest = (Contrast: 1.0, Thing: game.Name);
        SKImage? picture = null;
        using var tester = new Playtester(game) { Contrast = Take };
        tester.PlayToEnd();
        // The picture is taken up only here because Take replaces it during play and disposes the
        // one before. It stays null without a folder, or when nothing fell below 1.
        using (picture)
            if (picture is not null)
                Png.Save(picture, Path.Combine(folder!, $"{faintest.Contrast:0.000}-{game.Name}.png"));
        return faintest;

        void Take(SceneObject thing, double contrast)
        {
            // An equal contrast keeps the earlier find. After 0.8, 0.5 and 0.5, the first 0.5
            // remains.
            if (contrast >= faintest.Contrast)
                return;
            faintest = (contrast, $"{game.Name}\t{thing.Name}");
            picture?.Dispose();
            picture = folder is null ? null : RenderTarget.Capture(Screen.Bounds, Screen.Width, Screen.Height);
        }
    }
}
