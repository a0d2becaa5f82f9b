namespace Tembra.Games.Kit;

public static class CheckUpStaging
{
    /// <summary>Fades every option away, chosen or not, once the host has thanked the child.</summary>
    public static void ClearsAfterAnswer(this Stage stage) =>
        stage
            .Every(round => round.Correct.After)
            .Signal(() => stage.Game.FadeAllOptions(stage.Effects.fadeSpeed), "clear the options");
}
