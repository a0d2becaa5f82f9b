using Tembra.Games.Sets.Rocks;

namespace Tembra.Games.Sets.Monster;

public static class QuickStoneStaging
{
    private const double ChewingTime = 1.5;

    /// <summary>
    /// Hands a feast, its stones laid out, to its controller. The question is asked again after each mistake.
    /// </summary>
    public static void Feeds(this Stage stage, QuickStoneController game, RockFeast feast)
    {
        stage.Controller(game);
        (game.monsterObject, game.rockEatAnim) = (feast.Monster, feast.Crumbs);
        (game.hostGameObject, game.incorrectMonsterExclamationGO) = (stage.Cast.Host.Owner, feast.YellowLines());
        game.NumberStones = [.. stage.Rounds[0].Options.Select(option => option.Object)];
        stage.Rules.isPromptAfterWrongAnswer = true;
        stage.Every(round => round.Question.Before).Signal(game.ResetNumberStones);
        stage.Every(round => round.Prompt.Before).Signal(game.PlaySetupAudio);
        stage
            .Every(round => round.Correct.Before)
            .Signal(() => game.After(ChewingTime, () => feast.Crumbs.Active = false), "swallow");
    }
}
