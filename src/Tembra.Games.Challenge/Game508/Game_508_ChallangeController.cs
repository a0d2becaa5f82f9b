namespace Tembra.Games.Challenge.Game508;

/// <summary>An answer first stands every wiggling option upright.</summary>
public sealed class Game_508_ChallangeController : PoofPairController
{
    protected override void OnAnswer(Answer answer) => ResetRotationBeforeAnswerCheck();

    private void ResetRotationBeforeAnswerCheck() => Wiggles.StopAll();
}
