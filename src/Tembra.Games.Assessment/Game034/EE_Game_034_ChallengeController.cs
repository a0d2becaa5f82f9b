namespace Tembra.Games.Assessment.Game034;

/// <summary>
/// The tapped option sparkles, except in the second opportunity, where its picture does. One speaker opens and closes
/// the game, and another asks the questions.
/// </summary>
public sealed class EE_Game_034_ChallengeController : CheckUpController
{
    public required ParticleEmitter sparkle;
    public required ParticleEmitter opp2Sparkle;
    public required SpriteResolver _startMouthSprite;
    public required SpriteResolver _mouthSprite;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { EveryAnswerCounts = true };

    private bool IsSecond => ChallengeId == 2;

    protected override void OnChallengeStarting(int challenge) => this.SpeakWith(_mouthSprite);

    public override void StartEndGameAnimation()
    {
        this.SpeakWith(_startMouthSprite);
        base.StartEndGameAnimation();
    }

    protected override void OnAnswer(Answer answer)
    {
        if (IsSecond)
            opp2Sparkle.Play();
        else
            sparkle.PlayAt(answer.Object.Position);
    }

    public override void EECorrectAnswerFinished()
    {
        (IsSecond ? opp2Sparkle : sparkle).Stop();
        base.EECorrectAnswerFinished();
    }
}
