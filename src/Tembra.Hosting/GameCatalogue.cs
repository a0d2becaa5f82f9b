using Tembra.App.Framework.Configuration;
using Tembra.Art.Speech;
using Tembra.Games.Kit;
using Tembra.Games.Lessons;
using Tembra.Games.Lessons.Drawing;
using Tembra.Server.Catalogue;

namespace Tembra.Hosting;

/// <summary>
/// The curriculum, made from the games that exist. Their lessons say for which age each is, and what comes first.
/// </summary>
public static class GameCatalogue
{
    /// <summary>How much older a guided game may be meant for than the core game that it practises for.</summary>
    private const int MonthsAhead = 3;

    private static readonly Lazy<IReadOnlyList<CurriculumGame>> Listed = new(() =>
        [.. Spread(Paired([.. Recipes.Select(Describe)]))]
    );

    public static IReadOnlyList<CurriculumGame> Games => Listed.Value;

    /// <summary>One scene for each game: its English one.</summary>
    internal static IEnumerable<GameRecipe> Recipes =>
        BuiltScenes
            .All.OfType<GameRecipe>()
            .Where(game => game.Language == Language.English)
            .OrderBy(game => game.Lesson.Months)
            .ThenBy(game => game.Number);

    internal static CurriculumGame Describe(GameRecipe game) =>
        new(
            KindOf(game),
            game.Number,
            game.Name,
            game.Lesson.Title.English,
            NameOf(game.Lesson.Domain),
            game.Lesson.Strand.Name
        )
        {
            Level = game.Lesson.Level,
            Lesson = game.Lesson.GetType().Name,
            Months = game.Lesson.Months,
            After = [.. game.Lesson.After.Select(lesson => (lesson.GetType().Name, lesson.Level))],
            IsAboutLanguage = game.Lesson.Domain == Domain.Literacy,
            IsDrawing = game.Lesson is DrawingLesson,
            Picture = Once(() => game.Icon.Name),
            HasSpanish = game.Variants.OfType<GameRecipe>().Any(twin => twin.Language == Language.Spanish),
        };

    /// <summary>
    /// A guided game counts as practice of what the core game of its number teaches, even where the lessons differ,
    /// unless it is about something else altogether or too hard for that.
    /// </summary>
    private static IEnumerable<CurriculumGame> Paired(IReadOnlyList<CurriculumGame> games)
    {
        var core = games.Where(game => game.Kind == GameKind.Core).ToDictionary(game => game.Number);
        return from game in games
            let twin = game.Kind == GameKind.Guided ? core.GetValueOrDefault(game.Number) : null
            select twin is null
            || twin.Lesson == game.Lesson
            || twin.Domain != game.Domain
            || twin.Months + MonthsAhead < game.Months
                ? game
                : game with
                {
                    Strand = twin.Strand,
                    Lesson = twin.Lesson,
                    Level = twin.Level,
                };
    }

    /// <summary>Where several games teach a lesson at one level, each comes a month after the one before.</summary>
    private static IEnumerable<CurriculumGame> Spread(IEnumerable<CurriculumGame> games) =>
        from level in games.GroupBy(game => (game.Kind, game.Lesson, game.Level))
        from place in level.Index()
        let game = place.Item with
        {
            Months = place.Item.Months + place.Index,
        }
        orderby game.Months
        select game;

    /// <summary>To find out what a game shows, all of its rounds have to be made.</summary>
    private static Func<string> Once(Func<string> find)
    {
        var found = new Lazy<string>(find);
        return () => found.Value;
    }

    private static GameKind KindOf(GameRecipe game) =>
        game.Kind switch
        {
            ExperianceGroup.GuidedPractice => GameKind.Guided,
            ExperianceGroup.EntryExit => GameKind.CheckUp,
            ExperianceGroup.WelcomeGame => GameKind.Welcome,
            _ => GameKind.Core,
        };

    /// <summary>Stored, like the names of strands.</summary>
    private static string NameOf(Domain domain) => domain == Domain.WorldAndSelf ? "World and self" : domain.ToString();
}
