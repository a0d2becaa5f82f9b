namespace Tembra.Games.Challenge.Game590;

/// <summary>The right option is enlarged with its reward, and all others come to rest.</summary>
public sealed class Game_590_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            SkipFadeTime = 0.35,
            ThirdWrongAnswer = null,
        };

    public void EnlargeCorrectOption(SceneObject option) => option.Scale = new Vector2(Grown);

    public void StopWiggleCoroutine() => Wiggles.StopAll();

    protected override void OnCorrect(Answer answer)
    {
        EnlargeCorrectOption(answer.Object);
        StopWiggleCoroutine();
    }
}
