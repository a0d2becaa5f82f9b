using Tembra.App.Framework.Configuration;
using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Games.Lessons;
using Tembra.Server.Catalogue;

namespace Tembra.Hosting;

/// <summary>The curriculum, made from the games that exist: the easiest level first, and by number within a level.</summary>
public static class GameCatalogue
{
    private static readonly Lazy<IReadOnlyList<CurriculumGame>> Listed = new(() => [.. Recipes.Select(Describe)]);

    public static IReadOnlyList<CurriculumGame> Games => Listed.Value;

    /// <summary>One scene for each game: its English one.</summary>
    internal static IEnumerable<GameRecipe> Recipes =>
        BuiltScenes
            .All.OfType<GameRecipe>()
            .Where(game => game.Language == Language.English)
            .OrderBy(game => game.Lesson.Level)
            .ThenBy(game => game.Number);

    internal static CurriculumGame Describe(GameRecipe game) =>
        new(
            KindOf(game),
            game.Number,
            game.Name,
            game.Lesson.Title.English,
            NameOf(game.Lesson.Domain),
            game.Lesson.Skill
        )
        {
            Skill = game.Lesson.Title.English,
            Level = game.Lesson.Level,
            HasSpanish = game.Variants.OfType<GameRecipe>().Any(twin => twin.Language == Language.Spanish),
        };

    private static GameKind KindOf(GameRecipe game) =>
        game.Kind switch
        {
            ExperianceGroup.GuidedPractice => GameKind.Guided,
            ExperianceGroup.EntryExit => GameKind.CheckUp,
            ExperianceGroup.WelcomeGame => GameKind.Welcome,
            _ => GameKind.Core,
        };

    private static string NameOf(Domain domain) => domain == Domain.WorldAndSelf ? "World and self" : domain.ToString();
}
