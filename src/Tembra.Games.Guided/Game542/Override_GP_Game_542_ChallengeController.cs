using Tembra.Games.Guided.Sets.SideBySide;

namespace Tembra.Games.Guided.Game542;

/// <summary>The hint rocks quickly, and goes on rocking through a mistake.</summary>
public sealed class Override_GP_Game_542_ChallengeController : SideBySideController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Rocking with
        {
            HintTime = Wiggler.ShakeTime,
            StopsWiggles = StopsWiggles.None,
        };

    protected override void OnAnswer(Answer answer)
    {
        if (answer.IsCorrect)
            Wiggles.StopAll();
    }
}
