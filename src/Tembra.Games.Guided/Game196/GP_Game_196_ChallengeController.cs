namespace Tembra.Games.Guided.Game196;

/// <summary>Options around a middle picture. The wrong ones only dim when the right one is found.</summary>
public sealed class GP_Game_196_ChallengeController : GuidedController
{
    private const int ClearingChallenge = 3;
    private const float Dim = 0.5f;
    private const double MiddleInTime = 0.3;
    private const double MiddleOutTime = 0.8;

    /// <summary>By option.</summary>
    public new required ParticleEmitter[] sparkle;

    /// <summary>A frame with a picture in it.</summary>
    public required SceneObject middleObj;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleImageSprite;

    public override PlayRules PlayRules { get; } = PlayRules.Guided;

    protected override void OnChallengeStarting(int challenge)
    {
        middleObj.Figure().Picture().Sprite = middleImageSprite[challenge - 1];
        FadeMiddle(1, MiddleInTime);
    }

    protected override void SparkleFor(Answer answer) => sparkle[answer.Index].PlayAt(answer.Object.Position);

    protected override void OnCorrect(Answer answer) => FadeOptions(option => !option.IsCorrect, FadeSpeed, Dim);

    protected override void FadeCorrectOptions()
    {
        if (ChallengeId == ClearingChallenge)
            FadeAllOptions(FadeSpeed);
        else
            FadeOptions(option => !option.IsCorrect, FadeSpeed, 1);
    }

    protected override void ClearOptions() => FadeCorrectOptions();

    protected override void OnAnswerSeen(int challenge) => FadeMiddle(0, MiddleOutTime);

    private void FadeMiddle(float alpha, double seconds)
    {
        foreach (var part in middleObj.Children)
            Fade(part, alpha, seconds);
    }
}
