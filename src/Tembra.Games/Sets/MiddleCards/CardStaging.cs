/*
 * Ties the middle card to every round: FadeMiddleOptions runs before the question,
 * FadeOutCorrectAndMiddleObject after a right answer, and WiggleOptions serves to point out after
 * a hint.
 */
namespace Tembra.Games.Sets.MiddleCards;

/// <summary>The signals of a <see cref="CardsController"/>.</summary>
public static class CardStaging
{
    public static void Direct(this Stage stage, CardsController game)
    {
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.Every(round => round.Question.Before).Signal(() => game.FadeMiddleOptions(true), "show the middle card");
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectAndMiddleObject);
        stage.PointsOutAfterHint(game.WiggleOptions);
    }
}
