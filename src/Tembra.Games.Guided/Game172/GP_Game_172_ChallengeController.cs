namespace Tembra.Games.Guided.Game172;

/// <summary>The right option lights up, and its picture joins the one that the question is about.</summary>
public sealed class GP_Game_172_ChallengeController : GuidedController
{
    /// <summary>By option.</summary>
    public new required ParticleEmitter[] sparkle;

    // By challenge.
    public required SpriteRenderer[] answerSprites;
    public required SpriteRenderer[] questionSprites;

    public override PlayRules PlayRules { get; } = PlayRules.Guided with { Reset = Reset.BlankPictures };

    public void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(objToWiggle);

    protected override void OnFeedbackOver(int challenge)
    {
        Fade(questionSprites[challenge - 1], 0);
        Fade(answerSprites[challenge - 1], 0);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var option in Options)
            Light(option.interactionObject, isLit: false);
    }

    protected override void SparkleFor(Answer answer) => sparkle[answer.Index].Play();

    protected override void OnCorrect(Answer answer)
    {
        Light(answer.Object, isLit: true);
        Wiggles.StopAll();
        StopAllRoutines();
        Fade(answerSprites[ChallengeId - 1], 1);
    }

    protected override Task ShowAnswer()
    {
        Fade(answerSprites[ChallengeId - 1], 1);
        return base.ShowAnswer();
    }

    protected override void OnAnswerSeen(int challenge) => OnFeedbackOver(challenge);

    private static void Light(SceneObject option, bool isLit) =>
        (option.Part(OptionPart.Mark).Active, option.Part(OptionPart.Holder).Active) = (isLit, !isLit);
}
