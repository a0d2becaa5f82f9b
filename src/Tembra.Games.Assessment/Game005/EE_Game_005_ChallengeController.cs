namespace Tembra.Games.Assessment.Game005;

/// <summary>The plainest check-up: a frame and a sparkle on the side that was chosen, and one for the ending.</summary>
public sealed class EE_Game_005_ChallengeController : CheckUpController
{
    public required ParticleEmitter Leftsparkle;
    public required ParticleEmitter RightSparkle;
    public required ParticleEmitter endGameSparkle;

    protected override void OnAnswer(Answer answer)
    {
        ShowMark(answer.Option);
        (answer.Index is 0 or 2 ? Leftsparkle : RightSparkle).Play();
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        endGameSparkle.Play();
    }
}
